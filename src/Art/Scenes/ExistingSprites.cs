/*
 * Looks up sprites of five groups by name, so that scenes can reuse them.
 */
namespace Art;

/// <summary>Draws sprites of the other groups again, as parts of a larger image.</summary>
static class ExistingSprites
{
    /// <summary>
    /// Built at the first lookup; two sprites with the same name make it throw.
    /// </summary>
    static readonly Lazy<Dictionary<string, Sprite>> spritesByName = new(() =>
    {
        IEnumerable<Sprite> sprites = [.. Hero.All, .. Enemies.All, .. Bosses.All, .. World.All, .. Icons.All];
        return sprites.ToDictionary(sprite => sprite.Name);
    });

    public static Sprite GetExistingSprite(string name) => spritesByName.Value[name];

    /// <summary>
    /// A direction of -1 mirrors the sprite, as it negates only the horizontal stretch.
    /// </summary>
    public static void DrawExistingSprite(Pen pen, string name, float x, float y, float scale = 1, int direction = 1) =>
        pen.DrawAt(x, y, degrees: 0, stretchX: scale * direction, stretchY: scale, () =>
            GetExistingSprite(name).Draw(pen));
}
