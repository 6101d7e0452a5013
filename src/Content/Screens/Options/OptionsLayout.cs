namespace Tormalyn.Content;

/// <summary>The volumes, and the ways to all other settings.</summary>
static class OptionsLayout
{
    const int width = 760;

    public static Node Popup => new Popup("popupOptions")
    {
        With<Options>(),
        new Window("containerBG", size: (1280, 1700), title: "OPTIONS", ribbon: "ribbon_blue"),
        new Volume<MusicSlider>("sliderMusic", "Music", "icon_music_on", at: (0, 615)),
        new Volume<SFXSlider>("sliderSFX", "Sounds", "icon_sfx_on", at: (0, 410)),
        // Some of them are not always there, and the others close the gap.
        new Box("containerButtons", at: (0, -150))
        {
            With<Grid>(g => (g.CellWidth, g.CellHeight, g.Columns, g.Pivot) = (width, 165, 1, Pivot.Center)),
            new Button<ButtonShowPopup>("buttonMoreOptions", "MORE OPTIONS", size: (width, 140), sprite: "button_game_blue",
                set: b => b.popup = E.PopupList.MoreOptions),
            new Button<ButtonShowPopup>("buttonCredits", "CREDITS", size: (width, 140), sprite: "button_game_blue",
                set: b => b.popup = E.PopupList.Credits),
            new Button<ButtonContact>("buttonContact", "CONTACT", size: (width, 140), sprite: "button_game_blue"),
            new Button<ButtonSync>("buttonSync", "CLOUD SYNC", size: (width, 140), sprite: "button_game_blue"),
            new Button<ButtonQuit>("buttonQuit", "QUIT RUN", size: (width, 140), sprite: "buttonRed"),
            new Button<ButtonOptionsOkay>("buttonOkay", "OKAY", size: (width, 140)),
        },
        new Box("containerDelete", at: (0, -660), active: false)
        {
            new Button<ButtonCharacterClearData>("buttonDelete", "ERASE HERO", size: (460, 110), sprite: "buttonRed", fontSize: 46),
        },
        new BodyText("playerID", "", at: (0, -768), size: 36, color: UiColors.Brown),
        new Footnote("noteCloud")
        {
            With<CloudStatusNote>(),
            new BodyText("labelWhat", "The cloud is a folder. From level 3 on, each run saves a copy to", at: (0, 26),
                size: 40, box: Footnote.MaxTextSize, color: UiColors.Cream),
            new BodyText("labelPlace", "", at: (0, -24), size: 38, box: Footnote.MaxTextSize, color: UiColors.Gold),
        },
    };

    /// <summary>A slider with its sign at the left end.</summary>
    sealed class Volume<T> : ProgressBar where T : Component, new()
    {
        const int height = 90, knob = 130;

        public Volume(string name, string caption, string icon, (float X, float Y) at)
            : base(name, "experience", (at.X + 80, at.Y), (width, height))
        {
            Add(new Icon("spriteIcon", icon, at: (-width / 2f - 110, 10), size: 140));
            Add(new BodyText("label", caption, at: (-width / 2f + 10, 80), size: 50, pivot: Pivot.Left));
            Add(new Icon("thumb", "slider_knob", size: knob));
            Add(Do(bar =>
            {
                var slider = bar.Add<Slider>();
                (slider.Bar, slider.Thumb) = (bar.GetChild("spriteBarFill").Get<Picture>(), bar.GetChild("thumb").Get<Widget>());
                // At either end half of the knob stands out.
                bar.GetOrAdd<TouchArea>().Size = new(width + knob, knob);
            }));
            Add(With<T>());
        }
    }
}
