/*
 * Renders the Ghost Knight's sprites by drawing the hero in another outfit and passing the result
 * through a color filter. GhostKnight lists the clips, CreateGhostClip makes one sprite per frame,
 * and DrawGhostKnight paints it: glow and shockwave first, then sword and knight together in a
 * filtered layer. The sprites hold callbacks, so the painting happens only when a sprite is drawn.
 */
namespace Art;

// The Ghost Knight, whom the hero summons with the soul shard. He uses the hero's body and animations.
public static partial class Hero
{
    /// <summary>
    /// These colors are not the ones that appear, since everything in this outfit goes through
    /// moonlight. White comes out with red at 0.84, green and blue at their maximum and an opacity
    /// of 0.86, while black becomes a dark blue (0.02, 0.14, 0.34).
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
    /// Single throws unless exactly one animation is called "idle". The two attack clips share one
    /// animation, and the left one is only mirrored.
    /// </summary>
    static IEnumerable<Sprite> GhostKnight =>
    [
        .. CreateGhostClip("idle", animations.Single(animation => animation.Name == "idle")),
        .. CreateGhostClip("attack", ghostAttack),
        .. CreateGhostClip("attackLeft", ghostAttack, isMirrored: true),
        .. CreateGhostClip("special", ghostSmash),
    ];

    /// <summary>
    /// Frame numbers start at 0 and become part of the sprite's name, as in GhostKnight_attack_0.
    /// All clips go to the same sheet, so their names must differ.
    /// </summary>
    static IEnumerable<Sprite> CreateGhostClip(string name, HeroAnimation animation, bool isMirrored = false) =>
        Enumerable.Range(0, animation.Frames).Select(frame =>
            new Sprite($"GhostKnight_{name}_{frame}", pen => DrawGhostKnight(pen, animation, frame, isMirrored))
            {
                Sheet = "GhostKnight",
            });

    static void DrawGhostKnight(Pen pen, HeroAnimation animation, int frame, bool isMirrored)
    {
        // The grip holds position, angle and weapon state for this frame. The sword is placed by
        // it separately, before the knight is drawn, so his body covers the sword where they
        // overlap.
        var grip = GetGrip(animation, frame);
        // The paint is needed until the layer is restored, and is disposed when the method ends.
        using var ghostlyPaint = new SKPaint { ColorFilter = moonlight };
        // A negative horizontal stretch flips the whole picture, including sword and trail. The
        // sword is enlarged by 1.2 within this, so by 1.38 in all.
        pen.DrawAt(0, 0, degrees: 0, stretchX: isMirrored ? -1.15f : 1.15f, stretchY: 1.15f, () =>
        {
            pen.DrawGlow(0, -110, 120, new SKColor(0x7080c8ff));
            // Frames 2 to 5 give a progress of 0, 1/3, 2/3 and 1. A longer animation would need
            // another divisor, since the ring's width turns negative soon after 1.
            if (animation == ghostSmash && frame >= 2) DrawShockwave(pen, (frame - 2) / 3f);
            // Sword and knight are first painted opaquely into this layer and then filtered as one
            // picture. Filtering each shape by itself would let the sword shine through the body.
            // Glow and shockwave stay outside and keep their own colors.
            pen.Canvas.SaveLayer(ghostlyPaint);
            pen.DrawAt(grip.X, grip.Y, degrees: grip.Degrees, stretchX: 1.2f, stretchY: 1.2f, () =>
            {
                // State 2 is the blurred swing, compared as a character because the states are
                // stored in a string. The trail lies behind the sword.
                if (grip.WeaponState == '2') DrawSwordTrail(pen);
                pen.DrawOutlined(() => DrawSword(pen));
            });
            Draw(pen, ghostOutfit, animation.GetFrame(frame));
            // Ends the layer, which applies the filter. It must match the SaveLayer above, or
            // later drawing would end up in the layer too.
            pen.Canvas.Restore();
        });
    }

    /// <summary>Draws a ring on the ground that grows and gets thinner.</summary>
    static void DrawShockwave(Pen pen, float progress)
    {
        // From progress 0 to 1, the radius grows from 90 to 150 while the width shrinks from 37 to
        // 3. The vertical stretch of 0.42 flattens the circle, so that it seems to lie on the
        // ground.
        float radius = 90 + 60 * progress;
        float width = 34 * (1 - progress) + 3;
        pen.DrawAt(0, 0, degrees: 0, stretchX: 1, stretchY: 0.42f, () =>
        {
            pen.DrawLine(Circle(0, 0, radius), new SKColor(0xb09fc8ff), width);
            pen.DrawLine(Circle(0, 0, radius), SKColors.White, width * 0.4f);
        });
    }

    /// <summary>Draws the crescent behind the sword in mid-swing.</summary>
    static void DrawSwordTrail(Pen pen)
    {
        // The wide blue band comes first and the narrow white one on top, as its bright core. Both
        // taper to a width of 1 at the same end point.
        foreach (var (width, color) in new[] { (64f, new SKColor(0xff9fc8ff)), (34f, SKColors.White) })
        {
            // All widths and offsets derive from the band's width. The blue band starts at y
            // -120.8 and narrows from 64 over 51.2 and 25.6, and the white one starts at -129.8.
            var arc = Tube.Create(
                0, -140 + width * 0.3f, width, -84, -104 + width * 0.1f, width * 0.8f,
                -136, -24, width * 0.4f, -132, 50, 1);
            pen.Fill(arc, color);
        }
    }
}
