namespace Engine;

/// <summary>The engine's clock. It advances by the same amount in every step, also while the game is paused.</summary>
public static class Time
{
    public const float StepLength = 1 / 60f;

    /// <summary>The speed of <see cref="Now"/>: 1 is normal. Only debugging tools change it.</summary>
    public static float Scale = 1;

    /// <summary>The length of the current frame in seconds.</summary>
    public static float DeltaTime { get; private set; }

    static TimeSpan? firstUptime;

    /// <summary>Game time in seconds since the game was started.</summary>
    public static double Now { get; private set; }

    /// <summary>
    /// Real time in seconds since the game was started. Unlike <see cref="Now"/>, it ignores <see cref="Scale"/>, and
    /// includes the time for which the window was minimized or the computer was asleep.
    /// </summary>
    public static double RealNow { get; private set; }

    public static long FrameCount { get; private set; }

    /// <summary>Begins the next frame. An interlude stops <see cref="Now"/>, but not <see cref="RealNow"/>.</summary>
    internal static void Advance(float seconds, bool isInterlude = false)
    {
        DeltaTime = seconds * Scale;
        if (!isInterlude) Now += DeltaTime;
        RealNow += seconds;

        // No frames run while the window is minimized or the computer is asleep. Add this time afterwards.
        if (Device.Uptime?.Invoke() is { } uptime)
        {
            firstUptime ??= uptime;
            RealNow = Math.Max(RealNow, (uptime - firstUptime.Value).TotalSeconds);
        }

        FrameCount++;
    }

    internal static void Reset()
    {
        Scale = 1;
        DeltaTime = 0;
        Now = 0;
        RealNow = 0;
        FrameCount = 0;
        firstUptime = null;
    }
}
