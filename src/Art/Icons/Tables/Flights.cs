/*
 * Turns drawing functions into numbered animation frames on the "flights" sheet. Shot calls a
 * function once per frame with a time from 0 up to, but not including, 1, scales the result and
 * passes it to CreateShotSprite, which adds the outline. Lit builds on Shot for bombs and animates
 * only their spark, while Wake, Gust and Streamers use the same time to move flames and wind. A
 * spin loops smoothly when its full angle matches the symmetry of the figure, such as 72 degrees
 * for five repeated bolts or 90 for the four blades of the shuriken.
 */
using static Art.Ink.Figure;

namespace Art;

public static partial class Icons
{
    /// <summary>
    /// Projectiles of the hero, his spells, pets and gadgets. They fly upwards and rotate around their center, and look
    /// like the icons of the same things.
    /// </summary>
    static IEnumerable<Sprite> Flights =>
    [
        // Magic
        .. Shot("MagicMissile", 4, 0.62f, t => Wake(Purple, Pink, t) + Spark(Yellow).At(0, -6, 1, t * 72)),
        .. Shot("IceProjectile", 4, 0.6f, t => Wake(Sky, Snow, t) + Shard(Ice).At(0, -14, 1.1f)),
        .. Shot("FlakeProjectile", 4, 0.56f, t => Flake(Ice).Rotate(t * 60)),
        .. Shot("Fireball", 4, 0.8f, t => Wake(Red, Orange, t, 1.25f) + Ember(Orange)),
        .. Shot("Iceblast", 4, 0.8f, t =>
            Wake(Blue, Ice, t, 1.1f)
            + Shard(Ice).At(0, -52, 0.5f).RepeatAround(6, t * 60)
            + Flake(Sky).Scale(0.72f)),
        .. Shot("Poison", 4, 0.6f, t =>
            Wake(Green, Lime, t)
            + Orb(Lime)
            + Skull(Lime.Lighter(0.6f), Dark).Scale(0.56f)
            + Shaded(Circle(34, 40 - t * 30, 9 - t * 4), Lime, 2.4f)
            + Shaded(Circle(-38, 54 - t * 24, 7 - t * 3), Lime, 2.4f)),
        .. Shot("LightningBall", 4, 0.85f, t =>
            Bolt(Yellow).At(0, -58, 0.56f, 12).RepeatAround(5, t * 72)
            + Orb(Blue).Scale(0.95f)
            + Bolt(Yellow.Lighter(0.4f)).At(0, 0, 0.6f, t > 0.4f ? 14 : -8)),
        .. Shot("Death", 4, 0.72f, t =>
            Wake(Purple, Pink, t, 1.35f)
            + Skull(Bone, Pink.Base).At(0, -4, 0.95f, Sin(t * Tau) * 7)),
        .. Shot("PetActionDragon", 4, 0.56f, t => Wake(Wine, Red, t, 1.2f) + Ember(Red)),
        .. Shot("FlameStaff", 4, 0.66f, t =>
            Fire(Red, Yellow).At(0, -40, 0.62f).RepeatAround(5, t * 72)
            + Ember(Orange).Scale(0.66f)),

        // Wind, as wide as the enemies that it pushes away
        .. Shot("WindRod", 4, 1, t => Gust(Ice, t).Stretch(1.8f, 1.3f)),
        .. Shot("HerosWindRod", 4, 1, t => Gust(Sky, t).Stretch(3, 2) + Twinkle(White).At(-100 + 150 * t, -64, 0.4f)),

        // Thrown weapons
        .. Shot("NinjaStar", 3, 0.62f, t => Shuriken(Steel).Rotate(t * 90)),
        .. Shot("ThrowingAxe", 8, 0.72f, t => Hatchet.At(0, 26).Rotate(t * 360)),
        .. Shot("DaggerFan", 1, 0.62f, _ => ThrownDagger.Rotate(-38).At(0, 20)),
        .. Shot("Snowball", 4, 0.62f, t =>
            Shaded(Circle(0, 0, 46), Snow)
            + (Fill(Oval(-14, -18, 9, 5), Ice.Base)
                + Fill(Oval(18, 8, 9, 6), Ice.Base)
                + Fill(Oval(-14, 20, 6, 4), Ice.Base)).Rotate(t * 360)
            + Shaded(Circle(-34, 56 + 12 * t, 8 - 4 * t), Snow)
            + Shaded(Circle(28, 66 + 10 * t, 6 - 3 * t), Snow)),
        .. Shot("BoomerangBasic", 8, 0.8f, t => Boomerang(Wood, Cream, Nothing).Rotate(t * 360)),
        .. Shot("Boomerang", 8, 0.95f, t => Boomerang(Blue, Gold.Lighter(0.1f), Gem(Red)).Rotate(t * 360)),
        .. Shot("HerosBow", 1, 0.72f, _ => Arrow(Tan, Steel, Red).Rotate(-90)),
        .. Shot("HerosBowEpic", 4, 0.8f, t =>
            Wake(Sky, Snow, t, 0.8f).At(0, 26, 0.62f)
            + Arrow(Tan, Gold, Blue).Rotate(-90)),
        .. Shot("SlingShot", 4, 0.44f, t => Rock(Stone).Rotate(t * 360)),
        .. Shot("SlingShotEpic", 4, 0.46f, t => Bomb(Black, Iron).Rotate(t * 360)),
        .. Wreck.Select((piece, i) => CreateShotSprite($"Debris_{i}", piece.Scale(0.6f))),

        // Bombs with a burning fuse
        .. Lit("Bomb", 0.72f, Bomb(Black, Iron)),
        .. Lit("MegaBomb", 1.05f, Bomb(Black, Red) + Skull(Bone, Red.Base).At(0, 14, 0.6f)),
        .. Lit("HolyBomb", 0.82f, Wings(Snow) + Bomb(Gold, Snow) + Cross(Snow).At(0, 12, 0.5f)),
        .. Lit("OrnamentBomb", 0.76f, Ornament, 2, -6),
        .. Lit("BombBrigade", 0.62f, Recruit(Green)),
        .. Lit("MegaBombBrigade", 0.86f, Recruit(Red) + Crown(Gold, Red).At(0, -44, 0.4f)),

        // Falling from the sky
        .. Shot("Starburst_comet", 4, 1, t =>
            Streamers(t)
            + Spark(Yellow).At(0, 0, 1.15f, t * 72)
            + Fill(Circle(0, 0, 18), White)),
    ];

    /// <summary>
    /// The position in this array becomes the number in the sprite name, from Debris_0 to Debris_3,
    /// so inserting or reordering pieces renames the sprites.
    /// </summary>
    static Figure[] Wreck =>
    [
        Rock(Stone),
        Shaded(Poly(4, -50,-12, 44,-20, 52,2, 40,16, -46,14, -56,2), Wood)
            + Line(SvgPath("M-40 0L30 -6"), Wood.Line, 3.5f),
        Shaded(Oval(0, 0, 36, 40), Wood)
            + Shaded(Box(-40, -8, 40, 8, 4), Iron)
            + Line(SvgPath("M-12 -36V36M12 -36V36"), Wood.Line, 3),
        Leaf(Green).Rotate(50) + Leaf(Lime).At(10, 14, 0.7f, 130),
    ];

    /// <summary>
    /// Four frames get the times 0, 0.25, 0.5 and 0.75. Time 1 is left out because it would repeat
    /// frame 0 in a loop, and the cast to float prevents integer division from making every time 0.
    /// A single frame gets time 0. The names end in the frame number, as in Fireball_0 to
    /// Fireball_3.
    /// </summary>
    static IEnumerable<Sprite> Shot(string name, int frames, float size, Func<float, Figure> drawing) =>
        Enumerable.Range(0, frames)
            .Select(frame => CreateShotSprite($"{name}_{frame}", drawing(frame / (float)frames).Scale(size)));

    static Sprite CreateShotSprite(string name, Figure drawing) => new(name, Outlined(drawing)) { Sheet = "flights" };

    /// <summary>
    /// Returns an action that draws later, when it is given a pen. The figure is already scaled by
    /// then, so the outline setting of 5 is the same for small and large projectiles.
    /// </summary>
    static Action<Pen> Outlined(Figure drawing) => pen => pen.DrawOutlined(() => drawing.Draw(pen), 5);

    /// <summary>
    /// The bomb figure is built once and shared by the four frames. The offset x and y moves the
    /// spark for a bomb whose fuse does not end where the default Fuse does.
    /// </summary>
    static IEnumerable<Sprite> Lit(string name, float size, Figure bomb, float x = 0, float y = 0)
    {
        return Shot(name, 4, size, t =>
        {
            // The exact comparison works because Lit always asks for four frames, whose times are
            // exact in binary. Another frame count could miss these values and stop the flicker.
            // Frames 1 and 3 are large, frames 0 and 2 small: the outer radius switches between
            // 26.25 and 17.85.
            float flare = t is 0.25f or 0.75f ? 1.25f : 0.85f;
            // Drawn over the still spark of the fuse, at (39, -65) plus the offset. The stars turn
            // 22.5 and 15 degrees per frame; after a full cycle, 90 and 60 degrees bring their
            // eight and six points back into place.
            return bomb + Shaded(Star(39 + x, -65 + y, 8, 21 * flare, 9 * flare, 1, t * 90), Orange, 2.4f)
                + Fill(Star(39 + x, -65 + y, 6, 12 * flare, 6 * flare, 1, t * 60), Yellow.Light);
        });
    }

    /// <summary>
    /// The brighter circles move up and to the left as they shrink, so the ball looks lit from
    /// there. Only the outermost color depends on the tone.
    /// </summary>
    static Figure Ember(Tone tone) =>
        Shaded(Circle(0, 0, 44), tone)
        + Fill(Circle(-2, -4, 31), Yellow.Base)
        + Fill(Circle(-5, -8, 17), Yellow.Lighter(0.7f).Light);

    /// <summary>Draws flames that trail behind a projectile.</summary>
    static Figure Wake(Tone outer, Tone inner, float time, float length = 1)
    {
        // The three waves are 2 radians apart, about a third of a turn, so the tongues do not
        // stretch together. Each completes one cycle over the frames and therefore loops without a
        // jump.
        float leftSway = Sin(time * Tau) * 14;
        float middleSway = Sin(time * Tau + 2) * 14;
        float rightSway = Sin(time * Tau + 4) * 14;

        // The flames point down, away from the direction of flight. Width scales the sides and
        // distance the length, but the top edge stays at y = -8, so a shorter wake still starts at
        // the projectile. In frame 0 at full size, the middle tip lies at y = 118 + 12.7, or about
        // 131.
        SKPath Tongues(float width, float distance) => Poly(
            5, -40 * width, -8, -42 * width, 34 * distance, -30 * width, (78 + leftSway) * distance,
            -18 * width, 48 * distance, leftSway * 0.4f, (118 + middleSway) * distance, 17 * width, 48 * distance,
            29 * width, (80 + rightSway) * distance, 42 * width, 34 * distance, 40 * width, -8);

        // The inner flame takes the same sway at 62% of the width and 70% of the length, so it
        // moves with the outer one and leaves a colored border.
        return Shaded(Tongues(1, length), outer) + Fill(Tongues(0.62f, length * 0.7f), inner.Base);
    }

    /// <summary>Draws a curved gust of wind.</summary>
    static Figure Gust(Tone air, float time) =>
        Shaded(Tube.Create(-62,26,4, -34,-8,17, 0,-22,24, 34,-8,17, 62,26,4), air)
        + Fill(Tube.Create(-44,12,2, -20,-8,7, 6,-13,9, 30,-2,3), White)
        + Shaded(Tube.Create(-40,48 + 8 * time,3, -16,24 + 8 * time,11, 12,18 + 8 * time,13, 38,42 + 8 * time,3),
            air.Lighter(0.3f));

    /// <summary>Draws the long tail of a comet.</summary>
    static Figure Streamers(float time)
    {
        // The tail has three tips, up and to the right, and only their x moves. In frame 0 at full
        // size they lie at (150, -150), (202, -118) and (138, -50). The first and last sway in
        // opposite directions and the middle one runs a quarter cycle ahead of the first, so the
        // tail flutters instead of sliding as a whole.
        SKPath Tail(float width, float distance) => Poly(
            4, -30 * width, -32 * width, 10, -58 * width, (150 + 16 * Sin(time * Tau)) * distance, -150 * distance,
            84 * distance, -62 * distance, (190 + 12 * Cos(time * Tau)) * distance, -118 * distance,
            72 * distance, -26 * distance, (138 - 14 * Sin(time * Tau)) * distance, -50 * distance, 48 * width, 20,
            16 * width, 40 * width);

        // The layers go from largest to smallest, since a larger one drawn later would hide the
        // hotter colors near the head.
        return Shaded(Tail(1, 1), Red) + Fill(Tail(0.78f, 0.8f), Orange.Base) + Fill(Tail(0.5f, 0.56f), Yellow.Base);
    }
}
