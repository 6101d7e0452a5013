using System.Runtime.InteropServices;

namespace Tormalyn.Desktop;

/// <summary>
/// Measures the time since the computer was started, including sleep. Unlike the system time, players can't change it.
/// </summary>
static class Uptime
{
    /// <summary>Contains a random id that Linux creates at each boot.</summary>
    const string bootIdFile = "/proc/sys/kernel/random/boot_id";

    /// <summary>CLOCK_BOOTTIME, which continues while the computer sleeps.</summary>
    const int linuxClockId = 7;

    /// <summary>CLOCK_MONOTONIC, which on macOS continues while the computer sleeps.</summary>
    const int macClockId = 6;

    public static void InitializeDevice()
    {
        Device.Uptime = GetUptime;

        // On systems without a boot id, each start of the game counts as a new boot.
        Device.BootId = File.Exists(bootIdFile) ? File.ReadAllText(bootIdFile).Trim() : Guid.NewGuid().ToString();
    }

    static TimeSpan GetUptime()
    {
        // From .NET 11 on, `Environment.TickCount64` leaves out sleep on Windows.
        if (OperatingSystem.IsWindows()) return TimeSpan.FromMilliseconds(GetTickCount64());

        int clockId = OperatingSystem.IsLinux() ? linuxClockId : macClockId;
        bool hasSucceeded = clock_gettime(clockId, out var time) == 0;
        if (!hasSucceeded) return TimeSpan.FromMilliseconds(Environment.TickCount64);
        return new TimeSpan(time.Seconds * TimeSpan.TicksPerSecond + time.Nanoseconds / TimeSpan.NanosecondsPerTick);
    }

    /// <summary>The C struct <c>timespec</c>.</summary>
    readonly record struct TimeSpec(nint Seconds, nint Nanoseconds);

    [DllImport("libc")]
    static extern int clock_gettime(int clock, out TimeSpec time);

    [DllImport("kernel32")]
    static extern long GetTickCount64();
}
