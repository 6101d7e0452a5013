/*
 * Checks the fountain's prizes, their order and their price. The chests and the order are static
 * data of the popup, which the tests change after showing it and before the first tap.
 */
using Tormalyn;

namespace Tests.Screens;

public class PopupFountainTests : DungeonScreenTestBase
{
    [Fact]
    public void Fountain_gives_prizes_in_a_predetermined_order_and_only_the_first_one_is_free()
    {
        PopupFountain.shownOnceInHub = false;
        PopupManager.ShowDungeonPopup(DungeonPopupType.Fountain);
        PopupFountain.orderOfChestsToAward = [1, 0, 2];
        int[] prizeIds = [.. PopupFountain.chests.Select(chest => chest._prizeId)];
        Hero.currencyEpicCoins = 1400;
        RunSeconds(7);
        // The order [1, 0, 2] gives the first tap the prize of chest 1, whichever chest is tapped.
        // The second gets that of chest 0 for 1000 coins, leaving 400. That is too little for the
        // third, so one chest remains.
        TapChest(2);
        Assert.Equal((prizeIds[1], 1400), (PopupFountain.chests[2]._prizeId, Hero.currencyEpicCoins));

        TapChest(1);
        Assert.Equal((prizeIds[0], 400), (PopupFountain.chests[1]._prizeId, Hero.currencyEpicCoins));

        TapChest(0);
        Assert.Equal((1, 400), (PopupFountain.chestsLeft, Hero.currencyEpicCoins));

        static void TapChest(int chest)
        {
            TapChild(PopupManager.activePopup!, $"container/parentChests/chest{chest}/spriteBG");
            RunSeconds(1);
            if (PopupManager.activePopup!.Get<PopupPrize>() is not null) PressBack();
            RunSeconds(AnimationSeconds);
        }
    }

    [Fact]
    public void Fountain_prize_is_given_in_full_even_if_the_hero_carries_the_maximum()
    {
        const int fiveDraughts = 285;
        PopupFountain.shownOnceInHub = false;
        PopupManager.ShowDungeonPopup(DungeonPopupType.Fountain);
        PopupFountain.orderOfChestsToAward = [1, 0, 2];
        // Chest 1 comes first in the order, so tapping chest 0 gives this prize.
        PopupFountain.chests[1]._prizeId = fiveDraughts;
        Hero.ownedUseItems[ItemId.KnightsDraught] = 5;
        RunSeconds(7);
        Tap("chest0/spriteBG");
        Assert.Equal(10, Hero.ownedUseItems[ItemId.KnightsDraught]);
    }
}
