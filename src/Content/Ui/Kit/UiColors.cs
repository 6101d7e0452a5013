namespace Tormalyn.Content;

/// <summary>Colors for texts and backdrops.</summary>
static class UiColors
{
    public static readonly Color DarkPurple = Color.FromRgb(0x20142E);

    /// <summary>Color for less important texts.</summary>
    public static readonly Color Brown = Color.FromRgb(0x6A4E34);

    public static readonly Color Cream = Color.FromRgb(0xFFFBE8);
    public static readonly Color Gold = Color.FromRgb(0xFFE27A);
    public static readonly Color Green = Color.FromRgb(0x7ED957);
    public static readonly Color Blue = Color.FromRgb(0x3F7FC0);
    public static readonly Color Red = Color.FromRgb(0xE0503F);

    /// <summary>Tint that makes a purple background dark enough for red text.</summary>
    public static readonly Color TintBehindRedText = Color.FromRgb(0x555555);

    /// <summary>Semitransparent color that darkens the screen behind a popup.</summary>
    public static readonly Color Backdrop = DarkPurple.WithAlpha(0.62f);

    /// <summary>
    /// Nearly opaque color for popups that fill the screen, so that the screen behind them doesn't show through.
    /// </summary>
    public static readonly Color DenseBackdrop = DarkPurple.WithAlpha(0.93f);
}
