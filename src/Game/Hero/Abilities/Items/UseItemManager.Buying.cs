namespace Tormalyn;

/// <summary>Items that the hero buys or receives as a gift.</summary>
public sealed partial class UseItemManager
{
    /// <summary>Ids of the items for which the player has already seen "No room for ..." in this run.</summary>
    readonly HashSet<int> reportedFullItems = [];

    /// <summary>Allows the messages about items that the hero has no room for to appear again.</summary>
    public void ResetForNewRun() => reportedFullItems.Clear();

    /// <summary>
    /// Gives the hero as many items as he has room for. Returns false if there is no room for any of them.
    /// </summary>
    /// <param name="deductGold">If true, the hero pays for the items that he gets.</param>
    public bool BoughtItem(UseItemDef item, bool deductGold, int quantity, bool ignoreLimit = false)
    {
        int addedCount = 0;
        while (addedCount < quantity && (ignoreLimit || HasRoomFor(item.id)))
        {
            SavedHero.ownedUseItems[item.id]++;
            if (deductGold) Hero.DecreaseCurrency(item.GetCurrency(), GetPrice(item));
            addedCount++;
        }

        bool isHudOpen = Game.UI.curPanel == UIManager.Panels.HUD;
        if (isHudOpen && addedCount < quantity) ReportNoRoom(item);
        if (addedCount == 0) return false;

        if (deductGold) ReportPurchase(item);

        bool hasEmptySlot = GetEmptySlot() != -1;
        bool isEquipped = IsItemEquipped(item.id) != -1;
        if (hasEmptySlot && !isEquipped) EquipItem(item, index: -1);
        if (isHudOpen)
        {
            // If a popup is open, such as a chest's, it already shows the item.
            if (PopupManager.activePopup is null) Game.UI.ShowItemFound(item);
            if (IsItemEquipped(item.id) != -1) Hud.SetSpellsAndItems();
        }

        if (item.id == ItemId.SkillPointPot) Hero.MetricTrigger(MetricId.SkillPointPotBought);
        return true;
    }

    internal static bool HasRoomFor(int id, int quantity = 1) =>
        SavedHero.ownedUseItems[id] + quantity <= SavedHero.staticAttribs[(int)E.Attribs.MaxUseItems];

    /// <summary>
    /// Returns the id of the item that the hero gets for watching an ad. The first one is an elixir. After that, it is
    /// one of the given items at random, if possible one that he has room for.
    /// </summary>
    public int ChooseAdReward(int[] items, int[] chances)
    {
        bool isFirstReward = Game.PlayerM.GetMetricCount(MetricId.AdForItem) == 0;
        if (isFirstReward && HasRoomFor(ItemId.Elixir)) return ItemId.Elixir;

        int[] chancesWithRoom = [.. items.Select((id, i) => HasRoomFor(id) ? chances[i] : 0)];
        return ZelkUtils.GetWeightedChoice(items, chancesWithRoom.Sum() > 0 ? chancesWithRoom : chances);
    }

    /// <summary>
    /// Returns a message for the player if the hero can't carry all of the items that he is about to get, or null if he
    /// can.
    /// </summary>
    public string? GetNoRoomText(UseItemDef item, int quantity)
    {
        if (HasRoomFor(item.id, quantity)) return null;
        if (quantity == 1) return $"But you can't carry another {item.name}.";
        return HasRoomFor(item.id) ? "But you can't carry them all." : "But you can't carry any more.";
    }

    /// <summary>
    /// Gives the hero any number of an item, and equips the item in the extra slot that he has in dungeons.
    /// </summary>
    public void BoughtSpecialItem(UseItemDef item, bool deductGold, int quantity)
    {
        for (int i = 0; i < quantity; i++)
        {
            SavedHero.ownedUseItems[item.id]++;
            if (deductGold) Hero.DecreaseCurrency(item.GetCurrency(), GetPrice(item));
        }

        EquipSpecialItem(item);
    }

    public void EquipSpecialItem(UseItemDef item) => Hero.specialItemId = item.id;

    /// <summary>
    /// Buys as many of the equipped items as the hero can carry and pay for, slot by slot. Doesn't buy items that are
    /// priced in a currency other than gold.
    /// </summary>
    public void Refill()
    {
        foreach (int id in SavedHero.curUseItems)
        {
            if (GetRefillableItem(id) is not { } item) continue;

            int missingCount = GetMissingCount(id);
            while (missingCount > 0 && GetPrice(item) <= SavedHero.currentGold)
            {
                BoughtItem(item, deductGold: true, 1);
                missingCount--;
            }
        }
    }

    /// <summary>
    /// Returns two numbers: the gold that a <see cref="Refill"/> would cost, and how many items it would buy.
    /// </summary>
    public int[] GetRefillGoldCost()
    {
        int goldLeft = SavedHero.currentGold;
        int itemCount = 0;
        foreach (int id in SavedHero.curUseItems)
        {
            if (GetRefillableItem(id) is not { } item) continue;

            int missingCount = GetMissingCount(id);
            while (missingCount > 0 && GetPrice(item) <= goldLeft)
            {
                goldLeft -= GetPrice(item);
                itemCount++;
                missingCount--;
            }
        }

        return [SavedHero.currentGold - goldLeft, itemCount];
    }

    static int GetPrice(UseItemDef item) => (int)item.props[(int)E.ItemProps.cost];

    /// <summary>Shows the player that the hero has no room for an item, but only once in each run.</summary>
    void ReportNoRoom(UseItemDef item)
    {
        bool isFirstReport = reportedFullItems.Add(item.id);
        if (!isFirstReport) return;

        Hud.ShowEffectText($"No room for {item.name}!", GameDetails.GetColor(E.Colors.CautionYellow));
    }

    static void ReportPurchase(UseItemDef item)
    {
        bool isEpic = item.GetCurrency() == E.Currency.Epic;
        var metric = isEpic ? E.MetricType.BoughtItemEpic : E.MetricType.BoughtItemGold;
        ServerManager.ReportMetricV2(metric.ToString(), 1);
        ServerManager.ReportMetricV2($"{E.MetricType.BoughtItemId}_{item.id}", 1);
    }

    UseItemDef? GetRefillableItem(int id)
    {
        var item = GetItemById(id);
        return item?.GetCurrency() == E.Currency.Gold ? item : null;
    }

    static int GetMissingCount(int id) => (int)Game.GetAttrib(E.Attribs.MaxUseItems) - SavedHero.ownedUseItems[id];
}
