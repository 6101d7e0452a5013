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
    /// A hash of the code that turns recorded drawings into pages. The lambda is never called, and only refers to that
    /// code.
    /// </summary>
    static readonly string paintingCodeHash = CompiledCode.Hash((SpriteSheet sheet) => sheet.WritePages("", []));

    /// <summary>Returns true if the code has not changed since the sheet was saved, and no file is missing.</summary>
    public bool IsUpToDate(string folder) => ReadSavedSheet(folder).CodeHash == CodeHash;

    /// <summary>Returns a line of the index for each sprite of the saved sheet.</summary>
    public string[] ReadIndexLines(string folder) => ReadSavedSheet(folder).IndexLines;

    /// <summary>Records the drawings, and paints them only if they look different from the saved ones.</summary>
    public void Update(string folder)
    {
        var (indexLines, oldDrawingsHash, _) = ReadSavedSheet(folder);
        var drawings = Sprites.Select(sprite => sprite.Record()).ToList();
        string drawingsHash = HashDrawings(drawings);
        if (drawingsHash != oldDrawingsHash)
        {
            File.Delete(GetInfoPath(folder));
            indexLines = [.. WritePages(folder, drawings)];
        }

        // The code's hash is the end of the file, so that an interrupted run starts again.
        File.WriteAllLines(GetInfoPath(folder), [.. indexLines, drawingsHash, CodeHash]);
    }

    /// <summary>Returns the pages that these lines of an index mention.</summary>
    public static IEnumerable<string> GetPages(IEnumerable<string> indexLines) =>
        indexLines.Select(line => line.Split(' ')[1]).Distinct();

    /// <summary>Returns the path of the text file that is saved next to the pages.</summary>
    string GetInfoPath(string folder) => Path.Combine(folder, Name + ".txt");

    /// <summary>Returns empty texts if the sheet was not saved completely, or if one of its pages is missing.</summary>
    (string[] IndexLines, string DrawingsHash, string CodeHash) ReadSavedSheet(string folder)
    {
        string path = GetInfoPath(folder);
        string[] lines = File.Exists(path) ? File.ReadAllLines(path) : [];
        bool isComplete = lines.Length > 2
            && GetPages(lines[..^2]).All(page => File.Exists(Path.Combine(folder, page + ".png")));
        return isComplete ? (lines[..^2], lines[^2], lines[^1]) : ([], "", "");
    }

    string HashDrawings(List<SKPicture> drawings)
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
    List<string> WritePages(string folder, List<SKPicture> drawings)
    {
        var images = Sprites.Zip(drawings, (sprite, drawing) =>
        {
            using (drawing) return RenderedSprite.Render(sprite, drawing, Scale);
        });

        // Sprites with the same pixels share one place on a page.
        var imagesByPixels = images.ToLookup(image => image.PixelHash);
        var pages = AtlasPage.Pack([.. imagesByPixels.Select(equalImages => equalImages.First())]);

        var indexLines = new List<string>();
        foreach (var (number, page) in pages.Index())
        {
            string pageName = $"{Name}_{number}";
            using var bitmap = page.ToBitmap();
            Png.Save(bitmap, Path.Combine(folder, pageName + ".png"));

            foreach (var (placedImage, position) in page.Placements)
            {
                var equalImages = imagesByPixels[placedImage.PixelHash];
                indexLines.AddRange(equalImages.Select(image => CreateIndexLine(image, pageName, position)));
            }
        }

        return indexLines;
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
