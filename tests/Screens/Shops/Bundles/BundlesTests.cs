/*
 * Buys packs from the merchant's list and looks at what is in them. OpenPacks opens the list and
 * waits for its cards, and Titles tells which packs are still on offer. What the hero owns is
 * compared before and after a purchase, and the buy button is pressed a second time to see that
 * nothing more is given. The pack made for one hero lies in his bundleOffer and is reached through
 * the merchant's button in the same list.
 */
using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

/// The packs that the merchant has for beginners.
public class BundlesTests : ScreenStage
{
    static SceneObject Top => PopupManager.activePopup!;

    /// Slides and cards have their time.
    static SceneObject OpenPacks()
    {
        var list = Open("popupBundlesOffer");
        Seconds(2);
        return list;
    }

    /// <summary>
    /// The titles come in the order in which the cards are found, so the tests fix the order of the
    /// packs as well.
    /// </summary>
    static string[] Titles(SceneObject list) => [.. list.All<BundleCard>().Select(card => card.OfferTitle.Text)];

    [Fact]
    public void A_pack_is_taken_once_and_is_gone_the_next_time()
    {
        var list = OpenPacks();
        Assert.Equal(["Adventurer's Pack III", "Adventurer's Pack II", "Adventurer's Pack"], Titles(list));
        int gold = Hero.currentGold, elixirs = Hero.ownedUseItems[ItemId.Elixir];
        TapIn(list, "Main/CmpSmlBundleOffer/OfferBuy");
        // The boosts in it show themselves.
        Seconds(7);
        // What showed the boosts has to be gone by itself by now, with the list on top again.
        Assert.Same(list, Top);
        Assert.Equal((gold + 150_000, elixirs + 15, true),
            (Hero.currentGold, Hero.ownedUseItems[ItemId.Elixir], Hero.ownedGear[GearId.RubyRing]));
        Assert.Equal("OKAY", list.Part<Label>("Main/CmpSmlBundleOffer/OfferBuy/BuyLabel").Text);
        // The same button now only says OKAY, and pressing it must not pay out another 150,000.
        TapIn(list, "Main/CmpSmlBundleOffer/OfferBuy");
        Seconds(1);
        Assert.Equal(gold + 150_000, Hero.currentGold);

        PressBack();
        Seconds(1);
        Assert.Null(PopupManager.activePopup);
        // The small card held pack II, so only that one is missing when the list is opened anew.
        Assert.Equal(["Adventurer's Pack III", "Adventurer's Pack"], Titles(OpenPacks()));
    }

    [Fact]
    public void What_is_in_a_pack_explains_itself()
    {
        var tiles = OpenPacks().Child("Main/CmpLrgBundleOffer/OfferItemGrid").Transform;
        (string Name, string Desc, string Amount)[] told =
        [
            ("Gold Coins!", "300000 Gold Coins!", ""), ("Dozu Voded!", "2500 Dozu Voded!", ""), ("Ameythyst Bangle", "", ""),
            ("Elixir", "", "x30"), ("Legendary Gem of XP", "", ""), ("Timed Boosts", "8 Boosts for 24h", ""),
        ];
        // The tiles are matched with the table by their position, so the number is compared first.
        // A surplus tile would otherwise go unnoticed.
        Assert.Equal(told.Length, tiles.Count);
        for (int i = 0; i < told.Length; i++)
        {
            Finger.Tap(tiles[i].Object);
            Seconds(Moment);
            var info = Top.Get<PopupBundleInfo>()!;
            Assert.Equal((told[i].Name, told[i].Amount), (info.labelItemName.Text, info.labelAmount.Text));
            Assert.StartsWith(told[i].Desc, info.labelAccessoryDesc.Text);
            PressBack();
        }
    }

    [Fact]
    public void The_pack_that_is_made_for_him_is_told_of_once_and_taken_once()
    {
        Hero.level = 10;
        // The offer has to be there before the list is opened, since the merchant's button leads
        // to it.
        Hero.bundleOffer = BundleManager.GetNewBundleOfType(LocalBundleType.StarterBundle);
        // Somebody has had his hands on the saved game.
        Hero.bundleOffer.skillPoints = 9;
        int gold = Hero.currentGold;
        TapIn(OpenPacks(), "Main/buttonMerchant");
        Assert.Equal("popupBundleOffer", Top.Name);
        Seconds(7);
        TapIn(Top, "containerBG/slideOutOffer/Offer/ContentContainer/Item1");
        Assert.Equal(("Elixir", "x10"), (Top.Get<PopupBundleInfo>()!.labelItemName.Text, Top.Get<PopupBundleInfo>()!.labelAmount.Text));
        PressBack();
        TapIn(Top, "containerBG/slideOutOffer/Offer/buttonBuy");
        Seconds(1);
        // The gold of the pack arrives, but the 9 skill points written into the offer don't.
        Assert.Equal((gold + 50_000, 0), (Hero.currentGold, Hero.skillPoints));
        TapIn(Top, "containerBG/buttonOkay");
        TapIn(Top, "containerBG/slideOutOffer/Offer/buttonBuy");
        Seconds(1);
        // The button is pressed once more after OKAY. The gold must stay as it is, and the popup
        // must be gone.
        Assert.Equal((gold + 50_000, (SceneObject?)null), (Hero.currentGold, PopupManager.activePopup));
        Assert.False(BundleManager.CurrentBundleActive);
    }
}
