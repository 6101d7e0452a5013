namespace Tormalyn;

/// A way out of a popup.
public abstract class PopupCloseButton : ButtonOvi
{
    /// The back key presses it too.
    public bool hasAutoBackout;

    protected override void OnFrame()
    {
        base.OnFrame();
        if (hasAutoBackout && Game.CanBackOutPopup(Object)) OnClick();
    }

    public override void OnClick()
    {
        BulgeCallback = Close;
        base.OnClick();
    }

    protected abstract void Close();
}

/// Closes its popup, or does what it was told instead.
public sealed class ButtonClosePopup : PopupCloseButton
{
    public Action? secondaryAction;

    protected override void Close()
    {
        if (secondaryAction is not null) secondaryAction();
        else this.ClosePopup();
    }
}

public sealed class ButtonShowPopup : ButtonOvi
{
    public E.PopupList popup;
    public bool useParentInitialTransform = true;

    public override void OnClick()
    {
        BulgeCallback = () => Game.PopupM.SetActivePopup(popup, useParentInitialPos: useParentInitialTransform);
        base.OnClick();
    }
}

/// Goes to another panel.
public sealed class ButtonBack : ButtonOvi
{
    public UIManager.Panels panel;

    public override void OnClick()
    {
        BulgeCallback = () => Game.UI.ShowPanel(panel);
        base.OnClick();
    }
}

/// Does what its template says.
public sealed class ButtonOkay : ButtonOvi;

public sealed class ButtonLink : ButtonOvi
{
    public string link = "";

    public override void OnClick()
    {
        base.OnClick();
        if (link != "") Device.OpenLink(link);
    }
}

/// The game's layouts use `ButtonLink`.
public sealed class ButtonOpenURL : ButtonOvi
{
    public string url = "";

    public override void OnClick()
    {
        base.OnClick();
        if (url != "") Device.OpenLink(url);
    }
}
