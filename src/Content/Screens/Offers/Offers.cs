namespace Tormalyn.Content;

/// What the merchant and the makers have to offer, and to tell.
static class Offers
{
    public static void Register()
    {
        Resources.Add("UI/Popups/popupSquire", () => Storyteller.Squire);
        Resources.Add("UI/Popups/popupBundlesOffer", () => Packs.Sheet);
        Resources.Add("UI/Popups/popupBundleInfo", () => Packs.Info);
        Resources.Add("UI/Popups/popupHolidayShop", () => HolidayShop.Popup);
        Resources.Add("UI/Cmps/CmpLrgBundleOffer", () => Packs.LargeCard);
        Resources.Add("UI/Cmps/CmpSmlBundleOffer", () => Packs.SmallCard);
        Resources.Add("UI/Cmps/CmpBundleItem", () => Packs.Tile);
    }
}
