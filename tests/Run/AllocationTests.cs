using Tormalyn;

namespace Tests.Run;

/// <summary>What a step asks for. How long it takes depends on the machine, and is for the bench to say.</summary>
public class AllocationTests : GameTestBase
{
    [Fact]
    public void Most_steps_in_full_flow_ask_for_no_memory()
    {
        Rng.Seed(3);
        Game.CurPlayer.sawTutorial = true;
        Game.StartGame(SimulatedRun.CreateSingleLevelMode(12));
        RunSeconds(5);
        int without = 0;
        const int steps = 900;
        for (int i = 0; i < steps; i++)
        {
            Game.PlayerM.stamina = 1000;
            long before = GC.GetAllocatedBytesForCurrentThread();
            World.Step();
            if (GC.GetAllocatedBytesForCurrentThread() == before) without++;
        }
        Assert.True(without > steps * 0.8, $"Only {without} of {steps} steps");
    }
}
