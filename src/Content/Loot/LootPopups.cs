namespace Tormalyn.Content;

/// What was found, and what there is for coming back.
static class LootPopups
{
    /// No chest holds more.
    const int mostRows = 6;

    const int rowHeight = 164;

    public static Node Chest => new Popup("popupLootOpen")
    {
        With<PopupLootOpen>(),
        new Window("Main", size: (1240, 1600), at: (0, -90))
        {
            new Icon("ChestOpen", "lootChest_Icon_0_0", at: (0, 830), size: 400),
            new Title("Title", "", at: (0, 575), size: 72, box: (1080, 90)),
            Each(Enumerable.Range(0, mostRows).Select(Reward)),
            new Button<ButtonClosePopup>("Okay", "OKAY", at: (0, -670), size: (500, 150), set: b => b.hasAutoBackout = true),
            new Button<ButtonOvi>("Collect", "COLLECT", at: (0, -670), size: (620, 150), look: "buttonFancy", active: false),
            new CloseButton(at: (580, 760), active: false),
        },
    };

    static Node Reward(int row) => new Row("row" + row, at: (0, 430 - row * (rowHeight + 10)), size: (1110, rowHeight), active: false)
    {
        new Tile("tile", "icon_coin", at: (-460, 0), size: 150),
        new Line("labelName", "", at: (-355, 30), size: 54, box: (870, 64), pivot: Pivot.Left),
        new Line("labelDesc", "", at: (-355, -36), size: 38, box: (870, 50), color: Shades.Brown, pivot: Pivot.Left),
    };

    static readonly string[] prizes = ["icon_coin", "itemIcon_1", "itemIcon_34", "itemIcon_4", "itemIcon_21"];

    public static Node DailyLogin => new Popup("popupDailyLogin")
    {
        With<PopupDailyLogin>(),
        new Window("containerBG", size: (1400, 1140), title: "WELCOME BACK!")
        {
            Each(prizes.Select((icon, day) => new Tile("button" + day, icon, at: (-520 + day * 260, 190), size: 230)
            {
                new Title("labelDay", $"Day {day + 1}", at: (0, 150), size: 44),
                new Line("labelName", DailyLoginManager.DailyRewardData[day].Name, at: (0, -160), size: 36, box: (240, 90), align: Align.Center),
            })),
            new Title("labelStreak", "", at: (0, -110), size: 60, box: (1200, 80)),
            new Counter("gold", "icon_coin", "labelGold", at: (0, -215), width: 360),
            new Line("labelNextStreak", "", at: (0, -310), size: 46, box: (1200, 60), align: Align.Center),
            new Button<ButtonClosePopup>("buttonClose", "OKAY", at: (0, -440), size: (500, 150), set: b => b.hasAutoBackout = true),
        },
    };
}
