namespace Engine;

/// <summary>
/// The pointer and the keys as they are in this step. The window, or a test, says what happens; the next step tells the
/// game.
/// </summary>
public static class Input
{
    static readonly Queue<Action> coming = [];
    static readonly HashSet<Key> held = [], pressed = [];
    static bool isChanged;

    /// <summary>In pixels of the screen, from its lower left corner.</summary>
    public static Vector2 PointerPosition { get; private set; }
    public static bool IsPointerHeld { get; private set; }

    /// <summary>It went down, or came up, in this step.</summary>
    public static bool WasPointerPressed { get; private set; }
    public static bool WasPointerReleased { get; private set; }

    /// <summary>It came up because the player was called away, which is no click.</summary>
    public static bool WasPointerCanceled { get; private set; }

    /// <summary>Something has happened that no step has told yet.</summary>
    public static bool HasPendingEvents => coming.Count > 0;

    /// <summary>How far the wheel was turned in this step, up counting as above zero.</summary>
    public static float WheelNotches { get; private set; }

    public static bool IsHeld(Key key) => held.Contains(key);
    public static bool WasPressed(Key key) => pressed.Contains(key);

    public static void MovePointer(Vector2 to) => coming.Enqueue(() => PointerPosition = to);

    public static void PressPointer() => coming.Enqueue(static () =>
    {
        (IsPointerHeld, WasPointerPressed) = (true, true);
        isChanged = true;
    });

    public static void ReleasePointer() => coming.Enqueue(static () =>
    {
        (IsPointerHeld, WasPointerReleased) = (false, true);
        isChanged = true;
    });

    public static void Press(Key key) => coming.Enqueue(() =>
    {
        if (held.Add(key)) pressed.Add(key);
        isChanged = true;
    });

    public static void Release(Key key) => coming.Enqueue(() =>
    {
        held.Remove(key);
        isChanged = true;
    });

    public static void TurnWheel(float notches) => coming.Enqueue(() => WheelNotches += notches);

    /// <summary>Whatever is held comes up: its real release will go to another window.</summary>
    public static void ReleaseAll() => coming.Enqueue(static () =>
    {
        held.Clear();
        WasPointerCanceled = WasPointerReleased = IsPointerHeld;
        IsPointerHeld = false;
        isChanged = true;
    });

    /// <summary>One press or release a step, so that a quick tap is never missed.</summary>
    internal static void Advance()
    {
        (WasPointerPressed, WasPointerReleased, WasPointerCanceled, WheelNotches, isChanged) = (false, false, false, 0, false);
        pressed.Clear();
        while (!isChanged && coming.TryDequeue(out var happening)) happening();
    }

    internal static void Reset()
    {
        coming.Clear();
        held.Clear();
        pressed.Clear();
        (PointerPosition, IsPointerHeld, WasPointerPressed, WasPointerReleased, WasPointerCanceled, WheelNotches) = (default, false, false, false, false, 0);
    }
}
