/*
 * Checks that a link button appears and opens its page if its environment variable holds a valid
 * address, and that it is left out otherwise. Each test sets one variable before it opens a screen
 * and taps a button. The constructor replaces the global Device.OpenBrowser, so that no browser
 * starts, and Dispose restores it.
 */
using Tests.Ui;
using Tormalyn;

namespace Tests.Online;

/// <summary>Tests the buttons that open web pages. Their addresses are environment variables.</summary>
public class LinkTests : ScreenTestBase
{
    const string validAddress = "https://example.com/?q=", invalidAddress = "file:///etc/passwd";

    /// <summary>
    /// Field initializers run before the constructor body, so this still holds the function that
    /// Dispose must put back.
    /// </summary>
    readonly Func<string, bool> previousOpenBrowser = Device.OpenBrowser;
    readonly List<string> openedAddresses = [];
    string? changedVariable;

    public LinkTests() => Device.OpenBrowser = address =>
    {
        openedAddresses.Add(address);
        return true;
    };

    public static TheoryData<string, string, string, string> Buttons => new()
    {
        { "TORMALYN_LINK_STORE", "panelMainMenu", "buttonRate", "buttonOptions" },
        { "TORMALYN_LINK_GAMES", "panelMainMenu", "buttonMoreGames", "buttonOptions" },
        { "TORMALYN_LINK_CONTACT", "popupOptions", "buttonContact", "buttonOkay" },
        { "TORMALYN_LINK_SHARE", "popupChallengeOver", "buttonTweet", "buttonLeaderboard" },
    };

    /// <param name="neighbor">A button that moves to fill the gap if the link button is missing.</param>
    [Theory, MemberData(nameof(Buttons))]
    public void Link_button_is_shown_only_if_its_address_is_valid(
        string variable, string screen, string button, string neighbor)
    {
        SetVariable(variable, invalidAddress);
        Open(screen);

        Assert.Null(World.Find(button));
        Assert.Contains(variable, Assert.Single(Errors));

        Errors.Clear();
        // The position without the link is stored, because the neighbor must be elsewhere once the
        // button is there.
        var positionWithoutLink = Finger.On(World.GetChild(neighbor));
        TestHelper.ClosePopups();

        SetVariable(variable, validAddress);
        Open(screen);

        Assert.NotEqual(positionWithoutLink, Finger.On(World.GetChild(neighbor)));

        Tap(button);
        // Just the start is compared, since the address ends in an open query to which the game
        // may add text.
        Assert.StartsWith(validAddress, Assert.Single(openedAddresses));
    }

    [Fact]
    public void Game_does_not_count_as_rated_if_the_browser_does_not_open()
    {
        SetVariable("TORMALYN_LINK_STORE", validAddress);
        Device.OpenBrowser = _ => false;
        Open("panelMainMenu");
        Tap("buttonRate");

        Assert.False(SaveDataManager.Settings.hasRated);
        Assert.Equal("Whoops!", PopupManager.activeOtherUI[^1].Get<PopupConfirmation>()!.labelTitle.Text);
    }

    void SetVariable(string name, string value)
    {
        // One name is remembered, so a test may change just one variable. Dispose removes that one
        // by setting it to null.
        changedVariable = name;
        Environment.SetEnvironmentVariable(name, value);
    }

    public override void Dispose()
    {
        Environment.SetEnvironmentVariable(changedVariable!, null);
        Device.OpenBrowser = previousOpenBrowser;
        base.Dispose();
        GC.SuppressFinalize(this);
    }
}
