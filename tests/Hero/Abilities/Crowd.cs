using Tormalyn;

namespace Tests.Hero;

/// <summary>Twelve goblins that come down the road. They survive every attack and can't hurt the hero.</summary>
public sealed class Crowd
{
    const float health = 1e6f;
    readonly List<Enemy> all = [];

    public Crowd(int count = 12)
    {
        Game.PlayerM.finalAttribValues[E.Attribs.Invincibility] = 1;
        Game.KillAllEnemies(reward: false, includeStatic: true, includeBosses: true);
        World.Step();
        for (int i = 0; i < count; i++)
        {
            var goblin = Game.LevelM.SpawnSpecific((int)E.Enemies.Goblin, 1, new Vector3(-1.5f + i % 4, 3.5f + i / 4 * 1.2f, 0), 0)!.enemy!;
            goblin.SetLife(health);
            all.Add(goblin);
        }
        World.Step();
    }

    public IEnumerable<Enemy> Enemies => all;
    public float Damage => all.Sum(goblin => health - goblin.hp);
    public int HitEnemyCount => all.Count(goblin => goblin.hp < health);
}
