using Tests.Desktop;

/// <summary>
/// Prepares the real game for the tests. .NET calls <see cref="Initialize"/> before the game's <c>Main</c> method,
/// because the tests set the environment variable DOTNET_STARTUP_HOOKS. This way, the game itself needs no code for the
/// tests.
/// </summary>
static class StartupHook
{
    public static void Initialize()
    {
        Device.Clock = () => Tests.TestBase.DayWithoutEvents;
        Device.TimeZone = TimeZoneInfo.Utc;
        GameObserver.AddToGame();
    }
}
