using System.Collections;
using System.Reflection;
using Tormalyn;

namespace Tests.Persistence;

/// <summary>Finds the fields that a loaded save has lost.</summary>
static class FieldComparison
{
    /// <summary>
    /// The fields that aren't saved, because the game restores them from its tables or receives them from the server.
    /// </summary>
    static readonly HashSet<string> restoredFields =
    [
        .. GetNames<LootChest>("name desc icon hoursUnilOpenable costAtMaxHours rollsMin rollsMax"),
        .. GetNames<RuneDef>("Name desc toggle"),
        .. GetNames<TimedBuff>("name desc useDesc icon cost attrib amount minsActive"),
        .. GetNames<GlobalGoal>("HasKnownType secsLeft secsUntil stringVersion syncTimeSinceStartup"),
        .. GetNames<PlayerServerData>("NewEntries"),
        .. GetNames<PlayerDef>("bundlesGiven"),
    ];

    /// <summary>
    /// Returns the names of all fields whose values differ, such as "PlayerDef.level". Also compares the objects that
    /// the fields contain.
    /// </summary>
    public static string[] FindLostFields(object saved, object? loaded) =>
        [.. CompareValues(saved.GetType().Name, saved, loaded).Except(restoredFields)];

    static IEnumerable<string> GetNames<T>(string fields) =>
        fields.Split(' ').Select(field => $"{typeof(T).Name}.{field}");

    static IEnumerable<string> CompareValues(string name, object? saved, object? loaded)
    {
        bool isSimpleValue = saved is null or string or Enum || saved.GetType().IsPrimitive;
        if (isSimpleValue || loaded is null) return Equals(saved, loaded) ? [] : [name];
        if (saved is not IEnumerable savedList) return CompareFields(saved!, loaded);

        object?[] savedItems = [.. savedList.Cast<object?>()];
        object?[] loadedItems = [.. ((IEnumerable)loaded).Cast<object?>()];
        if (savedItems.Length != loadedItems.Length) return [name];
        return savedItems.Zip(loadedItems).SelectMany(pair => CompareValues(name, pair.First, pair.Second));
    }

    static IEnumerable<string> CompareFields(object saved, object loaded) =>
        saved.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public)
            .Where(field => !field.IsDefined(typeof(DeprecatedAttribute)))
            .SelectMany(field => CompareValues(
                $"{field.DeclaringType!.Name}.{field.Name}", field.GetValue(saved), field.GetValue(loaded)));
}
