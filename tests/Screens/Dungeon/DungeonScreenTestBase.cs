using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

/// <summary>A daily dungeon that is ready to be entered.</summary>
public abstract class DungeonScreenTestBase : ScreenTestBase
{
    protected DungeonScreenTestBase()
    {
        RunSeconds(1);
        Game.AllocateDungeonDirect(0, 120, 3000);
    }
}
