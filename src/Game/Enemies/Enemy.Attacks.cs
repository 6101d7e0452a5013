namespace Tormalyn;

/// <summary>How it hurts the hero.</summary>
public partial class Enemy
{
    const float curseStep = 20, cursedGlow = 0.4f;

    /// <summary>The sign over its head has been shown for the coming blow.</summary>
    bool hasWarned;

    /// <summary>At the hero: strikes whenever it is time, the first time soon.</summary>
    public void AttackCheck()
    {
        attackTimer += Game.Clock.deltaTime;
        float next = definition.AttribAttackRate / (attackCount == 0 ? 4 : 1);
        if (!hasWarned && attackTimer >= next - attackSymbolBuffer && attackSymbolUI is not null)
        {
            hasWarned = true;
            attackSymbolUI.Activate();
        }
        if (attackTimer >= next) AttackPlayer(animate: false, null);
    }

    /// <summary>True when the hero took the blow without harm.</summary>
    public bool AttackPlayer(bool animate, DamageDef? altDamageData)
    {
        Curse();
        if (definition.phaseChance != 0 && !phasing && definition.phaseChance > Rng.Range(0, 100))
            Phase(definition.phaseTime, 0, 1.5f, 0.25f);
        SetState(EnemyState.Attacking, forceState: true);
        var hit = altDamageData ?? definition.damData;
        hit.source = this;
        bool wasAbsorbed = Hero.TakeDamage(hit);
        if (!wasAbsorbed) OnHitPlayer();
        (attackTimer, hasWarned) = (0, false);
        attackCount++;
        float returned = Game.GetAttrib(E.Attribs.ReturnDamage);
        if (returned > 0) TakeDamage(returned, DamageType.TrueDamage);
        return wasAbsorbed;
    }

    /// <summary>Where the land is cursed, some blows add to the curse.</summary>
    void Curse()
    {
        if (definition.curseChance == 0 || Game.EnviroM.CurEnviro?.EnvEffect is not { type: EnviroEffectType.Cursed } weather) return;
        if (definition.curseChance <= Rng.Range(0, 100)) return;
        IncreaseCurse(weather);
        Glow(cursedGlow, Colors.CursedColorStart, Colors.CursedColorEnd);
    }

    /// <summary>Whoever meets it for the first time is told what it is.</summary>
    public static void IncreaseCurse(EnviroEffect curse)
    {
        var player = PlayerManager.CurPlayer;
        if (!player.seenCurseForTheFirstTime)
        {
            player.seenCurseForTheFirstTime = true;
            Game.PopupM.ShowNotice("WARNING", "Careful, you have been cursed! Each level of curse will increase damage intake by 20%.",
                frameSprite: "dungeon_OuterFrame");
        }
        curse.CustomIncrement(curseStep);
    }

    /// <summary>From a place on its way, or again and again where its way has ended.</summary>
    public bool RangeAttackCheck(bool fromStop)
    {
        if (fromStop)
        {
            attackTimer += Game.Clock.deltaTime;
            if (attackTimer <= definition.AttribAttackRate) return false;
            attackTimer = 0;
            RangeAttack(null, "");
            return true;
        }
        if (moveIndex >= moveData.rangeAttack.Length) return false;
        didRangeAttack = moveData.rangeAttack[moveIndex];
        if (didRangeAttack) RangeAttack(null, "");
        return didRangeAttack;
    }

    /// <summary>Sends one shot at the hero. None when it has nothing to throw.</summary>
    public EnemyProjectile? RangeAttack(DamageDef? altDamData, string altPrefab)
    {
        string name = string.IsNullOrEmpty(altPrefab) ? definition.projPrefab : altPrefab;
        var place = Transform.Position;
        var special = altDamData?.projDef;
        if (altDamData is { altProjPrefab: { Length: > 0 } other }) name = other;
        if (special is not null)
        {
            name = special.prefab;
            if (!string.IsNullOrEmpty(special.launchFXPrefab))
            {
                Game.AddEffectPrefabToDic(special.launchFXPrefab);
                Game.GetEffect(special.launchFXPrefab, place + special.launchFXOffset, Quaternion.Identity);
            }
        }
        if (string.IsNullOrEmpty(name)) return null;
        Game.AddGenericPrefabToDic<EnemyProjectile>("Prefabs/Enemy/", name);
        if (Game.GetGeneric<EnemyProjectile>(name, place + (special?.offset ?? Vector3.Zero), Quaternion.Identity) is not { } shot)
            return null;
        shot.SetDamage(altDamData ?? definition.projDamData, this);
        Play("Attack");
        ZelkUtils.LookAtOnY(shot.Transform, Hero.goPlayer.Transform);
        return shot;
    }
}
