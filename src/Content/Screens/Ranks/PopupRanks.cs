using System.Globalization;

namespace Tormalyn.Content;

/// <summary>The best runs of this machine, a page for each mode.</summary>
public sealed class PopupRanks : OviPopup
{
    /// <summary>The leaderboard that it opens on.</summary>
    public string LeaderboardId = Game.LeaderboardIdEndless_Android;

    GameModeDef[] pages = [];
    int page;

    protected override void OnStart()
    {
        base.OnStart();
        // A challenge that nobody has found is not given away.
        pages =
        [
            .. Game.Data.gameModes.gameModeData.Where(mode => mode?.GetLeaderboardID() is not null)
            .DistinctBy(mode => mode.GetLeaderboardID())
                .Where(mode => IsRoad(mode) || mode.GetLeaderboardID() == LeaderboardId || LocalRuns.GetBest(mode).Length > 0),
        ];
        page = Math.Max(0, Array.FindIndex(pages, mode => mode.GetLeaderboardID() == LeaderboardId));
        Get<ButtonOvi>("header/buttonEarlier").ClickCallback = () => TurnBy(-1);
        Get<ButtonOvi>("header/buttonLater").ClickCallback = () => TurnBy(1);
        Get<Label>("labelProfile").Text = "Local profile: " + ZelkSOCIAL.GetUserName();
        TurnBy(0);
    }

    static bool IsRoad(GameModeDef mode) => mode.gameType is E.GameModes.Endless or E.GameModes.Hero;

    static (string Name, string Icon) Heading(GameModeDef mode) => mode.gameType switch
    {
        E.GameModes.Endless => ("Classic", "PQ_IconType_Dist"),
        E.GameModes.Hero => ("Hero Mode", "tipIcon_heroMode"),
        _ => Array.Find(Game.Data.mapNodeData.mapData, node => node?.subTypeID == mode.id) is { } node
            ? (node.name, node.challengeIcon ?? node.spriteName) : ("Challenge", "nodeChallenge"),
    };

    void TurnBy(int step)
    {
        page = (page + step + pages.Length) % pages.Length;
        var mode = pages[page];
        var (name, icon) = Heading(mode);
        Get<Label>("header/labelMode").Text = name.ToUpperInvariant();
        Get<Label>("header/labelWhat").Text = IsRoad(mode) ? "The longest runs" : "The highest scores";
        Get<Picture>("header/tile/spriteIcon").SpriteName = icon;
        var runs = LocalRuns.GetBest(mode);
        var newest = runs.Where(run => run.When is not null).MaxBy(run => run.When);
        for (int place = 0; place < LocalRuns.MaxCount; place++)
        {
            var run = runs.ElementAtOrDefault(place);
            ShowRun("place" + place, run, unit: IsRoad(mode) ? " m" : " pts", isNewest: run is not null && ReferenceEquals(run, newest));
        }
        if (runs is []) Get<Label>("place0/labelOpen").Text = "No run yet. This place is yours to take!";
    }

    void ShowRun(string row, RankedRun? run, string unit, bool isNewest)
    {
        Get<Picture>(row).SpriteName = isNewest ? "row_active" : "row";
        Get<Label>(row + "/labelOpen").Text = run is null ? "-" : "";
        Get<Label>(row + "/labelHero").Text = run is null ? "" : $"Hero {run.Hero + 1}" + (run.Level > 0 ? $", level {run.Level}" : "");
        Get<Label>(row + "/labelWhen").Text = run is null ? ""
            : run.When?.ToString("MMMM d, yyyy", CultureInfo.InvariantCulture) ?? "Some time ago";
        Get<Label>(row + "/labelScore").Text = run is null ? "" : Invariant.FormatWithCommas(run.Score) + unit;
    }
}
