namespace Tormalyn;

/// <summary>The paths at which copies of the same file may be stored.</summary>
public class DataLocation
{
    public List<string> Paths = [];

    /// <summary>Appends a text, such as a file name, to each path that isn't empty.</summary>
    public void Append(string value)
    {
        for (int i = 0; i < Paths.Count; i++)
        {
            if (Paths[i] != "") Paths[i] += value;
        }
    }

    /// <summary>Deletes the files at all paths.</summary>
    public void Clear()
    {
        foreach (string path in Paths)
        {
            if (SaveDataManager.IsValidFilepath(path)) File.Delete(path);
        }
    }

    public override string ToString()
    {
        if (Paths.Count == 0) return "Empty";

        return string.Join(", ", Paths.Select((path, index) => $"[Path {index}: {path}]"));
    }
}
