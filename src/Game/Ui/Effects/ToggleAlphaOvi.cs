namespace Tormalyn;

/// <summary>Makes a sprite blink at slightly random intervals.</summary>
public sealed class ToggleAlphaOvi : Component
{
    /// <summary>Seconds for which the sprite is visible.</summary>
    public float holdTime = 1;

    /// <summary>Maximum random change of <see cref="holdTime"/>.</summary>
    public float holdVariance;

    /// <summary>Seconds for which the sprite is hidden.</summary>
    public float swapRate = 1;

    /// <summary>Maximum random change of <see cref="swapRate"/>.</summary>
    public float swapVariance;

    /// <summary>True while the sprite is visible.</summary>
    public bool isSwapped;

    public float timer;

    /// <summary>
    /// The current random changes of <see cref="holdTime"/> and <see cref="swapRate"/>, in seconds.
    /// </summary>
    public float holdBonus, swapBonus;

    public Picture sprite;

    protected override void OnCreate()
    {
        sprite = Get<Picture>()!;
        SetVariance();
    }

    public void SetVariance()
    {
        holdBonus = Rng.Range(-holdVariance, holdVariance);
        swapBonus = Rng.Range(-swapVariance, swapVariance);
    }

    protected override void OnFrame()
    {
        timer += Game.Clock.deltaTime;
        float duration = isSwapped ? holdTime + holdBonus : swapRate + swapBonus;
        if (timer < duration) return;

        isSwapped = !isSwapped;
        sprite.Alpha = isSwapped ? 1 : 0;
        timer = 0;
        SetVariance();
    }
}

/// <summary>Hides a button's icon while the hero screen is locked.</summary>
public sealed class GridButtonHider : Component
{
    Picture? spriteIcon;

    protected override void OnCreate() => spriteIcon = Find("spriteIcon")?.Get<Picture>();

    protected override void OnFrame()
    {
        if (spriteIcon is null) return;

        bool isHidden = Game.UI.panelPlayer?.containerLocked is { IsActive: true };
        spriteIcon.Color = isHidden ? Color.Clear : Color.White;

        // Also hides the notification icon and disables taps, since transparent widgets can't be tapped.
        Get<Widget>()?.Alpha = isHidden ? 0 : 1;
    }
}
