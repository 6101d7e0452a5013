namespace Tormalyn.Content;

/// The resting place of the daily dungeon: `--screen restPlace`. And its stand: `--screen popupDungeonShop`.
static class DungeonTryout
{
    /// Between two floors of the daily dungeon.
    public static void ShowRestArea()
    {
        var hero = Game.CurPlayer;
        (hero.currentGold, hero.currencyEpicCoins, hero.sawTutorial) = (9000, 1200, true);
        Game.StartDailyD();
        Game.DelayedFunction(2, Game.LevelM.EnterDailyDungeonHub);
    }

    /// Tired, with an item that was used.
    public static void ShowShop()
    {
        var hero = Game.CurPlayer;
        (hero.currentGold, hero.currencyEpicCoins) = (3450, 420);
        hero.curUseItems[0] = ItemId.WarriorsDrink;
        (Game.PlayerM.stamina, Game.PlayerM.magic) = (12, Game.GetAttrib(E.Attribs.MaxMana));
        Game.PlayerM.CacheStaticAttribs();
        var stand = new DailyDungeonShop();
        stand.Reset();
        PopupManager.ShowDungeonShop(stand);
    }
}
