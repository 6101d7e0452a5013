/*
 * Tests the curse, the cold and the storms that a level can have. SetWeather has to come first in
 * each test, because Weather reads the effect that is currently set. The amount of the effect is
 * static, so it outlives a change of level and even a test, which is why the constructor clears
 * it.
 */
using Tormalyn;

namespace Tests.Run;

public class EnviroWeatherTests : GameTestBase
{
    static EnviroEffect Weather => Game.EnviroM.GetCurrentEnviroEffect()!;

    public EnviroWeatherTests()
    {
        Game.CurPlayer.sawTutorial = true;
        Game.StartGame(SimulatedRun.CreateSingleLevelMode(0));
        RunFrames(1);
        EnviroEffect.curAmount = 0;
    }

    /// <summary>
    /// The storm chance is 0 by default, so that tests of the meter and the curse aren't disturbed
    /// by storms.
    /// </summary>
    static void SetWeather(EnviroEffectType type, float stormChance = 0)
    {
        Game.EnviroM.SetEnviroEffect(new()
        {
            useEnviroEffect = true, type = type, prefabSpawnChance = stormChance, increment = 0.5f,
        });
    }

    static void UpdateWeather(float seconds)
    {
        // Updates only the weather, 60 times per second: 3 seconds are 180 calls, and the hero
        // doesn't move meanwhile.
        for (int i = 0; i < seconds * 60; i++) Weather.UpdateEnviroEffect();
    }

    [Theory]
    [InlineData(20, 1, 1.2f)]
    [InlineData(19, 0, 1.19f)]
    [InlineData(60, 3, 1.6f)]
    [InlineData(100, 5, 2)]
    [InlineData(-50, 0, 1)]
    public void Curse_shows_one_skull_per_20_percent_and_increases_the_damage_to_the_hero(
        float percent, int skulls, float damageFactor)
    {
        // Only full steps of 20 percent count, so 19 shows no skull and 60 shows three. The damage
        // factor is 1 + percent / 100 without steps, 1.19 for 19 percent. A negative change stops
        // at zero instead of going below it.
        SetWeather(EnviroEffectType.Cursed);
        Weather.CustomIncrement(percent);
        Assert.Equal(skulls, Game.UI.hud.cursedSkulls.Count(skull => skull.Color.A > 0));
        Assert.Equal(damageFactor, Game.PlayerM.damageAmplifier, 3);
        Assert.True(EnviroEffect.curAmount >= 0);
    }

    [Fact]
    public void Curse_is_explained_only_the_first_time()
    {
        SetWeather(EnviroEffectType.Cursed);
        Enemy.IncreaseCurse(Weather);
        Assert.Single(PopupManager.activeOtherUI);
        // The explanation must be closed first, or the second check would still find it.
        SimulatedRun.ClosePopups();
        Enemy.IncreaseCurse(Weather);
        Assert.Empty(PopupManager.activeOtherUI);
    }

    [Fact]
    public void Curse_has_no_effect_in_other_levels_but_returns_in_the_next_cursed_level()
    {
        SetWeather(EnviroEffectType.Cursed);
        Weather.CustomIncrement(100);
        Game.EnviroM.SetEnviroBG(1, resetPos: true);
        // Without a curse the amplifier is 0, whereas a curse of 0 percent sets it to 1. The
        // amount of 100 is kept meanwhile, so the next cursed level starts with a factor of 2.
        Assert.Equal(0, Game.PlayerM.damageAmplifier);
        SetWeather(EnviroEffectType.Cursed);
        Assert.Equal(2, Game.PlayerM.damageAmplifier);
    }

    /// <summary>
    /// The old weather is destroyed at the end of the frame, and must not hide the meter of the new one.
    /// </summary>
    [Fact]
    public void Cold_meter_stays_visible_if_the_next_level_is_cold_too()
    {
        SetWeather(EnviroEffectType.Freeze);
        Game.EnviroM.SetEnviroBG(0, resetPos: true);
        SetWeather(EnviroEffectType.Freeze);
        // Gives the old weather time to be destroyed before the meter is checked.
        RunFrames(2);
        Assert.True(Game.UI.hud.containerFrozen.ActiveSelf);
    }

    [Fact]
    public void Only_one_storm_exists_at_a_time_and_it_ends_by_itself()
    {
        SetWeather(EnviroEffectType.Freeze, stormChance: 101);
        UpdateWeather(seconds: 3);
        var storm = Game.spawnedInEnviroEffectPrefab;
        Assert.True(storm.Exists());
        // Three more seconds with the same high chance must not replace the storm.
        UpdateWeather(seconds: 3);
        Assert.Same(storm, Game.spawnedInEnviroEffectPrefab);

        // No new storm may start while this one is ending. The loop stops as soon as it is gone,
        // or after 31 seconds. Each frame resumes the clock and refills the stamina, so that
        // neither a pause nor exhaustion interrupts the run.
        Weather.prefabSpawnChance = 0;
        for (int i = 0; i < 60 * 31 && storm.Exists(); i++)
        {
            Game.Clock.Resume();
            Game.PlayerM.stamina = 1000;
            World.Step();
        }
        Assert.False(storm.Exists());
    }
}
