namespace Tormalyn;

/// <summary>The details of the selected gear in the gear shop.</summary>
public sealed class CmpShopGearInfo : Component
{
    const int rows = 3;
    const int upgradeRight = 510;

    public Label labelName, labelDesc, labelLevel, labelNext;
    public readonly Label[] labelStats = new Label[rows];
    public readonly Label[] labelValues = new Label[rows];
    public readonly Label[] labelSpecials = new Label[rows];
    public readonly Picture[] spriteSpecials = new Picture[rows];
    public Picture spriteMagicDamage, spriteIconType;
    public ButtonBuyGear buttonBuy;
    public ButtonOvi buttonUpgrade;
    public Vector3 upgradePosOrig, upgradePosRight;
    public PopupShopGear? popup;

    /// <summary>The legendary gear that the upgrade button would upgrade, or null.</summary>
    public GearDef? clickedLegendaryDef;

    static Color Red => GameDetails.GetColor(E.Colors.DamageRed);

    protected override void OnCreate()
    {
        labelName = Get<Label>("labelName");
        labelDesc = Get<Label>("labelDesc");
        labelLevel = Get<Label>("labelLevel");
        labelNext = Get<Label>("labelNext");
        for (int i = 0; i < rows; i++)
        {
            labelStats[i] = Get<Label>($"containerValue{i}/labelStat");
            labelValues[i] = Get<Label>($"containerValue{i}/labelValue");
            labelSpecials[i] = Get<Label>($"containerSpecial{i}/labelSpecial");
            spriteSpecials[i] = Get<Picture>($"containerSpecial{i}/spriteSpecialIcon");
        }

        spriteMagicDamage = Get<Picture>("containerValue0/spriteMagicDamage");
        spriteIconType = Get<Picture>("spriteIconType");
        buttonBuy = Get<ButtonBuyGear>("buttonBuy");
        buttonUpgrade = Get<ButtonOvi>("buttonUpgrade");
        buttonUpgrade.ClickCallback = UpgradeLegendaryClick;
        upgradePosOrig = buttonUpgrade.Transform.LocalPosition;
        upgradePosRight = new Vector3(upgradeRight, upgradePosOrig.Y, 0);
    }

    public void SetContents(GearDef gear, PopupShopGear? popup)
    {
        this.popup = popup;
        bool isLocked = gear.specialUnlockID != -1 && Game.PlayerM.GetSpecialLocked(gear.specialUnlockID);
        labelName.Text = gear.name;
        labelName.Color = ShopStyle.GetNameColor(gear.costType);
        spriteIconType.SpriteName = Game.GearM.GetMiniIconOfGear(gear);
        ShowDesc(gear, isLocked);
        ShowLevel(gear);
        GearText.ShowStats(gear, labelStats, labelValues, isLocked);
        GearText.ShowSpecials(gear, labelSpecials, spriteSpecials, isLocked);
        spriteMagicDamage.Object.SetActive(gear.attackType == DamageType.Magic && Game.CurPlayer.level >= gear.reqLevel && !isLocked);
        ShowButtons(gear, isLocked);
    }

    /// <summary>Shows the description of accessories, or how to unlock a locked piece of gear.</summary>
    void ShowDesc(GearDef gear, bool isLocked)
    {
        labelDesc.Object.SetActive(isLocked || gear.gearType == E.GearTypes.Accessory);
        (labelDesc.Text, labelDesc.Color) =
            isLocked ? (Game.Data.specialUnlocks.data[gear.specialUnlockID].unlockDesc, Red) : (gear.desc, Color.White);
    }

    /// <summary>Shows the level that the hero needs to buy the gear, or the level of legendary gear.</summary>
    void ShowLevel(GearDef gear)
    {
        bool isLegendary = GearManager.IsLegendary(gear);
        bool isOwned = gear.GetIsOwned();
        bool isFree = gear.GetIsUnlocked();
        GearText.ShowNextLevel(gear, labelNext);
        labelLevel.Object.SetActive(isLegendary || !isFree && Math.Max(gear.reqLevel, gear.reqLegendLevel) > 0);
        labelLevel.Color = isLegendary || isFree ? Color.White : Red;
        if (!isLegendary)
        {
            labelLevel.Text = gear.reqLegendLevel > 0 ? $"Req. Legend {gear.reqLegendLevel}" : $"Req Lv. {gear.reqLevel}";
            return;
        }

        int level = PlayerManager.GetLegendaryGearLevel(gear.id);
        string gold = GameDetails.UIColors[(int)E.UIColors.Yellow];
        bool isMaxed = level == GearManager.maxLegendaryLevel;
        labelLevel.Text =
            $"Lv. [{gold}] {(!isOwned ? GearText.Unknown : isMaxed ? $"{level}" : $"{level}/{gear.legendaryLevelCount}")} [-]";
    }

    void ShowButtons(GearDef gear, bool isLocked)
    {
        bool isLegendary = GearManager.IsLegendary(gear);
        bool isWorn = Game.GearM.IsGearEquipped(gear);
        buttonBuy.SetContents(gear, popup);
        // The hero's only weapon can't be unequipped.
        bool isWornWeapon = isWorn && gear.gearType == E.GearTypes.Weapon;
        buttonBuy.Object.SetActive((!isLegendary || gear.GetIsOwned()) && gear.GetIsUnlocked() && !isLocked && !isWornWeapon);

        bool canGrow = isLegendary && PlayerManager.GetLegendaryGearLevel(gear.id) is >= 1 and < GearManager.maxLegendaryLevel;
        clickedLegendaryDef = canGrow ? gear : null;
        buttonUpgrade.Object.SetActive(canGrow);
        buttonUpgrade.Transform.LocalPosition = isWorn && gear.gearType != E.GearTypes.Accessory ? upgradePosRight : upgradePosOrig;
    }

    public void UpgradeLegendaryClick()
    {
        if (clickedLegendaryDef is not { } gear) return;

        int price = GameDetails.legendaryUpgradeAmount[PlayerManager.GetLegendaryGearLevel(gear.id)];
        if (!Game.PlayerM.GetHasEnoughCurrency(price, (int)E.Currency.Epic))
        {
            Game.UI.ShowNotEnoughEpicPopup();
            return;
        }

        Game.PopupM.CreateConfirmation(["Upgrade?", $"Do you want to upgrade your legendary for [B25BFFFF]{price}[-] epic coins?"],
            callBackYes: () => Upgrade(gear, price));
    }

    void Upgrade(GearDef gear, int price)
    {
        Game.ClickEffect();
        Game.RandFireWork();
        Game.RandFireWork();
        Game.SoundM.Play2DSound(E.SoundList.Cheer);
        Game.GearM.UpgradeLegendaryGear(gear.id);
        Game.PlayerM.DecreaseCurrency(E.Currency.Epic, price);
        ServerManager.ReportMetricV2(nameof(E.MetricType.LegUpgradePay), 1);
        ServerManager.ReportMetricV2(nameof(E.MetricType.LegUpgradePayed), price);
        Game.UI.UpdatePlayerHeader();
        if (popup.Exists()) popup.ShowUpgradedGear(gear);
    }
}
