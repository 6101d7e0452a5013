using System.Reflection;

namespace Tormalyn.Content;

/// <summary>
/// The daily dungeons. Each is a text of its own beside this file; the number in front of its name is the one that the
/// settings call it by.
/// </summary>
public static class Dungeons
{
    const string folder = "Dungeons/";

    static bool isRegistered;

    /// <summary>Once is enough, however often the game begins: a dungeon doesn't change while it is played.</summary>
    public static void Register()
    {
        if (isRegistered) return;
        isRegistered = true;
        var home = Assembly.GetExecutingAssembly();
        foreach (string file in home.GetManifestResourceNames())
        {
            if (!file.StartsWith(folder, StringComparison.Ordinal)) continue;
            using var reader = new StreamReader(home.GetManifestResourceStream(file)!);
            Add(file[folder.Length..], reader.ReadToEnd());
        }
    }

    /// <summary>One that can't be read is refused, and what was there under its number stays.</summary>
    public static void Add(string name, string text)
    {
        try
        {
            int id = int.Parse(name.AsSpan(0, name.IndexOf(' ')));
            Resources.Add($"DailyDungeonDefs/TestDungeon_{id}", DungeonSerializer.Write(DungeonParser.Parse(text)));
        }
        catch (Exception fault)
        {
            Log.Error($"The dungeon \"{name}\" can't be read: {fault.Message}");
        }
    }
}
