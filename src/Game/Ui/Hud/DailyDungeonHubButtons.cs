namespace Tormalyn;

/// <summary>A button in the hub of the daily dungeon.</summary>
public sealed class DailyDungeonHubButtons : ButtonOvi
{
    /// <summary>
    /// The function of the button: continue to the next level, or describe the next floors of the dungeon.
    /// </summary>
    public enum ButtonType { NextLevel, DungeonSetDesc }

    public ButtonType type;

    public override void OnClick()
    {
        base.OnClick();
        if (type == ButtonType.DungeonSetDesc)
        {
            PopupManager.ShowDungeonPopup(DungeonPopupType.LevelSetDesc);
        }
        else
        {
            PopupManager.ShowDungeonConfirmation("Are you ready to proceed into the dungeon?", Proceed);
        }
    }

    static void Proceed()
    {
        Game.LevelM.SetLevel(increment: true);
        foreach (var button in Game.UI.hud.dailyDungeonHubButtons) button.Object.SetActive(false);
        FountainAccess.exitingHub = true;
    }
}
