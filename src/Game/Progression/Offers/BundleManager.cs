namespace Tormalyn;

/// <summary>Packs of many things, each offered once while the hero's level fits.</summary>
public static partial class BundleManager
{
    public const int numBundles = (int)LocalBundleType.COUNT;

    /// <summary>By <see cref="LocalBundleType"/>. These are the patterns; heroes get copies.</summary>
    public static BundleDef[] bundleData = [];

    static PlayerDef Hero => PlayerManager.CurPlayer;

    public static void Init() => bundleData =
    [
        Pack(0, "Adventurer's Pack",     50_000,  0,    [ItemId.Elixir, ItemId.GemOfXP], [10, 1], gear: GearId.JadeEarrings, worth: 20, offer: StoreItemId.StarterBundle, keyItem: KeyItemId.ShieldOfFavor),
        Pack(1, "Adventurer's Pack II",  150_000, 1000, [ItemId.Elixir, ItemId.EpicGemOfXP], [15, 1], gear: GearId.RubyRing, worth: 40, offer: StoreItemId.AdventurersPackII, buffs: true),
        Pack(2, "Adventurer's Pack III", 300_000, 2500, [ItemId.Elixir, ItemId.LegendaryGemOfXP], [30, 1], gear: GearId.AmeythystBangle,
            worth: 60, offer: StoreItemId.AdventurersPackIII, buffs: true, tiles: true),
    ];

    static BundleDef Pack(int type, string name, int gold, int epicCoins, int[] items, int[] amounts, int gear, int worth, int offer,
        int keyItem = 0, bool buffs = false, bool tiles = false) => new()
    {
        localType = (LocalBundleType)type, name = name, desc = "It's dangerous to run alone! Buy this!",
        timingType = BundleTimingType.Level,
        levelStipulations = [new(false, 5, 100), new(true, 1, 100)],
        gold = gold, epicCoins = epicCoins, UseItemIds = items, UseItemAmounts = amounts, GearUnlockIds = [gear], PetUnlocks = [],
        value = worth, storeItemId = offer, keyItemUnlockId = keyItem, hasTimedBuff = buffs, useCurrencyItems = tiles,
    };

    /// <summary>The publisher's offer, unless this hero has taken it.</summary>
    public static BundleDef? serverBundle =>
        Game.Server.Exists() && Game.ServerSettings.BundleOffer is { } offer
        && Preferences.GetText(TakenKey, defaultValue: "never") != offer.serverStartTime ? offer : null;

    static string TakenKey => "offerTaken" + PlayerManager.CurPlayerIndex;

    /// <summary>
    /// The document is read anew at each start, so an offer that was taken is remembered by the time at which it began.
    /// </summary>
    public static void RememberTakenOffer(BundleDef bundle)
    {
        if (bundle.type == BundleType.Server) Preferences.Set(TakenKey, bundle.serverStartTime);
    }

    public static void ClearTakenOffer() => Preferences.Remove(TakenKey);

    /// <summary>The merchant has a pack for this hero: one for beginners, or the publisher's.</summary>
    public static bool HasOffer => PopupBundlesOffer.CanShow() || CurrentBundleActive;

    public static BundleDef? CurrentBundle => Hero.bundleOffer is { Purchased: false } own ? own : serverBundle;
    public static bool CurrentBundleActive => CurrentBundle is { Purchased: false } bundle && HasTimeLeft(bundle);

    public static bool HasTimeLeft(BundleDef? bundle) => bundle is not null
        && (bundle.timingType == BundleTimingType.Level ? LevelStipulationCheck(bundle) : GetTimeRemaining(bundle) > TimeSpan.Zero);

    /// <summary>Takes away an offer that has run out.</summary>
    public static void BundlesCheck(ref BundleDef? bundle)
    {
        if (!HasTimeLeft(bundle)) bundle = null;
    }

    public static TimeSpan GetTimeRemaining(BundleDef bundle) =>
        bundle.type == BundleType.Server
            ? bundle.serverTimeRemaining - TimeSpan.FromSeconds(Time.RealNow)
            : bundle.expiryTime - Game.ServerSettings.Now;

    static LevelStipulation? FittingLevels(BundleDef bundle) => Array.Find(bundle.levelStipulations ?? [],
        levels => levels is not null && levels.prestiged == Hero.LegendInfo.legendLevel > 0
            && levels.start <= Hero.level && Hero.level <= levels.end);

    public static bool LevelStipulationCheck(BundleDef bundle) => FittingLevels(bundle) is not null;
    public static int LevelsLeftWithBundle(BundleDef bundle) => FittingLevels(bundle) is { } levels ? levels.end - Hero.level + 1 : 0;

    public static BundleDef? GetBundleForLevelStipulation() =>
        Array.Find(bundleData, bundle => LevelStipulationCheck(bundle) && Hero.purhchasedBundles[(int)bundle.localType] == 0);

    public static BundleDef? GetBundleIfNotBought(LocalBundleType type) =>
        Hero.purhchasedBundles[(int)type] == 0 ? bundleData[(int)type] : null;

    public static BundleDef GetBundleDefOfType(LocalBundleType type)
    {
        Log.Info($"Type is {type}");
        return bundleData[(int)type];
    }

    public static BundleDef GetNewBundleOfType(LocalBundleType type) => ZelkUtils.DeepCopy(bundleData[(int)type]);

    /// <summary>Offers the next pack, unless one is on offer still.</summary>
    public static void TryToApplyABundle()
    {
        BundlesCheck(ref Hero.bundleOffer);
        if (Hero.bundleOffer is { Purchased: false } || GetBundleForLevelStipulation() is not { } next) return;
        Hero.bundleOffer = GetNewBundleOfType(next.localType);
        Game.UI.SetBundleState(true);
    }

    public static bool BuyBundle(BundleDef bundle)
    {
        if (!Game.PlayerM.HasCurrency(bundle.costType, bundle.cost)) return false;
        Game.PlayerM.DecreaseCurrency(bundle.costType, bundle.cost);
        bundle.Purchased = true;
        RewardPlayer(bundle);
        return true;
    }

    /// <summary>All that is in it, however much the hero has already.</summary>
    public static void RewardPlayer(BundleDef bundle)
    {
        Game.PlayerM.IncreaseCurrency(E.Currency.Gold, Math.Max(0, bundle.gold));
        Game.PlayerM.IncreaseCurrency(E.Currency.Epic, Math.Max(0, bundle.epicCoins));
        Hero.skillPoints += Math.Max(0, bundle.skillPoints);
        Game.PlayerM.IncreaseCurrency(E.Currency.Perks, Math.Max(0, bundle.perkPoints));
        Game.PlayerM.IncreaseCurrency(E.Currency.Orbs, Math.Max(0, bundle.petOrbs));
        Game.PlayerM.IncreaseCurrency(E.Currency.Tickets, Math.Max(0, bundle.challengeTickets));

        foreach (var (item, amount) in UseItems(bundle)) Hero.ownedUseItems[item.id] += amount;
        foreach (int id in bundle.GearUnlockIds ?? [])
            if (Game.GearM.GetGearByID(id) is { } gear) Game.GearM.BoughtGear(gear, deductGold: false);
        foreach (int id in bundle.PetUnlocks ?? [])
            if (Game.PetM.GetPetByID(id) is not null) Game.PetM.BuyPet(id, removeGold: false);
        for (int i = 0; i < bundle.commonRunes; i++) RuneManager.AddRuneToPlayerInventory(RuneRarity.Common);
        for (int i = 0; i < bundle.epicRunes; i++) RuneManager.AddRuneToPlayerInventory(RuneRarity.Epic);

        if (bundle.keyItemUnlockId != 0 && Game.KeyItemM.GetKeyItemByID(bundle.keyItemUnlockId) is not null)
            Game.KeyItemM.SetKeyItemStatus(bundle.keyItemUnlockId, KeyItemStatus.On);
        if (bundle.keyItemUnlockId == KeyItemId.ShieldOfFavor) SaveDataManager.SetSetting(SaveDataManager.DataKey.purchaseRemovedAds, true);
        if (bundle.hasTimedBuff)
        {
            TimedBuffManager.RewardIAP();
            PopupManager.ShowBoostIAP();
        }
        if (bundle.type == BundleType.Local) MarkTaken(bundle.localType);
        SaveDataManager.SavePlayerData();
    }

    /// <summary>For this hero alone.</summary>
    static void MarkTaken(LocalBundleType type)
    {
        Hero.purhchasedBundles[(int)type] = 1;
        if (Hero.bundleOffer is { type: BundleType.Local } offer && offer.localType == type) offer.Purchased = true;
    }

    /// <summary>Ids and amounts belong together; without that, there are none.</summary>
    static IEnumerable<(UseItemDef Item, int Amount)> UseItems(BundleDef bundle)
    {
        if (bundle.UseItemIds is not { } ids || bundle.UseItemAmounts is not { } amounts || ids.Length != amounts.Length) yield break;
        for (int i = 0; i < ids.Length; i++)
            if (Game.UseItemM.GetItemById(ids[i]) is { } item) yield return (item, amounts[i]);
    }

    public static void ResetLocalBundlesBought()
    {
        for (int i = 0; i < numBundles; i++) Hero.purhchasedBundles[i] = 0;
    }

    /// <summary>Offers it at once, for as long as it says.</summary>
    public static void AddBundleOfferToPlayer(BundleDef bundle)
    {
        Hero.bundleOffer = bundle;
        Game.Server.GetTime(text => bundle.expiryTime =
            (ServerManager.TryParseServerTime(text, out var now) ? now : Device.UtcNow).AddHours(bundle.hoursActive));
    }

    public static void LastLevelAvailableCheck(Action? action) => action?.Invoke();
}
