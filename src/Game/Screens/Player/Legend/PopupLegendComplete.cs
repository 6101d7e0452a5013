/*
 * Announces a new legend level and offers more perk points for it. OnStart makes the popup
 * transparent and starts the routine that reveals it, while SetContents fills in the texts and
 * hands the offer and the popup to ButtonPurchasePerks. A tap on that button passes the offer to
 * StoreItemM, which gets Close as its onStart callback.
 */
namespace Tormalyn;

/// <summary>Congratulates the hero on a new legend level, and offers to double his perk points.</summary>
public sealed class PopupLegendComplete : OviPopup
{
    const float flashRate = 0.5f;
    const float secondsUntilVisible = 0.25f;

    public SceneObject containerSpecial, containerNoSpecial;
    public Label labelBonusDesc, labelDesc, labelLevel;
    public Picture spriteIcon, spriteFlash;
    public ButtonPurchasePerks buttonYes;

    /// <summary>Blocks taps while the offer is being bought.</summary>
    public SceneObject ClickShieldActive;

    protected override void OnCreate()
    {
        base.OnCreate();
        ClickShieldActive = GetChild("ClickShieldActive");
        spriteFlash = Get<Picture>("spriteFlash");
        var background = GetChild("containerBG");
        containerSpecial = background.GetChild("containerSpecial");
        containerNoSpecial = background.GetChild("containerNoSpecial");
        labelBonusDesc = containerSpecial.Get<Label>("labelBonusDesc");
        buttonYes = containerSpecial.Get<ButtonPurchasePerks>("buttonYes");
        labelDesc = background.Get<Label>("labelDesc");
        labelLevel = background.Get<Label>("labelLevel");
        spriteIcon = background.Get<Picture>("spriteIcon");
    }

    /// <summary>Hides the popup, and shows it after a white flash.</summary>
    protected override void OnStart()
    {
        spriteFlash.Alpha = 0;
        panel!.Alpha = 0;
        StartRoutine(ShowAfterFlash());
    }

    IEnumerator<Wait> ShowAfterFlash()
    {
        // The flash runs as a routine of its own, so the wait begins at once and the popup appears
        // after 0.25 seconds, whether or not the flash is over.
        StartRoutine(TYUtils.FlashWidgetAlpha(spriteFlash, flashRate));
        yield return Wait.Seconds(secondsUntilVisible);
        panel!.Alpha = 1;
        Game.SoundM.Play2DSound(E.SoundList.UIAchievementComplete);
    }

    public void SetContents(int level, int points)
    {
        ToggleClickShield(false);
        var offer = Game.StoreItemM.GetDefById(StoreItemId.X2PerkPoints);
        // The button hands only the offer to TakeOffer, so the number of points is left here in
        // PrestigeM.
        Game.PrestigeM.StoredPerkPoints = points;
        labelLevel.Text = Invariant.Format(level);
        labelDesc.Text = $"You are now [FF00FF]Legend {level}[-]! and have earned [FF00FF]{points}[-] Perk Points!";
        // The number follows the offer's value, while the word "double" is fixed: 15 points and a
        // value of 2 give 30.
        labelBonusDesc.Text = $"Would you like to double your points earned to [FF00FF]{points * offer.value}[-]?";

        buttonYes.offer = offer;
        buttonYes.popup = this;
        containerSpecial.SetActive(true);
        containerNoSpecial.SetActive(false);
        // Reads the legend level from the current player and not from the level parameter, so the
        // player's level must be raised before this call.
        CmpPrestige.ShowBanner(spriteIcon);
    }

    public void ToggleClickShield(bool turnOn) => ClickShieldActive.SetActive(turnOn);
}

/// <summary>Doubles the perk points that the hero has just earned, and closes the popup.</summary>
public sealed class ButtonPurchasePerks : ButtonOvi
{
    public StoreItemDef offer;
    public PopupLegendComplete popup;

    public override void OnClick()
    {
        // Reads offer when it runs. SetContents must have set offer and popup by then.
        BulgeCallback = () => Game.StoreItemM.TakeOffer(offer, onStart: Close);
        base.OnClick();
    }

    void Close()
    {
        ServerManager.ReportMetricV2(nameof(E.MetricType.PerkPointBonusYes));
        popup.ClosePopup();
    }
}
