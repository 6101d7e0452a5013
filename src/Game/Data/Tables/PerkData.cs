/*
 * Builds the 25 perks from a table. Each row gives an id, the number of levels, a description and
 * what one level adds, and CreatePerk works out the bonus for each level. The cost and the
 * required legend level aren't in the table, because they follow from the id. Moving a perk to
 * another id therefore changes both.
 */
namespace Tormalyn;

using static E.Attribs;

/// <summary>
/// The perks that legends can buy with perk points. Each legend level unlocks five more perks, and each of the five
/// costs more than the one before.
/// </summary>
public class PerkData
{
    /// <summary>
    /// The length of this array is also the number of perks per legend level, so adding a cost
    /// would regroup the perks and change their required levels.
    /// </summary>
    static readonly int[] perkPointCosts = [1, 2, 3, 5, 10];

    /// <summary>
    /// Rows builds new perks each time it is read, so it is read once here and the result is kept.
    /// Code that needs the perks should use this field.
    /// </summary>
    public PerkDef[] data = Rows;

    /// <summary>
    /// The bonuses of a row must be in the order of its placeholders: in perk 18, [value0] is the
    /// revive chance and [value1] the number of revives. Percentages come in two scales, as
    /// fractions such as 0.05 for Swordplay and as whole numbers such as 5 for King of Blades, so
    /// check the attribute before changing a value.
    /// </summary>
    static PerkDef[] Rows =>
    [
        //         id  name                levels  description, and what each level adds
        CreatePerk( 0, "Healthy Habits",     40, "Increases HP by [value0].",                                        (MaxHP, 5)),
        CreatePerk( 1, "Swordplay",           5, "Increases Sword Damage by [value0]%.",                             (SwordBonusDamage, 0.05)),
        CreatePerk( 2, "Missile Command",     5, "Increases Magic Missile projectiles by [value0].",                 (MissileCount, 1)),
        CreatePerk( 3, "Transmutation",       5, "Adds [value0]% chance to gain HP when spells are cast.",           (SpellBonusHP, 2)),
        CreatePerk( 4, "Meteor Shower",       5, "Summons [value0] Meteor projectiles on Revive.",                   (ReviveMeteor, 5)),
        CreatePerk( 5, "Wizardry",           20, "Increases MP by [value0].",                                        (MaxMana, 5)),
        CreatePerk( 6, "King of Blades",      5, "Increases Crit Chance with daggers and knives by [value0]%.",      (CritChanceDagger, 5)),
        CreatePerk( 7, "Double Dip",         10, "Increases Double Cast chance by [value0]%.",                       (CopySpellChance, 1)),
        CreatePerk( 8, "Copycat",            10, "Increases chance to Duplicate Items after use by [value0]%.",      (ItemDupeChance, 1)),
        CreatePerk( 9, "Air Support",         5, "Adds a [value0]% chance to use Bomb Brigade on a Block.",          (BlockBombChance, 1)),
        CreatePerk(10, "Defender",           10, "Increases Defense by [value0]%.",                                  (Defense, 0.01)),
        CreatePerk(11, "Heavy Hitter",        5, "Increases Crit Damage with Axes and Hammers by [value0]%.",        (CritBonusAxe, 0.2)),
        CreatePerk(12, "Packrat",             5, "Increases Use Item Storage by [value0].",                          (MaxUseItems, 3)),
        CreatePerk(13, "Overcharge",         10, "Adds [value0] area damage while charging a Charge Attack.",        (ChargeAOE, 10)),
        CreatePerk(14, "Guardian Angel",      5, "Summons a level [value0] Ghost Knight when HP is below 10%.",      (LowHPGhostKnight, 1)),
        CreatePerk(15, "Fortune Smiles",     10, "Increases Luck by [value0].",                                      (Luck, 1)),
        CreatePerk(16, "Chief of Staff",      5, "Increases melee Damage with staves and wands by [value0].",        (StaffBonusDamage, 0.05)),
        CreatePerk(17, "Under Pressure",      5, "Adds [value0]% bonus Damage when HP is below 20%.",                (LowHPBonusDmg, 0.05)),
        CreatePerk(18, "Take Two",            1, "Adds a [value0]% chance for [value1] extra Revive when defeated.", (ReviveChance, 10), (ReviveLimit, 1)),
        CreatePerk(19, "Firestarter",         5, "Adds [value0]% to summon a Hydra when Fire spells are used.",      (HydraFireSummon, 20)),
        CreatePerk(20, "Superior Intellect", 10, "Increases Int by [value0].",                                       (Int, 2)),
        CreatePerk(21, "Giantkiller",         5, "Increases Damage to Bosses by [value0]%.",                         (VsBosses, 0.05)),
        CreatePerk(22, "Mage's Discount",    10, "Increases Free Cast chance by [value0]%.",                         (FreeCast, 1)),
        // Intended: each level adds 100% to mana potions, although the description promises mana for using any item.
        CreatePerk(23, "Sleight of Hand",     5, "Adds [value0]% chance to gain 5 MP when using Items.",             (ManaPotionBonus, 1)),
        CreatePerk(24, "Legend's Legacy",     5, "Adds [value0] HP, [value1] MP and [value2] Damage.",               (MaxHP, 20), (MaxMana, 10), (Damage, 5)),
    ];

    static PerkDef CreatePerk(
        int id, string name, int levels, string desc, params (E.Attribs Attrib, double PerLevel)[] bonuses)
    {
        // There is one row per bonus and one column per level. The extra column is level 0, where
        // the bonus is 0, so a level can be used as an index directly. Healthy Habits runs from 0
        // at level 0 to 200 at level 40.
        var values = new float[bonuses.Length, levels + 1];
        for (int i = 0; i < bonuses.Length; i++)
        {
            // Each value is multiplied out as a double and rounded to float once, so rounding
            // errors don't add up over the levels.
            for (int level = 0; level <= levels; level++) values[i, level] = (float)(bonuses[i].PerLevel * level);
        }

        // Integer division puts five ids into each group: perks 0 to 4 need legend level 1, and
        // perks 20 to 24 need level 5. The remainder picks the cost below, so perk 18 needs level
        // 4 and costs 5 points.
        int requiredLegendLevel = id / perkPointCosts.Length + 1;
        // The attributes keep the order of the bonuses, so the one at index i belongs to row i of
        // the values.
        E.Attribs[] attribs = [.. bonuses.Select(bonus => bonus.Attrib)];
        return new(id, name, desc, requiredLegendLevel, values, attribs)
        {
            cost = perkPointCosts[id % perkPointCosts.Length],
        };
    }
}
