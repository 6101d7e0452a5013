using Tests.Ui;
using Tormalyn;

namespace Tests.Online;

public class LinkTests : ScreenTestBase
{
    const string page = "https://example.com/?q=";

    readonly Func<string, bool> browser = Device.OpenBrowser;
    readonly List<string> opened = [];
    string? setting;

    public LinkTests() => Device.OpenBrowser = address =>
    {
        opened.Add(address);
        return true;
    };

    public static TheoryData<string, string, string, string> Buttons => new()
    {
        { "TORMALYN_LINK_STORE", "panelMainMenu", "buttonRate", "buttonOptions" },
        { "TORMALYN_LINK_GAMES", "panelMainMenu", "buttonMoreGames", "buttonOptions" },
        { "TORMALYN_LINK_CONTACT", "popupOptions", "buttonContact", "buttonOkay" },
        { "TORMALYN_LINK_SHARE", "popupChallengeOver", "buttonTweet", "buttonLeaderboard" },
    };

    [Theory, MemberData(nameof(Buttons))]
    public void A_button_is_there_when_its_address_is(string name, string screen, string button, string neighbour)
    {
        Environment.SetEnvironmentVariable(setting = name, "file:///etc/passwd");
        Open(screen);
        Assert.Null(World.Find(button));
        Assert.Contains(name, Assert.Single(Errors));
        Errors.Clear();
        var closed = Finger.On(World.GetChild(neighbour));
        TestHelper.ClosePopups();

        Environment.SetEnvironmentVariable(name, page);
        Open(screen);
        Assert.NotEqual(closed, Finger.On(World.GetChild(neighbour)));
        Tap(button);
        Assert.StartsWith(page, Assert.Single(opened));
    }

    [Fact]
    public void Who_was_led_nowhere_has_not_rated()
    {
        Environment.SetEnvironmentVariable(setting = "TORMALYN_LINK_STORE", page);
        Device.OpenBrowser = _ => false;
        Open("panelMainMenu");
        Tap("buttonRate");
        Assert.False(SaveDataManager.Settings.hasRated);
        Assert.Equal("Whoops!", PopupManager.activeOtherUI[^1].Get<PopupConfirmation>()!.labelTitle.Text);
    }

    public override void Dispose()
    {
        Environment.SetEnvironmentVariable(setting!, null);
        Device.OpenBrowser = browser;
        base.Dispose();
        GC.SuppressFinalize(this);
    }
}
