/*
 * Builds a chest with a closed and an open picture, a pulsing shine and a sparkle. The closed
 * chest is visible at first, while the open one and the shine start inactive. TapChest is attached
 * to the root.
 */
namespace Tormalyn.Content;

/// <summary>The chests that the player opens with a few taps.</summary>
static class TapChestLayout
{
    /// <summary>The sprite of each tier, from the cheapest to the most valuable chest.</summary>
    static readonly string[] sprites = ["prizeChest_0", "prizeChest_2", "prizeChest_4", "prizeChest_3"];

    /// <summary>
    /// Tiers count from 1 to 4, and any other number throws at the lookup in sprites. Tier 3 shows
    /// prizeChest_4 and tier 4 prizeChest_3, so the sprite's number is not the tier.
    /// </summary>
    public static Node Chest(int tier) => new("cmpContainerChestTier" + tier)
    {
        With<TapChest>(),
        new Image("spriteShine", "fxRays", at: (0, 120), size: (1300, 1300), color: UiColors.Gold, active: false)
        {
            With<ScaleTween>(t =>
            {
                t.From = new(0.92f);
                t.To = new(1.08f);
                t.Duration = 0.8f;
                t.RepeatMode = RepeatMode.PingPong;
            }),
        },
        new Icon("chestClosed", sprites[tier - 1], size: 620)
        {
            With<RotationTween>(t =>
            {
                t.To = new(0, 0, 9);
                t.Duration = 0.25f;
                // The values are shares of the 9 degrees: the chest swings to 9, -7.2, 4.5 and
                // -1.8 and comes back to rest at 0.
                t.Curve = Curve.FromValues(0, 1, -0.8f, 0.5f, -0.2f, 0);
                // Off at first, so the chest stands still until the tween is enabled.
                t.Enabled = false;
            }),
        },
        new Icon("chestOpen", sprites[tier - 1] + "_open", size: 680, active: false),
        new Icon("chestSparkle", "fxSparkle", at: (190, 190), size: 150)
        {
            With<ScaleTween>(t =>
            {
                t.From = new(0.3f);
                t.Duration = 0.6f;
                t.RepeatMode = RepeatMode.PingPong;
            }),
        },
    };
}
