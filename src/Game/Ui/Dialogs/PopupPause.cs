namespace Tormalyn;

/// <summary>Pauses the game until the player taps the screen.</summary>
public sealed class PopupPause : OviPopup
{
    protected override void OnStart()
    {
        base.OnStart();
        Game.Clock.PauseWhileExists(Object);
    }

    protected override void OnFrame()
    {
        if (PopupManager.IsTappedAnywhere(Object) || Game.CanBackOutPopup(Object)) this.ClosePopup();
    }
}

/// <summary>Pauses the run and opens the options.</summary>
public sealed class ButtonPause : ButtonOvi
{
    public override void OnClick()
    {
        base.OnClick();
        PopupManager.ShowPauseMenu();
    }
}

public sealed class ButtonPauseResume : ButtonOvi
{
    public override void OnClick()
    {
        base.OnClick();
        this.ClosePopup();
    }
}
