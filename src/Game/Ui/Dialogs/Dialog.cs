namespace Tormalyn;

/// <summary>A dialog with a portrait and several pages of text, which appear letter by letter.</summary>
public sealed class Dialog : OviPopup
{
    public int curIndex;
    public string[] dialogText = [];
    public Label labelButton, labelDesc;
    public Picture spriteIcon;
    public ButtonDialogNext buttonNext;
    public Typewriter typeWriter;
    SceneObject buttonSpeedUp;

    /// <summary>
    /// Hides the "Next" button at first. Dialogs often open in the middle of a fight, while the player is still tapping
    /// to attack.
    /// </summary>
    readonly AccidentalTapGuard tapGuard = new(maxSeconds: 3);

    protected override void OnCreate()
    {
        base.OnCreate();
        var containerBG = GetChild("containerBG");
        labelDesc = containerBG.Get<Label>("labelDesc");
        typeWriter = labelDesc.Get<Typewriter>()!;
        buttonSpeedUp = labelDesc.Get<ButtonTypeWriterSpeedUp>("buttonSpeedUp").Object;
        spriteIcon = containerBG.Get<Picture>("spriteIcon");
        buttonNext = containerBG.Get<ButtonDialogNext>("buttonNext");
        labelButton = buttonNext.Get<Label>("label");
        buttonNext.SetPopup(this);
        buttonNext.Get<Widget>()!.Alpha = 0;
    }

    /// <summary>Sets the content of the dialog, and shows the first page.</summary>
    /// <param name="text">The text of each page.</param>
    /// <param name="iconName">The sprite of the portrait.</param>
    /// <param name="call">Runs after the dialog was closed.</param>
    public void SetContents(string[] text, string iconName, Action? call = null)
    {
        dialogText = text;
        callBack = call;
        spriteIcon.SpriteName = iconName;
        ShowPage(0);
    }

    /// <summary>Shows the next page, or closes the dialog after the last one.</summary>
    public void UpdateText()
    {
        ShowPage(curIndex + 1);
        if (curIndex >= dialogText.Length) this.ClosePopup();
    }

    void ShowPage(int page)
    {
        curIndex = page;
        PopupManager.IgnoreDoubleTap();
        buttonSpeedUp.SetActive(true);
        labelButton.Text = page < dialogText.Length - 1 ? "Next" : "Okay";
        if (page < dialogText.Length) labelDesc.Text = dialogText[page];
    }

    public void Show() { }

    protected override void OnFrame()
    {
        tapGuard.Advance(Time.DeltaTime);
        if (tapGuard.HasEnded) buttonNext.Get<Widget>()!.Alpha = 1;
        if (Game.CanBackOutOtherUIThing(Object)) UpdateText();
    }
}

public sealed class ButtonDialogNext : ButtonOvi
{
    Dialog popup;

    public void SetPopup(Dialog dialog) => popup = dialog;

    public override void OnClick()
    {
        base.OnClick();
        if (popup.Exists()) popup.UpdateText();
    }
}

/// <summary>Covers a text while it is being typed. A tap shows the whole text immediately.</summary>
public sealed class ButtonTypeWriterSpeedUp : ButtonOvi
{
    Typewriter typeWriter;

    protected override void OnCreate()
    {
        base.OnCreate();
        typeWriter = Object.GetAbove<Typewriter>()!;
    }

    public override void OnClick()
    {
        base.OnClick();
        typeWriter.Finish();
        Object.SetActive(false);
    }
}
