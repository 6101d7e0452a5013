namespace Tormalyn;

// Spells that improve the hero's attributes for a few seconds.

/// <summary>Barrier: increases the hero's defense.</summary>
public sealed class Spell_0() : Spell(SpellId.Barrier, "fxBeamsGold")
{
    float DefenseBonus => Value1;
    float BaseDuration => Value2;

    protected override void Cast()
    {
        destroyTime = Spells.GetModifiedDuration(BaseDuration);
        BuffHero(E.Attribs.Defense, DefenseBonus);
        AttachToHero(Vector3.Zero);
        ShowEffectAtHero("fxBeamsGold");
        PlaySound(E.SoundList.PlayerSpellAura);
    }
}

/// <summary>Recover: restores health, cures all ailments, and protects the hero from new ones.</summary>
public sealed class Spell_2() : Spell(SpellId.Recover, "fxBeamsGold")
{
    float BaseDuration => Value1;
    float AilmentResistance => Value2;
    float RestoredHealth => Value3;

    protected override void Cast()
    {
        destroyTime = Spells.GetModifiedDuration(BaseDuration);
        Hero.ModifyStamina(RestoredHealth);
        BuffHero(E.Attribs.ResistAilment, AilmentResistance);
        Game.StatusEffectM.RemovePlayerNegativeEffect(id: -1);
        Hero.Controller.IsStunned = false;
        AttachToHero(Vector3.Zero);
        ShowEffectAtHero("fxBeamsGold");
        PlaySound(E.SoundList.PlayerSpellRecover);
    }
}

/// <summary>Haste: makes the hero run and attack faster.</summary>
public sealed class Spell_4() : Spell(SpellId.Haste, "fxDustBurst")
{
    const float accelerationBonus = 10, airstreamDamage = 20;

    float BaseDuration => Value1;

    /// <summary>
    /// Seconds that are added to the duration of an attack. Negative, so that the hero attacks faster.
    /// </summary>
    float AttackTimeChange => Value2;
    float SpeedBonus => Value3;

    protected override void Cast()
    {
        destroyTime = Spells.GetModifiedDuration(BaseDuration);
        ShowEffectAtHero("fxDustBurst");
        BuffHero(E.Attribs.AtkRate, AttackTimeChange);
        BuffHero(E.Attribs.AtkSpeed, AttackTimeChange);
        BuffHero(E.Attribs.MoveSpeedMax, SpeedBonus);
        BuffHero(E.Attribs.MoveSpeedAccel, accelerationBonus);
        BuffHero(E.Attribs.DerIvavirDamage, airstreamDamage);
        PlaySound(E.SoundList.PlayerSpellAura);
    }
}

/// <summary>Berserk: makes the hero larger and stronger, but he loses health during this time.</summary>
public sealed class Spell_6() : Spell(SpellId.Berserk, "fxBeamsGold")
{
    float BaseDuration => Value1;
    float DamageBonus => Value2;

    /// <summary>The health that the hero gains per second. Negative, so that he loses health.</summary>
    float Regeneration => Value3;
    float SizeBonus => Value4;

    protected override void Cast()
    {
        destroyTime = Spells.GetModifiedDuration(BaseDuration);
        ShowEffectAtHero("fxBeamsGold");
        BuffHero(E.Attribs.Damage, DamageBonus, isPercent: true);
        BuffHero(E.Attribs.PlayerScale, SizeBonus);
        BuffHero(E.Attribs.HPRegen, Regeneration);
        AttachToHero(Vector3.Zero);
        PlaySound(E.SoundList.PlayerSpellAura);
    }
}

/// <summary>Enchant: increases the damage of the hero's weapon, and turns it into magic damage.</summary>
public sealed class Spell_10() : Spell(SpellId.Enchant, "fxBeamsPurple")
{
    float DamageBonus => Value1;
    float BaseDuration => Value2;

    protected override void Cast()
    {
        destroyTime = Spells.GetModifiedDuration(BaseDuration);
        AttachToHero(new Vector3(0, -0.5f, 0));
        ShowEffectAtHero("fxBeamsPurple");
        BuffHero(E.Attribs.Damage, DamageBonus);
        BuffHero(E.Attribs.WeaponDamageMagic, 1);
        PlaySound(E.SoundList.PlayerSpellAura);
    }
}
