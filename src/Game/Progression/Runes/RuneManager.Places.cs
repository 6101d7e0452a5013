/*
 * Moves each entry of EquipUnlockStatus from locked to open to seen, and never back.
 * SetUnlockedRuneSlotStatus(0) checks the locked slots with IsEarned, and a call with 1 marks the
 * open ones. Between these calls GetARuneIsUnlocked returns true, because it looks for an open
 * entry.
 */
namespace Tormalyn;

/// <summary>What opens the places for runes.</summary>
public static partial class RuneManager
{
    const int locked = -1, open = 0, seen = 1;
    const float enoughMeters = 10_000, enoughKills = 10_000;

    static float Meters => Hero.statsOverall[(int)E.StatsOverall.TotalDistance];
    static float Kills => Hero.statsOverall[(int)E.StatsOverall.MonsterKills];

    /// <summary>With 0, opens what the hero has earned; with 1, he has also looked at what was open.</summary>
    public static void SetUnlockedRuneSlotStatus(int newStatus)
    {
        for (int slot = 0; slot < maxEquipSlots; slot++)
        {
            int status = EquipUnlockStatus[slot];
            if (newStatus == seen && status == open) EquipUnlockStatus[slot] = seen;
            // Only a change from -1 to 0 gets past this line, so repeated calls with 0 don't give
            // another rune for slot 0.
            if (newStatus != open || status != locked || !IsEarned(slot)) continue;
            EquipUnlockStatus[slot] = open;
            // An empty tablet would be a poor find.
            if (slot == 0) AddRuneToPlayerInventory(RuneRarity.Common);
        }
    }

    static bool IsEarned(int slot) => slot switch
    {
        0 => Game.KeyItemM.Owned(KeyItemId.RuneTablet),
        1 => Meters >= enoughMeters,
        2 => Kills >= enoughKills,
        _ => Hero.achievementRewarded[AchievementId.TrueHero] == 1,
    };

    public static bool GetARuneIsUnlocked() => EquipUnlockStatus.Contains(open);

    /// <summary>
    /// The remainder counts down to the limit: after 9,400 meters, slot 1 asks for 600 more.
    /// </summary>
    public static string GetHowToUnlock(int slot) => slot switch
    {
        1 => $"Run [00FF00FF]{Invariant.Format(enoughMeters - Meters)}[-] more Meters to unlock this slot.",
        2 => $"Kill [00FF00FF]{Invariant.Format(enoughKills - Kills)}[-] more enemies to unlock this slot.",
        3 => "Defeat the Lich to unlock this slot.",
        _ => "",
    };
}
