using Tormalyn;

namespace Tests.Persistence;

/// <summary>
/// A program that saves the heroes again and again, until a test kills it or 10 seconds have passed. After every third
/// save, it waits until the file is on disk and prints the number of the save.
/// </summary>
static class SaveLoop
{
    static void Main(string[] arguments)
    {
        Log.Written += (isError, line) =>
        {
            if (isError) Console.Error.WriteLine(line);
        };
        Device.Folder = arguments[0];
        Preferences.Open(Path.Combine(Device.Folder, "preferences.json"));
        SaveDataManager.Init();
        var save = SaveDataManager.SaveData;
        if (save.SessionCount == 0) RandomSaveData.Fill(save);

        long endTime = Environment.TickCount64 + 10_000;
        int firstNumber = save.Players[0].currentGold + 1;
        for (int number = firstNumber; Environment.TickCount64 < endTime; number++)
        {
            foreach (var hero in save.Players)
            {
                hero.currentGold = number;
                hero.giftPieces = number;
            }
            SaveDataManager.SavePlayerData();

            if (number % 3 == 0)
            {
                FileQueue.Finish();
                Console.WriteLine(number);
            }
        }
    }
}
