namespace Tormalyn;

/// <summary>
/// Reads saves that older versions of the game wrote in another format, to the same files and preferences. The next
/// save replaces them with the current format.
/// </summary>
public static partial class SaveDataManager
{
    /// <summary>Loads the settings from the old format. Returns new settings if there are none.</summary>
    public static SettingsDef LoadSettings_Legacy()
    {
        var settings = LoadFromLocation(GetSettingsSavePath(), Deserialize_Legacy<SettingsDef>, GetSettingsVersion)
            ?? LoadFromPreferences_Legacy<SettingsDef>(DataKey.settingsDefinition);
        if (settings is not null) return settings;

        Log_Legacy("No settings loaded. Creating new settings");
        return new();
    }

    /// <summary>Loads the heroes from the old format. Missing heroes are replaced with new ones.</summary>
    /// <param name="alternateData">
    /// A save as Base64 text, such as one from the cloud. If it isn't empty, only this save is read, and the method
    /// returns null if that fails.
    /// </param>
    public static PlayerDef[]? LoadPlayerData_Legacy(string? alternateData = null)
    {
        PlayerDef[]? heroes;
        if (string.IsNullOrEmpty(alternateData))
        {
            heroes = LoadFromLocation(GetDataLocation(), Deserialize_Legacy<PlayerDef[]>, GetPlayerVersion);
            if (heroes is null)
            {
                heroes = LoadFromPreferences_Legacy<PlayerDef[]>(DataKey.playerDef);
                if (heroes is not null) Log_Legacy("Got the player data from the preferences");
            }
        }
        else
        {
            try
            {
                heroes = DeserializeDataString_Legacy(alternateData);
            }
            catch (Exception exception)
            {
                LogError_Legacy("The alternate data can't be read: " + exception.Message);
                return null;
            }
        }

        if (heroes is null) Log_Legacy("Couldn't grab player data from Prefs nor Disk");
        Array.Resize(ref heroes, HeroCount);
        FillEmptySlots(heroes, Log_Legacy);
        return heroes;
    }

    static T? LoadFromPreferences_Legacy<T>(DataKey key) where T : class
    {
        string text = Preferences.GetText(key.ToString());
        if (text == "") return null;

        try
        {
            var stream = new MemoryStream(Convert.FromBase64String(text));
            if (Deserialize_Legacy<T>(stream) is not { } root) return null;

            unreadablePreferences.Remove(key);
            return root;
        }
        catch (Exception exception)
        {
            LogError_Legacy("The preference {0} can't be read: {1}", key, exception.Message);
            return null;
        }
    }

    /// <summary>
    /// Returns the root object of a stream, or null if it has another type. Damaged data throws an exception.
    /// </summary>
    public static T? Deserialize_Legacy<T>(Stream stream) where T : class
    {
        // Heroes of older versions may contain a TimeInfo, which the game no longer uses.
        var allowedClasses = new HashSet<string>(ValueSerializers.RecordNames) { nameof(TimeInfo) };
        var reader = new BinaryObjectReader(stream, allowedClasses);
        T? root = null;
        if (reader.RootName == typeof(T).Name) ZelkSerializer.ConvertFromData(ref root, reader.Root);
        return root;
    }

    public static PlayerDef[]? DeserializeDataString_Legacy(string dataString) =>
        Deserialize_Legacy<PlayerDef[]>(new MemoryStream(Convert.FromBase64String(dataString)));

    public static byte[] SaveToBytes_Legacy() => BinaryObjectWriter.Write(SaveData.Players);

    public static void SavePlayerData_Legacy(bool saveToCloud)
    {
        byte[] buffer = SaveToBytes_Legacy();
        Preferences.Set(nameof(DataKey.playerDef), Convert.ToBase64String(buffer));
        Log_Legacy("Saved to prefs");
        SaveToLocation(GetDataLocation(), buffer);
        if (saveToCloud) SaveCallbacks.SaveToCloud(buffer);
        SaveCallbacks.CacheBonuses();
    }

    public static void SaveSettings_Legacy()
    {
        byte[] buffer = BinaryObjectWriter.Write(Settings);
        Preferences.Set(nameof(DataKey.settingsDefinition), Convert.ToBase64String(buffer));
        SaveToLocation(GetSettingsSavePath(), buffer);
    }

    public static void Log_Legacy(string message, params object[] parameters) =>
        Engine.Log.Info("[SaveManager_Legacy](Info) " + FormatMessage(message, parameters));

    public static void LogError_Legacy(string message, params object[] parameters) =>
        Engine.Log.Error("[SaveManager_Legacy](Error) " + FormatMessage(message, parameters));
}
