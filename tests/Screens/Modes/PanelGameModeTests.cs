using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

/// <summary>The choice of the next run, by taps on its cards.</summary>
public class PanelGameModeTests : ScreenTestBase
{
    static SceneObject Panel => Game.UI.panelGameMode.Object;

    static void OpenEndlessCards()
    {
        Game.CurPlayer.sawTutorial = true;
        Open("panelGameMode");
        RunSeconds(1);
        TapChild(Panel, "containerEndless/buttonGo");
        RunSeconds(0.7f);
    }

    [Fact]
    public void A_card_that_is_tapped_twice_starts_one_run()
    {
        var before = Services.SendAnalyticsEvent;
        int started = 0;
        Services.SendAnalyticsEvent = (name, _, _) => started += name == "Start Mode - Endless" ? 1 : 0;
        OpenEndlessCards();
        Finger.Tap(Panel.GetChild("containerClassic/buttonGo"));
        RunSeconds(0.22f);
        PanelGameMode.TransOutAndClassic();
        RunSeconds(1);
        Services.SendAnalyticsEvent = before;
        Assert.Equal(1, started);
        Assert.Equal((true, UIManager.Panels.HUD), (Game.playerActive, Game.UI.curPanel));
    }

    /// <summary>The classic run comes where the dungeon was.</summary>
    [Fact]
    public void Who_knows_the_way_takes_each_card_as_soon_as_it_is_there()
    {
        Game.CurPlayer.sawTutorial = true;
        Game.UI.ShowPanel(UIManager.Panels.GameMode);
        foreach (string place in new[] { "containerEndless", "containerDailyDungeon" })
        {
            RunSeconds(0.2f);
            Finger.TapAt(Finger.On(Panel.GetChild(place + "/buttonGo")));
            RunSeconds(0.2f);
        }
        RunSeconds(1);
        Assert.Equal((true, E.GameModes.Endless), (Game.playerActive, Game.ActiveGameMode?.gameType));
    }

    [Fact]
    public void The_gallery_does_not_come_back_over_what_the_player_has_opened_meanwhile()
    {
        Open("panelGameMode");
        PanelGameMode.showMiniGamesPopupOnFinish = true;
        PopupManager.ShowDungeonPopup(DungeonPopupType.Main);
        RunSeconds(2);
        Assert.Equal("popupDungeonMain", Assert.Single(Game.PopupM.activePopups).Name);
    }

    [Fact]
    public void Hero_mode_is_locked_until_its_key_is_found_and_is_explained_once()
    {
        OpenEndlessCards();
        Assert.True(Panel.GetChild("containerHeroMode/containerLocked").IsActive);
        Assert.Null(PopupManager.activePopup);

        Game.CurPlayer.KeyItemInfo.keyItems[KeyItemId.EpicKey] = 1;
        OpenEndlessCards();
        Assert.Equal("Hero Mode!", PopupManager.activePopup!.Get<PopupInfo>()!.labelTitle.Text);
        PressBack();
        OpenEndlessCards();
        Assert.Null(PopupManager.activePopup);
        TapChild(Panel, "cmpHeader/buttonBack2");
        RunSeconds(0.5f);
        TapChild(Panel, "containerAdventure/buttonGo");
        RunSeconds(0.5f);
        Assert.Equal(UIManager.Panels.WorldMap, Game.UI.curPanel);
    }

    [Theory, InlineData(0, 1, "upgrade your wallet."), InlineData(0, 10, "spend some."), InlineData(1, 1, null)]
    public void Who_can_earn_nothing_in_Hero_mode_hears_first_what_helps(int room, int walletLevel, string? help)
    {
        Hero.KeyItemInfo.keyItemLevels[KeyItemId.EpicWallet] = walletLevel;
        Hero.KeyItemInfo.keyItems[KeyItemId.EpicKey] = 1;
        Hero.tipsSeen[TipId.HeroMode] = 1;
        Hero.currencyEpicCoins = (int)Game.KeyItemM.GetKeyItemValue(KeyItemId.EpicWallet) - room;
        OpenEndlessCards();
        PanelGameMode.TransOutAndHero();
        Assert.Equal(help is not null, PopupManager.activePopup is not null);
        if (help is not null) Assert.EndsWith(help, PopupManager.activePopup!.Get<PopupInfo>()!.labelDesc.Text);
    }
}
