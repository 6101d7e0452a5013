namespace Tormalyn;

/// <summary>Converts the authored waves of a daily dungeon to the waves that are played.</summary>
static class DungeonWaveFactory
{
    /// <summary>Values for <see cref="WaveDef.SetSpawnControl"/> that are the same in all waves.</summary>
    public const float growth = 0.25f, minRate = 2;

    static readonly Dictionary<E.Boss, string> bossIcons = new()
    {
        [E.Boss.GoblinKing] = "icon_bossOgre",
        [E.Boss.MoBat] = "icon_bossBat",
        [E.Boss.OozeQueen] = "icon_bossOoze",
        [E.Boss.SwampMonster] = "icon_bossSwamp",
        [E.Boss.DemonKnight] = "icon_bossKnight",
        [E.Boss.Lich] = "icon_bossLich",
        [E.Boss.Wraith] = "icon_bossWraith",
        [E.Boss.RockDragon] = "icon_boss_rockdragon",
        [E.Boss.GhostCaptain] = "icon_boss_captain",
    };

    /// <summary>Returns the icon of a level's boss, or "" if the level doesn't end with a boss.</summary>
    public static string GetBossIcon(WaveEditor lastWave)
    {
        var lastEntry = lastWave.waveStats[^1];
        return lastEntry.type == E.WaveType.Boss ? bossIcons.GetValueOrDefault(lastEntry.bossType, "") : "";
    }

    /// <summary>Creates a wave. Its type depends on the last entry of the authored wave.</summary>
    public static WaveDef Create(WaveEditor authored, int index)
    {
        var entries = authored.waveStats;
        var lastEntry = entries[^1];
        if (lastEntry.type == E.WaveType.Enemy && entries.Count == 1)
        {
            // The spawn counts of the first two entries are the minimum number of enemies that appear at the same time,
            // and the maximum plus 1, so there have to be two entries.
            entries = [lastEntry, CopySpawnValues(lastEntry)];
        }

        var wave = lastEntry.type switch
        {
            E.WaveType.Enemy => CreateEnemyWave(authored, entries),
            E.WaveType.Boss => CreateBossWave(lastEntry.bossType),
            E.WaveType.Misc => CreateObjectWave(lastEntry.miscType),
            _ => CreateEndWave(),
        };
        wave.id = index;
        wave.spawnMinLevel = [.. entries.Select(entry => ReplaceZeroWithOne(entry.minLevel))];
        wave.spawnMaxLevel = [.. entries.Select(entry => ReplaceZeroWithOne(entry.maxLevel))];
        return wave;
    }

    static WaveStatEditor CopySpawnValues(WaveStatEditor entry) => new()
    {
        type = entry.type,
        enemyType = entry.enemyType,
        spawnChance = entry.spawnChance,
        spawnCount = entry.spawnCount,
    };

    static WaveDef CreateEnemyWave(WaveEditor authored, List<WaveStatEditor> entries)
    {
        var wave = CreateWave(authored.distance, authored.spawnRate);
        wave.spawnIDS = [.. entries.Select(entry => (int)entry.enemyType)];
        wave.spawnChances = [.. entries.Select(entry => entry.spawnChance)];
        wave.spawnCounts = [.. entries.Select(entry => ReplaceZeroWithOne(entry.spawnCount))];
        wave.staticIDS = [.. authored.staticStats.Select(entry => (int)entry.staticType)];
        wave.staticChances = [.. authored.staticStats.Select(entry => entry.spawnChance)];
        return wave;
    }

    static WaveDef CreateBossWave(E.Boss boss)
    {
        var wave = CreateWave(distance: 20, metersBetweenSpawns: 1);
        wave.spawnIDS = [(int)boss];
        wave.spawnChances = [1];
        wave.spawnCounts = [1, 1];
        wave.isBossWaveDD = true;
        return wave;
    }

    static WaveDef CreateEndWave()
    {
        var wave = CreateWave(distance: 20, metersBetweenSpawns: 500);
        wave.isEndWaveDD = true;
        return wave;
    }

    /// <summary>Creates a wave without enemies. It has a chest or pouch, is empty, or ends the level.</summary>
    static WaveDef CreateObjectWave(E.Misc type)
    {
        if (type is E.Misc.Levelend or E.Misc.None) return CreateEndWave();

        var wave = CreateWave(distance: 8, metersBetweenSpawns: 100);
        if (type == E.Misc.buffer)
        {
            wave.isBufferWaveDD = true;
            return wave;
        }

        // The spawn details are the average distance between two objects, its random variation, and the maximum number
        // of objects.
        if (type == E.Misc.ItemPouch)
        {
            wave.staticChances = [1, 1];
            wave.staticSpawnDetails = [4, 2, 1];
        }
        else
        {
            wave.staticChances = [2, 1];
            wave.staticSpawnDetails = [1, 0, 1];
        }
        wave.spawnIDS = [-1];
        wave.staticIDS = [-1, (int)type];
        return wave;
    }

    static WaveDef CreateWave(float distance, float metersBetweenSpawns)
    {
        var wave = new WaveDef();
        wave.SetSpawnControl(distance, metersBetweenSpawns, growth, minRate);
        return wave;
    }

    static int ReplaceZeroWithOne(int value) => value == 0 ? 1 : value;
}
