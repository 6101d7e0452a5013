/*
 * Builds the two option popups: one with volume sliders and a column of buttons, the other with
 * rows to tick. Volume and Tick are generic rows: the layout names the component that does the
 * work, and the row supplies the picture, the caption and the touch area. The switches table feeds
 * the lower rows of the second popup, so a simple switch is added there and not in the tree. Note
 * is the strip below the window in both popups.
 */
namespace Tormalyn.Content;

/// Volumes and switches.
static class OptionSheets
{
    /// <summary>
    /// Shared by the slider bars, the buttons and the grid's cells, so that they line up in one
    /// column.
    /// </summary>
    const int width = 760;

    /// <summary>
    /// Six rows of 165 make 990, centred on y -150. As the grid's pivot is the centre, taking one
    /// button away leaves 825 and both ends move in by 82.5. The erase button is outside the grid
    /// and starts inactive, so showing it doesn't shift the others.
    /// </summary>
    public static Node Options => new Popup("popupOptions")
    {
        With<Options>(),
        new Window("containerBG", size: (1280, 1700), title: "OPTIONS", ribbon: "ribbon_blue"),
        new Volume<MusicSlider>("sliderMusic", "Music", "icon_music_on", at: (0, 615)),
        new Volume<SFXSlider>("sliderSFX", "Sounds", "icon_sfx_on", at: (0, 410)),
        // Some of them are not always there, and the others close the gap.
        new Box("containerButtons", at: (0, -150))
        {
            With<Grid>(g => (g.CellWidth, g.CellHeight, g.Columns, g.Pivot) = (width, 165, 1, Pivot.Center)),
            new Button<ButtonShowPopup>("buttonMoreOptions", "MORE OPTIONS", size: (width, 140), look: "button_game_blue", set: b => b.popup = E.PopupList.MoreOptions),
            new Button<ButtonShowPopup>("buttonCredits", "CREDITS", size: (width, 140), look: "button_game_blue", set: b => b.popup = E.PopupList.Credits),
            new Button<ButtonContact>("buttonContact", "CONTACT", size: (width, 140), look: "button_game_blue"),
            new Button<ButtonSync>("buttonSync", "CLOUD SYNC", size: (width, 140), look: "button_game_blue"),
            new Button<ButtonQuit>("buttonQuit", "QUIT RUN", size: (width, 140), look: "buttonRed"),
            new Button<ButtonOptionsOkay>("buttonOkay", "OKAY", size: (width, 140)),
        },
        new Box("containerDelete", at: (0, -660), active: false)
        {
            new Button<ButtonCharacterClearData>("buttonDelete", "ERASE HERO", size: (460, 110), look: "buttonRed", letters: 46),
        },
        new Line("playerID", "", at: (0, -768), size: 36, color: Shades.Brown),
        new Note("noteCloud")
        {
            With<CloudNote>(),
            new Line("labelWhat", "The cloud is a folder. From level 3 on, each run saves a copy to", at: (0, 26), size: 40, box: Note.Room, color: Shades.Cream),
            new Line("labelPlace", "", at: (0, -24), size: 38, box: Note.Room, color: Shades.Gold),
        },
    };

    /// <summary>
    /// The order here is the order on screen. The option's name also goes into the node's name, as
    /// in "switchShowScreenFlash", so an option may appear only once.
    /// </summary>
    static readonly (E.MoreOptions Option, string Text)[] switches =
    [
        (E.MoreOptions.ShowScreenFlash, "Screen flashes"),
        (E.MoreOptions.HideDamageNumbers, "Hide damage numbers"),
        (E.MoreOptions.HidePushNotifications, "No reminders"),
        (E.MoreOptions.ShowDebugInfo, "Show debug info"),
    ];

    /// <summary>
    /// The switches continue the steps of 190 after the two fixed rows: i = 0 to 3 gives y = 190,
    /// 0, -190 and -380. A fifth would be at -570 and reach down to -640, into the OKAY button,
    /// whose top is at -585. Each row's function captures its own row, so the switches don't end up
    /// with the same option.
    /// </summary>
    public static Node MoreOptions => new Popup("popupMoreOptions")
    {
        With<OviPopup>(),
        new Window("containerBG", size: (1280, 1700), title: "MORE OPTIONS", ribbon: "ribbon_blue")
        {
            new Tick<ButtonShowStory>("story", "Tell the story again", at: (0, 570)),
            new Tick<ButtonTutorial>("tutorial", "Lessons in the next run", at: (0, 380)),
            Each(switches.Select((row, i) => new Tick<ButtonOptionToggles>("switch" + row.Option, row.Text, at: (0, 190 - i * 190), b => b.option = row.Option))),
            new Button<ButtonOptionsOkay>("buttonOkay", "OKAY", at: (0, -660), size: (500, 150), set: b => b.hasAutoBackout = true),
        },
        new Note("noteReminders")
        {
            new Line("labelWhen", "Reminders come while the game waits in the background,", at: (0, 26), size: 40, box: Note.Room, color: Shades.Cream),
            new Line("labelNever", "never while it is closed.", at: (0, -24), size: 40, box: Note.Room, color: Shades.Cream),
        },
    };

    /// Two lines below the window.
    sealed class Note(string name) : Image(name, "panel_dark", at: (0, -936), size: (1280, 156))
    {
        /// <summary>
        /// The box for one line of a note, 45 narrower than the strip on each side. Lines at y 26
        /// and -24 are 50 apart, so two of them fill the strip's height of 156 with a margin.
        /// </summary>
        public static readonly (int, int) Room = (1190, 52);
    }

    /// A slider with its sign at the left end.
    sealed class Volume<T> : Bar where T : Component, new()
    {
        /// <summary>
        /// The height of the bar only; the knob, at 130, is larger and stands out above and below
        /// it.
        /// </summary>
        const int height = 90;

        /// <summary>
        /// The bar is moved 80 to the right to make room for the icon. With at.X = 0 the icon
        /// begins at x -480 and the bar ends at 460, so the whole row looks roughly centred.
        /// </summary>
        public Volume(string name, string caption, string icon, (float X, float Y) at) : base(name, "experience", (at.X + 80, at.Y), (width, height))
        {
            Add(new Icon("spriteIcon", icon, at: (-width / 2f - 110, 10), size: 140));
            Add(new Line("label", caption, at: (-width / 2f + 10, 80), size: 50, pivot: Pivot.Left));
            Add(new Icon("thumb", "slider_knob", size: 130));
            // Connects the slider to its parts by name. "thumb" is added just above and has to be
            // there before this step runs; "spriteBarFill" isn't added here, so it must come from
            // the Bar base class.
            Add(Do(bar =>
            {
                var slider = bar.Add<Slider>();
                (slider.Bar, slider.Thumb) = (bar.Child("spriteBarFill").Get<Picture>(), bar.Child("thumb").Get<Widget>());
            }));
            // Added after the step that creates the Slider, so with the steps applied in order, T
            // finds the slider in place.
            Add(With<T>());
        }
    }

    /// A line with a box to tick. All of it takes the tap.
    sealed class Tick<T> : Row where T : ButtonOvi, new()
    {
        /// <summary>
        /// The caption starts at -510 and the box ends at 460 + 50 = 510, which leaves 50 free at
        /// each end of the 1120 wide row.
        /// </summary>
        public Tick(string name, string caption, (float X, float Y) at, Action<T>? set = null) : base(name, at, (1120, 140))
        {
            Add(new Image("checkbox", "checkbox", at: (460, 0), size: (100, 100)));
            Add(new Icon("spriteChecked", "checkbox_mark", at: (460, 8), size: 100));
            Add(new Line("label", caption, at: (-510, 0), size: 54, pivot: Pivot.Left));
            // This box is as large as the row and holds the touch area and T, so the tick image
            // needs no touch area. With takes its type from the parameter set, even when that is
            // null, as it is for the story and tutorial rows.
            Add(new Box("button", size: (1120, 140)) { With<TouchArea>(), With(set) });
        }
    }
}
