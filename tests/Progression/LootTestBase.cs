using Tormalyn;

namespace Tests.Progression;

/// <summary>A game in which hours pass and the drops are known.</summary>
public abstract class LootTestBase : GameTestBase
{
    protected static PlayerDef Hero => PlayerManager.CurPlayer;
    protected static void AdvanceHours(double hours) => Now = Now.AddHours(hours);

    /// <summary>One table that holds just this, in every place.</summary>
    protected static void UseSameDropTableEverywhere(params (E.LootItemTypes Type, int Chance)[] items) => Game.curDropTables = new DropTables
    {
        tables = [.. Enumerable.Range(0, 21).Select(id => new LootTable
        {
            id = id, items = [.. items.Select(item => new Item { type = item.Type })], chances = [.. items.Select(item => item.Chance)],
        })],
    };
}
