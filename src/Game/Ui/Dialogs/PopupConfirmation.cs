namespace Tormalyn;

/// <summary>A question with the buttons YES and NO, or a message with an OKAY button.</summary>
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

    public void SetContents(
        object[] parms, Action? callBackYes = null, Action? callBackNo = null, string? spriteBgName = null)
    {
        labelTitle.Text = parms[0] as string ?? "";
        labelDesc.Text = parms[1] as string ?? "";
        confirmScript = callBackYes;
        noScript = callBackNo;
        if (!string.IsNullOrEmpty(spriteBgName)) spriteBG.SpriteName = spriteBgName;
    }

    /// <summary>Turns the question into a message: hides the YES button and renames the NO button to OKAY.</summary>
    public void ShowOnlyOkay()
    {
        buttonConfirm.Object.SetActive(false);
        ZelkUtils.SetLocalX(buttonClose.Transform, 0);
        buttonClose.Get<Label>("label").Text = "OKAY";
        buttonClose.SetButtonSprite("buttonPlain");
        buttonClose.SetButtonColor(GameDetails.UIColors[(int)E.UIColors.Teal]);
    }

    /// <summary>
    /// Moves the window up if the YES button would appear under the player's finger, so that a second tap doesn't
    /// confirm the question by accident.
    /// </summary>
    protected override void OnStart()
    {
        const float offsetY = 320;

        base.OnStart();
        if (!buttonConfirm.Object.IsActive) return;

        var distance = Vector2.Abs(Touch.LocalPointer(buttonConfirm.Transform));
        var safeDistance = buttonConfirm.sprite!.Size / 2 + new Vector2(PopupManager.doubleTapDistance);
        bool isUnderFinger = distance.X < safeDistance.X && distance.Y < safeDistance.Y;
        if (isUnderFinger) containerBG.Transform.LocalPosition += new Vector3(0, offsetY, 0);
    }

    protected override void OnFrame()
    {
        if (Game.CanBackOutOtherUIThing(Object)) buttonClose.OnClick();
    }

    /// <summary>Closes the question. The callback for the answer runs after that.</summary>
    public void Answer(bool isYes)
    {
        callBack = isYes ? confirmScript : noScript;
        this.ClosePopup();
    }
}

/// <summary>The YES button of a question. Acts immediately, without a click animation.</summary>
public sealed class ButtonConfirm : ButtonOvi
{
    protected override bool ActsImmediately => true;

    public override void OnClick()
    {
        BulgeCallback = () => Object.GetAbove<PopupConfirmation>()!.Answer(isYes: true);
        base.OnClick();
    }
}

/// <summary>
/// Closes the popup immediately, without a click animation. If the popup is a question, this counts as "no".
/// </summary>
public sealed class ButtonClose : PopupCloseButton
{
    protected override bool ActsImmediately => true;

    protected override void Close()
    {
        if (Object.GetAbove<PopupConfirmation>() is { } question) question.Answer(isYes: false);
        else this.ClosePopup();
    }
}
