namespace Tormalyn;

/// <summary>
/// A ring that grows across the screen when the hero levels up or revives. It damages and stuns every enemy that it
/// touches.
/// </summary>
public sealed class PlayerBlast : Component
{
    const float growthPerSecond = 20;
    const int stunSeconds = 2;

    public float speed = 25, scale = 0.5f, destroyScale = 10;

    /// <summary>Damage for each level of the hero.</summary>
    public float levelDamage = 25;

    protected override void OnFrame()
    {
        scale += growthPerSecond * Game.Clock.deltaTime;
        Transform.LocalScale = new Vector3(scale, scale, 0);
        if (scale > destroyScale) Game.ZelkDestroy(Object);
    }

    protected override void OnEnter(Collider other)
    {
        if (other.Tag != "Enemy" || Game.GetMappedEnemy(other.Object) is not { } enemy) return;

        enemy.TakeDamage(levelDamage * PlayerManager.CurPlayer.level, DamageType.TrueDamage);
        enemy.Stun(stunSeconds);
    }
}
