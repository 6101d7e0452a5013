namespace Tormalyn.Content;

/// What is announced over any screen. Each slides or fades in by itself, from beside the canvas.
static class Banners
{
    public static Node All => new Sheet("panelComponents", Depths.Banners)
    {
        CmpAchievementUnlockedLayout.Banner,
        CmpQuestCompletionLayout.Banner,
        CmpItemFoundLayout.Banner,
        CmpTextSlideoutLayout.Banner,
        CmpTipLayout.Banner,
    };

    public static Node AsOne => With<Layer>(l => l.Depth = Depths.Banners);

    /// A dark plate with a golden rim.
    public sealed class Board : Image
    {
        public Board(string name, (float X, float Y) at, (int Width, int Height) size) : base(name, "notice", at, size) => Add(AsOne);
    }
}
