/*
 * Makes lightning strike the road again and again until the spell ends. Spell_9 times the bolts
 * and computes their damage and size, while each LightningStrike handles its own hits, fading and
 * return to the pool. Bolts are reused, so SetValues has to restore all that the last use changed.
 */
namespace Tormalyn;

/// <summary>Lightning: bolt after bolt, somewhere on the road.</summary>
public sealed class Spell_9() : Spell(SpellId.Lightning)
{
    const string bolt = "LightningStrike";
    const int madeBefore = 10;

    float timer;

    protected override void Cast() => destroyTime = Spells.GetModifiedDuration(Value1);

    protected override void OnFrame()
    {
        // Adds the frame's time before comparing, so the first bolt falls only after a full
        // interval.
        if ((timer += Game.Clock.deltaTime) >= Value3)
        {
            timer = 0;
            Strike();
        }
        base.OnFrame();
    }

    void Strike()
    {
        var place = AttackUtils.GetRandomRoadPosition();
        // At level 7 the second term is 2, so the size lies between 2.8 and 3.5.
        float size = Rng.Range(0.8f, 1.5f) + curLevel / 3.5f;
        Game.GetGeneric<LightningStrike>(bolt, place, Quaternion.Identity)?
            .SetValues(Spells.GetModifiedDamage(Value2) * (1 + Game.GetAttrib(E.Attribs.LightningDamage)), size);
        Game.SoundM.Play2DSound(E.SoundList.PlayerSpellLightning, Rng.Range(0.6f, 1), 1);
    }

    protected override void Preload()
    {
        // Fills the pools ahead of time, under the same name that Strike asks for.
        Game.GenericFill<LightningStrike>(bolt, madeBefore);
        AttackUtils.PreloadEffects("fxLightningScorch", madeBefore);
        AttackUtils.PreloadEffects("fxAppearRear", madeBefore);
    }
}

/// <summary>One bolt. It hurts only while it is seen.</summary>
public sealed class LightningStrike : Component
{
    /// <summary>
    /// After the bright part ends at 0.3 seconds, the bolt remains for another 0.7 but can't touch
    /// enemies.
    /// </summary>
    const float lifetime = 1, bright = 0.3f;

    public float damage = 1, size = 1;
    Collider reach;
    float age;

    protected override void OnCreate() => reach = Get<Collider>()!;

    public void SetValues(float dam, float scale)
    {
        (damage, size, age) = (dam, scale, 0);
        // Needed on reuse, since OnFrame disabled the collider during the previous strike.
        reach.Enabled = true;
        Transform.LocalScale = new Vector3(size, size, 1);
        Mark("fxLightningScorch", size);
        Mark("fxAppearRear", size / 2);
        Game.UI.hud.ScreenFlash(0.05f);
        Game.cameraFollow.CameraShake(3, 0.5f);
    }

    void Mark(string effect, float scale)
    {
        if (Game.GetEffect(effect, Transform.Position, Quaternion.Identity) is { } mark)
            mark.Transform.LocalScale = new Vector3(scale, scale, 1);
    }

    protected override void OnFrame()
    {
        age += Time.DeltaTime;
        if (age > bright) reach.Enabled = false;
        if (age >= lifetime) Game.GenericDead(this, Object.Name);
    }

    protected override void OnEnter(Collider other) => AttackUtils.DamageEnemy(other, damage, DamageType.Magic);
}
