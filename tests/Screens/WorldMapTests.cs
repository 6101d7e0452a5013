/*
 * Plays through the world map: walking, fighting, buying entry with tickets and coming back from a
 * game. A test usually prepares a hero with Travel, taps places with TapNode, and then compares
 * the topmost popup, the current panel and the hero's map data. The helpers read the running
 * game's static state afresh, so they follow it as panels and popups change. Time passes only when
 * a helper plays frames, which is why waits stand between a tap and what is expected of it.
 */
using Tests.Bot;
using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

/// Travels on the map, by taps on what can be seen there.
public class WorldMapTests : ScreenStage
{
    static PanelWorldMap Panel => Game.UI.panelWorldMap;
    static MapInfo Map => PlayerManager.CurPlayer.MapInfo;
    /// <summary>
    /// Throws if the panel has no node with this id, so a wrong id ends the test here.
    /// </summary>
    static ButtonNode Node(int id) => Panel.nodes.First(node => node.nodeID == id);
    /// <summary>
    /// Other UI lies over the popups, so its last entry wins over the active popup. Null means that
    /// neither is open.
    /// </summary>
    static string? Popup => (PopupManager.activeOtherUI.LastOrDefault() ?? PopupManager.activePopup)?.Name;

    /// <summary>
    /// Tests the condition before each frame, so a condition may also act, such as making a move in
    /// a battle. The default limit is 60 * 60 = 3600 frames, after which the test fails and names
    /// the panel and popup that it is stuck at.
    /// </summary>
    static void WaitFor(Func<bool> condition, int mostSeconds = 60)
    {
        for (int frame = 0; !condition(); frame++)
        {
            Assert.True(frame < 60 * mostSeconds, $"It doesn't come: {Game.UI.curPanel}, {Popup}");
            Frames(1);
        }
    }

    /// A hero who has done everything on the road up to a place.
    static void Travel(int last)
    {
        // Travel(7) asks for the scene "map7". An unknown scene must fail here, before a later
        // check misleads.
        Assert.True(Tormalyn.Content.Tryout.Show($"map{last}"));
        Seconds(1);
    }

    static void TapNode(int id)
    {
        // A place outside the visible part of the map can't be hit, so the map is scrolled to it
        // first and gets two frames to settle before the tap.
        Panel.containerMap.Object.Get<ScrollView>()!.JumpTo(Node(id).Transform);
        Frames(2);
        Finger.Tap(Node(id).Object);
        Seconds(Moment);
    }

    [Fact, Trait("Speed", "Slow")]
    public void A_new_hero_walks_the_first_places()
    {
        Chance.Seed(5);
        Outfit.Dress(8);
        Game.UI.ShowPanel(UIManager.Panels.GameMode);
        // The buttons of this panel ignore the state of the test until clicks are allowed, so the
        // tap has to wait.
        WaitFor(() => PanelGameMode.canClick);
        TapIn(World.Find("containerAdventure")!, "buttonGo");
        WaitFor(() => Game.UI.curPanel == UIManager.Panels.WorldMap);

        // He is welcomed, and flies over the world to his house. Nothing can be touched meanwhile.
        Assert.Equal("popupInfo", Popup);
        PressBack();
        Assert.Null(Touch.At(Finger.On(Node(45).Object)));
        // The flight is over once a touch at the first place reaches the place itself.
        WaitFor(() => Touch.At(Finger.On(Node(1).Object)) == Node(1).Object);
        Finger.Tap(Node(1).Object);
        Seconds(2.5f);
        Assert.Equal("popupNodeStory", Popup);
        TapIn(PopupManager.activePopup!, "buttonClose");
        // A place that is still being revealed would disturb the taps that follow.
        WaitFor(() => !Panel.nodes.Any(node => node.isNew));

        // The order counts: stage 3 is locked at first and is opened by winning stage 2, just as
        // stage 3 then opens 4.
        foreach (int stage in (int[])[2, 3])
        {
            Assert.Equal(stage, Panel.lastNode?.id);
            Assert.False(Node(stage + 1).nodeDef!.GetIsUnlocked());
            TapNode(stage);
            Assert.Equal("popupNodeBattle", Popup);
            Tap("buttonNormal");
            Assert.Equal((true, stage), (Game.playerActive, Game.ActiveMapNode?.id));

            var player = new Player(Skill.Careful, stage);
            // The player makes one move per frame. Game over ends the wait too, so a lost battle
            // fails at the next line instead of after 300 * 60 = 18000 frames.
            WaitFor(() => { player.Play(); return Popup == "popupPrize" || Game.UI.curPanel == UIManager.Panels.GameOver; }, 300);
            Assert.Equal("popupPrize", Popup);
            Seconds(0.5f);
            TapAnywhere();
            // The buttons fade in, so the tap waits until they are fully visible.
            WaitFor(() => Game.UI.gameOver.containerButtons.Object.Get<Widget>()!.Alpha >= 1);
            while (PopupManager.activePopup is not null) PressBack();
            TapIn(Game.UI.gameOver.containerButtons.Object, "buttonOkay");

            Assert.Equal(UIManager.Panels.WorldMap, Game.UI.curPanel);
            while (PopupManager.activePopup is not null) PressBack();
            Assert.Equal("nodeBattle_1", Node(stage).spriteIcon.SpriteName);
            Assert.True(Node(stage + 1).isNew);
            // The next place takes on its final colour only when its reveal has ended.
            WaitFor(() => !Node(stage + 1).isNew);
            Assert.Equal(Color.White, Node(stage + 1).spriteIcon.Color);
        }
    }

    /// <summary>
    /// The number in the picture's name is not the status: status 5 shows picture 2, while 6 shows
    /// picture 6.
    /// </summary>
    [Theory]
    [InlineData(0, "nodeBattle_0")]
    [InlineData(1, "nodeBattle_1")]
    [InlineData(5, "nodeBattle_2")]
    [InlineData(6, "nodeBattle_6")]
    public void A_stage_shows_how_far_it_is_mastered(int status, string picture)
    {
        Travel(4);
        Map.nodeStatus[3] = status;
        // The status was written past the game, so the panel has to be told to draw it.
        Panel.UpdateContents();
        Assert.Equal(picture, Node(3).spriteIcon.SpriteName);
    }

    [Fact]
    public void Places_stand_apart_and_all_that_are_seen_can_be_touched()
    {
        Travel(45);
        var open = Panel.nodes.Where(node => node.nodeDef!.enabled).ToList();
        Assert.Equal(67, open.Count);
        foreach (var node in open)
        {
            Panel.containerMap.Object.Get<ScrollView>()!.JumpTo(node.Transform);
            Frames(1);
            // Works both ways: a visible place must be what the touch hits, and an invisible one
            // must not be.
            Assert.Equal(node.spriteIcon.Alpha > 0, node.Object == Touch.At(Finger.On(node.Object)));
            // Compares local positions, so scrolling doesn't change the distances. A place is let
            // off only against itself.
            foreach (var other in open)
                Assert.True(other == node || Vector3.Distance(other.Transform.LocalPosition, node.Transform.LocalPosition) > 180, $"{other.nodeID} is too near to {node.nodeID}");
        }
    }

    /// All but the gate of the daily dungeon, which is only open on some days.
    [Fact]
    public void Every_open_place_has_something_to_say()
    {
        Travel(45);
        // The list is made before the first tap, so changes to the map can't disturb the loop.
        foreach (var node in Panel.nodes.Where(node => node.nodeDef is { enabled: true, nodeType: not E.NodeType.Dungeon } place && place.GetIsUnlocked()).ToList())
        {
            TapNode(node.nodeID);
            Assert.True(Popup is not null, $"Nothing opens at {node.nodeDef!.name}.");
            while (PopupManager.activePopup is not null) Game.PopupM.RemoveActivePopup();
            Seconds(Moment);
        }
    }

    [Fact]
    public void A_locked_place_tells_why_and_the_hero_stays()
    {
        Travel(8);
        TapNode(10);
        // Place 10 is locked, so the hero remains at 8. The tap on the open place 7 below does
        // move him.
        Assert.Equal(("popupConfirmation", 8), (Popup, Map.curNode));
        Tap("buttonNo");
        TapNode(7);
        Assert.Equal(("popupNodeBattle", 7), (Popup, Map.curNode));
        PressBack();
        Assert.Null(Popup);
    }

    [Fact]
    public void What_waits_for_masters_takes_no_tap()
    {
        Travel(4);
        TapNode(5);
        var master = PopupManager.activePopup!.Child("containerBG/buttonMaster");
        // After Travel(4) place 5 is not yet won, and a touch on its master button hits something
        // else. At place 4 the same button starts a master game.
        Assert.NotEqual(master, Touch.At(Finger.On(master)));
        PressBack();
        TapNode(4);
        TapIn(PopupManager.activePopup!, "containerBG/buttonMaster");
        Assert.Equal((true, true), (Game.playerActive, Game.ActiveGameMode!.isMaster));
    }

    /// <summary>
    /// Without a ticket a confirmation comes up and no game starts. Otherwise one ticket goes, 3 to
    /// 2, and no popup remains. A null answer therefore also stands for a running game.
    /// </summary>
    [Theory]
    [InlineData(0, "popupConfirmation", 0)]
    [InlineData(1, null, 0)]
    [InlineData(3, null, 2)]
    public void A_challenge_costs_a_ticket(int tickets, string? answer, int left)
    {
        Travel(7);
        PlayerManager.CurPlayer.currencyChallengeTickets = tickets;
        TapNode(46);
        Assert.Equal("popupNodeChallenge", Popup);
        Tap("buttonPlay");
        Assert.Equal((answer, left, answer is null), (Popup, PlayerManager.CurPlayer.currencyChallengeTickets, Game.playerActive));
    }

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
        // Ends at the consolation prize or, once the game has stopped, at the result. The player
        // makes no more moves when the result is open.
        WaitFor(() =>
        {
            if (PopupManager.activePopup?.Get<PopupConsolationPrize>() is not null) return true;
            if (Popup != "popupChallengeOver") player.Play();
            return !Game.playerActive && Popup == "popupChallengeOver";
        }, 900);
        // Whoever has won nothing opens a chest first.
        while (Popup != "popupChallengeOver") { TapAnywhere(); PressBack(); }
        var result = PopupManager.activePopup!.Get<PopupChallengeOver>()!;
        Assert.Equal((name, Plain.Text(Game.PlayerM.score)), (result.labelName.Text, result.labelScore.Text));
        Seconds(1);
        TapIn(result.Object, "containerBG/buttonClose");
        Assert.Equal((UIManager.Panels.WorldMap, place), (Game.UI.curPanel, Map.curNode));
        Assert.Equal(Node(place).Object, Touch.At(Finger.On(Node(place).Object)));
    }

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
        // The second game in the list doesn't start, and the ticket count below shows that trying
        // it cost nothing.
        Assert.False(Game.playerActive);
        Finger.Tap(gallery.miniGameModes[0].root);
        Seconds(Moment);
        Tap("Play");
        // Asks for the same game again while it is starting. The count must still fall only from 5
        // to 4.
        gallery.Play();
        Seconds(1);
        Assert.Equal((true, 4, 46), (Game.playerActive, PlayerManager.CurPlayer.currencyChallengeTickets, Game.ActiveMapNode?.id));

        Game.StopGame();
        Seconds(1);
        Assert.Equal("popupChallengeOver", Popup);
        TapIn(PopupManager.activePopup!, "containerBG/buttonClose");
        // Entered from the gallery, the game returns to the mode panel and not to the map, and the
        // gallery then opens again by itself.
        Assert.Equal(UIManager.Panels.GameMode, Game.UI.curPanel);
        WaitFor(() => Popup == "popupMiniGames");
    }

    [Fact]
    public void Who_wins_nothing_taps_a_chest_open()
    {
        Travel(7);
        Game.ActiveMapNode = Node(46).nodeDef;
        Game.PlayerM.score = 500;
        // With the prizes of this place marked as collected there is nothing left to win, which is
        // what brings up the consolation prize.
        foreach (int prize in Node(46).nodeDef!.mapNodePrizes!) Map.prizesCollected[prize] = 1;
        Assert.True(Game.MapM.CheckForConsolationPrize(Node(46).nodeDef!));
        Seconds(Moment);
        var popup = PopupManager.activePopup!.Get<PopupConsolationPrize>()!;
        int prizeId = popup.prizeDef!.id;
        // Set back to 0, so that the moment of collecting can be seen below.
        Map.prizesCollected[prizeId] = 0;
        int taps = 0;
        for (; popup.spriteChest.currClicks < popup.spriteChest.clicksToOpen; taps++) TapAnywhere();
        Assert.InRange(taps, 3, 5);
        // A tap right after the chest has opened must not collect the prize yet. The same tap does
        // so 1.5 seconds later.
        TapAnywhere();
        Assert.Equal(0, Map.prizesCollected[prizeId]);
        Seconds(1.5f);
        TapAnywhere();
        Assert.Equal((1, "popupPrize"), (Map.prizesCollected[prizeId], Popup));
        Tap("buttonOkay");
        Assert.Equal("popupChallengeOver", Popup);
    }

    /// <summary>
    /// Presses and releases in the middle of the screen, whatever lies there, and then plays 0.1 *
    /// 60 = 6 frames.
    /// </summary>
    static void TapAnywhere()
    {
        Input.MovePointer(new Vector2(Camera.ScreenWidth, Camera.ScreenHeight) / 2);
        Input.PressPointer();
        Input.ReleasePointer();
        Seconds(0.1f);
    }
}
