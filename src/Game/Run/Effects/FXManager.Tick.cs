/*
 * Advances the effects that the rest of FXManager has put into its fixed slot arrays. Tick visits
 * the arrays in turn and skips slots whose LifeTime is 0. For the others, FXTick advances the
 * timer and hides expired effects, and only survivors are moved, scaled or animated. Section props
 * have no such check and just run through their frames.
 */
namespace Tormalyn;

/// <summary>Updates the visible effects every frame.</summary>
public static partial class FXManager
{
    public static void Tick()
    {
        foreach (var smoke in FXSmokes)
        {
            if (smoke.LifeTime > 0) UpdateSmoke(smoke);
        }
        UpdateCoins(FXCoinGold);
        UpdateCoins(FXCoinEpic);
        foreach (var label in FXLabels)
        {
            if (label.LifeTime > 0) UpdateLabel(label);
        }
        UpdateGroundEffects(FXSplats);
        UpdateGroundEffects(FXDeathParticles);

        foreach (var slots in FXSprites)
        {
            foreach (var slot in slots)
            {
                if (slot.LifeTime > 0 && FXTick(slot)) FXUpdateAnimatedSprite(slot);
            }
        }
        // Only the first SectionSpriteCount[bank] slots are animated, so a count must not exceed
        // the length of its bank.
        for (int bank = 0; bank < FXSectionSprites.Length; bank++)
        {
            for (int i = 0; i < SectionSpriteCount[bank]; i++) FXUpdateAnimatedSprite(FXSectionSprites[bank][i]);
        }
    }

    /// <summary>
    /// Moves, enlarges and fades a cloud of smoke. Intended: its timer is advanced twice, here and in
    /// <see cref="FXTick"/>, so the smoke disappears after half of its lifetime.
    /// </summary>
    static void UpdateSmoke(FXRunSmoke smoke)
    {
        if (!FXTick(smoke)) return;
        float deltaTime = Game.Clock.deltaTime;
        smoke.Timer += deltaTime;
        smoke.Transform.Translate(new Vector3(0, 0, -Game.PlayerM.RelativeSpeed * deltaTime * 0.25f));
        smoke.Transform.Rotate(new Vector3(0, smoke.Rotation * deltaTime, 0));

        float progress = smoke.Timer / smoke.LifeTime;
        // The growing part is at least 1. With a MaxScale of 4, growth becomes visible after a
        // quarter of the progress.
        smoke.Scale = MathF.Max(progress * smoke.MaxScale, 1) + Game.GetAttrib(E.Attribs.PlayerScale);
        // Alpha stays at 0.5 until progress is about 0.59, then falls to 0.15 at the end.
        smoke.Alpha = MathF.Min(1 - 0.85f * progress, 0.5f);
        smoke.Transform.LocalScale = new Vector3(smoke.Scale);
        smoke.Renderer.Color = new Color(0.6f, 0.4f, 0.3f, smoke.Alpha);
    }

    static void UpdateCoins(FXCoin[] coins)
    {
        const float jumpHeight = 0.5f;
        var heightCurve = CurveContainer.At[0];
        var sizeCurve = CurveContainer.At[1];
        foreach (var coin in coins)
        {
            if (coin.LifeTime == 0 || !FXTick(coin)) continue;
            float height = Math.Clamp(heightCurve.Evaluate(coin.Timer / 0.3f), 0, 1);
            // Ranges from 0.25 to 1.5, because the curve value is clamped to 0 to 1.
            float size = 1.25f * Math.Clamp(sizeCurve.Evaluate(coin.Timer / 0.2f), 0, 1) + 0.25f;
            coin.Transform.Position = coin.SpawnPosition + new Vector3(0, jumpHeight * height, 0);
            coin.Transform.LocalScale = new Vector3(size, size, 1);
            FXUpdateAnimatedSprite(coin.Sprite);
        }
    }

    static void UpdateLabel(FXLabel label)
    {
        if (!FXTick(label)) return;
        float deltaTime = Time.DeltaTime;
        // A Force of 1 reaches 0 after half a second, and then the vertical movement reverses.
        // Horizontal speed is unaffected.
        label.Force -= 2 * deltaTime;
        float deltaX = label.Velocity.X * deltaTime;
        float deltaY = label.Velocity.Y * deltaTime * label.Force;
        label.Transform.Translate(new Vector3(deltaX, deltaY, 0));
    }

    /// <summary>
    /// Accepts arrays of derived slots through array covariance, so it must only read elements, not
    /// store new ones.
    /// </summary>
    static void UpdateGroundEffects(FXBase[] effects)
    {
        foreach (var effect in effects)
        {
            if (effect.LifeTime > 0 && FXTick(effect)) FXMoveOnGround(effect);
        }
    }

    public static void FXUpdateAnimatedSprite(FXAnimatedSprite slot)
    {
        slot.FrameTimer += Time.DeltaTime;
        // An empty list must return here, because the modulo below would divide by zero.
        if (slot.FrameTimer <= slot.FrameDelay || slot.Sprites.Count == 0) return;
        slot.FrameTimer = 0;
        slot.CurrentFrameIndex = (slot.CurrentFrameIndex + 1) % slot.Sprites.Count;
        slot.Renderer.Sprite = slot.Sprites[slot.CurrentFrameIndex];
    }
}
