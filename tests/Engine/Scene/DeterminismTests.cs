using Bench;

namespace Tests.Engine;

public class DeterminismTests : TestBase
{
    // The scene logs errors if its pictures are missing, but the test doesn't need them.
    public DeterminismTests() => ExpectsErrors = true;

    [Fact, Trait("Speed", "Slow")]
    public void Same_seed_gives_the_same_world_after_ten_thousand_steps()
    {
        var first = Play(seed: 7);
        Assert.Equal(first, Play(seed: 7));
        Assert.NotEqual(first, Play(seed: 8));
    }

    static (int Meetings, Vector3 Places) Play(int seed)
    {
        World.Reset(seed);
        StressScene.Build();
        RunFrames(10_000);
        return (StressScene.ContactCount, World.Objects.Aggregate(Vector3.Zero, (sum, thing) => sum * 0.9f + thing.Transform.Position));
    }
}
