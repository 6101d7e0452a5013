using System.Security.Cryptography;
using System.Text;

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
            root =
                root.Parent ?? throw new DirectoryNotFoundException("This program works inside the game's own folder only.");
        }

        Directory.SetCurrentDirectory(Path.Combine(root.FullName, "src", projectName));
        return Path.Combine(root.FullName, "out", outputName);
    }

    /// <summary>
    /// Returns a line with a hash of all C# files in these folders, so that a change in the code can be noticed.
    /// </summary>
    public static string HashSources(IEnumerable<string> folders, string extraText = "")
    {
        var code = folders.SelectMany(folder => Directory.GetFiles(folder, "*.cs", SearchOption.AllDirectories))
            .Order(StringComparer.Ordinal);
        return "# "
            + Convert.ToHexString(
                MD5.HashData(Encoding.UTF8.GetBytes(string.Concat(code.Select(File.ReadAllText)) + extraText)));
    }

    /// <summary>
    /// Shows the progress on a single line of the terminal. The build only passes on whole lines, so there a new line
    /// is printed after each tenth of the work.
    /// </summary>
    public static void ShowProgress(string taskName, int doneCount, int totalCount)
    {
        if (!Console.IsOutputRedirected)
            Console.Write($"\r{taskName} {doneCount} of {totalCount}{(doneCount == totalCount ? "\n" : "")}");
        else if (doneCount == 1 || doneCount * 10 / totalCount > (doneCount - 1) * 10 / totalCount)
            Console.WriteLine($"{taskName} {doneCount} of {totalCount}");
    }
}
