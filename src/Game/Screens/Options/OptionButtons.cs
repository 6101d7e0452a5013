namespace Tormalyn;

/// <summary>Begins anew with this hero, after two questions.</summary>
public sealed class ButtonCharacterClearData : ButtonOvi
{
    public override void OnClick()
    {
        BulgeCallback = () => Ask("Are you sure you want to permanently erase this character?", SecondPopup);
        base.OnClick();
    }

    public void SecondPopup() => Ask("You will lose everything, including gold. Are you sure??", ConfirmScript);

    static void Ask(string question, Action yes) => Game.PopupM.CreateConfirmation(["CONFIRM", question], callBackYes: yes);

    public void ConfirmScript()
    {
        SaveDataManager.ClearPlayerData(PlayerManager.CurPlayerIndex);
        // These are remembered by the slot, outside of the hero.
        LevelManager.ClearHubSeenFlags();
        BundleManager.ClearTakenOffer();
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

/// <summary>
/// Gives up the run. While a level ends, in the lessons and in a mini-game there is nothing to give up.
/// </summary>
public sealed class ButtonQuit : ButtonOvi
{
    protected override void OnStart() =>
        Object.SetActive(Game.PlayerM.isAlive && Game.UI.ShouldShowQuit && Game.UI.curPanel == UIManager.Panels.HUD);

    public override void OnClick()
    {
        if (Game.UI.curPanel != UIManager.Panels.HUD) return;
        BulgeCallback = () => Game.PopupM.CreateConfirmation(["CONFIRM", "Are you sure you want to Quit?"], callBackYes: Callback);
        base.OnClick();
    }

    public void Callback()
    {
        Game.PlayerM.quitLast = true;
        if (Game.PlayerM.isDying) Game.PlayerM.ForceGameOver();
        else Game.PlayerM.GameOver(showAd: false, reviveCheck: false);
        this.ClosePopup();
    }
}
