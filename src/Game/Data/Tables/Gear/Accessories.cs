/*
 * Supplies the accessories of GearData as one flat array. Each CreateAccessory call takes an id,
 * name, price, level, description and any number of pairs of attribute and value, and calls
 * chained to it, such as ShowingOnly, RequiringUnlock or Legendary, adjust that single entry.
 * HideUntilOwned and RemoveFromShop instead take a whole group, whose entries the spread operator
 * then places in the same array. To move an accessory to another group is therefore to change how
 * it is offered, not just where it is listed.
 */
namespace Tormalyn;

using static E.Attribs;

public partial class GearData
{
    /// <summary>
    /// This is a property with an expression body, not a field, so each read runs all the calls
    /// below and builds a new array. Code that needs the same array again should keep the result.
    /// The ids follow no order and differ from the positions: the entry at index 0 has id 36.
    /// Nothing here checks that they are unique, so search for a number before using it, also in
    /// the groups at the end. The bonuses an entry has and those named in ShowingOnly are separate
    /// lists: the Mysterious Mask has nine bonuses, but names only Mystery there.
    /// </summary>
    static GearDef[] Accessories =>
    [
        // The hero can wear two accessories. Each one improves a single ability, so that players can combine them.
        //               id  name                               price   lv  description                                          bonuses
        // Intended: the negative price puts the Memento first in the shop. All heroes already own it.
        CreateAccessory( 36, "Memento",                     Gold(-20),   0, "A gift from a long lost loved one.",                (Luck, 1), (Mystery, 1)),
        CreateAccessory( 60, "Gold Earring",                Gold(120),   1, "The other ear is jealous.",                         (Luck, 2), (TreasureHunt, 1)),
        CreateAccessory( 38, "Vigor Belt",                  Gold(180),   2, "Holds up your pants and your spirits.",             (MaxHP, 12), (ResistPoison, 10)),
        CreateAccessory( 39, "Bracer",                      Gold(320),   3, "Brace yourself. There's only one.",                 (Defense, 0.02f), (BlockDamage, 5)),
        CreateAccessory( 37, "Swift Boots",                 Gold(520),   4, "Two left feet, both in a hurry.",                   (MoveSpeedMax, 0.75f), (MoveSpeedAccel, 1)),
        CreateAccessory( 54, "Crystal Earring",             Gold(840),   5, "Whispers spells into your better ear.",             (Int, 4), (MaxMana, 10)),
        CreateAccessory( 23, "Battle Specs",               Gold(2500),   0, "Improves enemy weakness vision to 20/20.",          (VsWeakness, 0.1f), (CritChance, 5)).ShowingOnly(CritChance, VsWeakness).RequiringUnlock(8),
        CreateAccessory( 88, "Soldier's Cap",              Gold(1300),   6, "Keeps out rain and smaller rocks.",                 (MaxHP, 15), (Defense, 0.02f)),
        CreateAccessory( 41, "Lucky Dice",                 Gold(1800),   7, "Loaded? No, just very supportive.",                 (Luck, 5), (ItemDupeChance, 3)),
        CreateAccessory( 40, "Power Glove",                Gold(2400),   8, "Opens jars, doors and goblins.",                    (Damage, 8), (KnockbackForceHack, 0.5f)),
        CreateAccessory( 42, "Phoenix Feather",            Gold(3200),   9, "Still warm. Please do not sneeze.",                 (ReviveChance, 5), (ReviveStamina, 25)),
        CreateAccessory( 72, "Bomb Pouch",                 Gold(4200),  10, "Fireproof. Probably.",                              (BombDamage, 75), (MegaBombChance, 5)),
        CreateAccessory( 44, "Wizard's Book",              Gold(5200),  11, "Mostly spells. Some soup recipes.",                 (Int, 8), (SpellCooldown, -0.05f)),
        CreateAccessory( 61, "Spiked Shield",              Gold(6600),  12, "Hugs are no longer available.",                     (BlockDamage, 15), (ReturnDamage, 8)),
        CreateAccessory(130, "Nomad's Goggles",          Gold(15_000),   0, "Improves sandstorm visibility in Desert Ruins.",    (SandGoggle, -75)).ShowingOnly(SandGoggle),
        CreateAccessory( 45, "Zephyr Cape",                Gold(9400),  14, "Flaps heroically, even indoors.",                   (Dodge, 4), (DerIvavirDamage, 10)),
        CreateAccessory( 74, "Mitten",                   Gold(12_000),  15, "A snowman has the other one.",                      (AutoSnowball, 4), (IceDamage, 0.1f)).RequiringUnlock(17),
        CreateAccessory( 43, "Ranger Sling",             Gold(16_000),  17, "It quivers, but never from fear.",                  (ThrowingDamage, 0.2f), (NinjaStar, 2)),
        CreateAccessory( 55, "Golden Egg",               Gold(19_000),  18, "Your pet has questions about this.",                (PetXP, 0.25f), (BossBonusLoot, 0.1f)).RequiringUnlock(16),
        CreateAccessory( 48, "Sorceror's Orb",           Gold(26_000),  20, "Foresees everything, except the price.",            (MaxMana, 30), (FreeCast, 3)).RequiringUnlock(10),
        CreateAccessory( 62, "Wrath Wrists",             Gold(34_000),  22, "They get angry so you don't have to.",              (CritDamage, 0.25f), (LowHPBerserk, 10)),
        CreateAccessory( 51, "Pocket Watch",             Gold(46_000),  24, "You're late. Swing faster!",                        (AtkRate, -0.05f)).RequiringUnlock(9),
        CreateAccessory( 47, "Mystical Pendant",         Gold(57_000),  26, "It stares back. You get used to it.",               (ManaCost, -0.1f), (CopySpellChance, 4)),
        CreateAccessory( 46, "Mimic Box",                Gold(71_000),  28, "Lost a potion? Check between its teeth.",           (ItemDupeChance, 5), (MaxUseItems, 3)),
        CreateAccessory( 49, "Mysterious Mask",         Gold(150_000),   0, "This mask is said to hold great mystery.",
            (Damage, 15), (ChargeDamage, 50), (Int, 10), (Luck, 5), (ItemDupeChance, 4), (CopySpellChance, 4), (NinjaStar, 1),
            (Dodge, 1), (Mystery, 1)).ShowingOnly(Mystery, Mystery).RequiringUnlock(11),
        CreateAccessory(103, "Brask Pauldrons",          Gold(95_000),  31, "Doors will be a problem from now on.",              (PlayerScale, 0.15f), (Defense, 0.04f)),
        CreateAccessory( 65, "Hero's Ring",             Gold(120_000),  34, "Fits heroes of all finger sizes.",                  (MaxHP, 40), (Damage, 15)).RequiringUnlock(13),
        CreateAccessory( 78, "Brask Mitt",              Gold(150_000),  38, "One size fits Brask.",                              (Damage, 20), (AutoSmashChance, 2)),
        CreateAccessory(100, "Vagabond's Mask",         Gold(190_000),  42, "Nobody saw you. Nobody ever does.",                 (AutoSmokeBomb, 5), (SneakAttack, 15)),
        CreateAccessory( 69, "Angel's Harp",            Gold(230_000),  47, "One song and everything stops hurting.",            (HolyDamage, 0.2f), (RegenStageComplete, 1)),
        CreateAccessory(101, "Conjurer's Sigil",        Gold(290_000),  53, "Your summons now work overtime.",                   (SummonDamageBonus, 0.25f), (SummonDuration, 0.25f)),
        CreateAccessory( 84, "Pegasus Treads",          Gold(390_000),  60, "The horse would like them back.",                   (MoveSpeedMax, 1.5f), (Dodge, 5)),
        CreateAccessory(102, "Augmenting Tome",         Gold(520_000),  68, "Adds to everything, even to its pages.",            (Int, 20), (MissileCount, 4)),
        CreateAccessory( 86, "Holy Relic",              Gold(730_000),  78, "You won't just get up. You'll feel great.",         (ReviveStamina, 9999), (ReviveChance, 5)),
        CreateAccessory(211, "Plumed Helmet",         Gold(1_100_000),  90, "The feathers do most of the protecting.",           (MaxHP, 90), (ResistAilment, 15)),
        CreateAccessory(209, "Crest of Fire",         Gold(1_600_000), 102, "The family motto is \"Ouch!\"",                     (FireDamage, 0.35f), (AttackEffectFire, 1)),
        CreateAccessory(210, "Golden Talons",         Gold(2_200_000), 115, "Manicure included.",                                (CritChance, 10), (CritDamage, 0.5f)),
        CreateAccessory(208, "Phoenix Ashes",         Gold(3_000_000), 130, "Just add one tragic defeat.",                       (ReviveChance, 20), (ReviveMana, 100)),
        CreateAccessory(212, "Phoenix Tearstone",     Gold(4_500_000), 160, "It cried so you don't have to.",                    (SpellBonusHP, 15), (MaxMana, 80)),
        CreateAccessory(224, "Voodoo Skull",          Gold(8_500_000), 200, "A keepsake of a ruthless Pirate.",                  (Luck, 1), (Mystery, 1)),

        // Luxury gear: much more expensive, but available at a lower level
        CreateAccessory(217, "Bone Charm",            Gold(7_000_000), 130, "Somebody must be missing this.",                    (SummonDamageBonus, 0.4f), (LowHPBonusDmg, 0.25f)),
        CreateAccessory(218, "Revenants Signet",      Gold(8_500_000), 135, "Kiss the ring? It may kiss back.",                  (ReviveStamina, 25), (LowHPGhostKnight, 2)),

        // For visiting a web page of the developers
        CreateAccessory( 53, "Adventurer's Ring",                Free,   0, "Just a standard ring, made for adventure.",         (MaxHP, 10), (MaxMana, 5)).FreeForPageVisit(2),
        CreateAccessory( 77, "Adventurer's Charm",               Free,   0, "Essential flair for your trip away from home.",     (MaxHP, 5), (MaxMana, 10)).FreeForPageVisit(4),

        // For epic coins
        CreateAccessory( 66, "Magic Ring",                Coins(1500),  15, "Sparkles more, drains less.",                       (ManaCost, -0.15f), (MaxMana, 20)),
        CreateAccessory( 67, "Fire Pendant",              Coins(1500),  20, "Keep away from beards.",                            (FireDamage, 0.2f), (AutoHitFireball, 3)),
        CreateAccessory( 68, "Mirror Shield",             Coins(2000),  30, "Returns arrows and judges your hair.",              (BlockProjectile, 20), (AutoHitBarrier, 3)),
        CreateAccessory( 73, "Lunar Ring",                Coins(2000),  35, "Don't worry, it's just a phase.",                   (CritManaBonus, 3), (CritChance, 6)),
        CreateAccessory( 83, "Lunar Amulet",              Coins(2500),  45, "Tonight's forecast: rocks.",                        (MeteorCount, 5), (MeteorDamage, 200)),
        CreateAccessory( 85, "Gale Gauntlets",            Coins(2500),  50, "Clap once and hold on to your hat.",                (AutoAttackTornado, 1), (KnockbackForceHack, 0.5f)),
        CreateAccessory( 98, "Sensei's Wraps",            Coins(3000),  60, "First, breathe in. Then, break everything.",        (ChargeCritical, 15), (ChargeSize, 1)),
        CreateAccessory( 95, "Ghost Knight's Soul",       Coins(3500),  70, "He only visits when things look grim.",             (LowHPGhostKnight, 3), (SummonDuration, 0.5f)),
        CreateAccessory( 96, "Hydra's Heart",             Coins(3500),  75, "Break it and two grow back.",                       (HydraFireSummon, 15), (MaxHP, 80)),
        CreateAccessory( 97, "Odin's Helm",               Coins(4000),  85, "Wear it in a storm. Go on.",                        (AutoAttackLightning, 1), (LightningDamage, 0.25f)),
        CreateAccessory( 99, "Cracked Orb",               Coins(4000),  90, "It leaks spells. Bring a bucket.",                  (AutoAttackSpell, 1), (AutoHitSpell, 3)),
        CreateAccessory(221, "Horseman's Pumpkin",        Coins(3500), 140, "Did you put a candle in it? Because I didn't.",     (ReviveStamina, 25), (LowHPGhostKnight, 2)),

        // From a merchant in Goblin Hills, and prizes from the world map
        .. HideUntilOwned([
            CreateAccessory( 93, "Ninja Belt",                 Gold(2600),   8, "The buckle is there. You just can't see it.",       (AutoHitNinjitsu, 1), (CritChanceDagger, 5)),
            CreateAccessory( 94, "Goblin's Toolkit",                 Free,   0, "Fixes everything but your armor.",                  (ItemCooldown, -0.5f), (Defense, -0.2f)),
            CreateAccessory(116, "Venom Gland",                      Free,   0, "Do not lick. You know who you are.",                (PoisonDamage, 20), (AutoAttackPoison, 2)),
            CreateAccessory(117, "Yeti Hood",                        Free,   0, "Somewhere out there, a yeti is shivering.",         (AutoSnowball, 3), (MaxHP, 35)),
            CreateAccessory(118, "Skull Pendant",                    Free,   0, "It grins when you don't.",                          (AutoAttackDeath, 1), (LowHPBonusDmg, 0.15f)),
        ]),

        // From the adventurer's bundles
        .. HideUntilOwned([
            CreateAccessory(135, "Jade Earrings",                    Free,   0, "They repeat every lesson until it sticks.",         (PlayerXPRate, 0.25f), (MaxMana, 25)),
            CreateAccessory(143, "Ruby Ring",                        Free,   0, "Wearing this ring will increase your Damage.",      (Damage, 50)),
            CreateAccessory(144, "Ameythyst Bangle",                 Free,   0, "Wearing this bangle will increase your Max HP.",    (MaxHP, 350)).ShowingOnly(MaxHP),
        ]),

        // From the winter event
        .. HideUntilOwned([
            CreateAccessory(136, "Hat of Saint Nick",         Coins(3000),   0, "He checked the list. You're on it.",                (GiftChance, 10), (Luck, 8)),
            CreateAccessory(137, "Frosty's Scarf",            Coins(3000),   0, "He left it to you. Freeze% needs an ice weapon.",   (FreezeChance, 5), (AutoHitFrost, 10)),
        ]),

        // Legendary gear from the daily dungeon
        .. RemoveFromShop([
            CreateAccessory(120, "Raptor Talon",                     Free,   0, "Strike like a bird of prey: swift and deadly.",     (CritChance, 30), (SneakAttack, 50), (AutoHaste, 1)).Legendary("Greater CritChance, SneakAttack."),
            CreateAccessory(121, "Cat's Eye Band",                   Free,   0, "Prosperity awaits the holder of this charm.",       (Luck, 10), (Int, 30), (FreeCast, 1)).Legendary("Greater Luck, Int."),
            CreateAccessory(133, "Shield of the Paladin",            Free,   0, "The shield of a true defender of Justice.",         (BlockDamage, 25), (Defense, 0.05f), (ResistAilment, 0.15f)).Legendary("Block Damage, Def."),
            CreateAccessory(134, "Trinity Bangle",                   Free,   0, "A strong power emanates from the three orbs.",      (VsWeakness, 0.1f), (WeaponDamageMagic, 0.15f), (AutoEnchant, 1)).Legendary("Strong VsWeakness, Magic DMG."),
        ]),

        // Not available yet
        .. RemoveFromShop([
            CreateAccessory(160, "Cryptic Focus",           Gold(400_000),  50, "If you understand it, look again.",                 (SpellCooldown, -0.15f), (CopySpellChance, 5)),
            CreateAccessory(161, "Genesis Shard",           Gold(470_000),  55, "In the beginning there was a pebble.",              (MaxHP, 60), (SpellBonusHP, 8)),
            CreateAccessory(162, "Obsidian Mind",           Gold(530_000),  58, "Sharp thoughts only.",                              (Int, 25), (ResistAilment, 10)),
            CreateAccessory(163, "Tearstone Amulet",        Gold(600_000),  62, "A good cry fixes nearly everything.",               (ReviveStamina, 100), (ReviveMana, 60)),
            CreateAccessory(164, "Wolfskin Gloves",         Gold(670_000),  66, "Your pet thinks you're one of them.",               (CritChance, 8), (DoublePetAction, 5)),
            CreateAccessory(165, "Oblivion Bracelet",       Gold(780_000),  72, "It does something. You forget what.",               (InstantKillChance, 2), (FreeCast, 5)),
            CreateAccessory(166, "Shadow Mask",             Gold(860_000),  76, "Even your own shadow lost you.",                    (Dodge, 5), (SneakAttack, 25)),
            CreateAccessory(167, "Wyvern Grips",          Gold(1_000_000),  82, "Handle with scales.",                               (CritDamage, 0.35f), (AutoHitBurn, 10)),
            CreateAccessory(168, "Rover's Bracers",       Gold(1_100_000),  86, "Been there. Ran through that.",                     (MoveSpeedMax, 1.5f), (DerIvavirDamage, 30)),
            CreateAccessory(169, "Onyx Mask",             Gold(1_250_000),  92, "Nothing gets under this skin.",                     (ZeroDamage, 2), (Defense, 0.06f)),
            CreateAccessory(170, "Chalice of Power",      Gold(1_500_000),  98, "Drink responsibly. Swing recklessly.",              (Damage, 35), (UseItemMana, 25)),
            CreateAccessory(171, "Brask's Belt",          Gold(1_700_000), 104, "Also serves as a hammock.",                         (PlayerScale, 0.25f), (MaxHP, 110)),
            CreateAccessory(172, "Echo Cube",             Gold(2_000_000), 110, "Echo Cube. Echo Cube.",                             (CopySpellChance, 8), (ItemDupeChance, 8)),
            CreateAccessory(173, "Horn of Loyalty",       Gold(2_150_000), 114, "Pets come running. So do the neighbors.",           (PetActionRate, 0.2f), (PetXP, 0.5f)),
            CreateAccessory(174, "Warding Ring",          Gold(2_500_000), 120, "Keeps evil out. Mosquitoes, too.",                  (AutoHitBarrier, 5), (ResistAilment, 20)),
            CreateAccessory(175, "Heroes Medallion",      Gold(2_800_000), 126, "For bravery, and for showing up.",                  (BossBonusLoot, 0.2f), (PlayerXPRate, 0.15f)),
            CreateAccessory(195, "Ancient Grimoire",                 Free,   0, "This relic has been passed down through the ages.", (CritManaBonus, 10), (MaxMana, 130), (AutoAttackSpell, 2)).WithNextLevel("+Crit Mana Bonus, +Mana."),
            CreateAccessory(196, "Paladins Seal",                    Free,   0, "Signed, sealed and smitten.",                       (HolyDamage, 0.5f), (BlockProjectile, 25), (AutoAttackHoly, 2)).WithNextLevel("+Holy Damage, +Block Projectile."),
            CreateAccessory(197, "Master Thiefs Tools",              Free,   0, "Found in somebody else's pocket.",                  (TreasureHunt, 15), (RareMonsterCollectTimes, 2), (SneakAttack, 30)).WithNextLevel("+Treasure Hunt, +Rare Loot."),
        ]),
    ];
}
