using Tormalyn;

namespace Tests.Persistence;

/// <summary>
/// Saves in a loop until it is killed, or by itself after some seconds. Every line it writes is the number of a save
/// that is on disk.
/// </summary>
static class SaveLoop
{
    static void Main(string[] arguments)
    {
        Log.Written += (isError, line) => { if (isError) Console.Error.WriteLine(line); };
        Device.Folder = arguments[0];
        Preferences.Open(Path.Combine(Device.Folder, "preferences.json"));
        SaveDataManager.Init();
        if (SaveDataManager.SaveData.SessionCount == 0) RandomSaveData.Fill(SaveDataManager.SaveData);
        long end = Environment.TickCount64 + 10_000;
        for (int number = SaveDataManager.SaveData.Players[0].currentGold + 1; Environment.TickCount64 < end; number++)
        {
            foreach (var hero in SaveDataManager.SaveData.Players) hero.currentGold = hero.giftPieces = number;
            SaveDataManager.SavePlayerData();
            if (number % 3 != 0) continue;
            FileQueue.Finish();
            Console.WriteLine(number);
        }
    }
}
