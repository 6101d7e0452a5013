using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Bench;

/// <summary>
/// How long this thread has worked, in milliseconds. Where the system can tell, what else the machine does meanwhile is
/// left out.
/// </summary>
public static class ThreadTime
{
    const int ofThread = 3;

    struct Moment
    {
        public long Seconds, Nanoseconds;
    }

    [DllImport("libc")]
    static extern int clock_gettime(int clock, out Moment now);

    public static double CurrentMilliseconds => OperatingSystem.IsLinux() && clock_gettime(ofThread, out var now) == 0
        ? now.Seconds * 1e3 + now.Nanoseconds / 1e6
        : Stopwatch.GetTimestamp() * 1e3 / Stopwatch.Frequency;

    public static double Measure(Action action)
    {
        double start = CurrentMilliseconds;
        action();
        return CurrentMilliseconds - start;
    }
}
