namespace Tormalyn;

/// <summary>What all players together count in a party quest.</summary>
public enum GlobalGoalType
{
    DISTALL, DISTCLASSIC, DISTHERO, DISTDAILYD,
    MONSTERKILLS, MONSTERKILLS_DD, MONSTERKILLS_MINI, MONSTERKILLS_WORLD, MONSTERKILLS_HERO, MONSTERKILLS_CLASSIC,
    BOSSKILLS, BOSSKILL_LICH, BOSSKILL_GOBLINKING, BOSSKILL_MOBAT, BOSSKILL_OOZEQUEEN, BOSSKILL_SWAMPMONSTER,
    BOSSKILL_DEMONKNIGHT, BOSSKILL_WRAITH,
}

/// <summary>One party quest, as the server tells it. The names of its fields are keys of saved games.</summary>
public class GlobalGoal
{
    const int grace = 5, shortestReminder = 1800;

    /// <summary>"0" is none.</summary>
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

    /// <summary>False for a deed that this game does not count.</summary>
    [NonSerialized] public bool HasKnownType = true;

    public GlobalGoal() { }
    public GlobalGoal(string text) => FromString(text);

    public bool IsActive => Active == "True";

    /// <summary>A goal without a size never is.</summary>
    public bool IsReached => Goal > 0 && Current >= Goal;

    /// <summary>Pairs of a key and a value: id=4|Goal_Type=DISTALL|Goal=1000.</summary>
    public void FromString(string text)
    {
        stringVersion = text;
        foreach (string piece in text.Split('|'))
        {
            if (piece.Split('=') is not [var key, var value]) continue;
            int.TryParse(value, out int number);
            switch (key)
            {
                case "id": id = value; break;
                case "Name": Name = value; break;
                case "Description": Desc = value; break;
                case "Active": Active = value; break;
                case "Start_Date": StartDate = value; break;
                case "End_Date": EndDate = value; break;
                case "Goal": Goal = number; break;
                case "Current": Current = number; break;
                case "PersonalGoal1": PersonalGoal1 = number; break;
                case "PersonalGoal2": PersonalGoal2 = number; break;
                case "PersonalGoal3": PersonalGoal3 = number; break;
                case "SecondsLeft": secsLeft = number; break;
                case "SecondsUntil": secsUntil = number; break;
                case "Goal_Type": HasKnownType = Enum.TryParse(value, out Type) && Enum.IsDefined(Type); break;
            }
        }
        secsLeft += grace;
        syncTimeSinceStartup = (float)Time.RealNow;
        if (!HasKnownType) return;
        if (secsUntil >= shortestReminder) ServerManager.PushNotif(secsUntil, E.PNType.NewPartyQuest);
        else if (secsLeft >= shortestReminder) ServerManager.PushNotif(secsLeft, E.PNType.PartyQuestOver);
    }

    public int SecsLeftOnGlobal() => (int)(secsLeft - (Time.RealNow - syncTimeSinceStartup));

    public string TimeLeftString() => Game.TimeLeftString(TimeSpan.FromSeconds(SecsLeftOnGlobal()));

    public string GetTypeMeasure() => Type.ToString() is var type && type.Contains("DIST") ? "m" : type.Contains("KILL") ? " kills" : "";

    public string GetMiniIcon() =>
        Type.ToString().Contains("BOSS") ? "PQ_IconType_Boss"
        : Type == GlobalGoalType.MONSTERKILLS ? "PQ_IconType_Enemy" : "PQ_IconType_Dist";
}

/// <summary>The player's part in one. The names of its fields are keys of saved games.</summary>
public class GlobalGoalInfo
{
    /// <summary>Since the last report, and in all.</summary>
    public int progress, fullProgress;

    /// <summary>The quest that this belongs to.</summary>
    public GlobalGoal? oldGoal;
    public bool hasBeenRewarded, sentInParticipationStatus;
    public bool sawTier1RewardNotif, sawTier2RewardNotif, sawTier3RewardNotif, sawGlobalGoalRewardNotif;

    public GlobalGoalInfo() { }
    public GlobalGoalInfo(GlobalGoal goal) => oldGoal = new GlobalGoal(goal.stringVersion);

    int First => oldGoal?.PersonalGoal1 ?? 1;
    int Second => oldGoal?.PersonalGoal2 ?? 1;
    int Third => oldGoal?.PersonalGoal3 ?? 1;

    public void IncreaseProgress(int amount)
    {
        progress += amount;
        fullProgress += amount;
    }

    public int GetTier() => !IsTierFinished(1) ? 1 : fullProgress > First + Second || IsTierFinished(3) ? 3 : 2;

    public int GetGoalOfTier(int tier) => tier switch { 1 => First, 2 => Second, 3 => Third, _ => 1 };

    int NeededFor(int tier) => tier switch { 1 => First, 2 => First + Second, 3 => First + Second + Third, _ => 0 };

    public float GetPercentOfTier(int tier) =>
        tier is < 1 or > 3 ? 0 : Share(fullProgress - (NeededFor(tier) - GetGoalOfTier(tier)), GetGoalOfTier(tier));
    public float GetPercentOfTierFinished(int tier) => tier is < 1 or > 3 ? 0 : Share(fullProgress, NeededFor(tier));
    public float GetPercentOfOldGoal() => oldGoal is null ? 0 : Share(oldGoal.Current, oldGoal.Goal);
    public int GetLeftOfTier(int tier) => Math.Max(0, NeededFor(tier) - fullProgress);

    /// <summary>In whole numbers: a share in decimals calls the very last deed done too early.</summary>
    public bool IsTierFinished(int tier) => NeededFor(tier) > 0 && fullProgress >= NeededFor(tier);
    public bool IsGoalReached => oldGoal is { IsReached: true };

    static float Share(int done, int of) => of <= 0 ? 0 : Math.Clamp((float)done / of, 0, 1);
}
