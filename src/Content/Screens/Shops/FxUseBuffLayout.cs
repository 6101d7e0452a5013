namespace Tormalyn.Content;

/// <summary>The effect that is shown when a buff begins.</summary>
static class FxUseBuffLayout
{
    /// <summary>Drawn above all screens, because buffs can also begin while a shop is open.</summary>
    public static Node Effect => new("fxUseBuff")
    {
        With<Layer>(l => l.Depth = LayerDepths.Banners),
        With<FxUseBuff>(),
        new Icon("Rays", "fxRays", size: 620, color: UiColors.Gold, alpha: 0)
        {
            With<RotationTween>(t =>
            {
                t.To = new(0, 0, 360);
                t.Duration = 6;
                t.RepeatMode = RepeatMode.Loop;
            }),
        },
        new Icon("Bubble", "fxBubble_0", size: 420)
        {
            With<ButtonAnimate>(b =>
            {
                b.switchRate = 0.06f;
                b.spriteCount = 7;
                b.hideWhenFinished = true;
            }),
        },
        new Icon("Icon", "", size: 240),
        new Title("name", "", at: (0, -150), size: 84, box: (1100, 110), alpha: 0),
    };
}
