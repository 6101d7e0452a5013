using System.Diagnostics;
using System.Globalization;
using System.Runtime.ExceptionServices;
using System.Runtime.InteropServices;
using Tormalyn.Content;

namespace Tormalyn.Desktop;

static class Program
{
    /// A game that has not ended by then hangs.
    static readonly TimeSpan lastWords = TimeSpan.FromSeconds(10);

    static readonly ManualResetEventSlim hasFailed = new();
    static Exception? faultElsewhere;

    /// With `--screen popupInfo` it opens that screen at once. That dresses and moves the heroes, so it has heroes of its own.
    /// With `--debug` before anything else the tools of its makers are there, and the heroes are marked.
    /// With `--picture FILE` it saves the first whole picture, tells what it took, and ends.
    static int Main(string[] args)
    {
        Dbg.IsDebug = args is ["--debug", ..];
        AppDomain.CurrentDomain.UnhandledException += (_, end) => FailElsewhere((Exception)end.ExceptionObject);
        try
        {
            Play(Dbg.IsDebug ? args[1..] : args);
            return 0;
        }
        // Noted before anything else: the folder is still the game's own, and what it does on its way out may fail too.
        catch (Exception fault) when (Excuse.For(fault) is { } excuse)
        {
            hasFailed.Set();
            Window.Close();
            return excuse.Tell();
        }
    }

    /// A fault on another thread ends the program as soon as this returns. Until then the game can end as if its window had been closed.
    static void FailElsewhere(Exception fault)
    {
        // Or the program would wait for this thread in its turn.
        Thread.CurrentThread.IsBackground = true;
        faultElsewhere = fault;
        Events.Quit();
        if (hasFailed.Wait(lastWords)) Thread.Sleep(Timeout.Infinite);
        Environment.Exit(Excuse.For(fault).Tell());
    }

    static void Play(string[] args)
    {
        if (args is not ([] or ["--screen" or "--picture", _]))
            Log.Error($"Ignored: {string.Join(' ', args)}. The arguments are [--debug] [--screen NAME | --picture FILE], in this order.");
        string? screen = args is ["--screen", var name] ? name : null;
        if (screen is not null) Device.Folder = Path.Combine(Device.Folder, "tryout");
        using var claim = SaveFolder.Claim();
        if (claim is not null)
            Log.Errors = new(Path.Combine(Device.Folder, "errors.txt"), about:
                $"Tormalyn {GameDetails.CurrentVersion}, {RuntimeInformation.OSDescription}, {RuntimeInformation.FrameworkDescription}");
        LoadPictures();
        Window.Open();
        Window.Wear(Sprites.Get("portrait_vell_determined"));
        using var events = new Events();
        Desk.Prepare(Events.Quit);
        if (screen is not null) Device.CloudFolder = null;
        using (var sound = new SoundDevice(Path.Combine(Desk.Built, "sound")))
        {
            Audio.Device = sound;
            Start.Begin(withFilm: args is []);
            if (screen is not null) Tryout.ShowSoon(screen);
            var pages = new PageShelf();
            try
            {
                new GameLoop(events, sound, pages).Play(args is ["--picture", var file] ? () => EndWithPicture(file, pages) : null);
                if (faultElsewhere is { } fault) ExceptionDispatchInfo.Throw(fault);
            }
            // After a fault too: his heroes are as whole as before it.
            finally
            {
                World.Quit();
                if (!Preferences.Flush()) throw new Excuse($"Tormalyn could not save everything in {Device.Folder}.");
            }
        }
        Window.Close();
    }

    static void LoadPictures()
    {
        string folder = Path.Combine(Desk.Built, "art");
        try
        {
            Sprites.Load(Path.Combine(folder, "index.txt"));
            Resources.Add("Grips", File.ReadAllText(Path.Combine(folder, "grips.txt")));
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or FormatException or IndexOutOfRangeException)
        {
            throw new Excuse($"Tormalyn's pictures in {folder} are missing or damaged: build or copy the game again.");
        }
        Names.Register();
    }

    static void EndWithPicture(string file, PageShelf pages)
    {
        using var self = Process.GetCurrentProcess();
        double seconds = (DateTime.Now - self.StartTime).TotalSeconds, memory = self.WorkingSet64 / 1e6, textures = pages.Bytes / 1e6;
        Log.Info(string.Create(CultureInfo.InvariantCulture,
            $"first picture after {seconds:0.00} s, {memory:0} MB of memory, {textures:0} MB of textures"));
        if (!Window.Photograph(file)) throw new Excuse($"The picture can't be written to {file}.");
        Events.Quit();
    }
}
