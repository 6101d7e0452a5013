namespace Tormalyn;

/// <summary>Offers to load the heroes from the cloud if the cloud save is newer than the one on this device.</summary>
public static partial class SaveDataManager
{
    public static bool IsCloudSupported() => SaveCallbacks.CanSaveToCloud();

    /// <summary>Starts to load the cloud save after the player has signed in.</summary>
    public static void InitialSync_Begin()
    {
        Log("Doing initial cloud sync");
        if (Device.Platform == Platform.Android) SaveCallbacks.LoadFromCloud(InitialSync_ReceivedGoogleData);
        if (Device.Platform == Platform.Apple) SaveCallbacks.LoadFromCloud(InitialSync_ReceivedAppleData);
    }

    public static void InitialSync_ReceivedGoogleData(byte[]? buffer) => HandleCloudData(buffer, "Google");
    public static void InitialSync_ReceivedAppleData(byte[]? buffer) => HandleCloudData(buffer, "Apple");

    static void HandleCloudData(byte[]? buffer, string serviceName)
    {
        if (buffer is null or []) return;

        Log($"Doing initial {serviceName} cloud sync");
        InitialSync_LoadData(buffer);
    }

    /// <summary>Asks the player whether to load the cloud save, if it can be read and is newer.</summary>
    public static void InitialSync_LoadData(byte[] cloudBuffer)
    {
        string cloudText = Convert.ToBase64String(cloudBuffer);
        if (LoadPlayerData_V2(cloudText) is not { } cloudSave) return;

        float cloudVersion = GetPlayerVersion(cloudSave);
        float localVersion = GetPlayerVersion(SaveData);
        string cloudVersionText = Invariant.Format(cloudVersion);
        string localVersionText = Invariant.Format(localVersion);
        if (cloudVersion <= localVersion)
        {
            Log(
                "Player version is equal or more recent than the cloud. {0} vs {1}",
                localVersionText,
                cloudVersionText);
            return;
        }

        Log("Cloud version is more recent than player's. {0} vs {1}", cloudVersionText, localVersionText);
        int[] levels = [.. cloudSave.Players.Select(hero => hero.level)];
        SaveCallbacks.ShowQuestion(
            "Confirm",
            $"Possible more recent cloud data was found with player levels: {levels[0]}, {levels[1]} and {levels[2]}. "
                + "Do you wish to load it?",
            () => AcceptCloudSave(cloudText));
    }

    static void AcceptCloudSave(string cloudText)
    {
        if (!LoadDataFromCloud(cloudText))
        {
            SaveCallbacks.ShowNotice("Error!", "Your saved data could not be loaded.");
            return;
        }

        SaveCallbacks.ShowNotice("Success!", "Your saved data has successfully been loaded.");
        Init();
        SaveCallbacks.ClosePopup();
        SaveCallbacks.OnCloudHeroesLoaded();
        SaveCallbacks.ShowMainMenu();
        SaveCallbacks.ReportLogin();
    }

    /// <summary>
    /// Replaces the current heroes with those of a cloud save. Returns false if the cloud save can't be read or the
    /// current heroes can't be backed up.
    /// </summary>
    public static bool LoadDataFromCloud(string cloudDataString)
    {
        if (LoadPlayerData_V2(cloudDataString) is not { } cloudSave) return false;
        if (!TryBackUpLocalHeroes()) return false;

        SaveData = cloudSave;
        SavePlayerData_V2();
        SaveCallbacks.ReportLogin();
        return true;
    }

    /// <summary>Writes the heroes of this device to a backup file before heroes from the cloud replace them.</summary>
    static bool TryBackUpLocalHeroes()
    {
        try
        {
            SafeFile.Write(Path.Combine(Device.Folder, "tyd.before-cloud.dat"), SavePlayerDataToBytes());
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            LogError("The heroes can't be backed up: " + exception.Message);
            return false;
        }
    }
}
