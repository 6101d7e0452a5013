/*
 * Runs two routines on one container: Blink toggles its alpha, while Slide moves its left anchor
 * and fades the banner. They share slidingIn, which keeps the container visible during a slide and
 * makes SlideIn ignore further calls. The container starts hidden, and SlideIn activates it before
 * starting the slide.
 */
namespace Tormalyn;

/// <summary>
/// Shows the special rules of the current floor of the daily dungeon: a banner that slides in from the right, and a
/// blinking button that stays on the screen.
/// </summary>
public sealed class ButtonDungeonMod : ButtonOvi
{
    const float slideSeconds = 0.75f;
    const float visibleSeconds = 2;
    const float slideDistance = 900;

    /// <summary>The only instance.</summary>
    public static ButtonDungeonMod? Instance;

    /// <summary>Contains the button and the banner.</summary>
    public SceneObject containerMod;

    public Widget anchorMod, containerContent;
    public Anchor anchorPoint;
    public int originalAnchor;
    public bool slidingIn;

    protected override void OnCreate()
    {
        Instance = this;
        // Blink sets the alpha to 0, and the button has to take taps then too.
        Object.GetOrAdd<TouchArea>().IsTouchableWhenTransparent = true;
        startingScale = Transform.LocalScale;
        containerMod = Transform.Parent!.Object;
        anchorMod = containerMod.Get<Widget>()!;
        containerContent = containerMod.Get<Widget>("containerContent");
        anchorPoint = anchorMod.LeftAnchor;
        originalAnchor = anchorPoint.Offset;
        containerMod.SetActive(false);
    }

    protected override void OnEnable() => StartRoutine(Blink());

    /// <summary>
    /// Otherwise, hiding the container during a slide could leave the flag set, and SlideIn would
    /// ignore later calls.
    /// </summary>
    protected override void OnDisable() => slidingIn = false;

    public void Hide() => containerMod.SetActive(false);

    public void SlideIn()
    {
        if (slidingIn) return;

        containerMod.SetActive(true);
        if (Object.IsActive) StartRoutine(Slide());
    }

    IEnumerator<Wait> Blink()
    {
        // An even number of changes ends in the state it began with. If a slide ends during the
        // long pause, with the button visible, it is visible in later pauses too.
        const int changeCount = 6;

        bool isVisible = false;
        while (true)
        {
            for (int i = 0; i < changeCount; i++)
            {
                isVisible = slidingIn || !isVisible;
                anchorMod.Alpha = isVisible ? 1 : 0;
                yield return Wait.Seconds(0.1f);
            }

            yield return Wait.Seconds(1.5f);
        }
    }

    IEnumerator<Wait> Slide()
    {
        slidingIn = true;
        containerContent.Alpha = 0;
        float progress = 0;
        while (progress < 1)
        {
            progress += Time.DeltaTime / slideSeconds;
            // Adds the growing progress in each frame, so the banner is opaque long before it
            // arrives: at 60 frames per second, (1 + 2 + ... + 9) / 45 = 1 after 9 of 45 frames.
            containerContent.Alpha += progress;
            SetSlideProgress(progress);
            yield return Wait.Frame;
        }

        containerContent.Alpha = 1;
        SetSlideProgress(1);
        yield return Wait.Seconds(visibleSeconds);

        progress = 0;
        while (progress < 1)
        {
            progress += Time.DeltaTime / slideSeconds;
            // Fades only partly, by about 0.46 at 60 frames per second. The assignment after the
            // loop hides the rest.
            containerContent.Alpha -= 0.02f * progress;
            SetSlideProgress(1 - progress);
            yield return Wait.Frame;
        }

        containerContent.Alpha = 0;
        SetSlideProgress(0);
        slidingIn = false;
    }

    void SetSlideProgress(float progress)
    {
        anchorPoint.Offset = (int)MathF.Round(originalAnchor - slideDistance * progress);
    }

    public override void OnClick()
    {
        base.OnClick();
        PopupManager.ShowDungeonPopup(DungeonPopupType.Mod);
    }
}
