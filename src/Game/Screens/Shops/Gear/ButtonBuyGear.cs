/*
 * Picks one of three actions for a piece of gear from its current state. SetContents stores the
 * gear and chooses the caption, OnClick sets Buy, Unequip or Equip as the BulgeCallback, and
 * Refresh then has the popup show the new state. Buy goes on to Equip, so purchased gear is put on
 * at once.
 */
namespace Tormalyn;

/// <summary>
/// Buys and equips a piece of gear. If the hero already owns the gear, the button equips or unequips it.
/// </summary>
public sealed class ButtonBuyGear : PriceButton
{
    public GearDef gear;
    public PopupShopGear? popup;

    bool IsEquipped => Game.GearM.IsGearEquipped(gear);
    bool CanAfford => Game.PlayerM.GetHasEnoughCurrency(gear.cost, gear.costType);

    public void SetContents(GearDef gearDef, PopupShopGear? popup)
    {
        gear = gearDef;
        this.popup = popup;

        Object.SetActive(!IsEquipped || gear.gearType != E.GearTypes.Weapon);
        if (IsEquipped) ShowText("Unequip", E.UIColors.Red);
        else if (gear.GetIsOwned()) ShowText("Equip", E.UIColors.Blue);
        else ShowPriceOrText(gear, gear.cost);

        SetFlash(gear.cost < Game.CurPlayer.currentGold && !IsEquipped);
    }

    public override void OnClick()
    {
        if (IsEquipped && gear.gearType == E.GearTypes.Weapon) return;

        if (!gear.GetIsOwned() && !CanAfford)
        {
            ShowNotEnoughCurrency(gear.costType);
            return;
        }

        if (!gear.GetIsOwned()) BulgeCallback = Buy;
        else if (IsEquipped) BulgeCallback = Unequip;
        else BulgeCallback = Equip;
        base.OnClick();
    }

    void Buy()
    {
        // Checked again because the balance may no longer be the one that OnClick saw.
        if (!CanAfford) return;

        OpenDeveloperPageIfRequired(gear.costType);
        Game.SoundM.Play2DSound(E.SoundList.UIPurchase);
        Game.GearM.BoughtGear(gear, deductGold: !gear.IsGift());
        Equip();
        popup?.CelebratePurchase();
    }

    void Equip()
    {
        Game.GearM.EquipGear(gear, popup);
        Game.SoundM.Play2DSound(E.SoundList.UIEquip);
        Refresh();
    }

    void Unequip()
    {
        Game.GearM.UnEquipGear(Game.GearM.GetEquippedGearSlot(gear));
        Refresh();
    }

    void Refresh()
    {
        // Without an open popup, the gear is still changed and just the display update is dropped.
        if (!popup.Exists()) return;

        popup.SetEquippedIcon(gear.id);
        popup.UpdateGearInformation(gear);
    }
}
