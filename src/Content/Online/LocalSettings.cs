using System.Globalization;
using System.Reflection;

namespace Tormalyn.Content;

/// <summary>
/// Creates the settings document for games without a server. The template, Settings.json, has placeholders for the
/// dates of the winter event and the merchant's offer. All other events repeat automatically.
/// </summary>
static class LocalSettings
{
    /// <summary>The merchant's offer starts on this day of every even month.</summary>
    const int offerStartDay = 10;
    const int offerDays = 4;

    public static string CreateJson(DateTime now)
    {
        // In January, the winter event that started last year is still running.
        int winterStartYear = now.Month == 1 ? now.Year - 1 : now.Year;
        var winterStart = new DateTime(winterStartYear, 12, 10);
        var winterEnd = new DateTime(winterStartYear + 1, 1, 6);
        string lastWinterDay = winterEnd.AddDays(-1).ToString("MMMM d", CultureInfo.InvariantCulture);

        int nextEvenMonth = now.Month + now.Month % 2;
        var offerStart = new DateTime(now.Year, nextEvenMonth, offerStartDay);
        var offerEnd = offerStart.AddDays(offerDays);

        return LoadTemplate()
            .Replace("{winter begins}", Invariant.Format(winterStart))
            .Replace("{winter ends}", Invariant.Format(winterEnd))
            .Replace("{last day of winter}", lastWinterDay)
            .Replace("{offer begins}", Invariant.Format(offerStart))
            .Replace("{offer ends}", Invariant.Format(offerEnd));
    }

    static string LoadTemplate()
    {
        using var stream = Assembly.GetExecutingAssembly().GetManifestResourceStream("Online/Settings")!;
        using var reader = new StreamReader(stream);
        return reader.ReadToEnd();
    }
}
