namespace Tormalyn;

/// <summary>Formats the remaining time of countdowns.</summary>
static class TimeLeft
{
    /// <summary>
    /// Formats a remaining time with its two or three largest units. <paramref name="week"/>, <paramref name="day"/>,
    /// <paramref name="hour"/> and <paramref name="minutes"/> are the abbreviations of the units.
    /// </summary>
    public static string TimeLeftString(
        TimeSpan timeleft, string week, string day, string hour, string minutes,
        bool nothingAtZero, bool onlyShowFirstTwo)
    {
        if (timeleft <= TimeSpan.Zero) return nothingAtZero ? "" : "00:00:00";
        if (timeleft < TimeSpan.FromDays(1)) return $"{timeleft.Hours:D2}:{timeleft.Minutes:D2}:{timeleft.Seconds:D2}";

        bool hasWeeks = timeleft > TimeSpan.FromDays(7);
        string firstTwoUnits = hasWeeks
            ? $"{timeleft.Days / 7}{week} {timeleft.Days % 7}{day}"
            : $"{timeleft.Days}{day} {timeleft.Hours}{hour}";
        if (onlyShowFirstTwo) return firstTwoUnits;

        return firstTwoUnits + (hasWeeks ? $" {timeleft.Hours}{hour}" : $" {timeleft.Minutes}{minutes}");
    }
}
