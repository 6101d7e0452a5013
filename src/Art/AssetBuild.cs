using System.Security.Cryptography;
using System.Text;

/// What the programs share that make the game's pictures and sounds while it is built.
static class AssetBuild
{
    /// Goes to the program's own code, wherever it was started from, and returns the folder for what it makes.
    public static string EnterProjectFolder(string projectName, string outputName)
    {
        var root = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(root.FullName, "Tormalyn.slnx")))
            root = root.Parent ?? throw new DirectoryNotFoundException("This program works inside the game's own folder only.");
        Directory.SetCurrentDirectory(Path.Combine(root.FullName, "src", projectName));
        return Path.Combine(root.FullName, "out", outputName);
    }

    /// Changes with every letter of the code in these folders.
    public static string HashSources(IEnumerable<string> folders, string extraText = "")
    {
        var code = folders.SelectMany(folder => Directory.GetFiles(folder, "*.cs", SearchOption.AllDirectories))
            .Order(StringComparer.Ordinal);
        return "# " + Convert.ToHexString(MD5.HashData(Encoding.UTF8.GetBytes(string.Concat(code.Select(File.ReadAllText)) + extraText)));
    }

    /// On one line of a terminal. The build hands on whole lines only, so there it is a line for each tenth.
    public static void ShowProgress(string taskName, int doneCount, int totalCount)
    {
        if (!Console.IsOutputRedirected) Console.Write($"\r{taskName} {doneCount} of {totalCount}{(doneCount == totalCount ? "\n" : "")}");
        else if (doneCount == 1 || doneCount * 10 / totalCount > (doneCount - 1) * 10 / totalCount) Console.WriteLine($"{taskName} {doneCount} of {totalCount}");
    }
}
