namespace Tormalyn;

/// <summary>A picture that blinks, a little irregularly.</summary>
public sealed class ToggleAlphaOvi : Component
{
    /// <summary>Seconds for which it is seen, and for which it is not.</summary>
    public float holdTime = 1, holdVariance, swapRate = 1, swapVariance;
    public bool isSwapped;
    public float timer, holdBonus, swapBonus;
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
        if (timer < (isSwapped ? holdTime + holdBonus : swapRate + swapBonus)) return;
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
        // Its mark goes with it, and so does its place for a finger.
        Get<Widget>()?.Alpha = isHidden ? 0 : 1;
    }
}
