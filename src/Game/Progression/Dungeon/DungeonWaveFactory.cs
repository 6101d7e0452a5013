namespace Tormalyn;

/// <summary>
/// What each kind of authored wave is when it is played. The last of its entries says of which kind it is.
/// </summary>
static class DungeonWaveFactory
{
    public const float growth = 0.25f, minRate = 2;

    static readonly Dictionary<E.Boss, string> bossIcons = new()
    {
        [E.Boss.GoblinKing] = "icon_bossOgre", [E.Boss.MoBat] = "icon_bossBat", [E.Boss.OozeQueen] = "icon_bossOoze",
        [E.Boss.SwampMonster] = "icon_bossSwamp", [E.Boss.DemonKnight] = "icon_bossKnight", [E.Boss.Lich] = "icon_bossLich",
        [E.Boss.Wraith] = "icon_bossWraith", [E.Boss.RockDragon] = "icon_boss_rockdragon", [E.Boss.GhostCaptain] = "icon_boss_captain",
    };

    public static string GetBossIcon(WaveEditor lastWave) =>
        lastWave.waveStats[^1] is { type: E.WaveType.Boss } boss ? bossIcons.GetValueOrDefault(boss.bossType, "") : "";

    public static WaveDef Create(WaveEditor authored, int index)
    {
        var entries = authored.waveStats;
        var wave = entries[^1] switch
        {
            { type: E.WaveType.Enemy } => Enemies(authored, ref entries),
            { type: E.WaveType.Boss, bossType: var boss } => Boss(boss),
            { type: E.WaveType.Misc, miscType: var find } => Misc(find),
            _ => End(),
        };
        wave.id = index;
        wave.spawnMinLevel = [.. entries.Select(entry => OneAtLeast(entry.minLevel))];
        wave.spawnMaxLevel = [.. entries.Select(entry => OneAtLeast(entry.maxLevel))];
        return wave;
    }

    static int OneAtLeast(int authored) => authored == 0 ? 1 : authored;

    static WaveDef Enemies(WaveEditor authored, ref List<WaveStatEditor> entries)
    {
        // How many come at once is told by the first two, so there have to be two.
        if (entries is [var only])
            entries = [only, new() { type = only.type, enemyType = only.enemyType, spawnChance =
                only.spawnChance, spawnCount = only.spawnCount }];
        var wave = Of(authored.distance, authored.spawnRate);
        wave.spawnIDS = [.. entries.Select(entry => (int)entry.enemyType)];
        wave.spawnChances = [.. entries.Select(entry => entry.spawnChance)];
        wave.spawnCounts = [.. entries.Select(entry => OneAtLeast(entry.spawnCount))];
        wave.staticIDS = [.. authored.staticStats.Select(entry => (int)entry.staticType)];
        wave.staticChances = [.. authored.staticStats.Select(entry => entry.spawnChance)];
        return wave;
    }

    static WaveDef Boss(E.Boss boss)
    {
        var wave = Of(20, 1);
        (wave.spawnIDS, wave.spawnChances, wave.spawnCounts, wave.isBossWaveDD) = ([(int)boss], [1], [1, 1], true);
        return wave;
    }

    static WaveDef End()
    {
        var wave = Of(20, 500);
        wave.isEndWaveDD = true;
        return wave;
    }

    static WaveDef Misc(E.Misc find)
    {
        var wave = Of(8, 100);
        switch (find)
        {
            case E.Misc.buffer:
                wave.isBufferWaveDD = true;
                return wave;
            case E.Misc.Levelend or E.Misc.None:
                return End();
            case E.Misc.ItemPouch:
                (wave.staticChances, wave.staticSpawnDetails) = ([1, 1], [4, 2, 1]);
                break;
            default:
                (wave.staticChances, wave.staticSpawnDetails) = ([2, 1], [1, 0, 1]);
                break;
        }
        (wave.spawnIDS, wave.staticIDS) = ([-1], [-1, (int)find]);
        return wave;
    }

    static WaveDef Of(float distance, float rate)
    {
        var wave = new WaveDef();
        wave.SetSpawnControl(distance, rate, growth, minRate);
        return wave;
    }
}
