namespace Tormalyn;

public enum CloudState { Idle, Saving, Loading }

/// <summary>
/// Keeps a copy of the heroes elsewhere. One operation at a time, each with its own data and its own answer.
/// </summary>
public static class ZelkCLOUD
{
    static readonly Queue<Action> waiting = [];
    static string SaveFileName = "";
    static Func<bool>? IsLoggedInFN;
    static DateTime StartTime;

    public static CloudState CurrentState { get; private set; }

    /// <summary>The last copy that was to be written did not get there.</summary>
    public static bool HasLastSaveFailed { get; private set; }

    public static void Initialize(string fileName, Func<bool>? isLoggedIn)
    {
        (SaveFileName, IsLoggedInFN, StartTime, CurrentState) = (fileName, isLoggedIn, Device.UtcNow, CloudState.Idle);
        HasLastSaveFailed = false;
        waiting.Clear();
    }

    public static bool CanSaveToCloud() => Services.Cloud.IsAvailable && IsLoggedInFN?.Invoke() == true;

    public static void SaveData(byte[] DataBuffer)
    {
        if (!CanSaveToCloud())
        {
            Fail("Cannot save to cloud. Failed to meet conditions");
            return;
        }
        Run(CloudState.Saving, () =>
        {
            Say("Saving to cloud");
            try { Services.Cloud.Write(SaveFileName, DataBuffer, Played, "Saved Game at " + Invariant.Format(Device.Now), OnSavedGameWritten); }
            catch (Exception fault)
            {
                Fail($"Exception saving to cloud: {fault}");
                OnSavedGameWritten(success: false);
            }
        });
    }

    static void OnSavedGameWritten(bool success)
    {
        if (success) Say("Success writing save file");
        else Fail("Failed writing save file");
        HasLastSaveFailed = !success;
        Next();
    }

    /// <summary>Always answers, with nothing when there was nothing to be had.</summary>
    public static void LoadData(Action<byte[]?> Callback)
    {
        if (!CanSaveToCloud())
        {
            Fail("Can't load from cloud. Player is not authenticated");
            Callback(null);
            return;
        }
        bool isAnswered = false;
        Run(CloudState.Loading, () =>
        {
            Say("Loading from cloud");
            try { Services.Cloud.Read(SaveFileName, OnSavedGameLoaded); }
            catch (Exception fault) when (!isAnswered)
            {
                Fail($"Exception opening {SaveFileName}: {fault}");
                OnSavedGameLoaded(success: false, null);
            }
        });

        void OnSavedGameLoaded(bool success, byte[]? data)
        {
            isAnswered = true;
            if (success) Say("Success loading game from cloud");
            else Fail("Error reading game.");
            Next();
            Callback(success ? data : null);
        }
    }

    /// <summary>
    /// All that was ever played, so that an old save from a long evening never wins over a newer one.
    /// </summary>
    static TimeSpan Played => SaveDataManager.SaveData is { } data
        ? TimeSpan.FromSeconds((double)data.AverageSessionTime * data.SessionCount + data.curSessionTime) : Device.UtcNow - StartTime;

    static void Run(CloudState state, Action operation)
    {
        void Begin()
        {
            CurrentState = state;
            operation();
        }
        if (CurrentState == CloudState.Idle) Begin();
        else waiting.Enqueue(Begin);
    }

    static void Next()
    {
        CurrentState = CloudState.Idle;
        if (waiting.TryDequeue(out var begin)) begin();
    }

    static void Say(string line) => Log.Info("[ZelkCLOUD] " + line);
    static void Fail(string line) => Log.Info("[ZelkCLOUD] [Error] " + line);
}
