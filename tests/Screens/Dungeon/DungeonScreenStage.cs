using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

/// A daily dungeon that is ready to be entered.
public abstract class DungeonScreenStage : ScreenStage
{
    protected DungeonScreenStage()
    {
        Seconds(1);
        Game.AllocateDungeonDirect(0, 120, 3000);
    }
}
