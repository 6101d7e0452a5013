/*
 * Builds the banner for a finished quest on the shared banner frame, which brings the layer that
 * icon and texts fade with.
 */
namespace Tormalyn.Content;

/// <summary>The banner for completed quests.</summary>
static class CmpQuestCompletionLayout
{
    /// <summary>
    /// The icon ends at x = -365 (-440 + 75), so texts starting at -330 clear it by 35.
    /// </summary>
    public static Node Banner => new Banners.Frame("cmpQuestCompletion", at: (0, 400), size: (1100, 210))
    {
        With<CmpQuestCompletion>(),
        new Icon("spriteIcon", "quest_Icon", at: (-440, 0), size: 150),
        new BodyText("labelTitle", "Quest complete!", at: (-330, 44), size: 56, color: UiColors.Gold, pivot: Pivot.Left),
        new BodyText("labelDesc", "", at: (-330, -34), size: 44, box: (820, 56), color: UiColors.Cream, pivot: Pivot.Left),
    };
}
