using System.Runtime.InteropServices;

namespace Tormalyn.Desktop;

/// How long the machine has been up, which no setting of its clock changes.
static class Uptime
{
    const string bootFile = "/proc/sys/kernel/random/boot_id";

    /// The clocks that go on while the machine sleeps.
    const int linuxClock = 7, macClock = 6;

    public static void Connect()
    {
        Device.Uptime = Read;
        // Where boots can't be told apart, each start of the game counts as one.
        Device.Boot = File.Exists(bootFile) ? File.ReadAllText(bootFile).Trim() : Guid.NewGuid().ToString();
    }

    /// Windows is asked itself: from .NET 11 on, `TickCount64` stands still there while the machine sleeps.
    static TimeSpan Read() => OperatingSystem.IsWindows() ? TimeSpan.FromMilliseconds(GetTickCount64())
        : clock_gettime(OperatingSystem.IsLinux() ? linuxClock : macClock, out var time) == 0
        ? new(time.Seconds * TimeSpan.TicksPerSecond + time.Nanoseconds / TimeSpan.NanosecondsPerTick)
        : TimeSpan.FromMilliseconds(Environment.TickCount64);

    readonly record struct Reading(nint Seconds, nint Nanoseconds);

    [DllImport("libc")]
    static extern int clock_gettime(int clock, out Reading time);

    [DllImport("kernel32")]
    static extern long GetTickCount64();
}
