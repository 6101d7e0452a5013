namespace Tormalyn;

/// <summary>
/// A moment of peace, and the hero has new strength. <c>values</c>: health, magic, seconds that his items are
/// ready later.
/// </summary>
public sealed class BattleEffectChakra : BattleEffect
{
    const float breath = 0.75f;
    float timeToRise;

    protected override void OnSpawn()
    {
        timeToRise = breath;
        Game.GetEffect("fxChakra", Game.PlayerPos, Quaternion.Identity);
    }

    protected override void Tick(float seconds)
    {
        if ((timeToRise -= Time.DeltaTime) > 0) return;
        Hero.ModifyStamina(values[0]);
        Hero.ModifyMagic(values[1]);
        for (int i = 0; i < Hero.itemCooldowns.Length; i++) Hero.itemCooldowns[i] = MathF.Max(Hero.itemCooldowns[i] + values[2], 0);
        DestroyEffect();
    }
}

/// <summary>
/// The hero becomes a shadow. <c>values</c>: chance of critical hits, of dodging and of throwing stars, and
/// seconds that they last.
/// </summary>
public sealed class BattleEffectNinjitsu : BattleEffect
{
    protected override void OnSpawn()
    {
        for (int i = 0; i < 2; i++) Game.GetEffect("fxDustCircle", Game.PlayerPos, Quaternion.Identity);
        Bless(E.Attribs.CritChance, values[0]);
        Bless(E.Attribs.Dodge, values[1]);
        Bless(E.Attribs.NinjaStar, values[2]);
        Hero.Controller.IsDodge = true;
    }

    void Bless(E.Attribs attrib, float value) => Game.StatusEffectM.AddBuff(attrib, values[3], value, "Ninjitsu");

    protected override void OnExit()
    {
        Game.GetEffect("fxDustBurst", Transform.Position - Vector3.UnitY, Quaternion.Identity);
        Hero.Controller.IsDodge = false;
    }
}
