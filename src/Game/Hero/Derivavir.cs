namespace Tormalyn;

/// The air that tears behind a hero at full speed. Whoever is in it is hurt, and hurt again if he is still there after a while.
public sealed class Derivavir : Component
{
    const float rest = 0.5f;

    readonly List<Enemy> hurt = [];
    float restLeft;

    protected override void OnFrame()
    {
        if (Game.Clock.isPaused || (restLeft -= Game.Clock.deltaTime) > 0) return;
        restLeft = rest;
        hurt.Clear();
    }

    protected override void OnEnter(Collider other) => Tear(other);
    protected override void OnStay(Collider other) => Tear(other);

    void Tear(Collider other)
    {
        if (other.Tag != "Enemy" || Game.GetMappedEnemy(other.Object) is not { } enemy || hurt.Contains(enemy)) return;
        float damage = Game.PlayerM.GetAttribValue(E.Attribs.DerIvavirDamage, true, false);
        if (damage <= 0) return;
        hurt.Add(enemy);
        enemy.TakeDamage(Game.Player.GetSpeedPercent() * damage, DamageType.TrueDamage, -1, true, false);
    }
}
