namespace Tormalyn;

// Spells that do the hero good.

/// Barrier: a shell around him.
public sealed class Spell_0() : Spell(SpellId.Barrier, "fxBeamsGold")
{
    protected override void Cast()
    {
        destroyTime = Magic.GetModifiedDuration(Value2);
        Bless(E.Attribs.Defense, Value1);
        StayWithHero(Vector3.Zero);
        ShowAtHero("fxBeamsGold");
        Sound(E.SoundList.PlayerSpellAura);
    }
}

/// Recover: health at once, no ailments, and none for a while.
public sealed class Spell_2() : Spell(SpellId.Recover, "fxBeamsGold")
{
    protected override void Cast()
    {
        destroyTime = Magic.GetModifiedDuration(Value1);
        Hero.ModifyStamina(Value3);
        Bless(E.Attribs.ResistAilment, Value2);
        Game.StatusEffectM.RemovePlayerNegativeEffect(-1);
        var body = Hero.Controller;
        body.IsBurning = body.IsFreezing = body.IsGooed = body.IsPoisoned = body.IsStunned = false;
        StayWithHero(Vector3.Zero);
        ShowAtHero("fxBeamsGold");
        Sound(E.SoundList.PlayerSpellRecover);
    }
}

/// Haste: he runs and strikes like the wind.
public sealed class Spell_4() : Spell(SpellId.Haste, "fxDustBurst")
{
    const float acceleration = 10, wake = 20;

    protected override void Cast()
    {
        destroyTime = Magic.GetModifiedDuration(Value1);
        ShowAtHero("fxDustBurst");
        Bless(E.Attribs.AtkRate, Value2);
        Bless(E.Attribs.AtkSpeed, Value2);
        Bless(E.Attribs.MoveSpeedMax, Value3);
        Bless(E.Attribs.MoveSpeedAccel, acceleration);
        Bless(E.Attribs.DerIvavirDamage, wake);
        Sound(E.SoundList.PlayerSpellAura);
    }
}

/// Berserk: he grows and rages, and pays for it with his health.
public sealed class Spell_6() : Spell(SpellId.Berserk, "fxBeamsGold")
{
    protected override void Cast()
    {
        destroyTime = Magic.GetModifiedDuration(Value1);
        ShowAtHero("fxBeamsGold");
        Bless(E.Attribs.Damage, Value2, isPercent: true);
        Bless(E.Attribs.PlayerScale, Value4);
        Bless(E.Attribs.HPRegen, Value3);
        StayWithHero(Vector3.Zero);
        Sound(E.SoundList.PlayerSpellAura);
    }
}

/// Enchant: his weapon strikes harder, and with magic.
public sealed class Spell_10() : Spell(SpellId.Enchant, "fxBeamsPurple")
{
    protected override void Cast()
    {
        destroyTime = Magic.GetModifiedDuration(Value2);
        StayWithHero(new Vector3(0, -0.5f, 0));
        ShowAtHero("fxBeamsPurple");
        Bless(E.Attribs.Damage, Value1);
        Bless(E.Attribs.WeaponDamageMagic, 1);
        Sound(E.SoundList.PlayerSpellAura);
    }
}
