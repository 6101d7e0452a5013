using Tormalyn;
using Tormalyn.Content;
using Tormalyn.Desktop;

namespace Bench;

/// <summary>The game's own tables, popups and a run at its wildest.</summary>
static class GameBenchmark
{
    const int FirstSecond = 60, Rounds = 10;

    public static void Run(TextureCache pages)
    {
        double tables = ThreadTime.Measure(static () => _ = new DataManager());
        var home = Directory.CreateTempSubdirectory("tormalyn-bench");
        try
        {
            Begin(home.FullName);
            Console.WriteLine("A run with 60 enemies and ten abilities at once");
            TimeSteps(pages);
            Console.WriteLine("The screens");
            Program.Report("all tables", tables, "0.0 ms", limit: 50);
            TimePopups();
            Console.WriteLine("Roads from end to end");
            RoadBenchmark.Run();
            Console.WriteLine("Loot and saved games");
            Program.Report("10,000 kills, 2,000 drops and 300 chests",
                ThreadTime.Measure(static () => LootBenchmark.Run(10_000, 2000, 300)), "0 ms", limit: 1000);
            SaveBenchmark.Run();
            FileQueue.Finish();
        }
        finally { home.Delete(recursive: true); }
    }

    static void Begin(string folder)
    {
        World.Reset();
        Device.Folder = folder;
        Preferences.Open(Path.Combine(folder, "preferences.json"));
        Names.Register();
        Resources.Add("Grips", File.ReadAllText(Path.Combine(DesktopPlatform.BuildFolder, "art", "grips.txt")));
        Start.Begin();
        for (int i = 0; i < FirstSecond; i++) World.Step();
    }

    static void TimeSteps(TextureCache pages)
    {
        var list = new DrawList();
        List<double> times = [], memory = [];
        int textures = 0;
        StressRun.Start();
        for (int step = 0; step < Rounds * StressRun.StepsPerRound; step++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            times.Add(ThreadTime.Measure(() => { StressRun.Step(); list.Collect(); }));
            memory.Add(GC.GetAllocatedBytesForCurrentThread() - before);
            pages.Update();
            textures = Math.Max(textures, pages.TextureBytes);
        }
        int half = times.Count / 2;
        Program.Report("a step with its draw list", Program.Median(times.Skip(half)), "0.000 ms", limit: 1);
        Program.Report("the slowest step after the first second", times.Skip(FirstSecond).Max(), "0.0 ms", limit: 4);
        Program.Report("memory allocated in most steps", Program.Median(memory.Skip(half)), "0 bytes", limit: 0);
        Program.Report("textures", textures / 1e6, "0 MB", limit: 250);
        Program.Report("what the HUD adds to the draw list", CostOfHud(list), "0.000 ms", limit: 0.2);
    }

    static double CostOfHud(DrawList list)
    {
        const int times = 200;
        double with = Program.Median(Enumerable.Range(0, times).Select(_ => ThreadTime.Measure(list.Collect)));
        Game.UI.hud.Object.SetActive(false);
        double without = Program.Median(Enumerable.Range(0, times).Select(_ => ThreadTime.Measure(list.Collect)));
        Game.UI.hud.Object.SetActive(true);
        return with - without;
    }

    /// <summary>
    /// Each is opened twice, and the second time counts. What the popups before it have left is no cost of its own, and
    /// is collected first.
    /// </summary>
    static void TimePopups()
    {
        Game.StopGame();
        var slowest = (Name: "", Time: 0.0);
        foreach (var popup in Enum.GetValues<E.PopupList>())
            for (int time = 0; time < 2; time++)
            {
                GC.Collect(0);
                double taken = ThreadTime.Measure(() => { Game.PopupM.SetActivePopup(popup); World.Step(); });
                while (PopupManager.activePopup is not null) Game.PopupM.RemoveActivePopup();
                World.Step();
                if (time > 0 && taken > slowest.Time) slowest = (popup.ToString(), taken);
            }
        Program.Report($"opening the slowest popup ({slowest.Name})", slowest.Time, "0.0 ms", limit: 1000.0 / 60);
    }
}
