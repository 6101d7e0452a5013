/*
 * Shows the best local runs of one game mode per page. OnStart collects the modes into pages once,
 * picks the first page by LeaderboardId and connects the two header buttons to TurnPages, which
 * redraws the heading and the rows. LeaderboardId has to be set before OnStart, because it also
 * decides whether an unplayed challenge may be listed. Nodes are found by paths such as
 * "place0/labelHero", so a name changed in PopupRanksLayout has to change here too.
 */
using System.Globalization;

namespace Tormalyn.Content;

/// <summary>Lists the best runs on this machine, with one page for each mode.</summary>
public sealed class PopupRanks : OviPopup
{
    /// <summary>The id of the leaderboard that is shown first.</summary>
    public string LeaderboardId = Game.LeaderboardIdEndless_Android;

    /// <summary>
    /// Filled in OnStart, with one mode for each leaderboard id. TurnPages divides by the length,
    /// so it needs at least one page.
    /// </summary>
    GameModeDef[] pages = [];
    int currentPage;

    protected override void OnStart()
    {
        base.OnStart();
        pages =
        [
            .. Game.Data.gameModes.gameModeData
                .Where(mode => mode?.GetLeaderboardID() is not null)
                .DistinctBy(mode => mode.GetLeaderboardID())
                .Where(ShouldList),
        ];
        // FindIndex returns -1 if no page has the requested id, and Max turns that into the first
        // page.
        currentPage = Math.Max(0, Array.FindIndex(pages, mode => mode.GetLeaderboardID() == LeaderboardId));
        Get<ButtonOvi>("header/buttonEarlier").ClickCallback = () => TurnPages(-1);
        Get<ButtonOvi>("header/buttonLater").ClickCallback = () => TurnPages(1);
        Get<Label>("labelProfile").Text = "Local profile: " + ZelkSOCIAL.GetUserName();
        // A step of zero keeps the current page and just draws it.
        TurnPages(0);
    }

    /// <summary>
    /// Returns false for challenges that haven't been played yet, so that the pages don't reveal them.
    /// </summary>
    bool ShouldList(GameModeDef mode) =>
        IsRankedByDistance(mode) || mode.GetLeaderboardID() == LeaderboardId || LocalRuns.GetBest(mode).Length > 0;

    static bool IsRankedByDistance(GameModeDef mode) => mode.gameType is E.GameModes.Endless or E.GameModes.Hero;

    /// <summary>Turns this many pages forward, or back if the number is negative, and shows the page.</summary>
    void TurnPages(int count)
    {
        // In C#, % keeps the sign of the dividend, so the length is added first. With 4 pages, a
        // step back from page 0 gives (0 - 1 + 4) % 4 = 3, the last page.
        currentPage = (currentPage + count + pages.Length) % pages.Length;
        var mode = pages[currentPage];
        bool isRankedByDistance = IsRankedByDistance(mode);
        var (name, icon) = GetHeading(mode);
        Get<Label>("header/labelMode").Text = name.ToUpperInvariant();
        Get<Label>("header/labelWhat").Text = isRankedByDistance ? "The longest runs" : "The highest scores";
        Get<Picture>("header/tile/spriteIcon").SpriteName = icon;

        var runs = LocalRuns.GetBest(mode);
        string unit = isRankedByDistance ? " m" : " pts";
        // Runs without a date are left out. If no run has a date, this is null and no row is
        // highlighted.
        var newestRun = runs.Where(run => run.When is not null).MaxBy(run => run.When);
        // Goes through all rows, even those without a run, because they may still show the texts
        // of the previous page.
        for (int rank = 0; rank < LocalRuns.MaxCount; rank++)
        {
            string rowName = "place" + rank;
            if (rank >= runs.Length)
            {
                ShowEmptyRow(rowName);
                continue;
            }
            bool isNewest = ReferenceEquals(runs[rank], newestRun);
            ShowRun(rowName, runs[rank], unit, isNewest);
        }
        // Has to come after the loop, which has just set this label to "-".
        if (runs is []) Get<Label>("place0/labelEmpty").Text = "No runs yet. This spot is up for grabs!";
    }

    static (string Name, string Icon) GetHeading(GameModeDef mode)
    {
        if (mode.gameType == E.GameModes.Endless) return ("Classic", "PQ_IconType_Dist");
        if (mode.gameType == E.GameModes.Hero) return ("Hero Mode", "tipIcon_heroMode");

        var mapNode = Array.Find(Game.Data.mapNodeData.mapData, node => node?.subTypeID == mode.id);
        if (mapNode is null) return ("Challenge", "nodeChallenge");
        // The fallback applies only if challengeIcon is null, not if it is empty.
        return (mapNode.name, mapNode.challengeIcon ?? mapNode.spriteName);
    }

    void ShowRun(string rowName, RankedRun run, string unit, bool isNewest)
    {
        string level = run.Level > 0 ? $", level {run.Level}" : "";
        string? date = run.When?.ToString("MMMM d, yyyy", CultureInfo.InvariantCulture);
        Get<Picture>(rowName).SpriteName = isNewest ? "row_active" : "row";
        Get<Label>(rowName + "/labelEmpty").Text = "";
        // Heroes are counted from 0 in the data, so hero 0 at level 3 is shown as "Hero 1, level
        // 3".
        Get<Label>(rowName + "/labelHero").Text = $"Hero {run.Hero + 1}{level}";
        Get<Label>(rowName + "/labelWhen").Text = date ?? "Some time ago";
        Get<Label>(rowName + "/labelScore").Text = Invariant.FormatWithCommas(run.Score) + unit;
    }

    void ShowEmptyRow(string rowName)
    {
        Get<Picture>(rowName).SpriteName = "row";
        Get<Label>(rowName + "/labelEmpty").Text = "-";
        Get<Label>(rowName + "/labelHero").Text = "";
        Get<Label>(rowName + "/labelWhen").Text = "";
        Get<Label>(rowName + "/labelScore").Text = "";
    }
}
