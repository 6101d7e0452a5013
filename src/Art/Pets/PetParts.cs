/*
 * Holds parts that several pets draw in their own coordinates, so callers pass position and size.
 */
namespace Art;

/// <summary>The eye and the kerchief that the pets have in common.</summary>
static class PetParts
{
    static readonly Tone scarf = Tone.FromRgb(0x16b3b0);

    /// <summary>Draws the one eye that is visible from behind.</summary>
    public static void DrawVisibleEye(Pen pen, Pose pose, float x, float y, float size, SKColor? iris = null)
    {
        // A closed eye is only a sagging line, so the method returns before it paints the iris,
        // pupil and highlight.
        if (pose.Blink > 0.5f)
        {
            pen.DrawLine(Curve(x - size, y, x, y + size * 0.4f, x + size, y), Tone.Ink, 4);
            return;
        }

        if (iris is { } color) pen.Fill(Oval(x, y, size * 1.25f, size * 1.45f), color);
        pen.Fill(Oval(x, y, size * 0.85f, size * 1.15f), Tone.Ink);
        pen.Fill(Circle(x - size * 0.25f, y - size * 0.4f, size * 0.34f), SKColors.White);
    }

    public static void DrawKerchief(Pen pen, float y, float halfWidth, float flutter)
    {
        // Flutter lowers the middle and raises the tip, so the end waves: 4 gives y + 18 and y +
        // 4. The band is painted later and hides where it starts.
        var looseEnd = Tube.Create(
            -halfWidth * 0.5f, y + 4, 17, -halfWidth - 22, y + 14 + flutter, 20,
            -halfWidth - 54, y + 8 - flutter, 15);
        pen.FillShaded(looseEnd, scarf.Darker(0.12f), 2.8f);
        var kerchief = Blob(
            -halfWidth, y - 6, 0, y - 2, halfWidth, y - 8, halfWidth, y + 10, 0, y + 18, -halfWidth, y + 12);
        pen.FillShaded(kerchief, scarf, 2.8f);
    }
}
