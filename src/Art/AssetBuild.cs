using System.Collections.Concurrent;

/// <summary>Helper methods for the two programs that generate the game's images and sounds during the build.</summary>
static class AssetBuild
{
    /// <summary>
    /// Changes the current directory to the program's source folder, wherever the program was started from, and returns
    /// its output folder.
    /// </summary>
    public static string EnterProjectFolder(string projectName, string outputName)
    {
        var root = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(root.FullName, "Tormalyn.slnx")))
        {
            const string message = "This program works inside the game's own folder only.";
            root = root.Parent ?? throw new DirectoryNotFoundException(message);
        }

        Directory.SetCurrentDirectory(Path.Combine(root.FullName, "src", projectName));
        return Path.Combine(root.FullName, "out", outputName);
    }

    /// <summary>
    /// Calls <paramref name="update"/> if this program has changed since the last call, or if a file is missing.
    /// </summary>
    public static void UpdateIfNeeded(string outputFolder, Func<bool> hasAllFiles, Action update)
    {
        string versionFile = Path.Combine(outputFolder, "program-version");
        string version = CompiledCode.ProgramVersion;
        if (File.Exists(versionFile) && File.ReadAllText(versionFile) == version && hasAllFiles()) return;

        // This file is written again at the end, so that the next run continues after an interruption.
        Directory.CreateDirectory(outputFolder);
        File.Delete(versionFile);
        update();
        File.WriteAllText(versionFile, version);
    }

    /// <summary>
    /// Processes the items in parallel, and starts them in the given order. There is one thread for each processor:
    /// .NET would otherwise add more while the first ones are busy, and each thread needs a lot of memory.
    /// </summary>
    public static void RunInParallel<T>(IEnumerable<T> items, Action<T> process)
    {
        var options = new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount };
        Parallel.ForEach(Partitioner.Create(items, EnumerablePartitionerOptions.NoBuffering), options, process);
    }

    /// <summary>
    /// Shows the progress on a single line of the terminal. The build only passes on complete lines, so there a new
    /// line is printed after each tenth of the work.
    /// </summary>
    public static void ShowProgress(string taskName, int doneCount, int totalCount)
    {
        string progress = $"{taskName} {doneCount} of {totalCount}";
        if (!Console.IsOutputRedirected)
        {
            string lineEnd = doneCount == totalCount ? "\n" : "";
            Console.Write($"\r{progress}{lineEnd}");
            return;
        }

        bool hasReachedNextTenth = doneCount * 10 / totalCount > (doneCount - 1) * 10 / totalCount;
        if (doneCount == 1 || hasReachedNextTenth) Console.WriteLine(progress);
    }
}
