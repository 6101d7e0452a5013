namespace Tormalyn.Content;

static partial class HUDLayout
{
    static Node[] Dungeon =>
    [
        new Counter("containerDailyDLev", "dungeonMap_0", "labelLevel", at: (500, 826), width: 280),

        // Lies beside the canvas but for its button, and pulls the banner in.
        new Box("containerMod", at: (1140, 700), size: (960, 190))
        {
            new RoundButton<ButtonDungeonMod>("buttonMod", "quest_Icon", at: (-440, 0), size: 116),
            new Image("containerContent", "notice", at: (70, 0), size: (860, 170), alpha: 0)
            {
                new Line("labelTitle", "This floor has its own rules!", at: (0, 30), size: 54, box: (760, 64), color: Shades.Gold),
                new Line("labelDesc", "Tap the sign to read them.", at: (0, -34), size: 42, box: (760, 52), color: Shades.Cream),
            },
        },

        new Box("containerDailyDHub")
        {
            new("firstEntryArrows")
            {
                Down(-381, 350),
                Down(489, 470),
            },
            HubButton("buttonSetDesc", "WAY AHEAD", -330, "buttonMainGame_purple", DailyDungeonHubButtons.ButtonType.DungeonSetDesc),
            HubButton("buttonNextLevel", "NEXT FLOOR", 330, "buttonMainGame", DailyDungeonHubButtons.ButtonType.NextLevel),
        },
    ];

    static Node HubButton(string name, string caption, float x, string look, DailyDungeonHubButtons.ButtonType type) =>
        new Button<DailyDungeonHubButtons>(name, caption, at: (x, -880), size: (560, 160), look: look, set: b => b.type = type);

    /// Points at what the hero sees for the first time.
    static Node Down(float x, float y) => new Icon("arrow", "guideArrow", at: (x, y), size: 130)
    {
        With<PositionTween>(t => (t.From, t.To, t.Duration, t.Style) = (new(x, y, 0), new(x, y - 30, 0), 0.35f, Style.PingPong)),
    };
}
