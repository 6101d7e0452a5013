/*
 * Plays BusyRoad for ten thousand frames and expects equal meetings and positions from equal
 * seeds, but different ones from another seed.
 */
using Bench;

namespace Tests.Engine;

public class SeedTests : Stage
{
    // Its pictures need not be there.
    public SeedTests() => ExpectsErrors = true;

    [Fact, Trait("Speed", "Slow")]
    public void The_same_seed_plays_the_same_ten_thousand_steps()
    {
        var first = Play(seed: 7);
        Assert.Equal(first, Play(seed: 7));
        Assert.NotEqual(first, Play(seed: 8));
    }

    static (int Meetings, Vector3 Places) Play(int seed)
    {
        World.Reset(seed);
        BusyRoad.Begin();
        Frames(10_000);
        // Scaling the sum by 0.9 before each addition makes the order of the objects count too.
        return (BusyRoad.Meetings, World.Objects.Aggregate(Vector3.Zero, (sum, thing) => sum * 0.9f + thing.Transform.Position));
    }
}
