/*
 * Draws one tile in the merchant's grid and reports taps on it. Init stores the item, the popup
 * and the tile's position and then calls SetContents, which picks the icon, the locks and the
 * colours. A tap on ButtonSelectShopIcon passes gridID to the popup, first to select the tile and
 * then to show its details.
 */
namespace Tormalyn;

/// <summary>A tile for an item that the merchant sells.</summary>
public sealed class CmpShopIcon : Component
{
    /// <summary>
    /// Indexed by the number of the item type, so the order must match E.ShopItemTypes. Type 1 with
    /// id 12 gives "itemIcon_12". The length also decides how many child pictures OnCreate looks
    /// for, from spriteIcon0 to spriteIcon4.
    /// </summary>
    static readonly string[] iconBaseName = ["gearIcon_", "itemIcon_", "spellIcon_", "keyItemIcon_", "petIcon_"];

    public int gridID;
    public BaseItemDef itemDef;
    public PopupItemShop popup;

    /// <summary>
    /// One icon for each of the <see cref="E.ShopItemTypes"/>. Only the icon for the type of the item is visible.
    /// </summary>
    public readonly Picture[] spriteIcon = new Picture[iconBaseName.Length];

    public Picture spriteLock, spriteLegendLock, spriteSelected, spriteEquipped, spriteFrame;
    public Label labelLegendLevel;
    public ButtonSelectShopIcon buttonSelect;

    public static string GetIcon(BaseItemDef item) => iconBaseName[(int)item.itemType] + item.id;

    protected override void OnCreate()
    {
        for (int i = 0; i < spriteIcon.Length; i++) spriteIcon[i] = Get<Picture>("spriteIcon" + i);
        spriteLock = Get<Picture>("spriteLock");
        spriteLegendLock = Get<Picture>("spriteLegendLock");
        labelLegendLevel = spriteLegendLock.Get<Label>("labelLevel");
        spriteSelected = Get<Picture>("spriteSelected");
        spriteEquipped = Get<Picture>("spriteEquipped");
        spriteFrame = Get<Picture>("spriteFrame");
        buttonSelect = Get<ButtonSelectShopIcon>("buttonSelect");
    }

    public void Init(int id, BaseItemDef itemDef, PopupItemShop popup)
    {
        gridID = id;
        this.itemDef = itemDef;
        this.popup = popup;
        // The button reads its tile from this field when clicked, so it must be set before the
        // first tap.
        buttonSelect.cmpShopIcon = this;
        SetContents();
    }

    public void SetContents()
    {
        for (int i = 0; i < spriteIcon.Length; i++) spriteIcon[i].Object.SetActive(i == (int)itemDef.itemType);
        spriteIcon[(int)itemDef.itemType].SpriteName = GetIcon(itemDef);

        var hero = Game.CurPlayer;
        bool needsLegendLevel = hero.LegendInfo.legendLevel < itemDef.reqLegendLevel;
        // A special unlock replaces the level requirement. The hero's level counts only if
        // specialUnlockID is -1.
        bool isLocked = itemDef.specialUnlockID != -1
            ? Game.PlayerM.GetSpecialLocked(itemDef.specialUnlockID)
            : hero.level < itemDef.reqLevel;
        spriteLock.SpriteName = ShopStyle.GetLockIcon(itemDef);
        // The legend lock takes precedence, so the two locks never show together. A level 10 hero
        // sees the normal lock on a level 20 item, but just the legend lock if the legend level is
        // missing too.
        spriteLock.Object.SetActive(isLocked && !needsLegendLevel);
        labelLegendLevel.Text = Invariant.Format(itemDef.reqLegendLevel);
        spriteLegendLock.Object.SetActive(needsLegendLevel);
        // Clears the equipped mark and also applies the colours for ownership. A caller that wants
        // the mark has to set it after SetContents.
        SetEquipped(false);
    }

    public void SetSelect(bool on) => spriteSelected.Object.SetActive(on);

    public void SetEquipped(bool equipped)
    {
        spriteEquipped.Object.SetActive(equipped);
        spriteFrame.Color = ShopStyle.GetFrameColor(itemDef.GetIsOwned());
        // Items of this type keep their icon colour whether or not the hero owns any. Only their
        // frame changes.
        if (itemDef.itemType == E.ShopItemTypes.Item) return;

        spriteIcon[(int)itemDef.itemType].Color = ShopStyle.GetIconColor(itemDef.GetIsOwned());
    }
}

public sealed class ButtonSelectShopIcon : ButtonOvi
{
    public CmpShopIcon cmpShopIcon;

    public override void OnClick()
    {
        base.OnClick();
        cmpShopIcon.popup.SetSelected(cmpShopIcon.gridID);
        cmpShopIcon.popup.UpdateInfo(cmpShopIcon.gridID);
    }
}
