using Bench;
using Tormalyn;

namespace Tests.Progression;

public class LongLootSessionTests : LootTestBase
{
    [Fact]
    public void No_drops_are_left_over_after_thousands_of_kills_and_chests()
    {
        LootBenchmark.GiveLoot(kills: 10_000, drops: 2000, chests: 300);
        Assert.Empty(Game.curLootDrops);
    }
}
