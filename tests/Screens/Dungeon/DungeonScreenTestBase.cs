using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

/// <summary>Base class for tests of the dungeon's screens. Creates a daily dungeon that the hero can enter.</summary>
public abstract class DungeonScreenTestBase : ScreenTestBase
{
    protected DungeonScreenTestBase()
    {
        RunSeconds(1);
        Game.AllocateDungeonDirect(0, 120, 3000);
    }
}
