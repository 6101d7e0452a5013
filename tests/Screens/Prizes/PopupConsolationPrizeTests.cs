using Tormalyn;

namespace Tests.Screens;

public class PopupConsolationPrizeTests : MapStage
{
    [Fact]
    public void Who_wins_nothing_taps_a_chest_open()
    {
        Travel(7);
        Game.ActiveMapNode = Node(46).nodeDef;
        Game.PlayerM.score = 500;
        foreach (int prize in Node(46).nodeDef!.mapNodePrizes!) Map.prizesCollected[prize] = 1;
        Assert.True(Game.MapM.CheckForConsolationPrize(Node(46).nodeDef!));
        Seconds(Moment);
        var popup = PopupManager.activePopup!.Get<PopupConsolationPrize>()!;
        int prizeId = popup.prizeDef!.id;
        Assert.Equal(1, Map.prizesCollected[prizeId]);
        // A second gift would mark it again.
        Map.prizesCollected[prizeId] = 0;
        int taps = 0;
        for (; popup.spriteChest.currClicks < popup.spriteChest.clicksToOpen; taps++) TapAnywhere();
        Assert.InRange(taps, 3, 5);
        TapAnywhere();
        Assert.Equal("popupConsolationPrize", Popup);
        Seconds(1.5f);
        TapAnywhere();
        Assert.Equal((0, "popupPrize"), (Map.prizesCollected[prizeId], Popup));
        Tap("buttonOkay");
        Assert.Equal("popupChallengeOver", Popup);
    }
}
