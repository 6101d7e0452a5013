using Tormalyn;

namespace Tests.Hero;

public class HeroGrowthTests : HeroStage
{
    [Theory]
    [InlineData(1, 10, 60, 2, 55)]
    [InlineData(1, 0, 15, 2, 0)]
    [InlineData(1, 0, 80, 3, 0)]
    [InlineData(199, 0, 1_000_000, 200, 116_285)]
    [InlineData(200, 116_285, 50, 200, 116_285)]
    public void Experience_becomes_levels(int level, int had, int gains, int becomes, int rest)
    {
        (Saved.level, Saved.skillPoints, Saved.xp) = (level, 0, had);
        Vell.ModifyXP(gains);
        Assert.Equal((becomes, rest, (becomes - level) * 3), (Saved.level, Saved.xp, Saved.skillPoints));
    }

    [Fact]
    public void What_was_lent_is_given_back_exactly()
    {
        Set(E.Attribs.Damage, 100);
        Game.StatusEffectM.AddPlayerEffect(PlayerEffectId.DamageBuff, checkResist: false);
        Game.StatusEffectM.AddPlayerEffect(PlayerEffectId.DamageBuff, checkResist: false);
        Assert.Equal(125, Game.Attrib(E.Attribs.Damage));
        Assert.Equal(100, Vell.GetAttribValue(E.Attribs.Damage, includeStatus: false));
        Vell.UpdateFinalAttribValues();
        float own = Vell.GetAttribValue(E.Attribs.Damage, includeStatus: false);
        Seconds(19);
        Assert.Equal(own + 25, Game.Attrib(E.Attribs.Damage), 0.01f);
        Seconds(1.2f);
        Assert.Equal(own, Game.Attrib(E.Attribs.Damage), 0.01f);
    }

    [Fact]
    public void The_gold_of_the_last_moment_is_his()
    {
        Saved.currentGold = 0;
        Vell.ModifyGold(30);
        Vell.GiveCurrency();
        Vell.GiveCurrency();
        Assert.Equal(30, Saved.currentGold);
        Vell.DecreaseCurrency(E.Currency.Gold, -50);
        Assert.Equal(0, Saved.currentGold);
    }

    [Fact]
    public void The_gold_of_a_very_long_run_stops_at_what_a_purse_can_hold()
    {
        for (int i = 0; i < 3; i++)
        {
            Vell.ModifyGold(int.MaxValue - 10);
            Vell.ModifyGold(30);
            Vell.UpdateCurrencies();
        }
        Game.StopGame();
        Assert.Equal(int.MaxValue, Saved.currentGold);
        Assert.Equal(int.MaxValue, Saved.statsOverall[(int)E.StatsOverall.TotalGold]);
    }

    [Theory, InlineData(0), InlineData(3)]
    public void The_wallet_closes_after_a_land_however_often_the_run_is_saved(int saves)
    {
        int had = Saved.currencyEpicCoins = (int)Game.KeyItemM.GetKeyItemValue(KeyItemId.EpicWallet) - 1;
        for (int i = 0; i < 4; i++)
        {
            Vell.ModifyEpicCoins(10);
            if (i < saves) Vell.GiveCurrency(onTheWay: true);
        }
        Vell.GiveCurrency();
        Vell.ModifyEpicCoins(10);
        Vell.GiveCurrency();
        Assert.Equal(had + 40, Saved.currencyEpicCoins);
    }

    [Theory]
    [InlineData(3, 0)]
    [InlineData(4, 4)]
    public void Four_quick_kills_are_a_combo(int kills, int best)
    {
        for (int i = 0; i < kills; i++)
        {
            Vell.ModifyCombo(reset: false);
            Seconds(0.2f);
        }
        Seconds(0.3f);
        Assert.Equal((0, best), (Vell.comboCur, (int)Saved.statsOverall[(int)E.StatsOverall.HighestCombo]));
    }

    [Fact]
    public void Boosts_run_by_the_clock()
    {
        TimedBuffManager.AddTimedBuffOfType(TimedBuffTypes.Defence);
        TimedBuffManager.AddTimedBuffOfType(TimedBuffTypes.Defence);
        Saved.curBuffs[0] = new TimedBuff { type = 0, endTime = "next year, perhaps" };
        Now = Now.AddMinutes(119);
        Assert.Equal([TimedBuffTypes.Defence], TimedBuffManager.GetActiveTypes());
        Assert.Equal(0.05f, TimedBuffManager.AddToAttrib(E.Attribs.Defense));
        Now = Now.AddMinutes(2);
        Assert.Equal(0, TimedBuffManager.AddToAttrib(E.Attribs.Defense));
        Assert.All(Saved.curBuffs, Assert.Null);
    }
}
