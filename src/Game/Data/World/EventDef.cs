namespace Tormalyn;

/// <summary>Something that lies on the road once, with words and gifts, if all that it asks for is met.</summary>
public class EventDef(
    int id, int dialogId, string prefab, bool hasItemSprite, EventContents[] eventContents, int reqLevel = 0,
    E.GameModes reqGameMode = E.GameModes.Any, int reqLoops = 0, int[]? reqKeyItems = null, int[]? reqEvents = null)
{
    public int id = id, dialogId = dialogId;
    public string prefab = prefab;
    public bool hasItemSprite = hasItemSprite;
    public EventContents[] eventContents = eventContents;
    public E.GameModes reqGameMode = reqGameMode;

    /// <summary>The hero's level must be above it.</summary>
    public int reqLevel = reqLevel;
    public int[] reqKeyItems = reqKeyItems ?? [];
    public int reqLoops = reqLoops;
    public int[] reqEvents = reqEvents ?? [];
}

public class EventContents(E.EventContents eventContent, int id, int quantity)
{
    public E.EventContents eventContent = eventContent;
    public int id = id, quantity = quantity;
}

public class EventTrigger(int eventId, int triggerDistance)
{
    public int eventId = eventId, triggerDistance = triggerDistance;
}

public class DialogDef(int id, string[] text, string iconName)
{
    public int id = id;
    public string[] text = text;
    public string iconName = iconName;
}

/// <summary>Small scenes that a piece of road can play. Each name + "CR" is the routine that does.</summary>
public enum EnviroEventType
{
    None, SpawnItem, EnemySpawn, BirdsFlyingAbove, RabbitsFollowVell, BabyBatSpawning, OozeSpawnEvent, BugsFlyingAround,
    HeadsPoppingOutOfPuddles, FishJumpingOutOfWaterOverPath, KnightsComingAlive, GlobeFallRollToPlayerTapToDestroy, MiniBossGargoyle,
}
