namespace Tormalyn;

/// <summary>
/// A spell that the hero has cast. After a few seconds, the spell ends, and its object can be used for the next cast.
/// </summary>
/// <param name="effects">The names of the visual effects that the spell uses.</param>
public abstract class Spell(int id, params string[] effects) : Component
{
    public readonly int id = id;

    /// <summary>The level of this cast, which can differ from the level that the hero has learned.</summary>
    public int curLevel;
    public SpellDef spellDef;

    /// <summary>The speed of the spell's projectiles.</summary>
    public float speed;

    /// <summary>The duration of the spell in seconds.</summary>
    public float destroyTime;

    /// <summary>If true, the next cast only creates the objects that the spell needs, and has no effect.</summary>
    public bool preInstantiate;
    float secondsLeft;

    public E.SpellMaterials material => spellDef.material;

    protected static PlayerManager Hero => Game.PlayerM;
    protected static SpellManager Spells => Game.SpellM;
    protected static HUD Hud => Game.UI.hud;

    /// <summary>The spell's values at the level of this cast. Their meaning depends on the spell.</summary>
    protected float Value1 => SpellManager.GetValueAtLevel(spellDef.value1, curLevel);
    protected float Value2 => SpellManager.GetValueAtLevel(spellDef.value2, curLevel);
    protected float Value3 => SpellManager.GetValueAtLevel(spellDef.value3, curLevel);
    protected float Value4 => SpellManager.GetValueAtLevel(spellDef.value4, curLevel);

    /// <summary>Casts the spell at a level.</summary>
    public void SetValues(int level)
    {
        curLevel = Math.Min(level, spellDef.GetMaxLevel());
        if (preInstantiate)
        {
            preInstantiate = false;
            Preload();
            Object.SetActive(false);
            return;
        }

        Cast();
        secondsLeft = destroyTime;
    }

    /// <summary>Starts the spell and sets its duration, <see cref="destroyTime"/>.</summary>
    protected abstract void Cast();

    /// <summary>Creates the objects that the spell needs, so that its first cast in a run causes no delay.</summary>
    protected virtual void Preload()
    {
        foreach (string effectName in effects)
        {
            var effect = Game.GetEffect(effectName, Transform.Position, Quaternion.Identity);
            if (effect is not null) Game.EffectDead(effect, effectName);
        }
    }

    protected override void OnCreate()
    {
        foreach (string effect in effects) Game.AddEffectPrefabToDic(effect);
        curLevel = Spells.GetSpellLevel(id);
        spellDef = Spells.GetSpellById(id)!;
    }

    protected override void OnFrame()
    {
        secondsLeft -= Time.DeltaTime;
        if (secondsLeft <= 0) Object.SetActive(false);
    }

    /// <summary>Makes the spell move with the hero.</summary>
    protected void AttachToHero(Vector3 localPosition)
    {
        Transform.SetParent(Hero.goPlayer.Transform, keepWorld: false);
        Transform.LocalPosition = localPosition;
        Transform.LocalRotation = Quaternion.Identity;
        Transform.LocalScale = Vector3.One;
    }

    /// <summary>Changes one of the hero's attributes for the duration of the spell.</summary>
    protected void BuffHero(E.Attribs attrib, float value, bool isPercent = false) =>
        Game.StatusEffectM.AddBuff(attrib, destroyTime, value, spellDef.name, isPercent);

    protected static void ShowEffectAtHero(string effect) =>
        Game.GetEffect(effect, Game.PlayerPos, Quaternion.Identity);
    protected static void PlaySound(E.SoundList sound) => Game.SoundM.Play2DSound(sound);
}
