using Tests.Run;
using Tormalyn;

namespace Bench;

/// <summary>
/// Whole roads with their waves, events and bosses. Each is walked several times, and every step counts as its
/// quickest.
/// </summary>
static class RoadBenchmark
{
    const int Times = 4, FirstSecond = 60;

    static readonly int[] roads = [0, 2, 5];

    public static void Run()
    {
        double[] steps = [.. roads.SelectMany(road => Quickest(road).Skip(FirstSecond))];
        Program.Report("a step on average", steps.Average(), "0.000 ms", limit: 1000.0 / 60 / 100);
        Program.Report("the slowest step after the first second", steps.Max(), "0.0 ms", limit: 4);
    }

    static List<double> Quickest(int road) =>
        Enumerable.Range(0, Times).Select(_ => Play(road)).Aggregate((best, next) => [.. best.Zip(next, Math.Min)]);

    static List<double> Play(int road)
    {
        Rng.Seed(road);
        Game.StartGame(SimulatedRun.CreateSingleLevelMode(road));
        var run = new SimulatedRun();
        List<double> steps = [];
        while (Game.playerActive) steps.Add(ThreadTime.Measure(run.Step));
        return steps;
    }
}
