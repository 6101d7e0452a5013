/*
 * Builds a damaging circle of radius 1 on the hero or 4 units ahead of him, and counts its hits by
 * the stamina he loses.
 */
using Tests.Hero;
using Tormalyn;

namespace Tests.Enemies;

public class HazardTests : HeroTestBase
{
    /// <summary>At once, and then every quarter of a second.</summary>
    [Theory]
    [InlineData(0, 0.05f, 1)]
    [InlineData(0, 0.9f, 4)]
    [InlineData(4, 0.9f, 0)]
    public void A_hazard_hurts_the_hero_while_he_stands_in_it(float ahead, float seconds, int hits)
    {
        if (ahead > 0) SpawnEnemy((int)E.StaticEnemies.Stump, ahead);
        new Node("thorns") { With<CircleCollider>(c => c.Radius = 1), With<DamageOnCollision>() }.Build(Game.PlayerPos
            + new Vector3(0, ahead, 0));
        RunSeconds(seconds);
        // In 0.9 seconds the hits fall at about 0, 0.25, 0.5 and 0.75, which makes 4.
        Assert.Equal(hits, 1000 - Vell.stamina, 0.4f);
    }
}
