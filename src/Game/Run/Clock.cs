namespace Tormalyn;

/// The game's time. A pause is a flag that holds the world of a run; the clock itself runs on.
public sealed class Clock
{
    /// How fast the game goes; only the cheat panel changes it.
    public float timeMultiplier = 1;

    /// Seconds since the clock was made, and the length of this frame.
    public float time, deltaTime;
    public readonly float timeSinceLevelLoad = (float)Time.Now;
    public float lastUpdateTime;

    /// Each side could have a time of its own.
    public float masterPlayerTime = 1, masterEnemyTime = 1, masterNeutralTime = 1;
    public bool isPaused;

    public void Tick()
    {
        deltaTime = Time.Frame * timeMultiplier;
        time += deltaTime;
        lastUpdateTime = (float)Time.Now;
    }

    public void Pause() => isPaused = true;
    public void Resume() => isPaused = false;
    public void TogglePause() => isPaused = !isPaused;

    public float PlayerMoveTime() => deltaTime * masterPlayerTime;
    public float EnemyMoveTime() => deltaTime * masterEnemyTime;
    public float NeutralMoveTime() => deltaTime * masterNeutralTime;
}
