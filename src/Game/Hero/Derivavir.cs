namespace Tormalyn;

/// <summary>
/// The Derivavir: an airstream around the hero that damages enemies while he runs close to top speed.
/// </summary>
public sealed class Derivavir : Component
{
    /// <summary>
    /// Seconds before the airstream can hit the same enemy again. Each hit pushes the enemy back, so without this pause
    /// no enemy would ever reach the hero.
    /// </summary>
    const float hitCooldown = 1;

    protected override void OnEnter(Collider other)
    {
        if (other.Tag != "Enemy" || Game.GetMappedEnemy(other.Object) is not { } enemy) return;

        float damageAtTopSpeed = Game.GetAttrib(E.Attribs.DerIvavirDamage);
        if (damageAtTopSpeed <= 0 || Time.Now < enemy.airstreamImmuneUntil) return;

        enemy.airstreamImmuneUntil = Time.Now + hitCooldown;
        enemy.TakeDamage(Game.Player.GetSpeedPercent() * damageAtTopSpeed, DamageType.TrueDamage);
    }
}
