using System.Collections.Concurrent;
using System.Diagnostics;
using SDL;
using static SDL.SDL3;

namespace Tormalyn.Desktop;

/// <summary>
/// Loads textures when the game needs them, and unloads the least recently used ones to save memory. Each texture is a
/// <see cref="Page"/> of sprites.
/// </summary>
sealed unsafe class TextureCache
{
    /// <summary>
    /// If the textures take up more memory than this, unused ones are unloaded. A page takes up to 17 MB, so the total
    /// stays below 250 MB.
    /// </summary>
    const int maxTextureBytes = 220_000_000;

    /// <summary>Pages that were needed within this number of frames count as used, and stay loaded.</summary>
    const int maxFramesSinceNeeded = 60;

    /// <summary>Time limit for uploading textures in each frame. A single upload takes 1 to 8 ms.</summary>
    const double maxUploadMilliseconds = 4;

    /// <summary>
    /// Number of threads that decode images. Each thread needs additional memory, so there are only a few.
    /// </summary>
    const int decoderThreadCount = 3;

    /// <summary>
    /// Fraction of the screen that may be missing from a frame because its textures are still loading. Players hardly
    /// notice if a button appears late, but they notice a missing background.
    /// </summary>
    const float maxMissingFraction = 0.25f;

    /// <summary>The maximum time by which a frame is delayed because of missing textures.</summary>
    const double maxFrameDelayMilliseconds = 300;

    /// <summary>Pages that the game needs and that don't have a texture yet.</summary>
    readonly HashSet<Page> pendingPages = [];

    /// <summary>Pages to be decoded. Several threads use this list, so lock it before you access it.</summary>
    readonly List<Page> decodeQueue = [];

    /// <summary>
    /// Pages to be uploaded, with the addresses of their decoded images. The address is 0 if the file is missing or
    /// damaged.
    /// </summary>
    readonly ConcurrentQueue<(Page Page, nint Image)> uploadQueue = [];

    long? delayStart;

    /// <summary>Memory used by all textures.</summary>
    public int TextureBytes { get; private set; }

    /// <summary>True if all pages that the game needs have a texture.</summary>
    public bool HasLoadedNeededPages => pendingPages.Count == 0;

    public TextureCache()
    {
        Sprites.White.Page.Texture = Upload(CreateImage(width: 1, [uint.MaxValue]));
        for (int i = 0; i < decoderThreadCount; i++)
        {
            new Thread(RunDecoderThread) { IsBackground = true, Name = "Pages" }.Start();
        }
    }

    /// <summary>
    /// Reads the image of a page from its file, with four bytes per pixel. Returns null and logs an error if the file
    /// is missing or damaged.
    /// </summary>
    public static SDL_Surface* ReadPageImage(Page page)
    {
        string file = Path.Combine(DesktopPlatform.BuildFolder, "art", page.Name + ".png");
        var storedImage = SDL_LoadPNG(file);
        if (storedImage == null)
        {
            MainLoop.Post(() =>
                Log.ErrorOnce($"The image {file} is missing or damaged. Build or copy the game again."));
            return null;
        }

        // Most files contain a palette.
        var image = SDL_ConvertSurface(storedImage, SDL_PIXELFORMAT_RGBA32);
        SDL_DestroySurface(storedImage);
        return image;
    }

    /// <summary>Waits until all needed pages are loaded, so that nothing is missing from the next frame.</summary>
    public void LoadNeededPages()
    {
        Update();
        while (!HasLoadedNeededPages)
        {
            Thread.Sleep(1);
            Update();
        }
    }

    /// <summary>
    /// Starts loading pages that the game needs, and uploads decoded ones within the time limit. Call this once per
    /// frame.
    /// </summary>
    public void Update()
    {
        QueueNeededPages();

        long start = Stopwatch.GetTimestamp();
        while (Stopwatch.GetElapsedTime(start).TotalMilliseconds < maxUploadMilliseconds)
        {
            if (!uploadQueue.TryDequeue(out var next)) break;

            pendingPages.Remove(next.Page);
            bool hasImage = next.Image != 0;
            next.Page.Texture = Upload(hasImage ? (SDL_Surface*)next.Image : CreatePlaceholder(next.Page.Name));
            UnloadUnusedPages();
        }
    }

    /// <summary>
    /// Returns true if so much is missing from a frame that the previous one should stay on the screen a little longer.
    /// </summary>
    public bool ShouldDelayFrame(DrawList list)
    {
        bool isTooMuchMissing = GetMissingFraction(list) > maxMissingFraction;
        if (!isTooMuchMissing)
        {
            delayStart = null;
            return false;
        }
        delayStart ??= Stopwatch.GetTimestamp();
        return Stopwatch.GetElapsedTime(delayStart.Value).TotalMilliseconds < maxFrameDelayMilliseconds;
    }

    void QueueNeededPages()
    {
        lock (decodeQueue)
        {
            foreach (var page in Sprites.Pages)
            {
                bool isNeeded = page.Texture is null && WasNeededRecently(page);
                if (!isNeeded || pendingPages.Contains(page)) continue;

                pendingPages.Add(page);
                if (page.IsMissing) uploadQueue.Enqueue((page, 0));
                else decodeQueue.Add(page);
            }
            if (decodeQueue.Count > 0) Monitor.PulseAll(decodeQueue);
        }
    }

    /// <summary>Returns the fraction of the screen that is missing because its textures are still loading.</summary>
    float GetMissingFraction(DrawList list)
    {
        float missingFraction = 0;
        foreach (var (page, first, count) in list.Batches)
        {
            if (!pendingPages.Contains(page)) continue;
            for (int i = first; i < first + count; i += 4)
            {
                missingFraction += GetScreenFraction(list.Corners[i], list.Corners[i + 2]);
            }
        }
        return missingFraction;
    }

    /// <summary>Returns the fraction of the screen that a rectangle covers, given two opposite corners.</summary>
    static float GetScreenFraction(in Vertex corner, in Vertex oppositeCorner)
    {
        var screen = new Vector2(Camera.ScreenWidth, Camera.ScreenHeight);
        var start = Vector2.Clamp(new(corner.X, corner.Y), Vector2.Zero, screen);
        var end = Vector2.Clamp(new(oppositeCorner.X, oppositeCorner.Y), Vector2.Zero, screen);
        var size = end - start;
        return MathF.Abs(size.X * size.Y) / (screen.X * screen.Y);
    }

    static bool WasNeededRecently(Page page) =>
        page.LastNeededFrame >= 0 && page.LastNeededFrame > Time.FrameCount - maxFramesSinceNeeded;

    void UnloadUnusedPages()
    {
        while (TextureBytes > maxTextureBytes)
        {
            var page = FindLeastRecentlyUsed();
            if (page is null) return;
            Unload(page);
        }
    }

    static Page? FindLeastRecentlyUsed()
    {
        Page? oldest = null;
        foreach (var page in Sprites.Pages)
        {
            bool canUnload = page.Texture is not null && !WasNeededRecently(page);
            if (canUnload && (oldest is null || page.LastNeededFrame < oldest.LastNeededFrame)) oldest = page;
        }
        return oldest;
    }

    void Unload(Page page)
    {
        var texture = (Texture)page.Texture!;
        texture.Delete();
        TextureBytes -= texture.Width * texture.Height * 4;
        page.Texture = null;
    }

    /// <summary>Creates a texture from an image, and frees the image.</summary>
    Texture Upload(SDL_Surface* image)
    {
        var texture = new Texture(image->w, image->h, (void*)image->pixels);
        SDL_DestroySurface(image);
        TextureBytes += texture.Width * texture.Height * 4;
        return texture;
    }

    void RunDecoderThread()
    {
        while (true)
        {
            var page = DequeuePageToDecode();
            uploadQueue.Enqueue((page, (nint)DecodePage(page)));
        }
    }

    /// <summary>
    /// Waits until there are pages to decode, and returns the most recently needed one. Pages on the screen are needed
    /// in every frame, so they come before preloaded ones.
    /// </summary>
    Page DequeuePageToDecode()
    {
        lock (decodeQueue)
        {
            while (decodeQueue.Count == 0) Monitor.Wait(decodeQueue);
            var next = decodeQueue.MaxBy(page => page.LastNeededFrame)!;
            decodeQueue.Remove(next);
            return next;
        }
    }

    static SDL_Surface* DecodePage(Page page)
    {
        var image = page.GeneratedImage is { } generatedImage
            ? CreateImage(generatedImage.Width, generatedImage.Colors)
            : ReadPageImage(page);
        if (image != null) PremultiplyAlpha(new Span<uint>((void*)image->pixels, image->w * image->h));
        return image;
    }

    static SDL_Surface* CreateImage(int width, uint[] colors)
    {
        var image = SDL_CreateSurface(width, colors.Length / width, SDL_PIXELFORMAT_RGBA32);
        colors.CopyTo(new Span<uint>((void*)image->pixels, colors.Length));
        return image;
    }

    /// <summary>
    /// Multiplies each color by its alpha. Otherwise, the hidden colors of transparent pixels would show at the edges
    /// of sprites.
    /// </summary>
    static void PremultiplyAlpha(Span<uint> pixels)
    {
        foreach (ref uint pixel in pixels)
        {
            uint alpha = pixel >> 24;
            if (alpha == 255) continue;

            // Red and blue are 16 bits apart, so one multiplication handles both.
            uint redBlue = (pixel & 0xff00ff) * alpha + 0x800080;
            redBlue = (redBlue + (redBlue >> 8 & 0xff00ff)) >> 8 & 0xff00ff;
            uint green = (pixel >> 8 & 0xff) * alpha + 0x80;
            green = (green + (green >> 8)) >> 8 & 0xff;
            pixel = alpha << 24 | green << 8 | redBlue;
        }
    }

    /// <summary>Creates an image that shows the name of a missing sprite.</summary>
    static SDL_Surface* CreatePlaceholder(string name)
    {
        const int tileSize = 96;
        const int lettersPerLine = 7;
        const float scale = 1.5f;
        const float margin = 4;
        const float lineHeight = 10;

        var tile = SDL_CreateSurface(tileSize, tileSize, SDL_PIXELFORMAT_RGBA32);
        var renderer = SDL_CreateSoftwareRenderer(tile);
        SDL_SetRenderDrawColor(renderer, 150, 30, 90, 255);
        SDL_RenderClear(renderer);
        SDL_SetRenderScale(renderer, scale, scale);
        SDL_SetRenderDrawColor(renderer, 255, 255, 255, 255);
        foreach (var (line, letters) in name.Chunk(lettersPerLine).Index())
        {
            SDL_RenderDebugText(renderer, margin, margin + line * lineHeight, new string(letters));
        }
        SDL_FlushRenderer(renderer);
        SDL_DestroyRenderer(renderer);
        return tile;
    }
}
