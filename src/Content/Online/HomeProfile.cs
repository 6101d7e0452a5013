namespace Tormalyn.Content;

/// The player as this machine knows him: a name, a number and his best results. It is no account and never says so.
public sealed class HomeProfile : IGameService
{
    const string idKey = "home.player", scoreKey = "home.score.", achievementKey = "home.achievement.";

    public bool IsAvailable => true;
    public string UserName => Environment.UserName;

    public string UserId
    {
        get
        {
            if (!Preferences.Has(idKey)) Preferences.Set(idKey, Guid.NewGuid().ToString("N"));
            return Preferences.Text(idKey);
        }
    }

    public void SignIn(Action<bool> answer) => MainLoop.Post(() => answer(true));
    public void LoadAchievements(Action<int> answer) => answer(Preferences.Count(achievementKey));

    public void ReportProgress(string achievement, float percent, Action<bool> answer)
    {
        Preferences.Set(achievementKey + achievement, (int)percent);
        answer(true);
    }

    public void ReportScore(string leaderboard, int score, Action<bool> answer)
    {
        string key = scoreKey + leaderboard;
        if (score > Preferences.Number(key)) Preferences.Set(key, score);
        answer(true);
    }

    public void ShowLeaderboard(string leaderboard) =>
        Game.PopupM.Notice("Local profile", $"Best on this machine: {Plain.Grouped(Preferences.Number(scoreKey + leaderboard))}");
}
