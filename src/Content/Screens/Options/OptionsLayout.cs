/*
 * Builds the node tree of the options popup: a window, two volume bars, a grid of buttons, a box
 * with an erase button that starts inactive, and a footnote. Reading Popup makes a new tree each
 * time. Both sliders come from VolumeBar, which takes its texts, icon, position and the component
 * T from the caller and wires up the rest itself. The labels playerID and labelPlace are created
 * without text and stay blank until something fills them in.
 */
namespace Tormalyn.Content;

/// <summary>The options popup, with volume sliders, and buttons for everything else.</summary>
static class OptionsLayout
{
    /// <summary>
    /// Shared by the volume bars and the grid buttons, so that they are equally wide. VolumeBar
    /// also places its icon and caption from half of this width, so they move along when it
    /// changes.
    /// </summary>
    const int barWidth = 760;

    public static Node Popup => new Popup("popupOptions")
    {
        With<Options>(),
        new Window("containerBG", size: (1280, 1700), title: "OPTIONS", ribbon: "ribbon_blue"),
        new VolumeBar<MusicSlider>("sliderMusic", "Music", "icon_music_on", at: (0, 615)),
        new VolumeBar<SFXSlider>("sliderSFX", "Sounds", "icon_sfx_on", at: (0, 410)),

        // The grid leaves no gaps for hidden buttons.
        new Box("containerButtons", at: (0, -150))
        {
            With<Grid>(g =>
            {
                g.CellWidth = barWidth;
                // The buttons are 140 high, so a cell of 165 leaves 25 units between two of them.
                // With all six shown the column is 6 * 165 = 990 units high.
                g.CellHeight = 165;
                g.Columns = 1;
                g.Pivot = Pivot.Center;
            }),
            new Button<ButtonShowPopup>("buttonMoreOptions", "MORE OPTIONS", size: (barWidth, 140), sprite: "button_game_blue",
                setUp: b => b.popup = E.PopupList.MoreOptions),
            new Button<ButtonShowPopup>("buttonCredits", "CREDITS", size: (barWidth, 140), sprite: "button_game_blue",
                setUp: b => b.popup = E.PopupList.Credits),
            new Button<ButtonContact>("buttonContact", "CONTACT", size: (barWidth, 140), sprite: "button_game_blue"),
            new Button<ButtonSync>("buttonSync", "CLOUD SYNC", size: (barWidth, 140), sprite: "button_game_blue"),
            new Button<ButtonQuit>("buttonQuit", "QUIT RUN", size: (barWidth, 140), sprite: "buttonRed"),
            new Button<ButtonOptionsOkay>("buttonOkay", "OKAY", size: (barWidth, 140)),
        },
        new Box("containerDelete", at: (0, -660), active: false)
        {
            new Button<ButtonCharacterClearData>("buttonDelete", "ERASE HERO", size: (460, 110), sprite: "buttonRed", fontSize: 46),
        },
        new BodyText("playerID", "", at: (0, -768), size: 36, color: UiColors.Brown),
        new Footnote("noteCloud")
        {
            With<CloudStatusNote>(),
            new BodyText("labelWhat", "From level 3 on, each run copies your heroes to this folder:", at: (0, 26),
                size: 40, box: Footnote.MaxTextSize, color: UiColors.Cream),
            new BodyText("labelPlace", "", at: (0, -24), size: 38, box: Footnote.MaxTextSize, color: UiColors.Gold),
        },
    };

    /// <summary>A volume slider with an icon to the left of it.</summary>
    sealed class VolumeBar<T> : ProgressBar where T : Component, new()
    {
        /// <summary>
        /// The thumb is taller than the bar, so it sticks out by (130 - 90) / 2 = 20 units above
        /// and below it.
        /// </summary>
        const int barHeight = 90, thumbSize = 130;

        /// <summary>
        /// The bar itself is moved 80 units to the right of the given position to make room for the
        /// icon. For x = 0 the bar runs from -300 to 460, and the icon's center is at 80 - 380 -
        /// 110 = -410.
        /// </summary>
        public VolumeBar(string name, string caption, string icon, (float X, float Y) at)
            : base(name, "experience", (at.X + 80, at.Y), (barWidth, barHeight))
        {
            Add(new Icon("spriteIcon", icon, at: (-barWidth / 2f - 110, 10), size: 140));
            Add(new BodyText("label", caption, at: (-barWidth / 2f + 10, 80), size: 50, pivot: Pivot.Left));
            Add(new Icon("thumb", "slider_knob", size: thumbSize));
            Add(Do(bar =>
            {
                // The slider gets its parts by looking up children by name. The thumb is added
                // above under the name used here, while spriteBarFill has to come from the
                // ProgressBar base class, so renaming either one breaks the lookup.
                var slider = bar.Add<Slider>();
                slider.Bar = bar.GetChild("spriteBarFill").Get<Picture>();
                slider.Thumb = bar.GetChild("thumb").Get<Widget>();

                // The touch area is wider than the bar, since half of the thumb sticks out at either end.
                bar.GetOrAdd<TouchArea>().Size = new(barWidth + thumbSize, thumbSize);
            }));
            Add(With<T>());
        }
    }
}
