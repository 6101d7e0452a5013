namespace Engine;

/// <summary>
/// Local time that nobody can set. The machine's clock is read once after each boot; from then on only the time that it
/// has been up counts.
/// </summary>
public static class TamperProofClock
{
    const string bootKey = "clock.boot", originKey = "clock.origin";

    public static DateTime Now
    {
        get
        {
            if (Device.Uptime?.Invoke() is not { } uptime) return Device.Now;
            if (Preferences.GetText(bootKey) == Device.BootId && long.TryParse(Preferences.GetText(originKey), out long origin)
                && IsDate(origin + uptime.Ticks))
                return new(origin + uptime.Ticks);

            var now = Device.Now;
            Preferences.Set(bootKey, Device.BootId);
            Preferences.Set(originKey, (now.Ticks - uptime.Ticks).ToString());
            Preferences.Save();
            return now;
        }
    }

    static bool IsDate(long ticks) => ticks >= 0 && ticks <= DateTime.MaxValue.Ticks;
}
