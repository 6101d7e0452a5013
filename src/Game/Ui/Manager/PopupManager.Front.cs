namespace Tormalyn;

/// <summary>Taps and keys are for the window in front, and for no other.</summary>
public partial class PopupManager
{
    /// <summary>
    /// People tap twice. The second tap comes within so many frames, and within so many pixels of the canvas from the
    /// first. On the smallest window these are five, and a mouse moves by less between two clicks.
    /// </summary>
    internal const int doubleTapFrames = 36, doubleTapDistance = 40;

    static long frontChangedAt, tappedAt;
    static Vector2 fingerThen;

    /// <summary>What lies under the finger is something else from now on.</summary>
    public static void IgnoreDoubleTap() => (frontChangedAt, tappedAt, fingerThen) = (Time.FrameCount, Time.FrameCount, Input.PointerPosition);

    /// <summary>
    /// What a button changes at the end of its pop was brought by a tap in an earlier frame, and the second one counts
    /// from that. Since then a mouse may be at the next button already.
    /// </summary>
    internal static void SetFirstTap(long frame, Vector2 position)
    {
        if (frontChangedAt == Time.FrameCount) (tappedAt, fingerThen) = (frame, position);
    }

    /// <summary>The newest question or dialog, or else the top popup. None while the panel is in front.</summary>
    public static SceneObject? FrontPopup => activeOtherUI is [.., var newest] ? newest : activePopup;

    /// <summary>The popup, question or dialog that a thing lies in, or none.</summary>
    public static SceneObject? GetContainingPopup(SceneObject sceneObject) => sceneObject.GetAbove<Listed>()?.Object;

    /// <summary>
    /// Whether the player means the window of this thing with what he does now: it is in front, and not on its way out.
    /// In the frame in which a window comes or goes he has not seen that yet, so the tap that closes one never reaches
    /// the next. A second tap at that place doesn't either, except for what he uses in a fight, where each tap is
    /// meant. While a button pops everything else waits, except on the road.
    /// </summary>
    public static bool AcceptsInput(SceneObject sceneObject)
    {
        var popup = GetContainingPopup(sceneObject);
        bool isLeaving = popup is null ? sceneObject.GetAbove<Panel>() is { isClosing: true } : popup.Get<OviPopup>() is { isClosing: true };
        bool isTap = Input.IsPointerHeld || Input.WasPointerReleased;
        return popup == FrontPopup && !isLeaving && frontChangedAt != Time.FrameCount && !Movie.IsShown
            && !(isTap && IsDoubleTap(Input.PointerPosition) && sceneObject.Get<AbilityButton>() is null)
            && (!ButtonOvi.IsActionPending || popup is null && Game.UI.curPanel == UIManager.Panels.HUD);
    }

    /// <summary>Whether a tap there would still be for what the last one has changed.</summary>
    public static bool IsDoubleTap(Vector2 position) =>
        Time.FrameCount - tappedAt < doubleTapFrames && Vector2.Distance(position, fingerThen) < doubleTapDistance;

    /// <summary>For screens that take a tap wherever it is made.</summary>
    public static bool IsTappedAnywhere(SceneObject screen) => Input.WasPointerPressed && AcceptsInput(screen);
}
