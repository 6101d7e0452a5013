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
        string all = Path.Combine(folder, "index.txt");
        var old = groups.Where(group => !group.IsUpToDate(folder)).ToList();
        if (old.Count == 0 && File.Exists(all)) return false;

        Directory.CreateDirectory(folder);
        File.Delete(all);
        Renew(old, folder);
        var index = groups.SelectMany(group => File.ReadLines(group.GetIndexPath(folder)).Skip(1)).ToList();
        if (index.CountBy(line => line.Split(' ')[0]).FirstOrDefault(name => name.Value > 1).Key is { } twice)
            throw new InvalidDataException($"Two sprites are named {twice}.");
        Report(groups, folder);
        File.WriteAllLines(all, [SpriteSheet.IndexHeader, .. index]);
        return true;
    }

    static void Renew(IReadOnlyList<SpriteGroup> rooms, string folder)
    {
        foreach (var old in rooms.Select(group => Path.Combine(folder, group.Name)).Where(Directory.Exists))
            Directory.Delete(old, recursive: true);

        // The longest jobs come first, so that no single processor is left with a long one at the end.
        var work = rooms.SelectMany(group => group.Sheets.Select(sheet => (Room: group, Sheet: sheet)))
            .OrderByDescending(job => job.Sheet.Sprites.Count).ToList();
        var lines = new ConcurrentBag<(SpriteGroup Room, string Line)>();
        int done = 0;
        Parallel.ForEach(Partitioner.Create(work, EnumerablePartitionerOptions.NoBuffering), job =>
        {
            foreach (string line in job.Sheet.WritePages(folder, job.Room.Name)) lines.Add((job.Room, line));
            AssetBuild.ShowProgress("Drawing sheets:", Interlocked.Increment(ref done), work.Count);
        });

        // The index with the hash is written last, so that an interrupted run starts again.
        foreach (var group in rooms)
        {
            File.WriteAllLines(
                group.GetIndexPath(folder),
                lines.Where(line => line.Room == group)
                    .Select(line => line.Line)
                    .Order(StringComparer.Ordinal)
                    .Prepend(group.SourceHash));
        }
    }

    static void Report(IReadOnlyList<SpriteGroup> rooms, string folder)
    {
        var sizes = rooms.Select(group =>
        {
            var pages = Directory.GetFiles(Path.Combine(folder, group.Name), "*.png");
            return (
                group.Name,
                Pages: pages.Length,
                Disk: pages.Sum(page => new FileInfo(page).Length) / 1e6,
                Texture: pages.Select(page => SKBitmap.DecodeBounds(page)).Sum(page =>
                    page.Width * page.Height * 4L) / 1e6);
        }).ToList();

        Console.WriteLine("room     pages  MB on disk  MB of texture");
        foreach (
            var (name, pages, disk, texture) in sizes.Append(
                (
                    "all",
                    sizes.Sum(group => group.Pages),
                    sizes.Sum(group => group.Disk),
                    sizes.Sum(group => group.Texture))))
            Console.WriteLine($"{name,-8} {pages,5} {disk,11:0.0} {texture,14:0}");
    }
}
