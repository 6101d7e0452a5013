/*
 * Holds the three kinds of buttons in the item details: buying, equipping and refilling.
 * CmpShopItemInfo gives them their contents and the popup. A click changes the hero's items
 * through the managers first and then asks the popup to redraw, so that the new quantities and
 * slots are read. Without a popup, buying and refilling still work and only the redraw is left
 * out.
 */
namespace Tormalyn;

/// <summary>Buys one more of the selected item.</summary>
public sealed class ButtonBuyItem : PriceButton
{
    public UseItemDef item;
    public PopupItems? popup;

    public void SetContents(UseItemDef item, PopupItems? popup)
    {
        this.item = item;
        this.popup = popup;
        if (item.costType == CostType.NotForSale)
        {
            ShowText("SPECIAL");
        }
        else
        {
            ShowPrice(item.cost, item.costType);
            // The comparison is strict, so a price equal to the hero's gold doesn't flash.
            SetFlash(item.cost < Game.CurPlayer.currentGold);
        }
    }

    /// <summary>Buys the item immediately, without a click animation, so that fast taps buy several items.</summary>
    public override void OnClick()
    {
        if (item.costType == CostType.NotForSale) return;

        if (!Game.PlayerM.GetHasEnoughCurrency(item.cost, item.costType))
        {
            ShowNotEnoughCurrency(item.costType);
            return;
        }

        base.OnClick();
        Game.UseItemM.BoughtItem(item, deductGold: true, 1);
        Game.SoundM.Play2DSound(E.SoundList.UIPurchase);
        if (!popup.Exists()) return;

        // Runs after BoughtItem, since the quantity, the limit and the refill cost depend on the
        // new stock. It also hides this button if the item is now maxed.
        popup.UpdateItemInformation(item);
        ShopStyle.PlayPurchaseEffect(popup.gridIcons[popup.selectedID].Object);
        popup.SetEquippedIcons();
    }
}

/// <summary>One of the slots for equipped items.</summary>
public sealed class ButtonEquipItem : ButtonOvi
{
    /// <summary>
    /// Position of this slot in the hero's curUseItems, also compared with the number of slots the
    /// hero has.
    /// </summary>
    public int index;

    /// <summary>The id of the item in this slot, or -1.</summary>
    public int contents = -1;

    public PopupItems? popup;
    public Label labelQty;
    public Picture buttonSprite, spriteSelect, spriteRemove;

    protected override void OnCreate()
    {
        base.OnCreate();
        buttonSprite = Get<Picture>()!;
        labelQty = Get<Label>("labelQty");
        spriteSelect = Get<Picture>("spriteSelect");
        spriteRemove = Get<Picture>("spriteRemove");
    }

    public void SetContents(int id, PopupItems? popup)
    {
        contents = id;
        this.popup = popup;
        var item = id == -1 ? null : Game.UseItemM.GetItemById(id);
        // Highlights an empty slot that the hero may use. With an ItemSlots attribute of 2, the
        // slots 0 and 1 qualify and slot 2 doesn't.
        bool isAvailable = item is null && index < Game.GetAttrib(E.Attribs.ItemSlots);
        spriteSelect.Object.SetActive(isAvailable);
        hasOver = isAvailable;
        SetButtonSprite(item is null ? "icon_add" : $"itemIcon_{id}");

        bool isUnique = item?.costType == CostType.NotForSale;
        string limit = isUnique ? "1" : Invariant.Format(Game.GetAttrib(E.Attribs.MaxUseItems));
        labelQty.Text = item is null ? "" : $"{item.GetQuantity()}/{limit}";
        labelQty.Color = item?.GetQuantity() == 0 ? GameDetails.GetColor(E.Colors.DamageRed) : Color.White;
        // The remove mark appears on the slot that holds the selected item, where a click would
        // unequip it.
        if (popup is not null) spriteRemove.Object.SetActive(id == popup.selectedItem.id);
    }

    /// <summary>
    /// Equips the selected item in this slot, or unequips it if it is already there. If the selected item is in another
    /// slot, selects the item in this slot instead.
    /// </summary>
    public override void OnClick()
    {
        base.OnClick();
        if (!popup.Exists() || popup.selectedID < 0) return;

        var selected = popup.selectedItem;
        if (Game.CurPlayer.curUseItems[index] == selected.id)
        {
            SetContents(-1, popup);
            Game.UseItemM.UnEquipItem(index);
        }
        else if (Game.UseItemM.IsItemEquipped(selected.id) == -1)
        {
            SetContents(selected.id, popup);
            Game.UseItemM.EquipItem(selected, index);
            Game.SoundM.Play2DSound(E.SoundList.UIEquip);
        }

        // Checked again because the branches above may have changed the slots. If item 7 is
        // selected and sits in slot 0, a click on slot 1 with item 4 selects item 4. After
        // equipping, contents equals the selected id, and after unequipping it is -1, so neither
        // case changes the selection.
        bool isSelectedEquipped = Game.UseItemM.IsItemEquipped(selected.id) != -1;
        if (isSelectedEquipped && contents != -1 && contents != selected.id)
        {
            popup.SetSelectedIcon(contents);

            // A second tap would unequip the item that was just selected.
            PopupManager.IgnoreDoubleTap();
        }

        popup.SetEquippedIcons();
        popup.UpdateRefill();
    }
}

/// <summary>Refills all equipped items for gold.</summary>
public sealed class ButtonRefill : ButtonOvi
{
    public PopupItems? popup;
    public Label labelRefillCost;
    public int refillCost, refillCount;

    protected override void OnCreate()
    {
        base.OnCreate();
        labelRefillCost = Get<Label>("labelCost");
    }

    public void SetContents(PopupItems? popup)
    {
        this.popup = popup;
        // Matches a result of exactly two values, the cost and then the number of items. With any
        // other result the previous values stay.
        if (Game.UseItemM.GetRefillGoldCost() is [var cost, var count])
        {
            refillCost = cost;
            refillCount = count;
        }

        labelRefillCost.Text = Invariant.FormatWithCommas(refillCost);
    }

    public override void OnClick()
    {
        base.OnClick();
        string question = $"Do you want to refill {refillCount} items for {refillCost}?";
        // Nothing is paid here. Refill runs as the callback for "Yes".
        Game.PopupM.CreateConfirmation(["Confirm", question], callBackYes: Refill);
        Refresh();
    }

    public void Refill()
    {
        Game.UseItemM.Refill();
        Refresh();
    }

    void Refresh()
    {
        // Redrawing the selected item also updates the slots and this button's cost and
        // visibility.
        if (popup.Exists()) popup.UpdateItemInformation(popup.selectedItem);
    }
}
