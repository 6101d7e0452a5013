/*
 * Measures the time and the memory that single steps of a run take. Play returns the duration of
 * each step together with a description of the game at that moment; the first test merges several
 * such runs step by step and judges the slowest step that remains. The second test counts the
 * steps that allocate nothing on the current thread.
 */
using System.Diagnostics;
using Tests.Bot;
using Tormalyn;
using Xunit.Abstractions;

namespace Tests.Run;

/// How long a step of a run takes. Each run is played several times and every step counts as its quickest, because the machine has other work too.
public class PaceTests(ITestOutputHelper paper) : GameStage
{
    /// <summary>
    /// The first 60 steps are left out of the ranking but still count in the average. A run must
    /// last longer than that, or there is nothing to rank.
    /// </summary>
    const int times = 4, warmUp = 60;
    const double mostMilliseconds = 4;

    [Theory, Trait("Speed", "Slow")]
    [InlineData(0)]
    [InlineData(2)]
    [InlineData(5)]
    public void No_step_of_a_run_is_felt(int level)
    {
        double[] best = [];
        string[] where = [];
        for (int time = 0; time < times; time++)
        {
            var (steps, states) = Play(level);
            // Merging by position works because the same seed is set before each run: 5.0 ms and
            // 3.2 ms for one step become 3.2 ms. Zip stops at the shorter run, and the
            // descriptions stay those of the first.
            if (time == 0) (best, where) = (steps, states);
            else best = [.. best.Zip(steps, Math.Min)];
        }
        var slowest = Enumerable.Range(warmUp, best.Length - warmUp).OrderByDescending(i => best[i]).Take(8).ToArray();
        foreach (int i in slowest) paper.WriteLine($"{best[i]:0.00} ms in step {i}: {where[i]}");
        paper.WriteLine($"{best.Average():0.000} ms on average");
        Assert.True(best[slowest[0]] < mostMilliseconds, $"{best[slowest[0]]:0.0} ms in step {slowest[0]}: {where[slowest[0]]}");
    }

    static (double[], string[]) Play(int level)
    {
        List<double> steps = [];
        List<string> states = [];
        Chance.Seed(level);
        Game.CurPlayer.sawTutorial = true;
        Game.StartGame(Walk.Only(level));
        var walk = new Walk();
        while (Game.playerActive)
        {
            // Built before the clock starts, so the text costs no measured time and shows the
            // state in which the step began.
            string state = $"{Game.LevelM.activeState}, wave {Game.LevelM.curWaveIndex}, {Game.LevelM.levelDistance:0} m";
            long begin = Stopwatch.GetTimestamp();
            walk.Step();
            steps.Add(Stopwatch.GetElapsedTime(begin).TotalMilliseconds);
            states.Add(state);
        }
        return ([.. steps], [.. states]);
    }

    [Fact]
    public void Most_steps_in_full_flow_ask_for_no_memory()
    {
        Chance.Seed(3);
        Game.CurPlayer.sawTutorial = true;
        Game.StartGame(Walk.Only(12));
        Seconds(5);
        int without = 0;
        const int steps = 900;
        for (int i = 0; i < steps; i++)
        {
            // Keeps the hero alive, and stands before the first reading so that it is not part of
            // the measurement.
            Game.PlayerM.stamina = 1000;
            long before = GC.GetAllocatedBytesForCurrentThread();
            World.Step();
            if (GC.GetAllocatedBytesForCurrentThread() == before) without++;
        }
        // At least 721 of the 900 steps must allocate nothing.
        Assert.True(without > steps * 0.8, $"Only {without} of {steps} steps");
    }
}
