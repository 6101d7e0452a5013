using Tormalyn;

namespace Tests.Ui;

public class CmpShoutoutOfferTests : ScreenTestBase
{
    static CmpShoutoutOffer Offer => Game.UI.hud.Get<CmpShoutoutOffer>("containerOffer/CmpShoutoutOffer");

    /// <summary>The number of flying coins, the value of each, and the rest, which is paid immediately.</summary>
    [Theory]
    [InlineData(BonusBoxType.Mega, 100, 30, 3, 10)]
    [InlineData(BonusBoxType.Mini, 100, 15, 6, 10)]
    [InlineData(BonusBoxType.Mini, 7, 3, 2, 1)]
    [InlineData(BonusBoxType.Mini, 1, 0, 0, 1)]
    public void All_the_gold_of_a_box_reaches_the_purse_and_then_it_opens(BonusBoxType type, int gold, int coins, int worth, int atOnce)
    {
        Game.UI.ShowPanel(UIManager.Panels.HUD);
        bool isOpen = false;
        Offer.SetContent(Vector2.Zero, "lootchest_icon_3_1", () => isOpen = true, new BonusBoxDef { type = type, baseGold = gold });
        Finger.Tap(Offer.GetChild("Button"));
        Assert.False(isOpen);
        RunSeconds(1.5f);

        TapChild(Offer.Object, "Button");
        Assert.Equal((coins, worth, atOnce),
            (CmpShoutoutOffer.amountToShow, CmpShoutoutOffer.amountToAddPerShowingOne, CmpShoutoutOffer.diff));
        RunSeconds(3);
        Assert.Equal((true, false, true), (isOpen, CmpShoutoutOffer.ActiveOffer, CmpShoutoutOffer.canClick));
    }
}
