using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Tormalyn;

/// <summary>Extension methods that parse, search and change strings.</summary>
public static partial class ZelkStringExtensions
{
    /// <summary>
    /// The steps of <see cref="UnlockStringBasedOnProgress"/>. Above the given progress, all characters whose index is
    /// a multiple of the interval are visible.
    /// </summary>
    static readonly (float MinProgress, int Interval)[] revealSteps =
        [(0, 4), (0.11f, 7), (0.11f, 11), (0.21f, 5), (0.31f, 3), (0.41f, 6), (0.51f, 8), (0.61f, 2)];

    /// <summary>
    /// Replaces placeholders such as "{0}" with the arguments. Without arguments, returns the text unchanged, even if
    /// it contains braces.
    /// </summary>
    public static string Formatted(this string input, params object?[] arguments) =>
        arguments.Length == 0 ? input : string.Format(CultureInfo.InvariantCulture, input, arguments);

    public static Color HexToRGB(this string hex) => ZelkUtils.HexToColor(hex);

    public static Color HexToRGBA(this string hex)
    {
        var color = hex.HexToRGB();
        byte alpha = byte.Parse(hex.AsSpan(6, 2), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture);
        return color.WithAlpha(alpha / 255f);
    }

    public static bool VersionGreaterEqual(this string vs1, string vs2) => CompareVersions(vs1, vs2) >= 0;
    public static bool VersionGreater(this string vs1, string vs2) => CompareVersions(vs1, vs2) > 0;

    /// <summary>
    /// Compares two version numbers. Returns null if one of them is invalid. The callers then return false, since null
    /// is neither greater than nor equal to 0.
    /// </summary>
    static int? CompareVersions(string vs1, string vs2)
    {
        try
        {
            return Version.Parse(vs1).CompareTo(Version.Parse(vs2));
        }
        catch (Exception exception) when (exception is ArgumentException or FormatException or OverflowException)
        {
            Log.Error(exception.Message);
            return null;
        }
    }

    public static DateTime UnixTimeSecondsToDateTime(this string text) => FromUnixTime(ParseDouble(text) * 1000);
    public static DateTime UnixTimeMilliSecondsToDateTime(this string text) => FromUnixTime(ParseDouble(text));

    static DateTime FromUnixTime(double milliseconds) => DateTime.UnixEpoch.AddMilliseconds(Math.Round(milliseconds));
    static double ParseDouble(string text) => double.Parse(text, CultureInfo.InvariantCulture);

    public static string ReplaceLastOccurrence(this string source, string find, string replace)
    {
        int index = source.LastIndexOf(find, StringComparison.Ordinal);
        return source.Remove(index, find.Length).Insert(index, replace);
    }

    public static char Last(this string input) => input[^1];

    /// <summary>Converts a name with underscores to camel case: "max_hp_bonus" becomes "maxHpBonus".</summary>
    public static string ToTitleCase(this string input) =>
        UnderscoreAndNextCharacter().Replace(input, static match => char.ToUpperInvariant(match.Value[1]).ToString());

    /// <summary>Capitalizes the first letter of each word.</summary>
    public static string ToProperCase(this string text) => CultureInfo.CurrentCulture.TextInfo.ToTitleCase(text);

    /// <summary>Adds spaces between the words of a name in camel case: "HTMLParser" becomes "HTML Parser".</summary>
    public static string SplitCamelCase(this string input) => LastLetterOfWord().Replace(input, "$1 ");

    /// <summary>
    /// Adds spaces between the words of a name in camel case and capitalizes its first letter.
    /// </summary>
    public static string SplitPascalCase(this string input) =>
        string.IsNullOrEmpty(input) ? input : input.SplitCamelCase().ToUpperAt(0);

    [GeneratedRegex("_.", RegexOptions.Singleline)] private static partial Regex UnderscoreAndNextCharacter();
    [GeneratedRegex("([a-z](?=[A-Z])|[A-Z](?=[A-Z][a-z]))")] private static partial Regex LastLetterOfWord();
    [GeneratedRegex(@"\s+")] private static partial Regex Whitespace();

    public static bool IsPrefix(this string? input, string? prefix) =>
        input is not null && prefix is not null && input.StartsWith(prefix, StringComparison.Ordinal);
    public static bool IsPostfix(this string? input, string? postfix) =>
        input is not null && postfix is not null && input.EndsWith(postfix, StringComparison.Ordinal);

    /// <summary>Returns true if the text contains the value, ignoring case.</summary>
    public static bool ContainsCI(this string text, string value) =>
        text.Contains(value, StringComparison.OrdinalIgnoreCase);
    public static bool IsEmpty(this string? value) => string.IsNullOrEmpty(value);

    public static T ToEnum<T>(this string str) where T : struct, Enum => Enum.Parse<T>(str);
    public static T ParseEnum<T>(this string value) where T : struct, Enum => Enum.Parse<T>(value);
    public static object ToEnum(this string str, Type enumType) => Enum.Parse(enumType, str);
    public static object ParseEnum(this string value, Type enumType) => Enum.Parse(enumType, value);

    /// <summary>Returns the index of the n-th occurrence of a character, or -1 if there are fewer.</summary>
    public static int IndexOfNth(this string str, char c, int n)
    {
        int count = 0;
        for (int i = 0; i < str.Length; i++)
        {
            if (str[i] != c) continue;
            count++;
            if (count == n) return i;
        }
        return -1;
    }

    public static string RemoveLastOccurance(this string s, string what)
    {
        int index = s.LastIndexOf(what, StringComparison.Ordinal);
        return index >= 0 ? s[..index] : s;
    }

    public static string RemoveExtension(this string value) => value.RemoveLastOccurance(".");

    /// <summary>Removes everything before "Assets" from a path.</summary>
    public static string RelativeToAssets(this string it)
    {
        int index = it.IndexOf("Assets", StringComparison.Ordinal);
        return index >= 0 ? it[index..] : it;
    }

    public static string NormalizePath(this string input, char from, char to) => input.Replace(from, to);

    public static string ReplaceAt(this string input, int index, char newChar)
    {
        ArgumentNullException.ThrowIfNull(input);
        return new StringBuilder(input) { [index] = newChar }.ToString();
    }

    public static string ToUpperAt(this string input, int index) =>
        input.ReplaceAt(index, char.ToUpperInvariant(input[index]));

    /// <summary>Returns the text before the first underscore: "gold" for "gold_12".</summary>
    public static string GetPrefix(this string value) => value.Split('_')[0];

    /// <summary>Returns the text after the last underscore: "12" for "gold_12".</summary>
    public static string GetPostfix(this string value) => value[(value.LastIndexOf('_') + 1)..];

    public static int GetPostfixValue(this string value) => value.GetPostfix().SafeParseInt();
    public static bool TryGetPostfixValue(this string value, out int result) =>
        int.TryParse(value.GetPostfix(), NumberStyles.Integer, CultureInfo.InvariantCulture, out result);

    /// <summary>Replaces each sequence of spaces, tabs and line breaks with a single space.</summary>
    public static string RemoveWhitespaces(this string text) => Whitespace().Replace(text, " ");

    public static int SafeParseInt(this string? text) =>
        int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number) ? number : 0;
    public static float SafeParseFloat(this string? text) =>
        float.TryParse(text, CultureInfo.InvariantCulture, out float number) ? number : 0;

    /// <summary>
    /// Returns the indices of all occurrences of the value. They may overlap: "aa" occurs in "aaa" at 0 and 1.
    /// </summary>
    public static List<int> IndicesOf(this string text, string value)
    {
        var indices = new List<int>();
        int index = text.IndexOf(value, StringComparison.Ordinal);
        while (index >= 0)
        {
            indices.Add(index);
            index = text.IndexOf(value, index + 1, StringComparison.Ordinal);
        }
        return indices;
    }

    /// <summary>Returns the first <paramref name="count"/> characters, or the whole text if it is shorter.</summary>
    public static string GetPortion(this string text, int count) => text[..Math.Min(text.Length, count)];

    public static string[] GetLines(this string text) => text.Split('\n', StringSplitOptions.RemoveEmptyEntries);
    public static int GetLineCount(this string text) => text.GetLines().Length;

    /// <summary>
    /// Replaces some of the characters with dashes. The higher the progress, the more characters stay visible. Returns
    /// the whole text if the progress is 0.75 or higher.
    /// </summary>
    public static string UnlockStringBasedOnProgress(this string text, float progress)
    {
        if (progress >= 0.75f) return text;
        return string.Concat(text.Select((character, index) => IsVisible(character, index) ? character : '-'));

        bool IsVisible(char character, int index) =>
            character == ' ' || revealSteps.Any(step => progress > step.MinProgress && index % step.Interval == 0);
    }

    public static string EncryptString(this string plainText) => ZelkUtils.EncryptString(plainText);
    public static string DecryptString(this string encryptedText) => ZelkUtils.DecryptString(encryptedText);
}
