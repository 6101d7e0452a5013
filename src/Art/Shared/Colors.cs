/*
 * Keeps shared colors in two forms: plain SKColor values for single fills, and Tone values that
 * bundle several shades of a color.
 */
namespace Art;

/// <summary>Colors that beasts, pets, obstacles and effects share.</summary>
static class Colors
{
    /// <summary>
    /// SKColor takes alpha first, so the leading ff makes these opaque; without it they would be
    /// invisible.
    /// </summary>
    public static readonly SKColor PaleYellow = new(0xfffffbe0);
    public static readonly SKColor Yellow = new(0xffffdc3e);
    public static readonly SKColor Orange = new(0xffff8a1f);
    public static readonly SKColor Red = new(0xffe23b2a);

    public static readonly SKColor LightningViolet = new(0xff6a5af0);
    public static readonly SKColor IceBlue = new(0xff4fa8e8);
    public static readonly SKColor IceLight = new(0xffdcf6ff);

    /// <summary>
    /// Tone.FromRgb takes no alpha digits, unlike the SKColor values around it.
    /// </summary>
    public static readonly Tone Gold = Tone.FromRgb(0xffc92e, 0.6f);
    public static readonly Tone Epic = Tone.FromRgb(0xb45cf0, 0.7f);

    /// <summary>
    /// Violet has the same RGB value as Epic above, so change both to keep them matching.
    /// </summary>
    public static readonly SKColor Sky = new(0xff7fd0ff);
    public static readonly SKColor Violet = new(0xffb45cf0);
    public static readonly SKColor Venom = new(0xff9fe03a);
    public static readonly SKColor Rose = new(0xffff8ac8);

    /// <summary>White with gray shading, for sprites that the game tints.</summary>
    public static Tone White => new(SKColors.White, SKColors.White, new(0xffd8d2e4), new(0xff8d86a4));

    public static readonly Tone Iron = Tone.FromRgb(0x8d93ab, 0.5f);
    public static readonly Tone Timber = Tone.FromRgb(0xa56a3c);
}
