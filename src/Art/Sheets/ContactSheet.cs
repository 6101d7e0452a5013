/*
 * Renders sprites, breaks them into rows and draws them with optional captions. All rows are laid
 * out before the bitmap is created, because its size depends on them. GetColumnWidth serves the
 * row breaks, the sheet width and the drawing alike, so these three always agree.
 */
namespace Art.Sheets;

/// <summary>An image that shows many sprites side by side on a green background, for checking them by eye.</summary>
public static class ContactSheet
{
    const int gap = 14;
    const int captionHeight = 18;
    const int captionLetterWidth = 7;

    public static SKBitmap Draw(
        IEnumerable<Sprite> sprites, float scale = 1, bool showNames = true, int maxWidth = 1600)
    {
        // Rendering runs in parallel, so Render must tolerate simultaneous calls, while AsOrdered
        // keeps the sprites in sequence. The query is lazy and is enumerated only once, in
        // SplitIntoRows.
        var images = sprites.AsParallel().AsOrdered().Select(sprite => RenderedSprite.Render(sprite, scale));
        var rows = SplitIntoRows(images, GetColumnWidth, maxWidth);
        int gapBelowRow = gap + (showNames ? captionHeight : 0);

        // Each column includes the gap on its left, so one more is added at the right edge.
        // Without sprites there are no rows, and Max throws.
        int width = rows.Max(row => row.Sum(GetColumnWidth)) + gap;
        int height = gap + rows.Sum(row => GetHeight(row) + gapBelowRow);
        var sheet = new SKBitmap(width, height);
        using var canvas = new SKCanvas(sheet);

        canvas.Clear(new SKColor(0xff8db56b));

        using var textPaint = new SKPaint { Color = Tone.Ink, IsAntialias = true };
        using var font = new SKFont(SKTypeface.Default, 12);
        int bottom = gap;

        foreach (var row in rows)
        {
            int x = gap;
            // Moves to the lower edge of the row first, since images of different heights are
            // aligned there.
            bottom += GetHeight(row);
            foreach (var image in row)
            {
                canvas.DrawBitmap(image.Pixels, x, bottom - image.Pixels.Height, SKSamplingOptions.Default);
                if (showNames) canvas.DrawText(image.Sprite.Name, x, bottom + 13, SKTextAlign.Left, font, textPaint);
                x += GetColumnWidth(image);
            }

            bottom += gapBelowRow;
        }

        return sheet;

        int GetColumnWidth(RenderedSprite image)
        {
            // The caption width is estimated, not measured: 20 letters reserve 140 pixels.
            int captionWidth = showNames ? image.Sprite.Name.Length * captionLetterWidth : 0;
            return gap + Math.Max(image.Pixels.Width, captionWidth);
        }
    }

    static List<List<RenderedSprite>> SplitIntoRows(
        IEnumerable<RenderedSprite> images, Func<RenderedSprite, int> getColumnWidth, int maxWidth)
    {
        var rows = new List<List<RenderedSprite>>();
        // Starts as a full row, so that the first image opens a row and rows[^1] exists.
        int rowWidth = maxWidth;
        foreach (var image in images)
        {
            int columnWidth = getColumnWidth(image);
            // Includes the right margin. With a maxWidth of 1600 and columns of 114, a row holds
            // 13. A column that is too wide for any row gets one to itself.
            if (rowWidth + columnWidth + gap > maxWidth)
            {
                rows.Add([]);
                rowWidth = 0;
            }

            rows[^1].Add(image);
            rowWidth += columnWidth;
        }

        return rows;
    }

    /// <summary>
    /// A row is never empty here, because SplitIntoRows adds an image right after creating it.
    /// </summary>
    static int GetHeight(List<RenderedSprite> row) => row.Max(image => image.Pixels.Height);
}
