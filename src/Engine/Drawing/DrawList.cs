using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// One corner as the graphics card reads it. Places count in pixels of the screen from its top left, <see cref="U"/>
/// and <see cref="V"/> in pixels of the page.
/// </summary>
[StructLayout(LayoutKind.Sequential)]
public struct Vertex
{
    public float X, Y, U, V;
    public uint Color, EffectColor;
    public float Effect;                    // the effect's number, and its amount behind the point
}

/// <summary>A stretch of corners, four for each picture, that lie on one page.</summary>
public record struct Batch(Page Page, int FirstVertex, int VertexCount)
{
    /// <summary>Drawn on the sheet, which begins empty and is laid over the rest by the batch that follows.</summary>
    public bool IsOffscreen;
}

/// <summary>
/// All that a frame shows, from back to front. It is made anew for each drawn frame and keeps its memory.
/// </summary>
public sealed class DrawList
{
    // A picture is outlined by its silhouette, moved a little to each side: its neighbors on the page lie too close for more.
    const float Slant = 0.7071f;
    static readonly Vector2[] Around =
        [new(1, 0), new(Slant, Slant), new(0, 1), new(-Slant, Slant), new(-1, 0), new(-Slant, -Slant), new(0, -1), new(Slant, -Slant)];

    ulong[] keys = [];
    Renderer[] order = [];
    Vertex[] corners = new Vertex[16384];
    readonly List<Batch> batches = [];
    int count;

    Vector2 origin;
    float zoom;
    Vector4 view, port, clip;               // left, top, right, bottom on the screen

    Layer? fading;                          // it is being drawn on the sheet, to be laid down half gone
    int sheetStart;

    /// <summary>What is on the sheet now.</summary>
    public static readonly Page OffscreenPage = new("sheet");

    public ReadOnlySpan<Vertex> Corners => corners.AsSpan(0, count);
    public ReadOnlySpan<Batch> Batches => CollectionsMarshal.AsSpan(batches);

    public void Collect()
    {
        count = 0;
        batches.Clear();
        int seen = Sort();
        for (int i = 0; i < seen; i++)
        {
            var renderer = order[i];
            if (renderer.Camera is not { } camera) continue;
            var layer = camera == Camera.Main ? null : renderer.ParentLayer?.FadingRoot;
            if (layer != fading)
            {
                LayDownSheet();
                (fading, sheetStart) = (layer, count);
            }
            if (layer is { OwnOpacity: < 0.002f }) continue;
            Aim(camera);
            int before = count;
            try { renderer.Draw(this); }
            catch (Exception fault) { Log.Failure(renderer, fault); }
            if (renderer.Overlay is { } mask && count > before) LayOver(renderer.Bounds, mask);
        }
        LayDownSheet();
    }

    /// <summary>As solid as what was drawn last.</summary>
    void LayOver(in Bounds box, ScrollingOverlay mask) =>
        AddWrapped(mask.Sprite, new(box.Min.X, box.Max.Y), Vector2.UnitX, Vector2.UnitY, new(box.Size.X, box.Size.Y),
        mask.Speed * (float)Time.Now, Color.White.WithAlpha((corners[count - 1].Color >> 24) / 255f));

    /// <summary>How much of a widget's opacity the sheet gives it.</summary>
    internal float OffscreenAlpha => fading?.OwnOpacity ?? 1;

    /// <summary>So that what lies below a picture does not shine through it while both fade.</summary>
    void LayDownSheet()
    {
        if (fading is not { } layer) return;
        fading = null;
        if (count == sheetStart) return;
        var (low, high) = (new Vector2(Camera.ScreenWidth, Camera.ScreenHeight), Vector2.Zero);
        foreach (var corner in corners.AsSpan(sheetStart, count - sheetStart))
        {
            low = Vector2.Min(low, new(corner.X, corner.Y));
            high = Vector2.Max(high, new(corner.X, corner.Y));
        }
        low = Vector2.Max(low, Vector2.Zero);
        high = Vector2.Min(high, new(Camera.ScreenWidth, Camera.ScreenHeight));
        clip = view = new Vector4(0, 0, Camera.ScreenWidth, Camera.ScreenHeight);
        // The card counts its lines from below.
        var (from, to) = (new Vector2(low.X / Camera.ScreenWidth, 1 - low.Y / Camera.ScreenHeight),
            new Vector2(high.X / Camera.ScreenWidth, 1 - high.Y / Camera.ScreenHeight));
        Add(OffscreenPage, [low, new(high.X, low.Y), high, new(low.X, high.Y)], [from, new(to.X, from.Y), to, new(from.X, to.Y)],
            Color.White.WithAlpha(layer.OwnOpacity), new Look { Effect = Effect.Offscreen });
    }

    int Sort()
    {
        StackingOrder.Update();
        var all = Renderer.All;
        if (order.Length < all.Count) Array.Resize(ref keys, all.Count * 2);
        if (order.Length < all.Count) Array.Resize(ref order, keys.Length);
        for (int i = 0; i < all.Count; i++)
        {
            order[i] = all[i];
            keys[i] = all[i].DrawKey;
        }
        Array.Sort(keys, order, 0, all.Count);
        return all.Count;
    }

    void Aim(Camera camera)
    {
        var at = camera.Transform.Position;
        zoom = camera.Zoom;
        origin = new Vector2(Camera.ScreenWidth / 2 - at.X * zoom, Camera.ScreenHeight / 2 + at.Y * zoom);
        view = new Vector4(0, 0, Camera.ScreenWidth, Camera.ScreenHeight);
        clip = port = new Vector4(camera.Margins, camera.Margins.X + camera.SizeInPixels.X, camera.Margins.Y + camera.SizeInPixels.Y);
    }

    /// <summary>Where a point of the scene lies on the screen.</summary>
    public Vector2 WorldToScreen(Vector2 position) => new(origin.X + position.X * zoom, origin.Y - position.Y * zoom);

    /// <summary>Cuts what follows, until the next renderer, to a box of the scene.</summary>
    public void Clip(in Bounds area)
    {
        var (low, high) = (WorldToScreen(new(area.Min.X, area.Max.Y)), WorldToScreen(new(area.Max.X, area.Min.Y)));
        clip = new Vector4(MathF.Max(port.X, low.X), MathF.Max(port.Y, low.Y), MathF.Min(port.Z, high.X), MathF.Min(port.W, high.Y));
    }

    /// <summary>
    /// A sprite with its pivot at a place. <paramref name="across"/> and <paramref name="up"/> are the steps in the scene for one
    /// pixel of it.
    /// </summary>
    public void Add(Sprite sprite, Vector2 at, Vector2 across, Vector2 up, Color color, in Look look = default) =>
        Add(sprite, at, across, up, -sprite.Pivot.X, sprite.Pivot.Y, sprite.Size.X, sprite.Size.Y, sprite.PositionOnPage, sprite.SizeOnPage, color, look);

    /// <summary>
    /// A sprite that fills a box from its top left corner, pushed left and down by shares of it. What leaves at one
    /// edge comes in at the other.
    /// </summary>
    public void AddWrapped(Sprite sprite, Vector2 corner, Vector2 across, Vector2 up, Vector2 size,
        Vector2 offset, Color color, in Look look = default)
    {
        var start = new Vector2(offset.X - MathF.Floor(offset.X), MathF.Ceiling(offset.Y) - offset.Y);
        for (int piece = 0; piece < 4; piece++)
        {
            var (x, u, width) = piece % 2 == 0 ? (0, start.X, 1 - start.X) : (1 - start.X, 0f, start.X);
            var (y, v, height) = piece < 2 ? (0, start.Y, 1 - start.Y) : (1 - start.Y, 0f, start.Y);
            if (width <= 0 || height <= 0) continue;
            Add(sprite, corner, across, up, x * size.X, -y * size.Y, width * size.X, height * size.Y,
                sprite.PositionOnPage + sprite.SizeOnPage * new Vector2(u, v), sprite.SizeOnPage * new Vector2(width, height), color, look);
        }
    }

    /// <summary>A frame stretched around a place to a size in units, its border as wide as ever.</summary>
    public void AddStretched(Sprite sprite, Vector2 at, Vector2 across, Vector2 up, Vector2 size, Color color, in Look look = default)
    {
        var (stepX, stepY) = (across / Sprite.PixelsPerUnit, up / Sprite.PixelsPerUnit);
        AddStretchedPixels(sprite, at, stepX, stepY, size * Sprite.PixelsPerUnit, color, look);
    }

    /// <summary>The same with the size in pixels.</summary>
    public void AddStretchedPixels(Sprite sprite, Vector2 at, Vector2 across, Vector2 up, Vector2 size, Color color, in Look look = default)
    {
        // Around the whole frame, not around each of its pieces.
        if (look is { Effect: Effect.Outline, Amount: > 0 } && sprite.Border > 0)
        {
            foreach (var aside in Around)
                AddStretchedPixels(sprite, at + aside * (look.OutlineWidth / zoom), across, up, size, color, look.Silhouette);
            AddStretchedPixels(sprite, at, across, up, size, color, look.Interior);
            return;
        }
        float left = -size.X / 2, top = size.Y / 2;
        if (sprite.Border <= 0)
        {
            Add(sprite, at, across, up, left, top, size.X, size.Y, sprite.PositionOnPage, sprite.SizeOnPage, color, look);
            return;
        }
        // Where there is no room for the whole border, all of it gets smaller, and corners stay round.
        float edge = MathF.Min(sprite.Border, MathF.Min(size.X, size.Y) / 2), cut = sprite.Border * sprite.PixelDensity;
        var (rim, slice) = (edge, cut);
        // A ribbon is lower than its two borders: it grows in width alone, and its ends keep their shape.
        if (sprite.Border * 2 > sprite.Size.Y)
        {
            edge = MathF.Min(sprite.Border * size.Y / sprite.Size.Y, size.X / 2);
            (rim, slice) = (size.Y / 2, sprite.SizeOnPage.Y / 2);
        }
        Span<float> x = [0, edge, size.X - edge, size.X], y = [0, rim, size.Y - rim, size.Y];
        Span<float> u = [0, cut, sprite.SizeOnPage.X - cut, sprite.SizeOnPage.X], v = [0, slice, sprite.SizeOnPage.Y - slice, sprite.SizeOnPage.Y];
        for (int row = 0; row < 3; row++)
            for (int column = 0; column < 3; column++)
                if (x[column + 1] > x[column] && y[row + 1] > y[row])
                    Add(sprite, at, across, up, left + x[column], top - y[row], x[column + 1] - x[column], y[row + 1] - y[row],
                        sprite.PositionOnPage + new Vector2(u[column], v[row]),
                        new Vector2(u[column + 1] - u[column], v[row + 1] - v[row]), color, look);
    }

    /// <summary>
    /// A piece of a page: its top left corner lies <paramref name="x"/>, <paramref name="y"/> pixels from the place, and it is
    /// <paramref name="width"/> by <paramref name="height"/> pixels large.
    /// </summary>
    public void Add(Sprite sprite, Vector2 at, Vector2 across, Vector2 up, float x, float y, float width, float height,
        Vector2 from, Vector2 pixels, Color color, in Look look = default)
    {
        var corner = WorldToScreen(at + across * x + up * y);
        var (right, down) = (new Vector2(across.X, -across.Y) * zoom * width, new Vector2(-up.X, up.Y) * zoom * height);
        Span<Vector2> place = [corner, corner + right, corner + right + down, corner + down];
        Span<Vector2> source = [from, from + new Vector2(pixels.X, 0), from + pixels, from + new Vector2(0, pixels.Y)];
        Add(sprite.Page, place, source, color, look);
    }

    /// <summary>Four corners on the screen, clockwise from the top left, and where each lies on the page.</summary>
    public void Add(Page page, ReadOnlySpan<Vector2> place, ReadOnlySpan<Vector2> source, Color color, in Look look = default)
    {
        if (look is { Effect: Effect.Outline, Amount: > 0 })
        {
            foreach (var aside in Around)
            {
                var by = aside * look.OutlineWidth;
                Add(page, [place[0] + by, place[1] + by, place[2] + by, place[3] + by], source, color, look.Silhouette);
            }
            Add(page, place, source, color, look.Interior);
            return;
        }
        float left = MathF.Min(MathF.Min(place[0].X, place[1].X), MathF.Min(place[2].X, place[3].X));
        float right = MathF.Max(MathF.Max(place[0].X, place[1].X), MathF.Max(place[2].X, place[3].X));
        float top = MathF.Min(MathF.Min(place[0].Y, place[1].Y), MathF.Min(place[2].Y, place[3].Y));
        float bottom = MathF.Max(MathF.Max(place[0].Y, place[1].Y), MathF.Max(place[2].Y, place[3].Y));
        if (right <= clip.X || left >= clip.Z || bottom <= clip.Y || top >= clip.W || color.A <= 0) return;

        if (count + 4 > corners.Length) Array.Resize(ref corners, corners.Length * 2);
        uint tint = color.PackedRgba, extra = look.EffectColor.PackedRgba;
        float effect = (int)look.Effect + Math.Clamp(look.Amount, 0, 0.999f);
        bool isCut = clip != view && (left < clip.X || right > clip.Z || top < clip.Y || bottom > clip.W);
        for (int i = 0; i < 4; i++)
        {
            var (p, s) = (place[i], source[i]);
            if (isCut) Cut(ref p, ref s, place, source);
            corners[count++] = new Vertex { X = p.X, Y = p.Y, U = s.X, V = s.Y, Color = tint, EffectColor = extra, Effect = effect };
        }
        Join(page, count - 4, 4);
    }

    /// <summary>Whether a print was taken from this same view through this same window.</summary>
    public bool CanReuse(CachedDrawing drawing) => drawing.Origin == origin && drawing.Zoom == zoom && drawing.Clip == clip;

    /// <summary>
    /// Keeps what was drawn since a number of corners, so that it need not be worked out again while nothing moves.
    /// </summary>
    public void CopyTo(CachedDrawing drawing, int firstVertex)
    {
        (drawing.Origin, drawing.Zoom, drawing.Clip) = (origin, zoom, clip);
        drawing.Count = count - firstVertex;
        if (drawing.Corners.Length < drawing.Count) drawing.Corners = new Vertex[drawing.Count];
        corners.AsSpan(firstVertex, drawing.Count).CopyTo(drawing.Corners);
        drawing.Batches.Clear();
        for (int i = batches.Count - 1; i >= 0 && batches[i].FirstVertex + batches[i].VertexCount > firstVertex; i--)
        {
            int first = Math.Max(batches[i].FirstVertex, firstVertex);
            drawing.Batches.Insert(0, new Batch(batches[i].Page, first - firstVertex, batches[i].FirstVertex + batches[i].VertexCount - first));
        }
    }

    public void Add(CachedDrawing print)
    {
        if (count + print.Count > corners.Length) Array.Resize(ref corners, Math.Max(corners.Length * 2, count + print.Count));
        print.Corners.AsSpan(0, print.Count).CopyTo(corners.AsSpan(count));
        foreach (var (page, first, length) in print.Batches) Join(page, count + first, length);
        count += print.Count;
    }

    void Join(Page page, int first, int length)
    {
        page.LastNeededFrame = Time.FrameCount;
        if (batches.Count > 0 && batches[^1].Page == page && batches[^1].IsOffscreen == fading is not null)
            batches[^1] = batches[^1] with { VertexCount = batches[^1].VertexCount + length };
        else batches.Add(new Batch(page, first, length) { IsOffscreen = fading is not null });
    }

    /// <summary>
    /// Moves a corner onto the clip's edge, and its source with it. Exact for what stands straight, as all that is
    /// clipped does.
    /// </summary>
    void Cut(ref Vector2 p, ref Vector2 s, ReadOnlySpan<Vector2> place, ReadOnlySpan<Vector2> source)
    {
        var (size, span) = (place[2] - place[0], source[2] - source[0]);
        var inside = new Vector2(Math.Clamp(p.X, clip.X, clip.Z), Math.Clamp(p.Y, clip.Y, clip.W));
        if (size.X != 0) s.X += (inside.X - p.X) / size.X * span.X;
        if (size.Y != 0) s.Y += (inside.Y - p.Y) / size.Y * span.Y;
        p = inside;
    }
}
