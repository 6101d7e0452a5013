using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Tormalyn.Desktop;

/// The window, and where in it the picture lies: always 3:4, with bars beside it or above.
static unsafe class Window
{
    const int Width = 768, Height = 1024;

    /// Whether the sound goes nowhere, which the library tells only in passing.
    public static bool IsMute { get; private set; }

    /// Ends the program when there is no screen.
    public static void Open()
    {
        Raylib.SetTraceLogCallback(&Note);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow);
        Raylib.InitWindow(Width, Height, "Tormalyn");
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(Width / 4, Height / 4);

        int screen = Raylib.GetCurrentMonitor(), tall = Raylib.GetMonitorHeight(screen);
        if (tall is > 0 and < Height) Raylib.SetWindowSize(tall * 9 / 10 * Width / Height, tall * 9 / 10);
        // A little faster than the screen, which sets the pace itself where it can.
        Raylib.SetTargetFPS(Math.Max(60, Raylib.GetMonitorRefreshRate(screen)) * 11 / 10);
    }

    /// Left, top, width and height of the picture in a space of the window's shape.
    public static (int Left, int Top, int Width, int Height) Picture(int width, int height)
    {
        int across = Math.Min(width, height * 3 / 4), down = Math.Min(height, width * 4 / 3);
        return ((width - across) / 2, (height - down) / 2, across, down);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Note(int level, sbyte* text, sbyte* values)
    {
        string line = Logging.GetLogMessage((nint)text, (nint)values);
        if (line.StartsWith("GLFW: Failed to initialize"))
        {
            // The library would go on without a window, and fall.
            Console.Error.WriteLine("Tormalyn needs a screen: start it on a desktop, or give it a virtual one with \"xvfb-run ./play\".");
            Environment.Exit(1);
        }
        if (line.Contains("Backend") && line.EndsWith("Null")) IsMute = true;
        if (level >= (int)TraceLogLevel.Error) Log.Error(line);
    }
}
