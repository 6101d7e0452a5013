namespace Tests;

/// Where the project and what its build has made are found, wherever a test's own file lies.
public static class Folders
{
    public static string Project => Path.GetFullPath("../../../..", AppContext.BaseDirectory);

    /// A picture, a sound or an index of the build: "art/index.txt".
    public static string GetBuildOutput(string path) => Path.Combine(Project, "out", path);
}
