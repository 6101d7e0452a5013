/*
 * Builds the list of shop offers, each with its texts, type and, where it has them, an icon and an
 * amount. The table calls one Create method per kind of offer, which fills in what the offers of
 * that kind have in common, so a row holds only what differs. These methods keep no state and run
 * while the field initializer builds the array. A response may contain the marker [value], which
 * is not replaced here but stays in the text, while the amount is stored in value. CreateGoldOffer
 * sets no type, so gold offers keep the one that StoreItemDef starts with.
 */
namespace Tormalyn;

using static StorePurchaseType;

/// <summary>The offers of the premium shop, and of the shops that sell only one currency.</summary>
public class StoreItemData
{
    /// <summary>
    /// Each id equals the position of its row, from 0 to 35, and StoreItemId repeats some of these
    /// numbers. An offer inserted in the middle would break this match for the rows after it, so
    /// new offers belong at the end. That is why offers of one kind are not all together: gold is
    /// at 0 to 3, 18 to 21 and 33.
    /// </summary>
    public StoreItemDef[] storeItemData =
    [
        CreateGoldOffer(0, "Gold Sm", 10_000, 1),
        CreateGoldOffer(1, "Gold Med", 50_000, 1),
        CreateGoldOffer(2, "Gold Lg", 200_000, 2),
        CreateGoldOffer(3, "Gold Huge", 1_000_000, 3),
        CreatePermanentOffer(4, "Remove Ads", "Remove Ads", "Ads have been disabled across all players!", keyItemId: KeyItemId.ShieldOfFavor),
        CreatePermanentOffer(5, "Double XP", "2x XP", "Earned XP is now doubled across all players!", keyItemId: KeyItemId.MedallionOfXP),
        CreateCurrencyOffer(6, "Pet Orb Sm", 10, PetOrbs, "Pet Orbs", "icon_shop_orb01"),
        CreateCurrencyOffer(7, "Pet Orb Med", 65, PetOrbs, "Pet Orbs", "icon_shop_orb02"),
        CreateCurrencyOffer(8, "Pet Orb Lg", 150, PetOrbs, "Pet Orbs", "icon_shop_orb03"),
        CreatePermanentOffer(9, "Double Dozu Voded", "2x Dozu Voded", "Earned Dozu Voded are now doubled across all players!", keyItemId: KeyItemId.PhilosophersStone),
        CreateCurrencyOffer(10, "Tickets Sm", 10, Tickets, "Tickets", "icon_shop_ticket01"),
        CreateCurrencyOffer(11, "Tickets Med", 65, Tickets, "Tickets", "icon_shop_ticket02"),
        CreateCurrencyOffer(12, "Tickets Lg", 150, Tickets, "Tickets", "icon_shop_ticket03"),
        CreatePerkPointOffer(13, 2, "x2 Perk Points", "You earned 2x Perk Points!"),
        // Intended: this offer gives 6 points, although its text says 3.
        CreatePerkPointOffer(14, 6, "x3 Perk Points"),
        CreatePerkPointOffer(15, 9, "x9 Perk Points"),
        CreatePerkPointOffer(16, 12, "x12 Perk Points"),
        CreatePerkPointOffer(17, 15, "x15 Perk Points"),
        CreateGoldOffer(18, "Gold 10", 150_000, 2),
        CreateGoldOffer(19, "Gold 20", 500_000, 2),
        CreateGoldOffer(20, "Gold 50", 2_000_000, 3),
        CreateGoldOffer(21, "Gold 100", 5_000_000, 4),
        CreateEpicCoinOffer(22, 500, 1),
        CreateEpicCoinOffer(23, 1500, 1),
        CreateEpicCoinOffer(24, 3500, 2),
        CreateEpicCoinOffer(25, 7500, 2),
        CreateEpicCoinOffer(26, 15_000, 3),
        CreatePackageOffer(27, "Starter Bundle", "Starter Bundle", Bundle, "keyItemIcon_10", LocalBundleType.StarterBundle, "Congratulations! You've purchased the Adventurer's Pack!"),
        CreatePackageOffer(28, "Common Chest", "Common Chest", Tier1Chest, "lootChest_0_Icon"),
        CreatePackageOffer(29, "Epic Chest", "Epic Chest", Tier2Chest, "lootChest_1_Icon"),
        CreatePackageOffer(30, "Boost Bundle", "8 Boosts for 24h", BoostBundle, "icon_shop_boost"),
        CreatePackageOffer(31, "Adventurers Pack II", "Better Starter Pack!", Bundle, "keyItemIcon_10", LocalBundleType.StarterBundleII),
        CreatePackageOffer(32, "Adventurers Pack III", "Better Starter Pack!", Bundle, "keyItemIcon_10", LocalBundleType.StarterBundleIII),
        CreateGoldOffer(33, "Gold 130", 8_000_000, 4),
        CreateEpicCoinOffer(34, 45_000, 3),
        CreatePackageOffer(35, "Vip", "Vip Bonuses!", Subscription, "keyItemIcon_10"),
    ];

    /// <summary>Creates an offer of gold. Icons with higher numbers show more gold.</summary>
    static StoreItemDef CreateGoldOffer(int id, string name, int amount, int iconNumber) => new()
    {
        id = id,
        name = name,
        desc = Invariant.Format(amount),
        value = amount,
        iconName = $"icon_shop_gold0{iconNumber}",
        purchasedResponse = "[value] Gold has been added to your player!",
    };

    /// <summary>
    /// The name uses the plain number, so 15_000 with icon 3 gives "Epic 15000" and
    /// icon_shop_epic03. The 0 before the icon number is fixed, so the scheme fits numbers of one
    /// digit.
    /// </summary>
    static StoreItemDef CreateEpicCoinOffer(int id, int amount, int iconNumber) => new()
    {
        id = id,
        name = $"Epic {amount}",
        type = EpicCoins,
        value = amount,
        iconName = $"icon_shop_epic0{iconNumber}",
        purchasedResponse = "[value] Dozu Voded have been added to your player!",
    };

    /// <summary>
    /// The type and the currency name are separate arguments and nothing compares them, so a row
    /// must pass a matching pair. The name is used only in texts: 65 Pet Orbs become "x65 Pet
    /// Orbs".
    /// </summary>
    static StoreItemDef CreateCurrencyOffer(
        int id, string name, int amount, StorePurchaseType type, string currencyName, string iconName) => new()
        {
            id = id,
            name = name,
            desc = $"x{amount} {currencyName}",
            type = type,
            value = amount,
            iconName = iconName,
            purchasedResponse = $"[value] {currencyName} have been added to your player!",
        };

    /// <summary>
    /// The name is made from the amount, but desc is passed separately and is not compared with it.
    /// Offer 15 becomes "Perk Points x9". Only offer 13 replaces the response, with a text that has
    /// no [value] marker.
    /// </summary>
    static StoreItemDef CreatePerkPointOffer(int id, int amount, string desc,
        string response = "[value] Bonus Perk Points have been added to your player!") => new()
        {
            id = id,
            name = $"Perk Points x{amount}",
            desc = desc,
            type = PerkPoints,
            value = amount,
            purchasedResponse = response,
        };

    /// <summary>
    /// Creates an offer that can be bought once and is for all heroes on the device. Its icon is that of the key item
    /// which the heroes get.
    /// </summary>
    static StoreItemDef CreatePermanentOffer(int id, string name, string desc, string response, int keyItemId) => new()
    {
        id = id,
        name = name,
        desc = desc,
        type = Permanents,
        purchaseLimit = 1,
        iconName = $"keyItemIcon_{keyItemId}",
        purchasedResponse = response,
        purchasedDesc = response,
    };

    /// <summary>
    /// Creates an offer of a bundle, a chest or a subscription. These offers have their own popups, so a message after
    /// the purchase is only shown if a response is given.
    /// </summary>
    static StoreItemDef CreatePackageOffer(
        int id, string name, string desc, StorePurchaseType type, string iconName,
        LocalBundleType bundle = default, string response = "")
    {
        // The bundle tells offers of the same type Bundle apart, which are 27, 31 and 32. The
        // other packages leave it out and get the zero value of the enum.
        var offer = new StoreItemDef
        {
            id = id,
            name = name,
            desc = desc,
            type = type,
            iconName = iconName,
            bundleDefId = bundle,
            dontShowSuccessPopup = response == "",
        };
        // Without a response, the property keeps what StoreItemDef starts with and is not
        // overwritten by an empty string. Among the packages, only offer 27 passes a response and
        // so keeps its popup.
        if (response != "") offer.purchasedResponse = response;
        return offer;
    }
}
