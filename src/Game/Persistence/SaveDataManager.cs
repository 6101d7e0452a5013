namespace Tormalyn;

/// <summary>
/// Loads and saves the heroes and the settings. They are loaded once, when the game starts, and always saved as a
/// whole.
/// </summary>
public static partial class SaveDataManager
{
    public const int HeroCount = 3;

    /// <summary>The names of these values are used as keys in the preferences.</summary>
    public enum DataKey
    {
        musicVolume, sfxVolume, timesPlayed, ratingCountdown, hasRated, hasLiked, playerDef, settingsDefinition,
        purchaseRemovedAds, purchaseDoubleXP, purchaseEpicCoinDoubler, recievedBirthdayPackage,
    }

    public static SettingsDef Settings;
    public static GameSaveData SaveData;

    /// <summary>
    /// Loads the heroes and the settings again. Don't keep references to earlier hero objects, since they are no longer
    /// saved.
    /// </summary>
    public static void Init()
    {
        hasShownSaveError = false;
        unreadableFiles.Clear();
        unreadablePreferences.Clear();

        Settings = LoadSettings_V2();
        SaveData = LoadPlayerData_V2()!;
        BackUpUnreadableCopies();
        foreach (var hero in SaveData.Players) hero.InitAll();

        // The first serialization takes longer than later ones. Doing it here avoids a delay during a run.
        SavePlayerDataToBytes();

        if (string.IsNullOrEmpty(Settings.guid)) CreateGuid();
    }

    static void CreateGuid()
    {
        Settings.guid = Guid.NewGuid().ToString();
        foreach (var hero in SaveData.Players) hero.guid = Settings.guid;
        SaveSettings_V2();
    }

    /// <summary>Returns a hero. Changes to the returned object become part of the next save.</summary>
    public static PlayerDef GetPlayerData(int index) => SaveData.Players[index];

    public static void SavePlayerData(bool saveToCloud = false) => SavePlayerData_V2(saveToCloud);

    public static void SavePlayerDataToCloud() => SavePlayerData_V2(IsCloudSupported());

    public static void SavePlayerData_V2(bool toCloud = false) =>
        SaveBuffer_V2(SavePlayerDataToBytes(), DataKey.playerDef, GetDataLocation(), toCloud);

    /// <summary>
    /// Serializes the heroes. Saves from debug builds are marked, and keep the mark in all later saves.
    /// </summary>
    public static byte[] SavePlayerDataToBytes()
    {
        SaveData.hasBeenDebug |= Dbg.IsDebug;
        return SaveToBytes_V2(SaveData, () => { });
    }

    public static void SaveSettings() => SaveSettings_V2();

    public static void SaveSettings_V2()
    {
        byte[] buffer = SaveToBytes_V2(Settings, () => Settings.Version++);
        SaveBuffer_V2(buffer, DataKey.settingsDefinition, GetSettingsSavePath(), toCloud: false);
    }

    public static SettingsDef LoadSettings() => LoadSettings_V2();

    public static SettingsDef LoadSettings_V2()
    {
        var settings = LoadGenericData_V2<SettingsDef>(
            DataKey.settingsDefinition, GetSettingsSavePath(), GetSettingsVersion);
        if (settings is not null) return settings;

        Log("Couldn't load settings. Trying legacy serializer");
        return LoadSettings_Legacy();
    }

    /// <summary>
    /// Reads the heroes without changing <see cref="SaveData"/>. Returns null if <paramref name="alternateData"/> is
    /// given and can't be read.
    /// </summary>
    /// <param name="alternateData">
    /// A save as Base64 text, such as one from the cloud, to read instead of the file.
    /// </param>
    public static GameSaveData? LoadPlayerData(string? alternateData = null) => LoadPlayerData_V2(alternateData);

    public static GameSaveData? LoadPlayerData_V2(string? alternateData = null)
    {
        var save = LoadGenericData_V2<GameSaveData>(
            DataKey.playerDef, GetDataLocation(), GetPlayerVersion, alternateData);
        if (save is null)
        {
            Log("Couldn't grab player data from Prefs nor Disk using new serializer V2. Trying the legacy one");
            if (LoadPlayerData_Legacy(alternateData) is not { } heroes) return null;

            save = new() { Players = heroes };
        }

        if (save.Players?.Length != HeroCount)
        {
            var players = save.Players;
            Array.Resize(ref players, HeroCount);
            save.Players = players;
        }
        FillEmptySlots(save.Players, Log);
        return save;
    }

    static void FillEmptySlots(PlayerDef?[] heroes, Action<string, object[]> log)
    {
        for (int i = 0; i < heroes.Length; i++)
        {
            if (heroes[i] is not null) continue;

            log("A player instance was null. Creating new slot at: " + i, []);
            heroes[i] = new();
        }
    }

    /// <summary>
    /// Changes one setting and saves all settings. Throws an exception if the value has the wrong type for the key.
    /// </summary>
    public static void SetSetting(DataKey key, object? value = null)
    {
        switch (key)
        {
            case DataKey.musicVolume:
                Settings.musicVolume = GetValue<float>();
                SaveCallbacks.SetMusicVolume(Settings.musicVolume);
                break;
            case DataKey.sfxVolume:
                Settings.sfxVolume = GetValue<float>();
                SaveCallbacks.SetSfxVolume(Settings.sfxVolume);
                break;
            case DataKey.timesPlayed:
                Settings.timesPlayed++;
                break;
            case DataKey.ratingCountdown:
                Settings.ratingCountdown += GetValue<int>();
                break;
            case DataKey.hasRated:
                Settings.hasRated = GetValue<bool>();
                break;
            case DataKey.hasLiked:
                Settings.hasLiked = GetValue<bool>();
                break;
            case DataKey.purchaseRemovedAds:
                Settings.purchaseRemovedAds = GetValue<bool>();
                break;
            case DataKey.purchaseDoubleXP:
                Settings.purchaseDoubleXP = GetValue<bool>();
                break;
            case DataKey.purchaseEpicCoinDoubler:
                Settings.purchaseEpicCoinDoubler = GetValue<bool>();
                break;
            case DataKey.recievedBirthdayPackage:
                Settings.recievedBirthdayPackage = GetValue<bool>();
                break;
        }
        SaveSettings_V2();

        T GetValue<T>()
        {
            if (value is T typedValue) return typedValue;

            throw new ArgumentException($"{key} takes a {typeof(T).Name}, not {value ?? "nothing"}.");
        }
    }

    /// <summary>
    /// Replaces a hero with a new one. The VIP subscription stays, because it belongs to the device, although it is
    /// stored with the hero who bought it.
    /// </summary>
    public static void ClearPlayerData(int index)
    {
        int vipCount = SaveData.Players[index].iapCounts[StoreItemId.Vip];
        SaveData.Players[index] = new();
        SaveData.Players[index].iapCounts[StoreItemId.Vip] = vipCount;
        SavePlayerData_V2();
    }

    /// <summary>Deletes all heroes and preferences. Does nothing outside debug builds.</summary>
    public static void ClearAllData()
    {
        if (!Dbg.IsDebug) return;

        FileQueue.Finish();
        GetDataLocation().Clear();
        Preferences.Clear();
        Init();
    }
}
