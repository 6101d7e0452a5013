namespace Tormalyn.Content;

/// <summary>Ranks the runs through today's daily dungeon on this machine.</summary>
static class LocalDungeonRanks
{
    /// <summary>
    /// Preferences key for today's runs. The value is the number of the day, followed by the scores: "9857 640 712".
    /// </summary>
    const string runsKey = "home.dungeonRuns";

    /// <summary>
    /// Answers a request to the leaderboard. With a score, stores a new run and returns its rank. With an empty score,
    /// returns the rank of the latest run.
    /// </summary>
    public static string AnswerRankRequest(int day, string score)
    {
        bool isNewRun = score != "";
        var scores = LoadScores(day);
        if (int.TryParse(score, out int newScore))
        {
            scores.Add(newScore);
            Preferences.Set(runsKey, $"{day} {string.Join(' ', scores)}");
        }

        if (scores.Count == 0) return isNewRun ? "" : "0|0";

        int latestScore = scores[^1];
        int rank = scores.Count(other => other > latestScore) + 1;
        string rankAndRunCount = $"{rank}|{scores.Count}";
        if (!isNewRun) return rankAndRunCount;

        // The response to a new run also contains the ids of the player and of the leaderboard.
        const int playerId = 1;
        return $"{rankAndRunCount}|{playerId}|{day}";
    }

    static List<int> LoadScores(int day)
    {
        string[] values = Preferences.GetText(runsKey).Split(' ', StringSplitOptions.RemoveEmptyEntries);
        bool hasRunsFromToday = values.Length > 0 && values[0] == day.ToString();
        if (!hasRunsFromToday) return [];

        var scores = new List<int>();
        foreach (string value in values.Skip(1))
        {
            if (int.TryParse(value, out int score)) scores.Add(score);
        }
        return scores;
    }
}
