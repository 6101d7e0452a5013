using System.Collections;

namespace Tormalyn;

/// <summary>
/// Converts authored dungeons to the Base64 text in which they are stored, and back. For security, only creates objects
/// of the classes that dungeons consist of. Other type names in a text are rejected.
/// </summary>
public static class DungeonSerializer
{
    static readonly HashSet<string> allowedTypes =
    [
        nameof(DailyDungeonEditorDef), nameof(DailyDungeonEditorLevelSet), nameof(WaveEditor), nameof(WaveStatEditor),
        nameof(EnviroEffectSettings), "MyColor",
    ];

    public static string Write(DailyDungeonEditorDef dungeon) =>
        Convert.ToBase64String(BinaryObjectWriter.Write(dungeon));

    /// <summary>Throws an exception if the text is damaged or doesn't contain a dungeon.</summary>
    public static DailyDungeonEditorDef Read(string text)
    {
        using var stream = new MemoryStream(Convert.FromBase64String(text));
        var reader = new BinaryObjectReader(stream, allowedTypes);
        if (reader.RootName != nameof(DailyDungeonEditorDef))
        {
            throw new InvalidDataException($"The text contains a {reader.RootName} instead of a dungeon.");
        }
        return (DailyDungeonEditorDef)ConvertValue(typeof(DailyDungeonEditorDef), reader.Root)!;
    }

    static object? ConvertValue(Type type, ZS_SerializedValue value)
    {
        if (type == typeof(int)) return value.AsInt;
        if (type == typeof(float)) return value.AsFloat;
        if (type == typeof(bool)) return value.AsBool;
        if (type == typeof(string)) return value.AsString;
        if (type.IsEnum) return Enum.ToObject(type, value.AsInt);
        if (type.IsArray) return ConvertArray(type.GetElementType()!, value.AsArray);
        if (type.IsGenericType) return ConvertList(type, value.AsList);

        if (value.AsObject is not { } fields) return null;
        if (type == typeof(Color)) return new Color(fields["r"], fields["g"], fields["b"], fields["a"]);
        return ConvertObject(type, fields);
    }

    static Array? ConvertArray(Type elementType, ZS_SerializedValue[]? values)
    {
        if (values is null) return null;
        var array = Array.CreateInstance(elementType, values.Length);
        for (int i = 0; i < values.Length; i++) array.SetValue(ConvertValue(elementType, values[i]), i);
        return array;
    }

    static IList? ConvertList(Type listType, List<ZS_SerializedValue>? values)
    {
        if (values is null) return null;
        var list = (IList)Activator.CreateInstance(listType)!;
        var elementType = listType.GetGenericArguments()[0];
        foreach (var value in values) list.Add(ConvertValue(elementType, value));
        return list;
    }

    /// <summary>Creates an object. Fields that are missing in an older text keep their default value.</summary>
    static object ConvertObject(Type type, ZS_SerializedObject values)
    {
        object result = Activator.CreateInstance(type)!;
        foreach (var field in type.GetFields())
        {
            if (values.TryGetValue(field.Name, out var value))
            {
                field.SetValue(result, ConvertValue(field.FieldType, value));
            }
        }
        return result;
    }
}
