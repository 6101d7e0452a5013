using Tormalyn;

namespace Tests.Core;

/// <summary>Base class for tests that add their own objects to the scene of the running game.</summary>
public abstract class RootTestBase : GameTestBase
{
    protected static Game Root => Game.Instance;

    protected static SceneObject CreateObject(string name = "thing", Transform? parent = null) => new(name, parent);

    /// <summary>
    /// Returns how often a random function returns true, as a fraction. The default number of draws is high enough to
    /// measure the fraction with an error below 0.01.
    /// </summary>
    protected static double MeasureFraction(Func<bool> roll, int draws = 40_000)
    {
        int hits = 0;
        for (int i = 0; i < draws; i++)
        {
            if (roll()) hits++;
        }
        return hits / (double)draws;
    }
}
