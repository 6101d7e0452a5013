namespace Tormalyn;

using static E.Attribs;
using static E.GearSubType;

public partial class GearData
{
    // Short names, so that each weapon fits on one line.
    const DamageType Steel = DamageType.Physical, Magic = DamageType.Magic, Fire = DamageType.Burn,
        Ice = DamageType.Frost, Pure = DamageType.TrueDamage;
    const E.GearSubType Other = E.GearSubType.None;

    static GearDef[] Weapons =>
    [
        // Weapons for gold, ordered by level. Swords are balanced, daggers are fast but have a short range, axes and
        // hammers are slow and strong, and staffs and wands improve spells.
        //      id  name                    type    damage price             lv  dmg   delay  range  bonuses
        Weapon(  0, "Training Sword",       Other,  Steel, Free,              0,  20,  0.25f,  1.3f).WithBluntHitSound(),
        Weapon(  1, "Wooden Club",          Other,  Steel, Gold(60),          0,  24,  0.25f,  1.3f, (KnockbackForceHack, 0.4f)).WithBluntHitSound(),
        Weapon(  2, "Iron Sword",           Sword,  Steel, Gold(200),         1,  26,  0.22f, 1.35f, (CritChance, 3), (BlockDamage, 5)),
        Weapon(  3, "Wooden Staff",         Staff,  Magic, Gold(800),         0,  30,  0.22f,  1.3f, (Int, 5), (MaxMana, 10)).WithBluntHitSound(),
        Weapon(119, "Apprentice Sword",     Sword,  Steel, Gold(1000),        1,  40,   0.2f,  1.3f, (CritChance, 10), (ChargeDamage, 10)).RequiringLegendLevel(),
        Weapon(  4, "Broad Sword",          Sword,  Steel, Gold(500),         4,  34,  0.22f, 1.45f, (ChargeDamage, 10), (BlockDamage, 8)),
        Weapon( 15, "Poison Dagger",        Dagger, Steel, Gold(1500),        5,  21,  0.19f,  1.2f, (Poison, 1), (MoveSpeedMax, 0.5f)).RequiringUnlock(0),
        Weapon( 90, "Bandit's Shank",       Dagger, Steel, Gold(1200),        6,  30,  0.17f,  1.2f, (TreasureHunt, 3), (SneakAttack, 10)),
        Weapon(  5, "Great Axe",            Axe,    Steel, Gold(2600),        8,  50,  0.25f,  1.5f, (CritDamage, 0.5f), (KnockbackForceHack, 0.5f)),
        Weapon(110, "Redwood Wand",         Wand,   Magic, Gold(3600),        9,  38,  0.18f,  1.3f, (MissileCount, 1), (MaxMana, 15)),
        Weapon(  7, "Rune Blade",           Sword,  Steel, Gold(4800),       10,  45,  0.19f,  1.4f, (Int, 5), (VsWeakness, 0.15f)),
        Weapon(  6, "Assassin Shiv",        Dagger, Steel, Gold(6500),       11,  40,  0.16f,  1.2f, (CritChance, 12), (InstantKillChance, 1)),
        Weapon(  8, "Mage's Staff",         Staff,  Magic, Gold(15_000),     12,  50,  0.19f, 1.45f, (Int, 10), (MaxMana, 15)).WithHiddenAttribute(WeaponDamageMagic, 1).WithBluntHitSound(),
        Weapon(111, "Scoundrel's Cutlass",  Sword,  Steel, Gold(16_500),     13,  52,  0.18f, 1.35f, (Luck, 5), (BossBonusLoot, 0.05f)),
        Weapon(  9, "Frost Hammer",         Hammer, Steel, Gold(25_000),     14,  60,  0.18f,  1.6f, (AttackEffectIce, 1), (KnockbackForceHack, 0.5f)).WithHiddenAttribute(WeaponDamageMagic, 1).ShowingOnly(KnockbackForceHack, AttackEffectIce),
        Weapon( 16, "Light Keeper",         Sword,  Steel, Gold(30_000),     16,  58, 0.165f,  1.5f, (HolyDamage, 0.1f), (AutoAttackHoly, 1)).RequiringUnlock(1),
        Weapon(112, "Blackthorn Wand",      Wand,   Magic, Gold(35_000),     18,  62, 0.165f, 1.35f, (ReturnDamage, 10), (Poison, 1)),
        Weapon( 87, "Veteran's Rapier",     Sword,  Steel, Gold(42_000),     20,  58,  0.14f,  1.7f, (BlockCriticalBonus, 15), (ChargeCritical, 5)).RequiringUnlock(18),
        Weapon( 17, "Arcane Staff",         Staff,  Magic, Gold(50_000),     22,  76,  0.17f, 1.55f, (SpellCooldown, -0.1f), (FreeCast, 5)).WithHiddenAttribute(WeaponDamageMagic, 1).WithBluntHitSound().RequiringUnlock(2),
        Weapon( 10, "Dragon Slayer",        Sword,  Steel, Gold(62_000),     24, 115,  0.23f,  1.8f, (VsBosses, 0.15f), (KnockbackForceHack, 0.75f)),
        Weapon( 11, "Masamune",             Sword,  Steel, Gold(78_000),     26,  84,  0.15f, 1.65f, (CritChance, 10), (Dodge, 3)),
        Weapon( 14, "Doom Scythe",          Axe,    Magic, Gold(98_000),     28, 111,  0.18f, 1.75f, (AutoAttackDeath, 1), (InstantKillChance, 1)),
        Weapon( 13, "Pain Bringer",         Sword,  Steel, Gold(125_000),    29, 112,  0.16f, 1.45f, (ReturnDamage, 15), (CritDamage, 0.35f)),
        Weapon( 52, "Brask Lance",          Other,  Steel, Gold(250_000),    30, 125,  0.16f,  1.9f, (PlayerScale, 0.25f), (MaxHP, 125)).RequiringUnlock(12),
        Weapon( 12, "Wizard's Staff",       Staff,  Magic, Gold(140_000),    33, 126, 0.165f,  1.5f, (Int, 15), (CopySpellChance, 5)).WithHiddenAttribute(WeaponDamageMagic, 1).WithBluntHitSound(),
        Weapon( 70, "Messy Reaver",         Axe,    Steel, Gold(165_000),    36, 142,  0.18f,  1.5f, (AutoSmashChance, 2), (CritBonusAxe, 0.25f)),
        Weapon(115, "Brawler's Machete",    Axe,    Steel, Gold(200_000),    39, 155,  0.19f, 1.35f, (LowHPBonusDmg, 0.2f), (MaxHP, 40)),
        Weapon(114, "Ivory Staff",          Staff,  Magic, Gold(260_000),    42, 136,  0.16f,  1.6f, (HolyDamage, 0.2f), (ManaCost, -0.1f)),
        Weapon(131, "Inferno Scythe",       Staff,  Fire,  Gold(450_000),    45,  90,   0.2f,  1.5f, (FireDamage, 0.25f), (AutoHitFireball, 1)),
        Weapon(113, "Vile Cleaver",         Axe,    Steel, Gold(490_000),    48, 157,  0.17f,  1.4f, (AutoAttackPoison, 2), (PoisonDamage, 25)),
        Weapon( 59, "Lich's Demise",        Sword,  Steel, Gold(560_000),    52, 156, 0.165f,  1.7f, (VsBosses, 0.15f), (HolyDamage, 0.25f)).RequiringUnlock(15),
        Weapon(132, "Chilling Club",        Hammer, Ice,   Gold(660_000),    58, 180,  0.18f,  1.5f, (FreezeChance, 4), (IceDamage, 0.2f)),
        Weapon( 18, "Excalibur",            Sword,  Steel, Gold(790_000),    62, 168, 0.155f,  1.7f, (BonusDamageFullHealth, 15), (ChargeDamage, 150)).RequiringUnlock(3),
        Weapon(147, "Demon Wing",           Dagger, Steel, Gold(1_050_000),  70, 152,  0.13f,  1.3f, (LowHPBerserk, 10), (CritChanceDagger, 10)),
        Weapon(146, "Radiant Blade",        Sword,  Steel, Gold(1_300_000),  78, 195, 0.155f,  1.6f, (AutoAttackHoly, 1), (ResistAilment, 10)),
        Weapon(156, "Solar Flare",          Staff,  Fire,  Gold(1_650_000),  87, 225,  0.16f, 1.75f, (FireDamage, 0.3f), (HydraFireSummon, 10)),
        Weapon(145, "Bronzed Death Dealer", Axe,    Steel, Gold(2_000_000),  95, 225,  0.14f,  1.6f, (CritDamage, 0.25f), (InstantKillChance, 2)),
        Weapon(150, "The Black Blade",      Sword,  Steel, Gold(2_600_000), 105, 262,  0.16f,  1.7f, (InstantKillChance, 3), (CritManaBonus, 5)),
        Weapon(151, "Guardians Halberd",    Axe,    Steel, Gold(3_400_000), 115, 300, 0.175f,     2, (BlockProjectile, 15), (BlockDamage, 40)),
        Weapon(198, "Soaring Striker",      Staff,  Fire,  Gold(4_100_000), 125, 292,  0.16f,  1.9f, (SuperRangeChance, 2), (MoveSpeedMax, 0.5f)),
        Weapon(201, "Phoenix Claws",        Dagger, Fire,  Gold(4_800_000), 140, 230,  0.12f,  1.2f, (CritChanceDagger, 15), (AttackEffectFire, 1)),
        Weapon(200, "Rising Sword",         Sword,  Fire,  Gold(5_300_000), 155, 300,  0.15f,  1.7f, (LowHPBonusDmg, 0.25f), (ReviveChance, 10)),
        Weapon(202, "Emblazoned Smasher",   Hammer, Fire,  Gold(5_600_000), 170, 330,  0.16f,  1.5f, (AutoSmashChance, 4), (FireDamage, 0.35f)),
        Weapon(199, "Phoenix Fire",         Sword,  Fire,  Gold(5_850_000), 185, 318,  0.15f, 1.75f, (AutoHitFireball, 5), (VsBosses, 0.15f)),
        Weapon(190, "Calamity",             Staff,  Magic, Gold(5_950_000), 195, 325,  0.15f,  1.8f, (AutoAttackMeteor, 1), (AutoAttackLightning, 1), (AutoAttackTornado, 1)),
        Weapon(191, "Diamond Stiletto",     Dagger, Pure,  Gold(6_000_000), 200, 315,  0.13f,  1.3f, (CritDamage, 0.25f), (CritChance, 1), (InstantKillChance, 5)),

        // Luxury gear: much more expensive, but available at a lower level
        Weapon(213, "Ruin Sword",           Sword,  Magic, Gold(7_000_000), 130, 290,  0.15f, 1.65f, (AutoAttackMeteor, 1), (CritMegaBomb, 2)),
        Weapon(214, "Skullscythe",          Staff,  Magic, Gold(8_500_000), 135, 300,  0.15f,  1.7f, (AutoAttackDeath, 2), (VsBosses, 0.1f)),
        Weapon(223, "Captain's Sabre",      Sword,  Steel, Gold(8_500_000), 200, 320,  0.15f, 1.65f, (AutoAttackBomb, 0.1f), (VsBosses, 0.1f)),

        // For epic coins
        Weapon( 63, "Lunar Staff",          Staff,  Magic, Coins(1500),      20,  84, 0.165f,  1.6f, (Int, 12), (CritManaBonus, 3)).WithHiddenAttribute(WeaponDamageMagic, 1),
        Weapon( 92, "Shinobi Dagger",       Sword,  Steel, Coins(2000),      40, 112,  0.13f, 1.25f, (NinjaStar, 3), (AutoAttackNinjitsu, 1)),
        Weapon( 82, "Storm Falchion",       Sword,  Magic, Coins(2500),      50, 126, 0.145f,  1.6f, (AutoHitLightning, 3), (LightningDamage, 0.3f)).WithHiddenAttribute(WeaponDamageMagic, 1),
        Weapon( 58, "Zeus' Hammer",         Hammer, Magic, Coins(3000),      60, 126,  0.15f,  1.8f, (AutoAttackLightning, 1), (CritDamage, 1)).WithHiddenAttribute(WeaponDamageMagic, 1),
        Weapon( 75, "Winter's Edge",        Sword,  Magic, Coins(3500),      70, 142,  0.16f,  1.6f, (AutoSnowball, 5), (IceDamage, 0.25f)).WithHiddenAttribute(WeaponDamageMagic, 1).WithHiddenAttribute(AttackEffectIce, 1),
        Weapon( 81, "Molten Mace",          Other,  Steel, Coins(5000),      80, 150,  0.19f,  1.4f, (WeaponDamageMagic, 1), (AttackEffectFire, 1), (AutoHitBurn, 1), (FireDamage, 0.2f)).ShowingOnly(AutoHitBurn, FireDamage),
        Weapon(220, "Horseman's Axe",       Axe,    Magic, Coins(3500),     140, 300,  0.15f,  1.7f, (AutoAttackDeath, 2), (VsBosses, 0.1f)),

        // From a merchant in Goblin Hills, and from the winter event
        .. Secret([
            Weapon( 91, "Rogue's Rite",         Dagger, Steel, Gold(5200),       10,  40, 0.155f, 1.25f, (BossBonusLoot, 0.05f), (SneakAttack, 12)),
            Weapon(140, "Candy Cane Sword",     Sword,  Ice,   Coins(3000),       0, 150,  0.18f,  1.5f, (CritChance, 10), (FreezeChance, 2)),
            Weapon(141, "Fruitcake Mallet",     Hammer, Ice,   Coins(3000),       0, 165,   0.2f,  1.5f, (AutoOrnamentBomb, 2), (FreezeChance, 4)),
            Weapon(142, "Ginger Sword",         Sword,  Ice,   Free,              0,  68,  0.15f,  1.7f, (InstantKillChance, 5), (AutoIceProjectile, 10), (FreezeChance, 15)).Legendary("+InstaKill, +IceProjectlie.", 13),
        ]),

        // Legendary gear from the daily dungeon
        .. Unsold([
            Weapon(124, "Ghost Knight's Sabre", Sword,  Steel, Free,              0,  54,  0.16f,     2, (SummonDamageBonus, 0.1f), (CritDamage, 2.5f), (InstantKillChance, 5)).Legendary("Greater SummonDamage, CritDamage.", 14),
            Weapon(125, "Hydra's Fang",         Dagger, Steel, Free,              0,  37,  0.13f,  1.3f, (CritChance, 50), (SummonDamageBonus, 0.1f), (AutoHitBurn, 5)).Legendary("Greater SummonDamage, CritChance.", 12),
            Weapon(126, "Staff of Wither",      Staff,  Steel, Free,              0,  39,  0.16f,  1.7f, (MaxMana, 50), (Poison, 10), (AutoAcidRain, 1)).Legendary("Greater Poison damage, MaxMana.", 9),
            Weapon(127, "Blade of Sagas",       Sword,  Steel, Free,              0,  43,  0.14f,  1.6f, (ChargeCritical, 10), (ChargeDamage, 150), (AutoBladeRing, 2)).Legendary("Greater ChargeCrit, ChargeDamage.", 13),
            Weapon(128, "Knife of Fates",       Dagger, Steel, Free,              0,  41,  0.13f,  1.3f, (Luck, 10), (Dodge, 20), (SuperRangeChance, 2)).Legendary("Greater Luck, Dodge.", 11),
            Weapon(129, "Reckoning Wand",       Wand,   Steel, Free,              0,  30,  0.15f,  1.3f, (Int, 25), (MaxMana, 50), (AutoAttackMeteor, 2)).Legendary("Greater Int, MaxMana.", 10),
        ]),

        // Not available yet
        .. Unsold([
            Weapon(148, "Engraved Mageblade",   Sword,  Magic, Gold(2_300_000), 100, 250, 0.155f, 1.55f, (Int, 20), (SpellCooldown, -0.1f)),
            Weapon(149, "Shadow Swiftblade",    Sword,  Steel, Gold(2_500_000), 103, 208, 0.125f,  1.5f, (AutoSmokeBomb, 5), (MoveSpeedMax, 1)),
            Weapon(157, "Wolf's Fang",          Dagger, Steel, Gold(2_800_000), 108, 220,  0.13f, 1.25f, (BonusDamageFullHealth, 15), (CritChanceDagger, 15)),
            Weapon(154, "Twisted Crescent",     Staff,  Magic, Gold(3_000_000), 111, 265, 0.155f,  1.8f, (AutoBladeRing, 1), (MissileCount, 3)),
            Weapon(155, "Tainted Branch",       Staff,  Magic, Gold(3_600_000), 117, 262,  0.15f, 1.65f, (AutoAttackPoison, 2), (PoisonDamage, 60)),
            Weapon(152, "Singed Edge",          Axe,    Fire,  Gold(3_800_000), 120, 300,  0.17f,  1.5f, (AttackEffectFire, 1), (LowHPBonusDmg, 0.25f)),
            Weapon(158, "Shadow Razor",         Dagger, Steel, Gold(4_000_000), 123, 236,  0.13f,  1.2f, (InstantKillChance, 3), (Dodge, 5)),
            Weapon(153, "Harvester",            Axe,    Pure,  Gold(5_000_000), 125, 320,  0.17f,  1.7f, (ReturnDamage, 25), (VsBosses, 0.15f)),
            Weapon(159, "Timeslicer",           Dagger, Steel, Gold(5_200_000), 128, 228,  0.12f, 1.25f, (AutoHaste, 3), (SpellCooldown, -0.15f)),
            Weapon(188, "Firestorm Saber",      Sword,  Fire,  Free,              0, 295,  0.15f, 1.45f, (FireDamage, 0.5f), (AutoHitBurn, 5), (AutoHitFireball, 10)).WithNextLevel("+Fire Damage, +Burn Chance.", 10),
            Weapon(189, "Frostwind",            Axe,    Ice,   Free,              0, 310, 0.165f, 1.55f, (IceDamage, 0.5f), (AutoHitFrost, 10), (AutoHitTornado, 3)).WithNextLevel("+Ice Damage, +Frost Chance.", 11),

            // Placeholder for the gear slot that the game doesn't use
            CreateGear(50, E.GearTypes.Weapon, "Dummy", Free, 0, [], []),
        ]),
    ];
}
