/*
 * Checks the definitions of enemies, hits, waves, game modes and achievements, and the values in
 * GameDetails. CreateEnemy builds an enemy with fixed attributes and the given loot, and the tests
 * read it through the getters that round or look up values. Many cases lie at a boundary or
 * outside a list, where the getters must return a value and not throw.
 */
using Tormalyn;

namespace Tests.Data;

public class DefinitionTests : TestBase
{
    /// <summary>
    /// The gold comes first here, but SetLoot takes the experience first, so the gold ends up in
    /// loot[1]. Name the argument when only one is given.
    /// </summary>
    static BattleObjectDef CreateEnemy(float gold = 0, float xp = 0)
    {
        var enemy = new BattleObjectDef { damData = new DamageDef(damage: 2, damType: DamageType.Physical) };
        enemy.SetAttribs(hp: 10, damage: 2, attackRate: 1, range: 0, speed: 1, slowDown: 0);
        enemy.SetLoot(xp, gold, 0);
        return enemy;
    }

    [Fact]
    public void Changing_a_spawned_enemy_does_not_change_its_table_row()
    {
        var row = CreateEnemy(gold: 7.9f);
        var spawn = BattleObjectDef.CopyDef(row);

        // Changes a value of the enemy itself and two in nested objects. A copy that shared those
        // objects with the row would change the row as well.
        spawn.AttribHP += 50;
        spawn.damData.spawnLevel = 9;
        spawn.projDamData.damage = 99;

        // GetLootGold rounds, which would make 8 of 7.9. The 7 shows that CopyDef has already cut
        // off the fraction in the copy, while the row keeps it.
        Assert.Equal(7, spawn.GetLootGold());
        Assert.Equal(10, row.AttribHP);
        Assert.Equal(1, row.damData.spawnLevel);
        Assert.Equal(1, row.projDamData.damage);
        Assert.Equal(7.9f, row.loot[1]);
    }

    [Theory]
    [InlineData(2.5f, 2)]
    [InlineData(3.5f, 4)]
    [InlineData(3.4f, 3)]
    public void Loot_amounts_are_rounded_half_to_even(float loot, int expected)
    {
        var enemy = CreateEnemy(loot, loot);
        Assert.Equal(expected, enemy.GetLootXP());
        Assert.Equal(expected, enemy.GetLootGold());
    }

    [Fact]
    public void Hit_effects_are_stored_at_their_index_in_an_enemys_abilities()
    {
        var enemy = new BattleObjectDef();
        for (var type = E.DamageAbilities.MBurn; type <= E.DamageAbilities.NONE; type++)
        {
            // Every type gets different numbers, so a value in a wrong place shows where it came
            // from: the 14 of Steal belongs to type 4 and the 15 of Slow to type 5.
            enemy.SetAbility((int)type + 1, type, (int)type + 10);
        }

        // The zeros are Def, MDef and Dodge, which are not effects of a hit.
        Assert.Equal([0, 0, 1, 2, 3, 4, 5, 0, 6, 7, 8, 9], enemy.abilities);
        Assert.Equal(14, enemy.GetAbilityValSteal());
        Assert.Equal(15, enemy.GetAbilityValSlow());
    }

    [Fact]
    public void Hit_effect_that_is_not_listed_has_a_chance_of_zero()
    {
        // Stun finds the third entry. NONE lies behind the end of the list and gives 0. The values
        // are a separate list, which isn't set here, so Stun has a chance but no value.
        var hit = new DamageDef(effects: [1, 2, 3]);
        Assert.Equal(3, hit.GetEffectChance(E.DamageAbilities.Stun));
        Assert.Equal(0, hit.GetEffectChance(E.DamageAbilities.NONE));
        Assert.Equal(0, hit.GetEffectValue(E.DamageAbilities.Stun));
    }

    [Fact]
    public void Random_enemy_level_stays_below_the_upper_bound_of_the_wave()
    {
        // An index behind the end uses the last entry, and a negative one the first. The upper
        // bound is exclusive, so 3 to 5 gives 3 or 4, but equal bounds of 1 still give 1.
        var wave = new WaveDef { spawnMinLevel = [1, 3], spawnMaxLevel = [1, 5] };

        var levels = Enumerable.Range(0, 100).Select(_ => wave.GetRandomLevelAtIndex(7));
        Assert.Equal([3, 4], levels.Distinct().Order());
        Assert.Equal(1, wave.GetRandomLevelAtIndex(-3));
    }

    /// <summary>
    /// Each limit belongs to the higher range: 23.9 still has the first color and 24 the next.
    /// Negative damage also gets the first color.
    /// </summary>
    [Theory]
    [InlineData(-5, 0.66f)]
    [InlineData(23.9f, 0.66f)]
    [InlineData(24, 0.5f)]
    [InlineData(99.9f, 0.29f)]
    [InlineData(100, 0.18f)]
    [InlineData(5000, 0.18f)]
    public void Damage_numbers_get_redder_with_more_damage(float damage, float green) =>
        Assert.Equal(green, GameDetails.GetDamageColor(damage).G);

    /// <summary>
    /// The index is the level minus 1, so index 0 holds the experience that leads from level 1 to
    /// 2.
    /// </summary>
    [Theory]
    [InlineData(0, 15)]
    [InlineData(3, 185)]
    [InlineData(4, 260)]
    [InlineData(5, 350)]
    [InlineData(97, 72800)]
    [InlineData(98, 77500)]
    [InlineData(99, 75785)]
    [InlineData(122, 114425)]
    [InlineData(123, 116285)]
    [InlineData(199, 116285)]
    public void Experience_for_each_hero_level_has_the_expected_value(int index, int xp) =>
        Assert.Equal(xp, GameDetails.xpLevels[index]);

    [Theory]
    [InlineData(Platform.Android, "android", "android")]
    [InlineData(Platform.Apple, "ios", "ios")]
    [InlineData(Platform.Other, "ios", "android")]
    public void Achievement_and_leaderboard_ids_depend_on_the_platform(
        Platform platform, string expectedAchievementId, string expectedLeaderboardId)
    {
        var mode = new GameModeDef(0, E.GameModes.Hero, 1, 1)
        {
            leaderboardID_IOS = "ios",
            leaderboardID_ANDROID = "android",
        };
        var achievement = new AchievementDef { achievementId_IOS = "ios", achievementId_Android = "android" };

        // The platform is static, so other tests would see the change. It is restored before the
        // assertions, since a failed one would skip the lines after it. On other platforms the
        // achievement uses the iOS id, but the leaderboard the Android id.
        var originalPlatform = Device.Platform;
        Device.Platform = platform;
        string achievementId = achievement.GetAchievementId();
        string? leaderboardId = mode.GetLeaderboardID();
        Device.Platform = originalPlatform;

        Assert.Equal(expectedAchievementId, achievementId);
        Assert.Equal(expectedLeaderboardId, leaderboardId);
    }
}
