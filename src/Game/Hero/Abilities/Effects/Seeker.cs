namespace Tormalyn;

/// Keeps a missile after somebody, wherever he goes, and sends it after the next one when he is gone. Whoever is in the way is hit.
public sealed class Seeker : Component
{
    /// One who is alone is left for so long before a leaping missile comes back to him.
    const float turnsBackAfter = 0.25f;

    /// Leaps from one to the next as often as it can strike.
    public bool leaps;

    Projectile missile;
    SceneObject? prey;
    float rest;
    int hits;

    protected override void OnCreate() => missile = Get<Projectile>()!;

    /// Before it turns to him it may fly straight on for some seconds.
    public void Hunt(SceneObject? enemy, float after = 0) => (prey, rest, hits) = (enemy, after, 0);

    protected override void OnFrame()
    {
        if ((rest -= Time.Frame) > 0) return;
        if (!prey.Exists() || !prey.IsActive)
        {
            prey = Game.GetRandomEnemyGO(excludeStatic: true);
            missile.Forget();
        }
        if (prey is null) return;
        float wanted = Turn.AngleOf(Turn.FromTo(Vector3.UnitY, (prey.Transform.Position - Transform.Position) with { Z = 0 }));
        float way = MathF.IEEERemainder(wanted - Transform.Angle, 360), step = missile.rotateSpeed * Game.Clock.deltaTime;
        Transform.Angle += Math.Clamp(way, -step, step);
    }

    protected override void OnEnter(Collider other)
    {
        if (!leaps || missile.hitCount == hits) return;
        hits = missile.hitCount;
        prey = Game.GetRandomEnemyGO(excludeStatic: true, excludeGO: other.Object);
        if (prey is null) rest = turnsBackAfter;
        else missile.Forget(except: other.Object);
    }
}
