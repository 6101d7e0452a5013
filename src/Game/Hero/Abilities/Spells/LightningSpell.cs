/*
 * Drops lightning on random road positions for as long as the spell lasts. Spell_9 counts time in
 * OnFrame and, at each interval, takes a LightningStrike from a pool that Preload has filled.
 * SetValues then arms the strike, whose own OnFrame first switches off its collider and later
 * returns it to the pool.
 */
namespace Tormalyn;

/// <summary>Lightning: strikes random positions on the road at regular intervals.</summary>
public sealed class Spell_9() : Spell(SpellId.Lightning)
{
    const string strikeName = "LightningStrike";
    const int preloadCount = 10;

    float timer;

    float BaseDuration => Value1;
    float BaseDamage => Value2;
    float SecondsBetweenStrikes => Value3;

    protected override void Cast() => destroyTime = Spells.GetModifiedDuration(BaseDuration);

    protected override void OnFrame()
    {
        timer += Game.Clock.deltaTime;
        if (timer >= SecondsBetweenStrikes)
        {
            // Starts again from zero instead of keeping the excess, so there is at most one strike
            // per frame. With an interval of 0.5 and frames of 0.2 seconds, strikes come every 0.6
            // seconds.
            timer = 0;
            CreateStrike();
        }

        base.OnFrame();
    }

    protected override void Preload()
    {
        Game.GenericFill<LightningStrike>(strikeName, preloadCount);
        AttackUtils.PreloadEffects("fxLightningScorch", preloadCount);
        AttackUtils.PreloadEffects("fxAppearRear", preloadCount);
    }

    void CreateStrike()
    {
        var position = AttackUtils.GetRandomRoadPosition();
        // The level adds to the random part: at level 7 it adds 2, for a size between 2.8 and 3.5.
        float size = Rng.Range(0.8f, 1.5f) + curLevel / 3.5f;
        float damage = Spells.GetModifiedDamage(BaseDamage) * (1 + Game.GetAttrib(E.Attribs.LightningDamage));
        Game.GetGeneric<LightningStrike>(strikeName, position, Quaternion.Identity)?.SetValues(damage, size);
        Game.SoundM.Play2DSound(E.SoundList.PlayerSpellLightning, Rng.Range(0.6f, 1), 1);
    }
}

/// <summary>A single strike of lightning. It damages enemies only while the flash is visible.</summary>
public sealed class LightningStrike : Component
{
    const float flashSeconds = 0.3f, totalSeconds = 1;

    public float damage = 1, size = 1;
    Collider collider;
    float elapsedSeconds;

    /// <summary>
    /// Must be called after each fetch from the pool, because an earlier use leaves the collider
    /// disabled and the elapsed time at its end.
    /// </summary>
    public void SetValues(float dam, float scale)
    {
        damage = dam;
        size = scale;
        elapsedSeconds = 0;
        collider.Enabled = true;
        Transform.LocalScale = new Vector3(size, size, 1);
        ShowEffect("fxLightningScorch", size);
        ShowEffect("fxAppearRear", size / 2);
        Game.UI.hud.ScreenFlash(0.05f);
        Game.cameraFollow.CameraShake(amount: 3, duration: 0.5f);
    }

    protected override void OnCreate() => collider = Get<Collider>()!;

    protected override void OnFrame()
    {
        elapsedSeconds += Time.DeltaTime;
        if (elapsedSeconds > flashSeconds) collider.Enabled = false;
        // The object's name serves as the pool key, so it has to match the name under which the
        // strike was fetched.
        if (elapsedSeconds >= totalSeconds) Game.GenericDead(this, Object.Name);
    }

    /// <summary>
    /// There is no OnStay here, so an enemy that remains inside isn't hit again in each frame.
    /// </summary>
    protected override void OnEnter(Collider other) => AttackUtils.DamageEnemy(other, damage, DamageType.Magic);

    void ShowEffect(string effectName, float scale)
    {
        // If no effect is available, the strike goes on without it.
        if (Game.GetEffect(effectName, Transform.Position, Quaternion.Identity) is { } effect)
        {
            effect.Transform.LocalScale = new Vector3(scale, scale, 1);
        }
    }
}
