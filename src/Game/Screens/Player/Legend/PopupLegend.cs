namespace Tormalyn;

/// Asks twice before the hero gives up nearly everything to become a greater legend.
public sealed class PopupLegend : OviPopup
{
    public Label labelDesc;
    public ButtonOvi buttonYes;

    static int NextLevel => Game.CurPlayer.LegendInfo.legendLevel + 1;
    static int Points => Game.PrestigeM.GetPotentialPerkPoints();

    protected override void OnCreate()
    {
        base.OnCreate();
        (labelDesc, buttonYes) = (Part<Label>("containerBG/labelDesc"), Part<ButtonOvi>("containerBG/buttonYes"));
        buttonYes.ClickCallback = ConfirmAgain;
    }

    protected override void OnStart()
    {
        base.OnStart();
        labelDesc.Text = labelDesc.Text.Replace("[value1]", Plain.Text(NextLevel)).Replace("[value]", Plain.Text(Points));
    }

    public void ConfirmAgain() => Game.PopupM.CreateConfirmation(
    [
        "Confirm",
        $"This will reset EVERYTHING but Key Items, Dozu Voded and Perks. You'll become [FF00FF]Legend {NextLevel}[-], earn [FF00FF]{Points}[-] Perk Points and a level bonus. Are you sure?",
    ], callBackYes: Confirmed);

    public void Confirmed()
    {
        this.ClosePopup();
        Game.PrestigeM.Prestige();
    }
}

/// The hero has become a legend once more.
public sealed class PopupLegendComplete : OviPopup
{
    const int doublePoints = 13;
    const float flashRate = 0.5f, darkTime = 0.25f;

    public SceneObject containerSpecial, containerNoSpecial;
    public Label labelBonusDesc, labelDesc, labelLevel;
    public Picture spriteIcon, spriteFlash;
    public ButtonPurchasePerks buttonYes;

    /// Swallows taps while an offer is being taken.
    public SceneObject ClickShieldActive;

    protected override void OnCreate()
    {
        base.OnCreate();
        (ClickShieldActive, spriteFlash) = (Child("ClickShieldActive"), Part<Picture>("spriteFlash"));
        var board = Child("containerBG");
        (containerSpecial, containerNoSpecial) = (board.Child("containerSpecial"), board.Child("containerNoSpecial"));
        (labelBonusDesc, buttonYes) = (containerSpecial.Part<Label>("labelBonusDesc"), containerSpecial.Part<ButtonPurchasePerks>("buttonYes"));
        (labelDesc, labelLevel, spriteIcon) = (board.Part<Label>("labelDesc"), board.Part<Label>("labelLevel"), board.Part<Picture>("spriteIcon"));
    }

    /// It comes with a flash.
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
        var offer = Game.StoreItemM.GetDefById(doublePoints);
        Game.PrestigeM.StoredPerkPoints = points;
        labelLevel.Text = Plain.Text(level);
        labelDesc.Text = $"You are now [FF00FF]Legend {level}[-]! and have earned [FF00FF]{points}[-] Perk Points!";
        labelBonusDesc.Text = $"Would you like to double your points earned to [FF00FF]{points * offer.value}[-]?";
        (buttonYes.offer, buttonYes.popup) = (offer, this);
        containerSpecial.SetActive(true);
        containerNoSpecial.SetActive(false);
        CmpPrestige.ShowBanner(spriteIcon);
    }

    public void ToggleClickShield(bool turnOn) => ClickShieldActive.SetActive(turnOn);
}

/// Doubles the points of the new beginning, once. Then the popup has done its work.
public sealed class ButtonPurchasePerks : ButtonOvi
{
    public StoreItemDef offer;
    public PopupLegendComplete popup;

    public override void OnClick()
    {
        BulgeCallback = () => Game.StoreItemM.TakeOffer(offer, cover: Close);
        base.OnClick();
    }

    void Close()
    {
        ServerManager.ReportMetricV2(nameof(E.MetricType.PerkPointBonusYes));
        popup.ClosePopup();
    }
}

/// What each level of the legend brings. Only the next one is told beforehand.
public sealed class PopupLegendBonus : OviPopup
{
    public readonly record struct ItemEntry(Label lblNumber, Label lblDesc, Picture sprItem);

    public List<ItemEntry> itemEntries = [];

    public void Initialize()
    {
        var grid = Child("parentItems/panelGrid");
        for (int i = 0; i < LegendBonusData.BonusDefs.Length; i++)
        {
            var item = grid.Child("item" + i);
            itemEntries.Add(new(item.Part<Label>("spriteItem/labelItem"), item.Part<Label>("labelDesc"), item.Part<Picture>("spriteItem")));
        }
    }

    public void SetContent()
    {
        int earned = Game.CurPlayer.LegendInfo.legendLevel;
        for (int i = 0; i < itemEntries.Count; i++)
        {
            var (number, desc, picture) = itemEntries[i];
            string bonus = LegendBonusData.BonusDefs[i].desc;
            number.Text = Plain.Text(i + 1);
            desc.Text = i < earned ? bonus : i == earned ? "[00FF00]Next:[-] " + bonus : "???";
            if (i < earned) picture.Color = Color.White;
            else if (i > earned) TYUtils.DimSprite(picture);
        }
    }
}

public sealed class ButtonLegendBonus : ButtonOvi
{
    protected override void OnCreate()
    {
        base.OnCreate();
        BulgeCallback = PopupManager.ShowLegendBonusPopup;
    }
}
