/*
 * Composes figures from parts, where later parts of a sum lie over earlier ones, and turns them
 * into sprites for the sheet "roadside". CreateStandingSprite fits a figure to a size and sets its
 * lowest point near the ground. The frames of the bursting globe skip that step and share one
 * fixed scale and position, because fitting each frame would shrink the globe as its shards fly
 * apart.
 */
#pragma warning disable format // Keep the coordinates in pairs, such as 10,20.
using static Art.Icons;
using static Art.Ink.Figure;

namespace Art;

/// <summary>Events beside the road: fallen adventurers, lost items, and a globe to tap.</summary>
static class RoadsideEvents
{
    /// <summary>
    /// Each read builds the figures and sprites anew. The whole globe has pictures for 0, 1 and 2
    /// taps, and the burst has frames 0 to 4.
    /// </summary>
    public static IEnumerable<Sprite> All =>
    [
        CreateStandingSprite(
            "EventItem_Hero",
            FallenAdventurer(
                Sword(Straight(steel), Bar(bronze), red, Ball(bronze)).Rotate(138).At(46, -24, 0.9f),
                Ribbon(teal).At(-20, -36, 0.5f, -20),
                Pouch(leather, gold, Nothing)),
            170),
        CreateStandingSprite(
            "EventItem_Mage",
            FallenAdventurer(
                Staff(wood, gold, MountedGem(Orb(sky), gold)).Rotate(-18).At(48, -14, 0.9f),
                Hat(purple, gold, Spark(yellow)).At(-2, -50, 0.86f, -8),
                OpenBook(purple, Nothing).Scale(0.8f)),
            180),
        CreateStandingSprite(
            "EventItem_Knight",
            FallenAdventurer(
                Shield(blue, Spark(gold), silver).At(48, -4, 0.8f, 14),
                Helmet(steel, red).At(0, -12, 1.06f),
                Sack(leather, red, GoldCoin, Heap(GoldCoin).Scale(0.62f))),
            170),
        CreateStandingSprite("EventItem_Note", Letter, 110),
        CreateStandingSprite("EventItem_Quest", Scroll(ExclamationMark(red).Scale(1.15f), wine), 115),
        CreateStandingSprite("EventItem_Revive", Wing(ice).At(50, -26, 1, -6).MirroredPair + FairyFace(pink) + Twinkles, 130),
        CreateStandingSprite("EventItem_RuneTablet", RuneTablet, 130),
        CreateStandingSprite("EventItem_KeyItemLeash", Leash, 110),
        CreateStandingSprite("EventItem_KeyItemWhistle", PetWhistle, 110),
        CreateStandingSprite("EventItem_KeyItemEpicWallet", EpicWallet, 110),
        CreateStandingSprite("EventItem_KeyItemGladiatorsCoin", Coin(bronze, Helmet(bronze, red).Scale(1.25f)).Rotate(-8), 110),
        CreateStandingSprite("EventItem_KeyItemSorcerersMark", SorcerorsMark, 110),
        CreateStandingSprite("EventItem_KeyItemWanderersTrinket", WanderersTrinket, 115),
        CreateStandingSprite("EventItem_KeyItemWorldMap", Icons.WorldMap.Rotate(-8), 120),

        .. Enumerable.Range(0, 3).Select(taps => CreateStandingSprite($"BreakableGlobe_{taps}", CrackedGlobe(taps), 170)),
        .. Enumerable.Range(0, 5).Select(frame =>
            new Sprite(
                $"BreakableGlobe_break_{frame}",
                Outlined(BurstingGlobe(frame).Scale(1.3f).At(0, -84))) { Sheet = "roadside" }),
    ];

    /// <summary>
    /// Returns a sprite that stands on the ground. <paramref name="side"/> is the length of its longest side.
    /// </summary>
    public static Sprite CreateStandingSprite(string name, Figure drawing, float side)
    {
        // The 14 leaves 7 on each side for the outline of 5.5. With a side of 110, the drawing
        // itself gets 96.
        var fitted = drawing.Fit(side - 14);
        float foot = fitted.Bounds.Bottom;
        return new Sprite(name, pen =>
        {
            pen.DrawGroundShadow(0, -4, side * 0.4f);
            // Moves the lowest point to y = -5 wherever the figure's origin is: with foot at 48
            // the shift is -53. The outline then fills the gap down to the ground.
            pen.DrawAt(0, -foot - 5, () => pen.DrawOutlined(() => fitted.Draw(pen), 5.5f));
        }) { Sheet = "roadside" };
    }

    /// <summary>Draws a skeleton that sits on the ground with its belongings.</summary>
    static Figure FallenAdventurer(Figure arm, Figure hat, Figure goods) =>
        arm
        + Shaded(SvgPath("M-44 62C-50 20 -30 -2 0 -2C30 -2 50 20 44 62Z"), slate)
        + Line(SvgPath("M0 18C-14 16 -26 20 -32 28M0 32C-14 30 -26 34 -33 42"), bone.Base, 7).MirroredPair
        + LongBone.At(-36, 60, 0.5f, 40)
        + LongBone.At(20, 64, 0.5f, 52)
        + Skull().At(-2, -26, 0.8f, -8)
        + hat
        + goods.At(-52, 46, 0.52f, -8);

    /// <summary>Draws a glass globe with more cracks after each tap.</summary>
    static Figure CrackedGlobe(int taps)
    {
        var globe =
            Shaded(SvgPath("M-40 46C-34 34 34 34 40 46L50 66H-50Z"), gold)
            + Glow(0, 0, 78, new(0x90b0e8ff))
            + Shaded(Circle(0, 0, 54), sky)
            + Swirl(snow).At(0, 2, 0.62f)
            + Fill(Circle(-14, -22, 4), white)
            + Fill(Circle(24, 18, 3), white)
            + Glint(-24, -26, 15, 42);
        // The cracks add up, so two taps show both sets. The second set starts from corners of the
        // first, at 4,-28 and 10,2, and has to follow if those points move.
        if (taps > 0) globe += Line(SvgPath("M12 -52L4 -28L20 -16L10 2"), white, 5);
        if (taps > 1) globe += Line(SvgPath("M4 -28L-18 -14L-14 12L-40 24M10 2L30 14L24 40M-14 12L0 30"), white, 5);
        return globe;
    }

    /// <summary>
    /// Draws the globe as it bursts: the glass flies apart and falls, and the base jumps up and lands again.
    /// </summary>
    static Figure BurstingGlobe(int frame)
    {
        // The stand's height in the sum below is 56 - rise, which gives 56, 30, 22, 46 and 60 for
        // the five frames. It shrinks only in the last two.
        var (rise, tilt, size) = frame switch
        {
            0 => (0, 0, 1),
            1 => (26, 10, 1),
            2 => (34, 22, 1),
            3 => (10, 32, 0.7f),
            _ => (-4, 40, 0.35f),
        };
        // This is the base from CrackedGlobe, moved up by 56 to center it on the origin, so that
        // it tilts around its own middle. Frame 0 puts it back exactly where it was; change both
        // paths together.
        var stand = Shaded(SvgPath("M-40 -10C-34 -22 34 -22 40 -10L50 10H-50Z"), gold);

        // The flash opens from the inside, until only the tips of its rays are left.
        var flash = frame switch
        {
            0 => Explosion(sky, snow).Scale(1.25f),
            1 => Shaded(Star(0, 0, 11, 104, 62, 2, 8).Subtract(Star(0, 0, 11, 66, 42, 2, 8)), sky)
                + Fill(Star(0, 0, 11, 88, 54, 2, 8).Subtract(Star(0, 0, 11, 70, 45, 2, 8)), white),
            2 => Overlay(Star(0, 0, 11, 112, 56, 2, 8).Subtract(Circle(0, 0, 88)), white),
            _ => Nothing,
        };

        float time = frame / 4f;
        // The root makes the glass shoot out fast and then slow down: spread is 0.62, 0.87, 0.97,
        // 1.05 and 1.12.
        float spread = 0.62f + 0.5f * Sqrt(time);
        var glass = Combine(11, i =>
        {
            var shape = (i % 3) switch
            {
                0 => Poly(2, -16,-10, 4,-22, 18,6, -4,16),
                1 => Poly(2, -9,-17, 10,-9, 2,20),
                _ => Poly(2, -20,-4, 12,-12, 16,6, -8,10),
            };
            // Each shard has its own eleventh of the circle, shifted by noise. The noise depends
            // on i and not on the frame, so that a shard keeps its direction, reach and turn
            // throughout the burst.
            var (sin, cos) = SinCos((i + 0.7f * GetNoise(i)) * Tau / 11);
            float reach = (62 + 76 * GetNoise(i + 3)) * spread;
            float turn = (i % 2 == 0 ? 1 : -1) * (60 + 160 * GetNoise(i + 5));
            // Shards keep their size up to frame 2, then shrink to about 0.78 and 0.5. The formula
            // would give 0.99 at frame 2, so the change starts without a jump.
            float melting = frame < 3 ? 1 : 1.15f - 0.65f * time * time;
            // The circle is flattened to 0.8 of its height, and the fall adds 0, 4, 16, 36 and 64
            // to y, faster with each frame.
            return Shaded(shape, ice, 2.6f)
                .At(cos * reach, sin * reach * 0.8f + 64 * time * time, (0.65f + 0.65f * GetNoise(i + 7)) * melting,
                    i * 50 + time * turn);
        });

        // The flash lies behind the stand, and the glass flies in front of both.
        return flash + stand.At(0, 56 - rise, size, tilt) + glass;
    }
}
