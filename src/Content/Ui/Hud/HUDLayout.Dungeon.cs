namespace Tormalyn.Content;

static partial class HUDLayout
{
    static Node[] Dungeon =>
    [
        new Counter("containerDailyDLev", "dungeonMap_0", "labelLevel", at: (500, 826), width: 280),

        // Normally, only the button is visible, at the right edge of the screen. At the start of a floor, the whole
        // banner slides in for a moment.
        new Box("containerMod", at: (1140, 700), size: (960, 190))
        {
            new RoundButton<ButtonDungeonMod>("buttonMod", "quest_Icon", at: (-440, 0), size: 116),
            new Image("containerContent", "notice", at: (70, 0), size: (860, 170), alpha: 0)
            {
                new BodyText("labelTitle", "This floor has its own rules!", at: (0, 30), size: 54, box: (760, 64), color: UiColors.Gold),
                new BodyText("labelDesc", "Tap the \"!\" to read them.", at: (0, -34), size: 42, box: (760, 52), color: UiColors.Cream),
            },
        },

        new Box("containerDailyDHub")
        {
            new("firstEntryArrows")
            {
                DownArrow(-381, 350),
                DownArrow(489, 470),
            },
            HubButton("buttonSetDesc", "PREVIEW", -330, "buttonMainGame_purple", DailyDungeonHubButtons.ButtonType.DungeonSetDesc),
            HubButton("buttonNextLevel", "NEXT FLOOR", 330, "buttonMainGame", DailyDungeonHubButtons.ButtonType.NextLevel),
        },
    ];

    static Node HubButton(string name, string caption, float x, string sprite,
        DailyDungeonHubButtons.ButtonType type) =>
        new Button<DailyDungeonHubButtons>(
            name, caption, at: (x, -880), size: (560, 160), sprite: sprite, setUp: b => b.type = type);

    /// <summary>A bouncing arrow for the player's first visit to the rest area between two floors.</summary>
    static Node DownArrow(float x, float y) => new Icon("arrow", "guideArrow", at: (x, y), size: 130)
    {
        With<PositionTween>(t =>
        {
            t.From = new(x, y, 0);
            t.To = new(x, y - 30, 0);
            t.Duration = 0.35f;
            t.RepeatMode = RepeatMode.PingPong;
        }),
    };
}
