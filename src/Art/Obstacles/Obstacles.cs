namespace Art;

/// <summary>Sprites of everything on the road that the hero breaks: obstacles, bags and chests.</summary>
static class Obstacles
{
    public static IEnumerable<Sprite> All => new[]
    {
        StumpsAndBushes.All,
        RocksAndCrystals.All,
        PotsAndUrns.All,
        GatesAndChains.All,
        SpiderWeb.All,
        SuitOfArmor.All,
        TombsAndBones.All,
        BagsAndChests.All,
    }.SelectMany(kind => kind).SelectMany(obstacle => obstacle.Sprites);
}
