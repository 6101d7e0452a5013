namespace Tormalyn.Content;

/// <summary>A buff begins.</summary>
static class FxUseBuffLayout
{
    /// <summary>Over every screen, since buffs begin in shops too.</summary>
    public static Node Effect => new("fxUseBuff")
    {
        With<Layer>(l => l.Depth = LayerDepths.Banners),
        With<FxUseBuff>(),
        new Icon("Rays", "fxRays", size: 620, color: UiColors.Gold, alpha: 0)
        {
            With<RotationTween>(t => (t.To, t.Duration, t.RepeatMode) = (new(0, 0, 360), 6, RepeatMode.Loop)),
        },
        new Icon("Bubble", "fxBubble_0", size: 420)
        {
            With<ButtonAnimate>(b => (b.switchRate, b.spriteCount, b.hideWhenFinished) = (0.06f, 7, true)),
        },
        new Icon("Icon", "", size: 240),
        new Title("name", "", at: (0, -150), size: 84, box: (1100, 110), alpha: 0),
    };
}
