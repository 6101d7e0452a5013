namespace Tormalyn;

/// <summary>Opens one of the popups of the daily dungeon.</summary>
public sealed class ButtonDungeon : ButtonOvi
{
    public DungeonPopupType type;

    public override void OnClick() => OnDungeonPlay();

    public void OnDungeonPlay()
    {
        // Without a dungeon, only an error message appears, so the button makes no click sound.
        if (Game.DailyDungeon is null)
        {
            PopupManager.ShowDungeonPopup(type);
            return;
        }

        BulgeCallback = OpenPopup;
        base.OnClick();
    }

    void OpenPopup()
    {
        bool isDungeonOpen = Game.DungeonSettings is { Valid: true, Active: true };
        if (type != DungeonPopupType.Main || isDungeonOpen) PopupManager.ShowDungeonPopup(type);
        else Game.PopupM.ShowNotice("Whoops!", "An error occured, please check your connection and try again");
    }
}
