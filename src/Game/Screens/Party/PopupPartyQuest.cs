namespace Tormalyn;

/// <summary>
/// The quest of all players: how far everybody has come together, and the tiers that each climbs alone.
/// </summary>
public sealed class PopupPartyQuest : SlidingPopup
{
    const string completionTitle = "Congrats!", complete = "Complete!";
    const int tiers = 3;

    static readonly string[] completionMessages =
    [
        "You've completed the First Quest!", "You've completed the Second Quest!", "You've completed the Third Quest!",
        "The Party Quest has been completed. Well done!",
    ];

    /// <summary>The server was asked how the quest ended. Once is enough until the game is closed.</summary>
    public static bool syncAtZero;

    public float lerpSpeed = 2;

    /// <summary>
    /// What the player is congratulated for, once: a tier of his own, or 4 for the goal of all. -1 is nothing.
    /// </summary>
    public int tierOfCompletion = -1;

    readonly FillBars bars = new();
    Label time;
    RefreshTimer glance;

    static GlobalGoal? Goal => ServerManager.CurrentGlobalGoal;

    protected override void OnCreate()
    {
        base.OnCreate();
        Get<ButtonOvi>("Main/Okay").ClickCallback = TransOut;
        time = Get<Label>("Main/Time");
        if (Goal is { } goal && SaveDataManager.SaveData.goalInformation is { } own)
        {
            Get<Label>("Main/Desc_Name").Text = goal.Name;
            Get<Label>("Main/Desc_Label").Text = goal.Desc;
            Get<Picture>("Main/Desc_iconType").SpriteName = goal.GetMiniIcon();
            ShowOwn(own, goal.GetTypeMeasure());
            ShowGoal(goal, own);
        }
        ServerManager.ReportMetricV2(nameof(E.MetricType.PartyQuestWindowOpened), 1);
    }

    void ShowOwn(GlobalGoalInfo own, string measure)
    {
        int tier = own.GetTier(), left = own.GetLeftOfTier(tier);
        bool isDone = own.IsTierFinished(tiers);
        Get<Label>("Main/Bar1_TitleTier").Text = $"Tier {tier}";
        Get<Picture>("Main/Bar1_TierSprite").SpriteName =
            LootChestManager.GetDefString(LootChestTier.LootSackTier1 + tier - 1, LootChest.DefValues.icon);
        ShowBar("Bar1", own.GetPercentOfTier(tier), isDone, $"Next tier in {left}{measure}");

        var (title, message) = tier switch
        {
            1 => ("Tier 1", "Keep playing to win the Small Pouch!"),
            2 => ("Tier 2", "Keep playing to win the [4CFF4C]Medium Pouch[-]!"),
            _ when !isDone => ("Tier 3", "Keep playing to win the [FFD800FF]Large Pouch[-]!"),
            _ => (complete, "Congratulations! You've finished all of the Personal Quests!"),
        };
        Explain("Bar1", title, message);
        if (tier == 2) Celebrate(ref own.sawTier1RewardNotif, 1);
        else if (isDone) Celebrate(ref own.sawTier3RewardNotif, 3);
        else if (tier == tiers) Celebrate(ref own.sawTier2RewardNotif, 2);
    }

    void ShowGoal(GlobalGoal goal, GlobalGoalInfo own)
    {
        int left = Math.Max(0, goal.Goal - goal.Current);
        bool isDone = goal.IsReached;
        ShowBar("Bar2", goal.Goal > 0 ? goal.Current / (float)goal.Goal : 0, isDone, $"Prize in {left}{goal.GetTypeMeasure()}");
        if (isDone) Explain("Bar2", complete, "Congratulations! The Party Quest has been completed!");
        else Explain("Bar2", "Party Quest", "Keep playing together to win the [B25BFFFF]Epic Pouch[-]!");
        if (isDone) Celebrate(ref own.sawGlobalGoalRewardNotif, 4);
    }

    void ShowBar(string name, float share, bool isDone, string left) =>
        bars.Add(Get<Picture>("Main/" + name + "_Fill"), Get<Label>("Main/" + name + "_Label"), share, isDone, left);

    void Explain(string bar, string title, string message) =>
        Get<ButtonOvi>("Main/" + bar + "_TierButton").ClickCallback = () => Game.PopupM.ShowNotice(title, message);

    void Celebrate(ref bool wasSeen, int what)
    {
        if (!wasSeen) tierOfCompletion = what;
        wasSeen = true;
    }

    protected override IEnumerator<Wait> TransInCR()
    {
        yield return Wait.For(base.TransInCR());
        yield return Wait.For(bars.Run(1 / lerpSpeed));
        if (tierOfCompletion != -1) Game.PopupM.ShowNotice(completionTitle, completionMessages[tierOfCompletion - 1]);
    }

    protected override void OnFrame()
    {
        if (Goal is not { } goal) return;
        if (glance.TryStartNextInterval()) time.Text = "Time Left: " + goal.TimeLeftString();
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
