namespace Tormalyn;

/// <summary>A shot on its way to the hero. Some can be cut or burnt out of the air.</summary>
public class EnemyProjectile : Component
{
    const float flightTime = 10, burstScale = 0.7f;

    /// <summary>A destroyed shot leaves a coin.</summary>
    static readonly CollectItemDef collectItem = new(E.CollectItemTypes.Gold, 1, 0);

    /// <summary>What destroys it.</summary>
    public E.SpellMaterials weakness = E.SpellMaterials.None;
    public DamageDef damageData = new();
    public bool isDestroyed;
    float timeLeft;

    protected override void OnEnable() => (isDestroyed, timeLeft) = (false, flightTime);

    /// <summary>Its own copy of the hit: whoever fired it may change or die meanwhile.</summary>
    public void SetDamage(DamageDef def, BattleObject source)
    {
        damageData = def.Copy();
        damageData.source = source;
        damageData.damageGrowth = source.definition.GrowthDamage;
        damageData.spawnLevel = source.spawnedLevel;
        Game.AddGenericCleanup(this, Object.Name);
    }

    protected override void OnFrame()
    {
        float passed = Game.Clock.deltaTime;
        if ((timeLeft -= passed) <= 0) GoBack();
        else if (!isDestroyed) Transform.Translate(new Vector3(0, damageData.projSpeed * passed, 0));
    }

    protected override void OnEnter(Collider other)
    {
        if (isDestroyed) return;
        switch (other.Tag)
        {
            case "Player":
                if (Game.GetAttrib(E.Attribs.BlockProjectile) > Rng.Range(0, 100))
                {
                    Game.UI.hud.ShowEffectText("Blocked Projectile!", Colors.ManaBlue);
                    DestroyEffect();
                    break;
                }
                Game.PlayerM.TakeDamage(damageData);
                GoBack();
                break;
            case "Magic" when other.Object.All<Spell>(inactive: true).Any(spell => spell.material == weakness):
            case "Weapon" when weakness == E.SpellMaterials.Physical:
                DestroyEffect();
                break;
            case "Projectile" when other.Object.Get<Projectile>() is { } missile && missile.material == weakness:
                missile.DestroyEffect();
                DestroyEffect();
                break;
        }
    }

    public void DestroyEffect()
    {
        if (isDestroyed) return;
        isDestroyed = true;
        if (FXManager.SpawnAnimatedSprite(Transform.Position, E.AnimatedSpriteType.Burst) is { } burst)
            burst.LocalScale = new Vector3(burstScale);
        Game.GetGeneric<CollectItem>("CollectItem", Transform.Position, Quaternion.Identity)?.SetValue(collectItem);
        Game.SoundM.Play2DSound(E.SoundList.PlayerBluntHit, 0.7f, 1);
        if (damageData.destroyTime > 0) timeLeft = damageData.destroyTime;
        else GoBack();
    }

    void GoBack() => Game.GenericDead(this, Object.Name);
}
