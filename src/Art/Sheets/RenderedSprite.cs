using System.Runtime.InteropServices;
using System.Security.Cryptography;

namespace Art.Sheets;

/// <summary>
/// A sprite as pixels, cropped to its visible part. <paramref name="Left"/> and <paramref name="Top"/> are the position
/// of the top left corner relative to the pivot, in these pixels.
/// </summary>
public sealed record RenderedSprite(Sprite Sprite, SKBitmap Pixels, int Left, int Top)
{
    const int Rough = 8, Reach = 2600;

    public static RenderedSprite Render(Sprite sprite, float scale = 1)
    {
        // A small preview shows which area is visible, so that the full image needs no more memory than necessary.
        using var print =
            DrawArea(sprite, new SKRectI(-Reach / Rough, -Reach / Rough, Reach / Rough, Reach / Rough), 1f / Rough);
        var seen = Visible(print);
        int Edge(int rough) => (int)MathF.Floor((rough * Rough - Reach) * scale);
        var area = new SKRectI(Edge(seen.Left - 1), Edge(seen.Top - 1), Edge(seen.Right + 1), Edge(seen.Bottom + 1));
        using var whole = DrawArea(sprite, area, scale);
        var edge = Visible(whole);
        using var cut = new SKBitmap();
        whole.ExtractSubset(cut, edge);
        return new RenderedSprite(sprite, cut.Copy(), area.Left + edge.Left, area.Top + edge.Top);
    }

    /// <summary>A hash that is equal for images with the same pixels.</summary>
    public string PixelHash => $"{Pixels.Width} {Convert.ToHexString(SHA256.HashData(Pixels.GetPixelSpan()))}";

    static SKBitmap DrawArea(Sprite sprite, SKRectI area, float scale)
    {
        var bitmap = new SKBitmap(area.Width, area.Height);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        canvas.Translate(-area.Left, -area.Top);
        canvas.Scale(scale);
        sprite.Draw(new Pen(canvas));
        return bitmap;
    }

    static SKRectI Visible(SKBitmap bitmap)
    {
        var pixels = MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan());
        int left = bitmap.Width;
        int top = bitmap.Height;
        int right = 0;
        int bottom = 0;
        for (int y = 0; y < bitmap.Height; y++)
        {
            var row = pixels.Slice(y * bitmap.Width, bitmap.Width);
            int first = row.IndexOfAnyExcept(0u);
            if (first < 0) continue;
            left = Math.Min(left, first);
            right = Math.Max(right, row.LastIndexOfAnyExcept(0u) + 1);
            top = Math.Min(top, y);
            bottom = y + 1;
        }

        return right == 0 ? new SKRectI(0, 0, 1, 1) : new SKRectI(left, top, right, bottom);
    }
}
