namespace Tormalyn;

/// <summary>
/// The shop in the rest area of the daily dungeon. The hero can buy one item per visit, and refill his health, mana and
/// items.
/// </summary>
public sealed partial class PopupDungeonShop : OviPopup, IRefreshable
{
    const int kNumItems = 4;

    /// <summary>The last item costs epic coins. The others cost gold.</summary>
    const int epicItemIndex = 3;

    static readonly Color kColorNotSelected = new(0.5f, 0.5f, 0.5f), kColorSelected = new(0, 1, 0);

    public Label lblGold, lblEpic, lblItemName, lblItemDesc, lblItemCost;
    public Picture sprIcon, spriteCurrency;
    public readonly Picture[] sprShopItemIcons = new Picture[kNumItems], sprShopItemBorders = new Picture[kNumItems];
    public ButtonOvi btnBuyItem;
    public int currentItemIndex = -1;
    public bool buyLocked;
    public DailyDungeonShop shop;

    UseItemDef SelectedItem => Game.UseItemM.GetItemById(shop.itemIds[currentItemIndex])!;
    E.Currency Currency => currentItemIndex == epicItemIndex ? E.Currency.Epic : E.Currency.Gold;

    public void Initialize()
    {
        var container = GetChild("container");
        lblGold = container.Get<Label>("labelGold");
        lblEpic = container.Get<Label>("labelEpic");
        FindRefillComponents(container.GetChild("parentRefill"));

        var itemShop = container.GetChild("parentShop");
        sprIcon = itemShop.Get<Picture>("spriteIcon");
        lblItemName = itemShop.Get<Label>("labelItemName");
        lblItemDesc = itemShop.Get<Label>("labelItemDesc");
        btnBuyItem = itemShop.Get<ButtonOvi>("buttonBuy");
        lblItemCost = itemShop.Get<Label>("buttonBuy/labelGold");
        spriteCurrency = itemShop.Get<Picture>("buttonBuy/spriteGold");
        btnBuyItem.ClickCallback = BuySelection;

        for (int i = 0; i < kNumItems; i++)
        {
            int index = i;
            var item = itemShop.GetChild("parentItems/item" + i);
            sprShopItemIcons[i] = item.Get<Picture>()!;
            sprShopItemBorders[i] = item.Get<Picture>("spriteBorder");
            item.Get<ButtonOvi>()!.ClickCallback = () => SetSelection(index);
        }
    }

    /// <summary>Shows the items for sale. If the hero has already bought one, the others can't be bought.</summary>
    public void SetContent(DailyDungeonShop shop)
    {
        this.shop = shop;
        for (int i = 0; i < kNumItems; i++)
        {
            if (shop.itemIds[i] == -1) sprShopItemIcons[i].Object.SetActive(false);
            else sprShopItemIcons[i].SpriteName = "itemIcon_" + Invariant.Format(shop.itemIds[i]);
            UpdateBorder(i, isSelected: false);
        }

        // Centers the items if there are fewer than four.
        var first = sprShopItemIcons[0].Transform;
        var second = sprShopItemIcons[1].Transform;
        int missingItemCount = shop.itemIds.Count(id => id == -1);
        first.Parent!.LocalPosition += (second.LocalPosition - first.LocalPosition) * missingItemCount / 2;

        SetSelection(Math.Max(0, shop.buyState));
        if (shop.buyState != -1) BoughtItem(shop.buyState);
        UpdateCurrency();
        SetupRefills();
    }

    public void SetSelection(int index)
    {
        if (index == currentItemIndex || buyLocked) return;

        if (currentItemIndex >= 0) UpdateBorder(currentItemIndex, isSelected: false);
        currentItemIndex = index;
        UpdateBorder(index, isSelected: true);

        var item = SelectedItem;
        lblItemName.Text = item.name;
        lblItemDesc.Text = Game.UseItemM.GetItemDesc(item.id);
        lblItemCost.Text = Invariant.Format(item.cost);
        sprIcon.SpriteName = "itemIcon_" + Invariant.Format(item.id);
        SetCurrencySprite(spriteCurrency, Currency == E.Currency.Gold);
    }

    void UpdateBorder(int index, bool isSelected)
    {
        var border = sprShopItemBorders[index];
        if (!isSelected && index == epicItemIndex)
        {
            border.SpriteName = "dungeonHub_Frame_Epic";
            border.Color = Color.White;
            return;
        }
        border.SpriteName = "dailyLogin_frame_White";
        border.Color = isSelected ? kColorSelected : kColorNotSelected;
    }

    /// <summary>
    /// Buys the selected item. The first two items are used immediately, and their effect lasts until the next rest
    /// area. The hero can use the other two later.
    /// </summary>
    public void BuySelection()
    {
        if (buyLocked) return;

        var item = SelectedItem;
        if (!Game.PlayerM.HasCurrency(Currency, item.cost))
        {
            Game.UI.ShowNotEnoughCurrencyPopup(Currency == E.Currency.Gold);
            return;
        }

        var metric = Currency == E.Currency.Gold ? E.MetricType.BoughtHubItemGold : E.MetricType.BoughtHubItemEpic;
        ServerManager.ReportMetricV2(metric.ToString(), 1);
        Game.PlayerM.DecreaseCurrency(Currency, item.cost);

        Game.PlayerM.specialItemId = item.id;
        bool isUsedImmediately = currentItemIndex < 2;
        Game.PlayerM.specialItemParameter = isUsedImmediately ? 0 : 1;
        if (isUsedImmediately) Game.UseItemM.UseItem(item.id, forceUse: true);

        shop.buyState = currentItemIndex;
        BoughtItem(currentItemIndex);
        UpdateCurrency();

        // The charm disables the dungeon's rules. If a rule has forbidden items or pets, the hero has them again now,
        // with the pet's bonus to health and mana.
        if (item.id == ItemId.RulebreakersCharm) SetupRefills();
    }

    /// <summary>Disables the shop's buy button, and shows all items as silhouettes except for the bought one.</summary>
    public void BoughtItem(int index)
    {
        buyLocked = true;
        Lock(btnBuyItem.Object, lblItemCost, spriteCurrency);
        for (int i = 0; i < kNumItems; i++)
        {
            if (i != index) sprShopItemIcons[i].Color = Color.Black;
        }
    }

    /// <summary>Disables a button and shows a lock in place of its price, or enables the button again.</summary>
    static void Lock(SceneObject button, Label price, Picture coin, bool isLocked = true)
    {
        var buttonSprite = button.Get<Picture>()!;
        buttonSprite.Color = Color.White;
        if (isLocked) TYUtils.DimSprite(buttonSprite);
        button.Get<TouchArea>()!.Enabled = !isLocked;
        price.Object.SetActive(!isLocked);
        coin.Object.SetActive(!isLocked);
        button.GetChild("spriteLock").SetActive(isLocked);
    }

    public void Refresh() => UpdateCurrency();

    /// <summary>
    /// Shows the hero's money. Credits everything that he has earned in this run first, so that he can spend it here.
    /// </summary>
    public void UpdateCurrency()
    {
        Game.PlayerM.GiveCurrency();
        lblGold.Text = Invariant.Format(Game.CurPlayer.currentGold);
        lblEpic.Text = Invariant.Format(Game.CurPlayer.currencyEpicCoins);
    }

    public static void SetCurrencySprite(Picture sprite, bool gold) =>
        sprite.SpriteName = gold ? "icon_coin" : "icon_epicCoin";
}
