using SDL;
using Silk.NET.OpenGL;
using static SDL.SDL3;

namespace Tormalyn.Desktop;

/// <summary>
/// The game's window. The game keeps its aspect ratio of 3:4, with black bars on two sides if the window has a
/// different shape.
/// </summary>
static unsafe class Window
{
    const int gameWidth = 768;
    const int gameHeight = 1024;

    /// <summary>
    /// When the window opens, it takes up at most this fraction of the screen's height. The rest is for the title bar,
    /// and on Wayland also for the panel.
    /// </summary>
    const float maxHeightFraction = 0.9f;

    static SDL_Window* window;

    /// <summary>The functions of OpenGL. Don't use them before <see cref="Open"/>.</summary>
    public static GL OpenGL { get; private set; } = null!;

    /// <summary>The window's size in the same units as mouse positions.</summary>
    public static (int Width, int Height) Size
    {
        get
        {
            int width, height;
            SDL_GetWindowSize(window, &width, &height);
            return (width, height);
        }
    }

    /// <summary>The window's size in pixels. On high-density screens, this is larger than <see cref="Size"/>.</summary>
    public static (int Width, int Height) SizeInPixels
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(window, &width, &height);
            return (width, height);
        }
    }

    /// <summary>The screen's refresh rate in Hz, or 0 if unknown.</summary>
    public static float RefreshRate
    {
        get
        {
            var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(window));
            return mode == null ? 0 : mode->refresh_rate;
        }
    }

    public static void Open()
    {
        SetHints();

        // By default, any X error ends the program. For example, SDL asks for the position of the window's frame just
        // after the window manager has removed it. SDL itself reports errors that keep the window from opening.
        NativeErrors.Ignore("libX11.so.6", "XSetErrorHandler");

        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO) || SDL_GetCurrentVideoDriver() is "offscreen" or "dummy")
        {
            throw new FatalErrorException("Tormalyn can't open its window, because there is no screen. "
                + "Start the game on a desktop, or on a virtual screen with \"xvfb-run ./play\".");
        }

        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        const int contextFlags = (int)SDL_GLContextFlag.SDL_GL_CONTEXT_FORWARD_COMPATIBLE_FLAG;
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_FLAGS, contextFlags);

        var (width, height) = GetInitialSize(SDL_GetPrimaryDisplay());
        const SDL_WindowFlags flags = SDL_WindowFlags.SDL_WINDOW_OPENGL
            | SDL_WindowFlags.SDL_WINDOW_RESIZABLE
            | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        window = SDL_CreateWindow("Tormalyn", width, height, flags);
        bool hasContext = window != null && SDL_GL_CreateContext(window) != null;
        OpenGL = GL.GetApi(name => SDL_GL_GetProcAddress(name));
        if (!hasContext || !IsOpenGLSupported())
        {
            string? reason = hasContext ? "The version of OpenGL is too old." : SDL_GetError();
            throw new FatalErrorException($"Tormalyn can't open its window: {reason}\n"
                + "Install or update the driver of your graphics card. The game needs OpenGL 3.3 or newer.");
        }

        SDL_SetWindowMinimumSize(window, gameWidth / 4, gameHeight / 4);
        SDL_GL_SetSwapInterval(1);
    }

    /// <summary>Sets the window's initial size again, for the screen on which it is now.</summary>
    public static void ResetSize()
    {
        var (width, height) = GetInitialSize(SDL_GetDisplayForWindow(window));
        SDL_SetWindowSize(window, width, height);
    }

    public static void Close()
    {
        if (window == null) return;

        // Finish the last frame first, since software renderers hang if they are closed while drawing.
        PresentFrame();

        // Don't call SDL_Quit, which would also wait for a sound server that hangs.
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    /// <summary>Shows the frame that has been drawn.</summary>
    public static void PresentFrame() => SDL_GL_SwapWindow(window);

    /// <summary>
    /// Saves the frame that has been drawn, but not yet shown, as a PNG file. Returns false if the file can't be
    /// written.
    /// </summary>
    public static bool SaveScreenshot(string file)
    {
        var frame = ReadFrame();
        bool isSaved = SDL_SavePNG(frame, file);
        SDL_DestroySurface(frame);
        return isSaved;
    }

    /// <summary>
    /// Returns the frame that has been drawn, but not yet shown, as packed colors: row by row from the top.
    /// </summary>
    public static (int Width, uint[] Colors) ReadPixels()
    {
        var frame = ReadFrame();
        int width = frame->w;
        uint[] colors = new Span<uint>((void*)frame->pixels, width * frame->h).ToArray();
        SDL_DestroySurface(frame);
        return (width, colors);
    }

    /// <summary>Uses a sprite as the window's icon, centered in a square.</summary>
    public static void SetIcon(Sprite sprite)
    {
        const int iconSize = 128;
        var page = TextureCache.ReadPageImage(sprite.Page);
        if (page == null) return;

        var source = new SDL_Rect
        {
            x = (int)sprite.PositionOnPage.X,
            y = (int)sprite.PositionOnPage.Y,
            w = (int)sprite.SizeOnPage.X,
            h = (int)sprite.SizeOnPage.Y,
        };
        int longerSide = Math.Max(source.w, source.h);
        var target = new SDL_Rect { x = (longerSide - source.w) / 2, y = (longerSide - source.h) / 2 };
        var square = SDL_CreateSurface(longerSide, longerSide, SDL_PIXELFORMAT_RGBA32);
        SDL_SetSurfaceBlendMode(page, SDL_BlendMode.SDL_BLENDMODE_NONE);
        SDL_BlitSurface(page, &source, square, &target);

        // SDL skips pixels if it reduces an image to less than half its size, so this takes two steps.
        const SDL_ScaleMode mode = SDL_ScaleMode.SDL_SCALEMODE_LINEAR;
        var largeIcon = SDL_ScaleSurface(square, iconSize * 2, iconSize * 2, mode);
        var icon = SDL_ScaleSurface(largeIcon, iconSize, iconSize, mode);
        SDL_SetWindowIcon(window, icon);

        SDL_DestroySurface(page);
        SDL_DestroySurface(square);
        SDL_DestroySurface(largeIcon);
        SDL_DestroySurface(icon);
    }

    /// <summary>
    /// Returns the area that the game fills in a window of this size: as large as possible, and centered.
    /// </summary>
    public static (int Left, int Top, int Width, int Height) GetGameArea((int Width, int Height) windowSize)
    {
        int width = Math.Min(windowSize.Width, windowSize.Height * gameWidth / gameHeight);
        int height = Math.Min(windowSize.Height, windowSize.Width * gameHeight / gameWidth);
        return ((windowSize.Width - width) / 2, (windowSize.Height - height) / 2, width, height);
    }

    /// <summary>Copies the frame that has been drawn, but not yet shown, to a new image.</summary>
    static SDL_Surface* ReadFrame()
    {
        var (width, height) = SizeInPixels;
        var frame = SDL_CreateSurface(width, height, SDL_PIXELFORMAT_RGBA32);
        void* pixels = (void*)frame->pixels;
        OpenGL.ReadPixels(0, 0, (uint)width, (uint)height, PixelFormat.Rgba, PixelType.UnsignedByte, pixels);

        // OpenGL starts with the lowest row.
        SDL_FlipSurface(frame, SDL_FlipMode.SDL_FLIP_VERTICAL);
        return frame;
    }

    static void SetHints()
    {
        SDL_SetAppMetadata("Tormalyn", null, "tormalyn");

        // Keep the screen saver and the desktop's effects on, which SDL turns off by default.
        SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1");
        SDL_SetHint(SDL_HINT_VIDEO_X11_NET_WM_BYPASS_COMPOSITOR, "0");

        // SDL ignores most, but not all, of the clicks that bring the window to the front. Receive all of them, so that
        // `InputEvents` can ignore them reliably.
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");

        // With XInput 2, quick clicks arrive twice if the window manager intercepts clicks and passes them on.
        SDL_SetHint("SDL_VIDEO_X11_XINPUT2", "0");

        // SDL tries Wayland first, and prints errors on the terminal if Wayland is not running.
        if (OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is null)
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "x11");
    }

    /// <summary>
    /// Returns false if OpenGL is older than version 3. Without a graphics driver, Windows provides version 1.1, even
    /// though the game asks for a newer one.
    /// </summary>
    static bool IsOpenGLSupported()
    {
        // Versions before 3 don't know this value, and leave the variable unchanged.
        int majorVersion = 0;
        OpenGL.GetInteger(GetPName.MajorVersion, &majorVersion);
        return majorVersion >= 3;
    }

    /// <summary>
    /// Returns the size of the window when it opens. Some systems measure windows in pixels, so the size is multiplied
    /// by the scale of the screen.
    /// </summary>
    static (int Width, int Height) GetInitialSize(SDL_DisplayID screen)
    {
        float scale = MathF.Max(1, SDL_GetDisplayContentScale(screen));
        int width = (int)(gameWidth * scale);
        int height = (int)(gameHeight * scale);

        SDL_Rect usableArea;
        if (!SDL_GetDisplayUsableBounds(screen, &usableArea)) return (width, height);

        var largestArea = GetGameArea((usableArea.w, (int)(usableArea.h * maxHeightFraction)));
        return (Math.Min(width, largestArea.Width), Math.Min(height, largestArea.Height));
    }
}
