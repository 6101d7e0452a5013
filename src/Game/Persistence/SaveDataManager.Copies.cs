using System.Security.Cryptography;

namespace Tormalyn;

/// <summary>
/// Each save lies in a file and in the preferences, the heroes also in the cloud. The newest copy that can be read
/// counts.
/// </summary>
public static partial class SaveDataManager
{
    public const string kHeaderString = "ZBSTYH";
    public static byte[] HeaderBytes => "ZBSTYH"u8.ToArray();

    // A full save takes about a hundred thousand bytes.
    internal const long MaxFileSize = 16 << 20;

    static readonly HashSet<string> unreadFiles = [];
    static readonly HashSet<DataKey> unreadPreferences = [];
    static bool hasToldFailure;
    static int lastSize;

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

    /// <summary>How long all heroes have run.</summary>
    public static float GetPlayerVersion(PlayerDef?[]? players)
    {
        if (players is null)
        {
            LogError("Players array is null while getting version!");
            return 0;
        }
        double seconds = 0;
        foreach (var hero in players)
            if (hero?.statsOverall is not { } stats) LogError("Player or stats list is null");
            else if (stats.Count <= (int)E.StatsOverall.TotalVellTime)
                LogError("Error stats overall doesn't have the right count: " + stats.Count);
            else seconds += stats[(int)E.StatsOverall.TotalVellTime];
        return (float)seconds;
    }

    /// <summary>
    /// The bytes of the heroes or of the settings. <paramref name="incrementVersion"/> runs just before they are written.
    /// </summary>
    public static byte[] SaveToBytes_V2(object root, Action incrementVersion)
    {
        // As large as the last one, so that it need not grow step by step.
        var stream = new MemoryStream(lastSize);
        using (ZelkSerializer.NewWriteStream(stream))
        {
            ZelkSerializer.Writer.Write(HeaderBytes.Length);
            ZelkSerializer.Writer.Write(HeaderBytes);
            incrementVersion();
            switch (root)
            {
                case SettingsDef settings: ZelkSerializer.Serialize(settings); break;
                case GameSaveData save: ZelkSerializer.Serialize(save); break;
                default: LogError("[SaveDataManager V2] Unsupported type: " + root.GetType().Name); break;
            }
        }
        byte[] bytes = stream.ToArray();
        lastSize = Math.Max(lastSize, bytes.Length + 1024);
        return bytes;
    }

    public static void SaveBuffer_V2(byte[] buffer, DataKey prefsKey, DataLocation location, bool toCloud)
    {
        Log($"Saving! [Key: {prefsKey}] [Location: {location}] [Cloud: {toCloud}]");
        Preferences.Set(prefsKey.ToString(), Convert.ToBase64String(buffer));
        SaveToLocation(location, buffer);
        if (toCloud) SaveCallbacks.SaveToCloud(buffer);
    }

    /// <summary>Writes to every path while the game goes on.</summary>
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
            FileQueue.Write(path, () => buffer, fault => HandleWritten(path, fault));
        }
    }

    static void HandleWritten(string path, Exception? fault)
    {
        if (fault is null)
        {
            Preferences.Remove(OutdatedKey(path));
            hasToldFailure = false;
        }
        else
        {
            LogError("Error saving to path: [{0}]. Exception: {1}", path, fault.Message);
            // The preferences may still get through. Then they have to win, though the old file shows the same version.
            Preferences.Set(OutdatedKey(path), Fingerprint(path));
            if (!hasToldFailure)
                SaveCallbacks.ShowNotice("Not Saved!",
                    "Your progress could not be saved. Please check that the disk has free space and can be written to.");
            hasToldFailure = true;
        }
        Preferences.Save();
    }

    static string OutdatedKey(string path) => Path.GetFileName(path) + ".outdated";

    static string Fingerprint(string path)
    {
        try { return Convert.ToHexString(SHA256.HashData(File.ReadAllBytes(path))); }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { return "none"; }
    }

    static bool IsOutdated(string path) => Preferences.Has(OutdatedKey(path)) && Preferences.GetText(OutdatedKey(path)) == Fingerprint(path);

    public static T? LoadGenericFromStream<T>(Stream input) where T : class
    {
        var reader = new BinaryReader(input);
        int length = reader.ReadInt32();
        if (length != HeaderBytes.Length)
        {
            LogError("Header length mismatch. Exepected `{0}` got `{1}`", HeaderBytes.Length, length);
            return null;
        }
        if (!reader.ReadBytes(length).AsSpan().SequenceEqual(HeaderBytes))
        {
            LogError("Header bytes mismatch");
            return null;
        }
        if (typeof(T) != typeof(GameSaveData) && typeof(T) != typeof(SettingsDef))
        {
            LogError("Unknown type: " + typeof(T).Name);
            return null;
        }
        // Positions in messages count from here.
        using var values = ZelkSerializer.NewReadStream(new MemoryStream(reader.ReadBytes((int)(input.Length - input.Position))));
        T? root = null;
        var result = ZelkSerializer.Deserialize(ref root);
        if (!result.IsSuccessful) LogError("Serialization outcome wasn't a success. Message: " + result.Message);
        return root;
    }

    public static T? LoadGenericFromString<T>(string dataString) where T : class =>
        LoadGenericFromStream<T>(new MemoryStream(Convert.FromBase64String(dataString)));

    /// <summary>The newest copy that <paramref name="loadFunction"/> can read, or none.</summary>
    public static T? LoadFromLocation<T>(DataLocation location, Func<Stream, T?> loadFunction, Func<T, float> getVersion) where T : class
    {
        FileQueue.Finish();
        string type = typeof(T).Name;
        List<(string Path, T Root)> found = [];
        foreach (string path in location.Paths)
        {
            if (!IsValidFilepath(path))
            {
                Log("Can't load [{0}] at path [{1}] because it doesn't exist", type, path);
                continue;
            }
            unreadFiles.Add(path);
            try
            {
                using var file = File.OpenRead(path);
                if (file.Length > MaxFileSize) throw new InvalidDataException($"It has {file.Length} bytes.");
                Log("Loading from path: " + path);
                if (loadFunction(file) is not { } root) continue;
                found.Add((path, root));
                unreadFiles.Remove(path);
            }
            catch (Exception fault)
            {
                LogError("Error loading [{0}] from path [{1}]: {2}", type, path, fault.Message);
            }
        }
        if (found.Count <= 1) return found.FirstOrDefault().Root;
        var chosen = found.MaxBy(copy => getVersion(copy.Root));
        Log("Found multiple data locations to load from. [Chosen: {0}] [Type: {1}] [Version: {2}]", chosen.Path,
            type, Invariant.Format(getVersion(chosen.Root)));
        return chosen.Root;
    }

    /// <summary>
    /// The newer of the copies on disk and in the preferences, or what the text holds when one is given. None when
    /// nothing can be read.
    /// </summary>
    public static T? LoadGenericData_V2<T>(DataKey prefsKey, DataLocation location, Func<T, float> getVersion,
        string? alternateData = null) where T : class
    {
        Log("Loading! [Prefs:{0}] [Location:{1}] [Type:{2}]", prefsKey, location, typeof(T).Name);
        if (!string.IsNullOrEmpty(alternateData))
            return TryLoad<T>(alternateData, "[SaveDataManager V2] Failed to load data from alternate string. Exception Message: ");

        var disk = LoadFromLocation(location, LoadGenericFromStream<T>, getVersion);
        string text = Preferences.GetText(prefsKey.ToString());
        var prefs = text == "" ? null : TryLoad<T>(text, "Error loading from the preference store. Message: ");
        if (text != "" && prefs is null) unreadPreferences.Add(prefsKey);

        if (disk is null)
        {
            if (prefs is not null) Log("Got valid prefs data");
            return prefs;
        }
        if (prefs is null)
        {
            Log("Got valid disk data at location: " + location);
            return disk;
        }
        var (diskVersion, prefsVersion) = (getVersion(disk), getVersion(prefs));
        if (diskVersion >= prefsVersion && !location.Paths.Exists(IsOutdated))
        {
            Log("Chosen disk data over prefs cause it's equal or more recent. {0} vs {1}",
                Invariant.Format(diskVersion), Invariant.Format(prefsVersion));
            return disk;
        }
        Log("Chosen prefs data over disk cause it's more recent. {0} vs {1}", Invariant.Format(prefsVersion), Invariant.Format(diskVersion));
        return prefs;
    }

    static T? TryLoad<T>(string text, string failure) where T : class
    {
        try { return LoadGenericFromString<T>(text); }
        catch (Exception fault)
        {
            LogError(failure + fault.Message);
            return null;
        }
    }

    /// <summary>Keeps what no reader understood: the next save takes its place.</summary>
    static void SetUnreadAside()
    {
        foreach (string path in unreadFiles) SafeFile.BackUpUnreadableFile(path);
        foreach (var key in unreadPreferences) Preferences.Set(key + ".unreadable", Preferences.GetText(key.ToString()));
    }

    public static void Log(string message, params object[] parameters) =>
        Engine.Log.Info("[SaveManager](Info) " + Filled(message, parameters));
    public static void LogError(string message, params object[] parameters) =>
        Engine.Log.Error("[SaveManager](Error): " + Filled(message, parameters));

    static string Filled(string message, object[] parameters) => parameters.Length == 0 ? message : string.Format(message, parameters);
}
