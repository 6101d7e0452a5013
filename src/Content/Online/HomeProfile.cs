namespace Tormalyn.Content;

/// The player as this machine knows him: a name, a number and his best results. It is no account and never says so.
public sealed class HomeProfile : IGameService
{
    const string idKey = "home.player", nameKey = "home.name", achievementKey = "home.achievement.";

    static readonly string[] manners = ["Brave", "Swift", "Merry", "Stout", "Nimble", "Bold", "Lucky", "Tireless"];
    static readonly string[] beasts = ["Hedgehog", "Badger", "Otter", "Falcon", "Fox", "Hare", "Owl", "Bear"];

    public bool IsAvailable => true;

    /// Made up once. It may be sent to a server, so it tells nothing of who sits here.
    public string UserName
    {
        get
        {
            if (!Preferences.Has(nameKey)) Preferences.Set(nameKey, $"{AnyOf(manners)} {AnyOf(beasts)}");
            return Preferences.Text(nameKey);
        }
    }

    /// Not by the game's own dice, which a seed repeats.
    static string AnyOf(string[] words) => words[Random.Shared.Next(words.Length)];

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
        HomeRuns.Add(leaderboard, new(score, PlayerManager.CurPlayerIndex, Game.CurPlayer.level, Device.Now));
        answer(true);
    }

    public void ShowLeaderboard(string leaderboard)
    {
        if (Game.PopupM.Open<PopupRanks>(E.PopupList.Ranks) is { } ranks) ranks.Board = leaderboard;
    }
}
