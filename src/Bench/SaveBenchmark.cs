using Tests.Persistence;
using static Tormalyn.SaveDataManager;

namespace Bench;

/// <summary>Saving and loading heroes at the end of a long life.</summary>
static class SaveBenchmark
{
    const int Saves = 1000, Damages = 200;

    public static void Run()
    {
        RandomSaveData.Fill(SaveData);
        Program.Report("saving three full heroes",
            Program.Median(Times(Saves, static () => ThreadTime.Measure(static () => SavePlayerData()))), "0.00 ms", limit: 1);
        FileQueue.Finish();

        var random = new Random(7);
        Program.ExpectsErrors = true;
        double slowest = new[] { SavePlayerDataToBytes(), SaveToBytes_Legacy() }.SelectMany(whole =>
            Times(Damages, () => Load(FileDamage.CreateDamagedCopy(whole, random)))).Max();
        Program.ExpectsErrors = false;
        Program.Report("the slowest load of a damaged file", slowest, "0 ms", limit: 2000);
    }

    static double[] Times(int count, Func<double> time) => [.. Enumerable.Range(0, count).Select(_ => time())];

    static double Load(byte[] file)
    {
        File.WriteAllBytes(Path.Combine(Device.Folder, "tyd.dat"), file);
        return ThreadTime.Measure(static () => { foreach (var hero in LoadPlayerData()!.Players) hero.InitAll(); });
    }
}
