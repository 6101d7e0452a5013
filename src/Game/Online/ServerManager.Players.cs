namespace Tormalyn;

/// <summary>Reports logins and the player's statistics to the server, and fetches gifts from the developers.</summary>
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

    /// <summary>
    /// Reports a login and updates the login streak: the number of days in a row on which the player logged in. The
    /// server responds with the number of the current day.
    /// </summary>
    public static IEnumerator<Wait> ReportDailyLoginCR()
    {
        var save = SaveDataManager.SaveData;
        if (Dbg.IsDebug)
        {
            Log.Info("[ServerManager] -- Reporting Daily Login For player's daily login: " + save.dailyLoginID);
        }

        var request = Web.Client.Post(Endpoints.Metrics,
        [
            ("MetricToTable", GetTable(TableType.METRIC)),
            ("DAUID", save.dailyLoginID.ToString()),
            ("DAU", "1"),
        ]);
        while (!request.IsDone) yield return Wait.Frame;

        if (request.Error != "" || !int.TryParse(request.Text, out int day))
        {
            Log.Info("[ServerManager] -- Report Player Error -- " + request.Error + request.Text);
            yield break;
        }
        Log.Info("[ServerManager] -- Handled Reporting Daily Login Successful -- " + request.Text);

        // During the request, heroes from the cloud may have replaced the ones that were loaded before.
        UpdateLoginStreak(SaveDataManager.SaveData, day);
    }

    static void UpdateLoginStreak(GameSaveData save, int day)
    {
        if (day == save.dailyLoginID) return;

        bool isNextDay = day - save.dailyLoginID == 1;
        if (isNextDay) save.loginStreak++;
        save.highestLoginStreak = Math.Max(save.highestLoginStreak, save.loginStreak);
        if (!isNextDay) save.loginStreak = 0;

        save.dailyLoginID = day;
        SaveDataManager.SavePlayerData();
    }

    /// <summary>Reports the player's statistics that have changed since the last report.</summary>
    public static IEnumerator<Wait> ReportPlayerInfoByIDCR()
    {
        var save = SaveDataManager.SaveData;
        List<(string, string)> form =
        [
            ("PlayerToTableV2", GetTable(TableType.PLAYER)),
            ("PlayerMetricID", save.playerMetricIDV2.ToString()),
            ("UserName", ZelkSOCIAL.GetUserName()),
        ];
        save.playerServerData!.AddDifferencesToForm(form);
        var sentEntries = save.playerServerData.NewEntries;
        var request = Web.Client.Post(Endpoints.Metrics, form);
        while (!request.IsDone) yield return Wait.Frame;

        if (request.Error != "")
        {
            Log.Info("[ServerManager] -- Report Player Error -- " + request.Error);
            yield break;
        }

        // The entries count as reported only now. After an error, the next report contains them again.
        save.playerServerData.OldEntries = sentEntries;
        if (int.TryParse(request.Text, out int id)) save.playerMetricIDV2 = id;
        SaveDataManager.SavePlayerData();
        Log.Info("[ServerManager] -- Handled Report Player Recieved Player ID: -- " + request.Text);
        Log.Info("[ServerManager] -- Handled Report Player Successful--");
    }

    /// <summary>
    /// Parses a number in a gift. Returns null for an invalid text, since a default of 0 could set the hero's gold to
    /// 0.
    /// </summary>
    public static int? TryParseVal(string text)
    {
        if (int.TryParse(text, out int number)) return number;

        Log.Info("[ServerManager] -- Error parsing the string to an int: " + text);
        return null;
    }

    static IEnumerator<Wait> CheckForDevGiftCR()
    {
        int playerId = SaveDataManager.SaveData.playerMetricIDV2;
        if (playerId == 0) yield break;

        Log.Info("[ServerManager] -- Checking for Dev Gift!");
        var request = Web.Client.Post(Endpoints.Metrics,
        [
            ("PlayerToTableV2", GetTable(TableType.PLAYER)),
            ("PlayerMetricID", playerId.ToString()),
            ("CheckingDevGift", "yes"),
        ]);
        while (!request.IsDone) yield return Wait.Frame;

        if (request.Error != "" || request.Text == "") yield break;

        DevGift.Give(Game.CurPlayer, request.Text);
        Game.UI.UpdateCurrentPanel();
        Game.UI.UpdatePlayerHeader();
        Game.UI.panelPlayer?.RefreshTab(0);
        SaveDataManager.SavePlayerData();
    }
}
