namespace Tormalyn;

/// A question with yes and no, or a notice with one button.
public sealed class PopupConfirmation : OviPopup
{
    public Widget containerBG;
    public Label labelTitle, labelDesc;
    public ButtonConfirm buttonConfirm;
    public ButtonClose buttonClose;
    public Picture spriteBG;
    public Action? confirmScript, noScript;

    /// The game ran when it was asked, so it goes on after a no.
    public bool resumesClock;

    protected override void OnCreate()
    {
        base.OnCreate();
        containerBG = Find("containerBG")!.Get<Widget>()!;
        labelTitle = containerBG.Find("labelTitle")!.Get<Label>()!;
        labelDesc = containerBG.Find("labelDesc")!.Get<Label>()!;
        spriteBG = containerBG.Find("spriteBG")!.Get<Picture>()!;
        buttonConfirm = containerBG.Find("buttonYes")!.Get<ButtonConfirm>()!;
        buttonClose = containerBG.Find("buttonNo")!.Get<ButtonClose>()!;
    }

    public void SetContents(object[] parms, Action? callBackYes = null, Action? callBackNo = null, string? spriteBgName = null)
    {
        labelTitle.Text = parms[0] as string ?? "";
        labelDesc.Text = parms[1] as string ?? "";
        (confirmScript, noScript) = (callBackYes, callBackNo);
        buttonConfirm.SetContents(this);
        buttonClose.SetContents(this);
        if (!string.IsNullOrEmpty(spriteBgName)) spriteBG.SpriteName = spriteBgName;
    }

    /// Makes a notice of it: the no is all that is left.
    public void ShowOnlyOkay()
    {
        buttonConfirm.Object.SetActive(false);
        ZelkUtils.SetLocalX(buttonClose.Transform, 0);
        buttonClose.Find("label")!.Get<Label>()!.Text = "OKAY";
        buttonClose.SetButtonSprite("buttonPlain");
        buttonClose.SetButtonColor(GameDetails.UIColors[(int)E.UIColors.Teal]);
    }

    protected override void OnFrame()
    {
        if (Game.CanBackOutOtherUIThing(Object)) buttonClose.OnClick();
    }

    protected override void OnDestroy() => PopupManager.activeOtherUI.Remove(Object);

    /// Lets the game go on that stood still for this question, unless something else is open.
    internal void Resume()
    {
        if (resumesClock && PopupManager.activePopup is null && PopupManager.activeOtherUI is [var last] && last == Object) Game.Clock.Resume();
    }
}

/// The yes of a question. It acts at once.
public sealed class ButtonConfirm : ButtonOvi
{
    PopupConfirmation? popup;

    public void SetContents(PopupConfirmation pop) => popup = pop;

    public override void OnClick()
    {
        base.OnClick();
        if (!popup.Exists()) return;
        popup.confirmScript?.Invoke();
        popup.Object.Destroy();
    }
}

/// The no of a question. Without one it closes the top popup.
public sealed class ButtonClose : ButtonOvi
{
    PopupConfirmation? popup;

    public void SetContents(PopupConfirmation pop) => popup = pop;

    public override void OnClick()
    {
        base.OnClick();
        if (popup is null)
        {
            Game.PopupM.RemoveActivePopup(false);
            return;
        }
        if (!popup.Exists()) return;
        popup.Resume();
        popup.noScript?.Invoke();
        popup.Object.Destroy();
    }
}
