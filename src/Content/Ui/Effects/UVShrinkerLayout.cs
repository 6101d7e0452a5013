namespace Tormalyn.Content;

/// <summary>A screen wipe: a round hole in a black sprite closes around the hero.</summary>
static class UVShrinkerLayout
{
    /// <summary>The size of the black sprite. It covers the screen wherever the hero is.</summary>
    const float spriteSize = 40;

    /// <summary>The layer in front of all other sprites in a run.</summary>
    const int topLayer = 7;

    public static Node Wipe => new("cmpScreenWipe")
    {
        With<SpriteRenderer>(s =>
        {
            s.Sprite = "white";
            s.Size = new(spriteSize);
            s.Layer = topLayer;
            s.Color = Color.Black;
        }),
        With<UVShrinker>(),
    };
}
