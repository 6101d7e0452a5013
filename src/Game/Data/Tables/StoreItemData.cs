namespace Tormalyn;

using static StorePurchaseType;

/// <summary>The offers of the premium shop and of the currency shops.</summary>
public class StoreItemData
{
    public StoreItemDef[] storeItemData =
    [
        Money(0, "Gold Sm", 10_000, 1),
        Money(1, "Gold Med", 50_000, 1),
        Money(2, "Gold Lg", 200_000, 2),
        Money(3, "Gold Huge", 1_000_000, 3),
        ForGood(4, "Remove Ads", "Remove Ads", "Ads have been disabled across all players!", keyItem: KeyItemId.ShieldOfFavor),
        ForGood(5, "Double XP", "2x XP", "Earned XP is now doubled across all players!", keyItem: KeyItemId.MedallionOfXP),
        Pack(6, "Pet Orb Sm", 10, PetOrbs, "Pet Orbs", "icon_shop_orb01"),
        Pack(7, "Pet Orb Med", 65, PetOrbs, "Pet Orbs", "icon_shop_orb02"),
        Pack(8, "Pet Orb Lg", 150, PetOrbs, "Pet Orbs", "icon_shop_orb03"),
        ForGood(9, "Double Dozu Voded", "2x Dozu Voded", "Earned Dozu Voded are now doubled across all players!", keyItem: KeyItemId.PhilosophersStone),
        Pack(10, "Tickets Sm", 10, Tickets, "Tickets", "icon_shop_ticket01"),
        Pack(11, "Tickets Med", 65, Tickets, "Tickets", "icon_shop_ticket02"),
        Pack(12, "Tickets Lg", 150, Tickets, "Tickets", "icon_shop_ticket03"),
        Points(13, 2, "x2 Perk Points", "You earned 2x Perk Points!"),
        Points(14, 6, "x3 Perk Points"),
        Points(15, 9, "x9 Perk Points"),
        Points(16, 12, "x12 Perk Points"),
        Points(17, 15, "x15 Perk Points"),
        Money(18, "Gold 10", 150_000, 2),
        Money(19, "Gold 20", 500_000, 2),
        Money(20, "Gold 50", 2_000_000, 3),
        Money(21, "Gold 100", 5_000_000, 4),
        Coins(22, 500, 1),
        Coins(23, 1500, 1),
        Coins(24, 3500, 2),
        Coins(25, 7500, 2),
        Coins(26, 15_000, 3),
        Special(27, "Starter Bundle", "Starter Bundle", Bundle, "keyItemIcon_10", LocalBundleType.StarterBundle, "Congratulations! You've purchased the Adventurer's Pack!"),
        Special(28, "Common Chest", "Common Chest", Tier1Chest, "lootChest_0_Icon"),
        Special(29, "Epic Chest", "Epic Chest", Tier2Chest, "lootChest_1_Icon"),
        Special(30, "Boost Bundle", "8 Boosts for 24h", BoostBundle, "icon_shop_boost"),
        Special(31, "Adventurers Pack II", "Better Starter Pack!", Bundle, "keyItemIcon_10", LocalBundleType.StarterBundleII),
        Special(32, "Adventurers Pack III", "Better Starter Pack!", Bundle, "keyItemIcon_10", LocalBundleType.StarterBundleIII),
        Money(33, "Gold 130", 8_000_000, 4),
        Coins(34, 45_000, 3),
        Special(35, "Vip", "Vip Bonuses!", Subscription, "keyItemIcon_10"),
    ];

    /// <summary>The icons show ever larger heaps.</summary>
    static StoreItemDef Money(int id, string name, int amount, int heap) => new()
    {
        id = id, name = name, desc = Invariant.Format(amount), value = amount, iconName = $"icon_shop_gold0{heap}",
        purchasedResponse = "[value] Gold has been added to your player!",
    };

    static StoreItemDef Coins(int id, int amount, int heap) => new()
    {
        id = id, name = $"Epic {amount}", type = EpicCoins, value = amount, iconName = $"icon_shop_epic0{heap}",
        purchasedResponse = "[value] Dozu Voded have been added to your player!",
    };

    static StoreItemDef Pack(int id, string name, int amount, StorePurchaseType type, string what, string icon) => new()
    {
        id = id, name = name, desc = $"x{amount} {what}", type = type, value = amount, iconName = icon,
        purchasedResponse = $"[value] {what} have been added to your player!",
    };

    static StoreItemDef Points(int id, int amount, string desc,
        string answer = "[value] Bonus Perk Points have been added to your player!") => new()
    {
        id = id, name = $"Perk Points x{amount}", desc = desc, type = PerkPoints, value = amount, purchasedResponse = answer,
    };

    /// <summary>
    /// Taken once, for every hero on the device. It looks like the key item that the heroes get for it.
    /// </summary>
    static StoreItemDef ForGood(int id, string name, string desc, string answer, int keyItem) => new()
    {
        id = id, name = name, desc = desc, type = Permanents, purchaseLimit = 1, iconName = $"keyItemIcon_{keyItem}",
        purchasedResponse = answer, purchasedDesc = answer,
    };

    /// <summary>What shows its contents itself needs no word of success.</summary>
    static StoreItemDef Special(int id, string name, string desc, StorePurchaseType type, string icon,
        LocalBundleType bundle = default, string answer = "")
    {
        var offer = new StoreItemDef
        {
            id = id, name = name, desc = desc, type = type, iconName = icon, bundleDefId = bundle, dontShowSuccessPopup = answer == "",
        };
        if (answer != "") offer.purchasedResponse = answer;
        return offer;
    }
}
