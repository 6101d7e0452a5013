using System.Diagnostics;
using System.Globalization;
using System.Runtime.ExceptionServices;
using System.Runtime.InteropServices;
using Tormalyn.Content;

namespace Tormalyn.Desktop;

static class Program
{
    /// <summary>
    /// The maximum time for saving and quitting after an exception on another thread. After that, the main thread is
    /// considered hung.
    /// </summary>
    static readonly TimeSpan quitTimeout = TimeSpan.FromSeconds(10);

    /// <summary>
    /// Set when the main thread has ended the game because of an exception, and is about to show the error.
    /// </summary>
    static readonly ManualResetEventSlim mainThreadHasFailed = new();

    /// <summary>An unhandled exception from another thread, which the main thread rethrows.</summary>
    static Exception? backgroundException;

    /// <summary>
    /// Starts the game. There are three options for developers:
    /// <list type="bullet">
    /// <item><c>--screen NAME</c> opens a screen directly, such as popupInfo, with separate saved games.</item>
    /// <item><c>--picture FILE</c> saves the first complete frame, logs time and memory usage, and quits.</item>
    /// <item><c>--debug</c> turns on the debug tools, and must come before the other options. This also marks saved
    /// games, so that a server can count developers separately.</item>
    /// </list>
    /// </summary>
    static int Main(string[] args)
    {
        AppDomain.CurrentDomain.UnhandledException += (_, e) => OnUnhandledException((Exception)e.ExceptionObject);
        try
        {
            // Use no library except Engine in this method, so that it can report if another one is missing.
            RunGame(args);
            return 0;
        }
        // Log the exception in this filter, since filters run before the `finally` and `using` blocks in `RunGame`.
        // Those blocks may throw another exception, and they unlock the folder that contains the log.
        catch (Exception exception) when (FatalErrorException.LogAndConvert(exception) is { } fatalError)
        {
            mainThreadHasFailed.Set();
            fatalError.ShowMessageBoxIfNeeded();
            return FatalErrorException.ExitCode;
        }
    }

    /// <summary>
    /// Handles an exception on another thread. .NET ends the program when this method returns, so it waits until the
    /// main thread has saved the game.
    /// </summary>
    static void OnUnhandledException(Exception exception)
    {
        // The program can't end while a foreground thread is still running.
        Thread.CurrentThread.IsBackground = true;
        backgroundException = exception;
        Events.RequestQuit();

        // Normally, the main thread shows the error and ends the program.
        bool isMainThreadEndingProgram = mainThreadHasFailed.Wait(quitTimeout);
        if (isMainThreadEndingProgram) Thread.Sleep(Timeout.Infinite);

        // The main thread hangs, so show the error on this thread.
        FatalErrorException.LogAndConvert(exception).ShowMessageBoxIfNeeded();
        Environment.Exit(FatalErrorException.ExitCode);
    }

    static void RunGame(string[] args)
    {
        Dbg.IsDebug = args is ["--debug", ..];
        if (Dbg.IsDebug) args = args[1..];

        bool areArgumentsValid = args is [] or ["--screen" or "--picture", _];
        if (!areArgumentsValid)
        {
            Log.Error($"The game ignores these arguments: {string.Join(' ', args)}\n"
                + "Valid arguments are [--debug] [--screen NAME | --picture FILE], in this order.");
        }
        string? screen = args is ["--screen", var name] ? name : null;
        string? pictureFile = args is ["--picture", var file] ? file : null;

        if (screen is not null) Device.Folder = Path.Combine(Device.Folder, "tryout");
        using var folderLock = SaveFolder.Lock();
        if (folderLock is not null) Log.Errors = new(Path.Combine(Device.Folder, "errors.txt"), DescribeSystem());

        LoadSprites();
        try
        {
            Window.Open();
            Play(screen, pictureFile);
        }
        finally
        {
            Window.Close();
        }
    }

    /// <summary>Runs the game in the open window until the player quits.</summary>
    /// <param name="screen">The screen to open, or null for the title screen.</param>
    /// <param name="pictureFile">The file for a picture of the first frame, or null.</param>
    static void Play(string? screen, string? pictureFile)
    {
        Window.SetIcon(Sprites.Get("portrait_vell_determined"));
        using var events = new Events();
        DesktopPlatform.InitializeDevice(Events.RequestQuit);
        if (screen is not null) Device.CloudFolder = null;

        using var sound = new SoundDevice(Path.Combine(DesktopPlatform.BuildFolder, "sound"));
        Audio.Device = sound;
        Start.Begin(showIntro: screen is null && pictureFile is null);
        if (screen is not null) Tryout.ShowAfterDelay(screen);

        var textures = new TextureCache();
        Action? onCompleteFrame = pictureFile is null ? null : () => SaveScreenshotAndQuit(pictureFile, textures);
        try
        {
            new GameLoop(events, sound, textures).Run(onCompleteFrame);
            if (backgroundException is { } exception) ExceptionDispatchInfo.Throw(exception);
        }
        finally
        {
            // Save the game even after an exception, since the heroes' data is still intact.
            World.Quit();
            bool hasSavedEverything = Preferences.Flush();
            if (!hasSavedEverything)
            {
                throw new FatalErrorException($"Tormalyn couldn't save everything in {Device.Folder}. "
                    + "Check that the drive isn't full and that you may write to this folder.");
            }
        }
    }

    static string DescribeSystem() =>
        $"Tormalyn {GameDetails.CurrentVersion}, {RuntimeInformation.OSDescription}, "
        + RuntimeInformation.FrameworkDescription;

    static void LoadSprites()
    {
        string folder = Path.Combine(DesktopPlatform.BuildFolder, "art");
        try
        {
            Sprites.Load(Path.Combine(folder, "index.txt"));
            if (!Sprites.IsLoaded) throw new FormatException("The index is empty.");
            Resources.Add("Grips", File.ReadAllText(Path.Combine(folder, "grips.txt")));
        }
        catch (Exception exception) when (exception
            is IOException or UnauthorizedAccessException or FormatException or IndexOutOfRangeException)
        {
            throw new FatalErrorException(
                $"Tormalyn's images in {folder} are missing or damaged. Build or copy the game again.");
        }
        Names.Register();
    }

    static void SaveScreenshotAndQuit(string file, TextureCache textures)
    {
        LogStartStatistics(textures);
        if (!Window.SaveScreenshot(file))
        {
            throw new FatalErrorException($"The screenshot can't be saved as {file}. "
                + "Check that the folder exists and that you may write to it.");
        }
        Events.RequestQuit();
    }

    /// <summary>
    /// Logs the time since the start of the program, and the memory in use. The benchmarks read this line.
    /// </summary>
    static void LogStartStatistics(TextureCache textures)
    {
        using var process = Process.GetCurrentProcess();
        double seconds = (DateTime.Now - process.StartTime).TotalSeconds;
        double memoryMegabytes = process.WorkingSet64 / 1e6;
        double textureMegabytes = textures.TextureBytes / 1e6;
        string memory = FormattableString.Invariant(
            $"{memoryMegabytes:0} MB of memory, {textureMegabytes:0} MB of textures");
        Log.Info(FormattableString.Invariant($"First frame after {seconds:0.00} s, {memory}"));
    }
}
