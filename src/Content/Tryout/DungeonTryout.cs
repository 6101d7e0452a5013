namespace Tormalyn.Content;

/// <summary>
/// The resting place of the daily dungeon: <c>--screen restPlace</c>. And its stand: <c>--screen popupDungeonShop</c>.
/// </summary>
static class DungeonTryout
{
    /// <summary>Between two floors of the daily dungeon.</summary>
    public static void ShowRestArea()
    {
        var hero = Game.CurPlayer;
        hero.currentGold = 9000;
        hero.currencyEpicCoins = 1200;
        hero.sawTutorial = true;
        Game.StartDailyD();
        Game.DelayedFunction(2, Game.LevelM.EnterDailyDungeonHub);
    }

    /// <summary>Tired, with an item that was used.</summary>
    public static void ShowShop()
    {
        var hero = Game.CurPlayer;
        hero.currentGold = 3450;
        hero.currencyEpicCoins = 420;
        hero.curUseItems[0] = ItemId.WarriorsDrink;
        Game.PlayerM.stamina = 12;
        Game.PlayerM.magic = Game.GetAttrib(E.Attribs.MaxMana);
        Game.PlayerM.CacheStaticAttribs();
        var stand = new DailyDungeonShop();
        stand.Reset();
        PopupManager.ShowDungeonShop(stand);
    }
}
