namespace Tormalyn;

/// <summary>A position in the background where enemies or an event item appear when it reaches the screen.</summary>
public sealed class EnviroSpawner : Component
{
    /// <summary>
    /// If true, spawns an <see cref="EventItem"/> instead of enemies. The first element of <see cref="enemyIDs"/> is
    /// then the id of the event.
    /// </summary>
    public bool isEvent;
    public int[] enemyIDs = [-1], spawnChance = [1];

    /// <summary>Maximum number of spawns, or -1 if there is no limit.</summary>
    public int spawnTotal = -1;

    /// <summary>Meters that the hero must have run in the level before the enemies or the event item appear.</summary>
    public int minLevelDistance;

    /// <summary>The enemies or the event item only appear if the hero's level is higher than this.</summary>
    public int minPlayerLevel = -1;
    public E.GameModes gameMode = E.GameModes.Any;
    public bool spawned;
    public int spawnCount;

    bool AreConditionsMet =>
        Game.CurPlayer.level > minPlayerLevel && Game.LevelM.levelDistance >= minLevelDistance;

    protected override void OnEnter(Collider other)
    {
        if (!Game.playerActive || other.Tag != "Spawner" || isEvent) return;
        bool isRightMode = gameMode == E.GameModes.Any || gameMode == Game.ActiveGameMode?.gameType;
        if (isRightMode) Spawn();
    }

    public void Spawn()
    {
        bool isLimitReached = spawnTotal != -1 && spawnCount >= spawnTotal;
        if (isEvent || isLimitReached || !AreConditionsMet) return;
        spawnCount++;
        Game.LevelM.SpawnStatic(enemyIDs, spawnChance, Transform.Position);
    }

    public void CreateEvent()
    {
        int id = enemyIDs[0];
        if (spawned || !AreConditionsMet || Game.PlayerM.HasEventTriggered(id)) return;
        spawned = true;
        string path = "Prefabs/" + Game.Data.events.eventData[id].prefab;
        if (Resources.FindTemplate(path) is not { } template) return;
        var item = World.Clone(template, Transform.Position, Quaternion.Identity, Transform);
        if (item.Get<EventItem>() is { } eventItem) eventItem.eventId = id;
    }
}
