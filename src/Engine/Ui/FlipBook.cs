namespace Engine;

/// Turns the picture beside it through the frames name_0, name_1 … while it is switched on.
public sealed class FlipBook : Component
{
    Picture picture = null!;
    float time;

    public string Frames = "";
    public float SecondsPerFrame = 0.1f;
    public bool Loops = true;

    /// A book that does not loop has come to its last frame.
    public Action? Finished;

    protected internal override void OnCreate() => picture = Get<Picture>()!;

    protected internal override void OnEnable()
    {
        time = 0;
        picture.SpriteName = Sprites.Series(Frames)[0].Name;
    }

    protected internal override void OnFrame()
    {
        var frames = Sprites.Series(Frames);
        time += Time.Frame;
        int at = (int)(time / SecondsPerFrame);
        picture.SpriteName = frames[Loops ? at % frames.Length : Math.Min(at, frames.Length - 1)].Name;
        if (Loops || at < frames.Length) return;
        Enabled = false;
        Finished?.Invoke();
    }
}
