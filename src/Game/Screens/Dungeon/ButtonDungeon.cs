namespace Tormalyn;

/// <summary>Opens one of the popups of the daily dungeon.</summary>
public sealed class ButtonDungeon : ButtonOvi
{
    public DungeonPopupType type;

    public override void OnClick() => OnDungeonPlay();

    /// <summary>
    /// Opens the popup, or shows an error message if there is no dungeon because the server's settings haven't arrived.
    /// </summary>
    public void OnDungeonPlay()
    {
        if (Game.DailyDungeon is null)
        {
            ShowError("Error starting dungeon, please check your connection and try again");
            return;
        }
        BulgeCallback = OpenPopup;
        base.OnClick();
    }

    void OpenPopup()
    {
        bool isDungeonOpen = Game.DungeonSettings is { Valid: true, Active: true };
        if (type != DungeonPopupType.Main || isDungeonOpen) PopupManager.ShowDungeonPopup(type);
        else ShowError("An error occured, please check your connection and try again");
    }

    static void ShowError(string message) => Game.PopupM.ShowNotice("Whoops!", message);
}
