using static Art.Ink.Figure;

namespace Art;

public static partial class Icons
{
    /// <summary>A target and an arrow, which stand for the mini-games in menus.</summary>
    static IEnumerable<Sprite> Archery =>
    [
        CreateStandingSprite(
            "targetBasic",
            Shaded(Box(-8, 40, 8, 86, 3), wood) + Shaded(Circle(0, 0, 60), wood) + Target().Scale(0.94f),
            170),
        new Sprite("mini_TP_Arrow_metal", Outlined(Arrow(tan, steel, red).Rotate(-90))) { Sheet = "archery" },
    ];
}
