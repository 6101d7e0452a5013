/*
 * Builds the tip banner on a plain Box instead of the shared frame, so it adds its own paper
 * background and fading layer.
 */
namespace Tormalyn.Content;

/// <summary>The banner for tips on the world map.</summary>
static class CmpTipLayout
{
    /// <summary>
    /// The text spans x = -340 to 500, from the icon's right edge to short of the button at 565.
    /// </summary>
    public static Node Banner => new Box("cmpTip", at: (0, 0), size: (1300, 300))
    {
        With<CmpTip>(),
        With<TouchArea>(),
        Banners.FadingLayer,
        new Image("spriteBG", "popUp_paper_Fancy", size: (1300, 300)),
        new Icon("spriteIcon", "popUp_jebTip", at: (-490, 40), size: 300),
        new BodyText("labelText", "", at: (80, 0), size: 50, box: (840, 230), align: Align.Left),
        new RoundButton<ButtonOvi>("buttonClose", "×", at: (620, 130), size: 110, sprite: "buttonRed_round"),
    };
}
