namespace Tormalyn;

/// <summary>
/// A knight from beyond stands in the hero's way and strikes whoever comes near. <c>values</c>: damage, seconds
/// between two blows, chance of a special one, seconds that he stays.
/// </summary>
public sealed class BattleEffectGhostKnight : BattleEffect
{
    const float reach = 5, specialReach = 10, gap = 1.5f, blowLasts = 0.1f;
    const string blow = "DamageAoE";

    static readonly float[] smash = [2, 50];
    static readonly List<Transform> line = [];

    public float attackTimer, deathTimer, size = reach, duration;
    public bool canAttack, isSpecial;
    Animator animCont, animContShadow;

    protected override void OnCreate()
    {
        animCont = Get<Animator>("sprite");
        animContShadow = Get<Animator>("spriteShadow");
        Game.AddGenericPrefabToDic<DamageAoE>("Prefabs/BattleEffects/", blow);
    }

    protected override void OnSpawn()
    {
        SpaceKnights(isRemove: false);
        attackTimer = deathTimer = 0;
        duration = values[3] * (1 + Game.GetAttrib(E.Attribs.SummonDuration));
        Game.GetEffect("fxAppear", Transform.Position, Quaternion.Identity);
        Game.GetEffect("fxDustCircle", Transform.Position, Quaternion.Identity);
    }

    protected override void Tick(float seconds)
    {
        canAttack = attackTimer >= values[1];
        if (!canAttack) attackTimer += seconds;
        deathTimer += seconds;
        if (deathTimer > duration) DestroyEffect();
    }

    protected override void OnStay(Collider other)
    {
        if (canAttack && other.Tag == "Enemy" && Game.GetMappedEnemy(other.Object)?.GetLifePercent() > 0) DoAttack();
    }

    public void DoAttack()
    {
        canAttack = false;
        attackTimer = 0;
        isSpecial = ZelkUtils.RollChance(values[2]);
        size = isSpecial ? specialReach : reach;
        string movement = isSpecial ? "trigSpecial" : ZelkUtils.RollChance(50) ? "trigAttack" : "trigAttackLeft";
        animCont.Trigger(movement);
        animContShadow.Trigger(movement);
        Game.SoundM.Play2DSound(E.SoundList.PlayerAttackCritical, 1, 1);
    }

    public override void DoEffect()
    {
        var place = Transform.Position + Vector3.UnitY;
        Game.GetGeneric<DamageAoE>(blow, place, Quaternion.Identity)?.SetValues(values[0] * (1 + Game.GetAttrib(E.Attribs.SummonDamageBonus)),
            blowLasts, size, place);
        if (!isSpecial) return;
        Hud.ScreenFlash(0.15f);
        Game.BattleEffectM.CreateBattleEffect("Smash", smash, place);
    }

    protected override void OnExit()
    {
        SpaceKnights(isRemove: true);
        Game.GetEffect("fxDustBurst", Transform.Position, Quaternion.Identity);
    }

    /// <summary>Several stand side by side across the middle of the road. One who leaves makes room.</summary>
    public void SpaceKnights(bool isRemove)
    {
        line.Clear();
        foreach (var knight in Game.BattleEffectM.effectPool[Object.Name])
            if (knight.Exists() && knight.Object.IsActive && !(isRemove && knight == this)) line.Add(knight.Transform);
        for (int i = 0; i < line.Count && line.Count > 1; i++)
            line[i].Position = line[i].Position with { X = gap * (i - (line.Count - 1) / 2f) };
    }
}

/// <summary>The moment of a blow: everybody in it is hurt once.</summary>
public sealed class DamageAoE : Component
{
    float damage, timeLeft;

    public void SetValues(float damage, float destroyTime, float size, Vector3 position)
    {
        (this.damage, timeLeft) = (damage, destroyTime);
        (Transform.Position, Transform.LocalScale) = (position, new Vector3(size));
    }

    protected override void OnFrame()
    {
        if ((timeLeft -= Time.DeltaTime) <= 0) Game.GenericDead(this, Object.Name);
    }

    protected override void OnEnter(Collider other) => AttackUtils.DamageEnemy(other, damage, DamageType.Physical);
}
