using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Art.Sheets;

/// <summary>
/// Sprites that are loaded together. With a <paramref name="Scale"/> of 1, they are drawn with one pixel for each pixel
/// of a screen 1536 pixels wide. <paramref name="Name"/> starts with the name of the group, which is also the folder.
/// </summary>
public sealed record SpriteSheet(string Name, float Scale, IReadOnlyList<Sprite> Sprites, string CodeHash)
{
    public const string IndexHeader = "# name page x y width height pivotX pivotY border scale";

    /// <summary>
    /// Returns the lines of the index for these sprites, and updates their pages. Records the drawings only if their
    /// code has changed, and paints them only if they look different.
    /// </summary>
    public string[] Update(string folder, string paintingCodeHash)
    {
        // Next to its pages, each sheet has a file with both hashes and its lines of the index.
        string file = Path.Combine(folder, Name + ".txt");
        string codeHash = $"{CodeHash} {Scale}";
        string[] old = File.Exists(file) ? File.ReadAllLines(file) : [];
        if (!GetPages(old.Skip(2)).All(page => File.Exists(Path.Combine(folder, page + ".png")))) old = [];
        if (old.ElementAtOrDefault(0) == codeHash) return old[2..];

        // The file is written last, so that an interrupted run starts again.
        File.Delete(file);
        var drawings = Sprites.Select(sprite => sprite.Record()).ToList();
        string drawingsHash = HashDrawings(drawings, paintingCodeHash);
        string[] lines = old.ElementAtOrDefault(1) == drawingsHash ? old[2..] : [.. WritePages(folder, drawings)];
        File.WriteAllLines(file, [codeHash, drawingsHash, .. lines]);
        return lines;
    }

    /// <summary>Returns the pages that these lines of an index mention.</summary>
    public static IEnumerable<string> GetPages(IEnumerable<string> indexLines) =>
        indexLines.Select(line => line.Split(' ')[1]).Distinct();

    string HashDrawings(List<SKPicture> drawings, string paintingCodeHash)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(Encoding.UTF8.GetBytes($"{paintingCodeHash} {Scale}"));
        foreach (var (sprite, drawing) in Sprites.Zip(drawings))
        {
            using var data = drawing.Serialize();
            hash.AppendData(Encoding.UTF8.GetBytes($" {sprite.Name} {sprite.Border} {data.Size} "));
            hash.AppendData(data.AsSpan());
        }

        return Convert.ToHexString(hash.GetHashAndReset());
    }

    /// <summary>Saves the pages as PNG files, and returns one line of the index for each sprite.</summary>
    IEnumerable<string> WritePages(string folder, List<SKPicture> drawings)
    {
        // Frames with equal pixels are stored once, under several names.
        var equalImages = Sprites.Zip(drawings, (sprite, drawing) => RenderedSprite.Render(sprite, drawing, Scale))
            .GroupBy(image => image.PixelHash)
            .ToDictionary(images => images.First(), images => images.ToList());

        return AtlasPage.Pack(equalImages.Keys).SelectMany((page, number) =>
        {
            string pageName = $"{Name}_{number}";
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
