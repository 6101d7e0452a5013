using System.Globalization;

namespace Tormalyn;

/// <summary>Numbers, colors and times, also as texts.</summary>
public static partial class ZelkUtils
{
    static readonly string[] romanNumerals = ["", "I", "II", "III", "IV", "V", "VI", "VII", "VIII", "IX", "X", "X+"];

    /// <summary>A frame's step toward the target, never past it.</summary>
    public static float IncrementTowards(float n, float target, float accel)
    {
        float step = Time.DeltaTime * accel;
        return n < target ? MathF.Min(n + step, target) : MathF.Max(n - step, target);
    }

    /// <summary>
    /// The place in the second range that answers to the value's place in the first, also outside of it.
    /// </summary>
    public static float Remap(float value, float range1Min, float range1Max, float range2Min, float range2Max) =>
        (value - range1Min) / (range1Max - range1Min) * (range2Max - range2Min) + range2Min;

    public static float GetSum(IEnumerable<float> list) => list.Sum();
    public static int GetSum(IEnumerable<int> list) => list.Sum();

    /// <summary>In a square around the target: a corner is in reach too.</summary>
    public static bool IsWithinRadiusXY(Vector3 source, Vector3 target, float radius) =>
        MathF.Abs(source.X - target.X) < radius && MathF.Abs(source.Y - target.Y) < radius;

    public static Vector3 V3(float v) => new(v);
    public static Vector2 LerpUnClamped(Vector3 a, Vector3 b, float t) => (a + (b - a) * t).Vec2();
    public static float SqrDistanceToV3(Vector3 a, Vector3 b) => Vector3.DistanceSquared(a, b);
    public static float SqrDistanceToV2(Vector2 a, Vector2 b) => Vector2.DistanceSquared(a, b);
    public static Vector2 Add(Vector2 v, float f) => v + new Vector2(f);
    public static Vector3 Add(Vector3 v, float f) => v + new Vector3(f);
    public static Vector2 Subtract(Vector2 v, float f) => v - new Vector2(f);
    public static Vector3 Subtract(Vector3 v, float f) => v - new Vector3(f);

    /// <summary>There is no number above ten, only more of it.</summary>
    public static string ConvertIntToRomanNumeral(int amount) => romanNumerals[Math.Clamp(amount, 0, romanNumerals.Length - 1)];

    /// <summary>Hours, minutes with two digits, and seconds with as many as they have: 0:05:7.</summary>
    public static string ConvertSecondsToTimeString(float seconds)
    {
        int s = (int)seconds;
        return $"{s / 3600}:{s / 60 % 60:00}:{s % 60}";
    }

    /// <summary>How long it is until a moment of the real clock.</summary>
    public static string GetTimeRemainingString(int secondsRemaining)
    {
        double left = secondsRemaining - Time.RealNow;
        return left <= 0 ? "00:00:00" : $"{(int)left / 3600:00}:{(int)left / 60 % 60:00}:{(int)left % 60:00} Left";
    }

    /// <summary>From six hexadecimal digits; what follows them is ignored.</summary>
    public static Color HexToColor(string hex) =>
        Color.FromRgb(uint.Parse(hex.AsSpan(0, 6), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture));

    public static string ColorToHex(Color color)
    {
        uint bytes = color.PackedRgba;
        return $"{(byte)bytes:X2}{(byte)(bytes >> 8):X2}{(byte)(bytes >> 16):X2}";
    }

    public static void SetAlpha(SpriteRenderer renderer, float alpha) => renderer.Color = renderer.Color.WithAlpha(alpha);

    /// <summary>A new picture of a single pixel.</summary>
    public static Sprite GetTexture(Color color) => Sprites.CreateFromPixels(1, [color.PackedRgba]);
    public static Sprite GetTexture(byte r, byte g, byte b, byte a) => GetTexture(Colors.RGBA(r, g, b, a));

    /// <summary>A new picture of all that the window shows. None without a window.</summary>
    public static Sprite? ReadScreenPixels() => Device.CaptureScreen() is var (width, colors) ? Sprites.CreateFromPixels(width, colors) : null;

    /// <summary>A sprite like the one of that name, held by its middle.</summary>
    public static Sprite ExtractSpriteFromAtlas(string spriteName)
    {
        var cut = Sprites.Get(spriteName);
        return new Sprite(cut.Name, cut.Page, cut.PositionOnPage, cut.SizeOnPage, cut.SizeOnPage / 2, 0, cut.PixelDensity);
    }
}
