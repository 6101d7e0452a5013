namespace Art;

/// <summary>Pictures in which several rooms meet: the name of the game, and the story before it begins.</summary>
public static partial class Scenes
{
    public static IEnumerable<Sprite> All => [new("logo", Logo) { Sheet = "logo" }, .. Story, .. Atlas];

    static readonly Lazy<Dictionary<string, Sprite>> Drawn = new(() =>
        new[] { Hero.All, Folk.All, Bosses.All, World.All, Icons.All }.SelectMany(room => room).ToDictionary(sprite => sprite.Name));

    static void Stand(Pen pen, string name, float x, float y, float size = 1, int way = 1) =>
        pen.DrawAt(x, y, 0, size * way, size, () => Drawn.Value[name].Draw(pen));

    /// <summary>Letters that jostle on an arc.</summary>
    static void Logo(Pen pen)
    {
        const string name = "TORMALYN";
        const float size = 215;
        float width = name.Sum(letter => Lettering.GetAdvance(letter, size)), at = -width / 2;
        foreach (var (i, letter) in name.Index())
        {
            float half = Lettering.GetAdvance(letter, size) / 2, arc = (at + half) / width * 2;
            pen.DrawAt(at + half, 70 * arc * arc, arc * 9, 1, 1,
                () => Lettering.DrawTitle(pen, letter.ToString(), 0, 0, size, Tone.FromRgb(i % 2 == 0 ? 0xffc53au : 0xff9a3au)));
            at += half * 2;
        }
    }
}
