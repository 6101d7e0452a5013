namespace Art;

enum EyeState { Awake, Hurt, Dizzy, Dead }

/// <summary>
/// One frame of a boss: its pose, the progress of the animation (0 to 1), the state of its eyes, and the progress of
/// its death (0 to 1). <paramref name="IsAboutToHit"/> is true one frame before a hit: then the boss's eyes flash, so
/// that the player can block in time.
/// </summary>
readonly record struct BossFrame(
    Pose Pose, float Time = 0, EyeState Eyes = EyeState.Awake, float DeathProgress = 0, bool IsAboutToHit = false);
