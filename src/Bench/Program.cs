using System.Diagnostics;
using System.Globalization;
using System.Text.RegularExpressions;
using Raylib_cs;
using Tormalyn.Desktop;

namespace Bench;

/// Times a busy scene in a real window, and beside it a bare loop that draws the same pictures.
static partial class Program
{
    const int WarmUp = 1500, Rounds = 100;

    static bool isFine = true;

    static int Main()
    {
        CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        Window.Open();
        Raylib.SetTargetFPS(0);
        Sprites.Load(Path.Combine(Desk.Built, "art", "index.txt"));
        World.Reset();
        BusyRoad.Begin();
        var list = new DrawList();
        var pages = new PageShelf();
        var painter = new Painter();

        double[] steps = new double[Rounds], ours = new double[Rounds], bare = new double[Rounds];
        long bytes = 0;
        for (int round = -WarmUp; round < Rounds; round++)
        {
            long memory = GC.GetAllocatedBytesForCurrentThread();
            double step = Milliseconds(() => { World.Step(); list.Collect(); });
            memory = GC.GetAllocatedBytesForCurrentThread() - memory;
            if (round < -Rounds) { pages.Arrange(); continue; }

            double handed = Draw(() => painter.Draw(list)), direct = Draw(() => BareLoop.Draw(list));
            if (round < 0) continue;
            (steps[round], ours[round], bare[round]) = (step, handed, direct);
            bytes += memory;
        }

        double plain = Median(bare);
        Console.WriteLine($"{list.Corners.Length / 4} sprites in {list.Batches.Length} batches; a bare loop draws them in {plain:0.000} ms");
        Tell("a step with its draw list", Median(steps), "0.000 ms", most: 1, plain);
        Tell("handing the list to the graphics library", Median(ours), "0.000 ms", most: plain * 1.5, plain);
        Tell("memory allocated in a step", (double)bytes / Rounds, "0 bytes", most: 0);
        Raylib.CloseWindow();
        TimeTheGame();
        return isFine ? 0 : 1;
    }

    /// Starts the game itself, which tells what its first picture took.
    static void TimeTheGame()
    {
        string game = Path.Combine(Desk.Built, "game", "Tormalyn.dll"), picture = Path.Combine(Desk.Built, "first.png");
        using var process = Process.Start(new ProcessStartInfo("dotnet", [game, "--picture", picture]) { RedirectStandardOutput = true })!;
        var told = FirstPicture().Match(process.StandardOutput.ReadToEnd());
        double Number(int at) => told.Success ? double.Parse(told.Groups[at].Value) : double.NaN;
        Tell("from start to the first picture", Number(1), "0.00 s", most: 1.5);
        Tell("memory of the game without its textures", Number(2) - Number(3), "0 MB", most: 300);
    }

    [GeneratedRegex(@"after ([\d.]+) s, (\d+) MB of memory, (\d+) MB of textures")]
    private static partial Regex FirstPicture();

    static void Tell(string what, double figure, string form, double most, double? plain = null)
    {
        bool holds = figure <= most;
        isFine &= holds;
        string ratio = plain is { } loop ? $"{figure / loop:0.00} of the bare loop" : "";
        Console.WriteLine($"{what,-42}{figure.ToString(form),12}  {"at most " + most.ToString(form),-20}{ratio,-24}{(holds ? "" : "TOO MUCH")}");
    }

    static double Draw(Action draw)
    {
        Raylib.BeginDrawing();
        double time = Milliseconds(draw);
        Raylib.EndDrawing();
        return time;
    }

    static double Milliseconds(Action work)
    {
        long start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    static double Median(double[] times) => times.Order().ElementAt(times.Length / 2);
}
