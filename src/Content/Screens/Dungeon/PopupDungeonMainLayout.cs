/*
 * Lays out the entrance popup from top to bottom: the dungeon's description and rules, the target
 * distance, the progress bar with its prize, the rank and the way in. PopupDungeonMain sits on the
 * root, and the rule rows come from RuleList.Create. Texts that depend on the player start empty.
 */
namespace Tormalyn.Content;

/// <summary>The entrance to the daily dungeon, with its rules and prizes.</summary>
static class PopupDungeonMainLayout
{
    /// <summary>
    /// Kept as constants because the close button is placed from them: 1420 / 2 - 20 = 690 and 1760
    /// / 2 - 20 = 860, just inside the window's top right corner.
    /// </summary>
    const int width = 1420, height = 1760;

    /// <summary>
    /// Free and paid entry take the same place at -630, and only buttonPlay starts active. Showing
    /// parentRefresh means hiding buttonPlay as well.
    /// </summary>
    public static Node Popup => new Popup("popupDungeonMain")
    {
        With<PopupDungeonMain>(),
        new Window("containerBG", size: (width, height), title: "DAILY DUNGEON", at: (0, -30), ribbon: "ribbon_purple")
        {
            new Box("parentDesc")
            {
                // Name and description use a left pivot at -330, so longer text grows to the
                // right, away from the icon, up to -330 + 970 = 640.
                new Image("frameIcon", "frame_gear", at: (-505, 590), size: (290, 290)),
                new Icon("spriteIcon", "dungeonMap_0", at: (-505, 590), size: 220),
                new BodyText("labelName", "", at: (-330, 690), size: 72, box: (970, 90), pivot: Pivot.Left),
                new BodyText("labelDesc", "", at: (-330, 560), size: 46, box: (970, 150), color: UiColors.Brown,
                    pivot: Pivot.Left, align: Align.Left),
                new Image("plateRules", "panel_dark", at: (0, 300), size: (1300, 250)),
                RuleList.Create("labelAttribute", at: (0, 300), columns: 2),
            },
            new Box("parentTargetDistance", at: (0, 60))
            {
                new BodyText("labelTargetDistance", "", size: 58, box: (1240, 76)),
            },
            new Box("parentItem", at: (0, -160))
            {
                new Box("parentProgressBar", at: (-130, 0))
                {
                    // The fill is 28 smaller than its frame both ways, which leaves a rim of 14.
                    // The chests stand at one and two thirds of the fill, about -159 and 159 from
                    // its centre.
                    new Image("frame", "bar_frame", size: (980, 100)),
                    new Image("spriteBar", "bar_fill_gold", size: (952, 72)),
                    new Title("labelProgress", "", at: (0, -100), size: 56, box: (700, 70)),
                    new Icon("spriteChest0", "dungeon_ClosedChest", at: (952 / 3f - 476, 14), size: 130),
                    new Icon("spriteChest1", "dungeon_ClosedChest", at: (952 / 3f * 2 - 476, 14), size: 130),
                },
                new Image("buttonItem", "frame_gear_legend", at: (520, 0), size: (250, 250))
                {
                    With<TouchArea>(),
                    With<ButtonOvi>(),
                    new Icon("spriteItem", "lootChest_2_Icon", size: 190),
                    new Icon("spriteCheckmark", "dailyLogin_checkmark", at: (80, -76), size: 120, active: false),
                },
            },
            new BodyText("labelRank", "", at: (0, -390), size: 54, box: (1000, 70)),
            new Button<ButtonOvi>("buttonPlay", "ENTER", at: (0, -630), size: (640, 190), fontSize: 92),
            new Box("parentRefresh", at: (0, -630), active: false)
            {
                new BodyText("labelReady", "", at: (0, 112), size: 62, box: (1000, 80)),
                new CostButton<ButtonOvi>("buttonRefresh", "icon_coin", at: (0, -20), size: (760, 170), caption: "ENTER",
                    sprite: "buttonMainGame_purple", label: "labelGold"),
            },
            new RoundButton<ButtonShopGearClose>("buttonClose", "×", at: (width / 2 - 20, height / 2 - 20),
                sprite: "buttonRed_round"),
        },
    };
}
