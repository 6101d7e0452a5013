/*
 * Checks how experience, gold, epic coins, buffs and combos change the hero of a run that the base
 * constructor has already started. A test writes its start values into SavedHero or the attribute
 * table, calls a manager and reads the result back. Experience lands in the save at once, while
 * gold and coins are read after GiveCurrency, UpdateCurrencies or StopGame. RunSeconds moves the
 * effects of the run forward, and Now moves the timed buffs.
 */
#pragma warning disable format // Keep the columns of the tables.
using Tormalyn;

namespace Tests.Hero;

public class HeroGrowthTests : HeroTestBase
{
    /// <summary>
    /// The first two levels cost 15 and 65: 10 + 60 gives level 2 with 55 left over, and 80 reaches
    /// level 3 exactly. At level 200 the experience stops at 116,285, as the last two rows show.
    /// </summary>
    [Theory]
    //          level, xp,     gained xp, new level, new xp
    [InlineData(1,    10,      60,        2,         55)]
    [InlineData(1,    0,       15,        2,         0)]
    [InlineData(1,    0,       80,        3,         0)]
    [InlineData(199,  0,       1_000_000, 200,       116_285)]
    [InlineData(200,  116_285, 50,        200,       116_285)]
    public void Hero_levels_up_with_enough_experience_and_gets_three_skill_points_per_level(
        int level, int xp, int gainedXp, int newLevel, int newXp)
    {
        SavedHero.level = level;
        SavedHero.skillPoints = 0;
        SavedHero.xp = xp;
        Vell.ModifyXP(gainedXp);
        Assert.Equal((newLevel, newXp, (newLevel - level) * 3), (SavedHero.level, SavedHero.xp, SavedHero.skillPoints));
    }

    [Fact]
    public void Hero_wears_his_armor_while_the_first_level_up_pauses_the_run()
    {
        const string cheeringInArmor = "player_gear7_cheer_0";
        Controller.playerAnimation.SetPlayer(SavedHero);
        Controller.playerAnimation.subSprites = [Sprites.Get(cheeringInArmor)];
        SavedHero.level = 1;
        Game.DelayedFunctionInRun(0.1f, () => Vell.ModifyXP(GameDetails.xpLevels[0]));
        RunSeconds(0.2f);
        Assert.Equal("popupInfo", PopupManager.activePopup?.Name);
        Assert.Equal(cheeringInArmor, Controller.playerAnimation.Get<SpriteRenderer>()!.Sprite?.Name);
    }

    [Fact]
    public void Bought_doublers_double_the_experience_and_epic_coins_that_the_hero_earns()
    {
        SaveDataManager.Settings.purchaseDoubleXP = true;
        SaveDataManager.Settings.purchaseEpicCoinDoubler = true;
        // At level 10 the 40 doubled points are too few for another level. At level 1 they would
        // be spent on one.
        SavedHero.level = 10;
        SavedHero.xp = 0;
        Vell.ModifyXP(20);
        Vell.ModifyEpicCoins(20);
        Vell.UpdateCurrencies();
        Assert.Equal((40, 40), (SavedHero.xp, Vell.currencyEpicCoins));
    }

    [Fact]
    public void Attribute_returns_to_its_normal_value_when_a_buff_ends()
    {
        SetAttrib(E.Attribs.Damage, 100);
        Game.StatusEffectM.AddPlayerEffect(PlayerEffectId.DamageBuff, checkResist: false);
        // The same buff does not stack: Damage becomes 125, not 150.
        Game.StatusEffectM.AddPlayerEffect(PlayerEffectId.DamageBuff, checkResist: false);
        Assert.Equal(125, Game.GetAttrib(E.Attribs.Damage));
        Assert.Equal(100, Vell.GetAttribValue(E.Attribs.Damage, includeStatus: false));

        // The normal value is read anew after this call, so the checks below do not depend on the
        // 100 set by hand. The buff must still hold at 19 seconds and be gone at 20.2.
        Vell.UpdateFinalAttribValues();
        float normalDamage = Vell.GetAttribValue(E.Attribs.Damage, includeStatus: false);
        RunSeconds(19);
        Assert.Equal(normalDamage + 25, Game.GetAttrib(E.Attribs.Damage), 0.01f);
        RunSeconds(1.2f);
        Assert.Equal(normalDamage, Game.GetAttrib(E.Attribs.Damage), 0.01f);
    }

    [Fact]
    public void Collected_gold_is_added_once_and_gold_never_drops_below_zero()
    {
        SavedHero.currentGold = 0;
        Vell.ModifyGold(30);
        Vell.GiveCurrency();
        Vell.GiveCurrency();
        Assert.Equal(30, SavedHero.currentGold);

        // The amount to take is passed as a negative number. Taking 50 from 30 ends at 0.
        Vell.DecreaseCurrency(E.Currency.Gold, -50);
        Assert.Equal(0, SavedHero.currentGold);
    }

    [Fact]
    public void Gold_stops_at_the_highest_possible_number_without_overflowing()
    {
        for (int i = 0; i < 3; i++)
        {
            // The two gains together exceed int.MaxValue by 20, and the later rounds add to a
            // total that is already full.
            Vell.ModifyGold(int.MaxValue - 10);
            Vell.ModifyGold(30);
            Vell.UpdateCurrencies();
        }

        Game.StopGame();
        Assert.Equal(int.MaxValue, SavedHero.currentGold);
        Assert.Equal(int.MaxValue, SavedHero.statsOverall[(int)E.StatsOverall.TotalGold]);
    }

    [Theory, InlineData(0), InlineData(3)]
    public void Epic_coins_from_one_area_can_exceed_the_wallet_limit_even_if_the_game_saves_in_between(int saveCount)
    {
        int walletLimit = (int)Game.KeyItemM.GetKeyItemValue(KeyItemId.EpicWallet);
        // Only one coin of room is left, yet all 40 coins of the area must be kept, which ends 39
        // above the limit. With three saves, the fourth gain is left for the final GiveCurrency.
        int coinsBefore = walletLimit - 1;
        SavedHero.currencyEpicCoins = coinsBefore;
        for (int i = 0; i < 4; i++)
        {
            Vell.ModifyEpicCoins(10);
            if (i < saveCount) Vell.GiveCurrency(isMidArea: true);
        }

        Vell.GiveCurrency();

        // In the next area, the wallet is full.
        Vell.ModifyEpicCoins(10);
        Vell.GiveCurrency();
        Assert.Equal(coinsBefore + 40, SavedHero.currencyEpicCoins);
    }

    [Theory]
    //          kills, recorded combo
    [InlineData(3,     0)]
    [InlineData(4,     4)]
    public void Four_quick_kills_count_as_a_combo_but_three_do_not(int killCount, int highestCombo)
    {
        for (int i = 0; i < killCount; i++)
        {
            Vell.ModifyCombo(reset: false);
            RunSeconds(0.2f);
        }

        RunSeconds(0.3f);
        Assert.Equal((0, highestCombo), (Vell.comboCur, (int)SavedHero.statsOverall[(int)E.StatsOverall.HighestCombo]));
    }

    [Fact]
    public void Timed_buffs_expire_in_real_time_and_invalid_ones_are_removed()
    {
        TimedBuffManager.AddTimedBuffOfType(TimedBuffTypes.Defence);
        TimedBuffManager.AddTimedBuffOfType(TimedBuffTypes.Defence);
        // This replaces slot 0 with an end time that cannot be parsed. A Defence buff must survive
        // in another slot, because the checks below still find one.
        SavedHero.curBuffs[0] = new TimedBuff { type = 0, endTime = "next year, perhaps" };
        Now = Now.AddMinutes(119);
        Assert.Equal([TimedBuffTypes.Defence], TimedBuffManager.GetActiveTypes());
        Assert.Equal(0.05f, TimedBuffManager.AddToAttrib(E.Attribs.Defense));
        // The buff still worked after 119 minutes and must have ended after 121.
        Now = Now.AddMinutes(2);
        Assert.Equal(0, TimedBuffManager.AddToAttrib(E.Attribs.Defense));
        Assert.All(SavedHero.curBuffs, Assert.Null);
    }
}
