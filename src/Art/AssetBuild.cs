using System.Security.Cryptography;
using System.Text;

/// <summary>What the programs share that make the game's pictures and sounds while it is built.</summary>
static class AssetBuild
{
    /// <summary>
    /// Goes to the program's own code, wherever it was started from, and returns the folder for what it makes.
    /// </summary>
    public static string EnterProjectFolder(string projectName, string outputName)
    {
        var root = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(root.FullName, "Tormalyn.slnx")))
            root = root.Parent ?? throw new DirectoryNotFoundException("This program works inside the game's own folder only.");
        Directory.SetCurrentDirectory(Path.Combine(root.FullName, "src", projectName));
        return Path.Combine(root.FullName, "out", outputName);
    }

    /// <summary>Changes with every letter of the code in these folders.</summary>
    public static string HashSources(IEnumerable<string> folders, string extraText = "")
    {
        var code = folders.SelectMany(folder => Directory.GetFiles(folder, "*.cs", SearchOption.AllDirectories))
            .Order(StringComparer.Ordinal);
        return "# " + Convert.ToHexString(MD5.HashData(Encoding.UTF8.GetBytes(string.Concat(code.Select(File.ReadAllText)) + extraText)));
    }

    /// <summary>
    /// On one line of a terminal. The build hands on whole lines only, so there it is a line for each tenth.
    /// </summary>
    public static void ShowProgress(string taskName, int doneCount, int totalCount)
    {
        if (!Console.IsOutputRedirected) Console.Write($"\r{taskName} {doneCount} of {totalCount}{(doneCount == totalCount ? "\n" : "")}");
        else if (doneCount == 1 || doneCount * 10 / totalCount > (doneCount - 1) * 10 / totalCount) Console.WriteLine($"{taskName} {doneCount} of {totalCount}");
    }
}
