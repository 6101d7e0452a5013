/*
 * Draws obstacles for graveyards, ice and desert: a tombstone, two bone piles, a sarcophagus and a
 * pyramid. Each entry pairs an id and a shadow width with a method that gets the broken flag and
 * paints from back to front around a ground line near y = 0, with negative y upward. Intact and
 * broken states reuse the same base shape where they can: the slab and the box are cut to their
 * lower part, and the pyramid gets fewer steps. Debris then hides where the rest went.
 */
using static Art.Debris;
using static Art.Outlines;

namespace Art;

/// <summary>Tombstones, bones, a sarcophagus and a pyramid.</summary>
static class TombsAndBones
{
    /// <summary>
    /// Obstacles 51 and 89 share one bone pile in different tones. The second adds ice after the
    /// bones, so that the ice lies in front of them.
    /// </summary>
    public static IEnumerable<Obstacle> All =>
    [
        new(94, 84, DrawTombstone),
        new(51, 92, (pen, broken) => DrawBonePile(pen, broken, Tone.FromRgb(0xf6e6c4))),
        new(89, 92, (pen, broken) =>
        {
            DrawBonePile(pen, broken, Tone.FromRgb(0xd4e6f4));
            DrawFrozenBones(pen, broken);
        }),
        new(83, 74, DrawSarcophagus),
        new(80, 104, DrawPyramid),
    ];

    static void DrawTombstone(Pen pen, bool broken)
    {
        var stone = Tone.FromRgb(0x9c98b4);
        var slab = Blob(-66, 4, -68, -90, -58, -142, 0, -172, 58, -142, 68, -90, 66, 4, 0, 8).Rotate(-5);
        // The cut at y = -56 keeps only the foot of the slab.
        pen.FillShaded(broken ? GetLowerPart(slab, -56) : slab, stone);
        if (broken)
        {
            // This is the top that broke off. It leans against the right side of the stump and
            // covers part of the cut.
            pen.FillShaded(Poly(14, -10, -34, 10, -70, 70, -62, 96, -30, 84, 4, 14, 10), stone.Lighter(0.05f));
            DrawDebris(pen, stone, spread: 96, count: 5, size: 13, y: 10);
        }
        else
        {
            // The engraving reaches far above the cut, so on a broken slab it would float in the
            // air.
            DrawEngraving(pen, stone, slab);
        }

        // The grass grows in both states and comes last, to hide the lower edge of the stone.
        foreach (var (x, angle) in new[] { (-74f, -24f), (-58f, 6f), (58f, -8f), (76f, 22f) })
            pen.FillShaded(Leaf(42, 8).Rotate(angle).Move(x, 9), Tone.FromRgb(0x6f9a58), 2.6f);
    }

    static void DrawEngraving(Pen pen, Tone stone, SKPath slab)
    {
        // The border is the slab itself, shrunk to 80% around (0, -84), so it follows any change
        // of the slab's shape and tilt. A point 60 from that center moves to 48.
        pen.DrawLine(slab.Scale(0.8f, 0, -84), stone.Shade, 5);
        pen.DrawAt(-8, -94, degrees: -5, stretchX: 0.72f, stretchY: 0.72f, () =>
            Skull.DrawSkull(pen, new Pose(), Tone.FromRgb(0xc8c4d8), stone.Line));
        pen.DrawLine(Curve(42, -142, 32, -118, 44, -98, 34, -80), stone.Line, 4);
        pen.DrawLine(Curve(-30, -36, 26, -40), stone.Line, 5);
        pen.DrawLine(Curve(-18, -22, 16, -25), stone.Line, 5);
    }

    static void DrawBonePile(Pen pen, bool broken, Tone bone)
    {
        // The length is measured from the middle to the end of the shaft: 42 gives a shaft of 84,
        // and 104 with the knobs. The parts are united first, so that they get one common outline,
        // and the bone is rotated before it is moved, so that it turns around its own middle.
        void DrawBone(float x, float y, float length, float angle)
        {
            var shaft = Limb(-length, 0, 13, length, 0, 13)
                .Union(Circle(-length, -8, 10))
                .Union(Circle(-length, 8, 10))
                .Union(Circle(length, -8, 10))
                .Union(Circle(length, 8, 10));
            pen.FillShaded(shaft.Rotate(angle).Move(x, y), bone);
        }

        if (broken)
        {
            DrawBone(-66, -4, 28, 14);
            DrawBone(62, 0, 26, -20);
            // The skull is smaller, lies on its side and has its mouth open. The ribs are left
            // out, since the pile has collapsed.
            pen.DrawAt(-4, -26, degrees: -96, stretchX: 0.6f, stretchY: 0.6f, () =>
                Skull.DrawSkull(pen, new Pose { Mouth = 0.6f }, bone, bone.Line));
            DrawDebris(pen, bone, spread: 104, count: 6, size: 13, y: 10);
            return;
        }

        // The ribs are at the back, the long bones cross in front of them, and the skull lies on
        // top.
        DrawRibs(pen, bone);

        DrawBone(-62, -14, 42, 18);
        DrawBone(64, -12, 42, -24);
        pen.DrawAt(2, -50, degrees: -7, stretchX: 0.95f, stretchY: 0.95f, () =>
            Skull.DrawSkull(pen, new Pose(), bone, bone.Line));
    }

    static void DrawRibs(Pen pen, Tone bone)
    {
        // The loop runs backward because higher ribs are farther back. Rib 2 ends at y = -178 and
        // is darkened by 0.14, rib 0 ends at y = -124 and keeps the full tone, and each pair
        // overlaps the one behind it.
        for (int rib = 2; rib >= 0; rib--)
        {
            foreach (int side in Sides)
            {
                var curvedBone = Tube.Create(
                    side * (62 + rib * 8), -rib * 8, 18, side * (92 + rib * 2), -62 - rib * 26, 20,
                    side * (66 - rib * 6), -118 - rib * 24, 15, side * (20 - rib * 4), -124 - rib * 27, 6);
                pen.FillShaded(curvedBone, bone.Darker(0.07f * rib));
            }
        }
    }

    /// <summary>Draws ice and snow on a pile of bones.</summary>
    static void DrawFrozenBones(Pen pen, bool broken)
    {
        var ice = Tone.FromRgb(0x7fd0f4, 0.3f);
        if (!broken)
        {
            // The snow sits on the skull of the intact pile. The broken pile has its skull near
            // the ground, so there is nothing at this height to carry it.
            var snow = Blob(
                -46, -84, -36, -112, 2, -124, 40, -114, 50, -88, 36, -92,
                26, -80, 12, -94, -6, -82, -20, -96, -32, -82);
            pen.FillShaded(snow, Tone.FromRgb(0xf8fcff));
        }

        (float X, float HalfWidth, float Height)[] lumps = broken
            ? [(-70, 40, 16), (66, 44, 18), (0, 46, 12)]
            : [(-70, 40, 42), (66, 44, 50), (0, 46, 24)];
        // The middle lump is last in both lists and thus overlaps the two outer ones. Breaking the
        // pile changes only their heights.
        foreach (var (x, halfWidth, height) in lumps)
        {
            // Each lump stands on y = 10 with its peak slightly left of the middle. For (66, 44,
            // 50) it spans x = 22 to 110 and peaks at (61.6, -50).
            var lump = Poly(
                4,
                x - halfWidth, 10, x - halfWidth * 0.7f, -height * 0.7f, x - halfWidth * 0.1f, -height,
                x + halfWidth * 0.6f, -height * 0.6f, x + halfWidth, 10);
            pen.FillShaded(lump, ice);
        }
    }

    static void DrawSarcophagus(Pen pen, bool broken)
    {
        var gold = Tone.FromRgb(0xf0b93a, 0.4f);
        var blue = Tone.FromRgb(0x2f6fb0);
        // Both states use this outline, so the broken box matches the lower part of the intact
        // one.
        var box = Blob(-46, 6, -66, -70, -72, -132, -46, -196, 0, -220, 46, -196, 72, -132, 66, -70, 46, 6, 0, 10);

        if (broken)
        {
            DrawBrokenSarcophagus(pen, gold, blue, box);
            return;
        }

        pen.FillShaded(box, gold);
        for (int i = 0; i < 4; i++)
        {
            // The stripes extend to x = -90 and 90, beyond the box's widest points at 72, so that
            // FillInside ends them exactly at its edge.
            var stripe = CurvedPoly(
                -90, -66 + i * 20, 0, -50 + i * 20, 90, -66 + i * 20, 92, -60,
                90, -57 + i * 20, 0, -41 + i * 20, -90, -57 + i * 20, -92, -60);
            pen.FillInside(box, stripe, blue.Base);
        }

        // The edge is drawn after the stripes, which would otherwise cover it on the inside.
        pen.DrawLine(box, gold.Line, Pen.Inline);
        DrawSarcophagusHeaddress(pen, gold, blue);
        DrawSarcophagusFace(pen, gold, blue);
    }

    static void DrawBrokenSarcophagus(Pen pen, Tone gold, Tone blue, SKPath box)
    {
        // The dark oval is the opening. The front of the box covers its lower half, so just the
        // far part shows above the cut at y = -66.
        pen.Fill(Oval(0, -64, 58, 15), Tone.Ink);
        // The loop below cuts the box with the same numbers. They have to change together, or the
        // stripes no longer end at the visible edge.
        pen.FillShaded(GetLowerPart(box, -66, 17), gold);
        for (int i = 0; i < 3; i++)
            pen.FillInside(GetLowerPart(box, -66, 17), Box(-80, -52 + i * 22, 80, -43 + i * 22), blue.Base);

        // An empty mummy bandage.
        pen.FillShaded(Tube.Create(-20, -66, 16, -40, -96, 13, -18, -112, 10), Tone.FromRgb(0xf2e6c8));
        DrawDebris(pen, gold, spread: 104, count: 6, size: 16, y: 10);
    }

    static void DrawSarcophagusHeaddress(Pen pen, Tone gold, Tone blue)
    {
        var cloth = Blob(-54, -92, -62, -140, -44, -190, 0, -212, 44, -190, 62, -140, 54, -92, 30, -98, -30, -98);
        pen.FillShaded(cloth, blue);
        foreach (int side in Sides)
        {
            for (int i = 0; i < 4; i++)
            {
                // Each stripe slopes down by 10 toward the outside and is cut off by the cloth,
                // whose half width is at most 62.
                var stripe = Poly(
                    1,
                    side * 30, -110 - i * 22, side * 80, -100 - i * 22,
                    side * 80, -92 - i * 22, side * 30, -102 - i * 22);
                pen.FillInside(cloth, stripe, gold.Base);
            }
        }
    }

    static void DrawSarcophagusFace(Pen pen, Tone gold, Tone blue)
    {
        var face = Blob(-35, -150, -30, -180, 0, -190, 30, -180, 35, -150, 22, -116, 0, -106, -22, -116);
        pen.FillShaded(face, Tone.FromRgb(0xf6cf7a, 0.3f));
        foreach (int side in Sides)
        {
            var eye = Blob(side * 5, -148, side * 16, -158, side * 30, -150, side * 16, -142);
            pen.Fill(eye, Tone.Ink);
            pen.Fill(Circle(side * 16, -150, 3.5f), SKColors.White);
            pen.DrawLine(Curve(side * 6, -166, side * 18, -170, side * 30, -162), Tone.Ink, 4);
            // Each forearm starts at x = 50 on its own side and ends 14 beyond the middle, so the
            // two cross on the chest, with the one drawn later on top.
            pen.FillShaded(Limb(side * 50, -74, 22, side * -14, -58, 20, side * 3), Tone.FromRgb(0xf6cf7a, 0.3f));
        }

        pen.DrawLine(Curve(-10, -124, 2, -120, 12, -126), Tone.Ink, 4);
        // The beard starts at y = -112, above the chin at -106, so that no gap shows between them.
        var beard = Poly(3, -7, -112, 7, -112, 10, -82, -10, -82);
        pen.FillShaded(beard, blue, 2.6f);
        var cobra = CurvedPoly(-4, -222, 4, -210, 10, -196, 0, -190, -10, -196, -12, -210);
        pen.FillShaded(cobra, gold, 2.6f);
    }

    static void DrawPyramid(Pen pen, bool broken)
    {
        var sand = Tone.FromRgb(0xe2b566);
        var gold = Tone.FromRgb(0xffcf3a, 0.5f);
        DrawPyramidSteps(pen, broken, sand);

        if (broken)
        {
            DrawDebris(pen, sand, spread: 112, count: 8, size: 18, y: -26);
            // The golden tip lies on its side to the right of the ruin.
            pen.FillShaded(Poly(4, -26, 20, 0, -20, 26, 20).Rotate(68).Move(64, -2), gold);
            return;
        }

        // The fifth step ends at y = -153, so the tip overlaps it by 4. Its base is also wider
        // than the top of that step, 27 against 23 on each side.
        pen.FillShaded(Poly(4, -27, -149, 0, -196, 27, -149), gold);
        pen.Fill(Blob(-22, -44, 0, -62, 22, -44, 0, -32), Tone.Ink);
        pen.Fill(Circle(0, -47, 8), new SKColor(0xffffd23c));
        pen.DrawLine(Curve(-22, -32, 0, -24, 24, -34), Tone.Ink, 4);
    }

    static void DrawPyramidSteps(Pen pen, bool broken, Tone sand)
    {
        // Two steps remain of the five when the pyramid is broken. Half widths shrink from 112 by
        // 21 per step, down to 28.
        for (int step = 0; step < (broken ? 2 : 5); step++)
        {
            float halfWidth = 112 - step * 21;
            float y = -step * 31;
            // A layer is 35 high but the next starts only 31 above it, so neighbors overlap by 4
            // and leave no gap. Drawing from the bottom up puts each upper layer in front.
            var layer = Poly(4, -halfWidth, y + 6, -halfWidth + 5, y - 29, halfWidth - 5, y - 29, halfWidth, y + 6);
            pen.FillShaded(layer, sand);
            var shadow = Box(halfWidth * 0.34f, y - 40, halfWidth, y + 10);
            pen.FillInside(Box(-halfWidth, y - 26, halfWidth, y + 4), shadow, sand.Shade.WithAlpha(150));
            for (int i = -2; i <= 2; i++)
            {
                // Odd steps shift their joints by 12, so that they do not line up with those above
                // and below, as in masonry.
                var joint = Curve(
                    i * halfWidth * 0.38f + step % 2 * 12, y - 24, i * halfWidth * 0.38f + step % 2 * 12, y + 2);
                pen.DrawLine(joint, sand.Shade, 3.2f);
            }
        }
    }
}
