/*
 * Paints a road of piano keys above clouds, with music notes along both sides. The floor pass
 * fills the canvas first, then layers clouds, a shadow, white keys and black keys, so each layer
 * covers the one before. The keys are laid out in steps of one fourteenth of the section's height,
 * and the roadside pass hands the notes to the section as draw actions.
 */
using static Art.Brushes;
using static Art.LightAndShade;

namespace Art;

/// <summary>The place to which the magic accordion leads: a road of piano keys.</summary>
sealed class PianoRoad : IScenery
{
    static readonly uint[] candy = [0xf060b8, 0xffc92e, 0x4fc3f2, 0x8fd84a, 0xb45cf0];

    public void DrawFloor(Section section)
    {
        section.Canvas.DrawColor(Tone.FromRgb(section.Area.Ground).Base);
        section.RepeatAlongRoad(spacing: 120, seed: 11, (random, y) =>
        {
            foreach (int side in Sides)
            {
                var cloud = Puff(
                    random,
                    Section.Middle + side * random.Between(520, 760),
                    y,
                    random.Between(80, 140),
                    bumpCount: 10, heightScale: 0.5f);
                section.Pen.Fill(cloud.Move(0, 12), Rgb(0xa8c8f0, 0.7f));
                section.Pen.Fill(cloud, Rgb(0xffffff, 0.9f));
            }
        });

        // The edges are read once, at y 0, because the keyboard is a straight block that doesn't
        // follow any bends.
        float left = section.GetLeftEdge(0);
        float right = section.GetRightEdge(0);
        var shadow = Box(left - 20, -Section.Height - 40, right + 40, 40).Move(20, 20);
        DrawBlurred(section.Pen, shadow, Tone.Ink.WithAlpha(70), 14);
        const float key = Section.Height / 14;
        var ivory = Tone.FromRgb(0xfff6e4);
        var ebony = Tone.FromRgb(0x4a3f64);

        // Fourteen keys, two octaves of seven, fill the section. Keys -1 and 14 lie just beyond
        // its ends, so no gap shows there.
        for (int i = -1; i <= 14; i++)
        {
            var white = Box(left, -(i + 1) * key + 3, right, -i * key - 3, 14);
            section.Pen.Fill(white, ivory.Shade);
            section.Pen.Fill(Box(left, -(i + 1) * key + 3, right - 10, -i * key - 12, 14), ivory.Base);
        }

        for (int i = 0; i <= 14; i++)
        {
            // Black keys sit on the joints between white ones. Skipping remainders 0 and 3 leaves
            // groups at 1, 2 and at 4, 5, 6, and no black key crosses the joints at 0 and 14. The
            // parentheses matter: without them, 3 would match.
            if (i % 7 is not (0 or 3))
            {
                section.Pen.Fill(Box(left, -i * key - 40, left + 330, -i * key + 46, 12), ebony.Line);
                section.Pen.Fill(Box(left, -i * key - 40, left + 320, -i * key + 32, 12), ebony.Base);
                var highlight = Box(left + 16, -i * key - 32, left + 300, -i * key - 20, 6);
                section.Pen.Fill(highlight, ebony.Light.WithAlpha(120));
            }
        }
    }

    public void DrawRoadside(Section section)
    {
        section.RepeatAlongRoad(spacing: 170, seed: 41, heightAbove: 240, heightBelow: 60, (random, y) =>
        {
            foreach (int side in Sides)
            {
                var tone = Tone.FromRgb(random.Pick(candy), 0.6f);
                float size = random.Between(0.9f, 1.5f);
                bool isDouble = random.Chance(0.4f);
                float x = section.GetEdge(side, y) + side * random.Between(90, 240);
                section.AddUpright(x, y, 40, () => DrawNote(section.Pen, tone, isDouble), size);
            }
        });
    }

    static void DrawNote(Pen pen, Tone tone, bool isDouble) => pen.DrawThinlyOutlined(() =>
    {
        pen.FillShaded(Box(18, -120, 30, -14, 5), tone);

        if (isDouble)
        {
            // The second stem and head are the first ones moved 74 right and 14 up, so the beam
            // has to slant too.
            pen.FillShaded(Box(92, -134, 104, -28, 5), tone);
            pen.FillShaded(Poly(4, 18, -122, 104, -138, 104, -112, 18, -96), tone);
            pen.FillShaded(Oval(82, -26, 25, 18, -18), tone);
        }
        else
        {
            pen.FillShaded(Blob(26, -120, 60, -96, 64, -62, 50, -78, 26, -90), tone);
        }

        pen.FillShaded(Oval(8, -12, 25, 18, -18), tone);
    });

    public void DrawLandmarks(Section section) { }

    public void DrawLight(Section section) => DrawSunlight(section, Rgb(0xfff0f8, 0.5f));
}
