using Tests.Desktop;

/// .NET calls this before the game's `Main` when it is named in DOTNET_STARTUP_HOOKS, so the game needs no door for tests.
static class StartupHook
{
    public static void Initialize()
    {
        Device.Clock = () => Tests.TestBase.DayWithoutEvents;
        Device.TimeZone = TimeZoneInfo.Utc;
        GameObserver.AddToGame();
    }
}
