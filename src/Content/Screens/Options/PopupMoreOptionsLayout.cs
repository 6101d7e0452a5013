/*
 * Builds the popup with checkbox rows, an okay button and a footnote in two lines. The first two
 * rows have button components of their own, while the rest come from the options table and share
 * ButtonOptionToggles, which is told its option through setUp. CheckboxRow draws the row and puts
 * the component on it.
 */
namespace Tormalyn.Content;

/// <summary>The popup with checkboxes for the less common options.</summary>
static class PopupMoreOptionsLayout
{
    /// <summary>
    /// The order here is the order on screen. Rows are 190 apart, from 190 down to -380, continuing
    /// the two fixed rows at 570 and 380. A fifth entry would be at -570 and overlap the okay
    /// button.
    /// </summary>
    static readonly (E.MoreOptions Option, string Text)[] options =
    [
        (E.MoreOptions.ShowScreenFlash, "Screen flashes"),
        (E.MoreOptions.HideDamageNumbers, "Hide damage numbers"),
        (E.MoreOptions.HidePushNotifications, "No reminders"),
        (E.MoreOptions.ShowDebugInfo, "Show debug info"),
    ];

    public static Node Popup => new Popup("popupMoreOptions")
    {
        With<OviPopup>(),
        new Window("containerBG", size: (1280, 1700), title: "MORE OPTIONS", ribbon: "ribbon_blue")
        {
            new CheckboxRow<ButtonShowStory>("story", "Always show the story", at: (0, 570)),
            new CheckboxRow<ButtonTutorial>("tutorial", "Tutorial in the next run", at: (0, 380)),
            Each(options.Select((row, i) => new CheckboxRow<ButtonOptionToggles>("switch" + row.Option, row.Text,
                at: (0, 190 - i * 190), b => b.option = row.Option))),
            new Button<ButtonOptionsOkay>("buttonOkay", "OKAY", at: (0, -660), size: (500, 150), setUp: b => b.hasAutoBackout = true),
        },
        new Footnote("noteReminders")
        {
            new BodyText("labelWhen", "Reminders only come while the game is running", at: (0, 26),
                size: 40, box: Footnote.MaxTextSize, color: UiColors.Cream),
            new BodyText("labelNever", "in the background.", at: (0, -24),
                size: 40, box: Footnote.MaxTextSize, color: UiColors.Cream),
        },
    };

    /// <summary>A row with a text and a checkbox. Tapping the row anywhere toggles the checkbox.</summary>
    sealed class CheckboxRow<T> : Row where T : ButtonOvi, new()
    {
        public CheckboxRow(string name, string caption, (float X, float Y) at, Action<T>? setUp = null)
            : base(name, at, (1120, 140))
        {
            Add(new Image("checkbox", "checkbox", at: (460, 0), size: (100, 100)));
            Add(new Icon("spriteChecked", "checkbox_mark", at: (460, 8), size: 100));
            Add(new BodyText("label", caption, at: (-510, 0), size: 54, pivot: Pivot.Left));
            // The touch area and T sit on a child as large as the row, not on the checkbox image.
            // T is therefore a child of the row, next to the pictures of the checkbox and its
            // mark.
            Add(new Box("button", size: (1120, 140)) { With<TouchArea>(), With(setUp) });
        }
    }
}
