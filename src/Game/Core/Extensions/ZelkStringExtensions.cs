using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Tormalyn;

/// <summary>Texts taken apart, changed and read.</summary>
public static partial class ZelkStringExtensions
{
    /// <summary>Fills in "{0}" and the like. Without values the text stays as it is, braces too.</summary>
    public static string Formatted(this string input, params object?[] arguments) =>
        arguments.Length == 0 ? input : string.Format(CultureInfo.InvariantCulture, input, arguments);

    public static Color HexToRGB(this string hex) => ZelkUtils.HexToColor(hex);
    public static Color HexToRGBA(this string hex) =>
        hex.HexToRGB().WithAlpha(byte.Parse(hex.AsSpan(6, 2), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture) / 255f);

    public static bool VersionGreaterEqual(this string vs1, string vs2) => CompareVersions(vs1, vs2) >= 0;
    public static bool VersionGreater(this string vs1, string vs2) => CompareVersions(vs1, vs2) > 0;

    /// <summary>Nothing, which is neither greater nor equal, when one of them can't be read.</summary>
    static int? CompareVersions(string vs1, string vs2)
    {
        try { return Version.Parse(vs1).CompareTo(Version.Parse(vs2)); }
        catch (Exception fault) when (fault is ArgumentException or FormatException or OverflowException)
        {
            Log.Error(fault.Message);
            return null;
        }
    }

    public static DateTime UnixTimeSecondsToDateTime(this string text) => UnixTime(Number(text) * 1000);
    public static DateTime UnixTimeMilliSecondsToDateTime(this string text) => UnixTime(Number(text));
    static DateTime UnixTime(double milliseconds) => DateTime.UnixEpoch.AddMilliseconds(Math.Round(milliseconds));
    static double Number(string text) => double.Parse(text, CultureInfo.InvariantCulture);

    public static string ReplaceLastOccurrence(this string source, string find, string replace)
    {
        int at = source.LastIndexOf(find, StringComparison.Ordinal);
        return source.Remove(at, find.Length).Insert(at, replace);
    }

    public static char Last(this string input) => input[^1];

    /// <summary>"max_hp_bonus" is "maxHpBonus".</summary>
    public static string ToTitleCase(this string input) =>
        Underscored().Replace(input, static found => char.ToUpperInvariant(found.Value[1]).ToString());

    /// <summary>The first letter of every word large.</summary>
    public static string ToProperCase(this string text) => CultureInfo.CurrentCulture.TextInfo.ToTitleCase(text);

    /// <summary>"HTMLParser" is "HTML Parser".</summary>
    public static string SplitCamelCase(this string input) => WordEnd().Replace(input, "$1 ");
    public static string SplitPascalCase(this string input) => string.IsNullOrEmpty(input) ? input : input.SplitCamelCase().ToUpperAt(0);

    [GeneratedRegex("_.", RegexOptions.Singleline)] private static partial Regex Underscored();
    [GeneratedRegex("([a-z](?=[A-Z])|[A-Z](?=[A-Z][a-z]))")] private static partial Regex WordEnd();
    [GeneratedRegex(@"\s+")] private static partial Regex Blanks();

    public static bool IsPrefix(this string? input, string? prefix) =>
        input is not null && prefix is not null && input.StartsWith(prefix, StringComparison.Ordinal);
    public static bool IsPostfix(this string? input, string? postfix) =>
        input is not null && postfix is not null && input.EndsWith(postfix, StringComparison.Ordinal);
    public static bool ContainsCI(this string text, string value) => text.Contains(value, StringComparison.OrdinalIgnoreCase);
    public static bool IsEmpty(this string? value) => string.IsNullOrEmpty(value);

    public static T ToEnum<T>(this string str) where T : struct, Enum => Enum.Parse<T>(str);
    public static T ParseEnum<T>(this string value) where T : struct, Enum => Enum.Parse<T>(value);
    public static object ToEnum(this string str, Type enumType) => Enum.Parse(enumType, str);
    public static object ParseEnum(this string value, Type enumType) => Enum.Parse(enumType, value);

    /// <summary>Where a character stands for the n-th time, or -1.</summary>
    public static int IndexOfNth(this string str, char c, int n)
    {
        for (int i = 0; i < str.Length; i++)
            if (str[i] == c && --n == 0) return i;
        return -1;
    }

    public static string RemoveLastOccurance(this string s, string what) =>
        s.LastIndexOf(what, StringComparison.Ordinal) is var at and >= 0 ? s[..at] : s;
    public static string RemoveExtension(this string value) => value.RemoveLastOccurance(".");
    public static string RelativeToAssets(this string it) =>
        it.IndexOf("Assets", StringComparison.Ordinal) is var at and >= 0 ? it[at..] : it;
    public static string NormalizePath(this string input, char from, char to) => input.Replace(from, to);

    public static string ReplaceAt(this string input, int index, char newChar)
    {
        ArgumentNullException.ThrowIfNull(input);
        return new StringBuilder(input) { [index] = newChar }.ToString();
    }

    public static string ToUpperAt(this string input, int index) => input.ReplaceAt(index, char.ToUpperInvariant(input[index]));

    /// <summary>"gold_12" begins with "gold" and ends with "12".</summary>
    public static string GetPrefix(this string value) => value.Split('_')[0];
    public static string GetPostfix(this string value) => value[(value.LastIndexOf('_') + 1)..];
    public static int GetPostfixValue(this string value) => value.GetPostfix().SafeParseInt();
    public static bool TryGetPostfixValue(this string value, out int result) =>
        int.TryParse(value.GetPostfix(), NumberStyles.Integer, CultureInfo.InvariantCulture, out result);

    /// <summary>Many blanks in a row become one.</summary>
    public static string RemoveWhitespaces(this string text) => Blanks().Replace(text, " ");

    public static int SafeParseInt(this string? text) =>
        int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number) ? number : 0;
    public static float SafeParseFloat(this string? text) =>
        float.TryParse(text, CultureInfo.InvariantCulture, out float number) ? number : 0;

    /// <summary>Everywhere the value begins, also inside an earlier find.</summary>
    public static List<int> IndicesOf(this string text, string value)
    {
        var found = new List<int>();
        for (int at = text.IndexOf(value, StringComparison.Ordinal); at >= 0; at = text.IndexOf(value, at + 1, StringComparison.Ordinal))
            found.Add(at);
        return found;
    }

    public static string GetPortion(this string text, int count) => text[..Math.Min(text.Length, count)];
    public static string[] GetLines(this string text) => text.Split('\n', StringSplitOptions.RemoveEmptyEntries);
    public static int GetLineCount(this string text) => text.GetLines().Length;

    /// <summary>Every so many letters show once the progress is above a mark.</summary>
    static readonly (float Above, int Every)[] reveals =
        [(0, 4), (0.11f, 7), (0.11f, 11), (0.21f, 5), (0.31f, 3), (0.41f, 6), (0.51f, 8), (0.61f, 2)];

    /// <summary>Shows more and more of the text; dashes stand for what is hidden still.</summary>
    public static string UnlockStringBasedOnProgress(this string text, float progress) => progress >= 0.75f ? text
        : string.Concat(text.Select((letter, at) =>
            letter == ' ' || reveals.Any(rule => progress > rule.Above && at % rule.Every == 0) ? letter : '-'));

    public static string EncryptString(this string plainText) => ZelkUtils.EncryptString(plainText);
    public static string DecryptString(this string encryptedText) => ZelkUtils.DecryptString(encryptedText);
}
