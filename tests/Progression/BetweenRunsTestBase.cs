using Tormalyn;

namespace Tests.Progression;

/// <summary>
/// Base class of tests that take place between runs. The hero already has all achievement rewards, so that no new
/// reward changes the values that the tests check.
/// </summary>
public abstract class BetweenRunsTestBase : GameTestBase
{
    protected static PlayerDef Hero => PlayerManager.CurPlayer;

    protected BetweenRunsTestBase()
    {
        for (int id = 0; id < Hero.achievementRewarded.Count; id++) Hero.achievementRewarded[id] = 1;
    }
}
