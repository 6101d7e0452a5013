namespace Tormalyn;

public enum DamageType { TrueDamage = -1, Physical, Magic, Poison, Burn, Frost }

/// <summary>One hit: how much it hurts and what else it may do.</summary>
public class DamageDef(
    BattleObject? source = null, float damage = 1, DamageType damType = DamageType.TrueDamage,
    float[]? effects = null, bool isProjectile = false,
    float projSpeed = 4, float[]? effectValues = null, string altProjPrefab = "", ProjectileDef? projDef = null)
{
    public BattleObject? source = source;
    public float damage = damage;
    public DamageType damType = damType;

    /// <summary>By <see cref="E.DamageAbilities"/>: the chance in percent, and how strong it is.</summary>
    public float[]? effects = effects, effectValues = effectValues;
    public bool isProjectile = isProjectile;
    public float projSpeed = projSpeed;
    public string altProjPrefab = altProjPrefab;
    public ProjectileDef? projDef = projDef;
    public float destroyTime;
    public bool showDmgNumbers;

    /// <summary>Added for each level of the attacker above the first.</summary>
    public float damageGrowth = 1;
    public int spawnLevel = 1;

    public float GetEffectChance(E.DamageAbilities ability) => At(effects, (int)ability);
    public float GetEffectValue(E.DamageAbilities ability) => At(effectValues, (int)ability);

    public DamageDef Copy() => (DamageDef)MemberwiseClone();

    static float At(float[]? list, int i) => list != null && (uint)i < list.Length ? list[i] : 0;
}

/// <summary>How a special projectile is sent off.</summary>
public class ProjectileDef(string prefab, float speed, Vector3 offset, string launchFXPrefab, Vector3 launchFXOffset)
{
    public string prefab = prefab;
    public float speed = speed;
    public Vector3 offset = offset;
    public string launchFXPrefab = launchFXPrefab;
    public Vector3 launchFXOffset = launchFXOffset;
    public bool attachToParent;
}
