/*
 * Takes in results that arrive by callback: server settings, the login to the phone's game
 * service, and messages from the plugin. HandleServerSettings does the most: after a successful
 * download it opens popups, updates the interface and may allocate a dungeon, and with or without
 * success it checks bundles and renews the daily quests of each hero. HandleAuthentication closes
 * the books on the last session before it reports the login.
 */
namespace Tormalyn;

/// Answers of the server and of the device, whenever they come. Nothing waits for them.
public partial class Game
{
    /// <summary>
    /// Index into keyItemLevels. A hero gets daily quests only while the level there is 1.
    /// </summary>
    const int dailyQuestsKeyItem = 20;

    /// <summary>
    /// Null settings end it at once, even with Success set. Settings that came with a failure still
    /// reach the last two calls.
    /// </summary>
    public static void HandleServerSettings(GameServerSettings? Settings, bool Success, DownloadFailureReason Reason)
    {
        if (Settings is null)
        {
            Log.Error("[Error] Game server settings are null.");
            return;
        }
        if (Success)
        {
            ShowNews(Settings.Notification);
            ShowNewVersion(Settings.CurrentPlatform.LatestVersion);
            // Not shown to somebody who has yet to play a first time.
            if (Settings.ActiveSale is not null && SaveDataManager.Settings.timesPlayed >= 1)
                Open<PopupSaleActive>(E.PopupList.SaleActive)?.Init(Settings.CurrentSale.Amount, Settings.CurrentSale.Description);
            UI.SetPromoState(Settings.CurrentPromo.Active);
            UI.SetBundleState(BundleManager.HasOffer);
            // Whoever is in the dungeon stays in the one that he entered.
            if (!playerActive || DailyDungeon?.IsActive != true)
            {
                // Also reached during a run without a daily dungeon, since null != true holds.
                Log.Info("[Game] allocating dungeon from settings");
                AllocateDungeonFromSettings();
            }
        }
        else Log.Error($"[Error] Failed to download settings from server. Reason: {Reason}");

        BundleManager.BundlesCheck(ref CurPlayer.bundleOffer);
        RenewDailyQuests(Settings, Success);
    }

    /// Opens a popup and gives what is in it to be filled.
    public static T? Open<T>(E.PopupList popup) where T : Component => PopupM.SetActivePopup(popup, useParentInitialPos: false)?.Get<T>();

    /// Each piece of news once, as soon as the game is new enough for it.
    static void ShowNews(GameNotification news)
    {
        // An id of -1 stands for no news. News for a newer game returns before its id is stored,
        // so it still appears after the update: with game 1.2 and MinVersion 1.3 nothing is marked
        // as seen.
        if (news.Id == -1 || news.Id == SaveDataManager.Settings.lastNotificationId || VersionOf(GameDetails.CurrentVersion) < VersionOf(news.MinVersion)) return;
        SaveDataManager.Settings.lastNotificationId = news.Id;
        Open<PopupNews>(E.PopupList.News)?.SetContents(news.Date, news.Title, news.Message, news.Link);
    }

    static void ShowNewVersion(string latest)
    {
        // Compares numbers, not text, so 1.10 is newer than 1.9. A missing part counts as lower
        // than zero, which makes 1.2 older than 1.2.0. An unreadable latest version opens nothing.
        if (Dbg.IsDebug || VersionOf(latest) <= VersionOf(GameDetails.CurrentVersion)) return;
        Open<PopupInfo>(E.PopupList.Info)?.SetValues(
            $"v{latest} Available!", "There's a new version available with much awesomeness. Let's get it!", "icon_quests", Instance.UpdateCallback);
    }

    /// What is no version counts as older than any.
    static Version VersionOf(string? text) => Version.TryParse(text, out var version) ? version : new Version(0, 0);

    static void RenewDailyQuests(GameServerSettings settings, bool isTimeKnown)
    {
        // Without an answer from the server, the device's clock and the default hours have to do.
        var now = isTimeKnown ? settings.CurrentTimeUTC : Device.UtcNow;
        int hours = isTimeKnown ? settings.Misc.crusadeHourRequirement : CrusadeManager.defaultHoursActive;
        bool isRenewed = false;
        for (int slot = 0; slot < SaveDataManager.HeroCount; slot++)
        {
            var hero = SaveDataManager.SaveData.Players[slot];
            InventoryOf(hero).InitInventory();
            if (!Plain.TryDate(hero.lastCrusadeTimeStamp, out var last))
            {
                Log.Error($"Couldnt Parse time on Player Slot {slot}");
                // Long enough ago that an unreadable date never holds back new quests.
                last = new DateTime(2000, 1, 1, 12, 0, 0);
            }
            // A clock that was ahead once must not keep new quests away until that day comes.
            if (last > now) hero.lastCrusadeTimeStamp = Plain.Text(now);
            // The limit itself is enough: with 20 hours and a stamp of 10:00, quests are due from
            // 06:00 the next day. After a stamp from the future, last still holds that later time,
            // so this slot is passed over for now.
            if (hero.KeyItemInfo.keyItemLevels[dailyQuestsKeyItem] != 1 || last.AddHours(hours) > now) continue;
            hero.lastCrusadeTimeStamp = Plain.Text(now);
            hero.crusades = [.. CrusadeManager.GenerateDailyCrusades(hero, Chance.Range(1, 1000))];
            isRenewed = true;
        }
        // One save covers all slots, and none is made if nothing was renewed.
        if (isRenewed) SaveDataManager.SavePlayerData();
    }

    /// The phone game service has answered.
    public static void HandleAuthentication(bool success)
    {
        if (!success)
        {
            PopupM.Notice("Failed!", "Couldn't authenticate");
            return;
        }
        SaveDataManager.InitialSync_Begin();
        var save = SaveDataManager.SaveData;
        save.hasAppActive = true;
        // Raised before the average is worked out, because it is the divisor there.
        save.SessionCount++;
        // Weights the old average by the sessions before this one. With an average of 100 over 3
        // sessions and a new one of 60, it is (100 * 3 + 60) / 4 = 90.
        save.AverageSessionTime = (save.AverageSessionTime * Math.Max(save.SessionCount - 1, 0) + (int)MathF.Round(save.curSessionTime)) / save.SessionCount;
        // Otherwise the same time would be counted again at the next login.
        save.curSessionTime = 0;
        SaveDataManager.SavePlayerData();
        ServerManager.ReportPlayerLogin();
    }

    public static void ShowInterstitialAd()
    {
        // Either the purchase or a subscription is enough to keep ads away.
        if (!SaveDataManager.Settings.purchaseRemovedAds && !Subscriptions.IsSubscribed) ZelkADS.ShowInterstitialAd("default");
    }

    /// <summary>
    /// Runs when the player answers the popup of ShowNewVersion, which gets it as its callback.
    /// </summary>
    public void UpdateCallback() => Device.OpenLink(GameDetails.GetAppStoreLink(0));

    public void ZelkPluginMessage(string message) => ZelkPlugin.HandleJavaMessage(message);
    public void onZelkPlugEvent(string ZelkPlugEvent) { }

    public IEnumerator<Wait> Delayed(string desc, string icon = "icon_storeGold")
    {
        yield return Wait.Seconds(1);
        Open<PopupInfo>(E.PopupList.Info)?.SetValues("Congrats!", desc, icon);
    }
}
