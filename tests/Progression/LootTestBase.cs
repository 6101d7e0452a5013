using Tormalyn;

namespace Tests.Progression;

/// <summary>Base class of tests that move the clock or replace the drop tables.</summary>
public abstract class LootTestBase : GameTestBase
{
    const int dropTableCount = 21;

    protected static PlayerDef Hero => PlayerManager.CurPlayer;

    protected static void AdvanceHours(double hours) => Now = Now.AddHours(hours);

    /// <summary>Replaces all drop tables with the same table.</summary>
    protected static void UseSameDropTableEverywhere(params (E.LootItemTypes Type, int Chance)[] items)
    {
        var tables = Enumerable.Range(0, dropTableCount).Select(id => new LootTable
        {
            id = id,
            items = [.. items.Select(item => new Item { type = item.Type })],
            chances = [.. items.Select(item => item.Chance)],
        });
        Game.curDropTables = new DropTables { tables = [.. tables] };
    }
}
