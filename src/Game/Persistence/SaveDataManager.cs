namespace Tormalyn;

/// <summary>Keeps the heroes and the settings: loaded once, changed by everyone, saved whole.</summary>
public static partial class SaveDataManager
{
    public const int HeroCount = 3;

    /// <summary>The names are also the keys of the preferences.</summary>
    public enum DataKey
    {
        musicVolume, sfxVolume, timesPlayed, ratingCountdown, hasRated, hasLiked, playerDef, settingsDefinition,
        purchaseRemovedAds, purchaseDoubleXP, purchaseEpicCoinDoubler, recievedBirthdayPackage,
    }

    public static SettingsDef Settings;
    public static GameSaveData SaveData;

    /// <summary>Loads everything anew. Heroes handed out before are no longer saved.</summary>
    public static void Init()
    {
        hasToldFailure = false;
        unreadFiles.Clear();
        unreadPreferences.Clear();
        Settings = LoadSettings_V2();
        SaveData = LoadPlayerData_V2()!;
        SetUnreadAside();
        foreach (var hero in SaveData.Players) hero.InitAll();
        // The first time takes longer, and nobody should notice it in a run.
        SavePlayerDataToBytes();
        if (!string.IsNullOrEmpty(Settings.guid)) return;
        Settings.guid = Guid.NewGuid().ToString();
        foreach (var hero in SaveData.Players) hero.guid = Settings.guid;
        SaveSettings_V2();
    }

    /// <summary>The hero himself, not a copy: what is changed in him is saved next time.</summary>
    public static PlayerDef GetPlayerData(int index) => SaveData.Players[index];

    public static void SavePlayerData(bool saveToCloud = false) => SavePlayerData_V2(saveToCloud);
    public static void SavePlayerDataToCloud() => SavePlayerData_V2(IsCloudSupported());
    public static void SavePlayerData_V2(bool toCloud = false) =>
        SaveBuffer_V2(SavePlayerDataToBytes(), DataKey.playerDef, GetDataLocation(), toCloud);

    /// <summary>Heroes that were once played in a debug build carry its mark for good.</summary>
    public static byte[] SavePlayerDataToBytes()
    {
        SaveData.hasBeenDebug |= Dbg.IsDebug;
        return SaveToBytes_V2(SaveData, () => { });
    }

    public static void SaveSettings() => SaveSettings_V2();
    public static void SaveSettings_V2() =>
        SaveBuffer_V2(SaveToBytes_V2(Settings, () => Settings.Version++), DataKey.settingsDefinition,
            GetSettingsSavePath(), toCloud: false);

    public static SettingsDef LoadSettings() => LoadSettings_V2();

    public static SettingsDef LoadSettings_V2()
    {
        if (LoadGenericData_V2<SettingsDef>(DataKey.settingsDefinition, GetSettingsSavePath(), GetSettingsVersion) is { } settings)
            return settings;
        Log("Couldn't load settings. Trying legacy serializer");
        return LoadSettings_Legacy();
    }

    /// <summary>With a text from the cloud, gives the heroes in it without putting them in place, or none.</summary>
    public static GameSaveData? LoadPlayerData(string? alternateData = null) => LoadPlayerData_V2(alternateData);

    public static GameSaveData? LoadPlayerData_V2(string? alternateData = null)
    {
        var save = LoadGenericData_V2<GameSaveData>(DataKey.playerDef, GetDataLocation(), GetPlayerVersion, alternateData);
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

    /// <summary>Changes one setting and saves them all. What kind of value it takes is up to the key.</summary>
    public static void SetSetting(DataKey key, object? value = null)
    {
        switch (key)
        {
            case DataKey.musicVolume: SaveCallbacks.SetMusicVolume(Settings.musicVolume = Take<float>()); break;
            case DataKey.sfxVolume: SaveCallbacks.SetSfxVolume(Settings.sfxVolume = Take<float>()); break;
            case DataKey.timesPlayed: Settings.timesPlayed++; break;
            case DataKey.ratingCountdown: Settings.ratingCountdown += Take<int>(); break;
            case DataKey.hasRated: Settings.hasRated = Take<bool>(); break;
            case DataKey.hasLiked: Settings.hasLiked = Take<bool>(); break;
            case DataKey.purchaseRemovedAds: Settings.purchaseRemovedAds = Take<bool>(); break;
            case DataKey.purchaseDoubleXP: Settings.purchaseDoubleXP = Take<bool>(); break;
            case DataKey.purchaseEpicCoinDoubler: Settings.purchaseEpicCoinDoubler = Take<bool>(); break;
            case DataKey.recievedBirthdayPackage: Settings.recievedBirthdayPackage = Take<bool>(); break;
        }
        SaveSettings_V2();

        T Take<T>() =>
            value is T fitting ? fitting : throw new ArgumentException($"{key} takes a {typeof(T).Name}, not {value ?? "nothing"}.");
    }

    /// <summary>
    /// Puts a new hero in the place of one. VIP is the device's, though only the hero who took the offer remembers it.
    /// </summary>
    public static void ClearPlayerData(int index)
    {
        int vip = SaveData.Players[index].iapCounts[StoreItemId.Vip];
        SaveData.Players[index] = new();
        SaveData.Players[index].iapCounts[StoreItemId.Vip] = vip;
        SavePlayerData_V2();
    }

    /// <summary>Forgets all heroes and every preference. Only for debugging.</summary>
    public static void ClearAllData()
    {
        if (!Dbg.IsDebug) return;
        FileQueue.Finish();
        GetDataLocation().Clear();
        Preferences.Clear();
        Init();
    }
}
