using System.Diagnostics;
using System.Runtime.Versioning;
using Tormalyn;
using static Tormalyn.SaveDataManager;

namespace Tests.Persistence;

/// <summary>Crashes, damaged files and disks that take nothing more.</summary>
[Trait("Speed", "Slow")]
public class SaveRecoveryTests : SaveTestBase
{
    [Fact]
    public async Task A_killed_game_loses_nothing_that_was_saved()
    {
        const int players = 6, kills = 35;
        var checks = new Lock();
        var faults = new List<string>();
        await Task.WhenAll(Enumerable.Range(0, players).Select(player => Task.Run(() =>
        {
            string folder = Directory.CreateDirectory(Path.Combine(Folder, "player" + player)).FullName;
            var random = new Random(player);
            int told = 0;
            for (int kill = 0; kill < kills; kill++)
            {
                told = Math.Max(told, SaveUntilKilled(folder, random));
                lock (checks)
                {
                    UseFolder(folder);
                    Init();
                    int[] numbers = [.. SaveData.Players.SelectMany(hero => new[] { hero.currentGold, hero.giftPieces })];
                    if (numbers[0] < told || numbers.Distinct().Count() > 1)
                        faults.Add($"{told} was saved, {string.Join(", ", numbers)} came back.");
                }
            }
            Assert.True(told > kills);
        })));
        Assert.Empty(faults);
    }

    /// <summary>Returns the number of the last save that was said to be on disk, or 0.</summary>
    static int SaveUntilKilled(string folder, Random random)
    {
        using var game = Process.Start(new ProcessStartInfo("dotnet", [typeof(SaveLoop).Assembly.Location, folder])
        {
            RedirectStandardOutput = true,
        })!;
        string? first = null;
        if (random.Next(5) > 0) first = game.StandardOutput.ReadLine();
        Thread.Sleep(random.Next(40));
        game.Kill();
        string rest = game.StandardOutput.ReadToEnd();
        game.WaitForExit();
        return $"{first}\n{rest}".Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse).LastOrDefault();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Damaged_copies_load_fall_back_or_are_refused(bool isLegacy)
    {
        ExpectsErrors = true;
        Init();
        RandomSaveData.Fill(SaveData);
        byte[] whole = isLegacy ? SaveToBytes_Legacy() : SavePlayerDataToBytes();
        var random = new Random(7);
        string second = Convert.ToBase64String(whole);
        int loaded = 0, refused = 0;
        for (int i = 0; i < 1000; i++)
        {
            bool hasSecond = i % 4 == 0;
            Preferences.Set("playerDef", hasSecond ? second : "");
            File.WriteAllBytes(HeroFile, FileDamage.CreateDamagedCopy(whole, random));
            Errors.Clear();
            long memory = GC.GetAllocatedBytesForCurrentThread();
            var save = LoadPlayerData()!;
            foreach (var hero in save.Players) hero.InitAll();
            Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - memory, 0, 50_000_000);
            Assert.Equal(3, save.Players.Length);
            if (save.Players[0].level != 1 || save.Players[2].level != 1) loaded++;
            else
            {
                Assert.False(hasSecond);
                Assert.NotEmpty(Errors);
                refused++;
            }
        }
        Assert.True(loaded > 350 && refused > 150, $"{loaded} loaded, {refused} refused");
    }

    [SmallDiskTheory]
    [InlineData(false)]
    [InlineData(true)]
    [UnsupportedOSPlatform("windows")]
    public void A_disk_that_takes_nothing_more_keeps_what_it_has(bool isReadOnly)
    {
        ExpectsErrors = true;
        using var disk = new SmallDisk(Folder);
        UseFolder(Folder);
        Init();
        SaveData.Players[0].currentGold = 500;
        SavePlayerData();
        Assert.True(Preferences.Flush());
        byte[] old = File.ReadAllBytes(HeroFile);
        Errors.Clear();

        if (isReadOnly) disk.Lock();
        else disk.Fill();
        for (int i = 0; i < 3; i++)
        {
            SaveData.Players[0].currentGold++;
            SavePlayerData();
            Assert.False(Preferences.Flush());
        }
        Assert.Equal(["Not Saved!"], Notices);
        Assert.Contains(Errors, line => line.StartsWith($"[SaveManager](Error): Error saving to path: [{Folder}/tyd.dat]."));
        Assert.Equal(old, File.ReadAllBytes(HeroFile));
        UseFolder(Folder);
        Init();
        Assert.Equal(500, SaveData.Players[0].currentGold);

        if (isReadOnly) disk.Unlock();
        else disk.Empty();
        SaveData.Players[0].currentGold = 600;
        SavePlayerData();
        Assert.True(Preferences.Flush());
        Restart();
        Assert.Equal(600, SaveData.Players[0].currentGold);
    }
}
