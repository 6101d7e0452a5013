using Tormalyn;

namespace Tests.Data;

public class DefinitionTests : TestBase
{
    static BattleObjectDef Enemy(float gold = 0, float xp = 0)
    {
        var row = new BattleObjectDef { damData = new DamageDef(damage: 2, damType: DamageType.Physical) };
        row.SetAttribs(hp: 10, damage: 2, attackRate: 1, range: 0, speed: 1, slowDown: 0);
        row.SetLoot(xp, gold, 0);
        return row;
    }

    [Fact]
    public void What_a_spawn_makes_of_itself_stays_its_own()
    {
        var row = Enemy(gold: 7.9f);
        var spawn = BattleObjectDef.CopyDef(row);

        spawn.AttribHP += 50;
        spawn.damData.spawnLevel = 9;
        spawn.projDamData.damage = 99;

        Assert.Equal(7, spawn.GetLootGold());
        Assert.Equal((10, 1, 1, 7.9f), (row.AttribHP, row.damData.spawnLevel, row.projDamData.damage, row.loot[1]));
    }

    [Theory]
    [InlineData(2.5f, 2), InlineData(3.5f, 4), InlineData(3.4f, 3)]
    public void Halves_of_loot_go_to_the_even_number(float loot, int given)
    {
        var enemy = Enemy(loot, loot);
        Assert.Equal((given, given), (enemy.GetLootXP(), enemy.GetLootGold()));
    }

    [Fact]
    public void Each_ability_of_a_hit_has_its_place_among_those_of_an_enemy()
    {
        var enemy = new BattleObjectDef();
        for (var type = E.DamageAbilities.MBurn; type <= E.DamageAbilities.NONE; type++)
            enemy.SetAbility((int)type + 1, type, (int)type + 10);

        // Def, MDef and Dodge are no part of a hit.
        Assert.Equal([0, 0, 1, 2, 3, 4, 5, 0, 6, 7, 8, 9], enemy.abilities);
        Assert.Equal((14, 15), (enemy.GetAbilityValSteal(), enemy.GetAbilityValSlow()));
    }

    [Fact]
    public void A_hit_has_no_effect_that_it_does_not_list()
    {
        var hit = new DamageDef(effects: [1, 2, 3]);
        Assert.Equal((3, 0, 0), (hit.GetEffectChance(E.DamageAbilities.Stun), hit.GetEffectChance(E.DamageAbilities.NONE),
            hit.GetEffectValue(E.DamageAbilities.Stun)));
    }

    [Fact]
    public void Levels_of_a_wave_stay_below_the_upper_bound()
    {
        var wave = new WaveDef { spawnMinLevel = [1, 3], spawnMaxLevel = [1, 5] };
        Assert.Equal([3, 4], Enumerable.Range(0, 100).Select(_ => wave.GetRandomLevelAtIndex(7)).Distinct().Order());
        Assert.Equal(1, wave.GetRandomLevelAtIndex(-3));
    }

    [Theory]
    [InlineData(-5, 0.66f), InlineData(23.9f, 0.66f), InlineData(24, 0.5f), InlineData(99.9f, 0.29f),
        InlineData(100, 0.18f), InlineData(5000, 0.18f)]
    public void Greater_hits_are_redder(float damage, float green) => Assert.Equal(green, GameDetails.GetDamageColor(damage).G);

    [Theory]
    [InlineData(0, 15), InlineData(3, 185), InlineData(4, 260), InlineData(5, 350), InlineData(97, 72800), InlineData(98, 77500),
        InlineData(99, 75785), InlineData(122, 114425), InlineData(123, 116285), InlineData(199, 116285)]
    public void Each_level_asks_for_more(int index, int xp) => Assert.Equal(xp, GameDetails.xpLevels[index]);

    [Theory]
    [InlineData(Platform.Android, "android", "android"), InlineData(Platform.Apple, "ios", "ios"),
        InlineData(Platform.Other, "ios", "android")]
    public void Services_know_the_same_thing_by_different_names(Platform platform, string achievement, string leaderboard)
    {
        var mode = new GameModeDef(0, E.GameModes.Hero, 1, 1) { leaderboardID_IOS = "ios", leaderboardID_ANDROID = "android" };
        var deed = new AchievementDef { achievementId_IOS = "ios", achievementId_Android = "android" };

        var was = Device.Platform;
        Device.Platform = platform;
        var ids = (deed.GetAchievementId(), mode.GetLeaderboardID());
        Device.Platform = was;

        Assert.Equal((achievement, leaderboard), ids);
    }
}
