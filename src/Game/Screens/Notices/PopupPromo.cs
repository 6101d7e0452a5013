/*
 * SetContent fills in the name, text and banner once, while OnFrame rewrites the remaining time
 * whenever refreshTimer starts a new interval. The time comes from the promo in the server
 * settings, which is read again at each refresh.
 */
namespace Tormalyn;

/// <summary>Shows the current promo, such as more gold for a few days, and the time until it ends.</summary>
public sealed class PopupPromo : Component
{
    public Label labelTime, labelDesc, labelName;
    public Picture spriteBannner;
    RefreshTimer refreshTimer;

    protected override void OnCreate()
    {
        labelTime = Get<Label>("containerBG/labelTime");
        labelDesc = Get<Label>("containerBG/labelDesc");
        labelName = Get<Label>("containerBG/labelName");
        spriteBannner = Get<Picture>("containerBG/spriteBanner");
    }

    public void SetContent(GamePromo promo)
    {
        labelName.Text = promo.Name;
        labelDesc.Text = promo.Desc;
        spriteBannner.SpriteName = promo.Icon;
    }

    protected override void OnFrame()
    {
        if (!refreshTimer.TryStartNextInterval()) return;

        var promo = Game.ServerSettings.CurrentPromo;
        labelTime.Text = "Time Left: " + (promo.Active ? $"[FF0B15]{FormatTimeLeft(promo)}[-]" : "-");
    }

    static string FormatTimeLeft(GamePromo promo)
    {
        var left = promo.TimeRemaining - TimeSpan.FromSeconds(Time.RealNow);
        if (left <= TimeSpan.Zero) return "00:00:00";
        // Uses total hours because promos can last for days: 1 day, 2 hours and 5 minutes gives
        // 26:05:00, where Hours alone would give 02.
        return $"{(int)left.TotalHours:D2}:{left.Minutes:D2}:{left.Seconds:D2}";
    }
}
