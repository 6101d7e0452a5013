/*
 * Shows the best runs saved on this machine, one page for each leaderboard. Popup builds a fixed
 * set of rows without content. OnStart then collects the pages, finds the one for Board and
 * connects the two arrow buttons to TurnBy. TurnBy changes the page, rewrites the header and
 * passes each row to ShowRun, so the same rows serve all pages.
 */
using System.Globalization;

namespace Tormalyn.Content;

/// The best runs of this machine, a page for each mode.
public sealed class RankBoard : OviPopup
{
    /// <summary>
    /// Rows are 142 high at a step of 152, which leaves 10 between them.
    /// </summary>
    const int firstRow = 430, rowStep = 152, medals = 3;

    /// The leaderboard that it opens on.
    public string Board = Game.LeaderboardIdEndless_Android;

    /// <summary>
    /// Empty until OnStart has run, and TurnBy must not be called before that, as it divides by the
    /// length. Board too is read only in OnStart, so it has to be set earlier.
    /// </summary>
    GameModeDef[] pages = [];
    int page;

    public static Node Popup => new Popup("popupRanks")
    {
        With<RankBoard>(),
        Books.Board("RANKS", "ribbon_blue"),
        new Image("header", "panel_dark", at: (0, 665), size: (Books.Inner, 260))
        {
            new Tile("tile", "", at: (-345, 0), size: 200),
            new Title("labelMode", "", at: (-215, 36), size: 80, box: (670, 100), color: Shades.Gold, pivot: Pivot.Left),
            new Line("labelWhat", "", at: (-215, -52), size: 44, box: (670, 60), color: Shades.Cream, pivot: Pivot.Left),
            new RoundButton<ButtonOvi>("buttonEarlier", "<", at: (-550, 0), size: 130),
            new RoundButton<ButtonOvi>("buttonLater", ">", at: (550, 0), size: 130),
        },
        Each(Enumerable.Range(0, HomeRuns.Places).Select(Place)),
        new Line("labelProfile", "", at: (0, -768), size: 46, box: (1200, 60)),
        new Line("labelLocal", "Only the runs of this machine are ranked.", at: (0, -826), size: 40, color: Shades.Brown),
        Books.Close,
    };

    /// <summary>
    /// Places count from zero, which gives the row names and the medals 0 to 2, while the label
    /// shows place + 1. Later places get an empty Each instead of a medal.
    /// </summary>
    static Node Place(int place) => new Row("place" + place, at: (0, firstRow - place * rowStep), size: (Books.Inner, 142))
    {
        place < medals ? new Icon("spriteMedal", "icon_medal_" + place, at: (-550, -4), size: 134) : Each([]),
        new Title("labelPlace", Plain.Text(place + 1), at: (-550, 2), size: 54),
        new Line("labelHero", "", at: (-450, 22), size: 50, box: (560, 60), pivot: Pivot.Left),
        new Line("labelWhen", "", at: (-450, -28), size: 38, box: (560, 50), color: Shades.Brown, pivot: Pivot.Left),
        new Line("labelOpen", "", at: (-450, 0), size: 46, color: Shades.Brown, pivot: Pivot.Left),
        new Title("labelScore", "", at: (600, 0), size: 72, box: (470, 90), color: Shades.Gold, pivot: Pivot.Right),
    };

    protected override void OnStart()
    {
        base.OnStart();
        // A challenge that nobody has found is not given away.
        pages =
        [
            .. Game.Data.gameModes.gameModeData.Where(mode => mode?.GetLeaderboardID() is not null).DistinctBy(mode => mode.GetLeaderboardID())
                .Where(mode => IsRoad(mode) || mode.GetLeaderboardID() == Board || HomeRuns.Of(mode).Length > 0),
        ];
        // FindIndex gives -1 if no page belongs to Board, and Max turns that into the first page.
        page = Math.Max(0, Array.FindIndex(pages, mode => mode.GetLeaderboardID() == Board));
        Part<ButtonOvi>("header/buttonEarlier").ClickCallback = () => TurnBy(-1);
        Part<ButtonOvi>("header/buttonLater").ClickCallback = () => TurnBy(1);
        Part<Label>("labelProfile").Text = "Local profile: " + ZelkSOCIAL.GetUserName();
        // A step of 0 stays on the page and just fills it for the first time.
        TurnBy(0);
    }

    static bool IsRoad(GameModeDef mode) => mode.gameType is E.GameModes.Endless or E.GameModes.Hero;

    /// <summary>
    /// A challenge takes its name and icon from the first map node that refers to the mode. Without
    /// a challengeIcon the node's own sprite is used, and without a node a general heading.
    /// </summary>
    static (string Name, string Icon) Heading(GameModeDef mode) => mode.gameType switch
    {
        E.GameModes.Endless => ("Endless", "PQ_IconType_Dist"),
        E.GameModes.Hero => ("Hero Mode", "tipIcon_heroMode"),
        _ => Array.Find(Game.Data.mapNodeData.mapData, node => node?.subTypeID == mode.id) is { } node
            ? (node.name, node.challengeIcon ?? node.spriteName) : ("Challenge", "nodeChallenge"),
    };

    void TurnBy(int step)
    {
        // Adding the length keeps the sum from going negative, so the pages run in a circle: with
        // 4 pages, one step back from 0 gives (0 - 1 + 4) % 4 = 3.
        page = (page + step + pages.Length) % pages.Length;
        var mode = pages[page];
        var (name, icon) = Heading(mode);
        Part<Label>("header/labelMode").Text = name.ToUpperInvariant();
        Part<Label>("header/labelWhat").Text = IsRoad(mode) ? "The longest runs" : "The highest scores";
        Part<Picture>("header/tile/spriteIcon").SpriteName = icon;
        var runs = HomeRuns.Of(mode);
        // Runs without a date cannot be the newest. If none has a date this is null, and no row is
        // highlighted.
        var newest = runs.Where(run => run.When is not null).MaxBy(run => run.When);
        for (int place = 0; place < HomeRuns.Places; place++)
        {
            // Null when there are fewer runs than places. The rows keep the order that HomeRuns.Of
            // returns.
            var run = runs.ElementAtOrDefault(place);
            // The null check matters: on a page without dated runs, an empty place and newest are
            // both null and would count as the same run.
            ShowRun("place" + place, run, unit: IsRoad(mode) ? " m" : " pts", isNewest: run is not null && ReferenceEquals(run, newest));
        }
        // Has to come after the loop, because ShowRun writes "-" into this label.
        if (runs is []) Part<Label>("place0/labelOpen").Text = "No run yet. This place is yours to take!";
    }

    /// <summary>
    /// Sets every text even for an empty place, since the row may still show a run of the previous
    /// page.
    /// </summary>
    void ShowRun(string row, RankedRun? run, string unit, bool isNewest)
    {
        Part<Picture>(row).SpriteName = isNewest ? "row_active" : "row";
        Part<Label>(row + "/labelOpen").Text = run is null ? "-" : "";
        // Heroes are stored from zero: Hero 0 with Level 12 reads "Hero 1, level 12". A level of 0
        // is left out.
        Part<Label>(row + "/labelHero").Text = run is null ? "" : $"Hero {run.Hero + 1}" + (run.Level > 0 ? $", level {run.Level}" : "");
        // The invariant culture keeps the month names English like the other texts, whatever the
        // machine's language.
        Part<Label>(row + "/labelWhen").Text = run is null ? ""
            : run.When?.ToString("d MMMM yyyy", CultureInfo.InvariantCulture) ?? "Some time ago";
        Part<Label>(row + "/labelScore").Text = run is null ? "" : Plain.Grouped(run.Score) + unit;
    }
}
