namespace Tormalyn;

/// <summary>The player's visits, his figures, and what the makers leave for him.</summary>
public partial class ServerManager
{
    public static void ReportPlayerLogin()
    {
        if (SaveDataManager.SaveData is not null) Instance.StartRoutine(PlayerInitialLoginCR());
    }

    public static void CheckForDevGift()
    {
        if (SaveDataManager.SaveData is not null) Instance.StartRoutine(CheckForDevGiftCR());
    }

    static IEnumerator<Wait> PlayerInitialLoginCR()
    {
        yield return Wait.For(ReportDailyLoginCR());
        if (CanReportMetrics())
        {
            SaveDataManager.SaveData.playerServerData ??= new PlayerServerData();
            yield return Wait.For(ReportPlayerInfoByIDCR());
        }
        ReportMetricV2("Sessions");
    }

    /// <summary>Counts the days in a row on which he came. A second visit on one day changes nothing.</summary>
    public static IEnumerator<Wait> ReportDailyLoginCR()
    {
        var saved = SaveDataManager.SaveData;
        if (Dbg.IsDebug) Log.Info("[ServerManager] -- Reporting Daily Login For player's daily login: " + saved.dailyLoginID);
        var request = Web.Client.Post(Endpoints.Metrics,
            [("MetricToTable", GetTable(TableType.METRIC)), ("DAUID", saved.dailyLoginID.ToString()), ("DAU", "1")]);
        while (!request.IsDone) yield return Wait.Frame;
        if (request.Error != "" || !int.TryParse(request.Text, out int day))
        {
            Log.Info("[ServerManager] -- Report Player Error -- " + request.Error + request.Text);
            yield break;
        }
        Log.Info("[ServerManager] -- Handled Reporting Daily Login Successful -- " + request.Text);
        // Heroes from the cloud may have taken the place of those that asked.
        saved = SaveDataManager.SaveData;
        if (day == saved.dailyLoginID) yield break;
        if (day - saved.dailyLoginID == 1) saved.loginStreak++;
        saved.highestLoginStreak = Math.Max(saved.highestLoginStreak, saved.loginStreak);
        if (day - saved.dailyLoginID != 1) saved.loginStreak = 0;
        saved.dailyLoginID = day;
        SaveDataManager.SavePlayerData();
    }

    public static IEnumerator<Wait> ReportPlayerInfoByIDCR()
    {
        var saved = SaveDataManager.SaveData;
        List<(string, string)> form =
        [
            ("PlayerToTableV2", GetTable(TableType.PLAYER)), ("PlayerMetricID", saved.playerMetricIDV2.ToString()),
            ("UserName", ZelkSOCIAL.GetUserName()),
        ];
        saved.playerServerData!.AddDifferencesToForm(form);
        var sent = saved.playerServerData.NewEntries;
        var request = Web.Client.Post(Endpoints.Metrics, form);
        while (!request.IsDone) yield return Wait.Frame;
        if (request.Error != "")
        {
            Log.Info("[ServerManager] -- Report Player Error -- " + request.Error);
            yield break;
        }
        // Only what has arrived is old news.
        saved.playerServerData.OldEntries = sent;
        if (int.TryParse(request.Text, out int id)) saved.playerMetricIDV2 = id;
        SaveDataManager.SavePlayerData();
        Log.Info("[ServerManager] -- Handled Report Player Recieved Player ID: -- " + request.Text);
        Log.Info("[ServerManager] -- Handled Report Player Successful--");
    }

    /// <summary>None for a text that is no number: a gift that sets the gold must not take it all by a slip.</summary>
    public static int? TryParseVal(string text)
    {
        if (int.TryParse(text, out int number)) return number;
        Log.Info("[ServerManager] -- Error parsing the string to an int: " + text);
        return null;
    }

    static IEnumerator<Wait> CheckForDevGiftCR()
    {
        int id = SaveDataManager.SaveData.playerMetricIDV2;
        if (id == 0) yield break;
        Log.Info("[ServerManager] -- Checking for Dev Gift!");
        var request = Web.Client.Post(Endpoints.Metrics,
            [("PlayerToTableV2", GetTable(TableType.PLAYER)), ("PlayerMetricID", id.ToString()), ("CheckingDevGift", "yes")]);
        while (!request.IsDone) yield return Wait.Frame;
        if (request.Error != "" || request.Text == "") yield break;
        DevGift.Give(Game.CurPlayer, request.Text);
        Game.UI.UpdateCurrentPanel();
        Game.UI.UpdatePlayerHeader();
        Game.UI.panelPlayer?.RefreshTab(0);
        SaveDataManager.SavePlayerData();
    }
}
