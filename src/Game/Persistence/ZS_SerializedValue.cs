namespace Tormalyn;

/// <summary>The types of saved values. Each value in the stream starts with the byte of its type.</summary>
public enum ZS_SerializedType : byte
{
    Int = 0x11,
    UInt64 = 0x44,
    List = 0x77,
    Array = 0xAA,
    Bool = 0xBB,
    String = 0xCC,
    Object = 0xEE,
    Float = 0xFF,
}

/// <summary>
/// A saved value: a number, a bool, a text, or a container with more values. Every value can be read as any type. If
/// the type is wrong, texts and containers are null, and the number of a text or container is
/// <see cref="kNotInitialized"/>.
/// </summary>
public readonly struct ZS_SerializedValue
{
    public const float kNotInitialized = -99999f;

    public readonly ulong ValueUInt64;
    public readonly float ValueFloat;
    public readonly object? ValueRaw;
    public readonly ZS_SerializedType Type;

    /// <summary>
    /// The exact value of an <see cref="ZS_SerializedType.Int"/>. A float can't store all integers above 16,777,216,
    /// and amounts of gold are larger.
    /// </summary>
    readonly int intValue;

    public ZS_SerializedValue(int value) : this(ZS_SerializedType.Int, value, null) => intValue = value;
    public ZS_SerializedValue(ulong value) : this(ZS_SerializedType.UInt64, 0, null) => ValueUInt64 = value;
    public ZS_SerializedValue(float value) : this(ZS_SerializedType.Float, value, null) { }
    public ZS_SerializedValue(bool value) : this(ZS_SerializedType.Bool, value ? 1 : 0, null) { }
    public ZS_SerializedValue(string? value) : this(ZS_SerializedType.String, kNotInitialized, value) { }
    public ZS_SerializedValue(ZS_SerializedValue[]? value) : this(ZS_SerializedType.Array, kNotInitialized, value) { }
    public ZS_SerializedValue(List<ZS_SerializedValue>? value)
        : this(ZS_SerializedType.List, kNotInitialized, value) { }
    public ZS_SerializedValue(ZS_SerializedObject? value) : this(ZS_SerializedType.Object, kNotInitialized, value) { }

    ZS_SerializedValue(ZS_SerializedType type, float floatValue, object? rawValue)
    {
        Type = type;
        ValueFloat = floatValue;
        ValueRaw = rawValue;
    }

    public static implicit operator ZS_SerializedValue(int value) => new(value);
    public static implicit operator ZS_SerializedValue(ulong value) => new(value);
    public static implicit operator ZS_SerializedValue(float value) => new(value);
    public static implicit operator ZS_SerializedValue(bool value) => new(value);
    public static implicit operator ZS_SerializedValue(string? value) => new(value);
    public static implicit operator ZS_SerializedValue(ZS_SerializedValue[]? value) => new(value);
    public static implicit operator ZS_SerializedValue(List<ZS_SerializedValue>? value) => new(value);
    public static implicit operator ZS_SerializedValue(ZS_SerializedObject? value) => new(value);

    public static implicit operator int(ZS_SerializedValue value) => value.AsInt;
    public static implicit operator ulong(ZS_SerializedValue value) => value.AsUInt64;
    public static implicit operator float(ZS_SerializedValue value) => value.AsFloat;
    public static implicit operator bool(ZS_SerializedValue value) => value.ValueFloat == 1;
    public static implicit operator string?(ZS_SerializedValue value) => value.AsString;
    public static implicit operator ZS_SerializedValue[]?(ZS_SerializedValue value) => value.AsArray;
    public static implicit operator List<ZS_SerializedValue>?(ZS_SerializedValue value) => value.AsList;
    public static implicit operator ZS_SerializedObject?(ZS_SerializedValue value) => value.AsObject;

    public int AsInt => Type == ZS_SerializedType.Int ? intValue : (int)ValueFloat;
    public float AsFloat => ValueFloat;
    public ulong AsUInt64 => ValueUInt64;
    public bool AsBool => AsInt == 1;
    public string? AsString => ValueRaw as string;
    public ZS_SerializedValue[]? AsArray => ValueRaw as ZS_SerializedValue[];
    public List<ZS_SerializedValue>? AsList => ValueRaw as List<ZS_SerializedValue>;
    public ZS_SerializedObject? AsObject => ValueRaw as ZS_SerializedObject;

    /// <summary>Returns the value of a key. Only call this for objects.</summary>
    public bool TryGetValue(string key, out ZS_SerializedValue value) => AsObject!.TryGetValue(key, out value);

    /// <summary>Returns the default value of a type: 0, false or null.</summary>
    public static ZS_SerializedValue Default(ZS_SerializedType type) => type switch
    {
        ZS_SerializedType.Int or ZS_SerializedType.UInt64 or ZS_SerializedType.Float => 0,
        ZS_SerializedType.Bool => false,
        ZS_SerializedType.String => (string?)null,
        ZS_SerializedType.List => (List<ZS_SerializedValue>?)null,
        ZS_SerializedType.Array => (ZS_SerializedValue[]?)null,
        ZS_SerializedType.Object => (ZS_SerializedObject?)null,
        _ => throw new NotSupportedException($"Unknown type: {type}."),
    };

    public override string ToString() => Type switch
    {
        ZS_SerializedType.Int => Invariant.Format(AsInt),
        ZS_SerializedType.Bool or ZS_SerializedType.Float => Invariant.Format(ValueFloat),
        ZS_SerializedType.UInt64 => ValueUInt64.ToString(),
        ZS_SerializedType.String => AsString ?? "Null (String)",
        ZS_SerializedType.List => AsList is { } list ? string.Join(", ", list) : "Null (List)",
        ZS_SerializedType.Array => AsArray is { } array ? string.Join(", ", array) : "Null (Array)",
        ZS_SerializedType.Object => AsObject is { } map ? string.Join(", ", map) : "Null (Object)",
        _ => "Not Supported Type",
    };
}

/// <summary>The fields of a saved object by their keys, in the order in which they were read.</summary>
public class ZS_SerializedObject : Dictionary<string, ZS_SerializedValue>
{
    public ZS_SerializedObject() { }
    public ZS_SerializedObject(int capacity) : base(capacity) { }

    public Dictionary<string, ZS_SerializedValue> AsDictionary => new(this);

    public ZS_SerializedValue ValueOrDefault(string key, ZS_SerializedValue defaultValue) =>
        TryGetValue(key, out var value) ? value : defaultValue;
}

/// <summary>Says whether data could be read, and if not, why.</summary>
public readonly record struct ZS_Result(bool IsSuccessful, string Message)
{
    public static ZS_Result Success() => new(IsSuccessful: true, "Success");

    public static ZS_Result Failure(string message, params object[] context) =>
        new(IsSuccessful: false, string.Format(message, context));
}
