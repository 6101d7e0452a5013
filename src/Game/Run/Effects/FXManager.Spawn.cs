namespace Tormalyn;

/// <summary>Bringing effects to life.</summary>
public static partial class FXManager
{
    public static void SpawnCoin(int type, Vector3 position, Quaternion rotation)
    {
        if (FXFindDead(type == (int)E.Currency.Gold ? FXCoinGold : FXCoinEpic) is not { } coin) return;
        coin.SpawnPosition = position;
        coin.Transform.Rotation = rotation;
        coin.Transform.LocalScale = new Vector3(0.25f, 0.25f, 1);
        FXRevive(coin, position, kCoinLifeTime);
        FXResetAnimatedSprite(coin.Sprite);
    }

    public static void SpawnFXRunSmoke(Vector3 position, Quaternion rotation)
    {
        if (FXFindDead(FXSmokes) is not { } smoke) return;
        smoke.Rotation = Rng.Range(-25f, 25f);
        smoke.MaxScale = Rng.Range(2.5f, 3.25f);
        smoke.Scale = smoke.Alpha = 0;
        smoke.Transform.LocalScale = new Vector3(0.01f);
        smoke.Transform.Rotation = rotation;
        FXRevive(smoke, position, 1.25f);
    }

    /// <summary>A message that rises.</summary>
    public static void SpawnScrollLabel(Vector3 position, string text, Color? color = null, int fontSizeModifier = 0)
    {
        if (SpawnLabel(position, text, color, new Vector3(1.5f)) is not { } slot) return;
        slot.Label.Outline = Color.Black;
        (slot.Force, slot.Velocity) = (1, new Vector2(0, 0.5f));
        slot.Label.FontSize = kScrollLabelFontSize + fontSizeModifier;
    }

    public static void SpawnDamageLabel(Vector3 position, string text, Color color, float scaleModifier = 0) =>
        SpawnDamageLabelOL(position, text, color, Color.Black, scaleModifier);

    /// <summary>A number that leaps up and falls back.</summary>
    public static void SpawnDamageLabelOL(Vector3 position, string text, Color color, Color outline, float scaleModifier = 0)
    {
        if (SpawnLabel(FreePlace(position), text, color, new Vector3(1 + scaleModifier, 1 + scaleModifier, 0)) is not { } slot) return;
        slot.Label.Outline = outline;
        slot.Force = Rng.Range(0.15f, 0.35f);
        float speed = Rng.Range(3.5f, 5.2f);
        slot.Velocity = new Vector2(speed * Rng.Range(-0.1f, 0.1f), speed * Rng.Range(0.2f, 0.5f));
        slot.Label.FontSize = kDamageLabelFontSize;
    }

    /// <summary>Beside or above the numbers that have just come, so that each can be read.</summary>
    static Vector3 FreePlace(Vector3 position)
    {
        for (int i = 0; i < numberPlaces.Length; i++)
        {
            var place = position + numberPlaces[i];
            if (!IsTaken(place)) return place;
        }
        return position;
    }

    static bool IsTaken(Vector3 place)
    {
        foreach (var other in FXLabels)
        {
            if (other.LifeTime == 0) continue;
            var away = Vector3.Abs(other.Transform.Position - place);
            if (away.X < numberWidth && away.Y < numberHeight) return true;
        }
        return false;
    }

    public static FXLabel? SpawnLabel(Vector3 position, string text, Color? color, Vector3 scale)
    {
        if (FXFindDead(FXLabels) is not { } slot) return null;
        if (color is { } tint) slot.Label.Color = tint;
        slot.Label.Text = text;
        slot.Transform.LocalScale = scale;
        FXRevive(slot, position, kLabelLifeTime);
        return slot;
    }

    public static void SpawnSplat(Vector3 position, int spriteIndex, Color color)
    {
        if ((uint)spriteIndex >= (uint)FXSplatSprites.Length)
        {
            Log.Error($"[FXManager] Sprite index out of range: {spriteIndex}/{FXSplatSprites.Length}");
            spriteIndex = 0;
        }
        if (FXFindDead(FXSplats) is not { } splat) return;
        splat.Renderer.Color = color;
        splat.Renderer.Sprite = FXSplatSprites[spriteIndex];
        splat.Transform.Rotation = Rotations.AroundZ(Rng.Range(0, 360));
        FXRevive(splat, position, kSplatLifeTime);
    }

    /// <summary>The first kind may also use what the second leaves over.</summary>
    public static void SpawnParticles(Vector3 position, int kind, Color color)
    {
        if (FXFindDead(FXDeathParticles, kind * (kParticlesCapacity / 2)) is not { } gibs) return;
        FXRevive(gibs, position, kDeathParticlesLifeTime);
        foreach (var particles in gibs.Particles)
        {
            particles.Color = color;
            particles.Play();
        }
    }

    public static Transform? SpawnAnimatedSprite(Vector3 position, E.AnimatedSpriteType type)
    {
        if (FXFindDead(FXSprites[(int)type]) is not { } slot) return null;
        slot.Transform.LocalScale = Vector3.One;
        FXRevive(slot, position, slot.FrameDelay * slot.Sprites.Count);
        FXResetAnimatedSprite(slot);
        return slot.Transform;
    }

    public static void FXStartSectionSprites(int bank, EnviroAnimSprite[] props)
    {
        int count = SectionSpriteCount[bank] = Math.Min(props.Length, kSectionSpriteCapacity);
        for (int i = 0; i < count; i++)
        {
            var slot = FXSectionSprites[bank][i];
            (slot.Transform, slot.Sprites, slot.Renderer) = (props[i].Transform.Parent!, props[i].Sprites, props[i].Get<SpriteRenderer>()!);
            slot.FrameDelay = kAnimatedSpriteFrameDelay;
            // The prop before it may have had more frames.
            if (slot.CurrentFrameIndex >= slot.Sprites.Count) slot.CurrentFrameIndex = 0;
        }
    }

    public static void FXStopSectionSprites(int bank) => SectionSpriteCount[bank] = 0;

    /// <summary>Without frames it plays the series that its picture belongs to.</summary>
    public static void FXInitAnimatedSprite(FXAnimatedSprite slot, Transform transform, SpriteRenderer renderer,
        IReadOnlyList<Sprite>? sprites = null)
    {
        (slot.Transform, slot.Renderer, slot.FrameDelay) = (transform, renderer, kAnimatedSpriteFrameDelay);
        slot.Sprites = sprites ?? GameResources.GetSprites(kPathSprites + ZelkUtils.RemoveUnderscorePostfix(renderer.Sprite?.Name ?? ""));
    }

    public static void FXResetAnimatedSprite(FXAnimatedSprite slot)
    {
        (slot.CurrentFrameIndex, slot.FrameTimer) = (0, 0);
        if (slot.Sprites.Count > 0) slot.Renderer.Sprite = slot.Sprites[0];
    }
}
