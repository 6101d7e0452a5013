using System.Globalization;
using System.Text;

namespace Tormalyn;

/// <summary>
/// Reads and changes texts. Some methods throw an exception if the text doesn't contain what they look for. Methods of
/// the same name in <see cref="ZelkStringExtensions"/> return the text unchanged instead.
/// </summary>
public static partial class ZelkUtils
{
    public static bool IsNullOrEmpty(string? text) => string.IsNullOrEmpty(text);

    /// <summary>Removes the last underscore and everything after it: "Spawn_2" becomes "Spawn".</summary>
    public static string RemoveUnderscorePostfix(string text)
    {
        int index = text.LastIndexOf('_');
        return index >= 0 ? text[..index] : text;
    }

    /// <summary>
    /// Returns the number after the last underscore, such as 3 for "Breakable_3", or 0 if there is none.
    /// </summary>
    public static int GetIntPostfix(string text)
    {
        var postfix = text.AsSpan(text.LastIndexOf('_') + 1);
        return int.TryParse(postfix, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number) ? number : 0;
    }

    public static string ToTitleCase(string text) => text.ToTitleCase();
    public static string ToProperCase(string text) => text.ToProperCase();
    public static bool Contains(string source, string toCheck, StringComparison comparison) =>
        source.Contains(toCheck, comparison);
    public static int IndexOfNth(string text, char character, int n) => text.IndexOfNth(character, n);
    public static string RemoveLastOccurance(string s, string what) =>
        s[..s.LastIndexOf(what, StringComparison.Ordinal)];
    public static string RemoveExtension(string s) => s[..s.LastIndexOf('.')];
    public static string NormalizePath(string input, char from, char to) => input.Replace(from, to);

    public static string JoinString(IEnumerable<string> texts, string separator) => string.Join(separator, texts);
    public static string JoinString(string[] texts, string separator, int start, int count) =>
        string.Join(separator, texts, start, count);
    public static string JoinString<T>(IEnumerable<T> sequence, string separator, Func<T, string> selector) =>
        string.Join(separator, sequence.Select(selector));

    public static bool IsPrefix(string input, string prefix)
    {
        ArgumentNullException.ThrowIfNull(input);
        ArgumentNullException.ThrowIfNull(prefix);
        return input.StartsWith(prefix, StringComparison.Ordinal);
    }

    public static bool IsPostfix(string input, string postfix)
    {
        ArgumentNullException.ThrowIfNull(input);
        ArgumentNullException.ThrowIfNull(postfix);
        return input.EndsWith(postfix, StringComparison.Ordinal);
    }

    public static T ParseEnum<T>(string value) where T : struct, Enum => Enum.Parse<T>(value);
    public static T ToEnum<T>(string str) where T : struct, Enum => Enum.Parse<T>(str);
    public static object ParseEnum(string value, Type enumType) => Enum.Parse(enumType, value);
    public static object ToEnum(string str, Type enumType) => Enum.Parse(enumType, str);

    public static string GetString(byte[] bytes) => Convert.ToBase64String(bytes);
    public static byte[] GetBytes(string base64) => Convert.FromBase64String(base64);
    public static StringBuilder Clear(StringBuilder builder) => builder.Clear();
    public static void Reset(MemoryStream stream) => stream.SetLength(0);

    /// <summary>Sets all items to the value, except the one with this index.</summary>
    public static void SetToValueDisincluding(IList<bool> list, int index, bool value)
    {
        for (int i = 0; i < list.Count; i++)
        {
            if (i != index) list[i] = value;
        }
    }

    /// <summary>Numbers texts that occur more than once: "a", "b", "a" become "a (1)", "b", "a (2)".</summary>
    public static IList<string> Uniqify(IList<string> list, string postfix = " ($)") =>
        Uniqify(list, postfix, text => text, (texts, index, text) => texts[index] = text);
}
