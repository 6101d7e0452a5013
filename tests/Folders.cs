namespace Tests;

public static class Folders
{
    /// <summary>The root folder of the project.</summary>
    public static string Project => Path.GetFullPath("../../../..", AppContext.BaseDirectory);

    /// <summary>Returns the full path of a file that the build has created, such as "art/index.txt".</summary>
    public static string GetBuildOutput(string path) => Path.Combine(Project, "out", path);
}
