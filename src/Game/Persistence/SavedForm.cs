using System.Runtime.CompilerServices;

namespace Tormalyn;

/// How values of one type are saved. There is one for each type that a save may hold, and none for any other.
abstract class SavedForm<T>
{
    static SavedForm<T>? known;

    public static SavedForm<T> Known
    {
        get
        {
            if (known is null) SavedForms.Prepare();
            return known ?? throw new NotSupportedException($"{typeof(T).Name} is not saved.");
        }
        set => known = value;
    }

    public abstract ZS_SerializedValue Write(T? value);

    /// Takes what was saved into a field, which may already hold something.
    public abstract void Read(ref T? field, in ZS_SerializedValue data);
}

/// A value that is written and read as a whole.
sealed class SavedLeaf<T>(Func<T?, ZS_SerializedValue> write, Func<ZS_SerializedValue, T?> read) : SavedForm<T>
{
    public override ZS_SerializedValue Write(T? value) => write(value);
    public override void Read(ref T? field, in ZS_SerializedValue data) => field = read(data);
}

sealed class SavedEnum<T> : SavedForm<T> where T : struct, Enum
{
    public override ZS_SerializedValue Write(T value) => Unsafe.BitCast<T, int>(value);
    public override void Read(ref T field, in ZS_SerializedValue data) => field = Unsafe.BitCast<int, T>(data.AsInt);
}

/// The save holds an empty object for a moment, and reading it changes nothing.
sealed class SavedMoment : SavedForm<DateTime>
{
    public override ZS_SerializedValue Write(DateTime value) => new ZS_SerializedObject();
    public override void Read(ref DateTime field, in ZS_SerializedValue data) { }
}

/// Lists grow to the saved count and are never shortened: tables may have got more rows since.
sealed class SavedList<T> : SavedForm<List<T?>>
{
    public override ZS_SerializedValue Write(List<T?>? value)
    {
        if (value is null) return (List<ZS_SerializedValue>?)null;
        var form = SavedForm<T>.Known;
        var list = new List<ZS_SerializedValue>(value.Count);
        foreach (var entry in value) list.Add(form.Write(entry));
        return list;
    }

    public override void Read(ref List<T?>? field, in ZS_SerializedValue data)
    {
        if (data.AsList is not { } saved)
        {
            field = null;
            return;
        }
        field ??= new(saved.Count);
        field.EnsureCapacity(saved.Count);
        while (field.Count < saved.Count) field.Add(default);
        var form = SavedForm<T>.Known;
        for (int i = 0; i < saved.Count; i++)
        {
            T? entry = default;
            form.Read(ref entry, saved[i]);
            field[i] = entry;
        }
    }
}

/// Arrays take the saved length, up to the longest that makes sense.
sealed class SavedArray<T>(int longest = int.MaxValue) : SavedForm<T?[]>
{
    public override ZS_SerializedValue Write(T?[]? value)
    {
        if (value is null) return (ZS_SerializedValue[]?)null;
        var form = SavedForm<T>.Known;
        var array = new ZS_SerializedValue[value.Length];
        for (int i = 0; i < value.Length; i++) array[i] = form.Write(value[i]);
        return array;
    }

    public override void Read(ref T?[]? field, in ZS_SerializedValue data)
    {
        if (data.AsArray is not { } saved)
        {
            field = null;
            return;
        }
        int length = Math.Min(saved.Length, longest);
        if (field?.Length != length) field = new T?[length];
        var form = SavedForm<T>.Known;
        for (int i = 0; i < length; i++)
        {
            T? entry = default;
            form.Read(ref entry, saved[i]);
            field[i] = entry;
        }
    }
}

/// A record is saved by the keys of its table.
sealed class SavedRecord<T>(Action<T, SavedKeys> keys) : SavedForm<T> where T : class, new()
{
    int count;

    public override ZS_SerializedValue Write(T? value)
    {
        if (value is null) return (ZS_SerializedObject?)null;
        var data = new ZS_SerializedObject(count);
        keys(value, new(data, isReading: false));
        count = data.Count;
        return data;
    }

    public override void Read(ref T? field, in ZS_SerializedValue data)
    {
        if (data.AsObject is not { } saved)
        {
            field = null;
            return;
        }
        keys(field ??= new(), new(saved, isReading: true));
    }
}

/// Goes along the keys of one record, writing or reading each field.
readonly struct SavedKeys(ZS_SerializedObject data, bool isReading)
{
    public void Field<T>(string key, ref T field)
    {
        if (!isReading) data.Add(key, SavedForm<T>.Known.Write(field));
        else if (data.TryGetValue(key, out var saved)) SavedForm<T>.Known.Read(ref field!, saved);
    }
}
