/*
 * Paints crossings for a Section: a bridge over a brook, and a boardwalk that covers the road.
 * Both lay a shadow and a dark underlay first and the planks on top, so the underlay shows through
 * the gaps. Posts are not painted directly but handed to AddUpright with a drawing callback, whose
 * coordinates are relative to the foot of the post. Irregularities come from seeded generators, so
 * adding, removing or reordering a random draw changes the planks that follow.
 */
using static Art.Brushes;
using static Art.SceneryColors;
using static Art.Water;

namespace Art;

/// <summary>Wooden bridges and boardwalks.</summary>
static class Bridges
{
    /// <summary>Draws a brook across the whole section and a bridge over it, where many areas end.</summary>
    public static void DrawBrookWithBridge(Section section, Tone bank, Tone water, Tone planks, float depth = 34)
    {
        var brook = Brook(-960, 150, section.Area.Seed % 7);
        DrawWater(section, brook, depth, bank, water, seed: 5);
        // The cleared band spans the full width and ends 40 past the bridge's lower end, so these
        // heights have to follow if the bridge is moved.
        section.KeepClear(0, -1160, Section.Width, -720);
        DrawBridge(section, -1170, -760, planks);
    }

    /// <summary>
    /// Draws a bridge of planks from <paramref name="top"/> to <paramref name="bottom"/>, with a rail on both sides.
    /// </summary>
    static void DrawBridge(Section section, float top, float bottom, Tone wood, float plankHeight = 46)
    {
        var pen = section.Pen;
        var random = new SeededRandom((int)top);
        // Both edges are taken at the middle height only, so the bridge stays straight even where
        // the road's edges wind. The 24 on each side keeps it narrower than the road there.
        float left = section.GetLeftEdge((top + bottom) / 2) + 24;
        float right = section.GetRightEdge((top + bottom) / 2) - 24;

        DrawBlurred(pen, Box(left + 26, top, right + 40, bottom + 44), Tone.Ink.WithAlpha(90), 8);
        pen.Fill(Box(left - 6, top + 20, right + 6, bottom + 22, 6), wood.Line);

        // From -1170 to -760 this makes nine planks; the last starts at -802 and ends 4 beyond the
        // bottom. The plank height must be positive, or the loop would not end.
        for (float y = top; y < bottom; y += plankHeight)
            DrawBridgePlank(pen, random, left, right, y, plankHeight, wood);

        // Posts and ropes
        float postSpacing = (bottom - top) / 3;
        foreach (float x in new float[] { left, right })
        {
            // The limit of 40 past the bottom makes room for a closing post: a length of 410 gives
            // a spacing of about 136.7 and posts at -1160, -1023, -887 and -750.
            for (float y = top + 10; y < bottom + 40; y += postSpacing)
            {
                // Declared inside the loop, so each callback keeps its own value. The rope runs
                // down to the same height on the next post, and the last post has no next one to
                // reach.
                bool isLast = y + postSpacing >= bottom + 40;
                section.AddUpright(x, y, 16, () => pen.DrawThinlyOutlined(() =>
                {
                    if (!isLast) pen.FillShaded(Limb(0, -84, 12, 0, postSpacing - 84, 12), Rope, 2.6f);
                    pen.FillShaded(Box(-13, -104, 13, 6, 6), wood);
                    pen.FillShaded(Box(-17, -112, 17, -94, 6), wood.Lighter(0.14f));
                }));
            }
        }
    }

    /// <summary>Draws a plank of a bridge. <paramref name="y"/> is its upper edge.</summary>
    static void DrawBridgePlank(
        Pen pen, SeededRandom random, float left, float right, float y, float height, Tone wood)
    {
        // C# evaluates these arguments from left to right, so reordering the corners would give
        // them other random values.
        var plank = Poly(
            cornerRadius: 7,
            left + random.Jitter(12), y + 2,
            right + random.Jitter(12), y + 2 + random.Jitter(3),
            right + random.Jitter(12), y + height - 3,
            left + random.Jitter(12), y + height - 3 + random.Jitter(3));
        var tint = wood.InShade(random.Between(0, 0.16f));
        pen.Fill(plank.Move(0, 5), tint.Shade);
        pen.Fill(plank, tint.Base);
        pen.FillInside(plank, Box(left - 20, y, right + 20, y + 9), Tone.Mix(tint.Base, tint.Light, 0.5f));

        for (int i = 0; i < 3; i++)
        {
            // A scratch can start 60 before the right end and be up to 130 long, so it has to be
            // clipped to the plank.
            float startX = random.Between(left + 60, right - 60);
            float length = random.Between(40, 130);
            float startY = y + random.Between(14, height - 10);
            float endY = y + random.Between(14, height - 10);
            pen.FillInside(plank, Limb(startX, startY, 3, startX + length, endY, 2), tint.Shade.WithAlpha(110));
        }

        // Nails
        pen.Fill(Circle(left + 24, y + height / 2, 4), tint.Line.WithAlpha(150));
        pen.Fill(Circle(right - 24, y + height / 2, 4), tint.Line.WithAlpha(150));
    }

    /// <summary>Draws an old boardwalk over the water, with posts at its sides.</summary>
    public static void DrawBoardwalk(Section section, Tone wood, Tone moss, float plankHeight = 64)
    {
        DrawBlurred(section.Pen, section.CreateRoad(inset: -4).Move(16, 26), Tone.Ink.WithAlpha(110), 9);
        section.Pen.Fill(section.CreateRoad(inset: 12), wood.Line);
        section.RepeatAlongRoad(plankHeight, seed: 20, plankHeight, plankHeight, (random, y) =>
            DrawPlank(section, random, y, plankHeight, wood, moss));
        section.RepeatAlongRoad(spacing: 256, seed: 27, (random, y) =>
        {
            foreach (int side in Sides)
            {
                float x = section.GetEdge(side, y) + side * 10;
                // Height and tilt are drawn here and not in the callback, so they don't depend on
                // when or how often the section runs it.
                float height = random.Between(70, 110);
                float tilt = random.Jitter(6);
                section.AddUpright(x, y, 20, () =>
                    section.Pen.DrawRotated(0, 0, tilt, () => DrawPost(section.Pen, wood, height)));
            }
        });
    }

    /// <summary>Draws a plank across the road, with scratches and sometimes with moss.</summary>
    static void DrawPlank(Section section, SeededRandom random, float y, float plankHeight, Tone wood, Tone moss)
    {
        var pen = section.Pen;
        // With a plank height of 64 this is 29.5, so the plank is 59 high and leaves 5 for the
        // dark gap.
        float halfHeight = plankHeight / 2 - 2.5f;
        float left = section.GetLeftEdge(y) + random.Jitter(16);
        float right = section.GetRightEdge(y) + random.Jitter(16);
        float tilt = random.Jitter(3);
        // A positive tilt lowers the left end and raises the right one. The lower edge below uses
        // the same signs, so the plank leans but keeps its height.
        float topLeft = y - halfHeight + tilt;
        float topRight = y - halfHeight - tilt;

        var tint = wood.InShade(random.Between(0, 0.17f));
        var plank = Poly(8, left, topLeft, right, topRight, right, y + halfHeight - tilt, left, y + halfHeight + tilt);
        var litEdge = Poly(0, left, topLeft, right, topRight, right, topRight + 8, left, topLeft + 8);
        pen.Fill(plank.Move(0, 4), tint.Shade);
        pen.Fill(plank, tint.Base);
        pen.FillInside(plank, litEdge, Tone.Mix(tint.Base, tint.Light, 0.4f));

        for (int i = 0; i < 3; i++)
        {
            // The start stays 160 before the right end and the length is at most 150, so the
            // scratch ends on the plank and needs no clipping.
            float startX = random.Between(left + 40, right - 160);
            float startY = y + random.Between(-halfHeight + 16, halfHeight - 8);
            float endX = startX + random.Between(60, 150);
            float endY = startY + random.Jitter(3);
            var scratch = Limb(startX, startY, 3.4f, endX, endY, 1.5f, random.Jitter(2));
            pen.Fill(scratch, tint.Shade.WithAlpha(90));
        }

        if (random.Chance(0.4f))
        {
            // The patch is centred near one end of the plank, and the part that hangs over is
            // clipped away.
            float mossX = random.Pick(left, right);
            float mossY = y + random.Jitter(20);
            var patch = Dab(random, mossX, mossY, random.Between(40, 130), random.Between(12, 26));
            pen.FillInside(plank, patch, moss.Base.WithAlpha(170));
        }

        // Nails
        pen.Fill(Circle(left + 22, y, 4), tint.Line.WithAlpha(130));
        pen.Fill(Circle(right - 22, y, 4), tint.Line.WithAlpha(130));
    }

    static void DrawPost(Pen pen, Tone wood, float height) => pen.DrawThinlyOutlined(() =>
    {
        // The rope sits at 62% of the height, so a post of 100 has it from -62 to -48.
        float ropeY = -height * 0.62f;
        pen.FillShaded(Box(-15, -height, 15, 10, 6), wood.InShade(0.3f));
        pen.FillShaded(Oval(0, -height, 15, 7), wood);
        pen.FillShaded(Box(-18, ropeY, 18, ropeY + 14, 5), Rope, 2.6f);
    });
}
