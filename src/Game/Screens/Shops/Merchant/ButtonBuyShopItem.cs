/*
 * Sells the item selected in PopupItemShop. Init binds the button to an item and shows its price,
 * and OnClick checks the limit and the currency before Buy passes the purchase to the manager for
 * that type of item. Afterwards the hero's attributes are cached again and the popup redraws the
 * selected tile's info.
 */
namespace Tormalyn;

/// <summary>Buys the selected item from the merchant. Gear is equipped immediately.</summary>
public sealed class ButtonBuyShopItem : PriceButton
{
    public BaseItemDef itemDef;
    public PopupItemShop popup;

    public void Init(BaseItemDef itemDef, PopupItemShop popup)
    {
        this.itemDef = itemDef;
        this.popup = popup;
        Object.SetActive(itemDef.CanBeBought());
        // A maxed item keeps whatever text the button had, as no price is set.
        if (itemDef.GetIsMaxed()) return;

        ShowPriceOrText(itemDef, itemDef.GetCost());
        SetFlash(itemDef.cost < Game.CurPlayer.currentGold && !itemDef.GetIsOwned());
    }

    /// <summary>Buys the item immediately, without a click animation, so that fast taps buy several items.</summary>
    public override void OnClick()
    {
        if (itemDef.GetIsMaxed()) return;

        if (!Game.PlayerM.GetHasEnoughCurrency(itemDef.GetCost(), itemDef.costType))
        {
            ShowNotEnoughCurrency(itemDef.costType);
            return;
        }

        base.OnClick();
        // An item that is not for sale gets the normal click response but is never bought.
        if (itemDef.costType == CostType.NotForSale) return;

        OpenDeveloperPageIfRequired(itemDef.costType);
        Game.SoundM.Play2DSound(E.SoundList.UIPurchase);
        Buy();

        // New gear may allow the hero to carry more items.
        Game.PlayerM.CacheStaticAttribs();
        Game.SoundM.Play2DSound(E.SoundList.UIEquip);
        popup.UpdateInfo(popup.SelectedID);
        ShopStyle.PlayPurchaseEffect(popup.gridItems[popup.SelectedID].Object);
    }

    void Buy()
    {
        // Chooses the manager by the class of the definition. There is no default case, so a new
        // kind of item needs its own.
        switch (itemDef)
        {
            case GearDef gear:
                // Gifts are added without taking gold. The gear is bought before it is equipped.
                Game.GearM.BoughtGear(gear, deductGold: !gear.IsGift());
                Game.GearM.EquipGear(gear);
                break;
            case UseItemDef item:
                Game.UseItemM.BoughtItem(item, deductGold: true, 1);
                break;
            case SpellDef spell:
                Game.SpellM.AcquiredSpell(spell, deductGold: true);
                break;
            case KeyItemDef keyItem:
                Game.KeyItemM.AddKeyItemLevel(keyItem.id, removeCurrency: true);
                break;
            case PetDef pet:
                Game.PetM.BuyPet(pet.id, removeGold: true);
                break;
        }
    }
}
