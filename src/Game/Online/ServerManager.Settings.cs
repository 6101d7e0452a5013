namespace Tormalyn;

/// <summary>
/// Downloads the settings document and the server's time, and finds out which events, sales and promotions are active.
/// </summary>
public partial class ServerManager
{
    const int daysOfRotation = 7, firstValidYear = 2000, lastValidYear = 2199;

    /// <summary>
    /// Returns the address of the settings with a new random query string, so that no cache returns an old document.
    /// </summary>
    static string CreateSettingsAddress() => $"{Endpoints.Settings}?c={Guid.NewGuid()}";

    /// <summary>Downloads the settings and reports whether they are valid, but doesn't apply them.</summary>
    public Routine CheckSettings(Action<bool> onResult)
    {
        return StartRoutine(DownloadCR(CreateSettingsAddress(), OnDownloaded));

        void OnDownloaded(string? text)
        {
            bool isValid = !string.IsNullOrEmpty(text) && SettingsReader.Read(Decrypt(text)) is not null;
            onResult(isValid);
        }
    }

    IEnumerator<Wait> DownloadSettingsCR()
    {
        Settings = new GameServerSettings();
        string url = CreateSettingsAddress();
        string? text = null;
        yield return Wait.For(DownloadCR(url, result => text = result));
        if (string.IsNullOrEmpty(text))
        {
            Log.Info("[Server] ERROR Failed to download game settings: " + url);
            SettingsCallback?.Invoke(null, false, DownloadFailureReason.FailedToDownloadSettings);
            yield break;
        }

        Log.Info("[Server] SUCCESS Downloaded game settings");
        if (SettingsReader.Read(Decrypt(text)) is not { } newSettings)
        {
            SettingsCallback?.Invoke(Settings, false, DownloadFailureReason.FailedToParseJSON);
            yield break;
        }

        Settings = newSettings;
        string platformName = Device.Platform == Platform.Apple ? "iphoneplayer" : "android";
        int platformIndex = Settings.Platforms.FindIndex(platform => platform.Name == platformName);
        Settings.CurrentPlatformIndex = Math.Max(0, platformIndex);

        string? time = null;
        yield return Wait.For(DownloadCR(Endpoints.Time, result => time = result));
        bool hasTimeText = !string.IsNullOrEmpty(time);
        if (hasTimeText) Log.Info("[Server] SUCCESS grabbed time from server");

        Settings.EstablishedValidTime = TryParseServerTime(time, out Settings.CurrentTimeUTC);
        if (!Settings.EstablishedValidTime)
        {
            string problem = hasTimeText
                ? "failed to parse time value from server: " + time
                : "Failed to grab time from server";
            Log.Info($"[Server] ERROR {problem}");
            var reason = hasTimeText ? DownloadFailureReason.FailedToParseTime : DownloadFailureReason.FailedToGetTime;
            SettingsCallback?.Invoke(Settings, false, reason);
            yield break;
        }

        ActivateOffersAndEvents(Settings, Settings.CurrentTimeUTC);
        if (GameDetails.UsingLootDrops) Game.LoadUpLootTables();
        Log.Info("[Server] Download success");
        Settings.IsDownloadSuccess = true;
        SettingsCallback?.Invoke(Settings, true, DownloadFailureReason.None);
    }

    /// <summary>
    /// Parses the server's time. Returns false for impossible years, because the heroes save this time as their last
    /// login.
    /// </summary>
    public static bool TryParseServerTime(string? text, out DateTime time)
    {
        bool isDate = Invariant.TryParseDate(text, out time);
        if (isDate && time.Year is >= firstValidYear and <= lastValidYear) return true;

        time = default;
        return false;
    }

    /// <summary>
    /// XORs each character with <see cref="Endpoints.XorKey"/>. The same method encrypts a text that was not encrypted.
    /// </summary>
    public static string Decrypt(string input) => string.Create(input.Length, input, static (output, text) =>
    {
        for (int i = 0; i < output.Length; i++) output[i] = (char)(text[i] ^ Endpoints.XorKey);
    });

    /// <summary>Activates the offers, the event and the daily dungeon for the given time.</summary>
    public static void ActivateOffersAndEvents(GameServerSettings settings, DateTime now)
    {
        ActivatePromo(settings, now);
        ActivateSale(settings, now);
        if (settings.BundleOffer is { } bundle) ActivateBundle(bundle, now);
        SelectDungeon(settings.Dungeon, now);
        ActivateEvent(settings, now);
        if (settings.GamePromoDef is { } gamePromo) ActivateGamePromo(gamePromo, now);
    }

    /// <summary>
    /// Checks whether the current time is within a period. Passes the result and the time until the end or the start of
    /// the period to the given functions.
    /// </summary>
    public static void EvaluateIfPeriodIsActive(DateTime currentTime, DateTime startTime, DateTime endTime,
        Action<bool> setActive, Action<TimeSpan> setRemainingTime, Action<TimeSpan> setTimeUntil)
    {
        if (IsPeriodActive(currentTime, startTime, endTime))
        {
            setActive(true);
            setRemainingTime(endTime - currentTime);
            return;
        }

        setTimeUntil(startTime - currentTime);
        setActive(false);
    }

    static bool IsPeriodActive(DateTime currentTime, DateTime startTime, DateTime endTime) =>
        startTime < currentTime && currentTime < endTime;

    public bool IsSaleActive()
    {
        if (Settings.CurrentSale is not { Active: true } sale) return false;

        double secondsLeft = sale.TimeRemaining.TotalSeconds - Time.RealNow;
        return secondsLeft > 0;
    }

    /// <summary>
    /// Activates the first promotion whose time has come, and schedules notifications for future ones.
    /// </summary>
    static void ActivatePromo(GameServerSettings settings, DateTime now)
    {
        for (int i = 0; i < settings.Promos.Count && settings.ActivePromoIndex < 0; i++)
        {
            var promo = settings.Promos[i];
            var startTime = GetCurrentOccurrence(promo.StartTime, now, promo.IsWeekly, isMonthly: false);
            var endTime = GetCurrentOccurrence(promo.EndTime, now, promo.IsWeekly, isMonthly: false);
            EvaluateIfPeriodIsActive(
                now, startTime, endTime,
                isActive =>
                {
                    promo.Active = isActive;
                    if (isActive) settings.ActivePromoIndex = i;
                },
                timeRemaining => promo.TimeRemaining = timeRemaining,
                timeUntil => ScheduleNotification(
                    timeUntil, E.PNType.FuturePromo, (int)promo.GameType, promo.Name, promo.Desc));
        }
    }

    /// <summary>Activates the first sale whose time has come, and schedules notifications for future ones.</summary>
    static void ActivateSale(GameServerSettings settings, DateTime now)
    {
        for (int i = 0; i < settings.Sales.Count && settings.ActiveSale is null; i++)
        {
            var sale = settings.Sales[i];
            var startTime = GetCurrentOccurrence(sale.StartTime, now, sale.IsWeekly, sale.IsMonthly);
            var endTime = GetCurrentOccurrence(sale.EndTime, now, sale.IsWeekly, sale.IsMonthly);
            string bonusText = $"SALE! {Invariant.Format(sale.Amount * 100)}% Bonus!";
            EvaluateIfPeriodIsActive(
                now, startTime, endTime,
                isActive =>
                {
                    sale.Active = isActive;
                    if (!isActive) return;

                    settings.ActiveSaleIndex = i;
                    settings.ActiveSale = sale;
                },
                timeRemaining => sale.TimeRemaining = timeRemaining,
                timeUntil => ScheduleNotification(timeUntil, E.PNType.FutureSale, -1, "", bonusText));
        }
    }

    static void ScheduleNotification(TimeSpan timeUntil, E.PNType type, int additionalData, string title, string text)
    {
        int seconds = (int)Math.Min(timeUntil.TotalSeconds, int.MaxValue);
        if (seconds > 0) PushNotif(seconds, type, additionalData, title, text);
    }

    static void ActivateBundle(BundleDef bundle, DateTime now)
    {
        EvaluateIfPeriodIsActive(
            now, ParseDate(bundle.serverStartTime), ParseDate(bundle.serverEndTime),
            isActive =>
            {
                if (!isActive) return;

                bundle.type = BundleType.Server;
                bundle.timingType = BundleTimingType.Time;
            },
            timeRemaining => bundle.serverTimeRemaining = timeRemaining,
            _ => { });
        Log.Info("Bundle time: " + bundle.serverTimeRemaining);
    }

    /// <summary>
    /// Selects the dungeon of the day. The settings list one dungeon for each of seven days, and then start again with
    /// the first one.
    /// </summary>
    static void SelectDungeon(DailyDungeonSettings dungeon, DateTime now)
    {
        var elapsed = now - ParseDate(dungeon.StartTime);
        bool hasAllDays = dungeon.Items.Count >= daysOfRotation
            && dungeon.Dungeons.Count >= daysOfRotation
            && dungeon.Distances.Count >= daysOfRotation;
        if (elapsed < TimeSpan.Zero || !hasAllDays) return;

        int day = elapsed.Days % daysOfRotation;
        dungeon.Active = true;
        dungeon.Valid = true;
        dungeon.ActiveDayIndex = day;
        dungeon.ActiveItemId = dungeon.Items[day];
        dungeon.ActiveDungeonId = dungeon.Dungeons[day];
        dungeon.ActiveDistance = dungeon.Distances[day];
        dungeon.TimeRemaining = TimeSpan.FromDays(elapsed.Days + 1) - elapsed;
        Log.Info($"[Server] Dungeon settings: [Day: {day}], [Time: {dungeon.TimeRemaining}]");
    }

    static void ActivateEvent(GameServerSettings settings, DateTime now)
    {
        foreach (var eventSettings in settings.Events ?? [])
        {
            var startTime = ParseDate(eventSettings.StartTime);
            var endTime = ParseDate(eventSettings.EndTime);
            bool isActive = eventSettings.Enabled && IsPeriodActive(now, startTime, endTime);
            if (isActive) settings.ActiveEvent = eventSettings;
        }
    }

    static void ActivateGamePromo(GamePromoDef gamePromo, DateTime now) => EvaluateIfPeriodIsActive(
        now, ParseDate(gamePromo.StartTime), ParseDate(gamePromo.EndTime),
        isActive => gamePromo.IsActive = isActive,
        timeRemaining => gamePromo.RemainingTime = timeRemaining,
        timeUntil => gamePromo.TimeUntil = timeUntil);

    /// <summary>Parses a date. Returns the earliest possible date if the text is invalid.</summary>
    static DateTime ParseDate(string? text) => Invariant.TryParseDate(text, out var date) ? date : default;

    /// <summary>
    /// Returns the date of a repeated event in the current week or month. If the month is too short, returns its last
    /// day. Dates of events that don't repeat are returned unchanged.
    /// </summary>
    static DateTime GetCurrentOccurrence(string dateText, DateTime now, bool isWeekly, bool isMonthly)
    {
        var date = ParseDate(dateText);
        if (isWeekly) return now.Date.AddDays(date.DayOfWeek - now.DayOfWeek) + date.TimeOfDay;
        if (!isMonthly) return date;

        int day = Math.Min(date.Day, DateTime.DaysInMonth(now.Year, now.Month));
        return new DateTime(now.Year, now.Month, day) + date.TimeOfDay;
    }
}
