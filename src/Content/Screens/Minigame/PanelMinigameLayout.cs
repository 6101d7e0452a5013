/*
 * Builds the HUD as an outer panel with PanelMinigame and, inside it, cmpMinigame0 with
 * CmpArrowGame. The latter holds the arrow count, the time bar, the score and a large message. The
 * labels start empty, and the message's container starts fully transparent.
 */
namespace Tormalyn.Content;

/// <summary>
/// The HUD of the archery mini-game, with the remaining time at the top, and the arrows and the score in the corners.
/// </summary>
static class PanelMinigameLayout
{
    /// <summary>
    /// Shared by the boxes for arrows, time and score, which keeps them in one row.
    /// </summary>
    const int topY = 930;

    /// <summary>
    /// The time fill is 28 units smaller than its frame in both directions, which leaves a rim of
    /// 14. The corner boxes end equally far out: -600 - 145 = -745 and 590 + 155 = 745. The large
    /// text has its shadow in a separate child label, so both need the same words.
    /// </summary>
    public static Node Panel => new FullScreenPanel("panelMinigame", LayerDepths.Hud)
    {
        With<PanelMinigame>(),
        new Box("cmpMinigame0")
        {
            With<CmpArrowGame>(),
            new Box("containerArrows", at: (-600, topY))
            {
                With<UIObject>(),
                new Image("spriteBG", "notice", size: (290, 110)),
                new Icon("spriteIcon", "mini_TP_Arrow_metal", at: (-80, 0), size: 150, angle: -20),
                new Title("labelArrows", "", at: (40, 0), size: 68),
            },
            new Box("containerTime", at: (0, topY))
            {
                With<UIObject>(),
                new Image("spriteFrame", "bar_frame_gold", size: (620, 90)),
                new Image("spriteTimeFill", "bar_fill_gold", size: (592, 62)),
                new Title("labelTime", "", size: 64),
            },
            new Box("containerScore", at: (590, topY))
            {
                With<UIObject>(),
                new Image("spriteBG", "notice", size: (310, 110)),
                new Icon("spriteIcon", "fxStar", at: (-100, 0), size: 80),
                new Title("labelScore", "", at: (36, 0), size: 68, box: (170, 80)),
            },
            new Box("containerText", at: (0, 250), alpha: 0)
            {
                With<UIObject>(),
                new Title("label", "", size: 280, color: UiColors.Gold)
                {
                    new Text("labelShadow", "", at: (0, -14), size: 280, color: UiColors.DarkPurple, depth: -1, alpha: 0.6f),
                },
            },
        },
    };
}
