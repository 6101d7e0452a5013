namespace Tormalyn;

/// <summary>What is easier or brings more for a while.</summary>
public sealed class PopupPromo : Component
{
    public Label labelTime, labelDesc, labelName;
    public Picture spriteBannner;
    RefreshTimer glance;

    protected override void OnCreate()
    {
        labelTime = Get<Label>("containerBG/labelTime");
        labelDesc = Get<Label>("containerBG/labelDesc");
        labelName = Get<Label>("containerBG/labelName");
        spriteBannner = Get<Picture>("containerBG/spriteBanner");
    }

    public void SetContent(GamePromo promo) =>
        (labelName.Text, labelDesc.Text, spriteBannner.SpriteName) = (promo.Name, promo.Desc, promo.Icon);

    protected override void OnFrame()
    {
        var promo = Game.ServerSettings.CurrentPromo;
        if (glance.TryStartNextInterval()) labelTime.Text = "Time Left: " + (promo.Active ? $"[FF0B15]{Left(promo)}[-]" : "-");
    }

    static string Left(GamePromo promo)
    {
        var left = promo.TimeRemaining - TimeSpan.FromSeconds(Time.RealNow);
        return left > TimeSpan.Zero ? $"{(int)left.TotalHours:D2}:{left.Minutes:D2}:{left.Seconds:D2}" : "00:00:00";
    }
}
