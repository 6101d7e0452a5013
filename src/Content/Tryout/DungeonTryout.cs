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
        (hero.currentGold, hero.currencyEpicCoins, hero.sawTutorial) = (9000, 1200, true);
        Game.StartDailyD();
        Game.DelayedFunction(2, Game.LevelM.EnterDailyDungeonHub);
    }

    /// <summary>Tired, with an item that was used.</summary>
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
