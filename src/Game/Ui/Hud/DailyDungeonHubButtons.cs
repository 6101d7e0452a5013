namespace Tormalyn;

/// <summary>
/// The buttons in the daily dungeon's hub, except for the fountain: continue to the next level, and read about the
/// dungeon.
/// </summary>
public sealed class DailyDungeonHubButtons : ButtonOvi
{
    public enum ButtonType { NextLevel, DungeonSetDesc }

    public ButtonType type;

    public override void OnClick()
    {
        base.OnClick();
        if (type == ButtonType.DungeonSetDesc) PopupManager.ShowDungeonPopup(DungeonPopupType.LevelSetDesc);
        else PopupManager.ShowDungeonConfirmation("Are you ready to proceed into the dungeon?", Proceed);
    }

    static void Proceed()
    {
        Game.LevelM.SetLevel(increment: true);
        foreach (var button in Game.UI.hud.dailyDungeonHubButtons) button.Object.SetActive(false);
        FountainAccess.exitingHub = true;
    }
}
