/*
 * Describes the popup as a node tree with one question and two buttons, where NO is a ButtonClose
 * and YES a ButtonConfirm.
 */
namespace Tormalyn.Content;

/// <summary>The popup for yes-or-no questions. Covers all other popups.</summary>
static class PopupConfirmationLayout
{
    /// <summary>
    /// The buttons are 540 apart and 470 wide, which leaves a gap of 70.
    /// </summary>
    public static Node Popup => new Popup("popupConfirmation", LayerDepths.Dialogs)
    {
        With<PopupConfirmation>(),
        new Window("containerBG", size: (1240, 860), title: "CONFIRM")
        {
            new BodyText("labelDesc", "Are you sure?", at: (0, 90), size: 60, box: (1020, 440), align: Align.Center),
            new Button<ButtonClose>("buttonNo", "NO", at: (-270, -290), size: (470, 150), sprite: "buttonRed"),
            new Button<ButtonConfirm>("buttonYes", "YES", at: (270, -290), size: (470, 150)),
        },
    };
}
