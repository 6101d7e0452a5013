using System.Diagnostics;
using System.Globalization;
using Raylib_cs;
using Tormalyn.Content;

namespace Tormalyn.Desktop;

static class Program
{
    static bool isOver;

    /// With `--screen popupInfo` it opens that screen alone.
    /// With `--debug` before anything else the tools of its makers are there, and the heroes are marked.
    /// With `--picture FILE` it saves the first whole picture, tells what it took, and ends.
    static void Main(string[] args)
    {
        Dbg.IsDebug = args is ["--debug", ..];
        if (Dbg.IsDebug) args = args[1..];
        Window.Open();
        Desk.Prepare(quit: () => isOver = true);
        Sprites.Load(Path.Combine(Desk.Built, "art", "index.txt"));
        Names.Register();
        Resources.Add("Grips", File.ReadAllText(Path.Combine(Desk.Built, "art", "grips.txt")));
        using (var sound = new SoundDevice(Path.Combine(Desk.Built, "sound")))
        {
            Audio.Device = sound;
            Start.Begin();
            if (args is ["--screen", var screen]) Tryout.ShowSoon(screen);
            Play(sound, args is ["--picture", var file] ? file : null);
            World.Quit();
            Preferences.Flush();
        }
        Raylib.CloseWindow();
    }

    static void Play(SoundDevice sound, string? picture)
    {
        var pages = new PageShelf();
        var painter = new Painter();
        var list = new DrawList();
        var pace = new Pace();
        bool isFirst = true;
        while (!isOver && !Raylib.WindowShouldClose())
        {
            if (Raylib.IsWindowMinimized())
            {
                Rest(sound);
                continue;
            }
            Controls.Read();
            for (int steps = pace.StepsAfter(Raylib.GetFrameTime()); steps > 0; steps--) World.Step();
            list.Collect();
            if (isFirst) pages.Complete();
            else pages.Arrange();
            isFirst = false;
            Raylib.BeginDrawing();
            painter.Draw(list);
            if (picture is not null && list.Corners.Length > 0 && pages.AreComplete)
            {
                Save(picture, pages);
                isOver = true;
            }
            Raylib.EndDrawing();
        }
    }

    static void Save(string file, PageShelf pages)
    {
        var picture = Raylib.LoadImageFromScreen();
        using var self = Process.GetCurrentProcess();
        double seconds = (DateTime.Now - self.StartTime).TotalSeconds, memory = self.WorkingSet64 / 1e6, textures = pages.Bytes / 1e6;
        Log.Info(string.Create(CultureInfo.InvariantCulture, $"first picture after {seconds:0.00} s, {memory:0} MB of memory, {textures:0} MB of textures"));
        Raylib.ExportImage(picture, file);
    }

    /// While nobody can see it, the game stands still and costs next to nothing.
    static void Rest(SoundDevice sound)
    {
        World.Pause(true);
        Preferences.Flush();
        sound.IsResting = true;
        while (Raylib.IsWindowMinimized() && !Raylib.WindowShouldClose())
        {
            Thread.Sleep(50);
            Raylib.PollInputEvents();
        }
        sound.IsResting = false;
        World.Pause(false);
    }
}
