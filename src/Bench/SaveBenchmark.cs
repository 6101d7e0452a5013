using static Tormalyn.SaveDataManager;

namespace Bench;

/// <summary>
/// Measures how long it takes to save and to load the game. The heroes have random values in all fields, so the saved
/// game is as large as it gets.
/// </summary>
static class SaveBenchmark
{
    const int saveCount = 1000;
    const int damagedFileCount = 200;

    public static void Run()
    {
        RandomSaveData.Fill(SaveData);
        var saveTimes = new double[saveCount];
        for (int i = 0; i < saveCount; i++) saveTimes[i] = ThreadTime.Measure(static () => SavePlayerData());
        Program.Report("saving three full heroes", Program.Median(saveTimes), "0.00 ms", limit: 1);
        FileQueue.Finish();

        var random = new Random(7);
        byte[][] files = [SavePlayerDataToBytes(), SaveToBytes_Legacy()];
        Program.ExpectsErrors = true;
        double maxLoadTime = 0;
        foreach (byte[] file in files)
        {
            for (int i = 0; i < damagedFileCount; i++)
            {
                byte[] damagedFile = FileDamage.CreateDamagedCopy(file, random);
                maxLoadTime = Math.Max(maxLoadTime, MeasureLoading(damagedFile));
            }
        }
        Program.ExpectsErrors = false;
        Program.Report("slowest load of a damaged file", maxLoadTime, "0 ms", limit: 2000);
    }

    static double MeasureLoading(byte[] savedGame)
    {
        File.WriteAllBytes(Path.Combine(Device.Folder, "tyd.dat"), savedGame);
        return ThreadTime.Measure(static () =>
        {
            foreach (var hero in LoadPlayerData()!.Players) hero.InitAll();
        });
    }
}
