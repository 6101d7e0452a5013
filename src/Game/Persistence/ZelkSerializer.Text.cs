using System.Globalization;
using System.Text;

namespace Tormalyn;

/// <summary>Saved values as a text that people can read and write.</summary>
public static partial class ZelkSerializer
{
    static readonly Dictionary<string, int> EnumValues = [];
    static readonly Dictionary<string, string> ConstantValues = [];

    public static string ConvertSerializedValueToString(ZS_SerializedValue value) => value.Type switch
    {
        ZS_SerializedType.Bool => value.AsBool ? "True" : "False",
        ZS_SerializedType.String => value.AsString ?? "",
        ZS_SerializedType.List => $"<{string.Join(", ", (value.AsList ?? []).Select(ConvertSerializedValueToString))}>",
        ZS_SerializedType.Array => $"[{string.Join(", ", (value.AsArray ?? []).Select(ConvertSerializedValueToString))}]",
        ZS_SerializedType.Object => ObjectText(value.AsObject ?? []),
        _ => value.ToString(),
    };

    static string ObjectText(ZS_SerializedObject map)
    {
        var text = new StringBuilder("{\n");
        text.AppendJoin(",\n", map.Select(entry => $"\t{entry.Key} = {ConvertSerializedValueToString(entry.Value)}"));
        return text.Append(map.Count > 0 ? "\n}\n" : "}\n").ToString();
    }

    /// <summary>Lets texts name the values of these enums, as in Type.Name.</summary>
    public static void AddEnums(params Type[] types)
    {
        foreach (var type in types)
            foreach (object value in Enum.GetValues(type)) EnumValues[type.Name + value] = Convert.ToInt32(value);
    }

    /// <summary>The same for the fixed texts of these types.</summary>
    public static void AddStaticTypes(params Type[] types)
    {
        foreach (var type in types)
            foreach (var field in type.GetFields())
                if (field.IsStatic && field.GetValue(null) is string text) ConstantValues[type.Name + field.Name] = text;
                else Error("Assertion failure");
    }

    /// <summary>Reads every object of a text into a list.</summary>
    public static void ParseData(List<ZS_SerializedValue> dataList, string dataText)
    {
        var text = new ZS_Tokenizer(dataText);
        for (var token = text.GetToken(); token.Type != ZS_TokenType.EOS; token = text.GetToken())
            if (token.Type == ZS_TokenType.LBrace) dataList.Add(ParseObject(ref text, 0));
    }

    /// <summary>Reads the last object of a text.</summary>
    public static void ParseData(ref ZS_SerializedValue data, string dataText)
    {
        List<ZS_SerializedValue> found = [];
        ParseData(found, dataText);
        if (found.Count > 0) data = found[^1];
    }

    static ZS_SerializedObject ParseObject(ref ZS_Tokenizer text, int level)
    {
        var map = new ZS_SerializedObject();
        while (true)
        {
            var token = text.GetToken();
            switch (token.Type)
            {
                case ZS_TokenType.RBrace or ZS_TokenType.EOS: return map;
                case ZS_TokenType.Comma or ZS_TokenType.Semicolin: break;
                case ZS_TokenType.Identifier:
                    if (text.GetToken().Type != ZS_TokenType.Equals) Error("Assertion failure");
                    if (ParseValue(ref text, text.GetToken(), level) is { } value) map[token.Content] = value;
                    break;
                default: Error("Unknown token: " + token); break;
            }
        }
    }

    static List<ZS_SerializedValue> ParseItems(ref ZS_Tokenizer text, ZS_TokenType end, int level)
    {
        List<ZS_SerializedValue> items = [];
        for (var token = text.GetToken(); token.Type != end && token.Type != ZS_TokenType.EOS; token = text.GetToken())
            if (token.Type != ZS_TokenType.Comma && ParseValue(ref text, token, level) is { } value) items.Add(value);
        return items;
    }

    static ZS_SerializedValue? ParseValue(ref ZS_Tokenizer text, ZS_Token token, int level)
    {
        if (level > DeepestLevel) throw new InvalidDataException($"The values are nested deeper than {DeepestLevel} levels.");
        switch (token.Type)
        {
            case ZS_TokenType.Int when int.TryParse(token.Content, CultureInfo.InvariantCulture, out int number): return number;
            case ZS_TokenType.Float when float.TryParse(token.Content, CultureInfo.InvariantCulture, out float number): return number;
            case ZS_TokenType.Bool: return token.Content == "true";
            case ZS_TokenType.String: return token.Content;
            case ZS_TokenType.LBracket: return ParseItems(ref text, ZS_TokenType.RBracket, level + 1).ToArray();
            case ZS_TokenType.LAngleBracket: return ParseItems(ref text, ZS_TokenType.RAngleBracket, level + 1);
            case ZS_TokenType.LBrace: return ParseObject(ref text, level + 1);
            case ZS_TokenType.Identifier: return ParseNames(ref text, token);
            default:
                Error("Unknown token: " + token);
                return null;
        }
    }

    /// <summary>One constant, or the sum of enum values joined by plus signs.</summary>
    static ZS_SerializedValue? ParseNames(ref ZS_Tokenizer text, ZS_Token token)
    {
        int? sum = null;
        while (true)
        {
            string name = token.Content;
            if (Next(text).Type == ZS_TokenType.Dot)
            {
                text.GetToken();
                name += text.GetToken().Content;
            }
            if (EnumValues.TryGetValue(name, out int value)) sum = (sum ?? 0) + value;
            else if (ConstantValues.TryGetValue(name, out string? constant)) return constant;
            else Error("Parse error: Expected enum or constant. Got an unknown: " + name);
            if (Next(text).Type != ZS_TokenType.Plus) return sum is { } whole ? whole : null;
            text.GetToken();
            token = text.GetToken();
        }
    }

    // The tokenizer is copied, so the text stays where it is.
    static ZS_Token Next(ZS_Tokenizer text) => text.GetToken();

    internal static void Error(string message) => Log.Error(message);
}
