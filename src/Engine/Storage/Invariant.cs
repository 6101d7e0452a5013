using System.Globalization;

namespace Engine;

/// <summary>Converts numbers and dates to text, and dates back, in the same way on every computer.</summary>
public static class Invariant
{
    const string dateFormat = "M/d/yyyy h:mm:ss tt";

    /// <summary>A number format with enough decimal places for the smallest <c>float</c>.</summary>
    static readonly string formatWithoutExponent = "0." + new string('#', 51);

    /// <summary>Texts of the whole numbers from 0, since damage, health and gold often have the same values.</summary>
    static readonly string?[] cachedTexts = new string?[10_000];

    public static string Format(int number)
    {
        bool canCache = number >= 0 && number < cachedTexts.Length;
        if (!canCache) return number.ToString(CultureInfo.InvariantCulture);
        return cachedTexts[number] ??= number.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// Formats a number without an exponent. Whole numbers are exact, and others have up to seven digits, which hides
    /// rounding errors: 0.15f * 100 is "15".
    /// </summary>
    public static string Format(float number)
    {
        if (!float.IsFinite(number)) return number.ToString(CultureInfo.InvariantCulture);

        bool canCache = number >= 0 && number < cachedTexts.Length && number == (int)number;
        if (canCache) return Format((int)number);

        bool isWholeNumber = number == MathF.Truncate(number) && MathF.Abs(number) < 1e15f;
        if (isWholeNumber) return ((long)number).ToString(CultureInfo.InvariantCulture);

        string text = number.ToString("G7", CultureInfo.InvariantCulture);
        bool hasExponent = text.Contains('E');
        return hasExponent ? number.ToString(formatWithoutExponent, CultureInfo.InvariantCulture) : text;
    }

    public static string Format(DateTime date) => date.ToString(dateFormat, CultureInfo.InvariantCulture);

    /// <summary>Formats a whole number with a comma between thousands, such as 1,204.</summary>
    public static string FormatWithCommas(long number) => number.ToString("N0", CultureInfo.InvariantCulture);

    /// <summary>
    /// Reads a date that <see cref="Format(DateTime)"/> has written. Some versions of .NET write other space characters
    /// before "AM" and "PM", so those are accepted too. A date with a time zone is converted to UTC.
    /// </summary>
    public static bool TryParseDate(string? text, out DateTime date)
    {
        const char narrowNoBreakSpace = '\u202F';
        const char noBreakSpace = '\u00A0';
        string? plainText = text?.Replace(narrowNoBreakSpace, ' ').Replace(noBreakSpace, ' ');
        const DateTimeStyles styles = DateTimeStyles.AllowWhiteSpaces | DateTimeStyles.AdjustToUniversal;
        return DateTime.TryParse(plainText, CultureInfo.InvariantCulture, styles, out date);
    }
}
