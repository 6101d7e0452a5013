/*
 * Plays the world map through simulated touches and compares what the panel shows with the state
 * of the game. The first test creates a new hero and wins stages with a bot; the others call
 * OpenMapUpTo to start from a known point on the road. Buttons are read from Panel and the saved
 * progress from MapInfo, so a test can check that the two agree. Taps and scrolling take effect as
 * simulated time runs, which is why waits stand between an action and its check.
 */
using Tests.Bot;
using Tormalyn;

namespace Tests.Screens;

public class PanelWorldMapTests : MapTestBase
{
    [Fact, Trait("Speed", "Slow")]
    public void New_hero_can_play_the_first_map_nodes_and_each_victory_unlocks_the_next()
    {
        // The seed is set before the hero is created, so the random draws that follow from Rng
        // start from the same state in each run.
        Rng.Seed(5);
        HeroSetup.CreateHero(8);
        Game.UI.ShowPanel(UIManager.Panels.GameMode);
        WaitFor(() => PanelGameMode.canClick);
        TapChild(World.GetChild("containerAdventure"), "buttonGo");
        WaitFor(() => Game.UI.curPanel == UIManager.Panels.WorldMap);

        // After a welcome message, the map scrolls to the hero's house. Until then, no node can be tapped.
        Assert.Equal("popupInfo", FrontPopupName);
        PressBack();
        Assert.Null(Touch.At(Finger.On(GetNode(45).Object)));

        // The lookup returns the node itself only when the map has scrolled to it and nothing
        // covers it. The tap after this goes straight to the node, because TapNode would do the
        // scrolling itself.
        WaitFor(() => Touch.At(Finger.On(GetNode(1).Object)) == GetNode(1).Object);
        Finger.Tap(GetNode(1).Object);
        RunSeconds(2.5f);

        // The house doesn't count as visited yet: if the player closed the game now, the item there would not be lost.
        Assert.Equal(("popupNodeStory", 0), (FrontPopupName, MapInfo.nodeStatus[1]));
        TapChild(PopupManager.activePopup!, "buttonClose");
        // Closing the story popup is what turns the status from 0 to 1 and hands over the item.
        Assert.Equal((1, true), (MapInfo.nodeStatus[1], Game.KeyItemM.Owned(KeyItemId.SpeakingStone)));

        WaitFor(() => !Panel.nodes.Any(node => node.isNew));

        // Winning a stage must open the one after it. In the round for stage 2, node 3 is locked
        // before the battle and marked as new after it.
        foreach (int stage in (int[])[2, 3])
        {
            Assert.Equal(stage, Panel.lastNode?.id);
            Assert.False(GetNode(stage + 1).nodeDef!.GetIsUnlocked());
            TapNode(stage);
            Assert.Equal("popupNodeBattle", FrontPopupName);
            Tap("buttonNormal");
            Assert.Equal((true, stage), (Game.playerActive, Game.ActiveMapNode?.id));

            var player = new Player(Skill.Careful, stage);
            // Game over ends the wait too, so a lost battle fails at the next assertion instead of
            // being polled further.
            WaitFor(() =>
            {
                player.Play();
                return FrontPopupName == "popupPrize" || Game.UI.curPanel == UIManager.Panels.GameOver;
            }, 300);
            Assert.Equal("popupPrize", FrontPopupName);
            RunSeconds(0.5f);
            TapAnywhere(waitSeconds: 0.1f);
            // The buttons fade in, so buttonOkay is tapped only once they are opaque.
            WaitFor(() => Game.UI.gameOver.containerButtons.Object.Get<Widget>()!.Alpha >= 1);
            while (PopupManager.activePopup is not null) PressBack();
            TapChild(Game.UI.gameOver.containerButtons.Object, "buttonOkay");

            Assert.Equal(UIManager.Panels.WorldMap, Game.UI.curPanel);
            while (PopupManager.activePopup is not null) PressBack();
            Assert.Equal("nodeBattle_1", GetNode(stage).spriteIcon.SpriteName);
            Assert.True(GetNode(stage + 1).isNew);
            // The white icon is checked only after the new mark has gone.
            WaitFor(() => !GetNode(stage + 1).isNew);
            Assert.Equal(Color.White, GetNode(stage + 1).spriteIcon.Color);
        }
    }

    [Fact]
    public void Locked_nodes_are_darker_than_unlocked_ones_and_have_a_lock()
    {
        OpenMapUpTo(4);
        // An opacity of exactly 1 leaves out the faint secret nodes, which the end of this test
        // checks.
        var nodes = Panel.nodes.Where(node => node.Object.IsActive && node.spriteIcon.Opacity == 1).ToList();
        // Distinct keeps the order of first appearance, so both kinds must occur and the first
        // node in the list must be unlocked.
        Assert.Equal([true, false], nodes.Select(IsUnlocked).Distinct());
        Assert.All(nodes, node => Assert.Equal(IsUnlocked(node), node.spriteIcon.Color == Color.White));
        Assert.All(nodes, node => Assert.NotEqual(IsUnlocked(node), node.GetChild("spriteLock").IsActive));

        // Secret nodes are faint until the hero finds them.
        var secretNodes = Panel.nodes.Where(node => node.nodeDef is { isSecret: true } && !IsUnlocked(node)).ToList();
        Assert.NotEmpty(secretNodes);
        Assert.All(secretNodes, node => Assert.True(node.spriteIcon.Opacity < 0.6f));

        static bool IsUnlocked(ButtonNode node) => Game.MapM.GetMapNodeByID(node.nodeID)!.GetIsUnlocked();
    }

    [Theory]
    [InlineData(0, "nodeBattle_0")]
    [InlineData(1, "nodeBattle_1")]
    [InlineData(5, "nodeBattle_2")]
    [InlineData(6, "nodeBattle_6")]
    public void Stage_sprite_changes_when_the_stage_is_won_and_when_it_is_mastered(int status, string sprite)
    {
        OpenMapUpTo(4);
        // The status is written directly, without a battle, so UpdateContents has to run before
        // the sprite is read.
        MapInfo.nodeStatus[3] = status;
        Panel.UpdateContents();
        Assert.Equal(sprite, GetNode(3).spriteIcon.SpriteName);
    }

    [Fact]
    public void Map_nodes_do_not_overlap_and_all_visible_ones_can_be_tapped()
    {
        OpenMapUpTo(45);
        var nodes = Panel.nodes.Where(node => node.nodeDef!.enabled).ToList();
        // The fixed count keeps the loops from passing on a list that is too short. It must change
        // whenever a node is enabled or disabled.
        Assert.Equal(67, nodes.Count);

        foreach (var node in nodes)
        {
            Panel.containerMap.Object.Get<ScrollView>()!.JumpTo(node.Transform);
            RunFrames(1);
            // This works in both directions: a node with a visible icon must receive the touch,
            // and an invisible one must not.
            Assert.Equal(node.spriteIcon.Alpha > 0, node.Object == Touch.At(Finger.On(node.Object)));
            foreach (var other in nodes)
            {
                float distance = Vector3.Distance(other.Transform.LocalPosition, node.Transform.LocalPosition);
                // A node has distance 0 to itself, so that pair is let through.
                Assert.True(other == node || distance > 180, $"{other.nodeID} is too near to {node.nodeID}");
            }
        }
    }

    [Fact]
    public void Every_unlocked_map_node_opens_a_popup()
    {
        OpenMapUpTo(45);

        // There is no daily dungeon if the server didn't answer when the game started. Its node then opens a notice.
        Game.DailyDungeon = null;
        var nodes = Panel.nodes.Where(node => node.nodeDef is { enabled: true } def && def.GetIsUnlocked());
        // The query is lazy and asks for the unlock state, so ToList fixes the selection before
        // the taps can change anything.
        foreach (var node in nodes.ToList())
        {
            TapNode(node.nodeID);
            Assert.True(FrontPopupName is not null, $"Nothing opens at {node.nodeDef!.name}.");
            // Popups and tips are cleared away so that they neither cover the next node nor count
            // as its popup.
            TestHelper.ClosePopups();
            Game.UI.CloseTipText("");
            RunSeconds(AnimationSeconds);
        }
    }

    [Fact]
    public void Tapping_a_locked_node_explains_why_it_is_locked_and_does_not_move_the_hero()
    {
        OpenMapUpTo(8);
        TapNode(10);
        Assert.Equal(("popupConfirmation", 8), (FrontPopupName, MapInfo.curNode));

        Tap("buttonNo");
        // An open node does move the hero, here from 8 to 7, which shows that the unchanged 8
        // above was due to the lock.
        TapNode(7);
        Assert.Equal(("popupNodeBattle", 7), (FrontPopupName, MapInfo.curNode));

        PressBack();
        Assert.Null(FrontPopupName);
    }
}
