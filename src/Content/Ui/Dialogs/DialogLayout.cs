namespace Tormalyn.Content;

/// <summary>
/// The popup for dialogs, with the text and portrait of the character who is speaking. Covers all other popups.
/// </summary>
static class DialogLayout
{
    public static Node Popup => new Popup("popupDialog", LayerDepths.Dialogs)
    {
        With<Dialog>(),
        new Window("containerBG", size: (1400, 640), at: (0, -520))
        {
            new Image("framePortrait", "frame_gear", at: (-430, 40), size: (380, 380)),
            new Icon("spriteIcon", "portrait_vell_determined", at: (-430, 50), size: 350),
            new BodyText("labelDesc", "...", at: (-200, 225), size: 58, box: (800, 340), pivot: Pivot.TopLeft,
                setUp: l => l.Object.Add<Typewriter>())
            {
                // Covers the screen above the "Next" button. A tap shows the whole text immediately.
                new Box("buttonSpeedUp", at: (200, 500), size: (1600, 1690))
                {
                    With<TouchArea>(), With<ButtonTypeWriterSpeedUp>(b => b.dontRunPopOnClick = true),
                },
            },
            new Button<ButtonDialogNext>("buttonNext", "Next", at: (400, -200), size: (400, 140)),
        },
    };
}
