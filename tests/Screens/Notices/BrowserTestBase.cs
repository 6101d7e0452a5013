using Tests.Ui;

namespace Tests.Screens;

/// <summary>Links are noted, and no browser opens.</summary>
public abstract class BrowserTestBase : ScreenTestBase
{
    protected readonly List<string> openedLinks = [];
    readonly Func<string, bool> browser = Device.OpenBrowser;

    protected BrowserTestBase() => Device.OpenBrowser = link =>
    {
        openedLinks.Add(link);
        return true;
    };

    public override void Dispose()
    {
        Device.OpenBrowser = browser;
        base.Dispose();
    }
}
