namespace Tormalyn;

/// <summary>
/// Party quests: fetches the current goal of all players, reports the player's progress and gives the rewards.
/// </summary>
public partial class ServerManager
{
    const int monsterKillGlobalThreshhold = 25, distanceGlobalThreshhold = 10;

    public static GlobalGoal? CurrentGlobalGoal;

    /// <summary>The player's saved progress in the party quest.</summary>
    static GlobalGoalInfo? PlayerProgress
    {
        get => SaveDataManager.SaveData?.goalInformation;
        set => SaveDataManager.SaveData.goalInformation = value;
    }

    public static void SyncGlobalGoals() => TryFetchGlobalGoal(HandleGoalSync);

    public static void TryFetchGlobalGoal(Action<bool>? callback)
    {
        PostForm(Endpoints.Goals, OnResponse, ("GetLatestGoalInfo", GetTable(TableType.GOAL)));

        void OnResponse(bool success, string text)
        {
            CurrentGlobalGoal = success ? ParseGoal(text) : null;
            callback?.Invoke(CurrentGlobalGoal is not null);
        }
    }

    /// <summary>
    /// Parses a goal from the server. Returns null if there is no goal, if this version of the game doesn't know its
    /// type, or if the text is something else, such as an error message.
    /// </summary>
    static GlobalGoal? ParseGoal(string text)
    {
        if (new GlobalGoal(text) is { id: not "0", HasKnownType: true } goal) return goal;

        Log.Info("[ServerManager] -- No goal in the answer -- " + text);
        return null;
    }

    public static void HandleGoalSync(bool success)
    {
        if (!success || CurrentGlobalGoal is not { } goal)
        {
            Game.UI.SetPartyQuestState(false);
            return;
        }

        if (PlayerProgress?.oldGoal is { } savedGoal) SyncUpOldGoal(savedGoal.id == goal.id);
        else PlayerProgress = new GlobalGoalInfo(goal);
        Game.UI.SetPartyQuestState(goal.IsActive);
    }

    /// <summary>
    /// Updates the goal that is saved with the player's progress. If the quest has ended, gives the rewards and starts
    /// the next one.
    /// </summary>
    /// <param name="sameID">True if the saved goal is still the server's current goal.</param>
    public static void SyncUpOldGoal(bool sameID)
    {
        if (PlayerProgress is not { oldGoal: { } savedGoal } progress) return;
        if (CurrentGlobalGoal is not { } currentGoal) return;

        if (sameID)
        {
            progress.oldGoal = new GlobalGoal(currentGoal.stringVersion);

            // A quest that was announced, but hasn't started yet, isn't active either. It must not give rewards.
            bool hasJustEnded = savedGoal.IsActive && !currentGoal.IsActive;
            if (hasJustEnded && !progress.hasBeenRewarded) GiveAndShowRewards();
        }
        else
        {
            if (Endpoints.IsLocal) ReportRemainingProgress(progress, savedGoal.id);
            SetGlobalGoalOfId(savedGoal.id, savedGoal, OnSavedGoalUpdated);
        }
        SaveDataManager.SavePlayerData();

        void OnSavedGoalUpdated(bool success)
        {
            // Heroes from the cloud may have been loaded meanwhile. Their quest was synchronized separately.
            if (PlayerProgress != progress) return;

            if (!success)
            {
                Game.UI.SetPartyQuestState(false);
                return;
            }

            if (!progress.hasBeenRewarded) GiveAndShowRewards();
            if (CurrentGlobalGoal is { IsActive: true } nextGoal) PlayerProgress = new GlobalGoalInfo(nextGoal);
        }
    }

    /// <summary>
    /// Adds progress that was not reported in time to a quest that has ended. Only the local server supports this.
    /// Other servers would add the progress to the next quest.
    /// </summary>
    static void ReportRemainingProgress(GlobalGoalInfo progress, string goalId)
    {
        PostForm(Endpoints.Goals, null,
            ("UpdateGoalOfId", GetTable(TableType.GOAL)), ("id", goalId), ("Current", progress.progress.ToString()));
        progress.progress = 0;
    }

    static void GiveAndShowRewards()
    {
        HandleRewardGlobalGoal();
        if (PopupManager.activePopup is { } popup && popup.Get<PopupPartyQuest>() is not null)
        {
            Game.PopupM.RemovePopup(popup);
        }

        // The popup may open much later. Until then, the next quest may have started, or heroes from the cloud may have
        // replaced those who got the rewards.
        var save = SaveDataManager.SaveData;
        if (PlayerProgress is not { } endedQuest) return;

        bool hasResultToShow = endedQuest.fullProgress > 0 || endedQuest.IsGoalReached;
        if (!hasResultToShow) return;

        Game.RunWhenInMenu(() =>
        {
            if (SaveDataManager.SaveData == save) PopupManager.ShowPartyPrize(endedQuest);
        });
    }

    /// <summary>Requests the latest state of a goal and copies it to <paramref name="goalToSet"/>.</summary>
    public static void SetGlobalGoalOfId(string id, GlobalGoal goalToSet, Action<bool>? callback)
    {
        PostForm(Endpoints.Goals, OnResponse, ("GetGoalInfoOfId", GetTable(TableType.GOAL)), ("id", id));

        void OnResponse(bool success, string text)
        {
            // The server sends "id=0" if it has deleted the goal. Then the game continues with the values that it has
            // saved.
            bool isDeleted = text.Split('|').Contains("id=0");
            bool isValid = success && (isDeleted || ParseGoal(text) is not null);
            if (isValid) goalToSet.FromString(text);
            callback?.Invoke(isValid);
        }
    }

    /// <summary>Reports progress to the server. If that fails, the progress is kept for the next report.</summary>
    public static void UpdateCurrentGlobalGoal(int value, Action<bool>? callback)
    {
        var progress = PlayerProgress;
        bool isFirstReport = progress is { sentInParticipationStatus: false };
        List<(string, string)> fields = [("UpdateLatestGoal", GetTable(TableType.GOAL)), ("Current", value.ToString())];
        if (isFirstReport) fields.Add(("NewHelper", "1"));
        PostForm(Endpoints.Goals, OnResponse, [.. fields]);

        void OnResponse(bool success, string text)
        {
            var goal = success ? ParseGoal(text) : null;
            if (goal is not null)
            {
                CurrentGlobalGoal = goal;
                if (isFirstReport) progress!.sentInParticipationStatus = true;
                SaveDataManager.SavePlayerData();
            }
            else if (progress is not null)
            {
                progress.progress += value;
            }
            callback?.Invoke(goal is not null);
        }
    }

    /// <summary>
    /// Reports the player's progress if there is enough of it. Discards the progress if its quest is no longer the
    /// current one.
    /// </summary>
    public static void SendInProgressUpdate()
    {
        if (PlayerProgress is not { progress: > 0 } progress) return;

        bool isCurrentQuest = progress.oldGoal?.id == CurrentGlobalGoal?.id;
        if (isCurrentQuest && CurrentGlobalGoal is { IsActive: true } goal)
        {
            if (!IsWorthReporting(progress.progress, goal.Type)) return;

            UpdateCurrentGlobalGoal(progress.progress, HandleGoalSync);
        }
        progress.progress = 0;
    }

    /// <summary>Returns false for small amounts, to save web requests. The local server accepts any amount.</summary>
    static bool IsWorthReporting(int progress, GlobalGoalType goalType)
    {
        if (Endpoints.IsLocal) return true;
        if (goalType == GlobalGoalType.MONSTERKILLS) return progress > monsterKillGlobalThreshhold;

        string typeName = goalType.ToString();
        if (typeName.Contains("DIST")) return progress > distanceGlobalThreshhold;

        // Intended: progress for the types MONSTERKILLS_..., which the server guide doesn't list, is never reported.
        return typeName.Contains("BOSSKILL");
    }

    public static void TryAddProgress(GlobalGoalType type, int amount = 1)
    {
        if (PlayerProgress is not { } progress || CurrentGlobalGoal is not { IsActive: true } goal) return;

        if (progress.oldGoal?.id == goal.id && type == goal.Type) progress.IncreaseProgress(amount);
    }

    /// <summary>
    /// Gives all three heroes a loot sack for each tier that the player has finished, and another one if all players
    /// together have reached the goal.
    /// </summary>
    public static void HandleRewardGlobalGoal()
    {
        if (PlayerProgress is not { } progress) return;

        (bool IsEarned, UseableItemType Sack, string Metric)[] rewards =
        [
            (progress.IsTierFinished(1), UseableItemType.LootSackTier1, "PartyQuestTier1Rewarded"),
            (progress.IsTierFinished(2), UseableItemType.LootSackTier2, "PartyQuestTier2Rewarded"),
            (progress.IsTierFinished(3), UseableItemType.LootSackTier3, "PartyQuestTier3Rewarded"),
            (progress.IsGoalReached, UseableItemType.LootSackTier4, "RewardedGlobal"),
        ];
        foreach (var reward in rewards.Where(static reward => reward.IsEarned))
        {
            foreach (var hero in SaveDataManager.SaveData.Players)
            {
                Game.GetInventory(hero).AddItemEvenIfFull(reward.Sack);
            }
            ReportMetricV2(reward.Metric);
        }
        MetricTicker.SendOverMetrics();
        progress.hasBeenRewarded = true;
    }
}
