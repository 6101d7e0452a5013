namespace Tormalyn;

/// <summary>Visual effects on an enemy: ice, glow, phasing, and the tint after a hit.</summary>
public partial class Enemy
{
    const float iceFadeSeconds = 0.2f, flashFadePerSecond = 1.85f, outlinePixels = 5;

    float frozenSecondsLeft;
    FadeInOut iceFade, glowFade, phaseFade;
    Color glowStart, glowEnd;
    float phaseStartAmount, phaseEndAmount;

    /// <summary>Encases the enemy in ice for a number of seconds, so that it can't move or attack.</summary>
    public void Freeze(float freezeTime)
    {
        if (frozen || animator is null || renderer is null) return;

        frozen = true;
        animator.Enabled = false;
        frozenSecondsLeft = freezeTime - iceFadeSeconds;
        iceFade = new FadeInOut(iceFadeSeconds, freezeTime - iceFadeSeconds);
        renderer.Color = Colors.FrozenOutLineColor;
    }

    /// <summary>Draws a glowing outline around the enemy, which changes from one color to another and back.</summary>
    public void Glow(float time, Color start, Color end)
    {
        if (glowing) return;

        glowing = true;
        glowStart = start;
        glowEnd = end;
        glowFade = new FadeInOut(time, 0);
    }

    /// <summary>
    /// Makes the enemy partly immaterial for a while: its colors are inverted, and it takes less damage.
    /// </summary>
    /// <param name="from">How far its colors are inverted at first, from 0 to 1.</param>
    /// <param name="to">How far its colors are inverted in the middle.</param>
    public void Phase(float hangTimeMiddle, float from, float to, float phaseInOutTime)
    {
        if (phasing) return;

        phasing = true;
        phaseStartAmount = from;
        phaseEndAmount = to;
        phaseFade = new FadeInOut(phaseInOutTime, hangTimeMiddle);
    }

    /// <summary>
    /// Fades the tint that shows damage: red, green for poison, orange for burns and blue for frost. After several
    /// kinds of damage, one color follows the other.
    /// </summary>
    public void CheckFlashDamage()
    {
        if (frozen || renderer is null) return;

        if (flashAmountNormal > 0) FadeFlash(ref flashAmountNormal, Colors.DamageColor);
        else if (flashAmountPoison > 0) FadeFlash(ref flashAmountPoison, Colors.DamageColorPoison);
        else if (flashAmountBurn > 0) FadeFlash(ref flashAmountBurn, Colors.DamageColorBurn);
        else if (flashAmountFrost > 0) FadeFlash(ref flashAmountFrost, Colors.DamageColorFrost);
    }

    void FadeFlash(ref float amount, Color color)
    {
        amount = MathF.Max(amount - flashFadePerSecond * Game.Clock.deltaTime, 0);
        renderer!.Color = Color.Lerp(Color.White, color, amount);
    }

    /// <summary>Ends all visual effects, so that the enemy looks normal when it spawns again.</summary>
    void ResetVisualEffects()
    {
        Unfreeze();
        glowing = false;
        phasing = false;
        iceFade = default;
        glowFade = default;
        phaseFade = default;

        // Any amount above 0 makes the next update restore the sprite's normal color.
        flashAmountNormal = 0.01f;
        flashAmountPoison = 0;
        flashAmountBurn = 0;
        flashAmountFrost = 0;
        if (renderer is not null) renderer.Look = default;
    }

    void Unfreeze()
    {
        frozen = false;
        if (animator is not null) animator.Enabled = true;
        if (renderer is not null) renderer.Color = Color.White;
    }

    void UpdateVisualEffects()
    {
        if (iceFade.HasEnded && !frozen && !glowing && !phasing) return;

        float deltaTime = Game.Clock.deltaTime;
        iceFade.Step(deltaTime);
        glowFade.Step(deltaTime);
        phaseFade.Step(deltaTime);
        if (frozen)
        {
            frozenSecondsLeft -= deltaTime;
            if (frozenSecondsLeft <= 0) Unfreeze();
        }

        glowing &= !glowFade.HasEnded;
        phasing &= !phaseFade.HasEnded;
        if (renderer is null) return;

        float invertAmount = 0;
        if (phasing)
        {
            float phaseAmount = phaseStartAmount + (phaseEndAmount - phaseStartAmount) * phaseFade.Strength;
            invertAmount = MathF.Min(phaseAmount, 1);
        }

        Look look = default;
        if (!iceFade.HasEnded)
        {
            look = Look.Outline(Colors.FrozenOutLineColor, outlinePixels * iceFade.Strength);
        }
        else if (glowing)
        {
            var color = Color.Lerp(glowStart, glowEnd, glowFade.Strength);
            look = Look.Outline(color, 2 * outlinePixels * glowFade.Strength);
        }
        else if (phasing)
        {
            look = Look.Invert(invertAmount);
        }

        renderer.Look = look with { InteriorInvertAmount = invertAmount };
    }
}
