using Tormalyn;

namespace Tests.Core;

/// <summary>The game as it starts, with things of the test's own in its scene.</summary>
public abstract class RootTestBase : GameTestBase
{
    protected static Game Root => Game.Instance;

    protected static SceneObject CreateObject(string name = "thing", Transform? parent = null) => new(name, parent);

    /// <summary>Draws so often with one seed that shares can be told apart by a hundredth.</summary>
    protected static double MeasureFraction(Func<bool> roll, int draws = 40_000)
    {
        int hits = 0;
        for (int i = 0; i < draws; i++)
            if (roll()) hits++;
        return hits / (double)draws;
    }
}
