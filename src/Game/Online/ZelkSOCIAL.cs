namespace Tormalyn;

public enum eZelkSocialLogin { LoggedOut, LoggingIn, LoggedIn }

/// <summary>The game's one door to the player's profile, his achievements and the leaderboards.</summary>
public static class ZelkSOCIAL
{
    /// <summary>A sign-in that nobody answers has failed after so many seconds.</summary>
    const float signInTimeOut = 20;

    static Action<bool>? LoginCallbackFN;
    static Action<float, Action> RunDelayedFN = (_, _) => { };
    static string CachedUserName = "", CachedUserId = "";
    static int attempt;

    public static eZelkSocialLogin LoginState { get; private set; }

    public static bool IsLoggedIn() => LoginState == eZelkSocialLogin.LoggedIn;

    public static void Initialize(Action<float, Action> runDelayed)
    {
        Say("Initializing ZelkSocial");
        Say("[Social] Attempting initialization in ZelkSocial");
        (RunDelayedFN, LoginState, CachedUserName, CachedUserId) = (runDelayed, eZelkSocialLogin.LoggedOut, "", "");
        LoginCallbackFN = Game.HandleAuthentication;
        Ask();
    }

    /// <summary>Does nothing for one who is signed in or about to be.</summary>
    public static void LogIn(Action<bool>? Callback)
    {
        if (LoginState != eZelkSocialLogin.LoggedOut) return;
        if (!Services.Players.IsAvailable)
        {
            Callback?.Invoke(false);
            return;
        }
        (LoginState, LoginCallbackFN) = (eZelkSocialLogin.LoggingIn, Callback);
        Ask();
    }

    static void Ask()
    {
        int asked = ++attempt;
        void Answer(bool success)
        {
            if (asked == attempt) HandleAuthentication(success);
        }
        Services.Players.SignIn(Answer);
        RunDelayedFN(signInTimeOut, () =>
        {
            if (LoginCallbackFN is not null) Answer(success: false);
        });
    }

    public static void HandleAuthentication(bool success)
    {
        attempt++;
        LoginState = success ? eZelkSocialLogin.LoggedIn : eZelkSocialLogin.LoggedOut;
        Say($"HandleAuthentication Success: {success}");
        if (success) Services.Players.LoadAchievements(static count => Say($"Loaded user achievements: {count}"));
        var waiting = LoginCallbackFN;
        LoginCallbackFN = null;
        waiting?.Invoke(success);
    }

    public static void LogOut()
    {
        if (IsLoggedIn()) LoginState = eZelkSocialLogin.LoggedOut;
    }

    public static string GetUserName() => Cached(ref CachedUserName, static () => Services.Players.UserName, "username");
    public static string GetUserId() => Cached(ref CachedUserId, static () => Services.Players.UserId, "id");

    static string Cached(ref string kept, Func<string> read, string what)
    {
        if (kept != "") return kept;
        string value = read();
        if (string.IsNullOrEmpty(value) || value.Equals("Uninitialized", StringComparison.OrdinalIgnoreCase))
        {
            Say($"Player has no valid {what}");
            value = "";
        }
        return kept = value;
    }

    public static void ReportAchievementProgress(string AchievementId, float Value, Action<bool>? Callback)
    {
        if (!IsLoggedIn() || string.IsNullOrEmpty(AchievementId))
        {
            Say("ReportAchievementProgress: " + (IsLoggedIn() ? "Invalid achievement id" : "Not Authenticated"));
            Callback?.Invoke(false);
            return;
        }
        Services.Players.ReportProgress(AchievementId, Value, success =>
        {
            Say($"ReportAchievementProgress: Success: {success}");
            Callback?.Invoke(success);
        });
    }

    public static void SubmitLeaderboardScore(int Score, string LeaderboardId, Action<bool>? Callback)
    {
        if (string.IsNullOrEmpty(LeaderboardId)) return;
        Services.Players.ReportScore(LeaderboardId, Score, success =>
        {
            Say($"SubmitLeaderboardScore: Success: {success}");
            Callback?.Invoke(success);
        });
    }

    public static void ShowLeaderboardUI(string? LeaderboardId)
    {
        if (!string.IsNullOrEmpty(LeaderboardId) && Services.Players.IsAvailable) Services.Players.ShowLeaderboard(LeaderboardId);
    }

    static void Say(string line) => Log.Info("[ZelkSOCIAL] " + line);
}
