using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

/// <summary>The last chance of a fallen hero.</summary>
public class PopupReviveTests : ScreenTestBase
{
    static PlayerManager Runner => Game.PlayerM;

    static void Fall(int coins)
    {
        var player = Game.CurPlayer;
        player.sawTutorial = true;
        player.level = 10;
        player.currencyEpicCoins = coins;
        player.KeyItemInfo.keyItems[KeyItemId.FairysBlessing] = 1;
        Game.StartGame(Game.Data.gameModes.gameModeData[ModeId.Classic]);
        RunSeconds(2);
        Runner.GameOver(showAd: true, reviveCheck: true);
        for (int i = 0; i < 300 && PopupManager.activePopup is null; i++) RunFrames(1);
        RunSeconds(1.1f);
        Assert.Equal("popupRevive", PopupManager.activePopup!.Name);
    }

    /// <summary>Nobody comes down the road afterwards.</summary>
    static void ReviveWith(ReviveBonus bonus)
    {
        PopupRevive.bonus = bonus;
        Game.LevelM.Stop();
        Tap("Main_buttonPay");
        RunSeconds(1);
    }

    /// <summary>Two taps, and the time that runs out meanwhile.</summary>
    [Fact]
    public void The_first_choice_is_the_only_one()
    {
        Fall(coins: 250);
        PopupRevive.secsLeft = 0;
        PopupManager.activePopup!.Get<PopupRevive>()!.curTime = 0.5f;
        var pay = World.Get<ButtonOvi>("Main_buttonPay");
        Finger.Tap(pay.Object);
        RunSeconds(0.25f);
        pay.ClickCallback!();
        RunSeconds(2);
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
        RunSeconds(8);
        Assert.Equal("popupRevive", PopupManager.activePopup?.Name);
        RunSeconds(7);
        Assert.Equal((false, UIManager.Panels.GameOver), (Game.playerActive, Game.UI.curPanel));
    }

    /// <summary>
    /// His attributes are summed up anew for a skill, at the end of an area and for a rule of the dungeon.
    /// </summary>
    [Theory]
    [InlineData(ReviveBonus.Damage, E.Attribs.Damage, SkillId.Combat, 2, 2)]
    [InlineData(ReviveBonus.NoSpellCost, E.Attribs.ManaCost, SkillId.ManaMiser, 0, -0.02f)]
    public void A_bonus_and_what_is_learned_meanwhile_both_count(ReviveBonus bonus, E.Attribs attrib, int skill, float during, float after)
    {
        Fall(coins: 100);
        float own = Game.GetAttrib(attrib);
        ReviveWith(bonus);
        float lent = Game.GetAttrib(attrib);
        Hero.ownedSkills[skill]++;
        Runner.UpdateFinalAttribValues();
        Assert.Equal(lent + during, Game.GetAttrib(attrib), 0.001f);
        RunSeconds(7);
        Assert.Equal(own + after, Game.GetAttrib(attrib), 0.001f);
    }

    [Fact]
    public void A_spell_that_costs_nothing_is_ready_without_mana_for_as_long_as_that_lasts()
    {
        Hero.curSpells[0] = SpellId.Fireball;
        Hero.ownedSpells[SpellId.Fireball] = 1;
        Fall(coins: 100);
        Runner.ModifyMagic(-Runner.magic);
        var button = Game.UI.hud.buttonUseSpells[0];
        string cost = button.labelCost.Text;
        ReviveWith(ReviveBonus.NoSpellCost);
        Assert.Equal((true, ""), (button.canUse, button.labelCost.Text));
        RunSeconds(7);
        Assert.Equal((false, cost), (button.canUse, button.labelCost.Text));
    }

    [Fact]
    public void Double_gold_goes_on_with_its_sign_into_the_next_round_of_a_dungeon_which_then_pays_more()
    {
        Hero.sawTutorial = true;
        Game.StartDailyD();
        var set = Game.DailyDungeon!.curLevSet;
        float own = set._GameModeDef.goldMultiple;
        PopupRevive.bonus = ReviveBonus.TwoTimesGold;
        PopupRevive.SetBonus(display: false);
        RunSeconds(1);
        Game.DailyDungeon.IncrementLevelSets();
        Game.LevelM.SetLevel(increment: true);
        Assert.True(Game.UI.hud.containerReviveBonus.IsActive);
        RunSeconds(6);
        Assert.Equal(own * set.levelSetDifficultyModifier, set._GameModeDef.goldMultiple, 0.001f);
    }

    [Fact]
    public void Double_gold_waits_in_a_pause_ends_with_the_run_and_leaves_the_mode_as_it_was()
    {
        Fall(coins: 100);
        var mode = Game.ActiveGameMode!;
        float own = mode.goldMultiple;
        ReviveWith(ReviveBonus.TwoTimesGold);
        PressBack();
        RunSeconds(10);
        Assert.Equal(2, mode.goldMultiple);
        Game.StopGame();
        RunSeconds(0.5f);
        Assert.Equal(own, mode.goldMultiple);
    }
}
