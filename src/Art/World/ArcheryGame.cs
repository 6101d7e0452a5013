/*
 * Turns each row of Targets into three boards through CreateTargetSprites and DrawTarget, and adds
 * the other sprites in All. A target's face is painted only on its whole board, and before the
 * three inner rings, which may cover parts of it. Heights grow downward: a target stands at 0,
 * with its board at negative heights. Later shapes cover earlier ones, so the order of the pen's
 * calls matters.
 */
using static Art.Brushes;
using static Art.Ink.Figure;
using static Art.SceneryColors;

namespace Art;

/// <summary>
/// Sprites of the archery game: target boards in several shapes, the rail on which they slide, the bow and the arrow.
/// </summary>
static class ArcheryGame
{
    /// <summary>The height of the target rings. They are low on the boards, since arrows come from below.</summary>
    const float ringCenterY = -74;

    static (string Name, Tone Paint, Func<SKPath> CreateBoard, Action<Pen> DrawFace)[] Targets =>
    [
        ("ogre", Tone.FromRgb(0x8fb04c), CreateOgreBoard, DrawOgreFace),
        ("basic", Straw, () => Circle(0, ringCenterY, 62), DrawOuterRings),
        ("dummy", Tone.FromRgb(0xd9b07a), CreateDummyBoard, DrawDummyFace),
        ("bunny", Tone.FromRgb(0xf1e4d4), CreateBunnyBoard, DrawBunnyFace),
        ("duck", Tone.FromRgb(0xf6c83c), CreateDuckBoard, DrawDuckFace),
    ];

    public static IEnumerable<Sprite> All =>
    [
        .. Targets.SelectMany(target =>
            CreateTargetSprites(target.Name, target.Paint, target.CreateBoard(), target.DrawFace)),
        CreateRangeSprite("rail", pen =>
            pen.DrawThinlyOutlined(() => pen.FillShaded(Box(-60, -10, 60, 8, 5), Oak))) with { Border = 20 },
        CreateRangeSprite("bale", pen => pen.DrawThinlyOutlined(() => DrawBale(pen))),
        .. new AnimationClip("range_bow", 4, DrawBow) { Sheet = "props_range" }.Sprites,
        new("mini_TP_Arrow_metal", Outlined(Icons.Arrow(Icons.tan, Icons.steel, Icons.red).Rotate(-90)))
        {
            // World's scales in SpriteCatalog have a row for sheets that start with "archery",
            // 0.8, while "props_range" falls through to the last row, 0.7.
            Sheet = "archery",
        },

        // Stands for all mini-games in a menu
        RoadsideEvents.CreateStandingSprite(
            "targetBasic",
            Shaded(Box(-8, 40, 8, 86, 3), Icons.wood)
                + Shaded(Circle(0, 0, 60), Icons.wood)
                + Icons.Target().Scale(0.94f),
            170),
    ];

    /// <summary>Returns a target board: whole, with its right half gone, and with only its lower half left.</summary>
    static Sprite[] CreateTargetSprites(string name, Tone paint, SKPath board, Action<Pen> drawFace)
    {
        // Both cuts reach past the top and the outer sides of the boards, so they fit each shape.
        // Their jagged edges pass just above the inner rings: near the middle they come down to
        // -108 and -106, while the rings end at -74 - 30 = -104. A lower edge would cut into the
        // rings.
        var rightHalf = Poly(0, -8, -260, 200, -260, 200, -78, 48, -96, 30, -114, 4, -108);
        var upperHalf = Poly(
            cornerRadius: 0,
            -200, -260, 200, -260, 200, -104, 60, -112, 30, -128,
            2, -106, -34, -122, -60, -98, -200, -110);
        return
        [
            CreateRangeSprite(name, pen => DrawTarget(pen, paint, board, drawFace)),
            CreateRangeSprite(name + "_broken_0", pen => DrawTarget(pen, paint, board.Subtract(rightHalf))),
            CreateRangeSprite(name + "_broken_1", pen => DrawTarget(pen, paint, board.Subtract(upperHalf))),
        ];
    }

    static Sprite CreateRangeSprite(string name, Action<Pen> draw) =>
        new("range_" + name, draw) { Sheet = "props_range" };

    static void DrawTarget(Pen pen, Tone paint, SKPath board, Action<Pen>? drawFace = null)
    {
        pen.DrawThinlyOutlined(() =>
        {
            // The post goes first, so that the board hides its upper part: it runs from 0 to -70,
            // while the boards end between about -32 and -12.
            pen.FillShaded(Limb(0, 0, 18, 0, -70, 16), Oak, 2.6f);
            pen.FillShaded(board, paint);
            drawFace?.Invoke(pen);
            // The radii fall from 30 to 11, as each disc covers the middle of the last. On the
            // basic target, they continue the rings of 51 and 41 that its face has just painted.
            pen.FillInside(board, Circle(0, ringCenterY, 30), Red.Base);
            pen.FillInside(board, Circle(0, ringCenterY, 21), Bone.Base);
            pen.FillInside(board, Circle(0, ringCenterY, 11), Red.Base);
        });
    }

    static SKPath CreateOgreBoard() => Blob(
        -66, -40, -78, -96, -62, -142, -40, -176, 0, -184,
        40, -176, 62, -142, 78, -96, 66, -40, 0, -32);

    static void DrawOgreFace(Pen pen)
    {
        foreach (int side in Sides)
        {
            var horn = Poly(3, side * 30, -176, side * 58, -160, side * 66, -208);
            var tusk = Poly(2, side * 10, -120, side * 26, -120, side * 20, -140);
            pen.FillShaded(horn, Bone, 2.6f);
            pen.FillShaded(tusk, Bone, 2.2f);
        }

        DrawTargetEyes(pen, 24, -148, 11);
        pen.DrawLine(Curve(-30, -118, 0, -112, 30, -118), Tone.Ink, 5);
    }

    static void DrawOuterRings(Pen pen)
    {
        pen.Fill(Circle(0, ringCenterY, 51), Red.Base);
        pen.Fill(Circle(0, ringCenterY, 41), Bone.Base);
    }

    static SKPath CreateDummyBoard() => Blob(
        -46, -36, -54, -84, -34, -112, -34, -160, 0, -188,
        34, -160, 34, -112, 54, -84, 46, -36, 0, -30);

    static void DrawDummyFace(Pen pen)
    {
        // The arms cross the middle at -100, below the top of the rings at -104, which are painted
        // later and cover them there.
        pen.FillShaded(Limb(-84, -100, 12, 84, -100, 12), Oak, 2.6f);
        pen.Fill(Box(-34, -124, 34, -112, 3), Red.Base);

        foreach (int x in new[] { -14, 14 })
        {
            pen.DrawLine(Curve(x - 7, -160, x + 7, -146), Tone.Ink, 5);
            pen.DrawLine(Curve(x + 7, -160, x - 7, -146), Tone.Ink, 5);
        }
    }

    static SKPath CreateBunnyBoard() => Blob(
        -50, -38, -58, -84, -38, -120, -38, -150, 0, -162,
        38, -150, 38, -120, 58, -84, 50, -38, 0, -30);

    static void DrawBunnyFace(Pen pen)
    {
        foreach (int side in Sides)
        {
            // The ears belong to the face and not to the board, so the broken bunnies have none.
            // Their color repeats the paint in Targets and has to change with it.
            pen.FillShaded(Oval(side * 22, -184, 13, 36, side * 12), Tone.FromRgb(0xf1e4d4), 2.6f);
            pen.Fill(Oval(side * 22, -182, 6, 24, side * 12), Rgb(0xf2a6b0));
        }

        DrawTargetEyes(pen, 18, -134, 8);
        pen.Fill(Oval(0, -122, 7, 5), Rgb(0xe8849a));
    }

    static SKPath CreateDuckBoard() => Blob(
        -92, -96, -62, -44, 0, -32, 60, -46, 72, -90, 62, -110,
        72, -146, 42, -176, 8, -160, 6, -122, -30, -104);

    static void DrawDuckFace(Pen pen)
    {
        pen.FillShaded(Blob(66, -148, 96, -142, 108, -130, 66, -126), Tone.FromRgb(0xf08a3a), 2.6f);
        pen.Fill(Circle(46, -146, 8), Tone.Ink);
        pen.Fill(Circle(43, -149, 3), SKColors.White);
        pen.DrawLine(Curve(-66, -90, -44, -66, -34, -90), Rgb(0xc98a1e), 5);
    }

    static void DrawTargetEyes(Pen pen, float distance, float y, float size)
    {
        foreach (int side in Sides)
        {
            pen.Fill(Circle(side * distance, y, size), SKColors.White);
            // The pupils sit closer together than the eyes and 2 lower, so that the target looks
            // inward and down: for a distance of 24, they are at 21.6.
            pen.Fill(Circle(side * distance * 0.9f, y + 2, size * 0.55f), Tone.Ink);
        }
    }

    /// <summary>
    /// Draws a bow that points up. It is drawn in the first frame, which the game also shows between two shots. Then
    /// the string snaps forward, swings back a little and comes to rest.
    /// </summary>
    static void DrawBow(Pen pen, float time) => pen.DrawThinlyOutlined(() =>
    {
        // The distance by which the string is pulled back, or pushed forward if it is negative
        float pull = time switch
        {
            0 => 62,
            0.25f => -22,
            0.5f => 16,
            _ => 0,
        };
        // The cases above match exact times only, and any other, such as 0.75, gives a bow at
        // rest, so other frame times need new cases. Pulling moves the tips inward and down: a
        // pull of 62 puts them at 92.08 and 49.64, one of -22 at 105.52 and 31.16.
        float tipX = 102 - pull * 0.16f;
        float tipY = 36 + pull * 0.22f;
        var bow = Tube.Create(
            -tipX, tipY, 10, -66, 4 + pull * 0.08f, 17, 0, -14, 19, 66, 4 + pull * 0.08f, 17, tipX, tipY, 10);
        // Only the pull of 62 passes 40 and gets a sharp corner for the arrow. The polygon returns
        // just one unit lower, so its outline looks like a single string. The other frames bend in
        // a curve.
        var bowstring = pull > 40
            ? Poly(1, -tipX, tipY - 6, 0, tipY + pull - 6, tipX, tipY - 6, 0, tipY + pull - 5)
            : Curve(-tipX, tipY - 6, 0, tipY - 6 + pull, tipX, tipY - 6);
        pen.DrawLine(bowstring, Bone.Base, 4);
        // The arrow ends at the corner of the string, 49.64 + 62 - 6 = 105.64. It is drawn before
        // the bow, so that the grip covers its shaft.
        if (time == 0) DrawNockedArrow(pen, tipY + pull - 6);

        pen.FillShaded(bow, Oak);
        pen.FillShaded(Box(-22, -26, 22, -2, 6), Red, 2.6f);
    });

    /// <summary>Draws an arrow that points up, with its end at the given height.</summary>
    static void DrawNockedArrow(Pen pen, float endY)
    {
        pen.FillShaded(Limb(0, endY, 7, 0, endY - 138, 7), Straw, 2.2f);
        pen.FillShaded(Poly(2, -13, endY - 128, 0, endY - 166, 13, endY - 128, 0, endY - 136), Iron, 2.4f);
        var feathers = Poly(
            2, 0, endY - 34, 13, endY - 22, 13, endY + 4, 0, endY - 8, -13, endY + 4, -13, endY - 22);
        pen.FillShaded(feathers, Red, 2.4f);
    }

    static void DrawBale(Pen pen)
    {
        var bale = Box(-124, -128, 124, 4, 16);
        pen.FillShaded(bale, Straw);

        for (int i = 0; i < 16; i++)
        {
            int x = i * 15 - 118;
            // The remainder scatters the stalks in the same way each time: 0, 37, 74 and 111 - 90
            // = 21 give -20, -57, -94 and -41. Random heights would change the hash of the
            // drawings in SpriteSheet, and each Update would paint the sheet again.
            int y = -20 - (i * 37 % 90);
            var stalk = Limb(x, y, 3, x + 22, y + 6, 2);
            var color = i % 2 == 0 ? Straw.Shade : Straw.Light;
            // The last stalk ends at 107 + 22 = 129, past the bale's edge at 124, so stalks are
            // painted only inside the bale.
            pen.FillInside(bale, stalk, color);
        }

        foreach (int cordX in new[] { -62, 62 })
            pen.FillInside(bale, Box(cordX - 6, -140, cordX + 6, 10), Red.Shade);
    }
}
