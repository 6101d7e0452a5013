namespace Engine;

/// Engine time: it runs in even steps, also while the game is paused.
public static class Time
{
    public const float StepLength = 1 / 60f;

    /// How fast time goes; only tools for looking at single frames change it.
    public static float Scale = 1;

    /// The length of this frame in seconds.
    public static float Frame { get; private set; }

    static TimeSpan? began;

    /// Seconds played since the start.
    public static double Now { get; private set; }

    /// Seconds since the start as they really went by:
    /// without `Scale`, and with the time that the window was minimised or the machine slept.
    public static double Real { get; private set; }

    public static long FrameCount { get; private set; }

    internal static void Advance(float seconds, bool isHeld = false)
    {
        Frame = seconds * Scale;
        if (!isHeld) Now += Frame;
        Real += seconds;
        if (Device.Uptime?.Invoke() is { } uptime) Real = Math.Max(Real, (uptime - (began ??= uptime)).TotalSeconds);
        FrameCount++;
    }

    internal static void Reset()
    {
        (Scale, Frame, Now, Real, FrameCount, began) = (1, 0, 0, 0, 0, null);
    }
}
