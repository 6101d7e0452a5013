using System.Reflection;

namespace Tormalyn.Content;

/// <summary>
/// The daily dungeons. Each one is a text file in this folder, in the format of <see cref="DungeonParser"/>. The number
/// at the start of the file name is the id of the dungeon in the game's settings.
/// </summary>
public static class Dungeons
{
    const string folder = "Dungeons/";

    static bool isRegistered;

    /// <summary>
    /// Registers all dungeons. Does nothing if the game has been started before in this process, since the files can't
    /// change.
    /// </summary>
    public static void Register()
    {
        if (isRegistered) return;

        isRegistered = true;
        var assembly = Assembly.GetExecutingAssembly();
        foreach (string file in assembly.GetManifestResourceNames())
        {
            if (!file.StartsWith(folder, StringComparison.Ordinal)) continue;
            using var reader = new StreamReader(assembly.GetManifestResourceStream(file)!);
            Add(file[folder.Length..], reader.ReadToEnd());
        }
    }

    /// <summary>
    /// Registers a dungeon. If its text is invalid, logs an error and keeps the previous dungeon with this id.
    /// </summary>
    public static void Add(string name, string text)
    {
        try
        {
            int id = int.Parse(name.AsSpan(0, name.IndexOf(' ')));
            Resources.Add($"DailyDungeonDefs/TestDungeon_{id}", DungeonSerializer.Write(DungeonParser.Parse(text)));
        }
        catch (Exception exception)
        {
            Log.Error($"The dungeon \"{name}\" can't be read: {exception.Message}");
        }
    }
}
