namespace Tormalyn.Content;

/// A boss at once, without the long road to him: `--screen boss20`.
public static class BossTrial
{
    /// Those of the dungeons have no stage of their own and borrow one. Heroes come to them at about this level.
    static readonly (E.Boss Boss, E.Boss Home, int Level)[] homes =
    [
        (E.Boss.GoblinKing,   E.Boss.GoblinKing,    5),
        (E.Boss.MoBat,        E.Boss.MoBat,        12),
        (E.Boss.OozeQueen,    E.Boss.OozeQueen,    20),
        (E.Boss.SwampMonster, E.Boss.SwampMonster, 30),
        (E.Boss.DemonKnight,  E.Boss.DemonKnight,  50),
        (E.Boss.Lich,         E.Boss.Lich,         68),
        (E.Boss.Wraith,       E.Boss.Lich,         60),
        (E.Boss.RockDragon,   E.Boss.GoblinKing,   25),
        (E.Boss.GhostCaptain, E.Boss.SwampMonster, 30),
    ];

    /// In the table of waves the bosses of the six areas stand in a row.
    const int firstBossWave = 1;

    public static int LevelFor(E.Boss boss) => Array.Find(homes, row => row.Boss == boss).Level;

    /// Starts the stage a few steps before its end.
    public static void Begin(E.Boss boss)
    {
        var (road, hero) = (Game.LevelM, Game.CurPlayer);
        (hero.sawTutorial, hero.level) = (true, Math.Max(hero.level, LevelFor(boss)));
        var home = Array.Find(homes, row => row.Boss == boss).Home;
        int lastWave = firstBossWave + Array.FindIndex(homes, row => row.Boss == home);
        var node = Array.Find(Game.Data.mapNodeData.mapData, node => node.isBossBattle && road.levelData[ModeOf(node).levelIds![0]].waveIDs[^1] == lastWave)!;
        Game.StartGame(ModeOf(node), node);
        var wave = road.waveData[lastWave];
        wave.spawnIDS = [(int)boss];
        if (home != boss) (wave.spawnMinLevel, wave.spawnMaxLevel, wave.enemyLevelOffset) = ([1], [GameDetails.maxLevel], 0);
        road.curLevelDistance = road.curLevelDef!.totalDistance - 20;
        road.shouldSpawn = false;
    }

    static GameModeDef ModeOf(MapNodeDef node) => Game.Data.gameModes.gameModeData[node.subTypeID];
}
