namespace Tormalyn;

/// <summary>Party quests: a goal for all players together, and what each has done for it.</summary>
public partial class ServerManager
{
    const int monsterKillGlobalThreshhold = 25, distanceGlobalThreshhold = 10;

    public static GlobalGoal? CurrentGlobalGoal;

    static GlobalGoalInfo? Own
    {
        get => SaveDataManager.SaveData?.goalInformation;
        set => SaveDataManager.SaveData.goalInformation = value;
    }

    public static void SyncGlobalGoals() => TryFetchGlobalGoal(HandleGoalSync);

    public static void TryFetchGlobalGoal(Action<bool>? callback) => Ask(Endpoints.Goals, (success, text) =>
    {
        CurrentGlobalGoal = success ? GoalIn(text) : null;
        callback?.Invoke(CurrentGlobalGoal is not null);
    }, ("GetLatestGoalInfo", GetTable(TableType.GOAL)));

    /// <summary>
    /// None where the server has no goal, one of a deed that nobody counts here, or something else to say.
    /// </summary>
    static GlobalGoal? GoalIn(string text)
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
        if (Own?.oldGoal is { } old) SyncUpOldGoal(old.id == goal.id);
        else Own = new GlobalGoalInfo(goal);
        Game.UI.SetPartyQuestState(goal.IsActive);
    }

    public static void SyncUpOldGoal(bool sameID)
    {
        if (Own is not { oldGoal: { } old } own || CurrentGlobalGoal is not { } goal) return;
        if (!sameID && Endpoints.IsLocal) HandInTheRest(own, old.id);
        if (sameID)
        {
            own.oldGoal = new GlobalGoal(goal.stringVersion);
            // One that was announced ahead isn't active either.
            if (!own.hasBeenRewarded && old.IsActive && !goal.IsActive) ShowRewards();
        }
        else SetGlobalGoalOfId(old.id, old, found =>
        {
            // Heroes from the cloud have a quest of their own, and have asked for it themselves.
            if (Own != own) return;
            if (!found)
            {
                Game.UI.SetPartyQuestState(false);
                return;
            }
            if (!own.hasBeenRewarded) ShowRewards();
            if (CurrentGlobalGoal is { IsActive: true } next) Own = new GlobalGoalInfo(next);
        });
        SaveDataManager.SavePlayerData();
    }

    /// <summary>
    /// What he did for a quest after his last look at the hero's page. A server elsewhere would count it for the next
    /// one.
    /// </summary>
    static void HandInTheRest(GlobalGoalInfo own, string id)
    {
        Ask(Endpoints.Goals, null, ("UpdateGoalOfId", GetTable(TableType.GOAL)), ("id", id), ("Current", own.progress.ToString()));
        own.progress = 0;
    }

    static void ShowRewards()
    {
        HandleRewardGlobalGoal();
        if (PopupManager.activePopup is { } popup && popup.Get<PopupPartyQuest>() is not null) Game.PopupM.RemovePopup(popup);
        // By the time that it is shown the next quest may have taken its place, or other heroes, who have none of the pouches.
        var (saved, ended) = (SaveDataManager.SaveData, Own);
        // Who has done nothing for it has missed nothing.
        if (ended is not { fullProgress: > 0 } and not { IsGoalReached: true }) return;
        Game.RunWhenInMenu(() =>
        {
            if (SaveDataManager.SaveData == saved) PopupManager.ShowPartyPrize(ended);
        });
    }

    public static void SetGlobalGoalOfId(string id, GlobalGoal goalToSet, Action<bool>? callback) => Ask(Endpoints.Goals, (success, text) =>
    {
        // A server that has forgotten the goal says "id=0", and what is known of it here has to do.
        bool isAnswer = success && (text.Split('|').Contains("id=0") || GoalIn(text) is not null);
        if (isAnswer) goalToSet.FromString(text);
        callback?.Invoke(isAnswer);
    }, ("GetGoalInfoOfId", GetTable(TableType.GOAL)), ("id", id));

    /// <summary>What does not arrive is counted again.</summary>
    public static void UpdateCurrentGlobalGoal(int value, Action<bool>? callback)
    {
        var own = Own;
        bool isNew = own is { sentInParticipationStatus: false };
        (string, string)[] fields =
        [
            ("UpdateLatestGoal", GetTable(TableType.GOAL)), ("Current", value.ToString()), .. isNew ? [("NewHelper", "1")] : Array.Empty<(string, string)>()
        ];
        Ask(Endpoints.Goals, (success, text) =>
        {
            var goal = success ? GoalIn(text) : null;
            if (goal is not null)
            {
                CurrentGlobalGoal = goal;
                if (isNew) own!.sentInParticipationStatus = true;
                SaveDataManager.SavePlayerData();
            }
            else if (own is not null) own.progress += value;
            callback?.Invoke(goal is not null);
        }, fields);
    }

    public static void SendInProgressUpdate()
    {
        if (Own is not { progress: > 0 } own) return;
        if (own.oldGoal?.id == CurrentGlobalGoal?.id && CurrentGlobalGoal is { IsActive: true } goal)
        {
            string type = goal.Type.ToString();
            // Small reports are spared only where they travel.
            bool isEnough = Endpoints.IsLocal || goal.Type == GlobalGoalType.MONSTERKILLS && own.progress > monsterKillGlobalThreshhold
                || type.Contains("DIST") && own.progress > distanceGlobalThreshhold || type.Contains("BOSSKILL");
            if (!isEnough) return;
            UpdateCurrentGlobalGoal(own.progress, HandleGoalSync);
        }
        own.progress = 0;
    }

    public static void TryAddProgress(GlobalGoalType type, int amount = 1)
    {
        if (Own is { } own && CurrentGlobalGoal is { IsActive: true } goal && own.oldGoal?.id == goal.id && type == goal.Type)
            own.IncreaseProgress(amount);
    }

    /// <summary>A sack for each step reached and for the common goal, to all three heroes.</summary>
    public static void HandleRewardGlobalGoal()
    {
        if (Own is not { } own) return;
        (bool IsDone, UseableItemType Sack, string Metric)[] prizes =
        [
            (own.IsTierFinished(1), UseableItemType.LootSackTier1, "PartyQuestTier1Rewarded"),
            (own.IsTierFinished(2), UseableItemType.LootSackTier2, "PartyQuestTier2Rewarded"),
            (own.IsTierFinished(3), UseableItemType.LootSackTier3, "PartyQuestTier3Rewarded"),
            (own.IsGoalReached, UseableItemType.LootSackTier4, "RewardedGlobal"),
        ];
        foreach (var prize in prizes.Where(static prize => prize.IsDone))
        {
            foreach (var slot in SaveDataManager.SaveData.Players) Game.GetInventory(slot).AddItemEvenIfFull(prize.Sack);
            ReportMetricV2(prize.Metric);
        }
        MetricTicker.SendOverMetrics();
        own.hasBeenRewarded = true;
    }
}
