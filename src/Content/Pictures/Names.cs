namespace Tormalyn.Content;

/// Where the game asks for a picture under one name and the book has it under another.
public static class Names
{
    /// The bestiary shows everybody at rest.
    const int Enemies = 112;

    static readonly (string Asked, string Drawn)[] Others =
    [
        ("icon_boss_rockdragon", "icon_bossDragon"),
        ("icon_boss_rockdragon_hit1", "icon_bossDragon_hit1"),
        ("icon_boss_rockdragon_dead", "icon_bossDragon_dead"),
        ("icon_boss_captain", "icon_bossCaptain"),
        ("icon_boss_captain_hit1", "icon_bossCaptain_hit1"),
        ("icon_boss_captain_dead", "icon_bossCaptain_dead"),
    ];

    /// To be called once the index of the pictures is loaded.
    public static void Register()
    {
        foreach (var (asked, drawn) in Others) Sprites.Alias(asked, drawn);
        for (int id = 0; id < Enemies; id++)
            Sprites.Alias($"enemy_{id}", Sprites.Has($"boss_{id}_idle_0") ? $"boss_{id}_idle_0" : $"enemy_{id}_idle_0");
    }
}
