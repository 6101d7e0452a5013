/*
 * Builds the popup of an opening chest: the chest with its glow and effects at the top, and under
 * it a paper with title, reward list and buttons. Sizes and positions of the paper, the list and
 * the scroll bar are derived from a few constants, so that they move together. The popup component
 * receives Reward as the prefab for a list row, along with the number of rows that fit. Rays and
 * PlayOnce make the animated parts.
 */
namespace Tormalyn.Content;

/// <summary>The popup in which a chest opens, with a list of its content on a roll of paper.</summary>
static class PopupLootOpenLayout
{
    /// <summary>The largest number of rewards in a chest.</summary>
    const int maxRowCount = 6;

    /// <summary>
    /// The paper hangs from paperTop and is the sum of header, list and footer: 200 + 1068 + 210 =
    /// 1478, so it ends at 560 - 1478 = -918.
    /// </summary>
    const int width = 1300, paperTop = 560, headerHeight = 200, footerHeight = 210;
    const int chestY = paperTop + 120;
    /// <summary>
    /// A cell is 10 higher than its row, which makes the gap between rewards.
    /// </summary>
    const int rowWidth = 1190, rowHeight = 168, cellHeight = rowHeight + 10;
    /// <summary>
    /// Just six cells, 6 * 178 = 1068, so no row is cut off while the list is at rest at its top.
    /// </summary>
    const int listHeight = maxRowCount * cellHeight;

    public static Node Popup => new Popup("popupLootOpen")
    {
        With<PopupLootOpen>(p =>
        {
            p.lootDescPrefab = Reward;
            // Has to agree with listHeight, which is worked out from the same constant.
            p.visibleRowCount = maxRowCount;
        }),
        new Box("Main")
        {
            new Box("ChestGlow", at: (0, chestY), active: false)
            {
                With<ScaleTween>(t =>
                {
                    // Only the start is set: the glow grows from a fifth of its size to the
                    // tween's own end value.
                    t.From = new(0.2f);
                    t.Duration = 0.25f;
                }),
                Rays("ChestRays1", size: 1150, secondsPerTurn: 16),
                Rays("ChestRays2", size: 900, secondsPerTurn: -16),
            },
            new Image("BG", "popUp_paper_Fancy", at: (0, paperTop),
                size: (width, headerHeight + listHeight + footerHeight), pivot: Pivot.Top)
            {
                new Image("TitleBanner", "ribbon_purple", at: (0, -134), size: (1120, 150), active: false),
                new Title("Title", "", at: (0, -124), size: 78, box: (790, 100), active: false, depth: 1),
                new Box("Buttons", at: (0, 100 - headerHeight - listHeight - footerHeight))
                {
                    new Button<ButtonOvi>("Okay", "OKAY", at: (0, 0), size: (520, 160), fontSize: 72, label: "Okay_label"),
                    new Button<ButtonOvi>("Collect", "VIEW A CARD FOR THIS", at: (0, 0), size: (960, 160), fontSize: 72,
                        sprite: "buttonFancy", label: "Collect_label"),
                },
                new RoundButton<ButtonClosePopup>("buttonClose", "×", at: (width / 2 - 40, -30), sprite: "buttonRed_round"),
            },
            new Scroll("LootScrollView", at: (0, paperTop - headerHeight - listHeight / 2), size: (rowWidth + 20, listHeight))
            {
                new("LootGrid", at: (-rowWidth / 2f, 0))
                {
                    // One column as wide as a row makes the grid a plain list.
                    With<Grid>(g =>
                    {
                        g.CellWidth = rowWidth;
                        g.CellHeight = cellHeight;
                        g.Columns = 1;
                    }),
                },
            },
            new ScrollBarTrack("ScrollBar", at: (width / 2 - 24, paperTop - headerHeight - listHeight / 2), height: listHeight),
            new Box("Chest", at: (0, chestY))
            {
                new Image("ChestOpen", "", depth: 2),
                new Image("ChestAppear", "fxAppear_0", size: (560, 560), depth: 3, active: false) { PlayOnce("fxAppear") },
                new Image("ChestOpenFX", "fxBurst_0", size: (900, 900), depth: 3, active: false) { PlayOnce("fxBurst") },
            },
        },
    };

    /// <summary>
    /// The icon parts are concentric: the outer frame of 160 shows a rim of 10 around the one of
    /// 140, and that rim is what the colour tween makes pulse. The name may reach from -385 to 355
    /// and the amount from 560 back to 370, so long texts stay 15 apart.
    /// </summary>
    static Node Reward => new Row("lootDescPrefab", at: default, size: (rowWidth, rowHeight))
    {
        new Image("FrameOutter", "dailyLogin_frame_White", at: (-500, 0), size: (160, 160))
        {
            With<ColorTween>(t =>
            {
                t.Duration = 0.6f;
                t.RepeatMode = RepeatMode.PingPong;
            }),
        },
        new Image("Frame", "frame_pet", at: (-500, 0), size: (140, 140)),
        new Icon("InnerFrame", "icon_buff_frame", at: (-500, 0), size: 122),
        new Icon("Icon", "", at: (-500, 0), size: 106),
        new Icon("IconType", "", at: (-432, -48), size: 60),
        new Title("Name", "", at: (-385, 30), size: 56, box: (740, 70), pivot: Pivot.Left),
        new BodyText("Desc", "", at: (-385, -38), size: 41, box: (950, 52), color: UiColors.Brown, pivot: Pivot.Left),
        new Title("Amount", "", at: (560, 30), size: 58, box: (190, 70), pivot: Pivot.Right),
    };

    /// <summary>
    /// The sign of secondsPerTurn sets the direction. The two layers get 16 and -16, so they turn
    /// against each other.
    /// </summary>
    static Node Rays(string name, int size, float secondsPerTurn) =>
        new Image(name, "fxRays", size: (size, size), color: UiColors.Gold, alpha: 0.4f)
        {
            Showcase.ContinuousRotation(secondsPerTurn),
        };

    /// <summary>Plays the frames of an effect once when the effect becomes active.</summary>
    static Node PlayOnce(string frames) => Node.With<FlipBook>(f =>
    {
        // The images that use this start on the sprite with the same prefix and "_0", so the
        // prefix and that first sprite have to be changed together.
        f.SpritePrefix = frames;
        f.SecondsPerFrame = 0.07f;
        f.Loops = false;
        // Switches the effect off after its last frame, which would otherwise stay on top of the
        // chest.
        f.Finished = () => f.Object.SetActive(false);
    });
}
