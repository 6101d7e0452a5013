/*
 * Gives loot in bulk and checks that no drop is left behind in Game.curLootDrops.
 */
using Tormalyn;

namespace Tests.Progression;

public class LongLootSessionTests : LootTestBase
{
    [Fact]
    public void Queue_of_drops_is_empty_after_thousands_of_kills_and_chests()
    {
        LongLootSession.GiveLoot(kills: 10_000, drops: 2000, chests: 300);
        Assert.Empty(Game.curLootDrops);
    }
}
