namespace Tormalyn.Content;

/// <summary>All that was ever counted.</summary>
static class PopupStatsLayout
{
    /// <summary>The lines of a label are six fifths of its letters apart.</summary>
    const int letters = 65, line = letters * 6 / 5, lines = 17;

    public static Node Popup => new Popup("popupStats")
    {
        With<PopupStats>(),
        new Window("containerBG", (1280, 1800), "RECORDS", ribbon: "ribbon_blue"),
        new Box("containerStats", at: (0, 755))
        {
            // Every other line lies on a stripe.
            Each(Enumerable.Range(0, lines).Where(i => i % 2 == 0)
                .Select(i => new Image("stripe", "panel_sunk", at: (0, -(i + 0.5f) * line), size: (1130, line + 4)))),
            new Text("labelStatsOverall", "", at: (-530, 0), size: letters, color: UiColors.DarkPurple, pivot: Pivot.TopLeft),
            new Text("labelStatsOverallValues", "", at: (530, 0), size: letters, color: UiColors.Blue, pivot: Pivot.TopRight),
        },
        new Button<ButtonOptionsOkay>("buttonOkay", "OKAY", at: (0, -735), size: (500, 140)),
        new CloseButton(at: (575, 880)),
    };
}
