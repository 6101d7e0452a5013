namespace Tormalyn.Content;

/// <summary>The panel between two areas of a run, with the stats of the last area and a map.</summary>
static class PanelLevelEndLayout
{
    const int areaSize = 320, pathWidth = 42;

    /// <summary>The length of a path that is hidden under the sprite of each of its two areas.</summary>
    const int pathOverlap = 20;

    static readonly Color hiddenAreaColor = Color.FromRgb(0xB89A72);

    /// <summary>
    /// The positions of the six areas on the map. The path leads right through the upper row and back through the lower
    /// one.
    /// </summary>
    static readonly (int X, int Y)[] areaPositions =
    [
        (-430, 130), (0, 130), (430, 130), (430, -280), (0, -280), (-430, -280),
    ];

    public static Node Panel => new FullScreenPanel("panelLevelEnd")
    {
        With<PanelLevelEnd>(),
        new Image("spriteBG", "white", size: (1600, 2100), color: UiColors.Backdrop) { With<TouchArea>() },
        new Window("window", (1400, 1640), "AREA COMPLETE!", at: (0, 60)),
        new Box("containerStats", at: (0, 620))
        {
            new RunStatBox("containerTime", "itemIcon_10", "labelTime", "Seconds", at: (-480, 0), width: 300),
            new RunStatBox("containerKills", "icon_skull", "labelKills", "Enemies", at: (-160, 0), width: 300),
            new RunStatBox("containerGold", "icon_coin", "labelGold", "Gold", at: (160, 0), width: 300),
            new RunStatBox("containerEpic", "icon_epicCoin", "labelEpic", "Dozu Voded", at: (160, 0), width: 300),
            new Title("labelRate", "", at: (480, 0), size: 190, alpha: 0),
        },
        new Box("containerProgress", at: (0, 40))
        {
            Each(Enumerable.Range(0, areaPositions.Length - 1).Select(Path)),
            Each(areaPositions.Select((position, i) =>
                new Image("shade" + i, "areaSprite_" + i, at: position, size: (areaSize, areaSize),
                    setUp: p => p.Look = Look.Highlight(hiddenAreaColor, 0.85f)))),
            Each(areaPositions.Select((position, i) =>
                new Image("spriteAreaComplete" + i, "areaSprite_" + i, at: position, size: (areaSize, areaSize)))),
            Each(areaPositions.Select((position, i) =>
                new Icon("spriteAreaCheck" + i, "dailyLogin_checkmark", at: (position.X + 90, position.Y - 90), size: 170))),
            new Icon("spriteLichHead", "icon_bossLich", at: (0, -75), size: 330, active: false),
        },
        new Box("containerLoop", at: (0, -490), alpha: 0)
        {
            new Title("labelLoops", "", size: 84, color: UiColors.Gold),
        },
        new Title("labelTap", "TAP TO CONTINUE", at: (0, -640), size: 84, active: false)
        {
            With<ScaleTween>(t =>
            {
                t.To = new(1.06f);
                t.Duration = 0.5f;
                t.RepeatMode = RepeatMode.PingPong;
            }),
            new Icon("spriteLoopLeft", "loop1", at: (-470, 0), size: 120),
            new Icon("spriteLoopRight", "loop1", at: (470, 0), size: 120),
        },
    };

    /// <summary>The horizontal or vertical path from an area to the next one.</summary>
    static Node Path(int area)
    {
        var from = areaPositions[area];
        var to = areaPositions[area + 1];
        var middle = ((from.X + to.X) / 2f, (from.Y + to.Y) / 2f);
        bool isVertical = from.X == to.X;
        int distance = isVertical ? Math.Abs(from.Y - to.Y) : Math.Abs(from.X - to.X);
        int length = distance - areaSize + 2 * pathOverlap;
        return new Image("spritePath" + (area + 1), "bar_fill_plain", at: middle, size: (length, pathWidth),
            angle: isVertical ? 90 : 0);
    }
}
