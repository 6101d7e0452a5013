/*
 * Steps one busy scene in the open window and draws each draw list twice, through the painter and
 * through the bare loop, so that the bare time can serve as a yardstick. Medians over the recorded
 * rounds go to Program.Tell with their limits.
 */
using Tormalyn.Desktop;

namespace Bench;

/// A busy scene in a real window, and beside it a bare loop that draws the same pictures.
static class EngineTimes
{
    const int WarmUp = 1500, Rounds = 100;

    public static void Take(TextureCache pages)
    {
        World.Reset();
        BusyRoad.Begin();
        var list = new DrawList();
        var painter = new Painter();
        double[] steps = new double[Rounds], ours = new double[Rounds], bare = new double[Rounds];
        long bytes = 0;
        // Rounds -1500 to -101 only step the world and update the textures, -100 to -1 also draw
        // but aren't recorded, and 0 to 99 are stored at their own index.
        for (int round = -WarmUp; round < Rounds; round++)
        {
            long memory = GC.GetAllocatedBytesForCurrentThread();
            double start = OwnTime.Now;
            World.Step();
            list.Collect();
            double step = OwnTime.Now - start;
            // The count ends before any drawing, so it covers the step and the collecting alone.
            memory = GC.GetAllocatedBytesForCurrentThread() - memory;
            if (round < -Rounds) { pages.Update(); continue; }

            double handed = Draw(() => painter.Draw(list)), direct = Draw(() => BareLoop.Draw(list));
            if (round < 0) continue;
            (steps[round], ours[round], bare[round]) = (step, handed, direct);
            bytes += memory;
        }

        double plain = Program.Median(bare);
        Console.WriteLine(
            $"A busy scene: {list.Corners.Length / 4} sprites in {list.Batches.Length} batches; a bare loop draws them in {plain:0.000} ms");
        Program.Tell("a step with its draw list", Program.Median(steps), "0.000 ms", most: 1, plain);
        // The limit moves with the computer: if the bare loop needs 0.4 ms, the painter may take
        // 0.6 ms.
        Program.Tell("handing the list to the graphics library", Program.Median(ours), "0.000 ms", most: plain * 1.5, plain);
        Program.Tell("memory allocated in a step", (double)bytes / Rounds, "0 bytes", most: 0);
    }

    static double Draw(Action draw)
    {
        double time = OwnTime.Of(draw);
        // Presenting comes after the time is taken, so it doesn't count as drawing.
        Window.PresentFrame();
        return time;
    }
}
