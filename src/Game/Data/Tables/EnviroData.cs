using static Tormalyn.EnviroEventType;

namespace Tormalyn;

/// <summary>
/// The scenery of one place: its loop sections in order, and the scenes that may be put between them.
/// </summary>
public class EnviroDef
{
    public int[] loopOrder = [];
    public EnviroEventDef? eventDef;
    /// <summary>Where on the road a scene may come, once each.</summary>
    public int[] eventDistances = [];
}

/// <summary>The scenes of one place by weight. The first choice is always that nothing happens.</summary>
public class EnviroEventDef(int[] eventSections, int[] eventWeight, EnviroEventType[] eventTypes)
{
    public int[] eventSections = eventSections, eventWeight = eventWeight;
    public EnviroEventType[] eventTypes = eventTypes;
}

public static class EnviroEventStrings
{
    /// <summary>The warning before a scene; a blank one still sounds.</summary>
    public static string GetEventTypeString(EnviroEventType type) =>
        type is BabyBatSpawning or OozeSpawnEvent or KnightsComingAlive or GlobeFallRollToPlayerTapToDestroy or MiniBossGargoyle ? " " : "";
}

public sealed class EnviroData
{
    static readonly int[] WithSideRoads = [0, 1, 0, 2, 3, 4, 3, 4, 5];

    public readonly EnviroDef[] data =
    [
        /* Goblin Hills      */ Place([0, 1], [20], (-1, 5, None), (0, 5, BirdsFlyingAbove)),
        /* Dark Forest       */ Place([0, 1], [30], (-1, 5, None), (0, 5, BabyBatSpawning)),
        /* Gloom Caverns     */ Place([0, 1], [60], (-1, 5, None), (0, 5, OozeSpawnEvent), (1, 5, BabyBatSpawning)),
        /* Deadly Marsh      */ Place([0, 1], [10], (1, 1, None), (0, 0, BugsFlyingAround), (0, 0, HeadsPoppingOutOfPuddles), (0, 0, FishJumpingOutOfWaterOverPath)),
        /* Castle            */ Place([0, 1], [10, 60], (1, 1, None), (0, 0, GlobeFallRollToPlayerTapToDestroy)),
        /* Dark Castle       */ Place([0, 1]),
        /* the special place */ Place([]),
        /* the target range  */ Place([]),
        /* Catacombs         */ Place([0, 1]),
        /* Sunken Ruins      */ Place([0, 1]),
        /* Lava Temple       */ Place([0, 1]),
        /* Desert Ruins      */ Place([0, 1]),
        /* Ice Cavern        */ Place([0, 1, 2, 0, 2, 1, 2], [10, 100]),
        /* Cemetery          */ Place(WithSideRoads),
        /* Mountain Pass     */ Place(WithSideRoads),
        /* Highlands Bridge  */ Place(WithSideRoads),
        /* Ghost Ship        */ Place(WithSideRoads),
    ];

    static EnviroDef Place(int[] loop, int[]? scenesAt = null, params (int Section, int Weight, EnviroEventType Type)[] scenes) => new()
    {
        loopOrder = [.. loop],
        eventDistances = scenesAt ?? [],
        eventDef = scenes.Length == 0
            ? null
            : new(Array.ConvertAll(scenes, s => s.Section), Array.ConvertAll(scenes, s => s.Weight), Array.ConvertAll(scenes, s => s.Type)),
    };
}
