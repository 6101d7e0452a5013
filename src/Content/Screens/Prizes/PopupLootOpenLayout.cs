namespace Tormalyn.Content;

/// <summary>What a chest looks like while it opens, and the paper that tells what was in it.</summary>
static class PopupLootOpenLayout
{
    /// <summary>No chest holds more.</summary>
    const int mostRows = 6;

    const int width = 1300, top = 560, chestTop = top + 120, header = 200, footer = 210, rowWidth = 1190, rowHeight = 168,
        cell = rowHeight + 10, list = mostRows * cell;

    public static Node Popup => new Popup("popupLootOpen")
    {
        With<PopupLootOpen>(p => (p.lootDescPrefab, p.visibleRowCount) = (Reward, mostRows)),
        new Box("Main")
        {
            new Box("ChestGlow", at: (0, chestTop), active: false)
            {
                With<ScaleTween>(t => (t.From, t.Duration) = (new(0.2f), 0.25f)),
                Rays("ChestRays1", size: 1150, turn: 360),
                Rays("ChestRays2", size: 900, turn: -360),
            },
            new Image("BG", "popUp_paper_Fancy", at: (0, top), size: (width, header + list + footer), pivot: Pivot.Top)
            {
                new Image("TitleBanner", "ribbon_purple", at: (0, -134), size: (1120, 150), active: false),
                new Title("Title", "", at: (0, -124), size: 78, box: (790, 100), active: false, depth: 1),
                new Box("Buttons", at: (0, 100 - header - list - footer))
                {
                    new Button<ButtonOvi>("Okay", "OKAY", at: (0, 0), size: (520, 160), fontSize: 72, label: "Okay_label"),
                    new Button<ButtonOvi>("Collect", "WATCH TO KEEP", at: (0, 0), size: (760, 160), fontSize: 72,
                        sprite: "buttonFancy", label: "Collect_label"),
                },
                new RoundButton<ButtonClosePopup>("buttonClose", "×", at: (width / 2 - 40, -30), sprite: "buttonRed_round"),
            },
            new Scroll("LootScrollView", at: (0, top - header - list / 2), size: (rowWidth + 20, list))
            {
                new("LootGrid", at: (-rowWidth / 2f, 0)) { With<Grid>(g => (g.CellWidth, g.CellHeight, g.Columns) = (rowWidth, cell, 1)) },
            },
            new ScrollBarTrack("ScrollBar", at: (width / 2 - 24, top - header - list / 2), height: list),
            new Box("Chest", at: (0, chestTop))
            {
                new Image("ChestOpen", "", depth: 2),
                new Image("ChestAppear", "fxAppear_0", size: (560, 560), depth: 3, active: false) { Once("fxAppear") },
                new Image("ChestOpenFX", "fxBurst_0", size: (900, 900), depth: 3, active: false) { Once("fxBurst") },
            },
        },
    };

    static Node Reward => new Row("lootDescPrefab", at: default, size: (rowWidth, rowHeight))
    {
        new Image("FrameOutter", "dailyLogin_frame_White", at: (-500, 0), size: (160, 160))
        {
            With<ColorTween>(t => (t.Duration, t.RepeatMode) = (0.6f, RepeatMode.PingPong)),
        },
        new Image("Frame", "frame_pet", at: (-500, 0), size: (140, 140)),
        new Icon("InnerFrame", "icon_buff_frame", at: (-500, 0), size: 122),
        new Icon("Icon", "", at: (-500, 0), size: 106),
        new Icon("IconType", "", at: (-432, -48), size: 60),
        new Title("Name", "", at: (-385, 30), size: 56, box: (740, 70), pivot: Pivot.Left),
        new BodyText("Desc", "", at: (-385, -38), size: 41, box: (950, 52), color: UiColors.Brown, pivot: Pivot.Left),
        new Title("Amount", "", at: (560, 30), size: 58, box: (190, 70), pivot: Pivot.Right),
    };

    static Node Rays(string name, int size, int turn) => new Image(name, "fxRays", size: (size, size), color: UiColors.Gold, alpha: 0.4f)
    {
        With<RotationTween>(t => (t.To, t.Duration, t.RepeatMode) = (new(0, 0, turn), 16, RepeatMode.Loop)),
    };

    static Node Once(string frames) => Node.With<FlipBook>(f =>
    {
        (f.Frames, f.SecondsPerFrame, f.Loops) = (frames, 0.07f, false);
        f.Finished = () => f.Object.SetActive(false);
    });
}
