namespace Tormalyn;

/// <summary>
/// Something that fights on the hero's side for a moment. It falls with him, and waits to be called again when it is
/// over.
/// </summary>
public abstract class BattleEffect : Component
{
    /// <summary>
    /// What each of them means is the effect's own affair. They may belong to a table: they are read and never written.
    /// </summary>
    public float[] values = new float[5];

    Action? onHeroDeath;
    bool isAtWork;
    float timeLeft;

    protected static PlayerManager Hero => Game.PlayerM;
    protected static HUD Hud => Game.UI.hud;

    public void SetValues(float[] values)
    {
        this.values = values;
        OnValueChange();
    }

    /// <summary>Begins its work.</summary>
    public void ResetEffect()
    {
        Forget();
        Hero.EventPlayerDeath += onHeroDeath ??= DestroyEffect;
        isAtWork = true;
        OnSpawn();
    }

    /// <summary>Ends its work, if it has begun, and sets it free for the next call.</summary>
    public void DestroyEffect()
    {
        if (isAtWork)
        {
            isAtWork = false;
            OnExit();
        }
        if (this.Exists()) Object.SetActive(false);
    }

    /// <summary>In seconds of the game.</summary>
    public void TimedDestroy(float time) => timeLeft = time;

    void Forget() => Hero.EventPlayerDeath -= onHeroDeath;

    /// <summary>However it was ended, it neither hears of the hero any more nor remembers its end.</summary>
    protected override void OnDisable()
    {
        Forget();
        (isAtWork, timeLeft) = (false, 0);
    }

    protected override void OnFrame()
    {
        Tick(Game.Clock.deltaTime);
        if (timeLeft > 0 && (timeLeft -= Time.DeltaTime) <= 0) DestroyEffect();
    }

    protected virtual void OnValueChange() { }
    protected virtual void OnSpawn() { }
    protected virtual void OnExit() { }

    /// <summary>A frame of the game. While it is paused there is none.</summary>
    protected virtual void Tick(float seconds) { }

    /// <summary>The blow, at the moment when the animation strikes.</summary>
    public virtual void DoEffect() { }
}

/// <summary>Brings the moments of an animation to the effect that it belongs to.</summary>
public sealed class BattleEffect_AnimController : Component
{
    BattleEffect? battleEffect;

    protected override void OnCreate() => battleEffect = Object.GetAbove<BattleEffect>();

    protected override void OnClipEvent(string call, int value)
    {
        if (call == nameof(DoEffect)) DoEffect();
        else if (call == nameof(DoDestroyEffect)) DoDestroyEffect();
    }

    public void DoEffect() => battleEffect?.DoEffect();
    public void DoDestroyEffect() => battleEffect?.DestroyEffect();
}
