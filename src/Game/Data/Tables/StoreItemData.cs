namespace Tormalyn;

using static StorePurchaseType;

/// <summary>The offers of the premium shop and of the shops for single currencies.</summary>
public class StoreItemData
{
    public StoreItemDef[] storeItemData =
    [
        GoldOffer(0, "Gold Sm", 10_000, 1),
        GoldOffer(1, "Gold Med", 50_000, 1),
        GoldOffer(2, "Gold Lg", 200_000, 2),
        GoldOffer(3, "Gold Huge", 1_000_000, 3),
        PermanentOffer(4, "Remove Ads", "Remove Ads", "Ads have been disabled across all players!", keyItemId: KeyItemId.ShieldOfFavor),
        PermanentOffer(5, "Double XP", "2x XP", "Earned XP is now doubled across all players!", keyItemId: KeyItemId.MedallionOfXP),
        CurrencyOffer(6, "Pet Orb Sm", 10, PetOrbs, "Pet Orbs", "icon_shop_orb01"),
        CurrencyOffer(7, "Pet Orb Med", 65, PetOrbs, "Pet Orbs", "icon_shop_orb02"),
        CurrencyOffer(8, "Pet Orb Lg", 150, PetOrbs, "Pet Orbs", "icon_shop_orb03"),
        PermanentOffer(9, "Double Dozu Voded", "2x Dozu Voded", "Earned Dozu Voded are now doubled across all players!", keyItemId: KeyItemId.PhilosophersStone),
        CurrencyOffer(10, "Tickets Sm", 10, Tickets, "Tickets", "icon_shop_ticket01"),
        CurrencyOffer(11, "Tickets Med", 65, Tickets, "Tickets", "icon_shop_ticket02"),
        CurrencyOffer(12, "Tickets Lg", 150, Tickets, "Tickets", "icon_shop_ticket03"),
        PerkPointOffer(13, 2, "x2 Perk Points", "You earned 2x Perk Points!"),
        PerkPointOffer(14, 6, "x3 Perk Points"),
        PerkPointOffer(15, 9, "x9 Perk Points"),
        PerkPointOffer(16, 12, "x12 Perk Points"),
        PerkPointOffer(17, 15, "x15 Perk Points"),
        GoldOffer(18, "Gold 10", 150_000, 2),
        GoldOffer(19, "Gold 20", 500_000, 2),
        GoldOffer(20, "Gold 50", 2_000_000, 3),
        GoldOffer(21, "Gold 100", 5_000_000, 4),
        EpicCoinOffer(22, 500, 1),
        EpicCoinOffer(23, 1500, 1),
        EpicCoinOffer(24, 3500, 2),
        EpicCoinOffer(25, 7500, 2),
        EpicCoinOffer(26, 15_000, 3),
        OtherOffer(27, "Starter Bundle", "Starter Bundle", Bundle, "keyItemIcon_10", LocalBundleType.StarterBundle, "Congratulations! You've purchased the Adventurer's Pack!"),
        OtherOffer(28, "Common Chest", "Common Chest", Tier1Chest, "lootChest_0_Icon"),
        OtherOffer(29, "Epic Chest", "Epic Chest", Tier2Chest, "lootChest_1_Icon"),
        OtherOffer(30, "Boost Bundle", "8 Boosts for 24h", BoostBundle, "icon_shop_boost"),
        OtherOffer(31, "Adventurers Pack II", "Better Starter Pack!", Bundle, "keyItemIcon_10", LocalBundleType.StarterBundleII),
        OtherOffer(32, "Adventurers Pack III", "Better Starter Pack!", Bundle, "keyItemIcon_10", LocalBundleType.StarterBundleIII),
        GoldOffer(33, "Gold 130", 8_000_000, 4),
        EpicCoinOffer(34, 45_000, 3),
        OtherOffer(35, "Vip", "Vip Bonuses!", Subscription, "keyItemIcon_10"),
    ];

    /// <summary>Creates an offer of gold. Icons with higher numbers show more gold.</summary>
    static StoreItemDef GoldOffer(int id, string name, int amount, int iconNumber) => new()
    {
        id = id, name = name, desc = Invariant.Format(amount), value = amount, iconName = $"icon_shop_gold0{iconNumber}",
        purchasedResponse = "[value] Gold has been added to your player!",
    };

    static StoreItemDef EpicCoinOffer(int id, int amount, int iconNumber) => new()
    {
        id = id, name = $"Epic {amount}", type = EpicCoins, value = amount, iconName = $"icon_shop_epic0{iconNumber}",
        purchasedResponse = "[value] Dozu Voded have been added to your player!",
    };

    static StoreItemDef CurrencyOffer(
        int id, string name, int amount, StorePurchaseType type, string currencyName, string iconName) => new()
    {
        id = id, name = name, desc = $"x{amount} {currencyName}", type = type, value = amount, iconName = iconName,
        purchasedResponse = $"[value] {currencyName} have been added to your player!",
    };

    static StoreItemDef PerkPointOffer(int id, int amount, string desc,
        string response = "[value] Bonus Perk Points have been added to your player!") => new()
    {
        id = id, name = $"Perk Points x{amount}", desc = desc, type = PerkPoints, value = amount, purchasedResponse = response,
    };

    /// <summary>
    /// Creates an offer that can be bought once and is for all heroes on the device. Its icon is that of the key item
    /// which the heroes get.
    /// </summary>
    static StoreItemDef PermanentOffer(int id, string name, string desc, string response, int keyItemId) => new()
    {
        id = id, name = name, desc = desc, type = Permanents, purchaseLimit = 1, iconName = $"keyItemIcon_{keyItemId}",
        purchasedResponse = response, purchasedDesc = response,
    };

    /// <summary>
    /// Creates an offer with its own popup. Without a response, no other popup confirms the purchase.
    /// </summary>
    static StoreItemDef OtherOffer(
        int id, string name, string desc, StorePurchaseType type, string iconName,
        LocalBundleType bundle = default, string response = "")
    {
        var offer = new StoreItemDef
        {
            id = id, name = name, desc = desc, type = type, iconName = iconName, bundleDefId = bundle,
            dontShowSuccessPopup = response == "",
        };
        if (response != "") offer.purchasedResponse = response;
        return offer;
    }
}
