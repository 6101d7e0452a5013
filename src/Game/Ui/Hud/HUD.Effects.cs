namespace Tormalyn;

/// <summary>Effects for what happens to the hero: texts, flashes, colored splats and glowing screen edges.</summary>
public partial class HUD
{
    const float effectTextDuration = 1.25f;
    const float effectTextExtraScale = 0.5f;

    /// <summary>
    /// Minimum seconds between two flashes of the whole screen. More than three flashes per second can trigger
    /// epileptic seizures.
    /// </summary>
    const float minFlashInterval = 1;

    public float effectTextTimer, effectTextScaler;
    public float damageFlashCounter;
    public int damageFlashDir = 1;
    public readonly float[] screenSplatCounter = new float[splatCount];
    public float reviveBonusTimeLeft, reviveMaxBonusTime;
    double nextScreenFlash;

    /// <summary>
    /// The running animations, at most one of each kind. Two animations would overwrite each other's values.
    /// </summary>
    Routine? healthFlash, magicFlash, screenFlash, bossFlash, bossBounce, bossFace;

    void Flash(ref Routine? running, Widget widget, float rate) =>
        Restart(ref running, TYUtils.FlashWidgetAlpha(widget, rate));

    /// <summary>
    /// Starts an animation in place of the previous one. Does nothing while the HUD is hidden, since no animations run
    /// then.
    /// </summary>
    void Restart(ref Routine? running, IEnumerator<Wait> animation)
    {
        running?.Stop();
        running = Object.IsActive ? StartRoutine(animation) : null;
    }

    /// <summary>
    /// Removes all flashes, splats and effect texts. This is necessary after the HUD was hidden, because that stops
    /// their animations halfway.
    /// </summary>
    public void ClearFlashes()
    {
        Picture[] flashes =
            [spriteDamageFlash, spriteScreenFlash, spriteStaminaFlash, spriteMagicFillFlash, spriteBossHPFlash];
        foreach (var flash in flashes) flash.Alpha = 0;
        foreach (var splat in spriteScreenSplats) splat.Alpha = 0;
        Array.Clear(screenSplatCounter);
        containerEffectText.Alpha = 0;
        effectTextTimer = 0;
    }

    /// <summary>
    /// Shows a text in the middle of the screen, in white if no color is given. Replaces the previous text.
    /// </summary>
    public void ShowEffectText(string text, Color color = default)
    {
        containerEffectText.Alpha = 1;
        effectTextTimer = effectTextDuration;
        effectTextScaler = effectTextExtraScale;
        labelEffectText.Text = text.ToLowerInvariant();
        labelEffectText.Color = IsTransparentBlack(color) ? Color.White : color;
    }

    void FadeEffectText(float deltaTime)
    {
        if (effectTextTimer <= 0) return;

        if (effectTextScaler > 0) effectTextScaler = MathF.Max(effectTextScaler - 8 * deltaTime, 0);
        effectTextTimer -= 2 * deltaTime;
        containerEffectText.Alpha = effectTextTimer;
        containerEffectText.Transform.LocalScale = new Vector3(1 + effectTextScaler);
    }

    /// <summary>
    /// Flashes the whole screen, unless the player has disabled this or the last flash was less than
    /// <see cref="minFlashInterval"/> seconds ago.
    /// </summary>
    public void ScreenFlash(float speed)
    {
        if (!Hero.GetSettingsValue(E.MoreOptions.ShowScreenFlash) || Time.Now < nextScreenFlash) return;

        nextScreenFlash = Time.Now + minFlashInterval;
        Flash(ref screenFlash, spriteScreenFlash, speed);
    }

    /// <summary>
    /// Shows a splat on the screen. Chooses a random splat if <paramref name="index"/> is -1, and a random bright color
    /// if no color is given.
    /// </summary>
    public void ScreenSplat(int index, float amount, Color color = default)
    {
        if (index == -1) index = Rng.Range(0, splatCount);
        if (IsTransparentBlack(color)) color = new Color(Rng.Range(0.3f, 1), Rng.Range(0.3f, 1), Rng.Range(0.3f, 1));

        spriteScreenSplats[index].Color = color;
        spriteScreenSplats[index].Alpha = amount;
        screenSplatCounter[index] = amount;
    }

    void FadeSplats(float deltaTime)
    {
        for (int i = 0; i < splatCount; i++)
        {
            if (screenSplatCounter[i] < 0) continue;

            screenSplatCounter[i] -= deltaTime;
            spriteScreenSplats[i].Alpha = screenSplatCounter[i];
        }
    }

    /// <summary>
    /// Makes the edges of the screen pulse red while the hero's health is low. The less health he has, the faster they
    /// pulse.
    /// </summary>
    void FlashAtLowHealth(float deltaTime)
    {
        float healthFraction = Hero.GetStaminaPercent();
        if (healthFraction < lowHealth && Game.playerActive)
        {
            damageFlashCounter += (1 - healthFraction) * 2 * deltaTime * damageFlashDir;
            if (damageFlashCounter > 0.75f) damageFlashDir = -1;
            else if (damageFlashCounter < 0) damageFlashDir = 1;
        }
        else
        {
            damageFlashCounter = 0;
        }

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
        reviveBonusTimeLeft = time;
        reviveMaxBonusTime = time;
    }

    /// <summary>Makes the icon of the bonus blink, faster towards the end.</summary>
    void BlinkReviveBonus(float deltaTime)
    {
        if (reviveBonusTimeLeft <= 0) return;

        reviveBonusTimeLeft -= deltaTime;
        reviveTweenAlpha.From = 0.2f;
        reviveTweenAlpha.To = 1;
        reviveTweenAlpha.Duration = 0.65f * Math.Clamp(reviveBonusTimeLeft / reviveMaxBonusTime, 0, 1);
        if (reviveBonusTimeLeft <= 0) containerReviveBonus.SetActive(false);
    }

    /// <summary>True for the default value of <see cref="Color"/>, which means that no color was given.</summary>
    static bool IsTransparentBlack(Color color) =>
        new Vector4(color.R, color.G, color.B, color.A).LengthSquared() < 1e-10f;
}
