namespace Art.Sheets;

/// <summary>One page of a texture atlas: images placed side by side, at most 2048 x 2048 pixels.</summary>
sealed record AtlasPage(SKSizeI Size, IReadOnlyList<(RenderedSprite Image, SKPointI Position)> Placements)
{
    const int maxSize = 2048;
    const int gap = 2;

    /// <summary>
    /// Places the images on as few and as small pages as possible, by trying several page widths and orders.
    /// </summary>
    public static List<AtlasPage> Pack(IReadOnlyCollection<RenderedSprite> images)
    {
        int minWidth = images.Max(image => image.Pixels.Width) + gap;
        var tallestFirst = images
            .OrderByDescending(image => image.Pixels.Height)
            .ThenByDescending(image => image.Pixels.Width)
            .ToList();
        var widestFirst = tallestFirst.OrderByDescending(image => image.Pixels.Width).ToList();
        var largestFirst = tallestFirst.OrderByDescending(image => image.Pixels.Width * image.Pixels.Height).ToList();

        // Small random changes of the order often waste less space.
        var mixedOrders = Enumerable.Range(1, 6).Select(round => tallestFirst
            .Select((image, i) => (Image: image, Height: image.Pixels.Height * (1 + GetNoise(round * 1000 + i) / 4)))
            .OrderByDescending(entry => entry.Height)
            .Select(entry => entry.Image)
            .ToList());
        List<RenderedSprite>[] orders = [tallestFirst, widestFirst, largestFirst, .. mixedOrders];
        return Enumerable.Range(0, 96)
            .Select(step => maxSize - step * 20)
            .Where(width => width >= minWidth)
            .DefaultIfEmpty(minWidth)
            .SelectMany(width => orders.Select(order => FillPages(order, width)))
            .MinBy(pages => (pages.Count, pages.Sum(page => page.Size.Width * page.Size.Height)))!;
    }

    public SKBitmap ToBitmap()
    {
        var bitmap = new SKBitmap(Size.Width, Size.Height);
        using var canvas = new SKCanvas(bitmap);
        foreach (var (image, position) in Placements)
            canvas.DrawBitmap(image.Pixels, position.X, position.Y, SKSamplingOptions.Default);
        return bitmap;
    }

    static List<AtlasPage> FillPages(List<RenderedSprite> images, int width)
    {
        var pages = new List<AtlasPage>();
        while (images.Count > 0)
        {
            var skyline = new Skyline(width, maxSize + gap);
            var placements = new List<(RenderedSprite, SKPointI)>();
            var remaining = new List<RenderedSprite>();

            foreach (var image in images)
            {
                var position = skyline.TryPlace(image.Pixels.Width + gap, image.Pixels.Height + gap);
                if (position is null)
                    remaining.Add(image);
                else
                    placements.Add((image, position.Value));
            }

            pages.Add(new AtlasPage(new SKSizeI(width - gap, skyline.Height - gap), placements));
            images = remaining;
        }

        return pages;
    }
}
