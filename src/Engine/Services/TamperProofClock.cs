namespace Engine;

/// <summary>
/// A clock that players can't change to get rewards earlier. It reads the system time once after each start of the
/// computer, and then adds the time that the computer has been running.
/// </summary>
public static class TamperProofClock
{
    const string bootIdKey = "clock.boot";
    const string bootTimeKey = "clock.origin";

    /// <summary>The current local time.</summary>
    public static DateTime Now
    {
        get
        {
            if (Device.Uptime?.Invoke() is not { } uptime) return Device.Now;

            bool isSameBoot = Preferences.GetText(bootIdKey) == Device.BootId;
            if (isSameBoot && long.TryParse(Preferences.GetText(bootTimeKey), out long bootTicks))
            {
                long ticks = bootTicks + uptime.Ticks;
                if (ticks >= 0 && ticks <= DateTime.MaxValue.Ticks) return new DateTime(ticks);
            }

            var now = Device.Now;
            Preferences.Set(bootIdKey, Device.BootId);
            Preferences.Set(bootTimeKey, (now.Ticks - uptime.Ticks).ToString());
            Preferences.Save();
            return now;
        }
    }
}
