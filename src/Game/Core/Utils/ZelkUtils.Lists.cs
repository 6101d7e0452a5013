using System.Diagnostics.CodeAnalysis;

namespace Tormalyn;

/// <summary>
/// Lists that are filled, changed and put in order in place. Where the list comes back, calls can be chained.
/// </summary>
public static partial class ZelkUtils
{
    /// <summary>An empty list in any case; one that is there keeps its room.</summary>
    public static void AllocOrClear<T>([NotNull] ref List<T>? list)
    {
        if (list is null) list = [];
        else list.Clear();
    }

    public static List<T> AddAndGet<T>(List<T> list, T item) { list.Add(item); return list; }
    public static List<T> ClearAndGet<T>(List<T> list) { list.Clear(); return list; }
    public static void ClearAndAdd<T>(List<T> list, T value) { list.Clear(); list.Add(value); }
    public static List<T> InsertAndGet<T>(List<T> list, int index, T item) { list.Insert(index, item); return list; }
    public static List<T> RemoveAtAndGet<T>(List<T> list, int atIndex) { list.RemoveAt(atIndex); return list; }
    public static void Insert<T>(List<T> list, T item) => list.Insert(0, item);
    public static void AddMultiple<T>(List<T> list, params T[] items) => list.AddRange(items);
    public static void AddRange<T>(List<T> list, IEnumerable<T> collection, Func<T, bool> predicate) =>
        list.AddRange(collection.Where(predicate));
    public static void RemoveLast<T>(List<T> list) => list.RemoveAt(list.Count - 1);
    public static void SetLast<T>(IList<T> list, T value) => list[list.Count - 1] = value;

    public static bool AddIfNotExists<T>(List<T> list, T value)
    {
        if (list.Contains(value)) return false;
        list.Add(value);
        return true;
    }

    /// <summary>What was destroyed counts as nothing too.</summary>
    public static bool AddIfNotNull<T>(List<T> list, T? value, bool throwNull = false, string msg = "")
    {
        if (IsNull(value)) return throwNull ? throw new NullReferenceException(msg) : false;
        list.Add(value!);
        return true;
    }

    static bool IsNull(object? value) => value is null || value is Entity entity && !entity.Exists();

    public static void AddUniqueRange<T>(List<T> list, IEnumerable<T> collection)
    {
        foreach (var item in collection) AddIfNotExists(list, item);
    }

    public static void BatchRemove<T>(List<T> list, IEnumerable<T> items)
    {
        foreach (var item in items) list.Remove(item);
    }

    public static T RemoveAtAndReturn<T>(List<T> list, int atIndex)
    {
        var item = list[atIndex];
        list.RemoveAt(atIndex);
        return item;
    }

    public static List<T> RemoveAllExcept<T>(List<T> list, int except)
    {
        T[] rest = InBounds(list, except) ? [list[except]] : [];
        list.Clear();
        list.AddRange(rest);
        return list;
    }

    /// <summary>
    /// Brings a list to a size through its owner, who adds and removes one at a time, the last ones first.
    /// </summary>
    public static void AdjustSize<T>(IReadOnlyCollection<T> list, int newSize, Action<int> remove, Action add)
    {
        int count = list.Count;
        for (int i = count; i < newSize; i++) add();
        for (int i = count - 1; i >= newSize; i--) remove(i);
    }

    public static void UpdateList<T>([NotNull] ref List<T>? list, int newSize, T defaultValue)
    {
        list ??= [];
        while (list.Count < newSize) list.Add(defaultValue);
    }

    /// <summary>Up to the room that the list has when it is called.</summary>
    public static void FillToCapacity<T>(List<T?> list)
    {
        for (int missing = list.Capacity - list.Count; missing > 0; missing--) list.Add(default);
    }

    public static void SetToDefault<T>(IList<T?> list) => Populate(list, static _ => default);

    public static IList<T> Populate<T>(IList<T> list, Func<int, T> get)
    {
        for (int i = 0; i < list.Count; i++) list[i] = get(i);
        return list;
    }

    public static IList<T> Swap<T>(IList<T> list, int i, int j)
    {
        (list[i], list[j]) = (list[j], list[i]);
        return list;
    }

    /// <summary>The last one goes on to the front, and the first one to the end.</summary>
    public static void MoveElementDown<T>(IList<T> list, int elementIndex) =>
        Swap(list, elementIndex, elementIndex + 1 < list.Count ? elementIndex + 1 : 0);
    public static void MoveElementUp<T>(IList<T> list, int elementIndex) =>
        Swap(list, elementIndex, elementIndex > 0 ? elementIndex - 1 : list.Count - 1);

    /// <summary>All of them one place on, or back; who falls out comes in again at the other end.</summary>
    public static IList<T> Shift<T>(IList<T> list, bool forward)
    {
        int last = list.Count - 1, step = forward ? -1 : 1;
        int at = forward ? last : 0, end = last - at;
        for (var carried = list[at]; ; at += step)
        {
            list[at] = at == end ? carried : list[at + step];
            if (at == end) return list;
        }
    }

    /// <summary>Numbers those that share a name: "$" in the postfix stands for the number.</summary>
    public static IList<T> Uniqify<T>(IList<T> list, string postfix, Func<T, string> selector, Action<IList<T>, int, string> set)
    {
        foreach (var (_, places) in GetDuplicates(list, selector).ToArray())
            for (int i = 0; i < places.Length; i++)
                set(list, places[i], selector(list[places[i]]) + postfix.Replace("$", $"{i + 1}"));
        return list;
    }
}
