namespace Engine;

/// <summary>Animates the picture on the same object by showing the sprites name_0, name_1 and so on.</summary>
public sealed class FlipBook : Component
{
    Picture picture = null!;
    float time;

    /// <summary>The name of the sprites without their number, such as "walk" for walk_0, walk_1 and so on.</summary>
    public string SpritePrefix = "";
    public float SecondsPerFrame = 0.1f;
    public bool Loops = true;

    /// <summary>Called after the last frame, if <see cref="Loops"/> is false.</summary>
    public Action? Finished;

    protected internal override void OnCreate() => picture = Get<Picture>()!;

    protected internal override void OnEnable()
    {
        time = 0;
        picture.SpriteName = Sprites.GetFrames(SpritePrefix)[0].Name;
    }

    protected internal override void OnFrame()
    {
        var sprites = Sprites.GetFrames(SpritePrefix);
        time += Time.DeltaTime;
        int frame = (int)(time / SecondsPerFrame);
        int shownFrame = Loops ? frame % sprites.Length : Math.Min(frame, sprites.Length - 1);
        picture.SpriteName = sprites[shownFrame].Name;

        if (Loops || frame < sprites.Length) return;
        Enabled = false;
        Finished?.Invoke();
    }
}
