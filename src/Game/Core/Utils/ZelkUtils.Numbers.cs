using System.Globalization;

namespace Tormalyn;

/// <summary>Calculates with numbers, vectors and colors, and converts numbers, colors and times to strings.</summary>
public static partial class ZelkUtils
{
    static readonly string[] romanNumerals = ["", "I", "II", "III", "IV", "V", "VI", "VII", "VIII", "IX", "X", "X+"];

    /// <summary>
    /// Moves a value toward a target by <paramref name="accel"/> per second, for the duration of one frame. Never
    /// overshoots.
    /// </summary>
    public static float IncrementTowards(float n, float target, float accel)
    {
        float step = Time.DeltaTime * accel;
        return n < target ? MathF.Min(n + step, target) : MathF.Max(n - step, target);
    }

    /// <summary>
    /// Converts a value from one range to another: the middle of range 1 becomes the middle of range 2, for example. If
    /// the value is outside range 1, the result is outside range 2.
    /// </summary>
    public static float Remap(float value, float range1Min, float range1Max, float range2Min, float range2Max) =>
        (value - range1Min) / (range1Max - range1Min) * (range2Max - range2Min) + range2Min;

    public static float GetSum(IEnumerable<float> list) => list.Sum();
    public static int GetSum(IEnumerable<int> list) => list.Sum();

    /// <summary>
    /// Returns true if both the horizontal and the vertical distance are less than <paramref name="radius"/>. So the area
    /// is a square, not a circle.
    /// </summary>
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

    /// <summary>
    /// Returns a Roman numeral from I to X, "X+" for larger numbers, or an empty string for 0 and less.
    /// </summary>
    public static string ConvertIntToRomanNumeral(int amount) =>
        romanNumerals[Math.Clamp(amount, 0, romanNumerals.Length - 1)];

    /// <summary>
    /// Formats a duration as hours, minutes and seconds. Intended: only the minutes always have two digits ("0:05:7").
    /// </summary>
    public static string ConvertSecondsToTimeString(float seconds)
    {
        int total = (int)seconds;
        return $"{total / 3600}:{total / 60 % 60:00}:{total % 60}";
    }

    /// <summary>
    /// Formats the time that is left until <paramref name="secondsRemaining"/>. Despite its name, the parameter is the
    /// time when the countdown ends, on the clock of <see cref="Time.RealNow"/>.
    /// </summary>
    public static string GetTimeRemainingString(int secondsRemaining)
    {
        double left = secondsRemaining - Time.RealNow;
        if (left <= 0) return "00:00:00";
        return $"{(int)left / 3600:00}:{(int)left / 60 % 60:00}:{(int)left % 60:00} Left";
    }

    /// <summary>Parses a color from six hexadecimal digits. Any further characters are ignored.</summary>
    public static Color HexToColor(string hex) =>
        Color.FromRgb(uint.Parse(hex.AsSpan(0, 6), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture));

    public static string ColorToHex(Color color)
    {
        uint packed = color.PackedRgba;
        var red = (byte)packed;
        var green = (byte)(packed >> 8);
        var blue = (byte)(packed >> 16);
        return $"{red:X2}{green:X2}{blue:X2}";
    }

    public static void SetAlpha(SpriteRenderer renderer, float alpha) =>
        renderer.Color = renderer.Color.WithAlpha(alpha);

    /// <summary>Creates a sprite of a single pixel.</summary>
    public static Sprite GetTexture(Color color) => Sprites.CreateFromPixels(1, [color.PackedRgba]);
    public static Sprite GetTexture(byte r, byte g, byte b, byte a) => GetTexture(Colors.RGBA(r, g, b, a));

    /// <summary>
    /// Creates a sprite from everything that the window shows. Returns null if the game has no window.
    /// </summary>
    public static Sprite? ReadScreenPixels()
    {
        if (Device.CaptureScreen() is not var (width, colors)) return null;
        return Sprites.CreateFromPixels(width, colors);
    }

    /// <summary>Returns a copy of the sprite with this name whose pivot is in its center.</summary>
    public static Sprite ExtractSpriteFromAtlas(string spriteName)
    {
        var sprite = Sprites.Get(spriteName);
        var center = sprite.SizeOnPage / 2;
        return new Sprite(
            sprite.Name, sprite.Page, sprite.PositionOnPage, sprite.SizeOnPage, center, 0, sprite.PixelDensity);
    }
}
