namespace Tormalyn;

/// <summary>Reads the settings document and finds out what is on today.</summary>
public partial class ServerManager
{
    const int daysOfRotation = 7, firstYear = 2000, lastYear = 2199;

    /// <summary>A new one each time, so that nobody on the way answers with what he has kept.</summary>
    static string SettingsAddress => $"{Endpoints.Settings}?c={Guid.NewGuid()}";

    /// <summary>Whether a game that starts now would get settings it can play by.</summary>
    public Routine CheckSettings(Action<bool> onResult) => StartRoutine(DownloadFileCR(SettingsAddress, 0, lastTry, pause,
        text => onResult(!string.IsNullOrEmpty(text) && SettingsReader.Read(Decrypt(text)) is not null)));

    IEnumerator<Wait> DownloadSettingsCR()
    {
        Settings = new GameServerSettings();
        string url = SettingsAddress;
        string? text = null;
        yield return Wait.For(DownloadFileCR(url, 0, lastTry, pause, found => text = found));
        if (string.IsNullOrEmpty(text))
        {
            Log.Info("[Server] ERROR Failed to download game settings: " + url);
            SettingsCallback?.Invoke(null, false, DownloadFailureReason.FailedToDownloadSettings);
            yield break;
        }
        Log.Info("[Server] SUCCESS Downloaded game settings");
        if (SettingsReader.Read(Decrypt(text)) is not { } read)
        {
            SettingsCallback?.Invoke(Settings, false, DownloadFailureReason.FailedToParseJSON);
            yield break;
        }
        Settings = read;
        string platform = Device.Platform == Platform.Apple ? "iphoneplayer" : "android";
        Settings.CurrentPlatformIndex = Math.Max(0, Settings.Platforms.FindIndex(entry => entry.Name == platform));

        string? time = null;
        yield return Wait.For(DownloadFileCR(Endpoints.Time, 0, lastTry, pause, found => time = found));
        if (!string.IsNullOrEmpty(time)) Log.Info("[Server] SUCCESS grabbed time from server");
        Settings.EstablishedValidTime = TryParseServerTime(time, out Settings.CurrentTimeUTC);
        if (!Settings.EstablishedValidTime)
        {
            Log.Info(
                $"[Server] ERROR {(string.IsNullOrEmpty(time) ? "Failed to grab time from server" : "failed to parse time value from server: " + time)}");
            SettingsCallback?.Invoke(Settings, false,
                string.IsNullOrEmpty(time) ? DownloadFailureReason.FailedToGetTime : DownloadFailureReason.FailedToParseTime);
            yield break;
        }
        Evaluate(Settings, Settings.CurrentTimeUTC);
        if (GameDetails.UsingLootDrops) Game.LoadUpLootTables();
        Log.Info("[Server] Download success");
        Settings.IsDownloadSuccess = true;
        SettingsCallback?.Invoke(Settings, true, DownloadFailureReason.None);
    }

    /// <summary>A time that can't be today's is no time: the heroes would keep it as their last visit.</summary>
    public static bool TryParseServerTime(string? text, out DateTime time)
    {
        if (Invariant.TryParseDate(text, out time) && time.Year is >= firstYear and <= lastYear) return true;
        time = default;
        return false;
    }

    /// <summary>Its own inverse, so that it also publishes.</summary>
    public static string Decrypt(string input) => string.Create(input.Length, input, static (made, from) =>
    {
        for (int i = 0; i < made.Length; i++) made[i] = (char)(from[i] ^ Endpoints.XorKey);
    });

    public static void Evaluate(GameServerSettings settings, DateTime now)
    {
        EvaluatePromos(settings, now);
        EvaluateSales(settings, now);
        if (settings.BundleOffer is { } offer)
        {
            EvaluateIfPeriodIsActive(now, Date(offer.serverStartTime), Date(offer.serverEndTime), active =>
            {
                if (active) (offer.type, offer.timingType) = (BundleType.Server, BundleTimingType.Time);
            }, left => offer.serverTimeRemaining = left, _ => { });
            Log.Info("Bundle time: " + offer.serverTimeRemaining);
        }
        EvaluateDungeon(settings.Dungeon, now);
        foreach (var happening in settings.Events ?? [])
            EvaluateIfPeriodIsActive(now, Date(happening.StartTime), Date(happening.EndTime), active =>
            {
                if (active && happening.Enabled) settings.ActiveEvent = happening;
            }, _ => { }, _ => { });
        if (settings.GamePromoDef is { } other)
            EvaluateIfPeriodIsActive(now, Date(other.StartTime), Date(other.EndTime), active => other.IsActive = active,
                left => other.RemainingTime = left, until => other.TimeUntil = until);
    }

    public static void EvaluateIfPeriodIsActive(DateTime currentTime, DateTime startTime, DateTime endTime, Action<bool> setActive,
        Action<TimeSpan> setRemainingTime, Action<TimeSpan> setTimeUntil)
    {
        if (startTime < currentTime && currentTime < endTime)
        {
            setActive(true);
            setRemainingTime(endTime - currentTime);
            return;
        }
        setTimeUntil(startTime - currentTime);
        setActive(false);
    }

    public bool IsSaleActive() => Settings.CurrentSale is { Active: true } sale && sale.TimeRemaining.TotalSeconds - Time.RealNow > 0;

    static void EvaluatePromos(GameServerSettings settings, DateTime now)
    {
        for (int i = 0; i < settings.Promos.Count && settings.ActivePromoIndex < 0; i++)
        {
            var promo = settings.Promos[i];
            EvaluateIfPeriodIsActive(now, Moved(promo.StartTime, now, promo.IsWeekly, isMonthly: false),
                Moved(promo.EndTime, now, promo.IsWeekly, isMonthly: false), active =>
            {
                promo.Active = active;
                if (active) settings.ActivePromoIndex = i;
            }, left => promo.TimeRemaining = left,
                until => Announce(until, E.PNType.FuturePromo, (int)promo.GameType, promo.Name, promo.Desc));
        }
    }

    static void EvaluateSales(GameServerSettings settings, DateTime now)
    {
        for (int i = 0; i < settings.Sales.Count && settings.ActiveSale is null; i++)
        {
            var sale = settings.Sales[i];
            EvaluateIfPeriodIsActive(now, Moved(sale.StartTime, now, sale.IsWeekly, sale.IsMonthly),
                Moved(sale.EndTime, now, sale.IsWeekly, sale.IsMonthly), active =>
            {
                sale.Active = active;
                if (active) (settings.ActiveSaleIndex, settings.ActiveSale) = (i, sale);
            }, left => sale.TimeRemaining = left,
                until => Announce(until, E.PNType.FutureSale, -1, "", $"SALE! {Invariant.Format(sale.Amount * 100)}% Bonus!"));
        }
    }

    static void Announce(TimeSpan until, E.PNType type, int data, string title, string text)
    {
        if ((int)until.TotalSeconds > 0) PushNotif((int)Math.Min(until.TotalSeconds, int.MaxValue), type, data, title, text);
    }

    static void EvaluateDungeon(DailyDungeonSettings dungeon, DateTime now)
    {
        var elapsed = now - Date(dungeon.StartTime);
        if (elapsed < TimeSpan.Zero || Math.Min(dungeon.Items.Count,
            Math.Min(dungeon.Dungeons.Count, dungeon.Distances.Count)) < daysOfRotation)
            return;
        int day = (int)(elapsed.Days % daysOfRotation);
        (dungeon.Active, dungeon.Valid, dungeon.ActiveDayIndex) = (true, true, day);
        (dungeon.ActiveItemId, dungeon.ActiveDungeonId, dungeon.ActiveDistance) =
            (dungeon.Items[day], dungeon.Dungeons[day], dungeon.Distances[day]);
        dungeon.TimeRemaining = TimeSpan.FromDays(elapsed.Days + 1) - elapsed;
        Log.Info($"[Server] Dungeon settings: [Day: {day}], [Time: {dungeon.TimeRemaining}]");
    }

    /// <summary>A text that is no date counts as the earliest one.</summary>
    static DateTime Date(string? text) => Invariant.TryParseDate(text, out var date) ? date : default;

    /// <summary>What comes again each week or month, in this one. A short month ends on its last day.</summary>
    static DateTime Moved(string text, DateTime now, bool isWeekly, bool isMonthly)
    {
        var date = Date(text);
        if (isWeekly) return now.Date.AddDays(date.DayOfWeek - now.DayOfWeek) + date.TimeOfDay;
        return isMonthly ? new DateTime(now.Year, now.Month, Math.Min(date.Day, DateTime.DaysInMonth(now.Year, now.Month)))
            + date.TimeOfDay : date;
    }
}
