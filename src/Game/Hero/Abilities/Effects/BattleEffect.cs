namespace Tormalyn;

/// Something that fights on the hero's side for a moment. It falls with him, and waits to be called again when it is over.
public abstract class BattleEffect : Component
{
    /// What each of them means is the effect's own affair. They may belong to a table: they are read and never written.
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

    /// Begins its work.
    public void ResetEffect()
    {
        Forget();
        Hero.EventPlayerDeath += onHeroDeath ??= DestroyEffect;
        isAtWork = true;
        OnSpawn();
    }

    /// Ends its work, if it has begun, and sets it free for the next call.
    public void DestroyEffect()
    {
        if (isAtWork)
        {
            isAtWork = false;
            OnExit();
        }
        if (this.Exists()) Object.SetActive(false);
    }

    /// In seconds of the game.
    public void TimedDestroy(float time) => timeLeft = time;

    void Forget() => Hero.EventPlayerDeath -= onHeroDeath;

    /// However it was ended, it neither hears of the hero any more nor remembers its end.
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

    /// A frame of the game. While it is paused there is none.
    protected virtual void Tick(float seconds) { }

    /// The blow, at the moment when the animation strikes.
    public virtual void DoEffect() { }
}

/// Brings the moments of an animation to the effect that it belongs to.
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
