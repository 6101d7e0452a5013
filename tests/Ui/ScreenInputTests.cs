using Tests.Screens;
using Tormalyn;
using Tormalyn.Content;

namespace Tests.Ui;

/// <summary>How panels and popups handle double taps, covered buttons and taps during animations.</summary>
public class ScreenInputTests : PanelPlayerTestBase
{
    static UIManager.Panels Shown => Game.UI.curPanel;
    static SceneObject Top => PopupManager.FrontPopup!;
    static SceneObject Below(SceneObject window, string name) => window.All<TouchArea>().Single(area => area.Object.Name == name).Object;

    public ScreenInputTests() => SetUpHero(level: 2);

    /// <summary>Taps a position, no matter what is there.</summary>
    static void TouchAt(Vector2 at)
    {
        Finger.TapAt(at);
        RunFrames(2);
    }

    static void Run()
    {
        Hero.sawTutorial = true;
        Game.StartGame(Game.Data.gameModes.gameModeData[ModeId.Classic]);
        RunSeconds(2);
    }

    static void OpenCards()
    {
        Game.UI.ShowPanel(UIManager.Panels.GameMode);
        RunSeconds(1.5f);
    }

    [Fact]
    public void The_skills_button_stops_a_new_heros_run_until_the_skills_are_closed()
    {
        Hero.skillPoints = 3;
        Run();
        Tap(Game.UI.hud.GetChild("containerSkills/button"));
        Tap("buttonNo");
        Assert.Equal(("popupSkills", true), (Top.Name, Game.Clock.isPaused));
        PressBack();
        Assert.False(Game.Clock.isPaused);
    }

    [Fact]
    public void The_run_goes_on_when_the_last_thing_that_stopped_it_has_gone()
    {
        Run();
        Tap("buttonPause");
        for (int i = 0; i < 2; i++)
            Game.PopupM.CreateCharDialog(Game.Data.dialog.dialogData[DialogId.GoblinKing], ignoreDialogOption: true);
        Game.PopupM.RemovePopup(PopupManager.activePopup!);
        RunFrames(1);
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
    public void Buying_and_taking_off_is_done_to_the_piece_that_was_shown(int shown, int tappedNext, bool isWornThen)
    {
        var gear = Game.Data.gear.gearData[shown];
        Hero.currentGold = 100;
        Hero.ownedGear[GearId.WoodenClub] = false;
        Hero.ownedGear[GearId.LeatherArmor] = true;
        Hero.curGear = [Game.Data.gear.gearData[GearId.TrainingSword], null, Game.Data.gear.gearData[GearId.LeatherArmor], null, null];
        var shop = Open("popupGearShop").Get<PopupShopGear>()!;
        shop.UpdateTabSelection(shown == GearId.WoodenClub ? 0 : 1);
        shop.UpdateGearInformation(gear);
        var next = shop.gridIcons.Single(tile => tile.id == tappedNext);
        shop.scrollGear.JumpTo(next.Transform);
        RunSeconds(1);

        Finger.Tap(shop.cmpShopGearInfo.buttonBuy.Object);
        Tap(next.GetChild("buttonSelect"));
        Assert.Equal((isWornThen, false), (Game.GearM.IsGearEquipped(gear), (bool)Hero.ownedGear[GearId.FrostHammer]));
        Assert.Equal(isWornThen ? 100 - gear.cost : 100, Hero.currentGold);
    }

    [Fact]
    public void A_button_whose_screen_is_covered_while_it_pops_does_nothing()
    {
        OpenTab<CmpCharacter>();
        Finger.Tap("buttonPlay");
        Open("popupInfo");
        Assert.Equal(UIManager.Panels.Player, Shown);
    }

    /// <summary>
    /// Behind the four buttons lie the slot of an empty hero, PLAY, ERASE HERO, and an armor that can be bought.
    /// </summary>
    [Theory]
    [InlineData("popupOptions", "popupOptions/containerButtons/buttonOkay", 0.3f, null)]
    [InlineData("panelPlayer popupAttributes", "buttonOkay", 0.5f, null)]
    [InlineData("panelPlayer popupOptions popupMoreOptions", "popupMoreOptions/containerBG/buttonOkay", 0.5f, "popupOptions")]
    [InlineData("panelPlayer", "cmpGear1/button", 0.2f, "popupGearShop")]
    public void A_second_tap_at_the_same_place_does_nothing(string screens, string button, float apart, string? front)
    {
        Hero.currentGold = 90_000;
        foreach (string screen in screens.Split(' ')) Open(screen);
        RunSeconds(1);
        var panel = Shown;
        var at = Finger.On(World.GetChild(button));
        TouchAt(at);
        RunSeconds(apart - 2 / 60f);
        TouchAt(at);
        RunSeconds(1);
        Assert.Equal((panel, front, 90_000), (Shown, PopupManager.FrontPopup?.Name, Hero.currentGold));
    }

    [Fact]
    public void A_row_of_cards_is_closed_as_fast_as_he_can_see_them()
    {
        for (int i = 0; i < 4; i++) Open("popupInfo");
        RunSeconds(1);
        var at = Finger.On(Top.GetChild("containerBG/buttonOkay"));
        for (int i = 0; i < 4; i++)
        {
            TouchAt(at);
            RunSeconds(0.6f);
        }

        Assert.Null(PopupManager.FrontPopup);
    }

    [Theory]
    [InlineData("popupGearShop", "buttonClose", 0.3f)]
    [InlineData("popupBundlesOffer", "Main/buttonClose", 0.6f)]
    public void A_mouse_may_be_at_the_next_button_before_the_window_has_gone(string popup, string button, float apart)
    {
        OpenTab<CmpCharacter>();
        Open(popup);
        RunSeconds(1);
        TouchAt(Finger.On(Top.GetChild(button)));
        Input.MovePointer(Finger.On(World.GetChild("buttonPlay")));
        RunSeconds(apart);
        Finger.Tap("buttonPlay");
        RunSeconds(1);
        Assert.NotEqual(UIManager.Panels.Player, Shown);
    }

    /// <summary>
    /// The scroll bar of the list appears under the player's finger, and would react to a press immediately.
    /// </summary>
    [Fact]
    public void A_second_tap_on_the_skills_button_leaves_the_list_at_its_beginning()
    {
        Hero.level = 10;
        Hero.skillPoints = 3;
        Run();
        var at = Finger.On(Game.UI.hud.GetChild("containerSkills/button"));
        for (int i = 0; i < 2; i++)
        {
            TouchAt(at);
            RunSeconds(0.3f);
        }

        Assert.Equal(0, Top.Get<PopupSkills>()!.scrollView.Progress);
    }

    /// <summary>
    /// The player taps near the corner of the button that they tapped last, late enough for the tap to count.
    /// </summary>
    [Theory]
    [InlineData("popupChallengeOver popupPrize", 60, 50, "popupPrize/containerBG/buttonOkay")]
    [InlineData("popupDungeonMain popupDungeonReward", 60, -50, "popupDungeonReward/container/buttonOkay")]
    [InlineData("panelPlayer", 220, 50, "buttonTab2", "cmpPetCharmIcon2/spriteIcon", "container0/buttonBuy")]
    [InlineData("panelPlayer popupLegend", 60, 50, "popupLegend/containerBG/buttonYes")]
    [InlineData("panelPlayer popupOptions", 60, 50, "buttonDelete", "buttonYes")]
    public void What_is_taken_for_good_lies_clear_of_what_was_tapped_before(string screens, float right, float up, params string[] buttons)
    {
        Hero.currentGold = 500_000;
        Hero.currencyChallengeTickets = 5;
        Hero.KeyItemInfo.keyItems[KeyItemId.Leash] = 1;
        Hero.PetInfo.petLevels[PetId.Fairy] = 5;
        foreach (string screen in screens.Split(' ')) Open(screen);
        Hero.level = 100;
        foreach (string button in buttons[..^1]) Tap(button);
        var at = Finger.On(World.GetChild(buttons[^1])) + new Vector2(right, up);
        TouchAt(at);
        RunSeconds(1);
        var had = (Hero, Hero.level, Hero.currentGold, Hero.currencyChallengeTickets, false);
        for (int i = 0; i < 4; i++)
        {
            TouchAt(at);
            RunSeconds(1);
        }

        Assert.Equal(had, (Hero, Hero.level, Hero.currentGold, Hero.currencyChallengeTickets, Game.playerActive));
    }

    [Fact]
    public void A_fight_waits_for_no_window()
    {
        Hero.curUseItems[0] = ItemId.HPPotion;
        Hero.ownedUseItems[ItemId.HPPotion] = 2;
        Run();
        Game.PlayerM.stamina = 1;
        Tap("buttonPause");
        var potion = Finger.On(Game.UI.hud.buttonUseItems[0].Object);
        Input.MovePointer(potion);
        Input.Press(Key.Escape);
        Input.Release(Key.Escape);
        WaitFor(() => PopupManager.FrontPopup is null);
        TouchAt(potion);
        Assert.Equal(1, Hero.ownedUseItems[ItemId.HPPotion]);
    }

    [Fact]
    public void In_a_fight_no_button_waits_for_another()
    {
        Run();
        Open("CmpShoutoutOffer");
        RunSeconds(3);
        Finger.Tap(Game.UI.hud.shoutOutOffer.GetChild("Button"));
        Finger.Tap("buttonPause");
        Assert.Equal("popupOptions", Top.Name);
    }

    [Theory]
    [InlineData(14)]
    [InlineData(20)]
    public void Once_a_card_is_taken_there_is_no_way_back(int framesLater)
    {
        Hero.sawTutorial = true;
        OpenCards();
        Tap(PanelGameMode.Instance.buttonEndless.Object);
        RunSeconds(1);
        Finger.Tap(PanelGameMode.Instance.buttonClassic.Object);
        RunFrames(framesLater);
        PressBack();
        RunSeconds(1);
        Assert.Equal((true, UIManager.Panels.HUD), (Game.playerActive, Shown));
    }

    [Fact]
    public void The_gate_on_the_map_leads_into_the_dungeon_for_who_came_by_the_cards()
    {
        Hero.sawTutorial = true;
        Tryout.Show("map45");
        OpenCards();
        Tap(PanelGameMode.Instance.buttonAdventure.Object);
        RunSeconds(3);
        var gate = Game.UI.panelWorldMap.nodes.Single(node => node.nodeID == NodeId.DailyDungeon);
        Game.UI.panelWorldMap.containerMap.Object.Get<ScrollView>()!.JumpTo(gate.Transform);
        RunFrames(2);
        Tap(gate.Object);
        TapChild(Top, "containerBG/buttonPlay");
        TapChild(PopupManager.FrontPopup!, "containerBG/buttonYes");
        Assert.Equal((true, E.GameModes.DailyDungeon), (Game.playerActive, Game.ActiveGameMode?.gameType));
    }

    [Fact]
    public void The_result_takes_no_tap_before_its_buttons_are_seen()
    {
        Open("panelGameOver");
        TouchAt(Finger.On(Game.UI.gameOver.containerButtons.GetChild("buttonOkay")));
        RunSeconds(AnimationSeconds);
        Assert.Equal(UIManager.Panels.GameOver, Shown);
    }

    [Theory]
    [InlineData("popupOptions", "sliderMusic")]
    [InlineData("popupOptions", "buttonOkay")]
    [InlineData("popupPause", "veil")]
    public void A_tap_on_a_popup_does_not_dismiss_the_area_below(string popup, string part)
    {
        Open("panelLevelEnd");
        RunSeconds(12);
        TouchAt(Finger.On(Below(Open(popup), part)));
        RunSeconds(AnimationSeconds);
        Assert.True(Game.UI.panelLevelEnd.labelTap.Object.IsActive);
    }

    [Theory]
    [InlineData("popupMiniGames", "Close")]
    [InlineData("popupQuest", "Close")]
    [InlineData("popupBundlesOffer", "buttonClose")]
    public void A_window_that_slides_out_closes_itself_and_not_what_has_opened_meanwhile(string popup, string button)
    {
        var window = Open(popup);
        RunSeconds(4);
        Tap(Below(window, button));
        Open("popupInfo");
        Assert.Equal("popupInfo", Assert.Single(Game.PopupM.activePopups).Name);
    }

    [Fact]
    public void The_gallery_takes_no_tap_on_its_way_out()
    {
        var gallery = Open("popupMiniGames").Get<PopupMiniGames>()!;
        Finger.Tap(Below(gallery.Object, "Close"));
        RunFrames(16);
        TouchAt(Finger.On(gallery.miniGameModes[0].root));
        RunSeconds(1);
        Assert.Equal(-1, gallery.selectedMode);
    }

    [Fact]
    public void A_challenges_result_is_never_closed_without_the_way_back()
    {
        var result = Open("popupChallengeOver");
        Game.UI.ShowPanel(UIManager.Panels.HUD);
        result.Get<PopupChallengeOver>()!.buttonLeaderboard.Object.SetActive(true);
        RunFrames(1);
        Finger.Tap(Below(result, "buttonLeaderboard"));
        Tap(Below(result, "buttonClose"));
        Assert.Equal(result.Exists() ? UIManager.Panels.HUD : UIManager.Panels.WorldMap, Shown);
    }

    [Fact]
    public void A_box_that_is_found_while_the_hud_is_away_waits_there()
    {
        Run();
        var offer = Game.UI.hud.shoutOutOffer;
        bool isOpened = false;
        Game.UI.HidePanel();
        offer.SetContent(new Vector2(1, 6), "lootchest_icon_4_1", () => isOpened = true, new BonusBoxDef { baseGold = 10 });
        Game.UI.ShowPanel(UIManager.Panels.HUD);
        Tap(offer.GetChild("Button"));
        RunSeconds(1);
        Assert.True(isOpened);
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
    public void What_comes_to_the_top_again_shows_fresh_numbers(string screen)
    {
        Hero.currentGold = 0;
        Hero.currencyEpicCoins = 0;
        Hero.currencyChallengeTickets = 0;
        Hero.skillPoints = 0;
        Hero.crusades = [.. CrusadeManager.GenerateDailyCrusades(Hero, 1)];
        Hero.KeyItemInfo.keyItems[KeyItemId.EpicKey] = 1;
        var window = OpenPlainly();
        var before = Read();
        Open("popupInfo");
        Hero.currentGold = 90_000;
        Hero.currencyEpicCoins = 700;
        Hero.currencyChallengeTickets = 5;
        Hero.skillPoints = 2;
        Hero.crusades[0].status = CrusadeStatus.completed;
        PressBack();
        var refreshed = Read();
        Assert.NotEqual(before, refreshed);

        if (window == PopupManager.activePopup) Game.PopupM.RemovePopup(window);
        window = OpenPlainly();
        Assert.Equal(Read(), refreshed);

        // Opening these two screens as tryouts would give the hero money.
        SceneObject OpenPlainly()
        {
            if (screen == "popupHolidayShop") PopupManager.ShowHolidayShop();
            else if (screen == "popupNodeChallenge") Game.MapM.DoNodeAction(Game.MapM.GetMapNodeByID(NodeId.OozeArmy)!);
            else Open(screen);
            RunSeconds(4);
            return World.GetChild(screen);
        }

        string[] Read() =>
        [
            .. window.All<Label>().Select(label => $"{label.Object.Name}: {label.Text} {label.Color.R}/{label.Color.G}"),
            .. window.All<Picture>().Select(picture => picture.Object.Name).Where(name => name.Contains("Notif")),
        ];
    }

    [Fact]
    public void What_comes_later_in_the_tree_lies_on_top_whenever_it_was_made_or_switched_on()
    {
        static Node Key(string name, bool active = true) =>
            new Image(name, "white", size: (200, 200), active: active) { With<TouchArea>() };
        var sheet = new Box("sheet") { With<Layer>(l => l.Depth = 900), Key("late", active: false), new Box("list"), Key("top") }
            .BuildAsChildOf(Game.UI.uiCamera.Transform);
        RunFrames(1);
        sheet.GetChild("late").SetActive(true);
        Key("cell").BuildAsChildOf(sheet.GetChild("list").Transform);
        Assert.Equal("top", Touch.At(Finger.On(sheet))?.Name);
    }
}
