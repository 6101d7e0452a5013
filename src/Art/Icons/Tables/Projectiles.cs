/*
 * Turns a table of names, sizes and drawing functions into the sprites of flying things, collected
 * on one sheet. Projectile calls a drawing function once per frame with the time frame /
 * frameCount, so four frames get 0, 0.25, 0.5 and 0.75 but not 1, which would repeat the first
 * frame of a loop. The resulting Figure is scaled and wrapped in a Sprite, whose drawing action
 * runs later, when it gets a Pen. LitBomb adds a fuse on top of the same path, and Debris bypasses
 * the timing, since its pieces are separate drawings. Figures are joined with +, and later parts
 * cover earlier ones.
 */
#pragma warning disable format // Keep the coordinates in pairs, such as 10,20.
using static Art.Ink.Figure;

namespace Art;

public static partial class Icons
{
    /// <summary>
    /// Projectiles of the hero, his spells, pets and gadgets. They fly upwards and rotate around their center, and look
    /// like the icons of the same things.
    /// </summary>
    static IEnumerable<Sprite> Projectiles =>
    [
        // Magic
        .. Projectile("MagicMissile", 4, 0.62f, t => FlameTrail(purple, pink, t) + Spark(yellow).At(0, -6, 1, t * 72)),
        .. Projectile("IceProjectile", 4, 0.6f, t => FlameTrail(sky, snow, t) + Shard(ice).At(0, -14, 1.1f)),
        .. Projectile("FlakeProjectile", 4, 0.56f, t => Flake(ice).Rotate(t * 60)),
        .. Projectile("Fireball", 4, 0.8f, t => FlameTrail(red, orange, t, 1.25f) + Ember(orange)),
        .. Projectile("Iceblast", 4, 0.8f, t =>
            FlameTrail(blue, ice, t, 1.1f)
            + Shard(ice).At(0, -52, 0.5f).RepeatAround(6, t * 60)
            + Flake(sky).Scale(0.72f)),
        .. Projectile("Poison", 4, 0.6f, t =>
            FlameTrail(green, lime, t)
            + Orb(lime)
            + Skull(lime.Lighter(0.6f), dark).Scale(0.56f)
            + Shaded(Circle(34, 40 - t * 30, 9 - t * 4), lime, 2.4f)
            + Shaded(Circle(-38, 54 - t * 24, 7 - t * 3), lime, 2.4f)),
        .. Projectile("LightningBall", 4, 0.85f, t =>
            Bolt(yellow).At(0, -58, 0.56f, 12).RepeatAround(5, t * 72)
            + Orb(blue).Scale(0.95f)
            + Bolt(yellow.Lighter(0.4f)).At(0, 0, 0.6f, t > 0.4f ? 14 : -8)),
        .. Projectile("Death", 4, 0.72f, t =>
            FlameTrail(purple, pink, t, 1.35f)
            + Skull(bone, pink.Base).At(0, -4, 0.95f, Sin(t * Tau) * 7)),
        .. Projectile("PetActionDragon", 4, 0.56f, t => FlameTrail(wine, red, t, 1.2f) + Ember(red)),
        .. Projectile("FlameStaff", 4, 0.66f, t =>
            Fire(red, yellow).At(0, -40, 0.62f).RepeatAround(5, t * 72)
            + Ember(orange).Scale(0.66f)),

        // Wind, as wide as the enemies that it pushes away
        .. Projectile("WindRod", 4, 1, t => Gust(ice, t).Stretch(1.8f, 1.3f)),
        .. Projectile("HerosWindRod", 4, 1, t => Gust(sky, t).Stretch(3, 2) + Twinkle(white).At(-100 + 150 * t, -64, 0.4f)),

        // Thrown weapons
        .. Projectile("NinjaStar", 3, 0.62f, t => Shuriken(steel).Rotate(t * 90)),
        .. Projectile("ThrowingAxe", 8, 0.72f, t => Hatchet.At(0, 26).Rotate(t * 360)),
        .. Projectile("DaggerFan", 1, 0.62f, _ => ThrownDagger.Rotate(-38).At(0, 20)),
        .. Projectile("Snowball", 4, 0.62f, t =>
            Shaded(Circle(0, 0, 46), snow)
            + (Fill(Oval(-14, -18, 9, 5), ice.Base)
                + Fill(Oval(18, 8, 9, 6), ice.Base)
                + Fill(Oval(-14, 20, 6, 4), ice.Base)).Rotate(t * 360)
            + Shaded(Circle(-34, 56 + 12 * t, 8 - 4 * t), snow)
            + Shaded(Circle(28, 66 + 10 * t, 6 - 3 * t), snow)),
        .. Projectile("BoomerangBasic", 8, 0.8f, t => Boomerang(wood, cream, Nothing).Rotate(t * 360)),
        .. Projectile("Boomerang", 8, 0.95f, t => Boomerang(blue, gold.Lighter(0.1f), Gem(red)).Rotate(t * 360)),
        .. Projectile("HerosBow", 1, 0.72f, _ => Arrow(tan, steel, red).Rotate(-90)),
        .. Projectile("HerosBowEpic", 4, 0.8f, t =>
            FlameTrail(sky, snow, t, 0.8f).At(0, 26, 0.62f)
            + Arrow(tan, gold, blue).Rotate(-90)),
        .. Projectile("SlingShot", 4, 0.44f, t => Rock(stone).Rotate(t * 360)),
        .. Projectile("SlingShotEpic", 4, 0.46f, t => Bomb(black, iron).Rotate(t * 360)),
        .. Debris.Select((piece, i) => CreateProjectileSprite($"Debris_{i}", piece.Scale(0.6f))),

        // Bombs with a burning fuse
        .. LitBomb("Bomb", 0.72f, Bomb(black, iron)),
        .. LitBomb("MegaBomb", 1.05f, Bomb(black, red) + Skull(bone, red.Base).At(0, 14, 0.6f)),
        .. LitBomb("HolyBomb", 0.82f, Wings(snow) + Bomb(gold, snow) + Cross(snow).At(0, 12, 0.5f)),
        .. LitBomb("OrnamentBomb", 0.76f, Ornament, 2, -6),
        .. LitBomb("BombBrigade", 0.62f, Recruit(green)),
        .. LitBomb("MegaBombBrigade", 0.86f, Recruit(red) + Crown(gold, red).At(0, -44, 0.4f)),

        // Falling from the sky
        .. Projectile("Starburst_comet", 4, 1, t =>
            CometTail(t)
            + Spark(yellow).At(0, 0, 1.15f, t * 72)
            + Fill(Circle(0, 0, 18), white)),
    ];

    /// <summary>
    /// The position of a piece becomes the number in its sprite name, from Debris_0 for the rock to
    /// Debris_3 for the leaves. Reordering or inserting pieces therefore changes which drawing a
    /// name stands for.
    /// </summary>
    static Figure[] Debris =>
    [
        Rock(stone),
        Shaded(Poly(4, -50,-12, 44,-20, 52,2, 40,16, -46,14, -56,2), wood)
            + Line(SvgPath("M-40 0L30 -6"), wood.Line, 3.5f),
        Shaded(Oval(0, 0, 36, 40), wood)
            + Shaded(Box(-40, -8, 40, 8, 4), iron)
            + Line(SvgPath("M-12 -36V36M12 -36V36"), wood.Line, 3),
        Leaf(green).Rotate(50) + Leaf(lime).At(10, 14, 0.7f, 130),
    ];

    /// <summary>Returns the frames of a projectile. <paramref name="draw"/> gets a time from 0 to 1.</summary>
    static IEnumerable<Sprite> Projectile(string name, int frameCount, float size, Func<float, Figure> draw) =>
        Enumerable.Range(0, frameCount)
            .Select(frame => CreateProjectileSprite($"{name}_{frame}", draw(frame / (float)frameCount).Scale(size)));

    /// <summary>
    /// Both animated projectiles and debris pass through here, so the sheet and the outline are set
    /// in one place. The drawing has to be scaled before this call, because the outline is added
    /// around it afterwards.
    /// </summary>
    static Sprite CreateProjectileSprite(string name, Figure drawing) => new(name, Outlined(drawing)) { Sheet = "flights" };

    /// <summary>
    /// The figure is already built when this is called, and only the drawing waits for the pen. The
    /// action can run more than once, as it changes nothing itself. The summoned sprites use it
    /// too.
    /// </summary>
    static Action<Pen> Outlined(Figure drawing) => pen => pen.DrawOutlined(() => drawing.Draw(pen), 5);

    /// <summary>Returns a bomb with a flickering fuse. (x, y) moves the spark, for bombs with a different shape.</summary>
    static IEnumerable<Sprite> LitBomb(string name, float size, Figure bomb, float x = 0, float y = 0) =>
        Projectile(name, 4, size, time =>
        {
            // The exact comparison works because LitBomb asks for four frames, and quarters have
            // no rounding error in a float. Frames 1 and 3 get the large flare and frames 0 and 2
            // the small one: 21 * 1.25 = 26.25 against 21 * 0.85 = 17.85. With another frame
            // count, such as 5, neither value would come up, and the flicker would stop.
            float flareScale = time is 0.25f or 0.75f ? 1.25f : 0.85f;
            // A full cycle turns this star by 90 degrees, which is two of the 45-degree steps
            // between its eight points, so the last frame leads back into the first. The offset is
            // added to the usual end of the fuse: the ornament, with (2, -6), gets its spark at
            // (41, -71).
            var outerFlare = Star(39 + x, -65 + y, 8, 21 * flareScale, 9 * flareScale, 1, time * 90);
            // The six points are 60 degrees apart, so one cycle turns this star by exactly one
            // step. It turns more slowly than the outer star, which makes the two shift against
            // each other.
            var innerFlare = Star(39 + x, -65 + y, 6, 12 * flareScale, 6 * flareScale, 1, time * 60);
            return bomb + Shaded(outerFlare, orange, 2.4f) + Fill(innerFlare, yellow.Light);
        });

    /// <summary>
    /// Each disc is smaller than the one below and shifted further up and to the left, which puts
    /// the hot core off center. The discs stay inside each other: the middle one reaches at most
    /// about 35.5 from the center, within the radius of 44.
    /// </summary>
    static Figure Ember(Tone tone) =>
        Shaded(Circle(0, 0, 44), tone)
        + Fill(Circle(-2, -4, 31), yellow.Base)
        + Fill(Circle(-5, -8, 17), yellow.Lighter(0.7f).Light);

    /// <summary>Draws flames that trail behind a projectile.</summary>
    static Figure FlameTrail(Tone outer, Tone inner, float time, float length = 1)
    {
        // The three tips follow the same wave, but 2 radians apart, which is nearly a third of a
        // cycle, so they stretch one after the other. A full cycle ends where it began. At time 0,
        // the sways are 0, about 12.7 and about -10.6.
        float leftSway = Sin(time * Tau) * 14;
        float middleSway = Sin(time * Tau + 2) * 14;
        float rightSway = Sin(time * Tau + 4) * 14;

        // The inner flames use the same sways as the outer ones, so both layers flicker together.
        // They are narrower and shorter and come second, which leaves a rim of the outer tone
        // around them.
        return Shaded(CreateFlames(1, length), outer) + Fill(CreateFlames(0.62f, length * 0.7f), inner.Base);

        // Positive y lies behind the projectile, as it flies upwards. The edge at y = -8 ignores
        // the height, so that both layers start at the same line, under a head that is added after
        // the trail. Only the tips sway, while the notches between them stay. With a length of
        // 1.25, the middle tip of the outer layer lies at 147.5 on average and at most at 165.
        SKPath CreateFlames(float width, float height) => Poly(
            cornerRadius: 5,
            -40 * width, -8,
            -42 * width, 34 * height,
            -30 * width, (78 + leftSway) * height,
            -18 * width, 48 * height,
            leftSway * 0.4f, (118 + middleSway) * height,
            17 * width, 48 * height,
            29 * width, (80 + rightSway) * height,
            42 * width, 34 * height,
            40 * width, -8);
    }

    /// <summary>Draws a curved gust of wind.</summary>
    static Figure Gust(Tone air, float time) =>
        Shaded(Tube.Create(-62,26,4, -34,-8,17, 0,-22,24, 34,-8,17, 62,26,4), air)
        + Fill(Tube.Create(-44,12,2, -20,-8,7, 6,-13,9, 30,-2,3), white)
        + Shaded(Tube.Create(-40,48 + 8 * time,3, -16,24 + 8 * time,11, 12,18 + 8 * time,13, 38,42 + 8 * time,3),
            air.Lighter(0.3f));

    /// <summary>Draws the long tail of a comet.</summary>
    static Figure CometTail(float time)
    {
        // All three layers get the same time, so their tips move in step. They go from the largest
        // to the smallest, or the red one would hide the others.
        return Shaded(CreateTail(1, 1), red)
            + Fill(CreateTail(0.78f, 0.8f), orange.Base)
            + Fill(CreateTail(0.5f, 0.56f), yellow.Base);

        // The tail points up and to the right, unlike a flame trail, so the comet seems to fall to
        // the lower left. Tips and notches scale with the length, and most of the root near the
        // head with the width. The tips slide only sideways: at time 0.25, the first one goes from
        // 150 to 166 while the third one shrinks from 138 to 124, before scaling. Sine and cosine
        // run through one whole cycle, so the motion loops.
        SKPath CreateTail(float width, float length) => Poly(
            cornerRadius: 4,
            -30 * width, -32 * width,
            10, -58 * width,
            (150 + 16 * Sin(time * Tau)) * length, -150 * length,
            84 * length, -62 * length,
            (190 + 12 * Cos(time * Tau)) * length, -118 * length,
            72 * length, -26 * length,
            (138 - 14 * Sin(time * Tau)) * length, -50 * length,
            48 * width, 20,
            16 * width, 40 * width);
    }
}
