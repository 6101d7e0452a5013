namespace Tormalyn.Content;

/// A question. It lies over everything.
static class PopupConfirmationLayout
{
    public static Node Popup => new Popup("popupConfirmation", Depths.Questions)
    {
        With<PopupConfirmation>(),
        new Window("containerBG", size: (1240, 860), title: "CONFIRM")
        {
            new Line("labelDesc", "Are you sure?", at: (0, 90), size: 60, box: (1020, 440), align: Align.Center),
            new Button<ButtonClose>("buttonNo", "NO", at: (-270, -290), size: (470, 150), look: "buttonRed"),
            new Button<ButtonConfirm>("buttonYes", "YES", at: (270, -290), size: (470, 150)),
        },
    };
}
