namespace Tormalyn;

/// <summary>
/// The copy at the phone's game service takes the place of ours when it is newer and the player agrees.
/// </summary>
public static partial class SaveDataManager
{
    public static bool IsCloudSupported() => SaveCallbacks.CanSaveToCloud();

    /// <summary>Looks at the cloud once the player has signed in.</summary>
    public static void InitialSync_Begin()
    {
        Log("Doing initial cloud sync");
        if (Device.Platform == Platform.Android) SaveCallbacks.LoadFromCloud(InitialSync_ReceivedGoogleData);
        if (Device.Platform == Platform.Apple) SaveCallbacks.LoadFromCloud(InitialSync_ReceivedAppleData);
    }

    public static void InitialSync_ReceivedGoogleData(byte[]? buffer) => Receive(buffer, "Google");
    public static void InitialSync_ReceivedAppleData(byte[]? buffer) => Receive(buffer, "Apple");

    static void Receive(byte[]? buffer, string service)
    {
        if (buffer is null or []) return;
        Log($"Doing initial {service} cloud sync");
        InitialSync_LoadData(buffer);
    }

    public static void InitialSync_LoadData(byte[] cloudBuffer)
    {
        string text = Convert.ToBase64String(cloudBuffer);
        if (LoadPlayerData_V2(text) is not { } cloud) return;
        var (cloudVersion, version) = (GetPlayerVersion(cloud), GetPlayerVersion(SaveData));
        if (cloudVersion <= version)
        {
            Log("Player version is equal or more recent than the cloud. {0} vs {1}", Invariant.Format(version), Invariant.Format(cloudVersion));
            return;
        }
        Log("Cloud version is more recent than player's. {0} vs {1}", Invariant.Format(cloudVersion), Invariant.Format(version));
        var levels = cloud.Players.Select(hero => hero.level).ToArray();
        SaveCallbacks.ShowQuestion("Confirm",
            $"Possible more recent cloud data was found with player levels: {levels[0]}, {levels[1]} and {levels[2]}. Do you wish to load it?",
            () => AcceptCloud(text));
    }

    static void AcceptCloud(string text)
    {
        if (!LoadDataFromCloud(text))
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

    /// <summary>Puts the heroes of a cloud text in place. Returns whether it did.</summary>
    public static bool LoadDataFromCloud(string cloudDataString)
    {
        if (LoadPlayerData_V2(cloudDataString) is not { } cloud || !KeepOursAside()) return false;
        SaveData = cloud;
        SavePlayerData_V2();
        SaveCallbacks.ReportLogin();
        return true;
    }

    /// <summary>The heroes of this machine are kept beside those that take their place, or else they stay.</summary>
    static bool KeepOursAside()
    {
        try
        {
            SafeFile.Write(Path.Combine(Device.Folder, "tyd.before-cloud.dat"), SavePlayerDataToBytes());
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            LogError("The heroes can't be kept aside: " + fault.Message);
            return false;
        }
    }
}
