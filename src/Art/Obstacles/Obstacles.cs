namespace Art;

/// <summary>Sprites of everything on the road that the hero breaks: obstacles, bags and chests.</summary>
static class Obstacles
{
    public static IEnumerable<Sprite> All =>
        new[] { Plants.All, Stones.All, Vessels.All, Relics.All, Loot.Bags, Loot.Chests }
            .SelectMany(kind => kind)
            .SelectMany(obstacle => obstacle.Sprites);
}
