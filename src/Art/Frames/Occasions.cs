namespace Art;

/// <summary>Frames for one occasion: a birthday, the dungeon, a stage on the map, a level reached.</summary>
public static partial class Frames
{
    /// <summary>Garlands in four colors and a balloon in every corner.</summary>
    static void Party(Pen pen)
    {
        DrawBoard(pen, 260, 260, 48, Orange, Tone.FromRgb(0xfff0cf), 30);
        Tone[] colours = [Red, Gold, Green, Blue];
        for (int i = 0; i < 4; i++)
            pen.DrawAt(130, 130, i * 90, 1, 1, () =>
            {
                for (int flag = 0; flag < 2; flag++)
                {
                    float x = flag * 104 - 52;
                    pen.FillShaded(Poly(3, x - 20, -128, x + 20, -128, x, -92), colours[(i + flag) % 4], 3);
                }
            });
        (float X, float Y)[] corners = [(22, 20), (238, 20), (238, 240), (22, 240)];
        for (int i = 0; i < 4; i++)
        {
            var (x, y) = corners[i];
            pen.DrawOutlined(() => pen.FillShaded(Blob(x - 30, y - 6, x - 20, y - 32, x + 8, y - 36, x + 30, y - 12, x + 18, y + 22, x,
                y + 34, x - 20, y + 20), colours[i] with { Gloss = 0.8f }), 5);
        }
    }

    /// <summary>Cold stone with iron bands, and something purple behind it.</summary>
    static void Dungeon(Pen pen)
    {
        DrawBoard(pen, 260, 260, 26, Tone.FromRgb(0x6f6a8c), Tone.FromRgb(0xd9cfe6), 36);
        foreach (float at in (float[])[74, 186])
            foreach (int turn in (int[])[0, 90, 180, 270])
                pen.DrawAt(130, 130, turn, 1, 1, () => pen.DrawLine(Curve(at - 130, -126, at - 130 + 4, -98), Tone.FromRgb(0x6f6a8c).Line, 4));
        Corners(pen, 260, 260, Purple);
    }

    static IEnumerable<Sprite> Levels() => new (string Name, Tone Metal)[] { ("", Gold), ("_purple", Purple) }.SelectMany(kind => new[]
    {
        // a shield that holds the level of a pet, and the tube that fills until the next one
        new Sprite("frame_petLevel" + kind.Name, pen =>
        {
            var badge = Poly(12, -52, -56, 52, -56, 52, 14, 0, 62, -52, 14);
            pen.DrawOutlined(() => pen.FillShaded(badge, kind.Metal));
            var face = Inset(badge, 10);
            pen.Fill(face, Night.Base);
            pen.FillInside(face, face.Subtract(face.Move(0, 8)), Tone.Ink);
        }) { Sheet = "frames" },
        NineSlice("frame_xp" + kind.Name, 30, pen => DrawBoard(pen, 110, 62, 31, kind.Metal, Tone.FromRgb(0x2f2140), 9)),
    }).Append(NineSlice("frame_pet_upgrade_fill_white", 14, pen => pen.Fill(Box(0, 0, 60, 30, 12), SKColors.White)));

    /// <summary>
    /// Above the window of a stage on the map. The boss needs no name: everybody knows what this one means.
    /// </summary>
    static IEnumerable<Sprite> Headers =>
    [
        Header("level", Blue, pen => { }),
        Header("miniGame", Green, pen => { foreach (int side in (int[])[-1, 1]) pen.DrawAt(side * 330, -8, () => Bullseye(pen)); }),
        Header("boss", Red, pen =>
        {
            foreach (int side in (int[])[-1, 1])
                pen.DrawAt(side * 286, -14, () => pen.DrawOutlined(() => Horned(pen)));
            Lettering.DrawTitle(pen, "BOSS", 0, 22, 120, Tone.FromRgb(0xfff3d0));
        }),
    ];

    static Sprite Header(string name, Tone cloth, Action<Pen> ornament) => new("popUpHeader_" + name, pen =>
    {
        pen.DrawAt(-450, -78, () => Ribbon(pen, 900, 168, cloth));
        ornament(pen);
    }) { Sheet = "headers" };

    static void Bullseye(Pen pen) => pen.DrawOutlined(() =>
    {
        pen.FillShaded(Circle(0, 0, 54), Red);
        foreach (var (radius, colour) in new[] { (41f, Snow.Base), (27f, Red.Base), (13f, Snow.Base) })
            pen.Fill(Circle(0, 0, radius), colour);
    });

    /// <summary>A skull that has dressed up for the fight.</summary>
    static void Horned(Pen pen)
    {
        var (bone, horn) = (Tone.FromRgb(0xf5e6c4), Tone.FromRgb(0xa87a4a));
        foreach (int side in (int[])[-1, 1]) pen.FillShaded(Tube.Create(side * 30, -34, 26, side * 66, -46, 20, side * 74, -86, 4), horn);
        pen.FillShaded(Blob(-46, 4, -48, -34, 0, -60, 48, -34, 46, 4, 28, 22, 26, 46, 0, 50, -26, 46, -28, 22), bone);
        foreach (int side in (int[])[-1, 1])
        {
            pen.Fill(Oval(side * 20, -6, 14, 16, side * -14), Tone.Ink);
            pen.Fill(Circle(side * 19, -5, 5), Red.Light);
            pen.DrawLine(Curve(side * 10, 30, side * 10, 44), bone.Line, 4);
        }
        pen.Fill(Poly(2, 0, 8, 7, 21, -7, 21), Tone.Ink);
    }
}
