/*
 * Runs the shop popup with its two tabs, one for items and one for buffs. OnCreate finds the
 * controls and opens the items tab, then OnStart calls Init to list the items and select the
 * first. The tiles and the slot buttons report back to SetSelectedIcon, and UpdateItemInformation
 * redraws the details, the selected tile and the balance. gridIcons and finalSortedList run in
 * parallel, and selectedID is an index into both.
 */
namespace Tormalyn;

/// <summary>The shop for items that are used up during a run, and for buffs.</summary>
public sealed class PopupItems : OviPopup, IRefreshable
{
    const string welcomeText = "Welcome to the new Boost Shop! First one is on the house!";

    public ButtonOvi buttonItemsTab, buttonBuffsTab;
    public Picture buttonItemsTabFrame, buttonBuffsTabFrame, buttonItemsTabIcon, buttonBuffsTabIcon;
    public Widget ItemsTab, BuffsTab;
    public Picture spriteGoldIcon;
    public Label labelGold;
    public ScrollView scrollView;
    public Grid grid;
    public CmpShopItemInfo cmpShopItemInfo;

    /// <summary>The tiles, in the same order as <see cref="finalSortedList"/>.</summary>
    public List<CmpShopItemIcon> gridIcons = [];

    public List<UseItemDef> finalSortedList = [];

    /// <summary>Index of the selected tile.</summary>
    public int selectedID;

    /// <summary>
    /// Kept equal to finalSortedList[selectedID] by SetSelectedIcon, and used when the selected
    /// tile is redrawn.
    /// </summary>
    public UseItemDef selectedItem;

    protected override void OnCreate()
    {
        base.OnCreate();
        buttonItemsTab = Get<ButtonOvi>("buttonItemsTab");
        buttonBuffsTab = Get<ButtonOvi>("buttonBuffsTab");
        buttonItemsTabFrame = buttonItemsTab.Get<Picture>()!;
        buttonBuffsTabFrame = buttonBuffsTab.Get<Picture>()!;
        buttonItemsTabIcon = buttonItemsTab.Get<Picture>("spriteIcon");
        buttonBuffsTabIcon = buttonBuffsTab.Get<Picture>("spriteIcon");

        ItemsTab = Get<Widget>("ItemsTab");
        BuffsTab = Get<Widget>("BuffsTab");

        spriteGoldIcon = ItemsTab.Get<Picture>("spriteGoldIcon");
        labelGold = spriteGoldIcon.Get<Label>("labelGold");

        scrollView = ItemsTab.Get<ScrollView>("containerGear");
        grid = scrollView.Get<Grid>("panelGrid");
        cmpShopItemInfo = ItemsTab.Get<CmpShopItemInfo>("containerInfo/cmpShopItemInfo");

        buttonItemsTab.ClickCallback = SetTabItems;
        buttonBuffsTab.ClickCallback = SetTabBuffs;
        SetTabItems();
    }

    protected override void OnStart()
    {
        base.OnStart();
        ShopStyle.ShowBalance(spriteGoldIcon, labelGold, CostType.Gold);
        Init();
    }

    /// <summary>Updates all tiles, since the hero may have got money or items in another popup.</summary>
    public void Refresh()
    {
        for (int i = 0; i < gridIcons.Count; i++) gridIcons[i].SetContents(finalSortedList[i], this);
        // Skipped without tiles, because UpdateSelected indexes gridIcons.
        if (gridIcons.Count > 0) UpdateItemInformation(selectedItem);
        // Selecting the same buff again redraws its price and the coin balance without changing
        // the selection.
        if (BuffsTab.Get<BuffsTab>() is { IsOn: true } buffs) buffs.HandleSelection(buffs.selectedInvUseItem);
    }

    public void SetTabItems() => SelectTab(showsItems: true);

    public void SetTabBuffs()
    {
        SelectTab(showsItems: false);
        // Shown each time the tab is chosen until the first buff has been bought, which sets the
        // flag.
        if (!SaveDataManager.SaveData.sawBuffShop) PopupManager.ShowSquire(welcomeText);
    }

    void SelectTab(bool showsItems)
    {
        ItemsTab.Object.SetActive(showsItems);
        BuffsTab.Object.SetActive(!showsItems);
        buttonItemsTab.SetButtonSprite(showsItems ? "frame_tab_active" : "frame_tab");
        buttonBuffsTab.SetButtonSprite(showsItems ? "frame_tab" : "frame_tab_active");
        buttonItemsTabIcon.SpriteName = showsItems ? "tabiconItem_active" : "tabiconItem";
        buttonBuffsTabIcon.SpriteName = showsItems ? "tabiconBuff" : "tabiconBuff_active";
    }

    /// <summary>Fills the shop. Items that are not for sale are only listed if the hero has some.</summary>
    public void Init()
    {
        // FindAll returns a new list in the order of sortedItems, so the filter doesn't change the
        // shared data. The list must not be empty, since its first item is selected next.
        finalSortedList = Game.UseItemM.useItemData.sortedItems.FindAll(item =>
            item.costType != CostType.NotForSale || item.GetQuantity() > 0);
        selectedItem = finalSortedList[0];
        Populate(finalSortedList);
        // Comes after Populate, because it searches the tiles for the id.
        SetSelectedIcon(selectedItem.id);
    }

    /// <summary>
    /// Treats null as an empty list. Fill pairs tiles with items, and SetContents gives each tile
    /// its id and this popup.
    /// </summary>
    public void Populate(List<UseItemDef>? items) =>
        grid.Fill(gridIcons, "UI/Cmps/cmpShopItemIcon", items ?? [], (tile, item) => tile.SetContents(item, this));

    public void ClearList() => grid.Clear(gridIcons);

    /// <summary>
    /// Selects an item. If the item isn't in the shop, the previous one stays selected, but no tile is highlighted.
    /// </summary>
    public void SetSelectedIcon(int id)
    {
        // Goes through all tiles, so that the old highlight is switched off too. With the ids 4, 9
        // and 12, selecting 9 sets selectedID to 1.
        for (int i = 0; i < gridIcons.Count; i++)
        {
            var tile = gridIcons[i];
            tile.SetSelect(tile.id == id);
            if (tile.id == id) selectedID = i;
        }

        selectedItem = finalSortedList[selectedID];
        UpdateItemInformation(selectedItem);
    }

    /// <summary>
    /// The order matters: SetContents stores the popup that UpdateRefill uses, and UpdateRefill
    /// then has the last word on whether the refill button is visible. The tile is redrawn from
    /// selectedItem and not from the argument, so callers should pass the selected item.
    /// </summary>
    public void UpdateItemInformation(UseItemDef item)
    {
        cmpShopItemInfo.SetContents(item, this);
        UpdateSelected();
        cmpShopItemInfo.UpdateRefill();
        // The balance follows the currency of the item, so it can change with the selection.
        ShopStyle.ShowBalance(spriteGoldIcon, labelGold, item.costType);
    }

    /// <summary>Updates the tile of the selected item.</summary>
    public void UpdateSelected() => gridIcons[selectedID].SetContents(selectedItem, this);

    public void SetEquippedIcons()
    {
        // Checks every tile, because equipping an item can push another one out of its slot.
        foreach (var tile in gridIcons)
        {
            tile.SetEquipped(Game.UseItemM.IsItemEquipped(tile.id) != -1);
        }
    }

    public void UpdateRefill() => cmpShopItemInfo.UpdateRefill();
}
