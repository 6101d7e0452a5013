/*
 * Puts the save system through three kinds of trouble and compares what loads afterwards with what
 * was known to be on disk. One test kills SaveLoop in a separate process, one gives damaged bytes
 * to the loader in this process, and one saves to a SmallDisk. They share the static state of
 * Device, Preferences and SaveDataManager, so UseFolder has to choose the folder before Init loads
 * from it.
 */
using System.Diagnostics;
using System.Runtime.Versioning;
using Tormalyn;
using static Tormalyn.SaveDataManager;

namespace Tests.Persistence;

/// <summary>Tests that saved games survive crashes, damaged files, and full or read-only disks.</summary>
[Trait("Speed", "Slow")]
public class SaveRecoveryTests : SaveTestBase
{
    [Fact]
    public async Task Killing_the_game_loses_no_completed_save()
    {
        const int playerCount = 6, killCount = 35;
        // The games run in parallel as processes of their own, but checking their files goes
        // through static state in this process, so only one player at a time may load.
        var saveDataLock = new Lock();
        var errors = new List<string>();
        await Task.WhenAll(Enumerable.Range(0, playerCount).Select(player => Task.Run(() => PlayAndKill(player))));

        Assert.Empty(errors);

        void PlayAndKill(int player)
        {
            string folder = Directory.CreateDirectory(Path.Combine(Folder, "player" + player)).FullName;
            var random = new Random(player);
            int lastCompletedSave = 0;
            for (int i = 0; i < killCount; i++)
            {
                // A game that was killed before it printed a number returns 0, so the highest
                // number of the earlier rounds stays the minimum.
                lastCompletedSave = Math.Max(lastCompletedSave, SaveUntilKilled(folder, random));
                lock (saveDataLock)
                {
                    UseFolder(folder);
                    Init();
                    int[] numbers =
                        [.. SaveData.Players.SelectMany(hero => new[] { hero.currentGold, hero.giftPieces })];
                    // Each save writes one number to all heroes, so two different numbers mean a
                    // mix of two saves. A higher number is fine, because SaveLoop prints only
                    // every third one: after "12" was printed, 13 everywhere passes, while 11, or
                    // 12 beside 13, is an error.
                    if (numbers[0] < lastCompletedSave || numbers.Distinct().Count() > 1)
                    {
                        errors.Add($"{lastCompletedSave} was saved, {string.Join(", ", numbers)} came back.");
                    }
                }
            }
            // Without this check, the test would also pass if no game ever lived long enough to
            // complete a save.
            Assert.True(lastCompletedSave > killCount);
        }
    }

    /// <summary>
    /// Runs <see cref="SaveLoop"/> for a random time and kills it. Returns the number of the last completed save, or 0.
    /// </summary>
    static int SaveUntilKilled(string folder, Random random)
    {
        using var game = Process.Start(new ProcessStartInfo("dotnet", [typeof(SaveLoop).Assembly.Location, folder])
        {
            RedirectStandardOutput = true,
        })!;
        string? firstLine = null;
        // In about one of five rounds the kill doesn't wait for a first save, so it can also hit
        // the game while it starts.
        if (random.Next(5) > 0) firstLine = game.StandardOutput.ReadLine();
        Thread.Sleep(random.Next(40));
        game.Kill();
        string otherLines = game.StandardOutput.ReadToEnd();
        game.WaitForExit();

        // Numbers printed between the first line and the kill count too: "3" followed by "6" and
        // "9" returns 9. If nothing was printed, only empty entries remain and the result is 0.
        string[] lines = $"{firstLine}\n{otherLines}".Split('\n', StringSplitOptions.RemoveEmptyEntries);
        return lines.Select(int.Parse).LastOrDefault();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Damaged_save_neither_crashes_the_game_nor_loses_heroes_that_have_a_backup(bool isLegacy)
    {
        ExpectsErrors = true;
        Init();
        RandomSaveData.Fill(SaveData);
        byte[] save = isLegacy ? SaveToBytes_Legacy() : SavePlayerDataToBytes();
        string saveText = Convert.ToBase64String(save);
        var random = new Random(7);
        int loadedCount = 0, refusedCount = 0;
        for (int i = 0; i < 1000; i++)
        {
            bool hasBackup = i % 4 == 0;
            Preferences.Set("playerDef", hasBackup ? saveText : "");
            File.WriteAllBytes(HeroFile, FileDamage.CreateDamagedCopy(save, random));
            Errors.Clear();

            // A damaged length must not make the loader reserve huge arrays, so each load may
            // allocate 50 MB at most.
            long allocatedBefore = GC.GetAllocatedBytesForCurrentThread();
            var loadedSave = LoadPlayerData()!;
            foreach (var hero in loadedSave.Players) hero.InitAll();
            Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - allocatedBefore, 0, 50_000_000);

            Assert.Equal(3, loadedSave.Players.Length);
            bool isNewGame = loadedSave.Players[0].level == 1 && loadedSave.Players[2].level == 1;
            if (isNewGame)
            {
                Assert.False(hasBackup);
                Assert.NotEmpty(Errors);
                refusedCount++;
            }
            else
            {
                loadedCount++;
            }
        }

        // The 250 rounds with a backup all count as loaded, so more than 100 heroes must also come
        // from the damaged file alone. The second limit proves that the damage is often bad enough
        // to be refused.
        Assert.True(loadedCount > 350 && refusedCount > 150, $"{loadedCount} loaded, {refusedCount} refused");
    }

    [SmallDiskTheory]
    [InlineData(false)]
    [InlineData(true)]
    [UnsupportedOSPlatform("windows")]
    public void Full_or_read_only_disk_shows_a_warning_and_keeps_the_last_save(bool isReadOnly)
    {
        ExpectsErrors = true;
        // With root permissions, this mounts an empty disk over the folder, so the preferences
        // have to be opened again. The disk is released at the end of the method, before Dispose
        // deletes the folder.
        using var disk = new SmallDisk(Folder);
        UseFolder(Folder);
        Init();
        SaveData.Players[0].currentGold = 500;
        SavePlayerData();

        Assert.True(Preferences.Flush());

        byte[] lastSave = File.ReadAllBytes(HeroFile);
        Errors.Clear();

        if (isReadOnly) disk.Lock();
        else disk.Fill();
        for (int i = 0; i < 3; i++)
        {
            SaveData.Players[0].currentGold++;
            SavePlayerData();
            Assert.False(Preferences.Flush());
        }

        // Three saves failed, but the player sees only one message.
        Assert.Equal(["Not Saved!"], Notices);

        string expectedError = $"[SaveManager](Error): Error saving to path: [{Folder}/tyd.dat].";
        Assert.Contains(Errors, line => line.StartsWith(expectedError));
        Assert.Equal(lastSave, File.ReadAllBytes(HeroFile));

        // Restart would flush first. This only reads the disk, so the unsaved 503 in memory gives
        // way to 500.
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
