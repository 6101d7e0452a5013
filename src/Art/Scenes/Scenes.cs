namespace Art;

/// <summary>
/// Images that are composed of sprites from the other groups: the logo, the story before the game and the world map.
/// </summary>
public static partial class Scenes
{
    public static IEnumerable<Sprite> All => [new("logo", DrawLogo) { Sheet = "logo" }, .. Story, .. WorldMap];

    static readonly Lazy<Dictionary<string, Sprite>> Drawn = new(() =>
        new[]
        {
            Hero.All,
            Folk.All,
            Bosses.All,
            World.All,
            Icons.All,
        }.SelectMany(group => group).ToDictionary(sprite => sprite.Name));

    static void DrawExistingSprite(Pen pen, string name, float x, float y, float size = 1, int direction = 1) =>
        pen.DrawAt(x, y, 0, size * direction, size, () => Drawn.Value[name].Draw(pen));

    /// <summary>Draws the game's name, with its letters on an arc.</summary>
    static void DrawLogo(Pen pen)
    {
        const string name = "TORMALYN";
        const float size = 215;
        float width = name.Sum(letter => Lettering.GetAdvance(letter, size));
        float at = -width / 2;
        foreach (var (i, letter) in name.Index())
        {
            float halfWidth = Lettering.GetAdvance(letter, size) / 2;
            float arc = (at + halfWidth) / width * 2;
            pen.DrawAt(at + halfWidth, 70 * arc * arc, arc * 9, 1, 1, () =>
                Lettering.DrawTitle(
                    pen, letter.ToString(), 0, 0, size,
                    Tone.FromRgb(i % 2 == 0 ? 0xffc53au : 0xff9a3au)));
            at += halfWidth * 2;
        }
    }
}
