using System.Diagnostics;
using System.Globalization;
using System.Text.RegularExpressions;
using Tormalyn.Desktop;

namespace Bench;

/// <summary>Times the engine, a busy run and the start of the game, and says what they may take.</summary>
static partial class Program
{
    static bool isFine = true;

    public static bool ExpectsErrors;

    static int Main()
    {
        CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        Log.Written += static (isError, line) => { if (isError && !ExpectsErrors) Console.Error.WriteLine(line); };
        Window.Open();
        Sprites.Load(Path.Combine(DesktopPlatform.BuildFolder, "art", "index.txt"));
        var pages = new TextureCache();
        EngineBenchmark.Run(pages);
        GameBenchmark.Run(pages);
        Window.Close();
        TimeTheStart();
        return isFine ? 0 : 1;
    }

    /// <summary>Starts the game itself, which tells what its first picture took.</summary>
    static void TimeTheStart()
    {
        string game = Path.Combine(DesktopPlatform.BuildFolder, "game", "Tormalyn.dll"), picture = Path.Combine(DesktopPlatform.BuildFolder, "first.png");
        // Away from the player's saved games, and from his own game if that is running.
        string home = Directory.CreateDirectory(Path.Combine(DesktopPlatform.BuildFolder, "bench-home")).FullName;
        using var process = Process.Start(new ProcessStartInfo("dotnet", [game, "--picture", picture])
        {
            RedirectStandardOutput = true, Environment = { ["XDG_DATA_HOME"] = home },
        })!;
        var told = FirstPicture().Match(process.StandardOutput.ReadToEnd());
        double Number(int at) => told.Success ? double.Parse(told.Groups[at].Value) : double.NaN;
        Console.WriteLine("The game itself");
        Report("from start to the first picture", Number(1), "0.00 s", limit: 1.5);
        Report("memory without textures", Number(2) - Number(3), "0 MB", limit: 300);
    }

    [GeneratedRegex(@"after ([\d.]+) s, (\d+) MB of memory, (\d+) MB of textures")]
    private static partial Regex FirstPicture();

    public static void Report(string label, double value, string format, double limit, double? baseline = null)
    {
        bool holds = value <= limit;
        isFine &= holds;
        string ratio = baseline is { } loop ? $"{value / loop:0.00} of the bare loop" : "";
        Console.WriteLine(
            $"  {label,-42}{value.ToString(format),12}  {"at most " + limit.ToString(format),-20}{ratio,-24}{(holds ? "" : "TOO MUCH")}");
    }

    public static double Median(IEnumerable<double> times) => times.Order().ElementAt(times.Count() / 2);
}
