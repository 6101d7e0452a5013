using Bench;
using Tormalyn;

namespace Tests.Progression;

public class LongLootSessionTests : LootTestBase
{
    [Fact]
    public void Thousands_of_drops_and_chests_are_processed_without_errors()
    {
        LootBenchmark.Run(kills: 10_000, drops: 2000, chests: 300);
        Assert.Empty(Game.curLootDrops);
    }
}
