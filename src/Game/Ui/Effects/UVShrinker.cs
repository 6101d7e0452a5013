namespace Tormalyn;

/// <summary>Covers the screen except for a circle around the hero, and shrinks that circle.</summary>
public sealed class UVShrinker : Component
{
    /// <summary>
    /// Radius of the circle at the start, as a fraction of the covering sprite's size. At this size, the circle's edge
    /// is far outside the screen.
    /// </summary>
    const float widest = 0.45f;

    /// <summary>Depth of the game's camera behind the interface.</summary>
    const float below = 0;

    /// <summary>Depth of the game's camera in front of the interface, while the circle shrinks.</summary>
    const float above = 2;

    public float speed = 1;
    public float currAccel;
    SpriteRenderer sheet;

    protected override void OnCreate() => sheet = Get<SpriteRenderer>()!;

    /// <summary>
    /// Moves the game's camera behind the interface during a pause, so that the popup that pauses the run is visible.
    /// </summary>
    protected override void OnWorldPause(bool isPaused) => Camera.Main!.Depth = isPaused ? below : above;

    /// <summary>Shrinks the circle with increasing speed until it is <paramref name="size"/> times smaller.</summary>
    public IEnumerator<Wait> ShinkTex(Color color, float accel, float size)
    {
        currAccel = 0;
        OnWorldPause(IsPaused);
        sheet.Color = color;
        // The center of the hero's sprite is the center of his body, whether he stands or lies on the ground.
        var hero = Game.PlayerM.goPlayer?.GetBelow<SpriteRenderer>();
        for (float times = 1; times <= size; currAccel += accel * Game.Clock.deltaTime)
        {
            times += Game.Clock.deltaTime * speed * currAccel;
            sheet.Look = Look.Wipe(widest / times);
            if (hero.Exists()) Transform.Position = hero.Bounds.Center;
            yield return Wait.Frame;
        }
    }

    public void Reset()
    {
        sheet.Look = Look.Wipe(widest);
        Object.SetActive(false);
        Camera.Main!.Depth = below;
    }
}
