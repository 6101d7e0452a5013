namespace Tormalyn.Content;

/// <summary>The player's profile for games without an online account. Everything is stored on this machine.</summary>
public sealed class LocalProfile : IGameService
{
    const string idKey = "home.player";
    const string nameKey = "home.name";
    const string achievementKeyPrefix = "home.achievement.";

    static readonly string[] adjectives = ["Brave", "Swift", "Merry", "Stout", "Nimble", "Bold", "Lucky", "Tireless"];
    static readonly string[] animals = ["Hedgehog", "Badger", "Otter", "Falcon", "Fox", "Hare", "Owl", "Bear"];

    public bool IsAvailable => true;

    /// <summary>
    /// A random name, chosen once. The game may send this name to a server, so it must not identify the player.
    /// </summary>
    public string UserName
    {
        get
        {
            if (!Preferences.Has(nameKey)) Preferences.Set(nameKey, $"{PickRandom(adjectives)} {PickRandom(animals)}");
            return Preferences.GetText(nameKey);
        }
    }

    public string UserId
    {
        get
        {
            if (!Preferences.Has(idKey)) Preferences.Set(idKey, Guid.NewGuid().ToString("N"));
            return Preferences.GetText(idKey);
        }
    }

    public void SignIn(Action<bool> onResult) => MainLoop.Post(() => onResult(true));

    public void LoadAchievements(Action<int> onResult) =>
        onResult(Preferences.CountKeysStartingWith(achievementKeyPrefix));

    public void ReportProgress(string achievement, float percent, Action<bool> onResult)
    {
        Preferences.Set(achievementKeyPrefix + achievement, (int)percent);
        onResult(true);
    }

    public void ReportScore(string leaderboard, int score, Action<bool> onResult)
    {
        var run = new RankedRun(score, PlayerManager.CurPlayerIndex, Game.CurPlayer.level, Device.Now);
        LocalRuns.Add(leaderboard, run);
        onResult(true);
    }

    public void ShowLeaderboard(string leaderboard)
    {
        if (Game.PopupM.Open<PopupRanks>(E.PopupList.Ranks) is { } ranks) ranks.LeaderboardId = leaderboard;
    }

    /// <summary>
    /// Uses <see cref="Random.Shared"/>, because the game's own <see cref="Rng"/> can start with the same seed on
    /// several machines, and their players would get the same name.
    /// </summary>
    static string PickRandom(string[] words) => words[Random.Shared.Next(words.Length)];
}
