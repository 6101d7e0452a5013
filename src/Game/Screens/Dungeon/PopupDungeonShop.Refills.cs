namespace Tormalyn;

/// <summary>Health, magic, and one of the items that the hero has with him.</summary>
public sealed partial class PopupDungeonShop
{
    const int kNumRefills = 3, health = 0, magic = 1, items = 2;

    /// <summary>Dozu Voded for each point.</summary>
    const int kCostPerHP = 1, kCostPerMP = 1;

    public Label[] lblRefillAmounts = [], lblRefillCosts = [];
    public Picture[] sprUseItemCoins = [];
    public ButtonOvi[] refillButtons = [];
    public Picture sprUseItemIcon;

    static PlayerDef Hero => Game.CurPlayer;

    void BindRefills(SceneObject parent)
    {
        lblRefillAmounts = [.. Rows("labelRefill").Select(parent.Get<Label>)];
        refillButtons = [.. Rows("buttonRefill").Select(parent.Get<ButtonOvi>)];
        lblRefillCosts = [.. Rows("buttonRefill/labelGold").Select(parent.Get<Label>)];
        sprUseItemCoins = [.. Rows("buttonRefill/spriteCoin").Select(parent.Get<Picture>)];
        sprUseItemIcon = parent.Get<Picture>($"refill{items}/spriteItem");

        static IEnumerable<string> Rows(string part) => Enumerable.Range(0, kNumRefills).Select(row => $"refill{row}/{part}");
    }

    void SetupRefills()
    {
        for (int row = 0; row < kNumRefills; row++) SetupRefill(row);
    }

    public void SetupRefill(int refillIndex)
    {
        if (refillIndex == items) SetupItemRefill();
        else SetupPoints(refillIndex);
    }

    void SetupPoints(int row)
    {
        var hero = Game.PlayerM;
        bool isHealth = row == health;
        string unit = isHealth ? "HP" : "MP";
        int need = (int)MathF.Round(isHealth ? Game.GetAttrib(E.Attribs.MaxHP) - hero.stamina : Game.GetAttrib(E.Attribs.MaxMana) - hero.magic);
        if (need <= 0)
        {
            lblRefillAmounts[row].Text = $"Your {unit} is full!";
            SetRefillLock(row);
            return;
        }
        lblRefillAmounts[row].Text = $"Refill {(isHealth ? "[4CFF4C]" : "[14A7FF]")}{need} {unit}[-]?";
        Offer(row, need, need * (isHealth ? kCostPerHP : kCostPerMP), E.Currency.Epic, null);
    }

    void SetupItemRefill()
    {
        if (shop.refillState != -1)
        {
            sprUseItemIcon.SpriteName = "itemIcon_" + Invariant.Format(shop.refillState);
            FilledItem(Game.UseItemM.GetItemById(shop.refillState)!);
            return;
        }
        UseItemDef[] used = [.. Hero.curUseItems.Where(id => id != -1).Select(id => Game.UseItemM.GetItemById(id)!)
            .Where(item => Room(item) > 0)];
        bool isForbidden = Game.GetRule(ModeRules.NoUseItems);
        bool isOffered = used.Length > 0 && !isForbidden;
        sprUseItemIcon.Object.SetActive(isOffered);
        refillButtons[items].Object.SetActive(isOffered);
        if (!isOffered)
        {
            lblRefillAmounts[items].Text = isForbidden ? GameDetails.conditionsText[(int)ModeRules.NoUseItems] : "Your Items Are Full!";
            return;
        }
        var item = ZelkUtils.RandomElement(used);
        var currency = item.costType == CostType.Gold ? E.Currency.Gold : E.Currency.Epic;
        int owned = currency == E.Currency.Gold ? Hero.currentGold : Hero.currencyEpicCoins;
        // As many as the hero can pay, but never none: who can't pay one is told so.
        int amount = item.cost > 0 ? Math.Clamp(owned / item.cost, 1, Room(item)) : Room(item);
        sprUseItemIcon.SpriteName = "itemIcon_" + Invariant.Format(item.id);
        lblRefillAmounts[items].Text = $"Refill {amount}\n[FFC407]{item.name}[-]?";
        Offer(items, amount, amount * item.cost, currency, item);
    }

    static int Room(UseItemDef item) => (int)Hero.staticAttribs[(int)E.Attribs.MaxUseItems] - item.GetQuantity();

    void Offer(int row, float amount, int price, E.Currency currency, UseItemDef? item)
    {
        Lock(refillButtons[row].Object, lblRefillCosts[row], sprUseItemCoins[row], isLocked: false);
        lblRefillCosts[row].Text = Invariant.Format(price);
        SetCurrencySprite(sprUseItemCoins[row], currency == E.Currency.Gold);
        refillButtons[row].ClickCallback = () => Refill(row, amount, price, currency, item);
    }

    void Refill(int index, float amountToFill, int cost, E.Currency currency, UseItemDef? item)
    {
        ServerManager.ReportMetricV2(nameof(E.MetricType.HubShopRefill), 1);
        if (!Game.PlayerM.HasCurrency(currency, cost))
        {
            Game.UI.ShowNotEnoughCurrencyPopup(currency == E.Currency.Gold);
            return;
        }
        Game.PlayerM.DecreaseCurrency(currency, cost);
        if (item is not null)
        {
            Hero.ownedUseItems[item.id] += (int)amountToFill;
            FilledItem(item);
        }
        else
        {
            if (index == health) Game.PlayerM.IncrementStamina(amountToFill);
            else Game.PlayerM.IncrementMana(amountToFill);
            lblRefillAmounts[index].Text = $"Your {(index == health ? "hp" : "mp")} is full!";
            SetRefillLock(index);
        }
        UpdateCurrency();
    }

    public void FilledItem(UseItemDef item)
    {
        lblRefillAmounts[items].Text = "Item refilled!";
        shop.refillState = item.id;
        SetRefillLock(items);
    }

    public void SetRefillLock(int index) => Lock(refillButtons[index].Object, lblRefillCosts[index], sprUseItemCoins[index]);
}
