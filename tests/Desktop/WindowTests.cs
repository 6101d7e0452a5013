/*
 * Runs the game through the play script under xvfb-run, with a temporary data folder that contains
 * cut-off preferences. It then judges the process from outside, by its exit code, picture, output
 * and the backup of the preferences.
 */
using System.Diagnostics;

namespace Tests.Desktop;

/// The real game, on a screen that nobody sees.
public class WindowTests
{
    static string Root
    {
        get
        {
            // Climbs from the build output to the nearest folder with the solution file, which
            // must exist in one of the parents. The relative path ./play depends on it.
            var at = new DirectoryInfo(AppContext.BaseDirectory);
            while (!File.Exists(Path.Combine(at.FullName, "Tormalyn.slnx"))) at = at.Parent!;
            return at.FullName;
        }
    }

    [Fact, Trait("Speed", "Slow")]
    public async Task The_window_shows_a_picture_and_broken_preferences_are_kept_aside()
    {
        var home = Directory.CreateTempSubdirectory("tormalyn");
        try
        {
            string preferences = Path.Combine(home.CreateSubdirectory("Tormalyn").FullName, "preferences.json"), picture = Path.Combine(home.FullName, "first.png");
            File.WriteAllText(preferences, "{ \"volume\": ");
            var start = new ProcessStartInfo("xvfb-run", ["-a", "-s", "-screen 0 1280x1100x24", "./play", "--picture", picture])
            {
                WorkingDirectory = Root, RedirectStandardOutput = true, RedirectStandardError = true,
                Environment = { ["XDG_DATA_HOME"] = home.FullName },
            };
            using var game = Process.Start(start)!;
            // Reading of the errors starts before the output is awaited. Read one after the other,
            // a full error pipe could block the game while the test waits for its output to end.
            var errors = game.StandardError.ReadToEndAsync();
            string said = await game.StandardOutput.ReadToEndAsync() + await errors;
            await game.WaitForExitAsync();

            Assert.True(game.ExitCode == 0, said);
            // One colour alone packs into a few thousand bytes.
            Assert.True(new FileInfo(picture).Length > 200_000, said);
            Assert.Contains("set aside", said);
            Assert.Contains(home.EnumerateFiles("preferences.json.*", SearchOption.AllDirectories), file => File.ReadAllText(file.FullName) == "{ \"volume\": ");
        }
        finally { home.Delete(recursive: true); }
    }
}
