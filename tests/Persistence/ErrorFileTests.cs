/*
 * Tests that ErrorFile limits its size over many starts, stores repeated errors once and shortens
 * the home folder to "~".
 */
namespace Tests.Persistence;

public class ErrorFileTests : SaveTestBase
{
    [Fact]
    public void Error_file_stays_small_and_shows_the_latest_error_with_its_version_but_without_the_user_name()
    {
        string path = Path.Combine(Folder, "errors.txt");
        string home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        for (int start = 0; start < 20; start++)
        {
            var file = new ErrorFile(path, "Version 1");
            for (int i = 0; i < 1000; i++) Assert.True(file.Add($"Error {i % 100} of start {start}"));
            // This is half of a surrogate pair, repeated, so the text is both huge and invalid
            // Unicode. Add must still succeed.
            Assert.True(file.Add(new string('\ud83d', 10_000_000)));
        }

        Assert.True(new ErrorFile(path, "Version 2").Add($"{home}/saves can't be read."));

        Assert.InRange(new FileInfo(path).Length, 50_000, 250_000);

        string[] lines = File.ReadAllLines(path);
        // The last start adds this text ten times, for i = 99, 199 and so on up to 999.
        Assert.Single(lines, "Error 99 of start 19");
        Assert.EndsWith("Version 2", lines[^3]);
        Assert.Equal("~/saves can't be read.", lines[^2]);
    }
}
