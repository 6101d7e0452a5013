namespace Engine;

/// <summary>Who plays, what he has reached and how he compares.</summary>
public interface IGameService
{
    bool IsAvailable { get; }
    string UserName { get; }
    string UserId { get; }
    void SignIn(Action<bool> onResult);
    void LoadAchievements(Action<int> onResult);
    void ReportProgress(string achievement, float percent, Action<bool> onResult);
    void ReportScore(string leaderboard, int score, Action<bool> onResult);
    void ShowLeaderboard(string leaderboard);
}

/// <summary>One named saved game that lies elsewhere.</summary>
public interface ICloudSlots
{
    bool IsAvailable { get; }

    /// <summary>Where the copies lie, in words for the player.</summary>
    string Location { get; }

    /// <summary>None when there is none, or when it can't be had.</summary>
    void Read(string name, Action<bool, byte[]?> onResult);
    void Write(string name, byte[] data, TimeSpan playTime, string description, Action<bool> onResult);
}

public enum AdKind { Rewarded, Interstitial }
public enum AdEvent { Ready, LoadFailed, Opened, Started, Clicked, Rewarded, Ended, Closed, ShowFailed }

/// <summary>Shows adverts, if it has any.</summary>
public interface IAdvertNetwork
{
    event Action<AdKind, AdEvent, string>? Happened;
    void Initialize();
    bool IsReady(AdKind kind);
    void Load(AdKind kind);
    void Show(AdKind kind);
}

/// <summary>Reminds the player while he is away, one reminder for each number.</summary>
public interface INotifications
{
    void Schedule(int id, float seconds, string title, string text, string largeIcon, string data);
    void Cancel(int id);
    void CancelAll();
    void ClearShown();
}

/// <summary>The services around the game. Each stands for itself alone until the program brings a real one.</summary>
public static class Services
{
    public static IGameService Players = new NoPlayers();
    public static ICloudSlots Cloud = new NoCloud();
    public static IAdvertNetwork Ads = new NoAdverts();
    public static INotifications Notifications = new NoNotifications();

    /// <summary>What players do, for those who count it: a name and one field.</summary>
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
        public void Read(string name, Action<bool, byte[]?> answer) => answer(false, null);
        public void Write(string name, byte[] data, TimeSpan played, string description, Action<bool> answer) => answer(false);
    }

    sealed class NoAdverts : IAdvertNetwork
    {
        public event Action<AdKind, AdEvent, string>? Happened { add { } remove { } }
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
