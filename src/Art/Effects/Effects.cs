namespace Art;

/// <summary>Sprites of all effects, and of the coins and hearts that fly to the hero.</summary>
static class Effects
{
    public static IEnumerable<Sprite> All =>
    [
        .. CoinsAndHearts.All,
        .. Hits.All,
        .. ElementalHits.All,
        .. Explosions.All,
        .. EnemyRemains.All,
        .. DustClouds.All,
        .. BuffIconFlame.All,
        .. Ice.All,
        .. Lightning.All,
        .. LightRays.All,
        .. Tornado.All,
        .. AcidRain.All,
        .. ShockWaves.All,
        .. StatusEffects.All,
        .. HealingAndBuffs.All,
        .. ShieldEffects.All,
        .. SpeedAndDodging.All,
        .. Celebrations.All,
        .. GroundMarks.All,
        .. Particles.All,
        .. TapsAndWarnings.All,
    ];
}
