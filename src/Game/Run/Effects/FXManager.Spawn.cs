namespace Tormalyn;

/// <summary>Shows effects. If all slots for an effect are in use, the new effect is skipped.</summary>
public static partial class FXManager
{
    public static void SpawnCoin(int type, Vector3 position, Quaternion rotation)
    {
        var coins = type == (int)E.Currency.Gold ? FXCoinGold : FXCoinEpic;
        if (FXFindDead(coins) is not { } coin) return;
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
        smoke.Scale = 0;
        smoke.Alpha = 0;
        smoke.Transform.LocalScale = new Vector3(0.01f);
        smoke.Transform.Rotation = rotation;
        FXRevive(smoke, position, 1.25f);
    }

    /// <summary>Shows a message that rises slowly.</summary>
    public static void SpawnScrollLabel(Vector3 position, string text, Color? color = null, int fontSizeModifier = 0)
    {
        if (SpawnLabel(position, text, color, new Vector3(1.5f)) is not { } message) return;
        message.Label.Outline = Color.Black;
        message.Force = 1;
        message.Velocity = new Vector2(0, 0.5f);
        message.Label.FontSize = kScrollLabelFontSize + fontSizeModifier;
    }

    public static void SpawnDamageLabel(Vector3 position, string text, Color color, float scaleModifier = 0) =>
        SpawnDamageLabelOL(position, text, color, Color.Black, scaleModifier);

    /// <summary>Shows a damage number that jumps up and falls down again.</summary>
    public static void SpawnDamageLabelOL(
        Vector3 position, string text, Color color, Color outline, float scaleModifier = 0)
    {
        var scale = new Vector3(1 + scaleModifier, 1 + scaleModifier, 0);
        if (SpawnLabel(FindFreePosition(position), text, color, scale) is not { } damageNumber) return;
        damageNumber.Label.Outline = outline;
        damageNumber.Force = Rng.Range(0.15f, 0.35f);
        float speed = Rng.Range(3.5f, 5.2f);
        float speedX = speed * Rng.Range(-0.1f, 0.1f);
        float speedY = speed * Rng.Range(0.2f, 0.5f);
        damageNumber.Velocity = new Vector2(speedX, speedY);
        damageNumber.Label.FontSize = kDamageLabelFontSize;
    }

    /// <summary>Returns a position next to or above other damage numbers, so that each of them can be read.</summary>
    static Vector3 FindFreePosition(Vector3 position)
    {
        foreach (var offset in damageLabelOffsets)
        {
            if (!IsCoveredByLabel(position + offset)) return position + offset;
        }
        return position;
    }

    static bool IsCoveredByLabel(Vector3 position)
    {
        foreach (var label in FXLabels)
        {
            if (label.LifeTime == 0) continue;
            var distance = Vector3.Abs(label.Transform.Position - position);
            if (distance.X < damageLabelWidth && distance.Y < damageLabelHeight) return true;
        }
        return false;
    }

    public static FXLabel? SpawnLabel(Vector3 position, string text, Color? color, Vector3 scale)
    {
        if (FXFindDead(FXLabels) is not { } slot) return null;
        if (color is { } newColor) slot.Label.Color = newColor;
        slot.Label.Text = text;
        slot.Transform.LocalScale = scale;
        FXRevive(slot, position, kLabelLifeTime);
        return slot;
    }

    public static void SpawnSplat(Vector3 position, int spriteIndex, Color color)
    {
        bool isValidIndex = spriteIndex >= 0 && spriteIndex < FXSplatSprites.Length;
        if (!isValidIndex)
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

    /// <summary>
    /// Shows the particles of a killed enemy. Kind 1 only uses the second half of the slots. Kind 0 uses the first
    /// half, and then free slots of the second half.
    /// </summary>
    public static void SpawnParticles(Vector3 position, int kind, Color color)
    {
        int firstSlot = kind * (kParticlesCapacity / 2);
        if (FXFindDead(FXDeathParticles, firstSlot) is not { } slot) return;
        FXRevive(slot, position, kDeathParticlesLifeTime);
        foreach (var particles in slot.Particles)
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

    /// <summary>Starts the animations of a section's props.</summary>
    /// <param name="bank">0 for the section that the hero is in, 1 for the next one.</param>
    public static void FXStartSectionSprites(int bank, EnviroAnimSprite[] props)
    {
        int count = Math.Min(props.Length, kSectionSpriteCapacity);
        SectionSpriteCount[bank] = count;
        for (int i = 0; i < count; i++)
        {
            var slot = FXSectionSprites[bank][i];
            slot.Transform = props[i].Transform.Parent!;
            slot.Sprites = props[i].Sprites;
            slot.Renderer = props[i].Get<SpriteRenderer>()!;
            slot.FrameDelay = kAnimatedSpriteFrameDelay;

            // The previous prop in this slot may have had more frames.
            if (slot.CurrentFrameIndex >= slot.Sprites.Count) slot.CurrentFrameIndex = 0;
        }
    }

    public static void FXStopSectionSprites(int bank) => SectionSpriteCount[bank] = 0;

    /// <summary>
    /// Prepares an animation. If <paramref name="sprites"/> is null, the animation consists of all sprites that have
    /// the same name as the current sprite, but different numbers.
    /// </summary>
    public static void FXInitAnimatedSprite(FXAnimatedSprite slot, Transform transform, SpriteRenderer renderer,
        IReadOnlyList<Sprite>? sprites = null)
    {
        slot.Transform = transform;
        slot.Renderer = renderer;
        slot.FrameDelay = kAnimatedSpriteFrameDelay;
        if (sprites is null)
        {
            string seriesName = ZelkUtils.RemoveUnderscorePostfix(renderer.Sprite?.Name ?? "");
            sprites = GameResources.GetSprites(kPathSprites + seriesName);
        }
        slot.Sprites = sprites;
    }

    public static void FXResetAnimatedSprite(FXAnimatedSprite slot)
    {
        slot.CurrentFrameIndex = 0;
        slot.FrameTimer = 0;
        if (slot.Sprites.Count > 0) slot.Renderer.Sprite = slot.Sprites[0];
    }
}
