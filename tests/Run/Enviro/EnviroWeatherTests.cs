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

    static void Begin(EnviroEffectType type, float storms = 0, float increment = 0.5f) =>
        Game.EnviroM.SetEnviroEffect(new() { useEnviroEffect = true, type = type, prefabSpawnChance = storms, increment = increment });

    static void Blow(float seconds)
    {
        for (int i = 0; i < seconds * 60; i++) Weather.UpdateEnviroEffect();
    }

    [Theory]
    [InlineData(20, 1, 1.2f)]
    [InlineData(19, 0, 1.19f)]
    [InlineData(60, 3, 1.6f)]
    [InlineData(100, 5, 2)]
    [InlineData(-50, 0, 1)]
    public void A_curse_lights_a_skull_for_each_fifth_and_makes_every_hit_worse(float amount, int skulls, float damage)
    {
        Begin(EnviroEffectType.Cursed);
        Weather.CustomIncrement(amount);
        Assert.Equal(skulls, Game.UI.hud.cursedSkulls.Count(skull => skull.Color.A > 0));
        Assert.Equal(damage, Game.PlayerM.damageAmplifier, 3);
        Assert.True(EnviroEffect.curAmount >= 0);
    }

    [Fact]
    public void A_curse_ends_with_its_weather_and_comes_back_with_it()
    {
        Begin(EnviroEffectType.Cursed);
        Weather.CustomIncrement(100);
        Game.EnviroM.SetEnviroBG(1, resetPos: true);
        Assert.Equal(0, Game.PlayerM.damageAmplifier);
        Begin(EnviroEffectType.Cursed);
        Assert.Equal(2, Game.PlayerM.damageAmplifier);
    }

    /// <summary>The old one would otherwise hide it when it is buried at the end of the frame.</summary>
    [Fact]
    public void New_weather_in_the_same_land_keeps_its_meter()
    {
        Begin(EnviroEffectType.Freeze);
        Game.EnviroM.SetEnviroBG(0, resetPos: true);
        Begin(EnviroEffectType.Freeze);
        RunFrames(2);
        Assert.True(Game.UI.hud.containerFrozen.ActiveSelf);
    }

    [Fact]
    public void There_is_one_storm_at_a_time_and_it_goes_by_itself()
    {
        Begin(EnviroEffectType.Freeze, storms: 101);
        Blow(3);
        var storm = Game.spawnedInEnviroEffectPrefab;
        Assert.True(storm.Exists());
        Blow(3);
        Assert.Same(storm, Game.spawnedInEnviroEffectPrefab);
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
