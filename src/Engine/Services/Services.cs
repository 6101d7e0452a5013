namespace Engine;

/// <summary>A gaming service with player accounts, achievements and leaderboards.</summary>
public interface IGameService
{
    bool IsAvailable { get; }
    string UserName { get; }
    string UserId { get; }

    void SignIn(Action<bool> onResult);

    /// <summary>Loads the player's achievements, and passes on their number.</summary>
    void LoadAchievements(Action<int> onResult);
    void ReportProgress(string achievement, float percent, Action<bool> onResult);
    void ReportScore(string leaderboard, int score, Action<bool> onResult);
    void ShowLeaderboard(string leaderboard);
}

/// <summary>Stores copies of the saved games outside the game's own folder. Each copy has a name.</summary>
public interface ICloudSlots
{
    bool IsAvailable { get; }

    /// <summary>The place where the copies are stored, such as a folder. It is shown to the player.</summary>
    string Location { get; }

    /// <summary>
    /// Loads a copy. Passes on whether that has succeeded, and the copy's data: null if there is no copy with this
    /// name.
    /// </summary>
    void Read(string name, Action<bool, byte[]?> onResult);

    void Write(string name, byte[] data, TimeSpan playTime, string description, Action<bool> onResult);
}

public enum AdKind { Rewarded, Interstitial }
public enum AdEvent { Ready, LoadFailed, Opened, Started, Clicked, Rewarded, Ended, Closed, ShowFailed }

/// <summary>Loads and shows ads.</summary>
public interface IAdvertNetwork
{
    event Action<AdKind, AdEvent, string>? AdEventOccurred;
    void Initialize();
    bool IsReady(AdKind kind);
    void Load(AdKind kind);
    void Show(AdKind kind);
}

/// <summary>Shows notifications outside the game at a later time. Each scheduled notification has its own id.</summary>
public interface INotifications
{
    void Schedule(int id, float seconds, string title, string text, string largeIcon, string data);
    void Cancel(int id);
    void CancelAll();

    /// <summary>Removes the notifications that are already visible.</summary>
    void ClearShown();
}

/// <summary>
/// The online and system services that the game uses. By default, none of them is available; the program can replace
/// them with real ones.
/// </summary>
public static class Services
{
    public static IGameService Players = new NoPlayers();
    public static ICloudSlots Cloud = new NoCloud();
    public static IAdvertNetwork Ads = new NoAds();
    public static INotifications Notifications = new NoNotifications();

    /// <summary>
    /// Reports an action of the player to an analytics service: (event name, field name, field value).
    /// </summary>
    public static Action<string, string, object?> SendAnalyticsEvent = (_, _, _) => { };

    sealed class NoPlayers : IGameService
    {
        public bool IsAvailable => false;
        public string UserName => "";
        public string UserId => "";
        public void SignIn(Action<bool> onResult) => onResult(false);
        public void LoadAchievements(Action<int> onResult) => onResult(0);
        public void ReportProgress(string achievement, float percent, Action<bool> onResult) => onResult(false);
        public void ReportScore(string leaderboard, int score, Action<bool> onResult) => onResult(false);
        public void ShowLeaderboard(string leaderboard) { }
    }

    sealed class NoCloud : ICloudSlots
    {
        public bool IsAvailable => false;
        public string Location => "";
        public void Read(string name, Action<bool, byte[]?> onResult) => onResult(false, null);

        public void Write(string name, byte[] data, TimeSpan playTime, string description, Action<bool> onResult) =>
            onResult(false);
    }

    sealed class NoAds : IAdvertNetwork
    {
        public event Action<AdKind, AdEvent, string>? AdEventOccurred { add { } remove { } }
        public void Initialize() { }
        public bool IsReady(AdKind kind) => false;
        public void Load(AdKind kind) { }
        public void Show(AdKind kind) { }
    }

    sealed class NoNotifications : INotifications
    {
        public void Schedule(int id, float seconds, string title, string text, string largeIcon, string data) { }
        public void Cancel(int id) { }
        public void CancelAll() { }
        public void ClearShown() { }
    }
}
