using System.Diagnostics;
using System.Globalization;
using System.Text.RegularExpressions;
using Tormalyn.Desktop;

namespace Bench;

/// <summary>Runs all benchmarks. The exit code is 1 if a result is above its limit.</summary>
static partial class Program
{
    static bool areAllWithinLimits = true;

    /// <summary>If true, the errors that the game logs are not printed.</summary>
    public static bool ExpectsErrors;

    static int Main()
    {
        CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        Log.Written += static (isError, line) =>
        {
            if (isError && !ExpectsErrors) Console.Error.WriteLine(line);
        };
        Window.Open();
        Sprites.Load(Path.Combine(DesktopPlatform.BuildFolder, "art", "index.txt"));
        var textures = new TextureCache();
        EngineBenchmark.Run(textures);
        GameBenchmark.Run(textures);
        Window.Close();
        MeasureStart();
        return areAllWithinLimits ? 0 : 1;
    }

    /// <summary>
    /// Starts the real game in a new process, and reads from its log how much time and memory it needed for the first
    /// frame.
    /// </summary>
    static void MeasureStart()
    {
        string buildFolder = DesktopPlatform.BuildFolder;
        string game = Path.Combine(buildFolder, "game", "Tormalyn.dll");
        string screenshot = Path.Combine(buildFolder, "first.png");

        // Use a separate save folder. The player's own folder is locked if they are playing at the moment.
        string dataFolder = Directory.CreateDirectory(Path.Combine(buildFolder, "bench-home")).FullName;
        using var process = Process.Start(new ProcessStartInfo("dotnet", [game, "--picture", screenshot])
        {
            RedirectStandardOutput = true,
            Environment = { ["XDG_DATA_HOME"] = dataFolder },
        })!;
        var match = FirstFrameMessage().Match(process.StandardOutput.ReadToEnd());

        Console.WriteLine("Starting the game");
        Report("time until the first frame", GetNumber(1), "0.00 s", limit: 1.5);
        Report("memory without textures", GetNumber(2) - GetNumber(3), "0 MB", limit: 300);

        double GetNumber(int group) => match.Success ? double.Parse(match.Groups[group].Value) : double.NaN;
    }

    [GeneratedRegex(@"after ([\d.]+) s, (\d+) MB of memory, (\d+) MB of textures")]
    private static partial Regex FirstFrameMessage();

    /// <summary>Prints a result and its limit.</summary>
    /// <param name="baseline">The result of <see cref="BaselineRenderer"/>, for comparison.</param>
    public static void Report(string label, double value, string format, double limit, double? baseline = null)
    {
        bool isWithinLimit = value <= limit;
        areAllWithinLimits &= isWithinLimit;
        string limitText = "at most " + limit.ToString(format);
        string comparison = baseline is null ? "" : $"{value / baseline:0.00} x simple renderer";
        string verdict = isWithinLimit ? "" : "ABOVE LIMIT";
        Console.WriteLine($"  {label,-42}{value.ToString(format),12}  {limitText,-20}{comparison,-24}{verdict}");
    }

    public static double Median(IEnumerable<double> values) => values.Order().ElementAt(values.Count() / 2);
}
