namespace Tormalyn;

/// <summary>A spell at work. It lasts for some seconds of the game and then waits to be cast again.</summary>
public abstract class Spell(int id, params string[] effects) : Component
{
    public readonly int id = id;

    /// <summary>The level that it is cast at, which need not be the hero's.</summary>
    public int curLevel;
    public SpellDef spellDef;

    /// <summary>Of what it shoots.</summary>
    public float speed;

    /// <summary>Seconds that it lasts.</summary>
    public float destroyTime;

    /// <summary>Only what the first cast will need is made, and nothing is felt of it.</summary>
    public bool preInstantiate;

    float timeLeft;

    public E.SpellMaterials material => spellDef.material;

    protected static PlayerManager Hero => Game.PlayerM;
    protected static SpellManager Spells => Game.SpellM;
    protected static HUD Hud => Game.UI.hud;

    protected float Value1 => SpellManager.GetValueAtLevel(spellDef.value1, curLevel);
    protected float Value2 => SpellManager.GetValueAtLevel(spellDef.value2, curLevel);
    protected float Value3 => SpellManager.GetValueAtLevel(spellDef.value3, curLevel);
    protected float Value4 => SpellManager.GetValueAtLevel(spellDef.value4, curLevel);

    protected override void OnCreate()
    {
        foreach (string effect in effects) Game.AddEffectPrefabToDic(effect);
        curLevel = Spells.GetSpellLevel(id);
        spellDef = Spells.GetSpellById(id)!;
    }

    public void SetValues(int level)
    {
        curLevel = Math.Min(level, spellDef.GetMaxLevel());
        Init();
    }

    void Init()
    {
        if (preInstantiate)
        {
            preInstantiate = false;
            Preload();
            Object.SetActive(false);
            return;
        }
        Cast();
        timeLeft = destroyTime;
    }

    protected abstract void Cast();

    /// <summary>Fills the pools that the spell takes from.</summary>
    protected virtual void Preload()
    {
        foreach (string effect in effects)
            if (Game.GetEffect(effect, Transform.Position, Quaternion.Identity) is { } made) Game.EffectDead(made, effect);
    }

    protected override void OnFrame()
    {
        if ((timeLeft -= Time.DeltaTime) <= 0) Object.SetActive(false);
    }

    /// <summary>Moves with the hero from now on.</summary>
    protected void AttachToHero(Vector3 localPosition)
    {
        Transform.SetParent(Hero.goPlayer.Transform, keepWorld: false);
        (Transform.LocalPosition, Transform.LocalRotation, Transform.LocalScale) = (localPosition, Quaternion.Identity, Vector3.One);
    }

    /// <summary>On the hero for as long as the spell lasts.</summary>
    protected void BuffHero(E.Attribs attrib, float value, bool isPercent = false) =>
        Game.StatusEffectM.AddBuff(attrib, destroyTime, value, spellDef.name, isPercent);

    protected static void ShowEffectAtHero(string effect) => Game.GetEffect(effect, Game.PlayerPos, Quaternion.Identity);

    protected static void PlaySound(E.SoundList sound) => Game.SoundM.Play2DSound(sound, 1, 1);
}
