/*
 * Slides the prizes window in and out, and launches the game that the player has paid for. Play
 * sets StartMiniGame as the popup's callback before it closes the gallery. The flag showingPrizes
 * is set before the window slides in and cleared only after it has slid out.
 */
namespace Tormalyn;

/// <summary>The animations of the prizes window, and the start of the selected mini-game.</summary>
public sealed partial class PopupMiniGames
{
    static IEnumerator<Wait> SlideIn(Transform window) =>
        ZelkUtils.Move(window, hiddenPosition, mainPosition, windowTransSpeed, Game.curves.transIn);

    static IEnumerator<Wait> SlideOut(Transform window) =>
        ZelkUtils.Move(window, mainPosition, hiddenPosition, windowTransSpeed, Game.curves.transOut);

    static void StartMiniGame(MapNodeDef nodeDef)
    {
        Game.StartGame(Game.Data.gameModes.gameModeData[nodeDef.subTypeID], nodeDef);
        // Strips spaces and apostrophes for the metric's name, so "Lich's Legion" would become
        // "LichsLegion". The play is counted twice: per game and in total.
        string name = nodeDef.name.Replace(" ", "").Replace("'", "");
        ServerManager.ReportMetricV2($"{E.MetricType.MiniGamePlayed}_{name}", 1);
        ServerManager.ReportMetricV2(nameof(E.MetricType.MiniGamePlayed), 1);
        Game.UsingMiniGameTimer = true;
        PopupChallengeOver.startedFromMiniGamePopup = true;
    }

    public void ShowPossiblePrizes()
    {
        if (showingPrizes) return;

        showingPrizes = true;
        StartRoutine(SlideIn(prizesWindow));
    }

    public void HidePossiblePrizes()
    {
        if (showingPrizes) StartRoutine(TransOutPrizesCR());
    }

    IEnumerator<Wait> TransOutPrizesCR()
    {
        // Until the slide ends, ShowPossiblePrizes still returns early and can't move the window
        // at the same time.
        yield return Wait.For(SlideOut(prizesWindow));
        showingPrizes = false;
    }
}
