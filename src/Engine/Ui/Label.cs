namespace Engine;

/// <summary>
/// Text on a screen that always fits its box. With a width and a height, it is broken into lines and shrunk as far as
/// needed. With a width alone, it is shrunk but not broken. With neither, the label is as large as its text.
/// </summary>
public sealed class Label : Widget
{
    /// <summary>
    /// Everything that the positions of the letters depend on. The text is arranged again when any of it changes.
    /// </summary>
    record struct LayoutKey(string Text, int FontSize, int Width, int Height, bool AutoHeight, Align Align,
        Pivot Pivot, bool HasOutline, int FontVersion);

    /// <summary>Everything else that the drawn text depends on. It is drawn again when any of it changes.</summary>
    readonly record struct AppearanceKey(Placement Placement, Color Outline, float Extrusion,
        int VisibleLetterCount, Look Look);

    readonly List<Glyph> glyphs = [];
    LayoutKey layoutKey;
    AppearanceKey appearanceKey;
    CachedDrawing? cachedDrawing;
    TextMetrics metrics;

    public string Text = "";
    public int FontSize = 40;

    /// <summary>The color of the outline of the letters. A transparent color draws none.</summary>
    public Color Outline = Color.Clear;

    /// <summary>
    /// Makes the letters look thick by drawing their outline a second time further down. The distance is a fraction of
    /// the font size.
    /// </summary>
    public float Extrusion;

    /// <summary>Aligns the lines horizontally in the box. The pivot aligns them vertically.</summary>
    public Align Align;

    /// <summary>If true, the label gets as tall as its text, which is not shrunk to fit <c>Height</c>.</summary>
    public bool AutoHeight;

    /// <summary>The number of visible letters, for text that appears letter by letter. -1 shows all.</summary>
    public int VisibleLetterCount = -1;

    /// <summary>The number of letters and spaces in the text, without markup tags and line breaks.</summary>
    public int Length => Metrics.LetterCount;

    /// <summary>The width and height of the text as it is shown.</summary>
    public Vector2 TextSize => Metrics.Size;

    /// <summary>The font size after the text was shrunk to fit its box.</summary>
    public float FittedFontSize => Metrics.FontSize;

    public int LineCount => Metrics.LineCount;

    public override Vector2 Size
    {
        get
        {
            bool hasFixedWidth = Width > 0;
            bool hasFixedHeight = Height > 0 && !AutoHeight;
            if (hasFixedWidth && hasFixedHeight) return new(Width, Height);
            var textSize = TextSize;
            float width = hasFixedWidth ? Width : textSize.X;
            float height = hasFixedHeight ? Height : textSize.Y;
            return new Vector2(width, height);
        }
    }

    TextMetrics Metrics
    {
        get
        {
            UpdateLayout();
            return metrics;
        }
    }

    protected internal override void Draw(DrawList list)
    {
        UpdateLayout();
        if (glyphs.Count == 0 || !TryBeginDraw(list, out var placement)) return;

        var newKey = new AppearanceKey(placement, Outline, Extrusion, VisibleLetterCount, Look);
        if (cachedDrawing is not null && newKey == appearanceKey && list.CanReuse(cachedDrawing))
        {
            list.Add(cachedDrawing);
            return;
        }
        int firstVertex = list.Corners.Length;
        DrawGlyphs(list, placement);
        appearanceKey = newKey;
        cachedDrawing ??= new CachedDrawing();
        list.CopyTo(cachedDrawing, firstVertex);
    }

    void UpdateLayout()
    {
        bool hasOutline = Outline.A > 0;
        var newKey = new LayoutKey(Text ?? "", FontSize, Width, Height, AutoHeight, Align,
            Pivot, hasOutline, Font.Version);
        if (newKey == layoutKey) return;
        layoutKey = newKey;
        appearanceKey = default;

        var pivot = Pivot.ToFraction();
        float alignX = Align switch
        {
            Align.Left => 0,
            Align.Center => 0.5f,
            Align.Right => 1,
            _ => pivot.X,
        };
        var maxSize = new Vector2(Width, AutoHeight ? 0 : Height);
        bool wraps = Height > 0 || AutoHeight;
        metrics = Typesetter.Arrange(newKey.Text, FontSize, maxSize, wraps, alignX, hasOutline, glyphs);

        // The typesetter puts the middle of the text at 0, 0. Move it to where the text lies in the widget.
        var boxSize = Size;
        var boxCenter = (new Vector2(0.5f) - pivot) * boxSize;
        var textOffset = new Vector2(alignX - 0.5f, pivot.Y - 0.5f) * (boxSize - metrics.Size);
        var offset = boxCenter + textOffset;
        for (int i = 0; i < glyphs.Count; i++)
        {
            var glyph = glyphs[i];
            glyphs[i] = glyph with { X = glyph.X + offset.X, Y = glyph.Y + offset.Y };
        }
    }

    void DrawGlyphs(DrawList list, in Placement placement)
    {
        // Dark text without an outline is only used on light backgrounds. There, colors from markup tags have to be
        // darker.
        bool isOnLightBackground = Outline.A == 0 && Color.Luminance < 0.5f;
        float opacity = placement.Color.A;
        foreach (var glyph in glyphs)
        {
            if (VisibleLetterCount >= 0 && glyph.LetterIndex >= VisibleLetterCount) continue;
            if (glyph.IsOutline)
            {
                // The outline is also behind the letters, and would shine through them if it didn't fade faster.
                var outlineColor = Outline with { A = Outline.A * opacity * opacity };
                float extrudedY = glyph.Y - Extrusion * metrics.FontSize;
                if (Extrusion > 0) DrawGlyph(list, placement, glyph, extrudedY, outlineColor);
                DrawGlyph(list, placement, glyph, glyph.Y, outlineColor);
            }
            else if (glyph.Color is { } markupColor)
            {
                var color = isOnLightBackground ? markupColor.ForLightBackground : markupColor;
                DrawGlyph(list, placement, glyph, glyph.Y, color with { A = markupColor.A * opacity });
            }
            else
            {
                DrawGlyph(list, placement, glyph, glyph.Y, placement.Color);
            }
        }
    }

    void DrawGlyph(DrawList list, in Placement placement, in Glyph glyph, float y, Color color) =>
        list.Add(glyph.Sprite, placement.Origin, placement.PixelRight, placement.PixelUp,
            glyph.X, y, glyph.Width, glyph.Height, glyph.Sprite.PositionOnPage, glyph.Sprite.SizeOnPage, color, Look);
}

/// <summary>
/// The horizontal alignment of the lines of a label. <see cref="ByPivot"/> aligns them to the side that the label's
/// pivot is on.
/// </summary>
public enum Align { ByPivot, Left, Center, Right }
