using System.Diagnostics.CodeAnalysis;

namespace Tormalyn;

/// <summary>Methods that change a list in place. Some of them return the list, so that calls can be chained.</summary>
public static partial class ZelkUtils
{
    /// <summary>Empties the list, or creates it if it is null. An existing list keeps its capacity.</summary>
    public static void AllocOrClear<T>([NotNull] ref List<T>? list)
    {
        if (list is null) list = [];
        else list.Clear();
    }

    public static List<T> AddAndGet<T>(List<T> list, T item)
    {
        list.Add(item);
        return list;
    }

    public static List<T> ClearAndGet<T>(List<T> list)
    {
        list.Clear();
        return list;
    }

    public static void ClearAndAdd<T>(List<T> list, T value)
    {
        list.Clear();
        list.Add(value);
    }

    public static List<T> InsertAndGet<T>(List<T> list, int index, T item)
    {
        list.Insert(index, item);
        return list;
    }

    public static List<T> RemoveAtAndGet<T>(List<T> list, int atIndex)
    {
        list.RemoveAt(atIndex);
        return list;
    }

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

    /// <summary>
    /// Adds a value unless it is null or a destroyed scene object. Returns true if the value was added.
    /// </summary>
    public static bool AddIfNotNull<T>(List<T> list, T? value, bool throwNull = false, string msg = "")
    {
        if (IsNullOrDestroyed(value))
        {
            if (throwNull) throw new NullReferenceException(msg);
            return false;
        }
        list.Add(value!);
        return true;
    }

    static bool IsNullOrDestroyed(object? value) => value is null || (value is Entity entity && !entity.Exists());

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

    /// <summary>Removes all items except the one with this index. If there is no such item, empties the list.</summary>
    public static List<T> RemoveAllExcept<T>(List<T> list, int except)
    {
        T[] remaining = InBounds(list, except) ? [list[except]] : [];
        list.Clear();
        list.AddRange(remaining);
        return list;
    }

    /// <summary>
    /// Calls <paramref name="add"/> or <paramref name="remove"/> until the list has <paramref name="newSize"/> items.
    /// Items are removed from the end.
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

    /// <summary>Adds default values until the list has reached its current capacity.</summary>
    public static void FillToCapacity<T>(List<T?> list)
    {
        int missingCount = list.Capacity - list.Count;
        for (int i = 0; i < missingCount; i++) list.Add(default);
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

    /// <summary>Swaps an item with the next one, or the last item with the first.</summary>
    public static void MoveElementDown<T>(IList<T> list, int elementIndex) =>
        Swap(list, elementIndex, elementIndex + 1 < list.Count ? elementIndex + 1 : 0);

    /// <summary>Swaps an item with the previous one, or the first item with the last.</summary>
    public static void MoveElementUp<T>(IList<T> list, int elementIndex) =>
        Swap(list, elementIndex, elementIndex > 0 ? elementIndex - 1 : list.Count - 1);

    /// <summary>
    /// Moves all items by one index, forward or back. The item that leaves the list at one end returns at the other
    /// end.
    /// </summary>
    public static IList<T> Shift<T>(IList<T> list, bool forward)
    {
        int last = list.Count - 1;
        if (forward)
        {
            var item = list[last];
            for (int i = last; i > 0; i--) list[i] = list[i - 1];
            list[0] = item;
        }
        else
        {
            var item = list[0];
            for (int i = 0; i < last; i++) list[i] = list[i + 1];
            list[last] = item;
        }
        return list;
    }

    /// <summary>
    /// Makes duplicate names unique by adding the postfix. In the postfix, "$" is replaced with 1, 2, 3 and so on.
    /// </summary>
    public static IList<T> Uniqify<T>(IList<T> list, string postfix, Func<T, string> selector,
        Action<IList<T>, int, string> set)
    {
        foreach (var (_, indices) in GetDuplicates(list, selector).ToArray())
        {
            for (int i = 0; i < indices.Length; i++)
            {
                string name = selector(list[indices[i]]);
                set(list, indices[i], name + postfix.Replace("$", $"{i + 1}"));
            }
        }
        return list;
    }
}
