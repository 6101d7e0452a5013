/*
 * Builds the sprites from one recipe, CreateHeader, which gets a name, a cloth color and a
 * delegate for the ornament. Its local Draw paints the ribbon first and then calls the delegate,
 * so ornaments and text lie on the cloth. Ornaments are placed relative to the sprite's pivot, not
 * to the ribbon's corner.
 */
namespace Art;

public static partial class Ui
{
    /// <summary>The headers above the popups of the stages on the map. Only the one for bosses has a text.</summary>
    static IEnumerable<Sprite> PopupHeaders =>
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
            Font.DrawTitle(pen, "BOSS", 0, 22, 120, Tone.FromRgb(0xfff3d0));
        }),
    ];

    /// <summary>Returns a ribbon with an ornament on it.</summary>
    static Sprite CreateHeader(string name, Tone cloth, Action<Pen> drawOrnament)
    {
        // The only row of Ui in SpriteCatalog fits all names, so this sheet gets a scale of 1.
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
        // Each disc covers the middle of the one before, so the radii have to fall: 54, 41, 27 and
        // 13 leave rings 13 or 14 wide.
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
        // Painted after the horns, so that the bone hides their thick roots.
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
