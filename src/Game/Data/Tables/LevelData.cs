/*
 * Builds a table of 106 levels in which the index of a level is also its id. The constructor first
 * puts a LevelDef in each slot, and the methods it then calls fill those objects in place, so that
 * loop has to run before them. Levels 0 to 5 are the classic areas. Other levels borrow the boss
 * icon, music and environment of one of these areas through InitLevel, or set their fields one by
 * one. The events are attached last, by level id.
 */
#pragma warning disable format // Keep the columns of the tables.
using static Tormalyn.E.MusicList;

namespace Tormalyn;

/// <summary>The levels: the six areas of the classic mode, the stages on the world map, and the challenges.</summary>
public sealed partial class LevelData
{
    sealed record Area(string Name, string BossIcon, int BossHitImages, E.MusicList Music);

    /// <summary>
    /// The index is the area number that InitArea and InitLevel take, and InitLevel also stores it
    /// as enviroPrefabIndex. Reordering the rows would give levels the wrong boss icon and music,
    /// and an area above 5 throws.
    /// </summary>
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
        // The id is set here once, and the methods below only look levels up by it. A slot that
        // none of them touches still holds a level and not null.
        for (int id = 0; id < levelData.Length; id++) levelData[id] = new() { id = id };
        AddAreas();
        AddSpecialLevels();
        AddStages();
        AddChallenges();
        AddEvents();
    }

    /// <summary>
    /// Each row has four rising times that start at 0. The last wave id of a row is the area number
    /// plus one, from 1 for area 0 to 6 for area 5.
    /// </summary>
    void AddAreas()
    {
        //       rating times in seconds   waves
        InitArea(0, [0, 30, 55,  80],      10, 11, 0, 12, 0, 1);
        InitArea(1, [0, 45, 65,  85],      14, 15, 31, 16, 17, 0, 2);
        InitArea(2, [0, 55, 80, 110],      18, 31, 19, 20, 31, 21, 0, 3);
        InitArea(3, [0, 55, 80, 120],      22, 31, 23, 24, 32, 25, 0, 4);
        InitArea(4, [0, 55, 80, 120],      26, 32, 27, 28, 29, 0, 5);
        InitArea(5, [0, 55, 80, 120],      30, 28, 32, 30, 32, 28, 30, 0, 6);
    }

    /// <summary>
    /// The area number doubles as the level id, so area 3 fills level 3. The icon and the rating
    /// times are set here and not in InitLevel, so the challenges, which call InitLevel directly,
    /// don't get them.
    /// </summary>
    void InitArea(int area, int[] ratingTimes, params int[] waveIds)
    {
        var level = InitLevel(id: area, areas[area].Name, area, waveIds);
        level.charScreenIconID = area;
        level.ratingTimes = ratingTimes;
    }

    /// <summary>Sets the values of a level. The boss, the music and the environment are those of its area.</summary>
    LevelDef InitLevel(int id, string name, int area, int[] waveIds)
    {
        var level = levelData[id];
        level.name = name;
        level.waveIDs = waveIds;
        level.enviroPrefabIndex = area;
        level.bossIcon = areas[area].BossIcon;
        level.bossIconHits = areas[area].BossHitImages;
        level.musicTrack = areas[area].Music;
        return level;
    }

    /// <summary>Adds the secret area, the archery mini-game and two levels for tests.</summary>
    void AddSpecialLevels()
    {
        // Environment 6 has no row in the areas table, so InitLevel would throw here and the
        // fields are set one by one. The same holds for environment 7 of the target range below,
        // which also names its own music.
        var specialArea = levelData[6];
        specialArea.name = "Special 1";
        specialArea.waveIDs = [0, 0, 0, 0];
        specialArea.enviroPrefabIndex = 6;
        specialArea.isSpecial = true;

        // Area 0 lends this level the boss icon, music and environment of Goblin Hills, while
        // level 8 below gets just a name and waves.
        InitLevel(7, "Boss Test", 0, [0, 6, 0]);
        levelData[8].name = "World Test";
        levelData[8].waveIDs = [0, 12, 9];

        var targetRange = levelData[104];
        targetRange.name = "Target Range";
        targetRange.enviroPrefabIndex = 7;
        targetRange.musicTrack = Minigame;
    }

    void AddChallenges()
    {
        //             id  name                    area  waves
        InitChallenge( 97, "Goblin Horde",            0, 0, 77, 0, 75, 0, 79, 0, 78, 0, 76, 0, 74);
        InitChallenge( 98, "Bat Battalion",           1, 0, 85, 0, 83, 0, 86, 0, 87, 0, 88, 0, 84, 0, 82, 0);
        InitChallenge( 99, "Gloom Caverns Challenge", 2, 0, 89, 0, 90, 0, 91, 0, 92, 0, 93, 0, 94, 0, 95, 0);
        InitChallenge(100, "Deadly Marsh Challenge",  3, 0, 96, 0, 97, 0, 98, 0, 99, 0, 100, 0, 101, 0, 102, 0);
        InitChallenge(101, "Castle Crusade",          4, 26, 32, 27, 28, 29, 0);
        InitChallenge(102, "Lich's Legion",           5, 0, 80, 0, 81, 0);
        InitChallenge(103, "Boss Rush Challenge",     5, 22, 31, 23, 24, 32, 25, 0);

        // When the first four challenges start again, they skip the easier waves at the start.
        for (int id = 97; id <= 100; id++) levelData[id].loopWaveIndex = 6;
        levelData[97].ignoreStartSection = true;
        levelData[98].ignoreStartSection = true;
    }

    void InitChallenge(int id, string name, int area, params int[] waveIds) =>
        InitLevel(id, name, area, waveIds);

    /// <summary>Sets the events that happen in each level, and the distances in meters at which they happen.</summary>
    void AddEvents()
    {
        //     level  events: id, distance
        SetEvents( 0, (0, 20), (1, 45), (10, 20), (14, 25), (23, 65));
        SetEvents( 1, (22, 20), (7, 50), (8, 70));
        SetEvents( 2, (17, 10), (3, 30), (24, 65));
        SetEvents( 3, (11, 20), (2, 100));
        SetEvents( 4, (4, 30), (12, 65));
        SetEvents( 5, (6, 25), (5, 50));

        SetEvents(11, (15, 25));
        SetEvents(13, (14, 30));
        SetEvents(19, (7, 60));
        SetEvents(20, (16, 35));
        SetEvents(28, (8, 75));
        SetEvents(32, (18, 60));
        SetEvents(33, (3, 60));
        SetEvents(44, (13, 60));
        SetEvents(45, (11, 60));
        SetEvents(47, (19, 80));
        SetEvents(51, (2, 60));
        SetEvents(61, (20, 60));
        SetEvents(62, (4, 60));
        SetEvents(77, (12, 60), (21, 20));
        SetEvents(78, (5, 60));
        SetEvents(86, (6, 30));
    }

    /// <summary>
    /// Each pair becomes one trigger, in the order given, which needn't follow the distance: level
    /// 0 lists 45 m before 20 m. The whole array is replaced, so a second call for the same level
    /// would drop the events of the first.
    /// </summary>
    void SetEvents(int levelId, params (int EventId, int Distance)[] events) => levelData[levelId].eventTriggers =
        Array.ConvertAll(events, item => new EventTrigger(item.EventId, item.Distance));
}
