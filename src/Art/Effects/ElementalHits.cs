/*
 * Draws short animations of hits, one method for each element, which All binds to sprite names
 * with five frames each. The methods compute size, distance and fall of each piece directly from
 * time, so no frame depends on an earlier one. Pieces pass their index to GetNoise, which ties
 * their irregularity to the piece and not to the moment; lightning also mixes in the frame,
 * because its arcs should jump. Layers are filled from the largest to the smallest, so the bright
 * cores end up on top. Many time limits also end a shape before its shrinking radius would reach
 * zero.
 */
using static Art.Colors;
using static Art.DustClouds;
using static Art.EffectSprites;

namespace Art;

/// <summary>
/// Effects of hits by fire, ice and other elements. Each starts at full size, and breaks up into shapes of its element.
/// </summary>
static class ElementalHits
{
    public static IEnumerable<Sprite> All =>
    [
        .. CreateEffect("HitEffect_Fire", 5, DrawFireHit),
        .. CreateEffect("HitEffect_Poison", 5, DrawPoisonHit),
        .. CreateEffect("HitEffect_Ice", 5, DrawIceHit),
        .. CreateEffect("fxSnowballHit", 5, DrawSnowHit),
        .. CreateEffect("fxLightningballHit", 5, DrawLightningHit),
        .. CreateEffect("fxMagicMissileHit", 5, DrawMagicHit),
        .. CreateEffect("fxFairySpark", 5, DrawFairyDust),
    ];

    /// <summary>Draws tongues of fire that shoot out, curl upwards and shrink to sparks.</summary>
    static void DrawFireHit(Pen pen, float time)
    {
        // The roots move outwards while the tongues get shorter: start goes from 0 to 70, and
        // length from 84 to 10. That detaches the flames from the center.
        float start = 70 * time;
        float length = 84 - 74 * time;
        foreach (var (fraction, color) in new[] { (1f, Red), (0.76f, Orange), (0.5f, Yellow) })
        {
            var fire = new SKPath();
            // The core has to end before time 0.7, where 42 - 60 * time reaches zero. At the limit
            // of 0.4 its radius is still 18 in the red layer.
            if (time < 0.4f) fire = Circle(0, 0, (42 - 60 * time) * fraction);
            for (int i = 0; i < 9; i++)
            {
                float reach = length * (0.75f + 0.5f * GetNoise(i)) * fraction;
                // Neighbors bend in opposite directions. The bend is 8 at first, 12.5 at time 0.5
                // and 0 at time 1, when the tongues are mere sparks.
                float sway = (i % 2 == 0 ? 1 : -1) * (8 + 34 * time) * (1 - time);
                // The lift comes after the rotation, so that each tongue rises straight up,
                // whatever direction it points in.
                var tongue = ElementalShapes.Tongue(0, -start, (40 - 32 * time) * fraction, reach + 12 * fraction, sway)
                    .Rotate(i * 40 + 12 * GetNoise(i + 5))
                    .Move(0, -34 * time * time);
                fire = fire.Union(tongue);
            }

            pen.Fill(fire, color);
        }

        if (time < 0.3f) pen.Fill(Circle(0, 0, 30 - 50 * time), PaleYellow);
    }

    /// <summary>Draws a splash: a blot whose arms tear off as drops and fall.</summary>
    static void DrawPoisonHit(Pen pen, float time)
    {
        const int armCount = 8;
        float fall = 46 * time * time;
        float blot = 50 - 74 * time;
        // The blot is used up at about time 0.68. From then on the union starts with an empty
        // path, and no circle gets a negative radius.
        var splash = blot > 0 ? Circle(0, fall, blot) : new SKPath();

        for (int i = 0; i < armCount; i++)
        {
            // The drops fly with a thin tail, which is connected to the blot at first.
            var (sin, cos) = SinCos((i + 0.6f * GetNoise(i + 1)) * 2 * PI / armCount);
            float reach = (56 + 46 * GetNoise(i + 3)) * (1 + 0.5f * Sqrt(time));
            float size = (28 + 20 * GetNoise(i + 6)) * (1 - time * 0.82f);
            // The tail starts in the center and follows the drop until, at about time 0.55, it
            // stays at 72% of the reach. Its width falls from 34 to 16 and then drops to 1, which
            // makes the arm tear off.
            float tail = reach * Min(0.72f, time * 1.3f);
            float tailWidth = time < 0.3f ? 34 - 60 * time : 1;
            // The outer end falls 1.3 times as far as the tail, so the drops tilt downwards as
            // they fly. At time 0.5, fall is 11.5 and the outer end has sunk by about 15.
            var drop = Tube.Create(
                cos * tail, sin * tail + fall, tailWidth,
                cos * (tail + reach) / 2, sin * (tail + reach) / 2 + fall, size * 0.5f,
                cos * reach, sin * reach + fall * 1.3f, size);
            splash = splash.Union(drop);
        }

        pen.Fill(splash, new SKColor(0xff4f8f2e));
        pen.FillInside(splash, splash.Move(-4, -6), Venom);
        if (time < 0.3f) pen.Fill(Oval(-14, -16, 17 - 20 * time, 9 - 10 * time, -30), new SKColor(0xfff2ffc8));
    }

    /// <summary>Draws crystals that grow out of the middle and break into splinters.</summary>
    static void DrawIceHit(Pen pen, float time)
    {
        for (int i = 0; i < 10; i++)
        {
            float angle = i * 36 + 14 * GetNoise(i);
            float length = (i % 2 == 0 ? 112 : 78) * (1 - 0.84f * time);
            float halfWidth = (i % 2 == 0 ? 20 : 16) * (1.1f - time);
            // Until time 0.2 the crystals are whole and meet in the middle. Then they jump
            // outwards, to 35.5 at time 0.25, and begin to spin.
            float start = time < 0.2f ? 0 : 12 + 94 * time;
            float spin = time < 0.2f ? 0 : (GetNoise(i + 4) - 0.5f) * 220 * time;

            // Each splinter has a light and a dark side.
            float shoulder = -length * 0.6f;
            var whole = Poly(
                0.5f, 0, -length, halfWidth, shoulder, halfWidth * 0.5f, 0, -halfWidth * 0.5f, 0, -halfWidth, shoulder);
            // This is the left half of the whole splinter, up to its axis at x = 0. It must be
            // placed by the same steps as the whole, or the two sides come apart.
            var lightSide = Poly(0.5f, 0, -length, 0, 0, -halfWidth * 0.5f, 0, -halfWidth, shoulder);
            pen.Fill(PlaceSplinter(whole), IceBlue);
            pen.Fill(PlaceSplinter(lightSide), IceLight);

            // The order matters: the splinter spins around its own middle, moves away from the
            // center, turns to its direction, and only then falls. A fall before the last rotation
            // would pull each splinter in a different direction.
            SKPath PlaceSplinter(SKPath shape) => shape
                .Rotate(spin, 0, -length / 2)
                .Move(0, -start)
                .Rotate(angle)
                .Move(0, 40 * time * time);
        }

        if (time < 0.4f) pen.Fill(Star(0, 0, 6, 52 - 90 * time, 26 - 50 * time, 1, 10), SKColors.White);
    }

    /// <summary>Draws a snowball that bursts into lumps.</summary>
    static void DrawSnowHit(Pen pen, float time)
    {
        const int lumpCount = 11;
        var snow = new SKPath();
        // The ball is whole at first, then a thick ring with a hole slightly off its center. After
        // time 0.4 just the lumps are left.
        if (time < 0.2f)
            snow = Circle(0, 0, 62).WithBumps(44, 20);
        else if (time < 0.4f)
            snow = Circle(0, 4, 80).WithBumps(46, 20).Subtract(Circle(6, 0, 52).WithBumps(34, 10));

        for (int i = 0; i < lumpCount; i++)
        {
            var (sin, cos) = SinCos((i + 0.5f * GetNoise(i)) * 2 * PI / lumpCount);
            float reach = (i % 2 == 0 ? 92 : 66) * (0.9f + 0.55f * Sqrt(time));
            // Even lumps are small and fly far, odd ones are large and stay closer. The factor
            // ends at 0.1 and not at 0, so even the last frame has small lumps.
            float size = (i % 2 == 0 ? 17 : 25) * (1.1f - time);
            float y = sin * reach + 50 * time * time;
            snow = snow.Union(CreateSmallCloud(cos * reach, y, size, i));
        }

        pen.Fill(snow, new SKColor(0xff8cc8ee));
        pen.FillInside(snow, snow.Move(-5, -7), SKColors.White);
        // Subtracting a circle that is shifted to the upper left leaves a crescent of shade at the
        // lower right of the ball.
        if (time < 0.2f)
            pen.FillInside(snow, Circle(4, 6, 56).Subtract(Circle(-10, -12, 58)), new SKColor(0xffc4e4f8));
    }

    /// <summary>Draws arcs of lightning that jump to new places in each frame.</summary>
    static void DrawLightningHit(Pen pen, float time)
    {
        // The factor 4 belongs to the five frames that All requests: quarters of time become the
        // numbers 0 to 4. Rounding avoids that a time slightly below a quarter is cut down to the
        // previous number.
        int frame = (int)Round(time * 4);
        int arcCount = frame < 3 ? 7 : 5;
        // The inner ends leave the center after time 0.1 and reach 82.8 at time 1. The last value
        // of end, 104 * 0.8 = 83.2 without noise, still lies beyond that, so the arcs don't turn
        // inside out.
        float start = 92 * Max(0, time - 0.1f);
        float end = frame switch
        {
            0 => 104,
            1 => 126,
            2 => 122,
            3 => 118,
            _ => 104,
        };

        // Angle, reach and the last argument of Arc don't depend on the layer, so the three colors
        // follow the same bolts.
        foreach (var (width, color) in new[] { (30f, LightningViolet), (18f, Yellow), (7f, SKColors.White) })
        {
            for (int i = 0; i < arcCount; i++)
            {
                var (sin, cos) = SinCos((i + 0.5f * GetNoise(i + frame * 9)) * 2 * PI / arcCount + frame * 0.5f);
                float reach = end * (0.8f + 0.25f * GetNoise(i + frame * 5));
                var arc = ElementalShapes.Arc(
                    cos * start, sin * start, cos * reach, sin * reach, width * (1 - time * 0.75f), frame * 10 + i);
                pen.Fill(arc, color);
            }

            if (frame < 2)
            {
                float size = width + 22 - frame * 8;
                pen.Fill(Star(0, 0, 7, size, size * 0.55f, 1, frame * 20), color);
            }
        }
    }

    /// <summary>Draws a whirl of magic that spreads out and leaves small stars behind.</summary>
    static void DrawMagicHit(Pen pen, float time)
    {
        float reach = 66 + 44 * Sqrt(time);
        // Reaches zero shortly before time 0.75. After that the arms are skipped, and just the
        // small stars remain.
        float thickness = 1 - 1.8f * time * time;
        if (thickness > 0)
        {
            foreach (var (fraction, color) in new[] { (1f, Violet), (0.6f, Rose), (0.24f, SKColors.White) })
            {
                for (int i = 0; i < 5; i++)
                {
                    // The inner end moves towards the fixed outer end at reach, so the arms
                    // dissolve from the inside.
                    float start = reach * time;
                    var arm = Tube.Create(
                        0, -start, 26 * thickness * fraction,
                        reach * 0.3f, -start - (reach - start) * 0.5f, 38 * thickness * fraction,
                        reach * 0.16f, -reach, 0)
                        .Rotate(i * 72 + time * 150);
                    pen.Fill(arm, color);
                }
            }
        }

        if (time < 0.3f) pen.Fill(Star(0, 0, 5, 46 - 60 * time, 22 - 30 * time, 3, time * 150), SKColors.White);
        for (int i = 0; i < 6; i++)
        {
            var (sin, cos) = SinCos(i * PI / 3 + 0.5f + time);
            float distance = 70 + 50 * Sqrt(time);
            var star = Star(cos * distance, sin * distance, 5, 19 - 15 * time, 9 - 7 * time, 2, i * 30 + time * 90);
            pen.Fill(star, i % 2 == 0 ? Rose : Violet);
        }
    }

    /// <summary>Draws fairy dust: one large twinkle, and then many small ones that drift away.</summary>
    static void DrawFairyDust(Pen pen, float time)
    {
        // At the limit the size is still 8; it would become negative after time 0.86.
        if (time < 0.8f)
        {
            float size = 112 - 130 * time;
            pen.Fill(Star(0, 0, 4, size, size * 0.2f, 2, time * 60), Rose);
            pen.Fill(Star(0, 0, 4, size * 0.72f, size * 0.16f, 2, time * 60), SKColors.White);
        }

        for (int i = 0; i < 12; i++)
        {
            float distance = (58 + i * 4) * (0.9f + 0.5f * Sqrt(time));
            // i % 4 gives each quarter of the circle three sparks, while distance grows with i and
            // keeps them apart. Adding time turns them all by 57 degrees until time 1.
            var (sin, cos) = SinCos((i % 4 + 0.3f + 0.4f * GetNoise(i)) * PI / 2 + time);
            // Varies between 0.2 and 1, so a spark never vanishes completely. The term i * 2 keeps
            // the sparks from blinking together.
            float twinkle = 0.6f + 0.4f * Sin(i * 2 + time * 12);
            float size = (32 - 25 * time) * twinkle;
            var star = Star(cos * distance, sin * distance, 4, size, size * 0.24f, 1);
            pen.Fill(star, i % 3 == 0 ? PaleYellow : Rose);
        }
    }
}
