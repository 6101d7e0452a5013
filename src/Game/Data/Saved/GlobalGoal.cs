namespace Tormalyn;

/// What all players together count in a party quest.
public enum GlobalGoalType
{
    DISTALL, DISTCLASSIC, DISTHERO, DISTDAILYD,
    MONSTERKILLS, MONSTERKILLS_DD, MONSTERKILLS_MINI, MONSTERKILLS_WORLD, MONSTERKILLS_HERO, MONSTERKILLS_CLASSIC,
    BOSSKILLS, BOSSKILL_LICH, BOSSKILL_GOBLINKING, BOSSKILL_MOBAT, BOSSKILL_OOZEQUEEN, BOSSKILL_SWAMPMONSTER, BOSSKILL_DEMONKNIGHT, BOSSKILL_WRAITH,
}

/// One party quest, as the server tells it.
public partial class GlobalGoal
{
    /// "0" is none.
    public string id = "0";
    public GlobalGoalType Type;
    public string Active = "False";
    public string Name = "Name Here", Desc = "Description Here";
    public int PersonalGoal1 = 10000, PersonalGoal2 = 10000, PersonalGoal3 = 10000;
    public string StartDate = "2016/11/22 00:00:00", EndDate = "2016/11/23 00:00:00";
    public int Goal = 1000000, Current;
}

/// The player's part in one.
public partial class GlobalGoalInfo
{
    /// Since the last report, and in all.
    public int progress, fullProgress;

    /// The quest that this belongs to.
    public GlobalGoal? oldGoal;
    public bool hasBeenRewarded, sentInParticipationStatus;
    public bool sawTier1RewardNotif, sawTier2RewardNotif, sawTier3RewardNotif, sawGlobalGoalRewardNotif;
}
