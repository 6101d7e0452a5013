namespace Tormalyn;

/// <summary>The enemy's attacks on the hero.</summary>
public partial class Enemy
{
    /// <summary>The amount that one hit adds to the curse of a cursed area.</summary>
    const float curseIncrement = 20;
    const float curseGlowSeconds = 0.4f;

    /// <summary>
    /// Seconds before an attack at which the enemy starts to raise its weapon. Players need up to 0.35 seconds to see
    /// it and tap.
    /// </summary>
    public const float windUpSeconds = 0.45f;

    /// <summary>
    /// Like <see cref="windUpSeconds"/>, but for an enemy that still shows its last shot or the pain of a hit.
    /// </summary>
    const float shortWindUpSeconds = 0.27f;

    /// <summary>Seconds after which an enemy lowers its weapon again if the hero stays out of its reach.</summary>
    const float maxWindUpSeconds = 1;

    /// <summary>True if the symbol that announces the next attack has been shown.</summary>
    bool hasShownAttackSymbol;

    /// <summary>Seconds that the enemy stands next to the hero before it attacks.</summary>
    float SecondsBetweenAttacks => definition.AttribAttackRate / (attackCount == 0 ? 4 : 1);

    /// <summary>
    /// Attacks at regular intervals while the enemy stands next to the hero. The first attack comes after a quarter of
    /// the interval.
    /// </summary>
    public void AttackCheck()
    {
        attackTimer += Game.Clock.deltaTime;
        float secondsToAttack = SecondsBetweenAttacks;
        bool isAttackClose = attackTimer >= secondsToAttack - attackSymbolBuffer;
        if (!hasShownAttackSymbol && isAttackClose && attackSymbolUI is not null)
        {
            hasShownAttackSymbol = true;
            attackSymbolUI.Activate();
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
        attackCount++;

        float returnDamage = Game.GetAttrib(E.Attribs.ReturnDamage);
        if (returnDamage > 0) TakeDamage(returnDamage, DamageType.TrueDamage);
        return wasBlocked;
    }

    /// <summary>
    /// Raises the enemy's weapon shortly before an attack, even if the enemy is still on its way to the hero. Lowers
    /// the weapon if something delays the attack, such as a hit that pushes the enemy back.
    /// </summary>
    void UpdateWindUp()
    {
        if (IsBoss || frozen || animator is null) return;

        bool isRaised = animator.State == "WindUp";
        bool isShooting = animator is { State: "Attack", Progress: < 1 };
        bool isInPain = animator.Overlay == "Hurt";
        float maxSecondsLeft = isShooting || isInPain ? shortWindUpSeconds : windUpSeconds;
        float secondsLeft = stunTimer + MathF.Min(EstimateSecondsToBlow(), EstimateSecondsToShot());
        if (secondsLeft > maxSecondsLeft)
        {
            bool isWalking = state == EnemyState.Moving && !stopMovement;
            if (isRaised) Play(isWalking ? "Walk" : "Idle");
        }
        else if (!isRaised)
        {
            animator.Play("WindUp", startProgress: 1 - secondsLeft / windUpSeconds);
        }
    }

    /// <summary>
    /// Estimates when the enemy will have reached the hero and hit him. Returns infinity if the enemy doesn't attack.
    /// </summary>
    float EstimateSecondsToBlow()
    {
        if (!AttacksOnContact || HasGivenUpAttack()) return float.PositiveInfinity;

        float distance = Vector3.Distance(Transform.Position, Hero.goPlayer.Transform.Position) - contactDistance;
        float speed = stopMovement ? Hero.RelativeSpeed : GetModifiedSpeed();
        float secondsToContact = distance > 0 ? distance / speed : 0;
        float secondsToAttack = MathF.Max(SecondsBetweenAttacks - attackTimer, 0);

        // The timer of the other enemies stands still until they touch the hero.
        return ShootsAtIntervals
            ? MathF.Max(secondsToContact, secondsToAttack)
            : secondsToContact + secondsToAttack;
    }

    /// <summary>
    /// Returns true if the enemy has walked to the end of its path, but the hero was pushed out of its reach. The hero
    /// often returns within a second, so an enemy that has already raised its weapon holds it up for that long.
    /// </summary>
    bool HasGivenUpAttack()
    {
        bool isOutOfReach = !atPlayer && !stopMovement && !canMove;
        bool isWaiting = animator is { State: "WindUp" } && animator.Progress * animator.Length < maxWindUpSeconds;
        return isOutOfReach && !isWaiting;
    }

    /// <summary>Estimates when the enemy will shoot. Returns infinity if no shot is planned.</summary>
    float EstimateSecondsToShot()
    {
        if (definition.projPrefab == "" || atPlayer) return float.PositiveInfinity;
        if (ShootsAtIntervals) return definition.AttribAttackRate - attackTimer;

        var shootsFrom = moveData.rangeAttack;
        bool shootsOnArrival = !didRangeAttack && moveIndex < shootsFrom.Length && shootsFrom[moveIndex];
        if (!shootsOnArrival) return float.PositiveInfinity;

        return (Vector3.Distance(GetPivotPosition(), curTarget) - moveThreshold) / GetModifiedSpeed();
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
