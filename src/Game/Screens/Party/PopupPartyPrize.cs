namespace Tormalyn;

/// <summary>
/// How the quest of all players ended: the pouches that were won, and what was missing for the others. They were given
/// before.
/// </summary>
public sealed class PopupPartyPrize : SlidingPopup
{
    const int tiers = 3;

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
            int tier = own.GetTier(), left = own.GetLeftOfTier(tier);
            ShowBar("PersonalProgress_Fill", "PersonalProgress_Label", own.GetPercentOfTierFinished(tier),
                left < 1, $"Missed next reward by {left}{measure}");
            ShowBar("Item4/Item4_BarFill", "Item4/Item4_BarLabel", own.GetPercentOfOldGoal(), own.IsGoalReached,
                $"Missed reward by {Math.Max(0, goal.Goal - goal.Current)}{measure}");
            for (int i = 1; i <= tiers; i++) Lock(i, !own.IsTierFinished(i));
            Lock(tiers + 1, !own.IsGoalReached);
        }
        ServerManager.ReportMetricV2(nameof(E.MetricType.PartyPrizeWindowShown), 1);
    }

    void Lock(int item, bool isMissed) => Get<Picture>($"Main/Item{item}/Item{item}_Lock").Object.SetActive(isMissed);

    void ShowBar(string fillName, string labelName, float share, bool isDone, string missed) =>
        bars.Add(Get<Picture>("Main/" + fillName), Get<Label>("Main/" + labelName), share, isDone, missed);

    protected override IEnumerator<Wait> TransInCR()
    {
        yield return Wait.For(base.TransInCR());
        Game.FireConfetti(90, 0.1f, 1, 0.008f);
        Game.FireWorkShow();
        yield return Wait.For(bars.Run(1 / lerpSpeed));
    }
}
