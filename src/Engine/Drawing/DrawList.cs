using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// A vertex in the format that the graphics card reads. <see cref="X"/> and <see cref="Y"/> are the position on the
/// screen, and <see cref="U"/> and <see cref="V"/> the position in the texture. Both are in pixels from the top left.
/// </summary>
[StructLayout(LayoutKind.Sequential)]
public struct Vertex
{
    public float X, Y, U, V;
    public uint Color, EffectColor;

    /// <summary>
    /// The integer part is the number of the <see cref="Engine.Effect"/>, and the fraction its amount.
    /// </summary>
    public float Effect;
}

/// <summary>Consecutive vertices that use the same texture. Each sprite has four vertices.</summary>
public record struct Batch(Page Page, int FirstVertex, int VertexCount)
{
    /// <summary>If true, the batch is drawn to <see cref="DrawList.OffscreenPage"/> and not to the window.</summary>
    public bool IsOffscreen;
}

/// <summary>
/// Everything that is drawn in a frame, from back to front. Use the same list for all frames, since it reuses its
/// memory.
/// </summary>
public sealed class DrawList
{
    /// <summary>The x and y coordinate of a diagonal vector with length 1.</summary>
    const float diagonal = 0.7071f;

    /// <summary>
    /// The offsets at which the silhouette of a sprite is drawn for its outline. The shader can't draw outlines, since
    /// other sprites are too close on the page.
    /// </summary>
    static readonly Vector2[] outlineDirections =
    [
        new(1, 0), new(diagonal, diagonal), new(0, 1), new(-diagonal, diagonal),
        new(-1, 0), new(-diagonal, -diagonal), new(0, -1), new(diagonal, -diagonal),
    ];

    // All areas are in screen pixels: left, top, right, bottom.
    static readonly Vector4 screenArea = new(0, 0, Camera.ScreenWidth, Camera.ScreenHeight);

    ulong[] sortKeys = [];
    Renderer[] renderers = [];
    Vertex[] vertices = new Vertex[16384];
    readonly List<Batch> batches = [];
    int vertexCount;

    // The current camera.
    Vector2 worldOrigin;                    // the position of the world's origin on the screen
    float zoom;
    Vector4 viewport;

    /// <summary>The area outside which nothing is drawn.</summary>
    Vector4 clipArea;

    /// <summary>The layer that is being drawn to <see cref="OffscreenPage"/>, or null.</summary>
    Layer? fadingLayer;
    int firstOffscreenVertex;

    /// <summary>
    /// An offscreen texture for layers that are partly transparent. Each of them is drawn there completely, and then
    /// drawn on the window as one image.
    /// </summary>
    public static readonly Page OffscreenPage = new("sheet");

    /// <summary>The vertices of the whole list, four for each sprite.</summary>
    public ReadOnlySpan<Vertex> Corners => vertices.AsSpan(0, vertexCount);
    public ReadOnlySpan<Batch> Batches => CollectionsMarshal.AsSpan(batches);

    /// <summary>
    /// The opacity that is applied to the current layer as a whole. Its widgets must not apply this opacity again.
    /// </summary>
    internal float OffscreenAlpha => fadingLayer?.OwnOpacity ?? 1;

    /// <summary>Replaces the contents of the list with everything that is visible now.</summary>
    public void Collect()
    {
        vertexCount = 0;
        batches.Clear();
        int rendererCount = SortRenderers();
        for (int i = 0; i < rendererCount; i++)
        {
            var renderer = renderers[i];
            if (renderer.Camera is not { } camera) continue;

            var layer = camera == Camera.Main ? null : renderer.ParentLayer?.FadingRoot;
            if (layer != fadingLayer)
            {
                FinishFadingLayer();
                fadingLayer = layer;
                firstOffscreenVertex = vertexCount;
            }
            if (layer is { OwnOpacity: < 0.002f }) continue;

            SetCamera(camera);
            Draw(renderer);
        }
        FinishFadingLayer();
    }

    /// <summary>Converts a position in the world to one on the screen, in pixels from the top left.</summary>
    public Vector2 WorldToScreen(Vector2 position) =>
        new(worldOrigin.X + position.X * zoom, worldOrigin.Y - position.Y * zoom);

    /// <summary>Clips everything that the current renderer draws from now on to an area of the world.</summary>
    public void Clip(in Bounds area)
    {
        var topLeft = WorldToScreen(new(area.Min.X, area.Max.Y));
        var bottomRight = WorldToScreen(new(area.Max.X, area.Min.Y));
        clipArea = new Vector4(
            MathF.Max(viewport.X, topLeft.X), MathF.Max(viewport.Y, topLeft.Y),
            MathF.Min(viewport.Z, bottomRight.X), MathF.Min(viewport.W, bottomRight.Y));
    }

    /// <summary>Draws a sprite with its pivot at a position in the world.</summary>
    /// <param name="pixelRight">The vector in the world for one pixel to the right.</param>
    /// <param name="pixelUp">The vector in the world for one pixel up.</param>
    public void Add(Sprite sprite, Vector2 position, Vector2 pixelRight, Vector2 pixelUp, Color color,
        in Look look = default) =>
        Add(sprite, position, pixelRight, pixelUp, -sprite.Pivot.X, sprite.Pivot.Y, sprite.Size.X, sprite.Size.Y,
            sprite.PositionOnPage, sprite.SizeOnPage, color, look);

    /// <summary>
    /// Fills a rectangle with a sprite, shifted to the left and down. The part that leaves the rectangle on one side is
    /// drawn on the opposite side.
    /// </summary>
    /// <param name="topLeft">The corner of the rectangle in the world.</param>
    /// <param name="size">The size of the rectangle in pixels.</param>
    /// <param name="offset">The distance of the shift, as fractions of the rectangle's size.</param>
    public void AddWrapped(Sprite sprite, Vector2 topLeft, Vector2 pixelRight, Vector2 pixelUp, Vector2 size,
        Vector2 offset, Color color, in Look look = default)
    {
        // The point of the sprite that is drawn at the top left corner, as fractions of the sprite.
        var start = new Vector2(offset.X - MathF.Floor(offset.X), MathF.Ceiling(offset.Y) - offset.Y);
        for (int row = 0; row < 2; row++)
        {
            for (int column = 0; column < 2; column++)
            {
                var (x, u, width) = column == 0 ? (0, start.X, 1 - start.X) : (1 - start.X, 0f, start.X);
                var (y, v, height) = row == 0 ? (0, start.Y, 1 - start.Y) : (1 - start.Y, 0f, start.Y);
                if (width <= 0 || height <= 0) continue;

                var source = sprite.PositionOnPage + sprite.SizeOnPage * new Vector2(u, v);
                var sourceSize = sprite.SizeOnPage * new Vector2(width, height);
                Add(sprite, topLeft, pixelRight, pixelUp, x * size.X, -y * size.Y, width * size.X, height * size.Y,
                    source, sourceSize, color, look);
            }
        }
    }

    /// <summary>Draws a sprite that is stretched to a size in units. The sprite's border is not stretched.</summary>
    /// <param name="position">The position of the center in the world.</param>
    /// <param name="unitRight">The vector in the world for one unit to the right.</param>
    /// <param name="unitUp">The vector in the world for one unit up.</param>
    public void AddStretched(Sprite sprite, Vector2 position, Vector2 unitRight, Vector2 unitUp, Vector2 size,
        Color color, in Look look = default)
    {
        var pixelRight = unitRight / Sprite.PixelsPerUnit;
        var pixelUp = unitUp / Sprite.PixelsPerUnit;
        AddStretchedPixels(sprite, position, pixelRight, pixelUp, size * Sprite.PixelsPerUnit, color, look);
    }

    /// <summary>Draws a sprite that is stretched to a size in pixels. The sprite's border is not stretched.</summary>
    /// <param name="position">The position of the center in the world.</param>
    public void AddStretchedPixels(Sprite sprite, Vector2 position, Vector2 pixelRight, Vector2 pixelUp, Vector2 size,
        Color color, in Look look = default)
    {
        bool hasOutline = look is { Effect: Effect.Outline, Amount: > 0 };
        if (hasOutline && sprite.Border > 0)
        {
            // Draw the outline here, around the whole sprite. Otherwise, each of the nine parts would get an outline.
            foreach (var direction in outlineDirections)
            {
                var outlinePosition = position + direction * (look.OutlineWidth / zoom);
                AddStretchedPixels(sprite, outlinePosition, pixelRight, pixelUp, size, color, look.Silhouette);
            }
            AddStretchedPixels(sprite, position, pixelRight, pixelUp, size, color, look.Interior);
            return;
        }

        float left = -size.X / 2;
        float top = size.Y / 2;
        if (sprite.Border <= 0)
        {
            Add(sprite, position, pixelRight, pixelUp, left, top, size.X, size.Y,
                sprite.PositionOnPage, sprite.SizeOnPage, color, look);
            return;
        }

        // If the border doesn't fit, all of it gets smaller, so that round corners stay round.
        float borderWidth = MathF.Min(sprite.Border, MathF.Min(size.X, size.Y) / 2);
        float borderHeight = borderWidth;
        float sourceBorderWidth = sprite.Border * sprite.PixelDensity;
        float sourceBorderHeight = sourceBorderWidth;

        // A ribbon isn't tall enough for two borders. Only its middle part is stretched, so that its ends keep their
        // shape.
        bool isRibbon = sprite.Border * 2 > sprite.Size.Y;
        if (isRibbon)
        {
            borderWidth = MathF.Min(sprite.Border * size.Y / sprite.Size.Y, size.X / 2);
            borderHeight = size.Y / 2;
            sourceBorderHeight = sprite.SizeOnPage.Y / 2;
        }

        // The edges of the nine parts, in the stretched sprite and on the page.
        Span<float> x = [0, borderWidth, size.X - borderWidth, size.X];
        Span<float> y = [0, borderHeight, size.Y - borderHeight, size.Y];
        Span<float> u = [0, sourceBorderWidth, sprite.SizeOnPage.X - sourceBorderWidth, sprite.SizeOnPage.X];
        Span<float> v = [0, sourceBorderHeight, sprite.SizeOnPage.Y - sourceBorderHeight, sprite.SizeOnPage.Y];
        for (int row = 0; row < 3; row++)
        {
            for (int column = 0; column < 3; column++)
            {
                bool isEmpty = x[column + 1] <= x[column] || y[row + 1] <= y[row];
                if (isEmpty) continue;

                var source = new Vector2(u[column], v[row]);
                var sourceEnd = new Vector2(u[column + 1], v[row + 1]);
                Add(sprite, position, pixelRight, pixelUp, left + x[column], top - y[row],
                    x[column + 1] - x[column], y[row + 1] - y[row],
                    sprite.PositionOnPage + source, sourceEnd - source, color, look);
            }
        }
    }

    /// <summary>Draws a rectangular part of the <see cref="Page"/> that contains the sprite.</summary>
    /// <param name="position">
    /// A position in the world. <paramref name="x"/> and <paramref name="y"/> are relative to it, in pixels.
    /// </param>
    /// <param name="x">The left edge of the rectangle.</param>
    /// <param name="y">The top edge of the rectangle.</param>
    /// <param name="source">The top left corner of the part on the page.</param>
    /// <param name="sourceSize">The size of the part on the page.</param>
    public void Add(Sprite sprite, Vector2 position, Vector2 pixelRight, Vector2 pixelUp,
        float x, float y, float width, float height,
        Vector2 source, Vector2 sourceSize, Color color, in Look look = default)
    {
        var topLeft = WorldToScreen(position + pixelRight * x + pixelUp * y);
        var right = new Vector2(pixelRight.X, -pixelRight.Y) * zoom * width;
        var down = new Vector2(-pixelUp.X, pixelUp.Y) * zoom * height;
        Span<Vector2> corners = [topLeft, topLeft + right, topLeft + right + down, topLeft + down];
        Span<Vector2> sources =
            [source, source + new Vector2(sourceSize.X, 0), source + sourceSize, source + new Vector2(0, sourceSize.Y)];
        Add(sprite.Page, corners, sources, color, look);
    }

    /// <summary>Draws a quadrilateral part of a <see cref="Page"/>.</summary>
    /// <param name="corners">The four corners on the screen, clockwise from the top left.</param>
    /// <param name="sources">The position on the page for each corner.</param>
    public void Add(Page page, ReadOnlySpan<Vector2> corners, ReadOnlySpan<Vector2> sources, Color color,
        in Look look = default)
    {
        if (look is { Effect: Effect.Outline, Amount: > 0 })
        {
            foreach (var direction in outlineDirections)
            {
                var offset = direction * look.OutlineWidth;
                Add(page, [corners[0] + offset, corners[1] + offset, corners[2] + offset, corners[3] + offset],
                    sources, color, look.Silhouette);
            }
            Add(page, corners, sources, color, look.Interior);
            return;
        }

        float left = MathF.Min(MathF.Min(corners[0].X, corners[1].X), MathF.Min(corners[2].X, corners[3].X));
        float right = MathF.Max(MathF.Max(corners[0].X, corners[1].X), MathF.Max(corners[2].X, corners[3].X));
        float top = MathF.Min(MathF.Min(corners[0].Y, corners[1].Y), MathF.Min(corners[2].Y, corners[3].Y));
        float bottom = MathF.Max(MathF.Max(corners[0].Y, corners[1].Y), MathF.Max(corners[2].Y, corners[3].Y));
        bool isOutside = right <= clipArea.X || left >= clipArea.Z || bottom <= clipArea.Y || top >= clipArea.W;
        if (isOutside || color.A <= 0) return;

        // The graphics card itself clips everything at the edge of the screen.
        bool needsClipping = clipArea != screenArea
            && (left < clipArea.X || right > clipArea.Z || top < clipArea.Y || bottom > clipArea.W);

        if (vertexCount + 4 > vertices.Length) Array.Resize(ref vertices, vertices.Length * 2);
        uint packedColor = color.PackedRgba;
        uint packedEffectColor = look.EffectColor.PackedRgba;
        float effect = (int)look.Effect + Math.Clamp(look.Amount, 0, 0.999f);
        for (int i = 0; i < 4; i++)
        {
            var corner = corners[i];
            var source = sources[i];
            if (needsClipping) ClipCorner(ref corner, ref source, corners, sources);
            vertices[vertexCount] = new Vertex
            {
                X = corner.X,
                Y = corner.Y,
                U = source.X,
                V = source.Y,
                Color = packedColor,
                EffectColor = packedEffectColor,
                Effect = effect,
            };
            vertexCount++;
        }
        AddToBatch(page, vertexCount - 4, 4);
    }

    /// <summary>Draws a cached drawing. Only call this if <see cref="CanReuse"/> returns true.</summary>
    public void Add(CachedDrawing drawing)
    {
        int newCount = vertexCount + drawing.VertexCount;
        if (newCount > vertices.Length) Array.Resize(ref vertices, Math.Max(vertices.Length * 2, newCount));
        drawing.Vertices.AsSpan(0, drawing.VertexCount).CopyTo(vertices.AsSpan(vertexCount));
        foreach (var (page, firstVertex, count) in drawing.Batches) AddToBatch(page, vertexCount + firstVertex, count);
        vertexCount = newCount;
    }

    /// <summary>Returns true if the camera and the clip area are the same as when the drawing was cached.</summary>
    public bool CanReuse(CachedDrawing drawing) =>
        drawing.WorldOrigin == worldOrigin && drawing.Zoom == zoom && drawing.ClipArea == clipArea;

    /// <summary>
    /// Copies everything that was drawn since <paramref name="firstVertex"/>, so that it can be drawn again without
    /// being calculated again.
    /// </summary>
    public void CopyTo(CachedDrawing drawing, int firstVertex)
    {
        drawing.WorldOrigin = worldOrigin;
        drawing.Zoom = zoom;
        drawing.ClipArea = clipArea;

        drawing.VertexCount = vertexCount - firstVertex;
        if (drawing.Vertices.Length < drawing.VertexCount) drawing.Vertices = new Vertex[drawing.VertexCount];
        vertices.AsSpan(firstVertex, drawing.VertexCount).CopyTo(drawing.Vertices);

        // The first batch may have begun before these vertices.
        drawing.Batches.Clear();
        for (int i = batches.Count - 1; i >= 0; i--)
        {
            int batchEnd = batches[i].FirstVertex + batches[i].VertexCount;
            if (batchEnd <= firstVertex) break;
            int start = Math.Max(batches[i].FirstVertex, firstVertex);
            drawing.Batches.Insert(0, new Batch(batches[i].Page, start - firstVertex, batchEnd - start));
        }
    }

    /// <summary>Sorts the active renderers from back to front, and returns their number.</summary>
    int SortRenderers()
    {
        StackingOrder.Update();
        var activeRenderers = Renderer.All;
        if (renderers.Length < activeRenderers.Count)
        {
            Array.Resize(ref sortKeys, activeRenderers.Count * 2);
            Array.Resize(ref renderers, sortKeys.Length);
        }
        for (int i = 0; i < activeRenderers.Count; i++)
        {
            renderers[i] = activeRenderers[i];
            sortKeys[i] = activeRenderers[i].DrawKey;
        }
        Array.Sort(sortKeys, renderers, 0, activeRenderers.Count);
        return activeRenderers.Count;
    }

    void SetCamera(Camera camera)
    {
        var position = camera.Transform.Position;
        zoom = camera.Zoom;
        worldOrigin = new Vector2(
            Camera.ScreenWidth / 2 - position.X * zoom,
            Camera.ScreenHeight / 2 + position.Y * zoom);
        viewport = new Vector4(
            camera.Margins,
            camera.Margins.X + camera.SizeInPixels.X,
            camera.Margins.Y + camera.SizeInPixels.Y);
        clipArea = viewport;
    }

    void Draw(Renderer renderer)
    {
        int previousCount = vertexCount;
        try { renderer.Draw(this); }
        catch (Exception exception) { Log.ErrorOnce(renderer, exception); }

        bool isVisible = vertexCount > previousCount;
        if (isVisible && renderer.Overlay is { } overlay) DrawOverlay(overlay, renderer.Bounds);
    }

    /// <summary>Draws an overlay with the same opacity as the sprite that was drawn last.</summary>
    void DrawOverlay(ScrollingOverlay overlay, in Bounds area)
    {
        float opacity = (vertices[vertexCount - 1].Color >> 24) / 255f;
        var topLeft = new Vector2(area.Min.X, area.Max.Y);
        var size = new Vector2(area.Size.X, area.Size.Y);
        AddWrapped(overlay.Sprite, topLeft, Vector2.UnitX, Vector2.UnitY, size, overlay.Speed * (float)Time.Now,
            Color.White.WithAlpha(opacity));
    }

    /// <summary>
    /// If a layer was drawn to <see cref="OffscreenPage"/>, draws this page on the window with the layer's opacity.
    /// This way, the widgets of a fading layer don't shine through each other.
    /// </summary>
    void FinishFadingLayer()
    {
        if (fadingLayer is not { } layer) return;
        fadingLayer = null;
        if (vertexCount == firstOffscreenVertex) return;

        var screenSize = new Vector2(Camera.ScreenWidth, Camera.ScreenHeight);
        var min = screenSize;
        var max = Vector2.Zero;
        foreach (var vertex in vertices.AsSpan(firstOffscreenVertex, vertexCount - firstOffscreenVertex))
        {
            min = Vector2.Min(min, new(vertex.X, vertex.Y));
            max = Vector2.Max(max, new(vertex.X, vertex.Y));
        }
        min = Vector2.Max(min, Vector2.Zero);
        max = Vector2.Min(max, screenSize);
        clipArea = screenArea;

        // Positions on the offscreen page are fractions of its size, and y points up.
        var sourceMin = new Vector2(min.X / Camera.ScreenWidth, 1 - min.Y / Camera.ScreenHeight);
        var sourceMax = new Vector2(max.X / Camera.ScreenWidth, 1 - max.Y / Camera.ScreenHeight);
        Add(OffscreenPage,
            [min, new(max.X, min.Y), max, new(min.X, max.Y)],
            [sourceMin, new(sourceMax.X, sourceMin.Y), sourceMax, new(sourceMin.X, sourceMax.Y)],
            Color.White.WithAlpha(layer.OwnOpacity), new Look { Effect = Effect.Offscreen });
    }

    /// <summary>Adds new vertices to the last batch if it has the same page, and to a new batch otherwise.</summary>
    void AddToBatch(Page page, int firstVertex, int count)
    {
        page.LastNeededFrame = Time.FrameCount;
        bool isOffscreen = fadingLayer is not null;
        if (batches.Count > 0 && batches[^1].Page == page && batches[^1].IsOffscreen == isOffscreen)
            batches[^1] = batches[^1] with { VertexCount = batches[^1].VertexCount + count };
        else
            batches.Add(new Batch(page, firstVertex, count) { IsOffscreen = isOffscreen });
    }

    /// <summary>
    /// Moves a corner to the edge of the clip area, and its position on the page accordingly. The result is only exact
    /// for rectangles that aren't rotated. All clipped widgets are of this kind.
    /// </summary>
    void ClipCorner(ref Vector2 corner, ref Vector2 source,
        ReadOnlySpan<Vector2> corners, ReadOnlySpan<Vector2> sources)
    {
        var size = corners[2] - corners[0];
        var sourceSize = sources[2] - sources[0];
        var clipped = new Vector2(
            Math.Clamp(corner.X, clipArea.X, clipArea.Z),
            Math.Clamp(corner.Y, clipArea.Y, clipArea.W));
        if (size.X != 0) source.X += (clipped.X - corner.X) / size.X * sourceSize.X;
        if (size.Y != 0) source.Y += (clipped.Y - corner.Y) / size.Y * sourceSize.Y;
        corner = clipped;
    }
}
