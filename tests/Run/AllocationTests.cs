using Tormalyn;

namespace Tests.Run;

/// <summary>
/// Measures the memory that frames allocate. Benchmarks measure the duration of frames, because it depends on the
/// machine.
/// </summary>
public class AllocationTests : GameTestBase
{
    [Fact]
    public void Most_frames_of_a_run_allocate_no_memory()
    {
        Rng.Seed(3);
        Game.CurPlayer.sawTutorial = true;
        Game.StartGame(SimulatedRun.CreateSingleLevelMode(12));
        RunSeconds(5);

        const int frameCount = 900;
        int framesWithoutAllocation = 0;
        for (int i = 0; i < frameCount; i++)
        {
            Game.PlayerM.stamina = 1000;
            long bytesBefore = GC.GetAllocatedBytesForCurrentThread();
            World.Step();
            if (GC.GetAllocatedBytesForCurrentThread() == bytesBefore) framesWithoutAllocation++;
        }
        Assert.True(framesWithoutAllocation > frameCount * 0.8,
            $"Only {framesWithoutAllocation} of {frameCount} frames");
    }
}
