using System.Globalization;
using System.Text.RegularExpressions;

namespace Tormalyn.Content;

/// <summary>
/// Reads a dungeon from the text in which it is written:
///
///     dungeon The Goblin Fair
///     What is said of it, in as many lines as it takes.
///
///     set The outer tents                 its levels have common rules and pay, and a place to rest at their end
///     rules NoPets, PainfulMagic
///     gold 1.2                            times as much; <c>xp</c> likewise
///     foes 8-40                           they are as strong as the hero, within these levels
///     harder 1.5                          when the dungeon begins again: pay by so much,
///     stronger 4                          foes by so many levels, waves <c>longer</c> and <c>closer</c> by so many meters
///
///     level GoblinHills                   with weather: level IceCavern in Freeze
///     What is said of it.                 read at the place of rest before the set, with its rules and weather
///     25 every 4: Goblin 3, Snake | Bush  meters, meters between foes, who comes how often | what stands in the way
///     30 every 5 by 1-2: Goblin           one or two at a time
///     rest                                nobody
///     find SilverChest
///     boss GoblinKing                     each level ends with a boss or with <c>end</c>; <c>boss Wraith at 14-30</c> gives it levels of its own
/// </summary>
sealed partial class DungeonParser
{
    const string heading = "6A2C91", warning = "B3261E";

    readonly DailyDungeonEditorDef dungeon = new() { name = "" };
    int lowest = 1, highest = 1;

    DailyDungeonEditorLevelSet Set => dungeon.levelSets.LastOrDefault() ?? throw new FormatException("A set has to come first.");
    List<WaveEditor> Waves => Set.waveStats.LastOrDefault() ?? throw new FormatException("A level has to come first.");

    public static DailyDungeonEditorDef Parse(string text)
    {
        var reader = new DungeonParser();
        int number = 0;
        foreach (string line in text.Split('\n').Select(line => line.Trim()))
        {
            number++;
            if (line == "") continue;
            try { reader.Line(line); }
            catch (Exception fault) when (fault is FormatException or ArgumentException or OverflowException)
            {
                throw new FormatException($"line {number}, \"{line}\": {fault.Message}");
            }
        }
        return reader.Finish();
    }

    void Line(string line)
    {
        if (Stretch().Match(line) is { Success: true } wave)
        {
            AddWave(wave.Groups);
            return;
        }
        int blank = line.IndexOf(' ');
        var (word, rest) = blank < 0 ? (line, "") : (line[..blank], line[(blank + 1)..].Trim());
        switch (word)
        {
            case "dungeon": dungeon.name = rest; break;
            case "set": dungeon.levelSets.Add(new() { levelSetDescription = $"[{heading}]{rest}[-]", levels = 0, waves = 0 }); break;
            case var _ when dungeon.levelSets.Count == 0: dungeon.description = $"{dungeon.description} {line}".Trim(); break;
            case "rules": Set.gameModeRules = [.. rest.Split(',').Select(Named<ModeRules>)]; break;
            case "gold": Set.goldMultiple = Number(rest); break;
            case "xp": Set.xpMultiple = Number(rest); break;
            case "harder": Set.levelSetDifficultyModifier = Number(rest); break;
            case "stronger": Set.enemyLevelModifier = (int)Number(rest); break;
            case "longer": Set.distanceModifier = Number(rest); break;
            case "closer": Set.spawnRateModifier = Number(rest); break;
            case "foes": (lowest, highest) = Range(rest); break;
            case "level": AddLevel(rest.Split(" in ")); break;
            case "rest": AddMark(E.Misc.buffer); break;
            case "find": AddMark(Named<E.Misc>(rest)); break;
            case "boss": AddBoss(rest.Split(" at ")); break;
            case "end": AddMark(E.Misc.Levelend); break;
            case var _ when char.IsUpper(line[0]): Set.levelSetDescription += "\n\n" + line; break;
            default: throw new FormatException("Nobody knows what that means.");
        }
    }

    void AddLevel(string[] words)
    {
        Set.AddLevel(0);
        Set.LevelEnviros[^1] = Named<E.LevelEnviro>(words[0]);
        if (words.Length > 1) Set.levelEnviroEffects[^1] = DungeonWeather.CreateSettings(Named<EnviroEffectType>(words[1]));
    }

    void AddWave(GroupCollection parts)
    {
        var (least, most) = parts["many"].Success ? Range(parts["many"].Value) : (1, 1);
        WaveStatEditor[] foes = [.. Entries(parts["foes"].Value).Select(entry => new WaveStatEditor
        {
            type = E.WaveType.Enemy, enemyType = Named<E.Enemies>(entry.Name), spawnChance = entry.Chance, spawnCount = least,
        })];
        // The game takes the first two counts for the range; the upper end is never reached.
        if (most > least)
        {
            if (foes.Length < 2) foes = [foes[0], Copy(foes[0])];
            foes[1].spawnCount = most + 1;
        }
        var wave = Add(foes);
        wave.distance = Number(parts["length"].Value);
        wave.spawnRate = Number(parts["gap"].Value);
        foreach (var (name, chance) in Entries(parts["things"].Value))
            wave.staticStats.Add(new() { type = E.WaveType.StaticEnemy, staticType = Named<E.StaticEnemies>(name), spawnChance = chance });
        if (wave.staticStats.Count == 0) wave.staticStats.Add(new() { type = E.WaveType.StaticEnemy, spawnChance = 1 });
    }

    static WaveStatEditor Copy(WaveStatEditor of) =>
        new() { type = of.type, enemyType = of.enemyType, spawnChance = of.spawnChance, spawnCount = of.spawnCount };

    /// <summary>As strong as the other foes of the set, if nothing else is said.</summary>
    void AddBoss(string[] words)
    {
        var boss = new WaveStatEditor { type = E.WaveType.Boss, bossType = Named<E.Boss>(words[0]) };
        Add(boss);
        if (words.Length > 1) (boss.minLevel, boss.maxLevel) = Range(words[1]);
    }

    void AddMark(E.Misc mark) => Add(new WaveStatEditor { type = E.WaveType.Misc, miscType = mark });

    WaveEditor Add(params WaveStatEditor[] entries)
    {
        foreach (var entry in entries) (entry.minLevel, entry.maxLevel) = (lowest, highest);
        var wave = new WaveEditor { levelNumber = Set.waveStats.Count, waveStats = [.. entries], staticStats = [] };
        Waves.Add(wave);
        Set.wavesEnabled.Add(true);
        Set.waves = Math.Max(Set.waves, Waves.Count);
        return wave;
    }

    DailyDungeonEditorDef Finish()
    {
        if (dungeon.name == "" || dungeon.levelSets.Count == 0) throw new FormatException("It has no name or no levels.");
        foreach (var (index, set) in dungeon.levelSets.Index())
        {
            if (set.waveStats.Count == 0 || !set.waveStats.TrueForAll(EndsWell))
                throw new FormatException($"In set {index + 1} a level has no end.");
            set.levelSetDescription += Warning(set);
        }
        dungeon.numLevelSets = dungeon.levelSets.Count;
        dungeon.RefreshAllLevelNumbers();
        return dungeon;
    }

    /// <summary>What a hero would like to know while he can still shop for it.</summary>
    static string Warning(DailyDungeonEditorLevelSet set)
    {
        var rules = set.gameModeRules.Select(rule => GameDetails.conditionsText[(int)rule]);
        var weathers = set.levelEnviroEffects.Where(weather => weather.useEnviroEffect)
            .Select(weather => DungeonWeather.GetName(weather.type));
        return string.Join(", ", rules.Concat(weathers).Distinct()) is { Length: > 0 } all ? $"\n\n[{warning}]{all}[-]" : "";
    }

    static bool EndsWell(List<WaveEditor> waves) =>
        waves is [.., { waveStats: [.., { type: E.WaveType.Boss } or { miscType: E.Misc.Levelend }] }];

    /// <summary>"Goblin 3, Snake": three times as many goblins as snakes.</summary>
    static IEnumerable<(string Name, int Chance)> Entries(string list) =>
        list.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)
            .Select(entry => entry.Split(' ')).Select(words => (words[0], words.Length > 1 ? (int)Number(words[1]) : 1));

    static (int, int) Range(string text)
    {
        string[] ends = text.Split('-');
        return ((int)Number(ends[0]), (int)Number(ends[^1]));
    }

    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    static T Named<T>(string name) where T : struct, Enum =>
        Enum.TryParse(name.Trim(), out T value) && Enum.IsDefined(value)
            ? value
            : throw new FormatException($"There is no {typeof(T).Name} {name.Trim()}.");

    [GeneratedRegex(@"^(?<length>[\d.]+) every (?<gap>[\d.]+)( by (?<many>[\d-]+))?: (?<foes>[^|]+)(\| (?<things>.+))?$")]
    private static partial Regex Stretch();
}
