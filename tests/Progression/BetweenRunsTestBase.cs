using Tormalyn;

namespace Tests.Progression;

/// <summary>A hero between two runs. His achievements are behind him, so that their gifts disturb nobody.</summary>
public abstract class BetweenRunsTestBase : GameTestBase
{
    protected static PlayerDef Hero => PlayerManager.CurPlayer;

    protected BetweenRunsTestBase()
    {
        for (int id = 0; id < Hero.achievementRewarded.Count; id++) Hero.achievementRewarded[id] = 1;
    }
}
