namespace Tormalyn;

using static LootChest;

/// <summary>The chests that a hero has, and how long they stay closed.</summary>
public static partial class LootChestManager
{
    const string clock = "{0:D2}:{1:D2}:{2:D2}";

    static PlayerDef Hero => PlayerManager.CurPlayer;
    static SubscriptionDef? VIP => Subscriptions.active;

    public static List<LootChest?> CurPlayerLootChests => Hero.lootChests;
    public static LootChest? CurPlayerFreeChest { get => Hero.freeChest; set => Hero.freeChest = value; }
    public static LootChest? CurPlayerVIPChest { get => Hero.vipChest; set => Hero.vipChest = value; }

    public static int ChestSlotsAvailable => CurPlayerLootChests.Count(chest => chest is null);
    public static bool CanAquireNewChest => CurPlayerLootChests.Contains(null);
    public static bool HasChestToOpen => CurPlayerLootChests.Exists(CanOpenChest);

    public static LootChest? ChestAt(int index) => CurPlayerLootChests.ElementAtOrDefault(index);
    public static int GetEmptySlot() => Math.Max(0, CurPlayerLootChests.IndexOf(null));

    public static void RemoveChestOfIndex(int index)
    {
        if (ChestAt(index) is not null) CurPlayerLootChests[index] = null;
    }

    /// <summary>
    /// An end that can't be read has passed. One that is further away than any wait comes from a clock that was put
    /// back, and the wait begins anew.
    /// </summary>
    public static TimeSpan GetTimeLeftOnChest(LootChest? chest) => GetTimeLeftOnChest(chest, Game.GetTimeNow());

    static TimeSpan GetTimeLeftOnChest(LootChest? chest, DateTime now)
    {
        if (chest is null || !Invariant.TryParseDate(chest.endTime, out var end)) return TimeSpan.Zero;
        var left = end - now;
        var longest = chest == CurPlayerFreeChest ? FreeChestWait : LongestWait(chest.tier);
        if (left <= longest) return left;
        chest.endTime = Invariant.Format(now + longest);
        return longest;
    }

    static TimeSpan FreeChestWait => TimeSpan.FromMinutes(Game.ServerSettings.Misc.freeLootChestMinutesWait);

    static TimeSpan LongestWait(LootChestTier tier) => tier == LootChestTier.VIPChest
        ? TimeSpan.FromMinutes((VIP ?? new()).freeVipChestMinutesWait)
        : TimeSpan.FromHours(Math.Max(1, GetDefInt(tier, DefValues.hoursUnilOpenable)));

    public static bool CanOpenChest(LootChest? chest) => chest is not null && GetTimeLeftOnChest(chest) <= TimeSpan.Zero;

    /// <summary>The share of its wait that is still to come.</summary>
    public static float GetPercentDone(LootChest? chest)
    {
        int seconds = (int)GetTimeLeftOnChest(chest).TotalSeconds, wait = GetDefInt(chest, DefValues.hoursUnilOpenable) * 3600;
        return seconds <= 0 ? 0 : Math.Clamp(seconds / (float)wait, 0, 1);
    }

    /// <summary>Dozu Voded to open it now.</summary>
    public static int GetCurPrice(LootChest? chest) => (int)MathF.Round(GetDefInt(chest, DefValues.costAtMaxHours) * GetPercentDone(chest));

    public static string GetTimeLeftString(LootChest? chest, bool nothingAtZero)
    {
        var left = GetTimeLeftOnChest(chest);
        if (chest is null || nothingAtZero && left <= TimeSpan.Zero) return "";
        return string.Format(clock, Math.Max(0, left.Hours), Math.Max(0, left.Minutes), Math.Max(0, left.Seconds));
    }

    public static void ModMins(LootChest chest, int minutes)
    {
        // End times are saved in whole seconds. With a second look at the clock, the sum would lose one.
        var now = Game.GetTimeNow();
        chest.endTime = Invariant.Format(now + GetTimeLeftOnChest(chest, now) + TimeSpan.FromMinutes(minutes));
    }

    static LootChest ReadyIn(LootChestTier tier, TimeSpan wait) => new() { tier = tier, endTime = Invariant.Format(Game.GetTimeNow() + wait) };

    public static LootChest GetNewChestOfTier(LootChestTier tier) =>
        ReadyIn(tier, TimeSpan.FromHours(GetDefInt(tier, DefValues.hoursUnilOpenable) / (VIP?.chestOpenMultiplier ?? 1)));

    /// <summary>False when there is no place for it.</summary>
    public static bool GiveNewChestOfTier(LootChestTier tier)
    {
        if (!CanAquireNewChest) return false;
        CurPlayerLootChests[GetEmptySlot()] = GetNewChestOfTier(tier);
        if (tier <= LootChestTier.LootChestTier3) ServerManager.ReportMetricV2("Found" + tier, 1);
        return true;
    }

    public static void NewFreeChest(bool isFirst)
    {
        int seconds = isFirst ? 0 : (int)(FreeChestWait.TotalSeconds / (VIP?.chestOpenMultiplier ?? 1));
        CurPlayerFreeChest = ReadyIn(LootChestTier.LootChestTier1, TimeSpan.FromSeconds(seconds));
        AnnounceNewChest(seconds);
    }

    /// <summary>The first one comes to every hero who has none, the later ones to the one who has opened his.</summary>
    public static void NewVIPChest(bool isFirst)
    {
        int seconds = isFirst ? 0 : (int)LongestWait(LootChestTier.VIPChest).TotalSeconds;
        if (!isFirst) CurPlayerVIPChest = ReadyIn(LootChestTier.VIPChest, TimeSpan.FromSeconds(seconds));
        else
            for (int i = 0; i < SaveDataManager.HeroCount; i++)
                PlayerManager.GetPlayer(i).vipChest ??= ReadyIn(LootChestTier.VIPChest, TimeSpan.Zero);
        AnnounceNewChest(seconds);
    }

    static void AnnounceNewChest(int seconds)
    {
        SaveDataManager.SavePlayerData();
        ServerManager.PushNotif(seconds, E.PNType.NewFreeChest);
        ServerManager.ReportMetricV2(nameof(E.MetricType.NewFreeLootChest), 1);
    }

    /// <summary>Counts what this device has ever got.</summary>
    public static void AquiredLoot(LootChestTier tier)
    {
        if (SaveDataManager.SaveData.aquiredChestCounts is { } counts && tier >= 0 && (int)tier < counts.Count) counts[(int)tier]++;
    }

    public static void AquiredLoot(UseableItemType type)
    {
        if (type < UseableItemType.TimedBuff0) AquiredLoot((LootChestTier)type);
    }

    /// <summary>An enemy leaves a chest. It is in the bag at once; what lies on the road only tells of it.</summary>
    public static void SpawnLootChest(Transform? enemy, LootChestTier tier)
    {
        if (tier > LootChestTier.LootChestTier3 || Game.CurPlayerInv.GetEmptySlots() == 0) return;
        Game.CurPlayerInv.AddItem((UseableItemType)tier);
        if (!enemy.Exists() || Game.GetGeneric<CollectItem>("CollectItem", enemy.Position, Quaternion.Identity) is not { } pickup) return;
        var look = tier == LootChestTier.LootChestTier1 ? E.CollectItemTypes.LootChestTier1 : E.CollectItemTypes.LootChestTier2;
        pickup.SetValue(new CollectItemDef(look, 1, 0));
    }
}
