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

    /// <summary>The last frame in which a screen opened, closed or changed its buttons.</summary>
    static long lastChangeFrame;

    /// <summary>The frame and position of the tap that may be the first one of a double tap.</summary>
    static long firstTapFrame;
    static Vector2 firstTapPosition;

    /// <summary>
    /// Call this after a screen has opened, closed or changed its buttons. If the player is just double-tapping, the
    /// second tap will be ignored, because it isn't meant for the button that is now under the player's finger.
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
    /// True if the object may react to the player's current input. The popup or panel that contains the object has to
    /// be in front and not closing.
    /// </summary>
    public static bool AcceptsInput(SceneObject sceneObject)
    {
        var popup = GetContainingPopup(sceneObject);
        if (popup != FrontPopup || Movie.IsShown) return false;

        // The player hasn't seen this frame's changes yet. So the tap that closes a popup never reaches the one below.
        if (lastChangeFrame == Time.FrameCount) return false;

        bool isClosing = popup is null
            ? sceneObject.GetAbove<Panel>() is { isClosing: true }
            : popup.Get<OviPopup>() is { isClosing: true };
        if (isClosing) return false;

        // In a fight, each tap on an ability counts, even if the player taps very fast.
        bool isAbility = sceneObject.Get<AbilityButton>() is not null;
        if (!isAbility && IsSecondTap()) return false;

        // During a button's click animation, only the HUD accepts input.
        bool isOnHud = popup is null && Game.UI.curPanel == UIManager.Panels.HUD;
        return isOnHud || !ButtonOvi.IsActionPending;
    }

    /// <summary>True if the current input is the second tap of a double tap.</summary>
    static bool IsSecondTap()
    {
        bool isTap = Input.IsPointerHeld || Input.WasPointerReleased;
        return isTap && IsDoubleTap(Input.PointerPosition);
    }

    /// <summary>
    /// True if a tap at the position would be the second tap of a double tap. Such a tap is ignored, because it isn't
    /// meant for the button that has just appeared there.
    /// </summary>
    public static bool IsDoubleTap(Vector2 position) =>
        Time.FrameCount - firstTapFrame < doubleTapFrames
        && Vector2.Distance(position, firstTapPosition) < doubleTapDistance;

    /// <summary>True if the player has just tapped anywhere, and the tap is meant for this screen.</summary>
    public static bool IsTappedAnywhere(SceneObject screen) => Input.WasPointerPressed && AcceptsInput(screen);
}
