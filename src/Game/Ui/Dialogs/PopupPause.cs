namespace Tormalyn;

/// The game stands still until the next touch.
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

/// Stops the run and opens the options.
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
