/*
 * Builds the effects that cover the screen and the status displays for the hero, in three groups
 * that Panel adds. ScreenFlashes and ScreenSplats start transparent and come first in Panel, so
 * the rest of the HUD is drawn in front of them. WeatherEffects comes later, after the counters,
 * and places its bars and skulls just below the stamina bar. The five skulls start clear, over
 * five dim ones that mark their places.
 */
namespace Tormalyn.Content;

static partial class HUDLayout
{
    /// <summary>Slightly larger than the screen.</summary>
    static readonly (int, int) fullScreenSize = (1560, 2080);

    /// <summary>
    /// Three nodes here are named spriteFlash, so a lookup must go through the container to tell
    /// the red glow, the purple glow and the white flash apart.
    /// </summary>
    static Node[] ScreenFlashes =>
    [
        new("containerDamageFlash") { EdgeGlow(Color.FromRgb(0xFF2418)) },
        new("containerCurseFlash") { CurseGlow },
        new Image("spriteFlash", "white", size: fullScreenSize, alpha: 0),
    ];

    /// <summary>
    /// A colored glow along the edges of the screen, as a warning. Draws the vignette twice, because a single one is
    /// too faint.
    /// </summary>
    static Node EdgeGlow(Color color) =>
        new Image("spriteFlash", "vignette_dark", size: fullScreenSize, alpha: 0, setUp: SetTint(color))
        {
            new Image("again", "vignette_dark", size: fullScreenSize, alpha: 0.6f, setUp: SetTint(color)),
        };

    static Node CurseGlow
    {
        get
        {
            // EdgeGlow builds a new node on every call, so the tween added here doesn't affect the
            // damage glow.
            var edge = EdgeGlow(Colors.UIPurple);
            edge.Add(With<AlphaTween>(t => t.RepeatMode = RepeatMode.PingPong));
            return edge;
        }
    }

    /// <summary>
    /// Returns a setup action that remembers the color, so that both vignette images of a glow get
    /// the same tint.
    /// </summary>
    static Action<Picture> SetTint(Color color) => picture => picture.Look = Look.Highlight(color, 1);

    static Node[] ScreenSplats =>
    [
        new("containerScreenSplat")
        {
            // The splats use different sprites, sizes and angles, and lie on both sides of the
            // center, so the middle stays mostly visible.
            new Image("spriteSplat1", "screenSplat1", at: (-470, 380), size: (700, 716), alpha: 0),
            new Image("spriteSplat2", "screenSplat2", at: (520, 200), size: (640, 655), alpha: 0, angle: 70),
            new Image("spriteSplat3", "screenSplat3", at: (-470, -480), size: (560, 580), alpha: 0, angle: 200),
        },
    ];

    /// <summary>Bars and icons for effects on the hero, such as cold, heat and curses.</summary>
    static Node[] WeatherEffects =>
    [
        WeatherBar("containerFrozen", "fxSnowflake"),
        WeatherBar("containerDehydrate", "itemIcon_3"),
        new Box("containerCursed", at: (-383, 848))
        {
            Each(Enumerable.Range(0, 5).Select(i =>
                new Icon("place", "icon_skull", at: (i * 78 - 156, 0), size: 72, color: UiColors.DarkPurple, alpha: 0.5f))),
            Each(Enumerable.Range(0, 5).Select(i =>
                new Icon("spriteSkull_" + i, "icon_skull", at: (i * 78 - 156, 0), size: 72, color: Color.Clear))),
        },
        new Box("containerReviveBonus", at: (-678, 390))
        {
            new Icon("reviveBonusSprite", "icon_ReviveBonus_0", size: 150) { With<AlphaTween>(t => t.RepeatMode = RepeatMode.PingPong) },
        },
    ];

    /// <summary>
    /// Both weather bars have the same position, so they would cover each other if shown together.
    /// The icon is centered near the left end of the bar, at -196 of -200.
    /// </summary>
    static Node WeatherBar(string name, string icon) =>
        new ProgressBar(name, "plain", at: (-383, 850), size: (400, 62)) { new Icon("spriteIcon", icon, at: (-196, 0), size: 84) };
}
