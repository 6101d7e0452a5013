/*
 * Gives loot tests a fixed time in place of the device clock. The constructor installs it, Pass
 * moves it forward and Dispose puts the real clock back.
 */
using Tests.Bot;
using Tormalyn;

namespace Tests.Progression;

/// A game with a clock that a test can set.
public abstract class LootStage : GameStage
{
    /// <summary>
    /// Read when the static fields are initialized, which happens before the constructor first
    /// replaces the clock.
    /// </summary>
    static readonly Func<DateTime> wall = Device.Clock;
    static DateTime time = new(2026, 3, 2, 12, 0, 0, DateTimeKind.Utc);

    protected LootStage()
    {
        // The field is static, so hours passed in an earlier test would otherwise carry over.
        time = new(2026, 3, 2, 12, 0, 0, DateTimeKind.Utc);
        Device.Clock = () => time;
    }

    protected static PlayerDef Hero => PlayerManager.CurPlayer;
    protected static void Pass(double hours) => time = time.AddHours(hours);

    /// One table that holds just this, in every place.
    protected static void OnlyTable(params (E.LootItemTypes Type, int Chance)[] items) => Game.curDropTables = new DropTables
    {
        tables = [.. Enumerable.Range(0, 21).Select(id => new LootTable
        {
            id = id, items = [.. items.Select(item => new Item { type = item.Type })], chances = [.. items.Select(item => item.Chance)],
        })],
    };

    public override void Dispose()
    {
        Device.Clock = wall;
        base.Dispose();
        GC.SuppressFinalize(this);
    }
}
