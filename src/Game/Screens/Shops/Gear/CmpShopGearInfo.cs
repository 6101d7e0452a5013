/*
 * Fills the detail panel for one piece of gear and runs the paid upgrade of legendary gear.
 * SetContents is the entry point: it works out whether a special unlock is missing and passes that
 * on to the description, stats, specials and buttons. ShowButtons also stores the gear in
 * clickedLegendaryDef if it can be upgraded. A click on the upgrade button reads that field, asks
 * for confirmation and then calls Upgrade, which has the popup show the result.
 */
namespace Tormalyn;

/// <summary>The details of the selected gear in the gear shop.</summary>
public sealed class CmpShopGearInfo : Component
{
    /// <summary>
    /// Must match the containers numbered 0 to 2 and be no smaller than the three stats that
    /// GearText.ShowStats writes by index. GearText.ShowSpecials goes by the array length, so a
    /// fourth special attribute wouldn't be shown.
    /// </summary>
    const int rowCount = 3;
    const int upgradeButtonRightX = 510;

    public Label labelName, labelDesc, labelLevel, labelNext;
    public readonly Label[] labelStats = new Label[rowCount];
    public readonly Label[] labelValues = new Label[rowCount];
    public readonly Label[] labelSpecials = new Label[rowCount];
    public readonly Picture[] spriteSpecials = new Picture[rowCount];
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

        for (int i = 0; i < rowCount; i++)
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
        // Stored before ShowButtons can move the button, since the position is overwritten there.
        upgradePosOrig = buttonUpgrade.Transform.LocalPosition;
        upgradePosRight = new Vector3(upgradeButtonRightX, upgradePosOrig.Y, 0);
    }

    public void SetContents(GearDef gear, PopupShopGear? popup)
    {
        this.popup = popup;
        // Covers special unlocks alone, where -1 stands for none. A hero level that is too low is
        // handled separately, by hasLevel and GetIsUnlocked.
        bool isLocked = gear.specialUnlockID != -1 && Game.PlayerM.GetSpecialLocked(gear.specialUnlockID);
        labelName.Text = gear.name;
        labelName.Color = ShopStyle.GetNameColor(gear.costType);
        spriteIconType.SpriteName = Game.GearM.GetMiniIconOfGear(gear);
        ShowDesc(gear, isLocked);
        ShowLevel(gear);
        GearText.ShowStats(gear, labelStats, labelValues, isLocked);
        GearText.ShowSpecials(gear, labelSpecials, spriteSpecials, isLocked);

        bool hasLevel = Game.CurPlayer.level >= gear.reqLevel;
        spriteMagicDamage.Object.SetActive(gear.attackType == DamageType.Magic && hasLevel && !isLocked);
        ShowButtons(gear, isLocked);
    }

    /// <summary>Shows the description of accessories, or how to unlock a locked piece of gear.</summary>
    void ShowDesc(GearDef gear, bool isLocked)
    {
        labelDesc.Object.SetActive(isLocked || gear.gearType == E.GearTypes.Accessory);
        // If isLocked is true, specialUnlockID isn't -1, so the lookup doesn't run with that
        // index.
        labelDesc.Text = isLocked ? Game.Data.specialUnlocks.data[gear.specialUnlockID].unlockDesc : gear.desc;
        labelDesc.Color = isLocked ? Red : Color.White;
    }

    /// <summary>Shows the level that the hero needs to buy the gear, or the level of legendary gear.</summary>
    void ShowLevel(GearDef gear)
    {
        bool isLegendary = GearManager.IsLegendary(gear);
        bool isOwned = gear.GetIsOwned();
        bool isUnlocked = gear.GetIsUnlocked();
        GearText.ShowNextLevel(gear, labelNext);

        // If both required levels are 0, there is no level to name, so the label stays hidden for
        // gear that isn't legendary.
        bool isLevelMissing = !isUnlocked && Math.Max(gear.reqLevel, gear.reqLegendLevel) > 0;
        labelLevel.Object.SetActive(isLegendary || isLevelMissing);
        labelLevel.Color = isLegendary || isUnlocked ? Color.White : Red;
        if (!isLegendary)
        {
            // A legend requirement wins over a plain one: with legend level 2 and level 30, the
            // label reads "Req. Legend 2".
            labelLevel.Text = gear.reqLegendLevel > 0
                ? $"Req. Legend {gear.reqLegendLevel}"
                : $"Req Lv. {gear.reqLevel}";
            return;
        }

        int level = PlayerManager.GetLegendaryGearLevel(gear.id);
        string levelColor = GameDetails.UIColors[(int)E.UIColors.Yellow];
        string levelText = $"{level}/{gear.legendaryLevelCount}";
        // Level 3 with a legendaryLevelCount of 10 reads "3/10". Unowned gear shows "???", and the
        // highest level stands alone without a count.
        if (!isOwned) levelText = GearText.Unknown;
        else if (level == GearManager.maxLegendaryLevel) levelText = $"{level}";

        labelLevel.Text = $"Lv. [{levelColor}] {levelText} [-]";
    }

    void ShowButtons(GearDef gear, bool isLocked)
    {
        bool isLegendary = GearManager.IsLegendary(gear);
        bool isEquipped = Game.GearM.IsGearEquipped(gear);
        buttonBuy.SetContents(gear, popup);

        // The hero's only weapon can't be unequipped.
        bool isEquippedWeapon = isEquipped && gear.gearType == E.GearTypes.Weapon;
        bool canBuyOrEquip = !isLegendary || gear.GetIsOwned();
        // Must come after SetContents, which sets the button's active state by a looser test and
        // would otherwise overrule this one.
        buttonBuy.Object.SetActive(canBuyOrEquip && gear.GetIsUnlocked() && !isLocked && !isEquippedWeapon);

        int legendaryLevel = PlayerManager.GetLegendaryGearLevel(gear.id);
        bool canUpgrade = isLegendary && legendaryLevel is >= 1 and < GearManager.maxLegendaryLevel;
        // Null also makes UpgradeLegendaryClick return early, so a piece selected before can't be
        // upgraded by mistake.
        clickedLegendaryDef = canUpgrade ? gear : null;
        buttonUpgrade.Object.SetActive(canUpgrade);

        bool isOnRight = isEquipped && gear.gearType != E.GearTypes.Accessory;
        // Set in both cases because the same button serves one selection after another and may
        // still be on the right.
        buttonUpgrade.Transform.LocalPosition = isOnRight ? upgradePosRight : upgradePosOrig;
    }

    public void UpgradeLegendaryClick()
    {
        // The confirmation captures this local, so selecting another piece meanwhile doesn't
        // change what is upgraded.
        if (clickedLegendaryDef is not { } gear) return;

        // Indexed by the current level, so level 3 reads entry 3. The level was at least 1 and
        // below the maximum when ShowButtons set the field.
        int price = GameDetails.legendaryUpgradeAmount[PlayerManager.GetLegendaryGearLevel(gear.id)];
        if (!Game.PlayerM.GetHasEnoughCurrency(price, (int)E.Currency.Epic))
        {
            Game.UI.ShowNotEnoughEpicPopup();
            return;
        }

        string question = $"Do you want to upgrade your legendary for [B25BFFFF]{price}[-] epic coins?";
        Game.PopupM.CreateConfirmation(["Upgrade?", question], callBackYes: () => Upgrade(gear, price));
    }

    /// <summary>
    /// Takes the price that the question named, as a lookup after UpgradeLegendaryGear could read
    /// another level's entry. The header is updated after the payment so that it can show the new
    /// balance.
    /// </summary>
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
