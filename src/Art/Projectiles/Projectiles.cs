namespace Art;

/// <summary>Sprites of everything that the hero, his pets, bosses and other enemies throw or shoot.</summary>
static class Projectiles
{
    public static IEnumerable<Sprite> All =>
        [.. HeroProjectiles.All, .. EnemyProjectiles.All.SelectMany(clip => clip.Sprites)];
}
