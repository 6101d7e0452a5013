namespace Art;

/// <summary>
/// One animation of a boss. <paramref name="Name"/> is the animator trigger that starts it, without "trig".
/// </summary>
sealed record BossAnimation(
    string Name, int Frames, Movement Movement, EyeState Eyes = EyeState.Awake, bool Loops = false,
    bool IsAttack = false)
{
    /// <summary>The frame at a time from 0 to 1.</summary>
    public BossFrame this[float time]
    {
        get
        {
            var pose = Movement[time];
            if (Name == "death")
            {
                var eyes = time < 0.5f ? EyeState.Hurt : EyeState.Dead;
                return new(pose, time, eyes, DeathProgress: time);
            }

            bool isFrameBeforeHit = Abs(time - 3 / 7f) < 0.01f;
            return new(pose, time, Eyes, IsAboutToHit: IsAttack && isFrameBeforeHit);
        }
    }
}
