using System.Globalization;

namespace Art.Sheets;

/// <summary>
/// Sprites that are loaded together. <see cref="Scale"/> 1 draws a pixel for each one of a screen 1536 wide.
/// </summary>
public sealed record SpriteSheet(string Name, float Scale, IReadOnlyList<Sprite> Sprites)
{
    public const string IndexHeader = "# name page x y width height pivotX pivotY border scale";

    /// <summary>Writes the pages and returns the lines of the index.</summary>
    public IEnumerable<string> WritePages(string folder, string groupName)
    {
        // Frames that are alike share one place under several names.
        var alike = Sprites.Select(sprite => RenderedSprite.Render(sprite, Scale)).GroupBy(picture => picture.PixelHash)
            .ToDictionary(same => same.First(), same => same.ToList());
        return AtlasPage.Pack(alike.Keys).SelectMany((page, number) =>
        {
            string name = $"{groupName}/{Name}_{number}";
            using var print = page.ToBitmap();
            Png.Save(print, Path.Combine(folder, name + ".png"));
            return page.Placements.SelectMany(place => alike[place.Picture].Select(picture => Line(picture, name, place.At)));
        });
    }

    string Line(RenderedSprite picture, string page, SKPointI at) => string.Create(CultureInfo.InvariantCulture,
        $"{picture.Sprite.Name} {page} {at.X} {at.Y} {picture.Pixels.Width} {picture.Pixels.Height} {-picture.Left} {-picture.Top} {picture.Sprite.Border} {Scale}");
}
