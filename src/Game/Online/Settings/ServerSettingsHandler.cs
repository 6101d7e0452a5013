namespace Tormalyn;

/// <summary>Updates the game after the server's settings were downloaded, or after the download has failed.</summary>
static class ServerSettingsHandler
{
    public static void HandleServerSettings(GameServerSettings? Settings, bool Success, DownloadFailureReason Reason)
    {
        if (Settings is null)
        {
            Log.Error("[Error] Game server settings are null.");
            return;
        }

        if (Success) ApplySettings(Settings);
        else Log.Error($"[Error] Failed to download settings from server. Reason: {Reason}");

        BundleManager.BundlesCheck(ref Game.CurPlayer.bundleOffer);
        DailyQuestRenewal.RenewIfDue(Settings, Success);
    }

    static void ApplySettings(GameServerSettings settings)
    {
        Game.RunWhenInMenu(() => ShowPopups(settings));
        Game.UI.SetPromoState(settings.CurrentPromo.Active);
        Game.UI.SetBundleState(BundleManager.HasOffer);

        // A hero in the dungeon stays in the one that he has entered.
        bool isInDungeon = Game.playerActive && Game.DailyDungeon?.IsActive == true;
        if (isInDungeon) return;

        Log.Info("[Game] allocating dungeon from settings");
        Game.AllocateDungeonFromSettings();
    }

    static void ShowPopups(GameServerSettings settings)
    {
        ShowNews(settings.Notification);
        ShowNewVersion(settings.CurrentPlatform.LatestVersion);

        bool hasPlayedBefore = SaveDataManager.Settings.timesPlayed >= 1;
        if (hasPlayedBefore && Game.Server.IsSaleActive())
        {
            var sale = settings.CurrentSale;
            Game.PopupM.Open<PopupSaleActive>(E.PopupList.SaleActive)?.Init(sale.Amount, sale.Description);
        }
    }

    /// <summary>Shows the news, unless the player has already seen them or needs a newer version of the game.</summary>
    static void ShowNews(GameNotification news)
    {
        const int noNewsId = -1;
        bool isNew = news.Id != noNewsId && news.Id != SaveDataManager.Settings.lastNotificationId;
        if (!isNew || ParseVersion(GameDetails.CurrentVersion) < ParseVersion(news.MinVersion)) return;

        SaveDataManager.Settings.lastNotificationId = news.Id;
        Game.PopupM.Open<PopupNews>(E.PopupList.News)?.SetContents(news.Date, news.Title, news.Message, news.Link);
    }

    static void ShowNewVersion(string latestVersion)
    {
        if (Dbg.IsDebug || ParseVersion(latestVersion) <= ParseVersion(GameDetails.CurrentVersion)) return;

        Game.PopupM.Open<PopupInfo>(E.PopupList.Info)?.SetValues(
            $"v{latestVersion} Available!",
            "There's a new version available with much awesomeness. Let's get it!",
            "icon_quests",
            Game.Instance.UpdateCallback);
    }

    /// <summary>Parses a version. Returns 0.0, which is older than all versions, if the text is invalid.</summary>
    static Version ParseVersion(string? text) => Version.TryParse(text, out var version) ? version : new Version(0, 0);
}
