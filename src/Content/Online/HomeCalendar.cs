using System.Globalization;
using System.Reflection;

namespace Tormalyn.Content;

/// The settings that the game plays by at home. Promos, sales and dungeons come round by themselves;
/// winter and the merchant get their dates here.
static class HomeCalendar
{
    /// The merchant stays so many days, from this day of every second month.
    const int offerDay = 10, offerDays = 4;

    public static string Document(DateTime now)
    {
        int winter = now.Month == 1 ? now.Year - 1 : now.Year;
        var offer = new DateTime(now.Year, now.Month + now.Month % 2, offerDay);
        var thaw = new DateTime(winter + 1, 1, 6);
        using var reader = new StreamReader(Assembly.GetExecutingAssembly().GetManifestResourceStream("Online/Settings")!);
        return reader.ReadToEnd()
            .Replace("{winter begins}", Plain.Text(new DateTime(winter, 12, 10)))
            .Replace("{winter ends}", Plain.Text(thaw))
            .Replace("{last day of winter}", thaw.AddDays(-1).ToString("MMMM d", CultureInfo.InvariantCulture))
            .Replace("{offer begins}", Plain.Text(offer))
            .Replace("{offer ends}", Plain.Text(offer.AddDays(offerDays)));
    }
}
