namespace Tormalyn;

/// <summary>
/// Shows the results of a party quest after it has ended: the pouches that the player has won, and how much was missing
/// for the others. The player already has the pouches by then.
/// </summary>
public sealed class PopupPartyPrize : SlidingPopup
{
    const int tierCount = 3;

    public float lerpSpeed = 1;
    readonly FillBars bars = new();

    protected override void OnCreate()
    {
        base.OnCreate();
        Get<ButtonOvi>("Main/Okay").ClickCallback = TransOut;
    }

    public void SetContent(GlobalGoalInfo own)
    {
        if (own.oldGoal is { } goal)
        {
            string measure = goal.GetTypeMeasure();
            int tier = own.GetTier();
            int missingForTier = own.GetLeftOfTier(tier);
            ShowBar("PersonalProgress_Fill", "PersonalProgress_Label", own.GetPercentOfTierFinished(tier),
                missingForTier < 1, $"Missed next reward by {missingForTier}{measure}");

            int missingForGoal = Math.Max(0, goal.Goal - goal.Current);
            ShowBar("Item4/Item4_BarFill", "Item4/Item4_BarLabel", own.GetPercentOfOldGoal(),
                own.IsGoalReached, $"Missed reward by {missingForGoal}{measure}");

            for (int i = 1; i <= tierCount; i++) SetLocked(i, !own.IsTierFinished(i));
            SetLocked(tierCount + 1, !own.IsGoalReached);
        }
        ServerManager.ReportMetricV2(nameof(E.MetricType.PartyPrizeWindowShown), 1);
    }

    void SetLocked(int item, bool isLocked) =>
        Get<Picture>($"Main/Item{item}/Item{item}_Lock").Object.SetActive(isLocked);

    void ShowBar(string fillName, string labelName, float progress, bool isDone, string incompleteText) =>
        bars.Add(Get<Picture>("Main/" + fillName), Get<Label>("Main/" + labelName), progress, isDone, incompleteText);

    protected override IEnumerator<Wait> TransInCR()
    {
        yield return Wait.For(base.TransInCR());
        Game.FireConfetti(90, 0.1f, 1, 0.008f);
        Game.FireWorkShow();
        yield return Wait.For(bars.Run(1 / lerpSpeed));
    }
}
