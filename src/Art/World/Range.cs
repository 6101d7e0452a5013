/*
 * Turns the table of targets into sprites: each entry supplies a paint, an outline and an action
 * for its face, and CreateTargetSprites makes one whole and two broken boards of it. DrawTarget
 * paints post, board, face and rings in that order, so the rings stay visible on top. Range adds
 * the rail, the bale and the frames of the bow, and all of them share the sheet "props_range".
 */
namespace Art;

// Sprites of the archery range: target boards in several shapes, the rail on which they slide, and a bale of straw.
static partial class World
{
    /// <summary>The height of the target rings. They are low on the boards, since arrows come from below.</summary>
    const float ringsAt = -74;

    /// <summary>
    /// Face runs only for the whole board and may reach beyond the outline, as the ogre's horns do.
    /// The board has to surround the rings, because DrawTarget paints them only inside it.
    /// </summary>
    static readonly (string Name, Tone Paint, Func<SKPath> Board, Action<Pen> Face)[] Targets =
    [
        ("ogre", Tone.FromRgb(0x8fb04c), () => Blob(
            -66, -40, -78, -96, -62, -142, -40, -176, 0, -184, 40, -176, 62, -142, 78, -96, 66, -40, 0, -32), pen =>
        {
            foreach (int side in Sides)
            {
                pen.FillShaded(Poly(3, side * 30, -176, side * 58, -160, side * 66, -208), Bone, 2.6f);
                pen.FillShaded(Poly(2, side * 10, -120, side * 26, -120, side * 20, -140), Bone, 2.2f);
            }

            DrawGaze(pen, 24, -148, 11);
            pen.DrawLine(Curve(-30, -118, 0, -112, 30, -118), Tone.Ink, 5);
        }),
        ("basic", Straw, () => Circle(0, ringsAt, 62), pen =>
        {
            // These two circles continue the rings of DrawTarget outwards. From the rim at 62, the
            // colors change at 51, 41, 30, 21 and 11, so straw is followed by red and bone in
            // turn.
            pen.Fill(Circle(0, ringsAt, 51), Red.Base);
            pen.Fill(Circle(0, ringsAt, 41), Bone.Base);
        }),
        ("dummy", Tone.FromRgb(0xd9b07a), () => Blob(
            -46, -36, -54, -84, -34, -112, -34, -160, 0, -188, 34, -160, 34, -112, 54, -84, 46, -36, 0, -30), pen =>
        {
            pen.FillShaded(Limb(-84, -100, 12, 84, -100, 12), Oak, 2.6f);
            pen.Fill(Box(-34, -124, 34, -112, 3), Red.Base);
            foreach (int x in new[] { -14, 14 })
            {
                pen.DrawLine(Curve(x - 7, -160, x + 7, -146), Tone.Ink, 5);
                pen.DrawLine(Curve(x + 7, -160, x - 7, -146), Tone.Ink, 5);
            }
        }),
        ("bunny", Tone.FromRgb(0xf1e4d4), () => Blob(
            -50, -38, -58, -84, -38, -120, -38, -150, 0, -162, 38, -150, 38, -120, 58, -84, 50, -38, 0, -30), pen =>
        {
            foreach (int side in Sides)
            {
                pen.FillShaded(Oval(side * 22, -184, 13, 36, side * 12), Tone.FromRgb(0xf1e4d4), 2.6f);
                pen.Fill(Oval(side * 22, -182, 6, 24, side * 12), Rgb(0xf2a6b0));
            }

            DrawGaze(pen, 18, -134, 8);
            pen.Fill(Oval(0, -122, 7, 5), Rgb(0xe8849a));
        }),
        ("duck", Tone.FromRgb(0xf6c83c), () => Blob(-92, -96, -62, -44, 0, -32, 60, -46, 72, -90, 62, -110, 72, -146,
            42, -176, 8, -160, 6, -122, -30, -104), pen =>
        {
            pen.FillShaded(Blob(66, -148, 96, -142, 108, -130, 66, -126), Tone.FromRgb(0xf08a3a), 2.6f);
            pen.Fill(Circle(46, -146, 8), Tone.Ink);
            pen.Fill(Circle(43, -149, 3), SKColors.White);
            pen.DrawLine(Curve(-66, -90, -44, -66, -34, -90), Rgb(0xc98a1e), 5);
        }),
    ];

    /// <summary>
    /// Each read builds the sprites anew. Board() is called once per target, and its three sprites
    /// share that path.
    /// </summary>
    static IEnumerable<Sprite> Range =>
    [
        .. Targets.SelectMany(target => CreateTargetSprites(target.Name, target.Paint, target.Board(), target.Face)),
        CreateRangeSprite("rail", pen =>
            pen.DrawOutlined(() => pen.FillShaded(Box(-60, -10, 60, 8, 5), Oak), RoadsideOutline)) with { Border = 20 },
        CreateRangeSprite("bale", pen => pen.DrawOutlined(() => DrawBale(pen), RoadsideOutline)),
        .. new AnimationClip("range_bow", 4, DrawBow) { Sheet = "props_range" }.Sprites,
    ];

    /// <summary>Returns a target board: whole, with its right half gone, and with only its lower half left.</summary>
    static Sprite[] CreateTargetSprites(string name, Tone paint, SKPath board, Action<Pen> face)
    {
        // This cut takes the upper right of the board, and its jagged lower edge leaves the part
        // below standing. Both cuts stop just above the rings: near the middle they reach down to
        // -108 and -106, while the largest ring ends at -74 - 30 = -104. Broken boards therefore
        // keep complete rings.
        var rightHalf = Poly(0, -8, -260, 200, -260, 200, -78, 48, -96, 30, -114, 4, -108);
        var upperHalf = Poly(
            0, -200, -260, 200, -260, 200, -104, 60, -112, 30, -128, 2, -106, -34, -122, -60, -98, -200, -110);
        // Broken boards get no face, since eyes or ears would float where the board is gone.
        return
        [
            CreateRangeSprite(name, pen => DrawTarget(pen, paint, board, face)),
            CreateRangeSprite(name + "_broken_0", pen => DrawTarget(pen, paint, board.Subtract(rightHalf), null)),
            CreateRangeSprite(name + "_broken_1", pen => DrawTarget(pen, paint, board.Subtract(upperHalf), null)),
        ];
    }

    static Sprite CreateRangeSprite(string name, Action<Pen> draw) =>
        new("range_" + name, draw) { Sheet = "props_range" };

    static void DrawTarget(Pen pen, Tone paint, SKPath board, Action<Pen>? face) => pen.DrawOutlined(() =>
    {
        pen.FillShaded(Limb(0, 0, 18, 0, -70, 16), Oak, 2.6f);
        pen.FillShaded(board, paint);
        face?.Invoke(pen);
        (float Size, SKColor Color)[] rings = [(30, Red.Base), (21, Bone.Base), (11, Red.Base)];
        // The largest ring comes first, because each one covers the middle of the ring before it.
        foreach (var (size, color) in rings)
            pen.FillInside(board, Circle(0, ringsAt, size), color);
    }, RoadsideOutline);

    static void DrawGaze(Pen pen, float apart, float y, float size)
    {
        foreach (int side in Sides)
        {
            pen.Fill(Circle(side * apart, y, size), SKColors.White);
            // Pupils sit a little inwards and lower than the whites. For the ogre, the whites are
            // 24 from the middle and the pupils 21.6.
            pen.Fill(Circle(side * apart * 0.9f, y + 2, size * 0.55f), Tone.Ink);
        }
    }

    /// <summary>Draws a bow that points up. Its string swings forward after a shot and comes to rest.</summary>
    static void DrawBow(Pen pen, float time) => pen.DrawOutlined(() =>
    {
        // At time 0.25 give is 12: the ends of the string sink to 46 and its middle rises to 10.
        // At 0.75 they are at 22 and 58. The tips of the bow move by the same amount, so the
        // string stays attached.
        float give = 12 * Sin(time * 2 * PI);
        pen.DrawLine(Curve(-92, 34 + give, 0, 34 - give * 2, 92, 34 + give), Bone.Base, 4);
        pen.FillShaded(Thicken(Curve(-98, 42 + give, -66, 4, 0, -14, 66, 4, 98, 42 + give), 17), Oak);
        pen.FillShaded(Box(-22, -26, 22, -2, 6), Red, 2.6f);
    }, RoadsideOutline);

    static void DrawBale(Pen pen)
    {
        var bale = Box(-124, -128, 124, 4, 16);
        pen.FillShaded(bale, Straw);
        for (int i = 0; i < 16; i++)
        {
            // The remainder scatters the straws without random numbers: for i = 0, 1, 2, 3 it is
            // 0, 37, 74, 21. The last straws reach past the right edge at 124 and are cut off
            // there.
            pen.FillInside(bale, Limb(-118 + i * 15, -20 - i * 37 % 90, 3, -96 + i * 15, -14 - i * 37 % 90, 2),
                i % 2 == 0 ? Straw.Shade : Straw.Light);
        }

        // The straps are taller than the bale, so that its outline trims their ends.
        foreach (int x in new[] { -62, 62 }) pen.FillInside(bale, Box(x - 6, -140, x + 6, 10), Red.Shade);
    }
}
