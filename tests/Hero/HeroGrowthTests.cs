using Tormalyn;

namespace Tests.Hero;

public class HeroGrowthTests : HeroTestBase
{
    [Theory]
    [InlineData(1, 10, 60, 2, 55)]
    [InlineData(1, 0, 15, 2, 0)]
    [InlineData(1, 0, 80, 3, 0)]
    [InlineData(199, 0, 1_000_000, 200, 116_285)]
    [InlineData(200, 116_285, 50, 200, 116_285)]
    public void Experience_raises_the_level_and_gives_skill_points(int level, int had, int gains, int becomes, int rest)
    {
        (SavedHero.level, SavedHero.skillPoints, SavedHero.xp) = (level, 0, had);
        Vell.ModifyXP(gains);
        Assert.Equal((becomes, rest, (becomes - level) * 3), (SavedHero.level, SavedHero.xp, SavedHero.skillPoints));
    }

    [Fact]
    public void Attribute_returns_to_its_normal_value_when_a_buff_ends()
    {
        SetAttrib(E.Attribs.Damage, 100);
        Game.StatusEffectM.AddPlayerEffect(PlayerEffectId.DamageBuff, checkResist: false);
        Game.StatusEffectM.AddPlayerEffect(PlayerEffectId.DamageBuff, checkResist: false);
        Assert.Equal(125, Game.GetAttrib(E.Attribs.Damage));
        Assert.Equal(100, Vell.GetAttribValue(E.Attribs.Damage, includeStatus: false));
        Vell.UpdateFinalAttribValues();
        float own = Vell.GetAttribValue(E.Attribs.Damage, includeStatus: false);
        RunSeconds(19);
        Assert.Equal(own + 25, Game.GetAttrib(E.Attribs.Damage), 0.01f);
        RunSeconds(1.2f);
        Assert.Equal(own, Game.GetAttrib(E.Attribs.Damage), 0.01f);
    }

    [Fact]
    public void Collected_gold_is_credited_once_and_never_drops_below_zero()
    {
        SavedHero.currentGold = 0;
        Vell.ModifyGold(30);
        Vell.GiveCurrency();
        Vell.GiveCurrency();
        Assert.Equal(30, SavedHero.currentGold);
        Vell.DecreaseCurrency(E.Currency.Gold, -50);
        Assert.Equal(0, SavedHero.currentGold);
    }

    [Fact]
    public void Gold_stops_at_the_highest_possible_number_without_overflowing()
    {
        for (int i = 0; i < 3; i++)
        {
            Vell.ModifyGold(int.MaxValue - 10);
            Vell.ModifyGold(30);
            Vell.UpdateCurrencies();
        }
        Game.StopGame();
        Assert.Equal(int.MaxValue, SavedHero.currentGold);
        Assert.Equal(int.MaxValue, SavedHero.statsOverall[(int)E.StatsOverall.TotalGold]);
    }

    [Theory, InlineData(0), InlineData(3)]
    public void Coin_limit_applies_only_between_areas_even_if_the_run_is_saved_earlier(int saves)
    {
        int had = SavedHero.currencyEpicCoins = (int)Game.KeyItemM.GetKeyItemValue(KeyItemId.EpicWallet) - 1;
        for (int i = 0; i < 4; i++)
        {
            Vell.ModifyEpicCoins(10);
            if (i < saves) Vell.GiveCurrency(isMidArea: true);
        }
        Vell.GiveCurrency();
        Vell.ModifyEpicCoins(10);
        Vell.GiveCurrency();
        Assert.Equal(had + 40, SavedHero.currencyEpicCoins);
    }

    [Theory]
    [InlineData(3, 0)]
    [InlineData(4, 4)]
    public void Four_quick_kills_count_as_a_combo(int kills, int best)
    {
        for (int i = 0; i < kills; i++)
        {
            Vell.ModifyCombo(reset: false);
            RunSeconds(0.2f);
        }
        RunSeconds(0.3f);
        Assert.Equal((0, best), (Vell.comboCur, (int)SavedHero.statsOverall[(int)E.StatsOverall.HighestCombo]));
    }

    [Fact]
    public void Timed_buffs_expire_in_real_time_and_invalid_ones_are_removed()
    {
        TimedBuffManager.AddTimedBuffOfType(TimedBuffTypes.Defence);
        TimedBuffManager.AddTimedBuffOfType(TimedBuffTypes.Defence);
        SavedHero.curBuffs[0] = new TimedBuff { type = 0, endTime = "next year, perhaps" };
        Now = Now.AddMinutes(119);
        Assert.Equal([TimedBuffTypes.Defence], TimedBuffManager.GetActiveTypes());
        Assert.Equal(0.05f, TimedBuffManager.AddToAttrib(E.Attribs.Defense));
        Now = Now.AddMinutes(2);
        Assert.Equal(0, TimedBuffManager.AddToAttrib(E.Attribs.Defense));
        Assert.All(SavedHero.curBuffs, Assert.Null);
    }
}
