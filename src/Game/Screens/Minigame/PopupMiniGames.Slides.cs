namespace Tormalyn;

/// <summary>How the window of the prizes comes and goes, and what follows when the gallery has gone.</summary>
public sealed partial class PopupMiniGames
{
    static IEnumerator<Wait> In(Transform window) =>
        ZelkUtils.Move(window, hiddenPosition, mainPosition, windowTransSpeed, Game.curves.transIn);
    static IEnumerator<Wait> Out(Transform window) =>
        ZelkUtils.Move(window, mainPosition, hiddenPosition, windowTransSpeed, Game.curves.transOut);

    static void Begin(MapNodeDef nodeDef)
    {
        Game.StartGame(Game.Data.gameModes.gameModeData[nodeDef.subTypeID], nodeDef);
        string name = nodeDef.name.Replace(" ", "").Replace("'", "");
        ServerManager.ReportMetricV2($"{E.MetricType.MiniGamePlayed}_{name}", 1);
        ServerManager.ReportMetricV2(nameof(E.MetricType.MiniGamePlayed), 1);
        Game.UsingMiniGameTimer = PopupChallengeOver.startedFromMiniGamePopup = true;
    }

    public void ShowPossiblePrizes()
    {
        if (showingPrizes) return;
        showingPrizes = true;
        StartRoutine(In(prizesWindow));
    }

    public void HidePossiblePrizes()
    {
        if (showingPrizes) StartRoutine(TransOutPrizesCR());
    }

    IEnumerator<Wait> TransOutPrizesCR()
    {
        yield return Wait.For(Out(prizesWindow));
        showingPrizes = false;
    }
}
