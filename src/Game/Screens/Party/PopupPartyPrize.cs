/*
 * Prepares two progress bars and four locks from the ended quest, then animates the bars once the
 * popup has slid in. SetContent adds the bars to the shared FillBars, which empties them, and
 * TransInCR fills them. SetContent therefore has to run before the filling ends, or its bars stay
 * empty.
 */
namespace Tormalyn;

/// <summary>
/// Shows the results of a party quest after it has ended: which of the reward pouches the player has won, and how much
/// was missing for the others. The player already has the pouches when the popup opens.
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

    public void SetContent(GlobalGoalInfo playerProgress)
    {
        if (playerProgress.oldGoal is { } goal)
        {
            string unit = goal.GetTypeMeasure();

            int tier = playerProgress.GetTier();
            int missingForTier = playerProgress.GetLeftOfTier(tier);
            ShowBar("PersonalProgress_Fill", "PersonalProgress_Label", playerProgress.GetPercentOfTierFinished(tier),
                isDone: missingForTier < 1, $"Missed next reward by {missingForTier}{unit}");

            // Keeps the number from turning negative if the goal was exceeded: 500 wanted and 620
            // reached gives 0, not -120.
            int missingForGoal = Math.Max(0, goal.Goal - goal.Current);
            ShowBar("Item4/Item4_BarFill", "Item4/Item4_BarLabel", playerProgress.GetPercentOfOldGoal(),
                playerProgress.IsGoalReached, $"Missed reward by {missingForGoal}{unit}");

            for (int i = 1; i <= tierCount; i++) SetLocked(i, !playerProgress.IsTierFinished(i));
            // Item 4 is the pouch for the common goal. It follows the items of the three tiers.
            SetLocked(tierCount + 1, !playerProgress.IsGoalReached);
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
        Game.FireConfetti(amount: 90, gravity: 0.1f, spreadOnY: 1, Weight: 0.008f);
        Game.FireWorkShow();
        // Turns the speed into seconds: 1 takes one second, 2 takes half a second. Without an old
        // goal there are no bars, and this only waits.
        yield return Wait.For(bars.FillAll(1 / lerpSpeed));
    }
}
