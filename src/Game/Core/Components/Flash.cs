/*
 * Two independent components, each adding up game time in OnFrame and restarting its timer at zero
 * on every switch. One steps a sprite's alpha through four timed states, the other toggles
 * colliders.
 */
namespace Tormalyn;

/// <summary>Fades its sprite in and out repeatedly.</summary>
public sealed class FlashAlpha2D : Component
{
    public float fadeIn, onTime, fadeOut, offTime;

    /// <summary>
    /// The order matters: OnFrame adds 1 modulo 4, so Off (3) wraps around to FadingIn (0), which
    /// is also the initial state.
    /// </summary>
    enum State { FadingIn, On, FadingOut, Off }

    State state;
    float timer;
    SpriteRenderer _renderer;

    protected override void OnStart() => _renderer = Get<SpriteRenderer>()!;

    protected override void OnFrame()
    {
        timer += Game.Clock.deltaTime;
        float alpha = state switch
        {
            State.FadingIn => timer / fadeIn,
            State.On => 1,
            State.FadingOut => 1 - timer / fadeOut,
            _ => 0,
        };
        bool hasEnded = state switch
        {
            State.FadingIn => timer >= fadeIn,
            State.On => timer >= onTime,
            State.FadingOut => timer >= fadeOut,
            _ => timer > offTime,
        };

        if (hasEnded)
        {
            state = (State)(((int)state + 1) % 4);
            timer = 0;
        }
        // Replaces the whole color, so a tint set elsewhere doesn't survive the next frame.
        _renderer.Color = Color.White.WithAlpha(alpha);
    }
}

/// <summary>Enables the colliders of its object for a single frame at regular intervals.</summary>
public sealed class BounceCollision : Component
{
    /// <summary>Seconds between two frames with enabled colliders.</summary>
    public float bounceTime = 1;
    float timer;
    /// <summary>
    /// Collected once in OnStart, so colliders added later aren't switched.
    /// </summary>
    Collider[] col = [];

    protected override void OnStart() => col = [.. Object.Components.OfType<Collider>()];

    protected override void OnFrame()
    {
        timer += Game.Clock.deltaTime;
        // With a bounceTime of 1 and frames of 0.4 seconds, the third frame (1.2) enables the
        // colliders and the fourth disables them.
        bool isEnabled = timer > bounceTime;
        if (isEnabled) timer = 0;
        foreach (var collider in col) collider.Enabled = isEnabled;
    }
}
