namespace Tormalyn;

/// The air that tears behind a hero at full speed.
public sealed class Derivavir : Component
{
    /// Seconds in which it lets a foe pass after a blow. Thrown back out of it again and again, none would ever reach the hero.
    const float rest = 1;

    protected override void OnEnter(Collider other)
    {
        if (other.Tag != "Enemy" || Game.GetMappedEnemy(other.Object) is not { } enemy) return;
        float damage = Game.Attrib(E.Attribs.DerIvavirDamage);
        if (damage <= 0 || Time.Now < enemy.passesAirUntil) return;
        enemy.passesAirUntil = Time.Now + rest;
        enemy.TakeDamage(Game.Player.GetSpeedPercent() * damage, DamageType.TrueDamage);
    }
}
