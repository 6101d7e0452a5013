/*
 * Writes one PNG contact sheet for each group of sprites into a given folder. The table holds the
 * file name, the scale and a lazy selection, which is evaluated when its sheet is drawn.
 */
using System.Text.RegularExpressions;

namespace Art;

/// <summary>Saves overview images, each with a selection of the sprites of one group.</summary>
static class OverviewImages
{
    const string heroSprites = "portrait_.*|player_gear.*_cheer_5"
        + "|player_default_(run_3|hack_2|block_1|hit_0|stun_0|item_2|cheer_2|death_5)";

    /// <summary>
    /// For the icons, every third match is taken, at positions 0, 3, 6 and so on, up to 150 icons.
    /// </summary>
    static readonly (string FileName, float Scale, IEnumerable<Sprite> Sprites)[] images =
    [
        ("hero", 0.62f, Select(Hero.All, heroSprites)),
        ("enemies", 0.43f, Select(Enemies.All, ".*_idle_0|.*_attack_2")),
        ("obstacles", 0.44f, Select(Obstacles.All, ".*")),
        ("bosses", 0.43f, Select(Bosses.All, ".*_idle_0|.*_(attack|attack0)_4|dialogue_.*")),
        ("areas", 0.168f, Select(World.All, ".*_loop0")),
        ("icons", 0.55f, Select(Icons.All, ".*Icon_\\d+").Where((_, number) => number % 3 == 0).Take(150)),
        ("ui", 0.7f, Ui.All.Where(sprite => sprite.Sheet != "letters")),
    ];

    public static void SaveAll(string folder)
    {
        foreach (var (fileName, scale, sprites) in images)
        {
            using var image = ContactSheet.Draw(sprites, scale, showNames: false);
            Png.Save(image, Path.Combine(folder, fileName + ".png"));
        }
    }

    /// <summary>
    /// The pattern must match the whole name. The parentheses are needed because patterns contain
    /// alternatives, and without them the anchors would bind to the first and last one only.
    /// </summary>
    static IEnumerable<Sprite> Select(IEnumerable<Sprite> sprites, string namePattern) =>
        sprites.Where(sprite => Regex.IsMatch(sprite.Name, $"^({namePattern})$"));
}
