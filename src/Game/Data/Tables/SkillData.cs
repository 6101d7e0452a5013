/*
 * Builds the skill table and a sorted list of the skills that are enabled. Creating a SkillData
 * reads Rows, which calls CreateSkill once for each line of the table. CreateSkill picks the texts
 * by attribute with GetTexts and hands the points, level and value to SetProps. The field
 * initializer fills skillData first, then the constructor filters and sorts those entries into
 * sortedList without building the rows again. The sorting happens only at that moment, so changing
 * a skill's level or enabled flag later neither moves it in sortedList nor adds or removes it.
 */
#pragma warning disable format // Keep the columns of the tables.
namespace Tormalyn;

using static E.Attribs;

/// <summary>The skills that the hero can learn with skill points.</summary>
public class SkillData
{
    /// <summary>
    /// Rows creates the whole table anew on each read, so it is read once here and the result is
    /// kept. Another read would give a separate set of skills without any changes made to this one.
    /// Field initializers run before the constructor body, which is why the constructor can already
    /// use the array. Disabled skills stay in it, so position and id agree: skillData[30] is Shield
    /// Training with id 30. Assigning another array later leaves sortedList with the entries of the
    /// old one.
    /// </summary>
    public SkillDef[] skillData = Rows;

    /// <summary>The available skills in the order of the skill tree.</summary>
    public List<SkillDef> sortedList;

    /// <summary>
    /// Lower levels come first, and at the same level the skill with fewer maximum points. The
    /// negative levels therefore put HP (-3) and Combat (-1) at the top. At level 7, Shield
    /// Training with 3 points precedes Striking with 10, although its row is further down. LINQ
    /// sorting is stable, so full ties keep the row order: Sprints and Defender both have level 2
    /// and 5 points, and Sprints stays first. The five rows with isEnabled: false are left out, so
    /// an index into this list is not a skill id.
    /// </summary>
    public SkillData() => sortedList =
    [
        .. skillData.Where(skill => skill.enabled)
            .OrderBy(skill => skill.reqLevel)
            .ThenBy(skill => skill.GetPropsMaxPoints()),
    ];

    /// <summary>
    /// The ids run from 0 to 84 without gaps and match the row positions. Add new rows at the end,
    /// because a row inserted in between breaks that match, and renumbering also affects
    /// requiredSkills and the constants in SkillId. The numbers in requiredSkills are ids, not
    /// levels: HP IV needs 58, which needs 38, which needs 0. Each required skill is enabled and
    /// has a lower level than the skill that needs it, so it comes earlier in sortedList. Nothing
    /// checks these rules. Names are no keys, since "Throw Power" and "Item Pouch" occur twice.
    /// </summary>
    static SkillDef[] Rows =>
    [
        //          id  name                 points level  value  attribute
        CreateSkill( 0, "HP",                25,  -3,       3, MaxHP),
        CreateSkill( 1, "Sprints",            5,   2,   0.25f, MoveSpeedMax),
        CreateSkill( 2, "Amplify",            5,   8,   0.05f, VsWeakness),
        CreateSkill( 3, "Luck",               5,   6,       1, Luck),
        CreateSkill( 4, "Efficient Packing",  9,   4,       5, MaxUseItems),
        CreateSkill( 5, "Agility",            5,   9,       1, Dodge),
        CreateSkill( 6, "Boss Hunter",        5,  12,   0.05f, BossBonusLoot),
        CreateSkill( 7, "Mage Studies",      10,  19,       2, Int, requiredSkills: [21]),
        CreateSkill( 8, "Derivavir",         10,  24,       3, DerIvavirDamage),
        CreateSkill( 9, "Second Wind",       10,  25,       1, ReviveChance),
        CreateSkill(10, "Combat",            10,  -1,       2, Damage),
        CreateSkill(11, "Defender",           5,   2,   0.02f, Defense),
        CreateSkill(12, "Mana",              15,   8,       3, MaxMana),
        CreateSkill(13, "Item Pouch",         1,  10,       1, ItemSlots, isEnabled: false),
        CreateSkill(14, "Parry",              3,  14,      33, BlockCriticalBonus, requiredSkills: [30]),
        CreateSkill(15, "Quick Usage",       10,  13,  -0.02f, ItemCooldown),
        CreateSkill(16, "Spike Aura",         5,  17,       2, ReturnDamage),
        CreateSkill(17, "Item Pouch",         1,  20,       1, ItemSlots, isEnabled: false),
        CreateSkill(18, "Shield Bash",        5,  11,      10, BlockDamage, requiredSkills: [30]),
        CreateSkill(19, "Mad Duper",         10,  22,       1, ItemDupeChance),
        CreateSkill(20, "Combat II",         10,  10,       4, Damage, requiredSkills: [10]),
        CreateSkill(21, "Adept Studies",     10,   4,       1, Int),
        CreateSkill(22, "Striking",          10,   7,       1, CritChance),
        CreateSkill(23, "Mage Page",          1,  11,       1, SpellSlots, isEnabled: false),
        CreateSkill(24, "Charge",            10,  15,       5, ChargeDamage),
        CreateSkill(25, "Quick Cast",        10,  16,  -0.02f, SpellCooldown),
        CreateSkill(26, "Thick Skin",        10,  18,       1, ResistAilment),
        CreateSkill(27, "Mage Page",          1,  21,       1, SpellSlots, isEnabled: false),
        CreateSkill(28, "Charge Speed",      10,  12,   -0.1f, ChargeTime),
        CreateSkill(29, "Double Cast",       10,  23,       1, CopySpellChance, requiredSkills: [7]),
        CreateSkill(30, "Shield Training",    3,   7, -0.083f, BlockRate),
        CreateSkill(31, "Mana Miser",        10,  21,  -0.02f, ManaCost),
        CreateSkill(32, "Boom",               5,   9,      50, BombDamage),
        CreateSkill(33, "Treasure Hunter",    5,   3,       1, TreasureHunt),
        CreateSkill(34, "Revive HP",         10,  30,      10, ReviveStamina),
        CreateSkill(35, "Mega Bomb",          5,  35,       1, MegaBombChance, requiredSkills: [32]),
        CreateSkill(36, "Revive Mana",       10,  40,       5, ReviveMana),
        CreateSkill(37, "Salvage",            3,  45,       1, RareMonsterCollectTimes),
        CreateSkill(38, "HP II",             20,  50,       5, MaxHP, requiredSkills: [0]),
        CreateSkill(39, "Charge Crit",        5,  55,       1, ChargeCritical),
        CreateSkill(40, "Free Cast",          5,  60,       1, FreeCast, requiredSkills: [7]),
        CreateSkill(41, "Mana II",           10,  34,       5, MaxMana, requiredSkills: [12]),
        CreateSkill(42, "Ninja Training",     5,  70,       1, AutoSmokeBomb),
        CreateSkill(43, "Pet Manual",        10,  27,   0.02f, PetActionRate),
        CreateSkill(44, "Reach",              5,  65,   0.01f, Range, isEnabled: false),
        CreateSkill(45, "Sneak Attack",       5,  75,       1, SneakAttack, requiredSkills: [5, 42]),
        CreateSkill(46, "Ice Magic",         10,  32,   0.02f, IceDamage, requiredSkills: [7]),
        CreateSkill(47, "Brute Force",       10,  28,    0.1f, CritDamage),
        CreateSkill(48, "Lit Magic",         10,  38,   0.02f, LightningDamage, requiredSkills: [7]),
        CreateSkill(49, "Fire Magic",        10,  31,   0.02f, FireDamage, requiredSkills: [7]),
        CreateSkill(50, "Throw Power",        5,  26,   0.02f, ThrowingDamage),
        CreateSkill(51, "Holy Magic",        10,  36,   0.02f, HolyDamage, requiredSkills: [7]),
        CreateSkill(52, "Brute Force II",     5,  61,   0.15f, CritDamage, requiredSkills: [47]),
        CreateSkill(53, "Third Wind",         5,  80,       1, ReviveChance, requiredSkills: [9]),
        CreateSkill(54, "Luck II",            5,  37,       1, Luck, requiredSkills: [3]),
        CreateSkill(55, "Charge II",          5,  42,      15, ChargeDamage, requiredSkills: [24]),
        CreateSkill(56, "Mana III",          10,  58,       5, MaxMana, requiredSkills: [41]),
        CreateSkill(57, "Throw Power",        5,  62,   0.03f, ThrowingDamage, requiredSkills: [50]),
        CreateSkill(58, "HP III",            10,  68,       5, MaxHP, requiredSkills: [38]),
        CreateSkill(59, "Boom II",            3,  72,      50, BombDamage, requiredSkills: [32]),
        CreateSkill(60, "Combat III",         5,  78,       3, Damage, requiredSkills: [20]),
        CreateSkill(61, "Berserker Rage",     2,  51,       1, LowHPBerserk, cost: 2),
        CreateSkill(62, "Lionheart",          5, 100,       2, BonusDamageFullHealth),
        CreateSkill(63, "Agility II",         5, 100,       1, Dodge, requiredSkills: [5]),
        CreateSkill(64, "Striking II",        5, 105,       1, CritChance, requiredSkills: [22]),
        CreateSkill(65, "Derivavir II",       5, 110,       3, DerIvavirDamage, requiredSkills: [8]),
        CreateSkill(66, "Spike Aura II",      5, 102,       3, ReturnDamage, requiredSkills: [16]),
        CreateSkill(67, "Agility III",        5, 110,       1, Dodge, requiredSkills: [63]),
        CreateSkill(68, "Mana IV",           10, 115,       5, MaxMana, requiredSkills: [56]),
        CreateSkill(69, "HP IV",             10, 115,      10, MaxHP, requiredSkills: [58]),
        CreateSkill(70, "Striking III",       5, 120,       1, CritChance, requiredSkills: [64]),
        CreateSkill(71, "Combat IV",          5, 118,       4, Damage, requiredSkills: [60]),
        // Intended: this skill requires "Charge", not "Charge II".
        CreateSkill(72, "Charge III",        10, 125,       5, ChargeDamage, requiredSkills: [24]),
        CreateSkill(73, "Salvage II",         5, 122,       1, RareMonsterCollectTimes, requiredSkills: [37]),
        CreateSkill(74, "Lionheart II",       5, 125,       1, BonusDamageFullHealth, requiredSkills: [62]),
        CreateSkill(75, "Mega Bomb II",       5, 130,       1, MegaBombChance, requiredSkills: [35]),
        CreateSkill(76, "Sneak Attack II",    5, 140,       1, SneakAttack, requiredSkills: [45]),
        CreateSkill(77, "Ninja Training II",  5, 140,       1, AutoSmokeBomb, requiredSkills: [42]),
        CreateSkill(78, "Berserker Rage II",  3, 145,       1, LowHPBerserk, requiredSkills: [61], cost: 2),
        CreateSkill(79, "Double Cast II",     5, 150,       1, CopySpellChance, requiredSkills: [29]),
        CreateSkill(80, "Pet Manual II",     10, 150,   0.02f, PetActionRate, requiredSkills: [43]),
        CreateSkill(81, "Salvage III",        5, 160,       1, RareMonsterCollectTimes, requiredSkills: [73]),
        CreateSkill(82, "Revive HP II",      10, 170,      10, ReviveStamina, requiredSkills: [34]),
        CreateSkill(83, "Thick Skin II",     10, 170,       1, ResistAilment, requiredSkills: [26]),
        CreateSkill(84, "Adept Studies II",  10, 170,       1, Int, requiredSkills: [21]),
    ];

    /// <summary>
    /// Turns one row into a skill that raises a single attribute. The unit of value depends on the
    /// attribute, even where the texts look alike: Amplify uses 0.05f and Agility uses 1, and both
    /// descriptions put a percent sign after the number. A new row should therefore use the same
    /// unit as the existing rows of its attribute, as Brute Force (0.1f) and Brute Force II (0.15f)
    /// do. The optional arguments cover the common case of no required skills, a cost of 1 and an
    /// enabled skill; Berserker Rage, for example, passes a cost of 2.
    /// </summary>
    static SkillDef CreateSkill(
        int id, string name, int maxPoints, int requiredLevel, float value, E.Attribs attrib,
        int[]? requiredSkills = null, int cost = 1, bool isEnabled = true)
    {
        // The texts depend on the attribute alone, so HP, HP II, HP III and HP IV share one
        // description, and editing it changes all four. The marker [value] stays in the text here;
        // no number is filled in. An attribute without a case in GetTexts throws
        // ArgumentOutOfRangeException, and because the rows are built while a SkillData is
        // created, one such row makes the creation of the whole table fail. Add the case in
        // GetTexts together with the first row that uses a new attribute. The second text may be
        // empty, as for ItemSlots.
        var (desc, nextDesc) = GetTexts(attrib);
        // A row without requiredSkills passes null, which becomes an empty collection here, so
        // code that goes through skillsReq needs no null check for skills from this table. The
        // maximum points, the level and the value are not part of this initializer; they follow in
        // the call below.
        var skill = new SkillDef
        {
            id = id,
            name = name,
            desc = desc,
            nextDesc = nextDesc,
            skillsReq = requiredSkills ?? [],
            cost = cost,
            enabled = isEnabled,
        };
        // This call is the only place where the points, level, value and attribute of the row
        // reach the skill. It has to happen before the skill is returned, because the constructor
        // of SkillData sorts by level and maximum points right after the rows are built. For Luck
        // the call is SetProps(0, 5, 6, 1, Luck).
        skill.SetProps(0, maxPoints, requiredLevel, value, attrib);
        return skill;
    }

    /// <summary>Returns the description of a skill, and the text for its next point.</summary>
    static (string Desc, string NextDesc) GetTexts(E.Attribs attrib) => attrib switch
    {
        MaxHP =>                   ("Increases HP by [value].", "[value] HP"),
        MoveSpeedMax =>            ("Increases Speed by [value].", "[value] Speed"),
        VsWeakness =>              ("Increases Damage vs. Weaknesses by [value]%.", "[value]% Damage"),
        Luck =>                    ("Increases Luck by [value].", "[value] Luck"),
        MaxUseItems =>             ("Increases Item Storage by [value].", "[value] Storage"),
        Dodge =>                   ("Increases Dodge by [value]%.", "[value]% Dodge"),
        BossBonusLoot =>           ("Bosses are worth [value]% more gold and XP.", "[value]% Loot"),
        Int =>                     ("Increases Intelligence by [value].", "[value] Intelligence"),
        DerIvavirDamage =>         ("Deals [value] damage to nearby enemies when moving at high speeds.", "[value]"),
        ReviveChance =>            ("Adds [value]% chance to revive after KO.", "[value]%"),
        Damage =>                  ("Increases Damage by [value].", "[value] Damage"),
        Defense =>                 ("Increases Defense by [value].", "[value] Defense"),
        MaxMana =>                 ("Increases Max Mana by [value].", "[value] Mana"),
        ItemSlots =>               ("Adds an extra item slot.", ""),
        BlockCriticalBonus =>      ("Successful blocks increase Critical Hit chance by [value]%.", "[value]% Critical"),
        ItemCooldown =>            ("Decreases Item Cooldown by [value]%.", "[value]%"),
        ReturnDamage =>            ("Returns [value] Damage when attacked.", "[value] Damage"),
        BlockDamage =>             ("Successful blocks deal [value] Damage.", "[value] Damage"),
        ItemDupeChance =>          ("Adds [value]% chance to keep a non-rare item after use.", "[value]%"),
        CritChance =>              ("Increases Critical Hit chance by [value]%.", "[value]% Critical"),
        SpellSlots =>              ("Adds an extra spell slot.", ""),
        ChargeDamage =>            ("Increases Charge Damage by [value].", "[value] Damage"),
        SpellCooldown =>           ("Decreases Spell Cooldown by [value]%.", "[value]%"),
        ResistAilment =>           ("Increases Resist chance by [value]%.", "[value]% Resist"),
        ChargeTime =>              ("Decreases Charge up time by [value] Milliseconds.", "[value] Milliseconds"),
        CopySpellChance =>         ("Adds [value]% chance to cast a spell twice.", "[value]%"),
        BlockRate =>               ("Decreases Block Delay by [value].", "[value]"),
        ManaCost =>                ("Decreases spell Mana Cost by [value]%.", "[value]%"),
        BombDamage =>              ("Increases Bomb Damage by [value].", "[value] Damage"),
        TreasureHunt =>            ("Increases Bonus Item Rare chance by [value]%.", "[value]%"),
        ReviveStamina =>           ("When you revive, you gain [value] HP.", "[value] HP"),
        MegaBombChance =>          ("Adds [value]% chance to switch a Bomb to a Mega Bomb when used.", "[value]% Chance"),
        ReviveMana =>              ("When you revive, you gain [value] Mana.", "[value] Mana"),
        RareMonsterCollectTimes => ("Find more Loot from Rare monsters.", "[value] Drops"),
        ChargeCritical =>          ("Adds a [value]% chance for a Critical Hit on Charge Attack.", "[value]% Chance"),
        FreeCast =>                ("Adds a [value]% chance to not consume Mana when casting spells.", "[value]% Chance"),
        AutoSmokeBomb =>           ("Adds a [value]% chance to drop a Smoke Bomb when hit.", "[value]% Chance"),
        PetActionRate =>           ("Decreases Pet Action Cooldown time by [value]%.", "[value]%"),
        Range =>                   ("Increases Weapon Range by [value].", "[value]"),
        SneakAttack =>             ("Adds a [value]% chance to Damage an enemy on Dodge.", "[value]%"),
        IceDamage =>               ("Increases Ice Damage by [value]%.", "[value]%"),
        CritDamage =>              ("Increases Critical Attack Damage by [value]%.", "[value]%"),
        LightningDamage =>         ("Increases Lightning Damage by [value]%.", "[value]%"),
        FireDamage =>              ("Increases Fire Damage by [value]%.", "[value]%"),
        ThrowingDamage =>          ("Increases Damage of throwing items by [value]%.", "[value]%"),
        HolyDamage =>              ("Increases Holy Damage by [value]%.", "[value]%"),
        LowHPBerserk =>            ("[value]% chance to Berserk when you take Damage below 20% HP.", "[value]% chance"),
        BonusDamageFullHealth =>   ("You deal [value]% bonus melee Damage while at 100% HP.", "[value] Damage"),
        _ => throw new ArgumentOutOfRangeException(nameof(attrib), attrib, "No skill raises this attribute."),
    };
}
