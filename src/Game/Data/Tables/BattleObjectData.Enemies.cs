/*
 * Fills the rows of the ordinary enemies in battleObjectData, the table they share with obstacles,
 * bosses, rare monsters and pickups. The constructor first creates an empty row for each id, and
 * AddEnemies then calls AddEnemy once per enemy. AddEnemy finds the row by its id, copies the
 * columns, abilities, loot, movement and projectile into it, and returns it so that an entry can
 * set one more value. When all the tables are filled, the constructor builds each row's melee
 * attack from its damage and abilities, so these must be final by then. An id must be unique
 * across all the tables, because it is the index of the row.
 */
#pragma warning disable format // Keep the columns of the tables.
using static Tormalyn.Colors;
using static Tormalyn.DamageType;
using static Tormalyn.EnemyPaths;
using static Tormalyn.ProjectileAttacks;

namespace Tormalyn;

public sealed partial class BattleObjectData
{
    /// <summary>
    /// The drop table of most enemies. Enemies that appear in large numbers have none, so that they don't cover the
    /// ground with items.
    /// </summary>
    const int usualLootTable = 5;

    /// <summary>
    /// Adds the enemies. A new enemy gets <see cref="Count"/> as its id, and <see cref="Count"/> must then be
    /// increased. It also needs a sprite in src/Art, a template in EnemyTemplates, a value in <see cref="E.Enemies"/>
    /// and an entry in <see cref="PopupBeastiary.displayIDs"/>.
    /// </summary>
    void AddEnemies()
    {
        // "delay" is the time in seconds between two attacks, "slow" is how much the enemy slows the hero down, "%" is
        // the chance that the enemy drops gold, and "heal" is unused. Columns with "+" are added for
        // each level after the first one. "def" and "mdef" are the fractions of physical and magic damage that the
        // enemy absorbs. All other abilities are chances in percent, such as "mburn", which burns the hero's mana.
        // Areas 0 to 5 are those of the classic mode, and areas 8 to 16 exist only in dungeons.

        // Goblin Hills: simple enemies that run straight at the hero
        //       id  name               hp  +hp    dmg   +dmg    delay  speed  slow        xp  gold   %  heal  color          areas
        AddEnemy( 2, "Shroom",          10,   7,   2,    1,      1,     1.5f,  0.015f,      5,   25, 65, 0.05f, Pink,          [0], weakness: Physical);
        // At level 3, two steps after the first, this enemy has 15 + 2 * 7 = 29 health and deals
        // 2.5 + 2 * 2 = 6.5 damage. With a def of 0.3, a physical hit of 10 takes 7 health. No
        // weakness is named, so it gets the default, TrueDamage.
        AddEnemy( 3, "Goblin Knight",   15,   7,   2.5f, 2,      1.5f,  2,     0.02f,       7,   40, 75, 0.07f, Green,         [0, 1], def: 0.3f, path: StandThenCharge);
        // AddEnemy passes 0 as the growth of the attack delay for all its enemies. The Snake's own
        // value must therefore be set on the returned row, after that call.
        AddEnemy( 4, "Snake",            5,   5,   1,    1,      0.75f, 3.5f,  0.01f,       2,   15, 65, 0.05f, Red,           [0], poison: 10, weakness: Physical).GrowthAttackRate = 0.0015f;
        AddEnemy( 5, "Goblin",          12,   6,   2,    0.6f,   1.25f, 2.5f,  0.015f,      4,   30, 70, 0.05f, Green,         [0]);
        // A boss has the same name but id 20. Code that looks up an enemy must go by the id, as
        // names are not unique.
        AddEnemy(54, "Goblin King",    150,  18,  10,    1.6f,   1.25f, 2.25f, 0.01f,      50,  150, 60, 0,     Green,         [0], deathSprites: [6], lootTable: null, isHidden: true);
        AddEnemy(55, "Red Goblin",      18,   8,   4,    0.8f,   0.9f,  3.25f, 0.02f,      15,   60, 80, 0.1f,  Red,           [0], lootTable: null);

        // Dark Forest: enemies that shoot, slow the hero down or steal
        AddEnemy( 7, "Spider",          16,   7,   3,    0.4f,   1.25f, 2.25f, 0.04f,      11,   45, 75, 0.07f, DarkPurple,    [1, 2], poison: 25, slow: 25, path: SpitThenCharge, projectile: SpiderSpit);
        // A chance of 100 makes the effect certain, while the 25 for dodge means one attack in
        // four on average.
        AddEnemy( 8, "Thief",           20,   6,   2,    0.3f,  0.8f,  3.25f, 0.01f,      13,   90, 90, 0.07f, Brown,         [1, 2], steal: 100, dodge: 25, path: Straight);
        AddEnemy( 9, "Dark Elves",      18,   6,   3,    0.4f,   1.5f,  2.75f, 0.01f,      14,   70, 75, 0.09f, DarkPurple,    [1, 2], mdef: 0.25f, blind: 100, path: KeepAway, projectile: Arrow);
        // A 0 in the "slow" column means that the bat does not slow the hero down. The sprites
        // replace the default ones of the row.
        AddEnemy(10, "Bat",              6,   4,   1.5f, 0.2f,   0.6f,  3.25f, 0,           5,   25, 65, 0.05f, DarkPurple,    [1, 2], blind: 15, dodge: 10, path: Weave, deathSprites: [5, 6]);
        AddEnemy(56, "Acid Bat",        25,   7,   4,    0.4f,   1,     3,     0,          20,   75, 80, 0.13f, Green,         [1, 2], poison: 60, dodge: 15, path: Weave, projectile: AcidSpit, deathSprites: [5, 6], lootTable: null);
        AddEnemy(58, "Black Widow",     35,  10,   7,    0.6f,   1,     2.5f,  0.06f,      28,  110, 80, 0.13f, Red,           [1, 2], poison: 75, stun: 10, slow: 25, path: SpitThenCharge, projectile: SpiderSpit, lootTable: null);

        // Gloom Caverns: enemies that resist either physical attacks or magic
        AddEnemy( 6, "Ghost",           20,   9,   2,    2.5f,   1.5f,  2,     0,          10,   40, 70, 0.09f, Pink,          [2], def: 0.1f, mdef: 0.25f, mburn: 1, dodge: 20, weakness: Magic);
        // Abilities mix two units: def is a fraction, dodge is a percentage. A physical hit of 10
        // that isn't dodged takes 3 health, but a magic hit takes the full 10 even before the
        // weakness counts, because mdef stays 0.
        AddEnemy(12, "Blue Ooze",       50,   4,   2,    1,      1.25f, 2,     0.03f,      10,   35, 70, 0.13f, ManaBlue,      [3], def: 0.7f, dodge: 75, weakness: Magic, deathSprites: [0, 1]);
        AddEnemy(41, "Red Ooze",        45,   6,   3.5f, 0.3f,   1,     2.25f, 0.03f,      18,   75, 70, 0.13f, DamageRed,     [2, 3], mdef: 0.8f, burn: 20, weakness: Physical, deathSprites: [0, 1]);
        AddEnemy(42, "Gold Ooze",       60,   8,   1,    0.2f,   1.5f,  3,     0.04f,      30,  250, 90, 0.13f, CautionYellow, [2], def: 0.35f, mdef: 0.35f, dodge: 30, deathSprites: [0, 1]);
        AddEnemy(13, "Scorpion",        24,   6,   4,    0.4f,   1.5f,  1.75f, 0.035f,     20,   90, 80, 0.11f, Red,           [2], def: 0.45f, poison: 35, weakness: Magic);
        // A delay of 0.25 means four attacks per second, so the low damage adds up: 4 per second
        // at level 1, and at level 5, with 1 + 4 * 0.75 = 4 damage per attack, 16 per second.
        AddEnemy(40, "Mini Bat",         5,   2,   1,    0.75f,  0.25f, 1.5f,  0,           2,   25, 70, 0.13f, Red,           [2], blind: 25, weakness: Magic, path: WalkToHero, deathSprites: [5, 6]);
        // Intended: "slow" is much higher than for other enemies, so Baby Bats stop the hero completely.
        AddEnemy(57, "Baby Bat",        40,  15,   0.5f, 0.35f,  0.75f, 3,     1.5f,       15,   50, 80, 0.13f, Red,           [2], blind: 25, weakness: Magic, path: WalkToHero, deathSprites: [5, 6], lootTable: null);

        // Deadly Marsh: skeletons, and animals with a lot of health or poison
        AddEnemy(14, "Skeleton",        30,   8,   6,   0.45f,  1.2f,  2.5f,  0.02f,      34,  130, 75, 0.11f, Grey,          [3, 4], def: 0.15f, weakness: Magic);
        // The entries are grouped by area and their ids are out of order. This does no harm,
        // because the id and not the position of the call selects the row.
        AddEnemy(11, "Mud Golem",       80,  14,   15,   0.8f,   2.25f, 1.25f, 0.06f,      65,  190, 75, 0.17f, Brown,         [3], def: 0.25f, gooed: 100, weakness: Magic, path: ThrowThenCharge, projectile: MudFling);
        AddEnemy(15, "Fire Skulls",     18,   5,   4,    0.35f,  0.9f,  3.5f,  0.005f,     28,  110, 75, 0.11f, Orange,        [3, 5], mdef: 0.3f, burn: 50, weakness: Frost, path: Weave);
        AddEnemy(91, "Alligator",       95,  11,   20,   1,      2.5f,  1.75f, 0.07f,      70,  210, 80, 0.17f, Green,         [3], def: 0.4f);
        AddEnemy(92, "Poison Toad",     40,   8,   5,    0.4f,   0.9f,  2.75f, 0.03f,      45,  160, 80, 0.13f, DarkPurple,    [3], mdef: 0.2f, poison: 100);

        // Castle and Dark Castle: knights and ogres in front of wizards and dragons
        AddEnemy(16, "Wizards",         45,   7,   5,    0.45f,  1.75f, 2.25f, 0.01f,      80,  240, 80, 0.13f, ManaBlue,      [4, 5], mdef: 0.6f, mburn: 50, weakness: Physical, path: CastFromSides, projectile: MagicBolt);
        AddEnemy(17, "Ogre",           120,  16,  25,    0.9f,   2.5f,  1.4f,  0.08f,     105,  300, 75, 0.19f, Brown,         [4, 5], stun: 35);
        AddEnemy(18, "Dark Knight",     60,   7,   12,   0.5f,   1.4f,  2,     0.04f,      95,  270, 80, 0.17f, DarkPurple,    [4, 5], def: 0.7f, mdef: 0.1f, weakness: Magic);
        // An enemy can belong to both modes: area 4 is in the classic mode and area 8 in a
        // dungeon.
        AddEnemy(60, "Skeleton Knight", 70,   9,   10,   0.45f,  1.3f,  2.25f, 0.035f,     80,  220, 80, 0.15f, Grey,          [4, 8], def: 0.5f, stun: 15, weakness: Magic, lootTable: null);
        AddEnemy(19, "Dragon",         110,  13,   15,   0.6f,   1.75f, 2,     0.03f,     140,  420, 85, 0.19f, Red,           [4, 5], def: 0.3f, mdef: 0.3f, burn: 50, weakness: Frost, path: HoverAndFire, projectile: Fireball);
        AddEnemy(93, "Dark Jester",     45,   8,   6,    0.25f,  0.6f,  3,     0.02f,     115,  320, 80, 0.15f, Pink,          [5, 15], blind: 50, steal: 50, dodge: 55, weakness: Magic);

        // Catacombs
        AddEnemy(62, "Rat",              4,   3,   1,    0.25f,  0.5f,  4,     0.005f,      6,   30, 80, 0.05f, Grey,          [8], poison: 5, isHidden: true);
        AddEnemy(63, "Flying Eye",      22,   6,   3,    0.45f,  1.25f, 2.5f,  0,          30,   75, 80, 0.11f, Pink,          [8], mdef: 0.5f, blind: 75, dodge: 30, weakness: Physical, path: Weave, isHidden: true);
        // The "slow" column and the slow ability are separate values. The 0.09 is how much the
        // Mummy slows the hero down and goes to SetAttribs, while the 60 is a chance in percent
        // and goes to SetAbilities. The Sarcophagus, id 83, also names the Mummy in its
        // spawnOnDeathIDs.
        AddEnemy(64, "Mummy",           85,  12,   10,   0.8f,   2,     1.1f,  0.09f,      60,  110, 80, 0.15f, Brown,         [8, 11], def: 0.2f, slow: 60, weakness: Burn);
        AddEnemy(65, "Werewolf",        60,  10,   10,   0.8f,   0.8f,  3.75f, 0.02f,      75,  140, 80, 0.15f, Grey,          [8, 13], dodge: 15, path: KeepAway);
        // AddEnemy doesn't set the rarity, so it is set on the returned row. The rare monsters get
        // 2 from AddRareMonster.
        AddEnemy(66, "Cyclops",        160,  18,  30,    1.3f,   3,     1.3f,  0.05f,     105,  210, 80, 0.19f, Orange,        [8, 15], stun: 60, weakness: Poison).rarity = 1;

        // Sunken Ruins and Lava Temple
        AddEnemy(67, "Merman Warrior",  48,   9,   9,    0.7f,   1.1f,  3,     0.015f,     65,  130, 80, 0.13f, Green,         [9], mdef: 0.15f);
        AddEnemy(68, "Merman Knight",   65,   8,   8,    0.6f,   1.6f,  1.75f, 0.05f,      70,  140, 80, 0.15f, ManaBlue,      [9], def: 0.6f, mdef: 0.3f, weakness: Magic);
        AddEnemy(59, "Magma Golem",    130,  17,   20,   1,      2.75f, 1.2f,  0.05f,      95,  195, 80, 0.19f, Orange,        [10], def: 0.4f, mdef: 0.2f, burn: 100, weakness: Frost, path: ThrowThenCharge, projectile: MagmaBall, lootTable: null);

        // Desert Ruins
        AddEnemy(75, "Anubis",          70,   9,   9,    0.7f,   1.5f,  2,     0.01f,      95,  195, 80, 0.17f, CautionYellow, [11], mdef: 0.6f, mburn: 100, dodge: 10, weakness: Physical);
        AddEnemy(76, "Jackal Warrior",  60,  10,   9,    0.7f,   1,     3,     0.03f,      80,  160, 80, 0.15f, Orange,        [11], def: 0.35f);
        AddEnemy(77, "Scarab Beetle",   14,   3,   2,    0.3f,   0.6f,  3.5f,  0.01f,      19,   50, 80, 0.07f, UITeal,        [11], def: 0.65f, weakness: Magic);
        AddEnemy(78, "Pharaohs Ghost",  50,   7,   8,    0.9f,   1.5f,  2.25f, 0,          90,  190, 80, 0.15f, HealGreen,     [11], def: 0.3f, mdef: 0.3f, mburn: 50, dodge: 50, weakness: Magic);
        AddEnemy(79, "Desert Scorpion", 70,   9,   6,    0.5f,   0.7f,  1.75f, 0.05f,      75,  150, 80, 0.15f, CautionYellow, [11], def: 0.5f, poison: 100, stun: 20, weakness: Frost);

        // Ice Cavern
        AddEnemy(61, "Ice Skulls",      22,   6,   5,    0.45f,  1,     3.25f, 0.01f,      40,   90, 80, 0.13f, ManaBlue,      [12], mdef: 0.3f, slow: 40, frost: 40, weakness: Burn, path: Weave, projectile: Iceball, lootTable: null);
        AddEnemy(84, "Ice Chunk",       30,   6,  20,    1,      3,     4.25f, 0.1f,       30,   60, 80, 0.09f, ManaBlue,      [12], def: 0.5f, weakness: Burn);
        AddEnemy(85, "Yeti",           100,  14,   14,   0.8f,   1.25f, 2.5f,  0.05f,      95,  180, 80, 0.17f, UIDefault,     [12], slow: 25, frost: 40, weakness: Burn);
        AddEnemy(86, "Ice Ogre",       170,  19,  26,    1.1f,   2.75f, 1.2f,  0.08f,     110,  225, 80, 0.19f, ManaBlue,      [12], def: 0.25f, stun: 25, frost: 50, weakness: Burn);
        AddEnemy(87, "Winter Rogue",    40,   7,   5,    0.5f,   0.75f, 3.5f,  0.06f,      65,  225, 80, 0.13f, UIBlue,        [12], steal: 100, dodge: 35, slow: 50);

        // Cemetery: enemies that can curse the hero
        AddEnemy(95, "Acolyte",         40,   8,   5,    0.45f,  1.75f, 2,     0.01f,      65,  130, 80, 0.13f, Red,           [13], mdef: 0.4f, mburn: 75, weakness: Physical, curseChance: 5, path: CastFromSides, projectile: MagicBolt);
        // Table 0 is a real id here and gives the row the list [0]. Only null leaves the loot
        // tables of the row alone. SetPhase runs on the row after AddEnemy has filled it.
        AddEnemy(96, "Goblin Ghost",    25,  10,   2.5f, 1.25f,  1.5f,  2,     0.02f,      25,   75, 80, 0.07f, ManaBlue,      [0, 1], def: 0.3f, curseChance: 5, lootTable: 0).SetPhase(100, 0);
        AddEnemy(97, "Infernal Knight", 90,  10,   18,   0.6f,   1.5f,  1.9f,  0.04f,     140,  380, 80, 0.19f, Orange,        [5, 10], def: 0.65f, burn: 75, weakness: Frost, curseChance: 5);
        AddEnemy(98, "Shadow Crawler",  10,  10,   5,    1,      1,     1.5f,  0.015f,     15,   50, 80, 0.05f, DarkPurple,    [0], weakness: Physical, curseChance: 5, lootTable: 0).SetPhase(100, 0);

        // Mountain Pass and Highlands Bridge
        AddEnemy(100, "Satyr",          55,  11,   9,    0.7f,   1,     3.25f, 0.045f,     85,  165, 80, 0.15f, Brown,         [14, 15], slow: 75, weakness: Magic);
        AddEnemy(101, "Wyvern",         80,  12,   15,   0.9f,   1.75f, 4,     0.01f,     105,  210, 80, 0.17f, UITeal,        [14, 15], mdef: 0.25f, poison: 50, weakness: Frost);
        AddEnemy(102, "Harpy",          50,   9,   7,    0.6f,   1.25f, 3,     0,          90,  170, 80, 0.15f, Pink,          [14, 15], mdef: 0.2f, stun: 40, dodge: 35, weakness: Physical);
        AddEnemy(103, "Direwolf",       40,   8,   7,    0.5f,   0.7f,  4.25f, 0.025f,     60,  110, 80, 0.13f, Grey,          [14]);
        // The three spirits differ only in id and name, and the id also selects the template. They
        // drop no gold, but keep the usual loot table because lootTable isn't given. With a def of
        // 0.5, the 300 health lasts for 600 physical damage at level 1.
        AddEnemy(104, "Spirit Wolf",   300,  65,  15,    1.5f,   1,     2.5f,  0.035f,     50,    0,  0, 0.19f, ManaBlue,      [14], def: 0.5f, stun: 25);
        AddEnemy(105, "Spirit Bear",   300,  65,  15,    1.5f,   1,     2.5f,  0.035f,     50,    0,  0, 0.19f, ManaBlue,      [14], def: 0.5f, stun: 25);
        AddEnemy(106, "Spirit Bird",   300,  65,  15,    1.5f,   1,     2.5f,  0.035f,     50,    0,  0, 0.19f, ManaBlue,      [14], def: 0.5f, stun: 25);

        // Ghost Ship
        AddEnemy(109, "Ghost Diver",   250,  40,   9,    1.5f,   1,     2.5f,  0.035f,     50,    0,  0, 0.19f, ManaBlue,      [16], def: 0.5f, stun: 25);
        AddEnemy(110, "Ghost Runt",    100,  28,   5,    1.1f,   1,     2.5f,  0.035f,     50,    0,  0, 0.19f, ManaBlue,      [16], def: 0.5f, stun: 25);
        // Id 111 is the last index of an array with 112 rows. A higher id throws an exception in
        // InitRow until Count is increased.
        AddEnemy(111, "Ghost Rat",      75,  16,   2,    0.85f,  1,     2.5f,  0.035f,     50,    0,  0, 0.19f, ManaBlue,      [16], def: 0.5f, stun: 25);
    }

    /// <summary>
    /// Fills the row with the given id and returns it. The id must be from 0 to Count - 1. A
    /// duplicate id raises no error: it overwrites the earlier entry, but the optional parts that
    /// the second call leaves null keep the values of the first. The parameter attackRate takes the
    /// "delay" column, slowDown the "slow" column and stamina the "heal" column. SetConditions
    /// isn't called, unlike for bosses and obstacles, so those settings keep the defaults of
    /// BattleObjectDef.
    /// </summary>
    BattleObjectDef AddEnemy(
        int id, string name, float hp, float hpGrowth, float damage, float damageGrowth, float attackRate, float speed,
        float slowDown, float xp, float gold, int goldChance, float stamina, Color color, int[] areas,
        DamageType weakness = TrueDamage, float def = 0, float mdef = 0, float mburn = 0, float poison = 0,
        float stun = 0, float blind = 0, float steal = 0, float dodge = 0, float slow = 0, float gooed = 0,
        float burn = 0, float frost = 0, float curseChance = 0, Func<MovementDef[]>? path = null,
        Func<ProjectileAttack>? projectile = null, int[]? deathSprites = null, int? lootTable = usualLootTable,
        bool isHidden = false)
    {
        // The constructor has already created the row, so this only looks it up and names it. Id
        // 34 would get the template "Enemy_34". The flag is inverted, because entries say what is
        // hidden and the row stores what is shown.
        var row = InitRow(id, name, isInBestiary: !isHidden);
        // The attack rate is a delay in seconds, so a smaller number means more frequent attacks.
        // The range is 0 even for enemies with a projectile.
        row.SetAttribs(hp, damage, attackRate, range: 0, speed, slowDown);
        // Only health and damage grow here. The delay stays the same at all levels unless the
        // entry sets its growth afterwards.
        row.SetGrowthRates(hpGrowth, damageGrowth, attackRate: 0);
        // The order matters, because SelectHitEffects later picks abilities by index and skips 0,
        // 1 and 7, which are def, mdef and dodge. All the arguments are floats, so the compiler
        // would not notice two that are swapped.
        row.SetAbilities(def, mdef, mburn, poison, stun, blind, steal, dodge, slow, gooed, burn, frost);
        row.SetLoot(xp, gold, stamina);
        // SetLoot has no parameter for the chance, so the amount is passed again here together
        // with its percentage.
        row.SetGold(gold, goldChance);
        row.weakness = weakness;
        row.appearsIn = areas;
        row.deathColor = color;
        // The curse has its own field and is not one of the abilities, so CreateMeleeAttack
        // doesn't add it to the effects of the melee attack.
        row.curseChance = curseChance;
        // The pattern matches any number, including 0, and fails only for null. A null keeps the
        // list that the new row started with.
        if (lootTable is { } lootTableId) row.lootTableIds = [lootTableId];
        if (deathSprites != null) row.deathSprites = deathSprites;
        // Entries pass the method itself, and it is called here, once for each enemy that names a
        // path. Without one, the row keeps its default movement.
        if (path != null) row.movement = path();
        if (projectile != null)
        {
            // One call supplies both the prefab and the damage, so the two always belong together.
            var attack = projectile();
            row.projPrefab = attack.Prefab;
            // This damage comes only from the projectile. The abilities of the enemy are not
            // copied into it: the blind chance of the Dark Elves, for example, goes into damData,
            // which the constructor builds for direct hits.
            row.projDamData = attack.Damage;
        }
        // This is the row in the table and not a copy, so what an entry changes on it takes effect
        // in the game data.
        return row;
    }
}
