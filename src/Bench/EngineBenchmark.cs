using Tormalyn.Desktop;

namespace Bench;

/// <summary>A busy scene in a real window, and beside it a bare loop that draws the same pictures.</summary>
static class EngineBenchmark
{
    const int WarmUp = 1500, Rounds = 100;

    public static void Run(TextureCache pages)
    {
        World.Reset();
        StressScene.Build();
        var list = new DrawList();
        var painter = new Painter();
        double[] steps = new double[Rounds], ours = new double[Rounds], bare = new double[Rounds];
        long bytes = 0;
        for (int round = -WarmUp; round < Rounds; round++)
        {
            long memory = GC.GetAllocatedBytesForCurrentThread();
            double start = ThreadTime.CurrentMilliseconds;
            World.Step();
            list.Collect();
            double step = ThreadTime.CurrentMilliseconds - start;
            memory = GC.GetAllocatedBytesForCurrentThread() - memory;
            if (round < -Rounds) { pages.Update(); continue; }

            double handed = Draw(() => painter.Draw(list)), direct = Draw(() => BaselineRenderer.Draw(list));
            if (round < 0) continue;
            (steps[round], ours[round], bare[round]) = (step, handed, direct);
            bytes += memory;
        }

        double plain = Program.Median(bare);
        Console.WriteLine(
            $"A busy scene: {list.Corners.Length / 4} sprites in {list.Batches.Length} batches; a bare loop draws them in {plain:0.000} ms");
        Program.Report("a step with its draw list", Program.Median(steps), "0.000 ms", limit: 1, plain);
        Program.Report("handing the list to the graphics library", Program.Median(ours), "0.000 ms", limit: plain * 1.5, plain);
        Program.Report("memory allocated in a step", (double)bytes / Rounds, "0 bytes", limit: 0);
    }

    static double Draw(Action draw)
    {
        double time = ThreadTime.Measure(draw);
        Window.PresentFrame();
        return time;
    }
}
