using System.Formats.Nrbf;

namespace Tormalyn;

/// <summary>
/// Reads the older binary form of records. All in it becomes plain values; no name in it ever makes a type.
/// </summary>
public sealed class BinaryObjectReader
{
    const int DeepestLevel = 64;

    // A few bytes can stand for billions of empty places, or lead to the same object on many ways.
    const int MostValues = 1_000_000;

    readonly IReadOnlySet<string> records;
    int count;

    /// <summary>The name of the outermost class, such as "PlayerDef[]".</summary>
    public string RootName { get; }
    public ZS_SerializedValue Root { get; }

    /// <summary>
    /// Only classes among <see cref="records"/> are read; the system's own are left out. Others raise an error, as
    /// damaged data does.
    /// </summary>
    public BinaryObjectReader(Stream stream, IReadOnlySet<string> records)
    {
        this.records = records;
        var root = NrbfDecoder.Decode(stream);
        RootName = root.TypeName.Name;
        Root = Value(root, 0);
    }

    ZS_SerializedValue Value(object? value, int level)
    {
        if (level > DeepestLevel) throw new InvalidDataException($"The objects are nested deeper than {DeepestLevel} levels.");
        Count(1);
        return value switch
        {
            int number => number,
            float number => number,
            bool flag => flag,
            string text => text,
            ulong number => number,
            double number => (float)number,
            long or uint or short or ushort or byte or sbyte => (int)Convert.ToInt64(value),
            DateTime => new ZS_SerializedObject(),
            PrimitiveTypeRecord leaf => Value(leaf.Value, level),
            ClassRecord item => FromClass(item, level),
            ArrayRecord array => FromArray(array, level),
            _ => (ZS_SerializedObject?)null,
        };
    }

    ZS_SerializedValue FromClass(ClassRecord item, int level)
    {
        // An enum.
        if (item.HasMember("value__")) return Value(item.GetRawValue("value__"), level);
        if (item.HasMember("_items") && item.HasMember("_size"))
        {
            var items = FromArray(item.GetArrayRecord("_items")!, level).AsArray!;
            return items.Take(item.GetInt32("_size")).ToList();
        }
        if (!records.Contains(item.TypeName.Name))
            return item.TypeName.FullName.StartsWith("System.", StringComparison.Ordinal)
                ? (ZS_SerializedObject?)null
                : throw new InvalidDataException($"There is no record {item.TypeName.Name}.");
        var data = new ZS_SerializedObject();
        foreach (string member in item.MemberNames) data[member] = Value(item.GetRawValue(member), level + 1);
        return data;
    }

    ZS_SerializedValue FromArray(ArrayRecord array, int level) => array switch
    {
        SZArrayRecord<SerializationRecord> items => FromItems(items, level),
        SZArrayRecord<string> items => FromItems(items, level),
        SZArrayRecord<int> items => FromItems(items, level),
        SZArrayRecord<float> items => FromItems(items, level),
        SZArrayRecord<bool> items => FromItems(items, level),
        _ => (ZS_SerializedValue[]?)null,
    };

    ZS_SerializedValue FromItems<T>(SZArrayRecord<T> array, int level)
    {
        Count(array.Length);
        return Array.ConvertAll(array.GetArray(), item => Value(item, level + 1));
    }

    void Count(int more)
    {
        count += more;
        if (count > MostValues) throw new InvalidDataException($"It holds more than {MostValues} values.");
    }
}
