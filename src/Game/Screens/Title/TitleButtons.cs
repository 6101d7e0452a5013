/*
 * Defines buttons that open the options, the leaderboard, the sign-in or a web page. Each OnClick
 * stores its action in BulgeCallback and then calls the base method, which plays the click
 * animation and runs the action afterwards if the button is still visible. The assignment has to
 * come first, because the base method checks for a callback and may run it at once. The actions
 * read the login state, settings and current panel when they run, not at the moment of the click.
 */
namespace Tormalyn;

public sealed class ButtonOptions : ButtonOvi
{
    public override void OnClick()
    {
        BulgeCallback = static () => Game.PopupM.SetActivePopup(E.PopupList.Options);
        base.OnClick();
    }
}

/// <summary>
/// Opens the leaderboard for endless runs. On the results screen, opens the leaderboard for the mode just played.
/// </summary>
public sealed class ButtonMainMenuLeaderboard : ButtonOvi
{
    public override void OnClick()
    {
        BulgeCallback = static () =>
        {
            bool isOnResultsScreen = Game.UI.curPanel == UIManager.Panels.GameOver;
            string? runLeaderboard = isOnResultsScreen ? Game.ActiveGameMode?.GetLeaderboardID() : null;
            // Falls back to the endless leaderboard in three cases: another panel is open, no game
            // mode is active, or the mode returns no ID.
            if (ZelkSOCIAL.IsLoggedIn()) ZelkSOCIAL.ShowLeaderboardUI(runLeaderboard ?? Game.GetLeaderboardIdEndless());
            else Game.PopupM.ShowNotice("Whoops!", "Please check your connection and try again.");
            Analytics.ReportEvent("Main Menu - Leaderboard", "Did they press it?", true);
        };
        base.OnClick();
    }
}

/// <summary>Signs the player in or out.</summary>
public sealed class ButtonGooglePlay : ButtonOvi
{
    Label label;

    protected override void OnCreate()
    {
        base.OnCreate();
        // The label must exist, since OnFrame writes to it without a null check, whereas the
        // sprite may be missing.
        label = Object.GetBelow<Label>(inactive: true)!;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        bool isLoggedIn = ZelkSOCIAL.IsLoggedIn();
        if (sprite is not null) sprite.Color = isLoggedIn ? Color.Red : Color.Green;
        label.Text = isLoggedIn ? "SIGN OUT" : "GOOGLE PLAY";
        // The longer text "GOOGLE PLAY" is placed 17 units further left than "SIGN OUT".
        ZelkUtils.SetLocalX(label.Transform, isLoggedIn ? -38 : -55);
    }

    public override void OnClick()
    {
        BulgeCallback = static () =>
        {
            if (!ZelkSOCIAL.IsLoggedIn())
            {
                ZelkSOCIAL.LogIn(Game.HandleAuthentication);
                return;
            }
            Game.PopupM.CreateConfirmation(["Google Play", "Are you sure you want to Log Out?"],
                callBackYes: ZelkSOCIAL.LogOut, callBackNo: Game.Resume);
        };
        base.OnClick();
    }
}

/// <summary>
/// Opens the store page so that the player can rate the game. After that, opens the developers' page instead.
/// </summary>
public sealed class ButtonMainMenuRate : ButtonOvi
{
    public static string PageUrl =>
        SaveDataManager.Settings.hasRated ? GameDetails.GetZelkBraskApps(fbPage: true) : GameDetails.GetAppStoreLink();

    protected override void OnCreate()
    {
        base.OnCreate();
        if (SaveDataManager.Settings is { hasRated: true }) Find("spriteFlag")?.SetActive(false);
    }

    public override void OnClick()
    {
        BulgeCallback = static () =>
        {
            var settings = SaveDataManager.Settings;
            bool hasOpened = WebPage.Open(PageUrl);
            // If the page fails to open, WebPage.Open has already shown a notice and hasRated
            // stays false, so the next click tries the store page again.
            if (hasOpened && !settings.hasRated)
            {
                settings.hasRated = true;
                SaveDataManager.SaveSettings();
                Game.UI.mainMenu.UpdateLinkButtons();
            }
            Analytics.ReportEvent("Main Menu - Rate Us", "Did they press it?", true);
        };
        base.OnClick();
    }
}

/// <summary>
/// UpdateLinkButtons in MainMenu hides this button if its address is empty.
/// </summary>
public sealed class ButtonMainMenuMoreGames : ButtonOvi
{
    public override void OnClick()
    {
        BulgeCallback = static () =>
        {
            WebPage.Open(GameDetails.GetZelkBraskApps(fbPage: false));
            Analytics.ReportEvent("Main Menu - More Games", "Did they press it?", true);
        };
        base.OnClick();
    }
}
