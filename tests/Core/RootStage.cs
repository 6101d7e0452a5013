using Tormalyn;

namespace Tests.Core;

/// A world with nothing but the root of the game in it.
public abstract class RootStage : Stage
{
    protected readonly Game Root;

    protected RootStage()
    {
        Root = new SceneObject("Game").Add<Game>();
        Frames(1);
    }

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
