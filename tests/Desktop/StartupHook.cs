using Tests.Desktop;

/// <summary>
/// .NET calls this before the game's <c>MainTone</c> when it is named in DOTNET_STARTUP_HOOKS, so the game needs no
/// door for tests.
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
