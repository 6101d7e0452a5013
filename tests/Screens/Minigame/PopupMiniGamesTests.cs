using Tormalyn;

namespace Tests.Screens;

public class PopupMiniGamesTests : MapStage
{
    [Fact]
    public void A_game_from_the_gallery_is_paid_once_and_leads_back_there()
    {
        Travel(7);
        PlayerManager.CurPlayer.currencyChallengeTickets = 5;
        PopupManager.ShowMiniGameGallery();
        Seconds(1);
        var gallery = PopupManager.activePopup!.Get<PopupMiniGames>()!;
        Finger.Tap(gallery.miniGameModes[1].root);
        Seconds(Moment);
        Tap("Play");
        Assert.False(Game.playerActive);
        Finger.Tap(gallery.miniGameModes[0].root);
        Seconds(Moment);
        Tap("Play");
        gallery.Play();
        Seconds(1);
        Assert.Equal((true, 4, NodeId.GoblinHorde),
            (Game.playerActive, PlayerManager.CurPlayer.currencyChallengeTickets, Game.ActiveMapNode?.id));

        Game.StopGame();
        Seconds(1);
        Assert.Equal("popupChallengeOver", Popup);
        TapIn(PopupManager.activePopup!, "containerBG/buttonClose");
        Assert.Equal(UIManager.Panels.GameMode, Game.UI.curPanel);
        WaitFor(() => Popup == "popupMiniGames");
        Assert.Equal((int)E.MusicList.Menu, Game.SoundM.currentTrackIndex);
    }
}
