namespace Tormalyn;

public enum CloudState { Idle, Saving, Loading }

/// <summary>
/// Saves the heroes to the cloud and loads them. Only one operation runs at a time, and the others wait in a queue.
/// </summary>
public static class ZelkCLOUD
{
    static readonly Queue<Action> pendingOperations = [];
    static string SaveFileName = "";
    static Func<bool>? IsLoggedInFN;
    static DateTime StartTime;

    public static CloudState CurrentState { get; private set; }

    public static bool HasLastSaveFailed { get; private set; }

    public static void Initialize(string fileName, Func<bool>? isLoggedIn)
    {
        SaveFileName = fileName;
        IsLoggedInFN = isLoggedIn;
        StartTime = Device.UtcNow;
        CurrentState = CloudState.Idle;
        HasLastSaveFailed = false;
        pendingOperations.Clear();
    }

    public static bool CanSaveToCloud() => Services.Cloud.IsAvailable && IsLoggedInFN?.Invoke() == true;

    public static void SaveData(byte[] DataBuffer)
    {
        if (!CanSaveToCloud())
        {
            WriteErrorLog("Cannot save to cloud. Failed to meet conditions");
            return;
        }

        RunOrQueue(CloudState.Saving, Save);

        void Save()
        {
            WriteLog("Saving to cloud");
            try
            {
                string description = "Saved Game at " + Invariant.Format(Device.Now);
                Services.Cloud.Write(SaveFileName, DataBuffer, TotalPlayTime, description, OnSavedGameWritten);
            }
            catch (Exception exception)
            {
                WriteErrorLog($"Exception saving to cloud: {exception}");
                OnSavedGameWritten(success: false);
            }
        }
    }

    static void OnSavedGameWritten(bool success)
    {
        if (success) WriteLog("Success writing save file");
        else WriteErrorLog("Failed writing save file");
        HasLastSaveFailed = !success;
        RunNextOperation();
    }

    /// <summary>
    /// Loads the cloud save. The callback is always called, with null if there is no save or an error.
    /// </summary>
    public static void LoadData(Action<byte[]?> Callback)
    {
        if (!CanSaveToCloud())
        {
            WriteErrorLog("Can't load from cloud. Player is not authenticated");
            Callback(null);
            return;
        }

        bool hasResult = false;
        RunOrQueue(CloudState.Loading, Load);

        void Load()
        {
            WriteLog("Loading from cloud");
            try
            {
                Services.Cloud.Read(SaveFileName, OnSavedGameLoaded);
            }
            catch (Exception exception) when (!hasResult)
            {
                WriteErrorLog($"Exception opening {SaveFileName}: {exception}");
                OnSavedGameLoaded(success: false, null);
            }
        }

        void OnSavedGameLoaded(bool success, byte[]? data)
        {
            hasResult = true;
            if (success) WriteLog("Success loading game from cloud");
            else WriteErrorLog("Error reading game.");
            RunNextOperation();
            Callback(success ? data : null);
        }
    }

    /// <summary>
    /// The played time of all sessions. The cloud keeps the save with the longest time. If only the current session
    /// counted, an old save from a long session could win over a newer one.
    /// </summary>
    static TimeSpan TotalPlayTime
    {
        get
        {
            if (SaveDataManager.SaveData is not { } save) return Device.UtcNow - StartTime;

            double previousSeconds = (double)save.AverageSessionTime * save.SessionCount;
            return TimeSpan.FromSeconds(previousSeconds + save.curSessionTime);
        }
    }

    static void RunOrQueue(CloudState state, Action operation)
    {
        if (CurrentState == CloudState.Idle) Run();
        else pendingOperations.Enqueue(Run);

        void Run()
        {
            CurrentState = state;
            operation();
        }
    }

    static void RunNextOperation()
    {
        CurrentState = CloudState.Idle;
        if (pendingOperations.TryDequeue(out var operation)) operation();
    }

    static void WriteLog(string message) => Log.Info("[ZelkCLOUD] " + message);
    static void WriteErrorLog(string message) => Log.Info("[ZelkCLOUD] [Error] " + message);
}
