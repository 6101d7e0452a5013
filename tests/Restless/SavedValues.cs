using System.Collections;
using System.Reflection;
using Tormalyn;

namespace Tests.Restless;

/// <summary>
/// Lists everything that the game saves, so that the tests can check that a restart doesn't change it.
/// </summary>
static class SavedValues
{
    /// <summary>Fields that change with each start or save, and a copy of what the server already knows.</summary>
    static readonly string[] ignoredFields =
        [nameof(SettingsDef.timesPlayed), nameof(SettingsDef.Version), nameof(GameSaveData.playerServerData)];

    /// <summary>Returns lines such as "Players.1.lootChests.0.tier: LootChestTier2".</summary>
    public static string[] Read(GameSaveData save, SettingsDef settings) =>
        [.. ReadFields(save, path: ""), .. ReadFields(settings, path: "")];

    static IEnumerable<string> ReadFields(object instance, string path) =>
        instance.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public)
            .Where(field => !field.IsDefined(typeof(NonSerializedAttribute)) && !ignoredFields.Contains(field.Name))
            .SelectMany(field => ReadValue(field.GetValue(instance), path + field.Name));

    static IEnumerable<string> ReadValue(object? value, string path) => value switch
    {
        null or string or ValueType => [$"{path}: {value}"],
        IEnumerable items => items.Cast<object?>().SelectMany((item, i) => ReadValue(item, $"{path}.{i}")),
        _ => ReadFields(value, path + "."),
    };
}
