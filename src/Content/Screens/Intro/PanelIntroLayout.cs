namespace Tormalyn.Content;

/// <summary>What a new hero sees first: how it all began.</summary>
static class PanelIntroLayout
{
    const int width = 660, height = 835;

    static readonly (float X, float Y, float Angle)[] places = [(-345, 575, 1.2f), (345, 575, -1), (-345, -285, -1.2f), (345, -285, 1)];

    public static Node Panel => new Node("panelIntro")
    {
        With<Layer>(l => (l.Depth, l.Width, l.Height) = (LayerDepths.Panel, (int)Camera.ScreenWidth, (int)Camera.ScreenHeight)),
        With<PanelIntro>(),
        new Image("spriteBG", "white", size: (1600, 2100), color: UiColors.DarkPurple) { With<TouchArea>() },
        Each(places.Select((place, i) => new Image("spritePanel" + (i + 1), "story_" + (i + 1), at: (place.X, place.Y),
            size: (width, height), angle: place.Angle)
        {
            With<PositionTween>(t =>
            {
                t.From = t.To = new Vector3(place.X, place.Y, 0);
                (t.Duration, t.Delay, t.Curve) = (0.4f, i * 0.45f, SharedCurves.Screens.transIn);
            }),
        })),
        new BodyText("labelTap", "The road to Tormalyn is long...", at: (0, -750), size: 48, color: UiColors.Cream),
        new Button<ButtonIntroContinue>("buttonContinue", "BEGIN", at: (0, -885), size: (560, 160), fontSize: 72),
    };
}
