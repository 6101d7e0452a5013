using Tormalyn;

namespace Tests.Screens;

public class PopupConsolationPrizeTests : MapTestBase
{
    [Fact]
    public void Who_wins_nothing_taps_a_chest_open()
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
        // A second gift would mark it again.
        MapInfo.prizesCollected[prizeId] = 0;
        int taps = 0;
        for (; popup.spriteChest.currClicks < popup.spriteChest.clicksToOpen; taps++) TapAnywhere();
        Assert.InRange(taps, 3, 5);
        TapAnywhere();
        Assert.Equal("popupConsolationPrize", FrontPopupName);
        RunSeconds(1.5f);
        TapAnywhere();
        Assert.Equal((0, "popupPrize"), (MapInfo.prizesCollected[prizeId], FrontPopupName));
        Tap("buttonOkay");
        Assert.Equal("popupChallengeOver", FrontPopupName);
    }
}
