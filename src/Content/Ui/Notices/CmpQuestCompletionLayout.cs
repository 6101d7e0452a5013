namespace Tormalyn.Content;

/// A quest that is done.
static class CmpQuestCompletionLayout
{
    public static Node Banner => new Banners.Board("cmpQuestCompletion", at: (0, 400), size: (1100, 210))
    {
        With<CmpQuestCompletion>(),
        new Icon("spriteIcon", "quest_Icon", at: (-440, 0), size: 150),
        new Line("labelTitle", "Quest complete!", at: (-330, 44), size: 56, color: Shades.Gold, pivot: Pivot.Left),
        new Line("labelDesc", "", at: (-330, -34), size: 44, box: (820, 56), color: Shades.Cream, pivot: Pivot.Left),
    };
}
