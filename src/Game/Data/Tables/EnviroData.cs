using static Tormalyn.EnviroEventType;

namespace Tormalyn;

/// <summary>
/// The environment of a level: its sections in the order in which they are repeated, and short scenes that can happen
/// between them.
/// </summary>
public class EnviroDef
{
    public int[] loopOrder = [];
    public EnviroEventDef? eventDef;

    /// <summary>The distances in meters at which one of the scenes is chosen at random.</summary>
    public int[] eventDistances = [];
}

/// <summary>
/// The scenes of an environment and how likely each of them is. The first entry means that no scene happens.
/// </summary>
public class EnviroEventDef(int[] eventSections, int[] eventWeight, EnviroEventType[] eventTypes)
{
    public int[] eventSections = eventSections, eventWeight = eventWeight;
    public EnviroEventType[] eventTypes = eventTypes;
}

public static class EnviroEventStrings
{
    /// <summary>
    /// Returns the text of the warning before a scene. A space shows no text, but plays the warning sound. With an
    /// empty string, there is no warning.
    /// </summary>
    public static string GetEventTypeString(EnviroEventType type)
    {
        bool hasWarning = type is BabyBatSpawning or OozeSpawnEvent or KnightsComingAlive
            or GlobeFallRollToPlayerTapToDestroy or MiniBossGargoyle;
        const string warningWithoutText = " ", noWarning = "";
        return hasWarning ? warningWithoutText : noWarning;
    }
}

/// <summary>The environments, indexed by <see cref="E.LevelEnviro"/>.</summary>
public sealed class EnviroData
{
    static readonly int[] loopWithSideRoads = [0, 1, 0, 2, 3, 4, 3, 4, 5];

    public readonly EnviroDef[] data =
    [
        /* Goblin Hills      */ CreateEnviro([0, 1], [20], (-1, 5, None), (0, 5, BirdsFlyingAbove)),
        /* Dark Forest       */ CreateEnviro([0, 1], [30], (-1, 5, None), (0, 5, BabyBatSpawning)),
        /* Gloom Caverns     */ CreateEnviro([0, 1], [60], (-1, 5, None), (0, 5, OozeSpawnEvent), (1, 5, BabyBatSpawning)),
        /* Deadly Marsh      */ CreateEnviro([0, 1], [10], (1, 1, None), (0, 0, BugsFlyingAround), (0, 0, HeadsPoppingOutOfPuddles), (0, 0, FishJumpingOutOfWaterOverPath)),
        /* Castle            */ CreateEnviro([0, 1], [10, 60], (1, 1, None), (0, 0, GlobeFallRollToPlayerTapToDestroy)),
        /* Dark Castle       */ CreateEnviro([0, 1]),
        /* Special area      */ CreateEnviro([]),
        /* Target range      */ CreateEnviro([]),
        /* Catacombs         */ CreateEnviro([0, 1]),
        /* Sunken Ruins      */ CreateEnviro([0, 1]),
        /* Lava Temple       */ CreateEnviro([0, 1]),
        /* Desert Ruins      */ CreateEnviro([0, 1]),
        /* Ice Cavern        */ CreateEnviro([0, 1, 2, 0, 2, 1, 2], [10, 100]),
        /* Cemetery          */ CreateEnviro(loopWithSideRoads),
        /* Mountain Pass     */ CreateEnviro(loopWithSideRoads),
        /* Highlands Bridge  */ CreateEnviro(loopWithSideRoads),
        /* Ghost Ship        */ CreateEnviro(loopWithSideRoads),
    ];

    static EnviroDef CreateEnviro(
        int[] loop, int[]? eventDistances = null, params (int Section, int Weight, EnviroEventType Type)[] events)
    {
        var environment = new EnviroDef { loopOrder = [.. loop], eventDistances = eventDistances ?? [] };
        if (events.Length > 0)
        {
            environment.eventDef = new(
                Array.ConvertAll(events, item => item.Section),
                Array.ConvertAll(events, item => item.Weight),
                Array.ConvertAll(events, item => item.Type));
        }
        return environment;
    }
}
