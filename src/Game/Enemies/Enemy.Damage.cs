namespace Tormalyn;

/// <summary>
/// Damage to an enemy. Hits are collected until the enemy's next update and then processed together, the newest first.
/// </summary>
public partial class Enemy
{
    /// <summary>The distance that a hit pushes the enemy back if the hero has no knockback bonus.</summary>
    const float defaultKnockback = 0.25f;
    const float maxKnockbackY = 1000;

    /// <summary>The chance in percent that an ailment caused by the hero's weapon also has a visual effect.</summary>
    const int ailmentVisualChance = 30;

    public float GetLife() => hp;
    public float GetLifePercent() => hp / maxHP;

    public void SetLife(float amount)
    {
        maxHP = amount;
        hp = amount;
    }

    /// <summary>Adds a hit, which the enemy's next update processes.</summary>
    /// <param name="attackSeed">The number of the weapon swing that caused the hit, or -1 if it wasn't a swing.</param>
    public void TakeDamage(
        float damage, DamageType attackType, int attackSeed = -1, bool showHitAnim = true, bool wasFromWeapon = false)
    {
        if (invincTimer > 0 || !isAlive || IsPickup || Game.Clock.isPaused) return;

        damageStack.Push(new(damage, attackType, attackSeed, showHitAnim, wasFromWeapon));
    }

    /// <summary>Processes all hits since the last update.</summary>
    public void ProcessDamage()
    {
        // Each kind of damage has its own sum, because it has its own damage number and tints the enemy differently.
        float normal = 0, poison = 0, burn = 0, frost = 0;
        float knockback = 0;
        bool showHitAnimation = false;
        // Hits that are added during this loop are processed in the next update.
        for (int hitsLeft = damageStack.Count; hitsLeft > 0 && damageStack.TryPop(out var hit); hitsLeft--)
        {
            if (hit.attackType == DamageType.Physical)
            {
                if (TryDodge()) continue;

                knockback += Game.GetAttrib(E.Attribs.KnockbackForceHack);
            }

            float damage = CalculateDamage(hit);
            switch (hit.attackType)
            {
                case DamageType.Poison: poison += damage; break;
                case DamageType.Burn: burn += damage; break;
                case DamageType.Frost: frost += damage; break;
                default: normal += damage; break;
            }

            showHitAnimation |= hit.showHitAnim;
        }

        OnTakeDamage();
        float fullHealthBonus = Game.GetAttrib(E.Attribs.BonusDamageFullHealth);
        if (fullHealthBonus > 0 && Hero.GetStaminaPercent() == 1) normal *= 1 + fullHealthBonus / 100;
        if (Game.GetRule(ModeRules.PlayerDealsHalfDamage)) normal *= 0.5f;
        Knockback(knockback > 0 ? knockback : defaultKnockback, 0);

        float total = frost + burn + poison + normal;
        if (phasing) total *= 0.8f;
        CrusadeManager.UpdateProgress(CrusadeType.DealDamage, total);
        if (total > 0)
        {
            hp -= total;
            ShowDamage(normal, ref flashAmountNormal, 0.5f);
            ShowDamage(poison, ref flashAmountPoison, 1);
            ShowDamage(burn, ref flashAmountBurn, 1);
            ShowDamage(frost, ref flashAmountFrost, 1);
            if (hp >= 0 && !IsBoss) ShowHealthBar();

            // A hit doesn't interrupt an enemy that bounces off the hero's shield.
            bool canFlinch = hp > 0 && !IsBoss && !frozen && animator?.Overlay != "Blocked";
            if (showHitAnimation && canFlinch) animator?.Trigger("trigHit");
        }

        if (bossCon is not null)
        {
            bossCon.TookDamage(total, showHitAnimation);
            Game.UI.hud.UpdateBossHP(GetLifePercent());
        }

        if (hp <= 0) DeathEffect((int)DamageType.TrueDamage);
        else Game.SoundM.Play2DSound(E.SoundList.EnemyDamage);
    }

    /// <summary>Lets the enemy bounce off the hero's shield. Bosses stand firm.</summary>
    public void BounceOffShield()
    {
        if (IsBoss || frozen) return;

        animator?.Trigger("trigBlocked");
    }

    /// <summary>Applies the ailments that the hero's weapon causes: poison, burns and frost.</summary>
    public void CheckDamageEffects()
    {
        ApplyWeaponAilment(E.Attribs.Poison, E.StatusEffects.Poison, "HitEffect_Poison");
        ApplyWeaponAilment(E.Attribs.AttackEffectFire, E.StatusEffects.Burn, "HitEffect_Fire");
        ApplyWeaponAilment(E.Attribs.AttackEffectIce, E.StatusEffects.Slow, "HitEffect_Ice");
    }

    /// <summary>Pushes the enemy away from the hero.</summary>
    /// <param name="force">The distance.</param>
    /// <param name="rotateOverride">Has no effect.</param>
    public void Knockback(float force, float rotateOverride)
    {
        if (IsStationary || IsBoss) return;

        var position = Transform.Position;
        float minY = Hero.goPlayer.Transform.Position.Y;
        float newY = MathF.Min(MathF.Max(position.Y + force, minY), maxKnockbackY);
        Transform.Position = position with { Y = newY };
        CheckAtPlayer();
    }

    bool TryDodge()
    {
        float chance = definition.GetAbilityDodge();
        if (chance <= 0 || chance < Rng.Range(0, 100)) return false;

        Game.SoundM.Play2DSound(E.SoundList.EnemyDodge);
        Game.UI.CreateScrollLabel(Transform.Position, "Miss!", Color.White);
        return true;
    }

    /// <summary>
    /// Returns the damage of a hit after the enemy's resistance, the hero's bonuses and the enemy's weakness. A frost
    /// hit can also freeze the enemy.
    /// </summary>
    float CalculateDamage(EnemyDamageRequest hit)
    {
        float damage = hit.damage * (1 - GetResistance(hit.attackType));

        bool isFrost = hit.attackType == DamageType.Frost;
        if (isFrost && ZelkUtils.RollChance(Game.GetAttrib(E.Attribs.FreezeChance))) Freeze(2);

        // A swing can touch the enemy several times, but the bonuses apply only once.
        if (hit.wasFromWeapon && hit.attackSeed != lastAttackSeed)
        {
            lastAttackSeed = hit.attackSeed;
            damage = ApplyWeaponBonuses(damage);
        }

        // "TrueDamage" as weakness means that the enemy has none.
        bool hasWeakness = definition.weakness != DamageType.TrueDamage;
        if (hasWeakness && hit.attackType == definition.weakness)
        {
            damage += hit.damage * Game.GetAttrib(E.Attribs.VsWeakness);
        }

        return damage;
    }

    /// <summary>Returns the fraction of the damage that the enemy's armor absorbs.</summary>
    float GetResistance(DamageType type) => type switch
    {
        DamageType.Physical => Math.Clamp(definition.GetAbilityDef(), 0, 1),
        DamageType.Magic => Math.Clamp(definition.GetAbilityMDef(), 0, 1),
        _ => 0,
    };

    /// <summary>
    /// Returns the damage of a weapon hit after the bonuses from the hero's attributes. Also rolls for critical hits,
    /// instant kills and ailments.
    /// </summary>
    float ApplyWeaponBonuses(float damage)
    {
        var hud = Game.UI.hud;

        int area = Game.LevelM.curLevelDef?.enviroPrefabIndex ?? -1;
        if (area == 0) damage *= 1 + Game.GetAttrib(E.Attribs.AreaBonus0);
        else if (area == 1) damage *= 1 + Game.GetAttrib(E.Attribs.AreaBonus1);

        if (IsStationary) damage *= 1 + Game.GetAttrib(E.Attribs.VsStationary);
        else if (IsBoss) damage *= 1 + Game.GetAttrib(E.Attribs.VsBoss) + Game.GetAttrib(E.Attribs.VsBosses);

        var weapon = Game.GearM.GetGearSubType(0);
        bool isMagicWeapon = weapon is E.GearSubType.Staff or E.GearSubType.Wand;
        if (isMagicWeapon) damage *= 1 + Game.GetAttrib(E.Attribs.StaffBonusDamage);
        else if (weapon == E.GearSubType.Sword) damage *= 1 + Game.GetAttrib(E.Attribs.SwordBonusDamage);

        if (Hero.GetStaminaPercent() <= 0.2f) damage *= 1 + Game.GetAttrib(E.Attribs.LowHPBonusDmg);

        if (ZelkUtils.RollChance(Game.GetAttrib(E.Attribs.AutoAttackFrost)))
        {
            Game.StatusEffectM.AddCreatureEffect(this, (int)E.StatusEffects.Slow);
            hud.ShowEffectText("Auto Frost!", Colors.DarkPurple);
        }

        if (RollCriticalHit(weapon)) damage *= TriggerCriticalHit(weapon);
        if (!IsBoss && Game.GetAttrib(E.Attribs.InstantKillChance) > Rng.Range(0, 100))
        {
            hud.ShowEffectText("instant ko!", Colors.DamageRed);
            damage = hp;
        }

        CheckDamageEffects();
        return damage;
    }

    static bool RollCriticalHit(E.GearSubType weapon)
    {
        float roll = Rng.Range(0, 100) - Hero.blockCriticalBonus - 0.5f * Game.GetAttrib(E.Attribs.Luck);
        if (weapon is E.GearSubType.Dagger or E.GearSubType.Knife) roll -= Game.GetAttrib(E.Attribs.CritChanceDagger);
        return roll < Game.GetAttrib(E.Attribs.CritChance);
    }

    /// <summary>Applies the side effects of a critical hit, and returns the factor for its damage.</summary>
    static float TriggerCriticalHit(E.GearSubType weapon)
    {
        var hud = Game.UI.hud;
        CrusadeManager.UpdateProgress(CrusadeType.CriticalHits, 1);

        float damageFactor = Game.GetAttrib(E.Attribs.CritDamage);
        if (weapon is E.GearSubType.Axe or E.GearSubType.Hammer) damageFactor += Game.GetAttrib(E.Attribs.CritBonusAxe);
        Hero.blockCriticalBonus = 0;

        float manaBonus = Game.GetAttrib(E.Attribs.CritManaBonus);
        if (manaBonus > 0) Hero.ModifyMagic(manaBonus);
        if (ZelkUtils.RollChance(Game.GetAttrib(E.Attribs.CritMegaBomb)))
        {
            Game.UseItemM.UseItem(ItemId.MegaBomb, forceUse: true);
        }

        hud.ScreenFlash(0.1f);
        hud.ShowEffectText("critical!", Colors.DamageRed);
        hud.ScreenSplat(index: -1, amount: 1, Color.Clear);
        Game.SoundM.Play2DSound(E.SoundList.PlayerAttackCritical, volume: 0.4f);
        return damageFactor;
    }

    /// <summary>Applies an ailment if the hero has the attribute that causes it.</summary>
    void ApplyWeaponAilment(E.Attribs attrib, E.StatusEffects ailment, string visualEffect)
    {
        if (Game.GetAttrib(attrib) <= 0) return;

        Game.StatusEffectM.AddCreatureEffect(this, (int)ailment);
        if (ZelkUtils.RollChance(ailmentVisualChance))
        {
            CreateFX.CreateTheFX(visualEffect, Transform.Position, E.SoundList.Default, 1);
        }
    }

    /// <summary>Shows a damage number and starts to tint the enemy.</summary>
    void ShowDamage(float damage, ref float flashAmount, float newFlashAmount)
    {
        if (damage <= 0) return;

        flashAmount = newFlashAmount;
        // The number must not hide the face, which shows the pain.
        var position = Transform.Position + new Vector3(0, 0.4f, 0);
        Game.UI.CreateDamageLabel(MathF.Round(damage), position, GameDetails.GetDamageColor(damage));
    }
}
