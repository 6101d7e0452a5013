/*
 * Lets a bot play a challenge and a mini-game from their map nodes to the end, then checks the
 * result popup and the way back to the map.
 */
using Tests.Bot;
using Tormalyn;

namespace Tests.Screens;

public class PopupChallengeOverTests : MapTestBase
{
    [Theory, Trait("Speed", "Slow")]
    [InlineData(46, "Goblin Horde")]
    [InlineData(53, "Archery")]
    public void Closing_the_results_of_a_challenge_or_mini_game_returns_to_its_map_node(int nodeId, string name)
    {
        Rng.Seed(3);
        HeroSetup.CreateHero(12);
        OpenMapUpTo(7);
        TapNode(nodeId);
        Tap("buttonPlay");
        var player = new Player(Skill.Usual, 4);
        WaitFor(() =>
        {
            // The chest with the consolation prize ends the wait at once, and the loop below
            // clears it away.
            if (PopupManager.activePopup?.Get<PopupConsolationPrize>() is not null) return true;
            // The bot stops as soon as the result is in front, so that it can't tap the popup
            // away.
            if (FrontPopupName != "popupChallengeOver") player.Play();
            return !Game.playerActive && FrontPopupName == "popupChallengeOver";
        }, 900);

        // If the hero hasn't won anything else, a chest with a consolation prize appears before the result.
        while (FrontPopupName != "popupChallengeOver")
        {
            TapAnywhere(waitSeconds: 0.1f);
            PressBack();
        }
        var result = PopupManager.activePopup!.Get<PopupChallengeOver>()!;
        Assert.Equal((name, Invariant.Format(Game.PlayerM.score)), (result.labelName.Text, result.labelScore.Text));

        RunSeconds(1);
        TapChild(result.Object, "containerBG/buttonClose");
        Assert.Equal((UIManager.Panels.WorldMap, nodeId), (Game.UI.curPanel, MapInfo.curNode));
        // The node must receive a touch without any scrolling by the test, so the map has to come
        // back with it in view.
        Assert.Equal(GetNode(nodeId).Object, Touch.At(Finger.On(GetNode(nodeId).Object)));
    }
}
