namespace Tormalyn;

/// <summary>Reads saves of the older form, which lie in the same places. The next save writes them anew.</summary>
public static partial class SaveDataManager
{
    /// <summary>The older settings, or new ones.</summary>
    public static SettingsDef LoadSettings_Legacy()
    {
        var settings = LoadFromLocation(GetSettingsSavePath(), Deserialize_Legacy<SettingsDef>, GetSettingsVersion)
            ?? FromPreferences_Legacy<SettingsDef>(DataKey.settingsDefinition);
        if (settings is not null) return settings;
        Log_Legacy("No settings loaded. Creating new settings");
        return new();
    }

    /// <summary>
    /// The older heroes, with new ones in empty places. None when the text of a cloud copy is given and can't be read.
    /// </summary>
    public static PlayerDef[]? LoadPlayerData_Legacy(string? alternateData = null)
    {
        PlayerDef[]? heroes;
        if (string.IsNullOrEmpty(alternateData))
        {
            heroes = LoadFromLocation(GetDataLocation(), Deserialize_Legacy<PlayerDef[]>, GetPlayerVersion);
            if (heroes is null && (heroes = FromPreferences_Legacy<PlayerDef[]>(DataKey.playerDef)) is not null)
                Log_Legacy("Got the player data from the preferences");
        }
        else
            try { heroes = DeserializeDataString_Legacy(alternateData); }
            catch (Exception fault)
            {
                LogError_Legacy("The alternate data can't be read: " + fault.Message);
                return null;
            }
        if (heroes is null) Log_Legacy("Couldn't grab player data from Prefs nor Disk");
        Array.Resize(ref heroes, HeroCount);
        FillEmptySlots(heroes, Log_Legacy);
        return heroes;
    }

    static T? FromPreferences_Legacy<T>(DataKey key) where T : class
    {
        string text = Preferences.GetText(key.ToString());
        if (text == "") return null;
        try
        {
            if (Deserialize_Legacy<T>(new MemoryStream(Convert.FromBase64String(text))) is not { } root) return null;
            unreadPreferences.Remove(key);
            return root;
        }
        catch (Exception fault)
        {
            LogError_Legacy("The preference {0} can't be read: {1}", key, fault.Message);
            return null;
        }
    }

    /// <summary>The record at the root of a stream, if it is of this type. Damaged data raises an error.</summary>
    public static T? Deserialize_Legacy<T>(Stream stream) where T : class
    {
        // Older heroes may hold a record of visits, which nobody reads any more.
        var objects = new BinaryObjectReader(stream, new HashSet<string>(ValueSerializers.RecordNames) { nameof(TimeInfo) });
        T? root = null;
        if (objects.RootName == typeof(T).Name) ZelkSerializer.ConvertFromData(ref root, objects.Root);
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
        Engine.Log.Info("[SaveManager_Legacy](Info) " + Filled(message, parameters));
    public static void LogError_Legacy(string message, params object[] parameters) =>
        Engine.Log.Error("[SaveManager_Legacy](Error) " + Filled(message, parameters));
}
