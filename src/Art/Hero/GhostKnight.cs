namespace Art;

// The Ghost Knight, whom the hero summons with the soul shard. He uses the hero's body and animations.
public static partial class Hero
{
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

    static IEnumerable<Sprite> GhostKnight =>
    [
        .. CreateGhostClip("idle", "idle"),
        .. CreateGhostClip("attack", "hack"),
        .. CreateGhostClip("attackLeft", "hack", isMirrored: true),
        .. CreateGhostClip("special", "hack"),
    ];

    /// <summary>Returns the sprites of one animation, which is drawn like one of the hero's animations.</summary>
    static IEnumerable<Sprite> CreateGhostClip(string name, string heroAnimation, bool isMirrored = false)
    {
        var animation = animations.Single(candidate => candidate.Name == heroAnimation);
        return Enumerable.Range(0, animation.Frames).Select(frame =>
            new Sprite($"GhostKnight_{name}_{frame}", pen => DrawGhostKnight(pen, animation, frame, isMirrored))
            {
                Sheet = "GhostKnight",
            });
    }

    static void DrawGhostKnight(Pen pen, HeroAnimation animation, int frame, bool isMirrored)
    {
        var grip = GetGrip(animation, frame);
        using var ghostlyPaint = new SKPaint { ColorFilter = moonlight };
        pen.DrawAt(0, 0, degrees: 0, stretchX: isMirrored ? -1.15f : 1.15f, stretchY: 1.15f, () =>
        {
            pen.DrawGlow(0, -110, 120, new SKColor(0x7080c8ff));
            pen.Canvas.SaveLayer(ghostlyPaint);
            pen.DrawAt(grip.X, grip.Y, degrees: grip.Degrees, stretchX: 1.2f, stretchY: 1.2f, () =>
            {
                if (grip.WeaponState == '2') DrawSwordTrail(pen);
                pen.DrawOutlined(() => DrawSword(pen));
            });
            Draw(pen, ghostOutfit, animation.GetFrame(frame));
            pen.Canvas.Restore();
        });
    }

    /// <summary>Draws the crescent behind the sword in the frame in which the attack hits.</summary>
    static void DrawSwordTrail(Pen pen)
    {
        foreach (var (width, color) in new[] { (64f, new SKColor(0xff9fc8ff)), (34f, SKColors.White) })
        {
            var arc = Tube.Create(
                0, -140 + width * 0.3f, width, 84, -104 + width * 0.1f, width * 0.8f,
                136, -24, width * 0.4f, 132, 50, 1);
            pen.Fill(arc, color);
        }
    }
}
