/*
 * Tests the offer to revive a fallen hero, its price of 100 coins and the bonuses that come with
 * it. LetHeroFall starts a run and ends with the revive popup open, which ReviveWith needs in
 * order to press its pay button. The bonus is kept in a static field of PopupRevive, so a test can
 * choose it before paying. The bonus tests compare a value before, during and after the bonus,
 * which has ended about eight seconds after the payment.
 */
using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

public class PopupReviveTests : ScreenTestBase
{
    static PlayerManager PlayerM => Game.PlayerM;

    /// <summary>
    /// Coins, level and key item have to be in place before the fall. The popup doesn't open at
    /// once, so up to 300 frames are run until it does, and another 1.1 seconds pass before it is
    /// used.
    /// </summary>
    static void LetHeroFall(int coins)
    {
        var player = Game.CurPlayer;
        player.sawTutorial = true;
        player.level = 10;
        player.currencyEpicCoins = coins;
        player.KeyItemInfo.keyItems[KeyItemId.FairysBlessing] = 1;
        Game.StartGame(Game.Data.gameModes.gameModeData[ModeId.Classic]);
        RunSeconds(2);
        PlayerM.GameOver(showAd: true, reviveCheck: true);
        for (int i = 0; i < 300 && PopupManager.activePopup is null; i++) RunFrames(1);
        RunSeconds(1.1f);
        Assert.Equal("popupRevive", PopupManager.activePopup!.Name);
    }

    /// <summary>Revives the hero with a given bonus. No more enemies appear after that.</summary>
    static void ReviveWith(ReviveBonus bonus)
    {
        PopupRevive.bonus = bonus;
        Game.LevelM.Stop();
        Tap("Main_buttonPay");
        RunSeconds(1);
    }

    [Fact]
    public void Revival_costs_coins_only_once_even_if_the_button_is_pressed_twice_and_the_time_runs_out()
    {
        LetHeroFall(coins: 250);
        // Puts the countdown close to its end, so that it can run out while the hero is already
        // being revived.
        PopupRevive.secsLeft = 0;
        PopupManager.activePopup!.Get<PopupRevive>()!.curTime = 0.5f;
        var payButton = World.Get<ButtonOvi>("Main_buttonPay");
        Finger.Tap(payButton.Object);
        RunSeconds(0.25f);
        payButton.ClickCallback!();
        RunSeconds(2);
        Assert.Equal((150, true, false), (Game.CurPlayer.currencyEpicCoins, PlayerM.isAlive, PlayerM.isDying));
        Assert.Null(PopupManager.activePopup);
        Assert.True(Game.playerActive);
    }

    [Fact]
    public void Revival_is_offered_only_once_in_a_run()
    {
        LetHeroFall(coins: 250);
        ReviveWith(ReviveBonus.Damage);
        Assert.True(PlayerM.isAlive);
        // The second fall asks for a revival just like the first, and 150 coins are left. Neither
        // the argument nor a lack of money can explain why no popup appears.
        PlayerM.GameOver(showAd: true, reviveCheck: true);
        WaitFor(() => !Game.playerActive, timeoutSeconds: 20, () => Assert.Null(PopupManager.activePopup));
    }

    [Fact]
    public void Run_ends_after_ten_seconds_if_the_player_does_not_choose_or_cannot_pay()
    {
        LetHeroFall(coins: 99);
        Tap("Main_buttonPay");
        Assert.Equal(99, Game.CurPlayer.currencyEpicCoins);

        // With the 1.1 seconds from LetHeroFall, about 9.1 seconds have passed here, just short of
        // ten. The next wait goes well beyond the limit and leaves time for the results panel.
        RunSeconds(8);
        Assert.Equal("popupRevive", PopupManager.activePopup?.Name);

        RunSeconds(7);
        Assert.Equal((false, UIManager.Panels.GameOver), (Game.playerActive, Game.UI.curPanel));
    }

    /// <summary>
    /// Damage rises by 2 at once and keeps those 2 afterwards. The mana skill changes nothing while
    /// spells are free, and its -0.02 shows only when the bonus is over.
    /// </summary>
    [Theory]
    [InlineData(ReviveBonus.Damage, E.Attribs.Damage, SkillId.Combat, 2, 2)]
    [InlineData(ReviveBonus.NoSpellCost, E.Attribs.ManaCost, SkillId.ManaMiser, 0, -0.02f)]
    public void Skill_learned_during_a_revive_bonus_adds_to_the_bonus_and_remains_after_it(
        ReviveBonus bonus, E.Attribs attrib, int skill, float changeDuringBonus, float changeAfterBonus)
    {
        LetHeroFall(coins: 100);
        float originalValue = Game.GetAttrib(attrib);
        ReviveWith(bonus);
        float valueWithBonus = Game.GetAttrib(attrib);

        // The hero's attributes are also calculated again at the end of an area and for some dungeon rules.
        Hero.ownedSkills[skill]++;
        PlayerM.UpdateFinalAttribValues();
        Assert.Equal(valueWithBonus + changeDuringBonus, Game.GetAttrib(attrib), 0.001f);

        RunSeconds(7);
        Assert.Equal(originalValue + changeAfterBonus, Game.GetAttrib(attrib), 0.001f);
    }

    [Fact]
    public void Spells_can_be_cast_without_mana_until_the_free_spells_bonus_ends()
    {
        Hero.curSpells[0] = SpellId.Fireball;
        Hero.ownedSpells[SpellId.Fireball] = 1;
        LetHeroFall(coins: 100);
        // Without any mana, the button can only be usable because of the bonus.
        PlayerM.ModifyMagic(-PlayerM.magic);
        var button = Game.UI.hud.buttonUseSpells[0];
        string cost = button.labelCost.Text;
        ReviveWith(ReviveBonus.NoSpellCost);
        Assert.Equal((true, ""), (button.canUse, button.labelCost.Text));

        RunSeconds(7);
        Assert.Equal((false, cost), (button.canUse, button.labelCost.Text));
    }

    [Fact]
    public void Double_gold_lasts_into_the_next_dungeon_round_without_canceling_that_rounds_own_gold_bonus()
    {
        Hero.sawTutorial = true;
        Game.StartDailyD();
        var set = Game.DailyDungeon!.curLevSet;
        float originalValue = set._GameModeDef.goldMultiple;
        PopupRevive.bonus = ReviveBonus.TwoTimesGold;
        PopupRevive.SetBonus(display: false);
        RunSeconds(1);
        Game.DailyDungeon.IncrementLevelSets();
        Game.LevelM.SetLevel(increment: true);
        Assert.True(Game.UI.hud.containerReviveBonus.IsActive);

        RunSeconds(6);
        // The end of the bonus may only take back its own factor. With an original value of 1 and
        // a modifier of 1.5, for example, 1 x 2 x 1.5 = 3 has to become 1.5. Restoring the value
        // from before the bonus would give 1 and lose the modifier of the round.
        Assert.Equal(originalValue * set.levelSetDifficultyModifier, set._GameModeDef.goldMultiple, 0.001f);
    }

    [Fact]
    public void Double_gold_does_not_run_out_during_a_pause_and_does_not_affect_the_next_run()
    {
        LetHeroFall(coins: 100);
        // The mode is kept in a variable because its value is read once more after the run has
        // ended.
        var mode = Game.ActiveGameMode!;
        float originalValue = mode.goldMultiple;
        ReviveWith(ReviveBonus.TwoTimesGold);
        PressBack();
        // Ten seconds are longer than the bonus lasts in play, so the factor of 2 survives only if
        // the pause stops the clock.
        RunSeconds(10);
        Assert.Equal(2, mode.goldMultiple);

        Game.StopGame();
        RunSeconds(0.5f);
        Assert.Equal(originalValue, mode.goldMultiple);
    }
}
