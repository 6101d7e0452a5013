using System.Globalization;

namespace Engine;

/// <summary>Numbers and dates as texts, the same on every machine.</summary>
public static class Invariant
{
    const string DateForm = "M/d/yyyy h:mm:ss tt";

    // Enough places for the smallest number there is.
    static readonly string withoutExponent = "0." + new string('#', 51);

    // Damage, health and gold are the same few numbers again and again.
    static readonly string?[] kept = new string?[10_000];

    public static string Format(int number) =>
        (uint)number < kept.Length ? kept[number] ??=
            number.ToString(CultureInfo.InvariantCulture) : number.ToString(CultureInfo.InvariantCulture);

    /// <summary>Up to seven digits that count, whole numbers in full, never an exponent: 0.15f * 100 is "15".</summary>
    public static string Format(float number)
    {
        if (!float.IsFinite(number)) return number.ToString(CultureInfo.InvariantCulture);
        if (number >= 0 && number < kept.Length && number == (int)number) return Format((int)number);
        if (number == MathF.Truncate(number) && MathF.Abs(number) < 1e15f) return ((long)number).ToString(CultureInfo.InvariantCulture);
        string text = number.ToString("G7", CultureInfo.InvariantCulture);
        return text.Contains('E') ? number.ToString(withoutExponent, CultureInfo.InvariantCulture) : text;
    }

    /// <summary>With a comma between thousands: 1,204.</summary>
    public static string FormatWithCommas(long number) => number.ToString("N0", CultureInfo.InvariantCulture);

    public static string Format(DateTime date) => date.ToString(DateForm, CultureInfo.InvariantCulture);

    /// <summary>
    /// Reads a date in that form, however the blanks in it are written. One that names its zone is turned into UTC.
    /// </summary>
    public static bool TryParseDate(string? text, out DateTime date) => DateTime.TryParse(text?.Replace('\u202F', ' ').Replace('\u00A0', ' '),
        CultureInfo.InvariantCulture, DateTimeStyles.AllowWhiteSpaces | DateTimeStyles.AdjustToUniversal, out date);
}
