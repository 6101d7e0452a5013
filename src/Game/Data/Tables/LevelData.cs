using static Tormalyn.E.MusicList;

namespace Tormalyn;

/// <summary>
/// Every fixed piece of road: the six areas in one go, the stages of the map twice each, and the challenges.
/// </summary>
public sealed partial class LevelData
{
    sealed record Area(string Name, string BossIcon, int BossHits, E.MusicList Music);

    static readonly Area[] areas =
    [
        new("Goblin Hills",  "icon_bossOgre",   2, Adv1),
        new("Dark Forest",   "icon_bossBat",    0, Adv2),
        new("Gloom Caverns", "icon_bossOoze",   0, Adv1),
        new("Deadly Marsh",  "icon_bossSwamp",  0, Adv2),
        new("Castle",        "icon_bossKnight", 0, Adv1),
        new("Dark Castle",   "icon_bossLich",   0, DarkCastle),
    ];

    public readonly LevelDef[] levelData = new LevelDef[106];

    public LevelData()
    {
        for (int id = 0; id < levelData.Length; id++) levelData[id] = new() { id = id };
        AddAreas();
        AddSpecials();
        AddStages();
        AddChallenges();
        AddFinds();
    }

    void AddAreas()
    {
        //        seconds for A+, A and B   waves
        WholeArea(0, [0, 30, 55,  80],      10, 11, 0, 12, 0, 1);
        WholeArea(1, [0, 45, 65,  85],      14, 15, 31, 16, 17, 0, 2);
        WholeArea(2, [0, 55, 80, 110],      18, 31, 19, 20, 31, 21, 0, 3);
        WholeArea(3, [0, 55, 80, 120],      22, 31, 23, 24, 32, 25, 0, 4);
        WholeArea(4, [0, 55, 80, 120],      26, 32, 27, 28, 29, 0, 5);
        WholeArea(5, [0, 55, 80, 120],      30, 28, 32, 30, 32, 28, 30, 0, 6);
    }

    void WholeArea(int area, int[] ratingTimes, params int[] waves)
    {
        var level = Level(area, areas[area].Name, area, waves);
        level.charScreenIconID = area;
        level.ratingTimes = ratingTimes;
    }

    /// <summary>A level with the boss, the music and the scenery of an area.</summary>
    LevelDef Level(int id, string name, int area, int[] waves)
    {
        var level = levelData[id];
        level.name = name;
        level.waveIDs = waves;
        level.enviroPrefabIndex = area;
        level.bossIcon = areas[area].BossIcon;
        level.bossIconHits = areas[area].BossHits;
        level.musicTrack = areas[area].Music;
        return level;
    }

    void AddSpecials()
    {
        var special = levelData[6];
        (special.name, special.waveIDs, special.enviroPrefabIndex, special.isSpecial) = ("Special 1", [0, 0, 0, 0], 6, true);

        Level(7, "Boss Test", 0, [0, 6, 0]);
        (levelData[8].name, levelData[8].waveIDs) = ("World Test", [0, 12, 9]);

        var range = levelData[104];
        (range.name, range.enviroPrefabIndex, range.musicTrack) = ("Target Range", 7, Minigame);
    }

    void AddChallenges()
    {
        Challenge( 97, "Goblin Horde",            0, 0, 77, 0, 75, 0, 79, 0, 78, 0, 76, 0, 74);
        Challenge( 98, "Bat Battalion",           1, 0, 85, 0, 83, 0, 86, 0, 87, 0, 88, 0, 84, 0, 82, 0);
        Challenge( 99, "Gloom Caverns Challenge", 2, 0, 89, 0, 90, 0, 91, 0, 92, 0, 93, 0, 94, 0, 95, 0);
        Challenge(100, "Deadly Marsh Challenge",  3, 0, 96, 0, 97, 0, 98, 0, 99, 0, 100, 0, 101, 0, 102, 0);
        Challenge(101, "Castle Crusade",          4, 26, 32, 27, 28, 29, 0);
        Challenge(102, "Lich's Legion",           5, 0, 80, 0, 81, 0);
        Challenge(103, "Boss Rush Challenge",     5, 22, 31, 23, 24, 32, 25, 0);

        // The first four rush on without a break, from the middle of their list.
        for (int id = 97; id <= 100; id++) levelData[id].loopWaveIndex = 6;
        levelData[97].ignoreStartSection = levelData[98].ignoreStartSection = true;
    }

    void Challenge(int id, string name, int area, params int[] waves) => Level(id, name, area, waves);

    /// <summary>What lies on the road, by event and distance.</summary>
    void AddFinds()
    {
        Find( 0, (0, 20), (1, 45), (10, 20), (14, 25), (23, 65));
        Find( 1, (22, 20), (7, 50), (8, 70));
        Find( 2, (17, 10), (3, 30), (24, 65));
        Find( 3, (11, 20), (2, 100));
        Find( 4, (4, 30), (12, 65));
        Find( 5, (6, 25), (5, 50));

        Find(11, (15, 25));
        Find(13, (14, 30));
        Find(19, (7, 60));
        Find(20, (16, 35));
        Find(28, (8, 75));
        Find(32, (18, 60));
        Find(33, (3, 60));
        Find(44, (13, 60));
        Find(45, (11, 60));
        Find(47, (19, 80));
        Find(51, (2, 60));
        Find(61, (20, 60));
        Find(62, (4, 60));
        Find(77, (12, 60), (21, 20));
        Find(78, (5, 60));
        Find(86, (6, 30));
    }

    void Find(int level, params (int Event, int Distance)[] finds) =>
        levelData[level].eventTriggers = Array.ConvertAll(finds, find => new EventTrigger(find.Event, find.Distance));
}
