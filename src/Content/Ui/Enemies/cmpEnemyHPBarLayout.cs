/*
 * Builds the bar from stacked images, back to front, with the number on top.
 */
namespace Tormalyn.Content;

/// <summary>The health bar above an enemy.</summary>
static class cmpEnemyHPBarLayout
{
    /// <summary>
    /// The frame exceeds the background by 5 units on each side, which forms the border.
    /// </summary>
    public static Node Bar => new Box("cmpHPBar", size: (170, 34))
    {
        With<cmpEnemyHPBar>(),
        new Image("spriteFrame", "bar_fill_plain", size: (170, 34)),
        new Image("spriteBG", "bar_fill_plain", size: (160, 24)),
        new Image("spriteFill", "bar_fill_plain", size: (160, 24)),
        new Title("labelHP", "", size: 24),
    };
}
