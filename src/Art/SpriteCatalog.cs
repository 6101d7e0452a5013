namespace Art;

/// <summary>Lists all groups of sprites that the game uses.</summary>
static class SpriteCatalog
{
    // Each row gives the scales of a group: first the start of a sheet's name, then the scale of such sheets. With a
    // scale of 1, a sprite has one pixel for each pixel of a screen 1536 pixels wide. The scales were chosen by looking
    // at such a screen and at one half as wide.
    public static readonly SpriteGroup[] Groups =
    [
        new("Hero", () => Hero.All, ("player_", 0.8f), ("weapon", 0.8f), ("summoned", 0.8f), ("", 1)),
        new("Enemies", () => Enemies.All, ("", 0.75f)),
        new("Obstacles", () => Obstacles.All, ("", 0.75f)),
        new("Effects", () => Effects.All, ("lights", 0.5f), ("blasts", 0.6f), ("waves", 0.6f), ("", 0.75f)),
        new("Pets", () => Pets.All, ("", 0.75f)),
        new("Bosses", () => Bosses.All, ("boss_", 0.55f), ("", 1)),
        new("Projectiles", () => Projectiles.All, ("hero", 0.8f), ("", 1)),
        new("World", () => World.All, ("veil_", 1), ("roadside", 0.8f), ("archery", 0.8f), ("", 0.7f)),
        new("Icons", () => Icons.All, ("", 0.8f)),
        new("Ui", () => Ui.All, ("", 1)),
        new("Scenes", () => Scenes.All, ("worldMap", 0.5f), ("", 0.7f)),
    ];

    public static IEnumerable<Sprite> AllSprites => Groups.SelectMany(group => group.Sprites());
}
