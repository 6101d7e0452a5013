namespace Tormalyn.Content;

/// The colours of letters, and of the shade behind a popup.
static class Shades
{
    public static readonly Color
        Night = Color.Of(0x20142E),
        /// Beside what matters more.
        Brown = Color.Of(0x6A4E34),
        Cream = Color.Of(0xFFFBE8), Gold = Color.Of(0xFFE27A), Green = Color.Of(0x7ED957),
        Blue = Color.Of(0x3F7FC0), Red = Color.Of(0xE0503F),
        /// Darkens a purple board so far that pure red can be read on it.
        UnderRed = Color.Of(0x555555),
        Veil = Night.WithAlpha(0.62f),
        /// Behind what fills the screen, so that nothing shines through between its parts.
        Curtain = Night.WithAlpha(0.93f);
}

/// What lies over what: the depths of the sheets that everything is on.
static class Depths
{
    /// The HUD, the colour that covers a run, the panels. Popups take their places above them, from 200 on.
    public const int Hud = 0, Fade = 50, Panel = 60;

    /// Banners are seen over popups too, but not over those of a paused run. Questions are over everything.
    public const int Banners = 1500, Questions = 2000;

    /// The film and the advert card cover even those.
    public const int Interlude = 3000;
}
