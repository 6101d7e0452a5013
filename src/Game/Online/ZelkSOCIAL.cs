/*
 * Signs the player in through Services.Players and passes achievement progress, scores and
 * leaderboard requests on to it. Initialize has to come first, because it supplies the function
 * that runs the timeout and starts the first sign-in. StartSignIn sets up both the service's
 * response and the timeout. While a callback is waiting, whichever comes first reaches
 * HandleAuthentication, which sets LoginState and calls that callback. The shared counter
 * currentAttempt makes the later one do nothing.
 */
namespace Tormalyn;

public enum eZelkSocialLogin { LoggedOut, LoggingIn, LoggedIn }

/// <summary>Gives the game access to the player's account, achievements and leaderboards.</summary>
public static class ZelkSOCIAL
{
    /// <summary>Seconds after which a sign-in without a response counts as failed.</summary>
    const float signInTimeout = 20;

    /// <summary>
    /// The callback of the sign-in in progress, or null. The timeout ends a sign-in only while a
    /// callback is waiting here.
    /// </summary>
    static Action<bool>? LoginCallbackFN;
    /// <summary>
    /// Does nothing until Initialize replaces it, so a sign-in before that has no timeout.
    /// </summary>
    static Action<float, Action> RunDelayedFN = (_, _) => { };
    static string CachedUserName = "", CachedUserId = "";

    /// <summary>The number of the latest sign-in. Responses to earlier ones are ignored.</summary>
    static int currentAttempt;

    public static eZelkSocialLogin LoginState { get; private set; }

    public static bool IsLoggedIn() => LoginState == eZelkSocialLogin.LoggedIn;

    public static void Initialize(Action<float, Action> runDelayed)
    {
        WriteLog("Initializing ZelkSocial");
        WriteLog("[Social] Attempting initialization in ZelkSocial");
        RunDelayedFN = runDelayed;
        LoginState = eZelkSocialLogin.LoggedOut;
        CachedUserName = "";
        CachedUserId = "";
        LoginCallbackFN = Game.HandleAuthentication;
        StartSignIn();
    }

    /// <summary>Starts to sign in, unless the player is already signed in or signing in.</summary>
    public static void LogIn(Action<bool>? Callback)
    {
        // Returns without calling Callback. Going on while LoggingIn would replace the callback
        // that is still waiting.
        if (LoginState != eZelkSocialLogin.LoggedOut) return;

        if (!Services.Players.IsAvailable)
        {
            Callback?.Invoke(false);
            return;
        }

        LoginState = eZelkSocialLogin.LoggingIn;
        LoginCallbackFN = Callback;
        StartSignIn();
    }

    static void StartSignIn()
    {
        currentAttempt++;
        // OnResponse compares this copy with the counter. For example, the first sign-in gets 1,
        // its response raises currentAttempt to 2, and the timeout then compares 1 with 2 and does
        // nothing.
        int attempt = currentAttempt;
        Services.Players.SignIn(OnResponse);
        RunDelayedFN(signInTimeout, () =>
        {
            if (LoginCallbackFN is not null) OnResponse(success: false);
        });

        void OnResponse(bool success)
        {
            if (attempt == currentAttempt) HandleAuthentication(success);
        }
    }

    public static void HandleAuthentication(bool success)
    {
        // Ends the current attempt, so neither its timeout nor a second response can get through
        // OnResponse.
        currentAttempt++;
        LoginState = success ? eZelkSocialLogin.LoggedIn : eZelkSocialLogin.LoggedOut;
        WriteLog($"HandleAuthentication Success: {success}");
        if (success) Services.Players.LoadAchievements(static count => WriteLog($"Loaded user achievements: {count}"));

        var callback = LoginCallbackFN;
        // Cleared before the call. If the callback starts a new sign-in with LogIn, clearing it
        // afterwards would delete the callback that LogIn has just set.
        LoginCallbackFN = null;
        callback?.Invoke(success);
    }

    public static void LogOut()
    {
        // Changes only the state kept here. A sign-in in progress is left to finish.
        if (IsLoggedIn()) LoginState = eZelkSocialLogin.LoggedOut;
    }

    public static string GetUserName() =>
        GetCached(ref CachedUserName, static () => Services.Players.UserName, "username");

    public static string GetUserId() => GetCached(ref CachedUserId, static () => Services.Players.UserId, "id");

    /// <summary>
    /// Returns the cached value, or loads it if the cache is empty. Returns an empty text if that fails.
    /// </summary>
    static string GetCached(ref string cache, Func<string> load, string valueName)
    {
        if (cache != "") return cache;

        string value = load();
        bool isMissing = string.IsNullOrEmpty(value)
            || value.Equals("Uninitialized", StringComparison.OrdinalIgnoreCase);
        if (isMissing) WriteLog($"Player has no valid {valueName}");

        // A missing value leaves the cache empty, so the next call asks the service again.
        cache = isMissing ? "" : value;
        return cache;
    }

    public static void ReportAchievementProgress(string AchievementId, float Value, Action<bool>? Callback)
    {
        // Here the callback gets false before the method returns. Otherwise it gets the service's
        // result when that arrives.
        if (!IsLoggedIn() || string.IsNullOrEmpty(AchievementId))
        {
            string problem = IsLoggedIn() ? "Invalid achievement id" : "Not Authenticated";
            WriteLog("ReportAchievementProgress: " + problem);
            Callback?.Invoke(false);
            return;
        }

        Services.Players.ReportProgress(AchievementId, Value, success =>
        {
            WriteLog($"ReportAchievementProgress: Success: {success}");
            Callback?.Invoke(success);
        });
    }

    public static void SubmitLeaderboardScore(int Score, string LeaderboardId, Action<bool>? Callback)
    {
        if (string.IsNullOrEmpty(LeaderboardId)) return;

        Services.Players.ReportScore(LeaderboardId, Score, success =>
        {
            WriteLog($"SubmitLeaderboardScore: Success: {success}");
            Callback?.Invoke(success);
        });
    }

    public static void ShowLeaderboardUI(string? LeaderboardId)
    {
        if (string.IsNullOrEmpty(LeaderboardId) || !Services.Players.IsAvailable) return;

        Services.Players.ShowLeaderboard(LeaderboardId);
    }

    static void WriteLog(string message) => Log.Info("[ZelkSOCIAL] " + message);
}
