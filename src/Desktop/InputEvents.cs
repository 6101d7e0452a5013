using SDL;
using static SDL.SDL_EventType;
using static SDL.SDL3;

namespace Tormalyn.Desktop;

/// <summary>
/// Passes mouse and keyboard events to the game, in order. Ignores clicks that were meant for the previous screen, and
/// the click or double click that brings the window to the front.
/// </summary>
static class InputEvents
{
    /// <summary>
    /// The number of world steps that players need to notice a new screen. Earlier clicks were meant for the previous
    /// screen.
    /// </summary>
    const int reactionSteps = 48;

    /// <summary>
    /// The maximum delay, in world steps, between the focus event of the window and the click that caused it.
    /// </summary>
    const int lateClickSteps = 12;

    /// <summary>Clicks before this frame were meant for the previous screen.</summary>
    static long newScreenReactionEnd;

    /// <summary>
    /// Until this frame, the next click is ignored, since it was only meant to bring the window to the front.
    /// </summary>
    static long focusClickEnd;

    static bool isClickIgnored;

    static readonly Dictionary<SDL_Scancode, Key> keys =
        Enum.GetValues<Key>().Where(key => key != Key.None).ToDictionary(GetScancode);

    /// <summary>
    /// Call this when a screen opens without a click. Ignores clicks until the player has had time to notice the
    /// screen.
    /// </summary>
    public static void OnNewScreen()
    {
        newScreenReactionEnd = Time.FrameCount + reactionSteps;
        focusClickEnd = newScreenReactionEnd;
    }

    /// <summary>
    /// Call this when the window gets the focus. Ignores the click that brought the window to the front, which may
    /// arrive after the focus event.
    /// </summary>
    public static unsafe void OnFocusGained()
    {
        bool isButtonDown = SDL_GetGlobalMouseState(null, null).HasFlag(SDL_MouseButtonFlags.SDL_BUTTON_LMASK);
        focusClickEnd = Time.FrameCount + (isButtonDown ? reactionSteps : lateClickSteps);
    }

    public static void Handle(in SDL_Event input)
    {
        switch (input.Type)
        {
            case SDL_EVENT_MOUSE_MOTION:
                MovePointer(input.motion.x, input.motion.y);
                break;

            case SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EVENT_MOUSE_BUTTON_UP
                when input.button.Button == SDLButton.SDL_BUTTON_LEFT:
                MovePointer(input.button.x, input.button.y);
                if (input.button.down) UpdateIsClickIgnored(input.button.clicks);
                if (isClickIgnored) break;

                if (input.button.down) Input.PressPointer();
                else Input.ReleasePointer();
                break;

            case SDL_EVENT_MOUSE_WHEEL:
                Input.TurnWheel(input.wheel.y);
                break;

            case SDL_EVENT_KEY_DOWN or SDL_EVENT_KEY_UP
                when !input.key.repeat && keys.TryGetValue(input.key.scancode, out var key):
                if (input.key.down) Input.Press(key);
                else Input.Release(key);
                break;
        }
    }

    /// <summary>Decides whether to ignore the click that begins now.</summary>
    /// <param name="clickCount">1 for a single click, 2 for the second click of a double click, and so on.</param>
    static void UpdateIsClickIgnored(int clickCount)
    {
        bool isForPreviousScreen = Time.FrameCount < newScreenReactionEnd;
        bool isFocusClick = Time.FrameCount < focusClickEnd;
        bool completesIgnoredDoubleClick = isClickIgnored && clickCount == 2;
        isClickIgnored = isForPreviousScreen || isFocusClick || completesIgnoredDoubleClick;
        focusClickEnd = 0;
    }

    /// <summary>Moves the game's pointer to a position in the window.</summary>
    static void MovePointer(float x, float y)
    {
        var (left, top, width, height) = Window.GetGameArea(Window.Size);
        float screenX = (x - left) / width * Camera.ScreenWidth;
        float screenY = (1 - (y - top) / height) * Camera.ScreenHeight;
        Input.MovePointer(new(screenX, screenY));
    }

    static SDL_Scancode GetScancode(Key key) => key switch
    {
        Key.Enter => SDL_Scancode.SDL_SCANCODE_RETURN,
        >= Key.Number1 => SDL_Scancode.SDL_SCANCODE_1 + (key - Key.Number1),
        _ => SDL_GetScancodeFromName(key.ToString()),
    };
}
