namespace Tormalyn.Content;

/// <summary>
/// Starts a run shortly before a boss, for debugging. For example, start the game with <c>--screen boss20</c>. With
/// <c>--screen lastBlow20</c>, the boss has only one health point.
/// </summary>
public static class BossTryout
{
    /// <summary>
    /// For each boss, the boss whose level is used for the fight, and the usual level of heroes who fight him. The
    /// dungeon bosses in the last three rows have no level of their own, so they replace another boss. For them, the
    /// last value is the highest level that the boss has in the dungeon.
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
        var hero = Game.CurPlayer;
        hero.sawTutorial = true;
        hero.level = Math.Max(hero.level, GetHeroLevel(boss));

        var fight = Array.Find(bossLevels, row => row.Boss == boss);
        int bossWave = firstBossWave + Array.FindIndex(bossLevels, row => row.Boss == fight.LevelBoss);
        var node = Array.Find(Game.Data.mapNodeData.mapData,
            node => node.isBossBattle && GetLastWave(node) == bossWave)!;
        Game.StartGame(GetGameMode(node), node);

        var wave = Game.LevelM.waveData[bossWave];
        wave.spawnIDS = [(int)boss];
        bool replacesLevelBoss = fight.LevelBoss != boss;
        if (replacesLevelBoss)
        {
            wave.spawnMinLevel = [1];
            wave.spawnMaxLevel = [fight.MaxBossLevel];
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

    /// <summary>
    /// Returns the index of the last wave in the level of a map node. In boss battles, this is the boss.
    /// </summary>
    static int GetLastWave(MapNodeDef node)
    {
        int level = GetGameMode(node).levelIds![0];
        return Game.LevelM.levelData[level].waveIDs[^1];
    }

    static GameModeDef GetGameMode(MapNodeDef node) => Game.Data.gameModes.gameModeData[node.subTypeID];
}
