namespace Tormalyn;

public enum DamageType { TrueDamage = -1, Physical, Magic, Poison, Burn, Frost }

/// <summary>An attack: its damage, and the effects that it can have on the target.</summary>
public class DamageDef(
    BattleObject? source = null, float damage = 1, DamageType damType = DamageType.TrueDamage,
    float[]? effects = null, bool isProjectile = false,
    float projSpeed = 4, float[]? effectValues = null, string altProjPrefab = "", ProjectileDef? projDef = null)
{
    public BattleObject? source = source;
    public float damage = damage;
    public DamageType damType = damType;

    /// <summary>
    /// The chances in percent and the strengths of the effects, indexed by <see cref="E.DamageAbilities"/>.
    /// </summary>
    public float[]? effects = effects, effectValues = effectValues;
    public bool isProjectile = isProjectile;
    public float projSpeed = projSpeed;
    public string altProjPrefab = altProjPrefab;
    public ProjectileDef? projDef = projDef;
    public float destroyTime;
    public bool showDmgNumbers;

    /// <summary>Damage that is added for each level of the attacker after the first one.</summary>
    public float damageGrowth = 1;
    public int spawnLevel = 1;

    public float GetEffectChance(E.DamageAbilities ability) => GetValueOrZero(effects, (int)ability);
    public float GetEffectValue(E.DamageAbilities ability) => GetValueOrZero(effectValues, (int)ability);

    public DamageDef Copy() => (DamageDef)MemberwiseClone();

    static float GetValueOrZero(float[]? values, int index)
    {
        bool exists = values != null && index >= 0 && index < values.Length;
        return exists ? values![index] : 0;
    }
}

/// <summary>Describes how a special projectile is launched.</summary>
public class ProjectileDef(string prefab, float speed, Vector3 offset, string launchFXPrefab, Vector3 launchFXOffset)
{
    public string prefab = prefab;
    public float speed = speed;
    public Vector3 offset = offset;
    public string launchFXPrefab = launchFXPrefab;
    public Vector3 launchFXOffset = launchFXOffset;
    public bool attachToParent;
}
