namespace Tormalyn;

/// <summary>The places of one file. Each may hold a copy.</summary>
public class DataLocation
{
    public List<string> Paths = [];

    public void Append(string value)
    {
        for (int i = 0; i < Paths.Count; i++)
            if (Paths[i] != "") Paths[i] += value;
    }

    /// <summary>Deletes the copies.</summary>
    public void Clear()
    {
        foreach (string path in Paths)
            if (SaveDataManager.IsValidFilepath(path)) File.Delete(path);
    }

    public override string ToString() =>
        Paths.Count == 0 ? "Empty" : string.Join(", ", Paths.Select((path, index) => $"[Path {index}: {path}]"));
}
