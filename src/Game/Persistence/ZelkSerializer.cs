using System.Text;

namespace Tormalyn;

/// <summary>
/// Turns saved records into values and values into a stream of tagged bytes, and back. One writer and one reader are in
/// use at a time; only the game's thread saves and loads.
/// </summary>
public static partial class ZelkSerializer
{
    /// <summary>The count of a container that is not there.</summary>
    public const int NULL = -1;

    // The deepest save has seven levels. A damaged one must not use up the stack.
    const int DeepestLevel = 64;

    public static BinaryWriter Writer;
    public static BinaryReader Reader;

    // How many more values the stream can hold at most. Damaged counts are refused before memory is reserved for them.
    static long valuesLeft;

    // What all that has been read will take when it is saved again. A few bytes can stand for thousands: records in which
    // everything is left out, or a long text that is named again and again.
    static long bytesAgain;

    public static IDisposable NewWriteStream(Stream stream) => Writer = new BinaryWriter(stream, new UTF8Encoding(false));

    public static IDisposable NewReadStream(Stream stream)
    {
        valuesLeft = stream.Length - stream.Position;
        return Reader = new BinaryReader(stream, new UTF8Encoding(false));
    }

    /// <summary>Writes a record, or any other value that a save may hold.</summary>
    public static void Serialize<T>(T? value) => ValueSerializer<T>.Instance.Write(Writer, value);

    /// <summary>Reads one. <paramref name="output"/> stays as it is when the stream can't be read.</summary>
    public static ZS_Result Deserialize<T>(ref T? output)
    {
        var result = DeserializeData(out var data);
        if (result.IsSuccessful) ConvertFromData(ref output, data);
        return result;
    }

    /// <summary>The values that a save of this would hold.</summary>
    public static ZS_SerializedValue ConvertToData<T>(T? value)
    {
        var stream = new MemoryStream();
        ValueSerializer<T>.Instance.Write(new BinaryWriter(stream), value);
        stream.Position = 0;
        var reader = Reader;
        NewReadStream(stream);
        DeserializeData(out var data);
        Reader = reader;
        return data;
    }

    /// <summary>
    /// Brings <paramref name="output"/> up to what was saved: what the save does not mention keeps its value.
    /// </summary>
    public static void ConvertFromData<T>(ref T? output, ZS_SerializedValue data)
    {
        bytesAgain = 0;
        ValueSerializer<T>.Instance.Read(ref output, data);

        // `CheckSavedSize` doesn't know the size of records that the data leaves out, so the result is measured too. Half of the
        // largest file leaves room for everything that the heroes will still earn.
        var stream = new MemoryStream();
        ValueSerializer<T>.Instance.Write(new BinaryWriter(stream), output);
        if (stream.Length > SaveDataManager.MaxFileSize / 2) ThrowTooLarge();
    }

    /// <summary>
    /// Estimates the size of what is being read, and refuses it before it uses up the memory. Most values take five
    /// bytes.
    /// </summary>
    internal static void CheckSavedSize(int values, int textLength = 0)
    {
        bytesAgain += 5L * values + textLength;
        if (bytesAgain > SaveDataManager.MaxFileSize) ThrowTooLarge();
    }

    static void ThrowTooLarge() => throw new InvalidDataException("Saved again, it would be too large to be read.");

    /// <summary>Writes one value with everything below it.</summary>
    public static void SerializeData(ZS_SerializedValue data)
    {
        Writer.Write((byte)data.Type);
        switch (data.Type)
        {
            case ZS_SerializedType.Int: Writer.Write(data.AsInt); break;
            case ZS_SerializedType.UInt64: Writer.Write(data.AsUInt64); break;
            case ZS_SerializedType.Float: Writer.Write(data.AsFloat); break;
            case ZS_SerializedType.Bool: Writer.Write(data.AsBool); break;
            case ZS_SerializedType.String: Writer.Write(data.AsString ?? ""); break;
            case ZS_SerializedType.List:
                Writer.Write(data.AsList?.Count ?? NULL);
                if (data.AsList is { } list) foreach (var value in list) SerializeData(value);
                break;
            case ZS_SerializedType.Array:
                Writer.Write(data.AsArray?.Length ?? NULL);
                if (data.AsArray is { } array) foreach (var value in array) SerializeData(value);
                break;
            case ZS_SerializedType.Object:
                Writer.Write(data.AsObject?.Count ?? NULL);
                if (data.AsObject is not { } map) break;
                foreach (var (key, value) in map)
                {
                    Writer.Write(key);
                    SerializeData(value);
                }
                break;
        }
    }

    /// <summary>
    /// Reads one value with everything below it. Data that ends too early or holds impossible counts raises an error.
    /// </summary>
    public static ZS_Result DeserializeData(out ZS_SerializedValue value) => Read(out value, 0);

    static ZS_Result Read(out ZS_SerializedValue value, int level)
    {
        if (level > DeepestLevel) throw new InvalidDataException($"The values are nested deeper than {DeepestLevel} levels.");
        value = default;
        byte tag = Reader.ReadByte();
        switch ((ZS_SerializedType)tag)
        {
            case ZS_SerializedType.Int: value = Reader.ReadInt32(); break;
            case ZS_SerializedType.UInt64: value = Reader.ReadUInt64(); break;
            case ZS_SerializedType.Float: value = Reader.ReadSingle(); break;
            case ZS_SerializedType.Bool: value = Reader.ReadBoolean(); break;
            case ZS_SerializedType.String: value = Reader.ReadString(); break;
            case ZS_SerializedType.List: return ReadList(out value, level);
            case ZS_SerializedType.Array: return ReadArray(out value, level);
            case ZS_SerializedType.Object: return ReadObject(out value, level);
            default: return ZS_Result.Failure("Unknown type code `{0}` at position `{1}`", tag, Reader.BaseStream.Position);
        }
        return ZS_Result.Success();
    }

    static ZS_Result ReadList(out ZS_SerializedValue value, int level)
    {
        int count = ReadCount();
        var list = count == NULL ? null : new List<ZS_SerializedValue>(count);
        value = list;
        for (int i = 0; i < count; i++)
        {
            var result = Read(out var entry, level + 1);
            if (!result.IsSuccessful) return result;
            list!.Add(entry);
        }
        return ZS_Result.Success();
    }

    static ZS_Result ReadArray(out ZS_SerializedValue value, int level)
    {
        int count = ReadCount();
        var array = count == NULL ? null : new ZS_SerializedValue[count];
        value = array;
        for (int i = 0; i < count; i++)
        {
            var result = Read(out array![i], level + 1);
            if (!result.IsSuccessful) return result;
        }
        return ZS_Result.Success();
    }

    static ZS_Result ReadObject(out ZS_SerializedValue value, int level)
    {
        int count = ReadCount();
        var map = count == NULL ? null : new ZS_SerializedObject(count);
        value = map;
        for (int i = 0; i < count; i++)
        {
            string key = Reader.ReadString();
            var result = Read(out var entry, level + 1);
            if (!result.IsSuccessful) return result;
            map![key] = entry;
        }
        return ZS_Result.Success();
    }

    static int ReadCount()
    {
        int count = Reader.ReadInt32();
        // Every value takes two bytes at least.
        if (count < NULL || count > valuesLeft / 2)
            throw new InvalidDataException($"A container of {count} values does not fit into the rest of the data.");
        valuesLeft -= 2L * Math.Max(count, 0);
        return count;
    }
}
