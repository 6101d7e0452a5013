/*
 * Extends the gear panel of its base class with the name, description, required level and buy
 * button. SetContents works out the lock and the level once and uses them for the texts, the
 * colours and the button.
 */
namespace Tormalyn;

/// <summary>
/// A panel with all details of a piece of gear, and a button to buy it. Unused: no screen contains this panel.
/// </summary>
public sealed class CmpShopItemDetails : CmpShopGearInfoNew
{
    public Label labelName, labelDesc, labelLevel;
    public Picture spriteIconType;
    public ButtonBuyGear buttonBuy;

    protected override void OnCreate()
    {
        base.OnCreate();
        labelName = Get<Label>("labelName");
        labelDesc = Get<Label>("labelDesc");
        labelLevel = Get<Label>("labelLevel");
        spriteIconType = Get<Picture>("spriteIconType");
        buttonBuy = Get<ButtonBuyGear>("buttonBuy");
    }

    public void SetContents(GearDef gear, PopupShopGear? popup)
    {
        bool isLocked = IsLocked(gear);
        bool hasLevel = Hero.level >= gear.reqLevel;
        labelName.Text = gear.name;
        labelName.Color = ShopStyle.GetNameColor(gear.costType);

        labelDesc.Object.SetActive(isLocked || gear.gearType == E.GearTypes.Accessory);
        // The unlock text is looked up only for locked gear, so IsLocked must be true just for
        // gear whose specialUnlockID is a valid index.
        labelDesc.Text = isLocked ? Game.Data.specialUnlocks.data[gear.specialUnlockID].unlockDesc : gear.desc;
        labelDesc.Color = isLocked ? Red : Color.White;

        labelLevel.Object.SetActive(gear.reqLevel > 0);
        labelLevel.Text = $"Req Lv. {gear.reqLevel}";
        labelLevel.Color = hasLevel ? Color.White : Red;

        ShowStats(gear, isLocked);
        buttonBuy.SetContents(gear, popup);
        // Being equipped hides the button for weapons only. Other equipped gear keeps it.
        bool isEquippedWeapon = gear.gearType == E.GearTypes.Weapon && Game.GearM.IsGearEquipped(gear);
        buttonBuy.Object.SetActive(hasLevel && !isLocked && !isEquippedWeapon);
    }
}
