/*
 * Covers the bundle list, the details of single items and the personal bundle, using taps on the
 * real buttons. The tests start with OpenBundles, because a tap only makes sense once the cards
 * have arrived. Purchases take effect directly on the hero, so his gold, items and gear are the
 * evidence, while labels and popups show what the player is told. The personal bundle also depends
 * on Hero.bundleOffer, which has to be filled before the list opens.
 */
using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

/// <summary>The bundles that the merchant offers to beginners.</summary>
public class PopupBundlesOfferTests : ScreenTestBase
{
    static SceneObject TopPopup => PopupManager.activePopup!;

    /// <summary>Opens the list of bundles and waits until its cards have slid in.</summary>
    static SceneObject OpenBundles()
    {
        var list = Open("popupBundlesOffer");
        RunSeconds(2);
        return list;
    }

    static string[] GetTitles(SceneObject list) => [.. list.All<BundleCard>().Select(card => card.OfferTitle.Text)];

    [Fact]
    public void Bundle_can_be_bought_only_once()
    {
        var list = OpenBundles();
        Assert.Equal(["Adventurer's Pack III", "Adventurer's Pack II", "Adventurer's Pack"], GetTitles(list));
        // Gold and elixirs are noted before the purchase, because the hero may already own some
        // and only the difference counts.
        int gold = Hero.currentGold;
        int elixirs = Hero.ownedUseItems[ItemId.Elixir];
        TapChild(list, "Main/CmpSmlBundleOffer/OfferBuy");

        // The buffs in the bundle are shown one after the other.
        RunSeconds(7);
        // The list must be the top popup again without any tap, since the next taps go to its
        // card.
        Assert.Same(list, TopPopup);
        Assert.Equal(gold + 150_000, Hero.currentGold);
        Assert.Equal(elixirs + 15, Hero.ownedUseItems[ItemId.Elixir]);
        Assert.True(Hero.ownedGear[GearId.RubyRing]);
        Assert.Equal("OKAY", list.Get<Label>("Main/CmpSmlBundleOffer/OfferBuy/BuyLabel").Text);
        // After the purchase the card stays in place with a changed button. Tapping it again must
        // leave the gold at 150,000 above the start.
        TapChild(list, "Main/CmpSmlBundleOffer/OfferBuy");
        RunSeconds(1);
        Assert.Equal(gold + 150_000, Hero.currentGold);

        PressBack();
        RunSeconds(1);
        Assert.Null(PopupManager.activePopup);
        // The list is built again when it is opened, and the bundle just bought, number II, is no
        // longer in it.
        Assert.Equal(["Adventurer's Pack III", "Adventurer's Pack"], GetTitles(OpenBundles()));
    }

    [Fact]
    public void Tapping_an_item_in_a_bundle_shows_its_details()
    {
        // Takes the grid of the large card. Its children are used in order, so tile 0 has to be
        // the gold and tile 5 the boosts.
        var tiles = OpenBundles().GetChild("Main/CmpLrgBundleOffer/OfferItemGrid").Transform;
        (string Name, string Desc, string Amount)[] expectedDetails =
        [
            ("Gold Coins!", "300000 Gold Coins!", ""),
            ("Dozu Voded!", "2500 Dozu Voded!", ""),
            ("Ameythyst Bangle", "", ""),
            ("Elixir", "", "x30"),
            ("Legendary Gem of XP", "", ""),
            ("Timed Boosts", "8 Boosts for 24h", ""),
        ];
        Assert.Equal(expectedDetails.Length, tiles.Count);
        for (int i = 0; i < expectedDetails.Length; i++)
        {
            Finger.Tap(tiles[i].Object);
            RunSeconds(AnimationSeconds);
            var info = TopPopup.Get<PopupBundleInfo>()!;
            Assert.Equal(expectedDetails[i].Name, info.labelItemName.Text);
            Assert.Equal(expectedDetails[i].Amount, info.labelAmount.Text);
            // Only the beginning of the description is compared, so further text may follow it.
            // Name and amount have to match completely.
            Assert.StartsWith(expectedDetails[i].Desc, info.labelAccessoryDesc.Text);
            // The details have to be closed before the next round, or they would cover the tile
            // that is tapped next.
            PressBack();
        }
    }

    [Fact]
    public void Personal_bundle_is_sold_only_once_and_only_with_its_original_contents()
    {
        Hero.level = 10;
        // Level and offer are set directly, so the test doesn't have to wait for the game to make
        // an offer.
        Hero.bundleOffer = BundleManager.GetNewBundleOfType(LocalBundleType.StarterBundle);

        // A player could add skill points to the bundle by editing the saved game.
        Hero.bundleOffer.skillPoints = 9;
        int gold = Hero.currentGold;
        TapChild(OpenBundles(), "Main/buttonMerchant");
        Assert.Equal("popupBundleOffer", TopPopup.Name);
        RunSeconds(2);
        // The popup tells its story first. The offer with its items and its buy button can be used
        // after five more seconds.
        Assert.True(TopPopup.GetChild("containerBG/slideOutStory").IsActive);
        RunSeconds(5);
        TapChild(TopPopup, "containerBG/slideOutOffer/Offer/ContentContainer/Item1");
        Assert.Equal("Elixir", TopPopup.Get<PopupBundleInfo>()!.labelItemName.Text);
        Assert.Equal("x10", TopPopup.Get<PopupBundleInfo>()!.labelAmount.Text);
        PressBack();
        TapChild(TopPopup, "containerBG/slideOutOffer/Offer/buttonBuy");
        RunSeconds(1);
        Assert.Equal(gold + 50_000, Hero.currentGold);
        // The purchase must not hand out the 9 points from the changed offer, although the 50,000
        // gold do arrive.
        Assert.Equal(0, Hero.skillPoints);
        TapChild(TopPopup, "containerBG/buttonOkay");
        // Taps the buy button again right after OKAY, while the popup may still be closing. This
        // must neither pay out a second time nor keep the popup open.
        TapChild(TopPopup, "containerBG/slideOutOffer/Offer/buttonBuy");
        RunSeconds(1);
        Assert.Equal(gold + 50_000, Hero.currentGold);
        Assert.Null(PopupManager.activePopup);
        Assert.False(BundleManager.CurrentBundleActive);
    }
}
