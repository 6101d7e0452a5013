/*
 * Searches, compares, filters and combines sequences. The IndexOf overload with a predicate does
 * the scanning for the value search, the methods that fall back to zero and two of the overloads
 * that return an index. Methods that return IEnumerable through LINQ run only when enumerated and
 * read their source again each time, while those that return a List or an array, and the Foreach
 * methods, do their work at once. Nothing is stored between calls.
 */
namespace Tormalyn;

/// <summary>Searches and compares lists, and creates new lists from them.</summary>
public static partial class ZelkUtils
{
    /// <summary>Compares two values. Two null values are equal.</summary>
    public static bool GenericEquals<T>(T? a, T? b) => a is null ? b is null : a.Equals(b);

    public static bool AreEqual<T>(T[] a, T[] b) => EqualElements(a, b);

    /// <summary>
    /// Compares items by position with their default equality, so order matters. The count check
    /// avoids comparing items of lists that can't be equal.
    /// </summary>
    public static bool EqualElements<T>(IReadOnlyList<T> source, IReadOnlyList<T> other) =>
        source.Count == other.Count && source.SequenceEqual(other);

    /// <summary>
    /// Same comparison as EqualElements, but a null list gives an ArgumentNullException that names
    /// the argument.
    /// </summary>
    public static bool IsEqualTo<T>(IReadOnlyList<T> left, IReadOnlyList<T> right)
    {
        ArgumentNullException.ThrowIfNull(left);
        ArgumentNullException.ThrowIfNull(right);
        return EqualElements(left, right);
    }

    public static bool InBounds<T>(IReadOnlyCollection<T> list, int i) => i >= 0 && i < list.Count;
    public static bool IsEmpty<T>(IReadOnlyCollection<T> list) => list.Count == 0;
    public static bool IsNullOrEmpty<T>(IReadOnlyCollection<T>? list) => list is null || list.Count == 0;
    /// <summary>
    /// Gives -1 for an empty list, which InBounds rejects.
    /// </summary>
    public static int LastIndex<T>(IReadOnlyCollection<T> list) => list.Count - 1;
    /// <summary>
    /// Compares the number of distinct items with the total: "a", "b", "a" has 2 distinct items out
    /// of 3, so it isn't unique. An empty list is unique.
    /// </summary>
    public static bool IsUnique<T>(IReadOnlyCollection<T> list) => list.Distinct().Count() == list.Count;

    /// <summary>
    /// Goes through GenericEquals, so a null item can be searched for. Returns the first match, or
    /// -1.
    /// </summary>
    public static int IndexOf<T>(IEnumerable<T> e, T item) => IndexOf(e, candidate => GenericEquals(candidate, item));

    public static int IndexOf<T>(IEnumerable<T> e, Func<T, bool> match)
    {
        int index = 0;
        foreach (var item in e)
        {
            if (match(item)) return index;
            index++;
        }
        return -1;
    }

    /// <summary>
    /// Turns -1 into 0. A result of 0 therefore means a match at the start, no match or an empty
    /// list, where 0 isn't a valid index.
    /// </summary>
    public static int IndexOfZeroIfNotFound<T>(IEnumerable<T> list, T value) => Math.Max(IndexOf(list, value), 0);
    public static int IndexOfZeroIfNotFound<T>(IEnumerable<T> list, Func<T, bool> match) =>
        Math.Max(IndexOf(list, match), 0);
    /// <summary>
    /// Returns the position of the value, not the value, or -1 if it is missing.
    /// </summary>
    public static int FindValue<T>(T[] array, T value) => Array.IndexOf(array, value);
    public static int FindIndex<T>(T[] array, T value) => Array.IndexOf(array, value);

    public static bool ContainsValue<T>(IEnumerable<T> e, T wanted) => e.Contains(wanted);
    public static bool Contains<T>(IEnumerable<T> e, Func<T, bool> match) => e.Any(match);

    public static bool ContainsValue<T>(IEnumerable<T> e, T wanted, out int index)
    {
        index = IndexOf(e, wanted);
        return index >= 0;
    }

    public static bool Contains<T>(IEnumerable<T> e, Func<T, bool> match, out int index)
    {
        index = IndexOf(e, match);
        return index >= 0;
    }

    /// <summary>
    /// Uses the list's own IndexOf, so the list decides what counts as equal, not GenericEquals.
    /// </summary>
    public static bool Contains<T>(IList<T> list, T item, out int index)
    {
        index = list.IndexOf(item);
        return index >= 0;
    }

    public static bool AnyIs<T>(IEnumerable<object?> items) => items.Any(static item => item is T);

    /// <summary>Returns the value of a key, or the default if the key is missing. Never adds the key.</summary>
    public static V? ValueOrDefault<K, V>(IReadOnlyDictionary<K, V> dictionary, K key) =>
        dictionary.GetValueOrDefault(key);
    /// <summary>
    /// The default is used only if the key is missing. A null stored under the key is returned as
    /// null.
    /// </summary>
    public static V ValueOrDefault<K, V>(IReadOnlyDictionary<K, V> dictionary, K key, V defaultValue) =>
        dictionary.GetValueOrDefault(key, defaultValue);

    /// <summary>
    /// Pairs keys and values by position. Surplus values are ignored, but too few values or a
    /// repeated key throws an exception.
    /// </summary>
    public static Dictionary<K, V> CreateDictionary<K, V>(IEnumerable<K> keys,
        IReadOnlyList<V> values) where K : notnull =>
        keys.Select((key, index) => (key, values[index])).ToDictionary();

    /// <summary>
    /// The copy is shallow: items of a reference type are shared by both arrays.
    /// </summary>
    public static T[] GetArrayCopy<T>(T[] array) => (T[])array.Clone();
    public static List<T> Filter<T>(IEnumerable<T> list, Func<T, bool> filterPredicate) =>
        [.. list.Where(filterPredicate)];
    public static List<T> ClearNulls<T>(IEnumerable<T> list) =>
        [.. list.Where(static item => !IsNullOrDestroyed(item))];
    public static IEnumerable<T> Disinclude<T>(IEnumerable<T> e, T value) =>
        e.Where(item => !GenericEquals(item, value));

    /// <summary>
    /// Returns each item that occurs more than once, with all its indices.
    /// </summary>
    public static IEnumerable<(T First, int[] Indices)> GetDuplicates<T>(IEnumerable<T> e) =>
        GetDuplicates(e, static item => item);

    /// <summary>
    /// Groups the items by key. For each key that occurs more than once, returns the first item and all indices.
    /// </summary>
    public static IEnumerable<(T First, int[] Indices)> GetDuplicates<T, K>(IEnumerable<T> e, Func<T, K> selector) =>
        from entry in e.Select(static (item, index) => (item, index))
        group entry by selector(entry.item) into duplicates
        where duplicates.Skip(1).Any()
        select (duplicates.First().item, duplicates.Select(static entry => entry.index).ToArray());

    /// <summary>
    /// Keeps items of derived types and drops null items, since null is an instance of no type.
    /// </summary>
    public static IEnumerable<T> OfType<T>(IEnumerable<T> items, Type ofType) =>
        items.Where(item => ofType.IsInstanceOfType(item));
    /// <summary>
    /// Stops at the end of the shorter sequence.
    /// </summary>
    public static IEnumerable<R> Zip<A, B, R>(IEnumerable<A> first, IEnumerable<B> second,
        Func<A, B, R> resultSelector) =>
        first.Zip(second, resultSelector);

    /// <summary>Returns all items that are in at least one of the lists, without duplicates.</summary>
    public static IEnumerable<T> UnionAll<T>(IEnumerable<IEnumerable<T>> lists,
        IEqualityComparer<T>? comparer = null) =>
        lists.SelectMany(static list => list).Distinct(comparer);

    /// <summary>Returns the items that are in all of the lists, without duplicates.</summary>
    public static List<T> IntersectAll<T>(IEnumerable<IEnumerable<T>> lists, IEqualityComparer<T>? comparer = null)
    {
        // First would throw on an empty sequence. The outer sequence is enumerated again below, so
        // it must give the same lists each time.
        if (!lists.Any()) return [];

        // Distinct is needed for a single list, where no Intersect follows to remove duplicates.
        // The result keeps the order of the first list.
        var common = lists.First().Distinct(comparer);
        // Each pass only wraps the query, which runs once in the return below. For 1, 2, 2, 3 and
        // 3, 2 the result is 2, 3.
        foreach (var list in lists.Skip(1)) common = common.Intersect(list, comparer);
        return [.. common];
    }

    /// <summary>Calls the action with each index of the list. The action may remove items from the list.</summary>
    public static void For<T>(IReadOnlyCollection<T> sequence, Action<int> act)
    {
        for (int i = 0; i < sequence.Count; i++) act(i);
    }

    public static void For<T>(IReadOnlyCollection<T> sequence, int start, Func<int, bool> predicate, int increment,
        Action<int> act)
    {
        // Only the predicate ends the loop, and it is tested before the first call. To go backward
        // over three items, start at 2, test i >= 0 and use an increment of -1.
        for (int i = start; predicate(i); i += increment) act(i);
    }

    public static IEnumerable<T> Foreach<T>(IEnumerable<T> enumerable, Action<T> action) =>
        Foreach(enumerable, (item, _) => action(item));

    /// <summary>
    /// Runs the action at once, unlike a LINQ query.
    /// </summary>
    public static IEnumerable<T> Foreach<T>(IEnumerable<T> enumerable, Action<T, int> action)
    {
        int index = 0;
        foreach (var item in enumerable)
        {
            action(item, index);
            index++;
        }
        // This is the source itself, not a copy. If it is a lazy query, enumerating the result
        // runs that query again.
        return enumerable;
    }

    public static void Print<T>(IEnumerable<T> enumerable, Action<string> output) =>
        Foreach(enumerable, item => output($"{item}"));

    /// <summary>Returns a hash code for several values. Depends on their order.</summary>
    public static int CombineHashCodes<A, B>(A item0, B item1) =>
        unchecked(16337 + 31 * item0!.GetHashCode() + item1!.GetHashCode());
    /// <summary>
    /// Same pattern as above with one more step: 961 is 31 × 31, and 506447 is 17 × 31 × 31 × 31,
    /// where 16337 is 17 × 31 × 31. Overflow wraps around because of unchecked. A null reference
    /// throws, since the ! only silences the compiler.
    /// </summary>
    public static int CombineHashCodes<A, B, C>(A item0, B item1, C item2) =>
        unchecked(506447 + 961 * item0!.GetHashCode() + 31 * item1!.GetHashCode() + item2!.GetHashCode());
}
