namespace Tormalyn.Content;

/// The hole that closes around the hero.
static class UVShrinkerLayout
{
    /// The sheet with the hole reaches past the screen wherever the hero stands.
    const float sheetSize = 40;

    /// Higher than anything in a run.
    const int topLayer = 7;

    public static Node Wipe => new("cmpScreenWipe")
    {
        With<SpriteRenderer>(s => (s.Sprite, s.Size, s.Layer, s.Color) = ("white", new(sheetSize), topLayer, Color.Black)),
        With<UVShrinker>(),
    };
}
