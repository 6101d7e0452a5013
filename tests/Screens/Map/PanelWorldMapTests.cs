using Tests.Bot;
using Tormalyn;

namespace Tests.Screens;

public class PanelWorldMapTests : MapTestBase
{
    [Fact, Trait("Speed", "Slow")]
    public void A_new_hero_walks_the_first_places()
    {
        Rng.Seed(5);
        HeroSetup.CreateHero(8);
        Game.UI.ShowPanel(UIManager.Panels.GameMode);
        WaitFor(() => PanelGameMode.canClick);
        TapChild(World.GetChild("containerAdventure"), "buttonGo");
        WaitFor(() => Game.UI.curPanel == UIManager.Panels.WorldMap);

        // He is welcomed, and flies over the world to his house. Nothing can be touched meanwhile.
        Assert.Equal("popupInfo", FrontPopupName);
        PressBack();
        Assert.Null(Touch.At(Finger.On(GetNode(45).Object)));
        WaitFor(() => Touch.At(Finger.On(GetNode(1).Object)) == GetNode(1).Object);
        Finger.Tap(GetNode(1).Object);
        RunSeconds(2.5f);
        // Who closes the window now has the house, and what lies there, still before him.
        Assert.Equal(("popupNodeStory", 0), (FrontPopupName, MapInfo.nodeStatus[1]));
        TapChild(PopupManager.activePopup!, "buttonClose");
        Assert.Equal((1, true), (MapInfo.nodeStatus[1], Game.KeyItemM.Owned(KeyItemId.SpeakingStone)));
        WaitFor(() => !Panel.nodes.Any(node => node.isNew));

        foreach (int stage in (int[])[2, 3])
        {
            Assert.Equal(stage, Panel.lastNode?.id);
            Assert.False(GetNode(stage + 1).nodeDef!.GetIsUnlocked());
            TapNode(stage);
            Assert.Equal("popupNodeBattle", FrontPopupName);
            Tap("buttonNormal");
            Assert.Equal((true, stage), (Game.playerActive, Game.ActiveMapNode?.id));

            var player = new Player(Skill.Careful, stage);
            WaitFor(() => { player.Play(); return FrontPopupName == "popupPrize" || Game.UI.curPanel == UIManager.Panels.GameOver; }, 300);
            Assert.Equal("popupPrize", FrontPopupName);
            RunSeconds(0.5f);
            TapAnywhere(waitSeconds: 0.1f);
            WaitFor(() => Game.UI.gameOver.containerButtons.Object.Get<Widget>()!.Alpha >= 1);
            while (PopupManager.activePopup is not null) PressBack();
            TapChild(Game.UI.gameOver.containerButtons.Object, "buttonOkay");

            Assert.Equal(UIManager.Panels.WorldMap, Game.UI.curPanel);
            while (PopupManager.activePopup is not null) PressBack();
            Assert.Equal("nodeBattle_1", GetNode(stage).spriteIcon.SpriteName);
            Assert.True(GetNode(stage + 1).isNew);
            WaitFor(() => !GetNode(stage + 1).isNew);
            Assert.Equal(Color.White, GetNode(stage + 1).spriteIcon.Color);
        }
    }

    [Theory]
    [InlineData(0, "nodeBattle_0")]
    [InlineData(1, "nodeBattle_1")]
    [InlineData(5, "nodeBattle_2")]
    [InlineData(6, "nodeBattle_6")]
    public void A_stage_shows_how_far_it_is_mastered(int status, string picture)
    {
        OpenMapUpTo(4);
        MapInfo.nodeStatus[3] = status;
        Panel.UpdateContents();
        Assert.Equal(picture, GetNode(3).spriteIcon.SpriteName);
    }

    [Fact]
    public void Places_stand_apart_and_all_that_are_seen_can_be_touched()
    {
        OpenMapUpTo(45);
        var open = Panel.nodes.Where(node => node.nodeDef!.enabled).ToList();
        Assert.Equal(67, open.Count);
        foreach (var node in open)
        {
            Panel.containerMap.Object.Get<ScrollView>()!.JumpTo(node.Transform);
            RunFrames(1);
            Assert.Equal(node.spriteIcon.Alpha > 0, node.Object == Touch.At(Finger.On(node.Object)));
            foreach (var other in open)
                Assert.True(other == node || Vector3.Distance(other.Transform.LocalPosition, node.Transform.LocalPosition) > 180,
                    $"{other.nodeID} is too near to {node.nodeID}");
        }
    }

    /// <summary>All but the gate of the daily dungeon, which is only open on some days.</summary>
    [Fact]
    public void Every_open_place_has_something_to_say()
    {
        OpenMapUpTo(45);
        foreach (var node in Panel.nodes.Where(node =>
            node.nodeDef is { enabled: true, nodeType: not E.NodeType.Dungeon } place && place.GetIsUnlocked()).ToList())
        {
            TapNode(node.nodeID);
            Assert.True(FrontPopupName is not null, $"Nothing opens at {node.nodeDef!.name}.");
            TestHelper.ClosePopups();
            Game.UI.CloseTipText("");
            RunSeconds(AnimationSeconds);
        }
    }

    [Fact]
    public void A_locked_place_tells_why_and_the_hero_stays()
    {
        OpenMapUpTo(8);
        TapNode(10);
        Assert.Equal(("popupConfirmation", 8), (FrontPopupName, MapInfo.curNode));
        Tap("buttonNo");
        TapNode(7);
        Assert.Equal(("popupNodeBattle", 7), (FrontPopupName, MapInfo.curNode));
        PressBack();
        Assert.Null(FrontPopupName);
    }
}
