using Raylib_cs;
using Tormalyn.Content;

namespace Tormalyn.Desktop;

static class Program
{
    static bool isOver;

    static void Main()
    {
        Window.Open();
        Desk.Prepare(quit: () => isOver = true);
        Sprites.Load(Path.Combine(Desk.Built, "art", "index.txt"));
        Names.Register();
        Resources.Add("Grips", File.ReadAllText(Path.Combine(Desk.Built, "art", "grips.txt")));
        using (var sound = new SoundDevice(Path.Combine(Desk.Built, "sound")))
        {
            Audio.Device = sound;
            Demo.Begin();
            Play(sound);
            World.Quit();
            Preferences.Flush();
        }
        Raylib.CloseWindow();
    }

    static void Play(SoundDevice sound)
    {
        var pages = new PageShelf();
        var painter = new Painter();
        var list = new DrawList();
        var pace = new Pace();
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
            pages.Arrange();
            painter.Draw(list);
        }
    }

    /// While nobody can see it, the game stands still and costs nothing.
    static void Rest(SoundDevice sound)
    {
        World.Pause(true);
        Preferences.Flush();
        sound.IsResting = true;
        while (Raylib.IsWindowMinimized() && !Raylib.WindowShouldClose()) Raylib.PollInputEvents();     // waits for the next event
        sound.IsResting = false;
        World.Pause(false);
    }
}
