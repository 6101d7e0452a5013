using System.Security.Cryptography;

namespace Tormalyn;

/// <summary>
/// Writes and reads the copies of a save. The heroes and the settings are each stored in a file and in the preferences,
/// and the heroes also in the cloud. Loading picks the newest copy that can be read.
/// </summary>
public static partial class SaveDataManager
{
    public const string kHeaderString = "ZBSTYH";
    public static byte[] HeaderBytes => "ZBSTYH"u8.ToArray();

    /// <summary>Maximum size of a save in bytes. Saves of heroes who own everything have about 100,000 bytes.</summary>
    internal const long MaxFileSize = 16 << 20;

    /// <summary>Files that were found while loading, but could not be read.</summary>
    static readonly HashSet<string> unreadableFiles = [];

    /// <summary>Preferences that were found while loading, but could not be read.</summary>
    static readonly HashSet<DataKey> unreadablePreferences = [];
    static bool hasShownSaveError;
    static int lastSaveSize;

    public static DataLocation GetSaveLocation() => new() { Paths = [Device.Folder] };

    public static DataLocation GetDataLocation()
    {
        var location = GetSaveLocation();
        location.Append("/tyd.dat");
        return location;
    }

    public static DataLocation GetSettingsSavePath()
    {
        var location = GetSaveLocation();
        location.Append("/tys.dat");
        return location;
    }

    public static bool IsValidFilepath(string path) => path != "" && File.Exists(path);

    public static float GetSettingsVersion(SettingsDef settings) => settings.Version;

    public static float GetPlayerVersion(GameSaveData? saveData)
    {
        if (saveData is not null) return GetPlayerVersion(saveData.Players);

        LogError("SaveData is null while getting version!");
        return 0;
    }

    /// <summary>
    /// Returns the total running time of all heroes in seconds. The running time only grows, so a higher value means a
    /// newer save.
    /// </summary>
    public static float GetPlayerVersion(PlayerDef?[]? players)
    {
        if (players is null)
        {
            LogError("Players array is null while getting version!");
            return 0;
        }

        double seconds = 0;
        foreach (var hero in players)
        {
            if (hero?.statsOverall is not { } stats)
            {
                LogError("Player or stats list is null");
            }
            else if (stats.Count <= (int)E.StatsOverall.TotalVellTime)
            {
                LogError("Error stats overall doesn't have the right count: " + stats.Count);
            }
            else
            {
                seconds += stats[(int)E.StatsOverall.TotalVellTime];
            }
        }
        return (float)seconds;
    }

    /// <summary>Serializes the heroes or the settings.</summary>
    /// <param name="root">A <see cref="GameSaveData"/> or a <see cref="SettingsDef"/>.</param>
    /// <param name="incrementVersion">Called before <paramref name="root"/> is written, to change its version.</param>
    public static byte[] SaveToBytes_V2(object root, Action incrementVersion)
    {
        // Starts with the size of the last save, so that the stream doesn't have to grow in several steps.
        var stream = new MemoryStream(lastSaveSize);
        using (ZelkSerializer.NewWriteStream(stream))
        {
            ZelkSerializer.Writer.Write(HeaderBytes.Length);
            ZelkSerializer.Writer.Write(HeaderBytes);
            incrementVersion();
            switch (root)
            {
                case SettingsDef settings:
                    ZelkSerializer.Serialize(settings);
                    break;
                case GameSaveData save:
                    ZelkSerializer.Serialize(save);
                    break;
                default:
                    LogError("[SaveDataManager V2] Unsupported type: " + root.GetType().Name);
                    break;
            }
        }

        const int reserve = 1024;
        byte[] bytes = stream.ToArray();
        lastSaveSize = Math.Max(lastSaveSize, bytes.Length + reserve);
        return bytes;
    }

    public static void SaveBuffer_V2(byte[] buffer, DataKey prefsKey, DataLocation location, bool toCloud)
    {
        Log($"Saving! [Key: {prefsKey}] [Location: {location}] [Cloud: {toCloud}]");
        Preferences.Set(prefsKey.ToString(), Convert.ToBase64String(buffer));
        SaveToLocation(location, buffer);
        if (toCloud) SaveCallbacks.SaveToCloud(buffer);
    }

    /// <summary>Writes a file to every path of the location in the background.</summary>
    public static void SaveToLocation(DataLocation location, byte[] buffer)
    {
        foreach (string path in location.Paths)
        {
            if (path == "")
            {
                LogError("Error saving to path, path string is empty!");
                continue;
            }

            Log("Saving to path: " + path);
            FileQueue.Write(path, () => buffer, exception => OnFileWritten(path, exception));
        }
    }

    static void OnFileWritten(string path, Exception? exception)
    {
        if (exception is null)
        {
            Preferences.Remove(GetOutdatedKey(path));
            hasShownSaveError = false;
        }
        else
        {
            LogError("Error saving to path: [{0}]. Exception: {1}", path, exception.Message);

            // The preferences may still be written. Then they are newer than the file, but both can have the same
            // version. If this key exists, the next start ignores the old file.
            Preferences.Set(GetOutdatedKey(path), GetFileHash(path));
            if (!hasShownSaveError)
            {
                SaveCallbacks.ShowNotice(
                    "Not Saved!",
                    "Your progress could not be saved. "
                        + "Please check that the disk has free space and can be written to.");
            }
            hasShownSaveError = true;
        }
        Preferences.Save();
    }

    /// <summary>Returns the preferences key for the hash of a file that is older than the preferences.</summary>
    static string GetOutdatedKey(string path) => Path.GetFileName(path) + ".outdated";

    static string GetFileHash(string path)
    {
        try
        {
            return Convert.ToHexString(SHA256.HashData(File.ReadAllBytes(path)));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return "none";
        }
    }

    static bool IsOutdated(string path)
    {
        string key = GetOutdatedKey(path);
        return Preferences.Has(key) && Preferences.GetText(key) == GetFileHash(path);
    }

    /// <summary>Reads a save from a stream. Returns null if the stream doesn't start with the right header.</summary>
    public static T? LoadGenericFromStream<T>(Stream input) where T : class
    {
        var reader = new BinaryReader(input);
        int headerLength = reader.ReadInt32();
        if (headerLength != HeaderBytes.Length)
        {
            LogError("Header length mismatch. Exepected `{0}` got `{1}`", HeaderBytes.Length, headerLength);
            return null;
        }

        if (!reader.ReadBytes(headerLength).AsSpan().SequenceEqual(HeaderBytes))
        {
            LogError("Header bytes mismatch");
            return null;
        }

        if (typeof(T) != typeof(GameSaveData) && typeof(T) != typeof(SettingsDef))
        {
            LogError("Unknown type: " + typeof(T).Name);
            return null;
        }

        // The rest is copied to a new stream, because positions in error messages are counted from the end of the
        // header.
        byte[] content = reader.ReadBytes((int)(input.Length - input.Position));
        using var contentReader = ZelkSerializer.NewReadStream(new MemoryStream(content));
        T? root = null;
        var result = ZelkSerializer.Deserialize(ref root);
        if (!result.IsSuccessful) LogError("Serialization outcome wasn't a success. Message: " + result.Message);
        return root;
    }

    public static T? LoadGenericFromString<T>(string dataString) where T : class =>
        LoadGenericFromStream<T>(new MemoryStream(Convert.FromBase64String(dataString)));

    /// <summary>
    /// Returns the newest file of the location that <paramref name="loadFunction"/> can read, or null if there is none.
    /// </summary>
    public static T? LoadFromLocation<T>(
        DataLocation location, Func<Stream, T?> loadFunction, Func<T, float> getVersion) where T : class
    {
        FileQueue.Finish();
        string typeName = typeof(T).Name;
        List<(string Path, T Root)> copies = [];
        foreach (string path in location.Paths)
        {
            if (!IsValidFilepath(path))
            {
                Log("Can't load [{0}] at path [{1}] because it doesn't exist", typeName, path);
                continue;
            }

            unreadableFiles.Add(path);
            try
            {
                using var file = File.OpenRead(path);
                if (file.Length > MaxFileSize) throw new InvalidDataException($"{file.Length} bytes are too many.");

                Log("Loading from path: " + path);
                if (loadFunction(file) is not { } root) continue;

                copies.Add((path, root));
                unreadableFiles.Remove(path);
            }
            catch (Exception exception)
            {
                LogError("Error loading [{0}] from path [{1}]: {2}", typeName, path, exception.Message);
            }
        }

        if (copies.Count <= 1) return copies.FirstOrDefault().Root;

        var newest = copies.MaxBy(copy => getVersion(copy.Root));
        string version = Invariant.Format(getVersion(newest.Root));
        Log("Found multiple data locations to load from. [Chosen: {0}] [Type: {1}] [Version: {2}]",
            newest.Path, typeName, version);
        return newest.Root;
    }

    /// <summary>
    /// Loads the newer one of the copies in the file and in the preferences. Returns null if no copy can be read.
    /// </summary>
    /// <param name="alternateData">A save as Base64 text. If it isn't empty, only this save is read.</param>
    public static T? LoadGenericData_V2<T>(
        DataKey prefsKey, DataLocation location, Func<T, float> getVersion, string? alternateData = null)
        where T : class
    {
        Log("Loading! [Prefs:{0}] [Location:{1}] [Type:{2}]", prefsKey, location, typeof(T).Name);
        if (!string.IsNullOrEmpty(alternateData))
        {
            const string errorText =
                "[SaveDataManager V2] Failed to load data from alternate string. Exception Message: ";
            return TryLoadFromString<T>(alternateData, errorText);
        }

        var diskData = LoadFromLocation(location, LoadGenericFromStream<T>, getVersion);
        var prefsData = LoadFromPreferences<T>(prefsKey);
        if (diskData is null)
        {
            if (prefsData is not null) Log("Got valid prefs data");
            return prefsData;
        }

        if (prefsData is null)
        {
            Log("Got valid disk data at location: " + location);
            return diskData;
        }

        float diskVersion = getVersion(diskData);
        float prefsVersion = getVersion(prefsData);
        string diskVersionText = Invariant.Format(diskVersion);
        string prefsVersionText = Invariant.Format(prefsVersion);
        if (diskVersion >= prefsVersion && !location.Paths.Exists(IsOutdated))
        {
            Log("Chosen disk data over prefs cause it's equal or more recent. {0} vs {1}",
                diskVersionText, prefsVersionText);
            return diskData;
        }

        Log("Chosen prefs data over disk cause it's more recent. {0} vs {1}", prefsVersionText, diskVersionText);
        return prefsData;
    }

    static T? LoadFromPreferences<T>(DataKey key) where T : class
    {
        string text = Preferences.GetText(key.ToString());
        if (text == "") return null;

        var root = TryLoadFromString<T>(text, "Error loading from the preference store. Message: ");
        if (root is null) unreadablePreferences.Add(key);
        return root;
    }

    static T? TryLoadFromString<T>(string text, string errorText) where T : class
    {
        try
        {
            return LoadGenericFromString<T>(text);
        }
        catch (Exception exception)
        {
            LogError(errorText + exception.Message);
            return null;
        }
    }

    /// <summary>Backs up the copies that could not be read, because the next save overwrites them.</summary>
    static void BackUpUnreadableCopies()
    {
        foreach (string path in unreadableFiles) SafeFile.BackUpUnreadableFile(path);
        foreach (var key in unreadablePreferences)
        {
            Preferences.Set(key + ".unreadable", Preferences.GetText(key.ToString()));
        }
    }

    public static void Log(string message, params object[] parameters) =>
        Engine.Log.Info("[SaveManager](Info) " + FormatMessage(message, parameters));

    public static void LogError(string message, params object[] parameters) =>
        Engine.Log.Error("[SaveManager](Error): " + FormatMessage(message, parameters));

    /// <summary>Formats a message only if there are parameters, since other messages may contain braces.</summary>
    static string FormatMessage(string message, object[] parameters) =>
        parameters.Length == 0 ? message : string.Format(message, parameters);
}
