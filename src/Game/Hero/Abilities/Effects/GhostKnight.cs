namespace Tormalyn;

/// <summary>A ghost knight who stands in front of the hero and attacks enemies that come near.</summary>
public sealed class BattleEffectGhostKnight : BattleEffect
{
    const float attackSize = 5, specialAttackSize = 10, attackDuration = 0.1f;
    const float distanceBetweenKnights = 1.5f;
    const string attackName = "DamageAoE";

    /// <summary>The size and damage of the shockwave that follows a special attack.</summary>
    static readonly float[] smashValues = [2, 50];

    /// <summary>
    /// The active knights. Only used in <see cref="SpaceKnights"/>, and reused there to avoid allocations.
    /// </summary>
    static readonly List<Transform> activeKnights = [];

    public float attackTimer, deathTimer, size = attackSize, duration;
    public bool canAttack;

    /// <summary>True if the current attack is a special attack, which is larger and causes a shockwave.</summary>
    public bool isSpecial;
    Animator animCont, animContShadow;

    float BaseDamage => values[0];
    float SecondsBetweenAttacks => values[1];
    float SpecialAttackChance => values[2];
    float BaseDuration => values[3];

    public void DoAttack()
    {
        canAttack = false;
        attackTimer = 0;
        isSpecial = ZelkUtils.RollChance(SpecialAttackChance);
        size = isSpecial ? specialAttackSize : attackSize;

        string animation;
        if (isSpecial) animation = "trigSpecial";
        else animation = ZelkUtils.RollChance(50) ? "trigAttack" : "trigAttackLeft";
        animCont.Trigger(animation);
        animContShadow.Trigger(animation);
        Game.SoundM.Play2DSound(E.SoundList.PlayerAttackCritical);
    }

    /// <summary>Damages the enemies in front of the knight. A special attack also causes a shockwave.</summary>
    public override void DoEffect()
    {
        var position = Transform.Position + Vector3.UnitY;
        var attack = Game.GetGeneric<DamageAoE>(attackName, position, Quaternion.Identity);
        float damage = BaseDamage * (1 + Game.GetAttrib(E.Attribs.SummonDamageBonus));
        attack?.SetValues(damage, attackDuration, size, position);
        if (!isSpecial) return;

        Hud.ScreenFlash(0.15f);
        Game.BattleEffectM.CreateBattleEffect("Smash", smashValues, position);
    }

    /// <summary>Places several knights side by side, centered on the road.</summary>
    /// <param name="isRemove">True if this knight is about to disappear and needs no space.</param>
    public void SpaceKnights(bool isRemove)
    {
        activeKnights.Clear();
        foreach (var knight in Game.BattleEffectM.effectPool[Object.Name])
        {
            bool isLeaving = isRemove && knight == this;
            if (knight.Exists() && knight.Object.IsActive && !isLeaving) activeKnights.Add(knight.Transform);
        }

        if (activeKnights.Count <= 1) return;

        float middleIndex = (activeKnights.Count - 1) / 2f;
        for (int i = 0; i < activeKnights.Count; i++)
        {
            var knight = activeKnights[i];
            knight.Position = knight.Position with { X = distanceBetweenKnights * (i - middleIndex) };
        }
    }

    protected override void OnCreate()
    {
        animCont = Get<Animator>("sprite");
        animContShadow = Get<Animator>("spriteShadow");
        Game.AddGenericPrefabToDic<DamageAoE>("Prefabs/BattleEffects/", attackName);
    }

    protected override void OnSpawn()
    {
        SpaceKnights(isRemove: false);
        attackTimer = 0;
        deathTimer = 0;
        duration = BaseDuration * (1 + Game.GetAttrib(E.Attribs.SummonDuration));
        Game.GetEffect("fxAppear", Transform.Position, Quaternion.Identity);
        Game.GetEffect("fxDustCircle", Transform.Position, Quaternion.Identity);
    }

    protected override void Tick(float deltaTime)
    {
        canAttack = attackTimer >= SecondsBetweenAttacks;
        if (!canAttack) attackTimer += deltaTime;

        deathTimer += deltaTime;
        if (deathTimer > duration) DestroyEffect();
    }

    protected override void OnStay(Collider other)
    {
        if (!canAttack || other.Tag != "Enemy") return;

        if (Game.GetMappedEnemy(other.Object)?.GetLifePercent() > 0) DoAttack();
    }

    protected override void OnExit()
    {
        SpaceKnights(isRemove: true);
        Game.GetEffect("fxDustBurst", Transform.Position, Quaternion.Identity);
    }
}

/// <summary>Damages every enemy that it touches during its short lifetime.</summary>
public sealed class DamageAoE : Component
{
    float damage, secondsLeft;

    public void SetValues(float damage, float destroyTime, float size, Vector3 position)
    {
        this.damage = damage;
        secondsLeft = destroyTime;
        Transform.Position = position;
        Transform.LocalScale = new Vector3(size);
    }

    protected override void OnFrame()
    {
        secondsLeft -= Time.DeltaTime;
        if (secondsLeft <= 0) Game.GenericDead(this, Object.Name);
    }

    protected override void OnEnter(Collider other) => AttackUtils.DamageEnemy(other, damage, DamageType.Physical);
}
