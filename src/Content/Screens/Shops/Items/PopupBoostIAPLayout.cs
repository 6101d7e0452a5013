/*
 * Holds the popup with its title, rays and an empty "Center", and apart from it the template for
 * one buff. CirclePositions on "Center" has the radius for the circle; the popup itself creates no
 * Buff nodes.
 */
namespace Tormalyn.Content;

/// <summary>The effect that is shown when all buffs begin together. Their icons form a circle.</summary>
static class PopupBoostIAPLayout
{
    public static Node Popup => new Popup("popupBoostIAP")
    {
        new Image("spriteRays", "fxRays", size: (700, 700), color: UiColors.Gold, alpha: 0.35f)
        {
            Showcase.ContinuousRotation(9),
        },
        new Title("labelTitle", "ALL BOOSTS!", size: 104, color: UiColors.Gold)
        {
            With<ScaleTween>(t =>
            {
                // The title swells to 1.1 in 0.4 seconds and shrinks back in the same time, so a
                // beat lasts 0.8 seconds.
                t.To = new(1.1f);
                t.Duration = 0.4f;
                t.RepeatMode = RepeatMode.PingPong;
            }),
        },
        new("Center") { With<CirclePositions>(c => c.radius = 0.5f) },
        With<PopupBoostIAP>(),
    };

    /// <summary>
    /// Depths put the icon above the flame and the bubble above both. The bubble hides when its
    /// animation ends, which uncovers the icon.
    /// </summary>
    public static Node Buff => new Box("cmpBuffOpen", size: (300, 300))
    {
        new Image("Flame", "fxFire_0", at: (0, 50), size: (330, 330))
        {
            With<FlipBook>(f =>
            {
                f.SpritePrefix = "fxFire";
                f.SecondsPerFrame = 0.08f;
            }),
        },
        new Icon("Icon", "", size: 190, depth: 1),
        new Icon("Bubble", "fxBubble_0", size: 310, depth: 2)
        {
            With<ButtonAnimate>(b =>
            {
                b.switchRate = 0.06f;
                b.spriteCount = 7;
                b.hideWhenFinished = true;
            }),
        },
    };
}
