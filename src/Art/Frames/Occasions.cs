namespace Art;

// Frames for special cases: a birthday, the dungeon, the stages on the map, and levels.
public static partial class Frames
{
    /// <summary>Draws a birthday frame with garlands in four colors and a balloon in each corner.</summary>
    static void DrawBirthdayFrame(Pen pen)
    {
        DrawBoard(pen, 260, 260, cornerRadius: 48, orange, Tone.FromRgb(0xfff0cf), rimWidth: 30);
        Tone[] colors = [red, gold, green, blue];
        (float X, float Y)[] corners = [(22, 20), (238, 20), (238, 240), (22, 240)];

        // Two flags on each side
        for (int i = 0; i < 4; i++)
        {
            var leftColor = colors[i];
            var rightColor = colors[(i + 1) % 4];
            var leftFlag = Poly(3, -72, -128, -32, -128, -52, -92);
            var rightFlag = Poly(3, 32, -128, 72, -128, 52, -92);
            pen.DrawRotated(130, 130, i * 90, () =>
            {
                pen.FillShaded(leftFlag, leftColor, 3);
                pen.FillShaded(rightFlag, rightColor, 3);
            });
        }

        foreach (var (i, (x, y)) in corners.Index())
        {
            var balloon = Blob(
                x - 30, y - 6, x - 20, y - 32, x + 8, y - 36, x + 30, y - 12,
                x + 18, y + 22, x, y + 34, x - 20, y + 20);
            pen.DrawOutlined(() => pen.FillShaded(balloon, colors[i] with { Gloss = 0.8f }), outline: 5);
        }
    }

    /// <summary>Draws the frame of the dungeon: cold stone with iron bands and purple corners.</summary>
    static void DrawDungeonFrame(Pen pen)
    {
        DrawBoard(pen, 260, 260, cornerRadius: 26, Tone.FromRgb(0x6f6a8c), Tone.FromRgb(0xd9cfe6), rimWidth: 36);

        foreach (float x in new float[] { 74, 186 })
        {
            foreach (int angle in new[] { 0, 90, 180, 270 })
            {
                var crack = Curve(x - 130, -126, x - 130 + 4, -98);
                pen.DrawRotated(130, 130, angle, () => pen.DrawLine(crack, Tone.FromRgb(0x6f6a8c).Line, 4));
            }
        }

        DrawCorners(pen, 260, 260, purple);
    }

    /// <summary>The frames for the levels of pets.</summary>
    static IEnumerable<Sprite> Levels() =>
    [
        .. CreateLevelFrames("", gold),
        .. CreateLevelFrames("_purple", purple),
        NineSlice("frame_pet_upgrade_fill_white", 14, pen => pen.Fill(Box(0, 0, 60, 30, 12), SKColors.White)),
    ];

    /// <summary>
    /// Returns a shield for the level of a pet, and the frame of the bar with its progress to the next level.
    /// </summary>
    static IEnumerable<Sprite> CreateLevelFrames(string suffix, Tone metal)
    {
        yield return Single("frame_petLevel" + suffix, pen => DrawLevelShield(pen, metal));
        yield return NineSlice("frame_xp" + suffix, 30, pen =>
            DrawBoard(pen, 110, 62, cornerRadius: 31, metal, Tone.FromRgb(0x2f2140), rimWidth: 9));
    }

    static void DrawLevelShield(Pen pen, Tone metal)
    {
        var shield = Poly(12, -52, -56, 52, -56, 52, 14, 0, 62, -52, 14);
        pen.DrawOutlined(() => pen.FillShaded(shield, metal));
        var face = Inset(shield, 10);
        pen.Fill(face, night.Base);
        pen.FillInside(face, face.Subtract(face.Move(0, 8)), Tone.Ink);
    }

    /// <summary>The headers above the popups of the stages on the map. Only the one for bosses has a text.</summary>
    static IEnumerable<Sprite> Headers =>
    [
        CreateHeader("level", blue, pen => { }),
        CreateHeader("miniGame", green, pen =>
        {
            foreach (int side in Sides) pen.DrawAt(side * 330, -8, () => DrawTargetDisc(pen));
        }),
        CreateHeader("boss", red, pen =>
        {
            foreach (int side in Sides)
                pen.DrawAt(side * 286, -14, () => pen.DrawOutlined(() => DrawHornedSkull(pen)));
            Lettering.DrawTitle(pen, "BOSS", 0, 22, 120, Tone.FromRgb(0xfff3d0));
        }),
    ];

    /// <summary>Returns a ribbon with an ornament on it.</summary>
    static Sprite CreateHeader(string name, Tone cloth, Action<Pen> drawOrnament)
    {
        return new("popUpHeader_" + name, Draw) { Sheet = "headers" };

        void Draw(Pen pen)
        {
            pen.DrawAt(-450, -78, () => DrawRibbon(pen, 900, 168, cloth));
            drawOrnament(pen);
        }
    }

    static void DrawTargetDisc(Pen pen) => pen.DrawOutlined(() =>
    {
        pen.FillShaded(Circle(0, 0, 54), red);
        foreach (var (radius, color) in new[] { (41f, snow.Base), (27f, red.Base), (13f, snow.Base) })
            pen.Fill(Circle(0, 0, radius), color);
    });

    /// <summary>Draws a skull with horns.</summary>
    static void DrawHornedSkull(Pen pen)
    {
        var bone = Tone.FromRgb(0xf5e6c4);
        var horn = Tone.FromRgb(0xa87a4a);
        foreach (int side in Sides)
            pen.FillShaded(Tube.Create(side * 30, -34, 26, side * 66, -46, 20, side * 74, -86, 4), horn);
        pen.FillShaded(Blob(-46, 4, -48, -34, 0, -60, 48, -34, 46, 4, 28, 22, 26, 46, 0, 50, -26, 46, -28, 22), bone);

        foreach (int side in Sides)
        {
            pen.Fill(Oval(side * 20, -6, 14, 16, side * -14), Tone.Ink);
            pen.Fill(Circle(side * 19, -5, 5), red.Light);
            pen.DrawLine(Curve(side * 10, 30, side * 10, 44), bone.Line, 4);
        }

        pen.Fill(Poly(2, 0, 8, 7, 21, -7, 21), Tone.Ink);
    }
}
