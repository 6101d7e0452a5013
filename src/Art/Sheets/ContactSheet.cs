namespace Art.Sheets;

/// <summary>An image that shows many sprites side by side on a green background, for checking them by eye.</summary>
public static class ContactSheet
{
    const int Gap = 14, Caption = 18;

    public static SKBitmap Draw(
        IEnumerable<Sprite> sprites, float scale = 1, bool showNames = true, int maxWidth = 1600)
    {
        int Wide(RenderedSprite picture) =>
            Gap + Math.Max(picture.Pixels.Width, showNames ? picture.Sprite.Name.Length * 7 : 0);

        var rows = new List<List<RenderedSprite>>();
        int filled = maxWidth;
        foreach (var picture in sprites.AsParallel().AsOrdered().Select(sprite => RenderedSprite.Render(sprite, scale)))
        {
            if (filled + Wide(picture) + Gap > maxWidth) (filled, rows) = (0, [.. rows, []]);
            rows[^1].Add(picture);
            filled += Wide(picture);
        }

        int below = Gap + (showNames ? Caption : 0);
        var wall = new SKBitmap(rows.Max(row => row.Sum(Wide)) + Gap,
            Gap + rows.Sum(row => row.Max(picture => picture.Pixels.Height) + below));
        using var canvas = new SKCanvas(wall);
        canvas.Clear(new SKColor(0xff8db56b));
        using var ink = new SKPaint { Color = Tone.Ink, IsAntialias = true };
        using var font = new SKFont(SKTypeface.Default, 12);
        int foot = Gap;
        foreach (var row in rows)
        {
            int x = Gap;
            foot += row.Max(picture => picture.Pixels.Height);
            foreach (var picture in row)
            {
                canvas.DrawBitmap(picture.Pixels, x, foot - picture.Pixels.Height, SKSamplingOptions.Default);
                if (showNames) canvas.DrawText(picture.Sprite.Name, x, foot + 13, SKTextAlign.Left, font, ink);
                x += Wide(picture);
            }

            foot += below;
        }

        return wall;
    }
}
