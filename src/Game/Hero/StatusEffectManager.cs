namespace Tormalyn;

/// <summary>Applies status effects to the hero and to enemies, and removes them.</summary>
public class StatusEffectManager
{
    public readonly StatusEffectData statusEffectData = new();

    static PlayerManager Hero => Game.PlayerM;
    static List<StatusEffectDef> HeroEffects => Game.PlayerM.curStatusEffects;

    public StatusEffectDef GetEffectByID(int id, bool creatureEffect)
    {
        var effects = creatureEffect ? statusEffectData.creatureEffectData : statusEffectData.playerEffectData;
        return effects[id];
    }

    public StatusEffectDef CreateEffect(int id, bool creatureEffect)
    {
        var effect = GetEffectByID(id, creatureEffect).Copy();
        effect.timeRemaining = effect.duration;
        return effect;
    }

    /// <summary>Applies an effect to the hero, or extends it if he already has it.</summary>
    public void AddPlayerEffect(int effectId, bool checkResist)
    {
        bool canResist = checkResist && GetEffectByID(effectId, creatureEffect: false).isNegative;
        if (canResist && Hero.ResistAilmentCheck()) return;

        if (HeroEffects.Find(effect => effect.id == effectId) is { } existing)
        {
            existing.timeRemaining += existing.duration;
            return;
        }

        AddHeroEffect(CreateEffect(effectId, creatureEffect: false));
    }

    /// <summary>
    /// Removes the hero's effect at an index, or all of his effects. With <paramref name="positiveOnly"/>, ailments and
    /// permanent effects stay.
    /// </summary>
    public void RemovePlayerEffect(int index, bool all = false, bool positiveOnly = false)
    {
        if (!all)
        {
            RemoveHeroEffect(index);
            return;
        }

        for (int i = HeroEffects.Count - 1; i >= 0; i--)
        {
            if (!positiveOnly || IsPositive(HeroEffects[i])) RemoveHeroEffect(i);
        }
    }

    /// <summary>Cures the hero of one ailment, or of all if <paramref name="id"/> is -1.</summary>
    public void RemovePlayerNegativeEffect(int id)
    {
        for (int i = 0; i < HeroEffects.Count; i++)
        {
            var effect = HeroEffects[i];
            bool isSelected = id == -1 || effect.id == id;
            if (!effect.isNegative || !isSelected) continue;

            RemoveHeroEffect(i);
            i--;
            // A stun isn't a status effect, so it has to be ended separately.
            Hero.Controller.IsStunned = false;
        }
    }

    public int GetPlayerEffectCount(bool positiveOnly)
    {
        int count = 0;
        foreach (var effect in HeroEffects)
        {
            if (!positiveOnly || IsPositive(effect)) count++;
        }

        return count;
    }

    /// <summary>Applies an effect to an enemy, or extends it if the enemy already has it.</summary>
    public void AddCreatureEffect(Enemy? enemy, int effectId)
    {
        if (!enemy.Exists()) return;

        foreach (var existing in enemy.curStatusEffects)
        {
            if (existing.id != effectId) continue;

            existing.timeRemaining += existing.duration;
            return;
        }

        var newEffect = CreateEffect(effectId, creatureEffect: true);
        enemy.curStatusEffects.Add(newEffect);
        for (int i = 0; i < newEffect.effects.Length; i++)
        {
            enemy.SetAttribute(newEffect.effects[i], newEffect.values[i], newEffect.isPercent, remove: false);
        }
    }

    public void RemoveCreatureEffect(Enemy enemy, int index)
    {
        var effect = enemy.curStatusEffects[index];
        enemy.curStatusEffects.RemoveAt(index);
        for (int i = 0; i < effect.effects.Length; i++)
        {
            enemy.SetAttribute(effect.effects[i], effect.values[i], effect.isPercent, remove: true);
        }
    }

    /// <summary>Creates an effect that isn't in the tables. Use <see cref="AddCustomEffect"/> to apply it.</summary>
    public StatusEffectDef CreateCustomEffect(
        E.Attribs attrib, float duration, float value, bool isPercent, string name, E.StatusEffects effects,
        bool isNegative)
    {
        return new()
        {
            id = -1,
            name = name,
            desc = "Custom effect",
            duration = duration,
            timeRemaining = duration,
            isPercent = isPercent,
            isNegative = isNegative,
            attribs = [attrib],
            values = [value],
            effects = effects == E.StatusEffects.None ? [] : [effects],
        };
    }

    /// <summary>Applies a custom effect to an enemy, or to the hero if <paramref name="enemy"/> is null.</summary>
    public void AddCustomEffect(StatusEffectDef effect, Enemy? enemy)
    {
        if (enemy.Exists())
        {
            // A projectile applies the same effect to every enemy that it hits, so
            // each enemy needs a copy with its own timer.
            enemy.curStatusEffects.Add(effect.Copy());
            enemy.SetAttribute(effect.effects[0], effect.values[0], effect.isPercent, remove: false);
            return;
        }

        AddHeroEffect(effect);
    }

    /// <summary>Raises one of the hero's attributes for a number of seconds.</summary>
    public StatusEffectDef AddBuff(E.Attribs attrib, float seconds, float value, string name, bool isPercent = false)
    {
        var effect = CreateCustomEffect(
            attrib, seconds, value, isPercent, name, E.StatusEffects.None, isNegative: false);
        AddCustomEffect(effect, null);
        return effect;
    }

    /// <summary>
    /// Updates the visual effects on the hero. They depend on all of his status effects, so the parameters have no
    /// influence.
    /// </summary>
    public void CheckHasFXGraphic(StatusEffectDef effect, bool turnOn) => Hero.Controller.ShowStatusEffects();

    static void AddHeroEffect(StatusEffectDef effect)
    {
        HeroEffects.Add(effect);
        ApplyAttribChanges(effect);
        Hero.Controller.ShowStatusEffects();
    }

    static void RemoveHeroEffect(int index)
    {
        UndoAttribChanges(HeroEffects[index]);
        HeroEffects.RemoveAt(index);
        Hero.Controller.ShowStatusEffects();
    }

    /// <summary>Permanent effects don't count as positive, because they are rules of the dungeon.</summary>
    static bool IsPositive(StatusEffectDef effect) => !effect.isNegative && !effect.permanent;

    /// <summary>
    /// Changes the hero's attributes. Stores the exact amounts, because a percentage could give another amount when the
    /// effect ends.
    /// </summary>
    static void ApplyAttribChanges(StatusEffectDef effect)
    {
        effect.appliedValues = new float[effect.attribs.Length];
        for (int i = 0; i < effect.attribs.Length; i++)
        {
            var attrib = effect.attribs[i];
            float value = effect.values[i];
            if (effect.isPercent) value *= Hero.GetAttribValue(attrib, includeStatus: false);
            effect.appliedValues[i] = value;
            Hero.StatusEffectBuff(attrib, value, isPercent: false, remove: false);
        }
    }

    static void UndoAttribChanges(StatusEffectDef effect)
    {
        for (int i = 0; i < effect.appliedValues.Length; i++)
        {
            Hero.StatusEffectBuff(effect.attribs[i], effect.appliedValues[i], isPercent: false, remove: true);
        }

        effect.appliedValues = [];
    }
}
