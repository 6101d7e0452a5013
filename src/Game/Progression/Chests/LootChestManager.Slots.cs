namespace Tormalyn;

using static LootChest;

/// <summary>Manages the chests in a hero's chest slots, and the time until they can be opened.</summary>
public static partial class LootChestManager
{
    const string timeFormat = "{0:D2}:{1:D2}:{2:D2}";

    static PlayerDef Hero => PlayerManager.CurPlayer;
    static SubscriptionDef? VIP => Subscriptions.active;

    public static List<LootChest?> CurPlayerLootChests => Hero.lootChests;

    public static LootChest? CurPlayerFreeChest
    {
        get => Hero.freeChest;
        set => Hero.freeChest = value;
    }

    public static LootChest? CurPlayerVIPChest
    {
        get => Hero.vipChest;
        set => Hero.vipChest = value;
    }

    public static int ChestSlotsAvailable => CurPlayerLootChests.Count(chest => chest is null);
    public static bool CanAquireNewChest => CurPlayerLootChests.Contains(null);
    public static bool HasChestToOpen => CurPlayerLootChests.Exists(CanOpenChest);

    static TimeSpan FreeChestWait => TimeSpan.FromMinutes(Game.ServerSettings.Misc.freeLootChestMinutesWait);

    public static LootChest? ChestAt(int index) => CurPlayerLootChests.ElementAtOrDefault(index);
    public static int GetEmptySlot() => Math.Max(0, CurPlayerLootChests.IndexOf(null));

    public static void RemoveChestOfIndex(int index)
    {
        if (ChestAt(index) is not null) CurPlayerLootChests[index] = null;
    }

    /// <summary>
    /// Returns the time until a chest can be opened. Chests whose end time can't be parsed can be opened now. If the
    /// result is longer than chests ever have to wait, the system clock was set back, and the wait restarts.
    /// </summary>
    public static TimeSpan GetTimeLeftOnChest(LootChest? chest) => GetTimeLeftOnChest(chest, Game.GetTimeNow());

    static TimeSpan GetTimeLeftOnChest(LootChest? chest, DateTime now)
    {
        if (chest is null || !Invariant.TryParseDate(chest.endTime, out var end)) return TimeSpan.Zero;
        var timeLeft = end - now;
        var maxWait = chest == CurPlayerFreeChest ? FreeChestWait : GetMaxWait(chest.tier);
        if (timeLeft <= maxWait) return timeLeft;

        chest.endTime = Invariant.Format(now + maxWait);
        return maxWait;
    }

    static TimeSpan GetMaxWait(LootChestTier tier)
    {
        if (tier == LootChestTier.VIPChest)
        {
            var subscription = VIP ?? new();
            return TimeSpan.FromMinutes(subscription.freeVipChestMinutesWait);
        }
        return TimeSpan.FromHours(Math.Max(1, GetDefInt(tier, DefValues.hoursUnilOpenable)));
    }

    public static bool CanOpenChest(LootChest? chest) =>
        chest is not null && GetTimeLeftOnChest(chest) <= TimeSpan.Zero;

    /// <summary>
    /// Returns the remaining fraction of a chest's waiting time: 1 at the start, 0 if the chest can be opened.
    /// </summary>
    public static float GetPercentDone(LootChest? chest)
    {
        int secondsLeft = (int)GetTimeLeftOnChest(chest).TotalSeconds;
        int totalSeconds = GetDefInt(chest, DefValues.hoursUnilOpenable) * 3600;
        return secondsLeft <= 0 ? 0 : Math.Clamp(secondsLeft / (float)totalSeconds, 0, 1);
    }

    /// <summary>Returns the price in Dozu Voded for opening a chest before its time.</summary>
    public static int GetCurPrice(LootChest? chest)
    {
        int fullPrice = GetDefInt(chest, DefValues.costAtMaxHours);
        return (int)MathF.Round(fullPrice * GetPercentDone(chest));
    }

    public static string GetTimeLeftString(LootChest? chest, bool nothingAtZero)
    {
        var timeLeft = GetTimeLeftOnChest(chest);
        if (chest is null) return "";
        if (nothingAtZero && timeLeft <= TimeSpan.Zero) return "";

        int hours = Math.Max(0, timeLeft.Hours);
        int minutes = Math.Max(0, timeLeft.Minutes);
        int seconds = Math.Max(0, timeLeft.Seconds);
        return string.Format(timeFormat, hours, minutes, seconds);
    }

    /// <summary>Changes the time until a chest can be opened by a number of minutes.</summary>
    public static void ModMins(LootChest chest, int minutes)
    {
        // End times are saved in whole seconds. If the clock was read twice, the sum could be a second too short.
        var now = Game.GetTimeNow();
        chest.endTime = Invariant.Format(now + GetTimeLeftOnChest(chest, now) + TimeSpan.FromMinutes(minutes));
    }

    static LootChest CreateChest(LootChestTier tier, TimeSpan wait) =>
        new() { tier = tier, endTime = Invariant.Format(Game.GetTimeNow() + wait) };

    public static LootChest GetNewChestOfTier(LootChestTier tier)
    {
        float speed = VIP?.chestOpenMultiplier ?? 1;
        return CreateChest(tier, TimeSpan.FromHours(GetDefInt(tier, DefValues.hoursUnilOpenable) / speed));
    }

    /// <summary>Puts a new chest into a chest slot. Returns false if all slots are full.</summary>
    public static bool GiveNewChestOfTier(LootChestTier tier)
    {
        if (!CanAquireNewChest) return false;
        CurPlayerLootChests[GetEmptySlot()] = GetNewChestOfTier(tier);
        if (tier <= LootChestTier.LootChestTier3) ServerManager.ReportMetricV2("Found" + tier, 1);
        return true;
    }

    /// <summary>Gives the hero his next free chest. The first one can be opened immediately.</summary>
    public static void NewFreeChest(bool isFirst)
    {
        int waitSeconds = isFirst ? 0 : (int)(FreeChestWait.TotalSeconds / (VIP?.chestOpenMultiplier ?? 1));
        CurPlayerFreeChest = CreateChest(LootChestTier.LootChestTier1, TimeSpan.FromSeconds(waitSeconds));
        AnnounceNewChest(waitSeconds);
    }

    /// <summary>
    /// Gives a VIP chest. The first one goes to every hero without a VIP chest, and can be opened immediately. Later
    /// ones go to the current hero.
    /// </summary>
    public static void NewVIPChest(bool isFirst)
    {
        int waitSeconds = isFirst ? 0 : (int)GetMaxWait(LootChestTier.VIPChest).TotalSeconds;
        if (isFirst)
        {
            for (int i = 0; i < SaveDataManager.HeroCount; i++)
            {
                PlayerManager.GetPlayer(i).vipChest ??= CreateChest(LootChestTier.VIPChest, TimeSpan.Zero);
            }
        }
        else
        {
            CurPlayerVIPChest = CreateChest(LootChestTier.VIPChest, TimeSpan.FromSeconds(waitSeconds));
        }
        AnnounceNewChest(waitSeconds);
    }

    /// <summary>Saves the game and schedules the notification that the chest can be opened.</summary>
    static void AnnounceNewChest(int waitSeconds)
    {
        SaveDataManager.SavePlayerData();
        ServerManager.PushNotif(waitSeconds, E.PNType.NewFreeChest);
        ServerManager.ReportMetricV2(nameof(E.MetricType.NewFreeLootChest), 1);
    }

    /// <summary>Adds 1 to the number of chests of a tier that all heroes on this device have found.</summary>
    public static void AquiredLoot(LootChestTier tier)
    {
        if (SaveDataManager.SaveData.aquiredChestCounts is not { } counts) return;
        bool isValidTier = tier >= 0 && (int)tier < counts.Count;
        if (isValidTier) counts[(int)tier]++;
    }

    public static void AquiredLoot(UseableItemType type)
    {
        if (type < UseableItemType.TimedBuff0) AquiredLoot((LootChestTier)type);
    }

    /// <summary>
    /// Gives the hero a chest from a killed enemy. The chest goes directly into the inventory. The pickup that drops
    /// from the enemy only shows it.
    /// </summary>
    public static void SpawnLootChest(Transform? enemy, LootChestTier tier)
    {
        if (tier > LootChestTier.LootChestTier3 || Game.CurPlayerInv.GetEmptySlots() == 0) return;
        Game.CurPlayerInv.AddItem((UseableItemType)tier);
        if (!enemy.Exists()) return;

        var pickup = Game.GetGeneric<CollectItem>("CollectItem", enemy.Position, Quaternion.Identity);
        if (pickup is null) return;
        var pickupType = tier == LootChestTier.LootChestTier1
            ? E.CollectItemTypes.LootChestTier1
            : E.CollectItemTypes.LootChestTier2;
        pickup.SetValue(new CollectItemDef(pickupType, 1, 0));
    }
}
