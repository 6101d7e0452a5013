using System.Security.Cryptography;
using System.Text;

/// What the programs share that make the game's pictures and sounds while it is built.
static class Workshop
{
    /// Goes to the program's own code, wherever it was started from, and returns the folder for what it makes.
    public static string Enter(string program, string product)
    {
        var root = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(root.FullName, "Tormalyn.slnx")))
            root = root.Parent ?? throw new DirectoryNotFoundException("This program works inside the game's own folder only.");
        Directory.SetCurrentDirectory(Path.Combine(root.FullName, "src", program));
        return Path.Combine(root.FullName, "out", product);
    }

    /// Changes with every letter of the code in these folders.
    public static string Stamp(IEnumerable<string> folders, string more = "")
    {
        var code = folders.SelectMany(folder => Directory.GetFiles(folder, "*.cs", SearchOption.AllDirectories))
            .Order(StringComparer.Ordinal);
        return "# " + Convert.ToHexString(MD5.HashData(Encoding.UTF8.GetBytes(string.Concat(code.Select(File.ReadAllText)) + more)));
    }

    /// On one line of a terminal. The build hands on whole lines only, so there it is a line for each tenth.
    public static void ShowProgress(string work, int done, int all)
    {
        if (!Console.IsOutputRedirected) Console.Write($"\r{work} {done} of {all}{(done == all ? "\n" : "")}");
        else if (done == 1 || done * 10 / all > (done - 1) * 10 / all) Console.WriteLine($"{work} {done} of {all}");
    }
}
