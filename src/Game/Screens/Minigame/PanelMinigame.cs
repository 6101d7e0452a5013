namespace Tormalyn;

/// <summary>The HUD for mini-games. Shows only the part that belongs to the current mini-game.</summary>
public sealed class PanelMinigame : Panel
{
    public SceneObject[] miniGames;
    public CmpArrowGame cmpArrowGame;

    /// <summary>The index in <see cref="miniGames"/>, or -1 if no mini-game is being played.</summary>
    public int activeMinigameID = -1;

    protected override void OnCreate()
    {
        base.OnCreate();
        miniGames = [GetChild("cmpMinigame0")];
        cmpArrowGame = miniGames[0].Get<CmpArrowGame>()!;
    }

    protected override void OnStart()
    {
        // A mini-game may already have opened this panel before its first frame.
        if (Game.UI.curPanel != UIManager.Panels.Minigame) Hide();
    }

    public override void Init(Context? ctx = null)
    {
        activeMinigameID = ctx is null ? -1 : ctx["MinigameID"];
        for (int i = 0; i < miniGames.Length; i++) miniGames[i].SetActive(i == activeMinigameID);
        Object.SetActive(true);
    }
}
