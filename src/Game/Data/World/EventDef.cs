namespace Tormalyn;

/// <summary>
/// Something that the hero can find once during a run: a message, usually with a gift. It only appears if the hero
/// meets the requirements.
/// </summary>
public class EventDef(
    int id, int dialogId, string prefab, bool hasItemSprite, EventContents[] eventContents, int reqLevel = 0,
    E.GameModes reqGameMode = E.GameModes.Any, int reqLoops = 0, int[]? reqKeyItems = null, int[]? reqEvents = null)
{
    public int id = id, dialogId = dialogId;
    public string prefab = prefab;
    public bool hasItemSprite = hasItemSprite;
    public EventContents[] eventContents = eventContents;
    public E.GameModes reqGameMode = reqGameMode;

    /// <summary>The hero's level must be higher than this.</summary>
    public int reqLevel = reqLevel;
    public int[] reqKeyItems = reqKeyItems ?? [];
    public int reqLoops = reqLoops;
    public int[] reqEvents = reqEvents ?? [];
}

/// <summary>A gift that the hero finds.</summary>
public class EventContents(E.EventContents eventContent, int id, int quantity)
{
    public E.EventContents eventContent = eventContent;
    public int id = id, quantity = quantity;
}

/// <summary>The distance at which an event appears in a level.</summary>
public class EventTrigger(int eventId, int triggerDistance)
{
    public int eventId = eventId, triggerDistance = triggerDistance;
}

/// <summary>A message to the hero. Each text is one page.</summary>
public class DialogDef(int id, string[] text, string iconName)
{
    public int id = id;
    public string[] text = text;
    public string iconName = iconName;
}

/// <summary>
/// Short scenes that can happen beside the hero's path. The method that plays a scene is called like the value, with
/// "CR" at the end.
/// </summary>
public enum EnviroEventType
{
    None, SpawnItem, EnemySpawn, BirdsFlyingAbove, RabbitsFollowVell, BabyBatSpawning, OozeSpawnEvent, BugsFlyingAround,
    HeadsPoppingOutOfPuddles, FishJumpingOutOfWaterOverPath, KnightsComingAlive, GlobeFallRollToPlayerTapToDestroy,
    MiniBossGargoyle,
}
