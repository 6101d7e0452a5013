/*
 * Creates the sprites of the Ghost Knight by drawing the hero's body in a pale outfit, together
 * with a sword, and tinting the result. `All` turns the hero's idle animation and two attacks
 * defined here into clips, one sprite per animation frame. When a sprite is drawn,
 * `DrawGhostKnight` looks up the grip for the frame, paints the light effects, and then draws
 * sword and body into a separate layer. The color filter applies to that layer as a whole when it
 * is restored, so what is drawn before it keeps its own colors.
 */
using static Art.HeroAnimations;
using static Art.HeroBody;
using static Art.PortraitSword;
using static Art.WeaponGrips;

namespace Art;

/// <summary>
/// The Ghost Knight, whom the hero summons with the soul shard. He uses the hero's body and animations.
/// </summary>
static class GhostKnight
{
    /// <summary>
    /// `Plate` makes the gloves use the trim color and gives cloth and trim their gloss. The colors
    /// are bright because `moonlight` tints them later: white comes out as 0.84 red with full green
    /// and blue, at 0.86 opacity.
    /// </summary>
    static readonly Outfit ghostOutfit = new(
        0, "Ghost Knight", ArmorStyle.Plate, 0xdbe4f0, 0x8fb4e0, 0xffffff, Headgear.Helm, ShoulderPads.Spikes,
        BackItem.Torn, 0xffffff);

    /// <summary>Turns bright colors into a transparent, pale blue light.</summary>
    static readonly SKColorFilter moonlight = SKColorFilter.CreateColorMatrix(
    [
        0.30f, 0.42f, 0.10f, 0, 0.02f,
        0.24f, 0.56f, 0.16f, 0, 0.14f,
        0.18f, 0.50f, 0.22f, 0, 0.34f,
        0, 0, 0, 0.86f, 0,
    ]);

    /// <summary>
    /// The Ghost Knight's usual attack. Unlike the hero, he winds up first, and hits in the third frame.
    /// </summary>
    static readonly HeroAnimation ghostAttack = new("attack", 6, HeroView.Away, 0.6f, HeroMood.Bold, false, "002210", new(
        (0.0f, RestAway with { Squash = 0.90f, Lean = -8, RightArm = -128, Weapon = -72, LeftArm = 34, RightLeg = 10 }),
        (0.2f, RestAway with { Squash = 0.80f, Lean = -16, RightArm = -150, Weapon = -68, LeftArm = 26, RightLeg = 26, Head = -6 }),
        (0.4f, RestAway with { Squash = 1.20f, Lean = 16, Rise = 26, RightArm = -160, Weapon = -30, LeftArm = 90, LeftLeg = 15, Head = -10, Power = 1.3f }),
        (0.6f, RestAway with { Squash = 0.92f, Lean = 16, Rise = 4, RightArm = -112, Weapon = 5, LeftArm = 96, LeftLeg = 28, Head = 4, Power = 0.8f }),
        (0.8f, RestAway with { Squash = 0.85f, Lean = 14, RightArm = -82, Weapon = 4, LeftArm = 76, LeftLeg = 24, Head = 4, Power = 0.5f }),
        (1.0f, RestAway with { Squash = 1.02f, Lean = 5, RightArm = -52, Weapon = -70, LeftArm = 40, LeftLeg = 8 })));

    /// <summary>
    /// The Ghost Knight's special attack: he leaps up, and smashes his sword onto the ground in the third frame.
    /// </summary>
    static readonly HeroAnimation ghostSmash = new("special", 6, HeroView.Away, 0.6f, HeroMood.Bold, false, "012100", new(
        (0.0f, RestAway with { Squash = 0.72f, Lean = -6, RightArm = -64, Weapon = 36, LeftArm = 60, Head = -6 }),
        (0.2f, RestAway with { Squash = 1.14f, Lean = -5, Rise = 62, RightArm = -152, Weapon = -38, LeftArm = 92, LeftLeg = 34, RightLeg = 20, Head = -8, Power = 1 }),
        (0.4f, RestAway with { Squash = 0.78f, Lean = 15, RightArm = -106, Weapon = -20, LeftArm = 98, LeftLeg = 30, Head = 8, Power = 1 }),
        (0.6f, RestAway with { Squash = 0.86f, Lean = 13, Rise = 6, RightArm = -94, Weapon = 5, LeftArm = 88, LeftLeg = 24, Head = 4, Power = 0.9f }),
        (0.8f, RestAway with { Squash = 0.90f, Lean = 10, RightArm = -78, Weapon = -38, LeftArm = 62, LeftLeg = 16, Power = 0.4f }),
        (1.0f, RestAway with { Squash = 1.04f, Lean = 3, RightArm = -46, Weapon = -88, LeftArm = 36 })));

    /// <summary>
    /// The left attack reuses the poses of `ghostAttack` and is only mirrored while drawing.
    /// `Single` throws unless exactly one of the hero's animations is named "idle".
    /// </summary>
    public static IEnumerable<Sprite> All =>
    [
        .. CreateGhostClip("idle", Animations.Single(animation => animation.Name == "idle")),
        .. CreateGhostClip("attack", ghostAttack),
        .. CreateGhostClip("attackLeft", ghostAttack, isMirrored: true),
        .. CreateGhostClip("special", ghostSmash),
    ];

    /// <summary>
    /// The frame number goes into both the sprite's name and its drawing callback, so `attackLeft`
    /// yields `GhostKnight_attackLeft_0` to `GhostKnight_attackLeft_5`.
    /// </summary>
    static IEnumerable<Sprite> CreateGhostClip(string name, HeroAnimation animation, bool isMirrored = false) =>
        Enumerable.Range(0, animation.Frames).Select(frame =>
            new Sprite($"GhostKnight_{name}_{frame}", pen => DrawGhostKnight(pen, animation, frame, isMirrored))
            {
                Sheet = "GhostKnight",
            });

    static void DrawGhostKnight(Pen pen, HeroAnimation animation, int frame, bool isMirrored)
    {
        var grip = GetGrip(animation, frame);
        using var ghostlyPaint = new SKPaint { ColorFilter = moonlight };
        // A negative horizontal stretch mirrors everything inside, including the glow, the sword
        // and its trail. The size stays 1.15 times the hero's either way.
        pen.DrawAt(0, 0, degrees: 0, stretchX: isMirrored ? -1.15f : 1.15f, stretchY: 1.15f, () =>
        {
            pen.DrawGlow(0, -110, 120, new SKColor(0x7080c8ff));
            // The shockwave starts with the impact in frame 2. Frames 2 to 5 give a progress of 0,
            // 1/3, 2/3 and 1; the divisor must be a float, or the steps in between would be cut to
            // 0.
            if (animation == ghostSmash && frame >= 2) DrawShockwave(pen, (frame - 2) / 3f);
            // Sword and body are combined at full opacity first, and become transparent only
            // together. With the filter on single shapes, the sword would shine through the body.
            // The layer needs the matching `Restore` below, before the enclosing transformation
            // ends.
            pen.Canvas.SaveLayer(ghostlyPaint);
            pen.DrawAt(grip.X, grip.Y, degrees: grip.Degrees, stretchX: 1.2f, stretchY: 1.2f, () =>
            {
                // The trail shares the sword's transformation, so it turns with the grip, and it
                // lies behind the blade.
                if (grip.WeaponState == '2') DrawSwordTrail(pen);
                pen.DrawOutlined(() => DrawSword(pen));
            });
            // The body comes after the sword and covers it where they overlap.
            DrawHero(pen, ghostOutfit, animation.GetFrame(frame));
            pen.Canvas.Restore();
        });
    }

    /// <summary>Draws a ring on the ground that grows and gets thinner.</summary>
    static void DrawShockwave(Pen pen, float progress)
    {
        // While the progress goes from 0 to 1, the radius grows from 90 to 150 and the line thins
        // from 37 to 3. The added 3 keeps the ring visible in the last frame.
        float radius = 90 + 60 * progress;
        float width = 34 * (1 - progress) + 3;
        // The vertical squeeze turns the circle into an ellipse that seems to lie flat on the
        // ground.
        pen.DrawAt(0, 0, degrees: 0, stretchX: 1, stretchY: 0.42f, () =>
        {
            pen.DrawLine(Circle(0, 0, radius), new SKColor(0xb09fc8ff), width);
            pen.DrawLine(Circle(0, 0, radius), SKColors.White, width * 0.4f);
        });
    }

    /// <summary>Draws the crescent behind the sword in mid-swing.</summary>
    static void DrawSwordTrail(Pen pen)
    {
        // The wide blue crescent must come first, since the white one is painted on top of it as a
        // bright core.
        foreach (var (width, color) in new[] { (64f, new SKColor(0xff9fc8ff)), (34f, SKColors.White) })
        {
            // Both crescents taper to a width of 1 at the same point. At the start, the blue one's
            // center is at Y = -120.8 and the white one's at -129.8, so the white core lies toward
            // the outer edge.
            var arc = Tube.Create(
                0, -140 + width * 0.3f, width, -84, -104 + width * 0.1f, width * 0.8f,
                -136, -24, width * 0.4f, -132, 50, 1);
            pen.Fill(arc, color);
        }
    }
}
