using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

/// The last chance of a fallen hero.
public class PopupReviveTests : ScreenStage
{
    static PlayerManager Runner => Game.PlayerM;

    static void Fall(int coins)
    {
        var player = Game.CurPlayer;
        (player.sawTutorial, player.level, player.currencyEpicCoins) = (true, 10, coins);
        player.KeyItemInfo.keyItems[KeyItemId.FairysBlessing] = 1;
        Game.StartGame(Game.Data.gameModes.gameModeData[ModeId.Classic]);
        Seconds(2);
        Runner.GameOver(showAd: true, reviveCheck: true);
        for (int i = 0; i < 300 && PopupManager.activePopup is null; i++) Frames(1);
        Seconds(1);
        Assert.Equal("popupRevive", PopupManager.activePopup!.Name);
    }

    /// Two taps, and the time that runs out meanwhile.
    [Fact]
    public void The_first_choice_is_the_only_one()
    {
        Fall(coins: 250);
        PopupRevive.secsLeft = 0;
        PopupManager.activePopup!.Get<PopupRevive>()!.curTime = 0.5f;
        var pay = World.Part<ButtonOvi>("Main_buttonPay");
        Finger.Tap(pay.Object);
        Seconds(0.25f);
        pay.ClickCallback!();
        Seconds(2);
        Assert.Equal((150, true, false), (Game.CurPlayer.currencyEpicCoins, Runner.isAlive, Runner.isDying));
        Assert.Null(PopupManager.activePopup);
        Assert.True(Game.playerActive);
    }

    [Fact]
    public void Without_an_answer_the_run_ends_after_ten_seconds()
    {
        Fall(coins: 99);
        Tap("Main_buttonPay");
        Assert.Equal(99, Game.CurPlayer.currencyEpicCoins);
        Seconds(8);
        Assert.Equal("popupRevive", PopupManager.activePopup?.Name);
        Seconds(7);
        Assert.Equal((false, UIManager.Panels.GameOver), (Game.playerActive, Game.UI.curPanel));
    }

    [Fact]
    public void Double_gold_ends_with_the_run_and_leaves_the_mode_as_it_was()
    {
        Fall(coins: 100);
        PopupRevive.bonus = ReviveBonus.TwoTimesGold;
        var mode = Game.ActiveGameMode!;
        float own = mode.goldMultiple;
        Tap("Main_buttonPay");
        Seconds(1);
        Assert.Equal(2, mode.goldMultiple);
        Game.StopGame();
        Seconds(0.5f);
        Assert.Equal(own, mode.goldMultiple);
    }
}
