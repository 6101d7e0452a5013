/*
 * Casts spells whose work is done by battle effects, not by the spell object. Spell.SetValues runs
 * Cast, which sets destroyTime, passes the spell's values to Summon and plays a sound. SetValues
 * reads destroyTime after Cast returns, and when that time is over, the object is deactivated and
 * can be reused. To prepare a cast, SetValues runs Preload instead, with curLevel already set.
 */
namespace Tormalyn;

/// <summary>
/// Spells that call somebody or something which then does the work. The spell itself is over when it has called.
/// </summary>
public abstract class SummonSpell(int id, params string[] summoned) : Spell(id)
{
    /// <summary>Fresh ones for everybody, at the level of the cast.</summary>
    protected float[] Values => Spells.GetAllSpellValues(id, curLevel);

    protected static bool Rolls(float chance) => chance > Rng.Range(0, 100);

    /// <summary>It ends by itself with a <paramref name="destroyTime"/> of -1.</summary>
    protected static void Summon(string name, float[] values, Vector3 place, float destroyTime = -1) =>
        Game.BattleEffectM.CreateBattleEffect(name, values, place, destroyTime);

    /// <summary>The first of several comes in the middle, the others where there is room.</summary>
    protected static Vector3 PlaceOf(int number, float middle) =>
        number == 0 ? new Vector3(0, middle, 0) : new Vector3(Rng.Range(-3, 3), Rng.Range(0.5f, 6), 0);

    /// <summary>
    /// Preload prepares this many of each summoned effect, so an override has to follow the loop
    /// limit in its Cast.
    /// </summary>
    protected virtual int MostAtOnce => 1;

    protected override void Preload()
    {
        foreach (string name in summoned) Game.BattleEffectM.Preload(name, MostAtOnce);
    }
}

/// <summary>Acid Rain.</summary>
public sealed class Spell_11() : SummonSpell(SpellId.AcidRain, "AcidRain", "MegaAcidRain")
{
    /// <summary>
    /// Each cloud rolls for itself, so a cast can consist of one kind alone, and both names need
    /// the full count.
    /// </summary>
    protected override int MostAtOnce => (int)Value3;

    protected override void Cast()
    {
        // Intelligence lengthens this: at 50 points and an intModDur of 100, 10 seconds become 15.
        destroyTime = Spells.GetModifiedDuration(Value4);
        for (int i = 0; i < Value3; i++)
        {
            var place = PlaceOf(i, 1.5f);
            // Values builds a new array at each access, so doubling the entry below changes this
            // cloud alone.
            float[] values = Values;
            bool isMega = Rolls(Value2);
            if (isMega)
            {
                values[0] *= 2;
                Hud.ShowEffectText("MEGA ACID RAIN!", GameDetails.GetColor(E.Colors.DarkPurple));
            }
            Summon(isMega ? "MegaAcidRain" : "AcidRain", values, place, destroyTime);
        }
        PlaySound(E.SoundList.PlayerSpellAura);
    }
}

/// <summary>Ghost Knight.</summary>
public sealed class Spell_12() : SummonSpell(SpellId.GhostKnight, "GhostKnight")
{
    protected override void Cast()
    {
        destroyTime = Spells.GetModifiedDuration(Value2);
        // Summon gets no destroyTime, so the knight's end isn't tied to the time above, which only
        // frees the spell object.
        Summon("GhostKnight", Values, new Vector3(0, 2, 2.7f));
        PlaySound(E.SoundList.PlayerSpellAura);
    }
}

/// <summary>Lightning Orb.</summary>
public sealed class Spell_13() : SummonSpell(SpellId.LightningOrb, "LightningBall")
{
    const float gap = 0.5f;

    protected override int MostAtOnce => (int)Value2;

    protected override void Cast()
    {
        Hud.ScreenFlash(0.15f);
        destroyTime = Spells.GetModifiedDuration(Value2);
        int orbs = (int)Value2;
        for (int i = 0; i < orbs; i++)
        {
            float[] values = Values;
            if (Rolls(Value4))
            {
                // Index 2 holds Value3, since the array starts with Value1 at index 0.
                values[2] *= 1.5f;
                Hud.ShowEffectText("MEGA LIGHTNING BALL!", GameDetails.GetColor(E.Colors.DarkPurple));
            }
            // Centers the row on x = 0: three orbs come at -0.5, 0 and 0.5, two at -0.25 and 0.25.
            Summon("LightningBall", values, new Vector3(i * gap - (orbs - 1) * gap / 2, Game.PlayerPos.Y + 0.25f, 0));
        }
        PlaySound(E.SoundList.PlayerSpellLightning);
    }

    protected override void Preload()
    {
        base.Preload();
        // The name stands for a battle effect and for a projectile, and the base call prepares
        // only the former.
        AttackUtils.PreloadProjectiles("LightningBall", MostAtOnce);
    }
}

/// <summary>Ninjitsu.</summary>
public sealed class Spell_14() : SummonSpell(SpellId.Ninjitsu, "Ninjitsu")
{
    protected override void Cast()
    {
        destroyTime = Spells.GetModifiedDuration(Value2);
        // Passing destroyTime gives the effect the same time limit as the spell object.
        Summon("Ninjitsu", Values, Game.PlayerPos, destroyTime);
        PlaySound(E.SoundList.PlayerDodge);
    }
}

/// <summary>Chakra.</summary>
public sealed class Spell_15() : SummonSpell(SpellId.Chakra, "Chakra")
{
    protected override void Cast()
    {
        destroyTime = Spells.GetModifiedDuration(Value2);
        Summon("Chakra", Values, Vector3.Zero);
        PlaySound(E.SoundList.PlayerHealed);
    }
}

/// <summary>Tornado.</summary>
public sealed class Spell_16() : SummonSpell(SpellId.Tornado, "Tornado")
{
    protected override void Cast()
    {
        destroyTime = Spells.GetModifiedDuration(Value2);
        Summon("Tornado", Values, new Vector3(Rng.Range(-0.8f, 0.8f), Rng.Range(2.5f, 3.25f), -0.1f));
        PlaySound(E.SoundList.PlayerMana);
    }
}

/// <summary>Hydra.</summary>
public sealed class Spell_17() : SummonSpell(SpellId.Hydra, "Hydra")
{
    protected override int MostAtOnce => (int)Value2;

    protected override void Cast()
    {
        destroyTime = Spells.GetModifiedDuration(Value2);
        // Values is read for each hydra, so no two share an array.
        for (int i = 0; i < Value2; i++) Summon("Hydra", Values, PlaceOf(i, 2));
        PlaySound(E.SoundList.PlayerSpellAura);
    }
}
