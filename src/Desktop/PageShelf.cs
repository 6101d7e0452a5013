using System.Collections.Concurrent;
using System.Diagnostics;
using Raylib_cs;
using static SDL.SDL3;
using Image = Raylib_cs.Image;
using Paint = Raylib_cs.Color;

namespace Tormalyn.Desktop;

/// A page on the graphics card.
sealed record Texture(uint Id, int Width, int Height);

/// Brings the pages that the game asks for onto the graphics card, and takes off the longest unused when it gets tight.
sealed unsafe class PageShelf
{
    /// One page takes up to 17 million bytes, so there is always room for the next below 250.
    const int Room = 220_000_000;

    /// A page that was asked for within these frames is in use.
    const int Fresh = 60;

    /// What new pages may take of a frame, in milliseconds. One is handed over in 1 to 8.
    const double Spare = 4;

    /// Threads that decode. Each keeps some memory for itself, so they are few.
    const int Decoders = 3;

    /// What may be missing of a picture, as a share of the screen. A button that comes a moment late is hardly seen; land is.
    const float Hole = 0.25f;

    /// The last picture never stays longer than this for the sake of the next, in milliseconds.
    const double Patience = 300;

    readonly HashSet<Page> coming = [];
    readonly List<Page> ordered = [];
    readonly ConcurrentQueue<(Page Page, Image? Image)> decoded = [];

    long? waitingSince;

    /// What all pages on the card take up.
    public int Bytes { get; private set; }

    /// All that was asked for is there.
    public bool AreComplete => coming.Count == 0;

    public PageShelf()
    {
        Sprites.White.Page.Texture = Load(Raylib.GenImageColor(1, 1, Paint.White));
        for (int i = 0; i < Decoders; i++) new Thread(DecodeOrdered) { IsBackground = true, Name = "Pages" }.Start();
    }

    /// A page as its file has it, four bytes to a pixel. One that can't be read is told of, and the game goes on without it.
    public static Image? Read(Page page)
    {
        string file = Path.Combine(Desk.Built, "art", page.Name + ".png");
        var image = RaylibFile.Read<Image>(file, &Raylib.LoadImageFromMemory);
        if (!Raylib.IsImageValid(image))
        {
            MainLoop.Post(() => Log.Once($"The picture {file} is missing or damaged."));
            return null;
        }
        Raylib.ImageFormat(ref image, PixelFormat.UncompressedR8G8B8A8);
        return image;
    }

    /// Brings everything that was asked for, for a picture that must not come in pieces.
    public void Complete()
    {
        for (Arrange(); !AreComplete; Arrange()) Thread.Sleep(1);
    }

    /// Once for each frame that is drawn. Decoding happens elsewhere, and only so many pages are handed over that nobody notices.
    public void Arrange()
    {
        lock (ordered)
        {
            foreach (var page in Sprites.Pages)
                if (page.Texture is null && IsFresh(page) && coming.Add(page))
                {
                    if (page.IsMissing) decoded.Enqueue((page, null));
                    else ordered.Add(page);
                }
            if (ordered.Count > 0) Monitor.PulseAll(ordered);
        }

        long begin = Stopwatch.GetTimestamp();
        while (Stopwatch.GetElapsedTime(begin).TotalMilliseconds < Spare && decoded.TryDequeue(out var next))
        {
            coming.Remove(next.Page);
            next.Page.Texture = Load(next.Image ?? Tile(next.Page.Name));
            while (Bytes > Room && LongestUnused() is { } old) Drop(old);
        }
    }

    /// Whether the last picture had better stay on the screen, since this one would have a hole.
    public bool IsWorthWaitingFor(DrawList list)
    {
        waitingSince = MissingOf(list) > Hole ? waitingSince ?? Stopwatch.GetTimestamp() : null;
        return waitingSince is { } since && Stopwatch.GetElapsedTime(since).TotalMilliseconds < Patience;
    }

    float MissingOf(DrawList list)
    {
        float missing = 0;
        foreach (var (page, first, count) in list.Batches)
            if (coming.Contains(page))
                for (int corner = first; corner < first + count; corner += 4)
                    missing += ShareOfScreen(list.Corners[corner], list.Corners[corner + 2]);
        return missing;
    }

    static float ShareOfScreen(in Vertex corner, in Vertex opposite)
    {
        var screen = new Vector2(Camera.ScreenWidth, Camera.ScreenHeight);
        var size = Vector2.Clamp(new(opposite.X, opposite.Y), Vector2.Zero, screen)
            - Vector2.Clamp(new(corner.X, corner.Y), Vector2.Zero, screen);
        return MathF.Abs(size.X * size.Y) / (screen.X * screen.Y);
    }

    void DecodeOrdered()
    {
        while (true)
        {
            var page = NextOrdered();
            decoded.Enqueue((page, Decode(page)));
        }
    }

    /// What is being drawn is asked for in every frame, so it comes before what is only wanted for later.
    Page NextOrdered()
    {
        lock (ordered)
        {
            while (ordered.Count == 0) Monitor.Wait(ordered);
            var next = ordered.MaxBy(page => page.Asked)!;
            ordered.Remove(next);
            return next;
        }
    }

    static bool IsFresh(Page page) => page.Asked >= 0 && page.Asked > Time.FrameCount - Fresh;

    static Page? LongestUnused()
    {
        Page? oldest = null;
        foreach (var page in Sprites.Pages)
            if (page.Texture is not null && !IsFresh(page) && (oldest is null || page.Asked < oldest.Asked)) oldest = page;
        return oldest;
    }

    void Drop(Page page)
    {
        var texture = (Texture)page.Texture!;
        Rlgl.UnloadTexture(texture.Id);
        Bytes -= texture.Width * texture.Height * 4;
        page.Texture = null;
    }

    Texture Load(Image image)
    {
        uint id = Rlgl.LoadTexture(image.Data, image.Width, image.Height, PixelFormat.UncompressedR8G8B8A8, 1);
        var texture = new Texture2D { Id = id, Width = image.Width, Height = image.Height, Mipmaps =
            1, Format = PixelFormat.UncompressedR8G8B8A8 };
        Raylib.SetTextureFilter(texture, TextureFilter.Bilinear);
        Raylib.SetTextureWrap(texture, TextureWrap.Clamp);
        Raylib.UnloadImage(image);
        Bytes += image.Width * image.Height * 4;
        return new Texture(id, image.Width, image.Height);
    }

    static Image? Decode(Page page)
    {
        if ((page.Made is var (width, colors) ? Copy(width, colors) : Read(page)) is not { } image) return null;
        Premultiply(new Span<uint>(image.Data, image.Width * image.Height));
        return image;
    }

    static Image Copy(int width, uint[] colors)
    {
        var image = Raylib.GenImageColor(width, colors.Length / width, Paint.Blank);
        colors.CopyTo(new Span<uint>(image.Data, colors.Length));
        return image;
    }

    /// Colour times alpha. Otherwise what is see-through would shine into the rims.
    static void Premultiply(Span<uint> pixels)
    {
        foreach (ref uint pixel in pixels)
        {
            uint alpha = pixel >> 24;
            if (alpha == 255) continue;
            // Red and blue go together, with green between them.
            uint redBlue = (pixel & 0xff00ff) * alpha + 0x800080, green = (pixel >> 8 & 0xff) * alpha + 0x80;
            redBlue = (redBlue + (redBlue >> 8 & 0xff00ff)) >> 8 & 0xff00ff;
            green = (green + (green >> 8)) >> 8 & 0xff;
            pixel = alpha << 24 | green << 8 | redBlue;
        }
    }

    /// Says which picture is missing, in SDL's letters: raylib has none without a window of its own.
    static Image Tile(string name)
    {
        const int size = 96, letters = 7;
        const float scale = 1.5f, rim = 4, line = 10;
        var tile = Raylib.GenImageColor(size, size, new Paint(150, 30, 90, 255));
        var surface = SDL_CreateSurfaceFrom(size, size, SDL_PIXELFORMAT_RGBA32, (nint)tile.Data, pitch: size * 4);
        var pen = SDL_CreateSoftwareRenderer(surface);
        SDL_SetRenderScale(pen, scale, scale);
        SDL_SetRenderDrawColor(pen, 255, 255, 255, 255);
        foreach (var (row, text) in name.Chunk(letters).Index()) SDL_RenderDebugText(pen, rim, rim + row * line, new string(text));
        SDL_FlushRenderer(pen);
        SDL_DestroyRenderer(pen);
        SDL_DestroySurface(surface);
        return tile;
    }
}
