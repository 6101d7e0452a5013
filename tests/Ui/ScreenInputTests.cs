/*
 * Drives the game's user interface with a simulated finger and checks which panel, popup and hero
 * values result. A test sets the hero's fields, opens a screen, taps or presses back, lets game
 * time run and then reads the shared state of Game, PopupManager and Hero. The kind of tap decides
 * what is tested: Tap waits until the position no longer counts as a double tap and then runs the
 * animation time, while Finger.Tap and TapAt do not wait, so the next step can fall into a running
 * animation. Swapping one for the other can make a test pass without checking its case.
 */
using Tests.Screens;
using Tormalyn;
using Tormalyn.Content;

namespace Tests.Ui;

/// <summary>Tests taps on panels and popups: double taps, taps on covered buttons and taps during animations.</summary>
public class ScreenInputTests : PanelPlayerTestBase
{
    static UIManager.Panels CurPanel => Game.UI.curPanel;
    /// <summary>
    /// The exclamation mark only silences the compiler, so tests that expect no popup read
    /// PopupManager.FrontPopup directly.
    /// </summary>
    static SceneObject FrontPopup => PopupManager.FrontPopup!;

    /// <summary>
    /// Searches by object name instead of by path. Single throws if no touch area or more than one
    /// has this name, so an ambiguous name fails the test.
    /// </summary>
    static SceneObject FindTouchArea(SceneObject screen, string name) =>
        screen.All<TouchArea>().Single(area => area.Object.Name == name).Object;

    /// <summary>
    /// xUnit creates a new instance for each test case, so this runs before each row. Tests that
    /// need another level overwrite it afterwards.
    /// </summary>
    public ScreenInputTests() => SetUpHero(level: 2);

    /// <summary>Taps a position, even if there is no button.</summary>
    static void TapAt(Vector2 position)
    {
        // Unlike Tap, this does not wait for the double tap period to end, so the game may ignore
        // the tap. Tests with exact timing have to count the two frames.
        Finger.TapAt(position);
        RunFrames(2);
    }

    static void StartRun()
    {
        Hero.sawTutorial = true;
        Game.StartGame(Game.Data.gameModes.gameModeData[ModeId.Classic]);
        RunSeconds(2);
    }

    static void OpenGameModes()
    {
        Game.UI.ShowPanel(UIManager.Panels.GameMode);
        RunSeconds(1.5f);
    }

    [Fact]
    public void Skills_button_pauses_the_run_until_the_skills_are_closed()
    {
        Hero.skillPoints = 3;
        StartRun();
        Tap(Game.UI.hud.GetChild("containerSkills/button"));
        // The skills popup has to be in front after this tap, with the clock still paused. Only
        // the back key afterwards may resume the run.
        Tap("buttonNo");
        Assert.Equal("popupSkills", FrontPopup.Name);
        Assert.True(Game.Clock.isPaused);
        PressBack();
        Assert.False(Game.Clock.isPaused);
    }

    [Fact]
    public void Run_continues_only_after_all_pausing_popups_are_closed()
    {
        StartRun();
        Tap("buttonPause");
        // Two dialogs on top of the pause popup give several popups that each need the clock to
        // stay paused.
        for (int i = 0; i < 2; i++)
        {
            Game.PopupM.CreateCharDialog(Game.Data.dialog.dialogData[DialogId.GoblinKing], ignoreDialogOption: true);
        }

        Game.PopupM.RemovePopup(PopupManager.activePopup!);
        RunFrames(1);
        // The clock is checked before each back press, so resuming while anything is left in
        // activeOtherUI fails. The loop ends only when the back presses have emptied that list.
        while (PopupManager.activeOtherUI.Count > 0)
        {
            Assert.True(Game.Clock.isPaused);
            PressBack();
        }

        Assert.False(Game.Clock.isPaused);
    }

    [Theory]
    [InlineData(GearId.WoodenClub, GearId.FrostHammer, true)]
    [InlineData(GearId.LeatherArmor, GearId.LeatherArmor + 1, false)]
    public void Buy_button_applies_to_the_gear_that_was_shown_when_it_was_tapped(
        int shownGear, int nextGear, bool isEquippedAfterwards)
    {
        // In the first row the club is not owned, so the button buys and equips it. In the second
        // row the armor is owned and already worn, so the same button takes it off and costs
        // nothing.
        var gear = Game.Data.gear.gearData[shownGear];
        Hero.currentGold = 100;
        Hero.ownedGear[GearId.WoodenClub] = false;
        Hero.ownedGear[GearId.LeatherArmor] = true;
        var sword = Game.Data.gear.gearData[GearId.TrainingSword];
        var armor = Game.Data.gear.gearData[GearId.LeatherArmor];
        Hero.curGear = [sword, null, armor, null, null];

        var shop = Open("popupGearShop").Get<PopupShopGear>()!;
        shop.UpdateTabSelection(shownGear == GearId.WoodenClub ? 0 : 1);
        shop.UpdateGearInformation(gear);
        var nextTile = shop.gridIcons.Single(tile => tile.id == nextGear);
        // The tile has to be scrolled into view first, because it is tapped at its position on the
        // screen.
        shop.scrollGear.JumpTo(nextTile.Transform);
        RunSeconds(1);

        // Finger.Tap leaves the click animation running, so the other gear is selected before the
        // button takes effect. With Tap, the purchase would be over by then.
        Finger.Tap(shop.cmpShopGearInfo.buttonBuy.Object);
        Tap(nextTile.GetChild("buttonSelect"));
        Assert.Equal(isEquippedAfterwards, Game.GearM.IsGearEquipped(gear));
        Assert.False(Hero.ownedGear[GearId.FrostHammer]);
        Assert.Equal(isEquippedAfterwards ? 100 - gear.cost : 100, Hero.currentGold);
    }

    [Fact]
    public void Button_does_nothing_if_its_screen_is_covered_during_its_click_animation()
    {
        OpenTab<CmpCharacter>();
        // The popup opens while the click of PLAY is still being animated. Open then runs 0.3
        // seconds, which gives a wrongly surviving click time to change the panel.
        Finger.Tap("buttonPlay");
        Open("popupInfo");
        Assert.Equal(UIManager.Panels.Player, CurPanel);
    }

    /// <summary>
    /// Each row: the screens to open, the button to tap twice, the seconds between the taps, and the popup that is open
    /// afterwards. Otherwise, the second tap would hit the slot of an empty hero, PLAY, ERASE HERO or a buy button.
    /// </summary>
    [Theory]
    [InlineData("popupOptions", "popupOptions/containerButtons/buttonOkay", 0.3f, null)]
    [InlineData("panelPlayer popupAttributes", "buttonOkay", 0.5f, null)]
    [InlineData("panelPlayer popupOptions popupMoreOptions", "popupMoreOptions/containerBG/buttonOkay", 0.5f, "popupOptions")]
    [InlineData("panelPlayer", "cmpGear1/button", 0.2f, "popupGearShop")]
    public void Second_tap_of_a_double_tap_does_not_trigger_the_button_that_appears_there(
        string screens, string button, float seconds, string? expectedPopup)
    {
        // Enough gold for an accidental purchase to go through, so that it would show up in the
        // final comparison.
        Hero.currentGold = 90_000;
        foreach (string screen in screens.Split(' ')) Open(screen);
        RunSeconds(1);
        var panel = CurPanel;
        // Stored before the first tap, because the button may be gone by the second one.
        var position = Finger.On(World.GetChild(button));
        TapAt(position);
        // TapAt has already run two frames of 1/60 second. For 0.3 seconds between the taps, about
        // 0.267 are left to wait.
        RunSeconds(seconds - 2 / 60f);
        TapAt(position);
        RunSeconds(1);
        Assert.Equal(panel, CurPanel);
        Assert.Equal(expectedPopup, PopupManager.FrontPopup?.Name);
        Assert.Equal(90_000, Hero.currentGold);
    }

    [Fact]
    public void Stacked_popups_can_be_closed_by_tapping_the_same_position_every_0_6_seconds()
    {
        for (int i = 0; i < 4; i++) Open("popupInfo");
        RunSeconds(1);
        var position = Finger.On(FrontPopup.GetChild("containerBG/buttonOkay"));
        // Four taps for four popups: if a single one were ignored as a double tap, a popup would
        // be left at the end.
        for (int i = 0; i < 4; i++)
        {
            TapAt(position);
            RunSeconds(0.6f);
        }

        Assert.Null(PopupManager.FrontPopup);
    }

    [Theory]
    [InlineData("popupGearShop", "buttonClose", 0.3f)]
    [InlineData("popupBundlesOffer", "Main/buttonClose", 0.6f)]
    public void Next_button_can_be_clicked_as_soon_as_the_popup_above_it_has_closed(
        string popup, string button, float seconds)
    {
        OpenTab<CmpCharacter>();
        Open(popup);
        RunSeconds(1);
        TapAt(Finger.On(FrontPopup.GetChild(button)));
        // The pointer already rests on PLAY while the popup closes, so the button has to react
        // without the pointer entering it afterwards.
        Input.MovePointer(Finger.On(World.GetChild("buttonPlay")));
        RunSeconds(seconds);
        // Tap would wait out a double tap period and hide the delay that this test is meant to
        // find.
        Finger.Tap("buttonPlay");
        RunSeconds(1);
        Assert.NotEqual(UIManager.Panels.Player, CurPanel);
    }

    /// <summary>
    /// The scroll bar of the list appears under the player's finger, and would react to a press immediately.
    /// </summary>
    [Fact]
    public void Double_tap_on_the_skills_button_does_not_scroll_the_list_of_skills()
    {
        Hero.level = 10;
        Hero.skillPoints = 3;
        StartRun();
        var position = Finger.On(Game.UI.hud.GetChild("containerSkills/button"));
        for (int i = 0; i < 2; i++)
        {
            TapAt(position);
            RunSeconds(0.3f);
        }

        // Progress 0 means that the list is still at its start, although the second tap landed
        // where the scroll bar may be.
        Assert.Equal(0, FrontPopup.Get<PopupSkills>()!.scrollView.Progress);
    }

    /// <summary>
    /// Each row: the screens to open, an offset from the center of the last button, and the buttons to tap. After that,
    /// the player keeps tapping near the corner of the last button, slowly enough for each tap to count.
    /// </summary>
    [Theory]
    [InlineData("popupChallengeOver popupPrize", 60, 50, "popupPrize/containerBG/buttonOkay")]
    [InlineData("popupDungeonMain popupDungeonReward", 60, -50, "popupDungeonReward/container/buttonOkay")]
    [InlineData("panelPlayer", 220, 50, "buttonTab2", "cmpPetCharmIcon2/spriteIcon", "container0/buttonBuy")]
    [InlineData("panelPlayer popupLegend", 60, 50, "popupLegend/containerBG/buttonYes")]
    [InlineData("panelPlayer popupOptions", 60, 50, "buttonDelete", "buttonYes")]
    public void Buttons_for_irreversible_actions_do_not_appear_where_the_player_has_just_tapped(
        string screens, float offsetX, float offsetY, params string[] buttons)
    {
        Hero.currentGold = 500_000;
        Hero.currencyChallengeTickets = 5;
        Hero.KeyItemInfo.keyItems[KeyItemId.Leash] = 1;
        Hero.PetInfo.petLevels[PetId.Fairy] = 5;
        foreach (string screen in screens.Split(' ')) Open(screen);
        Hero.level = 100;
        // The buttons before the last one only lead to it and are tapped normally. Just the last
        // one is tapped off its center, where a button of the next screen could appear.
        foreach (string button in buttons[..^1]) Tap(button);
        var position = Finger.On(World.GetChild(buttons[^1])) + new Vector2(offsetX, offsetY);
        TapAt(position);
        RunSeconds(1);
        // Taken after the last button has had a second to act, so its own effect is not counted.
        // Including Hero itself also detects a change to another current hero, for example after a
        // deletion.
        var valuesBefore = (Hero, Hero.level, Hero.currentGold, Hero.currencyChallengeTickets);
        for (int i = 0; i < 4; i++)
        {
            TapAt(position);
            RunSeconds(1);
        }

        Assert.Equal(valuesBefore, (Hero, Hero.level, Hero.currentGold, Hero.currencyChallengeTickets));
        Assert.False(Game.playerActive);
    }

    [Fact]
    public void Item_can_be_used_immediately_after_a_popup_was_closed_during_a_fight()
    {
        Hero.curUseItems[0] = ItemId.HPPotion;
        Hero.ownedUseItems[ItemId.HPPotion] = 2;
        StartRun();
        Game.PlayerM.stamina = 1;
        Tap("buttonPause");
        var itemPosition = Finger.On(Game.UI.hud.buttonUseItems[0].Object);
        // The pointer is placed before the popup closes, so that no time passes between closing
        // and tapping.
        Input.MovePointer(itemPosition);
        // PressBack would run another 0.3 seconds. Pressing the key directly lets WaitFor stop as
        // soon as the popup is gone.
        Input.Press(Key.Escape);
        Input.Release(Key.Escape);
        WaitFor(() => PopupManager.FrontPopup is null);
        TapAt(itemPosition);
        Assert.Equal(1, Hero.ownedUseItems[ItemId.HPPotion]);
    }

    [Fact]
    public void HUD_buttons_do_not_wait_for_the_click_animation_of_another_button()
    {
        StartRun();
        Open("CmpShoutoutOffer");
        RunSeconds(3);
        // Neither tap is followed by a wait, so the pause button is tapped while the first button
        // is still animating.
        Finger.Tap(Game.UI.hud.shoutOutOffer.GetChild("Button"));
        Finger.Tap("buttonPause");
        Assert.Equal("popupOptions", FrontPopup.Name);
    }

    /// <summary>
    /// At 60 frames per second, 14 frames are about 0.23 seconds and 20 are about 0.33, so the back
    /// key comes shortly before and shortly after the 0.3 seconds allowed for a click animation.
    /// </summary>
    [Theory]
    [InlineData(14)]
    [InlineData(20)]
    public void Back_key_does_not_cancel_a_game_mode_that_was_already_chosen(int framesLater)
    {
        Hero.sawTutorial = true;
        OpenGameModes();
        Tap(PanelGameMode.Instance.buttonEndless.Object);
        RunSeconds(1);
        Finger.Tap(PanelGameMode.Instance.buttonClassic.Object);
        RunFrames(framesLater);
        PressBack();
        RunSeconds(1);
        Assert.True(Game.playerActive);
        Assert.Equal(UIManager.Panels.HUD, CurPanel);
    }

    [Fact]
    public void Daily_dungeon_starts_from_a_world_map_that_was_opened_from_the_game_modes()
    {
        Hero.sawTutorial = true;
        Tryout.Show("map45");
        OpenGameModes();
        Tap(PanelGameMode.Instance.buttonAdventure.Object);
        RunSeconds(3);
        var dungeonNode = Game.UI.panelWorldMap.nodes.Single(node => node.nodeID == NodeId.DailyDungeon);
        // The node may lie outside the visible part of the map, and a tap needs its position on
        // the screen.
        Game.UI.panelWorldMap.containerMap.Object.Get<ScrollView>()!.JumpTo(dungeonNode.Transform);
        RunFrames(2);
        Tap(dungeonNode.Object);
        TapChild(FrontPopup, "containerBG/buttonPlay");
        // FrontPopup is read again here, because the tap on buttonPlay has brought up another
        // popup to confirm.
        TapChild(PopupManager.FrontPopup!, "containerBG/buttonYes");
        Assert.True(Game.playerActive);
        Assert.Equal(E.GameModes.DailyDungeon, Game.ActiveGameMode?.gameType);
    }

    [Fact]
    public void Game_over_panel_ignores_taps_until_its_buttons_are_visible()
    {
        Open("panelGameOver");
        TapAt(Finger.On(Game.UI.gameOver.containerButtons.GetChild("buttonOkay")));
        RunSeconds(AnimationSeconds);
        Assert.Equal(UIManager.Panels.GameOver, CurPanel);
    }

    [Theory]
    [InlineData("popupOptions", "sliderMusic")]
    [InlineData("popupOptions", "buttonOkay")]
    [InlineData("popupPause", "veil")]
    public void Tap_on_a_popup_does_not_close_the_panel_below(string popup, string touchArea)
    {
        Open("panelLevelEnd");
        RunSeconds(12);
        // The rows hit a slider, a button and the veil. If the tap also reached the level end
        // panel, labelTap would no longer be active.
        TapAt(Finger.On(FindTouchArea(Open(popup), touchArea)));
        RunSeconds(AnimationSeconds);
        Assert.True(Game.UI.panelLevelEnd.labelTap.Object.IsActive);
    }

    [Theory]
    [InlineData("popupMiniGames", "Close")]
    [InlineData("popupQuest", "Close")]
    [InlineData("popupBundlesOffer", "buttonClose")]
    public void Sliding_popup_closes_itself_and_not_a_popup_that_was_opened_meanwhile(string popup, string button)
    {
        // Kept in a variable because popupInfo is in front later, while this popup is still
        // sliding out.
        var screen = Open(popup);
        RunSeconds(4);
        Tap(FindTouchArea(screen, button));
        Open("popupInfo");
        // Tap and Open each run 0.3 seconds after acting, so the sliding popup has about 0.6
        // seconds to remove itself, and only itself.
        Assert.Equal("popupInfo", Assert.Single(Game.PopupM.activePopups).Name);
    }

    [Fact]
    public void Mini_game_gallery_ignores_taps_on_its_games_while_it_is_closing()
    {
        var gallery = Open("popupMiniGames").Get<PopupMiniGames>()!;
        Finger.Tap(FindTouchArea(gallery.Object, "Close"));
        // 16 frames are about 0.27 seconds, so the gallery is still closing when its first game is
        // tapped.
        RunFrames(16);
        TapAt(Finger.On(gallery.miniGameModes[0].root));
        RunSeconds(1);
        Assert.Equal(-1, gallery.selectedMode);
    }

    [Fact]
    public void Closing_a_challenge_result_always_leads_back_to_the_world_map()
    {
        var result = Open("popupChallengeOver");
        // Showing the HUD below the popup makes a return to the world map visible as a change of
        // panel.
        Game.UI.ShowPanel(UIManager.Panels.HUD);
        result.Get<PopupChallengeOver>()!.buttonLeaderboard.Object.SetActive(true);
        RunFrames(1);
        Finger.Tap(FindTouchArea(result, "buttonLeaderboard"));
        Tap(FindTouchArea(result, "buttonClose"));
        // Two outcomes are allowed. If the popup is gone, the world map must be shown; if the
        // leaderboard tap kept it open, the panel below must be unchanged.
        Assert.Equal(result.Exists() ? UIManager.Panels.HUD : UIManager.Panels.WorldMap, CurPanel);
    }

    [Fact]
    public void Bonus_box_found_while_the_HUD_is_hidden_can_be_opened_later()
    {
        StartRun();
        var offer = Game.UI.hud.shoutOutOffer;
        bool hasOpened = false;
        Game.UI.HidePanel();
        var box = new BonusBoxDef { baseGold = 10 };
        // The content is set while the HUD is hidden. The callback may run only later, when the
        // button is tapped on the HUD shown again.
        offer.SetContent(new Vector2(1, 6), "lootchest_icon_4_1", () => hasOpened = true, box);
        Game.UI.ShowPanel(UIManager.Panels.HUD);
        Tap(offer.GetChild("Button"));
        RunSeconds(1);
        Assert.True(hasOpened);
    }

    /// <summary>
    /// The hero gets money while a popup is open. The screen below has to show the same values as if it were opened
    /// afterwards.
    /// </summary>
    [Theory]
    [InlineData("panelPlayer")]
    [InlineData("panelWorldMap")]
    [InlineData("popupGearShop")]
    [InlineData("popupItems")]
    [InlineData("popupSpells")]
    [InlineData("popupHolidayShop")]
    [InlineData("popupNodeChallenge")]
    public void Screen_shows_current_values_after_the_popup_above_it_was_closed(string screenName)
    {
        // Starting from zero makes the later amounts differ, so a screen that shows any of them
        // has to change its display.
        Hero.currentGold = 0;
        Hero.currencyEpicCoins = 0;
        Hero.currencyChallengeTickets = 0;
        Hero.skillPoints = 0;
        Hero.crusades = [.. CrusadeManager.GenerateDailyCrusades(Hero, 1)];
        Hero.KeyItemInfo.keyItems[KeyItemId.EpicKey] = 1;

        var screen = OpenScreen();
        var before = ReadDisplay();
        Open("popupInfo");
        Hero.currentGold = 90_000;
        Hero.currencyEpicCoins = 700;
        Hero.currencyChallengeTickets = 5;
        Hero.skillPoints = 2;
        Hero.crusades[0].status = CrusadeStatus.completed;
        PressBack();
        var refreshed = ReadDisplay();
        // Proves that the display depends on the changed values. Without this, a screen that never
        // refreshes could pass unnoticed.
        Assert.NotEqual(before, refreshed);

        // A popup has to be removed before it is opened again for comparison. Panels skip this
        // step.
        if (screen == PopupManager.activePopup) Game.PopupM.RemovePopup(screen);
        screen = OpenScreen();
        Assert.Equal(ReadDisplay(), refreshed);

        // Open() would give the hero money before it opens one of the first two screens.
        SceneObject OpenScreen()
        {
            switch (screenName)
            {
                case "popupHolidayShop":
                    PopupManager.ShowHolidayShop();
                    break;
                case "popupNodeChallenge":
                    Game.MapM.DoNodeAction(Game.MapM.GetMapNodeByID(NodeId.OozeArmy)!);
                    break;
                default:
                    Open(screenName);
                    break;
            }

            RunSeconds(4);
            return World.GetChild(screenName);
        }

        // Reads whatever the variable screen holds at the time of the call, so it has to be
        // assigned first. Colors are included because a price may change its color while its text
        // stays the same.
        string[] ReadDisplay() =>
        [
            .. screen.All<Label>().Select(
                label => $"{label.Object.Name}: {label.Text} {label.Color.R}/{label.Color.G}"),
            .. screen.All<Picture>().Select(picture => picture.Object.Name).Where(name => name.Contains("Notif")),
        ];
    }

    [Fact]
    public void Tap_hits_the_last_object_in_the_tree_even_if_another_one_was_created_later()
    {
        static Node CreateButton(string name, bool active = true) =>
            new Image(name, "white", size: (200, 200), active: active) { With<TouchArea>() };

        // The order in the tree is late, list with cell, top. Activating late and building cell
        // happen after top exists, so a hit test that went by age would pick one of them instead
        // of top.
        var container = new Box("sheet")
        {
            With<Layer>(l => l.Depth = 900),
            CreateButton("late", active: false),
            new Box("list"),
            CreateButton("top"),
        }.BuildAsChildOf(Game.UI.uiCamera.Transform);
        RunFrames(1);
        container.GetChild("late").SetActive(true);
        CreateButton("cell").BuildAsChildOf(container.GetChild("list").Transform);
        Assert.Equal("top", Touch.At(Finger.On(container))?.Name);
    }
}
