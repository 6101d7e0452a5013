namespace Tormalyn;

using static E.LootItemTypes;

/// <summary>Opens chests and gives their content to the hero.</summary>
public static partial class LootChestManager
{
    /// <summary>The beginning of the names of all gear types in <see cref="E.LootItemTypes"/>.</summary>
    const string gearPrefix = "GearUnlock";

    /// <summary>
    /// The category of an <see cref="E.LootItemTypes"/> value is its number of thousands. For example, the values from
    /// 4000 to 4999 are gold.
    /// </summary>
    const int categorySize = 1000;
    const int runeCategory = 1, goldCategory = 4, epicCategory = 5, gearCategory = 6;

    public static bool RewardPlayer(LootChest chest) => RewardPlayer(chest.tier);

    /// <summary>
    /// Opens a chest and shows its content. Returns false if there are no drop tables; in this case the caller must not
    /// remove the chest.
    /// </summary>
    public static bool RewardPlayer(LootChestTier tier)
    {
        if (RollRewards(tier) is not { } rewards) return false;
        object?[] details = GivePlayerRewards(ref rewards);
        if (openingDefs[(int)tier].Metric is { } metric) ServerManager.ReportMetricV2(metric.ToString(), 1);
        PopupManager.ShowPopupLootOpen(rewards, tier, details);
        SaveDataManager.SavePlayerData();
        return true;
    }

    /// <summary>Draws the random content of a chest. Most items are drawn only once per chest.</summary>
    public static List<Item>? RollRewards(LootChestTier tier)
    {
        int rewardCount = GetDefInt(tier, LootChest.DefValues.RollAmount);
        if (GetLootTableForChest(tier) is not { } table) return null;
        if (table.items.Count == 0)
        {
            Log.Error($"[LootTable] --> Error No items in the item list for loot table: {table.name}");
            return null;
        }

        var remaining = table.ChanceClone();
        ExcludeOwnedGear(remaining);

        // A hero who finds Dozu Voded also gets the Epic Key, but the Lich should be the one who gives him the key.
        if (!Game.KeyItemM.Owned(KeyItemId.EpicKey)) ExcludeCategory(remaining, epicCategory);

        var rewards = new List<Item>();
        foreach (var item in table.items)
        {
            if (item.type == GuarenteedRandLegendary) rewards.Add(RandomLegendaryRoll());
        }
        for (int i = rewards.Count; i < rewardCount; i++)
        {
            DropTables.TableRoll(remaining, rewards);
            foreach (var reward in rewards) ExcludeDrawnItem(remaining, reward.type);
        }
        return rewards;
    }

    public static Item RandomLegendaryRoll() => new() { type = ZelkUtils.RandomElement(randLegendaryTypes) };

    /// <summary>
    /// Gives rewards to the hero and sorts the list by type in descending order. Returns what the popup has to show for
    /// each reward: the rune, the index of the buff, or the reason why the hero can't carry the item. The entry is null
    /// if there is nothing to show, for example because the hero can carry the item.
    /// </summary>
    public static object?[] GivePlayerRewards(ref List<Item> rewards)
    {
        rewards = [.. rewards.OrderByDescending(reward => reward.type)];
        object?[] details = new object?[rewards.Count];
        for (int i = 0; i < rewards.Count; i++)
        {
            var reward = rewards[i];
            bool isUseItem = reward.type < RuneCommon;
            if (isUseItem)
            {
                details[i] = GetNoRoomText(reward);
                GiveUseItem(reward.type, Math.Max(reward.amount, 1));
                continue;
            }

            switch (reward.type)
            {
                case RuneCommon:
                    details[i] = GiveRune(RuneRarity.Common, E.MetricType.RunesFoundCommon);
                    break;
                case RuneEpic:
                    details[i] = GiveRune(RuneRarity.Epic, E.MetricType.RunesFoundEpic);
                    break;
                case RandUseItem:
                    rewards[i] = new Item { type = ZelkUtils.RandomElement(randUseItemTypes) };
                    details[i] = GetNoRoomText(rewards[i]);
                    GiveUseItem(rewards[i].type, 1);
                    break;
                case RandTimedBuff:
                    int buffIndex = Rng.Range(0, (int)TimedBuffTypes.COUNT);
                    Game.CurPlayerInv.AddItemEvenIfFull(UseableItemType.TimedBuff0 + buffIndex);
                    details[i] = buffIndex;
                    break;
                case RandLegendary:
                    rewards[i] = RandomLegendaryRoll();
                    break;
                case GiftPiece:
                    Hero.giftPieces++;
                    break;
            }

            int category = (int)rewards[i].type / categorySize;
            if (category > runeCategory) GiveByName(rewards[i].type.ToString());
        }
        return details;
    }

    /// <summary>Returns why the hero can't carry an item, or null if he can.</summary>
    public static string? GetNoRoomText(Item reward)
    {
        if (reward.type >= RuneCommon) return null;
        if (Game.UseItemM.GetItemById((int)reward.type) is not { } item) return null;
        return Game.UseItemM.GetNoRoomText(item, Math.Max(reward.amount, 1));
    }

    /// <summary>Sets the chance of gear to 0 if the hero owns it and can't use a second piece.</summary>
    static void ExcludeOwnedGear(LootTable table)
    {
        for (int i = 0; i < table.items.Count; i++)
        {
            var type = table.items[i].type;
            if (!removeIfOwnedGear.Contains(type)) continue;
            int? gearId = ParseNumberAfter(gearPrefix, type.ToString());
            if (gearId is { } id && Game.GearM.OwnsGear(id)) table.chances[i] = 0;
        }
    }

    /// <summary>
    /// Sets the chance to 0 for everything that can't be drawn again after this item. Consumables and random items
    /// exclude only themselves. Gold, Dozu Voded and gear exclude their whole category. Everything else can be drawn
    /// again.
    /// </summary>
    static void ExcludeDrawnItem(LootTable table, E.LootItemTypes drawnType)
    {
        bool excludesItself = drawnType < RuneCommon
            || drawnType is RandUseItem or RandTimedBuff or GuarenteedRandLegendary or RandLegendary;
        int category = (int)drawnType / categorySize;
        bool isLimitedCategory = category is goldCategory or epicCategory or gearCategory;
        if (!excludesItself && isLimitedCategory) ExcludeCategory(table, category);
        if (!excludesItself) return;

        for (int i = 0; i < table.items.Count; i++)
        {
            if (table.items[i].type == drawnType) table.chances[i] = 0;
        }
    }

    static void ExcludeCategory(LootTable table, int category)
    {
        for (int i = 0; i < table.items.Count; i++)
        {
            if ((int)table.items[i].type / categorySize == category) table.chances[i] = 0;
        }
    }

    static void GiveUseItem(E.LootItemTypes type, int count)
    {
        if (Game.UseItemM.GetItemById((int)type) is { } item) Game.UseItemM.BoughtItem(item, deductGold: false, count);
    }

    static RuneDef GiveRune(RuneRarity rarity, E.MetricType metric)
    {
        var rune = RuneManager.AddRuneToPlayerInventory(rarity);
        ServerManager.ReportMetricV2(metric.ToString(), 1);
        return rune;
    }

    /// <summary>Gives a reward whose type name contains the amount or the gear id, for example "Gold500".</summary>
    static void GiveByName(string name)
    {
        if (ParseNumberAfter(gearPrefix, name) is { } gearId)
        {
            if (Game.GearM.GetGearByID(gearId) is { } gear) Game.GearM.BoughtGear(gear, deductGold: false);
        }
        else if (ParseNumberAfter("Gold", name) is { } gold)
        {
            GiveGold(gold);
        }
        else if (ParseNumberAfter("Epic", name) is { } epicCoins)
        {
            GiveEpicCoins(epicCoins);
        }
        else if (ParseNumberAfter("PetOrbs", name) is { } orbs)
        {
            Game.PlayerM.IncreaseCurrency(E.Currency.Orbs, orbs);
        }
        else if (ParseNumberAfter("Tickets", name) is { } tickets)
        {
            Game.PlayerM.IncreaseCurrency(E.Currency.Tickets, tickets);
        }
    }

    /// <summary>Returns the number after the prefix, or null if the name doesn't have this form.</summary>
    static int? ParseNumberAfter(string prefix, string name)
    {
        if (!name.StartsWith(prefix, StringComparison.Ordinal)) return null;
        return int.TryParse(name.AsSpan(prefix.Length), out int number) ? number : null;
    }

    /// <summary>Gives gold. During a run, the gold also counts as gold of the run.</summary>
    static void GiveGold(int amount)
    {
        if (Game.playerActive)
        {
            Game.PlayerM.ModifyGold(amount);
            Game.PlayerM.UpdateCurrencies();
        }
        else
        {
            Game.PlayerM.IncreaseCurrency(E.Currency.Gold, amount);
        }
    }

    /// <summary>Gives Dozu Voded. During a run, they also count as found in the run.</summary>
    static void GiveEpicCoins(int amount)
    {
        const float popScale = 0.25f;
        if (Game.playerActive)
        {
            Game.PlayerM.currencyEpicCoins += amount;
            Game.PlayerM.areaStats[RunStat.Epic] += amount;
            Game.PlayerM.runStats[RunStat.Epic] += amount;
        }
        else
        {
            Game.PlayerM.IncreaseCurrency(E.Currency.Epic, amount);
        }

        Game.UI.hud.UpdateGold();
        bool showsEpicCoins = !Game.playerActive || Game.ActiveGameMode?.currency == (int)E.Currency.Epic;
        if (showsEpicCoins) Game.UI.hud.PopEpic(popScale);
    }
}
