using System.Globalization;
using System.Text;

namespace Tormalyn;

/// <summary>Converts saved values to text that people can read and edit, and parses such text.</summary>
public static partial class ZelkSerializer
{
    static readonly Dictionary<string, int> EnumValues = [];
    static readonly Dictionary<string, string> ConstantValues = [];

    public static string ConvertSerializedValueToString(ZS_SerializedValue value) => value.Type switch
    {
        ZS_SerializedType.Bool => value.AsBool ? "True" : "False",
        ZS_SerializedType.String => value.AsString ?? "",
        ZS_SerializedType.List => $"<{JoinItems(value.AsList ?? [])}>",
        ZS_SerializedType.Array => $"[{JoinItems(value.AsArray ?? [])}]",
        ZS_SerializedType.Object => ConvertObjectToString(value.AsObject ?? []),
        _ => value.ToString(),
    };

    static string JoinItems(IEnumerable<ZS_SerializedValue> items) =>
        string.Join(", ", items.Select(ConvertSerializedValueToString));

    static string ConvertObjectToString(ZS_SerializedObject fields)
    {
        var text = new StringBuilder("{\n");
        var lines = fields.Select(field => $"\t{field.Key} = {ConvertSerializedValueToString(field.Value)}");
        text.AppendJoin(",\n", lines);
        text.Append(fields.Count > 0 ? "\n}\n" : "}\n");
        return text.ToString();
    }

    /// <summary>Allows parsed texts to use the values of these enums, such as "RewardType.Item".</summary>
    public static void AddEnums(params Type[] types)
    {
        foreach (var type in types)
        {
            foreach (object value in Enum.GetValues(type)) EnumValues[type.Name + value] = Convert.ToInt32(value);
        }
    }

    /// <summary>
    /// Allows parsed texts to use the string constants of these types. Logs an error for each field that isn't one.
    /// </summary>
    public static void AddStaticTypes(params Type[] types)
    {
        foreach (var type in types)
        {
            foreach (var field in type.GetFields())
            {
                if (field.IsStatic && field.GetValue(null) is string text)
                {
                    ConstantValues[type.Name + field.Name] = text;
                }
                else
                {
                    Error("Assertion failure");
                }
            }
        }
    }

    /// <summary>Parses all objects in a text and adds them to a list.</summary>
    public static void ParseData(List<ZS_SerializedValue> dataList, string dataText)
    {
        var tokenizer = new ZS_Tokenizer(dataText);
        for (var token = tokenizer.GetToken(); token.Type != ZS_TokenType.EOS; token = tokenizer.GetToken())
        {
            if (token.Type == ZS_TokenType.LBrace) dataList.Add(ParseObject(ref tokenizer, depth: 0));
        }
    }

    /// <summary>Parses a text and returns its last object. Without an object, the data doesn't change.</summary>
    public static void ParseData(ref ZS_SerializedValue data, string dataText)
    {
        List<ZS_SerializedValue> objects = [];
        ParseData(objects, dataText);
        if (objects.Count > 0) data = objects[^1];
    }

    static ZS_SerializedObject ParseObject(ref ZS_Tokenizer tokenizer, int depth)
    {
        var fields = new ZS_SerializedObject();
        while (true)
        {
            var token = tokenizer.GetToken();
            switch (token.Type)
            {
                case ZS_TokenType.RBrace or ZS_TokenType.EOS:
                    return fields;
                case ZS_TokenType.Comma or ZS_TokenType.Semicolin:
                    break;
                case ZS_TokenType.Identifier:
                    var equalsSign = tokenizer.GetToken();
                    if (equalsSign.Type != ZS_TokenType.Equals) Error("Assertion failure");

                    var value = ParseValue(ref tokenizer, tokenizer.GetToken(), depth);
                    if (value is not null) fields[token.Content] = value.Value;
                    break;
                default:
                    Error("Unknown token: " + token);
                    break;
            }
        }
    }

    static List<ZS_SerializedValue> ParseItems(ref ZS_Tokenizer tokenizer, ZS_TokenType endToken, int depth)
    {
        List<ZS_SerializedValue> items = [];
        while (true)
        {
            var token = tokenizer.GetToken();
            if (token.Type == endToken || token.Type == ZS_TokenType.EOS) return items;
            if (token.Type == ZS_TokenType.Comma) continue;

            if (ParseValue(ref tokenizer, token, depth) is { } value) items.Add(value);
        }
    }

    /// <summary>Parses the value that starts with the given token. Returns null after logging an error.</summary>
    static ZS_SerializedValue? ParseValue(ref ZS_Tokenizer tokenizer, ZS_Token token, int depth)
    {
        if (depth > maxDepth) throw new InvalidDataException($"The values are nested deeper than {maxDepth} levels.");

        switch (token.Type)
        {
            case ZS_TokenType.Int when int.TryParse(token.Content, CultureInfo.InvariantCulture, out int number):
                return number;
            case ZS_TokenType.Float when float.TryParse(token.Content, CultureInfo.InvariantCulture, out float number):
                return number;
            case ZS_TokenType.Bool:
                return token.Content == "true";
            case ZS_TokenType.String:
                return token.Content;
            case ZS_TokenType.LBracket:
                return ParseItems(ref tokenizer, ZS_TokenType.RBracket, depth + 1).ToArray();
            case ZS_TokenType.LAngleBracket:
                return ParseItems(ref tokenizer, ZS_TokenType.RAngleBracket, depth + 1);
            case ZS_TokenType.LBrace:
                return ParseObject(ref tokenizer, depth + 1);
            case ZS_TokenType.Identifier:
                return ParseNamedValue(ref tokenizer, token);
            default:
                Error("Unknown token: " + token);
                return null;
        }
    }

    /// <summary>
    /// Parses the name of a string constant, or one or more names of enum values joined by "+", which are added up.
    /// </summary>
    static ZS_SerializedValue? ParseNamedValue(ref ZS_Tokenizer tokenizer, ZS_Token token)
    {
        int? sum = null;
        while (true)
        {
            string name = token.Content;
            if (PeekToken(tokenizer).Type == ZS_TokenType.Dot)
            {
                tokenizer.GetToken();
                name += tokenizer.GetToken().Content;
            }

            if (EnumValues.TryGetValue(name, out int value)) sum = (sum ?? 0) + value;
            else if (ConstantValues.TryGetValue(name, out string? constant)) return constant;
            else Error("Parse error: Expected enum or constant. Got an unknown: " + name);

            if (PeekToken(tokenizer).Type != ZS_TokenType.Plus) return sum is { } total ? total : null;

            tokenizer.GetToken();
            token = tokenizer.GetToken();
        }
    }

    /// <summary>
    /// Returns the next token without moving past it: the tokenizer is a struct, so this method changes only a copy.
    /// </summary>
    static ZS_Token PeekToken(ZS_Tokenizer tokenizer) => tokenizer.GetToken();

    internal static void Error(string message) => Log.Error(message);
}
