/*
 * Builds the birthday window: a greeting, a row of gifts that Gift makes from the indices 0 to 2,
 * and a button below them.
 */
namespace Tormalyn.Content;

/// <summary>The popup that is shown on the game's birthday, with three gifts.</summary>
static class PopupBirthdayLayout
{
    const int frameSize = 360;

    public static Node Popup => new Popup("popupBirthday")
    {
        With<PopupBirthday>(),
        new Window("Main", size: (1380, 1300), title: "HAPPY BIRTHDAY!")
        {
            new BodyText("Desc", "The road to Tormalyn is a year older!\nThese presents are for all of your heroes.", at: (0, 420),
                size: 62, box: (1200, 200), align: Align.Center),
            Each(Enumerable.Range(0, 3).Select(Gift)),
            new Button<ButtonOvi>("buttonOkay", "THANK YOU!", at: (0, -460), size: (700, 180),
                sprite: "buttonFancy", fontSize: 80, label: "labelOkay"),
        },
    };

    /// <summary>
    /// Indices 0, 1 and 2 give x = -410, 0 and 410, which leaves 50 between frames of 360. The same
    /// indices pick keyItemIcon_23, _24 and _25, so another gift needs an icon with the next number
    /// and room in the 1380 wide window.
    /// </summary>
    static Node Gift(int index) =>
        new Image("Item_" + index, "frame_gear_chosen", at: ((index - 1) * 410, 30), size: (frameSize, frameSize))
        {
            new Image("Shine", "fxRays", size: (frameSize - 40, frameSize - 40), color: UiColors.Gold)
            {
                Showcase.ContinuousRotation(),
            },
            new Icon("icon", $"keyItemIcon_{index + 23}", size: frameSize - 90),
        };
}
