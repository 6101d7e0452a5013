namespace Tormalyn;

/// <summary>Hurts the hero as long as he stands in it.</summary>
public class DamageOnCollision : Component
{
    const float every = 0.25f;
    static readonly DamageDef damageData = new();

    /// <summary>Begins full, so that the first touch hurts already.</summary>
    public float Timer = 1;

    protected override void OnStay(Collider other) => Touch(other);
    protected override void OnEnter(Collider other) => Touch(other);

    void Touch(Collider other)
    {
        if (other.Tag != "Player" || (Timer += Time.DeltaTime) <= every) return;
        Timer = 0;
        Game.PlayerM.TakeDamage(damageData);
    }
}
