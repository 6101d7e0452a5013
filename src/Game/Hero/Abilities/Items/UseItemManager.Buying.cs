namespace Tormalyn;

/// <summary>What comes into the bag, paid for or not.</summary>
public sealed partial class UseItemManager
{
    static int PriceOf(UseItemDef item) => (int)item.props[(int)E.ItemProps.cost];
    /// <summary>As many as there is room for; the rest costs nothing. False when there was none.</summary>
    public bool BoughtItem(UseItemDef item, bool deductGold, int quantity, bool ignoreLimit = false)
    {
        int added = 0;
        for (; added < quantity && (ignoreLimit || HasRoomFor(item.id)); added++)
        {
            Saved.ownedUseItems[item.id]++;
            if (deductGold) Hero.DecreaseCurrency(item.GetCurrency(), PriceOf(item));
        }
        bool isOnRoad = Game.UI.curPanel == UIManager.Panels.HUD;
        if (isOnRoad && added < quantity) Hud.ShowEffectText($"No room for {item.name}!", GameDetails.GetColor(E.Colors.CautionYellow));
        if (added == 0) return false;

        if (deductGold)
        {
            ServerManager.ReportMetricV2(
                (item.GetCurrency() == E.Currency.Epic ? E.MetricType.BoughtItemEpic : E.MetricType.BoughtItemGold).ToString(), 1);
            ServerManager.ReportMetricV2($"{E.MetricType.BoughtItemId}_{item.id}", 1);
        }
        if (GetEmptySlot() != -1 && IsItemEquipped(item.id) == -1) EquipItem(item, -1);
        if (isOnRoad)
        {
            // Who opens presents sees what is in them.
            if (PopupManager.activePopup is null) Game.UI.ShowItemFound(item);
            if (IsItemEquipped(item.id) != -1) Hud.SetSpellsAndItems();
        }
        if (item.id == ItemId.SkillPointPot) Hero.MetricTrigger(MetricId.SkillPointPotBought);
        return true;
    }

    internal static bool HasRoomFor(int id, int quantity = 1) =>
        Saved.ownedUseItems[id] + quantity <= Saved.staticAttribs[(int)E.Attribs.MaxUseItems];

    /// <summary>
    /// What he gets for an ad: first of all an elixir, then one of these. Nobody shall have watched for what he has no
    /// room for.
    /// </summary>
    public int ChooseAdReward(int[] items, int[] chances)
    {
        if (Game.PlayerM.GetMetricCount(MetricId.AdForItem) == 0 && HasRoomFor(ItemId.Elixir)) return ItemId.Elixir;
        int[] fitting = [.. items.Select((id, i) => HasRoomFor(id) ? chances[i] : 0)];
        return ZelkUtils.GetWeightedChoice(items, fitting.Sum() > 0 ? fitting : chances);
    }

    /// <summary>What he is told when so many are about to be given, or none when there is room for them.</summary>
    public string? GetNoRoomText(UseItemDef item, int quantity) =>
        HasRoomFor(item.id, quantity) ? null
        : quantity == 1 ? $"But you can't carry another {item.name}."
        : HasRoomFor(item.id) ? "But you can't carry them all." : "But you can't carry more of them.";

    /// <summary>For the extra slot of the dungeons, which knows no full bag.</summary>
    public void BoughtSpecialItem(UseItemDef item, bool deductGold, int quantity)
    {
        for (int added = 0; added < quantity; added++)
        {
            Saved.ownedUseItems[item.id]++;
            if (deductGold) Hero.DecreaseCurrency(item.GetCurrency(), PriceOf(item));
        }
        EquipSpecialItem(item);
    }

    public void EquipSpecialItem(UseItemDef item) => Hero.specialItemId = item.id;

    /// <summary>
    /// Fills up what he carries, slot by slot, as far as his gold goes. What costs more than gold is never bought by
    /// the way.
    /// </summary>
    public void Refill()
    {
        foreach (int id in Saved.curUseItems)
            if (ToRefill(id) is { } item)
                for (int missing = Missing(id); missing > 0 && PriceOf(item) <= Saved.currentGold; missing--)
                    BoughtItem(item, deductGold: true, 1);
    }

    /// <summary>What that would cost, and how many items it would bring.</summary>
    public int[] GetRefillGoldCost()
    {
        int gold = Saved.currentGold, count = 0;
        foreach (int id in Saved.curUseItems)
            if (ToRefill(id) is { } item)
                for (int missing = Missing(id); missing > 0 && PriceOf(item) <= gold; missing--, count++) gold -= PriceOf(item);
        return [Saved.currentGold - gold, count];
    }

    UseItemDef? ToRefill(int id) => GetItemById(id) is { } item && item.GetCurrency() == E.Currency.Gold ? item : null;

    static int Missing(int id) => (int)Game.GetAttrib(E.Attribs.MaxUseItems) - Saved.ownedUseItems[id];
}
