namespace Tormalyn;

using static E.Attribs;

/// <summary>What a legend can buy with perk points: five tiers of five, each dearer than the one before.</summary>
public class PerkData
{
    static readonly int[] Costs = [1, 2, 3, 5, 10];

    public PerkDef[] data = Rows;

    static PerkDef[] Rows =>
    [
        //   id  name                levels  description, and what each level adds
        Perk( 0, "Healthy Habits",     40, "Increases HP by [value0].",                                        (MaxHP, 5)),
        Perk( 1, "Swordplay",           5, "Increases Sword Damage by [value0]%.",                             (SwordBonusDamage, 0.05)),
        Perk( 2, "Missile Command",     5, "Increases Magic Missile projectiles by [value0].",                 (MissileCount, 1)),
        Perk( 3, "Transmutation",       5, "Adds [value0]% chance to gain HP when spells are cast.",           (SpellBonusHP, 2)),
        Perk( 4, "Meteor Shower",       5, "Summons [value0] Meteor projectiles on Revive.",                   (ReviveMeteor, 5)),
        Perk( 5, "Wizardry",           20, "Increases MP by [value0].",                                        (MaxMana, 5)),
        Perk( 6, "King of Blades",      5, "Increases Crit Chance with daggers and knives by [value0]%.",      (CritChanceDagger, 5)),
        Perk( 7, "Double Dip",         10, "Increases Double Cast chance by [value0]%.",                       (CopySpellChance, 1)),
        Perk( 8, "Copycat",            10, "Increases chance to Duplicate Items after use by [value0]%.",      (ItemDupeChance, 1)),
        Perk( 9, "Air Support",         5, "Adds a [value0]% chance to use Bomb Brigade on a Block.",          (BlockBombChance, 1)),
        Perk(10, "Defender",           10, "Increases Defense by [value0]%.",                                  (Defense, 0.01)),
        Perk(11, "Heavy Hitter",        5, "Increases Crit Damage with Axes and Hammers by [value0]%.",        (CritBonusAxe, 0.2)),
        Perk(12, "Packrat",             5, "Increases Use Item Storage by [value0].",                          (MaxUseItems, 3)),
        Perk(13, "Overcharge",         10, "Adds [value0] area damage while charging a Charge Attack.",        (ChargeAOE, 10)),
        Perk(14, "Guardian Angel",      5, "Summons a level [value0] Ghost Knight when HP is below 10%.",      (LowHPGhostKnight, 1)),
        Perk(15, "Fortune Smiles",     10, "Increases Luck by [value0].",                                      (Luck, 1)),
        Perk(16, "Chief of Staff",      5, "Increases melee Damage with staves and wands by [value0].",        (StaffBonusDamage, 0.05)),
        Perk(17, "Under Pressure",      5, "Adds [value0]% bonus Damage when HP is below 20%.",                (LowHPBonusDmg, 0.05)),
        Perk(18, "Take Two",            1, "Adds a [value0]% chance for [value1] extra Revive when defeated.", (ReviveChance, 10), (ReviveLimit, 1)),
        Perk(19, "Firestarter",         5, "Adds [value0]% to summon a Hydra when Fire spells are used.",      (HydraFireSummon, 20)),
        Perk(20, "Superior Intellect", 10, "Increases Int by [value0].",                                       (Int, 2)),
        Perk(21, "Giantkiller",         5, "Increases Damage to Bosses by [value0]%.",                         (VsBosses, 0.05)),
        Perk(22, "Mage's Discount",    10, "Increases Free Cast chance by [value0]%.",                         (FreeCast, 1)),
        Perk(23, "Sleight of Hand",     5, "Adds [value0]% chance to gain 5 MP when using Items.",             (ManaPotionBonus, 1)),
        Perk(24, "Legend's Legacy",     5, "Adds [value0] HP, [value1] MP and [value2] Damage.",               (MaxHP, 20), (MaxMana, 10), (Damage, 5)),
    ];

    static PerkDef Perk(int id, string name, int levels, string desc, params (E.Attribs attrib, double step)[] raises)
    {
        var values = new float[raises.Length, levels + 1];
        for (int i = 0; i < raises.Length; i++)
            for (int level = 0; level <= levels; level++) values[i, level] = (float)(raises[i].step * level);
        int tier = id / Costs.Length + 1;
        return new(id, name, desc, tier, values, [.. raises.Select(raise => raise.attrib)]) { cost = Costs[id % Costs.Length] };
    }
}
