using Tormalyn;

namespace Tests.Screens;

public class PopupFountainTests : DungeonScreenTestBase
{
    [Fact]
    public void Whichever_chest_is_touched_the_prizes_come_in_their_order_and_only_the_first_is_free()
    {
        PopupFountain.shownOnceInHub = false;
        PopupManager.ShowDungeonPopup(DungeonPopupType.Fountain);
        PopupFountain.orderOfChestsToAward = [1, 0, 2];
        int[] tiers = [.. PopupFountain.chests.Select(chest => chest._prizeId)];
        Hero.currencyEpicCoins = 1400;
        RunSeconds(7);
        Touch(2);
        Assert.Equal((tiers[1], 1400), (PopupFountain.chests[2]._prizeId, Hero.currencyEpicCoins));
        Touch(1);
        Assert.Equal((tiers[0], 400), (PopupFountain.chests[1]._prizeId, Hero.currencyEpicCoins));
        Touch(0);
        Assert.Equal((1, 400), (PopupFountain.chestsLeft, Hero.currencyEpicCoins));

        static void Touch(int chest)
        {
            TapChild(PopupManager.activePopup!, $"container/parentChests/chest{chest}/spriteBG");
            RunSeconds(1);
            if (PopupManager.activePopup!.Get<PopupPrize>() is not null) PressBack();
            RunSeconds(AnimationSeconds);
        }
    }

    [Fact]
    public void A_prize_of_the_fountain_is_not_lost_to_a_full_bag()
    {
        const int fiveDraughts = 285;
        PopupFountain.shownOnceInHub = false;
        PopupManager.ShowDungeonPopup(DungeonPopupType.Fountain);
        (PopupFountain.orderOfChestsToAward, PopupFountain.chests[1]._prizeId) = ([1, 0, 2], fiveDraughts);
        Hero.ownedUseItems[ItemId.KnightsDraught] = 5;
        RunSeconds(7);
        Tap("chest0/spriteBG");
        Assert.Equal(10, Hero.ownedUseItems[ItemId.KnightsDraught]);
    }
}
