using System.Runtime.InteropServices;
using Tests.Desktop;

/// <summary>
/// Prepares the real game for the tests. .NET calls <see cref="Initialize"/> before the game's <c>Main</c> method,
/// because the tests set the environment variable DOTNET_STARTUP_HOOKS. This way, the game itself needs no code for the
/// tests.
/// </summary>
static class StartupHook
{
    const int hangupSignal = 1;
    const nint defaultHandler = 0;

    public static void Initialize()
    {
        // If the tests were started with nohup, the game would ignore this signal, but a test sends it.
        _ = SetSignalHandler(hangupSignal, defaultHandler);

        Device.Clock = () => Tests.TestBase.DayWithoutEvents;
        Device.TimeZone = TimeZoneInfo.Utc;
        GameObserver.AddToGame();
    }

    [DllImport("libc", EntryPoint = "signal")]
    static extern nint SetSignalHandler(int signal, nint handler);
}
