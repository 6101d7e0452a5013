namespace Tormalyn;

/// <summary>Comes, stays, goes and stays away, over and over.</summary>
public sealed class FlashAlpha2D : Component
{
    public float fadeIn, onTime, fadeOut, offTime;

    enum State { In, On, Out, Off }

    State state;
    float timer;
    SpriteRenderer _renderer;

    protected override void OnStart() => _renderer = Get<SpriteRenderer>()!;

    protected override void OnFrame()
    {
        timer += Game.Clock.deltaTime;
        float alpha = state switch { State.In => timer / fadeIn, State.On => 1, State.Out => 1 - timer / fadeOut, _ => 0 };
        bool isOver = state switch
        {
            State.In => timer >= fadeIn,
            State.On => timer >= onTime,
            State.Out => timer >= fadeOut,
            _ => timer > offTime,
        };
        if (isOver) (state, timer) = ((State)(((int)state + 1) % 4), 0);
        _renderer.Color = Color.White.WithAlpha(alpha);
    }
}

/// <summary>Can be touched for a single frame, again and again.</summary>
public sealed class BounceCollision : Component
{
    public float bounceTime = 1;
    float timer;
    Collider[] col = [];

    protected override void OnStart() => col = [.. Object.Components.OfType<Collider>()];

    protected override void OnFrame()
    {
        timer += Game.Clock.deltaTime;
        bool isOn = timer > bounceTime;
        if (isOn) timer = 0;
        foreach (var collider in col) collider.Enabled = isOn;
    }
}
