namespace Tormalyn;

/// <summary>
/// An attack, a summoned helper or a bonus for the hero, which lasts for a limited time and ends when he dies. Battle
/// effects are pooled by <see cref="BattleEffectManager"/>.
/// </summary>
public abstract class BattleEffect : Component
{
    /// <summary>
    /// Input values such as damage and duration. Each effect has properties that define their meaning. Don't change
    /// them, because the array may belong to a data table.
    /// </summary>
    public float[] values = new float[5];

    Action? onHeroDeath;
    bool isRunning;

    /// <summary>Seconds until the effect ends, or 0 if it has no time limit.</summary>
    float secondsLeft;

    protected static PlayerManager Hero => Game.PlayerM;
    protected static HUD Hud => Game.UI.hud;

    public void SetValues(float[] values)
    {
        this.values = values;
        OnValueChange();
    }

    /// <summary>Starts the effect. Called each time that an effect is taken from the pool.</summary>
    public void ResetEffect()
    {
        StopListeningForHeroDeath();
        onHeroDeath ??= DestroyEffect;
        Hero.EventPlayerDeath += onHeroDeath;
        isRunning = true;
        OnSpawn();
    }

    /// <summary>Ends the effect and makes its object available for the next use.</summary>
    public void DestroyEffect()
    {
        if (isRunning)
        {
            isRunning = false;
            OnExit();
        }

        if (this.Exists()) Object.SetActive(false);
    }

    /// <summary>Ends the effect after a number of seconds. Pauses of the game don't count.</summary>
    public void TimedDestroy(float time) => secondsLeft = time;

    /// <summary>
    /// Performs the attack. Called by an event in the effect's animation, at the moment when the attack hits.
    /// </summary>
    public virtual void DoEffect() { }

    /// <summary>Called after <see cref="values"/> has been set.</summary>
    protected virtual void OnValueChange() { }

    /// <summary>Called when the effect starts.</summary>
    protected virtual void OnSpawn() { }

    /// <summary>Called when the effect ends.</summary>
    protected virtual void OnExit() { }

    /// <summary>Called in every frame, except during a pause of the game.</summary>
    protected virtual void Tick(float deltaTime) { }

    /// <summary>
    /// Resets the effect, even if something other than <see cref="DestroyEffect"/> has deactivated the object.
    /// </summary>
    protected override void OnDisable()
    {
        StopListeningForHeroDeath();
        isRunning = false;
        secondsLeft = 0;
    }

    protected override void OnFrame()
    {
        Tick(Game.Clock.deltaTime);
        if (secondsLeft <= 0) return;

        secondsLeft -= Time.DeltaTime;
        if (secondsLeft <= 0) DestroyEffect();
    }

    void StopListeningForHeroDeath() => Hero.EventPlayerDeath -= onHeroDeath;
}

/// <summary>
/// Passes events in an animation on to the <see cref="BattleEffect"/> of a parent object. Has to be on the same object
/// as the animator.
/// </summary>
public sealed class BattleEffect_AnimController : Component
{
    BattleEffect? battleEffect;

    public void DoEffect() => battleEffect?.DoEffect();
    public void DoDestroyEffect() => battleEffect?.DestroyEffect();

    protected override void OnCreate() => battleEffect = Object.GetAbove<BattleEffect>();

    protected override void OnClipEvent(string call, int value)
    {
        if (call == nameof(DoEffect)) DoEffect();
        else if (call == nameof(DoDestroyEffect)) DoDestroyEffect();
    }
}
