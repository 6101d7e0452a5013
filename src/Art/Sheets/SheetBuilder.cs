using System.Collections.Concurrent;

namespace Art.Sheets;

/// <summary>
/// Redraws the sprite sheets whose source code has changed, and writes one index with the positions of all sprites.
/// </summary>
public static class SheetBuilder
{
    /// <summary>Returns true if any sheet was outdated or missing.</summary>
    public static bool RedrawOutdatedSheets(IReadOnlyList<SpriteGroup> groups, string folder)
    {
        string indexPath = Path.Combine(folder, "index.txt");
        var outdatedGroups = groups.Where(group => !group.IsUpToDate(folder)).ToList();
        if (outdatedGroups.Count == 0 && File.Exists(indexPath)) return false;

        Directory.CreateDirectory(folder);
        File.Delete(indexPath);
        Redraw(outdatedGroups, folder);

        var lines = groups.SelectMany(group => File.ReadLines(group.GetIndexPath(folder)).Skip(1)).ToList();
        ThrowIfNameIsUsedTwice(lines);
        PrintSizes(groups, folder);
        File.WriteAllLines(indexPath, [SpriteSheet.IndexHeader, .. lines]);
        return true;
    }

    static void Redraw(IReadOnlyList<SpriteGroup> groups, string folder)
    {
        foreach (var groupFolder in groups.Select(group => Path.Combine(folder, group.Name)).Where(Directory.Exists))
            Directory.Delete(groupFolder, recursive: true);

        // The longest jobs come first, so that no single processor is left with a long one at the end.
        var jobs = groups.SelectMany(group => group.Sheets.Select(sheet => (Group: group, Sheet: sheet)))
            .OrderByDescending(job => job.Sheet.Sprites.Count)
            .ToList();
        var indexLines = new ConcurrentBag<(SpriteGroup Group, string Text)>();
        int doneCount = 0;

        AssetBuild.RunInParallel(jobs, job =>
        {
            foreach (string line in job.Sheet.WritePages(folder, job.Group.Name)) indexLines.Add((job.Group, line));

            // One thread frees the memory of all drawings. Unless the others wait for it, it falls behind by a gigabyte.
            GC.WaitForPendingFinalizers();
            AssetBuild.ShowProgress("Drawing pictures:", Interlocked.Increment(ref doneCount), jobs.Count);
        });

        // The index of a group starts with the hash of its source code. It is written last, so that an interrupted run
        // starts again.
        foreach (var group in groups)
        {
            var lines = indexLines.Where(line => line.Group == group)
                .Select(line => line.Text)
                .Order(StringComparer.Ordinal);
            File.WriteAllLines(group.GetIndexPath(folder), lines.Prepend(group.SourceHash));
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
