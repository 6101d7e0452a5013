using System.Globalization;
using System.Text.RegularExpressions;

namespace Tormalyn.Content;

/// <summary>
/// Parses a daily dungeon from a text in this format:
/// <code>
/// dungeon The Goblin Fair
/// Description of the dungeon. It can have several lines.
///
/// set The outer tents                 A set of levels with common rules and rewards, and a resting place after the last level.
/// rules NoPets, PainfulMagic
/// gold 1.2                            Multiplies the gold that the hero earns. "xp" does the same for experience.
/// foes 8-40                           Enemies have the level of the hero, but at least 8 and at most 40.
///
///                                     When the hero has completed the dungeon, it starts again:
/// harder 1.5                          with 1.5 times the rewards,
/// stronger 4                          with enemies 4 levels higher,
/// longer 5                            with waves 5 meters longer,
/// closer 1                            and with enemies 1 meter closer to each other.
///
/// level GoblinHills                   With weather: "level IceCavern in Freeze".
/// Description of the level.           Shown at the resting place before the set, with the rules and the weather.
/// 25 every 4: Goblin 3, Snake | Bush  25 meters with an enemy every 4 meters. Goblins are 3 times as frequent as snakes.
///                                     After the "|" come obstacles.
/// 30 every 5 by 1-2: Goblin           One or two goblins at a time.
/// rest                                No enemies.
/// find SilverChest
/// boss GoblinKing                     Each level ends with "boss" or "end". "boss Wraith at 14-30" sets the boss's own levels.
/// </code>
/// </summary>
sealed partial class DungeonParser
{
    const string headingColor = "6A2C91", warningColor = "B3261E";

    readonly DailyDungeonEditorDef dungeon = new() { name = "" };
    int minEnemyLevel = 1;
    int maxEnemyLevel = 1;

    DailyDungeonEditorLevelSet CurrentSet =>
        dungeon.levelSets.LastOrDefault() ?? throw new FormatException("A set has to come first.");
    List<WaveEditor> CurrentLevel =>
        CurrentSet.waveStats.LastOrDefault() ?? throw new FormatException("A level has to come first.");

    public static DailyDungeonEditorDef Parse(string text)
    {
        var parser = new DungeonParser();
        int lineNumber = 0;
        foreach (string line in text.Split('\n').Select(line => line.Trim()))
        {
            lineNumber++;
            if (line == "") continue;
            try
            {
                parser.ParseLine(line);
            }
            catch (Exception exception) when (exception is FormatException or ArgumentException or OverflowException)
            {
                throw new FormatException($"line {lineNumber}, \"{line}\": {exception.Message}");
            }
        }
        return parser.Finish();
    }

    void ParseLine(string line)
    {
        var wave = WavePattern().Match(line);
        if (wave.Success)
        {
            AddWave(wave.Groups);
            return;
        }

        string[] parts = line.Split(' ', 2);
        string keyword = parts[0];
        string value = parts.Length > 1 ? parts[1].Trim() : "";
        switch (keyword)
        {
            case "dungeon":
                dungeon.name = value;
                break;
            case "set":
                string heading = $"[{headingColor}]{value}[-]";
                dungeon.levelSets.Add(new() { levelSetDescription = heading, levels = 0, waves = 0 });
                break;
            case var _ when dungeon.levelSets.Count == 0:
                // Any other text before the first set is part of the description of the dungeon.
                dungeon.description = $"{dungeon.description} {line}".Trim();
                break;
            case "rules":
                CurrentSet.gameModeRules = [.. value.Split(',').Select(ParseEnum<ModeRules>)];
                break;
            case "gold":
                CurrentSet.goldMultiple = ParseNumber(value);
                break;
            case "xp":
                CurrentSet.xpMultiple = ParseNumber(value);
                break;
            case "harder":
                CurrentSet.levelSetDifficultyModifier = ParseNumber(value);
                break;
            case "stronger":
                CurrentSet.enemyLevelModifier = (int)ParseNumber(value);
                break;
            case "longer":
                CurrentSet.distanceModifier = ParseNumber(value);
                break;
            case "closer":
                CurrentSet.spawnRateModifier = ParseNumber(value);
                break;
            case "foes":
                (minEnemyLevel, maxEnemyLevel) = ParseRange(value);
                break;
            case "level":
                AddLevel(value.Split(" in "));
                break;
            case "rest":
                AddMiscWave(E.Misc.buffer);
                break;
            case "find":
                AddMiscWave(ParseEnum<E.Misc>(value));
                break;
            case "boss":
                AddBoss(value.Split(" at "));
                break;
            case "end":
                AddMiscWave(E.Misc.Levelend);
                break;
            case var _ when char.IsUpper(line[0]):
                // A line that starts with a capital letter describes the level.
                CurrentSet.levelSetDescription += "\n\n" + line;
                break;
            default:
                throw new FormatException($"There is no keyword \"{keyword}\".");
        }
    }

    /// <param name="values">The area and optionally the weather.</param>
    void AddLevel(string[] values)
    {
        CurrentSet.AddLevel(0);
        CurrentSet.LevelEnviros[^1] = ParseEnum<E.LevelEnviro>(values[0]);
        if (values.Length > 1)
            CurrentSet.levelEnviroEffects[^1] = DungeonWeather.CreateSettings(ParseEnum<EnviroEffectType>(values[1]));
    }

    void AddWave(GroupCollection groups)
    {
        var (minCount, maxCount) = groups["count"].Success ? ParseRange(groups["count"].Value) : (1, 1);
        WaveStatEditor[] enemies = [.. ParseWeightedNames(groups["enemies"].Value).Select(entry => new WaveStatEditor
        {
            type = E.WaveType.Enemy,
            enemyType = ParseEnum<E.Enemies>(entry.Name),
            spawnChance = entry.Weight,
            spawnCount = minCount,
        })];

        // The game reads the range from the counts of the first two entries. The second count is exclusive.
        if (maxCount > minCount)
        {
            if (enemies.Length < 2) enemies = [enemies[0], Copy(enemies[0])];
            enemies[1].spawnCount = maxCount + 1;
        }

        var wave = AddToCurrentLevel(enemies);
        wave.distance = ParseNumber(groups["length"].Value);
        wave.spawnRate = ParseNumber(groups["gap"].Value);
        foreach (var (name, weight) in ParseWeightedNames(groups["obstacles"].Value))
        {
            wave.staticStats.Add(new()
            {
                type = E.WaveType.StaticEnemy,
                staticType = ParseEnum<E.StaticEnemies>(name),
                spawnChance = weight,
            });
        }
        if (wave.staticStats.Count == 0) wave.staticStats.Add(new() { type = E.WaveType.StaticEnemy, spawnChance = 1 });
    }

    static WaveStatEditor Copy(WaveStatEditor original) => new()
    {
        type = original.type,
        enemyType = original.enemyType,
        spawnChance = original.spawnChance,
        spawnCount = original.spawnCount,
    };

    /// <param name="values">
    /// The boss and optionally its levels. Without them, it has the levels of the other enemies.
    /// </param>
    void AddBoss(string[] values)
    {
        var boss = new WaveStatEditor { type = E.WaveType.Boss, bossType = ParseEnum<E.Boss>(values[0]) };
        AddToCurrentLevel(boss);
        if (values.Length > 1) (boss.minLevel, boss.maxLevel) = ParseRange(values[1]);
    }

    void AddMiscWave(E.Misc type) => AddToCurrentLevel(new WaveStatEditor { type = E.WaveType.Misc, miscType = type });

    WaveEditor AddToCurrentLevel(params WaveStatEditor[] entries)
    {
        foreach (var entry in entries)
        {
            entry.minLevel = minEnemyLevel;
            entry.maxLevel = maxEnemyLevel;
        }

        var wave = new WaveEditor
        {
            levelNumber = CurrentSet.waveStats.Count,
            waveStats = [.. entries],
            staticStats = [],
        };
        CurrentLevel.Add(wave);
        CurrentSet.wavesEnabled.Add(true);
        CurrentSet.waves = Math.Max(CurrentSet.waves, CurrentLevel.Count);
        return wave;
    }

    DailyDungeonEditorDef Finish()
    {
        if (dungeon.name == "" || dungeon.levelSets.Count == 0)
            throw new FormatException("It has no name or no levels.");

        foreach (var (index, set) in dungeon.levelSets.Index())
        {
            if (set.waveStats.Count == 0 || !set.waveStats.TrueForAll(HasEnd))
                throw new FormatException($"In set {index + 1} a level has no end.");
            set.levelSetDescription += DescribeConditions(set);
        }
        dungeon.numLevelSets = dungeon.levelSets.Count;
        dungeon.RefreshAllLevelNumbers();
        return dungeon;
    }

    /// <summary>
    /// Returns the names of all rules and types of weather in a set. The player sees them before the set starts, while
    /// they can still buy suitable items.
    /// </summary>
    static string DescribeConditions(DailyDungeonEditorLevelSet set)
    {
        var rules = set.gameModeRules.Select(rule => GameDetails.conditionsText[(int)rule]);
        var weathers = set.levelEnviroEffects.Where(weather => weather.useEnviroEffect)
            .Select(weather => DungeonWeather.GetName(weather.type));
        string conditions = string.Join(", ", rules.Concat(weathers).Distinct());
        return conditions == "" ? "" : $"\n\n[{warningColor}]{conditions}[-]";
    }

    static bool HasEnd(List<WaveEditor> level) =>
        level is [.., { waveStats: [.., { type: E.WaveType.Boss } or { miscType: E.Misc.Levelend }] }];

    /// <summary>
    /// Parses a list such as "Goblin 3, Snake". The numbers are weights: here, goblins are three times as frequent as
    /// snakes.
    /// </summary>
    static IEnumerable<(string Name, int Weight)> ParseWeightedNames(string list) =>
        from entry in list.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)
        let words = entry.Split(' ')
        select (words[0], words.Length > 1 ? (int)ParseNumber(words[1]) : 1);

    /// <summary>Parses a range such as "8-40", or a single number.</summary>
    static (int Min, int Max) ParseRange(string text)
    {
        string[] ends = text.Split('-');
        return ((int)ParseNumber(ends[0]), (int)ParseNumber(ends[^1]));
    }

    static float ParseNumber(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    static T ParseEnum<T>(string name) where T : struct, Enum
    {
        if (Enum.TryParse(name.Trim(), out T value) && Enum.IsDefined(value)) return value;
        throw new FormatException($"There is no {typeof(T).Name} {name.Trim()}.");
    }

    /// <summary>Matches a line such as "30 every 5 by 1-2: Goblin 3, Snake | Bush".</summary>
    [GeneratedRegex(@"^(?<length>[\d.]+) every (?<gap>[\d.]+)( by (?<count>[\d-]+))?: (?<enemies>[^|]+)(\| (?<obstacles>.+))?$")]
    private static partial Regex WavePattern();
}
