namespace Tormalyn.Content;

/// <summary>A chest that is tapped until it opens.</summary>
static class TapChestLayout
{
    /// <summary>From the plainest to the most splendid.</summary>
    static readonly string[] chests = ["prizeChest_0", "prizeChest_2", "prizeChest_4", "prizeChest_3"];

    public static Node Chest(int tier) => new("cmpContainerChestTier" + tier)
    {
        With<TapChest>(),
        new Image("spriteShine", "fxRays", at: (0, 120), size: (1300, 1300), color: UiColors.Gold, active: false)
        {
            With<ScaleTween>(t => (t.From, t.To, t.Duration, t.RepeatMode) = (new(0.92f), new(1.08f), 0.8f, RepeatMode.PingPong)),
        },
        new Icon("chestClosed", chests[tier - 1], size: 620)
        {
            With<RotationTween>(t => (t.To, t.Duration, t.Curve, t.Enabled) =
                (new(0, 0, 9), 0.25f, Curve.FromValues(0, 1, -0.8f, 0.5f, -0.2f, 0), false)),
        },
        new Icon("chestOpen", chests[tier - 1] + "_open", size: 680, active: false),
        new Icon("chestSparkle", "fxSparkle", at: (190, 190), size: 150)
        {
            With<ScaleTween>(t => (t.From, t.Duration, t.RepeatMode) = (new(0.3f), 0.6f, RepeatMode.PingPong)),
        },
    };
}
