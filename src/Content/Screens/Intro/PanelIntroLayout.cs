/*
 * Lays out four tilted story pictures, a line of text and the button below them. One array drives
 * the pictures: the index of an entry gives its node name, its sprite and its start delay.
 */
namespace Tormalyn.Content;

/// <summary>The story intro, shown before a new hero's first run.</summary>
static class PanelIntroLayout
{
    const int imageWidth = 660, imageHeight = 835;

    /// <summary>
    /// Top row first, each row from left to right. The order is also the order of the story: entry
    /// 0 becomes spritePanel1 with the sprite story_1.
    /// </summary>
    static readonly (float X, float Y, float Angle)[] imagePlacements =
    [
        (-345, 575, 1.2f), (345, 575, -1), (-345, -285, -1.2f), (345, -285, 1),
    ];

    public static Node Panel => new("panelIntro")
    {
        With<Layer>(l =>
        {
            l.Depth = LayerDepths.Panel;
            l.Width = (int)Camera.ScreenWidth;
            l.Height = (int)Camera.ScreenHeight;
        }),
        With<PanelIntro>(),
        new Image("spriteBG", "white", size: (1600, 2100), color: UiColors.DarkPurple) { With<TouchArea>() },
        Each(imagePlacements.Select((placement, i) => new Image("spritePanel" + (i + 1), "story_" + (i + 1),
            at: (placement.X, placement.Y), size: (imageWidth, imageHeight), angle: placement.Angle)
        {
            With<PositionTween>(t =>
            {
                var position = new Vector3(placement.X, placement.Y, 0);
                t.From = position;
                t.To = position;
                t.Duration = 0.4f;
                // The step is 0.05 longer than the duration, so one tween ends before the next
                // starts: they start at 0, 0.45, 0.9 and 1.35, and the last ends at 1.75.
                t.Delay = i * 0.45f;
                t.Curve = SharedCurves.Screens.transIn;
            }),
        })),
        new BodyText("labelTap", "The road to Tormalyn is long...", at: (0, -750), size: 48, color: UiColors.Cream),
        new Button<ButtonIntroContinue>("buttonContinue", "BEGIN", at: (0, -885), size: (560, 160), fontSize: 72),
    };
}
