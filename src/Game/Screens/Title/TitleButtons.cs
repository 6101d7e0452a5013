namespace Tormalyn;

public sealed class ButtonOptions : ButtonOvi
{
    public override void OnClick()
    {
        BulgeCallback = static () => Game.PopupM.SetActivePopup(E.PopupList.Options);
        base.OnClick();
    }
}

public sealed class ButtonMainMenuLeaderboard : ButtonOvi
{
    public override void OnClick()
    {
        BulgeCallback = static () =>
        {
            // A result has this button too.
            string? ofRun = Game.UI.curPanel == UIManager.Panels.GameOver ? Game.ActiveGameMode?.GetLeaderboardID() : null;
            if (ZelkSOCIAL.IsLoggedIn()) ZelkSOCIAL.ShowLeaderboardUI(ofRun ?? Game.GetLeaderboardIdEndless());
            else Game.PopupM.ShowNotice("Whoops!", "Please check your connection and try again.");
            Analytics.ReportEvent("Main Menu - Leaderboard", "Did they press it?", true);
        };
        base.OnClick();
    }
}

/// <summary>Signs in and out.</summary>
public sealed class ButtonGooglePlay : ButtonOvi
{
    Label label;

    protected override void OnCreate()
    {
        base.OnCreate();
        label = Object.GetBelow<Label>(inactive: true)!;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        bool isIn = ZelkSOCIAL.IsLoggedIn();
        if (sprite is not null) sprite.Color = isIn ? new Color(1, 0, 0, 1) : new Color(0, 1, 0, 1);
        label.Text = isIn ? "SIGN OUT" : "GOOGLE PLAY";
        ZelkUtils.SetLocalX(label.Transform, isIn ? -38 : -55);
    }

    public override void OnClick()
    {
        BulgeCallback = static () =>
        {
            if (ZelkSOCIAL.IsLoggedIn())
                Game.PopupM.CreateConfirmation(["Google Play", "Are you sure you want to Log Out?"],
                    callBackYes: ZelkSOCIAL.LogOut, callBackNo: Game.Resume);
            else ZelkSOCIAL.LogIn(Game.HandleAuthentication);
        };
        base.OnClick();
    }
}

/// <summary>The first touch leads to the store. Who has been there is led to the makers.</summary>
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
            if (WebPage.Open(PageUrl) && !settings.hasRated)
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
