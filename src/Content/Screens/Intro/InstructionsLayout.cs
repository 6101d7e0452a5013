namespace Tormalyn.Content;

/// <summary>The lessons of a new hero.</summary>
static class InstructionsLayout
{
    public static Node Panel => new FullScreenPanel("panelInstructions")
    {
        With<Instructions>(),
        new Image("plate", "notice", at: (0, 560), size: (1240, 230)),
        new Title("labelInstructions", "", at: (0, 560), size: 76, box: (1100, 190)),
        new Icon("spriteComplete", "dailyLogin_checkmark", at: (0, 270), size: 300),
    };

    /// <summary>Where to touch.</summary>
    public static Node TapRing => new("prefabTapRing", scale: 2)
    {
        With<SpriteRenderer>(s => (s.Sprite, s.Layer) = ("tapRing_0", 6)),
        With<Animator>(a => a.Clips = [new("tap", "tapRing", 0.7f) { Loops = true }]),
    };
}
