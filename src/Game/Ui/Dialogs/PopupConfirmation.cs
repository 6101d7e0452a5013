namespace Tormalyn;

/// <summary>A question with yes and no, or a notice with one button.</summary>
public sealed class PopupConfirmation : OviPopup
{
    public Widget containerBG;
    public Label labelTitle, labelDesc;
    public ButtonConfirm buttonConfirm;
    public ButtonClose buttonClose;
    public Picture spriteBG;
    public Action? confirmScript, noScript;

    protected override void OnCreate()
    {
        base.OnCreate();
        containerBG = Get<Widget>("containerBG");
        labelTitle = containerBG.Get<Label>("labelTitle");
        labelDesc = containerBG.Get<Label>("labelDesc");
        spriteBG = containerBG.Get<Picture>("spriteBG");
        buttonConfirm = containerBG.Get<ButtonConfirm>("buttonYes");
        buttonClose = containerBG.Get<ButtonClose>("buttonNo");
    }

    public void SetContents(object[] parms, Action? callBackYes = null, Action? callBackNo = null, string? spriteBgName = null)
    {
        labelTitle.Text = parms[0] as string ?? "";
        labelDesc.Text = parms[1] as string ?? "";
        (confirmScript, noScript) = (callBackYes, callBackNo);
        if (!string.IsNullOrEmpty(spriteBgName)) spriteBG.SpriteName = spriteBgName;
    }

    /// <summary>Makes a notice of it: the no is all that is left.</summary>
    public void ShowOnlyOkay()
    {
        buttonConfirm.Object.SetActive(false);
        ZelkUtils.SetLocalX(buttonClose.Transform, 0);
        buttonClose.Get<Label>("label").Text = "OKAY";
        buttonClose.SetButtonSprite("buttonPlain");
        buttonClose.SetButtonColor(GameDetails.UIColors[(int)E.UIColors.Teal]);
    }

    /// <summary>It stands higher where its yes would come up under the finger that asked.</summary>
    protected override void OnStart()
    {
        const float higher = 320;
        base.OnStart();
        if (!buttonConfirm.Object.IsActive) return;
        var finger = Vector2.Abs(Touch.LocalPointer(buttonConfirm.Transform));
        var reach = buttonConfirm.sprite!.Size / 2 + new Vector2(PopupManager.doubleTapDistance);
        if (finger.X < reach.X && finger.Y < reach.Y) containerBG.Transform.LocalPosition += new Vector3(0, higher, 0);
    }

    protected override void OnFrame()
    {
        if (Game.CanBackOutOtherUIThing(Object)) buttonClose.OnClick();
    }

    /// <summary>What the answer leads to happens when the question has gone.</summary>
    public void Answer(bool isYes)
    {
        callBack = isYes ? confirmScript : noScript;
        this.ClosePopup();
    }
}

/// <summary>The yes of a question. It acts at once.</summary>
public sealed class ButtonConfirm : ButtonOvi
{
    protected override bool ActsImmediately => true;

    public override void OnClick()
    {
        BulgeCallback = () => Object.GetAbove<PopupConfirmation>()!.Answer(isYes: true);
        base.OnClick();
    }
}

/// <summary>Closes its popup at once. On a question that is the no.</summary>
public sealed class ButtonClose : PopupCloseButton
{
    protected override bool ActsImmediately => true;

    protected override void Close()
    {
        if (Object.GetAbove<PopupConfirmation>() is { } question) question.Answer(isYes: false);
        else this.ClosePopup();
    }
}
