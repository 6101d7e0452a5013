namespace Tormalyn.Content;

/// A box found on the road.
static class CmpShoutoutOfferLayout
{
    /// For the HUD's "containerOffer", which lies where the box comes to rest.
    public static Node Box => new("CmpShoutoutOffer")
    {
        With<CmpShoutoutOffer>(o =>
        {
            // About half a second from anywhere on the screen.
            o.speed = 2400;
            (o.flyCP, o.flyCPOffset) = (new(-260, 420), 120);
            (o.baseGoldFlyTime, o.baseGoldFlyCurve) = (0.55f, SharedCurves.Screens.slowIn);
        }),
        new Icon("Button", "lootchest_icon_3_1", size: 230)
        {
            With<TouchArea>(),
            With<ButtonOvi>(b => b.hasOver = false),
            With<ScaleTween>(t => (t.To, t.Duration, t.Style) = (new(1.08f), 0.5f, Style.PingPong)),
        },
    };
}
