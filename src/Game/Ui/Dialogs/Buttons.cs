namespace Tormalyn;

/// <summary>A way out of a popup.</summary>
public abstract class PopupCloseButton : ButtonOvi
{
    /// <summary>The back key presses it too.</summary>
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

/// <summary>Closes its popup, or does what it was told instead.</summary>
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

/// <summary>Goes to another panel.</summary>
public sealed class ButtonBack : ButtonOvi
{
    public UIManager.Panels panel;

    public override void OnClick()
    {
        BulgeCallback = () => Game.UI.ShowPanel(panel);
        base.OnClick();
    }
}

/// <summary>Does what its template says.</summary>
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

/// <summary>The game's layouts use <see cref="ButtonLink"/>.</summary>
public sealed class ButtonOpenURL : ButtonOvi
{
    public string url = "";

    public override void OnClick()
    {
        base.OnClick();
        if (url != "") Device.OpenLink(url);
    }
}
