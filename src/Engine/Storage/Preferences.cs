using System.Text.Encodings.Web;
using System.Text.Json;

namespace Engine;

/// <summary>
/// Texts and whole numbers by key, kept in one file. What can't be read is set aside, never overwritten.
/// </summary>
public static class Preferences
{
    // Without it, every plus sign of a saved game takes six bytes.
    static readonly JsonSerializerOptions form = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    static Dictionary<string, string> values = [];
    static string? file;
    static bool isChanged;

    public static void Open(string path)
    {
        FileQueue.Finish();
        (file, isChanged, values) = (path, false, []);
        if (!File.Exists(path)) return;
        try
        {
            values = JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllBytes(path))
                ?? throw new JsonException("It is empty.");
        }
        catch (Exception fault) when (fault is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"The preferences can't be read and are set aside: {fault.Message}");
            if (SafeFile.BackUpUnreadableFile(path) is null) file = null;
        }
    }

    public static string GetText(string key, string defaultValue = "") => values.GetValueOrDefault(key) ?? defaultValue;
    public static int GetNumber(string key, int defaultValue = 0) => int.TryParse(GetText(key), out int number) ? number : defaultValue;
    public static bool Has(string key) => values.ContainsKey(key);

    /// <summary>How many keys begin so.</summary>
    public static int CountKeysStartingWith(string prefix) => values.Keys.Count(key => key.StartsWith(prefix, StringComparison.Ordinal));

    public static void Set(string key, string value)
    {
        if (values.TryGetValue(key, out string? old) && old == value) return;
        values[key] = value;
        isChanged = true;
    }

    public static void Set(string key, int value) => Set(key, value.ToString());

    public static void Remove(string key) => isChanged |= values.Remove(key);

    public static void Clear()
    {
        isChanged |= values.Count > 0;
        values.Clear();
    }

    /// <summary>Writes what has changed while the game goes on.</summary>
    public static void Save()
    {
        if (!isChanged || file is null) return;
        isChanged = false;
        var now = new Dictionary<string, string>(values);
        FileQueue.Write(file, () => JsonSerializer.SerializeToUtf8Bytes(now, form), fault =>
        {
            if (fault is null) return;
            isChanged = true;
            Log.Error($"The preferences can't be written: {fault.Message}");
        });
    }

    /// <summary>Writes what has changed and waits for it. Returns whether everything is on disk.</summary>
    public static bool Flush()
    {
        Save();
        FileQueue.Finish();
        return !isChanged;
    }
}
