namespace Tormalyn;

/// The game stands still until the next touch.
public sealed class PopupPause : OviPopup
{
    protected override void OnStart()
    {
        base.OnStart();
        Game.Clock.Pause();
    }

    protected override void OnFrame()
    {
        if (!Input.PointerPressed) return;
        Game.Clock.Resume();
        Game.PopupM.RemoveActivePopup(false);
    }
}

/// Stops the run and opens the options.
public sealed class ButtonPause : ButtonOvi
{
    public override void OnClick()
    {
        base.OnClick();
        Game.Clock.Pause();
        Game.PopupM.SetActivePopup(E.PopupList.Options);
    }
}

public sealed class ButtonPauseResume : ButtonOvi
{
    public override void OnClick()
    {
        base.OnClick();
        Game.Clock.Resume();
    }
}
