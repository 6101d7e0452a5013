namespace Tormalyn;

/// <summary>The hero has become a legend once more.</summary>
public sealed class PopupLegendComplete : OviPopup
{
    const float flashRate = 0.5f, darkTime = 0.25f;

    public SceneObject containerSpecial, containerNoSpecial;
    public Label labelBonusDesc, labelDesc, labelLevel;
    public Picture spriteIcon, spriteFlash;
    public ButtonPurchasePerks buttonYes;

    /// <summary>Swallows taps while an offer is being taken.</summary>
    public SceneObject ClickShieldActive;

    protected override void OnCreate()
    {
        base.OnCreate();
        (ClickShieldActive, spriteFlash) = (GetChild("ClickShieldActive"), Get<Picture>("spriteFlash"));
        var board = GetChild("containerBG");
        (containerSpecial, containerNoSpecial) = (board.GetChild("containerSpecial"), board.GetChild("containerNoSpecial"));
        (labelBonusDesc, buttonYes) =
            (containerSpecial.Get<Label>("labelBonusDesc"), containerSpecial.Get<ButtonPurchasePerks>("buttonYes"));
        (labelDesc, labelLevel, spriteIcon) =
            (board.Get<Label>("labelDesc"), board.Get<Label>("labelLevel"), board.Get<Picture>("spriteIcon"));
    }

    /// <summary>It comes with a flash.</summary>
    protected override void OnStart()
    {
        panel!.Alpha = spriteFlash.Alpha = 0;
        StartRoutine(Appear());
    }

    IEnumerator<Wait> Appear()
    {
        StartRoutine(TYUtils.FlashWidgetAlpha(spriteFlash, flashRate));
        yield return Wait.Seconds(darkTime);
        panel!.Alpha = 1;
        Game.SoundM.Play2DSound(E.SoundList.UIAchievementComplete);
    }

    public void SetContents(int level, int points)
    {
        ToggleClickShield(false);
        var offer = Game.StoreItemM.GetDefById(StoreItemId.X2PerkPoints);
        Game.PrestigeM.StoredPerkPoints = points;
        labelLevel.Text = Invariant.Format(level);
        labelDesc.Text = $"You are now [FF00FF]Legend {level}[-]! and have earned [FF00FF]{points}[-] Perk Points!";
        labelBonusDesc.Text = $"Would you like to double your points earned to [FF00FF]{points * offer.value}[-]?";
        (buttonYes.offer, buttonYes.popup) = (offer, this);
        containerSpecial.SetActive(true);
        containerNoSpecial.SetActive(false);
        CmpPrestige.ShowBanner(spriteIcon);
    }

    public void ToggleClickShield(bool turnOn) => ClickShieldActive.SetActive(turnOn);
}

/// <summary>Doubles the points of the new beginning, once. Then the popup has done its work.</summary>
public sealed class ButtonPurchasePerks : ButtonOvi
{
    public StoreItemDef offer;
    public PopupLegendComplete popup;

    public override void OnClick()
    {
        BulgeCallback = () => Game.StoreItemM.TakeOffer(offer, onStart: Close);
        base.OnClick();
    }

    void Close()
    {
        ServerManager.ReportMetricV2(nameof(E.MetricType.PerkPointBonusYes));
        popup.ClosePopup();
    }
}
