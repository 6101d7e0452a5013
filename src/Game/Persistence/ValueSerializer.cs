using System.Runtime.CompilerServices;

namespace Tormalyn;

/// <summary>
/// How values of one type are saved. There is one for each type that a save may hold, and none for any other.
/// </summary>
abstract class ValueSerializer<T>
{
    static ValueSerializer<T>? known;

    public static ValueSerializer<T> Instance
    {
        get
        {
            if (known is null) ValueSerializers.RegisterAll();
            return known ?? throw new NotSupportedException($"{typeof(T).Name} is not saved.");
        }
        set => known = value;
    }

    public abstract void Write(BinaryWriter writer, T? value);

    /// <summary>Takes what was saved into a field, which may already hold something.</summary>
    public abstract void Read(ref T? field, in ZS_SerializedValue data);

    protected static void Begin(BinaryWriter writer, ZS_SerializedType container, int? count)
    {
        writer.Write((byte)container);
        writer.Write(count ?? ZelkSerializer.NULL);
    }
}

/// <summary>A value that is written and read as a whole.</summary>
sealed class SimpleValueSerializer<T>(ZS_SerializedType type, Action<BinaryWriter, T?> write, Func<ZS_SerializedValue, T?> read) : ValueSerializer<T>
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

/// <summary>Saved games hold an empty object in place of a date, and reading it changes nothing.</summary>
sealed class DateTimeSerializer : ValueSerializer<DateTime>
{
    public override void Write(BinaryWriter writer, DateTime value) => Begin(writer, ZS_SerializedType.Object, 0);
    public override void Read(ref DateTime field, in ZS_SerializedValue data) { }
}

/// <summary>Lists grow to the saved count and are never shortened: tables may have got more rows since.</summary>
sealed class ListSerializer<T> : ValueSerializer<List<T?>>
{
    public override void Write(BinaryWriter writer, List<T?>? value)
    {
        Begin(writer, ZS_SerializedType.List, value?.Count);
        if (value is null) return;
        var form = ValueSerializer<T>.Instance;
        foreach (var entry in value) form.Write(writer, entry);
    }

    public override void Read(ref List<T?>? field, in ZS_SerializedValue data)
    {
        if (data.AsList is not { } saved)
        {
            field = null;
            return;
        }
        ZelkSerializer.CheckSavedSize(saved.Count);
        field ??= new(saved.Count);
        field.EnsureCapacity(saved.Count);
        while (field.Count < saved.Count) field.Add(default);
        var form = ValueSerializer<T>.Instance;
        for (int i = 0; i < saved.Count; i++)
        {
            T? entry = default;
            form.Read(ref entry, saved[i]);
            field[i] = entry;
        }
    }
}

/// <summary>Arrays take the saved length, up to the longest that makes sense.</summary>
sealed class ArraySerializer<T>(int longest = int.MaxValue) : ValueSerializer<T?[]>
{
    public override void Write(BinaryWriter writer, T?[]? value)
    {
        Begin(writer, ZS_SerializedType.Array, value?.Length);
        if (value is null) return;
        var form = ValueSerializer<T>.Instance;
        foreach (var entry in value) form.Write(writer, entry);
    }

    public override void Read(ref T?[]? field, in ZS_SerializedValue data)
    {
        if (data.AsArray is not { } saved)
        {
            field = null;
            return;
        }
        int length = Math.Min(saved.Length, longest);
        ZelkSerializer.CheckSavedSize(length);
        if (field?.Length != length) field = new T?[length];
        var form = ValueSerializer<T>.Instance;
        for (int i = 0; i < length; i++)
        {
            T? entry = default;
            form.Read(ref entry, saved[i]);
            field[i] = entry;
        }
    }
}

/// <summary>A record is saved by the keys of its table.</summary>
sealed class RecordSerializer<T>(Action<T, FieldSerializer> visit) : ValueSerializer<T> where T : class, new()
{
    public override void Write(BinaryWriter writer, T? value)
    {
        Begin(writer, ZS_SerializedType.Object, value is null ? null : 0);
        if (value is null) return;
        var stream = writer.BaseStream;
        long start = stream.Position;
        var keys = new FieldSerializer(writer, null);
        visit(value, keys);
        // Now the count is known.
        long end = stream.Position;
        stream.Position = start - sizeof(int);
        writer.Write(keys.Count);
        stream.Position = end;
    }

    public override void Read(ref T? field, in ZS_SerializedValue data)
    {
        if (data.AsObject is { } saved) visit(field ??= new(), new(null, saved));
        else field = null;
    }
}

/// <summary>Goes along the keys of one record, writing or reading each field.</summary>
sealed class FieldSerializer(BinaryWriter? writer, ZS_SerializedObject? data)
{
    public int Count { get; private set; }

    public void ReadOrWrite<T>(string key, ref T field)
    {
        if (writer is not null)
        {
            Count++;
            writer.Write(key);
            ValueSerializer<T>.Instance.Write(writer, field);
        }
        else
        {
            ZelkSerializer.CheckSavedSize(1, textLength: key.Length);
            if (data!.TryGetValue(key, out var saved)) ValueSerializer<T>.Instance.Read(ref field!, saved);
        }
    }
}
