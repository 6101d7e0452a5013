namespace Tormalyn;

/// <summary>The enemy's attacks on the hero.</summary>
public partial class Enemy
{
    /// <summary>The amount that one hit adds to the curse of a cursed area.</summary>
    const float curseIncrement = 20;
    const float curseGlowSeconds = 0.4f;

    /// <summary>The time before a blow in which the player sees it coming.</summary>
    public const float windUpSeconds = 0.35f;

    /// <summary>True if the enemy has already raised its weapon for the next attack.</summary>
    bool hasWoundUp;

    /// <summary>True if the symbol that announces the next attack has been shown.</summary>
    bool hasShownAttackSymbol;

    /// <summary>
    /// Attacks at regular intervals while the enemy stands next to the hero. The first attack comes after a quarter of
    /// the interval.
    /// </summary>
    public void AttackCheck()
    {
        attackTimer += Game.Clock.deltaTime;
        float secondsToAttack = definition.AttribAttackRate / (attackCount == 0 ? 4 : 1);
        bool isAttackClose = attackTimer >= secondsToAttack - attackSymbolBuffer;
        if (!hasShownAttackSymbol && isAttackClose && attackSymbolUI is not null)
        {
            hasShownAttackSymbol = true;
            attackSymbolUI.Activate();
        }

        if (!hasWoundUp && attackTimer >= secondsToAttack - windUpSeconds)
        {
            hasWoundUp = true;
            animator?.Trigger("trigAttack");
        }

        if (attackTimer >= secondsToAttack) AttackPlayer(animate: false, altDamageData: null);
    }

    /// <summary>Hits the hero. Returns true if he blocked or ignored the hit.</summary>
    /// <param name="animate">Has no effect.</param>
    /// <param name="altDamageData">Replaces the enemy's normal attack, unless it is null.</param>
    public bool AttackPlayer(bool animate, DamageDef? altDamageData)
    {
        TryIncreaseCurse();
        if (definition.phaseChance != 0 && !phasing && definition.phaseChance > Rng.Range(0, 100))
        {
            Phase(definition.phaseTime, from: 0, to: 1.5f, phaseInOutTime: 0.25f);
        }

        SetState(EnemyState.Attacking, forceState: true);
        var damageDef = altDamageData ?? definition.damData;
        damageDef.source = this;
        bool wasBlocked = Hero.TakeDamage(damageDef);
        if (!wasBlocked) OnHitPlayer();

        attackTimer = 0;
        hasShownAttackSymbol = false;
        hasWoundUp = false;
        attackCount++;

        float returnDamage = Game.GetAttrib(E.Attribs.ReturnDamage);
        if (returnDamage > 0) TakeDamage(returnDamage, DamageType.TrueDamage);
        return wasBlocked;
    }

    /// <summary>Adds to the curse by chance, if the current area is cursed.</summary>
    void TryIncreaseCurse()
    {
        if (definition.curseChance == 0) return;
        if (Game.EnviroM.CurEnviro?.EnvEffect is not { type: EnviroEffectType.Cursed } curse) return;
        if (definition.curseChance <= Rng.Range(0, 100)) return;

        IncreaseCurse(curse);
        Glow(curseGlowSeconds, Colors.CursedColorStart, Colors.CursedColorEnd);
    }

    /// <summary>
    /// Adds to the curse of the current area. The first time, a popup explains to the player what a curse is.
    /// </summary>
    public static void IncreaseCurse(EnviroEffect curse)
    {
        var player = PlayerManager.CurPlayer;
        if (!player.seenCurseForTheFirstTime)
        {
            player.seenCurseForTheFirstTime = true;
            Game.PopupM.ShowNotice(
                "WARNING",
                "Careful, you have been cursed! Each level of curse will increase damage intake by 20%.",
                frameSprite: "dungeon_OuterFrame");
        }

        curse.CustomIncrement(curseIncrement);
    }

    /// <summary>Shoots at the hero if the enemy's next shot is due. Returns true if the enemy has shot.</summary>
    /// <param name="fromStop">
    /// If true, the enemy shoots at regular intervals. If false, its path decides whether it shoots from its current
    /// position.
    /// </param>
    public bool RangeAttackCheck(bool fromStop)
    {
        if (fromStop)
        {
            attackTimer += Game.Clock.deltaTime;
            if (attackTimer <= definition.AttribAttackRate) return false;

            attackTimer = 0;
            RangeAttack(altDamData: null, altPrefab: "");
            return true;
        }

        if (moveIndex >= moveData.rangeAttack.Length) return false;

        didRangeAttack = moveData.rangeAttack[moveIndex];
        if (didRangeAttack) RangeAttack(altDamData: null, altPrefab: "");
        return didRangeAttack;
    }

    /// <summary>Shoots a projectile at the hero. Returns null if the enemy has no projectile.</summary>
    /// <param name="altDamData">Replaces the enemy's normal damage, unless it is null.</param>
    /// <param name="altPrefab">Replaces the enemy's normal projectile, unless it is empty.</param>
    public EnemyProjectile? RangeAttack(DamageDef? altDamData, string altPrefab)
    {
        string projectileName = string.IsNullOrEmpty(altPrefab) ? definition.projPrefab : altPrefab;
        var position = Transform.Position;
        var projectileDef = altDamData?.projDef;

        if (altDamData is { altProjPrefab: { Length: > 0 } otherPrefab }) projectileName = otherPrefab;
        if (projectileDef is not null)
        {
            projectileName = projectileDef.prefab;
            string launchEffect = projectileDef.launchFXPrefab;
            if (!string.IsNullOrEmpty(launchEffect))
            {
                Game.AddEffectPrefabToDic(launchEffect);
                Game.GetEffect(launchEffect, position + projectileDef.launchFXOffset, Quaternion.Identity);
            }
        }

        if (string.IsNullOrEmpty(projectileName)) return null;

        Game.AddGenericPrefabToDic<EnemyProjectile>("Prefabs/Enemy/", projectileName);
        var launchPosition = position + (projectileDef?.offset ?? Vector3.Zero);
        var projectile = Game.GetGeneric<EnemyProjectile>(projectileName, launchPosition, Quaternion.Identity);
        if (projectile is null) return null;

        projectile.SetDamage(altDamData ?? definition.projDamData, this);
        Play("Attack");
        ZelkUtils.LookAtOnY(projectile.Transform, Hero.goPlayer.Transform);
        return projectile;
    }
}
