/*
 * Redirects the static device folder, preferences and notices to a temporary folder and a list, so
 * that tests derived from this class can save without touching other data. FillHeroes fills the
 * loaded save by reflection: Fill visits the fields of an object, and Something makes each value
 * and calls Fill again for nested objects. SaveDataManager needs a loaded save before FillHeroes
 * runs.
 */
using System.Collections;
using System.Reflection;
using Tormalyn;

namespace Tests.Persistence;

/// A data folder of its own for each test, and heroes with something in every field.
public abstract class SaveStage : Stage
{
    protected readonly string Folder = Directory.CreateTempSubdirectory("tormalyn-").FullName;
    protected string HeroFile => Path.Combine(Folder, "tyd.dat");
    protected string SettingsFile => Path.Combine(Folder, "tys.dat");
    protected readonly List<string> Notices = [];

    /// <summary>
    /// Field initializers run before the constructor body, so this is still the folder from before
    /// UseFolder.
    /// </summary>
    readonly string oldFolder = Device.Folder;

    protected SaveStage()
    {
        UseFolder(Folder);
        SaveHost.Notice = (title, _) => Notices.Add(title);
    }

    protected static void UseFolder(string folder)
    {
        Device.Folder = folder;
        Preferences.Open(Path.Combine(folder, "preferences.json"));
    }

    /// As after quitting and starting again.
    protected static void Restart()
    {
        Preferences.Flush();
        UseFolder(Device.Folder);
        SaveDataManager.Init();
    }

    protected static void FillHeroes(int seed = 1)
    {
        var random = new Random(seed);
        // Fill would replace these statistics with random ones, so they are copied first and put
        // back afterwards.
        var stats = SaveDataManager.SaveData.Players.Select(hero => hero.statsOverall.ToArray()).ToArray();
        Fill(SaveDataManager.SaveData, random, 0);
        for (int i = 0; i < stats.Length; i++) SaveDataManager.SaveData.Players[i].statsOverall = [.. stats[i]];
    }

    /// Puts something into every field that can be saved.
    protected static object Fill(object record, Random random, int depth)
    {
        foreach (var field in record.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public))
            field.SetValue(record, Something(field.FieldType, field.GetValue(record), random, depth + 1));
        return record;
    }

    /// <summary>
    /// Picks a value by type and returns the old one for types that it can't make.
    /// </summary>
    static object? Something(Type type, object? old, Random random, int depth)
    {
        if (type == typeof(int)) return random.Next(int.MaxValue);
        if (type == typeof(float)) return random.NextSingle() * 1000;
        if (type == typeof(bool)) return random.Next(2) == 0;
        if (type == typeof(string)) return "Vëll " + random.Next();
        if (type.IsEnum) return Enum.GetValues(type).GetValue(random.Next(Enum.GetValues(type).Length));
        if (type.IsArray)
        {
            var entry = type.GetElementType()!;
            if (type.GetArrayRank() > 1) return old;
            // An array keeps its length, while a missing or empty one gets 4 entries.
            var array = Array.CreateInstance(entry, old is Array { Length: > 0 } known ? known.Length : 4);
            for (int i = 0; i < array.Length; i++) array.SetValue(Something(entry, null, random, depth), i);
            return array;
        }
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))
        {
            var entry = type.GetGenericArguments()[0];
            var list = (IList)Activator.CreateInstance(type)!;
            for (int i = 0; i < (entry.IsClass && entry != typeof(string) ? 8 : 400); i++) list.Add(Something(entry, null, random, depth));
            return list;
        }
        // The depth limit ends the recursion for types that contain themselves: an object at depth
        // 5 is still filled, but objects in its fields are at depth 6 and stay as they were.
        return type.Assembly == typeof(PlayerDef).Assembly && depth < 6 && type.GetConstructor([]) is not null ? Fill(old ?? Activator.CreateInstance(type)!, random, depth) : old;
    }

    public override void Dispose()
    {
        // Queued writes must finish while the folder still exists.
        FileQueue.Finish();
        Device.Folder = oldFolder;
        SaveHost.Notice = (_, _) => { };
        base.Dispose();
        Directory.Delete(Folder, recursive: true);
    }
}
