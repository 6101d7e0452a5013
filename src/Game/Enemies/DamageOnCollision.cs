namespace Tormalyn;

/// <summary>Damages the hero four times a second while he touches this object.</summary>
public class DamageOnCollision : Component
{
    const float damageInterval = 0.25f;
    static readonly DamageDef damageData = new();

    /// <summary>
    /// Seconds since the last damage. The initial value is higher than the interval, so the first contact does damage
    /// immediately.
    /// </summary>
    public float Timer = 1;

    protected override void OnEnter(Collider other) => DamageHero(other);
    protected override void OnStay(Collider other) => DamageHero(other);

    void DamageHero(Collider other)
    {
        if (other.Tag != "Player") return;

        Timer += Time.DeltaTime;
        if (Timer <= damageInterval) return;

        Timer = 0;
        Game.PlayerM.TakeDamage(damageData);
    }
}
