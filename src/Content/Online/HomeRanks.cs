namespace Tormalyn.Content;

/// The day's runs through the dungeon on this machine, best first.
static class HomeRanks
{
    const string key = "home.dungeonRuns";

    /// Without a score it only tells the rank of the latest run.
    public static string Answer(int today, string score)
    {
        string[] kept = Preferences.Text(key).Split(' ', StringSplitOptions.RemoveEmptyEntries);
        List<int> runs = kept is [var day, .. var scores] && day == today.ToString() ? [.. scores.Select(int.Parse)] : [];
        if (int.TryParse(score, out int latest))
        {
            runs.Add(latest);
            Preferences.Set(key, $"{today} {string.Join(' ', runs)}");
        }
        if (runs.Count == 0) return score == "" ? "0|0" : "";
        int rank = runs.Count(run => run > runs[^1]) + 1;
        return score == "" ? $"{rank}|{runs.Count}" : $"{rank}|{runs.Count}|1|{today}";
    }
}
