namespace Tests;

/// <summary>Where the project and what its build has made are found, wherever a test's own file lies.</summary>
public static class Folders
{
    public static string Project => Path.GetFullPath("../../../..", AppContext.BaseDirectory);

    /// <summary>A picture, a sound or an index of the build: "art/index.txt".</summary>
    public static string GetBuildOutput(string path) => Path.Combine(Project, "out", path);
}
