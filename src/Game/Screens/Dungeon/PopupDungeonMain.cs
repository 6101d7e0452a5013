namespace Tormalyn;

/// The way into the daily dungeon.
public sealed class PopupDungeonMain : Component
{
    public DailyDungeonDef? dungeon;

    public void Initialize() { }
    public void SetContent(DailyDungeonDef dungeon) => this.dungeon = dungeon;
}
