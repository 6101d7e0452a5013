namespace Tormalyn;

/// <summary>Reports scores in the daily dungeon and fetches the player's rank on its leaderboard.</summary>
public partial class ServerManager
{
    public static void ReportLBEntry(int score, Action<bool>? callback) =>
        Instance.StartRoutine(ReportLBEntryCR(score, callback));

    public static void GetLBRank(Action<bool>? callback) => Instance.StartRoutine(GetLBRankCR(callback));

    static IEnumerator<Wait> ReportLBEntryCR(int score, Action<bool>? callback)
    {
        var save = SaveDataManager.SaveData;
        var request = PostRankRequest("LBEntryToTable", ("score", score.ToString()));
        while (!request.IsDone) yield return Wait.Frame;

        // The response contains the rank, the number of runs, and the ids of the player and of the leaderboard.
        int[]? values = ParseNumbers(request, 4);
        if (values is not null)
        {
            Game.curDailyDungeonRank = values[0];
            Game.curDailyDungeonTotal = values[1];
            save.playerLBID = values[2];
            save.LBID = values[3];
            ReportMetricV2("DailyDLBEntry");
        }
        callback?.Invoke(values is not null);
        SaveDataManager.SavePlayerData();
    }

    static IEnumerator<Wait> GetLBRankCR(Action<bool>? callback)
    {
        var request = PostRankRequest("LBRankFromTable");
        while (!request.IsDone) yield return Wait.Frame;

        int[]? values = ParseNumbers(request, 2);
        if (values is not null)
        {
            Game.curDailyDungeonRank = values[0];
            Game.curDailyDungeonTotal = values[1];
        }
        callback?.Invoke(values is not null);
    }

    static WebRequest PostRankRequest(string command, params (string, string)[] extraFields)
    {
        Game.curDailyDungeonRank = 0;
        Game.curDailyDungeonTotal = 0;
        var save = SaveDataManager.SaveData;
        return Web.Client.Post(Endpoints.Leaderboard,
        [
            (command, GetTable(TableType.LB)),
            ("id", save.playerLBID.ToString()),
            ("tableId", save.LBID.ToString()),
            .. extraFields,
        ]);
    }

    /// <summary>
    /// Returns the numbers of a response, such as "12|340". Returns null unless the response has exactly
    /// <paramref name="count"/> valid numbers, so a broken response can't overwrite the player's ids.
    /// </summary>
    static int[]? ParseNumbers(WebRequest request, int count)
    {
        if (request.Error != "")
        {
            Log.Info("[ServerManager] -- Report LeaderBoard Entry Error -- " + request.Error);
            return null;
        }

        string[] parts = request.Text.Split('|');
        bool isValid = parts.Length == count && Array.TrueForAll(parts, static part => int.TryParse(part, out _));
        if (isValid)
        {
            Log.Info("[ServerManager] -- Handled LeaderBoard Entry Recieved Text -- " + request.Text);
        }
        else if (request.Text != "")
        {
            Log.Info("[ServerManager] -- LeaderBoard Not Enough paramsPassed back -- " + request.Text);
        }
        Log.Info("[ServerManager] -- Handled LeaderBoard Entry Successful--");
        return isValid ? Array.ConvertAll(parts, int.Parse) : null;
    }
}
