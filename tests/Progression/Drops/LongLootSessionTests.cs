using Bench;
using Tormalyn;

namespace Tests.Progression;

public class LongLootSessionTests : LootTestBase
{
    [Fact]
    public void A_long_evening_is_settled_without_an_error_and_no_drop_is_left_over()
    {
        LootBenchmark.Run(kills: 10_000, drops: 2000, chests: 300);
        Assert.Empty(Game.curLootDrops);
    }
}
