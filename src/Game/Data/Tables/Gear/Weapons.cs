/*
 * Builds the weapon rows that the gearData initializer joins with armor and accessories and sorts
 * by id, so the grouping and order here are for readers. Each row starts with its base values and
 * bonuses; the chained extension methods then change that same object and return it, from left to
 * right. ShowingOnly replaces the list of shown bonuses but leaves the attribute values in the
 * row. GearId repeats some of these ids as constants, such as 9 for Frost Hammer, so an id that
 * changes here must change there too.
 */
namespace Tormalyn;

using static E.Attribs;
using static E.GearSubType;

public partial class GearData
{
    // Short names, so that each weapon fits on one line.
    const DamageType steel = DamageType.Physical, magic = DamageType.Magic, fire = DamageType.Burn,
        ice = DamageType.Frost, pure = DamageType.TrueDamage;
    /// <summary>
    /// Subtype None, for weapons outside the families in the type column. The type can differ from
    /// the name: Training Sword, Brask Lance and Molten Mace use other, Shinobi Dagger is a Sword
    /// and Inferno Scythe is a Staff, so read the column and not the name when a change concerns
    /// one subtype. The constant is a member of GearData, so code anywhere in the class sees it,
    /// and the class can't declare another member called other.
    /// </summary>
    const E.GearSubType other = E.GearSubType.None;

    /// <summary>
    /// The delay is the time of one swing, so less is faster: Dragon Slayer's 115 damage per 0.23
    /// seconds makes 500 a second, Masamune's 84 per 0.15 makes 560, before bonuses. Frost Hammer's
    /// ShowingOnly puts KnockbackForceHack first, and Molten Mace's cuts the shown bonuses from
    /// four to two, though all four values stay set. Legendary and WithNextLevel take one increment
    /// here, the added damage; of the two, Legendary also sets legendaryLevelCount to 10.
    /// RequiringUnlock(0) on Poison Dagger names unlock 0, not the lack of one. Dummy calls
    /// CreateGear with two empty lists, so it gets no base attributes.
    /// </summary>
    static GearDef[] Weapons =>
    [
        // Weapons for gold, ordered by level. Swords are balanced, daggers are fast but have a short range, axes and
        // hammers are slow and strong, and staffs and wands improve spells.
        //            id  name                    type    damage price             lv  dmg   delay  range  bonuses
        CreateWeapon(  0, "Training Sword",       other,  steel, Free,              0,  20,  0.25f,  1.3f).WithBluntHitSound(),
        CreateWeapon(  1, "Wooden Club",          other,  steel, Gold(60),          0,  24,  0.25f,  1.3f, (KnockbackForceHack, 0.4f)).WithBluntHitSound(),
        CreateWeapon(  2, "Iron Sword",           Sword,  steel, Gold(200),         1,  26,  0.22f, 1.35f, (CritChance, 3), (BlockDamage, 5)),
        CreateWeapon(  3, "Wooden Staff",         Staff,  magic, Gold(800),         0,  30,  0.22f,  1.3f, (Int, 5), (MaxMana, 10)).WithBluntHitSound(),
        CreateWeapon(119, "Apprentice Sword",     Sword,  steel, Gold(1000),        1,  40,   0.2f,  1.3f, (CritChance, 10), (ChargeDamage, 10)).RequiringLegendLevel(),
        CreateWeapon(  4, "Broad Sword",          Sword,  steel, Gold(500),         4,  34,  0.22f, 1.45f, (ChargeDamage, 10), (BlockDamage, 8)),
        CreateWeapon( 15, "Poison Dagger",        Dagger, steel, Gold(1500),        5,  21,  0.19f,  1.2f, (Poison, 1), (MoveSpeedMax, 0.5f)).RequiringUnlock(0),
        CreateWeapon( 90, "Bandit's Shank",       Dagger, steel, Gold(1200),        6,  30,  0.17f,  1.2f, (TreasureHunt, 3), (SneakAttack, 10)),
        CreateWeapon(  5, "Great Axe",            Axe,    steel, Gold(2600),        8,  50,  0.25f,  1.5f, (CritDamage, 0.5f), (KnockbackForceHack, 0.5f)),
        CreateWeapon(110, "Redwood Wand",         Wand,   magic, Gold(3600),        9,  38,  0.18f,  1.3f, (MissileCount, 1), (MaxMana, 15)),
        CreateWeapon(  7, "Rune Blade",           Sword,  steel, Gold(4800),       10,  45,  0.19f,  1.4f, (Int, 5), (VsWeakness, 0.15f)),
        CreateWeapon(  6, "Assassin Shiv",        Dagger, steel, Gold(6500),       11,  40,  0.16f,  1.2f, (CritChance, 12), (InstantKillChance, 1)),
        CreateWeapon(  8, "Mage's Staff",         Staff,  magic, Gold(15_000),     12,  50,  0.19f, 1.45f, (Int, 10), (MaxMana, 15)).WithHiddenAttribute(WeaponDamageMagic, 1).WithBluntHitSound(),
        CreateWeapon(111, "Scoundrel's Cutlass",  Sword,  steel, Gold(16_500),     13,  52,  0.18f, 1.35f, (Luck, 5), (BossBonusLoot, 0.05f)),
        CreateWeapon(  9, "Frost Hammer",         Hammer, steel, Gold(25_000),     14,  60,  0.18f,  1.6f, (AttackEffectIce, 1), (KnockbackForceHack, 0.5f)).WithHiddenAttribute(WeaponDamageMagic, 1).ShowingOnly(KnockbackForceHack, AttackEffectIce),
        CreateWeapon( 16, "Light Keeper",         Sword,  steel, Gold(30_000),     16,  58, 0.165f,  1.5f, (HolyDamage, 0.1f), (AutoAttackHoly, 1)).RequiringUnlock(1),
        CreateWeapon(112, "Blackthorn Wand",      Wand,   magic, Gold(35_000),     18,  62, 0.165f, 1.35f, (ReturnDamage, 10), (Poison, 1)),
        CreateWeapon( 87, "Veteran's Rapier",     Sword,  steel, Gold(42_000),     20,  58,  0.14f,  1.7f, (BlockCriticalBonus, 15), (ChargeCritical, 5)).RequiringUnlock(18),
        CreateWeapon( 17, "Arcane Staff",         Staff,  magic, Gold(50_000),     22,  76,  0.17f, 1.55f, (SpellCooldown, -0.1f), (FreeCast, 5)).WithHiddenAttribute(WeaponDamageMagic, 1).WithBluntHitSound().RequiringUnlock(2),
        CreateWeapon( 10, "Dragon Slayer",        Sword,  steel, Gold(62_000),     24, 115,  0.23f,  1.8f, (VsBosses, 0.15f), (KnockbackForceHack, 0.75f)),
        CreateWeapon( 11, "Masamune",             Sword,  steel, Gold(78_000),     26,  84,  0.15f, 1.65f, (CritChance, 10), (Dodge, 3)),
        CreateWeapon( 14, "Doom Scythe",          Axe,    magic, Gold(98_000),     28, 111,  0.18f, 1.75f, (AutoAttackDeath, 1), (InstantKillChance, 1)),
        CreateWeapon( 13, "Pain Bringer",         Sword,  steel, Gold(125_000),    29, 112,  0.16f, 1.45f, (ReturnDamage, 15), (CritDamage, 0.35f)),
        CreateWeapon( 52, "Brask Lance",          other,  steel, Gold(250_000),    30, 125,  0.16f,  1.9f, (PlayerScale, 0.25f), (MaxHP, 125)).RequiringUnlock(12),
        CreateWeapon( 12, "Wizard's Staff",       Staff,  magic, Gold(140_000),    33, 126, 0.165f,  1.5f, (Int, 15), (CopySpellChance, 5)).WithHiddenAttribute(WeaponDamageMagic, 1).WithBluntHitSound(),
        CreateWeapon( 70, "Messy Reaver",         Axe,    steel, Gold(165_000),    36, 142,  0.18f,  1.5f, (AutoSmashChance, 2), (CritBonusAxe, 0.25f)),
        CreateWeapon(115, "Brawler's Machete",    Axe,    steel, Gold(200_000),    39, 155,  0.19f, 1.35f, (LowHPBonusDmg, 0.2f), (MaxHP, 40)),
        CreateWeapon(114, "Ivory Staff",          Staff,  magic, Gold(260_000),    42, 136,  0.16f,  1.6f, (HolyDamage, 0.2f), (ManaCost, -0.1f)),
        CreateWeapon(131, "Inferno Scythe",       Staff,  fire,  Gold(450_000),    45,  90,   0.2f,  1.5f, (FireDamage, 0.25f), (AutoHitFireball, 1)),
        CreateWeapon(113, "Vile Cleaver",         Axe,    steel, Gold(490_000),    48, 157,  0.17f,  1.4f, (AutoAttackPoison, 2), (PoisonDamage, 25)),
        CreateWeapon( 59, "Lich's Demise",        Sword,  steel, Gold(560_000),    52, 156, 0.165f,  1.7f, (VsBosses, 0.15f), (HolyDamage, 0.25f)).RequiringUnlock(15),
        CreateWeapon(132, "Chilling Club",        Hammer, ice,   Gold(660_000),    58, 180,  0.18f,  1.5f, (FreezeChance, 4), (IceDamage, 0.2f)),
        CreateWeapon( 18, "Excalibur",            Sword,  steel, Gold(790_000),    62, 168, 0.155f,  1.7f, (BonusDamageFullHealth, 15), (ChargeDamage, 150)).RequiringUnlock(3),
        CreateWeapon(147, "Demon Wing",           Dagger, steel, Gold(1_050_000),  70, 152,  0.13f,  1.3f, (LowHPBerserk, 10), (CritChanceDagger, 10)),
        CreateWeapon(146, "Radiant Blade",        Sword,  steel, Gold(1_300_000),  78, 195, 0.155f,  1.6f, (AutoAttackHoly, 1), (ResistAilment, 10)),
        CreateWeapon(156, "Solar Flare",          Staff,  fire,  Gold(1_650_000),  87, 225,  0.16f, 1.75f, (FireDamage, 0.3f), (HydraFireSummon, 10)),
        CreateWeapon(145, "Bronzed Death Dealer", Axe,    steel, Gold(2_000_000),  95, 225,  0.14f,  1.6f, (CritDamage, 0.25f), (InstantKillChance, 2)),
        CreateWeapon(150, "The Black Blade",      Sword,  steel, Gold(2_600_000), 105, 262,  0.16f,  1.7f, (InstantKillChance, 3), (CritManaBonus, 5)),
        CreateWeapon(151, "Guardians Halberd",    Axe,    steel, Gold(3_400_000), 115, 300, 0.175f,     2, (BlockProjectile, 15), (BlockDamage, 40)),
        CreateWeapon(198, "Soaring Striker",      Staff,  fire,  Gold(4_100_000), 125, 292,  0.16f,  1.9f, (SuperRangeChance, 2), (MoveSpeedMax, 0.5f)),
        CreateWeapon(201, "Phoenix Claws",        Dagger, fire,  Gold(4_800_000), 140, 230,  0.12f,  1.2f, (CritChanceDagger, 15), (AttackEffectFire, 1)),
        CreateWeapon(200, "Rising Sword",         Sword,  fire,  Gold(5_300_000), 155, 300,  0.15f,  1.7f, (LowHPBonusDmg, 0.25f), (ReviveChance, 10)),
        CreateWeapon(202, "Emblazoned Smasher",   Hammer, fire,  Gold(5_600_000), 170, 330,  0.16f,  1.5f, (AutoSmashChance, 4), (FireDamage, 0.35f)),
        CreateWeapon(199, "Phoenix Fire",         Sword,  fire,  Gold(5_850_000), 185, 318,  0.15f, 1.75f, (AutoHitFireball, 5), (VsBosses, 0.15f)),
        CreateWeapon(190, "Calamity",             Staff,  magic, Gold(5_950_000), 195, 325,  0.15f,  1.8f, (AutoAttackMeteor, 1), (AutoAttackLightning, 1), (AutoAttackTornado, 1)),
        CreateWeapon(191, "Diamond Stiletto",     Dagger, pure,  Gold(6_000_000), 200, 315,  0.13f,  1.3f, (CritDamage, 0.25f), (CritChance, 1), (InstantKillChance, 5)),

        // Luxury gear: much more expensive, but available at a lower level
        CreateWeapon(213, "Ruin Sword",           Sword,  magic, Gold(7_000_000), 130, 290,  0.15f, 1.65f, (AutoAttackMeteor, 1), (CritMegaBomb, 2)),
        CreateWeapon(214, "Skullscythe",          Staff,  magic, Gold(8_500_000), 135, 300,  0.15f,  1.7f, (AutoAttackDeath, 2), (VsBosses, 0.1f)),
        CreateWeapon(223, "Captain's Sabre",      Sword,  steel, Gold(8_500_000), 200, 320,  0.15f, 1.65f, (AutoAttackBomb, 0.1f), (VsBosses, 0.1f)),

        // For epic coins
        CreateWeapon( 63, "Lunar Staff",          Staff,  magic, Coins(1500),      20,  84, 0.165f,  1.6f, (Int, 12), (CritManaBonus, 3)).WithHiddenAttribute(WeaponDamageMagic, 1),
        CreateWeapon( 92, "Shinobi Dagger",       Sword,  steel, Coins(2000),      40, 112,  0.13f, 1.25f, (NinjaStar, 3), (AutoAttackNinjitsu, 1)),
        CreateWeapon( 82, "Storm Falchion",       Sword,  magic, Coins(2500),      50, 126, 0.145f,  1.6f, (AutoHitLightning, 3), (LightningDamage, 0.3f)).WithHiddenAttribute(WeaponDamageMagic, 1),
        CreateWeapon( 58, "Zeus' Hammer",         Hammer, magic, Coins(3000),      60, 126,  0.15f,  1.8f, (AutoAttackLightning, 1), (CritDamage, 1)).WithHiddenAttribute(WeaponDamageMagic, 1),
        CreateWeapon( 75, "Winter's Edge",        Sword,  magic, Coins(3500),      70, 142,  0.16f,  1.6f, (AutoSnowball, 5), (IceDamage, 0.25f)).WithHiddenAttribute(WeaponDamageMagic, 1).WithHiddenAttribute(AttackEffectIce, 1),
        CreateWeapon( 81, "Molten Mace",          other,  steel, Coins(5000),      80, 150,  0.19f,  1.4f, (WeaponDamageMagic, 1), (AttackEffectFire, 1), (AutoHitBurn, 1), (FireDamage, 0.2f)).ShowingOnly(AutoHitBurn, FireDamage),
        CreateWeapon(220, "Horseman's Axe",       Axe,    magic, Coins(3500),     140, 300,  0.15f,  1.7f, (AutoAttackDeath, 2), (VsBosses, 0.1f)),

        // From a merchant in Goblin Hills, and from the winter event
        .. HideUntilOwned([
            CreateWeapon( 91, "Rogue's Rite",         Dagger, steel, Gold(5200),       10,  40, 0.155f, 1.25f, (BossBonusLoot, 0.05f), (SneakAttack, 12)),
            CreateWeapon(140, "Candy Cane Sword",     Sword,  ice,   Coins(3000),       0, 150,  0.18f,  1.5f, (CritChance, 10), (FreezeChance, 2)),
            CreateWeapon(141, "Fruitcake Mallet",     Hammer, ice,   Coins(3000),       0, 165,   0.2f,  1.5f, (AutoOrnamentBomb, 2), (FreezeChance, 4)),
            CreateWeapon(142, "Ginger Sword",         Sword,  ice,   Free,              0,  68,  0.15f,  1.7f, (InstantKillChance, 5), (AutoIceProjectile, 10), (FreezeChance, 15)).Legendary("+InstaKill, +IceProjectlie.", 13),
        ]),

        // Legendary gear from the daily dungeon
        .. RemoveFromShop([
            CreateWeapon(124, "Ghost Knight's Sabre", Sword,  steel, Free,              0,  54,  0.16f,     2, (SummonDamageBonus, 0.1f), (CritDamage, 2.5f), (InstantKillChance, 5)).Legendary("Greater SummonDamage, CritDamage.", 14),
            CreateWeapon(125, "Hydra's Fang",         Dagger, steel, Free,              0,  37,  0.13f,  1.3f, (CritChance, 50), (SummonDamageBonus, 0.1f), (AutoHitBurn, 5)).Legendary("Greater SummonDamage, CritChance.", 12),
            CreateWeapon(126, "Staff of Wither",      Staff,  steel, Free,              0,  39,  0.16f,  1.7f, (MaxMana, 50), (Poison, 10), (AutoAcidRain, 1)).Legendary("Greater Poison damage, MaxMana.", 9),
            CreateWeapon(127, "Blade of Sagas",       Sword,  steel, Free,              0,  43,  0.14f,  1.6f, (ChargeCritical, 10), (ChargeDamage, 150), (AutoBladeRing, 2)).Legendary("Greater ChargeCrit, ChargeDamage.", 13),
            CreateWeapon(128, "Knife of Fates",       Dagger, steel, Free,              0,  41,  0.13f,  1.3f, (Luck, 10), (Dodge, 20), (SuperRangeChance, 2)).Legendary("Greater Luck, Dodge.", 11),
            CreateWeapon(129, "Reckoning Wand",       Wand,   steel, Free,              0,  30,  0.15f,  1.3f, (Int, 25), (MaxMana, 50), (AutoAttackMeteor, 2)).Legendary("Greater Int, MaxMana.", 10),
        ]),

        // Not available yet
        .. RemoveFromShop([
            CreateWeapon(148, "Engraved Mageblade",   Sword,  magic, Gold(2_300_000), 100, 250, 0.155f, 1.55f, (Int, 20), (SpellCooldown, -0.1f)),
            CreateWeapon(149, "Shadow Swiftblade",    Sword,  steel, Gold(2_500_000), 103, 208, 0.125f,  1.5f, (AutoSmokeBomb, 5), (MoveSpeedMax, 1)),
            CreateWeapon(157, "Wolf's Fang",          Dagger, steel, Gold(2_800_000), 108, 220,  0.13f, 1.25f, (BonusDamageFullHealth, 15), (CritChanceDagger, 15)),
            CreateWeapon(154, "Twisted Crescent",     Staff,  magic, Gold(3_000_000), 111, 265, 0.155f,  1.8f, (AutoBladeRing, 1), (MissileCount, 3)),
            CreateWeapon(155, "Tainted Branch",       Staff,  magic, Gold(3_600_000), 117, 262,  0.15f, 1.65f, (AutoAttackPoison, 2), (PoisonDamage, 60)),
            CreateWeapon(152, "Singed Edge",          Axe,    fire,  Gold(3_800_000), 120, 300,  0.17f,  1.5f, (AttackEffectFire, 1), (LowHPBonusDmg, 0.25f)),
            CreateWeapon(158, "Shadow Razor",         Dagger, steel, Gold(4_000_000), 123, 236,  0.13f,  1.2f, (InstantKillChance, 3), (Dodge, 5)),
            CreateWeapon(153, "Harvester",            Axe,    pure,  Gold(5_000_000), 125, 320,  0.17f,  1.7f, (ReturnDamage, 25), (VsBosses, 0.15f)),
            CreateWeapon(159, "Timeslicer",           Dagger, steel, Gold(5_200_000), 128, 228,  0.12f, 1.25f, (AutoHaste, 3), (SpellCooldown, -0.15f)),
            CreateWeapon(188, "Firestorm Saber",      Sword,  fire,  Free,              0, 295,  0.15f, 1.45f, (FireDamage, 0.5f), (AutoHitBurn, 5), (AutoHitFireball, 10)).WithNextLevel("+Fire Damage, +Burn Chance.", 10),
            CreateWeapon(189, "Frostwind",            Axe,    ice,   Free,              0, 310, 0.165f, 1.55f, (IceDamage, 0.5f), (AutoHitFrost, 10), (AutoHitTornado, 3)).WithNextLevel("+Ice Damage, +Frost Chance.", 11),

            // Placeholder for the gear slot that the game doesn't use
            CreateGear(50, E.GearTypes.Weapon, "Dummy", Free, 0, [], []),
        ]),
    ];
}
