/*
 * Builds a small shop popup whose window grows with the number of offers. Create computes the
 * height, stacks one OfferRow per id from the top down, and adds a row for ads below the window.
 */
namespace Tormalyn.Content;

/// <summary>The small shops for gold, Pet Orbs and tickets, with one row per offer.</summary>
static class CurrencyShopLayout
{
    const int rowHeight = 168;

    public static Node Create<T>(string name, string title, string ribbon, int adRewardType, params int[] offerIds)
        where T : CurrencyShop, new()
    {
        // Three offers give 3 * 168 + 240 = 744. The 240 leaves room for the title above the rows
        // and a margin below them.
        int height = offerIds.Length * rowHeight + 240;
        // For three offers this is 372 - 190 = 182, so the rows are at 182, 14 and -154.
        int firstRowY = height / 2 - 190;
        return new Popup(name)
        {
            With<T>(),
            new Window("containerPopup", size: (1280, height), title, ribbon: ribbon)
            {
                new("containerItems")
                {
                    Each(offerIds.Select((offerId, i) => OfferRow(offerId, i, firstRowY - i * rowHeight))),
                    // The row for ads is placed below the window, because it isn't always visible.
                    new Row("containerWatchAd", at: (0, -height / 2f - 100), size: (1130, rowHeight - 14))
                    {
                        new BodyText("label", "View a card for more", at: (-530, 0), size: 52, pivot: Pivot.Left),
                        new Button<ButtonWatchAd>("buttonWatchAd", "VIEW", at: (390, 0), size: (310, 120), sprite: "button_game_blue",
                            fontSize: 50, setUp: b => b.rewardType = adRewardType),
                    },
                },
            },
            new CloseButton(at: (600, height / 2f - 20)),
            new Image("ClickShieldActive", "white", size: (1600, 2100), color: UiColors.Backdrop, depth: 5, active: false)
            {
                With<TouchArea>(),
            },
        };
    }

    /// <summary>
    /// The node is named after its place in the list, while offerId selects the entry in
    /// storeItemData and is passed on as iapIndex. The icon name is read while the tree is built,
    /// so Game.Data has to be loaded by then, and an unknown id fails here.
    /// </summary>
    static Node OfferRow(int offerId, int index, int y) =>
        new Row("containerItem" + index, at: (0, y), size: (1130, rowHeight - 14))
        {
            With<CmpStoreItem>(item => item.iapIndex = offerId),
            new Icon("spriteIcon", Game.Data.storeItems.storeItemData[offerId].iconName, at: (-475, 0), size: 124),
            new BodyText("labelDescription", "", at: (-385, 0), size: 56, box: (590, 110), align: Align.Left, pivot: Pivot.Left),
            new Button<ButtonBuyGold>("buttonBuyGold", "GET IT", at: (390, 0), size: (310, 120), fontSize: 50),
        };
}
