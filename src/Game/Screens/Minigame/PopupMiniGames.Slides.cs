namespace Tormalyn;

/// How its two windows come and go.
public sealed partial class PopupMiniGames
{
    bool isLeaving;

    static IEnumerator<Wait> In(Transform window) => ZelkUtils.Move(window, hiddenPosition, mainPosition, windowTransSpeed, Game.curves.transIn);
    static IEnumerator<Wait> Out(Transform window) => ZelkUtils.Move(window, mainPosition, hiddenPosition, windowTransSpeed, Game.curves.transOut);

    public void TransIn() => StartRoutine(In(main));

    /// Only once, and never while a game begins.
    public void TransOut()
    {
        if (isLeaving || hitPlay) return;
        isLeaving = true;
        StartRoutine(TransOutCR());
    }

    IEnumerator<Wait> TransOutCR()
    {
        yield return Wait.For(Out(main));
        Game.PopupM.RemoveActivePopup(false);
    }

    IEnumerator<Wait> TransOutAndPlayCR(MapNodeDef nodeDef)
    {
        yield return Wait.For(Out(main));
        Game.PopupM.RemoveActivePopup(false);
        Game.StartGame(Game.Data.gameModes.gameModeData[nodeDef.subTypeID], nodeDef);
        string name = nodeDef.name.Replace(" ", "").Replace("'", "");
        ServerManager.ReportMetricV2($"{E.MetricType.MiniGamePlayed}_{name}", 1, false);
        ServerManager.ReportMetricV2(nameof(E.MetricType.MiniGamePlayed), 1, false);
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
