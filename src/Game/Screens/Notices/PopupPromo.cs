namespace Tormalyn;

/// What is easier or brings more for a while.
public sealed class PopupPromo : Component
{
    public Label labelTime, labelDesc, labelName;
    public Picture spriteBannner;
    Glance glance;

    protected override void OnCreate()
    {
        labelTime = Part<Label>("containerBG/labelTime");
        labelDesc = Part<Label>("containerBG/labelDesc");
        labelName = Part<Label>("containerBG/labelName");
        spriteBannner = Part<Picture>("containerBG/spriteBanner");
    }

    public void SetContent(GamePromo promo) =>
        (labelName.Text, labelDesc.Text, spriteBannner.SpriteName) = (promo.Name, promo.Desc, promo.Icon);

    protected override void OnFrame()
    {
        var promo = Game.ServerSettings.CurrentPromo;
        if (glance.IsDue()) labelTime.Text = "Time Left: " + (promo.Active ? $"[FF0B15]{Left(promo)}[-]" : "-");
    }

    static string Left(GamePromo promo)
    {
        var left = promo.TimeRemaining - TimeSpan.FromSeconds(Time.Real);
        return left > TimeSpan.Zero ? $"{(int)left.TotalHours:D2}:{left.Minutes:D2}:{left.Seconds:D2}" : "00:00:00";
    }
}
