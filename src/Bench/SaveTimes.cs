/*
 * Takes the median time of 1000 saves with filled heroes, then the slowest of 400 loads, from 200
 * damaged copies of each of two save formats.
 */
using Tests.Persistence;
using static Tormalyn.SaveDataManager;

namespace Bench;

/// Saving and loading heroes at the end of a long life.
static class SaveTimes
{
    const int Saves = 1000, Damages = 200;

    public static void Take()
    {
        FullHeroes.Fill(SaveData);
        Program.Tell("saving three full heroes",
            Program.Median(Times(Saves, static () => OwnTime.Of(static () => SavePlayerData()))), "0.00 ms", most: 1);
        FileQueue.Finish();

        // The fixed seed gives the same sequence of random numbers in each run.
        var random = new Random(7);
        // Keeps the errors logged for damaged files off the console, only until the loads are
        // done.
        Program.ExpectsErrors = true;
        double slowest = new[] { SavePlayerDataToBytes(), SaveToBytes_Legacy() }.SelectMany(whole =>
            Times(Damages, () => Load(FileDamage.To(whole, random)))).Max();
        Program.ExpectsErrors = false;
        Program.Tell("the slowest load of a damaged file", slowest, "0 ms", most: 2000);
    }

    static double[] Times(int count, Func<double> time) => [.. Enumerable.Range(0, count).Select(_ => time())];

    static double Load(byte[] file)
    {
        // Writing the file stays outside the measured time.
        File.WriteAllBytes(Path.Combine(Device.Folder, "tyd.dat"), file);
        return OwnTime.Of(static () => { foreach (var hero in LoadPlayerData()!.Players) hero.InitAll(); });
    }
}
