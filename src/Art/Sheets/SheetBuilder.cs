namespace Art.Sheets;

/// <summary>
/// Paints the sprite sheets whose drawings have changed, and writes one index with the positions of all sprites.
/// </summary>
public static class SheetBuilder
{
    public static void UpdateSheets(IReadOnlyList<SpriteGroup> groups, string folder)
    {
        foreach (var group in groups) Directory.CreateDirectory(Path.Combine(folder, group.Name));

        // The longest jobs come first, so that no single processor is left with a long one at the end.
        var sheets = groups.SelectMany(group => group.Sheets).ToList();
        var changedSheets = sheets.Where(sheet => !sheet.IsUpToDate(folder))
            .OrderByDescending(sheet => sheet.Sprites.Count)
            .ToList();
        int doneCount = 0;

        AssetBuild.RunInParallel(changedSheets, sheet =>
        {
            sheet.Update(folder);

            // A single thread of .NET frees the memory of all drawings. Without this pause, it would fall behind by a
            // gigabyte.
            GC.WaitForPendingFinalizers();
            AssetBuild.ShowProgress("Drawing pictures:", Interlocked.Increment(ref doneCount), changedSheets.Count);
        });

        var lines = sheets.SelectMany(sheet => sheet.ReadIndexLines(folder)).Order(StringComparer.Ordinal).ToList();
        ThrowIfNameIsUsedTwice(lines);
        DeleteOldFiles(folder, [.. sheets.Select(sheet => sheet.Name), .. SpriteSheet.GetPages(lines)]);
        if (changedSheets.Count > 0) PrintSizes(groups, folder);
        File.WriteAllLines(Path.Combine(folder, "index.txt"), [SpriteSheet.IndexHeader, .. lines]);
    }

    /// <summary>
    /// Deletes the files of groups and sheets that no longer exist, and pages that are no longer needed.
    /// </summary>
    static void DeleteOldFiles(string folder, HashSet<string> currentNames)
    {
        // The overview images aren't part of the game.
        foreach (var groupFolder in new DirectoryInfo(folder).GetDirectories().Where(group => group.Name != "pictures"))
        {
            foreach (var file in groupFolder.GetFiles())
            {
                string name = $"{groupFolder.Name}/{Path.GetFileNameWithoutExtension(file.Name)}";
                if (!currentNames.Contains(name)) file.Delete();
            }
        }
    }

    static void ThrowIfNameIsUsedTwice(List<string> indexLines)
    {
        var duplicate = indexLines.CountBy(line => line.Split(' ')[0]).FirstOrDefault(name => name.Value > 1);
        if (duplicate.Key is not null) throw new InvalidDataException($"Two sprites are named {duplicate.Key}.");
    }

    static void PrintSizes(IReadOnlyList<SpriteGroup> groups, string folder)
    {
        var sizes = groups.Select(group => MeasureSize(group.Name, Path.Combine(folder, group.Name))).ToList();
        var total = (
            Name: "all",
            Pages: sizes.Sum(size => size.Pages),
            Disk: sizes.Sum(size => size.Disk),
            Texture: sizes.Sum(size => size.Texture));

        Console.WriteLine("group    pages  MB on disk  MB of texture");
        foreach (var (name, pages, disk, texture) in sizes.Append(total))
            Console.WriteLine($"{name,-8} {pages,5} {disk,11:0.0} {texture,14:0}");
    }

    /// <summary>
    /// Returns the number of pages of a group, and their size in megabytes on the disk and in memory.
    /// </summary>
    static (string Name, int Pages, double Disk, double Texture) MeasureSize(string groupName, string groupFolder)
    {
        var pages = Directory.GetFiles(groupFolder, "*.png");
        double bytesOnDisk = pages.Sum(page => new FileInfo(page).Length);
        double textureBytes = pages
            .Select(page => SKBitmap.DecodeBounds(page))
            .Sum(size => size.Width * size.Height * 4L);
        return (groupName, pages.Length, bytesOnDisk / 1e6, textureBytes / 1e6);
    }
}
