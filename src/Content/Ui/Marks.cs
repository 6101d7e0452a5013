/*
 * Builds the node trees for an enemy's health bar and attack sign, a new tree on each read.
 */
namespace Tormalyn.Content;

/// What floats over enemies.
static class Marks
{
    /// <summary>
    /// Background and fill are 10 smaller than the frame both ways, which leaves a rim of 5.
    /// </summary>
    public static Node HealthBar => new Box("cmpHPBar", size: (170, 34))
    {
        With<cmpEnemyHPBar>(),
        new Image("spriteFrame", "bar_fill_plain", size: (170, 34)),
        new Image("spriteBG", "bar_fill_plain", size: (160, 24)),
        new Image("spriteFill", "bar_fill_plain", size: (160, 24)),
        new Title("labelHP", "", size: 24),
    };

    public static Node AttackSymbol => new Box("cmpAttackSymbol", size: (100, 100))
    {
        With<CmpAttackSymbol>(),
        new Icon("spriteSymbol", "fxAttackSign_2", size: 110),
    };
}
