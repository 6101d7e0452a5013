namespace Tormalyn;

/// Everything that hurts the hero comes through here.
public partial class PlayerManager
{
    /// Poison, burn, frost and the price of painful items leave him this much.
    const float lastBreath = 0.1f;
    static readonly Vector3 knockbackPos = new(0, 0.25f, 0);

    /// Factors of what hits him while they are above 0: a drink's, and the curse's.
    public float damageReduction, damageAmplifier;

    /// A factor of what he deals with his weapon while it is above 0.
    public float damageModifier;
    public float maxDefenseThreshold = 0.9f;

    /// Grows with each block until a critical hit uses it up.
    public float blockCriticalBonus;
    public int hitByEnemyCount;
    public bool lowHpGhostKnight;

    /// For the makers' tools, until the run ends: he feels every hit, and none is his last.
    public bool cannotFall;

    static Enemy? EnemyOf(BattleObject? source) => source.Exists() ? Game.GetMappedEnemy(source.Object) : null;

    /// True when nothing of it came through.
    public bool TakeDamage(DamageDef damageData)
    {
        if (!isAlive) return false;
        if (GetAttribValue(E.Attribs.Invincibility) > 0)
        {
            Sound(E.SoundList.PlayerBlock);
            return true;
        }
        float damage = Weighed(damageData.damage + damageData.damageGrowth * (damageData.spawnLevel - 1));

        bool absorbed = false;
        switch (damageData.damType)
        {
            case DamageType.Poison:
                Suffer(damage, E.Attribs.ResistPoison, E.DamageAbilities.Poison, E.Colors.Green, ref Controller.flashAmountPoison);
                break;
            case DamageType.Burn:
                Suffer(damage, E.Attribs.ResistBurn, E.DamageAbilities.Burn, E.Colors.CautionYellow, ref Controller.flashAmountBurn);
                break;
            case DamageType.Frost:
                Suffer(damage, E.Attribs.ResistFrost, E.DamageAbilities.Frost, E.Colors.ManaBlue, ref Controller.flashAmountFrost);
                break;
            case DamageType.Physical:
                if (Beats(GetAttribValue(E.Attribs.ZeroDamage)))
                {
                    Sound(E.SoundList.PlayerBlock);
                    Hud.ShowEffectText("No Damage!", GameDetails.GetColor(E.Colors.CautionYellow));
                    return true;
                }
                absorbed = Controller.isBlocking;
                if (absorbed) Block(damageData);
                else if (!Dodge(damageData)) Land(damageData, damage);
                break;
            default:
                stamina -= damage;
                if (damageData.showDmgNumbers) MakeDamageLabel(damage, E.DamageAbilities.NONE, GameDetails.GetColor(E.Colors.DamageRed));
                Hud.UpdateStamina();
                Hud.PopHeart(gainedHealth: false);
                break;
        }

        CurPlayer.statsOverall[(int)E.StatsOverall.DamageTaken] += damageData.damage;
        if (cannotFall) stamina = MathF.Max(stamina, lastBreath);
        if (stamina <= 0 && !isDying)
        {
            HandleDamageRequests();
            GameOver(showAd: true, reviveCheck: true);
        }
        return absorbed;
    }

    /// What drinks, curses and rules make of it.
    float Weighed(float damage)
    {
        if (damageReduction > 0) damage *= damageReduction;
        if (damageAmplifier > 0) damage *= damageAmplifier;
        return Game.GetRule(ModeRules.PlayerTakeDoubleDamage) ? damage * 2 : damage;
    }

    /// Where items or spells are painful, this is their price. It never kills.
    public void SufferFor(float damage)
    {
        float bearable = (stamina - lastBreath) / Weighed(1);
        if (bearable > 0) TakeDamage(new DamageDef(null, MathF.Min(damage, bearable), DamageType.Magic));
    }

    void Suffer(float damage, E.Attribs resistance, E.DamageAbilities kind, E.Colors color, ref float flash)
    {
        if (ZelkUtils.RollChance(GetAttribValue(resistance))) return;
        if (damage > 0)
        {
            Controller.AnimHit();
            flash = 1;
        }
        stamina = MathF.Max(stamina - damage, lastBreath);
        MakeDamageLabel(damage, kind, GameDetails.GetColor(color));
    }

    void Block(DamageDef hit)
    {
        CrusadeManager.UpdateProgress(CrusadeType.Block, 1);
        Sound(E.SoundList.PlayerBlock);
        Hud.ShowEffectText("blocked!", Color.White);
        float shake = hit.source.Exists() && hit.source.definition.IsBoss() ? 2 : 1;
        Game.cameraFollow.CameraShake(shake, shake);
        if (!hit.isProjectile) EnemyOf(hit.source)?.TakeDamage(GetAttribValue(E.Attribs.BlockDamage), DamageType.TrueDamage);
        blockCriticalBonus += GetAttribValue(E.Attribs.BlockCriticalBonus);
        if (Rolls(E.Attribs.BlockBombChance)) Game.UseItemM.UseItem(ItemId.BombBrigade, forceUse: true);
        Game.AchievementM.UpdateProgress(Goal.Block, 1);
    }

    bool Dodge(DamageDef hit)
    {
        float draw = Chance.Range(0, 101) - 0.5f * GetAttribValue(E.Attribs.Luck);
        if (draw > GetAttribValue(E.Attribs.Dodge)) return false;
        Hud.ShowEffectText("dodged!", Color.White);
        Sound(E.SoundList.PlayerDodge);
        if (!Rolls(E.Attribs.SneakAttack) || EnemyOf(hit.source) is not { } enemy) return true;
        enemy.TakeDamage(GetAttribValue(E.Attribs.Damage), DamageType.TrueDamage);
        Controller.AnimSlash();
        Hud.ShowEffectText("sneak attack!", Color.White);
        return true;
    }

    void Land(DamageDef hit, float damage)
    {
        if (!Game.GetRule(ModeRules.NoArmor))
            damage = MathF.Max(damage - damage * MathF.Min(GetAttribValue(E.Attribs.Defense), maxDefenseThreshold), 0);
        foreach (var ability in abilityOrder) HandleDamageAbility(hit, ability);
        stamina -= damage;
        hitByEnemyCount++;
        CheckHitProcs(hit.source);
        Sound(E.SoundList.PlayerDamage);
        KnockBack();
        MakeDamageLabel(damage, E.DamageAbilities.NONE, GameDetails.GetColor(E.Colors.DamageRed));
        comboCur = 0;
        if (damage <= 0) return;
        Controller.AnimHit();
        Controller.flashAmountNormal = 0.75f;
    }

    /// Back toward the lower edge, but never off the road.
    public void KnockBack()
    {
        var place = goPlayer.Transform;
        place.Position = place.Position with { Y = MathF.Max(place.Position.Y - 0.25f, MathF.Min(place.Position.Y, knockbackPos.Y)) };
    }

    public void StunPlayer(float time)
    {
        Controller.stunTimer += time;
        Controller.SetState(PlayerState.Stunned, Controller.stunTimer, TransitionType.Forced);
    }
}
