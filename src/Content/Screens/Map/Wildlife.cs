namespace Tormalyn.Content;

/// <summary>Whoever crosses the lands of the map without caring for heroes.</summary>
static class Wildlife
{
    const float beyond = 150, flap = 0.1f;

    static readonly (int Land, int Y, string Animal, int Size, float Seconds, bool GoesLeft)[] all =
    [
        (0,  820, "prop_bunny",      95, 15, false), (0, 1450, "prop_bird_blue", 95, 11, false), (0, 640, "prop_bird_red", 85, 13, true),
        (1,  560, "prop_bug",        80, 24, false), (1, 1420, "prop_bat",      105, 12, true),
        (2,  760, "prop_bat",       110, 10, false), (2, 1480, "prop_bat",       90, 14, true),
        (3,  700, "prop_bug",        85, 22, true),  (3, 1380, "prop_bird_blue", 90, 12, false),
        (4,  520, "prop_bird_red",   95, 11, true),  (4, 1220, "prop_bunny",     90, 16, false),
        (5,  640, "prop_bat",       115, 11, false), (5, 1500, "prop_bat",       95, 13, true),
    ];

    public static IEnumerable<Node> All =>
        all.Select(row => new Icon(row.Animal, row.Animal + "_0", at: (-beyond, row.Land * WorldMapLayout.AreaHeight + row.Y), size: row.Size, depth: 2)
        {
            With<FlipBook>(b =>
            {
                b.Frames = row.Animal;
                b.SecondsPerFrame = flap;
            }),
            With<PositionTween>(t =>
            {
                float y = row.Land * WorldMapLayout.AreaHeight + row.Y;
                t.From = new(-beyond, y, 0);
                t.To = new(WorldMapLayout.AreaWidth + beyond, y + row.Size, 0);
                if (row.GoesLeft) (t.From, t.To) = (t.To, t.From);
                t.Duration = row.Seconds;
                t.RepeatMode = RepeatMode.Loop;
            }),
            Do(animal => animal.Get<Picture>()!.FlipX = row.GoesLeft),
        });
}
