namespace Tormalyn.Content;

/// <summary>Offers and news on any day, for those who want to look at them: <c>--screen popupSaleActive</c>.</summary>
static class OfferTryout
{
    public static readonly Dictionary<string, Action> Screens = new()
    {
        ["popupSquire"] = static () => PopupManager.ShowSquire("Welcome to the new Boost Shop! First one is on the house!"),
        ["popupBundlesOffer"] = PopupManager.ShowBundlesOffer,
        ["popupBundleOffer"] = static () => Offer(LocalBundleType.StarterBundle, PopupManager.ShowBundleOffer),
        ["popupBundleOfferII"] = static () => Offer(LocalBundleType.StarterBundleII, PopupManager.ShowBundleOfferII),
        ["popupBundleInfo"] = static () => PopupBundleInfo.Show(Game.Data.useItems.useItemData[ItemId.Elixir], "x10"),
        ["popupPremiumShop"] = static () =>
        {
            if (Game.CurPlayer.freeChest is null) LootChestManager.NewFreeChest(isFirst: true);
            PopupPremiumShop.Open(0);
        },
        ["popupHolidayShop"] = static () =>
        {
            if (Game.ServerSettings.Events is [var winter, ..]) Game.ServerSettings.ActiveEvent = winter;
            Game.CurPlayer.giftPieces = 7;
            Game.CurPlayer.currencyEpicCoins = 8000;
            PopupManager.ShowHolidayShop();
        },
        ["popupNews"] = static () => Game.PopupM.Open<PopupNews>(E.PopupList.News)?.SetContents("12/24/2026", "Winter is here",
            string.Join("\n\n",
                Enumerable.Repeat(
                    "There is snow on the roofs of the village, and the merchant has unpacked his winter goods. Look for gift pieces in your chests: five of them make a sword of gingerbread.", 4)), ""),
        ["popupSaleActive"] = static () =>
        {
            Game.ServerSettings.ActiveSale = new GameSale { Active = true, Amount = 0.5f, TimeRemaining = TimeSpan.FromHours(30) };
            Game.PopupM.Open<PopupSaleActive>(E.PopupList.SaleActive)?.Init(0.5f, null);
        },
        ["popupPromo"] = static () =>
        {
            var settings = Game.ServerSettings;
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

    static void Offer(LocalBundleType type, Action show)
    {
        Game.CurPlayer.level = 10;
        Game.CurPlayer.bundleOffer = BundleManager.GetNewBundleOfType(type);
        if (type != LocalBundleType.StarterBundle) Game.CurPlayer.LegendInfo.legendLevel = 1;
        show();
    }
}
