namespace Art;

/// <summary>
/// Images that are composed of sprites from the other groups: the logo, the story before the game and the world map.
/// </summary>
public static partial class Scenes
{
    public static IEnumerable<Sprite> All => [new("logo", DrawLogo) { Sheet = "logo" }, .. Story, .. WorldMap];

    static readonly Lazy<Dictionary<string, Sprite>> spritesByName = new(() =>
    {
        IEnumerable<Sprite> sprites = [.. Hero.All, .. Folk.All, .. Bosses.All, .. World.All, .. Icons.All];
        return sprites.ToDictionary(sprite => sprite.Name);
    });

    static void DrawExistingSprite(Pen pen, string name, float x, float y, float scale = 1, int direction = 1) =>
        pen.DrawAt(x, y, degrees: 0, stretchX: scale * direction, stretchY: scale, () =>
            spritesByName.Value[name].Draw(pen));

    /// <summary>Draws the game's name, with its letters on an arc.</summary>
    static void DrawLogo(Pen pen)
    {
        const string name = "TORMALYN";
        const float size = 215;
        float width = name.Sum(letter => Lettering.GetAdvance(letter, size));
        float x = -width / 2;
        foreach (var (i, letter) in name.Index())
        {
            float halfWidth = Lettering.GetAdvance(letter, size) / 2;
            float center = x + halfWidth;

            // From -1 for the left end of the name to 1 for the right end
            float arc = center / width * 2;
            var tone = Tone.FromRgb(i % 2 == 0 ? 0xffc53au : 0xff9a3au);
            pen.DrawRotated(center, 70 * arc * arc, arc * 9, () =>
                Lettering.DrawTitle(pen, letter.ToString(), 0, 0, size, tone));
            x += halfWidth * 2;
        }
    }
}
