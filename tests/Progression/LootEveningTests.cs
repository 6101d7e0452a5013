/*
 * Times a long session of play against a limit of one second. A small untimed round runs first, so
 * that one-time costs such as JIT compilation mostly fall outside the timed rounds. Up to four
 * timed rounds follow, and the first one under the limit passes the test.
 */
using Bench;
using Tormalyn;

namespace Tests.Progression;

public class LootEveningTests : LootStage
{
    [Fact]
    public void An_evening_is_settled_in_less_than_a_second()
    {
        Hero.crusades = [.. CrusadeManager.GenerateDailyCrusades(Hero, 1)];
        var goblin = Game.Data.battleObjects.battleObjectData[5];
        Evening(200, 40, 6);
        // The machine may be busy with something else at first.
        Assert.Contains(Enumerable.Range(0, 4), _ => OwnTime.Of(() => Evening(10_000, 2000, 300)) < 1000);

        void Evening(int kills, int drops, int chests)
        {
            for (int i = 0; i < kills; i++)
            {
                Game.HandleLootDrop(goblin, Game.Instance.Transform);
                CrusadeManager.UpdateProgress(CrusadeType.Kill, 1);
                Game.AchievementM.UpdateProgress((int)AchievementData.Goal.Defeat, 1, 5);
            }
            for (int i = 0; i < drops; i++)
            {
                // The index parity alternates the two item types, and each drop is processed by
                // itself, not in one batch.
                Game.curLootDrops.Add(new Item { type = i % 2 == 0 ? E.LootItemTypes.HPPotion : E.LootItemTypes.RuneCommon });
                Game.ProcessLootDrops(Game.Instance.Transform);
            }
            for (int i = 0; i < chests; i++)
            {
                LootChestManager.RewardPlayer(LootChestTier.LootChestTier1);
                // Closes the popup before the next chest, so that popups don't pile up.
                Game.PopupM.RemoveActivePopup();
            }
        }
    }
}
