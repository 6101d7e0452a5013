namespace Tormalyn;

/// <summary>Hits wait until the enemy's next turn and are then felt together, the newest first.</summary>
public partial class Enemy
{
    const float lightPush = 0.25f, highestPlace = 1000;
    const int ailmentSparkChance = 30;

    public float GetLife() => hp;
    public float GetLifePercent() => hp / maxHP;
    public void SetLife(float amount) => hp = maxHP = amount;

    public void TakeDamage(float damage, DamageType attackType, int attackSeed = -1, bool showHitAnim = true, bool wasFromWeapon = false)
    {
        if (invincTimer > 0 || !isAlive || IsPickup || Game.Clock.isPaused) return;
        damageStack.Push(new(damage, attackType, attackSeed, showHitAnim, wasFromWeapon));
    }

    public void ProcessDamage()
    {
        // Each kind of pain has its own number and its own color.
        float normal = 0, poison = 0, burn = 0, frost = 0, push = 0;
        bool showsHit = false;
        for (int left = damageStack.Count; left > 0 && damageStack.TryPop(out var hit); left--)
        {
            if (hit.attackType == DamageType.Physical)
            {
                if (Dodges()) continue;
                push += Game.GetAttrib(E.Attribs.KnockbackForceHack);
            }
            float damage = hit.damage * (1 - Swallows(hit.attackType));
            if (hit.attackType == DamageType.Frost && ZelkUtils.RollChance(Game.GetAttrib(E.Attribs.FreezeChance))) Freeze(2);
            if (hit.wasFromWeapon && hit.attackSeed != lastAttackSeed)
            {
                lastAttackSeed = hit.attackSeed;
                damage = WeaponBonus(damage);
            }
            // Without a weakness nothing is its weakness, not even plain damage.
            if (hit.attackType == definition.weakness && definition.weakness != DamageType.TrueDamage)
                damage += hit.damage * Game.GetAttrib(E.Attribs.VsWeakness);
            switch (hit.attackType)
            {
                case DamageType.Poison: poison += damage; break;
                case DamageType.Burn: burn += damage; break;
                case DamageType.Frost: frost += damage; break;
                default: normal += damage; break;
            }
            showsHit |= hit.showHitAnim;
        }

        OnTakeDamage();
        float ofFullHealth = Game.GetAttrib(E.Attribs.BonusDamageFullHealth);
        if (ofFullHealth > 0 && Hero.GetStaminaPercent() == 1) normal *= 1 + ofFullHealth / 100;
        if (Game.GetRule(ModeRules.PlayerDealsHalfDamage)) normal *= 0.5f;
        Knockback(push > 0 ? push : lightPush, 0);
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
            if (hp >= 0 && !IsBoss) ShowLife();
            if (showsHit && !IsBoss && !frozen) animator?.Trigger("trigHit");
        }
        if (bossCon is not null)
        {
            bossCon.TookDamage(total, showsHit);
            Game.UI.hud.UpdateBossHP(GetLifePercent());
        }
        if (hp <= 0) DeathEffect((int)DamageType.TrueDamage);
        else Game.SoundM.Play2DSound(E.SoundList.EnemyDamage, 1, 1);
    }

    void ShowDamage(float damage, ref float flash, float strength)
    {
        if (damage <= 0) return;
        flash = strength;
        Game.UI.CreateDamageLabel(MathF.Round(damage), Transform.Position, GameDetails.GetDamageColor(damage));
    }

    bool Dodges()
    {
        float chance = definition.GetAbilityDodge();
        if (chance <= 0 || chance < Rng.Range(0, 100)) return false;
        Game.SoundM.Play2DSound(E.SoundList.EnemyDodge, 1, 1);
        Game.UI.CreateScrollLabel(Transform.Position, "Miss!", Color.White, 0);
        return true;
    }

    /// <summary>The share of a hit that its armor takes.</summary>
    float Swallows(DamageType type) => type switch
    {
        DamageType.Physical => Math.Clamp(definition.GetAbilityDef(), 0, 1),
        DamageType.Magic => Math.Clamp(definition.GetAbilityMDef(), 0, 1),
        _ => 0,
    };

    /// <summary>What the hero's gear and luck add, once for each swing.</summary>
    float WeaponBonus(float damage)
    {
        var hud = Game.UI.hud;
        int area = Game.LevelM.curLevelDef?.enviroPrefabIndex ?? -1;
        if (area is 0 or 1) damage *= 1 + Game.GetAttrib(area == 0 ? E.Attribs.AreaBonus0 : E.Attribs.AreaBonus1);
        if (IsStationary) damage *= 1 + Game.GetAttrib(E.Attribs.VsStationary);
        else if (IsBoss) damage *= 1 + Game.GetAttrib(E.Attribs.VsBoss) + Game.GetAttrib(E.Attribs.VsBosses);
        var weapon = Game.GearM.GetGearSubType(0);
        if (weapon is E.GearSubType.Staff or E.GearSubType.Wand) damage *= 1 + Game.GetAttrib(E.Attribs.StaffBonusDamage);
        else if (weapon == E.GearSubType.Sword) damage *= 1 + Game.GetAttrib(E.Attribs.SwordBonusDamage);
        if (Hero.GetStaminaPercent() <= 0.2f) damage *= 1 + Game.GetAttrib(E.Attribs.LowHPBonusDmg);
        if (ZelkUtils.RollChance(Game.GetAttrib(E.Attribs.AutoAttackFrost)))
        {
            Game.StatusEffectM.AddCreatureEffect(this, (int)E.StatusEffects.Slow);
            hud.ShowEffectText("Auto Frost!", Colors.DarkPurple);
        }
        if (IsCritical(weapon)) damage *= Critical(weapon);
        if (!IsBoss && Game.GetAttrib(E.Attribs.InstantKillChance) > Rng.Range(0, 100))
        {
            hud.ShowEffectText("instant ko!", Colors.DamageRed);
            damage = hp;
        }
        CheckDamageEffects();
        return damage;
    }

    static bool IsCritical(E.GearSubType weapon)
    {
        float roll = Rng.Range(0, 100) - Hero.blockCriticalBonus - 0.5f * Game.GetAttrib(E.Attribs.Luck);
        if (weapon is E.GearSubType.Dagger or E.GearSubType.Knife) roll -= Game.GetAttrib(E.Attribs.CritChanceDagger);
        return roll < Game.GetAttrib(E.Attribs.CritChance);
    }

    static float Critical(E.GearSubType weapon)
    {
        var hud = Game.UI.hud;
        CrusadeManager.UpdateProgress(CrusadeType.CriticalHits, 1);
        float times = Game.GetAttrib(E.Attribs.CritDamage);
        if (weapon is E.GearSubType.Axe or E.GearSubType.Hammer) times += Game.GetAttrib(E.Attribs.CritBonusAxe);
        Hero.blockCriticalBonus = 0;
        float mana = Game.GetAttrib(E.Attribs.CritManaBonus);
        if (mana > 0) Hero.ModifyMagic(mana);
        if (ZelkUtils.RollChance(Game.GetAttrib(E.Attribs.CritMegaBomb))) Game.UseItemM.UseItem(ItemId.MegaBomb, forceUse: true);
        hud.ScreenFlash(0.1f);
        hud.ShowEffectText("critical!", Colors.DamageRed);
        hud.ScreenSplat(-1, 1, Color.Clear);
        Game.SoundM.Play2DSound(E.SoundList.PlayerAttackCritical, 0.4f, 1);
        return times;
    }

    /// <summary>Weapons that poison, burn or chill.</summary>
    public void CheckDamageEffects()
    {
        Infect(E.Attribs.Poison, E.StatusEffects.Poison, "HitEffect_Poison");
        Infect(E.Attribs.AttackEffectFire, E.StatusEffects.Burn, "HitEffect_Fire");
        Infect(E.Attribs.AttackEffectIce, E.StatusEffects.Slow, "HitEffect_Ice");
    }

    void Infect(E.Attribs cause, E.StatusEffects ailment, string spark)
    {
        if (Game.GetAttrib(cause) <= 0) return;
        Game.StatusEffectM.AddCreatureEffect(this, (int)ailment);
        if (ZelkUtils.RollChance(ailmentSparkChance)) CreateFX.CreateTheFX(spark, Transform.Position, E.SoundList.Default, 1);
    }

    /// <summary>Away from the hero, and never past him.</summary>
    public void Knockback(float force, float rotateOverride)
    {
        if (IsStationary || IsBoss) return;
        var place = Transform.Position;
        Transform.Position = place with { Y = MathF.Min(MathF.Max(place.Y + force, Hero.goPlayer.Transform.Position.Y), highestPlace) };
        CheckAtPlayer();
    }
}
