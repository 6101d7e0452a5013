/*
 * Times the heavier work of the game in one process and hands each result to Program.Report with
 * its limit. Run first starts a game in a temporary save folder, and the stress run, popups,
 * levels, loot and saves then follow one another on that game's global state. Their order
 * therefore matters: MeasurePopups, for example, stops the run that MeasureStressRun leaves
 * behind. Times come from ThreadTime, and memory from the allocation counter of the current
 * thread.
 */
using Tormalyn;
using Tormalyn.Content;
using Tormalyn.Desktop;

namespace Bench;

/// <summary>
/// Measures the whole game: data tables, a run with many enemies, popups, whole levels, loot and saved games.
/// </summary>
static class GameBenchmark
{
    const int framesPerSecond = 60;
    const int rounds = 10;

    public static void Run(TextureCache textures)
    {
        // Measured before StartGame, but reported later under its own heading.
        double tableTime = ThreadTime.Measure(static () => _ = new DataManager());
        var saveFolder = Directory.CreateTempSubdirectory("tormalyn-bench");
        try
        {
            StartGame(saveFolder.FullName);
            Console.WriteLine("A run with 60 enemies and ten abilities");
            MeasureStressRun(textures);
            Console.WriteLine("Data tables and popups");
            Program.Report("creating all data tables", tableTime, "0.0 ms", limit: 50);
            MeasurePopups();
            Console.WriteLine("Whole levels");
            LevelBenchmark.Run();
            Console.WriteLine("Loot and saved games");
            double lootTime = ThreadTime.Measure(static () =>
            {
                LongLootSession.GiveLoot(kills: 10_000, drops: 2000, chests: 300);
            });
            Program.Report("10,000 kills, 2,000 drops and 300 chests", lootTime, "0 ms", limit: 1000);
            SaveBenchmark.Run();
            FileQueue.Finish();
        }
        finally
        {
            // Runs even if a benchmark throws, so the temporary folder doesn't stay on the disk.
            saveFolder.Delete(recursive: true);
        }
    }

    static void StartGame(string saveFolder)
    {
        World.Reset();
        // Set before the game begins, so that saves go to the temporary folder. SaveBenchmark also
        // writes its files to this path.
        Device.Folder = saveFolder;
        Preferences.Open(Path.Combine(saveFolder, "preferences.json"));
        Names.Register();
        Resources.Add("Grips", File.ReadAllText(Path.Combine(DesktopPlatform.BuildFolder, "art", "grips.txt")));
        Start.Begin();
        // Lets one second of game time, 60 steps, pass before anything in the game is measured.
        for (int i = 0; i < framesPerSecond; i++) World.Step();
    }

    static void MeasureStressRun(TextureCache textures)
    {
        var list = new DrawList();
        List<double> times = [];
        List<double> allocatedBytes = [];
        int maxTextureBytes = 0;
        StressRun.Start();
        // 10 rounds of 360 steps make 3600 steps, or one minute at 60 steps per second.
        for (int step = 0; step < rounds * StressRun.StepsPerRound; step++)
        {
            long bytesBefore = GC.GetAllocatedBytesForCurrentThread();
            double time = ThreadTime.Measure(() =>
            {
                StressRun.Step();
                list.Collect();
            });
            times.Add(time);
            // The counted span also includes times.Add, whose list grows now and then. These rare
            // allocations don't move the median.
            allocatedBytes.Add(GC.GetAllocatedBytesForCurrentThread() - bytesBefore);
            textures.Update();
            // Keeps the peak, because the limit applies to the largest amount at any step and not
            // to the last one.
            maxTextureBytes = Math.Max(maxTextureBytes, textures.TextureBytes);
        }

        // The medians leave out the first half, in which .NET still compiles and optimizes the code.
        int half = times.Count / 2;
        // Unlike the medians, this looks at all steps from 60 on, so a single slow step in the
        // first half also counts.
        double maxTime = times.Skip(framesPerSecond).Max();
        double medianBytes = Program.Median(allocatedBytes.Skip(half));
        Program.Report("updating the run and the draw list", Program.Median(times.Skip(half)), "0.000 ms", limit: 1);
        Program.Report("slowest update after the first second", maxTime, "0.0 ms", limit: 4);
        Program.Report("memory allocated per frame (median)", medianBytes, "0 bytes", limit: 0);
        Program.Report("textures", maxTextureBytes / 1e6, "0 MB", limit: 250);
        Program.Report("adding the HUD to the draw list", MeasureHud(list), "0.000 ms", limit: 0.2);
    }

    /// <summary>Returns the additional time that <see cref="DrawList.Collect"/> needs for the HUD.</summary>
    static double MeasureHud(DrawList list)
    {
        // The world isn't stepped between the two measurements, so the HUD is the only intended
        // difference between the lists. It is switched on again afterwards. As this is a
        // difference of two medians, noise can make a tiny result negative.
        double timeWithHud = MeasureDrawList(list);
        Game.UI.hud.Object.SetActive(false);
        double timeWithoutHud = MeasureDrawList(list);
        Game.UI.hud.Object.SetActive(true);
        return timeWithHud - timeWithoutHud;
    }

    static double MeasureDrawList(DrawList list)
    {
        const int repetitions = 200;
        // Of 200 sorted times, Program.Median takes the one at index 100.
        return Program.Median(Enumerable.Range(0, repetitions).Select(_ => ThreadTime.Measure(list.Collect)));
    }

    /// <summary>
    /// Opens all popups and reports the slowest one. Each popup is opened twice, and only the second time is measured.
    /// </summary>
    static void MeasurePopups()
    {
        Game.StopGame();
        string slowestPopup = "";
        double maxTime = 0;
        foreach (var popup in Enum.GetValues<E.PopupList>())
        {
            OpenAndClose(popup);
            double time = OpenAndClose(popup);
            // On a tie, the popup that was found first stays the slowest.
            if (time <= maxTime) continue;
            slowestPopup = popup.ToString();
            maxTime = time;
        }

        // One frame at 60 per second, about 16.7 ms: opening a popup may use up a whole frame, but
        // no more.
        const double frameMilliseconds = 1000.0 / framesPerSecond;
        Program.Report($"opening the slowest popup ({slowestPopup})", maxTime, "0.0 ms", limit: frameMilliseconds);
    }

    /// <summary>Returns the time for opening the popup.</summary>
    static double OpenAndClose(E.PopupList popup)
    {
        // Free the memory of earlier popups now, so that it isn't included in the time for this one.
        GC.Collect(0);
        // Includes the step after the opening, so what a popup does in its first step counts too.
        double time = ThreadTime.Measure(() =>
        {
            Game.PopupM.SetActivePopup(popup);
            World.Step();
        });
        while (PopupManager.activePopup is not null) Game.PopupM.RemoveActivePopup();
        // An unmeasured step after closing, so that work left over from this popup doesn't fall
        // into the time of the next one.
        World.Step();
        return time;
    }
}
