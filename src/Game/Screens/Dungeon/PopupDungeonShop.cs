namespace Tormalyn;

/// The stand at the rest place of the daily dungeon.
public sealed class PopupDungeonShop : Component
{
    public DailyDungeonShop? shop;

    public void Initialize() { }
    public void SetContent(DailyDungeonShop shop) => this.shop = shop;
}
