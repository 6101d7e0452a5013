using System.Formats.Nrbf;

namespace Tormalyn;

/// <summary>
/// Reads objects in the binary format that older versions of the game used. For security, the objects are returned as
/// plain values, so the data can't create instances of any type that is named in it.
/// </summary>
public sealed class BinaryObjectReader
{
    const int maxDepth = 64;

    // A few bytes of damaged data can describe billions of empty elements, or reference the same object many times.
    const int maxValueCount = 1_000_000;

    // Also replaces values that saves can't contain.
    static readonly ZS_SerializedValue nullObject = (ZS_SerializedObject?)null;

    readonly IReadOnlySet<string> allowedClasses;
    int valueCount;

    /// <summary>The class name of the root object, such as "PlayerDef[]".</summary>
    public string RootName { get; }
    public ZS_SerializedValue Root { get; }

    /// <summary>Reads the whole stream. Damaged data throws an exception.</summary>
    /// <param name="allowedClasses">
    /// The names of the classes to read. Objects of .NET's own classes are read as null, and other classes throw an
    /// exception.
    /// </param>
    public BinaryObjectReader(Stream stream, IReadOnlySet<string> allowedClasses)
    {
        this.allowedClasses = allowedClasses;
        var root = NrbfDecoder.Decode(stream);
        RootName = root.TypeName.Name;
        Root = ConvertValue(root, depth: 0);
    }

    ZS_SerializedValue ConvertValue(object? value, int depth)
    {
        if (depth > maxDepth) throw new InvalidDataException($"The objects are nested deeper than {maxDepth} levels.");

        CountValues(1);
        return value switch
        {
            int number => number,
            float number => number,
            bool flag => flag,
            string text => text,
            ulong number => number,
            double number => (float)number,
            long or uint or short or ushort or byte or sbyte => (int)Convert.ToInt64(value),

            // Saves have no type for dates. DateTimeSerializer expects an empty object in their place.
            DateTime => new ZS_SerializedObject(),
            PrimitiveTypeRecord primitive => ConvertValue(primitive.Value, depth),
            ClassRecord instance => ConvertObject(instance, depth),
            ArrayRecord array => ConvertArray(array, depth),
            _ => nullObject,
        };
    }

    ZS_SerializedValue ConvertObject(ClassRecord instance, int depth)
    {
        bool isEnum = instance.HasMember("value__");
        if (isEnum) return ConvertValue(instance.GetRawValue("value__"), depth);

        bool isList = instance.HasMember("_items") && instance.HasMember("_size");
        if (isList)
        {
            var items = ConvertArray(instance.GetArrayRecord("_items")!, depth).AsArray!;
            return items.Take(instance.GetInt32("_size")).ToList();
        }

        if (!allowedClasses.Contains(instance.TypeName.Name))
        {
            bool isSystemClass = instance.TypeName.FullName.StartsWith("System.", StringComparison.Ordinal);
            if (isSystemClass) return nullObject;

            throw new InvalidDataException($"The class {instance.TypeName.Name} is not allowed.");
        }

        var fields = new ZS_SerializedObject();
        foreach (string name in instance.MemberNames)
        {
            fields[name] = ConvertValue(instance.GetRawValue(name), depth + 1);
        }
        return fields;
    }

    ZS_SerializedValue ConvertArray(ArrayRecord array, int depth) => array switch
    {
        SZArrayRecord<SerializationRecord> items => ConvertItems(items, depth),
        SZArrayRecord<string> items => ConvertItems(items, depth),
        SZArrayRecord<int> items => ConvertItems(items, depth),
        SZArrayRecord<float> items => ConvertItems(items, depth),
        SZArrayRecord<bool> items => ConvertItems(items, depth),
        _ => (ZS_SerializedValue[]?)null,
    };

    ZS_SerializedValue ConvertItems<T>(SZArrayRecord<T> array, int depth)
    {
        CountValues(array.Length);
        return Array.ConvertAll(array.GetArray(), item => ConvertValue(item, depth + 1));
    }

    void CountValues(int count)
    {
        valueCount += count;
        if (valueCount > maxValueCount) throw new InvalidDataException($"There are more than {maxValueCount} values.");
    }
}
