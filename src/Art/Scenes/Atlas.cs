namespace Art;

/// The world map: six lands that lie above each other, joined by one winding path.
public static partial class Scenes
{
    const float MapWide = 1536, MapHigh = 2048, Sway = 420;

    sealed record Land(uint Ground, uint Path, string[] Tall, string[] Small);

    static readonly Land[] Lands =
    [
        new(0x9cca62, 0xe8d0a4, ["hills_tree_round", "hills_tree_wide", "hills_tree_tall", "hills_hut"], ["hills_bush", "hills_mushrooms", "rock", "hills_totem", "hills_bush"]),
        new(0x468a7c, 0xa8c0b4, ["forest_tree_fir", "forest_tree_old", "forest_tree_fir"], ["forest_mushrooms", "forest_rune", "forest_lantern", "rock"]),
        new(0x6a5c96, 0xb8a8d4, ["caverns_stalagmite", "caverns_crystals_pink", "caverns_crystals_blue"], ["caverns_cart", "rock", "caverns_crystals_blue", "caverns_stalagmite"]),
        new(0x7f9a4a, 0xc8b48c, ["marsh_willow", "marsh_hut", "marsh_willow"], ["marsh_reeds", "marsh_reeds", "rock", "marsh_reeds"]),
        new(0xc8b088, 0xf0dcb0, ["castle_column", "castle_armour", "hills_tree_round", "fountain_0"], ["barrel", "crate", "hills_bush", "rock"]),
        new(0x4a3e60, 0x8f80a8, ["dark_column", "dark_gargoyle", "forest_tree_old"], ["dark_cage", "bones", "graves_tomb", "rock"]),
    ];

    static IEnumerable<Sprite> Atlas => Lands.Select((land, i) => new Sprite($"worldMap_{i}", pen => Chart(pen, i)) { Sheet = $"worldMap_{i}" });

    /// Where the path runs, from the lower edge (0) to the upper (1) of each land.
    static float PathAt(float way) => MapWide / 2 + Sway * Sin(way * 2 * PI);

    static void Chart(Pen pen, int number)
    {
        var (land, dice) = (Lands[number], new World.Dice(number + 40));
        var (ground, path) = (Tone.Of(land.Ground), Tone.Of(land.Path));
        pen.Canvas.Save();
        pen.Canvas.ClipRect(new SKRect(0, -MapHigh, MapWide, 0));
        pen.Canvas.DrawColor(ground.Base);
        for (int i = 0; i < 90; i++) World.Wash(pen, dice, dice.Between(0, MapWide), -dice.Between(150, MapHigh - 150), dice.Between(80, 220), dice.Between(30, 80), dice.Of(ground.Light, ground.Shade).WithAlpha(40));
        // the next land begins behind a soft border
        if (number + 1 < Lands.Length)
        {
            var next = Tone.Of(Lands[number + 1].Ground);
            var edge = World.Dab(dice, MapWide / 2, -MapHigh - 250, 1100, 330, 22, 0.05f);
            World.Soft(pen, edge.Move(0, 14), Tone.Night.WithAlpha(90), 12);
            pen.Fill(edge, next.Base);
        }

        float[] line = [.. Enumerable.Range(-1, 35).SelectMany(i => new[] { PathAt(i / 32f), -i / 32f * MapHigh })];
        var trail = Stroke(line);
        pen.Line(trail.Move(0, 10), ground.Shade, 128);
        pen.Line(trail, path.Shade, 118);
        pen.Line(trail, path.Base, 102);
        Stitches(pen, trail, path.Light);

        var places = new List<(float X, float Y)>();
        for (int i = 0; i < 900; i++)
        {
            var (x, y) = (dice.Between(10, MapWide - 10), dice.Between(70, MapHigh - 230));
            if (places.Exists(place => Abs(place.X - x) < 135 && Abs(place.Y - y) < 92) || Near(x, y) < 160 + (Near(x, y - 100) < 130 ? 60 : 0)) continue;
            places.Add((x, y));
        }
        foreach (var (x, y) in places.OrderByDescending(place => place.Y))
        {
            bool roomy = Near(x, y + 130) > 190;
            Stand(pen, "prop_" + dice.Of(roomy && dice.Chance(0.55f) ? land.Tall : land.Small), x, -y, dice.Between(0.46f, 0.6f));
        }
        pen.Canvas.Restore();
    }

    /// How far a place is from the path.
    static float Near(float x, float y) => Enumerable.Range(-6, 13).Min(step => SKPoint.Distance(new(x, y), new(PathAt((y + step * 28) / MapHigh), y + step * 28)));

    static void Stitches(Pen pen, SKPath trail, SKColor colour)
    {
        using var paint = new SKPaint { Color = colour, IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 9, StrokeCap = SKStrokeCap.Round, PathEffect = SKPathEffect.CreateDash([26, 34], 0) };
        pen.Canvas.DrawPath(trail, paint);
    }
}
