/*
 * Contains five spells that strengthen or heal the hero. Each Cast sets destroyTime from a
 * modified duration, then applies its bonuses through BuffHero and adds an effect and a sound. The
 * numbers come from Value1 to Value4, whose meaning differs from spell to spell, so their order
 * can't be carried over from one class to another.
 */
namespace Tormalyn;

// Spells that do the hero good.

/// <summary>Barrier: a shell around him.</summary>
public sealed class Spell_0() : Spell(SpellId.Barrier, "fxBeamsGold")
{
    protected override void Cast()
    {
        // The duration is in the second value here and in Enchant, but in the first value in the
        // other spells.
        destroyTime = Spells.GetModifiedDuration(Value2);
        BuffHero(E.Attribs.Defense, Value1);
        AttachToHero(Vector3.Zero);
        ShowEffectAtHero("fxBeamsGold");
        PlaySound(E.SoundList.PlayerSpellAura);
    }
}

/// <summary>Recover: health at once, no ailments, and none for a while.</summary>
public sealed class Spell_2() : Spell(SpellId.Recover, "fxBeamsGold")
{
    protected override void Cast()
    {
        destroyTime = Spells.GetModifiedDuration(Value1);
        Hero.ModifyStamina(Value3);
        BuffHero(E.Attribs.ResistAilment, Value2);
        Game.StatusEffectM.RemovePlayerNegativeEffect(-1);
        var body = Hero.Controller;
        // The controller keeps its own flags for these ailments, so they are cleared in addition
        // to the status effects.
        body.IsBurning = body.IsFreezing = body.IsGooed = body.IsPoisoned = body.IsStunned = false;
        AttachToHero(Vector3.Zero);
        ShowEffectAtHero("fxBeamsGold");
        PlaySound(E.SoundList.PlayerSpellRecover);
    }
}

/// <summary>Haste: he runs and strikes like the wind.</summary>
public sealed class Spell_4() : Spell(SpellId.Haste, "fxDustBurst")
{
    /// <summary>
    /// Fixed amounts, which unlike the other bonuses of this spell don't depend on its values.
    /// </summary>
    const float acceleration = 10, wake = 20;

    protected override void Cast()
    {
        destroyTime = Spells.GetModifiedDuration(Value1);
        ShowEffectAtHero("fxDustBurst");
        // One value drives both attack attributes, so they can't be tuned separately.
        BuffHero(E.Attribs.AtkRate, Value2);
        BuffHero(E.Attribs.AtkSpeed, Value2);
        BuffHero(E.Attribs.MoveSpeedMax, Value3);
        BuffHero(E.Attribs.MoveSpeedAccel, acceleration);
        BuffHero(E.Attribs.DerIvavirDamage, wake);
        PlaySound(E.SoundList.PlayerSpellAura);
    }
}

/// <summary>Berserk: he grows and rages, and pays for it with his health.</summary>
public sealed class Spell_6() : Spell(SpellId.Berserk, "fxBeamsGold")
{
    protected override void Cast()
    {
        destroyTime = Spells.GetModifiedDuration(Value1);
        ShowEffectAtHero("fxBeamsGold");
        // Only the damage bonus is a percentage; size and regeneration are passed as plain
        // amounts.
        BuffHero(E.Attribs.Damage, Value2, isPercent: true);
        BuffHero(E.Attribs.PlayerScale, Value4);
        // The price in health depends on Value3 being negative, since it is passed on unchanged.
        BuffHero(E.Attribs.HPRegen, Value3);
        AttachToHero(Vector3.Zero);
        PlaySound(E.SoundList.PlayerSpellAura);
    }
}

/// <summary>Enchant: his weapon strikes harder, and with magic.</summary>
public sealed class Spell_10() : Spell(SpellId.Enchant, "fxBeamsPurple")
{
    protected override void Cast()
    {
        destroyTime = Spells.GetModifiedDuration(Value2);
        AttachToHero(new Vector3(0, -0.5f, 0));
        ShowEffectAtHero("fxBeamsPurple");
        BuffHero(E.Attribs.Damage, Value1);
        // Works as a switch with a fixed 1, whatever the level of the spell.
        BuffHero(E.Attribs.WeaponDamageMagic, 1);
        PlaySound(E.SoundList.PlayerSpellAura);
    }
}
