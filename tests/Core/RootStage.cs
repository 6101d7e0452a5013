using Tormalyn;

namespace Tests.Core;

/// The game as it starts, with things of the test's own in its scene.
public abstract class RootStage : GameStage
{
    protected static Game Root => Game.Instance;

    protected static SceneObject Thing(string name = "thing", Transform? parent = null) => new(name, parent);

    /// Draws so often with one seed that shares can be told apart by a hundredth.
    protected static double Share(Func<bool> roll, int draws = 40_000)
    {
        int hits = 0;
        for (int i = 0; i < draws; i++)
            if (roll()) hits++;
        return hits / (double)draws;
    }
}
