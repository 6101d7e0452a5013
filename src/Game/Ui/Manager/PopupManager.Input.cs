namespace Tormalyn;

/// <summary>Decides which taps and keys are meant for which popup or panel. Only the frontmost one gets any.</summary>
public partial class PopupManager
{
    /// <summary>Number of frames within which a second tap counts as a double tap.</summary>
    internal const int doubleTapFrames = 36;

    /// <summary>
    /// Distance in canvas pixels within which a second tap counts as a double tap. On the smallest window, this is five
    /// screen pixels, and a mouse moves less than that between two clicks.
    /// </summary>
    internal const int doubleTapDistance = 40;

    /// <summary>The frame in which something last changed under the player's finger.</summary>
    static long lastChangeFrame;

    static long firstTapFrame;
    static Vector2 firstTapPosition;

    /// <summary>
    /// Call this after something has changed under the player's finger: the second tap of a double tap at this position
    /// will be ignored, because the player didn't mean the new content.
    /// </summary>
    public static void IgnoreDoubleTap()
    {
        lastChangeFrame = Time.FrameCount;
        firstTapFrame = Time.FrameCount;
        firstTapPosition = Input.PointerPosition;
    }

    /// <summary>
    /// Sets the tap from which the time of a double tap is measured. A button changes the screen only after its click
    /// animation, some frames after the tap, and by then the player may have moved the mouse to the next button.
    /// </summary>
    internal static void SetFirstTap(long frame, Vector2 position)
    {
        if (lastChangeFrame != Time.FrameCount) return;

        firstTapFrame = frame;
        firstTapPosition = position;
    }

    /// <summary>
    /// The newest dialog, or the top popup if there are no dialogs, or null if only a panel is visible.
    /// </summary>
    public static SceneObject? FrontPopup => activeOtherUI is [.., var newest] ? newest : activePopup;

    /// <summary>Returns the popup or dialog that contains the object, or null if there is none.</summary>
    public static SceneObject? GetContainingPopup(SceneObject sceneObject) => sceneObject.GetAbove<OpenPopup>()?.Object;

    /// <summary>
    /// True if the player's current input is meant for the popup or panel that contains the object. It has to be in
    /// front and not closing. Input is ignored in the frame in which a popup opens or closes, because the player hasn't
    /// seen the change yet, so the tap that closes a popup never reaches the one below. Double taps are ignored too,
    /// except on ability buttons, where each tap counts. During a button's click animation, only the HUD accepts input.
    /// </summary>
    public static bool AcceptsInput(SceneObject sceneObject)
    {
        var popup = GetContainingPopup(sceneObject);
        if (popup != FrontPopup || lastChangeFrame == Time.FrameCount || Movie.IsShown) return false;

        bool isClosing = popup is null
            ? sceneObject.GetAbove<Panel>() is { isClosing: true }
            : popup.Get<OviPopup>() is { isClosing: true };
        if (isClosing) return false;

        bool isTap = Input.IsPointerHeld || Input.WasPointerReleased;
        bool ignoresDoubleTaps = sceneObject.Get<AbilityButton>() is null;
        if (isTap && ignoresDoubleTaps && IsDoubleTap(Input.PointerPosition)) return false;

        bool isHud = popup is null && Game.UI.curPanel == UIManager.Panels.HUD;
        return isHud || !ButtonOvi.IsActionPending;
    }

    /// <summary>
    /// True if a tap at the position would be the second tap of a double tap, and so meant for what was there before.
    /// </summary>
    public static bool IsDoubleTap(Vector2 position) =>
        Time.FrameCount - firstTapFrame < doubleTapFrames
        && Vector2.Distance(position, firstTapPosition) < doubleTapDistance;

    /// <summary>True if the player has just tapped anywhere, and the tap is meant for this screen.</summary>
    public static bool IsTappedAnywhere(SceneObject screen) => Input.WasPointerPressed && AcceptsInput(screen);
}
