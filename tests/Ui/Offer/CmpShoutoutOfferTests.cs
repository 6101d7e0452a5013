using Tormalyn;

namespace Tests.Ui;

public class CmpShoutoutOfferTests : ScreenTestBase
{
    static CmpShoutoutOffer Offer => Game.UI.hud.Get<CmpShoutoutOffer>("containerOffer/CmpShoutoutOffer");

    /// <summary>
    /// Each row: the type and gold of the box, the number of coins that fly to the counter, the value of each coin, and
    /// the remaining gold, which is paid immediately.
    /// </summary>
    [Theory]
    [InlineData(BonusBoxType.Mega, 100, 30, 3, 10)]
    [InlineData(BonusBoxType.Mini, 100, 15, 6, 10)]
    [InlineData(BonusBoxType.Mini, 7, 3, 2, 1)]
    [InlineData(BonusBoxType.Mini, 1, 0, 0, 1)]
    public void Tapping_a_bonus_box_gives_the_hero_all_its_gold_and_then_opens_the_box(
        BonusBoxType type, int gold, int coinCount, int coinValue, int remainder)
    {
        Game.UI.ShowPanel(UIManager.Panels.HUD);
        bool hasOpened = false;
        var box = new BonusBoxDef { type = type, baseGold = gold };
        Offer.SetContent(Vector2.Zero, "lootchest_icon_3_1", () => hasOpened = true, box);

        // Taps are ignored while the box is still flying.
        Finger.Tap(Offer.GetChild("Button"));
        Assert.False(hasOpened);
        RunSeconds(1.5f);

        TapChild(Offer.Object, "Button");
        Assert.Equal(coinCount, CmpShoutoutOffer.amountToShow);
        Assert.Equal(coinValue, CmpShoutoutOffer.amountToAddPerShowingOne);
        Assert.Equal(remainder, CmpShoutoutOffer.diff);
        RunSeconds(3);
        Assert.True(hasOpened);
        Assert.False(CmpShoutoutOffer.ActiveOffer);
        Assert.True(CmpShoutoutOffer.canClick);
    }
}
