/*
 * Prepares three rows of the shop popup, each with a text, a price and a button.
 * FindRefillComponents has to fill the arrays, and SetContent has to set the shop, before
 * SetupRefills runs. Setting up a row ends either in ShowOffer, which stores amount and price in
 * the button's callback, or in a text without an offer. A tap leads to Refill, which takes the
 * payment, hands over the goods and locks the row.
 */
namespace Tormalyn;

/// <summary>The refills for health, mana and one of the hero's equipped items.</summary>
public sealed partial class PopupDungeonShop
{
    /// <summary>
    /// The row numbers are both the indices of the arrays below and part of the scene objects'
    /// names, such as refill2, so they must run from 0 to kNumRefills - 1.
    /// </summary>
    const int kNumRefills = 3, healthRow = 0, manaRow = 1, itemRow = 2;

    /// <summary>The price of one point, in epic coins.</summary>
    const int kCostPerHP = 1, kCostPerMP = 1;

    public Label[] lblRefillAmounts = [], lblRefillCosts = [];
    public Picture[] sprUseItemCoins = [];
    public ButtonOvi[] refillButtons = [];
    public Picture sprUseItemIcon;

    static PlayerDef Hero => Game.CurPlayer;

    void FindRefillComponents(SceneObject parent)
    {
        lblRefillAmounts = [.. Rows("labelRefill").Select(parent.Get<Label>)];
        refillButtons = [.. Rows("buttonRefill").Select(parent.Get<ButtonOvi>)];
        lblRefillCosts = [.. Rows("buttonRefill/labelGold").Select(parent.Get<Label>)];
        sprUseItemCoins = [.. Rows("buttonRefill/spriteCoin").Select(parent.Get<Picture>)];
        sprUseItemIcon = parent.Get<Picture>($"refill{itemRow}/spriteItem");

        static IEnumerable<string> Rows(string child) =>
            Enumerable.Range(0, kNumRefills).Select(row => $"refill{row}/{child}");
    }

    /// <summary>
    /// Runs when the popup gets its content, and again after the charm that lifts the rules is
    /// bought, so each row must cope with being set up twice.
    /// </summary>
    void SetupRefills()
    {
        for (int row = 0; row < kNumRefills; row++) SetupRefill(row);
    }

    public void SetupRefill(int refillIndex)
    {
        if (refillIndex == itemRow) SetupItemRefill();
        else SetupPointRefill(refillIndex);
    }

    /// <summary>Offers to refill the hero's health or mana.</summary>
    void SetupPointRefill(int row)
    {
        bool isHealth = row == healthRow;
        string unit = isHealth ? "HP" : "MP";
        float missing = isHealth
            ? Game.GetAttrib(E.Attribs.MaxHP) - Game.PlayerM.stamina
            : Game.GetAttrib(E.Attribs.MaxMana) - Game.PlayerM.magic;
        // Points are sold whole. If 36.6 are missing, the hero gets and pays for 37. If 0.4 are
        // missing, the result is 0 and the row counts as full.
        int points = (int)MathF.Round(missing);
        if (points <= 0)
        {
            lblRefillAmounts[row].Text = $"Your {unit} is full!";
            SetRefillLock(row);
            return;
        }

        string color = isHealth ? "[4CFF4C]" : "[14A7FF]";
        lblRefillAmounts[row].Text = $"Refill {color}{points} {unit}[-]?";
        int price = points * (isHealth ? kCostPerHP : kCostPerMP);
        ShowOffer(row, points, price, E.Currency.Epic, null);
    }

    /// <summary>
    /// Offers to refill an equipped item, chosen at random from those that the hero can carry more of.
    /// </summary>
    void SetupItemRefill()
    {
        // The state holds the id of the item refilled on this visit, or -1. Checking it first
        // keeps a repeated setup from drawing another random item.
        if (shop.refillState != -1)
        {
            sprUseItemIcon.SpriteName = "itemIcon_" + Invariant.Format(shop.refillState);
            FilledItem(Game.UseItemM.GetItemById(shop.refillState)!);
            return;
        }

        // Empty slots hold -1 and are dropped before the lookup. The filter for free space also
        // guarantees that freeSpace below is at least 1, without which Math.Clamp would throw.
        UseItemDef[] refillableItems = [.. Hero.curUseItems.Where(id => id != -1)
            .Select(id => Game.UseItemM.GetItemById(id)!)
            .Where(item => GetFreeSpace(item) > 0)];
        bool isForbidden = Game.GetRule(ModeRules.NoUseItems);
        bool isOffered = refillableItems.Length > 0 && !isForbidden;
        // Both are set in either case, because a row hidden under a rule has to reappear when the
        // setup runs again without it.
        sprUseItemIcon.Object.SetActive(isOffered);
        refillButtons[itemRow].Object.SetActive(isOffered);
        if (!isOffered)
        {
            lblRefillAmounts[itemRow].Text = isForbidden
                ? GameDetails.conditionsText[(int)ModeRules.NoUseItems]
                : "Your Items Are Full!";
            return;
        }

        var item = ZelkUtils.RandomElement(refillableItems);
        var currency = item.costType == CostType.Gold ? E.Currency.Gold : E.Currency.Epic;
        int balance = currency == E.Currency.Gold ? Hero.currentGold : Hero.currencyEpicCoins;

        // Offers as many items as the hero can afford, but at least one. If he can't afford even one, a message says so
        // when the player taps the button.
        int freeSpace = GetFreeSpace(item);
        // With a cost of 300 and space for 5, a balance of 1000 gives 3, 5000 gives 5 and 200
        // gives 1. An item that costs nothing skips the division by zero and fills the whole
        // space.
        int amount = item.cost > 0 ? Math.Clamp(balance / item.cost, 1, freeSpace) : freeSpace;
        sprUseItemIcon.SpriteName = "itemIcon_" + Invariant.Format(item.id);
        lblRefillAmounts[itemRow].Text = $"Refill {amount}\n[FFC407]{item.name}[-]?";
        ShowOffer(itemRow, amount, amount * item.cost, currency, item);
    }

    /// <summary>Returns how many more items of this kind the hero can carry.</summary>
    static int GetFreeSpace(UseItemDef item) =>
        (int)Hero.staticAttribs[(int)E.Attribs.MaxUseItems] - item.GetQuantity();

    /// <summary>
    /// Replaces the row's previous callback. Amount and price are fixed here and not recalculated
    /// on a tap, so the hero pays what the label shows.
    /// </summary>
    void ShowOffer(int row, float amount, int price, E.Currency currency, UseItemDef? item)
    {
        Lock(refillButtons[row].Object, lblRefillCosts[row], sprUseItemCoins[row], isLocked: false);
        lblRefillCosts[row].Text = Invariant.Format(price);
        SetCurrencySprite(sprUseItemCoins[row], currency == E.Currency.Gold);
        refillButtons[row].ClickCallback = () => Refill(row, amount, price, currency, item);
    }

    void Refill(int index, float amountToFill, int cost, E.Currency currency, UseItemDef? item)
    {
        ServerManager.ReportMetricV2(nameof(E.MetricType.HubShopRefill), 1);
        // Returns before any money or goods have changed hands, and leaves the row unlocked so
        // that the player can try again.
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
            if (index == healthRow) Game.PlayerM.IncrementStamina(amountToFill);
            else Game.PlayerM.IncrementMana(amountToFill);
            string unit = index == healthRow ? "hp" : "mp";
            lblRefillAmounts[index].Text = $"Your {unit} is full!";
            SetRefillLock(index);
        }
        UpdateCurrency();
    }

    /// <summary>
    /// Shows that the item has been refilled, which is possible only once per visit to the rest area.
    /// </summary>
    public void FilledItem(UseItemDef item)
    {
        lblRefillAmounts[itemRow].Text = "Item refilled!";
        // SetupItemRefill reads this on its next run and shows the locked row instead of a new
        // offer.
        shop.refillState = item.id;
        SetRefillLock(itemRow);
    }

    public void SetRefillLock(int index) =>
        Lock(refillButtons[index].Object, lblRefillCosts[index], sprUseItemCoins[index]);
}
