/*
 * Describes each attribute of the hero for display: its name, its text, whether it is shown,
 * whether a lower value is better, and how the raw value becomes the number on the screen. The
 * rows are written in display order and created by small helper methods, each of which stands for
 * one kind of conversion. The constructor reads the rows once and stores every definition twice,
 * in an array for lookup by attribute and in a list for walking through them in order. Both hold
 * the same objects, so a change made through one is visible through the other.
 */
namespace Tormalyn;

using static E.Attribs;

/// <summary>
/// The names of the hero's attributes, and how their values are converted into the numbers that the player sees.
/// </summary>
public class AttributeData
{
    /// <summary>
    /// The attributes, indexed by <see cref="E.Attribs"/>. <see cref="EnvironmentDamage"/> is null, because no screen
    /// shows it.
    /// </summary>
    public AttributeDef[] attributeData = new AttributeDef[GameDetails.attribCount];

    /// <summary>The attributes in the order in which the player sees them.</summary>
    public List<AttributeDef> sortedAttribs = [];

    /// <summary>
    /// Fills both collections in a single pass. Before it runs, the field initializers have created
    /// an array with one empty slot per attribute and an empty list. A slot stays null if no row
    /// names its attribute, so code that looks up an arbitrary attribute must be ready for null,
    /// whereas the list contains no nulls. The list does contain the attributes that are not meant
    /// for the player, such as HPRegen or KnockbackForceHack, so a screen that walks through it has
    /// to check whether each one is to be shown.
    /// </summary>
    public AttributeData()
    {
        // Rows is a property that builds a new array with new definitions each time it is read.
        // The loop reads it only once, which is why the array and the list share their objects.
        // Filling the list from a second read of Rows would create separate copies, and a change
        // to a definition in one collection would then be missing from the other. It also means
        // that two AttributeData objects never share definitions.
        foreach (var row in Rows)
        {
            // The slot is chosen by the number of the attribute and not by the position of the
            // row, so rows can be reordered for display without disturbing lookups. Each attribute
            // may have only one row: a second one would replace the first in the array, while the
            // list would keep both and show the attribute twice. The number must be at least 0 and
            // less than GameDetails.attribCount, also for None, or this line throws an
            // IndexOutOfRangeException. A new attribute therefore needs a count that includes it
            // as well as a row.
            attributeData[(int)row.attrib] = row;
            sortedAttribs.Add(row);
        }
    }

    /// <summary>
    /// Moving a row changes only the display order. Choose the helper by the unit of the raw value:
    /// Chance expects percent from 0 to 100, Ratio expects a fraction from 0 to 1, so the wrong one
    /// is off by a factor of 100. Ranged is used directly where the limits are special, as for
    /// Dodge, which ends at 90, or where a flag is needed that the shorter helpers don't offer, as
    /// for SandGoggle and KnockbackForceHack. Names are only display texts and not unique:
    /// AutoAttackHoly and AutoHitHoly are both "Auto Holy", so look attributes up by their enum
    /// value.
    /// </summary>
    static AttributeDef[] Rows =>
    [
        // Intended: the texts for AutoSmokeBomb and AutoHitHoly say "on attack", although these chances apply when the
        // hero is hit.
        Plain(MaxHP,                   "MaxHP",                   "Maximum health"),
        Plain(AtkSpeed,                "AtkSpeed",                "Attack speed"),
        Ranged(AtkRate,                "AtkRate",                 "Affects attack delay", 0.05f, 0.275f, 0, 255, isLowerBetter: true),
        Plain(Damage,                  "Damage",                  "Attack damage"),
        Ranged(Range,                  "Range",                   "How far your weapon reaches", 1, 2.5f, 0, 255),
        Ranged(MoveSpeedMax,           "MoveSpeedMax",            "Max movement speed", 2.5f, 8, 0, 255),
        Plain(MoveSpeedAccel,          "MoveSpeedAccel",          "Time taken to reach max speed"),
        Hidden(HPRegen,                "HPRegen",                 "Rate of health regeneration"),
        Ranged(Defense,                "Defense",                 "Reduces incoming damage", 0, 0.9f, 0, 255, factor: 10),
        Ranged(Dodge,                  "Dodge",                   "Chance to avoid attack", 0, 90, 0, 90),
        Chance(CritChance,             "CritChance",              "Chance to land critical blow"),
        ScaledBy100(CritDamage,        "CritDamage",              "Critical attack damage"),
        Plain(Luck,                    "Luck",                    "Affects variety of attributes"),
        Plain(ReturnDamage,            "ReturnDamage",            "Chance to return damage to enemy"),
        Chance(InstantKillChance,      "InstantKillChance",       "Chance to instantly kill enemy"),
        Chance(ReviveChance,           "ReviveChance",            "Chance to revive on death"),
        Plain(ReviveStamina,           "ReviveStamina",           "Health gained on revive"),
        Plain(MaxUseItems,             "MaxUseItems",             "Max items that can be carried"),
        Plain(MaxMana,                 "MaxMana",                 "Maximum mana pool"),
        Reduction(ManaCost,            "ManaCost",                "Mana cost reduction on spells"),
        Reduction(ItemCooldown,        "ItemCooldown",            "Time reduction on item use"),
        Hidden(ManaRegen,              "ManaRegen",               "Rate of mana recovery"),
        Plain(Invincibility,           "Invincibility",           "Duration of invincibility effect"),
        ScaledBy100(PlayerScale,       "PlayerScale",             "Scale on growth effect"),
        Ratio(VsWeakness,              "VsWeakness",              "Damage on enemy weaknesses"),
        Ratio(BossBonusLoot,           "BossBonusLoot",           "Bonus loot on boss kills"),
        Plain(ItemSlots,               "ItemSlots",               "Number of item slots"),
        Plain(SpellSlots,              "SpellSlots",              "Number of equippable spells"),
        Chance(ItemDupeChance,         "ItemDupeChance",          "Chance to duplicate items on use"),
        Reduction(SpellCooldown,       "SpellCooldown",           "Reduction on spell usage cooldown"),
        Plain(CritManaBonus,           "CritManaBonus",           "Bonus mana on crit attack"),
        Chance(CopySpellChance,        "CopySpellChance",         "Chance to double cast spell"),
        Plain(BlockCriticalBonus,      "BlockCriticalBonus",      "Bonus to crit attack after block"),
        Plain(DerIvavirDamage,         "DerIvavirDamage",         "Damage bonus to movement airstream"),
        Ranged(KnockbackForceHack,     "KnockbackForceHack",      "Possess knockback ability", 0, 2, 0, 10, isShown: false),
        Plain(ChargeDamage,            "ChargeDamage",            "Charge attack damage"),
        Plain(ChargeSize,              "ChargeSize",              "Size of charge attack"),
        Reduction(ChargeTime,          "ChargeTime",              "Charge attack speed", factor: 1000),
        Chance(VsStationary,           "VsStationary",            "Bonus vs. stationary objects"),
        Ratio(VsBoss,                  "VsBoss",                  "Bonus vs. boss monsters"),
        Hidden(Visibility,             "Visibility",              "Ability to see in the dark"),
        Plain(Poison,                  "Poison",                  "Chance to poison enemy on attack"),
        ScaledBy100(BlockRate,         "BlockRate",               "Delay between blocks"),
        Plain(BlockDamage,             "BlockDamage",             "Damage dealt on blocked attack"),
        Chance(ResistAilment,          "ResistAilment",           "Resistance to status effects"),
        Plain(Int,                     "Int",                     "Intelligence, spell power"),
        Plain(Slow,                    "Slow",                    "Chance to slow enemies"),
        Plain(Gooed,                   "Gooed",                   "Chance to create messy kills"),
        Plain(BombDamage,              "BombDamage",              "Bomb damage modifier"),
        Plain(Frost,                   "Frost Damage",            "Frost damage modifier"),
        Hidden(Mystery,                "Mystery",                 ""),
        Chance(NinjaStar,              "Auto Shuriken%",          "Chance to throw Ninja Star on attack"),
        Hidden(WeaponDamageMagic,      "WeaponDamageMagic",       "Weapon does magic damage"),
        Chance(TreasureHunt,           "TreasureHunt",            "Chance for rare item drops"),
        ScaledBy100(PetXP,             "PetXP",                   "Pet XP rate"),
        Chance(AutoAttackMeteor,       "AutoAttackMeteor",        "Chance to use Meteor on attack"),
        Chance(AutoAttackLightning,    "AutoAttackLightning",     "Chance to cast Lightning on attack"),
        Chance(AutoHitMagicMissile,    "AutoHitMagicMissile",     "Chance to cast Magic Missile when hit"),
        Chance(AutoHitFireball,        "AutoHitFireball",         "Chance to cast Fireball when hit"),
        Plain(ReviveLimit,             "ReviveLimit",             "Number of available revives"),
        Plain(ReviveMana,              "ReviveMana",              "Mana pool restored on revive"),
        Chance(MegaBombChance,         "MegaBombChance",          "Chance to use Mega-Bomb when using bombs"),
        Plain(RareMonsterCollectTimes, "RareMonsterCollectTimes", "Loot drop from rare monsters"),
        Chance(ChargeCritical,         "ChargeCritical",          "Chance to land crit blow with charge attack"),
        Chance(FreeCast,               "FreeCast",                "Chance to use spell without mana"),
        Ratio(VsBosses,                "VsBosses",                "Bonus vs. boss monsters"),
        Chance(AutoHitSpell,           "AutoHitSpell",            "Chance to use spell when hit"),
        Plain(DoublePetAction,         "DoublePetAction",         "Chance to do 2x pet action"),
        Plain(MissileCount,            "MissileCount",            "Number of Magic Missile projectiles"),
        Chance(ZeroDamage,             "Zero Damage",             "Chance to take no damage from attacks"),
        Chance(AutoHitBarrier,         "AutoHitBarrier",          "Chance to cast Barrier when hit"),
        Chance(AutoAttackDeath,        "AutoAttackDeath",         "Chance to cast Doom on attack"),
        Chance(AutoHitBurn,            "AutoHitBurn",             "Chance to Burn when hit"),
        Ratio(FireDamage,              "FireDamage",              "Fireball spell damage"),
        Plain(BlockProjectile,         "BlockProjectile",         "Chance to block projectiles"),
        Plain(MeteorCount,             "MeteorCount",             "Meteor count created by Star Chunk"),
        Plain(MeteorDamage,            "MeteorDamage",            "Meteor damage modifier"),
        ScaledBy100(PetActionRate,     "PetActionRate",           "Cooldown on pet ability"),
        Chance(SuperRangeChance,       "SuperRangeChance",        "Chance to attack at super range"),
        Chance(AutoSmashChance,        "AutoSmashChance",         "Chance to perform smash on attack"),
        Ratio(IceDamage,               "IceDamage",               "Ice damage modifier"),
        Chance(AutoSmokeBomb,          "AutoSmokeBomb",           "Chance to use smoke bomb on attack"),
        Chance(SneakAttack,            "SneakAttack",             "Chance to do damage on dodge"),
        Chance(AutoSnowball,           "AutoSnowball",            "Chance to use snowball on attack"),
        Ratio(LightningDamage,         "Lit Damage%",             "Lightning damage modifier"),
        Chance(AutoHaste,              "AutoHaste",               "Chance to cast haste when hit"),
        Ratio(ThrowingDamage,          "Throw Damage%",           "Increases throwing damage"),
        Ratio(HolyDamage,              "Holy Damage%",            "Increases Holy magic damage"),
        Chance(AutoHitLightning,       "Auto Lightning%",         "Chance to cast Lightning when hit"),
        Chance(AutoAttackHoly,         "Auto Holy",               "Chance to cast Holy on attack"),
        Chance(AutoHitHoly,            "Auto Holy",               "Chance to cast Holy on attack"),
        Plain(PoisonDamage,            "Poison Damage",           "How much poison damage you deal"),
        Plain(AttackEffectIce,         "Ice Attack",              "Deals Ice damage when attacking"),
        Plain(AttackEffectFire,        "Fire Attack",             "Deals Fire damage when attacking"),
        Chance(AutoHitBerserk,         "AutoHitBerserk",          "Chance to cast Berserk when hit"),
        Chance(AutoAttackBerserk,      "AutoAttackBerserk",       "Chance to cast Berserk on attack"),
        Chance(AutoHitFrost,           "AutoHitFrost",            "Chance to cast Frost when hit"),
        Chance(AutoAttackFrost,        "AutoAttackFrost",         "Chance to cast Frost on attack"),
        Chance(AutoHitNinjitsu,        "AutoHitNinjitsu",         "Chance to cast Ninjitsu when hit"),
        Chance(AutoAttackNinjitsu,     "AutoAttackNinjitsu",      "Chance to cast Ninjitsu on attack"),
        Chance(AutoHitBomb,            "AutoHitBomb",             "Chance to cast Bomb on hit"),
        Chance(AutoAttackBomb,         "AutoAttackBomb",          "Chance to cast Bomb on attack"),
        Plain(CritMegaBomb,            "CritMegaBomb",            "Chance to cast Mega Bomb on crit attack"),
        Chance(AutoAttackSpell,        "AutoAttackSpell",         "Chance to cast a spell on attack"),
        Chance(AutoThrowingAxe,        "AutoThrowingAxe",         "Chance to use Throwing Axe on attack"),
        Chance(AutoHitTornado,         "AutoHitTornado",          "Chance to cast Tornado when hit"),
        Chance(AutoAttackTornado,      "AutoAttackTornado",       "Chance to cast Tornado on attack"),
        Chance(LowHPBerserk,           "LowHPBerserk",            "Chance to cast Berserk when hit below 20% HP"),
        Plain(BonusDamageFullHealth,   "BonusDamageFullHealth",   "Deal bonus damage when at full health"),
        Chance(HPPotionBonus,          "HP Pot Bonus%",           "Increases HP Potion power"),
        Chance(ManaPotionBonus,        "MP Pot Bonus%",           "Increases MP Potion power"),
        Ratio(SummonDamageBonus,       "SummonDamageBonus",       "Summon Damage Bonus"),
        Ratio(SummonDuration,          "SummonDuration",          "Summon Duration"),
        AreaRatio(AreaBonus0,          "Goblin Hills Bonus%",     "You deal more damage in Goblin Hills"),
        AreaRatio(AreaBonus1,          "Dark Forest Bonus%",      "You deal more damage in Dark Forest"),
        Chance(ResistPoison,           "Resist Posion%",          "Resistance to Poison"),
        Chance(AutoAttackPoison,       "Auto Poison%",            "Chance to launch Posion on attack"),
        Ratio(SwordBonusDamage,        "SwordBonusDamage",        "Bonus damage with swords"),
        Chance(CritChanceDagger,       "CritChanceDagger",        "Bonus crit chance with daggers"),
        ScaledBy100(CritBonusAxe,      "CritBonusHeavy",          "Crit bonus damage with axes and hammers"),
        Ratio(RegenStageComplete,      "RegenStageComplete",      "Regen HP/MP after stage complete"),
        Ratio(LowHPBonusDmg,           "LowHPBonusDmg",           "Deal bonus damage while below 20% HP"),
        Plain(ReviveMeteor,            "ReviveMeteor",            "Number of meteors cast on revive"),
        ScaledBy100(PlayerXPRate,      "PlayerXPRate",            "Player XP rate"),
        Chance(SpellBonusHP,           "SpellBonusHP",            "Chance to gain HP on spell cast"),
        Chance(UseItemMana,            "UseItemMana",             "Chance to gain mana on item use"),
        Chance(BlockBombChance,        "BlockBombChance",         "Chance to cast Bomb Brigade on block"),
        Ratio(StaffBonusDamage,        "StaffBonusDamage",        "Bonus damage with Staves and Wands"),
        Chance(HydraFireSummon,        "HydraFireSummon",         "Chance to cast Hydra on Fire item use or spell cast"),
        Plain(ChargeAOE,               "ChargeAOE.",              "AOE damage while charging"),
        Plain(LowHPGhostKnight,        "LowHPGhostKnight",        "Spell power of Ghost Knight"),
        Chance(AutoBladeRing,          "Auto Blade Ring",         "Chance to cast blade ring on attack"),
        Chance(AutoAcidRain,           "Auto Acid Rain",          "Chance to cast acid rain on attack"),
        Ranged(SandGoggle,             "Sand Goggles",            "Eliminates some of that pesky sand!", 0, 100, 0, 100, isLowerBetter: true),
        Chance(WaterBottle,            "Water Bottle",            "Relieves thirst your thirst in dry levels!"),
        Chance(ResistBurn,             "Resist Burn%",            "Resistance to Burn"),
        Chance(ResistFrost,            "Resist Frost%",           "Resistance to Frost"),
        Chance(AutoEnchant,            "Auto Enchant",            "Chance to cast Enchant on attack"),
        Chance(FreezeChance,           "Freeze Chance",           "Chance to freeze on attack"),
        Chance(GiftChance,             "Gift Chance",             "Increased Chance for boss gifts"),
        Chance(AutoIceProjectile,      "Auto Ice Projectile",     "Chance to cast Ice Projectile"),
        Chance(AutoOrnamentBomb,       "Auto Ornament Bomb",      "Chance to cast Ornement Bomb"),
        Hidden(None,                   "Max HP",                  "max hp desc"),
        Ratio(DerIvavirFireDamage,     "DerIvavirFireDamage",     "Derivavir fire damage"),
    ];

    /// <summary>Creates an attribute whose value is shown unchanged.</summary>
    static AttributeDef Plain(E.Attribs attrib, string name, string desc) =>
        new(attrib, name, desc, showInAttributes: true, valueClamp: null, displayClamp: null,
            isLowerBetter: false, displayValueModifier: 1);

    /// <summary>Creates an attribute that the player doesn't see.</summary>
    static AttributeDef Hidden(E.Attribs attrib, string name, string desc) =>
        new(attrib, name, desc, showInAttributes: false, valueClamp: null, displayClamp: null,
            isLowerBetter: false, displayValueModifier: 1);

    /// <summary>Creates an attribute whose value is a fraction and is shown as a percentage.</summary>
    static AttributeDef ScaledBy100(E.Attribs attrib, string name, string desc) =>
        new(attrib, name, desc, showInAttributes: true, valueClamp: null, displayClamp: null,
            isLowerBetter: false, displayValueModifier: 100);

    /// <summary>Creates an attribute that reduces a time or a cost by a fraction. Lower values are better.</summary>
    static AttributeDef Reduction(E.Attribs attrib, string name, string desc, float factor = 100) =>
        new(attrib, name, desc, showInAttributes: true, valueClamp: null, displayClamp: null,
            isLowerBetter: true, displayValueModifier: factor);

    /// <summary>Creates an attribute whose value is a chance in percent.</summary>
    static AttributeDef Chance(E.Attribs attrib, string name, string desc) =>
        Ranged(attrib, name, desc, minValue: 0, maxValue: 100, minShown: 0, maxShown: 100);

    /// <summary>Creates an attribute whose value is a fraction from 0 to 1 and is shown as a percentage.</summary>
    static AttributeDef Ratio(E.Attribs attrib, string name, string desc) =>
        Ranged(attrib, name, desc, minValue: 0, maxValue: 1, minShown: 0, maxShown: 100);

    /// <summary>
    /// Creates an attribute for a bonus in one area, with the same ranges as Ratio: a raw value of
    /// 0 belongs to 0 on the screen, and 1 belongs to 100. The only difference is that the
    /// attribute is marked as better when lower, a flag that Ratio has no parameter for. Replacing
    /// this helper with Ratio would therefore keep the numbers of AreaBonus0 and AreaBonus1 but
    /// reverse which of two values counts as the better one.
    /// </summary>
    static AttributeDef AreaRatio(E.Attribs attrib, string name, string desc) =>
        Ranged(attrib, name, desc, minValue: 0, maxValue: 1, minShown: 0, maxShown: 100, isLowerBetter: true);

    /// <summary>Creates an attribute whose range of values is converted to another range for the player.</summary>
    static AttributeDef Ranged(E.Attribs attrib, string name, string desc, float minValue, float maxValue,
        int minShown, int maxShown, bool isLowerBetter = false, float factor = 1, bool isShown = true) =>
        new(attrib, name, desc, isShown, [minValue, maxValue], [minShown, maxShown], isLowerBetter, factor);
}
