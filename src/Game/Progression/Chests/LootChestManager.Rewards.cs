namespace Tormalyn;

using static E.LootItemTypes;

/// <summary>Opening chests, and giving what was in them.</summary>
public static partial class LootChestManager
{
    const string gearKind = "GearUnlock";

    /// <summary>Each thousand of the types is a family.</summary>
    const int family = 1000, runes = 1, gold = 4, coins = 5, gear = 6;

    public static bool RewardPlayer(LootChest chest) => RewardPlayer(chest.tier);

    /// <summary>Whoever has the chest keeps it when this gives false: then nobody knows what is in it.</summary>
    public static bool RewardPlayer(LootChestTier tier)
    {
        if (RollRewards(tier) is not { } rewards) return false;
        object?[] extra = GivePlayerRewards(ref rewards);
        if (openings[(int)tier].Metric is { } metric) ServerManager.ReportMetricV2(metric.ToString(), 1);
        PopupManager.ShowPopupLootOpen(rewards, tier, extra);
        SaveDataManager.SavePlayerData();
        return true;
    }

    /// <summary>What a chest of that tier holds this time. What came once in it doesn't come again.</summary>
    public static List<Item>? RollRewards(LootChestTier tier)
    {
        int rolls = GetDefInt(tier, LootChest.DefValues.RollAmount);
        if (GetLootTableForChest(tier) is not { } table) return null;
        if (table.items.Count == 0)
        {
            Log.Error($"[LootTable] --> Error No items in the item list for loot table: {table.name}");
            return null;
        }
        var left = table.ChanceClone();
        for (int i = 0; i < left.items.Count; i++)
            if (removeIfOwnedGear.Contains(left.items[i].type) && Number(left.items[i].type.ToString(), gearKind) is { } id
                && Game.GearM.OwnsGear(id))
                left.chances[i] = 0;

        var rewards = new List<Item>();
        foreach (var item in table.items)
            if (item.type == GuarenteedRandLegendary) rewards.Add(RandomLegendaryRoll());

        for (int roll = rewards.Count; roll < rolls; roll++)
        {
            DropTables.TableRoll(left, rewards);
            foreach (var reward in rewards) Exclude(left, reward.type);
        }
        return rewards;
    }

    /// <summary>
    /// Gold, Dozu Voded and gear come once in whatever form, a use item or a surprise once as it is. Everything else
    /// may come again.
    /// </summary>
    static void Exclude(LootTable table, E.LootItemTypes drawn)
    {
        int kind = (int)drawn / family;
        bool isOnce = drawn < RuneCommon || drawn is RandUseItem or RandTimedBuff or GuarenteedRandLegendary or RandLegendary;
        for (int i = 0; i < table.items.Count; i++)
            if (isOnce ? table.items[i].type == drawn : kind is gold or coins or gear && (int)table.items[i].type / family == kind)
                table.chances[i] = 0;
    }

    public static Item RandomLegendaryRoll() => new() { type = ZelkUtils.RandomElement(randLegendaryTypes) };

    /// <summary>
    /// Gives everything, the most precious first, and puts the list into that order. Returns what there is to show
    /// besides: a rune, the number of a buff, or that the bag is full.
    /// </summary>
    public static object?[] GivePlayerRewards(ref List<Item> rewards)
    {
        rewards = [.. rewards.OrderByDescending(reward => reward.type)];
        object?[] extra = new object?[rewards.Count];
        for (int i = 0; i < rewards.Count; i++)
        {
            var reward = rewards[i];
            if (reward.type < RuneCommon)
            {
                extra[i] = GetNoRoomText(reward);
                GiveUseItem(reward.type, Math.Max(reward.amount, 1));
                continue;
            }
            switch (reward.type)
            {
                case RuneCommon: extra[i] = GiveRune(RuneRarity.Common, E.MetricType.RunesFoundCommon); break;
                case RuneEpic: extra[i] = GiveRune(RuneRarity.Epic, E.MetricType.RunesFoundEpic); break;
                case RandUseItem:
                    rewards[i] = new Item { type = ZelkUtils.RandomElement(randUseItemTypes) };
                    extra[i] = GetNoRoomText(rewards[i]);
                    GiveUseItem(rewards[i].type, 1);
                    break;
                case RandTimedBuff:
                    int buff = Rng.Range(0, (int)TimedBuffTypes.COUNT);
                    Game.CurPlayerInv.AddItemEvenIfFull(UseableItemType.TimedBuff0 + buff);
                    extra[i] = buff;
                    break;
                case RandLegendary: rewards[i] = RandomLegendaryRoll(); break;
                case GiftPiece: Hero.giftPieces++; break;
            }
            if ((int)rewards[i].type / family > runes) GiveByName(rewards[i].type.ToString());
        }
        return extra;
    }

    public static string? GetNoRoomText(Item reward) => reward.type < RuneCommon && Game.UseItemM.GetItemById((int)reward.type) is { } item
        ? Game.UseItemM.GetNoRoomText(item, Math.Max(reward.amount, 1)) : null;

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

    /// <summary>How much it is, or which gear, stands in the name.</summary>
    static void GiveByName(string name)
    {
        if (Number(name, gearKind) is { } id)
        {
            if (Game.GearM.GetGearByID(id) is { } found) Game.GearM.BoughtGear(found, deductGold: false);
        }
        else if (Number(name, "Gold") is { } money) GiveGold(money);
        else if (Number(name, "Epic") is { } voded) GiveEpicCoins(voded);
        else if (Number(name, "PetOrbs") is { } orbs) Game.PlayerM.IncreaseCurrency(E.Currency.Orbs, orbs);
        else if (Number(name, "Tickets") is { } tickets) Game.PlayerM.IncreaseCurrency(E.Currency.Tickets, tickets);
    }

    static int? Number(string name, string kind) =>
        name.StartsWith(kind, StringComparison.Ordinal) && int.TryParse(name.AsSpan(kind.Length), out int number) ? number : null;

    /// <summary>In a run it comes with everything else that the run brings.</summary>
    static void GiveGold(int amount)
    {
        if (!Game.playerActive) Game.PlayerM.IncreaseCurrency(E.Currency.Gold, amount);
        else
        {
            Game.PlayerM.ModifyGold(amount);
            Game.PlayerM.UpdateCurrencies();
        }
    }

    static void GiveEpicCoins(int amount)
    {
        const float pop = 0.25f;
        if (Game.playerActive)
        {
            Game.PlayerM.currencyEpicCoins += amount;
            Game.PlayerM.areaStats[RunStat.Epic] += amount;
            Game.PlayerM.runStats[RunStat.Epic] += amount;
        }
        else Game.PlayerM.IncreaseCurrency(E.Currency.Epic, amount);
        Game.UI.hud.UpdateGold();
        if (!Game.playerActive || Game.ActiveGameMode?.currency == (int)E.Currency.Epic) Game.UI.hud.PopEpic(pop);
    }
}
