namespace Tormalyn;

/// <summary>How one sees what is done to it: ice, a glow, a shimmer, and the color of pain.</summary>
public partial class Enemy
{
    const float frostGrows = 0.2f, flashFades = 1.85f, outlinePixels = 5;

    float frozenFor;
    FadeInOut ice, glow, shimmer;
    Color glowStart, glowEnd;
    float invertFrom, invertTo;

    /// <summary>Stands in ice for a while.</summary>
    public void Freeze(float freezeTime)
    {
        if (frozen || animator is null || renderer is null) return;
        frozen = true;
        animator.Enabled = false;
        frozenFor = freezeTime - frostGrows;
        ice = new FadeInOut(frostGrows, freezeTime - frostGrows);
        renderer.Color = Colors.FrozenOutLineColor;
    }

    public void Glow(float time, Color start, Color end)
    {
        if (glowing) return;
        glowing = true;
        (glowStart, glowEnd) = (start, end);
        glow = new FadeInOut(time, 0);
    }

    /// <summary>Out of this world for a moment: its colors turn round and hits pass through it in part.</summary>
    public void Phase(float hangTimeMiddle, float from, float to, float phaseInOutTime)
    {
        if (phasing) return;
        phasing = true;
        (invertFrom, invertTo) = (from, to);
        shimmer = new FadeInOut(phaseInOutTime, hangTimeMiddle);
    }

    void Thaw()
    {
        frozen = false;
        if (animator is not null) animator.Enabled = true;
        if (renderer is not null) renderer.Color = Color.White;
    }

    void ClearLook()
    {
        Thaw();
        (glowing, phasing) = (false, false);
        (ice, glow, shimmer) = (default, default, default);
        // The first turn makes it white.
        (flashAmountNormal, flashAmountPoison, flashAmountBurn, flashAmountFrost) = (0.01f, 0, 0, 0);
        if (renderer is not null) renderer.Look = default;
    }

    void StepLook()
    {
        if (ice.HasEnded && !frozen && !glowing && !phasing) return;
        float passed = Game.Clock.deltaTime;
        ice.Step(passed);
        glow.Step(passed);
        shimmer.Step(passed);
        if (frozen && (frozenFor -= passed) <= 0) Thaw();
        glowing &= !glow.HasEnded;
        phasing &= !shimmer.HasEnded;
        if (renderer is null) return;
        float inverted = phasing ? MathF.Min(invertFrom + (invertTo - invertFrom) * shimmer.Strength, 1) : 0;
        var look = !ice.HasEnded ? Look.Outline(Colors.FrozenOutLineColor, outlinePixels * ice.Strength)
            : glowing ? Look.Outline(Color.Lerp(glowStart, glowEnd, glow.Strength), 2 * outlinePixels * glow.Strength)
            : phasing ? Look.Invert(inverted)
            : default;
        renderer.Look = look with { InteriorInvertAmount = inverted };
    }

    /// <summary>After a hit it is red for a moment, or green, orange or blue. One after the other.</summary>
    public void CheckFlashDamage()
    {
        if (frozen || renderer is null) return;
        if (flashAmountNormal > 0) Flash(ref flashAmountNormal, Colors.DamageColor);
        else if (flashAmountPoison > 0) Flash(ref flashAmountPoison, Colors.DamageColorPoison);
        else if (flashAmountBurn > 0) Flash(ref flashAmountBurn, Colors.DamageColorBurn);
        else if (flashAmountFrost > 0) Flash(ref flashAmountFrost, Colors.DamageColorFrost);
    }

    void Flash(ref float amount, Color color)
    {
        amount = MathF.Max(amount - flashFades * Game.Clock.deltaTime, 0);
        renderer!.Color = Color.Lerp(Color.White, color, amount);
    }
}
