namespace Tormalyn;

/// Puts buffs and ailments on the hero and on enemies, and takes them off again.
public class StatusEffectManager
{
    public readonly StatusEffectData statusEffectData = new();

    static PlayerManager Hero => Game.PlayerM;
    static List<StatusEffectDef> OnHero => Game.PlayerM.curStatusEffects;

    public StatusEffectDef GetEffectByID(int id, bool creatureEffect) =>
        (creatureEffect ? statusEffectData.creatureEffectData : statusEffectData.playerEffectData)[id];

    public StatusEffectDef CreateEffect(int id, bool creatureEffect)
    {
        var effect = GetEffectByID(id, creatureEffect).Copy();
        effect.timeRemaining = effect.duration;
        return effect;
    }

    public void AddPlayerEffect(int effectId, bool checkResist)
    {
        if (checkResist && GetEffectByID(effectId, creatureEffect: false).isNegative && Hero.ResistAilmentCheck()) return;
        if (OnHero.Find(known => known.id == effectId) is { } present)
        {
            present.timeRemaining += present.duration;
            return;
        }
        var effect = CreateEffect(effectId, creatureEffect: false);
        OnHero.Add(effect);
        CheckHasFXGraphic(effect, turnOn: true);
        Raise(effect);
    }

    /// What a share of an attribute comes to is kept, so that exactly as much is taken back later.
    static void Raise(StatusEffectDef effect)
    {
        effect.given = new float[effect.attribs.Length];
        for (int k = 0; k < effect.attribs.Length; k++)
        {
            float value = effect.values[k];
            effect.given[k] = effect.isPercent ? value * Hero.GetAttribValue(effect.attribs[k], includeStatus: false) : value;
            Hero.StatusEffectBuff(effect.attribs[k], effect.given[k], isPercent: false, remove: false);
        }
    }

    static void Lower(StatusEffectDef effect)
    {
        for (int k = 0; k < effect.given.Length; k++)
            Hero.StatusEffectBuff(effect.attribs[k], effect.given[k], isPercent: false, remove: true);
        effect.given = [];
    }

    /// The one at the index, or all.
    public void RemovePlayerEffect(int index, bool all = false, bool positiveOnly = false)
    {
        if (!all)
        {
            End(index);
            return;
        }
        for (int i = OnHero.Count - 1; i >= 0; i--)
            if (!positiveOnly || IsBlessing(OnHero[i])) End(i);
    }

    /// A permanent effect is a rule of the dungeon.
    static bool IsBlessing(StatusEffectDef effect) => !effect.isNegative && !effect.permanent;

    void End(int index)
    {
        var effect = OnHero[index];
        Lower(effect);
        CheckHasFXGraphic(effect, turnOn: false);
        OnHero.RemoveAt(index);
    }

    /// Cures the hero of one ailment, or of all with -1.
    public void RemovePlayerNegativeEffect(int id)
    {
        for (int i = 0; i < OnHero.Count; i++)
        {
            if (!OnHero[i].isNegative || id != -1 && OnHero[i].id != id) continue;
            End(i--);
            var hero = Hero.Controller;
            hero.IsBurning = hero.IsFreezing = hero.IsGooed = hero.IsPoisoned = hero.IsSlowed = hero.IsStunned = false;
        }
    }

    public int GetPlayerEffectCount(bool positiveOnly)
    {
        int count = 0;
        foreach (var effect in OnHero)
            if (!positiveOnly || IsBlessing(effect)) count++;
        return count;
    }

    public void AddCreatureEffect(Enemy? enemy, int effectId)
    {
        if (!enemy.Exists()) return;
        foreach (var known in enemy.curStatusEffects)
            if (known.id == effectId)
            {
                known.timeRemaining += known.duration;
                return;
            }
        var effect = CreateEffect(effectId, creatureEffect: true);
        enemy.curStatusEffects.Add(effect);
        for (int k = 0; k < effect.effects.Length; k++)
            enemy.SetAttribute(effect.effects[k], effect.values[k], effect.isPercent, remove: false);
    }

    public void RemoveCreatureEffect(Enemy enemy, int index)
    {
        var effect = enemy.curStatusEffects[index];
        enemy.curStatusEffects.RemoveAt(index);
        for (int k = 0; k < effect.effects.Length; k++)
            enemy.SetAttribute(effect.effects[k], effect.values[k], effect.isPercent, remove: true);
    }

    /// One that stands in no table. It is only made, not put on anybody.
    public StatusEffectDef CreateCustomEffect(
        E.Attribs attrib, float duration, float value, bool isPercent, string name, E.StatusEffects effects, bool isNegative)
    {
        var effect = new StatusEffectDef
        {
            id = -1, name = name, desc = "Custom effect", duration = duration, timeRemaining = duration,
            isPercent = isPercent, isNegative = isNegative,
            attribs = [attrib], values = [value], effects = effects == E.StatusEffects.None ? [] : [effects],
        };
        CheckHasFXGraphic(effect, turnOn: true);
        return effect;
    }

    /// On the enemy, or on the hero when there is none.
    public void AddCustomEffect(StatusEffectDef effect, Enemy? enemy)
    {
        if (enemy.Exists())
        {
            // One missile brings the same effect to many, and each of them has his own time with it.
            enemy.curStatusEffects.Add(effect.Copy());
            enemy.SetAttribute(effect.effects[0], effect.values[0], effect.isPercent, remove: false);
            return;
        }
        OnHero.Add(effect);
        Raise(effect);
    }

    /// Raises one of the hero's attributes for some seconds.
    public StatusEffectDef Bless(E.Attribs attrib, float seconds, float value, string name, bool isPercent = false)
    {
        var effect = CreateCustomEffect(attrib, seconds, value, isPercent, name, E.StatusEffects.None, isNegative: false);
        AddCustomEffect(effect, null);
        return effect;
    }

    /// The marks on the hero that go with an effect.
    public void CheckHasFXGraphic(StatusEffectDef effect, bool turnOn)
    {
        var hero = Hero.Controller;
        foreach (var attrib in effect.attribs)
            if (attrib == E.Attribs.Dodge) hero.IsDodge = turnOn;
        if (effect.name == "Haste") hero.IsHaste = turnOn;
        switch (effect.id)
        {
            case PlayerEffectId.Poison: hero.IsPoisoned = false; break;
            case PlayerEffectId.Gooed: hero.IsGooed = false; break;
            case PlayerEffectId.Fire: hero.IsBurning = false; break;
            case PlayerEffectId.Frost: hero.IsFreezing = false; break;
        }
    }
}
