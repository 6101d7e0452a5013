namespace Tormalyn.Content;

/// <summary>Short announcements that appear in front of any screen and disappear automatically.</summary>
static class Banners
{
    public static Node All => new FullScreenPanel("panelComponents", LayerDepths.Banners)
    {
        CmpAchievementUnlockedLayout.Banner,
        CmpAchievementUnlockedLayout.BannerForPopups,
        CmpQuestCompletionLayout.Banner,
        CmpItemFoundLayout.Banner,
        CmpTextSlideoutLayout.Banner,
        CmpTipLayout.Banner,
    };

    /// <summary>Gives a banner its own layer, so that all parts of the banner fade together.</summary>
    public static Node FadingLayer => With<Layer>(l => l.Depth = LayerDepths.Banners);

    /// <summary>A banner with a dark background.</summary>
    public sealed class Frame : Image
    {
        public Frame(string name, (float X, float Y) at, (int Width, int Height) size) : base(name, "notice", at, size) =>
            Add(FadingLayer);
    }
}
