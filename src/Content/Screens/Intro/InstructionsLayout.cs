namespace Tormalyn.Content;

/// <summary>The tutorial text that is shown during the first run.</summary>
static class InstructionsLayout
{
    public static Node Panel => new FullScreenPanel("panelInstructions")
    {
        With<Instructions>(),
        new Image("plate", "notice", at: (0, 560), size: (1240, 230)),
        new Title("labelInstructions", "", at: (0, 560), size: 76, box: (1100, 190)),
        new Icon("spriteComplete", "dailyLogin_checkmark", at: (0, 270), size: 300),
    };

    /// <summary>An animated ring in front of the hero that shows where to tap.</summary>
    public static Node TapRing => new("prefabTapRing", scale: 2)
    {
        With<SpriteRenderer>(s =>
        {
            s.Sprite = "tapRing_0";
            s.Layer = 6;
        }),
        With<Animator>(a => a.Clips = [new("tap", "tapRing", 0.7f) { Loops = true }]),
    };
}
