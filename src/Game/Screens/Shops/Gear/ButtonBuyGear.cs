namespace Tormalyn;

/// <summary>
/// Buys and equips a piece of gear. If the hero already owns the gear, the button equips or unequips it.
/// </summary>
public sealed class ButtonBuyGear : PriceButton
{
    public GearDef gear;
    public PopupShopGear? popup;

    bool IsWorn => Game.GearM.IsGearEquipped(gear);
    bool CanPay => Game.PlayerM.GetHasEnoughCurrency(gear.cost, gear.costType);

    public void SetContents(GearDef gearDef, PopupShopGear? popup)
    {
        gear = gearDef;
        this.popup = popup;
        Object.SetActive(!IsWorn || gear.gearType != E.GearTypes.Weapon);
        if (IsWorn) ShowText("Unequip", E.UIColors.Red);
        else if (gear.GetIsOwned()) ShowText("Equip", E.UIColors.Blue);
        else ShowPriceOrText(gear, gear.cost);
        SetFlash(gear.cost < Game.CurPlayer.currentGold && !IsWorn);
    }

    public override void OnClick()
    {
        if (IsWorn && gear.gearType == E.GearTypes.Weapon) return;

        if (!gear.GetIsOwned() && !CanPay)
        {
            ShowNotEnoughCurrency(gear.costType);
            return;
        }

        BulgeCallback = !gear.GetIsOwned() ? Buy : IsWorn ? TakeOff : PutOn;
        base.OnClick();
    }

    void Buy()
    {
        if (!CanPay) return;

        OpenDeveloperPage(gear.costType);
        Game.SoundM.Play2DSound(E.SoundList.UIPurchase);
        Game.GearM.BoughtGear(gear, deductGold: !gear.IsGift());
        PutOn();
        popup?.CelebratePurchase();
    }

    void PutOn()
    {
        Game.GearM.EquipGear(gear, popup);
        Game.SoundM.Play2DSound(E.SoundList.UIEquip);
        Refresh();
    }

    void TakeOff()
    {
        Game.GearM.UnEquipGear(Game.GearM.GetEquippedGearSlot(gear));
        Refresh();
    }

    void Refresh()
    {
        if (!popup.Exists()) return;

        popup.SetEquippedIcon(gear.id);
        popup.UpdateGearInformation(gear);
    }
}
