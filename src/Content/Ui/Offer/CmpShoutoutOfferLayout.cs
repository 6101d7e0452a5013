namespace Tormalyn.Content;

/// <summary>
/// A bonus box that the hero has found on the road. The box flies to the HUD, where the player can tap it.
/// </summary>
static class CmpShoutoutOfferLayout
{
    /// <summary>The bonus box. Its flight ends at the position of its parent in the HUD.</summary>
    public static Node Box => new("CmpShoutoutOffer")
    {
        With<CmpShoutoutOffer>(o =>
        {
            // Pixels per second. The box reaches the HUD in about half a second from anywhere on the screen.
            o.speed = 2400;
            o.flyCP = new(-260, 420);
            o.flyCPOffset = 120;
            o.baseGoldFlyTime = 0.55f;
            o.baseGoldFlyCurve = SharedCurves.Screens.slowIn;
        }),
        new Icon("Button", "lootchest_icon_3_1", size: 230)
        {
            With<TouchArea>(),
            With<ButtonOvi>(b => b.hasOver = false),
            With<ScaleTween>(t =>
            {
                t.To = new(1.08f);
                t.Duration = 0.5f;
                t.RepeatMode = RepeatMode.PingPong;
            }),
        },
    };
}
