namespace Tormalyn;

/// The air that tears behind a hero at full speed.
public sealed class Derivavir : Component
{
    protected override void OnEnter(Collider other)
    {
        if (other.Tag != "Enemy" || Game.GetMappedEnemy(other.Object) is not { } enemy) return;
        float damage = Game.Attrib(E.Attribs.DerIvavirDamage);
        if (damage > 0) enemy.TakeDamage(Game.Player.GetSpeedPercent() * damage, DamageType.TrueDamage);
    }
}
