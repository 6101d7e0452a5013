namespace Tormalyn;

/// Taps and keys are for the window in front, and for no other.
public partial class PopupManager
{
    /// People tap twice. The second tap comes within so many frames, and within so many pixels of the canvas from the first.
    /// On the smallest window these are five, and a mouse moves by less between two clicks.
    internal const int secondTap = 36, tremble = 40;

    static long frontChangedAt, tappedAt;
    static Vector2 fingerThen;

    /// What lies under the finger is something else from now on.
    public static void NoteNewFront() => (frontChangedAt, tappedAt, fingerThen) = (Time.FrameCount, Time.FrameCount, Input.Pointer);

    /// What a button changes at the end of its pop was brought by a tap in an earlier frame, and the second one counts from that.
    /// Since then a mouse may be at the next button already.
    internal static void NoteTap(long frame, Vector2 at)
    {
        if (frontChangedAt == Time.FrameCount) (tappedAt, fingerThen) = (frame, at);
    }

    /// The newest question or dialog, or else the top popup. None while the panel is in front.
    public static SceneObject? Front => activeOtherUI is [.., var newest] ? newest : activePopup;

    /// The popup, question or dialog that a thing lies in, or none.
    public static SceneObject? PopupOf(SceneObject thing) => thing.GetAbove<Listed>()?.Object;

    /// Whether the player means the window of this thing with what he does now: it is in front, and not on its way out.
    /// In the frame in which a window comes or goes he has not seen that yet, so the tap that closes one never reaches the next.
    /// A second tap at that place doesn't either, except for what he uses in a fight, where each tap is meant.
    /// While a button pops everything else waits, except on the road.
    public static bool IsInFront(SceneObject thing)
    {
        var popup = PopupOf(thing);
        bool isLeaving = popup is null ? thing.GetAbove<Panel>() is { isLeaving: true } : popup.Get<OviPopup>() is { isLeaving: true };
        bool isTap = Input.PointerHeld || Input.PointerReleased;
        return popup == Front && !isLeaving && frontChangedAt != Time.FrameCount && !Movie.IsShown
            && !(isTap && IsStray(Input.Pointer) && thing.Get<AbilityButton>() is null)
            && (!ButtonOvi.IsAboutToAct || popup is null && Game.UI.curPanel == UIManager.Panels.HUD);
    }

    /// Whether a tap there would still be for what the last one has changed.
    public static bool IsStray(Vector2 at) =>
        Time.FrameCount - tappedAt < secondTap && Vector2.Distance(at, fingerThen) < tremble;

    /// For screens that take a tap wherever it is made.
    public static bool IsTapped(SceneObject thing) => Input.PointerPressed && IsInFront(thing);
}
