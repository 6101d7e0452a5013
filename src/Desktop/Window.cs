using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;
using SDL;
using static SDL.SDL3;
using Image = Raylib_cs.Image;

namespace Tormalyn.Desktop;

/// The window, and where in it the picture lies: always 3:4, with bars beside it or above.
/// SDL owns it and raylib only draws into it, since raylib's own window forgets a click that is over within one frame.
static unsafe class Window
{
    const int Width = 768, Height = 1024;

    /// The most of a small screen's height that it takes, which leaves room for its title.
    const float Share = 0.9f;

    static SDL_Window* window;

    /// In the measure of the pointer.
    public static (int Width, int Height) Size
    {
        get
        {
            int width, height;
            SDL_GetWindowSize(window, &width, &height);
            return (width, height);
        }
    }

    /// On a dense screen there may be several to one point of `Size`.
    public static (int Width, int Height) Pixels
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(window, &width, &height);
            return (width, height);
        }
    }

    /// Pictures a second, or 0 where the screen doesn't tell.
    public static float RefreshRate =>
        SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(window)) is var mode && mode != null ? mode->refresh_rate : 0;

    public static void Open()
    {
        RaylibLog.Listen();
        SetManners();
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO) || SDL_GetCurrentVideoDriver() is "offscreen" or "dummy")
            throw new Excuse("Tormalyn needs a screen: start it on a desktop, or give it a virtual one with \"xvfb-run ./play\".");

        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_FLAGS, (int)SDL_GLContextFlag.SDL_GL_CONTEXT_FORWARD_COMPATIBLE_FLAG);
        int height = FirstHeight();
        window = SDL_CreateWindow("Tormalyn", height * Width / Height, height,
            SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);
        if (window == null || SDL_GL_CreateContext(window) == null)
            throw new Excuse($"Tormalyn needs a graphics driver with OpenGL 3.3 ({SDL_GetError()}).");
        SDL_SetWindowMinimumSize(window, Width / 4, Height / 4);
        SDL_GL_SetSwapInterval(1);
        Rlgl.LoadExtensions((delegate* unmanaged[Cdecl]<byte*, nint>)&FindInDriver);
        Rlgl.GlInit(Pixels.Width, Pixels.Height);
    }

    public static void Close()
    {
        if (window == null) return;
        // A driver without a graphics card hangs when it has to go while it still draws.
        Show();
        SDL_Quit();
    }

    /// Puts what was drawn on the screen.
    public static void Show() => SDL_GL_SwapWindow(window);

    /// Saves what was drawn and is not shown yet, and returns whether it could.
    public static bool Photograph(string file)
    {
        var (width, height) = Pixels;
        var picture = new Image { Data = Rlgl.ReadScreenPixels(width, height), Width = width, Height = height, Mipmaps =
            1, Format = PixelFormat.UncompressedR8G8B8A8 };
        bool isSaved = RaylibFile.Write(file, picture);
        Raylib.UnloadImage(picture);
        return isSaved;
    }

    /// The same as packed colours, row by row from the top.
    public static (int Width, uint[] Colors) Colors()
    {
        var (width, height) = Pixels;
        byte* read = Rlgl.ReadScreenPixels(width, height);
        uint[] colors = new Span<uint>(read, width * height).ToArray();
        Raylib.MemFree(read);
        return (width, colors);
    }

    /// Takes the square around a sprite for its icon.
    public static void Wear(Sprite sprite)
    {
        const int side = 128;
        if (PageShelf.Read(sprite.Page) is not { } icon) return;
        int longer = (int)MathF.Max(sprite.Pixels.X, sprite.Pixels.Y);
        Raylib.ImageCrop(ref icon, new Rectangle(sprite.At, sprite.Pixels));
        Raylib.ImageResizeCanvas(ref icon, longer, longer, (longer - icon.Width) / 2, (longer - icon.Height) / 2, Raylib_cs.Color.Blank);
        Raylib.ImageResize(ref icon, side, side);
        var surface = SDL_CreateSurfaceFrom(side, side, SDL_PIXELFORMAT_RGBA32, (nint)icon.Data, pitch: side * 4);
        SDL_SetWindowIcon(window, surface);
        SDL_DestroySurface(surface);
        Raylib.UnloadImage(icon);
    }

    /// Left, top, width and height of the picture in a space of the window's shape.
    public static (int Left, int Top, int Width, int Height) Picture((int Width, int Height) space)
    {
        int across = Math.Min(space.Width, space.Height * Width / Height), down = Math.Min(space.Height, space.Width * Height / Width);
        return ((space.Width - across) / 2, (space.Height - down) / 2, across, down);
    }

    static void SetManners()
    {
        SDL_SetAppMetadata("Tormalyn", null, "tormalyn");
        // One window among others, which keeps neither the screen awake nor the desktop from its effects.
        SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1");
        // SDL would forget most clicks that bring the window to the front, but not all: `Controls` does it.
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");
        SDL_SetHint(SDL_HINT_VIDEO_X11_NET_WM_BYPASS_COMPOSITOR, "0");
        // With it, a quick click comes twice under a window manager that looks at clicks before it hands them on.
        SDL_SetHint("SDL_VIDEO_X11_XINPUT2", "0");
        // Asked where it is not, Wayland complains on the terminal.
        if (OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is null)
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "x11");
    }

    /// Some systems count windows in pixels and leave it to us to be as large on a dense screen as on any other.
    static int FirstHeight()
    {
        var screen = SDL_GetPrimaryDisplay();
        float height = Height * MathF.Max(1, SDL_GetDisplayContentScale(screen));
        SDL_Rect room;
        return (int)(SDL_GetDisplayUsableBounds(screen, &room) && room.h < height ? room.h * Share : height);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static nint FindInDriver(byte* function) => SDL_GL_GetProcAddress(function);
}
