/*
 * Draws one item tile of PopupItems and reports taps on it. The popup calls SetContents to fill or
 * refresh the tile, which also hands the item and the popup to the ButtonSelectItem on it. A tap
 * sends the tile's id to PopupItems.SetSelectedIcon, which in turn calls SetSelect on the tiles to
 * move the highlight.
 */
namespace Tormalyn;

/// <summary>A tile for an item in the shop, with the number that the hero owns.</summary>
public sealed class CmpShopItemIcon : Component
{
    public int id = -1;
    public Picture spriteGearIcon, spriteLock, buttonSelect, spriteSelected, spriteEquipped;
    public Label labelQty, labelX;
    Label price;

    protected override void OnCreate()
    {
        spriteGearIcon = Get<Picture>("spriteGearIcon");
        spriteLock = Get<Picture>("spriteLock");
        buttonSelect = Get<Picture>("buttonSelect");
        spriteSelected = Get<Picture>("spriteSelected");
        spriteEquipped = Get<Picture>("spriteEquipped");
        labelQty = Get<Label>("labelQty");
        // A child of labelQty, so its position is relative to that label and it disappears
        // together with it.
        labelX = labelQty.Get<Label>("labelX");
        price = Get<Label>("labelPrice");
    }

    public void SetContents(UseItemDef item, PopupItems? popup)
    {
        id = item.id;
        spriteGearIcon.SpriteName = $"itemIcon_{id}";
        SetEquipped(Game.UseItemM.IsItemEquipped(id) != -1);
        buttonSelect.Get<ButtonSelectItem>()!.SetGear(item, popup);
        spriteLock.SpriteName = ShopStyle.GetLockIcon(item);

        // Any status except NotFound removes the lock here, whereas the details panel asks
        // item.GetIsUnlocked().
        bool hasEpicKey = Game.KeyItemM.GetKeyItemStatus(KeyItemId.EpicKey) != KeyItemStatus.NotFound;
        spriteLock.Object.SetActive(item.costType == CostType.Epic && !hasEpicKey);

        labelQty.Object.SetActive(item.GetQuantity() > 0);
        labelQty.Text = item.isMaxed ? "[FF5454]max!" : Invariant.Format(item.GetQuantity());
        labelX.Text = item.isMaxed ? "" : "x";
        // Moves the "x" left by the width of the quantity, so the text must be set first. A text
        // 30 wide puts it at -30.
        labelX.Transform.LocalPosition = new Vector3(-labelQty.TextSize.X, 0, 0);

        // Don't show a price if the hero can't buy more. There is also no space for it next to the text "max!".
        bool canBuy = item.costType != CostType.NotForSale && !item.isMaxed;
        price.Text = canBuy ? Invariant.FormatWithCommas(item.cost) : "";
        price.Color = ShopStyle.GetNameColor(item.costType);
    }

    public void SetSelect(bool on) => spriteSelected.Object.SetActive(on);
    public void SetEquipped(bool on) => spriteEquipped.Object.SetActive(on);
}

public sealed class ButtonSelectItem : ButtonOvi
{
    public CmpShopItemIcon cmpItem;
    public UseItemDef thisItem;
    public PopupItems? parentPopup;

    protected override void OnCreate()
    {
        base.OnCreate();
        // The button has to be a direct child of the tile.
        cmpItem = Transform.Parent!.Object.Get<CmpShopItemIcon>()!;
    }

    public void SetGear(UseItemDef item, PopupItems? popup)
    {
        thisItem = item;
        parentPopup = popup;
    }

    public override void OnClick()
    {
        base.OnClick();
        // Passes the id and not a position, because the popup looks up the tile by id.
        if (parentPopup.Exists()) parentPopup.SetSelectedIcon(cmpItem.id);
    }
}
