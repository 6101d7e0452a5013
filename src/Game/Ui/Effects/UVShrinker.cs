namespace Tormalyn;

/// <summary>A sheet with a round hole that closes around the hero.</summary>
public sealed class UVShrinker : Component
{
    /// <summary>The radius of the hole at its widest, in shares of the sheet: far outside of the screen.</summary>
    const float widest = 0.45f;

    /// <summary>The game's camera lies under the interface, and over it while the hole closes.</summary>
    const float below = 0, above = 2;

    public float speed = 1, currAccel;
    SpriteRenderer sheet;

    protected override void OnCreate() => sheet = Get<SpriteRenderer>()!;

    /// <summary>Whatever pauses the run has to be seen.</summary>
    protected override void OnWorldPause(bool isPaused) => Camera.Main!.Depth = isPaused ? below : above;

    /// <summary>The hole becomes <paramref name="size"/> times smaller, faster and faster.</summary>
    public IEnumerator<Wait> ShinkTex(Color color, float accel, float size)
    {
        currAccel = 0;
        OnWorldPause(IsPaused);
        sheet.Color = color;
        // Standing or lying, he is in the middle of his picture.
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
