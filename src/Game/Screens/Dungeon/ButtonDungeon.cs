namespace Tormalyn;

/// <summary>Leads to the daily dungeon, or to what there is to know about it.</summary>
public sealed class ButtonDungeon : ButtonOvi
{
    public DungeonPopupType type;

    public override void OnClick() => OnDungeonPlay();

    /// <summary>There is one only when the publisher's settings have come.</summary>
    public void OnDungeonPlay()
    {
        if (Game.DailyDungeon is null)
        {
            Apologise("Error starting dungeon, please check your connection and try again");
            return;
        }
        BulgeCallback = Open;
        base.OnClick();
    }

    void Open()
    {
        if (type != DungeonPopupType.Main || Game.DungeonSettings is { Valid: true, Active: true }) PopupManager.ShowDungeonPopup(type);
        else Apologise("An error occured, please check your connection and try again");
    }

    static void Apologise(string message) => Game.PopupM.ShowNotice("Whoops!", message);
}
