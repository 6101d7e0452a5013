namespace Tormalyn;

/// <summary>The game's time. A pause is a flag that holds the world of a run; the clock itself runs on.</summary>
public sealed class Clock
{
    /// <summary>How fast the game goes; only the cheat panel changes it.</summary>
    public float timeMultiplier = 1;

    /// <summary>Seconds since the clock was made, and the length of this frame.</summary>
    public float time, deltaTime;
    public readonly float timeSinceLevelLoad = (float)Time.Now;
    public float lastUpdateTime;

    /// <summary>Each side could have a time of its own.</summary>
    public float masterPlayerTime = 1, masterEnemyTime = 1, masterNeutralTime = 1;

    /// <summary>How many things on the screen stop the game. It goes on when the last of them has gone.</summary>
    int holds;

    /// <summary>
    /// Setting it is for debugging and tests; it can't end the pause of something that is still there.
    /// </summary>
    public bool isPaused { get => field || holds > 0; set; }

    public void Tick()
    {
        deltaTime = Time.DeltaTime * timeMultiplier;
        time += deltaTime;
        lastUpdateTime = (float)Time.Now;
    }

    /// <summary>Stops the game for as long as the thing is there, however it goes.</summary>
    public void PauseWhileExists(SceneObject? sceneObject)
    {
        if (sceneObject.Exists()) sceneObject.GetOrAdd<Hold>();
    }

    public void Pause() => isPaused = true;
    public void Resume() => isPaused = false;
    public void TogglePause() => isPaused = !isPaused;

    public float PlayerMoveTime() => deltaTime * masterPlayerTime;
    public float EnemyMoveTime() => deltaTime * masterEnemyTime;
    public float NeutralMoveTime() => deltaTime * masterNeutralTime;

    sealed class Hold : Component
    {
        readonly Clock clock = Game.Clock;

        protected override void OnEnable() => clock.holds++;
        protected override void OnDisable() => clock.holds--;
    }
}
