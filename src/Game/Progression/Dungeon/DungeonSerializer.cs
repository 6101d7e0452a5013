using System.Collections;

namespace Tormalyn;

/// <summary>
/// The text in which dungeons ship: their records as a stream of objects, written in letters. No name in it ever makes
/// an object of another kind.
/// </summary>
public static class DungeonSerializer
{
    static readonly HashSet<string> records =
    [
        nameof(DailyDungeonEditorDef), nameof(DailyDungeonEditorLevelSet), nameof(WaveEditor), nameof(WaveStatEditor),
        nameof(EnviroEffectSettings), "MyColor",
    ];

    public static string Write(DailyDungeonEditorDef dungeon) => Convert.ToBase64String(BinaryObjectWriter.Write(dungeon));

    /// <summary>Raises an error when the text is damaged or holds something else.</summary>
    public static DailyDungeonEditorDef Read(string text)
    {
        using var stream = new MemoryStream(Convert.FromBase64String(text));
        var objects = new BinaryObjectReader(stream, records);
        if (objects.RootName != nameof(DailyDungeonEditorDef))
            throw new InvalidDataException($"It holds {objects.RootName} and no dungeon.");
        return (DailyDungeonEditorDef)Made(typeof(DailyDungeonEditorDef), objects.Root)!;
    }

    static object? Made(Type type, ZS_SerializedValue value) =>
        type == typeof(int) ? value.AsInt
        : type == typeof(float) ? value.AsFloat
        : type == typeof(bool) ? value.AsBool
        : type == typeof(string) ? value.AsString
        : type.IsEnum ? Enum.ToObject(type, value.AsInt)
        : type.IsArray ? FromArray(type.GetElementType()!, value.AsArray)
        : type.IsGenericType ? FromList(type, value.AsList)
        : value.AsObject is not { } fields ? null
        : type == typeof(Color) ? new Color(fields["r"], fields["g"], fields["b"], fields["a"])
        : FromFields(type, fields);

    static Array? FromArray(Type kind, ZS_SerializedValue[]? values)
    {
        if (values is null) return null;
        var array = Array.CreateInstance(kind, values.Length);
        for (int i = 0; i < values.Length; i++) array.SetValue(Made(kind, values[i]), i);
        return array;
    }

    static IList? FromList(Type type, List<ZS_SerializedValue>? values)
    {
        if (values is null) return null;
        var list = (IList)Activator.CreateInstance(type)!;
        foreach (var value in values) list.Add(Made(type.GetGenericArguments()[0], value));
        return list;
    }

    /// <summary>Fields that an older file doesn't have keep the value of a new record.</summary>
    static object FromFields(Type type, ZS_SerializedObject values)
    {
        object record = Activator.CreateInstance(type)!;
        foreach (var field in type.GetFields())
            if (values.TryGetValue(field.Name, out var value)) field.SetValue(record, Made(field.FieldType, value));
        return record;
    }
}
