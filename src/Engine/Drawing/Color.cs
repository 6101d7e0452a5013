namespace Engine;

/// <summary>A color with its red, green, blue and alpha values, from 0 to 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1), Black = new(0, 0, 0), Clear = new(0, 0, 0, 0),
        Red = new(1, 0, 0), Green = new(0, 1, 0), Blue = new(0, 0, 1);

    /// <summary>The highest luminance at which text can be read on a light background.</summary>
    const float maxLuminanceOnLightBackground = 0.33f;

    /// <summary>Creates a color from a hexadecimal number, such as 0xFF8000 for orange.</summary>
    public static Color FromRgb(uint rgb, float alpha = 1) =>
        new((rgb >> 16 & 255) / 255f, (rgb >> 8 & 255) / 255f, (rgb & 255) / 255f, alpha);

    public static Color Lerp(Color a, Color b, float fraction)
    {
        fraction = Math.Clamp(fraction, 0, 1);
        return new Color(
            a.R + (b.R - a.R) * fraction,
            a.G + (b.G - a.G) * fraction,
            a.B + (b.B - a.B) * fraction,
            a.A + (b.A - a.A) * fraction);
    }

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    public Color WithAlpha(float alpha) => this with { A = alpha };

    /// <summary>The brightness that the eye perceives, from 0 to 1.</summary>
    public float Luminance => 0.3f * R + 0.59f * G + 0.11f * B;

    /// <summary>
    /// The same color, or a darker shade that can be read on a light background. The colors in the game's texts are
    /// made for dark backgrounds.
    /// </summary>
    public Color ForLightBackground
    {
        get
        {
            if (Luminance <= maxLuminanceOnLightBackground) return this;
            return new Color(
                R * maxLuminanceOnLightBackground / Luminance,
                G * maxLuminanceOnLightBackground / Luminance,
                B * maxLuminanceOnLightBackground / Luminance,
                A);
        }
    }

    /// <summary>The color as four bytes, with red as the lowest byte and alpha as the highest.</summary>
    public uint PackedRgba => ToByte(R) | ToByte(G) << 8 | ToByte(B) << 16 | ToByte(A) << 24;

    static uint ToByte(float value) => (uint)(Math.Clamp(value, 0, 1) * 255 + 0.5f);

    // The generated `ToString` of a record prints all properties. Since `ForLightBackground` is a color too, the
    // recursion would never end.
    public override string ToString() => FormattableString.Invariant($"({R}, {G}, {B}, {A})");
}
