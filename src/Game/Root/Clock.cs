namespace Tormalyn;

/// <summary>
/// The clock of the game. A pause stops the run, but not the clock, since menus and popups still need the time.
/// </summary>
public sealed class Clock
{
    /// <summary>The speed of the game: 1 is normal. Only the cheat panel changes it.</summary>
    public float timeMultiplier = 1;

    /// <summary>Seconds since the clock was created.</summary>
    public float time;

    /// <summary>The duration of the current frame in seconds.</summary>
    public float deltaTime;
    public readonly float timeSinceLevelLoad = (float)Time.Now;
    public float lastUpdateTime;

    /// <summary>The speeds of the hero, the enemies and neutral objects. They are always 1.</summary>
    public float masterPlayerTime = 1, masterEnemyTime = 1, masterNeutralTime = 1;

    /// <summary>The number of objects that pause the game. The game continues when there are none left.</summary>
    int pausingObjectCount;

    /// <summary>
    /// True if the game is paused. Only tests and debug tools set this property. Setting it to false has no effect
    /// while an object pauses the game.
    /// </summary>
    public bool isPaused { get => field || pausingObjectCount > 0; set; }

    public void Tick()
    {
        deltaTime = Time.DeltaTime * timeMultiplier;
        time += deltaTime;
        lastUpdateTime = (float)Time.Now;
    }

    /// <summary>Pauses the game until an object, such as a popup, is destroyed or deactivated.</summary>
    public void PauseWhileExists(SceneObject? sceneObject)
    {
        if (sceneObject.Exists()) sceneObject.GetOrAdd<PausingObject>();
    }

    public void Pause() => isPaused = true;
    public void Resume() => isPaused = false;
    public void TogglePause() => isPaused = !isPaused;

    public float PlayerMoveTime() => deltaTime * masterPlayerTime;
    public float EnemyMoveTime() => deltaTime * masterEnemyTime;
    public float NeutralMoveTime() => deltaTime * masterNeutralTime;

    /// <summary>Pauses the game while its object is active.</summary>
    sealed class PausingObject : Component
    {
        readonly Clock clock = Game.Clock;

        protected override void OnEnable() => clock.pausingObjectCount++;
        protected override void OnDisable() => clock.pausingObjectCount--;
    }
}
