using System.Text;

namespace Tormalyn;

/// <summary>
/// Converts objects to the game's save format and back. Not thread-safe: <see cref="Writer"/> and <see cref="Reader"/>
/// are shared, so only the main thread may save and load.
/// </summary>
public static partial class ZelkSerializer
{
    /// <summary>Stored in place of the number of elements if a container is null.</summary>
    public const int NULL = -1;

    /// <summary>
    /// Maximum depth of nested values. Normal saves have up to 7 levels. The limit prevents a stack overflow when
    /// damaged data is read.
    /// </summary>
    const int maxDepth = 64;

    public static BinaryWriter Writer;
    public static BinaryReader Reader;

    /// <summary>
    /// Number of bytes in the stream that can still belong to new values. If a container claims to have more values
    /// than that, the data is damaged, and no memory is allocated for them.
    /// </summary>
    static long remainingBytes;

    /// <summary>
    /// Estimated size of the data if it is saved again. It can be much larger than the file, for example if the file
    /// contains many objects without fields, or refers to the same long text many times.
    /// </summary>
    static long estimatedSaveSize;

    public static IDisposable NewWriteStream(Stream stream)
    {
        Writer = new BinaryWriter(stream, new UTF8Encoding(false));
        return Writer;
    }

    public static IDisposable NewReadStream(Stream stream)
    {
        remainingBytes = stream.Length - stream.Position;
        Reader = new BinaryReader(stream, new UTF8Encoding(false));
        return Reader;
    }

    /// <summary>Writes an object or any other value that a save can contain.</summary>
    public static void Serialize<T>(T? value) => ValueSerializer<T>.Instance.Write(Writer, value);

    /// <summary>Reads a value. <paramref name="output"/> doesn't change if the value can't be read.</summary>
    public static ZS_Result Deserialize<T>(ref T? output)
    {
        var result = DeserializeData(out var data);
        if (result.IsSuccessful) ConvertFromData(ref output, data);
        return result;
    }

    /// <summary>Converts an object to the values that a save of the object would contain.</summary>
    public static ZS_SerializedValue ConvertToData<T>(T? value)
    {
        var stream = new MemoryStream();
        ValueSerializer<T>.Instance.Write(new BinaryWriter(stream), value);
        stream.Position = 0;

        var previousReader = Reader;
        NewReadStream(stream);
        DeserializeData(out var data);
        Reader = previousReader;
        return data;
    }

    /// <summary>
    /// Copies saved data into an object. Fields that are missing from the data keep their values. Throws an exception
    /// if the object would be too large to be loaded again after the next save.
    /// </summary>
    public static void ConvertFromData<T>(ref T? output, ZS_SerializedValue data)
    {
        estimatedSaveSize = 0;
        ValueSerializer<T>.Instance.Read(ref output, data);

        // CheckSavedSize can't include objects that are missing from the data and were created with their default
        // values, so the result is measured too. It may only have half of the maximum size, because heroes grow while
        // they are played.
        var stream = new MemoryStream();
        ValueSerializer<T>.Instance.Write(new BinaryWriter(stream), output);
        if (stream.Length > SaveDataManager.MaxFileSize / 2) ThrowTooLarge();
    }

    /// <summary>
    /// Called while saved data is read. Adds values to the estimated size of the next save, and throws an exception if
    /// that save would be too large. So a damaged file is rejected before it can use up the memory.
    /// </summary>
    internal static void CheckSavedSize(int valueCount, int textLength = 0)
    {
        const long usualValueSize = 5;
        estimatedSaveSize += usualValueSize * valueCount + textLength;
        if (estimatedSaveSize > SaveDataManager.MaxFileSize) ThrowTooLarge();
    }

    static void ThrowTooLarge() => throw new InvalidDataException("The next save would be too large to load.");

    /// <summary>Writes a value, including all values inside it.</summary>
    public static void SerializeData(ZS_SerializedValue data)
    {
        Writer.Write((byte)data.Type);
        switch (data.Type)
        {
            case ZS_SerializedType.Int:
                Writer.Write(data.AsInt);
                break;
            case ZS_SerializedType.UInt64:
                Writer.Write(data.AsUInt64);
                break;
            case ZS_SerializedType.Float:
                Writer.Write(data.AsFloat);
                break;
            case ZS_SerializedType.Bool:
                Writer.Write(data.AsBool);
                break;
            case ZS_SerializedType.String:
                Writer.Write(data.AsString ?? "");
                break;
            case ZS_SerializedType.List:
                Writer.Write(data.AsList?.Count ?? NULL);
                foreach (var item in data.AsList ?? []) SerializeData(item);
                break;
            case ZS_SerializedType.Array:
                Writer.Write(data.AsArray?.Length ?? NULL);
                foreach (var item in data.AsArray ?? []) SerializeData(item);
                break;
            case ZS_SerializedType.Object:
                Writer.Write(data.AsObject?.Count ?? NULL);
                foreach (var (key, value) in data.AsObject ?? [])
                {
                    Writer.Write(key);
                    SerializeData(value);
                }
                break;
        }
    }

    /// <summary>
    /// Reads a value, including all values inside it. Throws an exception if the data ends too early or if the number
    /// of elements in a container is impossible.
    /// </summary>
    public static ZS_Result DeserializeData(out ZS_SerializedValue value) => ReadValue(out value, depth: 0);

    static ZS_Result ReadValue(out ZS_SerializedValue value, int depth)
    {
        if (depth > maxDepth) throw new InvalidDataException($"The values are nested deeper than {maxDepth} levels.");

        value = default;
        byte typeCode = Reader.ReadByte();
        switch ((ZS_SerializedType)typeCode)
        {
            case ZS_SerializedType.Int:
                value = Reader.ReadInt32();
                break;
            case ZS_SerializedType.UInt64:
                value = Reader.ReadUInt64();
                break;
            case ZS_SerializedType.Float:
                value = Reader.ReadSingle();
                break;
            case ZS_SerializedType.Bool:
                value = Reader.ReadBoolean();
                break;
            case ZS_SerializedType.String:
                value = Reader.ReadString();
                break;
            case ZS_SerializedType.List:
                return ReadList(out value, depth);
            case ZS_SerializedType.Array:
                return ReadArray(out value, depth);
            case ZS_SerializedType.Object:
                return ReadObject(out value, depth);
            default:
                long position = Reader.BaseStream.Position;
                return ZS_Result.Failure("Unknown type code `{0}` at position `{1}`", typeCode, position);
        }
        return ZS_Result.Success();
    }

    static ZS_Result ReadList(out ZS_SerializedValue value, int depth)
    {
        int count = ReadCount();
        var list = count == NULL ? null : new List<ZS_SerializedValue>(count);
        value = list;
        for (int i = 0; i < count; i++)
        {
            var result = ReadValue(out var item, depth + 1);
            if (!result.IsSuccessful) return result;

            list!.Add(item);
        }
        return ZS_Result.Success();
    }

    static ZS_Result ReadArray(out ZS_SerializedValue value, int depth)
    {
        int count = ReadCount();
        var array = count == NULL ? null : new ZS_SerializedValue[count];
        value = array;
        for (int i = 0; i < count; i++)
        {
            var result = ReadValue(out array![i], depth + 1);
            if (!result.IsSuccessful) return result;
        }
        return ZS_Result.Success();
    }

    static ZS_Result ReadObject(out ZS_SerializedValue value, int depth)
    {
        int count = ReadCount();
        var fields = count == NULL ? null : new ZS_SerializedObject(count);
        value = fields;
        for (int i = 0; i < count; i++)
        {
            string key = Reader.ReadString();
            var result = ReadValue(out var item, depth + 1);
            if (!result.IsSuccessful) return result;

            fields![key] = item;
        }
        return ZS_Result.Success();
    }

    static int ReadCount()
    {
        int count = Reader.ReadInt32();
        const int minValueSize = 2;
        if (count < NULL || count > remainingBytes / minValueSize)
        {
            throw new InvalidDataException($"A container of {count} values does not fit into the rest of the data.");
        }

        remainingBytes -= (long)minValueSize * Math.Max(count, 0);
        return count;
    }
}
