using System.Runtime.CompilerServices;

namespace Tormalyn;

/// <summary>
/// Reads and writes saved values of one type. <see cref="ValueSerializers"/> registers an instance for each type that a
/// save can contain.
/// </summary>
abstract class ValueSerializer<T>
{
    static ValueSerializer<T>? instance;

    public static ValueSerializer<T> Instance
    {
        get
        {
            if (instance is null) ValueSerializers.RegisterAll();
            return instance ?? throw new NotSupportedException($"{typeof(T).Name} is not saved.");
        }
        set => instance = value;
    }

    public abstract void Write(BinaryWriter writer, T? value);

    /// <summary>
    /// Copies saved data into a field. If the field already contains an object, the object is updated, so that values
    /// missing from the data don't change.
    /// </summary>
    public abstract void Read(ref T? field, in ZS_SerializedValue data);

    /// <summary>Writes the type and the number of elements of a container, before its elements.</summary>
    /// <param name="count">The number of elements, or null if the container itself is null.</param>
    protected static void WriteContainerHeader(BinaryWriter writer, ZS_SerializedType containerType, int? count)
    {
        writer.Write((byte)containerType);
        writer.Write(count ?? ZelkSerializer.NULL);
    }
}

/// <summary>Serializes a value without inner values, such as a number or a text.</summary>
sealed class SimpleValueSerializer<T>(
    ZS_SerializedType type, Action<BinaryWriter, T?> write, Func<ZS_SerializedValue, T?> read) : ValueSerializer<T>
{
    public override void Write(BinaryWriter writer, T? value)
    {
        writer.Write((byte)type);
        write(writer, value);
    }

    public override void Read(ref T? field, in ZS_SerializedValue data) => field = read(data);
}

sealed class EnumSerializer<T> : ValueSerializer<T> where T : struct, Enum
{
    public override void Write(BinaryWriter writer, T value)
    {
        writer.Write((byte)ZS_SerializedType.Int);
        writer.Write(Unsafe.BitCast<T, int>(value));
    }

    public override void Read(ref T field, in ZS_SerializedValue data) => field = Unsafe.BitCast<int, T>(data.AsInt);
}

/// <summary>
/// Writes an empty object in place of a date, and leaves the field unchanged when reading. The save format doesn't
/// support dates.
/// </summary>
sealed class DateTimeSerializer : ValueSerializer<DateTime>
{
    public override void Write(BinaryWriter writer, DateTime value) =>
        WriteContainerHeader(writer, ZS_SerializedType.Object, 0);

    public override void Read(ref DateTime field, in ZS_SerializedValue data) { }
}

/// <summary>
/// Serializes lists. Reading never shortens an existing list: the game's tables may have more rows than when the list
/// was saved.
/// </summary>
sealed class ListSerializer<T> : ValueSerializer<List<T?>>
{
    public override void Write(BinaryWriter writer, List<T?>? value)
    {
        WriteContainerHeader(writer, ZS_SerializedType.List, value?.Count);
        if (value is null) return;

        var itemSerializer = ValueSerializer<T>.Instance;
        foreach (var item in value) itemSerializer.Write(writer, item);
    }

    public override void Read(ref List<T?>? field, in ZS_SerializedValue data)
    {
        if (data.AsList is not { } savedItems)
        {
            field = null;
            return;
        }

        ZelkSerializer.CheckSavedSize(savedItems.Count);
        field ??= new(savedItems.Count);
        field.EnsureCapacity(savedItems.Count);
        while (field.Count < savedItems.Count) field.Add(default);

        var itemSerializer = ValueSerializer<T>.Instance;
        for (int i = 0; i < savedItems.Count; i++)
        {
            T? item = default;
            itemSerializer.Read(ref item, savedItems[i]);
            field[i] = item;
        }
    }
}

/// <summary>
/// Serializes arrays. After reading, an array has the saved length, but at most <paramref name="maxLength"/> elements.
/// </summary>
sealed class ArraySerializer<T>(int maxLength = int.MaxValue) : ValueSerializer<T?[]>
{
    public override void Write(BinaryWriter writer, T?[]? value)
    {
        WriteContainerHeader(writer, ZS_SerializedType.Array, value?.Length);
        if (value is null) return;

        var itemSerializer = ValueSerializer<T>.Instance;
        foreach (var item in value) itemSerializer.Write(writer, item);
    }

    public override void Read(ref T?[]? field, in ZS_SerializedValue data)
    {
        if (data.AsArray is not { } savedItems)
        {
            field = null;
            return;
        }

        int length = Math.Min(savedItems.Length, maxLength);
        ZelkSerializer.CheckSavedSize(length);
        if (field?.Length != length) field = new T?[length];

        var itemSerializer = ValueSerializer<T>.Instance;
        for (int i = 0; i < length; i++)
        {
            T? item = default;
            itemSerializer.Read(ref item, savedItems[i]);
            field[i] = item;
        }
    }
}

/// <summary>Serializes an object as a list of keys and values.</summary>
/// <param name="readOrWriteFields">Reads or writes all fields of an object.</param>
sealed class RecordSerializer<T>(Action<T, FieldSerializer> readOrWriteFields) : ValueSerializer<T>
    where T : class, new()
{
    public override void Write(BinaryWriter writer, T? value)
    {
        // The number of fields isn't known yet, so 0 is written first and replaced afterwards.
        WriteContainerHeader(writer, ZS_SerializedType.Object, value is null ? null : 0);
        if (value is null) return;

        var stream = writer.BaseStream;
        long fieldsStart = stream.Position;
        var fields = new FieldSerializer(writer, null);
        readOrWriteFields(value, fields);

        long fieldsEnd = stream.Position;
        stream.Position = fieldsStart - sizeof(int);
        writer.Write(fields.WrittenCount);
        stream.Position = fieldsEnd;
    }

    public override void Read(ref T? field, in ZS_SerializedValue data)
    {
        if (data.AsObject is { } savedFields)
        {
            field ??= new();
            readOrWriteFields(field, new(null, savedFields));
        }
        else
        {
            field = null;
        }
    }
}

/// <summary>
/// Writes the fields of one object if a writer is given. Otherwise reads them from <paramref name="savedFields"/>.
/// </summary>
sealed class FieldSerializer(BinaryWriter? writer, ZS_SerializedObject? savedFields)
{
    /// <summary>Number of fields that were written.</summary>
    public int WrittenCount { get; private set; }

    /// <summary>Writes the field, or reads it if the saved data contains its key.</summary>
    public void ReadOrWrite<T>(string key, ref T field)
    {
        if (writer is not null)
        {
            WrittenCount++;
            writer.Write(key);
            ValueSerializer<T>.Instance.Write(writer, field);
            return;
        }

        ZelkSerializer.CheckSavedSize(valueCount: 1, textLength: key.Length);
        if (savedFields!.TryGetValue(key, out var data)) ValueSerializer<T>.Instance.Read(ref field!, data);
    }
}
