namespace Tormalyn;

/// <summary>The types of party quests. They count meters ("DIST"), defeated monsters or defeated bosses.</summary>
public enum GlobalGoalType
{
    DISTALL, DISTCLASSIC, DISTHERO, DISTDAILYD,
    MONSTERKILLS, MONSTERKILLS_DD, MONSTERKILLS_MINI, MONSTERKILLS_WORLD, MONSTERKILLS_HERO, MONSTERKILLS_CLASSIC,
    BOSSKILLS, BOSSKILL_LICH, BOSSKILL_GOBLINKING, BOSSKILL_MOBAT, BOSSKILL_OOZEQUEEN, BOSSKILL_SWAMPMONSTER,
    BOSSKILL_DEMONKNIGHT, BOSSKILL_WRAITH,
}

/// <summary>
/// A party quest: a goal that all players reach together, as the server describes it. The names of the fields are used
/// in saved games and must not change.
/// </summary>
public class GlobalGoal
{
    const int extraSecondsLeft = 5, minReminderSeconds = 1800;

    /// <summary>The server's id of this goal, or "0" if there is no goal.</summary>
    public string id = "0";
    public GlobalGoalType Type;
    public string Active = "False";
    public string Name = "Name Here", Desc = "Description Here";
    public int PersonalGoal1 = 10000, PersonalGoal2 = 10000, PersonalGoal3 = 10000;
    public string StartDate = "2016/11/22 00:00:00", EndDate = "2016/11/23 00:00:00";
    public int Goal = 1000000, Current;

    [NonSerialized] public string stringVersion = "";
    [NonSerialized] public int secsLeft, secsUntil;
    [NonSerialized] public float syncTimeSinceStartup;

    /// <summary>False if the server uses a type that is not in <see cref="GlobalGoalType"/>.</summary>
    [NonSerialized] public bool HasKnownType = true;

    public GlobalGoal() { }
    public GlobalGoal(string text) => FromString(text);

    public bool IsActive => Active == "True";

    public bool IsReached => Goal > 0 && Current >= Goal;

    /// <summary>
    /// Updates the goal with a text from the server, such as "id=4|Goal_Type=DISTALL|Goal=1000". Also schedules a
    /// reminder for the start or the end of the quest.
    /// </summary>
    public void FromString(string text)
    {
        stringVersion = text;
        foreach (string field in text.Split('|'))
        {
            if (field.Split('=') is [var key, var value]) SetField(key, value);
        }
        secsLeft += extraSecondsLeft;
        syncTimeSinceStartup = (float)Time.RealNow;
        if (!HasKnownType) return;

        if (secsUntil >= minReminderSeconds) ServerManager.PushNotif(secsUntil, E.PNType.NewPartyQuest);
        else if (secsLeft >= minReminderSeconds) ServerManager.PushNotif(secsLeft, E.PNType.PartyQuestOver);
    }

    void SetField(string key, string value)
    {
        int number = ParseNumber(value);
        switch (key)
        {
            case "id":
                id = value;
                break;
            case "Name":
                Name = value;
                break;
            case "Description":
                Desc = value;
                break;
            case "Active":
                Active = value;
                break;
            case "Start_Date":
                StartDate = value;
                break;
            case "End_Date":
                EndDate = value;
                break;
            case "Goal":
                Goal = number;
                break;
            case "Current":
                Current = number;
                break;
            case "PersonalGoal1":
                PersonalGoal1 = number;
                break;
            case "PersonalGoal2":
                PersonalGoal2 = number;
                break;
            case "PersonalGoal3":
                PersonalGoal3 = number;
                break;
            case "SecondsLeft":
                secsLeft = number;
                break;
            case "SecondsUntil":
                secsUntil = number;
                break;
            case "Goal_Type":
                HasKnownType = Enum.TryParse(value, out Type) && Enum.IsDefined(Type);
                break;
        }
    }

    /// <summary>
    /// Returns 0 if the text isn't a number. Numbers that are too large for an int become int.MaxValue, since the total
    /// of all players can exceed it.
    /// </summary>
    static int ParseNumber(string text) => long.TryParse(text, out long number) ? int.CreateSaturating(number) : 0;

    public int SecsLeftOnGlobal() => (int)(secsLeft - (Time.RealNow - syncTimeSinceStartup));

    public string TimeLeftString() => Game.TimeLeftString(TimeSpan.FromSeconds(SecsLeftOnGlobal()));

    /// <summary>Returns the unit of the progress, for example for "500m" or "20 kills".</summary>
    public string GetTypeMeasure()
    {
        string typeName = Type.ToString();
        if (typeName.Contains("DIST")) return "m";

        return typeName.Contains("KILL") ? " kills" : "";
    }

    public string GetMiniIcon()
    {
        if (Type.ToString().Contains("BOSS")) return "PQ_IconType_Boss";

        return Type == GlobalGoalType.MONSTERKILLS ? "PQ_IconType_Enemy" : "PQ_IconType_Dist";
    }
}

/// <summary>
/// The player's own progress in a party quest. The quest has three tiers, and the player gets a reward for each one.
/// The names of the fields are used in saved games and must not change.
/// </summary>
public class GlobalGoalInfo
{
    /// <summary>The progress that was not reported to the server yet.</summary>
    public int progress;

    /// <summary>The total progress in this quest.</summary>
    public int fullProgress;

    /// <summary>The quest to which this progress belongs. The server may already have a newer one.</summary>
    public GlobalGoal? oldGoal;
    public bool hasBeenRewarded, sentInParticipationStatus;
    public bool sawTier1RewardNotif, sawTier2RewardNotif, sawTier3RewardNotif, sawGlobalGoalRewardNotif;

    public GlobalGoalInfo() { }
    public GlobalGoalInfo(GlobalGoal goal) => oldGoal = new GlobalGoal(goal.stringVersion);

    int Tier1Goal => oldGoal?.PersonalGoal1 ?? 1;
    int Tier2Goal => oldGoal?.PersonalGoal2 ?? 1;
    int Tier3Goal => oldGoal?.PersonalGoal3 ?? 1;

    /// <summary>True if all players together have reached the goal.</summary>
    public bool IsGoalReached => oldGoal is { IsReached: true };

    public void IncreaseProgress(int amount)
    {
        progress += amount;
        fullProgress += amount;
    }

    /// <summary>Returns the tier on which the player is working, from 1 to 3.</summary>
    public int GetTier()
    {
        if (!IsTierFinished(1)) return 1;

        bool isOnLastTier = fullProgress > Tier1Goal + Tier2Goal || IsTierFinished(3);
        return isOnLastTier ? 3 : 2;
    }

    /// <summary>Returns the progress that a tier requires in addition to the previous tiers.</summary>
    public int GetGoalOfTier(int tier) => tier switch
    {
        1 => Tier1Goal,
        2 => Tier2Goal,
        3 => Tier3Goal,
        _ => 1,
    };

    /// <summary>Returns the total progress that is needed to finish a tier, including the previous ones.</summary>
    int GetTotalGoal(int tier) => tier switch
    {
        1 => Tier1Goal,
        2 => Tier1Goal + Tier2Goal,
        3 => Tier1Goal + Tier2Goal + Tier3Goal,
        _ => 0,
    };

    /// <summary>
    /// Returns the progress since the previous tier as a fraction of the progress that this tier requires.
    /// </summary>
    public float GetPercentOfTier(int tier)
    {
        if (tier is < 1 or > 3) return 0;

        int tierGoal = GetGoalOfTier(tier);
        int tierStart = GetTotalGoal(tier) - tierGoal;
        return GetFraction(fullProgress - tierStart, tierGoal);
    }

    /// <summary>Returns the total progress as a fraction of the progress that is needed to finish the tier.</summary>
    public float GetPercentOfTierFinished(int tier) =>
        tier is < 1 or > 3 ? 0 : GetFraction(fullProgress, GetTotalGoal(tier));

    /// <summary>Returns the combined progress of all players as a fraction of the common goal.</summary>
    public float GetPercentOfOldGoal() => oldGoal is null ? 0 : GetFraction(oldGoal.Current, oldGoal.Goal);

    public int GetLeftOfTier(int tier) => Math.Max(0, GetTotalGoal(tier) - fullProgress);

    /// <summary>
    /// Compares integers rather than fractions, because a fraction can be rounded up to 1 before the tier is finished.
    /// </summary>
    public bool IsTierFinished(int tier) => GetTotalGoal(tier) > 0 && fullProgress >= GetTotalGoal(tier);

    static float GetFraction(int value, int maximum) => maximum <= 0 ? 0 : Math.Clamp((float)value / maximum, 0, 1);
}
