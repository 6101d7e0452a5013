using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Bench;

/// <summary>
/// Measures processor time of the current thread. On Linux, this leaves out the time in which other programs run.
/// </summary>
public static class ThreadTime
{
    /// <summary>CLOCK_THREAD_CPUTIME_ID, which measures the processor time of the current thread.</summary>
    const int threadClockId = 3;

    /// <summary>The C struct <c>timespec</c>.</summary>
    readonly record struct TimeSpec(long Seconds, long Nanoseconds);

    [DllImport("libc")]
    static extern int clock_gettime(int clock, out TimeSpec time);

    public static double CurrentMilliseconds
    {
        get
        {
            if (OperatingSystem.IsLinux() && clock_gettime(threadClockId, out var time) == 0)
                return time.Seconds * 1e3 + time.Nanoseconds / 1e6;
            return Stopwatch.GetTimestamp() * 1e3 / Stopwatch.Frequency;
        }
    }

    /// <summary>Runs an action, and returns how many milliseconds it has taken.</summary>
    public static double Measure(Action action)
    {
        double start = CurrentMilliseconds;
        action();
        return CurrentMilliseconds - start;
    }
}
