/*
 * Shows the item chosen in PopupItems, with its buy button, the equipped slots and the refill
 * button. SetContents stores the popup and passes it on to the buttons, which use it to report
 * changes. UpdateRefill relies on that stored popup, so SetContents has to run first. PopupItems
 * also calls UpdateRefill by itself after a slot changes.
 */
namespace Tormalyn;

/// <summary>The details of the selected item, and the three slots for equipped items.</summary>
public sealed class CmpShopItemInfo : Component
{
    /// <summary>
    /// Sets the size of both arrays and how many child buttons are looked up, buttonItem0 to
    /// buttonItem2. The hero's curUseItems needs at least this many entries.
    /// </summary>
    const int slotCount = 3;

    public Label labelName, labelDesc, labelRequirement, labelQuantity, labelButton, labelSoldOut;
    public readonly Picture[] spriteEquippedItems = new Picture[slotCount];
    public readonly ButtonEquipItem[] buttonEquipItems = new ButtonEquipItem[slotCount];
    public ButtonBuyItem buttonBuy;
    public ButtonRefill buttonRefill;
    public PopupItems? popup;
    Picture spriteItem;

    static PlayerDef Hero => Game.CurPlayer;

    protected override void OnCreate()
    {
        spriteItem = Get<Picture>("spriteItem");
        labelName = Get<Label>("labelName");
        labelDesc = Get<Label>("labelDesc");
        labelRequirement = Get<Label>("labelRequires");
        labelQuantity = Get<Label>("labelQuantity");
        labelSoldOut = Get<Label>("labelSoldOut");

        buttonBuy = Get<ButtonBuyItem>("buttonBuy");
        labelButton = buttonBuy.Get<Label>("labelCost");

        var slotContainer = GetChild("containerEquippedItems");
        buttonRefill = slotContainer.Get<ButtonRefill>("buttonRefill");
        for (int i = 0; i < slotCount; i++)
        {
            buttonEquipItems[i] = slotContainer.Get<ButtonEquipItem>("buttonItem" + i);
            spriteEquippedItems[i] = buttonEquipItems[i].Get<Picture>()!;
            buttonEquipItems[i].GetChild("spriteLock").SetActive(false);
        }
    }

    public void SetContents(UseItemDef item, PopupItems? popup)
    {
        this.popup = popup;
        spriteItem.SpriteName = $"itemIcon_{item.id}";
        labelName.Text = item.name;
        labelName.Color = ShopStyle.GetNameColor(item.costType);
        labelDesc.Text = Game.UseItemM.GetItemDesc(item.id);

        bool isUnique = item.costType == CostType.NotForSale;
        // An item that is not for sale has a limit of 1. For others the hero's attribute applies,
        // as in "QTY 3/5".
        string limit = isUnique ? "1" : Invariant.Format(Hero.staticAttribs[(int)E.Attribs.MaxUseItems]);
        labelQuantity.Text = $"QTY {item.GetQuantity()}/{limit}";
        labelQuantity.Color = item.isMaxed ? GameDetails.GetColor(E.Colors.DamageRed) : Color.White;

        buttonBuy.SetContents(item, popup);
        for (int i = 0; i < slotCount; i++) buttonEquipItems[i].SetContents(Hero.curUseItems[i], popup);
        buttonRefill.SetContents(popup);

        // Exactly one of three controls is visible: the requirement while the item is locked, the
        // buy button while it is unlocked and below its limit, or the sold-out label once it is
        // maxed.
        bool isUnlocked = item.GetIsUnlocked();
        labelRequirement.Object.SetActive(!isUnlocked);
        labelRequirement.Text = Game.KeyItemM.Owned(KeyItemId.EpicKey)
            ? "Needs the Epic Key, switched on in Key Items."
            : "Needs the Epic Key. Defeat the Lich to find it.";
        buttonBuy.Object.SetActive(isUnlocked && !item.isMaxed);
        labelSoldOut.Object.SetActive(isUnlocked && item.isMaxed);
    }

    /// <summary>Updates the refill button. It is hidden if an equipped item costs something other than gold.</summary>
    public void UpdateRefill()
    {
        // Recalculates refillCost, which the visibility check below reads.
        buttonRefill.SetContents(popup);
        bool costOnlyGold = Hero.curUseItems.All(IsEmptyOrCostsGold);
        buttonRefill.Object.SetActive(costOnlyGold && buttonRefill.refillCost > 0);
    }

    static bool IsEmptyOrCostsGold(int equippedItemId)
    {
        bool isEmpty = equippedItemId == -1;
        // An id without a definition doesn't match the pattern and so hides the refill button,
        // while an empty slot doesn't stand in its way.
        return isEmpty || Game.UseItemM.GetItemById(equippedItemId) is { costType: CostType.Gold };
    }
}
