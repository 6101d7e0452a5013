using Tormalyn;

namespace Bench;

/// <summary>
/// Measures every step of some whole levels. Each level is played several times, and only the fastest time of each step
/// counts, so that other programs on the computer don't influence the result.
/// </summary>
static class LevelBenchmark
{
    const int repetitions = 4;
    const int framesPerSecond = 60;

    static readonly int[] levels = [0, 2, 5];

    public static void Run()
    {
        double[] times = [.. levels.SelectMany(level => GetFastestTimes(level).Skip(framesPerSecond))];
        Program.Report("average update", times.Average(), "0.000 ms", limit: 1000.0 / framesPerSecond / 100);
        Program.Report("slowest update after the first second", times.Max(), "0.0 ms", limit: 4);
    }

    /// <summary>Plays a level several times, and returns the shortest time for each step in milliseconds.</summary>
    static List<double> GetFastestTimes(int level) =>
        Enumerable.Range(0, repetitions)
            .Select(_ => MeasureSteps(level))
            .Aggregate((fastest, next) => [.. fastest.Zip(next, Math.Min)]);

    /// <summary>Plays a level, and returns the time for each step in milliseconds.</summary>
    static List<double> MeasureSteps(int level)
    {
        Rng.Seed(level);
        Game.StartGame(SimulatedRun.CreateSingleLevelMode(level));
        var run = new SimulatedRun();
        List<double> times = [];
        while (Game.playerActive) times.Add(ThreadTime.Measure(run.Step));
        return times;
    }
}
