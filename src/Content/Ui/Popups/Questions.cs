/*
 * Builds a yes-or-no confirmation and a dialog with a portrait, both as popups whose veil takes
 * the taps meant for the screen below.
 */
namespace Tormalyn.Content;

/// A question, and somebody who speaks. Both lie over everything.
static class Questions
{
    /// <summary>
    /// The text here is only what the label starts with; the two answers differ in their button
    /// type, ButtonClose for no and ButtonConfirm for yes.
    /// </summary>
    public static Node Confirmation => new Popup("popupConfirmation", Depths.Questions)
    {
        With<PopupConfirmation>(),
        new Window("containerBG", size: (1240, 860), title: "CONFIRM")
        {
            new Line("labelDesc", "Are you sure?", at: (0, 90), size: 60, box: (1020, 440), align: Align.Center),
            new Button<ButtonClose>("buttonNo", "NO", at: (-270, -290), size: (470, 150), look: "buttonRed"),
            new Button<ButtonConfirm>("buttonYes", "YES", at: (270, -290), size: (470, 150)),
        },
    };

    /// <summary>
    /// Without a title, Window adds neither ribbon nor "labelTitle".
    /// </summary>
    public static Node Dialog => new Popup("popupDialog", Depths.Questions)
    {
        With<Dialog>(),
        new Window("containerBG", size: (1400, 640), at: (0, -520))
        {
            new Image("framePortrait", "frame_gear", at: (-430, 40), size: (380, 380)),
            new Icon("spriteIcon", "portrait_vell_determined", at: (-430, 50), size: 350),
            new Line("labelDesc", "...", at: (-200, 225), size: 58, box: (800, 340), pivot: Pivot.TopLeft, set: l => l.Object.Add<Typewriter>())
            {
                // All of the screen above the key.
                new Box("buttonSpeedUp", at: (200, 500), size: (1600, 1690))
                {
                    // Adding up the offsets of window, label and box centres this area at (0,
                    // 205), so it reaches from y = -640 to 1050. The button's top is at -650, so
                    // moving any of these can make the two overlap.
                    With<TouchArea>(), With<ButtonTypeWriterSpeedUp>(b => b.dontRunPopOnClick = true),
                },
            },
            new Button<ButtonDialogNext>("buttonNext", "Next", at: (400, -200), size: (400, 140)),
        },
    };
}
