/*
 * Builds the quest popup and the two pieces that fill its grids: Quest for a row of the upper list
 * and Buff for a cell of the boosts below. The popup itself contains only the empty grids, titles
 * and the countdown texts. Rows and cells share their sizes with the grids through the constants,
 * while the cell size of the boost grid is written out where it is used.
 */
namespace Tormalyn.Content;

/// <summary>The popup with the daily quests at the top and the timed buffs below them.</summary>
static class PopupQuestLayout
{
    const int width = 1420, height = 1800, rowWidth = 1290, rowHeight = 232, buffSize = 236;

    public static Node Popup => new Popup("popupQuest")
    {
        With<PopupQuest>(),
        new Window("Main", size: (width, height), title: "DAILY QUESTS", at: (0, -40))
        {
            new("QuestGrid", at: (-rowWidth / 2f, 770))
            {
                With<Grid>(g =>
                {
                    g.CellWidth = rowWidth;
                    // With the gap of 12 a row takes 244, so three quests reach from 770 down to
                    // 38, just above the title of the boosts. A fourth would run into it.
                    g.CellHeight = rowHeight + 12;
                    g.Columns = 1;
                }),
            },
            new Title("BoostTitle", "BOOSTS", at: (0, -22), size: 64, color: UiColors.Gold),
            new Image("BoostDim", "panel_dark", at: (0, -330), size: (rowWidth, 540), color: UiColors.TintBehindRedText),
            new("BoostGrid", at: (-2 * 310, -330 + 2 * 125))
            {
                With<Grid>(g =>
                {
                    // Four columns of 310 and two rows of 250 fill 1240 by 500. The grid's
                    // position, -2 * 310 and -330 + 2 * 125, is the upper left corner of that area
                    // centred on the dark panel, so it has to change with these numbers.
                    g.CellWidth = 310;
                    g.CellHeight = 250;
                    g.Columns = 4;
                }),
            },
            new BodyText("NextTitle", "Next quests in", at: (60, -700), size: 56, pivot: Pivot.Right),
            new BodyText("NextTime", "", at: (100, -700), size: 56, pivot: Pivot.Left),
            new RoundButton<ButtonOvi>("Close", "×", at: (width / 2 - 20, height / 2 - 20), sprite: "buttonRed_round"),
        },
    };

    /// <summary>
    /// The title ends at -405 + 640 = 235, just where the box of Mystery begins, 615 - 380. The
    /// button covers x from 260 to 620 and so lies over Mystery and the end of a long description.
    /// </summary>
    public static Node Quest => new Row("cmpQuestInfo", at: default, size: (rowWidth, rowHeight))
    {
        new Image("Frame", "frame_gear", at: (-525, 0), size: (190, 190)),
        new Icon("Icon", "quest_Icon", at: (-525, 0), size: 134)
        {
            With<AlphaTween>(t =>
            {
                t.From = 1;
                t.To = 0.45f;
                t.Duration = 0.8f;
                t.RepeatMode = RepeatMode.PingPong;
            }),
        },
        new BodyText("Title", "", at: (-405, 56), size: 60, box: (640, 76), pivot: Pivot.Left),
        new BodyText("Desc", "", at: (-405, -36), size: 46, box: (1020, 100), color: UiColors.Brown,
            pivot: Pivot.Left, align: Align.Left),
        new Title("Mystery", "", at: (615, 58), size: 46, box: (380, 60), pivot: Pivot.Right),
        new Button<ButtonOvi>("Reward", "COLLECT", at: (440, 0), size: (360, 140), sprite: "buttonFancy"),
    };

    /// <summary>
    /// The time may be 300 wide, more than the buff itself but still less than the grid's cell of
    /// 310, so neighbours do not touch.
    /// </summary>
    public static Node Buff => new Box("cmpBuffInfo", size: (buffSize, buffSize))
    {
        new Image("Frame", "frame_pet", at: (0, 24), size: (176, 176)),
        new Icon("Icon", "icon_buff_0", at: (0, 24), size: 134),
        new Title("Time", "", at: (0, -92), size: 46, box: (300, 56)),
        new Image("Button", "", at: (0, 24), size: (190, 190))
        {
            With<TouchArea>(),
            With<ButtonOvi>(b => b.popParentOnClick = true),
        },
    };
}
