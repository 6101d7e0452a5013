namespace Tormalyn;

/// <summary>Unlocks the rune slots.</summary>
public static partial class RuneManager
{
    // The status of a rune slot. An unlocked slot is marked as seen when the player opens the rune screen.
    const int lockedStatus = -1;
    const int unlockedStatus = 0;
    const int seenStatus = 1;

    const float requiredMeters = 10_000;
    const float requiredKills = 10_000;

    static float Meters => Hero.statsOverall[(int)E.StatsOverall.TotalDistance];
    static float Kills => Hero.statsOverall[(int)E.StatsOverall.MonsterKills];

    /// <summary>
    /// If the new status is 0, unlocks the slots that the hero has earned. If it is 1, marks all unlocked slots as
    /// seen.
    /// </summary>
    public static void SetUnlockedRuneSlotStatus(int newStatus)
    {
        if (newStatus == unlockedStatus) UnlockEarnedSlots();
        else if (newStatus == seenStatus) MarkUnlockedSlotsAsSeen();
    }

    static void UnlockEarnedSlots()
    {
        for (int slot = 0; slot < maxEquipSlots; slot++)
        {
            if (EquipUnlockStatus[slot] != lockedStatus || !IsEarned(slot)) continue;
            EquipUnlockStatus[slot] = unlockedStatus;

            // The hero gets a rune with the first slot, so that he has something to put into it.
            if (slot == 0) AddRuneToPlayerInventory(RuneRarity.Common);
        }
    }

    static void MarkUnlockedSlotsAsSeen()
    {
        for (int slot = 0; slot < maxEquipSlots; slot++)
        {
            if (EquipUnlockStatus[slot] == unlockedStatus) EquipUnlockStatus[slot] = seenStatus;
        }
    }

    static bool IsEarned(int slot) => slot switch
    {
        0 => Game.KeyItemM.Owned(KeyItemId.RuneTablet),
        1 => Meters >= requiredMeters,
        2 => Kills >= requiredKills,
        _ => Hero.achievementRewarded[AchievementId.TrueHero] == 1,
    };

    public static bool GetARuneIsUnlocked() => EquipUnlockStatus.Contains(unlockedStatus);

    public static string GetHowToUnlock(int slot) => slot switch
    {
        1 => $"Run [00FF00FF]{Invariant.Format(requiredMeters - Meters)}[-] more Meters to unlock this slot.",
        2 => $"Kill [00FF00FF]{Invariant.Format(requiredKills - Kills)}[-] more enemies to unlock this slot.",
        3 => "Defeat the Lich to unlock this slot.",
        _ => "",
    };
}
