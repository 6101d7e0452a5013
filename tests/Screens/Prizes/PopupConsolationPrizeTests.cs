/*
 * Follows the consolation prize of a map node from the check that grants it to the popup after it.
 * The prize is already recorded when its popup appears, before the first tap on the chest, so the
 * later steps may only show it.
 */
using Tormalyn;

namespace Tests.Screens;

public class PopupConsolationPrizeTests : MapTestBase
{
    [Fact]
    public void Consolation_prize_is_given_once_and_shown_after_three_to_five_taps_on_the_chest()
    {
        OpenMapUpTo(7);
        Game.ActiveMapNode = GetNode(46).nodeDef;
        Game.PlayerM.score = 500;
        foreach (int prize in GetNode(46).nodeDef!.mapNodePrizes!) MapInfo.prizesCollected[prize] = 1;
        Assert.True(Game.MapM.CheckForConsolationPrize(GetNode(46).nodeDef!));

        RunSeconds(AnimationSeconds);
        var popup = PopupManager.activePopup!.Get<PopupConsolationPrize>()!;
        int prizeId = popup.prizeDef!.id;
        Assert.Equal(1, MapInfo.prizesCollected[prizeId]);

        // If the prize were given a second time, it would be marked as collected again.
        MapInfo.prizesCollected[prizeId] = 0;
        int taps = 0;
        while (popup.spriteChest.currClicks < popup.spriteChest.clicksToOpen)
        {
            TapAnywhere();
            taps++;
        }
        Assert.InRange(taps, 3, 5);

        // A tap right after the chest has opened doesn't close the popup. It takes another 1.5
        // seconds before a tap leads on to the prize.
        TapAnywhere();
        Assert.Equal("popupConsolationPrize", FrontPopupName);

        RunSeconds(1.5f);
        TapAnywhere();
        Assert.Equal((0, "popupPrize"), (MapInfo.prizesCollected[prizeId], FrontPopupName));

        Tap("buttonOkay");
        Assert.Equal("popupChallengeOver", FrontPopupName);
    }
}
