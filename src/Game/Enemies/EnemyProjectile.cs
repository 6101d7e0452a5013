namespace Tormalyn;

/// <summary>
/// A projectile that an enemy has shot at the hero. Depending on the projectile, his weapon or spells can destroy it.
/// </summary>
public class EnemyProjectile : Component
{
    const float maxFlightSeconds = 10, burstScale = 0.7f;

    /// <summary>The coin that a destroyed projectile drops.</summary>
    static readonly CollectItemDef collectItem = new(E.CollectItemTypes.Gold, 1, 0);

    /// <summary>The kind of attack that destroys the projectile.</summary>
    public E.SpellMaterials weakness = E.SpellMaterials.None;
    public DamageDef damageData = new();
    public bool isDestroyed;
    float secondsLeft;

    /// <summary>
    /// Sets the damage. The projectile keeps a copy, because the enemy may change or die before the projectile hits.
    /// </summary>
    public void SetDamage(DamageDef def, BattleObject source)
    {
        damageData = def.Copy();
        damageData.source = source;
        damageData.damageGrowth = source.definition.GrowthDamage;
        damageData.spawnLevel = source.spawnedLevel;
        Game.AddGenericCleanup(this, Object.Name);
    }

    /// <summary>Destroys the projectile, which bursts and drops a coin.</summary>
    public void DestroyEffect()
    {
        if (isDestroyed) return;

        isDestroyed = true;
        if (FXManager.SpawnAnimatedSprite(Transform.Position, E.AnimatedSpriteType.Burst) is { } burst)
        {
            burst.LocalScale = new Vector3(burstScale);
        }

        Game.GetGeneric<CollectItem>("CollectItem", Transform.Position, Quaternion.Identity)?.SetValue(collectItem);
        Game.SoundM.Play2DSound(E.SoundList.PlayerBluntHit, volume: 0.7f);

        if (damageData.destroyTime > 0) secondsLeft = damageData.destroyTime;
        else ReturnToPool();
    }

    protected override void OnEnable()
    {
        isDestroyed = false;
        secondsLeft = maxFlightSeconds;
    }

    protected override void OnFrame()
    {
        float deltaTime = Game.Clock.deltaTime;
        secondsLeft -= deltaTime;
        if (secondsLeft <= 0) ReturnToPool();
        else if (!isDestroyed) Transform.Translate(new Vector3(0, damageData.projSpeed * deltaTime, 0));
    }

    protected override void OnEnter(Collider other)
    {
        if (isDestroyed) return;

        switch (other.Tag)
        {
            case "Player":
                HitHero();
                break;
            case "Magic" when other.Object.All<Spell>(inactive: true).Any(spell => spell.material == weakness):
            case "Weapon" when weakness == E.SpellMaterials.Physical:
                DestroyEffect();
                break;
            case "Projectile" when other.Object.Get<Projectile>() is { } heroProjectile:
                if (heroProjectile.material != weakness) break;
                heroProjectile.DestroyEffect();
                DestroyEffect();
                break;
        }
    }

    void HitHero()
    {
        if (Game.GetAttrib(E.Attribs.BlockProjectile) > Rng.Range(0, 100))
        {
            Game.UI.hud.ShowEffectText("Blocked Projectile!", Colors.ManaBlue);
            DestroyEffect();
            return;
        }

        Game.PlayerM.TakeDamage(damageData);
        ReturnToPool();
    }

    void ReturnToPool() => Game.GenericDead(this, Object.Name);
}
