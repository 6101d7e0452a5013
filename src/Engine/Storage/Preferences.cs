using System.Text.Encodings.Web;
using System.Text.Json;

namespace Engine;

/// <summary>Stores texts and whole numbers by key, in a single JSON file.</summary>
public static class Preferences
{
    /// <summary>
    /// Saves most characters without escaping them. By default, each "+" in a saved game would take up six bytes.
    /// </summary>
    static readonly JsonSerializerOptions jsonOptions = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    static Dictionary<string, string> values = [];

    /// <summary>The path of the file, or null if nothing can be saved.</summary>
    static string? file;
    static bool hasUnsavedChanges;

    /// <summary>
    /// Loads the preferences from a file, if the file exists. A damaged file is copied before it can be overwritten.
    /// </summary>
    public static void Open(string path)
    {
        FileQueue.Finish();
        file = path;
        hasUnsavedChanges = false;
        values = [];
        if (!File.Exists(path)) return;

        try
        {
            values = JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllBytes(path))
                ?? throw new JsonException("The file is empty.");
        }
        catch (Exception exception) when (exception is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"The file {path} can't be read: {exception.Message}");
            if (SafeFile.BackUpUnreadableFile(path) is { } backup)
            {
                Log.Error($"The game starts without this file, and has saved a copy as {backup}.");
            }
            else
            {
                file = null;
                Log.Error("The game can't save its preferences. Move this file to another folder, and start again.");
            }
        }
    }

    public static string GetText(string key, string defaultValue = "") => values.GetValueOrDefault(key) ?? defaultValue;

    public static int GetNumber(string key, int defaultValue = 0) =>
        int.TryParse(GetText(key), out int number) ? number : defaultValue;

    public static bool Has(string key) => values.ContainsKey(key);

    public static int CountKeysStartingWith(string prefix) =>
        values.Keys.Count(key => key.StartsWith(prefix, StringComparison.Ordinal));

    public static void Set(string key, string value)
    {
        bool isUnchanged = values.TryGetValue(key, out string? oldValue) && oldValue == value;
        if (isUnchanged) return;
        values[key] = value;
        hasUnsavedChanges = true;
    }

    public static void Set(string key, int value) => Set(key, value.ToString());

    public static void Remove(string key)
    {
        bool wasRemoved = values.Remove(key);
        if (wasRemoved) hasUnsavedChanges = true;
    }

    public static void Clear()
    {
        if (values.Count > 0) hasUnsavedChanges = true;
        values.Clear();
    }

    /// <summary>Saves all changes on a background thread.</summary>
    public static void Save()
    {
        if (!hasUnsavedChanges || file is null) return;

        hasUnsavedChanges = false;
        string path = file;
        var valuesToSave = new Dictionary<string, string>(values);
        FileQueue.Write(path, CreateContent, OnWritten);

        byte[] CreateContent() => JsonSerializer.SerializeToUtf8Bytes(valuesToSave, jsonOptions);

        void OnWritten(Exception? exception)
        {
            if (exception is null) return;
            hasUnsavedChanges = true;
            Log.Error($"The file {path} can't be saved: {exception.Message}");
        }
    }

    /// <summary>Saves all changes and waits until they are on the disk. Returns false if they can't be saved.</summary>
    public static bool Flush()
    {
        Save();
        FileQueue.Finish();
        return !hasUnsavedChanges;
    }
}
