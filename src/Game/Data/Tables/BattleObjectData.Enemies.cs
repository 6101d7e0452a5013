using static Tormalyn.Colors;
using static Tormalyn.DamageType;
using static Tormalyn.EnemyPaths;
using static Tormalyn.ProjectileAttacks;

namespace Tormalyn;

public sealed partial class BattleObjectData
{
    /// <summary>The drop table of all but the hordes, whose drops would bury the road, and the cursed ghosts.</summary>
    const int usualDrops = 5;

    /// <summary>
    /// The figures are those of a first-level foe; "+" is what each further level adds. Armor and magic armor are the
    /// shares of a hit that they swallow, every other gift is a chance in percent. Areas 0 to 5 are those of the
    /// classic road, 8 to 16 those of the dungeons. A new foe takes <see cref="Count"/> as its id and raises it. It
    /// also needs a drawing in Art, a body in <c>EnemyTemplates</c>, a name in <see cref="E.Enemies"/> for its
    /// wave, and a page in <see cref="PopupBeastiary.displayIDs"/>.
    /// </summary>
    void AddEnemies()
    {
        // Goblin Hills: they come at you and that is all they know.
        //  id  name               hp  +hp    hurts +       every  walks  drags       xp  gold   %  rest  splat          met in
        Foe( 2, "Shroom",          10,   7,   2,    1,      1,     1.5f,  0.015f,      5,   25, 65, 0.05f, Pink,          [0], weak: Physical);
        Foe( 3, "Goblin Knight",   15,   7,   2.5f, 2,      1.5f,  2,     0.02f,       7,   40, 75, 0.07f, Green,         [0, 1], def: 0.3f, walk: StandThenCharge);
        Foe( 4, "Snake",            5,   5,   1,    1,      0.75f, 3.5f,  0.01f,       2,   15, 65, 0.05f, Red,           [0], poison: 10, weak: Physical).GrowthAttackRate = 0.0015f;
        Foe( 5, "Goblin",          12,   6,   2,    0.6f,   1.25f, 2.5f,  0.015f,      4,   30, 70, 0.05f, Green,         [0]);
        Foe(54, "Goblin King",    150,  18,  10,    1.6f,   1.25f, 2.25f, 0.01f,      50,  150, 60, 0,     Green,         [0], splats: [6], drops: null, hidden: true);
        Foe(55, "Red Goblin",      18,   8,   4,    0.8f,   0.9f,  3.25f, 0.02f,      15,   60, 80, 0.1f,  Red,           [0], drops: null);

        // Dark Forest: nobody here fights fair. Webs, arrows from behind, hands in your pocket.
        Foe( 7, "Spider",          16,   7,   3,    0.4f,   1.25f, 2.25f, 0.04f,      11,   45, 75, 0.07f, DarkPurple,    [1, 2], poison: 25, slow: 25, walk: SpitThenCharge, shot: SpiderSpit);
        Foe( 8, "Thief",           20,   6,   2,    0.3f,  0.8f,  3.25f, 0.01f,      13,   90, 90, 0.07f, Brown,         [1, 2], steal: 100, dodge: 25, walk: Straight);
        Foe( 9, "Dark Elves",      18,   6,   3,    0.4f,   1.5f,  2.75f, 0.01f,      14,   70, 75, 0.09f, DarkPurple,    [1, 2], mdef: 0.25f, blind: 100, walk: KeepAway, shot: Arrow);
        Foe(10, "Bat",              6,   4,   1.5f, 0.2f,   0.6f,  3.25f, 0,           5,   25, 65, 0.05f, DarkPurple,    [1, 2], blind: 15, dodge: 10, walk: Weave, splats: [5, 6]);
        Foe(56, "Acid Bat",        25,   7,   4,    0.4f,   1,     3,     0,          20,   75, 80, 0.13f, Green,         [1, 2], poison: 60, dodge: 15, walk: Weave, shot: AcidSpit, splats: [5, 6], drops: null);
        Foe(58, "Black Widow",     35,  10,   7,    0.6f,   1,     2.5f,  0.06f,      28,  110, 80, 0.13f, Red,           [1, 2], poison: 75, stun: 10, slow: 25, walk: SpitThenCharge, shot: SpiderSpit, drops: null);

        // Gloom Caverns: each is hard to hurt in one way. Steel for some, magic for others.
        Foe( 6, "Ghost",           20,   9,   2,    2.5f,   1.5f,  2,     0,          10,   40, 70, 0.09f, Pink,          [2], def: 0.1f, mdef: 0.25f, mburn: 1, dodge: 20, weak: Magic);
        Foe(12, "Blue Ooze",       50,   4,   2,    1,      1.25f, 2,     0.03f,      10,   35, 70, 0.13f, ManaBlue,      [3], def: 0.7f, dodge: 75, weak: Magic, splats: [0, 1]);
        Foe(41, "Red Ooze",        45,   6,   3.5f, 0.3f,   1,     2.25f, 0.03f,      18,   75, 70, 0.13f, DamageRed,     [2, 3], mdef: 0.8f, burn: 20, weak: Physical, splats: [0, 1]);
        Foe(42, "Gold Ooze",       60,   8,   1,    0.2f,   1.5f,  3,     0.04f,      30,  250, 90, 0.13f, CautionYellow, [2], def: 0.35f, mdef: 0.35f, dodge: 30, splats: [0, 1]);
        Foe(13, "Scorpion",        24,   6,   4,    0.4f,   1.5f,  1.75f, 0.035f,     20,   90, 80, 0.11f, Red,           [2], def: 0.45f, poison: 35, weak: Magic);
        Foe(40, "Mini Bat",         5,   2,   1,    0.75f,  0.25f, 1.5f,  0,           2,   25, 70, 0.13f, Red,           [2], blind: 25, weak: Magic, walk: WalkToHero, splats: [5, 6]);
        Foe(57, "Baby Bat",        40,  15,   0.5f, 0.35f,  0.75f, 3,     1.5f,       15,   50, 80, 0.13f, Red,           [2], blind: 25, weak: Magic, walk: WalkToHero, splats: [5, 6], drops: null);

        // Deadly Marsh: a legion in front, and what lives in the mud beside it.
        Foe(14, "Skeleton",        30,   8,   6,   0.45f,  1.2f,  2.5f,  0.02f,      34,  130, 75, 0.11f, Grey,          [3, 4], def: 0.15f, weak: Magic);
        Foe(11, "Mud Golem",       80,  14,   15,   0.8f,   2.25f, 1.25f, 0.06f,      65,  190, 75, 0.17f, Brown,         [3], def: 0.25f, gooed: 100, weak: Magic, walk: ThrowThenCharge, shot: MudFling);
        Foe(15, "Fire Skulls",     18,   5,   4,    0.35f,  0.9f,  3.5f,  0.005f,     28,  110, 75, 0.11f, Orange,        [3, 5], mdef: 0.3f, burn: 50, weak: Frost, walk: Weave);
        Foe(91, "Alligator",       95,  11,   20,   1,      2.5f,  1.75f, 0.07f,      70,  210, 80, 0.17f, Green,         [3], def: 0.4f);
        Foe(92, "Poison Toad",     40,   8,   5,    0.4f,   0.9f,  2.75f, 0.03f,      45,  160, 80, 0.13f, DarkPurple,    [3], mdef: 0.2f, poison: 100);

        // Castle and Dark Castle: walls of iron and muscle, with magic and fire behind them.
        Foe(16, "Wizards",         45,   7,   5,    0.45f,  1.75f, 2.25f, 0.01f,      80,  240, 80, 0.13f, ManaBlue,      [4, 5], mdef: 0.6f, mburn: 50, weak: Physical, walk: CastFromSides, shot: MagicBolt);
        Foe(17, "Ogre",           120,  16,  25,    0.9f,   2.5f,  1.4f,  0.08f,     105,  300, 75, 0.19f, Brown,         [4, 5], stun: 35);
        Foe(18, "Dark Knight",     60,   7,   12,   0.5f,   1.4f,  2,     0.04f,      95,  270, 80, 0.17f, DarkPurple,    [4, 5], def: 0.7f, mdef: 0.1f, weak: Magic);
        Foe(60, "Skeleton Knight", 70,   9,   10,   0.45f,  1.3f,  2.25f, 0.035f,     80,  220, 80, 0.15f, Grey,          [4, 8], def: 0.5f, stun: 15, weak: Magic, drops: null);
        Foe(19, "Dragon",         110,  13,   15,   0.6f,   1.75f, 2,     0.03f,     140,  420, 85, 0.19f, Red,           [4, 5], def: 0.3f, mdef: 0.3f, burn: 50, weak: Frost, walk: HoverAndFire, shot: Fireball);
        Foe(93, "Dark Jester",     45,   8,   6,    0.25f,  0.6f,  3,     0.02f,     115,  320, 80, 0.15f, Pink,          [5, 15], blind: 50, steal: 50, dodge: 55, weak: Magic);

        // Catacombs
        Foe(62, "Rat",              4,   3,   1,    0.25f,  0.5f,  4,     0.005f,      6,   30, 80, 0.05f, Grey,          [8], poison: 5, hidden: true);
        Foe(63, "Flying Eye",      22,   6,   3,    0.45f,  1.25f, 2.5f,  0,          30,   75, 80, 0.11f, Pink,          [8], mdef: 0.5f, blind: 75, dodge: 30, weak: Physical, walk: Weave, hidden: true);
        Foe(64, "Mummy",           85,  12,   10,   0.8f,   2,     1.1f,  0.09f,      60,  110, 80, 0.15f, Brown,         [8, 11], def: 0.2f, slow: 60, weak: Burn);
        Foe(65, "Werewolf",        60,  10,   10,   0.8f,   0.8f,  3.75f, 0.02f,      75,  140, 80, 0.15f, Grey,          [8, 13], dodge: 15, walk: KeepAway);
        Foe(66, "Cyclops",        160,  18,  30,    1.3f,   3,     1.3f,  0.05f,     105,  210, 80, 0.19f, Orange,        [8, 15], stun: 60, weak: Poison).rarity = 1;

        // Sunken Ruins and Lava Temple
        Foe(67, "Merman Warrior",  48,   9,   9,    0.7f,   1.1f,  3,     0.015f,     65,  130, 80, 0.13f, Green,         [9], mdef: 0.15f);
        Foe(68, "Merman Knight",   65,   8,   8,    0.6f,   1.6f,  1.75f, 0.05f,      70,  140, 80, 0.15f, ManaBlue,      [9], def: 0.6f, mdef: 0.3f, weak: Magic);
        Foe(59, "Magma Golem",    130,  17,   20,   1,      2.75f, 1.2f,  0.05f,      95,  195, 80, 0.19f, Orange,        [10], def: 0.4f, mdef: 0.2f, burn: 100, weak: Frost, walk: ThrowThenCharge, shot: MagmaBall, drops: null);

        // Desert Ruins
        Foe(75, "Anubis",          70,   9,   9,    0.7f,   1.5f,  2,     0.01f,      95,  195, 80, 0.17f, CautionYellow, [11], mdef: 0.6f, mburn: 100, dodge: 10, weak: Physical);
        Foe(76, "Jackal Warrior",  60,  10,   9,    0.7f,   1,     3,     0.03f,      80,  160, 80, 0.15f, Orange,        [11], def: 0.35f);
        Foe(77, "Scarab Beetle",   14,   3,   2,    0.3f,   0.6f,  3.5f,  0.01f,      19,   50, 80, 0.07f, UITeal,        [11], def: 0.65f, weak: Magic);
        Foe(78, "Pharaohs Ghost",  50,   7,   8,    0.9f,   1.5f,  2.25f, 0,          90,  190, 80, 0.15f, HealGreen,     [11], def: 0.3f, mdef: 0.3f, mburn: 50, dodge: 50, weak: Magic);
        Foe(79, "Desert Scorpion", 70,   9,   6,    0.5f,   0.7f,  1.75f, 0.05f,      75,  150, 80, 0.15f, CautionYellow, [11], def: 0.5f, poison: 100, stun: 20, weak: Frost);

        // Ice Cavern: the chunk only slides, but it slides at you.
        Foe(61, "Ice Skulls",      22,   6,   5,    0.45f,  1,     3.25f, 0.01f,      40,   90, 80, 0.13f, ManaBlue,      [12], mdef: 0.3f, slow: 40, frost: 40, weak: Burn, walk: Weave, shot: Iceball, drops: null);
        Foe(84, "Ice Chunk",       30,   6,  20,    1,      3,     4.25f, 0.1f,       30,   60, 80, 0.09f, ManaBlue,      [12], def: 0.5f, weak: Burn);
        Foe(85, "Yeti",           100,  14,   14,   0.8f,   1.25f, 2.5f,  0.05f,      95,  180, 80, 0.17f, UIDefault,     [12], slow: 25, frost: 40, weak: Burn);
        Foe(86, "Ice Ogre",       170,  19,  26,    1.1f,   2.75f, 1.2f,  0.08f,     110,  225, 80, 0.19f, ManaBlue,      [12], def: 0.25f, stun: 25, frost: 50, weak: Burn);
        Foe(87, "Winter Rogue",    40,   7,   5,    0.5f,   0.75f, 3.5f,  0.06f,      65,  225, 80, 0.13f, UIBlue,        [12], steal: 100, dodge: 35, slow: 50);

        // Cemetery: under its curse every blow may weigh on the hero for the rest of the way.
        Foe(95, "Acolyte",         40,   8,   5,    0.45f,  1.75f, 2,     0.01f,      65,  130, 80, 0.13f, Red,           [13], mdef: 0.4f, mburn: 75, weak: Physical, curse: 5, walk: CastFromSides, shot: MagicBolt);
        Foe(96, "Goblin Ghost",    25,  10,   2.5f, 1.25f,  1.5f,  2,     0.02f,      25,   75, 80, 0.07f, ManaBlue,      [0, 1], def: 0.3f, curse: 5, drops: 0).SetPhase(100, 0);
        Foe(97, "Infernal Knight", 90,  10,   18,   0.6f,   1.5f,  1.9f,  0.04f,     140,  380, 80, 0.19f, Orange,        [5, 10], def: 0.65f, burn: 75, weak: Frost, curse: 5);
        Foe(98, "Shadow Crawler",  10,  10,   5,    1,      1,     1.5f,  0.015f,     15,   50, 80, 0.05f, DarkPurple,    [0], weak: Physical, curse: 5, drops: 0).SetPhase(100, 0);

        // Mountain Pass and Highlands Bridge
        Foe(100, "Satyr",          55,  11,   9,    0.7f,   1,     3.25f, 0.045f,     85,  165, 80, 0.15f, Brown,         [14, 15], slow: 75, weak: Magic);
        Foe(101, "Wyvern",         80,  12,   15,   0.9f,   1.75f, 4,     0.01f,     105,  210, 80, 0.17f, UITeal,        [14, 15], mdef: 0.25f, poison: 50, weak: Frost);
        Foe(102, "Harpy",          50,   9,   7,    0.6f,   1.25f, 3,     0,          90,  170, 80, 0.15f, Pink,          [14, 15], mdef: 0.2f, stun: 40, dodge: 35, weak: Physical);
        Foe(103, "Direwolf",       40,   8,   7,    0.5f,   0.7f,  4.25f, 0.025f,     60,  110, 80, 0.13f, Grey,          [14]);
        Foe(104, "Spirit Wolf",   300,  65,  15,    1.5f,   1,     2.5f,  0.035f,     50,    0,  0, 0.19f, ManaBlue,      [14], def: 0.5f, stun: 25);
        Foe(105, "Spirit Bear",   300,  65,  15,    1.5f,   1,     2.5f,  0.035f,     50,    0,  0, 0.19f, ManaBlue,      [14], def: 0.5f, stun: 25);
        Foe(106, "Spirit Bird",   300,  65,  15,    1.5f,   1,     2.5f,  0.035f,     50,    0,  0, 0.19f, ManaBlue,      [14], def: 0.5f, stun: 25);

        // Ghost Ship
        Foe(109, "Ghost Diver",   250,  40,   9,    1.5f,   1,     2.5f,  0.035f,     50,    0,  0, 0.19f, ManaBlue,      [16], def: 0.5f, stun: 25);
        Foe(110, "Ghost Runt",    100,  28,   5,    1.1f,   1,     2.5f,  0.035f,     50,    0,  0, 0.19f, ManaBlue,      [16], def: 0.5f, stun: 25);
        Foe(111, "Ghost Rat",      75,  16,   2,    0.85f,  1,     2.5f,  0.035f,     50,    0,  0, 0.19f, ManaBlue,      [16], def: 0.5f, stun: 25);
    }

    BattleObjectDef Foe(
        int id, string name, float hp, float hpGrowth, float damage, float damageGrowth, float attackRate, float speed, float slowDown,
        float xp, float gold, int goldChance, float stamina, Color color, int[] areas, DamageType weak = TrueDamage,
        float def = 0, float mdef = 0, float mburn = 0, float poison = 0, float stun = 0, float blind = 0, float steal = 0, float dodge = 0,
        float slow = 0, float gooed = 0, float burn = 0, float frost = 0, float curse = 0,
        Func<MovementDef[]>? walk = null, Func<ProjectileAttack>? shot = null, int[]? splats = null, int? drops = usualDrops, bool hidden = false)
    {
        var row = Row(id, name, inBestiary: !hidden);
        row.SetAttribs(hp, damage, attackRate, 0, speed, slowDown);
        row.SetGrowthRates(hpGrowth, damageGrowth, 0);
        row.SetAbilities(def, mdef, mburn, poison, stun, blind, steal, dodge, slow, gooed, burn, frost);
        row.SetLoot(xp, gold, stamina);
        row.SetGold(gold, goldChance);
        row.weakness = weak;
        row.appearsIn = areas;
        row.deathColor = color;
        row.curseChance = curse;
        if (drops is { } table) row.lootTableIds = [table];
        if (splats != null) row.deathSprites = splats;
        if (walk != null) row.movement = walk();
        if (shot != null) (row.projPrefab, row.projDamData) = shot();
        return row;
    }
}
