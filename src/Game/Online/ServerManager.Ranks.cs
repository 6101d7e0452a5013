namespace Tormalyn;

/// <summary>The daily dungeon's own leaderboard.</summary>
public partial class ServerManager
{
    public static void ReportLBEntry(int score, Action<bool>? callback) => Instance.StartRoutine(ReportLBEntryCR(score, callback));
    public static void GetLBRank(Action<bool>? callback) => Instance.StartRoutine(GetLBRankCR(callback));

    static IEnumerator<Wait> ReportLBEntryCR(int score, Action<bool>? callback)
    {
        var saved = SaveDataManager.SaveData;
        var request = AskForRank("LBEntryToTable", ("score", score.ToString()));
        while (!request.IsDone) yield return Wait.Frame;
        var parts = Numbers(request, 4);
        if (parts is not null)
        {
            (Game.curDailyDungeonRank, Game.curDailyDungeonTotal, saved.playerLBID, saved.LBID) = (parts[0], parts[1], parts[2], parts[3]);
            ReportMetricV2("DailyDLBEntry");
        }
        callback?.Invoke(parts is not null);
        SaveDataManager.SavePlayerData();
    }

    static IEnumerator<Wait> GetLBRankCR(Action<bool>? callback)
    {
        var request = AskForRank("LBRankFromTable");
        while (!request.IsDone) yield return Wait.Frame;
        var parts = Numbers(request, 2);
        if (parts is not null) (Game.curDailyDungeonRank, Game.curDailyDungeonTotal) = (parts[0], parts[1]);
        callback?.Invoke(parts is not null);
    }

    static WebRequest AskForRank(string what, params (string, string)[] more)
    {
        (Game.curDailyDungeonRank, Game.curDailyDungeonTotal) = (0, 0);
        var saved = SaveDataManager.SaveData;
        return Web.Client.Post(Endpoints.Leaderboard,
            [(what, GetTable(TableType.LB)), ("id", saved.playerLBID.ToString()), ("tableId", saved.LBID.ToString()), .. more]);
    }

    /// <summary>All of them or none, so that a broken answer never costs the player his place.</summary>
    static int[]? Numbers(WebRequest request, int count)
    {
        if (request.Error != "")
        {
            Log.Info("[ServerManager] -- Report LeaderBoard Entry Error -- " + request.Error);
            return null;
        }
        string[] parts = request.Text.Split('|');
        bool isWhole = parts.Length == count && Array.TrueForAll(parts, static part => int.TryParse(part, out _));
        if (isWhole) Log.Info("[ServerManager] -- Handled LeaderBoard Entry Recieved Text -- " + request.Text);
        else if (request.Text != "") Log.Info("[ServerManager] -- LeaderBoard Not Enough paramsPassed back -- " + request.Text);
        Log.Info("[ServerManager] -- Handled LeaderBoard Entry Successful--");
        return isWhole ? Array.ConvertAll(parts, int.Parse) : null;
    }
}
