namespace Tormalyn;

/// <summary>What happens to the hero: words, flashes, splats of color and edges that glow.</summary>
public partial class HUD
{
    const float textTime = 1.25f, textGrowth = 0.5f;

    /// <summary>
    /// Seconds from one flash of the whole screen to the next: more than three in a second can bring on a fit.
    /// </summary>
    const float betweenFlashes = 1;

    public float effectTextTimer, effectTextScaler;
    public float damageFlashCounter;
    public int damageFlashDir = 1;
    public readonly float[] screenSplatCounter = new float[splats];
    public float reviveBonusTimeLeft, reviveMaxBonusTime;
    double nextScreenFlash;

    /// <summary>One of each kind at a time, or they would fight over what is seen.</summary>
    Routine? healthFlash, magicFlash, screenFlash, bossFlash, bossBounce, bossFace;

    void Flash(ref Routine? running, Widget widget, float rate) => Restart(ref running, TYUtils.FlashWidgetAlpha(widget, rate));

    /// <summary>Nothing runs on a HUD that is hidden.</summary>
    void Restart(ref Routine? running, IEnumerator<Wait> body)
    {
        running?.Stop();
        running = Object.IsActive ? StartRoutine(body) : null;
    }

    /// <summary>Takes all color off the screen. What was running when the HUD was hidden has stopped halfway.</summary>
    public void ClearFlashes()
    {
        foreach (var flash in new[] { spriteDamageFlash, spriteScreenFlash, spriteStaminaFlash, spriteMagicFillFlash, spriteBossHPFlash })
            flash.Alpha = 0;
        foreach (var splat in spriteScreenSplats) splat.Alpha = 0;
    }

    /// <summary>It pops up, in white unless a color is given, and takes the place of the one before.</summary>
    public void ShowEffectText(string text, Color color = default)
    {
        containerEffectText.Alpha = 1;
        effectTextTimer = textTime;
        effectTextScaler = textGrowth;
        labelEffectText.Text = text.ToLowerInvariant();
        labelEffectText.Color = IsNone(color) ? Color.White : color;
    }

    void FadeEffectText(float dt)
    {
        if (effectTextTimer <= 0) return;
        if (effectTextScaler > 0) effectTextScaler = MathF.Max(effectTextScaler - 8 * dt, 0);
        effectTextTimer -= 2 * dt;
        containerEffectText.Alpha = effectTextTimer;
        containerEffectText.Transform.LocalScale = new Vector3(1 + effectTextScaler);
    }

    /// <summary>
    /// The whole screen, for those who can bear it. What would flash too soon after the last is left out.
    /// </summary>
    public void ScreenFlash(float speed)
    {
        if (!Hero.GetSettingsValue(E.MoreOptions.ShowScreenFlash) || Time.Now < nextScreenFlash) return;
        nextScreenFlash = Time.Now + betweenFlashes;
        Flash(ref screenFlash, spriteScreenFlash, speed);
    }

    /// <summary>Any of them with -1, and any bright color without one.</summary>
    public void ScreenSplat(int index, float amount, Color color = default)
    {
        if (index == -1) index = Rng.Range(0, splats);
        spriteScreenSplats[index].Color = IsNone(color)
            ? new Color(Rng.Range(0.3f, 1), Rng.Range(0.3f, 1), Rng.Range(0.3f, 1))
            : color;
        spriteScreenSplats[index].Alpha = screenSplatCounter[index] = amount;
    }

    void FadeSplats(float dt)
    {
        for (int i = 0; i < splats; i++)
            if (screenSplatCounter[i] >= 0) spriteScreenSplats[i].Alpha = screenSplatCounter[i] -= dt;
    }

    /// <summary>
    /// Below a fifth of his health the edges of the screen beat like a heart, faster the less he has.
    /// </summary>
    void FlashAtLowHealth(float dt)
    {
        float left = Hero.GetStaminaPercent();
        if (left < lowHealth && Game.playerActive)
        {
            damageFlashCounter += (1 - left) * 2 * dt * damageFlashDir;
            if (damageFlashCounter > 0.75f) damageFlashDir = -1;
            else if (damageFlashCounter < 0) damageFlashDir = 1;
        }
        else damageFlashCounter = 0;
        spriteDamageFlash.Alpha = damageFlashCounter;
    }

    void FlashWhileCursed()
    {
        if (Game.EnviroM.GetCurrentEnviroEffect() is not { type: EnviroEffectType.Cursed } curse) return;
        spriteCurseFlash.Object.SetActive(true);
        (spriteCurseAlphaTween.From, spriteCurseAlphaTween.To, spriteCurseAlphaTween.Duration) =
            (0, 0.6f * curse.FillRatio, 1 - 0.65f * curse.FillRatio);
    }

    /// <summary>What a revived hero has for a while.</summary>
    public void SetReviveBonus(string sprite, float time)
    {
        containerReviveBonus.SetActive(true);
        reviveBonusSprite.SpriteName = sprite;
        reviveBonusTimeLeft = reviveMaxBonusTime = time;
    }

    /// <summary>The less is left of it, the faster it blinks.</summary>
    void BlinkReviveBonus(float dt)
    {
        if (reviveBonusTimeLeft <= 0) return;
        reviveBonusTimeLeft -= dt;
        (reviveTweenAlpha.From, reviveTweenAlpha.To) = (0.2f, 1);
        reviveTweenAlpha.Duration = 0.65f * Math.Clamp(reviveBonusTimeLeft / reviveMaxBonusTime, 0, 1);
        if (reviveBonusTimeLeft <= 0) containerReviveBonus.SetActive(false);
    }

    static bool IsNone(Color color) => new Vector4(color.R, color.G, color.B, color.A).LengthSquared() < 1e-10f;
}
