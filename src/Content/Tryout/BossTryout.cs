namespace Tormalyn.Content;

/// <summary>
/// Starts a run shortly before a boss: <c>--screen boss20</c>. With <c>lastBlow20</c>, the boss has only one health
/// point.
/// </summary>
public static class BossTryout
{
    /// <summary>
    /// The level in which each boss appears, named after the boss of this level, and the usual level of heroes who fight
    /// him. The dungeon bosses in the last three rows have no level of their own, so they replace another boss. They
    /// also need the highest boss level that the dungeon uses.
    /// </summary>
    static readonly (E.Boss Boss, E.Boss LevelBoss, int HeroLevel, int MaxBossLevel)[] bossLevels =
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

    /// <summary>
    /// The index of the Goblin King's wave. The waves of the other area bosses follow in the order of
    /// <see cref="bossLevels"/>.
    /// </summary>
    const int firstBossWave = 1;

    public static int GetHeroLevel(E.Boss boss) => Array.Find(bossLevels, row => row.Boss == boss).HeroLevel;

    /// <summary>Starts the level of a boss, a few steps before its end.</summary>
    public static void StartFight(E.Boss boss)
    {
        var levels = Game.LevelM;
        var hero = Game.CurPlayer;
        hero.sawTutorial = true;
        hero.level = Math.Max(hero.level, GetHeroLevel(boss));

        var (_, levelBoss, _, maxBossLevel) = Array.Find(bossLevels, row => row.Boss == boss);
        int bossWave = firstBossWave + Array.FindIndex(bossLevels, row => row.Boss == levelBoss);
        var node = Array.Find(Game.Data.mapNodeData.mapData,
            node => node.isBossBattle && levels.levelData[GetGameMode(node).levelIds![0]].waveIDs[^1] == bossWave)!;
        Game.StartGame(GetGameMode(node), node);

        var wave = levels.waveData[bossWave];
        wave.spawnIDS = [(int)boss];
        if (levelBoss != boss)
        {
            wave.spawnMinLevel = [1];
            wave.spawnMaxLevel = [maxBossLevel];
            wave.enemyLevelOffset = 0;
        }
        SkipToEndOfLevel();
    }

    public static void StartFightWithWeakBoss(E.Boss boss)
    {
        StartFight(boss);
        Game.StartCR(WeakenBosses());
    }

    /// <summary>Moves the hero to the boss of the current level. The boss has only one health point.</summary>
    public static void SkipToWeakBoss()
    {
        SkipToEndOfLevel();
        Game.StartCR(WeakenBosses());
    }

    static void SkipToEndOfLevel()
    {
        Game.LevelM.curLevelDistance = Game.LevelM.curLevelDef!.totalDistance - 20;
        Game.LevelM.shouldSpawn = false;
    }

    /// <summary>Reduces the health of each boss in this run to one point.</summary>
    static IEnumerator<Wait> WeakenBosses()
    {
        while (Game.playerActive)
        {
            yield return Wait.Seconds(0.2f);
            if (Game.LevelM.activeBoss.Exists()) Game.LevelM.activeBoss.enemy.SetLife(1);
        }
    }

    static GameModeDef GetGameMode(MapNodeDef node) => Game.Data.gameModes.gameModeData[node.subTypeID];
}
