using Tormalyn.Desktop;

namespace Bench;

/// <summary>Measures how long the engine needs to update and draw <see cref="StressScene"/> in a real window.</summary>
static class EngineBenchmark
{
    const int measuredFrames = 100;

    /// <summary>Frames that are not measured, while .NET still compiles and optimizes the code.</summary>
    const int warmUpFrames = 1500;

    public static void Run(TextureCache textures)
    {
        World.Reset();
        StressScene.Build();
        var list = new DrawList();
        var painter = new Painter();
        var updateTimes = new double[measuredFrames];
        var drawTimes = new double[measuredFrames];
        var baselineTimes = new double[measuredFrames];
        long totalBytes = 0;
        for (int frame = -warmUpFrames; frame < measuredFrames; frame++)
        {
            long bytesBefore = GC.GetAllocatedBytesForCurrentThread();
            double start = ThreadTime.CurrentMilliseconds;
            World.Step();
            list.Collect();
            double updateTime = ThreadTime.CurrentMilliseconds - start;
            long bytes = GC.GetAllocatedBytesForCurrentThread() - bytesBefore;

            // In most of the warm-up frames, load the textures and draw nothing. The last ones are enough to warm up
            // the drawing.
            if (frame < -measuredFrames)
            {
                textures.Update();
                continue;
            }

            double drawTime = MeasureDrawing(() => painter.Draw(list));
            double baselineTime = MeasureDrawing(() => BaselineRenderer.Draw(list));
            if (frame < 0) continue;

            updateTimes[frame] = updateTime;
            drawTimes[frame] = drawTime;
            baselineTimes[frame] = baselineTime;
            totalBytes += bytes;
        }

        double baseline = Program.Median(baselineTimes);
        Console.WriteLine($"A busy scene: {list.Corners.Length / 4} sprites in {list.Batches.Length} batches. "
            + $"A simple renderer draws it in {baseline:0.000} ms.");
        Program.Report("updating the scene and the draw list", Program.Median(updateTimes), "0.000 ms", limit: 1,
            baseline);
        Program.Report("drawing", Program.Median(drawTimes), "0.000 ms", limit: baseline * 1.5, baseline);
        Program.Report("memory allocated per frame", (double)totalBytes / measuredFrames, "0 bytes", limit: 0);
    }

    static double MeasureDrawing(Action draw)
    {
        double time = ThreadTime.Measure(draw);
        Window.PresentFrame();
        return time;
    }
}
