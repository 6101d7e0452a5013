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
        var alike = Sprites.Select(sprite => RenderedSprite.Render(sprite, Scale)).GroupBy(picture => picture.PixelHash)
            .ToDictionary(same => same.First(), same => same.ToList());
        return AtlasPage.Pack(alike.Keys).SelectMany((page, number) =>
        {
            string name = $"{groupName}/{Name}_{number}";
            using var print = page.ToBitmap();
            Png.Save(print, Path.Combine(folder, name + ".png"));
            return page.Placements.SelectMany(place =>
                alike[place.Picture].Select(picture => Line(picture, name, place.At)));
        });
    }

    string Line(RenderedSprite picture, string page, SKPointI at) =>
        string.Create(
            CultureInfo.InvariantCulture,
            $"{picture.Sprite.Name} {page} {at.X} {at.Y} {picture.Pixels.Width} {picture.Pixels.Height} {-picture.Left} {-picture.Top} {picture.Sprite.Border} {Scale}");
}
