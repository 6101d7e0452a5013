/*
 * Follows a mini-game from the gallery through the run and its result back to the gallery, and
 * checks the ticket, the panel and the music.
 */
using Tormalyn;

namespace Tests.Screens;

public class PopupMiniGamesTests : MapTestBase
{
    [Fact]
    public void Mini_game_from_the_gallery_costs_one_ticket_and_returns_to_the_gallery()
    {
        OpenMapUpTo(7);
        PlayerManager.CurPlayer.currencyChallengeTickets = 5;
        PopupManager.ShowMiniGameGallery();
        RunSeconds(1);
        var gallery = PopupManager.activePopup!.Get<PopupMiniGames>()!;
        Finger.Tap(gallery.miniGameModes[1].root);
        RunSeconds(AnimationSeconds);
        Tap("Play");
        // The second entry can't be started here, so tapping Play must leave the game inactive.
        Assert.False(Game.playerActive);

        Finger.Tap(gallery.miniGameModes[0].root);
        RunSeconds(AnimationSeconds);
        Tap("Play");
        // This second start comes directly after the tap. The count of 4 from 5 tickets shows that
        // only one was charged.
        gallery.Play();
        RunSeconds(1);
        Assert.Equal((true, 4, NodeId.GoblinHorde),
            (Game.playerActive, PlayerManager.CurPlayer.currencyChallengeTickets, Game.ActiveMapNode?.id));

        Game.StopGame();
        RunSeconds(1);
        Assert.Equal("popupChallengeOver", FrontPopupName);

        TapChild(PopupManager.activePopup!, "containerBG/buttonClose");
        Assert.Equal(UIManager.Panels.GameMode, Game.UI.curPanel);

        // The game mode panel comes first, and the gallery opens on top of it a little later.
        WaitFor(() => FrontPopupName == "popupMiniGames");
        Assert.Equal((int)E.MusicList.Menu, Game.SoundM.currentTrackIndex);
    }
}
