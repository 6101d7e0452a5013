using Tests.Ui;

namespace Tests.Screens;

/// <summary>Base class for tests of links. Records the opened links instead of starting a browser.</summary>
public abstract class BrowserTestBase : ScreenTestBase
{
    protected readonly List<string> openedLinks = [];
    readonly Func<string, bool> originalOpenBrowser = Device.OpenBrowser;

    protected BrowserTestBase() => Device.OpenBrowser = link =>
    {
        openedLinks.Add(link);
        return true;
    };

    public override void Dispose()
    {
        Device.OpenBrowser = originalOpenBrowser;
        base.Dispose();
    }
}
