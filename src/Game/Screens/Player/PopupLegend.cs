namespace Tormalyn;

/// The hero has become a legend once more.
public sealed class PopupLegendComplete : OviPopup
{
    public int level, points;

    /// Swallows taps while an offer is being taken.
    public SceneObject? ClickShieldActive;

    protected override void OnCreate()
    {
        base.OnCreate();
        ClickShieldActive = Find("ClickShieldActive");
    }

    public void SetContents(int level, int points)
    {
        (this.level, this.points) = (level, points);
        ToggleClickShield(false);
    }

    public void ToggleClickShield(bool turnOn) => ClickShieldActive?.SetActive(turnOn);
}

/// What each level of the legend brings.
public sealed class PopupLegendBonus : OviPopup
{
    public void Initialize() { }
    public void SetContent() { }
}
