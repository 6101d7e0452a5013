namespace Tormalyn;

/// <summary>Erases the current hero after two confirmations.</summary>
public sealed class ButtonCharacterClearData : ButtonOvi
{
    public override void OnClick()
    {
        BulgeCallback = () => Confirm("Are you sure you want to permanently erase this character?", SecondPopup);
        base.OnClick();
    }

    /// <summary>Asks for the second confirmation.</summary>
    public void SecondPopup() => Confirm("You will lose everything, including gold. Are you sure??", ConfirmScript);

    static void Confirm(string question, Action onConfirmed) =>
        Game.PopupM.CreateConfirmation(["CONFIRM", question], callBackYes: onConfirmed);

    /// <summary>Erases the hero.</summary>
    public void ConfirmScript()
    {
        SaveDataManager.ClearPlayerData(PlayerManager.CurPlayerIndex);

        // These are saved separately for each hero slot, so they have to be cleared too.
        LevelManager.ClearHubSeenFlags();
        BundleManager.ClearBoughtServerBundle();

        Game.UI.ShowPanel(UIManager.Panels.MainMenu);
        this.ClosePopup();
    }
}

public sealed class ButtonContact : ButtonOvi
{
    public override void OnClick()
    {
        BulgeCallback = static () => WebPage.Open(GameDetails.GetZelkForums());
        base.OnClick();
    }
}

/// <summary>Quits the run. Hidden at the end of an area, in the tutorial and in mini-games.</summary>
public sealed class ButtonQuit : ButtonOvi
{
    protected override void OnStart() =>
        Object.SetActive(Game.PlayerM.isAlive && Game.UI.ShouldShowQuit && Game.UI.curPanel == UIManager.Panels.HUD);

    public override void OnClick()
    {
        if (Game.UI.curPanel != UIManager.Panels.HUD) return;

        BulgeCallback = () =>
            Game.PopupM.CreateConfirmation(["CONFIRM", "Are you sure you want to Quit?"], callBackYes: Callback);
        base.OnClick();
    }

    /// <summary>Ends the run without offering to revive the hero.</summary>
    public void Callback()
    {
        Game.PlayerM.quitLast = true;
        if (Game.PlayerM.isDying) Game.PlayerM.ForceGameOver();
        else Game.PlayerM.GameOver(showAd: false, reviveCheck: false);
        this.ClosePopup();
    }
}
