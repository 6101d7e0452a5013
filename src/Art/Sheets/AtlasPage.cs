namespace Art.Sheets;

/// <summary>One page of a texture atlas: sprite images placed side by side, at most 2048 x 2048 pixels.</summary>
sealed record AtlasPage(SKSizeI Size, IReadOnlyList<(RenderedSprite Picture, SKPointI At)> Placements)
{
    const int Most = 2048, Gap = 2;

    /// <summary>Places the images on as few and as small pages as possible, by trying several page widths.</summary>
    public static List<AtlasPage> Pack(IReadOnlyCollection<RenderedSprite> pictures)
    {
        int widest = pictures.Max(picture => picture.Pixels.Width) + Gap;
        var tall = pictures.OrderByDescending(picture => picture.Pixels.Height)
            .ThenByDescending(picture => picture.Pixels.Width)
            .ToList();
        return Enumerable.Range(0, 24)
            .Select(step => Most - step * 80)
            .Where(width => width >= widest)
            .DefaultIfEmpty(widest)
            .Select(width => Fill(tall, width))
            .MinBy(pages => (pages.Count, pages.Sum(page => page.Size.Width * page.Size.Height)))!;
    }

    static List<AtlasPage> Fill(List<RenderedSprite> pictures, int width)
    {
        var pages = new List<AtlasPage>();
        while (pictures.Count > 0)
        {
            var sky = new Skyline(width, Most + Gap);
            var places = new List<(RenderedSprite, SKPointI)>();
            var left = new List<RenderedSprite>();
            foreach (var picture in pictures)
            {
                if (sky.TryPlace(picture.Pixels.Width + Gap, picture.Pixels.Height + Gap) is { } at)
                    places.Add((picture, at));
                else left.Add(picture);
            }

            pages.Add(new AtlasPage(new SKSizeI(width - Gap, sky.Height - Gap), places));
            pictures = left;
        }

        return pages;
    }

    public SKBitmap ToBitmap()
    {
        var sheet = new SKBitmap(Size.Width, Size.Height);
        using var canvas = new SKCanvas(sheet);
        foreach (var (picture, at) in Placements)
            canvas.DrawBitmap(picture.Pixels, at.X, at.Y, SKSamplingOptions.Default);
        return sheet;
    }
}
