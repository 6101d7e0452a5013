namespace Tormalyn;

/// <summary>A spell that starts one or more battle effects, which then attack by themselves.</summary>
/// <param name="summoned">The names of the battle effects.</param>
public abstract class SummonSpell(int id, params string[] summoned) : Spell(id)
{
    /// <summary>The largest number of battle effects that one cast can start.</summary>
    protected virtual int MaxEffectCount => 1;

    /// <summary>
    /// Seconds after which the spell's own object can be used for the next cast. Most battle effects have a duration of
    /// their own, so they don't end at this time.
    /// </summary>
    protected float SecondsUntilReuse => Spells.GetModifiedDuration(Value2);

    /// <summary>Returns a new array with the spell's values at the level of this cast.</summary>
    protected float[] GetValues() => Spells.GetAllSpellValues(id, curLevel);

    /// <summary>Returns true with a chance that is given in percent.</summary>
    protected static bool RollChance(float chance) => chance > Rng.Range(0, 100);

    /// <param name="destroyTime">Seconds until the effect ends, or -1 if it ends without a time limit.</param>
    protected static void Summon(string name, float[] values, Vector3 position, float destroyTime = -1) =>
        Game.BattleEffectM.CreateBattleEffect(name, values, position, destroyTime);

    /// <summary>
    /// Returns the position for one of several effects: the middle of the road for the first one, and random positions
    /// for the others.
    /// </summary>
    protected static Vector3 GetSummonPosition(int effectIndex, float firstY)
    {
        if (effectIndex == 0) return new Vector3(0, firstY, 0);
        return new Vector3(Rng.Range(-3, 3), Rng.Range(0.5f, 6), 0);
    }

    protected override void Preload()
    {
        foreach (string name in summoned) Game.BattleEffectM.Preload(name, MaxEffectCount);
    }
}

/// <summary>Acid Rain: creates clouds that rain acid on enemies.</summary>
public sealed class Spell_11() : SummonSpell(SpellId.AcidRain, "AcidRain", "MegaAcidRain")
{
    /// <summary>The index of the clouds' damage in the spell's values.</summary>
    const int damageIndex = 0;

    protected override int MaxEffectCount => (int)CloudCount;

    float MegaChance => Value2;
    float CloudCount => Value3;
    float BaseDuration => Value4;

    protected override void Cast()
    {
        destroyTime = Spells.GetModifiedDuration(BaseDuration);
        for (int i = 0; i < CloudCount; i++)
        {
            var position = GetSummonPosition(i, firstY: 1.5f);
            float[] values = GetValues();
            bool isMega = RollChance(MegaChance);
            if (isMega)
            {
                values[damageIndex] *= 2;
                Hud.ShowEffectText("MEGA ACID RAIN!", GameDetails.GetColor(E.Colors.DarkPurple));
            }

            Summon(isMega ? "MegaAcidRain" : "AcidRain", values, position, destroyTime);
        }

        PlaySound(E.SoundList.PlayerSpellAura);
    }
}

/// <summary>Ghost Knight: summons a knight who fights in front of the hero.</summary>
public sealed class Spell_12() : SummonSpell(SpellId.GhostKnight, "GhostKnight")
{
    protected override void Cast()
    {
        destroyTime = SecondsUntilReuse;
        Summon("GhostKnight", GetValues(), new Vector3(0, 2, 2.7f));
        PlaySound(E.SoundList.PlayerSpellAura);
    }
}

/// <summary>Lightning Orb: shoots balls of lightning at random enemies.</summary>
public sealed class Spell_13() : SummonSpell(SpellId.LightningOrb, "LightningBall")
{
    const float distanceBetweenOrbs = 0.5f;

    /// <summary>The index of the orbs' damage in the spell's values.</summary>
    const int damageIndex = 2;

    protected override int MaxEffectCount => OrbCount;

    int OrbCount => (int)Value2;
    float MegaChance => Value4;

    protected override void Cast()
    {
        Hud.ScreenFlash(0.15f);
        destroyTime = SecondsUntilReuse;

        int orbCount = OrbCount;
        for (int i = 0; i < orbCount; i++)
        {
            float[] values = GetValues();
            bool isMega = RollChance(MegaChance);
            if (isMega)
            {
                values[damageIndex] *= 1.5f;
                Hud.ShowEffectText("MEGA LIGHTNING BALL!", GameDetails.GetColor(E.Colors.DarkPurple));
            }

            float x = i * distanceBetweenOrbs - (orbCount - 1) * distanceBetweenOrbs / 2;
            Summon("LightningBall", values, new Vector3(x, Game.PlayerPos.Y + 0.25f, 0));
        }

        PlaySound(E.SoundList.PlayerSpellLightning);
    }

    protected override void Preload()
    {
        base.Preload();
        AttackUtils.PreloadProjectiles("LightningBall", MaxEffectCount);
    }
}

/// <summary>Ninjitsu: gives the hero a chance to dodge, to land critical hits and to throw stars.</summary>
public sealed class Spell_14() : SummonSpell(SpellId.Ninjitsu, "Ninjitsu")
{
    protected override void Cast()
    {
        destroyTime = SecondsUntilReuse;
        // This battle effect has no duration of its own, so it ends together with the spell.
        Summon("Ninjitsu", GetValues(), Game.PlayerPos, destroyTime);
        PlaySound(E.SoundList.PlayerDodge);
    }
}

/// <summary>Chakra: restores health and mana after a short delay, and makes the hero's items ready sooner.</summary>
public sealed class Spell_15() : SummonSpell(SpellId.Chakra, "Chakra")
{
    protected override void Cast()
    {
        destroyTime = SecondsUntilReuse;
        Summon("Chakra", GetValues(), Vector3.Zero);
        PlaySound(E.SoundList.PlayerHealed);
    }
}

/// <summary>Tornado: pushes enemies back and destroys their projectiles.</summary>
public sealed class Spell_16() : SummonSpell(SpellId.Tornado, "Tornado")
{
    protected override void Cast()
    {
        destroyTime = SecondsUntilReuse;
        var position = new Vector3(Rng.Range(-0.8f, 0.8f), Rng.Range(2.5f, 3.25f), -0.1f);
        Summon("Tornado", GetValues(), position);
        PlaySound(E.SoundList.PlayerMana);
    }
}

/// <summary>Hydra: summons hydras that shoot fireballs at enemies.</summary>
public sealed class Spell_17() : SummonSpell(SpellId.Hydra, "Hydra")
{
    protected override int MaxEffectCount => (int)HydraCount;

    float HydraCount => Value2;

    protected override void Cast()
    {
        destroyTime = SecondsUntilReuse;
        for (int i = 0; i < HydraCount; i++) Summon("Hydra", GetValues(), GetSummonPosition(i, firstY: 2));
        PlaySound(E.SoundList.PlayerSpellAura);
    }
}
