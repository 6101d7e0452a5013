using System.Text.Json;

namespace Tormalyn.Content;

/// A run on a leaderboard. One that only its hero remembers has no level and no date.
public sealed record RankedRun(int Score, int Hero, int Level = 0, DateTime? When = null);

/// The best runs of this machine, for each leaderboard.
public static class HomeRuns
{
    public const int Places = 8;

    const string key = "home.runs.";

    public static void Add(string board, RankedRun run)
    {
        Preferences.Set(key + board, JsonSerializer.Serialize(Best([.. Kept(board), run])));
        Preferences.Save();
    }

    /// With the records that heroes have brought from elsewhere, so that no board denies what a hero knows.
    public static RankedRun[] Of(GameModeDef mode)
    {
        var kept = Kept(mode.GetLeaderboardID()!);
        var brought = SaveDataManager.SaveData.Players
            .Select((hero, slot) => new RankedRun(hero.MapInfo.modeBest[mode.id], slot))
            .Where(record => record.Score > 0 && !kept.Any(run => (run.Hero, run.Score) == (record.Hero, record.Score)));
        return Best([.. kept, .. brought]);
    }

    /// Of two that are equal, the earlier stays ahead.
    static RankedRun[] Best(RankedRun[] runs) => [.. runs.OrderByDescending(run => run.Score).Take(Places)];

    static RankedRun[] Kept(string board)
    {
        try { return [.. JsonSerializer.Deserialize<RankedRun?[]>(Preferences.Text(key + board, "[]"))?.OfType<RankedRun>() ?? []]; }
        catch (JsonException) { return []; }
    }
}
