#pragma warning disable format // Keep the coordinates in pairs, such as 10,20.
using static Art.Icons;
using static Art.Ink.Figure;

namespace Art;

/// <summary>
/// Projectiles of the hero, his spells, pets and gadgets. They fly upwards and rotate around their center, and look
/// like the icons of the same things.
/// </summary>
static class HeroProjectiles
{
    public static IEnumerable<Sprite> All =>
    [
        // Magic
        .. Projectile("MagicMissile", 4, 0.62f,
            t => Spark(yellow).At(0, -6, 1 + 0.06f * Sin(t * Tau), t * 72),
            drawTrail: t =>
                FlameTrail(purple, pink, t)
                + Combine(3, i => TrailingPiece(Spark(yellow).Scale(0.34f), t, i))),
        .. Projectile("IceProjectile", 4, 0.6f, t =>
            IceTrail(t)
            + Shard(ice).At(0, -14, 1.1f, Sin(t * Tau) * 6)),
        .. Projectile("FlakeProjectile", 4, 0.56f, t =>
            (Overlay(Thicken(ElementalShapes.Snowflake(56), 15), blue.Base) + Overlay(ElementalShapes.Snowflake(56), white))
                .Rotate(t * 60)
            + Combine(3, i => TrailingPiece(Overlay(Star(0, 0, 4, 20, 6), white), t, i))),
        .. Projectile("Fireball", 4, 0.8f, t => FlameTrail(red, orange, t, 1.2f) + Ember(orange, t)),
        .. Projectile("Poison", 4, 0.6f, t =>
            SlimeTrail(green, lime, t)
            + Orb(lime)
            + Skull(lime.Lighter(0.6f), dark).At(0, 0, 0.56f, Sin(t * Tau) * 9)),
        .. Projectile("LightningBall", 4, 0.85f, t => LightningArcs(t) + Orb(blue).Scale(0.9f) + LightningCore(t)),
        .. Projectile("Death", 4, 0.72f,
            t => Skull(bone, pink.Base).At(0, -4, 0.95f, Sin(t * Tau) * 7),
            drawTrail: t => FlameTrail(purple, pink, t, 1.3f)),
        .. Projectile("PetActionDragon", 4, 0.56f, t => FlameTrail(red, orange, t, 1.15f) + Ember(red, t)),
        .. Projectile("FlameStaff", 4, 0.66f, FlameBolt),

        // Wind, as wide as the enemies that it pushes away
        .. Projectile("WindRod", 4, 1, t => Whirlwind(t, radius: 108, ringCount: 3)),
        .. Projectile("HerosWindRod", 4, 1, t => Whirlwind(t, radius: 180, ringCount: 4)),

        // Thrown weapons
        .. Projectile("NinjaStar", 3, 0.62f, t => Shuriken(steel).Rotate(t * 90)),
        .. Projectile("ThrowingAxe", 8, 0.72f, t => Hatchet.At(0, 26).Rotate(t * 360)),
        .. Projectile("DaggerFan", 1, 0.62f, _ => ThrownDagger.Rotate(-38).At(0, 20)),
        .. Projectile("Snowball", 4, 0.62f, t =>
            SnowTrail(t)
            + Shaded(LumpyBall.Rotate(t * 360), snow)
            + (Fill(Blob(-28,-14, -10,-30, 8,-24, -8,-18, -18,-4), ice.Base)
                + Fill(Blob(8,14, 26,-4, 32,10, 18,26), ice.Base)
                + Fill(Oval(-18, 24, 9, 5, 30), ice.Base)).Rotate(t * 360)),
        .. Projectile("BoomerangBasic", 8, 0.8f, t => Boomerang(wood, cream, Nothing).Rotate(t * 360)),
        .. Projectile("Boomerang", 8, 0.95f, t => Boomerang(blue, gold.Lighter(0.1f), Gem(red)).Rotate(t * 360)),
        .. Projectile("HerosBow", 1, 0.72f, _ => Arrow(tan, steel, red).Rotate(-90)),
        .. Projectile("HerosBowEpic", 4, 0.8f,
            _ => Arrow(tan, gold, blue).Rotate(-90),
            drawTrail: t => FlameTrail(sky, snow, t).At(0, 36, 0.5f)),
        .. Projectile("SlingShot", 8, 0.44f, t =>
            Combine(4, i => DustPuff((t + i * 0.25f) % 1, i % 2 == 0 ? -16 : 18))
            + (Rock(stone) + Moss).Rotate(t * 360)),
        .. Projectile("SlingShotEpic", 8, 0.46f, TumblingBomb),
        .. Debris.Select((piece, i) => CreateProjectileSprite($"Debris_{i}", piece.Scale(0.6f))),

        // Bombs with a burning fuse
        .. LitBomb("Bomb", 0.72f, Bomb(black, iron)),
        .. LitBomb("MegaBomb", 1.05f, Bomb(black, red) + Skull(bone, red.Base).At(0, 14, 0.6f)),
        .. LitBomb("HolyBomb", 0.82f, Bomb(gold, snow) + Cross(snow).At(0, 12, 0.5f), hasWings: true),
        .. LitBomb("OrnamentBomb", 0.76f, Ornament, 2, -6),
        .. LitBomb("BombBrigade", 0.62f, Recruit(green)),
        .. LitBomb("MegaBombBrigade", 0.86f, Recruit(red) + Crown(gold, red).At(0, -44, 0.4f)),

        // Falling from the sky
        .. Projectile("Starburst_comet", 4, 1,
            t => Spark(yellow).At(0, 0, 1.15f, t * 72)
                + Fill(Star(0, 0, 5, 34 + 7 * Sin(t * Tau), 17 + 4 * Sin(t * Tau), 4, t * 72), white),
            drawTrail: t => FlameTrail(red, orange, t, 1.65f).Rotate(-128)),
    ];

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

    /// <summary>
    /// Returns the frames of a projectile. <paramref name="draw"/> and <paramref name="drawTrail"/> get a time from 0
    /// to 1. The trail is behind the projectile and has no bold outline.
    /// </summary>
    static IEnumerable<Sprite> Projectile(
        string name, int frameCount, float size, Func<float, Figure> draw, Func<float, Figure>? drawTrail = null) =>
        Enumerable.Range(0, frameCount).Select(frame =>
        {
            float time = frame / (float)frameCount;
            return CreateProjectileSprite(
                $"{name}_{frame}", draw(time).Scale(size), drawTrail?.Invoke(time).Scale(size));
        });

    static Sprite CreateProjectileSprite(string name, Figure drawing, Figure? trail = null) =>
        new(name, pen =>
        {
            trail?.Draw(pen);
            Outlined(drawing)(pen);
        }) { Sheet = "hero" };

    /// <summary>Returns a bomb that turns while its fuse burns. The light on its shell stays at the upper left.</summary>
    static Figure TumblingBomb(float time)
    {
        var fuse =
            Line(Curve(0,-50, 2,-64, 12,-68, 20,-78), tan.Shade, 7)
            + Shaded(Box(-15, -54, 15, -34, 4), iron)
            + FuseFlame(time * 2 % 1).At(22, -82, 1.1f);
        return fuse.Rotate(time * 360)
            + Shaded(Circle(0, 0, 42), black)
            + Glint(-18, -18, 12, 45)
            + Overlay(Circle(-27, 2, 4), shine);
    }

    /// <summary>Returns a bomb with a flickering fuse. (x, y) moves the spark, for bombs with a different shape.</summary>
    static IEnumerable<Sprite> LitBomb(
        string name, float size, Figure bomb, float x = 0, float y = 0, bool hasWings = false) =>
        Projectile(name, 4, size, time =>
        {
            // The bomb swells and trembles as if it were about to explode.
            var wings = hasWings ? Wing(snow).At(40, -34, 0.85f, -8 + 26 * Sin(time * Tau)).MirroredPair : Nothing;
            return (wings + bomb + FuseFlame(time).At(39 + x, -65 + y))
                .At(0, 0, 1 + 0.05f * Sin(time * Tau), 7 * Cos(time * Tau));
        });

    /// <summary>
    /// Draws the end of a burning fuse. It flares up twice while the time goes from 0 to 1, and spits sparks.
    /// </summary>
    static Figure FuseFlame(float time)
    {
        bool isFlaring = (int)(time * 4) % 2 == 1;
        float size = isFlaring ? 1.15f : 0.9f;
        var flare = Star(0, 0, 7, 29 * size, 14 * size, 1, time * 130);
        var figure = Overlay(Thicken(flare, 6), red.Line)
            + Overlay(flare, orange.Base)
            + Overlay(Star(0, 0, 7, 20 * size, 10 * size, 1, time * 130), yellow.Base)
            + Overlay(Circle(0, 0, 7 * size), white);

        for (int i = 0; i < 4; i++)
        {
            float age = (time + i * 0.37f) % 1;
            float length = 12 * (1.2f - age);
            var spark = Poly(1, 0,-length, length * 0.36f,0, 0,length, -length * 0.36f,0)
                .Move(0, -24 - 16 * age)
                .Rotate(-75 + i * 42)
                .Move(0, 12 * age * age);
            figure += Overlay(Thicken(spark, 3), red.Line) + Overlay(spark, yellow.Base);
        }

        return figure;
    }

    /// <summary>
    /// Draws a ball of fire with a pulsing core. It has no outline, so that it blends into the flames behind it.
    /// </summary>
    static Figure Ember(Tone tone, float time)
    {
        var (sin, cos) = SinCos(time * Tau);
        return Overlay(Circle(0, 0, 44), tone.Base)
            + Overlay(CreateCore(30 + 4 * sin, 72 + 12 * sin), yellow.Base)
            + Overlay(CreateCore(16 + 5 * sin, 38 + 10 * sin), yellow.Lighter(0.7f).Light);

        SKPath CreateCore(float radius, float length) =>
            Circle(0, -4, radius).Union(ElementalShapes.Tongue(0, 0, radius * 1.9f, length, 8 * cos).Rotate(180));
    }

    /// <summary>Draws a large flame that flies with its round end ahead and leaves sparks behind.</summary>
    static Figure FlameBolt(float time)
    {
        var spark = Overlay(Poly(1, 0,-18, 9,0, 0,18, -9,0), yellow.Base);
        return Shaded(CreateFlame(1), red)
            + Fill(CreateFlame(0.76f), orange.Base)
            + Fill(CreateFlame(0.52f), yellow.Base)
            + Fill(CreateFlame(0.28f), white)
            + Combine(4, i => TrailingPiece(spark, time, i));

        SKPath CreateFlame(float size) => ElementalShapes.Fire(0, 0, 44 * size, 156 * size, time)
            .Union(Circle(0, 2 * size, 53 * size))
            .Rotate(180)
            .Move(0, -6 - 14 * (1 - size));
    }

    /// <summary>
    /// Draws flames that trail behind a projectile. They whip from side to side, and their tips tear off.
    /// </summary>
    static Figure FlameTrail(Tone outer, Tone inner, float time, float length = 1)
    {
        // The outline is thin, since a bold one would fill the gaps between the tips.
        var flames = CreateFlames(1);
        return Overlay(Thicken(flames, 9), outer.Line)
            + Overlay(flames, outer.Base)
            + Overlay(CreateFlames(0.7f), inner.Base)
            + Overlay(CreateFlames(0.4f), inner.Lighter(0.55f).Light);

        SKPath CreateFlames(float size)
        {
            var path = Circle(0, 4, 50 * size);
            for (int i = -1; i <= 1; i++)
            {
                var (sin, cos) = SinCos((time + 0.06f + i * 0.37f) * Tau);
                float reach = (120 - Abs(i) * 26 + 26 * sin) * length * (0.25f + 0.75f * size);
                var tongue = ElementalShapes.Tongue(0, 0, 60 * size, reach, 24 * cos * size).Rotate(180);
                path = path.Union(tongue.Move(i * 24 * size, 8));
            }

            // Two wisps drift away from the tips and shrink.
            for (int i = 0; i < 2; i++)
            {
                float age = (time + i * 0.5f) % 1;
                float x = (i == 0 ? -30 : 30) * (1 - 0.3f * age);
                float y = (80 + 48 * age) * length;
                var wisp = ElementalShapes.Wisp(0, 0, (26 - 15 * age) * size, x * 0.2f);
                path = path.Union(wisp.Rotate(180).Move(x, y));
            }

            return path;
        }
    }

    /// <summary>Draws jagged frost behind a projectile, and splinters that fall off.</summary>
    static Figure IceTrail(float time)
    {
        float left = 72 + 18 * Sin(time * Tau);
        float middle = 104 + 16 * Cos(time * Tau);
        float right = 72 - 18 * Sin(time * Tau);
        var splinter = Shaded(Poly(2, -11,-6, 6,-18, 12,4, -2,20), ice);
        return Shaded(Poly(2, -34,-6, -30,left, -14,44, 0,middle, 13,46, 30,right, 34,-6), sky)
            + Fill(Poly(1, -20,-6, -17,left * 0.7f, -8,36, 2,middle * 0.7f, 8,36, 19,right * 0.6f, 20,-6), snow.Base)
            + Combine(3, i => TrailingPiece(splinter.Rotate(time * 180 + i * 50), time, i));
    }

    /// <summary>A ball of snow that was pressed together in a hurry.</summary>
    static SKPath LumpyBall => Circle(0, 0, 42)
        .Union(Circle(26, -24, 18))
        .Union(Circle(-32, -12, 17))
        .Union(Circle(14, 32, 17))
        .Union(Circle(-18, 30, 15));

    /// <summary>Draws powder that comes off a snowball. It stays behind and thins out.</summary>
    static Figure SnowTrail(float time)
    {
        var powder = new SKPath();
        for (int i = 0; i < 9; i++)
        {
            float age = (time + i * 0.37f) % 1;
            float x = (GetNoise(i) - 0.5f) * (62 - 26 * age);
            powder = powder.Union(Circle(x, 26 + 112 * age, (17 + 9 * GetNoise(i + 4)) * (1.1f - age)));
        }

        return Overlay(powder, ice.Base) + Overlay(powder.Move(-3, -5).Intersect(powder), white);
    }

    /// <summary>Draws slime that trails behind a projectile and loses drops.</summary>
    static Figure SlimeTrail(Tone outer, Tone inner, float time)
    {
        var slime = Circle(0, 8, 42);
        for (int i = -1; i <= 1; i++)
        {
            float reach = 74 + 20 * Sin(time * Tau + i * 2) - Abs(i) * 14;
            var strand = Limb(i * 22, 10, 36, i * 26, reach, 15);
            slime = slime.Union(strand).Union(Circle(i * 26, reach, 10));
        }

        return Shaded(slime, outer) + Combine(3, i => TrailingPiece(Shaded(Circle(0, 0, 11), inner), time, i));
    }

    /// <summary>Draws one of several small pieces that fall behind a projectile and shrink.</summary>
    static Figure TrailingPiece(Figure piece, float time, int index)
    {
        float age = (time + index * 0.37f) % 1;
        float x = (index % 2 == 0 ? -1 : 1) * (18 + index * 7);
        return piece.At(x, 58 + 72 * age, 1.2f - 0.6f * age);
    }

    /// <summary>Draws a puff of dust behind a stone. It stays behind and shrinks.</summary>
    static Figure DustPuff(float age, float x) =>
        (Overlay(Circle(0, 0, 30).Union(Circle(-24, 8, 19)).Union(Circle(24, 6, 17)), cream.Shade)
            + Overlay(Circle(-5, -6, 23).Union(Circle(-27, 4, 13)).Union(Circle(20, 2, 11)), cream.Base))
            .At(x, 48 + 104 * age, 1.05f - 0.85f * age);

    /// <summary>A patch of moss at the edge of a rock, which shows how the rock turns.</summary>
    static Figure Moss => Shaded(Poly(4, -26,-42, 20,-46, 36,-28, 18,-16, 2,-26, -14,-12, -38,-16), lime);

    /// <summary>Draws arcs around a ball of lightning, which jump to new places in each frame.</summary>
    static Figure LightningArcs(float time)
    {
        int frame = (int)(time * 4);
        return Combine(7, i =>
        {
            var (sin, cos) = SinCos((i + 0.6f * GetNoise(i + frame * 7)) * Tau / 7 + frame * 0.6f);
            float reach = 84 + 26 * GetNoise(i + frame * 9);
            return Overlay(CreateArc(30), purple.Base)
                + Overlay(CreateArc(19), yellow.Base)
                + Overlay(CreateArc(8), white);

            SKPath CreateArc(float width) =>
                ElementalShapes.Arc(cos * 30, sin * 30, cos * reach, sin * reach, width, i + frame * 7, spacing: 24);
        });
    }

    /// <summary>Draws the light inside a ball of lightning.</summary>
    static Figure LightningCore(float time)
    {
        int frame = (int)(time * 4);
        return Combine(3, i =>
        {
            var (sin, cos) = SinCos(i * Tau / 3 + frame * 0.9f);
            return Fill(ElementalShapes.Arc(0, 0, cos * 38, sin * 38, 17, i + frame * 3, spacing: 14), white);
        });
    }

    /// <summary>Draws a low, wide whirlwind that carries leaves.</summary>
    static Figure Whirlwind(float time, float radius, int ringCount)
    {
        var figure = Nothing;
        for (int ring = 0; ring < ringCount; ring++)
        {
            float ringRadius = radius * (0.62f + 0.38f * ring / (ringCount - 1));
            float y = 34 - ring * 30;

            // Each ring consists of two equal gusts, so that the animation repeats after half a turn.
            foreach (int half in new[] { 0, 1 })
            {
                float start = (time + half + ring * 0.3f) * PI;
                figure +=
                    Overlay(ElementalShapes.CirclingGust(start, ringRadius, 22 + radius * 0.13f).Move(0, y), sky.Base)
                    + Overlay(ElementalShapes.CirclingGust(start, ringRadius, 12 + radius * 0.08f).Move(0, y), white);
            }

            var (sin, cos) = SinCos((time + ring * 0.37f) * Tau);
            figure += Leaf(ring % 2 == 0 ? lime : green)
                .At(cos * ringRadius, y + sin * ringRadius * 0.3f - 20, 0.22f + 0.06f * sin, time * 360 + ring * 80);
        }

        return figure;
    }
}
