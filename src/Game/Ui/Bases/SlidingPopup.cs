namespace Tormalyn;

/// <summary>
/// A popup whose child "Main" slides in from the right, and slides out again before the popup closes.
/// </summary>
public abstract class SlidingPopup : OviPopup
{
    protected const float windowTransSpeed = 0.25f;

    /// <summary>X position just outside the right edge of the canvas.</summary>
    protected const float hiddenX = 1500;

    protected Transform main;
    Routine? slideInRoutine;

    /// <summary>X position that the popup slides to when it closes.</summary>
    protected virtual float ExitX => hiddenX;

    protected override void OnCreate()
    {
        base.OnCreate();
        main = GetChild("Main").Transform;
    }

    protected override void OnStart()
    {
        base.OnStart();
        TransIn();
    }

    public void TransIn() => slideInRoutine = StartRoutine(TransInCR());

    /// <summary>Starts the closing animation. Further calls have no effect.</summary>
    public void TransOut()
    {
        if (isClosing) return;

        isClosing = true;
        PopupManager.IgnoreDoubleTap();
        slideInRoutine?.Stop();
        fadeInRoutine?.Stop();
        StartRoutine(TransOutCR());
    }

    protected virtual IEnumerator<Wait> TransInCR() => Slide(hiddenX, 0, Game.curves.transIn);

    protected virtual IEnumerator<Wait> TransOutCR()
    {
        StartRoutine(Coroutines.Fade(panel!, panel!.Alpha, 0, windowTransSpeed));
        yield return Wait.For(Slide(main.LocalPosition.X, ExitX, Game.curves.transOut));
        this.ClosePopup();
    }

    IEnumerator<Wait> Slide(float fromX, float toX, Curve curve)
    {
        var position = main.LocalPosition;
        return ZelkUtils.Move(main, position with { X = fromX }, position with { X = toX }, windowTransSpeed, curve);
    }
}
