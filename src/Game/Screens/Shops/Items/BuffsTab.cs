/*
 * Lists one cell for each buff type, shows the details of the selected one and sells it for epic
 * coins. OnCreate finds the controls and wires the buttons before it calls Init, which builds the
 * cells and selects the first. Each tap on a cell, and each purchase, goes through
 * HandleSelection, which redraws the texts from selectedInvUseItem. The saved flag sawBuffShop
 * decides both the price shown and the price charged.
 */
namespace Tormalyn;

/// <summary>Sells buffs that last for some time. The first one is free, once for all heroes.</summary>
public sealed class BuffsTab : Component
{
    public Dictionary<string, Component> components = [];
    public Grid Grid;

    /// <summary>Buys the selected buff.</summary>
    public ButtonOvi Buy;

    /// <summary>The button at the bottom, which buys the bundle of all buffs.</summary>
    public ButtonOvi BotBuy;

    public Label Currency_Amount, Buy_Cost, Desc, DescName;
    public Picture DescIcon;

    /// <summary>The cells of the grid. The index is the type of the buff.</summary>
    public List<cmpInvUseItem> cmpListItems = [];

    public int selectedInvUseItem;
    public StoreItemDef storeItemDef;

    /// <summary>
    /// Read anew on each use, so it turns false as soon as a purchase sets the flag.
    /// </summary>
    static bool IsFree => !SaveDataManager.SaveData.sawBuffShop;

    TimedBuff SelectedBuff => cmpListItems[selectedInvUseItem].timedBuffDef!;

    protected override void OnCreate()
    {
        Game.DicAll(Object, out components);
        Grid = components.GetRequired<Grid>("Grid");
        Buy = components.GetRequired<ButtonOvi>("Buy");
        BotBuy = components.GetRequired<ButtonOvi>("BotBuy");

        Currency_Amount = components.GetRequired<Label>("Currency_Amount");
        Buy_Cost = components.GetRequired<Label>("Buy_Cost");
        Desc = components.GetRequired<Label>("Desc");
        DescName = components.GetRequired<Label>("DescName");
        DescIcon = components.GetRequired<Picture>("DescIcon");

        storeItemDef = Game.StoreItemM.GetDefById(StoreItemId.BoostBundle);

        Buy.ClickCallback = BuySelectedBuff;
        BotBuy.ClickCallback = () => Game.StoreItemM.TakeOffer(storeItemDef);

        Init();
    }

    public void Init()
    {
        // Cells are built once, so calling Init again only lays out the grid and goes back to the
        // first buff.
        if (cmpListItems.Count == 0) CreateCells();
        Grid.Reposition();
        HandleSelection(0);
    }

    void CreateCells()
    {
        for (var type = TimedBuffTypes.MeleeDamage; type < TimedBuffTypes.COUNT; type++)
        {
            // Declared inside the loop so that each click callback captures its own index.
            // Capturing the loop variable instead would leave every cell with the final value,
            // COUNT.
            int index = (int)type;
            var cellObject = Resources.GetTemplateNode("UI/Cmps/cmpUseInvItem").BuildAsChildOf(Grid.Transform);
            var cell = new cmpInvUseItem(cellObject, index);
            cell.SetFrameColor(false);
            cell.SetFromDef(TimedBuffManager.GetDefOfType(type));
            cell.button.ClickCallback = () => HandleSelection(index);
            cmpListItems.Add(cell);
        }
    }

    public void HandleSelection(int index)
    {
        selectedInvUseItem = index;
        Currency_Amount.Text = Invariant.FormatWithCommas(Game.CurPlayer.currencyEpicCoins);
        Buy_Cost.Text = IsFree ? "FREE" : Invariant.Format(SelectedBuff.cost);
        DescName.Text = SelectedBuff.name;
        Desc.Text = SelectedBuff.desc + " Activates on purchase.";
        DescIcon.SpriteName = SelectedBuff.icon;
        foreach (var cell in cmpListItems) cell.SetFrameColor(cell.index == index);
    }

    public void BuySelectedBuff()
    {
        var buff = SelectedBuff;

        // Ignore taps until the effect has ended, so that the player doesn't buy the same buff twice by accident.
        if (UiEffects.IsShowingBuff(buff.type)) return;

        // Must be read before sawBuffShop is set below. For a buff that costs 5, the first
        // purchase charges 0 and the next one 5.
        int price = IsFree ? 0 : buff.cost;
        if (!Game.PlayerM.HasCurrency(E.Currency.Epic, price))
        {
            Game.UI.ShowNotEnoughEpicPopup();
            return;
        }

        Game.FireWorkShow();
        Game.ClickEffect();
        Game.PlayerM.DecreaseCurrency(E.Currency.Epic, price);

        TimedBuffManager.AddTimedBuffOfType(buff.type);
        Game.UI.UpdatePlayerHeader();
        Game.ShowBuffActivation(buff.type);
        Game.UI.panelPlayer.cmpHeader.TurnOnQuestNotif();

        ServerManager.ReportMetricV2(nameof(E.MetricType.BoughtBuff), 1);
        // Reports the price paid, which is 0 for the free buff.
        ServerManager.ReportMetricV2($"{E.MetricType.BoughtBuff}_{buff.type}", price);

        SaveDataManager.SaveData.sawBuffShop = true;
        SaveDataManager.SavePlayerData();
        // Redraws after the flag and the balance have changed, so that "FREE" gives way to the
        // real cost.
        HandleSelection(selectedInvUseItem);
    }
}
