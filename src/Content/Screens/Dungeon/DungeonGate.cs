/*
 * Builds four popups around a daily dungeon run: the entrance, the list of rules, the look at the
 * floors ahead and the prize. Each property makes a new tree whenever it is read, puts the popup's
 * own component on the root and leaves the changing labels empty. The entrance and the rules popup
 * share RuleList, which takes the label's name and the number of columns, so a change there shows
 * in both.
 */
namespace Tormalyn.Content;

/// Before the daily dungeon: what it asks for, and what it gives.
static class DungeonGate
{
    /// <summary>
    /// Four rules fill both dark plates: with cells of 630 by 106, two columns take 1260 by 212 of
    /// the 1300 by 250 plate, and one column takes 424 of the 480 in height. A fifth rule would
    /// need 530 in the single column and run over the plate.
    /// </summary>
    const int rules = 4, width = 1420, height = 1760;

    /// <summary>
    /// The play button and parentRefresh stand at the same place, and parentRefresh starts
    /// inactive. Whatever turns on the paid entry must also hide the play button, or the two
    /// overlap.
    /// </summary>
    public static Node Main => new Popup("popupDungeonMain")
    {
        With<PopupDungeonMain>(),
        new Window("containerBG", size: (width, height), title: "DAILY DUNGEON", at: (0, -30), ribbon: "ribbon_purple")
        {
            new Box("parentDesc")
            {
                // Icon and frame share one centre. The frame ends at -505 + 145 = -360, so the
                // texts that start at -330 keep a gap of 30.
                new Image("frameIcon", "frame_gear", at: (-505, 590), size: (290, 290)),
                new Icon("spriteIcon", "dungeonMap_0", at: (-505, 590), size: 220),
                new Line("labelName", "", at: (-330, 690), size: 72, box: (970, 90), pivot: Pivot.Left),
                new Line("labelDesc", "", at: (-330, 560), size: 46, box: (970, 150), color: Shades.Brown, pivot: Pivot.Left, align: Align.Left),
                new Image("plateRules", "panel_dark", at: (0, 300), size: (1300, 250)),
                RuleList("labelAttribute", at: (0, 300), columns: 2),
            },
            new Box("parentTargetDistance", at: (0, 60)) { new Line("labelTargetDistance", "", size: 58, box: (1240, 76)) },
            new Box("parentItem", at: (0, -160))
            {
                new Box("parentProgressBar", at: (-130, 0))
                {
                    // The two chests mark the thirds of the fill, which is 952 wide and centred,
                    // so its left end is at -476: 952 / 3 - 476 is about -159, and two thirds give
                    // about 159. Dividing by 3f keeps the fraction. A new fill width has to go
                    // into both formulas.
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
            new Line("labelRank", "", at: (0, -390), size: 54, box: (1000, 70)),
            new Button<ButtonOvi>("buttonPlay", "ENTER", at: (0, -630), size: (640, 190), letters: 92),
            new Box("parentRefresh", at: (0, -630), active: false)
            {
                new Line("labelReady", "", at: (0, 112), size: 62, box: (1000, 80)),
                new CostButton<ButtonOvi>("buttonRefresh", "icon_coin", at: (0, -20), size: (760, 170), caption: "ENTER", look: "buttonMainGame_purple", label: "labelGold"),
            },
            new RoundButton<ButtonShopGearClose>("buttonClose", "×", at: (width / 2 - 20, height / 2 - 20), look: "buttonRed_round"),
        },
    };

    /// However many there are, they stand in the middle.
    static Node RuleList(string label, (float X, float Y) at, int columns) => new Box("parentMod", at)
    {
        With<Grid>(g => (g.CellWidth, g.CellHeight, g.Columns, g.Pivot) = (630, 106, columns, Pivot.Center)),
        Each(Enumerable.Range(0, rules).Select(row => new Box("mod" + row)
        {
            new Icon("spriteBullet", "icon_skull", at: (-250, 0), size: 68),
            new Line(label, "", at: (-198, 0), size: 52, box: (500, 70), color: Color.White, pivot: Pivot.Left),
        })),
    };

    /// <summary>
    /// RuleList makes its labels white, so the yellow that the hint speaks of has to be set on the
    /// rules of this floor after the tree is built.
    /// </summary>
    public static Node Rules => new Popup("popupDungeonMod")
    {
        With<PopupDungeonMod>(),
        new Window("container", size: (1120, 1060), title: "RULES", ribbon: "ribbon_purple")
        {
            new Line("labelHint", "Those in yellow hold on this floor.", at: (0, 370), size: 50, box: (960, 70)),
            new Image("plate", "panel_dark", at: (0, 50), size: (980, 480)),
            RuleList("labelDesc", at: (0, 50), columns: 1),
            new Button<ButtonClosePopup>("buttonOkay", "OKAY", at: (0, -380), size: (500, 150), set: b => b.hasAutoBackout = true),
        },
    };

    /// <summary>
    /// No button or touch area is declared among these nodes; the invitation to tap is only a line
    /// of text. The description has nearly the whole window, 1120 by 940, for a text of unknown
    /// length.
    /// </summary>
    public static Node Floors => new Popup("popupDungeonLevSetDesc")
    {
        With<PopupDungeonLevSetDesc>(),
        new Window("containerBG", size: (1340, 1300), title: "THE WAY AHEAD", ribbon: "ribbon_purple")
        {
            new Line("labelDesc", "", at: (0, 20), size: 54, box: (1120, 940), align: Align.Center),
            new Line("labelTap", "Tap to go on", at: (0, -540), size: 48, color: Shades.Brown),
        },
    };

    /// <summary>
    /// The labels for the reward and for the accessory's description lie at the same spot under the
    /// icon and both start empty. Fill one and leave the other blank, or their texts overlap. The
    /// rays turn to 360 degrees, the same pose as 0, so the loop starts again without a visible
    /// jump.
    /// </summary>
    public static Node Reward => new Popup("popupDungeonReward")
    {
        With<PopupDungeonReward>(),
        new Window("container", size: (1240, 1560), frame: "popUp_frame_epic")
        {
            new Image("header", "ribbon_purple", at: (0, 770), size: (1080, 140)) { new Title("labelHeader", "Congratulations", at: (0, 7), size: 80, box: (740, 110), color: Shades.Gold) },
            new Line("labelItemName", "", at: (0, 590), size: 72, box: (1080, 90)),
            new Box("parentItem", at: (0, 240))
            {
                new Image("spriteRays", "fxRays", size: (680, 680), color: Shades.Gold, alpha: 0.8f) { With<RotationTween>(t => (t.To, t.Duration, t.Style) = (new(0, 0, 360), 14, Style.Loop)) },
                new Icon("spriteItem", "", size: 380),
                new Line("labelReward", "", at: (0, -340), size: 62, box: (1100, 190), align: Align.Center),
                new Line("labelAccessoryDesc", "", at: (0, -340), size: 56, box: (1060, 170), align: Align.Center),
            },
            new Box("parentProgressBar", at: (0, -280))
            {
                new Image("frame", "bar_frame", size: (1000, 96)),
                new Image("spriteBar", "bar_fill_gold", size: (972, 68)),
                new Title("labelProgress", "", size: 56, box: (800, 70)),
            },
            new Line("labelItemStatus", "", at: (0, -410), size: 50, box: (1100, 80)),
            new Button<ButtonClosePopup>("buttonOkay", "OKAY", at: (0, -600), size: (520, 160), letters: 72, label: "labelOkay"),
        },
    };
}
