/*
 * Lays out the daily login popup: a row of prize tiles, then the streak, the gold and a close
 * button. Both streak labels start empty.
 */
namespace Tormalyn.Content;

/// What was found, and what there is for coming back.
static class LootPopups
{
    /// <summary>
    /// The index is the day, so the order has to match DailyRewardData, which supplies the names
    /// and needs an entry for each icon. Five tiles span x from -520 to 520; a sixth at 780 would
    /// leave the window.
    /// </summary>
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
