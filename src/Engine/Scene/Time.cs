namespace Engine;

/// The engine's clock. It advances by the same amount in every step, also while the game is paused.
public static class Time
{
    public const float StepLength = 1 / 60f;

    /// How fast `Now` runs, 1 being normal. Only debugging tools change it.
    public static float Scale = 1;

    /// The length of the current frame in seconds.
    public static float DeltaTime { get; private set; }

    static TimeSpan? firstUptime;

    /// Seconds of play since the start.
    public static double Now { get; private set; }

    /// Seconds of real time since the start: unlike `Now`, it ignores `Scale`,
    /// and includes the time for which the window was minimised or the machine slept.
    public static double RealNow { get; private set; }

    public static long FrameCount { get; private set; }

    /// Begins the next frame. An interlude stops `Now`, but not `RealNow`.
    internal static void Advance(float seconds, bool isInterlude = false)
    {
        DeltaTime = seconds * Scale;
        if (!isInterlude) Now += DeltaTime;
        RealNow += seconds;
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
