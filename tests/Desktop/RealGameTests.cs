using Tormalyn;
using static Tormalyn.UIManager;

namespace Tests.Desktop;

/// The real game with a real mouse and real keys, on a screen that nobody sees.
[Trait("Speed", "Slow")]
public sealed class RealGameTests : IDisposable
{
    static readonly Spot left = new(0.25f, 0.6f), right = new(0.75f, 0.6f);

    readonly VirtualScreen screen = new();

    string Saves => Path.Combine(screen.Home, "Tormalyn");

    public void Dispose() => screen.Dispose();

    /// Without pictures and sounds.
    string CopyOfProgram()
    {
        string copy = Directory.CreateDirectory(Path.Combine(screen.Home, "copy")).FullName;
        foreach (string file in Directory.GetFiles(RealGame.Folder)) File.Copy(file, Path.Combine(copy, Path.GetFileName(file)));
        return copy;
    }

    [WindowFact]
    public void A_new_hero_learns_and_fights_and_is_there_when_the_window_opens_again()
    {
        var game = new RealGame(screen);
        game.Click("button1");
        game.Click("buttonContinue");

        game.Until(now => now.Panel == Panels.Instructions);
        foreach (var (lesson, side) in new[] { right, left }.Index())
        {
            game.Until(now => now.IsLessonDone || now.Lesson > lesson, meanwhile: () => game.Click(side));
            game.Until(now => now.Lesson > lesson);
        }
        screen.Do("keydown d");
        game.Until(now => now.IsCharged);
        screen.Do("keyup d");

        game.Until(now => now.Panel == Panels.HUD);
        game.Until(now => now.Hero.Kills > 0, meanwhile: () => screen.Do("key --delay 0 d"));
        screen.Do("key --delay 0 Escape");
        game.Click("buttonQuit");
        game.Click("buttonYes");
        game.Click("buttonOkay");
        game.Until(now => now.Panel == Panels.Player);
        screen.Do("key alt+F4");
        game.EndWell();
        var hero = game.Last!.Hero;
        Assert.True(hero is { KnowsLessons: true, Kills: > 0, Best: > 0 }, hero.ToString());

        var title = new RealGame(screen).Until(now => now.Buttons.ContainsKey("button1"));
        Assert.Equal(hero, title.Hero);
        Assert.Single(title.Texts, text => text.StartsWith("Lv. "));
    }

    [WindowFact]
    public void A_window_that_is_closed_in_a_run_saves_the_run()
    {
        var game = new RealGame(screen, arguments: ["--screen", "area1"]);
        screen.Do($"windowactivate --sync {game.Window}");
        game.Until(now => now.Hero.Kills > 0, meanwhile: () => screen.Do("key --delay 0 d"));
        screen.Do("key alt+F4");
        game.EndWell();
        var hero = game.Last!.Hero;
        Assert.True(hero.Best > 0, hero.ToString());
        Assert.Equal(hero, new RealGame(screen, arguments: ["--screen", "popupCredits"]).Until(now => now.Step > 0).Hero);
    }

    [WindowFact]
    public void A_screen_that_vanishes_takes_no_run_with_it()
    {
        var game = new RealGame(screen, arguments: ["--screen", "area1"]);
        screen.Do($"windowactivate --sync {game.Window}");
        game.Until(now => now.Hero.Kills > 0, meanwhile: () => screen.Do("key --delay 0 d"));
        screen.Vanish();
        game.End();
        using var next = new VirtualScreen();
        var hero = new RealGame(next, user: screen.Home, arguments: ["--screen", "popupCredits"]).Until(now => now.Step > 0).Hero;
        Assert.True(hero is { Kills: > 0, Best: > 0 }, hero.ToString());
    }

    [WindowFact]
    public void A_fault_that_nobody_foresaw_takes_no_run_with_it_and_can_be_sent_to_the_makers()
    {
        foreach (string fault in new[] { "F11", "F12" })
        {
            var game = new RealGame(screen, user: fault, arguments: ["--screen", "area1"]);
            screen.Do($"windowactivate --sync {game.Window}");
            game.Until(now => now.Hero.Kills > 0, meanwhile: () => screen.Do("key --delay 0 d"));
            screen.Do("key " + fault);
            // In the box that tells him.
            Assert.Equal(1, game.End(meanwhile: () => screen.Do("key --delay 0 Return")));
            string errors = File.ReadAllText(Path.Combine(screen.Home, fault, "Tormalyn", "tryout", "errors.txt"));
            Assert.Contains(GameDetails.CurrentVersion, errors);
            Assert.Contains(Onlooker.Unforeseen, errors);
            Assert.DoesNotContain('\e', errors + string.Concat(game.Errors));
            var hero = new RealGame(screen, user: fault, arguments: ["--screen", "popupCredits"]).Until(now => now.Step > 0).Hero;
            Assert.True(hero is { Kills: > 0, Best: > 0 }, hero.ToString());
        }
    }

    [WindowFact]
    public void A_link_is_opened_by_the_system_and_not_by_what_lies_where_the_game_was_started()
    {
        string opened = Path.Combine(screen.Home, "opened");
        foreach (string folder in new[] { screen.Home, screen.Programs })
        {
            string browser = Path.Combine(Directory.CreateDirectory(folder).FullName, "xdg-open");
            File.WriteAllText(browser, $"#!/bin/sh\necho {folder} >>{opened}\n");
            screen.Run("chmod", "+x", browser);
        }
        var game = new RealGame(screen);
        screen.Do($"windowactivate --sync {game.Window}");
        game.Until(_ => File.Exists(opened), meanwhile: () => screen.Do("key --delay 0 F10"));
        Assert.All(File.ReadAllLines(opened), folder => Assert.Equal(screen.Programs, folder));
    }

    [WindowFact]
    public void No_two_starts_have_the_same_luck()
    {
        var games = new[] { "one", "other" }.Select(user => new RealGame(screen, user)).ToArray();
        Assert.NotEqual(games[0].Until(now => now.Step > 0).Luck, games[1].Until(now => now.Step > 0).Luck);
    }

    [WindowFact]
    public void A_full_disk_that_takes_no_log_ends_nothing() =>
        screen.Run("env", $"XDG_DATA_HOME={screen.Home}", "sh", "-c", "exec dotnet \"$0\" --picture \"$1\" >/dev/full 2>&1",
            Path.Combine(RealGame.Folder, "Tormalyn.dll"), Path.Combine(screen.Home, "first.png"));

    [WindowFact]
    public void Clicks_that_fall_into_one_frame_count_once_each_where_they_were_made()
    {
        var game = new RealGame(screen);
        game.Until(now => now.Buttons.ContainsKey("button1"));
        screen.Do($"windowsize --sync {game.Window} 1000 600");
        Spot[] clicks = [new(0.1f, 0.1f), new(0.9f, 0.1f), new(0.9f, 0.1f), new(0.5f, 0.2f), new(0.02f, 0.4f), new(0.98f, 0.3f)];

        game.Signal("STOP");
        foreach (var spot in clicks) game.Click(spot);
        game.Signal("CONT");

        var presses = game.Until(now => now is { Presses: [.., var last], IsHeld: false } && last.IsNear(clicks[^1])).Presses;
        Assert.Equal(clicks, presses, (made, taken) => made.IsNear(taken));
    }

    [WindowFact]
    public void Double_click_that_brings_the_window_to_the_front_presses_nothing()
    {
        var other = new RealGame(screen, user: "other");
        var game = new RealGame(screen);
        screen.Do($"windowactivate --sync {game.Window}");
        game.Until(now => now.Buttons.ContainsKey("button1"));
        screen.Do($"windowsize --sync {other.Window} 300 400 windowmove {other.Window} 0 0 windowactivate --sync {other.Window}");
        game.Until(now => now.IsAway);

        game.DoubleClick(right);
        long clickStep = game.Until(now => !now.IsAway).Step;
        game.Until(now => now.Step > clickStep + 60);
        game.Click(left);

        var presses = game.Until(now => now.Presses.Count > 0).Presses;
        Assert.True(Assert.Single(presses).IsNear(left));
    }

    [WindowFact]
    public void Another_window_stops_the_run_and_what_was_held_is_let_go()
    {
        var other = new RealGame(screen, user: "other");
        screen.Do($"windowactivate --sync {other.Window}");
        var game = new RealGame(screen, arguments: ["--screen", "area1"]);
        screen.Do($"windowactivate --sync {game.Window}");
        game.Until(now => now.Panel == Panels.HUD);
        screen.Do("keydown d");
        game.HoldMouse(right);
        game.Until(now => now.Presses.Count == 1);

        screen.Do($"windowactivate --sync {other.Window}");
        Assert.False(game.Until(now => now.IsAway).IsHeld);
        screen.Do("keyup d mouseup 1");

        screen.Do($"windowactivate --sync {game.Window}");
        game.Until(now => now is { IsAway: false, IsPaused: true, Popup: "popupOptions" });
    }

    [WindowFact]
    public void A_run_waits_for_a_player_whose_machine_has_slept()
    {
        var game = new RealGame(screen, arguments: ["--screen", "area1"]);
        screen.Do($"windowactivate --sync {game.Window}");
        game.Until(now => now is { Panel: Panels.HUD, IsPaused: false });
        game.Signal("STOP");
        Thread.Sleep(TimeSpan.FromSeconds(6));
        game.Signal("CONT");
        game.Until(now => now is { IsAway: false, IsPaused: true, Popup: "popupOptions" });
    }

    [WindowFact]
    public void A_window_left_open_overnight_begins_each_day_anew()
    {
        var other = new RealGame(screen, user: "other");
        var game = new RealGame(screen, sleeps: true);
        screen.Do($"windowactivate --sync {game.Window}");
        var firstHero = game.Until(now => now.Buttons.ContainsKey("button1")).Buttons["button1"];
        for (int day = 0; day < 2; day++)
        {
            screen.Do($"windowactivate --sync {other.Window}");
            int luck = game.Until(now => now.IsAway).Luck;
            screen.Do($"windowactivate --sync {game.Window}");
            // He can't have seen the new title yet, where this begins a new hero.
            game.Until(now => now.HasQuit || now.Luck != luck);
            game.Click(firstHero);
            Assert.Equal(Panels.MainMenu, game.Until(now => now.Luck != luck && now.Step > 60).Panel);
        }
        game.Click("buttonOptions");
        game.Until(now => now.Popup == "popupOptions");
        Assert.Empty(game.Errors);
    }

    [WindowFact]
    public void Whoever_was_with_a_hero_overnight_is_with_him_again()
    {
        var game = new RealGame(screen, sleeps: true, arguments: ["--screen", "panelGameMode"]);
        game.Until(now => now is { Panel: Panels.GameMode, Popup: null });
        var other = new RealGame(screen, user: "other");
        screen.Do($"windowactivate --sync {other.Window}");
        int luck = game.Until(now => now.IsAway).Luck;
        screen.Do($"windowactivate --sync {game.Window}");
        Assert.Equal(Panels.Player, game.Until(now => now.Luck != luck && now.Step > 120).Panel);
    }

    [WindowFact]
    public void A_second_game_on_the_same_saves_is_turned_away_until_the_first_has_ended_in_whatever_way()
    {
        var first = new RealGame(screen);
        first.Until(now => now.Step > 0);
        var second = new RealGame(screen);
        Assert.Equal(1, second.End());
        Assert.Equal(["Tormalyn is already running."], second.Errors);

        first.Signal("KILL");
        first.End();
        var third = new RealGame(screen);
        third.Until(now => now.Step > 0);
        third.Signal("TERM");
        third.EndWell();
        Assert.True(third.Last?.HasQuit);
    }

    [WindowFact]
    public void Without_a_folder_for_his_saves_the_player_is_told_in_the_window()
    {
        File.WriteAllText(Saves, "A file is in the way, which stops even root.");
        var game = new RealGame(screen);
        game.Until(now => now.Texts.Contains("Not Saved!"));
        Assert.DoesNotContain(game.Errors, line => line.Contains("   at "));
    }

    [WindowFact]
    public void Pictures_that_are_missing_are_told_of_in_a_sentence()
    {
        string copy = CopyOfProgram();
        var game = new RealGame(screen, from: copy);
        Assert.Equal(1, game.End());
        Assert.Contains("pictures", Assert.Single(game.Errors));

        // Where it knows what they are called, it goes on with tiles in their place.
        string art = Directory.CreateDirectory(Path.Combine(copy, "art")).FullName;
        foreach (string file in Directory.GetFiles(Folders.Made("art"), "*.txt"))
            File.Copy(file, Path.Combine(art, Path.GetFileName(file)));
        game = new RealGame(screen, from: copy);
        game.Until(now => now.Buttons.ContainsKey("button1") && game.Errors.Any(line => line.EndsWith(".png is missing or damaged.")));
        game.Signal("TERM");
        game.EndWell();
    }

    [WindowFact]
    public void Sounds_that_are_damaged_are_told_of_and_the_game_goes_on()
    {
        // A sound card that nobody hears: without any, no sound would be loaded.
        string driver = Directory.CreateDirectory(Path.Combine(screen.Home, "alsa")).FullName;
        File.WriteAllText(Path.Combine(driver, "asoundrc"), "pcm.!default { type null }");
        string copy = CopyOfProgram();
        Directory.CreateSymbolicLink(Path.Combine(copy, "art"), Folders.Made("art"));
        string[] damaged = ["music/music_menu.qoa", "sfx/GeneralClickA.qoa"];
        foreach (var file in damaged.Select(name => new FileInfo(Path.Combine(copy, "sound", "Sounds", name))))
        {
            file.Directory!.Create();
            File.WriteAllText(file.FullName, "This is no sound at all.");
        }

        var game = new RealGame(screen, from: copy);
        game.Click("buttonOptions");
        game.Until(_ => damaged.All(name => game.Errors.Any(line => line.EndsWith(name + " is missing or damaged."))));
        game.Signal("TERM");
        game.EndWell();
    }

    [WindowFact]
    public void The_window_shows_a_picture_and_broken_preferences_are_kept_aside()
    {
        const string broken = "{ \"volume\": ";
        string picture = Path.Combine(screen.Home, "first.png");
        File.WriteAllText(Path.Combine(Directory.CreateDirectory(Saves).FullName, "preferences.json"), broken);
        var game = new RealGame(screen, arguments: ["--picture", picture]);
        game.EndWell();

        // One colour alone packs into a few thousand bytes.
        Assert.InRange(new FileInfo(picture).Length, 200_000, long.MaxValue);
        Assert.Contains(game.Errors, line => line.Contains("set aside"));
        Assert.Contains(broken, Directory.GetFiles(Saves, "preferences.json.*").Select(File.ReadAllText));
    }
}
