/*
 * Looks up the labels, icon and buttons on creation, so SetValues can fill them only after that,
 * and lets the back key press the okay button.
 */
namespace Tormalyn;

/// <summary>A message with a title and an icon.</summary>
public sealed class PopupInfo : OviPopup
{
    public Label labelTitle, labelDesc;
    public Picture spriteIcon;
    public ButtonOptionsOkay buttonOkay;
    SceneObject? buttonClose;

    protected override void OnCreate()
    {
        base.OnCreate();
        var containerBG = GetChild("containerBG");
        labelTitle = containerBG.Get<Label>("labelTitle");
        labelDesc = containerBG.Get<Label>("labelDesc");
        spriteIcon = containerBG.Get<Picture>("spriteIcon");
        buttonOkay = containerBG.Get<ButtonOptionsOkay>("buttonOkay");
        buttonClose = Find("buttonClose");
    }

    public void SetValues(
        string _title, string _desc, string _iconName, Action? _callback = null, bool _showClose = false)
    {
        labelTitle.Text = _title;
        labelDesc.Text = _desc;
        spriteIcon.SpriteName = _iconName;
        // A null callback keeps the one set before, so a later call can change the texts without
        // losing it.
        callBack = _callback ?? callBack;
        buttonClose?.SetActive(_showClose);
    }

    protected override void OnFrame()
    {
        // While the okay button is hidden, the back key does nothing here.
        if (buttonOkay.Object.IsActive && Game.CanBackOutPopup(Object)) buttonOkay.OnClick();
    }
}
