/*
 * Builds the login popup: a row of five day frames with their prizes, and below it the streak with
 * a progress bar between two gold bonuses. The array of icons sets the number of days, and its
 * index runs through DayFrame and Prize as the day, counted from zero. Frames and prizes are
 * separate sets of nodes that meet only because their positions are worked out to match.
 */
namespace Tormalyn.Content;

/// <summary>The popup with the login prizes for five days.</summary>
static class PopupDailyLoginLayout
{
    /// <summary>
    /// The frames are 250 wide, so 18 stays free between two days.
    /// </summary>
    const int cellWidth = 268;

    static readonly string[] prizeIcons =
        ["icon_shop_gold01", "itemIcon_1", "itemIcon_34", "itemIcon_4", "itemIcon_21"];

    public static Node Popup => new Popup("popupDailyLogin")
    {
        new Window("containerBG", size: (1440, 1240), title: "WELCOME!")
        {
            // The component sits on the window containerBG and not on the root of the popup, so it
            // has to be looked up there.
            With<PopupDailyLogin>(),
            Each(prizeIcons.Select(DayFrame)),
            new Box("parentItems", at: (-2 * cellWidth, 240)) { Each(prizeIcons.Select(Prize)) },
            new Box("parentStreak", at: (0, -180))
            {
                new Title("labelStreak", "", at: (0, 60), size: 66, box: (1200, 84)),
                new ProgressBar("spriteProgress", "gold", at: (0, -50), size: (820, 84), fillName: "spriteFill"),
                GoldBonus("spriteGoldLeft", "Bonus_Gold_Icon", "labelGoldLeft", x: -530),
                GoldBonus("spriteGoldRight", "Bonus_Gold_Icon", "labelGoldRight", x: 530),
                new BodyText("labelNextStreak", "", at: (0, -142), size: 50, box: (1200, 64)),
            },
            new Button<ButtonClosePopup>("buttonClose", "OKAY", at: (0, -470), size: (520, 150),
                setUp: b => b.hasAutoBackout = true),
            new Image("spriteFlash", "white", size: (1348, 1150), depth: 3, alpha: 0),
        },
    };

    /// <summary>
    /// Day 2 is the middle one, so days 0 to 4 stand at x = -536, -268, 0, 268 and 536.
    /// DailyRewardData needs an entry for each of these days, or building the popup fails.
    /// </summary>
    static Node DayFrame(string icon, int day) =>
        new Image("plate" + day, "frame_gear", at: ((day - 2) * cellWidth, 240), size: (250, 250))
        {
            new BodyText("labelDay", $"Day {day + 1}", at: (0, 165), size: 48),
            new BodyText("labelName", DailyLoginManager.DailyRewardData[day].Name, at: (0, -178), size: 38,
                box: (250, 92), align: Align.Center),
        };

    /// <summary>
    /// The position counts from parentItems, which starts at -536: day 4 gives -536 + 1072 = 536,
    /// right on its frame. Change both formulas together.
    /// </summary>
    static Node Prize(string icon, int day) => new Icon("item" + day, icon, at: (day * cellWidth, 0), size: 180)
    {
        With<TouchArea>(),
        With<ButtonDailyReward>(),
        new Icon("state", "dailyLogin_checkmark", at: (62, -62), size: 100, depth: 1, active: false),
    };

    static Node GoldBonus(string name, string icon, string label, int x) =>
        new Icon(name, icon, at: (x, -50), size: 130)
        {
            new Title(label, "", at: (0, -100), size: 54, color: UiColors.Gold),
        };
}
