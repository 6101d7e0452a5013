namespace Art;

/// <summary>Lists all groups of sprites that the game uses.</summary>
static class SpriteCatalog
{
    public static readonly SpriteGroup[] Groups =
    [
        // The numbers are scales: with 1, a sprite has one pixel for each pixel of a screen 1536 pixels wide. They were
        // chosen by looking at such a screen and at one half as wide.
        new("Hero", () => Hero.All, ("player_", 0.8f), ("", 1)),
        new("Folk", () => Folk.All, ("", 0.75f)),
        new("Beasts", () => Beasts.All, ("lights", 0.5f), ("blasts", 0.6f), ("waves", 0.6f), ("", 0.75f)),
        new("Bosses", () => Bosses.All, ("boss_", 0.55f), ("", 1)),
        new("World", () => World.All, ("veil_", 1), ("", 0.7f)),
        new("Icons", () => Icons.All, ("", 0.8f)),
        new("Frames", () => Frames.All, ("", 1)),
        new("Scenes", () => Scenes.All, ("worldMap", 0.5f), ("", 0.7f))
        {
            UsedGroups = ["Hero", "Folk", "Bosses", "World", "Icons", "Frames"],
        },
    ];

    public static IEnumerable<Sprite> AllSprites => Groups.SelectMany(group => group.Sprites());
}
