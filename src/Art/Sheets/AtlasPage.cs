/*
 * Packs rendered sprites onto atlas pages and draws a finished page as a bitmap. Pack searches for
 * an image order and a page width, and FillPages turns each such pair into pages with a
 * RectanglePacker. GetSize ranks the results, so the search itself knows nothing about positions.
 * Widths inside the search include one gap, which is cut off again when a page is created.
 */
namespace Art.Sheets;

/// <summary>One page of a texture atlas: images placed side by side, at most 2048 x 2048 pixels.</summary>
sealed record AtlasPage(SKSizeI Size, IReadOnlyList<(RenderedSprite Image, SKPointI Position)> Placements)
{
    const int maxSize = 2048;
    const int gap = 2;

    /// <summary>
    /// Places the images on as few and as small pages as possible. Starts with the best of several orders and page
    /// widths, and then tries random changes of both.
    /// </summary>
    public static List<AtlasPage> Pack(IReadOnlyCollection<RenderedSprite> images)
    {
        const int widthStep = 60;
        const int randomAttempts = 5000;
        const int maxWidthChange = 20;

        // There must be at least one image, since Max throws for an empty collection. No width
        // below this one is tried, so the widest image and its gap always fit.
        int minWidth = images.Max(image => image.Pixels.Width) + gap;
        int maxWidth = Math.Max(minWidth, maxSize);
        var tallestFirst = images
            .OrderByDescending(image => image.Pixels.Height)
            .ThenByDescending(image => image.Pixels.Width)
            .ToList();
        // Sorting is stable, so images of equal width stay ordered from tallest to shortest.
        var widestFirst = tallestFirst.OrderByDescending(image => image.Pixels.Width).ToList();
        var largestFirst = tallestFirst.OrderByDescending(image => image.Pixels.Width * image.Pixels.Height).ToList();
        List<RenderedSprite>[] orders = [tallestFirst, widestFirst, largestFirst];

        // With a minWidth of 500, this tries 26 widths from 2048 down to 548, each with three
        // orders. MinBy keeps the first of equal results, which is the wider one.
        var (order, width, pages) = Enumerable.Range(0, (maxWidth - minWidth) / widthStep + 1)
            .Select(step => maxWidth - step * widthStep)
            .SelectMany(width => orders.Select(order => (order, width, Pages: FillPages(order, width))))
            .MinBy(attempt => GetSize(attempt.Pages));

        // The fixed seed gives the same pages in each build.
        var random = new Random(Seed: 0);
        for (int i = 0; i < randomAttempts; i++)
        {
            // The random calls must keep their sequence, or the same seed leads to other pages.
            var newOrder = MoveRandomImage(order, random);
            int widthChange = random.Next(-maxWidthChange, maxWidthChange + 1);
            int newWidth = Math.Clamp(width + widthChange, minWidth, maxWidth);
            var newPages = FillPages(newOrder, newWidth);
            // An equally good attempt is accepted too, so the search can move on through ties
            // without ever getting worse.
            bool isLarger = GetSize(newPages).CompareTo(GetSize(pages)) > 0;
            if (isLarger) continue;

            order = newOrder;
            width = newWidth;
            pages = newPages;
        }

        return pages;
    }

    public SKBitmap ToBitmap()
    {
        var bitmap = new SKBitmap(Size.Width, Size.Height);
        using var canvas = new SKCanvas(bitmap);
        foreach (var (image, position) in Placements)
            canvas.DrawBitmap(image.Pixels, position.X, position.Y, SKSamplingOptions.Default);
        return bitmap;
    }

    /// <summary>Returns values to compare: fewer pages are better, and then a smaller area.</summary>
    static (int PageCount, int Area) GetSize(List<AtlasPage> pages) =>
        (pages.Count, pages.Sum(page => page.Size.Width * page.Size.Height));

    static List<RenderedSprite> MoveRandomImage(List<RenderedSprite> order, Random random)
    {
        // Works on a copy, because the caller keeps the old order if the attempt is rejected.
        var newOrder = order.ToList();
        int index = random.Next(newOrder.Count);
        newOrder.RemoveAt(index);
        // The upper bound is exclusive and newOrder is one image shorter. With 4 images, the
        // position is 0 to 3, and 3 appends.
        newOrder.Insert(random.Next(order.Count), order[index]);
        return newOrder;
    }

    static List<AtlasPage> FillPages(List<RenderedSprite> images, int width)
    {
        var pages = new List<AtlasPage>();
        while (images.Count > 0)
        {
            // The extra height makes room for the gap below the lowest image, so a page can still
            // use all 2048 pixels.
            var packer = new RectanglePacker(width, maxSize + gap);
            var placements = new List<(RenderedSprite, SKPointI)>();
            var remaining = new List<RenderedSprite>();

            foreach (var image in images)
            {
                // Each image claims a gap to its right and below: 100 x 50 pixels take up 102 x
                // 52.
                var position = packer.TryPlace(image.Pixels.Width + gap, image.Pixels.Height + gap);
                // An image that doesn't fit waits for the next page, while later, smaller ones may
                // still fill this page.
                if (position is null)
                    remaining.Add(image);
                else
                    placements.Add((image, position.Value));
            }

            // The width counts in full even if the images leave space at the right, which is why
            // Pack varies it.
            pages.Add(new AtlasPage(new SKSizeI(width - gap, packer.Height - gap), placements));
            images = remaining;
        }

        return pages;
    }
}
