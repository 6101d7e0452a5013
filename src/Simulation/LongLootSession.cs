using Tormalyn;

namespace Simulation;

/// <summary>Gives a hero as much loot as he normally finds in many hours.</summary>
static class LongLootSession
{
    /// <summary>
    /// Gives the current hero the loot for defeating enemies, and then additional drops and chests. The game must have
    /// been started.
    /// </summary>
    public static void GiveLoot(int kills, int drops, int chests)
    {
        var hero = PlayerManager.CurPlayer;
        var goblin = Game.Data.battleObjects.battleObjectData[(int)E.Enemies.Goblin];
        hero.crusades = [.. CrusadeManager.GenerateDailyCrusades(hero, 1)];
        for (int i = 0; i < kills; i++)
        {
            Game.HandleLootDrop(goblin, Game.Instance.Transform);
            CrusadeManager.UpdateProgress(CrusadeType.Kill, 1);
            Game.AchievementM.UpdateProgress(AchievementGoal.DefeatEnemies, 1, (int)E.Enemies.Goblin);
        }
        for (int i = 0; i < drops; i++)
        {
            var type = i % 2 == 0 ? E.LootItemTypes.HPPotion : E.LootItemTypes.RuneCommon;
            Game.curLootDrops.Add(new Item { type = type });
            Game.ProcessLootDrops(Game.Instance.Transform);
        }
        for (int i = 0; i < chests; i++)
        {
            LootChestManager.RewardPlayer(LootChestTier.LootChestTier1);
            Game.PopupM.RemoveActivePopup();
        }
    }
}
