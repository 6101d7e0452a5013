namespace Engine;

/// <summary>Red, green, blue and how solid it is, each from 0 to 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1), Black = new(0, 0, 0), Clear = new(0, 0, 0, 0),
        Red = new(1, 0, 0), Green = new(0, 1, 0), Blue = new(0, 0, 1);

    /// <summary>From 0xRRGGBB.</summary>
    public static Color FromRgb(uint rgb, float alpha = 1) =>
        new((rgb >> 16 & 255) / 255f, (rgb >> 8 & 255) / 255f, (rgb & 255) / 255f, alpha);

    public Color WithAlpha(float alpha) => this with { A = alpha };

    public static Color Lerp(Color a, Color b, float fraction)
    {
        fraction = Math.Clamp(fraction, 0, 1);
        return new(a.R + (b.R - a.R) * fraction, a.G + (b.G - a.G) * fraction, a.B + (b.B - a.B) * fraction, a.A + (b.A - a.A) * fraction);
    }

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    // A record would print every property, and AsInk is a color again, without end.
    public override string ToString() => FormattableString.Invariant($"({R}, {G}, {B}, {A})");

    /// <summary>How light it seems to the eye.</summary>
    public float Luminance => 0.3f * R + 0.59f * G + 0.11f * B;

    /// <summary>Dark enough to be read on paper. The colors in texts are made for a dark ground.</summary>
    public Color ForLightBackground => Luminance <= inkLight ? this : new(R * inkLight / Luminance, G * inkLight / Luminance, B * inkLight / Luminance, A);

    const float inkLight = 0.33f;

    /// <summary>Four bytes, red lowest, each clamped.</summary>
    public uint PackedRgba => Byte(R) | Byte(G) << 8 | Byte(B) << 16 | Byte(A) << 24;

    static uint Byte(float value) => (uint)(Math.Clamp(value, 0, 1) * 255 + 0.5f);
}
