/*
 * Plays whole scenarios against separate game processes, from the tutorial to lost displays and
 * missing files. A test starts one or more games on the shared screen field, sends them xdotool
 * input or signals, waits with WaitUntil for a snapshot that meets a condition, and then checks
 * snapshots, exit codes, error output or files. StartRun and LoadHero form a pair: one plays as a
 * user, the other starts a further game as that user to read what was saved. Games of the same
 * user share their saves, so tests that keep two games open give them different users.
 */
using Tormalyn;
using static Tormalyn.UIManager;

namespace Tests.Desktop;

/// <summary>
/// Starts the real game on a <see cref="VirtualScreen"/>, and plays with real mouse and keyboard input.
/// </summary>
[Trait("Speed", "Slow")]
public sealed class RealGameTests : IDisposable
{
    static readonly ScreenPoint left = new(0.25f, 0.6f);
    static readonly ScreenPoint right = new(0.75f, 0.6f);

    /// <summary>
    /// xUnit creates a new object of this class for each test, so no test sees the saves or windows
    /// of another.
    /// </summary>
    readonly VirtualScreen screen = new();

    /// <summary>
    /// This is the folder of a game started without a user name. With one, the folder lies a level
    /// deeper, such as F11/Tormalyn in the home folder.
    /// </summary>
    string SaveFolder => Path.Combine(screen.Home, "Tormalyn");

    public void Dispose() => screen.Dispose();

    [WindowFact]
    public void Hero_who_finished_the_tutorial_and_a_run_is_loaded_at_the_next_start()
    {
        var game = new RealGame(screen);
        game.Click("button1");
        game.Click("buttonContinue");

        game.WaitUntil(now => now.Panel == Panels.Instructions);
        // Index pairs lesson 0 with the right side and lesson 1 with the left, so the order of the
        // array is the order of the lessons.
        foreach (var (lesson, side) in new[] { right, left }.Index())
        {
            // The second condition covers a lesson that ends between two snapshots, when
            // IsLessonDone may already describe the next one. The wait after it has no clicks, so
            // that none reaches the next lesson.
            game.WaitUntil(now => now.IsLessonDone || now.LessonIndex > lesson, repeatedAction: () => game.Click(side));
            game.WaitUntil(now => now.LessonIndex > lesson);
        }
        // The key goes down and up in separate commands, because it must stay down until a
        // snapshot reports the charge.
        screen.RunXdotool("keydown d");
        game.WaitUntil(now => now.IsCharged);
        screen.RunXdotool("keyup d");

        game.WaitUntil(now => now.Panel == Panels.HUD);
        AttackUntilFirstKill(game);
        screen.RunXdotool("key --delay 0 Escape");
        game.Click("buttonQuit");
        game.Click("buttonYes");
        game.Click("buttonOkay");
        game.WaitUntil(now => now.Panel == Panels.Player);
        screen.RunXdotool("key alt+F4");
        game.AssertCleanExit();
        // Read only after the exit, so that this is the final state, which the next process must
        // load from the disk.
        var hero = game.LastSnapshot!.Hero;
        Assert.True(hero is { HasSeenTutorial: true, Kills: > 0, HighScore: > 0 }, hero.ToString());

        var title = new RealGame(screen).WaitUntil(now => now.Buttons.ContainsKey("button1"));
        Assert.Equal(hero, title.Hero);
        Assert.Single(title.Texts, text => text.StartsWith("Lv. "));
    }

    /// <summary>
    /// Unlike the test above, this one never uses the quit buttons, so the save has to happen while
    /// the window closes.
    /// </summary>
    [WindowFact]
    public void Closing_the_window_during_a_run_saves_the_run()
    {
        var game = StartRun();
        AttackUntilFirstKill(game);
        screen.RunXdotool("key alt+F4");
        game.AssertCleanExit();
        var hero = game.LastSnapshot!.Hero;
        Assert.True(hero.HighScore > 0, hero.ToString());
        Assert.Equal(hero, LoadHero(screen));
    }

    [WindowFact]
    public void Run_is_saved_when_the_display_server_ends()
    {
        var game = StartRun();
        AttackUntilFirstKill(game);
        screen.KillDisplayServer();
        game.WaitForExit();
        // The first screen is unusable without its display server. The new one has an empty home
        // folder, so the old home is passed as the user to reach the saves of the first game.
        using var newScreen = new VirtualScreen();
        var hero = LoadHero(newScreen, user: screen.Home);
        Assert.True(hero is { Kills: > 0, HighScore: > 0 }, hero.ToString());
    }

    [WindowFact]
    public void Only_the_main_thread_saves_when_the_player_logs_out_of_a_minimized_game()
    {
        var game = StartRun();
        screen.RunXdotool($"windowminimize {game.WindowId}");
        game.WaitUntil(now => now.IsAway);
        Thread.Sleep(TimeSpan.FromSeconds(2));

        // Pause the process, so that it notices the signal and the missing display server at the same time.
        game.SendSignal("STOP");
        screen.KillDisplayServer();
        // A stopped process keeps this signal pending. It takes effect only after CONT, when the
        // display is already gone.
        game.SendSignal("TERM");
        game.SendSignal("CONT");
        game.WaitForExit();
        // A missing snapshot gives null here, which also fails the assertion.
        Assert.True(game.LastSnapshot?.HasQuit);
        Assert.DoesNotContain(GameObserver.WrongThreadMessage, game.Errors);
    }

    /// <summary>
    /// The kill comes after F9 is pressed, so it proves that the game still runs and reacts to
    /// keys. Waiting for the HUD first makes sure that the run has begun.
    /// </summary>
    [WindowFact]
    public void Run_continues_after_an_X_error()
    {
        var game = StartRun();
        game.WaitUntil(now => now.Panel == Panels.HUD);
        screen.RunXdotool("key F9");
        AttackUntilFirstKill(game);
    }

    [WindowFact]
    public void Window_fits_on_a_small_screen_together_with_a_title_bar_and_a_panel()
    {
        const int titleBarAndPanel = 75;
        foreach (var (screenWidth, screenHeight) in new[] { (600, 1000), (1920, 1080) })
        {
            // Some window managers shrink windows that are too large, so test without one.
            using var smallScreen = new VirtualScreen($"{screenWidth}x{screenHeight}", hasWindowManager: false);
            // On the screen of 600 x 1000, for example, the height must be between 700 and 1000 -
            // 75 = 925, and the width between 500 and 600.
            var (width, height) = new RealGame(smallScreen).WindowSize;
            Assert.InRange(width, 500, screenWidth);
            Assert.InRange(height, 700, screenHeight - titleBarAndPanel);
        }
    }

    [WindowFact]
    public void Unhandled_exception_is_written_to_the_error_file_and_the_run_is_saved()
    {
        foreach (string errorKey in new[] { "F11", "F12" })
        {
            // The key doubles as the user name, which gives each pass a new hero and its own error
            // file. With the hero of the first pass, AttackUntilFirstKill would return at once.
            var game = StartRun(user: errorKey);
            AttackUntilFirstKill(game);
            screen.RunXdotool("key " + errorKey);

            // Press Return until the message box with the error is closed.
            int exitCode = game.WaitForExit(repeatedAction: () => screen.RunXdotool("key --delay 0 Return"));
            Assert.Equal(1, exitCode);
            string errors = File.ReadAllText(Path.Combine(screen.Home, errorKey, "Tormalyn", "tryout", "errors.txt"));
            Assert.Contains(GameDetails.CurrentVersion, errors);
            Assert.Contains(GameObserver.TestErrorMessage, errors);
            // Terminal color codes start with the escape character. They would be unreadable in a
            // file or in redirected output.
            Assert.DoesNotContain('\e', errors + string.Concat(game.Errors));
            var hero = LoadHero(screen, user: errorKey);
            Assert.True(hero is { Kills: > 0, HighScore: > 0 }, hero.ToString());
        }
    }

    [WindowFact]
    public void Links_are_opened_by_the_program_in_PATH_and_not_by_one_in_the_current_folder()
    {
        string openedFile = Path.Combine(screen.Home, "opened");
        foreach (string folder in new[] { screen.Home, screen.ProgramFolder })
        {
            // Each script appends its own folder to the same file, so the file tells which one
            // ran. Home is the working folder of started programs, and ProgramFolder comes first
            // in PATH.
            screen.AddProgram("xdg-open", $"echo {folder} >>{openedFile}", folder);
        }
        var game = new RealGame(screen);
        game.ActivateWindow();
        game.WaitUntil(_ => File.Exists(openedFile), repeatedAction: () => screen.RunXdotool("key --delay 0 F10"));
        // F10 is pressed repeatedly, so the file can have several lines, and all must name the
        // folder from PATH.
        Assert.All(File.ReadAllLines(openedFile), folder => Assert.Equal(screen.ProgramFolder, folder));
    }

    [WindowFact]
    public void Each_start_gives_different_random_numbers()
    {
        var game = new RealGame(screen, user: "one");
        var otherGame = new RealGame(screen, user: "other");
        int randomNumber = game.WaitUntil(now => now.Step > 0).RandomNumber;
        Assert.NotEqual(randomNumber, otherGame.WaitUntil(now => now.Step > 0).RandomNumber);
    }

    /// <summary>
    /// Each write to /dev/full fails as on a full disk. RunProgram fails the test unless the exit
    /// code is 0, and exec lets the game replace the shell, so that this code is the game's own.
    /// The two paths arrive as $0 and $1, which keeps spaces in them intact.
    /// </summary>
    [WindowFact]
    public void Game_runs_even_if_the_disk_for_its_output_is_full() =>
        screen.RunProgram("env", $"XDG_DATA_HOME={screen.Home}",
            "sh", "-c", "exec dotnet \"$0\" --picture \"$1\" >/dev/full 2>&1",
            Path.Combine(RealGame.ProgramFolder, "Tormalyn.dll"), Path.Combine(screen.Home, "first.png"));

    [WindowFact]
    public void Several_clicks_within_one_frame_are_all_handled_at_their_own_positions()
    {
        var game = new RealGame(screen);
        game.WaitUntil(now => now.Buttons.ContainsKey("button1"));
        screen.RunXdotool($"windowsize --sync {game.WindowId} 1000 600");
        // The second and third clicks are equal on purpose of the comparison below: both must be
        // counted, not merged into one.
        ScreenPoint[] clicks =
            [new(0.1f, 0.1f), new(0.9f, 0.1f), new(0.9f, 0.1f), new(0.5f, 0.2f), new(0.02f, 0.4f), new(0.98f, 0.3f)];

        // While the process is stopped, the clicks queue up, and it finds them together when it
        // continues.
        game.SendSignal("STOP");
        foreach (var click in clicks) game.Click(click);
        game.SendSignal("CONT");

        // The wait looks for the last position instead of a count. If a click in the middle is
        // lost, the comparison below fails and shows which presses arrived.
        var presses = game.WaitUntil(
            now => now is { Presses: [.., var last], IsInputHeld: false } && last.IsNear(clicks[^1])).Presses;
        Assert.Equal(clicks, presses, (click, press) => click.IsNear(press));
    }

    [WindowFact]
    public void Double_click_that_brings_the_window_to_the_front_presses_nothing()
    {
        var otherGame = new RealGame(screen, user: "other");
        var game = new RealGame(screen);
        game.ActivateWindow();
        game.WaitUntil(now => now.Buttons.ContainsKey("button1"));
        // The other window becomes active but is made small and moved to the corner, to keep the
        // point for the double click uncovered.
        screen.RunXdotool($"windowsize --sync {otherGame.WindowId} 300 400 windowmove {otherGame.WindowId} 0 0 "
            + $"windowactivate --sync {otherGame.WindowId}");
        game.WaitUntil(now => now.IsAway);

        game.DoubleClick(right);
        long clickStep = game.WaitUntil(now => !now.IsAway).Step;
        // A press from the double click could be noticed late. More than 60 further steps give it
        // time to show up before the next click.
        game.WaitUntil(now => now.Step > clickStep + 60);
        // This click must count. It proves that presses are recorded at all, so exactly one press
        // near the left point means that the double click on the right was ignored.
        game.Click(left);

        var presses = game.WaitUntil(now => now.Presses.Count > 0).Presses;
        Assert.True(Assert.Single(presses).IsNear(left));
    }

    [WindowFact]
    public void Switching_to_another_window_pauses_the_run_and_releases_keys_and_mouse()
    {
        var otherGame = new RealGame(screen, user: "other");
        otherGame.ActivateWindow();
        var game = StartRun();
        game.WaitUntil(now => now.Panel == Panels.HUD);
        screen.RunXdotool("keydown d");
        game.PressMouse(right);
        game.WaitUntil(now => now.Presses.Count == 1);

        otherGame.ActivateWindow();
        // The key and the mouse button are still down here, so the game itself must have let go of
        // them.
        Assert.False(game.WaitUntil(now => now.IsAway).IsInputHeld);
        // The releases are sent while the other window is active, so the first game can't rely on
        // receiving them.
        screen.RunXdotool("keyup d mouseup 1");

        game.ActivateWindow();
        game.WaitUntil(now => now is { IsAway: false, IsPaused: true, Popup: "popupOptions" });
    }

    [WindowFact]
    public void Run_is_paused_after_the_computer_has_slept()
    {
        var game = StartRun();
        // The run must not be paused yet, or the check at the end would prove nothing.
        game.WaitUntil(now => now is { Panel: Panels.HUD, IsPaused: false });
        // A stopped process runs no code while time passes, which looks to it like a sleeping
        // computer.
        game.SendSignal("STOP");
        Thread.Sleep(TimeSpan.FromSeconds(6));
        game.SendSignal("CONT");
        game.WaitUntil(now => now is { IsAway: false, IsPaused: true, Popup: "popupOptions" });
    }

    [WindowFact]
    public void Game_left_open_overnight_restarts_each_day_and_ignores_a_click_meant_for_the_old_screen()
    {
        var otherGame = new RealGame(screen, user: "other");
        var game = new RealGame(screen, sleeps: true);
        game.ActivateWindow();
        var firstHeroButton = game.WaitUntil(now => now.Buttons.ContainsKey("button1")).Buttons["button1"];
        // The second pass checks that a game that has already restarted can do so again.
        for (int day = 0; day < 2; day++)
        {
            otherGame.ActivateWindow();
            // Each start has a different random number, so a changed number is the sign of a
            // restart. It must be read before the window is activated again.
            int oldNumber = game.WaitUntil(now => now.IsAway).RandomNumber;
            game.ActivateWindow();

            // Click before the player can have noticed the new title screen. The click would create a new hero there.
            game.WaitUntil(now => now.HasQuit || now.RandomNumber != oldNumber);
            game.Click(firstHeroButton);
            // More than 60 steps give the click time to take effect. If it had created a hero, the
            // panel would no longer be the main menu.
            var restarted = game.WaitUntil(now => now.RandomNumber != oldNumber && now.Step > 60);
            Assert.Equal(Panels.MainMenu, restarted.Panel);
        }
        // An ordinary click must still work after the ignored ones.
        game.Click("buttonOptions");
        game.WaitUntil(now => now.Popup == "popupOptions");

        // Check the file instead of the error output, since graphics drivers write there too.
        bool hasErrors = File.Exists(Path.Combine(SaveFolder, "errors.txt"));
        Assert.False(hasErrors, string.Join('\n', game.Errors));
    }

    [WindowFact]
    public void Restart_on_a_new_day_returns_to_the_selected_hero()
    {
        var game = new RealGame(screen, sleeps: true, arguments: ["--screen", "panelGameMode"]);
        game.WaitUntil(now => now is { Panel: Panels.GameMode, Popup: null });
        var otherGame = new RealGame(screen, user: "other");
        otherGame.ActivateWindow();
        int oldNumber = game.WaitUntil(now => now.IsAway).RandomNumber;
        game.ActivateWindow();
        // The overnight test expects the main menu, but here a hero was already selected, so the
        // game must come back to the player panel.
        Assert.Equal(Panels.Player, game.WaitUntil(now => now.RandomNumber != oldNumber && now.Step > 120).Panel);
    }

    [WindowFact]
    public void Second_game_with_the_same_saves_does_not_start_until_the_first_has_ended_or_was_killed()
    {
        var firstGame = new RealGame(screen);
        firstGame.WaitUntil(now => now.Step > 0);
        var secondGame = new RealGame(screen);
        Assert.Equal(1, secondGame.WaitForExit());
        Assert.Equal(["Tormalyn is already running. Close it before you start it again."], secondGame.Errors);

        // A process can't handle KILL, so the first game gets no chance to clean up. The third
        // must start nevertheless.
        firstGame.SendSignal("KILL");
        firstGame.WaitForExit();
        var thirdGame = new RealGame(screen);
        thirdGame.WaitUntil(now => now.Step > 0);

        // The signal that programs get when the player closes their terminal.
        thirdGame.SendSignal("HUP");
        thirdGame.AssertCleanExit();
        Assert.True(thirdGame.LastSnapshot?.HasQuit);
    }

    [WindowFact]
    public void Game_warns_the_player_if_the_save_folder_cannot_be_created()
    {
        // A file with the name of the folder prevents its creation, even for root.
        File.WriteAllText(SaveFolder, "");
        var game = new RealGame(screen);
        game.WaitUntil(now => now.Texts.Contains("Not Saved!"));
        // Lines of a .NET stack trace start this way. The player gets a warning, and no exception
        // is logged.
        Assert.DoesNotContain(game.Errors, line => line.Contains("   at "));
    }

    [WindowFact]
    public void Missing_art_folder_ends_the_game_with_one_error_but_missing_images_are_only_reported()
    {
        string copy = CopyProgramWithoutAssets();
        var game = new RealGame(screen, programFolder: copy);
        Assert.Equal(1, game.WaitForExit());
        Assert.Contains("images", Assert.Single(game.Errors));

        // With the index of the sprites, but without their images, the game shows placeholders.
        string artFolder = Directory.CreateDirectory(Path.Combine(copy, "art")).FullName;
        // Only the text files are copied, so the folder exists but its images are missing.
        foreach (string file in Directory.GetFiles(Folders.GetBuildOutput("art"), "*.txt"))
        {
            File.Copy(file, Path.Combine(artFolder, Path.GetFileName(file)));
        }
        game = new RealGame(screen, programFolder: copy);
        game.WaitUntil(now => now.Buttons.ContainsKey("button1")
            && game.Errors.Any(line => line.EndsWith(".png is missing or damaged. Build or copy the game again.")));
        // A clean exit after this signal shows that the missing images hadn't ended the game.
        game.SendSignal("TERM");
        game.AssertCleanExit();
    }

    [WindowFact]
    public void Missing_library_ends_the_game_with_a_notification_that_says_what_to_do()
    {
        string copy = CopyProgramWithoutAssets();
        // The link provides the art, so its absence can't be what ends the game.
        Directory.CreateSymbolicLink(Path.Combine(copy, "art"), Folders.GetBuildOutput("art"));
        File.Delete(Path.Combine(copy, "SDL3-CS.dll"));
        string notification = Path.Combine(screen.Home, "notification");
        // Replaces the script of the same name from VirtualScreen, which only fails, with one that
        // writes down its arguments.
        screen.AddProgram("notify-send", $"echo \"$@\" >{notification}");

        var game = new RealGame(screen, programFolder: copy);
        Assert.Equal(1, game.WaitForExit());
        Assert.Contains("Build or copy the game again.", File.ReadAllText(notification));
    }

    [WindowFact]
    public void Damaged_sound_files_are_reported_and_the_game_continues()
    {
        string copy = CopyProgramWithoutAssets();
        Directory.CreateSymbolicLink(Path.Combine(copy, "art"), Folders.GetBuildOutput("art"));
        string[] damagedFiles = ["music/music_menu.qoa", "sfx/GeneralClickA.qoa"];
        foreach (string name in damagedFiles)
        {
            var file = new FileInfo(Path.Combine(copy, "sound", "Sounds", name));
            // The copy has no sound folder, so the parents must be created first.
            file.Directory!.Create();
            File.WriteAllText(file.FullName, "This is no sound at all.");
        }

        var game = new RealGame(screen, programFolder: copy);
        game.Click("buttonOptions");
        // Each file needs its own error line, in any order.
        game.WaitUntil(_ => damagedFiles.All(
            name => game.Errors.Any(line => line.EndsWith(name + " is missing or damaged. Build or copy the game again."))));
        game.SendSignal("TERM");
        game.AssertCleanExit();
    }

    [WindowFact]
    public void First_frame_is_saved_as_a_screenshot_and_damaged_preferences_are_backed_up()
    {
        const string damagedPreferences = "{ \"volume\": ";
        string screenshot = Path.Combine(screen.Home, "first.png");
        Directory.CreateDirectory(SaveFolder);
        File.WriteAllText(Path.Combine(SaveFolder, "preferences.json"), damagedPreferences);
        var game = new RealGame(screen, arguments: ["--picture", screenshot]);
        // Nothing closes the window here: with --picture, the game ends by itself.
        game.AssertCleanExit();

        // An image with a single color would only have a few thousand bytes.
        Assert.InRange(new FileInfo(screenshot).Length, 200_000, long.MaxValue);
        Assert.Contains(game.Errors, line => line.Contains("preferences.json can't be read"));
        string[] backups = Directory.GetFiles(SaveFolder, "preferences.json.*");
        Assert.Contains(damagedPreferences, backups.Select(File.ReadAllText));
    }

    /// <summary>Starts the game directly in a run.</summary>
    RealGame StartRun(string user = "")
    {
        var game = new RealGame(screen, user, arguments: ["--screen", "area1"]);
        // The key commands name no window, so they reach whichever is active.
        game.ActivateWindow();
        return game;
    }

    /// <summary>
    /// Returns without an attack if the hero already has a kill, so the callers start with a new
    /// hero.
    /// </summary>
    void AttackUntilFirstKill(RealGame game) =>
        game.WaitUntil(now => now.Hero.Kills > 0, repeatedAction: () => screen.RunXdotool("key --delay 0 d"));

    /// <summary>Starts the game again after a run from <see cref="StartRun"/>, and returns the saved hero.</summary>
    static HeroSnapshot LoadHero(VirtualScreen screen, string user = "")
    {
        // Starts on a screen other than a run, so that playing doesn't change the hero before he
        // is read.
        var game = new RealGame(screen, user, arguments: ["--screen", "popupCredits"]);
        return game.WaitUntil(now => now.Step > 0).Hero;
    }

    /// <summary>Copies the game without its sprites and sounds, and returns the new folder.</summary>
    string CopyProgramWithoutAssets()
    {
        string copy = Directory.CreateDirectory(Path.Combine(screen.Home, "copy")).FullName;
        // GetFiles doesn't enter subfolders, which leaves out art and sound. The copy fails if a
        // file exists, so call this once per test.
        foreach (string file in Directory.GetFiles(RealGame.ProgramFolder))
        {
            File.Copy(file, Path.Combine(copy, Path.GetFileName(file)));
        }
        return copy;
    }
}
