/*
 * Connects resource paths to the layouts of the offer and news screens, so that other code can ask
 * for a popup or a part by its path. Register has to run before the first of these paths is
 * requested.
 */
namespace Tormalyn.Content;

/// What the merchant and the makers have to offer, and to tell.
static class Offers
{
    /// <summary>
    /// Each entry passes a function, not a finished tree, because the layout properties build a new
    /// tree on each read.
    /// </summary>
    public static void Register()
    {
        Resources.Add("UI/Popups/popupSquire", () => Storyteller.Squire);
        // Packs.Sheet looks up the three bundle templates that are registered last below. This
        // order works as long as the function isn't run before Register ends.
        Resources.Add("UI/Popups/popupBundlesOffer", () => Packs.Sheet);
        Resources.Add("UI/Popups/popupBundleInfo", () => Packs.Info);
        Resources.Add("UI/Popups/popupHolidayShop", () => HolidayShop.Popup);
        Resources.Add("UI/Popups/popupBundleOffer", () => Storyteller.Offer);
        Resources.Add("UI/Popups/popupBundleOfferII", () => Storyteller.OfferII);
        Resources.Add("UI/Popups/popupNews", () => News.Paper);
        Resources.Add("UI/Popups/popupSaleActive", () => News.Sale);
        Resources.Add("UI/Popups/popupPromo", () => News.Promo);
        Resources.Add("UI/Popups/popupGamePromo", () => News.OtherGame);
        Resources.Add("UI/Popups/popupVIP", () => Celebrations.VIP);
        Resources.Add("UI/Popups/popupBoostIAP", () => Celebrations.Boosts);
        Resources.Add("UI/Popups/popupBirthday", () => Celebrations.Birthday);
        // The paths under UI/Cmps name parts that go inside a popup, not popups.
        Resources.Add("UI/Cmps/cmpBuffOpen", () => Celebrations.Boost);
        Resources.Add("UI/Cmps/CmpLrgBundleOffer", () => Packs.LargeCard);
        Resources.Add("UI/Cmps/CmpSmlBundleOffer", () => Packs.SmallCard);
        Resources.Add("UI/Cmps/CmpBundleItem", () => Packs.Tile);
    }
}
