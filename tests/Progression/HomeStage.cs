using Tormalyn;

namespace Tests.Progression;

/// A hero between two runs. His achievements are behind him, so that their gifts disturb nobody.
public abstract class HomeStage : GameStage
{
    protected static PlayerDef Saved => PlayerManager.CurPlayer;

    protected HomeStage()
    {
        for (int id = 0; id < Saved.achievementRewarded.Count; id++) Saved.achievementRewarded[id] = 1;
    }
}
