namespace Tests.Persistence;

public class ErrorFileTests : SaveTestBase
{
    string ErrorFilePath => Path.Combine(Folder, "errors.txt");

    [Fact]
    public void Full_error_file_keeps_the_latest_errors()
    {
        for (int start = 0; start < 20; start++)
        {
            var file = new ErrorFile(ErrorFilePath, "Version 1");
            for (int i = 0; i < 1000; i++) Assert.True(file.Add($"Error {i % 100} of start {start}"));
            Assert.True(file.Add(new string('\ud83d', 10_000_000)));
        }

        Assert.InRange(new FileInfo(ErrorFilePath).Length, 50_000, 250_000);
        Assert.Single(File.ReadAllLines(ErrorFilePath), "Error 99 of start 19");
    }

    [Fact]
    public void Error_is_written_with_the_game_version_but_without_the_user_name()
    {
        string home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        Assert.True(new ErrorFile(ErrorFilePath, "Version 1").Add("An earlier error"));
        Assert.True(new ErrorFile(ErrorFilePath, "Version 2").Add($"{home}/saves can't be read."));

        string[] lines = File.ReadAllLines(ErrorFilePath);
        Assert.EndsWith("Version 2", lines[^3]);
        Assert.Equal("~/saves can't be read.", lines[^2]);
    }
}
