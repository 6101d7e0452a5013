namespace Tormalyn;

/// <summary>What follows when the server's settings have come, or have failed to. Nothing waits for them.</summary>
static class ServerSettingsHandler
{
    public static void HandleServerSettings(GameServerSettings? Settings, bool Success, DownloadFailureReason Reason)
    {
        if (Settings is null)
        {
            Log.Error("[Error] Game server settings are null.");
            return;
        }
        if (Success)
        {
            Game.RunWhenInMenu(() => Announce(Settings));
            Game.UI.SetPromoState(Settings.CurrentPromo.Active);
            Game.UI.SetBundleState(BundleManager.HasOffer);
            // Whoever is in the dungeon stays in the one that he entered.
            if (!Game.playerActive || Game.DailyDungeon?.IsActive != true)
            {
                Log.Info("[Game] allocating dungeon from settings");
                Game.AllocateDungeonFromSettings();
            }
        }
        else Log.Error($"[Error] Failed to download settings from server. Reason: {Reason}");

        BundleManager.BundlesCheck(ref Game.CurPlayer.bundleOffer);
        DailyQuestRenewal.RenewIfDue(Settings, Success);
    }

    static void Announce(GameServerSettings settings)
    {
        ShowNews(settings.Notification);
        ShowNewVersion(settings.CurrentPlatform.LatestVersion);
        if (Game.Server.IsSaleActive() && SaveDataManager.Settings.timesPlayed >= 1)
            Game.PopupM.Open<PopupSaleActive>(E.PopupList.SaleActive)?.Init(settings.CurrentSale.Amount, settings.CurrentSale.Description);
    }

    /// <summary>Each piece of news once, as soon as the game is new enough for it.</summary>
    static void ShowNews(GameNotification news)
    {
        if (news.Id == -1 || news.Id == SaveDataManager.Settings.lastNotificationId
            || VersionOf(GameDetails.CurrentVersion) < VersionOf(news.MinVersion))
            return;
        SaveDataManager.Settings.lastNotificationId = news.Id;
        Game.PopupM.Open<PopupNews>(E.PopupList.News)?.SetContents(news.Date, news.Title, news.Message, news.Link);
    }

    static void ShowNewVersion(string latest)
    {
        if (Dbg.IsDebug || VersionOf(latest) <= VersionOf(GameDetails.CurrentVersion)) return;
        Game.PopupM.Open<PopupInfo>(E.PopupList.Info)?.SetValues(
            $"v{latest} Available!", "There's a new version available with much awesomeness. Let's get it!",
            "icon_quests", Game.Instance.UpdateCallback);
    }

    /// <summary>What is no version counts as older than any.</summary>
    static Version VersionOf(string? text) => Version.TryParse(text, out var version) ? version : new Version(0, 0);
}
