/*
 * Maps screen names to functions that put the player or the server settings into the state a shop,
 * sale, promo or news popup needs, and then open that popup. Tryout.Show searches its own table
 * first, then this one, and only then the name prefixes, so an entry here takes precedence over
 * the generic "popup" prefix. The functions write to the live game state, and nothing here puts
 * the old values back.
 */
namespace Tormalyn.Content;

/// <summary>
/// Shows offers and news for debugging, even if they aren't available today. For example, start the game with
/// <c>--screen popupSaleActive</c>.
/// </summary>
static class OfferTryout
{
    const string newsText = "There is snow on the roofs of the village, and the merchant has unpacked his winter "
        + "goods. Look for gift pieces in your chests: five of them make a sword of gingerbread.";

    /// <summary>Functions that open the screens, by the names for <c>--screen</c>.</summary>
    public static readonly Dictionary<string, Action> Screens = new()
    {
        ["popupSquire"] = static () => PopupManager.ShowSquire("Welcome to the new Boost Shop! First one is on the house!"),
        ["popupBundlesOffer"] = PopupManager.ShowBundlesOffer,
        ["popupBundleOffer"] = static () => ShowBundle(LocalBundleType.StarterBundle, PopupManager.ShowBundleOffer),
        ["popupBundleOfferII"] = static () => ShowBundle(LocalBundleType.StarterBundleII, PopupManager.ShowBundleOfferII),
        ["popupBundleInfo"] = static () => PopupBundleInfo.Show(Game.Data.useItems.useItemData[ItemId.Elixir], "x10"),
        ["popupPremiumShop"] = static () =>
        {
            // Runs only if there is no free chest yet, so one that the player already has is kept.
            if (Game.CurPlayer.freeChest is null) LootChestManager.NewFreeChest(isFirst: true);
            PopupPremiumShop.Open(0);
        },
        ["popupHolidayShop"] = static () =>
        {
            // The pattern matches only a list with at least one event. Otherwise ActiveEvent stays
            // as it was, and the shop is opened all the same.
            if (Game.ServerSettings.Events is [var firstEvent, ..]) Game.ServerSettings.ActiveEvent = firstEvent;
            Game.CurPlayer.giftPieces = 7;
            Game.CurPlayer.currencyEpicCoins = 8000;
            PopupManager.ShowHolidayShop();
        },
        ["popupNews"] = static () =>
        {
            string description = string.Join("\n\n", Enumerable.Repeat(newsText, 4));
            var popup = Game.PopupM.Open<PopupNews>(E.PopupList.News);
            popup?.SetContents("12/24/2026", "Winter is here", description, link: "");
        },
        ["popupSaleActive"] = static () =>
        {
            const float discount = 0.5f;
            // The sale is stored before the popup opens, and the same constant goes to Init, so
            // both show one discount.
            Game.ServerSettings.ActiveSale = new GameSale
            {
                Active = true,
                Amount = discount,
                TimeRemaining = TimeSpan.FromHours(30),
            };
            Game.PopupM.Open<PopupSaleActive>(E.PopupList.SaleActive)?.Init(discount, null);
        },
        ["popupPromo"] = static () =>
        {
            var settings = Game.ServerSettings;
            // Set before CurrentPromo is read, so that the next lines change the promo that
            // belongs to this index.
            settings.ActivePromoIndex = 0;
            settings.CurrentPromo.Active = true;
            settings.CurrentPromo.TimeRemaining = TimeSpan.FromHours(30);
            PopupManager.ShowPromoPopup();
        },
        ["popupGamePromo"] = static () =>
        {
            Game.ServerSettings.GamePromoDef = new GamePromoDef { FollowURL = "https://example.com/" };
            PopupManager.ShowGamePromo();
        },
    };

    /// <summary>Makes the hero fulfill the conditions for a bundle, and offers the bundle to him.</summary>
    static void ShowBundle(LocalBundleType type, Action showPopup)
    {
        Game.CurPlayer.level = 10;
        Game.CurPlayer.bundleOffer = BundleManager.GetNewBundleOfType(type);
        // Only the first starter bundle is offered without legend level 1. A higher legend level
        // is overwritten, just as a hero above level 10 is set back to 10.
        if (type != LocalBundleType.StarterBundle) Game.CurPlayer.LegendInfo.legendLevel = 1;
        showPopup();
    }
}
