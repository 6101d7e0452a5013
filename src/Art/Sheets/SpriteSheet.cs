using System.Globalization;

namespace Art.Sheets;

/// <summary>
/// Sprites that are loaded together. With a <paramref name="Scale"/> of 1, they are drawn with one pixel for each pixel
/// of a screen 1536 pixels wide.
/// </summary>
public sealed record SpriteSheet(string Name, float Scale, IReadOnlyList<Sprite> Sprites)
{
    public const string IndexHeader = "# name page x y width height pivotX pivotY border scale";

    /// <summary>Saves the pages as PNG files, and returns one line of the index for each sprite.</summary>
    public IEnumerable<string> WritePages(string folder, string groupName)
    {
        // Frames with equal pixels are stored once, under several names.
        var equalImages = Sprites.Select(sprite => RenderedSprite.Render(sprite, Scale))
            .GroupBy(image => image.PixelHash)
            .ToDictionary(images => images.First(), images => images.ToList());

        return AtlasPage.Pack(equalImages.Keys).SelectMany((page, number) =>
        {
            string pageName = $"{groupName}/{Name}_{number}";
            using var bitmap = page.ToBitmap();
            Png.Save(bitmap, Path.Combine(folder, pageName + ".png"));
            return page.Placements.SelectMany(placement => equalImages[placement.Image]
                .Select(image => CreateIndexLine(image, pageName, placement.Position)));
        });
    }

    string CreateIndexLine(RenderedSprite image, string pageName, SKPointI position)
    {
        var sprite = image.Sprite;
        var pixels = image.Pixels;
        object[] values =
        [
            sprite.Name, pageName, position.X, position.Y, pixels.Width, pixels.Height,
            -image.Left, -image.Top, sprite.Border, Scale,
        ];
        return string.Join(' ', values.Select(value => Convert.ToString(value, CultureInfo.InvariantCulture)));
    }
}
