/*
 * Gives out the loot of a long session in one go: kills, then single drops, then chests, each as
 * often as the caller asks. It measures nothing itself, and the changes to the current hero
 * remain.
 */
using Tormalyn;

namespace Bench;

/// <summary>All that a long evening drops, at once.</summary>
static class LootBenchmark
{
    /// <summary>Needs a game that has begun.</summary>
    public static void Run(int kills, int drops, int chests)
    {
        var hero = PlayerManager.CurPlayer;
        hero.crusades = [.. CrusadeManager.GenerateDailyCrusades(hero, 1)];
        for (int i = 0; i < kills; i++)
        {
            Game.HandleLootDrop(Game.Data.battleObjects.battleObjectData[(int)E.Enemies.Goblin], Game.Instance.Transform);
            CrusadeManager.UpdateProgress(CrusadeType.Kill, 1);
            Game.AchievementM.UpdateProgress(AchievementGoal.DefeatEnemies, 1, (int)E.Enemies.Goblin);
        }
        for (int i = 0; i < drops; i++)
        {
            // Alternates the two types, beginning with the potion: 5 drops give 3 potions and 2
            // runes. Each is processed before the next is added.
            Game.curLootDrops.Add(new Item { type = i % 2 == 0 ? E.LootItemTypes.HPPotion : E.LootItemTypes.RuneCommon });
            Game.ProcessLootDrops(Game.Instance.Transform);
        }
        for (int i = 0; i < chests; i++)
        {
            LootChestManager.RewardPlayer(LootChestTier.LootChestTier1);
            Game.PopupM.RemoveActivePopup();
        }
    }
}
