using Tests.Bot;
using Tormalyn;

namespace Tests.Screens;

public class PopupChallengeOverTests : MapStage
{
    [Theory, Trait("Speed", "Slow")]
    [InlineData(46, "Goblin Horde")]
    [InlineData(53, "Archery")]
    public void A_contest_is_played_to_its_end_and_leads_back_to_the_map(int place, string name)
    {
        Chance.Seed(3);
        Outfit.Dress(12);
        Travel(7);
        TapNode(place);
        Tap("buttonPlay");
        var player = new Player(Skill.Usual, 4);
        WaitFor(() =>
        {
            if (PopupManager.activePopup?.Get<PopupConsolationPrize>() is not null) return true;
            if (Popup != "popupChallengeOver") player.Play();
            return !Game.playerActive && Popup == "popupChallengeOver";
        }, 900);
        // Whoever has won nothing opens a chest first.
        while (Popup != "popupChallengeOver") { TapAnywhere(wait: 0.1f); PressBack(); }
        var result = PopupManager.activePopup!.Get<PopupChallengeOver>()!;
        Assert.Equal((name, Plain.Text(Game.PlayerM.score)), (result.labelName.Text, result.labelScore.Text));
        Seconds(1);
        TapIn(result.Object, "containerBG/buttonClose");
        Assert.Equal((UIManager.Panels.WorldMap, place), (Game.UI.curPanel, Map.curNode));
        Assert.Equal(Node(place).Object, Touch.At(Finger.On(Node(place).Object)));
    }
}
