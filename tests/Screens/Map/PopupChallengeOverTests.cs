using Tests.Bot;
using Tormalyn;

namespace Tests.Screens;

public class PopupChallengeOverTests : MapTestBase
{
    [Theory, Trait("Speed", "Slow")]
    [InlineData(46, "Goblin Horde")]
    [InlineData(53, "Archery")]
    public void A_contest_is_played_to_its_end_and_leads_back_to_the_map(int place, string name)
    {
        Rng.Seed(3);
        HeroSetup.CreateHero(12);
        OpenMapUpTo(7);
        TapNode(place);
        Tap("buttonPlay");
        var player = new Player(Skill.Usual, 4);
        WaitFor(() =>
        {
            if (PopupManager.activePopup?.Get<PopupConsolationPrize>() is not null) return true;
            if (FrontPopupName != "popupChallengeOver") player.Play();
            return !Game.playerActive && FrontPopupName == "popupChallengeOver";
        }, 900);
        // Whoever has won nothing opens a chest first.
        while (FrontPopupName != "popupChallengeOver") { TapAnywhere(waitSeconds: 0.1f); PressBack(); }
        var result = PopupManager.activePopup!.Get<PopupChallengeOver>()!;
        Assert.Equal((name, Invariant.Format(Game.PlayerM.score)), (result.labelName.Text, result.labelScore.Text));
        RunSeconds(1);
        TapChild(result.Object, "containerBG/buttonClose");
        Assert.Equal((UIManager.Panels.WorldMap, place), (Game.UI.curPanel, MapInfo.curNode));
        Assert.Equal(GetNode(place).Object, Touch.At(Finger.On(GetNode(place).Object)));
    }
}
