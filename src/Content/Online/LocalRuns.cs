using System.Text.Json;

namespace Tormalyn.Content;

/// <summary>
/// A run on a leaderboard. The level and the date are unknown if the run comes from a hero's saved records.
/// </summary>
public sealed record RankedRun(int Score, int Hero, int Level = 0, DateTime? When = null);

/// <summary>Stores the best runs on this machine for each leaderboard.</summary>
public static class LocalRuns
{
    /// <summary>Maximum number of runs on a leaderboard.</summary>
    public const int MaxCount = 8;

    const string keyPrefix = "home.runs.";

    public static void Add(string leaderboard, RankedRun run)
    {
        RankedRun[] runs = SelectBest([.. Load(leaderboard), run]);
        Preferences.Set(keyPrefix + leaderboard, JsonSerializer.Serialize(runs));
        Preferences.Save();
    }

    /// <summary>
    /// Returns the best runs in a game mode. Includes the records that are saved with the heroes, since heroes can be
    /// copied from another machine.
    /// </summary>
    public static RankedRun[] GetBest(GameModeDef mode)
    {
        var runs = Load(mode.GetLeaderboardID()!);
        var missingRecords = SaveDataManager.SaveData.Players
            .Select((hero, slot) => new RankedRun(hero.MapInfo.modeBest[mode.id], slot))
            .Where(record => record.Score > 0)
            .Where(record => !runs.Any(run => run.Hero == record.Hero && run.Score == record.Score));
        return SelectBest([.. runs, .. missingRecords]);
    }

    /// <summary>Returns the runs with the highest scores. Among equal scores, earlier runs come first.</summary>
    static RankedRun[] SelectBest(RankedRun[] runs) => [.. runs.OrderByDescending(run => run.Score).Take(MaxCount)];

    static RankedRun[] Load(string leaderboard)
    {
        try
        {
            string json = Preferences.GetText(keyPrefix + leaderboard, "[]");
            RankedRun?[] runs = JsonSerializer.Deserialize<RankedRun?[]>(json) ?? [];
            return [.. runs.OfType<RankedRun>()];
        }
        catch (JsonException)
        {
            return [];
        }
    }
}
