namespace Tormalyn.Content;

/// <summary>
/// A boss at once, without the long road to him: <c>--screen boss20</c>. And one who falls at the first blow:
/// <c>--screen lastBlow20</c>.
/// </summary>
public static class BossTryout
{
    /// <summary>
    /// Those of the dungeons have no stage of their own and borrow one, with the highest level that the dungeon gives
    /// them. Heroes come to them at about the first of the two levels.
    /// </summary>
    static readonly (E.Boss Boss, E.Boss Home, int Level, int Strongest)[] homes =
    [
        (E.Boss.GoblinKing,   E.Boss.GoblinKing,     4,  0),
        (E.Boss.MoBat,        E.Boss.MoBat,         10,  0),
        (E.Boss.OozeQueen,    E.Boss.OozeQueen,     15,  0),
        (E.Boss.SwampMonster, E.Boss.SwampMonster,  30,  0),
        (E.Boss.DemonKnight,  E.Boss.DemonKnight,   50,  0),
        (E.Boss.Lich,         E.Boss.Lich,          68,  0),
        (E.Boss.Wraith,       E.Boss.Lich,          60, 30),
        (E.Boss.RockDragon,   E.Boss.GoblinKing,    25, 60),
        (E.Boss.GhostCaptain, E.Boss.SwampMonster,  30, 60),
    ];

    /// <summary>In the table of waves the bosses of the six areas stand in a row.</summary>
    const int firstBossWave = 1;

    public static int GetHeroLevel(E.Boss boss) => Array.Find(homes, row => row.Boss == boss).Level;

    /// <summary>Starts the stage a few steps before its end.</summary>
    public static void StartFight(E.Boss boss)
    {
        var (road, hero) = (Game.LevelM, Game.CurPlayer);
        hero.sawTutorial = true;
        hero.level = Math.Max(hero.level, GetHeroLevel(boss));
        var (_, home, _, strongest) = Array.Find(homes, row => row.Boss == boss);
        int lastWave = firstBossWave + Array.FindIndex(homes, row => row.Boss == home);
        var node = Array.Find(Game.Data.mapNodeData.mapData,
            node => node.isBossBattle && road.levelData[ModeOf(node).levelIds![0]].waveIDs[^1] == lastWave)!;
        Game.StartGame(ModeOf(node), node);
        var wave = road.waveData[lastWave];
        wave.spawnIDS = [(int)boss];
        if (home != boss)
        {
            wave.spawnMinLevel = [1];
            wave.spawnMaxLevel = [strongest];
            wave.enemyLevelOffset = 0;
        }
        SkipRoad();
    }

    static void SkipRoad()
    {
        Game.LevelM.curLevelDistance = Game.LevelM.curLevelDef!.totalDistance - 20;
        Game.LevelM.shouldSpawn = false;
    }

    /// <summary>The last steps of the level that is being played, and one blow.</summary>
    public static void SkipToWeakBoss()
    {
        SkipRoad();
        Game.StartCR(Weaken());
    }

    public static void StartFightWithWeakBoss(E.Boss boss)
    {
        StartFight(boss);
        Game.StartCR(Weaken());
    }

    static IEnumerator<Wait> Weaken()
    {
        for (; Game.playerActive; Game.LevelM.activeBoss?.enemy.SetLife(1))
            do yield return Wait.Seconds(0.2f);
            while (!Game.LevelM.activeBoss.Exists());
    }

    static GameModeDef ModeOf(MapNodeDef node) => Game.Data.gameModes.gameModeData[node.subTypeID];
}
