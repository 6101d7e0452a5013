using System.Collections.Concurrent;

namespace Art.Sheets;

/// <summary>
/// Keeps a folder of sheets in step with the code, room by room, with one index of where each sprite lies.
/// </summary>
public static class SheetBuilder
{
    /// <summary>Whether there was anything to renew.</summary>
    public static bool RedrawOutdatedSheets(IReadOnlyList<SpriteGroup> groups, string folder)
    {
        string all = Path.Combine(folder, "index.txt");
        var old = groups.Where(room => !room.IsUpToDate(folder)).ToList();
        if (old.Count == 0 && File.Exists(all)) return false;

        Directory.CreateDirectory(folder);
        File.Delete(all);
        Renew(old, folder);
        var index = groups.SelectMany(room => File.ReadLines(room.GetIndexPath(folder)).Skip(1)).ToList();
        if (index.CountBy(line => line.Split(' ')[0]).FirstOrDefault(name => name.Value > 1).Key is { } twice)
            throw new InvalidDataException($"Two sprites are named {twice}.");
        Report(groups, folder);
        File.WriteAllLines(all, [SpriteSheet.IndexHeader, .. index]);
        return true;
    }

    static void Renew(IReadOnlyList<SpriteGroup> rooms, string folder)
    {
        foreach (var old in rooms.Select(room => Path.Combine(folder, room.Name)).Where(Directory.Exists))
            Directory.Delete(old, recursive: true);

        // The long ones first, so that none is left to a single processor at the end.
        var work = rooms.SelectMany(room => room.Sheets.Select(sheet => (Room: room, Sheet: sheet)))
            .OrderByDescending(job => job.Sheet.Sprites.Count).ToList();
        var lines = new ConcurrentBag<(SpriteGroup Room, string Line)>();
        int done = 0;
        Parallel.ForEach(Partitioner.Create(work, EnumerablePartitionerOptions.NoBuffering), job =>
        {
            foreach (string line in job.Sheet.WritePages(folder, job.Room.Name)) lines.Add((job.Room, line));
            AssetBuild.ShowProgress("Drawing sheets:", Interlocked.Increment(ref done), work.Count);
        });

        // The stamp comes last: a run that was broken off begins again.
        foreach (var room in rooms)
            File.WriteAllLines(room.GetIndexPath(folder),
                lines.Where(line => line.Room == room).Select(line => line.Line).Order(StringComparer.Ordinal).Prepend(room.SourceHash));
    }

    static void Report(IReadOnlyList<SpriteGroup> rooms, string folder)
    {
        var sizes = rooms.Select(room =>
        {
            var pages = Directory.GetFiles(Path.Combine(folder, room.Name), "*.png");
            return (room.Name, Pages: pages.Length, Disk: pages.Sum(page => new FileInfo(page).Length) / 1e6,
                Texture: pages.Select(page => SKBitmap.DecodeBounds(page)).Sum(page => page.Width * page.Height * 4L) / 1e6);
        }).ToList();
        Console.WriteLine("room     pages  MB on disk  MB of texture");
        foreach (var (name, pages, disk, texture) in sizes.Append(
            ("all", sizes.Sum(room => room.Pages), sizes.Sum(room => room.Disk), sizes.Sum(room => room.Texture))))
            Console.WriteLine($"{name,-8} {pages,5} {disk,11:0.0} {texture,14:0}");
    }
}
