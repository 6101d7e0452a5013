namespace Tormalyn;

/// <summary>
/// The stand at the rest place of the daily dungeon. It sells one thing for each visit, and fills up what the hero has
/// used.
/// </summary>
public sealed partial class PopupDungeonShop : OviPopup, IRefreshable
{
    const int kNumItems = 4, costlyItem = 3;

    static readonly Color kColorNotSelected = new(0.5f, 0.5f, 0.5f), kColorSelected = new(0, 1, 0);

    public Label lblGold, lblEpic, lblItemName, lblItemDesc, lblItemCost;
    public Picture sprIcon, spriteCurrency;
    public Picture[] sprShopItemIcons = [], sprShopItemBorders = [];
    public ButtonOvi btnBuyItem;
    public int currentItemIndex = -1;
    public bool buyLocked;
    public DailyDungeonShop shop;

    UseItemDef SelectedItem => Game.UseItemM.GetItemById(shop.itemIds[currentItemIndex])!;
    E.Currency Currency => currentItemIndex == costlyItem ? E.Currency.Epic : E.Currency.Gold;

    public void Initialize()
    {
        var board = GetChild("container");
        lblGold = board.Get<Label>("labelGold");
        lblEpic = board.Get<Label>("labelEpic");
        var goods = board.GetChild("parentShop");
        sprIcon = goods.Get<Picture>("spriteIcon");
        lblItemName = goods.Get<Label>("labelItemName");
        lblItemDesc = goods.Get<Label>("labelItemDesc");
        btnBuyItem = goods.Get<ButtonOvi>("buttonBuy");
        lblItemCost = goods.Get<Label>("buttonBuy/labelGold");
        spriteCurrency = goods.Get<Picture>("buttonBuy/spriteGold");
        sprShopItemIcons = [.. Enumerable.Range(0, kNumItems).Select(i => goods.Get<Picture>("parentItems/item" + i))];
        sprShopItemBorders = [.. Enumerable.Range(0, kNumItems).Select(i => goods.Get<Picture>($"parentItems/item{i}/spriteBorder"))];
        btnBuyItem.ClickCallback = BuySelection;
        for (int i = 0; i < kNumItems; i++)
        {
            int index = i;
            goods.Get<ButtonOvi>("parentItems/item" + i).ClickCallback = () => SetSelection(index);
        }
        BindRefills(board.GetChild("parentRefill"));
    }

    public void SetContent(DailyDungeonShop shop)
    {
        this.shop = shop;
        for (int i = 0; i < kNumItems; i++)
        {
            if (shop.itemIds[i] == -1) sprShopItemIcons[i].Object.SetActive(false);
            else sprShopItemIcons[i].SpriteName = "itemIcon_" + Invariant.Format(shop.itemIds[i]);
            Mark(i, isSelected: false);
        }
        // What there is stands in the middle.
        var (first, second) = (sprShopItemIcons[0].Transform, sprShopItemIcons[1].Transform);
        first.Parent!.LocalPosition += (second.LocalPosition - first.LocalPosition) * shop.itemIds.Count(id => id == -1) / 2;
        SetSelection(Math.Max(0, shop.buyState));
        if (shop.buyState != -1) BoughtItem(shop.buyState);
        UpdateCurrency();
        SetupRefills();
    }

    public void SetSelection(int index)
    {
        if (index == currentItemIndex || buyLocked) return;
        if (currentItemIndex >= 0) Mark(currentItemIndex, isSelected: false);
        currentItemIndex = index;
        Mark(index, isSelected: true);
        var item = SelectedItem;
        (lblItemName.Text, lblItemDesc.Text, lblItemCost.Text) = (item.name, Game.UseItemM.GetItemDesc(item.id), Invariant.Format(item.cost));
        sprIcon.SpriteName = "itemIcon_" + Invariant.Format(item.id);
        SetCurrencySprite(spriteCurrency, Currency == E.Currency.Gold);
    }

    void Mark(int index, bool isSelected)
    {
        var border = sprShopItemBorders[index];
        bool isPrecious = index == costlyItem && !isSelected;
        border.SpriteName = isPrecious ? "dungeonHub_Frame_Epic" : "dailyLogin_frame_White";
        border.Color = isSelected ? kColorSelected : isPrecious ? Color.White : kColorNotSelected;
    }

    /// <summary>The first two work at once and until the next rest. The others the hero takes along.</summary>
    public void BuySelection()
    {
        if (buyLocked) return;
        var item = SelectedItem;
        if (!Game.PlayerM.HasCurrency(Currency, item.cost))
        {
            Game.UI.ShowNotEnoughCurrencyPopup(Currency == E.Currency.Gold);
            return;
        }
        ServerManager.ReportMetricV2(
            (Currency == E.Currency.Gold ? E.MetricType.BoughtHubItemGold : E.MetricType.BoughtHubItemEpic).ToString(), 1);
        Game.PlayerM.DecreaseCurrency(Currency, item.cost);
        Game.PlayerM.specialItemId = item.id;
        bool worksAtOnce = currentItemIndex < 2;
        Game.PlayerM.specialItemParameter = worksAtOnce ? 0 : 1;
        if (worksAtOnce) Game.UseItemM.UseItem(item.id, forceUse: true);
        shop.buyState = currentItemIndex;
        BoughtItem(currentItemIndex);
        UpdateCurrency();
        // It may give him back his items, or a pet with its health and mana.
        if (item.id == ItemId.RulebreakersCharm) SetupRefills();
    }

    public void BoughtItem(int index)
    {
        buyLocked = true;
        Lock(btnBuyItem.Object, lblItemCost, spriteCurrency);
        for (int i = 0; i < kNumItems; i++)
            if (i != index) sprShopItemIcons[i].Color = Color.Black;
    }

    static void Lock(SceneObject button, Label price, Picture coin, bool isLocked = true)
    {
        var key = button.Get<Picture>()!;
        key.Color = Color.White;
        if (isLocked) TYUtils.DimSprite(key);
        button.Get<TouchArea>()!.Enabled = !isLocked;
        price.Object.SetActive(!isLocked);
        coin.Object.SetActive(!isLocked);
        button.GetChild("spriteLock").SetActive(isLocked);
    }

    public void Refresh() => UpdateCurrency();

    /// <summary>He may spend all that the run has brought, down to a box that he opens here.</summary>
    public void UpdateCurrency()
    {
        Game.PlayerM.GiveCurrency();
        lblGold.Text = Invariant.Format(Game.CurPlayer.currentGold);
        lblEpic.Text = Invariant.Format(Game.CurPlayer.currencyEpicCoins);
    }

    public static void SetCurrencySprite(Picture sprite, bool gold) => sprite.SpriteName = gold ? "icon_coin" : "icon_epicCoin";
}
