using Tormalyn;

namespace Tests.Hero;

/// <summary>
/// A group of goblins that walk toward the hero. They have enough health to survive all attacks, and can't hurt him.
/// </summary>
public sealed class Crowd
{
    const float healthPerGoblin = 1e6f;
    readonly List<Enemy> goblins = [];

    /// <summary>Replaces all other enemies with the goblins.</summary>
    public Crowd(int count = 12)
    {
        Game.PlayerM.finalAttribValues[E.Attribs.Invincibility] = 1;
        Game.KillAllEnemies(reward: false, includeStatic: true, includeBosses: true);
        World.Step();
        for (int i = 0; i < count; i++)
        {
            var position = new Vector3(-1.5f + i % 4, 3.5f + i / 4 * 1.2f, 0);
            var goblin = Game.LevelM.SpawnSpecific((int)E.Enemies.Goblin, level: 1, position, delay: 0)!.enemy!;
            goblin.SetLife(healthPerGoblin);
            goblins.Add(goblin);
        }

        World.Step();
    }

    public IEnumerable<Enemy> Enemies => goblins;
    public float TotalDamage => goblins.Sum(goblin => healthPerGoblin - goblin.hp);
    public int HitEnemyCount => goblins.Count(goblin => goblin.hp < healthPerGoblin);
}
