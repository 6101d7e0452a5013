namespace Tormalyn;

/// <summary>One frame of all that is alive.</summary>
public static partial class FXManager
{
    public static void Tick()
    {
        foreach (var smoke in FXSmokes)
            if (smoke.LifeTime > 0) TickSmoke(smoke);
        TickCoins(FXCoinGold);
        TickCoins(FXCoinEpic);
        foreach (var label in FXLabels)
            if (label.LifeTime > 0) TickLabel(label);
        TickOnGround(FXSplats);
        TickOnGround(FXDeathParticles);
        foreach (var slots in FXSprites)
            foreach (var slot in slots)
                if (slot.LifeTime > 0 && FXTick(slot)) FXUpdateAnimatedSprite(slot);
        for (int bank = 0; bank < FXSectionSprites.Length; bank++)
            for (int i = 0; i < SectionSpriteCount[bank]; i++) FXUpdateAnimatedSprite(FXSectionSprites[bank][i]);
    }

    /// <summary>It ages by the engine's clock and by the game's, so twice as fast as its life time says.</summary>
    static void TickSmoke(FXRunSmoke smoke)
    {
        if (!FXTick(smoke)) return;
        float time = Game.Clock.deltaTime;
        smoke.Timer += time;
        smoke.Transform.Translate(new Vector3(0, 0, -Game.PlayerM.RelativeSpeed * time * 0.25f));
        smoke.Transform.Rotate(new Vector3(0, smoke.Rotation * time, 0));
        float share = smoke.Timer / smoke.LifeTime;
        smoke.Scale = MathF.Max(share * smoke.MaxScale, 1) + Game.GetAttrib(E.Attribs.PlayerScale);
        smoke.Alpha = MathF.Min(1 - 0.85f * share, 0.5f);
        smoke.Transform.LocalScale = new Vector3(smoke.Scale);
        smoke.Renderer.Color = new Color(0.6f, 0.4f, 0.3f, smoke.Alpha);
    }

    static void TickCoins(FXCoin[] coins)
    {
        var curves = CurveContainer.At;
        foreach (var coin in coins)
        {
            if (coin.LifeTime == 0 || !FXTick(coin)) continue;
            float height = Math.Clamp(curves[0].Evaluate(coin.Timer / 0.3f), 0, 1),
                size = 1.25f * Math.Clamp(curves[1].Evaluate(coin.Timer / 0.2f), 0, 1) + 0.25f;
            coin.Transform.Position = coin.SpawnPosition + new Vector3(0, 0.5f * height, 0);
            coin.Transform.LocalScale = new Vector3(size, size, 1);
            FXUpdateAnimatedSprite(coin.Sprite);
        }
    }

    static void TickLabel(FXLabel label)
    {
        if (!FXTick(label)) return;
        float time = Time.DeltaTime;
        label.Force -= 2 * time;
        label.Transform.Translate(new Vector3(label.Velocity.X * time, label.Velocity.Y * time * label.Force, 0));
    }

    static void TickOnGround(FXBase[] slots)
    {
        foreach (var slot in slots)
            if (slot.LifeTime > 0 && FXTick(slot)) FXMoveOnGround(slot);
    }

    public static void FXUpdateAnimatedSprite(FXAnimatedSprite slot)
    {
        slot.FrameTimer += Time.DeltaTime;
        if (slot.FrameTimer <= slot.FrameDelay || slot.Sprites.Count == 0) return;
        slot.FrameTimer = 0;
        slot.CurrentFrameIndex = (slot.CurrentFrameIndex + 1) % slot.Sprites.Count;
        slot.Renderer.Sprite = slot.Sprites[slot.CurrentFrameIndex];
    }
}
