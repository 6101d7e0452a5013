namespace Tormalyn;

/// Taps and keys are for the window in front, and for no other.
public partial class PopupManager
{
    static long frontChangedAt;

    internal static void NoteNewFront() => frontChangedAt = Time.FrameCount;

    /// The newest question or dialog, or else the top popup. None while the panel is in front.
    public static SceneObject? Front => activeOtherUI is [.., var newest] ? newest : activePopup;

    /// The popup, question or dialog that a thing lies in, or none.
    public static SceneObject? PopupOf(SceneObject thing) => thing.GetAbove<Listed>()?.Object;

    /// Whether the player means the window of this thing with what he does now: it is in front, and not on its way out.
    /// In the frame in which a window comes or goes he has not seen that yet, so the tap that closes one never reaches the next.
    public static bool IsInFront(SceneObject thing)
    {
        var popup = PopupOf(thing);
        bool isLeaving = popup is null ? thing.GetAbove<Panel>() is { isLeaving: true } : popup.Get<OviPopup>() is { isLeaving: true };
        return popup == Front && !isLeaving && frontChangedAt != Time.FrameCount && !Movie.IsShown;
    }

    /// For screens that take a tap wherever it is made.
    public static bool IsTapped(SceneObject thing) => Input.PointerPressed && IsInFront(thing);
}
