/*
 * Builds the credits popup from a small table. Each entry of credits becomes a row with the task
 * above the names, and the row's index sets its name and height in the window. A closing line and
 * an okay button follow at fixed positions.
 */
namespace Tormalyn.Content;

/// <summary>The popup with the credits.</summary>
static class PopupCreditsLayout
{
    /// <summary>
    /// Rows are 214 - 16 = 198 high, which leaves 16 units between them. Three rows sit at 240, 26
    /// and -188; a fourth would be at -402 and run into the thank-you line at -430.
    /// </summary>
    const int rowSpacing = 214;

    static readonly (string Task, string Names)[] credits =
    [
        ("Game, pictures and music", "The Tormalyn team"),
        ("Starring", "Vell, and every goblin who stood in his way"),
        ("Made with", ".NET, SDL, SkiaSharp and the typeface Inter"),
    ];

    public static Node Popup => new Popup("popupCredits")
    {
        With<OviPopup>(),
        new Window("containerBG", size: (1280, 1700), title: "CREDITS", ribbon: "ribbon_blue")
        {
            new Icon("logo", "logo", at: (0, 550), box: (1000, 360)),
            Each(credits.Select((row, i) => new Row("row" + i, at: (0, 240 - i * rowSpacing), size: (1120, rowSpacing - 16))
            {
                new BodyText("labelTask", row.Task, at: (0, 40), size: 42, color: UiColors.Brown),
                new BodyText("labelNames", row.Names, at: (0, -26), size: 56, box: (1040, 72)),
            })),
            new Title("labelThanks", "Thank you for playing!", at: (0, -430), size: 72, color: UiColors.Gold),
            new Button<ButtonClosePopup>("buttonOkay", "OKAY", at: (0, -660), setUp: b => b.hasAutoBackout = true),
        },
    };
}
