namespace Tormalyn;

// Spells that improve the hero's attributes for some seconds.

/// <summary>Barrier: increases the hero's defense.</summary>
public sealed class Spell_0() : Spell(SpellId.Barrier, "fxBeamsGold")
{
    protected override void Cast()
    {
        destroyTime = Spells.GetModifiedDuration(Value2);
        BuffHero(E.Attribs.Defense, Value1);
        AttachToHero(Vector3.Zero);
        ShowEffectAtHero("fxBeamsGold");
        PlaySound(E.SoundList.PlayerSpellAura);
    }
}

/// <summary>Recover: restores health, cures all ailments, and protects the hero from new ones.</summary>
public sealed class Spell_2() : Spell(SpellId.Recover, "fxBeamsGold")
{
    protected override void Cast()
    {
        destroyTime = Spells.GetModifiedDuration(Value1);
        Hero.ModifyStamina(Value3);
        BuffHero(E.Attribs.ResistAilment, Value2);
        Game.StatusEffectM.RemovePlayerNegativeEffect(-1);

        var controller = Hero.Controller;
        controller.IsStunned = false;
        controller.IsPoisoned = false;
        controller.IsGooed = false;
        controller.IsFreezing = false;
        controller.IsBurning = false;

        AttachToHero(Vector3.Zero);
        ShowEffectAtHero("fxBeamsGold");
        PlaySound(E.SoundList.PlayerSpellRecover);
    }
}

/// <summary>Haste: makes the hero run and attack faster.</summary>
public sealed class Spell_4() : Spell(SpellId.Haste, "fxDustBurst")
{
    const float accelerationBonus = 10, airstreamDamage = 20;

    protected override void Cast()
    {
        destroyTime = Spells.GetModifiedDuration(Value1);
        ShowEffectAtHero("fxDustBurst");
        BuffHero(E.Attribs.AtkRate, Value2);
        BuffHero(E.Attribs.AtkSpeed, Value2);
        BuffHero(E.Attribs.MoveSpeedMax, Value3);
        BuffHero(E.Attribs.MoveSpeedAccel, accelerationBonus);
        BuffHero(E.Attribs.DerIvavirDamage, airstreamDamage);
        PlaySound(E.SoundList.PlayerSpellAura);
    }
}

/// <summary>Berserk: makes the hero larger and stronger, but he loses health during this time.</summary>
public sealed class Spell_6() : Spell(SpellId.Berserk, "fxBeamsGold")
{
    protected override void Cast()
    {
        destroyTime = Spells.GetModifiedDuration(Value1);
        ShowEffectAtHero("fxBeamsGold");
        BuffHero(E.Attribs.Damage, Value2, isPercent: true);
        BuffHero(E.Attribs.PlayerScale, Value4);
        BuffHero(E.Attribs.HPRegen, Value3);
        AttachToHero(Vector3.Zero);
        PlaySound(E.SoundList.PlayerSpellAura);
    }
}

/// <summary>Enchant: increases the damage of the hero's weapon, and turns it into magic damage.</summary>
public sealed class Spell_10() : Spell(SpellId.Enchant, "fxBeamsPurple")
{
    protected override void Cast()
    {
        destroyTime = Spells.GetModifiedDuration(Value2);
        AttachToHero(new Vector3(0, -0.5f, 0));
        ShowEffectAtHero("fxBeamsPurple");
        BuffHero(E.Attribs.Damage, Value1);
        BuffHero(E.Attribs.WeaponDamageMagic, 1);
        PlaySound(E.SoundList.PlayerSpellAura);
    }
}
