namespace Tormalyn;

/// <summary>
/// Offers bundles, which contain several items. Local bundles are part of the game, and are offered once while the hero
/// has a suitable level. The server's settings can contain one more bundle.
/// </summary>
public static partial class BundleManager
{
    public const int numBundles = (int)LocalBundleType.COUNT;

    /// <summary>The bundle of each <see cref="LocalBundleType"/>. Heroes get a copy of it.</summary>
    public static BundleDef[] bundleData = [];

    static PlayerDef Hero => PlayerManager.CurPlayer;

    /// <summary>Preferences key of the server bundle that the current hero has bought.</summary>
    static string BoughtServerBundleKey => "offerTaken" + PlayerManager.CurPlayerIndex;

    /// <summary>
    /// The bundle in the server's settings, or null if there is none or the current hero has bought it.
    /// </summary>
    public static BundleDef? serverBundle
    {
        get
        {
            if (!Game.Server.Exists() || Game.ServerSettings.BundleOffer is not { } offer) return null;
            string boughtStartTime = Preferences.GetText(BoughtServerBundleKey, defaultValue: "never");
            return boughtStartTime != offer.serverStartTime ? offer : null;
        }
    }

    public static BundleDef? CurrentBundle => Hero.bundleOffer is { Purchased: false } offer ? offer : serverBundle;
    public static bool CurrentBundleActive => CurrentBundle is { Purchased: false } bundle && HasTimeLeft(bundle);

    /// <summary>True if the hero can buy a bundle: one for beginners, or the current one.</summary>
    public static bool HasOffer => PopupBundlesOffer.CanShow() || CurrentBundleActive;

    public static void Init() => bundleData =
    [
        CreateBundle(LocalBundleType.StarterBundle, "Adventurer's Pack", value: 20, StoreItemId.StarterBundle,
            gold: 50_000, epicCoins: 0, [ItemId.Elixir, ItemId.GemOfXP], [10, 1], GearId.JadeEarrings,
            keyItemId: KeyItemId.ShieldOfFavor),
        CreateBundle(LocalBundleType.StarterBundleII, "Adventurer's Pack II", value: 40, StoreItemId.AdventurersPackII,
            gold: 150_000, epicCoins: 1000, [ItemId.Elixir, ItemId.EpicGemOfXP], [15, 1], GearId.RubyRing,
            hasTimedBuff: true),
        CreateBundle(LocalBundleType.StarterBundleIII, "Adventurer's Pack III", value: 60, StoreItemId.AdventurersPackIII,
            gold: 300_000, epicCoins: 2500, [ItemId.Elixir, ItemId.LegendaryGemOfXP], [30, 1], GearId.AmeythystBangle,
            hasTimedBuff: true, useCurrencyItems: true),
    ];

    static BundleDef CreateBundle(LocalBundleType type, string name, int value, int storeItemId,
        int gold, int epicCoins, int[] itemIds, int[] itemAmounts, int gearId,
        int keyItemId = 0, bool hasTimedBuff = false, bool useCurrencyItems = false) => new()
        {
            localType = type,
            name = name,
            desc = "It's dangerous to run alone! Buy this!",
            timingType = BundleTimingType.Level,
            levelStipulations = [new(false, 5, 100), new(true, 1, 100)],
            gold = gold,
            epicCoins = epicCoins,
            UseItemIds = itemIds,
            UseItemAmounts = itemAmounts,
            GearUnlockIds = [gearId],
            PetUnlocks = [],
            value = value,
            storeItemId = storeItemId,
            keyItemUnlockId = keyItemId,
            hasTimedBuff = hasTimedBuff,
            useCurrencyItems = useCurrencyItems,
        };

    /// <summary>
    /// Saves that the current hero has bought the server's bundle. The settings are downloaded again at each start, so
    /// the bundle is recognized by its start time.
    /// </summary>
    public static void MarkServerBundleAsBought(BundleDef bundle)
    {
        if (bundle.type == BundleType.Server) Preferences.Set(BoughtServerBundleKey, bundle.serverStartTime);
    }

    public static void ClearBoughtServerBundle() => Preferences.Remove(BoughtServerBundleKey);

    public static bool HasTimeLeft(BundleDef? bundle)
    {
        if (bundle is null) return false;
        return bundle.timingType == BundleTimingType.Level
            ? LevelStipulationCheck(bundle)
            : GetTimeRemaining(bundle) > TimeSpan.Zero;
    }

    /// <summary>Sets a bundle to null if it has expired.</summary>
    public static void BundlesCheck(ref BundleDef? bundle)
    {
        if (!HasTimeLeft(bundle)) bundle = null;
    }

    public static TimeSpan GetTimeRemaining(BundleDef bundle) => bundle.type == BundleType.Server
        ? bundle.serverTimeRemaining - TimeSpan.FromSeconds(Time.RealNow)
        : bundle.expiryTime - Game.ServerSettings.Now;

    /// <summary>
    /// Returns the range of levels that contains the hero's level, or null if the bundle isn't for him.
    /// </summary>
    static LevelStipulation? FindMatchingLevelRange(BundleDef bundle)
    {
        bool isLegend = Hero.LegendInfo.legendLevel > 0;
        return Array.Find(bundle.levelStipulations ?? [], range =>
            range is not null && range.prestiged == isLegend && range.start <= Hero.level && Hero.level <= range.end);
    }

    public static bool LevelStipulationCheck(BundleDef bundle) => FindMatchingLevelRange(bundle) is not null;

    public static int LevelsLeftWithBundle(BundleDef bundle) =>
        FindMatchingLevelRange(bundle) is { } range ? range.end - Hero.level + 1 : 0;

    public static BundleDef? GetBundleForLevelStipulation() => Array.Find(bundleData, bundle =>
        LevelStipulationCheck(bundle) && Hero.purhchasedBundles[(int)bundle.localType] == 0);

    public static BundleDef? GetBundleIfNotBought(LocalBundleType type) =>
        Hero.purhchasedBundles[(int)type] == 0 ? bundleData[(int)type] : null;

    public static BundleDef GetBundleDefOfType(LocalBundleType type)
    {
        Log.Info($"Type is {type}");
        return bundleData[(int)type];
    }

    public static BundleDef GetNewBundleOfType(LocalBundleType type) => ZelkUtils.DeepCopy(bundleData[(int)type]);

    /// <summary>Offers the next local bundle, unless the hero can still buy the previous one.</summary>
    public static void TryToApplyABundle()
    {
        BundlesCheck(ref Hero.bundleOffer);
        if (Hero.bundleOffer is { Purchased: false }) return;
        if (GetBundleForLevelStipulation() is not { } nextBundle) return;
        Hero.bundleOffer = GetNewBundleOfType(nextBundle.localType);
        Game.UI.SetBundleState(true);
    }

    /// <summary>Buys a bundle with the hero's currency. Returns false if he can't afford it.</summary>
    public static bool BuyBundle(BundleDef bundle)
    {
        if (!Game.PlayerM.HasCurrency(bundle.costType, bundle.cost)) return false;
        Game.PlayerM.DecreaseCurrency(bundle.costType, bundle.cost);
        bundle.Purchased = true;
        RewardPlayer(bundle);
        return true;
    }

    /// <summary>
    /// Gives the content of a bundle to the hero. Items can exceed the number that he can normally carry.
    /// </summary>
    public static void RewardPlayer(BundleDef bundle)
    {
        Game.PlayerM.IncreaseCurrency(E.Currency.Gold, Math.Max(0, bundle.gold));
        Game.PlayerM.IncreaseCurrency(E.Currency.Epic, Math.Max(0, bundle.epicCoins));
        Game.SkillM.AddBonusPoints(Math.Max(0, bundle.skillPoints));
        Game.PlayerM.IncreaseCurrency(E.Currency.Perks, Math.Max(0, bundle.perkPoints));
        Game.PlayerM.IncreaseCurrency(E.Currency.Orbs, Math.Max(0, bundle.petOrbs));
        Game.PlayerM.IncreaseCurrency(E.Currency.Tickets, Math.Max(0, bundle.challengeTickets));

        foreach (var (item, amount) in GetUseItems(bundle)) Hero.ownedUseItems[item.id] += amount;
        foreach (int id in bundle.GearUnlockIds ?? [])
        {
            if (Game.GearM.GetGearByID(id) is { } gear) Game.GearM.BoughtGear(gear, deductGold: false);
        }
        foreach (int id in bundle.PetUnlocks ?? [])
        {
            if (Game.PetM.GetPetByID(id) is not null) Game.PetM.BuyPet(id, removeGold: false);
        }
        for (int i = 0; i < bundle.commonRunes; i++) RuneManager.AddRuneToPlayerInventory(RuneRarity.Common);
        for (int i = 0; i < bundle.epicRunes; i++) RuneManager.AddRuneToPlayerInventory(RuneRarity.Epic);

        GiveKeyItem(bundle.keyItemUnlockId);
        if (bundle.hasTimedBuff)
        {
            TimedBuffManager.RewardIAP();
            PopupManager.ShowBoostIAP();
        }
        if (bundle.type == BundleType.Local) MarkAsBought(bundle.localType);
        SaveDataManager.SavePlayerData();
    }

    static void GiveKeyItem(int id)
    {
        if (id != 0 && Game.KeyItemM.GetKeyItemByID(id) is not null)
        {
            Game.KeyItemM.SetKeyItemStatus(id, KeyItemStatus.On);
        }

        // The Shield of Favor removes ads for all heroes on this device.
        if (id == KeyItemId.ShieldOfFavor)
        {
            SaveDataManager.SetSetting(SaveDataManager.DataKey.purchaseRemovedAds, true);
        }
    }

    /// <summary>Marks a local bundle as bought by the current hero. Other heroes can still buy it.</summary>
    static void MarkAsBought(LocalBundleType type)
    {
        Hero.purhchasedBundles[(int)type] = 1;
        if (Hero.bundleOffer is { type: BundleType.Local } offer && offer.localType == type) offer.Purchased = true;
    }

    /// <summary>
    /// Returns the consumables of a bundle with their amounts. Returns nothing if the numbers of ids and amounts
    /// differ, because then the server's settings contain an error.
    /// </summary>
    static IEnumerable<(UseItemDef Item, int Amount)> GetUseItems(BundleDef bundle)
    {
        if (bundle.UseItemIds is not { } ids || bundle.UseItemAmounts is not { } amounts) yield break;
        if (ids.Length != amounts.Length) yield break;
        for (int i = 0; i < ids.Length; i++)
        {
            if (Game.UseItemM.GetItemById(ids[i]) is { } item) yield return (item, amounts[i]);
        }
    }

    public static void ResetLocalBundlesBought()
    {
        for (int i = 0; i < numBundles; i++) Hero.purhchasedBundles[i] = 0;
    }

    /// <summary>
    /// Offers a bundle to the current hero. The bundle expires after the number of hours that it defines.
    /// </summary>
    public static void AddBundleOfferToPlayer(BundleDef bundle)
    {
        Hero.bundleOffer = bundle;
        Game.Server.GetTime(serverTime =>
        {
            bool isValid = ServerManager.TryParseServerTime(serverTime, out var now);
            if (!isValid) now = Device.UtcNow;
            bundle.expiryTime = now.AddHours(bundle.hoursActive);
        });
    }

    public static void LastLevelAvailableCheck(Action? action) => action?.Invoke();
}
