using System.Runtime.InteropServices;
using System.Security.Cryptography;

namespace Art.Sheets;

/// <summary>
/// A sprite as pixels, cropped to its visible part. <paramref name="Left"/> and <paramref name="Top"/> are the position
/// of the top left corner relative to the pivot, in these pixels.
/// </summary>
public sealed record RenderedSprite(Sprite Sprite, SKBitmap Pixels, int Left, int Top)
{
    /// <summary>The visible area is measured on a preview that is smaller than the drawing by this factor.</summary>
    const int previewFactor = 8;

    /// <summary>The largest distance, in pixels, between the pivot of a drawing and its edge.</summary>
    public const int MaxExtent = 2600;

    /// <summary>A hash that is equal for images with the same pixels.</summary>
    public string PixelHash => $"{Pixels.Width} {Convert.ToHexString(SHA256.HashData(Pixels.GetPixelSpan()))}";

    public static RenderedSprite Render(Sprite sprite, float scale = 1) => Render(sprite, sprite.Record(), scale);

    public static RenderedSprite Render(Sprite sprite, SKPicture drawing, float scale)
    {
        // A small preview shows which area is visible, so that the full image needs no more memory than necessary.
        const int previewExtent = MaxExtent / previewFactor;
        var previewArea = new SKRectI(-previewExtent, -previewExtent, previewExtent, previewExtent);
        using var preview = DrawArea(drawing, previewArea, 1f / previewFactor);
        var visible = FindVisibleArea(preview);
        var area = new SKRectI(
            ToImage(visible.Left - 1), ToImage(visible.Top - 1),
            ToImage(visible.Right + 1), ToImage(visible.Bottom + 1));

        using var image = DrawArea(drawing, area, scale);
        var crop = FindVisibleArea(image);
        using var cropped = new SKBitmap();

        image.ExtractSubset(cropped, crop);
        return new RenderedSprite(sprite, cropped.Copy(), area.Left + crop.Left, area.Top + crop.Top);

        // Converts a pixel position in the preview to one in the full image, where the sprite's origin is at 0.
        int ToImage(int position) => (int)MathF.Floor((position * previewFactor - MaxExtent) * scale);
    }

    static SKBitmap DrawArea(SKPicture drawing, SKRectI area, float scale)
    {
        var bitmap = new SKBitmap(area.Width, area.Height);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        canvas.Translate(-area.Left, -area.Top);
        canvas.Scale(scale);
        canvas.DrawPicture(drawing);
        return bitmap;
    }

    /// <summary>Returns the smallest area with all visible pixels, or a single pixel if there are none.</summary>
    static SKRectI FindVisibleArea(SKBitmap bitmap)
    {
        var pixels = MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan());
        int left = bitmap.Width;
        int top = bitmap.Height;
        int right = 0;
        int bottom = 0;

        for (int y = 0; y < bitmap.Height; y++)
        {
            var row = pixels.Slice(y * bitmap.Width, bitmap.Width);
            int firstVisible = row.IndexOfAnyExcept(0u);
            if (firstVisible < 0) continue;

            left = Math.Min(left, firstVisible);
            right = Math.Max(right, row.LastIndexOfAnyExcept(0u) + 1);
            top = Math.Min(top, y);
            bottom = y + 1;
        }

        return right == 0 ? new SKRectI(0, 0, 1, 1) : new SKRectI(left, top, right, bottom);
    }
}
