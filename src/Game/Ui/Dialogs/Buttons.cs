namespace Tormalyn;

/// <summary>The base class of buttons that close a popup.</summary>
public abstract class PopupCloseButton : ButtonOvi
{
    /// <summary>If true, the back key triggers this button too.</summary>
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

/// <summary>Closes the popup, or runs <see cref="secondaryAction"/> instead if there is one.</summary>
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

/// <summary>Opens another panel.</summary>
public sealed class ButtonBack : ButtonOvi
{
    public UIManager.Panels panel;

    public override void OnClick()
    {
        BulgeCallback = () => Game.UI.ShowPanel(panel);
        base.OnClick();
    }
}

/// <summary>A button that only runs the callbacks that its layout sets.</summary>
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

/// <summary>Opens a web page. Unused: layouts contain <see cref="ButtonLink"/> instead.</summary>
public sealed class ButtonOpenURL : ButtonOvi
{
    public string url = "";

    public override void OnClick()
    {
        base.OnClick();
        if (url != "") Device.OpenLink(url);
    }
}
