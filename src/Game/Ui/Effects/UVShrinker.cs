namespace Tormalyn;

/// <summary>Covers the screen except for a circle around the hero, and shrinks that circle.</summary>
public sealed class UVShrinker : Component
{
    /// <summary>
    /// Radius of the circle at the start, as a fraction of the covering sprite's size. At this size, the circle's edge
    /// is far outside the screen.
    /// </summary>
    const float startRadius = 0.45f;

    /// <summary>Depth at which the game's camera is behind the interface.</summary>
    const float depthBehindInterface = 0;

    /// <summary>Depth at which the game's camera is in front of the interface, while the circle shrinks.</summary>
    const float depthInFrontOfInterface = 2;

    public float speed = 1;
    public float currAccel;
    SpriteRenderer cover;

    protected override void OnCreate() => cover = Get<SpriteRenderer>()!;

    /// <summary>
    /// Moves the game's camera behind the interface during a pause, so that the popup that pauses the run is visible.
    /// </summary>
    protected override void OnWorldPause(bool isPaused) =>
        Camera.Main!.Depth = isPaused ? depthBehindInterface : depthInFrontOfInterface;

    /// <summary>Shrinks the circle with increasing speed until it is <paramref name="size"/> times smaller.</summary>
    public IEnumerator<Wait> ShinkTex(Color color, float accel, float size)
    {
        currAccel = 0;
        OnWorldPause(IsPaused);
        cover.Color = color;

        // The center of the hero's sprite is the center of his body, whether he stands or lies on the ground.
        var hero = Game.PlayerM.goPlayer?.GetBelow<SpriteRenderer>();
        float shrinkFactor = 1;
        while (shrinkFactor <= size)
        {
            shrinkFactor += Game.Clock.deltaTime * speed * currAccel;
            cover.Look = Look.Wipe(startRadius / shrinkFactor);
            if (hero.Exists()) Transform.Position = hero.Bounds.Center;
            yield return Wait.Frame;

            currAccel += accel * Game.Clock.deltaTime;
        }
    }

    public void Reset()
    {
        cover.Look = Look.Wipe(startRadius);
        Object.SetActive(false);
        Camera.Main!.Depth = depthBehindInterface;
    }
}
