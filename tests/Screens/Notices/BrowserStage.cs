/*
 * Replaces Device.Browser with a recorder for the length of a test; Dispose restores the one saved
 * before the constructor ran.
 */
using Tests.Ui;

namespace Tests.Screens;

/// Links are noted, and no browser opens.
public abstract class BrowserStage : ScreenStage
{
    protected readonly List<string> visited = [];
    readonly Func<string, bool> browser = Device.Browser;

    protected BrowserStage() => Device.Browser = link =>
    {
        visited.Add(link);
        return true;
    };

    public override void Dispose()
    {
        Device.Browser = browser;
        base.Dispose();
    }
}
