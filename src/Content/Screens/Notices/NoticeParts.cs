/*
 * Builds node groups that a popup layout places by passing a height; Node.Each lets the rays and
 * the icon enter a parent's braces as one entry.
 */
namespace Tormalyn.Content;

/// <summary>Parts shared by several popups with news and offers.</summary>
static class NoticeParts
{
    /// <summary>
    /// The rays measure 620 and the icon 380, so they reach 120 beyond it on each side.
    /// </summary>
    public static Node IconWithRays(string name, string icon, int y) => Node.Each(
    [
        new Image("spriteRays", "fxRays", at: (0, y), size: (620, 620), color: UiColors.Gold, alpha: 0.8f)
        {
            Showcase.ContinuousRotation(),
        },
        new Icon(name, icon, at: (0, y), size: 380),
    ]);

    public static Node OkayButton(int y) =>
        new Button<ButtonClosePopup>("buttonClose", "OKAY", at: (0, y), size: (520, 160), fontSize: 72,
            setUp: b => b.hasAutoBackout = true);
}
