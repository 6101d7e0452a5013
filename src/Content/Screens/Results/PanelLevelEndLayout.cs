namespace Tormalyn.Content;

/// <summary>Between two areas: how it went, and the way on.</summary>
static class PanelLevelEndLayout
{
    /// <summary>The six areas in two rows, the way going down between them like the road of a game board.</summary>
    const int disc = 320;
    static readonly Color unseen = Color.FromRgb(0xB89A72);

    static readonly (int X, int Y)[] places = [(-430, 130), (0, 130), (430, 130), (430, -280), (0, -280), (-430, -280)];

    public static Node Panel => new FullScreenPanel("panelLevelEnd")
    {
        With<PanelLevelEnd>(),
        new Image("spriteBG", "white", size: (1600, 2100), color: UiColors.Backdrop) { With<TouchArea>() },
        new Window("window", (1400, 1640), "AREA COMPLETE!", at: (0, 60)),
        new Box("containerStats", at: (0, 620))
        {
            new RunStatBox("containerTime", "icon_levelFlag", "labelTime", "Seconds", at: (-480, 0), width: 300),
            new RunStatBox("containerKills", "icon_skull", "labelKills", "Enemies", at: (-160, 0), width: 300),
            new RunStatBox("containerGold", "icon_coin", "labelGold", "Gold", at: (160, 0), width: 300),
            new RunStatBox("containerEpic", "icon_epicCoin", "labelEpic", "Dozu Voded", at: (160, 0), width: 300),
            new Title("labelRate", "", at: (480, 0), size: 190, alpha: 0),
        },
        new Box("containerProgress", at: (0, 40))
        {
            Each(Enumerable.Range(0, places.Length - 1).Select(Path)),
            Each(places.Select((at, i) =>
                new Image("shade" + i, "areaSprite_" + i, at: at, size: (disc, disc), set: p => p.Look = Look.Highlight(unseen, 0.85f)))),
            Each(places.Select((at, i) => new Image("spriteAreaComplete" + i, "areaSprite_" + i, at: at, size: (disc, disc)))),
            Each(places.Select((at, i) => new Icon("spriteAreaCheck" + i, "dailyLogin_checkmark", at: (at.X + 90, at.Y - 90), size: 170))),
            new Icon("spriteLichHead", "icon_bossLich", at: (0, -75), size: 330, active: false),
        },
        new Box("containerLoop", at: (0, -490), alpha: 0)
        {
            new Title("labelLoops", "", size: 84, color: UiColors.Gold),
        },
        new Title("labelTap", "TAP TO CONTINUE", at: (0, -640), size: 84, active: false)
        {
            With<ScaleTween>(t => (t.To, t.Duration, t.RepeatMode) = (new(1.06f), 0.5f, RepeatMode.PingPong)),
            new Icon("spriteLoopLeft", "loop1", at: (-470, 0), size: 120),
            new Icon("spriteLoopRight", "loop1", at: (470, 0), size: 120),
        },
    };

    static Node Path(int i)
    {
        var (from, to) = (places[i], places[i + 1]);
        return new Image("spritePath" + (i + 1), "bar_fill_plain", at: ((from.X + to.X) / 2f, (from.Y + to.Y) / 2f),
            size: (Math.Abs(from.X - to.X) + Math.Abs(from.Y - to.Y) - disc + 40, 42), angle: from.X == to.X ? 90 : 0);
    }
}
