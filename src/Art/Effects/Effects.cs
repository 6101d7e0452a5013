namespace Art;

/// <summary>Sprites of all effects, and of the coins and hearts that fly to the hero.</summary>
static class Effects
{
    public static IEnumerable<Sprite> All =>
    [
        .. Pickups.Coins,
        .. Pickups.Drops,
        .. Blasts.All,
        .. Dust.All,
        .. Magic.All,
        .. Marks.All,
        .. Blessings.All,
        .. Hits.All,
        .. Pops.All,
        .. Ailments.All,
        .. Shocks.All,
        .. Traces.All,
        .. Storms.All,
    ];
}
