namespace Tormalyn;

/// <summary>Damage to the hero, and the ways in which he avoids it.</summary>
public partial class PlayerManager
{
    /// <summary>The health that always remains after damage that can't kill, such as poison, burns and frost.</summary>
    const float minHealthLeft = 0.1f;
    static readonly Vector3 knockbackPos = new(0, 0.25f, 0);

    /// <summary>
    /// Factors for the damage that the hero takes; ignored if 0. Items set the first, the curse sets the second.
    /// </summary>
    public float damageReduction, damageAmplifier;

    /// <summary>Factor for the damage of the hero's weapon; ignored if 0.</summary>
    public float damageModifier;
    public float maxDefenseThreshold = 0.9f;

    /// <summary>Bonus to the chance of a critical hit. Grows with each block, and is reset by a critical hit.</summary>
    public float blockCriticalBonus;
    public int hitByEnemyCount;

    /// <summary>True if the Ghost Knight has already come to help in this run.</summary>
    public bool lowHpGhostKnight;

    /// <summary>For debugging: until the run ends, the hero takes damage but doesn't die.</summary>
    public bool isImmortal;

    /// <summary>
    /// Damages the hero, unless he avoids the hit. Returns true if he has blocked the hit or is immune to it, but false
    /// if he has dodged it.
    /// </summary>
    public bool TakeDamage(DamageDef damageData)
    {
        if (!isAlive) return false;

        if (GetAttribValue(E.Attribs.Invincibility) > 0)
        {
            PlaySound(E.SoundList.PlayerBlock);
            return true;
        }

        float damage = ScaleDamage(damageData.damage + damageData.damageGrowth * (damageData.spawnLevel - 1));
        bool isBlocked = false;
        switch (damageData.damType)
        {
            case DamageType.Poison:
                TakeAilmentDamage(damage, E.Attribs.ResistPoison, E.DamageAbilities.Poison, E.Colors.Green,
                    ref Controller.flashAmountPoison);
                break;
            case DamageType.Burn:
                TakeAilmentDamage(damage, E.Attribs.ResistBurn, E.DamageAbilities.Burn, E.Colors.CautionYellow,
                    ref Controller.flashAmountBurn);
                break;
            case DamageType.Frost:
                TakeAilmentDamage(damage, E.Attribs.ResistFrost, E.DamageAbilities.Frost, E.Colors.ManaBlue,
                    ref Controller.flashAmountFrost);
                break;
            case DamageType.Physical:
                if (RollPercent(GetAttribValue(E.Attribs.ZeroDamage)))
                {
                    PlaySound(E.SoundList.PlayerBlock);
                    Hud.ShowEffectText("No Damage!", GameDetails.GetColor(E.Colors.CautionYellow));
                    return true;
                }

                isBlocked = Controller.isBlocking;
                if (isBlocked) BlockHit(damageData);
                else if (!TryDodge(damageData)) TakePhysicalHit(damageData, damage);
                break;
            default:
                stamina -= damage;
                if (damageData.showDmgNumbers)
                {
                    MakeDamageLabel(damage, E.DamageAbilities.NONE, GameDetails.GetColor(E.Colors.DamageRed));
                }

                Hud.UpdateStamina();
                Hud.PopHeart(gainedHealth: false);
                break;
        }

        // Intended: the statistics also count damage that the hero has blocked or dodged.
        CurPlayer.statsOverall[(int)E.StatsOverall.DamageTaken] += damageData.damage;
        if (isImmortal) stamina = MathF.Max(stamina, minHealthLeft);
        if (stamina <= 0 && !isDying)
        {
            HandleDamageRequests();
            GameOver(showAd: true, reviveCheck: true);
        }

        return isBlocked;
    }

    /// <summary>
    /// Takes health for an item or spell, in game modes where using them hurts. Never kills the hero.
    /// </summary>
    public void TakeNonLethalDamage(float damage)
    {
        float maxDamage = (stamina - minHealthLeft) / ScaleDamage(1);
        if (maxDamage > 0) TakeDamage(new DamageDef(null, MathF.Min(damage, maxDamage), DamageType.Magic));
    }

    /// <summary>
    /// Pushes the hero back toward the lower edge of the screen, but not behind <see cref="knockbackPos"/>.
    /// </summary>
    public void KnockBack()
    {
        var position = goPlayer.Transform.Position;
        float lowestY = MathF.Min(position.Y, knockbackPos.Y);
        goPlayer.Transform.Position = position with { Y = MathF.Max(position.Y - 0.25f, lowestY) };
    }

    /// <summary>Stuns the hero for a number of seconds, in addition to earlier stuns.</summary>
    public void StunPlayer(float time)
    {
        Controller.stunTimer += time;
        Controller.SetState(PlayerState.Stunned, Controller.stunTimer, TransitionType.Forced);
    }

    /// <summary>Applies the factors of items, curses and game modes to damage that the hero is about to take.</summary>
    float ScaleDamage(float damage)
    {
        if (damageReduction > 0) damage *= damageReduction;
        if (damageAmplifier > 0) damage *= damageAmplifier;
        return Game.GetRule(ModeRules.PlayerTakeDoubleDamage) ? damage * 2 : damage;
    }

    void TakeAilmentDamage(
        float damage, E.Attribs resistance, E.DamageAbilities ailment, E.Colors color, ref float flashAmount)
    {
        if (ZelkUtils.RollChance(GetAttribValue(resistance))) return;

        if (damage > 0)
        {
            Controller.AnimHit();
            flashAmount = 1;
        }

        stamina = MathF.Max(stamina - damage, minHealthLeft);
        MakeDamageLabel(damage, ailment, GameDetails.GetColor(color));
    }

    void BlockHit(DamageDef hit)
    {
        CrusadeManager.UpdateProgress(CrusadeType.Block, 1);
        PlaySound(E.SoundList.PlayerBlock);
        Hud.ShowEffectText("blocked!", Color.White);
        Controller.ShowBlockedHit();
        float shakeStrength = hit.source.Exists() && hit.source.definition.IsBoss() ? 2 : 1;
        Game.cameraFollow.CameraShake(amount: shakeStrength, duration: shakeStrength);
        if (!hit.isProjectile && GetEnemy(hit.source) is { } enemy)
        {
            enemy.BounceOffShield();
            enemy.TakeDamage(GetAttribValue(E.Attribs.BlockDamage), DamageType.TrueDamage);
        }

        blockCriticalBonus += GetAttribValue(E.Attribs.BlockCriticalBonus);
        if (RollAttrib(E.Attribs.BlockBombChance)) Game.UseItemM.UseItem(ItemId.BombBrigade, forceUse: true);
        Game.AchievementM.UpdateProgress(AchievementGoal.BlockAttacks, 1);
    }

    /// <summary>Returns true if the hero dodges the hit. He may then strike back with a sneak attack.</summary>
    bool TryDodge(DamageDef hit)
    {
        float roll = Rng.Range(0, 101) - 0.5f * GetAttribValue(E.Attribs.Luck);
        if (roll > GetAttribValue(E.Attribs.Dodge)) return false;

        Hud.ShowEffectText("dodged!", Color.White);
        PlaySound(E.SoundList.PlayerDodge);
        if (RollAttrib(E.Attribs.SneakAttack) && GetEnemy(hit.source) is { } enemy)
        {
            enemy.TakeDamage(GetAttribValue(E.Attribs.Damage), DamageType.TrueDamage);
            Controller.AnimSlash();
            Hud.ShowEffectText("sneak attack!", Color.White);
        }

        return true;
    }

    void TakePhysicalHit(DamageDef hit, float damage)
    {
        if (!Game.GetRule(ModeRules.NoArmor))
        {
            float defense = MathF.Min(GetAttribValue(E.Attribs.Defense), maxDefenseThreshold);
            damage = MathF.Max(damage - damage * defense, 0);
        }

        foreach (var ability in abilityOrder) HandleDamageAbility(hit, ability);
        stamina -= damage;
        hitByEnemyCount++;
        CheckHitProcs(hit.source);
        PlaySound(E.SoundList.PlayerDamage);
        KnockBack();
        MakeDamageLabel(damage, E.DamageAbilities.NONE, GameDetails.GetColor(E.Colors.DamageRed));
        comboCur = 0;
        if (damage > 0)
        {
            Controller.AnimHit();
            Controller.flashAmountNormal = 0.75f;
        }
    }

    static Enemy? GetEnemy(BattleObject? source) => source.Exists() ? Game.GetMappedEnemy(source.Object) : null;
}
