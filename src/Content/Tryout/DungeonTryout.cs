namespace Tormalyn.Content;

/// <summary>
/// Shows the rest area of the daily dungeon (<c>--screen restPlace</c>) and its shop
/// (<c>--screen popupDungeonShop</c>).
/// </summary>
static class DungeonTryout
{
    /// <summary>Starts the daily dungeon and moves the hero to the rest area between two floors.</summary>
    public static void ShowRestArea()
    {
        var hero = Game.CurPlayer;
        hero.currentGold = 9000;
        hero.currencyEpicCoins = 1200;
        hero.sawTutorial = true;
        Game.StartDailyD();
        Game.DelayedFunction(2, Game.LevelM.EnterDailyDungeonHub);
    }

    /// <summary>Gives the hero gold, low health and an item that he can refill, and opens the shop.</summary>
    public static void ShowShop()
    {
        var hero = Game.CurPlayer;
        hero.currentGold = 3450;
        hero.currencyEpicCoins = 420;
        hero.curUseItems[0] = ItemId.WarriorsDrink;
        Game.PlayerM.stamina = 12;
        Game.PlayerM.magic = Game.GetAttrib(E.Attribs.MaxMana);
        Game.PlayerM.CacheStaticAttribs();

        var shop = new DailyDungeonShop();
        shop.Reset();
        PopupManager.ShowDungeonShop(shop);
    }
}
