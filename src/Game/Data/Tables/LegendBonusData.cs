/*
 * Holds the table of legend level bonuses, each a text for the player together with the attributes
 * it changes. The table is empty until Initialize runs, which passes each row through CreateBonus
 * and publishes the finished array in BonusDefs. Code that reads the bonuses must therefore run
 * after that call.
 */
namespace Tormalyn;

using static E.Attribs;

/// <summary>The bonuses for each legend level. Heroes keep the bonuses of earlier levels.</summary>
public static class LegendBonusData
{
    /// <summary>
    /// Starts as an empty array rather than null, so reading it too early finds no bonuses instead
    /// of failing on null.
    /// </summary>
    public static LegendBonusDef[] BonusDefs = [];

    /// <summary>
    /// The position in the array is what orders the twenty bonuses, as a row carries no level
    /// number. Inserting or moving a row shifts those after it. A second call replaces the array
    /// with newly created bonuses, and code that kept the earlier array does not see them.
    /// </summary>
    public static void Initialize() => BonusDefs =
    [
        // Intended: some bonuses are much smaller or larger than their texts say. For example, chances are in percent,
        // so the value 0.15 for "Revive Chance +15%" adds 1% at most. The value 0.5 for "Fire Damage +5%" adds 50%.
        CreateBonus("HP +50, MP +50, Dmg +15",            (MaxHP, 50), (MaxMana, 50), (Damage, 15)),
        CreateBonus("Player XP +5%, Charge Time -5%",     (PlayerXPRate, 0.05f), (ChargeTime, -0.05f)),
        CreateBonus("Def +5%, Block Dmg +5",              (Defense, 0.05f), (BlockDamage, 5)),
        CreateBonus("Revive Chance +5, Revive HP +100",   (ReviveChance, 5), (ReviveStamina, 100)),
        CreateBonus("Player XP +5%",                      (PlayerXPRate, 0.05f)),
        CreateBonus("Accel +5%, Charge Size +5%",         (MoveSpeedAccel, 5), (ChargeSize, 0.05f)),
        CreateBonus("Pet XP +5%, Pet Rate +5%",           (PetXP, 0.05f), (PetActionRate, 0.05f)),
        CreateBonus("Crit Chance +5%, Crit Dmg +50",      (CritChance, 5), (CritDamage, 0.5f)),
        CreateBonus("Bomb Dmg +50, Mega Bomb Chance +5%", (BombDamage, 50), (MegaBombChance, 5)),
        CreateBonus("Player XP +15%",                     (PlayerXPRate, 0.15f)),
        CreateBonus("Auto Fireball +5%, Fire Damage +5%", (AutoHitFireball, 0.5f), (FireDamage, 0.5f)),
        CreateBonus("Item Limit +10, Item Dupe +10%",     (MaxUseItems, 10), (ItemDupeChance, 0.1f)),
        CreateBonus("Magic Missiles +3, Free Cast +5%",   (MissileCount, 3), (FreeCast, 0.05f)),
        CreateBonus("Super Range +10%, Knockback +5%",    (SuperRangeChance, 0.1f), (KnockbackForceHack, 0.05f)),
        CreateBonus("Revive Chance +15%",                 (ReviveChance, 0.15f)),
        CreateBonus("Player XP +5%, Pet XP +10%",         (PlayerXPRate, 0.05f), (PetXP, 0.1f)),
        CreateBonus("HP +175, MP +75",                    (MaxHP, 175), (MaxMana, 75)),
        CreateBonus("Boss Loot +5%, DMG vs. Bosses +10%", (BossBonusLoot, 0.05f), (VsBosses, 0.1f)),
        CreateBonus("Luck +25, Instant KO +5%",           (Luck, 25), (InstantKillChance, 0.05f)),
        CreateBonus("Revive Chance +10%, Revive HP +75",  (ReviveChance, 0.1f), (ReviveStamina, 75)),
    ];

    /// <summary>
    /// Splits the pairs into two parallel lists, where the same index belongs together. "Def +5%,
    /// Block Dmg +5" gives the attributes Defense, BlockDamage and the values 0.05, 5. The text is
    /// passed on without being parsed or compared, so a changed value needs its text edited by
    /// hand.
    /// </summary>
    static LegendBonusDef CreateBonus(string desc, params (E.Attribs Attrib, float Value)[] bonuses) => new(desc)
    {
        attribs = [.. bonuses.Select(bonus => bonus.Attrib)],
        values = [.. bonuses.Select(bonus => bonus.Value)],
    };
}
