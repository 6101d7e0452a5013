namespace Tormalyn.Content;

/// <summary>The popup with the hero's statistics.</summary>
static class PopupStatsLayout
{
    const int fontSize = 65, lineCount = 17;

    /// <summary>The distance between the lines of a label, which is always 1.2 times the font size.</summary>
    const int lineHeight = fontSize * 6 / 5;

    public static Node Popup => new Popup("popupStats")
    {
        With<PopupStats>(),
        new Window("containerBG", (1280, 1800), "RECORDS", ribbon: "ribbon_blue"),
        new Box("containerStats", at: (0, 755))
        {
            // A stripe behind every second line.
            Each(Enumerable.Range(0, lineCount).Where(i => i % 2 == 0)
                .Select(i => new Image("stripe", "panel_sunk", at: (0, -(i + 0.5f) * lineHeight),
                    size: (1130, lineHeight + 4)))),
            new Text("labelStatsOverall", "", at: (-530, 0), size: fontSize, color: UiColors.DarkPurple,
                pivot: Pivot.TopLeft),
            new Text("labelStatsOverallValues", "", at: (530, 0), size: fontSize, color: UiColors.Blue,
                pivot: Pivot.TopRight),
        },
        new Button<ButtonOptionsOkay>("buttonOkay", "OKAY", at: (0, -735), size: (500, 140)),
        new CloseButton(at: (575, 880)),
    };
}
