/*
 * Fills a shop window from a MapShopInfo, with a grid of tiles and the details of one selected
 * item. Init stores the shop, PopulateGrid turns its entries into item definitions and tiles, and
 * UpdateInfo and SetSelected then pick the first tile. UpdateInfo writes what all item types share
 * and hands the item to the IShopInfo components, which add the details of its type. The selection
 * stays in SelectedID and SelectedBaseItemDef, so Refresh can redraw it without a new choice.
 */
namespace Tormalyn;

/// <summary>The shop of a merchant on the world map. It sells a few items of any type.</summary>
public sealed class PopupItemShop : OviPopup, IRefreshable
{
    public SceneObject containerItems, containerInfo, containerAd;
    public ScrollView scrollView;
    public Grid grid;
    public Picture spriteCurrencyIcon, spriteIconType;
    public Label labelGold, labelName, labelDesc, labelLevel, labelSoldOut;
    public ButtonBuyShopItem buttonBuy;
    public MapShopInfo shopInfo;
    public List<CmpShopIcon> gridItems = [];

    /// <summary>Index of the selected tile.</summary>
    public int SelectedID;

    public BaseItemDef? SelectedBaseItemDef;
    IShopInfo[] itemInfos;
    Picture spriteItem;

    protected override void OnCreate()
    {
        base.OnCreate();
        containerItems = GetChild("containerItems");
        scrollView = containerItems.Get<ScrollView>()!;
        grid = containerItems.Get<Grid>("panelGrid");
        containerAd = GetChild("containerWatchAd");

        spriteCurrencyIcon = Get<Picture>("spriteCurrencyIcon");
        labelGold = spriteCurrencyIcon.Get<Label>("labelGold");

        containerInfo = GetChild("containerInfo");
        spriteIconType = containerInfo.Get<Picture>("spriteIconType");
        spriteItem = containerInfo.Get<Picture>("spriteItem");
        labelName = containerInfo.Get<Label>("labelName");
        labelDesc = containerInfo.Get<Label>("labelDesc");
        labelLevel = containerInfo.Get<Label>("labelLevel");
        labelSoldOut = containerInfo.Get<Label>("labelSoldOut");

        buttonBuy = containerInfo.Get<ButtonBuyShopItem>("buttonBuy");
        // Inactive objects are included because these components switch their own objects off for
        // items of other types. One that is off at this moment would otherwise never be given an
        // item to show.
        itemInfos = [.. containerInfo.All<IShopInfo>(inactive: true)];
    }

    public void Refresh() => UpdateInfo(-1);

    public void Init(MapShopInfo shopInfo)
    {
        // PopulateGrid reads this field for its filter, so it has to be set first.
        this.shopInfo = shopInfo;
        PopulateGrid(shopInfo.items);
        // Without tiles there is no index 0, and UpdateInfo(0) would throw.
        if (gridItems.Count == 0) return;

        UpdateInfo(0);
        // UpdateInfo leaves the highlight alone, so moving it takes this separate call.
        SetSelected(0);
    }

    public void PopulateGrid(List<ShopItem> items)
    {
        if (items.Count == 0) return;

        // OfType also drops null results, so an entry without a definition gets no tile.
        var itemDefs = items.Select(GetItemDef).OfType<BaseItemDef>();
        // Hidden items are removed before tiles are made, so a tile's index can differ from the
        // index in the shop's list. If the second of three items is hidden, only two tiles are
        // made.
        var listedItems = itemDefs.Where(item => !shopInfo.hideOwnedGearAndSpells || !item.GetIsOwned());
        grid.Fill(gridItems, "UI/Cmps/cmpShopIcon", listedItems,
            (tile, item) => tile.Init(gridItems.Count, item, this));
    }

    /// <summary>
    /// An id has a meaning only together with its type, because each type is looked up in its own
    /// manager.
    /// </summary>
    public BaseItemDef? GetItemDef(ShopItem shopItem)
    {
        switch (shopItem.itemType)
        {
            case E.ShopItemTypes.Gear: return Game.GearM.GetGearByID(shopItem.id);
            case E.ShopItemTypes.Item: return Game.UseItemM.GetItemById(shopItem.id);
            case E.ShopItemTypes.Spell: return Game.SpellM.GetSpellById(shopItem.id);
            case E.ShopItemTypes.KeyItem: return Game.KeyItemM.GetKeyItemByID(shopItem.id);
            case E.ShopItemTypes.Pet: return Game.PetM.GetPetByID(shopItem.id);
            default:
                Log.Error("Invalid Base Item Def call");
                return Game.GearM.GetGearByID(shopItem.id);
        }
    }

    /// <summary>Selects an item and shows its details. With -1, updates the details of the selected item.</summary>
    public void UpdateInfo(int id)
    {
        if (id != -1)
        {
            SelectedID = id;
            SelectedBaseItemDef = gridItems[id].itemDef;
        }

        ShopStyle.ShowBalance(spriteCurrencyIcon, labelGold, (int)E.Currency.Gold);
        // Nothing is selected until a call passes an index, so in a shop without tiles a refresh
        // stops after the balance.
        if (SelectedBaseItemDef is not { } item) return;

        labelName.Text = item.name;
        labelName.Color = ShopStyle.GetNameColor(item.costType);

        // The gear component may have hidden these two labels for the previous item, and those of
        // other types don't turn them on again. This must come before the Init loop below, which
        // may hide them for the new item.
        labelDesc.Object.SetActive(true);
        labelLevel.Object.SetActive(true);

        spriteItem.SpriteName = CmpShopIcon.GetIcon(item);
        spriteIconType.SpriteName = item switch
        {
            GearDef gear => Game.GearM.GetMiniIconOfGear(gear),
            SpellDef => "icon_smallSpell",
            KeyItemDef => "icon_smallKey",
            PetDef => "icon_smallPet",
            _ => "icon_smallItem",
        };

        buttonBuy.Init(item, this);
        foreach (var info in itemInfos) info.Init(item, this);
        // An item that is still locked can't be bought either, but it doesn't count as sold out.
        labelSoldOut.Object.SetActive(!item.CanBeBought() && item.GetIsUnlocked());
        SetSelected(-1);
        containerAd.SetActive(GameDetails.watchAdForGold && ZelkADS.IsRewardedAdReady());
    }

    /// <summary>Highlights the tile of the selected item. With -1, only updates the "equipped" marks.</summary>
    public void SetSelected(int gridID)
    {
        foreach (var tile in gridItems)
        {
            if (gridID != -1) tile.SetSelect(tile.gridID == gridID);
            tile.SetEquipped(tile.itemDef.GetIsEquipped());
        }
    }
}
