/*
 * Checks the cards for choosing a game mode, above all what happens when input arrives during
 * their animations. OpenEndlessCards brings the panel to the cards for the endless modes, and most
 * tests go on from there. Some starts call the static TransOut methods of PanelGameMode directly
 * instead of tapping a card. The short waits are part of the tests, since they decide which moment
 * of an animation is hit.
 */
using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

public class PanelGameModeTests : ScreenTestBase
{
    static SceneObject Panel => Game.UI.panelGameMode.Object;

    static void OpenEndlessCards()
    {
        // The flag is set before the panel opens, so the tutorial counts as seen when the cards
        // are tapped.
        Game.CurPlayer.sawTutorial = true;
        Open("panelGameMode");
        RunSeconds(1);
        TapChild(Panel, "containerEndless/buttonGo");
        RunSeconds(0.7f);
    }

    [Fact]
    public void Tapping_a_mode_card_twice_starts_only_one_run()
    {
        // The hook is static and shared with other tests, so it is kept here and put back before
        // the assertions.
        var originalSendEvent = Services.SendAnalyticsEvent;
        int startedCount = 0;
        Services.SendAnalyticsEvent = (name, _, _) =>
        {
            if (name == "Start Mode - Endless") startedCount++;
        };
        OpenEndlessCards();
        Finger.Tap(Panel.GetChild("containerClassic/buttonGo"));
        RunSeconds(0.22f);
        // The second start comes 0.22 seconds after the tap, while the first may still be in
        // transition, and goes past the button. Only one start event may be counted.
        PanelGameMode.TransOutAndClassic();
        RunSeconds(1);
        Services.SendAnalyticsEvent = originalSendEvent;
        Assert.Equal(1, startedCount);
        Assert.Equal((true, UIManager.Panels.HUD), (Game.playerActive, Game.UI.curPanel));
    }

    [Fact]
    public void Mode_cards_can_be_tapped_while_the_other_cards_are_still_sliding_in()
    {
        Game.CurPlayer.sawTutorial = true;
        Game.UI.ShowPanel(UIManager.Panels.GameMode);

        // The classic card slides to the position of the dungeon card, so the second tap hits the classic card.
        foreach (string card in new[] { "containerEndless", "containerDailyDungeon" })
        {
            RunSeconds(0.2f);
            Finger.TapAt(Finger.On(Panel.GetChild(card + "/buttonGo")));
            RunSeconds(0.2f);
        }
        RunSeconds(1);
        Assert.Equal((true, E.GameModes.Endless), (Game.playerActive, Game.ActiveGameMode?.gameType));
    }

    [Fact]
    public void Mini_game_gallery_does_not_reopen_if_the_player_has_opened_another_popup()
    {
        Open("panelGameMode");
        // The request to show the gallery is still waiting when the dungeon popup opens, and it
        // must then give way.
        PanelGameMode.showMiniGamesPopupOnFinish = true;
        PopupManager.ShowDungeonPopup(DungeonPopupType.Main);
        RunSeconds(2);
        // Assert.Single also proves that no gallery lies behind the dungeon popup.
        Assert.Equal("popupDungeonMain", Assert.Single(Game.PopupM.activePopups).Name);
    }

    [Fact]
    public void Hero_mode_is_locked_until_the_hero_has_the_Epic_Key_and_is_explained_only_once()
    {
        OpenEndlessCards();
        Assert.True(Panel.GetChild("containerHeroMode/containerLocked").IsActive);
        Assert.Null(PopupManager.activePopup);

        Game.CurPlayer.KeyItemInfo.keyItems[KeyItemId.EpicKey] = 1;
        // The cards are opened three times: without the key nothing is explained, the first time
        // with the key shows the popup, and the next time doesn't.
        OpenEndlessCards();
        Assert.Equal("Hero Mode!", PopupManager.activePopup!.Get<PopupInfo>()!.labelTitle.Text);

        PressBack();
        OpenEndlessCards();
        Assert.Null(PopupManager.activePopup);

        // The first tap leads back from the endless modes to the first cards, where the adventure
        // must still work.
        TapChild(Panel, "cmpHeader/buttonBack2");
        RunSeconds(0.5f);
        TapChild(Panel, "containerAdventure/buttonGo");
        RunSeconds(0.5f);
        Assert.Equal(UIManager.Panels.WorldMap, Game.UI.curPanel);
    }

    [Theory, InlineData(0, 1, "upgrade your wallet."), InlineData(0, 10, "spend some."), InlineData(1, 1, null)]
    public void Hero_mode_warns_before_the_run_if_the_wallet_is_full(int freeSpace, int walletLevel, string? advice)
    {
        // The level is set before the wallet's value is read below, so that the coins are worked
        // out for the wallet under test.
        Hero.KeyItemInfo.keyItemLevels[KeyItemId.EpicWallet] = walletLevel;
        Hero.KeyItemInfo.keyItems[KeyItemId.EpicKey] = 1;
        // The introduction to the mode counts as seen, so a popup after the start can only be the
        // warning about the wallet.
        Hero.tipsSeen[TipId.HeroMode] = 1;
        Hero.currencyEpicCoins = (int)Game.KeyItemM.GetKeyItemValue(KeyItemId.EpicWallet) - freeSpace;
        OpenEndlessCards();
        PanelGameMode.TransOutAndHero();
        // With no advice expected, as with 1 coin of free space, no popup may appear at all.
        Assert.Equal(advice is not null, PopupManager.activePopup is not null);

        if (advice is not null) Assert.EndsWith(advice, PopupManager.activePopup!.Get<PopupInfo>()!.labelDesc.Text);
    }
}
