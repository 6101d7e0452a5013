namespace Engine;

/// <summary>
/// The state of the pointer and the keys in the current frame. The window and the tests report input with methods such
/// as <see cref="Press"/>, which take effect in the next frame.
/// </summary>
public static class Input
{
    static readonly Queue<Action> pendingEvents = [];
    static readonly HashSet<Key> heldKeys = [];
    static readonly HashSet<Key> pressedKeys = [];

    /// <summary>True if a key or the pointer was pressed or released in the current frame.</summary>
    static bool hasChanged;

    /// <summary>The position on the game's screen, in pixels from the lower left corner.</summary>
    public static Vector2 PointerPosition { get; private set; }

    /// <summary>True while the mouse button is down, or a finger touches the screen.</summary>
    public static bool IsPointerHeld { get; private set; }

    /// <summary>True only in the frame in which the pointer was pressed.</summary>
    public static bool WasPointerPressed { get; private set; }

    /// <summary>True only in the frame in which the pointer was released.</summary>
    public static bool WasPointerReleased { get; private set; }

    /// <summary>
    /// True if the pointer was only released because the player has left the window. This must not count as a click.
    /// </summary>
    public static bool WasPointerCanceled { get; private set; }

    /// <summary>True if there is input that the game has not handled yet.</summary>
    public static bool HasPendingEvents => pendingEvents.Count > 0;

    /// <summary>
    /// The distance by which the mouse wheel was turned in the current frame. Positive values mean up.
    /// </summary>
    public static float WheelNotches { get; private set; }

    public static bool IsHeld(Key key) => heldKeys.Contains(key);

    /// <summary>Returns true only in the frame in which the key was pressed.</summary>
    public static bool WasPressed(Key key) => pressedKeys.Contains(key);

    public static void MovePointer(Vector2 position) => pendingEvents.Enqueue(() => PointerPosition = position);

    public static void PressPointer() => pendingEvents.Enqueue(static () =>
    {
        IsPointerHeld = true;
        WasPointerPressed = true;
        hasChanged = true;
    });

    public static void ReleasePointer() => pendingEvents.Enqueue(static () =>
    {
        IsPointerHeld = false;
        WasPointerReleased = true;
        hasChanged = true;
    });

    public static void Press(Key key) => pendingEvents.Enqueue(() =>
    {
        bool isNewPress = heldKeys.Add(key);
        if (isNewPress) pressedKeys.Add(key);
        hasChanged = true;
    });

    public static void Release(Key key) => pendingEvents.Enqueue(() =>
    {
        heldKeys.Remove(key);
        hasChanged = true;
    });

    public static void TurnWheel(float notches) => pendingEvents.Enqueue(() => WheelNotches += notches);

    /// <summary>
    /// Releases the pointer and all keys. Call this when the player leaves the window, since the real release will be
    /// reported to another window.
    /// </summary>
    public static void ReleaseAll() => pendingEvents.Enqueue(static () =>
    {
        heldKeys.Clear();
        WasPointerReleased = IsPointerHeld;
        WasPointerCanceled = IsPointerHeld;
        IsPointerHeld = false;
        hasChanged = true;
    });

    /// <summary>
    /// Begins a new frame and handles the pending input. Stops after the first press or release, and leaves the rest
    /// for the next frame, so that the game doesn't miss quick taps.
    /// </summary>
    internal static void Advance()
    {
        WasPointerPressed = false;
        WasPointerReleased = false;
        WasPointerCanceled = false;
        WheelNotches = 0;
        hasChanged = false;
        pressedKeys.Clear();
        while (!hasChanged && pendingEvents.TryDequeue(out var handleEvent)) handleEvent();
    }

    internal static void Reset()
    {
        pendingEvents.Clear();
        heldKeys.Clear();
        pressedKeys.Clear();
        PointerPosition = default;
        IsPointerHeld = false;
        WasPointerPressed = false;
        WasPointerReleased = false;
        WasPointerCanceled = false;
        WheelNotches = 0;
    }
}
