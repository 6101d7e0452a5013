namespace Tormalyn;

/// <summary>Effects for what happens to the hero: texts, flashes, colored splats and glowing screen edges.</summary>
public partial class HUD
{
    const float textTime = 1.25f;
    const float textGrowth = 0.5f;

    /// <summary>
    /// Minimum seconds between two flashes of the whole screen. More than three flashes per second can trigger
    /// epileptic seizures.
    /// </summary>
    const float betweenFlashes = 1;

    public float effectTextTimer, effectTextScaler;
    public float damageFlashCounter;
    public int damageFlashDir = 1;
    public readonly float[] screenSplatCounter = new float[splats];
    public float reviveBonusTimeLeft, reviveMaxBonusTime;
    double nextScreenFlash;

    /// <summary>
    /// The running animations, at most one of each kind. Two animations would overwrite each other's values.
    /// </summary>
    Routine? healthFlash, magicFlash, screenFlash, bossFlash, bossBounce, bossFace;

    void Flash(ref Routine? running, Widget widget, float rate) => Restart(ref running, TYUtils.FlashWidgetAlpha(widget, rate));

    /// <summary>
    /// Starts an animation in place of the previous one. Does nothing while the HUD is hidden, since no animations run
    /// then.
    /// </summary>
    void Restart(ref Routine? running, IEnumerator<Wait> body)
    {
        running?.Stop();
        running = Object.IsActive ? StartRoutine(body) : null;
    }

    /// <summary>
    /// Hides all flashes and splats. Animations that ran when the HUD was hidden were stopped halfway.
    /// </summary>
    public void ClearFlashes()
    {
        foreach (var flash in new[] { spriteDamageFlash, spriteScreenFlash, spriteStaminaFlash, spriteMagicFillFlash, spriteBossHPFlash })
            flash.Alpha = 0;
        foreach (var splat in spriteScreenSplats) splat.Alpha = 0;
    }

    /// <summary>
    /// Shows a text in the middle of the screen, in white if no color is given. Replaces the previous text.
    /// </summary>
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
    /// Flashes the whole screen, unless the player has disabled this or the last flash was less than <see
    /// cref="betweenFlashes"/> seconds ago.
    /// </summary>
    public void ScreenFlash(float speed)
    {
        if (!Hero.GetSettingsValue(E.MoreOptions.ShowScreenFlash) || Time.Now < nextScreenFlash) return;

        nextScreenFlash = Time.Now + betweenFlashes;
        Flash(ref screenFlash, spriteScreenFlash, speed);
    }

    /// <summary>
    /// Shows a splat on the screen. Chooses a random splat if <paramref name="index"/> is -1, and a random bright color
    /// if no color is given.
    /// </summary>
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
    /// Makes the edges of the screen pulse red while the hero's health is low. The less health he has, the faster they
    /// pulse.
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
        spriteCurseAlphaTween.From = 0;
        spriteCurseAlphaTween.To = 0.6f * curse.FillRatio;
        spriteCurseAlphaTween.Duration = 1 - 0.65f * curse.FillRatio;
    }

    /// <summary>Shows the icon of a temporary bonus that the hero got when he was revived.</summary>
    public void SetReviveBonus(string sprite, float time)
    {
        containerReviveBonus.SetActive(true);
        reviveBonusSprite.SpriteName = sprite;
        reviveBonusTimeLeft = reviveMaxBonusTime = time;
    }

    /// <summary>Makes the icon of the bonus blink, faster towards the end.</summary>
    void BlinkReviveBonus(float dt)
    {
        if (reviveBonusTimeLeft <= 0) return;

        reviveBonusTimeLeft -= dt;
        reviveTweenAlpha.From = 0.2f;
        reviveTweenAlpha.To = 1;
        reviveTweenAlpha.Duration = 0.65f * Math.Clamp(reviveBonusTimeLeft / reviveMaxBonusTime, 0, 1);
        if (reviveBonusTimeLeft <= 0) containerReviveBonus.SetActive(false);
    }

    static bool IsNone(Color color) => new Vector4(color.R, color.G, color.B, color.A).LengthSquared() < 1e-10f;
}
