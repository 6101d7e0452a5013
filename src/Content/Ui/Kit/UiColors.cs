namespace Tormalyn.Content;

/// <summary>Colors for texts and backdrops.</summary>
static class UiColors
{
    public static readonly Color DarkPurple = Color.Of(0x20142E);

    /// <summary>Color for less important texts.</summary>
    public static readonly Color Brown = Color.Of(0x6A4E34);

    public static readonly Color Cream = Color.Of(0xFFFBE8);
    public static readonly Color Gold = Color.Of(0xFFE27A);
    public static readonly Color Green = Color.Of(0x7ED957);
    public static readonly Color Blue = Color.Of(0x3F7FC0);
    public static readonly Color Red = Color.Of(0xE0503F);

    /// <summary>Tint that makes a purple background dark enough for red text.</summary>
    public static readonly Color TintBehindRedText = Color.Of(0x555555);

    /// <summary>Semitransparent color that darkens the screen behind a popup.</summary>
    public static readonly Color Backdrop = DarkPurple.WithAlpha(0.62f);

    /// <summary>
    /// Nearly opaque color for popups that fill the screen, so that the screen behind them doesn't show through.
    /// </summary>
    public static readonly Color DenseBackdrop = DarkPurple.WithAlpha(0.93f);
}
