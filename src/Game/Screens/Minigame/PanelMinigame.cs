namespace Tormalyn;

/// <summary>The display of a game that is not a run: of its games the one that is played.</summary>
public sealed class PanelMinigame : Panel
{
    public SceneObject[] miniGames;
    public CmpArrowGame cmpArrowGame;

    /// <summary>-1 for none.</summary>
    public int activeMinigameID = -1;

    protected override void OnCreate()
    {
        base.OnCreate();
        miniGames = [GetChild("cmpMinigame0")];
        cmpArrowGame = miniGames[0].Get<CmpArrowGame>()!;
    }

    /// <summary>It may be wanted by the time it first runs.</summary>
    protected override void OnStart()
    {
        if (Game.UI.curPanel != UIManager.Panels.Minigame) Hide();
    }

    public override void Init(Context? ctx = null)
    {
        activeMinigameID = ctx is null ? -1 : ctx["MinigameID"];
        for (int i = 0; i < miniGames.Length; i++) miniGames[i].SetActive(i == activeMinigameID);
        Object.SetActive(true);
    }
}
