using System.Globalization;
using System.Text.RegularExpressions;

namespace Tormalyn.Content;

/// <summary>
/// Parses the text of a daily dungeon. For example:
/// <code>
/// dungeon The Goblin Fair
/// Description of the dungeon. It can have several lines.
///
/// set The outer tents
/// rules NoPets, PainfulMagic
/// gold 1.2
/// foes 8-40
/// harder 1.5
/// stronger 4
/// longer 5
/// closer 1
///
/// level GoblinHills
/// Description of the level.
/// 25 every 4: Goblin 3, Snake | Bush
/// 30 every 5 by 1-2: Goblin
/// rest
/// find SilverChest
/// boss GoblinKing
/// </code>
/// A set is a group of levels with common rules and rewards. After its last level comes a rest area, where the player
/// can read the descriptions, rules and weather of the next set. The other lines mean:
/// <code>
/// gold, xp      Multiply the gold and the experience that the hero earns.
/// foes          The lowest and the highest level of enemies. Between them, enemies have the level of the hero.
/// level         The area of the level. To add weather, write "level IceCavern in Freeze".
/// 25 every 4:   A wave of 25 meters with an enemy every 4 meters. With "Goblin 3, Snake", goblins are 3 times as
///               frequent as snakes. Obstacles come after the "|". With "by 1-2", one or two enemies come at a time.
/// rest          A wave without enemies.
/// find          Places a chest, a pouch or a bag on the road.
/// boss          Ends the level with a boss. To set the boss's own levels, write "boss Wraith at 14-30".
/// end           Ends the level without a boss.
/// </code>
/// When the hero has completed all sets, the dungeon starts again, with these changes:
/// <code>
/// harder        Multiplies the rewards.
/// stronger      Raises the level of the enemies.
/// longer        Adds meters to each wave.
/// closer        Subtracts meters from the distance between enemies.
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
        CurrentSet.AddLevel(numWaves: 0);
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
