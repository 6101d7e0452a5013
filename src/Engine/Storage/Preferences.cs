using System.Text.Json;

namespace Engine;

/// Texts and whole numbers by key, kept in one file. What can't be read is set aside, never overwritten.
public static class Preferences
{
    static Dictionary<string, string> values = [];
    static string? file;
    static bool isChanged;

    public static void Open(string path)
    {
        (file, isChanged, values) = (path, false, []);
        if (!File.Exists(path)) return;
        try
        {
            values = JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllText(path)) ?? throw new JsonException("It is empty.");
        }
        catch (Exception fault) when (fault is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"The preferences can't be read and are set aside: {fault.Message}");
            SafeFile.SetAside(path);
        }
    }

    public static string Text(string key, string otherwise = "") => values.GetValueOrDefault(key, otherwise);
    public static int Number(string key, int otherwise = 0) => int.TryParse(Text(key), out int number) ? number : otherwise;
    public static bool Has(string key) => values.ContainsKey(key);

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

    /// Returns whether everything is on disk.
    public static bool Flush()
    {
        if (!isChanged || file is null) return true;
        try
        {
            SafeFile.Write(file, JsonSerializer.SerializeToUtf8Bytes(values));
            isChanged = false;
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The preferences can't be written: {fault.Message}");
            return false;
        }
    }
}
