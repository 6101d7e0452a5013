/*
 * Creates the still sprites that defeated enemies leave behind: numbered stains, then numbered
 * pieces. DrawSplat derives a stain entirely from its kind, by way of noise, so the kinds differ
 * in shape and in their count of arms. The pieces are a list of drawing functions, and a common
 * last step gives each one its name, outline and sheet.
 */
using static Art.BodyParts;
using static Art.EffectSprites;
using static Art.Outlines;

namespace Art;

/// <summary>
/// Remains of defeated enemies: stains on the road, and bones, teeth and other pieces that fly off.
/// </summary>
static class EnemyRemains
{
    public static IEnumerable<Sprite> All =>
    [
        .. Enumerable.Range(0, 8).Select(kind =>
            CreateStillEffect($"fxEnemySplat_{kind}", pen => DrawSplat(pen, kind))),
        .. Gibs,
    ];

    /// <summary>
    /// Draws one of eight stains that stay on the ground. They are white, and the game tints and rotates them.
    /// </summary>
    static void DrawSplat(Pen pen, int kind)
    {
        // Kinds 0, 1 and 2 have 7, 8 and 9 arms, and then the counts repeat.
        int arms = 7 + kind % 3;
        float step = 360f / arms;
        var edge = new List<float>();
        var drops = new SKPath();

        void AddEdgePoint(float degrees, float reach) =>
            edge.AddRange([Cos(degrees * PI / 180) * reach, Sin(degrees * PI / 180) * reach]);

        for (int i = 0; i < arms; i++)
        {
            // Each arm has seven numbers of its own, and each kind has 61. The largest offset in
            // use is 8 * 7 + 3 = 59, so no two arms or kinds share a noise value. More arms or
            // salts need larger factors.
            float GetArmNoise(int salt) => GetNoise(kind * 61 + i * 7 + salt);

            float angle = (i + 0.3f * GetArmNoise(0)) * step;
            float reach = 78 + 62 * GetArmNoise(1);
            float dropRadius = 10 + 14 * GetArmNoise(2);

            // Each arm adds a valley half a step before it and then two points for its blunt tip.
            // The points must go around in one direction, or the outline would cross itself.
            AddEdgePoint(angle - step * 0.5f, 52 + 16 * GetArmNoise(3));
            AddEdgePoint(angle - 5, reach * 0.8f);
            AddEdgePoint(angle + 5, reach * 0.8f);

            // The drops that fly furthest lose their connection to the stain.
            drops = drops.Union(Circle(0, reach > 124 ? -reach - 16 : -reach, dropRadius).Rotate(angle + 90));
        }

        var blot = Blob([.. edge]).Union(drops);
        var shade = new SKColor(0xffcfc9dc);
        pen.Fill(blot, shade);
        pen.FillInside(blot, blot.Move(-4, -6), SKColors.White);
        pen.FillInside(blot, Oval(-18, -20, 15, 7, -30), shade);
    }

    /// <summary>
    /// The position in this array becomes the number in the sprite name, so inserting or removing a
    /// piece renames those after it.
    /// </summary>
    static IEnumerable<Sprite> Gibs => new Action<Pen>[]
    {
        pen =>
        {
            var bone = Limb(-20, 0, 11, 20, 0, 11)
                .Union(Circle(-21, -7, 8))
                .Union(Circle(-21, 7, 8))
                .Union(Circle(21, -7, 8))
                .Union(Circle(21, 7, 8))
                .Rotate(-24);
            pen.FillShaded(bone, ToothTone);
        },
        pen =>
        {
            pen.FillShaded(Circle(0, 0, 21), Tone.FromRgb(0xfffaf0, 0.7f));
            pen.Fill(Circle(5, 3, 11), new SKColor(0xff4fae4a));
            pen.Fill(Circle(6, 4, 6), Tone.Ink);
        },
        pen => pen.FillShaded(CurvedPoly(-16, -18, 0, -26, 16, -18, 20, 4, 4, 26, -14, 8), ToothTone),
        pen => pen.FillShaded(Poly(5, -24, 6, -12, -20, 14, -18, 26, 2, 8, 20), Tone.FromRgb(0xd8d2e2)),
        pen => pen.FillShaded(Blob(-22, 4, -8, -14, 10, -20, 22, -4, 12, 16, -8, 18), Tone.FromRgb(0xf2eefa, 0.9f)),
        pen => pen.FillShaded(CurvedPoly(-24, 18, -22, -12, 20, -24, 10, -4, 14, 8, 2, 14), Tone.FromRgb(0xc9a27a)),
        pen => pen.FillShaded(Circle(0, 0, 13), Tone.FromRgb(0xf2eefa, 0.9f)),
        pen => pen.DrawAt(
            0, 0, 16, 0.42f, 0.42f, () => Skull.DrawSkull(pen, new Pose { Mouth = 0.4f }, ToothTone, ToothTone.Line)),
    }.Select((draw, i) => new Sprite($"fxGib_{i}", pen => pen.DrawOutlined(() => draw(pen), 4.5f)) { Sheet = "fx" });
}
