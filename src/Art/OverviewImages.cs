using System.Text.RegularExpressions;

namespace Art;

/// <summary>Saves overview images, each with a selection of the sprites of one group.</summary>
static class OverviewImages
{
    static readonly (string Name, float Scale, IEnumerable<Sprite> Sprites)[] Walls =
    [
        ("hero", 0.62f, Choice(Hero.All, "portrait_.*|player_gear.*_cheer_5|player_default_(run_3|hack_2|block_1|hit_0|stun_0|item_2|cheer_2|death_5|charge_2)")),
        ("folk", 0.43f, Choice(Folk.All, ".*_idle_0|.*_attack_2")),
        ("beasts", 0.44f, Choice(Beasts.All, "enemy_.*_(idle_0|death)")),
        ("bosses", 0.43f, Choice(Bosses.All, ".*_idle_0|.*_(attack|attack0)_4|dialogue_.*")),
        ("countries", 0.168f, Choice(World.All, ".*_loop0")),
        ("icons", 0.55f, Choice(Icons.All, ".*Icon_\\d+").Where((_, number) => number % 3 == 0).Take(150)),
        ("frames", 0.7f, Frames.All.Where(sprite => sprite.Sheet != "letters")),
    ];

    public static void SaveAll(string folder)
    {
        foreach (var (name, scale, sprites) in Walls)
        {
            using var wall = ContactSheet.Draw(sprites, scale, showNames: false);
            Png.Save(wall, Path.Combine(folder, name + ".png"));
        }
    }

    static IEnumerable<Sprite> Choice(IEnumerable<Sprite> group, string names) =>
        group.Where(sprite => Regex.IsMatch(sprite.Name, $"^({names})$"));
}
