/*
 * Turns a table of animals into icons that cross the map's whole width again and again. Each row
 * gives the area, the height within it, the sprite, its size, the seconds for one crossing and the
 * direction. All maps each row to an icon with a flip-book animation and a position tween.
 */
namespace Tormalyn.Content;

/// <summary>Animals that cross the world map as decoration.</summary>
static class Wildlife
{
    /// <summary>Distance outside the map at which animals appear and disappear.</summary>
    const float margin = 150;

    const float secondsPerFrame = 0.1f;

    static readonly (int Area, int Y, string Sprite, int Size, float Seconds, bool GoesLeft)[] animals =
    [
        (0,  820, "prop_bunny",      95, 15, false), (0, 1450, "prop_bird_blue", 95, 11, false), (0, 640, "prop_bird_red", 85, 13, true),
        (1,  560, "prop_bug",        80, 24, false), (1, 1420, "prop_bat",      105, 12, true),
        (2,  760, "prop_bat",       110, 10, false), (2, 1480, "prop_bat",       90, 14, true),
        (3,  700, "prop_bug",        85, 22, true),  (3, 1380, "prop_bird_blue", 90, 12, false),
        (4,  520, "prop_bird_red",   95, 11, true),  (4, 1220, "prop_bunny",     90, 16, false),
        (5,  640, "prop_bat",       115, 11, false), (5, 1500, "prop_bat",       95, 13, true),
    ];

    /// <summary>
    /// Select is lazy, so each pass over this sequence builds a new set of nodes.
    /// </summary>
    public static IEnumerable<Node> All => animals.Select(animal =>
    {
        float y = animal.Area * WorldMapLayout.AreaHeight + animal.Y;
        return new Icon(animal.Sprite, animal.Sprite + "_0", at: (-margin, y), size: animal.Size, depth: 2)
        {
            With<FlipBook>(b =>
            {
                b.SpritePrefix = animal.Sprite;
                b.SecondsPerFrame = secondsPerFrame;
            }),
            With<PositionTween>(t =>
            {
                var left = new Vector3(-margin, y, 0);
                // The path is slightly slanted, as y at the right end is greater by the animal's
                // size: the bunny of size 95 goes from 820 to 915. Animals that go left take the
                // same path backwards.
                var right = new Vector3(WorldMapLayout.AreaWidth + margin, y + animal.Size, 0);
                t.From = animal.GoesLeft ? right : left;
                t.To = animal.GoesLeft ? left : right;
                t.Duration = animal.Seconds;
                // Loop jumps from the end back to the start. Nobody sees it, since both ends lie
                // outside the map by the margin.
                t.RepeatMode = RepeatMode.Loop;
            }),
            Do(sceneObject => sceneObject.Get<Picture>()!.FlipX = animal.GoesLeft),
        };
    });
}
