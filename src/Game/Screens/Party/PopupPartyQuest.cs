namespace Tormalyn;

/// <summary>
/// Shows the current party quest, in which all players work towards a common goal. Each player also has three goals of
/// their own, called tiers.
/// </summary>
public sealed class PopupPartyQuest : SlidingPopup
{
    const string completionTitle = "Congrats!", completeText = "Complete!";
    const int tierCount = 3;

    static readonly string[] completionMessages =
    [
        "You've completed the First Quest!", "You've completed the Second Quest!", "You've completed the Third Quest!",
        "The Party Quest has been completed. Well done!",
    ];

    /// <summary>
    /// True if the result of the ended quest has been requested from the server. The request is sent only once until
    /// the game is closed.
    /// </summary>
    public static bool syncAtZero;

    /// <summary>Speed at which the progress bars fill up. At 2, they take half a second.</summary>
    public float lerpSpeed = 2;

    /// <summary>
    /// The goal that the player is congratulated on: 1 to 3 for a tier, 4 for the common goal, or -1 for none.
    /// </summary>
    public int tierOfCompletion = -1;

    readonly FillBars bars = new();
    Label time;
    RefreshTimer refreshTimer;

    static GlobalGoal? Goal => ServerManager.CurrentGlobalGoal;

    protected override void OnCreate()
    {
        base.OnCreate();
        Get<ButtonOvi>("Main/Okay").ClickCallback = TransOut;
        time = Get<Label>("Main/Time");
        if (Goal is { } goal && SaveDataManager.SaveData.goalInformation is { } playerProgress)
        {
            Get<Label>("Main/Desc_Name").Text = goal.Name;
            Get<Label>("Main/Desc_Label").Text = goal.Desc;
            Get<Picture>("Main/Desc_iconType").SpriteName = goal.GetMiniIcon();
            ShowPlayerProgress(playerProgress, goal.GetTypeMeasure());
            ShowCommonProgress(goal, playerProgress);
        }
        ServerManager.ReportMetricV2(nameof(E.MetricType.PartyQuestWindowOpened), 1);
    }

    void ShowPlayerProgress(GlobalGoalInfo playerProgress, string unit)
    {
        int tier = playerProgress.GetTier();
        bool isDone = playerProgress.IsTierFinished(tierCount);
        Get<Label>("Main/Bar1_TitleTier").Text = $"Tier {tier}";
        Get<Picture>("Main/Bar1_TierSprite").SpriteName =
            LootChestManager.GetDefString(LootChestTier.LootSackTier1 + tier - 1, LootChest.DefValues.icon);
        ShowBar("Bar1", playerProgress.GetPercentOfTier(tier), isDone,
            $"Next tier in {playerProgress.GetLeftOfTier(tier)}{unit}");

        var (title, message) = tier switch
        {
            1 => ("Tier 1", "Keep playing to win the Small Pouch!"),
            2 => ("Tier 2", "Keep playing to win the [4CFF4C]Medium Pouch[-]!"),
            _ when !isDone => ("Tier 3", "Keep playing to win the [FFD800FF]Large Pouch[-]!"),
            _ => (completeText, "Congratulations! You've finished all of the Personal Quests!"),
        };
        SetExplanation("Bar1", title, message);

        if (tier == 2) CongratulateOnce(ref playerProgress.sawTier1RewardNotif, 1);
        else if (isDone) CongratulateOnce(ref playerProgress.sawTier3RewardNotif, 3);
        else if (tier == tierCount) CongratulateOnce(ref playerProgress.sawTier2RewardNotif, 2);
    }

    void ShowCommonProgress(GlobalGoal goal, GlobalGoalInfo playerProgress)
    {
        int remaining = Math.Max(0, goal.Goal - goal.Current);
        float progress = goal.Goal > 0 ? goal.Current / (float)goal.Goal : 0;
        ShowBar("Bar2", progress, goal.IsReached, $"Prize in {remaining}{goal.GetTypeMeasure()}");
        if (!goal.IsReached)
        {
            SetExplanation("Bar2", "Party Quest", "Keep playing together to win the [B25BFFFF]Epic Pouch[-]!");
            return;
        }
        SetExplanation("Bar2", completeText, "Congratulations! The Party Quest has been completed!");
        CongratulateOnce(ref playerProgress.sawGlobalGoalRewardNotif, 4);
    }

    void ShowBar(string name, float progress, bool isDone, string incompleteText) =>
        bars.Add(Get<Picture>($"Main/{name}_Fill"), Get<Label>($"Main/{name}_Label"), progress, isDone, incompleteText);

    /// <summary>Sets the message that appears when the player taps the prize next to a progress bar.</summary>
    void SetExplanation(string bar, string title, string message) =>
        Get<ButtonOvi>($"Main/{bar}_TierButton").ClickCallback = () => Game.PopupM.ShowNotice(title, message);

    /// <summary>Congratulates the player on a goal, unless they have already seen this message.</summary>
    void CongratulateOnce(ref bool hasSeen, int tier)
    {
        if (!hasSeen) tierOfCompletion = tier;
        hasSeen = true;
    }

    protected override IEnumerator<Wait> TransInCR()
    {
        yield return Wait.For(base.TransInCR());
        yield return Wait.For(bars.FillAll(1 / lerpSpeed));
        if (tierOfCompletion != -1)
        {
            Game.PopupM.ShowNotice(completionTitle, completionMessages[tierOfCompletion - 1]);
        }
    }

    protected override void OnFrame()
    {
        if (Goal is not { } goal) return;
        if (refreshTimer.TryStartNextInterval()) time.Text = "Time Left: " + goal.TimeLeftString();
        if (!bars.IsDone || syncAtZero || goal.SecsLeftOnGlobal() > 0) return;

        syncAtZero = true;
        ServerManager.SyncGlobalGoals();
    }

    protected override IEnumerator<Wait> TransOutCR()
    {
        if (Goal is { } goal) Game.UI.SetPartyQuestState(goal.SecsLeftOnGlobal() > 0);
        return base.TransOutCR();
    }
}
