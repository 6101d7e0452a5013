/*
 * Places a damaging node on or above the hero and checks how much health he loses in a given time,
 * including when a stump keeps him from touching it.
 */
#pragma warning disable format // Keep the columns of the tables.
using Tests.Hero;
using Tormalyn;

namespace Tests.Enemies;

public class DamageOnCollisionTests : HeroTestBase
{
    [Theory]
    //          distance to the hero, seconds, expected damage
    [InlineData(0,                    0.05f,   1)]
    [InlineData(0,                    0.9f,    4)]
    [InlineData(4,                    0.9f,    0)]
    public void Hero_takes_damage_immediately_and_then_four_times_a_second_while_he_touches_a_hazard(
        float distance, float seconds, int expectedDamage)
    {
        // The stump stops the hero before he reaches the hazard.
        if (distance > 0) SpawnEnemy((int)E.StaticEnemies.Stump, distance);
        var hazard = new Node("thorns") { With<CircleCollider>(c => c.Radius = 1), With<DamageOnCollision>() };
        hazard.Build(Game.PlayerPos + new Vector3(0, distance, 0));

        RunSeconds(seconds);
        // This assumes 1000 health at the start. In 0.9 seconds, hits at about 0, 0.25, 0.5 and
        // 0.75 seconds make 4.
        Assert.Equal(expectedDamage, 1000 - Vell.stamina, 0.4f);
    }
}
