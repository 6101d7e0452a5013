using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

/// <summary>
/// The code of a program that generates images or sounds, without its comments. The program uses it to find out what it
/// has to create again after a change.
/// </summary>
static partial class SourceCode
{
    /// <summary>The files that declare a type or an extension method with this name.</summary>
    static readonly ILookup<string, string> filesByName = GetFiles()
        .SelectMany(file => Declaration().Matches(Read(file)).Select(match => (Name: match.Groups["name"].Value, file)))
        .ToLookup(row => row.Name, row => row.file);

    /// <summary>Returns a hash of all C# files.</summary>
    public static string HashAllFiles() => Hash(GetFiles());

    /// <summary>
    /// Returns a hash of all files in a folder that this code uses, directly or through other files. A file uses another
    /// one if it contains the name of a type or an extension method in it.
    /// </summary>
    public static string HashUsedFiles(string code, string folder = "")
    {
        var files = new HashSet<string>();
        AddUsedFiles(code);
        AddUsedFiles(ReadProjectFile());
        return Hash(files.Where(file => file.StartsWith(Path.Join(".", folder))));

        void AddUsedFiles(string code)
        {
            foreach (string name in Word().Matches(code).Select(word => word.Value).Distinct())
                foreach (string file in filesByName[name].Where(files.Add)) AddUsedFiles(Read(file));
        }
    }

    /// <summary>The project file is always included, since it has the versions of the packages.</summary>
    static string Hash(IEnumerable<string> files)
    {
        string code = string.Concat(files.Order(StringComparer.Ordinal).Select(Read).Prepend(ReadProjectFile()));
        return Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(code)));
    }

    static IEnumerable<string> GetFiles() =>
        Directory.GetFiles(".", "*.cs", SearchOption.AllDirectories)
            .Where(file => !file.StartsWith(Path.Join(".", "obj")));

    /// <summary>Returns the text of a file without empty lines and those that only contain a comment.</summary>
    static string Read(string file) =>
        string.Join('\n', File.ReadLines(file).Where(line => line.AsSpan().Trim() is not "" and not ['/', '/', ..]));

    static string ReadProjectFile() => File.ReadAllText(Directory.GetFiles(".", "*.csproj").Single());

    // Types inside others aren't needed, since code that uses them also contains the name of the outer type.
    [GeneratedRegex(
        @"^(?! ).*?\b(class|struct|interface|enum|record)( class| struct)? (?<name>\w+)|(?<name>\w+)(<.+>)?\(\s*this ",
        RegexOptions.Multiline)]
    private static partial Regex Declaration();

    [GeneratedRegex(@"\w+")]
    private static partial Regex Word();
}
