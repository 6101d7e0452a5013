using Tormalyn;
using static Tormalyn.UIManager;

namespace Tests.Desktop;

/// <summary>The real game with a real mouse and real keys, on a screen that nobody sees.</summary>
[Trait("Speed", "Slow")]
public sealed class RealGameTests : IDisposable
{
    static readonly ScreenPoint left = new(0.25f, 0.6f), right = new(0.75f, 0.6f);

    readonly VirtualScreen screen = new();

    string Saves => Path.Combine(screen.Home, "Tormalyn");

    public void Dispose() => screen.Dispose();

    /// <summary>Without pictures and sounds.</summary>
    string CopyOfProgram()
    {
        string copy = Directory.CreateDirectory(Path.Combine(screen.Home, "copy")).FullName;
        foreach (string file in Directory.GetFiles(RealGame.ProgramFolder)) File.Copy(file, Path.Combine(copy, Path.GetFileName(file)));
        return copy;
    }

    [WindowFact]
    public void A_new_hero_learns_and_fights_and_is_there_when_the_window_opens_again()
    {
        var game = new RealGame(screen);
        game.Click("button1");
        game.Click("buttonContinue");

        game.WaitUntil(now => now.Panel == Panels.Instructions);
        foreach (var (lesson, side) in new[] { right, left }.Index())
        {
            game.WaitUntil(now => now.IsLessonDone || now.LessonIndex > lesson, repeatedAction: () => game.Click(side));
            game.WaitUntil(now => now.LessonIndex > lesson);
        }
        screen.RunXdotool("keydown d");
        game.WaitUntil(now => now.IsCharged);
        screen.RunXdotool("keyup d");

        game.WaitUntil(now => now.Panel == Panels.HUD);
        game.WaitUntil(now => now.Hero.Kills > 0, repeatedAction: () => screen.RunXdotool("key --delay 0 d"));
        screen.RunXdotool("key --delay 0 Escape");
        game.Click("buttonQuit");
        game.Click("buttonYes");
        game.Click("buttonOkay");
        game.WaitUntil(now => now.Panel == Panels.Player);
        screen.RunXdotool("key alt+F4");
        game.AssertCleanExit();
        var hero = game.LastSnapshot!.Hero;
        Assert.True(hero is { HasSeenTutorial: true, Kills: > 0, HighScore: > 0 }, hero.ToString());

        var title = new RealGame(screen).WaitUntil(now => now.Buttons.ContainsKey("button1"));
        Assert.Equal(hero, title.Hero);
        Assert.Single(title.Texts, text => text.StartsWith("Lv. "));
    }

    [WindowFact]
    public void A_window_that_is_closed_in_a_run_saves_the_run()
    {
        var game = new RealGame(screen, arguments: ["--screen", "area1"]);
        screen.RunXdotool($"windowactivate --sync {game.WindowId}");
        game.WaitUntil(now => now.Hero.Kills > 0, repeatedAction: () => screen.RunXdotool("key --delay 0 d"));
        screen.RunXdotool("key alt+F4");
        game.AssertCleanExit();
        var hero = game.LastSnapshot!.Hero;
        Assert.True(hero.HighScore > 0, hero.ToString());
        Assert.Equal(hero, new RealGame(screen, arguments: ["--screen", "popupCredits"]).WaitUntil(now => now.Step > 0).Hero);
    }

    [WindowFact]
    public void A_screen_that_vanishes_takes_no_run_with_it()
    {
        var game = new RealGame(screen, arguments: ["--screen", "area1"]);
        screen.RunXdotool($"windowactivate --sync {game.WindowId}");
        game.WaitUntil(now => now.Hero.Kills > 0, repeatedAction: () => screen.RunXdotool("key --delay 0 d"));
        screen.KillDisplayServer();
        game.WaitForExit();
        using var next = new VirtualScreen();
        var hero = new RealGame(next, user: screen.Home, arguments: ["--screen", "popupCredits"]).WaitUntil(now => now.Step > 0).Hero;
        Assert.True(hero is { Kills: > 0, HighScore: > 0 }, hero.ToString());
    }

    [WindowFact]
    public void A_fault_that_nobody_foresaw_takes_no_run_with_it_and_can_be_sent_to_the_makers()
    {
        foreach (string fault in new[] { "F11", "F12" })
        {
            var game = new RealGame(screen, user: fault, arguments: ["--screen", "area1"]);
            screen.RunXdotool($"windowactivate --sync {game.WindowId}");
            game.WaitUntil(now => now.Hero.Kills > 0, repeatedAction: () => screen.RunXdotool("key --delay 0 d"));
            screen.RunXdotool("key " + fault);
            // In the box that tells him.
            Assert.Equal(1, game.WaitForExit(repeatedAction: () => screen.RunXdotool("key --delay 0 Return")));
            string errors = File.ReadAllText(Path.Combine(screen.Home, fault, "Tormalyn", "tryout", "errors.txt"));
            Assert.Contains(GameDetails.CurrentVersion, errors);
            Assert.Contains(GameObserver.TestErrorMessage, errors);
            Assert.DoesNotContain('\e', errors + string.Concat(game.Errors));
            var hero = new RealGame(screen, user: fault, arguments: ["--screen", "popupCredits"]).WaitUntil(now => now.Step > 0).Hero;
            Assert.True(hero is { Kills: > 0, HighScore: > 0 }, hero.ToString());
        }
    }

    [WindowFact]
    public void A_link_is_opened_by_the_system_and_not_by_what_lies_where_the_game_was_started()
    {
        string opened = Path.Combine(screen.Home, "opened");
        foreach (string folder in new[] { screen.Home, screen.ProgramFolder })
        {
            string browser = Path.Combine(Directory.CreateDirectory(folder).FullName, "xdg-open");
            File.WriteAllText(browser, $"#!/bin/sh\necho {folder} >>{opened}\n");
            screen.RunProgram("chmod", "+x", browser);
        }
        var game = new RealGame(screen);
        screen.RunXdotool($"windowactivate --sync {game.WindowId}");
        game.WaitUntil(_ => File.Exists(opened), repeatedAction: () => screen.RunXdotool("key --delay 0 F10"));
        Assert.All(File.ReadAllLines(opened), folder => Assert.Equal(screen.ProgramFolder, folder));
    }

    [WindowFact]
    public void No_two_starts_have_the_same_luck()
    {
        var games = new[] { "one", "other" }.Select(user => new RealGame(screen, user)).ToArray();
        Assert.NotEqual(games[0].WaitUntil(now => now.Step > 0).RandomNumber, games[1].WaitUntil(now => now.Step > 0).RandomNumber);
    }

    [WindowFact]
    public void A_full_disk_that_takes_no_log_ends_nothing() =>
        screen.RunProgram("env", $"XDG_DATA_HOME={screen.Home}", "sh", "-c", "exec dotnet \"$0\" --picture \"$1\" >/dev/full 2>&1",
            Path.Combine(RealGame.ProgramFolder, "Tormalyn.dll"), Path.Combine(screen.Home, "first.png"));

    [WindowFact]
    public void Clicks_that_fall_into_one_frame_count_once_each_where_they_were_made()
    {
        var game = new RealGame(screen);
        game.WaitUntil(now => now.Buttons.ContainsKey("button1"));
        screen.RunXdotool($"windowsize --sync {game.WindowId} 1000 600");
        ScreenPoint[] clicks = [new(0.1f, 0.1f), new(0.9f, 0.1f), new(0.9f, 0.1f), new(0.5f, 0.2f), new(0.02f, 0.4f), new(0.98f, 0.3f)];

        game.SendSignal("STOP");
        foreach (var spot in clicks) game.Click(spot);
        game.SendSignal("CONT");

        var presses = game.WaitUntil(now => now is { Presses: [.., var last], IsInputHeld: false } && last.IsNear(clicks[^1])).Presses;
        Assert.Equal(clicks, presses, (made, taken) => made.IsNear(taken));
    }

    [WindowFact]
    public void Double_click_that_brings_the_window_to_the_front_presses_nothing()
    {
        var other = new RealGame(screen, user: "other");
        var game = new RealGame(screen);
        screen.RunXdotool($"windowactivate --sync {game.WindowId}");
        game.WaitUntil(now => now.Buttons.ContainsKey("button1"));
        screen.RunXdotool($"windowsize --sync {other.WindowId} 300 400 windowmove {other.WindowId} 0 0 windowactivate --sync {other.WindowId}");
        game.WaitUntil(now => now.IsAway);

        game.DoubleClick(right);
        long clickStep = game.WaitUntil(now => !now.IsAway).Step;
        game.WaitUntil(now => now.Step > clickStep + 60);
        game.Click(left);

        var presses = game.WaitUntil(now => now.Presses.Count > 0).Presses;
        Assert.True(Assert.Single(presses).IsNear(left));
    }

    [WindowFact]
    public void Another_window_stops_the_run_and_what_was_held_is_let_go()
    {
        var other = new RealGame(screen, user: "other");
        screen.RunXdotool($"windowactivate --sync {other.WindowId}");
        var game = new RealGame(screen, arguments: ["--screen", "area1"]);
        screen.RunXdotool($"windowactivate --sync {game.WindowId}");
        game.WaitUntil(now => now.Panel == Panels.HUD);
        screen.RunXdotool("keydown d");
        game.PressMouse(right);
        game.WaitUntil(now => now.Presses.Count == 1);

        screen.RunXdotool($"windowactivate --sync {other.WindowId}");
        Assert.False(game.WaitUntil(now => now.IsAway).IsInputHeld);
        screen.RunXdotool("keyup d mouseup 1");

        screen.RunXdotool($"windowactivate --sync {game.WindowId}");
        game.WaitUntil(now => now is { IsAway: false, IsPaused: true, Popup: "popupOptions" });
    }

    [WindowFact]
    public void A_run_waits_for_a_player_whose_machine_has_slept()
    {
        var game = new RealGame(screen, arguments: ["--screen", "area1"]);
        screen.RunXdotool($"windowactivate --sync {game.WindowId}");
        game.WaitUntil(now => now is { Panel: Panels.HUD, IsPaused: false });
        game.SendSignal("STOP");
        Thread.Sleep(TimeSpan.FromSeconds(6));
        game.SendSignal("CONT");
        game.WaitUntil(now => now is { IsAway: false, IsPaused: true, Popup: "popupOptions" });
    }

    [WindowFact]
    public void A_window_left_open_overnight_begins_each_day_anew()
    {
        var other = new RealGame(screen, user: "other");
        var game = new RealGame(screen, sleeps: true);
        screen.RunXdotool($"windowactivate --sync {game.WindowId}");
        var firstHero = game.WaitUntil(now => now.Buttons.ContainsKey("button1")).Buttons["button1"];
        for (int day = 0; day < 2; day++)
        {
            screen.RunXdotool($"windowactivate --sync {other.WindowId}");
            int luck = game.WaitUntil(now => now.IsAway).RandomNumber;
            screen.RunXdotool($"windowactivate --sync {game.WindowId}");
            // He can't have seen the new title yet, where this begins a new hero.
            game.WaitUntil(now => now.HasQuit || now.RandomNumber != luck);
            game.Click(firstHero);
            Assert.Equal(Panels.MainMenu, game.WaitUntil(now => now.RandomNumber != luck && now.Step > 60).Panel);
        }
        game.Click("buttonOptions");
        game.WaitUntil(now => now.Popup == "popupOptions");
        Assert.Empty(game.Errors);
    }

    [WindowFact]
    public void Whoever_was_with_a_hero_overnight_is_with_him_again()
    {
        var game = new RealGame(screen, sleeps: true, arguments: ["--screen", "panelGameMode"]);
        game.WaitUntil(now => now is { Panel: Panels.GameMode, Popup: null });
        var other = new RealGame(screen, user: "other");
        screen.RunXdotool($"windowactivate --sync {other.WindowId}");
        int luck = game.WaitUntil(now => now.IsAway).RandomNumber;
        screen.RunXdotool($"windowactivate --sync {game.WindowId}");
        Assert.Equal(Panels.Player, game.WaitUntil(now => now.RandomNumber != luck && now.Step > 120).Panel);
    }

    [WindowFact]
    public void A_second_game_on_the_same_saves_is_turned_away_until_the_first_has_ended_in_whatever_way()
    {
        var first = new RealGame(screen);
        first.WaitUntil(now => now.Step > 0);
        var second = new RealGame(screen);
        Assert.Equal(1, second.WaitForExit());
        Assert.Equal(["Tormalyn is already running."], second.Errors);

        first.SendSignal("KILL");
        first.WaitForExit();
        var third = new RealGame(screen);
        third.WaitUntil(now => now.Step > 0);
        third.SendSignal("TERM");
        third.AssertCleanExit();
        Assert.True(third.LastSnapshot?.HasQuit);
    }

    [WindowFact]
    public void Without_a_folder_for_his_saves_the_player_is_told_in_the_window()
    {
        File.WriteAllText(Saves, "A file is in the way, which stops even root.");
        var game = new RealGame(screen);
        game.WaitUntil(now => now.Texts.Contains("Not Saved!"));
        Assert.DoesNotContain(game.Errors, line => line.Contains("   at "));
    }

    [WindowFact]
    public void Pictures_that_are_missing_are_told_of_in_a_sentence()
    {
        string copy = CopyOfProgram();
        var game = new RealGame(screen, from: copy);
        Assert.Equal(1, game.WaitForExit());
        Assert.Contains("pictures", Assert.Single(game.Errors));

        // Where it knows what they are called, it goes on with tiles in their place.
        string art = Directory.CreateDirectory(Path.Combine(copy, "art")).FullName;
        foreach (string file in Directory.GetFiles(Folders.GetBuildOutput("art"), "*.txt"))
            File.Copy(file, Path.Combine(art, Path.GetFileName(file)));
        game = new RealGame(screen, from: copy);
        game.WaitUntil(now => now.Buttons.ContainsKey("button1") && game.Errors.Any(line => line.EndsWith(".png is missing or damaged.")));
        game.SendSignal("TERM");
        game.AssertCleanExit();
    }

    [WindowFact]
    public void Sounds_that_are_damaged_are_told_of_and_the_game_goes_on()
    {
        // A sound card that nobody hears: without any, no sound would be loaded.
        string driver = Directory.CreateDirectory(Path.Combine(screen.Home, "alsa")).FullName;
        File.WriteAllText(Path.Combine(driver, "asoundrc"), "pcm.!default { type null }");
        string copy = CopyOfProgram();
        Directory.CreateSymbolicLink(Path.Combine(copy, "art"), Folders.GetBuildOutput("art"));
        string[] damaged = ["music/music_menu.qoa", "sfx/GeneralClickA.qoa"];
        foreach (var file in damaged.Select(name => new FileInfo(Path.Combine(copy, "sound", "Sounds", name))))
        {
            file.Directory!.Create();
            File.WriteAllText(file.FullName, "This is no sound at all.");
        }

        var game = new RealGame(screen, from: copy);
        game.Click("buttonOptions");
        game.WaitUntil(_ => damaged.All(name => game.Errors.Any(line => line.EndsWith(name + " is missing or damaged."))));
        game.SendSignal("TERM");
        game.AssertCleanExit();
    }

    [WindowFact]
    public void The_window_shows_a_picture_and_broken_preferences_are_kept_aside()
    {
        const string broken = "{ \"volume\": ";
        string picture = Path.Combine(screen.Home, "first.png");
        File.WriteAllText(Path.Combine(Directory.CreateDirectory(Saves).FullName, "preferences.json"), broken);
        var game = new RealGame(screen, arguments: ["--picture", picture]);
        game.AssertCleanExit();

        // One color alone packs into a few thousand bytes.
        Assert.InRange(new FileInfo(picture).Length, 200_000, long.MaxValue);
        Assert.Contains(game.Errors, line => line.Contains("set aside"));
        Assert.Contains(broken, Directory.GetFiles(Saves, "preferences.json.*").Select(File.ReadAllText));
    }
}
