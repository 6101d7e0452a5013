/*
 * Builds the armor rows of the gear table, one ArmorPiece call for each row. The gearData
 * initializer joins them with weapons and accessories and sorts everything by id, so the order
 * here serves only the reader. ArmorPiece passes health, defense and speed to CreateGear as MaxHP,
 * Defense and MoveSpeedMax; CreateGear stores them first, then the bonuses, and lists the bonuses
 * in specialAttribs. Extension methods change one finished row; Secret and Unsold flag a whole
 * group, whose rows still enter the table. The tables share one range of ids, so a new row needs
 * an unused one.
 */
namespace Tormalyn;

using static E.Attribs;

public partial class GearData
{
    /// <summary>
    /// Each read builds new GearDef objects, so every GearData instance gets rows of its own, and
    /// the helpers can change them in place. Wool Pajamas costs 10 gold at level 0 and gives 5
    /// health, 0.025 defense and 0.5 speed. Defense and speed are both float, so swapped values
    /// still compile. Up to two bonuses fit in the specialAttribs array that a row starts with;
    /// Dragoon Casque has three, so CreateGear allocates an array of three. Legendary takes its
    /// increments as defense, then health: 0.02 and 21 for that row.
    /// </summary>
    static GearDef[] Armor =>
    [
        // Plate armor protects best, robes improve spells, and leather makes the hero faster.
        //          id  name                              price   lv   hp     def speed  bonuses
        ArmorPiece( 24, "Wool Pajamas",                Gold(10),   0,   5, 0.025f, 0.5f),
        ArmorPiece( 25, "Cloth Tunic",                 Gold(50),   1,   8, 0.035f, 0.7f),
        ArmorPiece( 26, "Leather Armor",              Gold(150),   2,  13,  0.06f, 0.6f),
        ArmorPiece( 19, "Track Suit",                Gold(1500),   0,  10,  0.05f,    2, (AtkRate, -0.02f), (DerIvavirDamage, 10)).RequiringUnlock(4),
        ArmorPiece( 27, "Mage Robe",                  Gold(450),   4,  12,  0.04f, 0.8f, (Int, 5), (MaxMana, 10)),
        ArmorPiece( 28, "Warrior Vest",               Gold(980),   6,  20,  0.06f,    1, (Damage, 5), (BlockDamage, 5)),
        ArmorPiece( 29, "Plate Armor",               Gold(2400),   9,  29,   0.1f, 0.5f, (ResistAilment, 5), (BlockDamage, 10)),
        ArmorPiece( 32, "Spiked Armor",              Gold(5800),  12,  33,   0.1f, 0.7f, (ReturnDamage, 15), (BlockDamage, 12)),
        ArmorPiece( 20, "Ninja Gear",                Gold(8000),  13,  29,  0.07f, 1.8f, (Dodge, 4), (AutoSmokeBomb, 3)).RequiringUnlock(5),
        ArmorPiece( 31, "Mithril Mail",            Gold(14_000),  16,  42,  0.11f, 1.2f, (ResistAilment, 8), (MaxMana, 20)),
        ArmorPiece( 21, "Dragon Mail",             Gold(24_000),  19,  48,  0.13f, 0.9f, (FireDamage, 0.15f), (AutoHitFireball, 2)).RequiringUnlock(6),
        ArmorPiece( 30, "Ranger Cloak",            Gold(32_000),  21,  46,   0.1f, 1.7f, (ThrowingDamage, 0.2f), (Dodge, 3)),
        ArmorPiece( 33, "Wizard Mantle",           Gold(40_000),  23,  44,  0.08f,    1, (Int, 15), (ManaCost, -0.1f)),
        ArmorPiece( 34, "Aegis Armor",             Gold(58_000),  25,  60,  0.15f, 0.7f, (BlockProjectile, 15), (ZeroDamage, 2)),
        ArmorPiece( 35, "Hero Garb",               Gold(78_000),  28,  62,  0.12f, 1.5f, (CritChance, 5), (Luck, 5)),
        ArmorPiece( 22, "King Suit",               Gold(95_000),  31,  68,  0.12f, 1.2f, (BossBonusLoot, 0.15f), (TreasureHunt, 5)).RequiringUnlock(7),
        ArmorPiece( 76, "Rogue's Kit",            Gold(115_000),  34,  66,   0.1f,    2, (SneakAttack, 15), (CritChance, 6)),
        ArmorPiece( 89, "Tanook Suit",            Gold(135_000),  37,  70,  0.11f, 1.9f, (DerIvavirDamage, 20), (MoveSpeedAccel, 3)).RequiringUnlock(19),
        ArmorPiece( 56, "Arcane Mantle",          Gold(150_000),  38,  74,   0.1f, 1.2f, (Int, 20), (SpellCooldown, -0.1f)),
        ArmorPiece( 80, "Odin's Plate",           Gold(200_000),  43,  92,  0.17f, 0.9f, (LightningDamage, 0.2f), (AutoHitLightning, 2)),
        ArmorPiece( 57, "Obsidian Mail",          Gold(380_000),  50, 102,  0.18f, 0.8f, (ChargeDamage, 100), (ReturnDamage, 20)).RequiringUnlock(14),
        ArmorPiece(108, "Barbed Carapace",        Gold(480_000),  56, 108,  0.17f, 0.9f, (ReturnDamage, 30), (ResistPoison, 30)),
        ArmorPiece(107, "Crimson Raiment",        Gold(640_000),  63, 100,  0.13f, 1.6f, (LowHPBerserk, 10), (LowHPBonusDmg, 0.2f)),
        ArmorPiece(109, "Bomber Jacket",          Gold(880_000),  71, 116,  0.14f, 1.5f, (BombDamage, 150), (AutoHitBomb, 5)),
        ArmorPiece(184, "Tricksters Trappings", Gold(1_100_000),  79, 120,  0.13f,    2, (ItemDupeChance, 8), (AutoHitSpell, 3)),
        ArmorPiece(186, "Phantoms Bane",        Gold(1_400_000),  87, 142,  0.17f, 1.3f, (HolyDamage, 0.25f), (AutoHitHoly, 2)),
        ArmorPiece(185, "Halcyons Crest",       Gold(1_900_000),  96, 145,  0.15f, 1.8f, (SpellBonusHP, 10), (ManaCost, -0.15f)),
        ArmorPiece(179, "Twilight Shroud",      Gold(2_500_000), 106, 155,  0.14f, 2.2f, (Dodge, 6), (AutoHitNinjitsu, 2)),
        ArmorPiece(182, "Kings Glory",          Gold(3_200_000), 116, 180,  0.19f, 1.2f, (SummonDamageBonus, 0.25f), (DoublePetAction, 10)),
        ArmorPiece(205, "Flamebirth Armor",     Gold(3_900_000), 126, 205,  0.22f, 0.8f, (ReviveStamina, 150), (ReviveMana, 75)),
        ArmorPiece(206, "Feathered Tunic",      Gold(4_600_000), 140, 188,  0.15f,    3, (Dodge, 5), (MoveSpeedAccel, 5)),
        ArmorPiece(203, "Embers Embrace",       Gold(5_100_000), 155, 215,  0.17f, 1.7f, (FireDamage, 0.4f), (AutoHitBurn, 10)),
        ArmorPiece(207, "Winged Virtue",        Gold(5_500_000), 170, 235,  0.18f, 2.3f, (HolyDamage, 0.4f), (ResistAilment, 20)),
        ArmorPiece(204, "Glory of the Phoenix", Gold(5_800_000), 185, 255,  0.21f, 1.8f, (ReviveChance, 15), (ReviveLimit, 1)),
        ArmorPiece(222, "Captain's Coat",       Gold(6_000_000), 200, 260,   0.2f,    2, (BlockDamage, 25), (BossBonusLoot, 0.1f)),

        // Luxury gear: much more expensive, but available at a lower level
        ArmorPiece(215, "Phantom Coat",         Gold(7_000_000), 130, 235,   0.3f, 2.4f, (ZeroDamage, 5), (Dodge, 4)),
        ArmorPiece(216, "Desecrated Armor",     Gold(8_500_000), 135, 275,   0.4f, 2.2f, (Dodge, 2), (ReturnDamage, 10)),

        // For epic coins
        ArmorPiece( 64, "Lunar Robe",               Coins(1500),  20,  46,  0.09f, 1.2f, (AutoHitMagicMissile, 5), (MissileCount, 2)),
        ArmorPiece( 71, "Beast Cuirass",            Coins(2000),  30,  80,  0.12f, 1.4f, (PetActionRate, 0.1f), (DoublePetAction, 5)),
        ArmorPiece( 79, "Master Thief's Gear",      Coins(2500),  45,  84,  0.11f, 2.3f, (RareMonsterCollectTimes, 1), (TreasureHunt, 10)),
        ArmorPiece(104, "Tempest Garb",             Coins(3000),  55, 104,  0.14f,    2, (AutoHitTornado, 2), (LightningDamage, 0.25f)),
        ArmorPiece(105, "Frost Mail",               Coins(3500),  65, 130,   0.2f,    1, (IceDamage, 0.3f), (AutoHitFrost, 10)),
        ArmorPiece(106, "Ember Robes",              Coins(3500),  70, 112,  0.13f, 1.6f, (FireDamage, 0.3f), (HydraFireSummon, 10)),
        ArmorPiece(219, "Horseman's Garb",          Coins(3500), 140, 275,   0.4f, 2.2f, (Dodge, 2), (ReturnDamage, 10)),

        // From the winter event
        .. Secret([
            ArmorPiece(138, "Jolly Jumpsuit",           Coins(3000),   0, 110,  0.13f,    2, (GiftChance, 10), (AutoSnowball, 3)),
            ArmorPiece(139, "Helper's Hauberk",         Coins(3000),   0, 135,  0.18f,    1, (MaxUseItems, 5), (UseItemMana, 20)),
        ]),

        // Legendary gear from the daily dungeon
        .. Unsold([
            ArmorPiece(122, "Dragoon Casque",                  Free,   0,  51,  0.22f, 2.5f, (ReturnDamage, 50), (ChargeAOE, 30), (DoublePetAction, 2)).Legendary("Greater ReturnDamage, ChargeAOE.", 0.02f, 21),
            ArmorPiece(123, "Blessed Vestments",               Free,   0,  47,  0.17f, 2.3f, (ReviveChance, 50), (HolyDamage, 0.5f), (AutoHitHoly, 2)).Legendary("Greater ReviveChance, HolyDamage.", 0.02f, 17),
        ]),

        // Not available yet
        .. Unsold([
            ArmorPiece(176, "Magus Robe",           Gold(2_200_000), 100, 140,  0.12f, 1.4f, (Int, 30), (CopySpellChance, 6)),
            ArmorPiece(177, "Hallowed Greatcloak",  Gold(2_700_000), 109, 165,  0.16f, 1.4f, (AutoHitHoly, 3), (ReviveStamina, 100)),
            ArmorPiece(178, "Windforged Mantle",    Gold(3_000_000), 113, 158,  0.14f, 2.6f, (AutoHitTornado, 3), (MoveSpeedAccel, 4)),
            ArmorPiece(180, "Iron Shell",           Gold(3_600_000), 121, 325,  0.32f, 0.5f, (BlockDamage, 50), (ZeroDamage, 3)),
            ArmorPiece(181, "Scarred Battleplate",  Gold(3_800_000), 124, 210,   0.2f,    1, (LowHPBonusDmg, 0.3f), (ReturnDamage, 40)),
            ArmorPiece(183, "Champions Legacy",     Gold(4_100_000), 129, 200,  0.18f, 1.7f, (BonusDamageFullHealth, 15), (PlayerXPRate, 0.1f)),
            ArmorPiece(187, "Dragonskin",           Gold(4_400_000), 136, 218,  0.23f, 1.3f, (FireDamage, 0.4f), (ResistAilment, 15)),
            ArmorPiece(192, "Galeforce Shroud",                Free,   0, 245,  0.17f, 2.9f, (Dodge, 8), (AutoHitTornado, 5), (SuperRangeChance, 3)).WithNextLevel("+Dodge, +Auto Tornado.", 0.03f, 6),
            ArmorPiece(193, "Dragonbone Plate",                Free,   0, 300,  0.26f, 1.8f, (ResistBurn, 40), (ReturnDamage, 25), (HydraFireSummon, 2)).WithNextLevel("+ResistBurn, +ReturnDamage.", 0.05f, 5),
            ArmorPiece(194, "Vindicators Tunic",               Free,   0, 270,  0.22f, 2.2f, (BlockCriticalBonus, 50), (BlockDamage, 60), (AutoHitBerserk, 5)).WithNextLevel("+Block Crit, +Block Damage.", 0.04f, 7),
        ]),
    ];
}
