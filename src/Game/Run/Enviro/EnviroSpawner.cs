namespace Tormalyn;

/// <summary>A place in the scenery out of which somebody comes when it enters the view.</summary>
public sealed class EnviroSpawner : Component
{
    /// <summary>It holds an event's item in place of enemies; the event is the first id.</summary>
    public bool isEvent;
    public int[] enemyIDs = [-1], spawnChance = [1];

    /// <summary>-1 is without end.</summary>
    public int spawnTotal = -1;
    public int minLevelDistance;

    /// <summary>The hero's level must be above it.</summary>
    public int minPlayerLevel = -1;
    public E.GameModes gameMode = E.GameModes.Any;
    public bool spawned;
    public int spawnCount;

    protected override void OnEnter(Collider other)
    {
        if (Game.playerActive && other.Tag == "Spawner"
            && (gameMode == E.GameModes.Any || gameMode == Game.ActiveGameMode?.gameType) && !isEvent)
            Spawn();
    }

    bool IsReached => Game.CurPlayer.level > minPlayerLevel && Game.LevelM.levelDistance >= minLevelDistance;

    public void Spawn()
    {
        if (isEvent || spawnTotal != -1 && spawnCount >= spawnTotal || !IsReached) return;
        spawnCount++;
        Game.LevelM.SpawnStatic(enemyIDs, spawnChance, Transform.Position);
    }

    public void CreateEvent()
    {
        int id = enemyIDs[0];
        if (spawned || !IsReached || Game.PlayerM.HasEventTriggered(id)) return;
        spawned = true;
        if (Resources.FindTemplate("Prefabs/" + Game.Data.events.eventData[id].prefab) is not { } template) return;
        var item = World.Clone(template, Transform.Position, Quaternion.Identity, Transform);
        if (item.Get<EventItem>() is { } found) found.eventId = id;
    }
}
