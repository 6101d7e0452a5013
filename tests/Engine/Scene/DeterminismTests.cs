namespace Tests.Engine;

public class DeterminismTests : TestBase
{
    // The scene logs errors if its sprites are missing, but the test doesn't need them.
    public DeterminismTests() => ExpectsErrors = true;

    [Fact, Trait("Speed", "Slow")]
    public void Same_seed_gives_the_same_world_after_ten_thousand_steps()
    {
        var result = RunScene(seed: 7);
        Assert.Equal(result, RunScene(seed: 7));
        Assert.NotEqual(result, RunScene(seed: 8));
    }

    /// <summary>Returns the number of collisions, and a value that depends on the positions of all objects.</summary>
    static (int ContactCount, Vector3 PositionHash) RunScene(int seed)
    {
        World.Reset(seed);
        StressScene.Build();
        RunFrames(10_000);

        var positionHash = Vector3.Zero;
        foreach (var sceneObject in World.Objects) positionHash = positionHash * 0.9f + sceneObject.Transform.Position;
        return (StressScene.ContactCount, positionHash);
    }
}
