/*
 * Builds two popups from one shared layout, so a change in InfoPopup affects both.
 * Tryout.ShowExampleTip fills either of them through the PopupInfo component on the root.
 */
namespace Tormalyn.Content;

/// <summary>Popups with an icon, a text and an OKAY button.</summary>
static class PopupInfoLayout
{
    public static Node Popup => InfoPopup("popupInfo", "popUp_frame", "ribbon", "Tip");
    public static Node PurchaseComplete =>
        InfoPopup("popupPurchaseComplete", "popUp_frame_epic", "ribbon_purple", "Thank you!");

    /// <summary>
    /// The text starts empty and the close button inactive, so a caller has to supply the contents
    /// through PopupInfo after opening.
    /// </summary>
    static Node InfoPopup(string name, string frame, string ribbon, string title) => new Popup(name)
    {
        With<PopupInfo>(),
        new Window("containerBG", size: (1200, 1160), title, frame: frame, ribbon: ribbon)
        {
            new Image("frameIcon", "panel_sunk", at: (0, 220), size: (440, 400)),
            new Icon("spriteIcon", "icon_quests", at: (0, 220), size: 320),
            new BodyText("labelDesc", "", at: (0, -155), size: 58, box: (1000, 290), align: Align.Center),
            new Button<ButtonOptionsOkay>("buttonOkay", "OKAY", at: (0, -430), size: (500, 150)),
        },
        new CloseButton(at: (560, 540), active: false),
    };
}
