using SDL;
using static SDL.SDL_EventType;
using static SDL.SDL3;

namespace Tormalyn.Desktop;

/// Tells the game what the mouse and the keyboard did, each thing once and in its order.
static class Controls
{
    /// Steps that go by before he has seen that something is new, and before a click that is over already is told of.
    const int firstSight = 48, arrival = 8;

    static long seenFrom, backFrom;
    static bool isBlind, isStray;

    static readonly Dictionary<SDL_Scancode, Key> keys = Enum.GetValues<Key>().Where(key => key != Key.None).ToDictionary(OnBoard);

    /// Until he has seen what is new, he clicks at what was there before, wherever that is.
    public static void NoteNewSight() => seenFrom = backFrom = Time.FrameCount + firstSight;

    /// The click that brings the window to the front is for nothing in it. It may still be under way.
    public static unsafe void NoteReturn() => backFrom = Time.FrameCount
        + (SDL_GetGlobalMouseState(null, null).HasFlag(SDL_MouseButtonFlags.SDL_BUTTON_LMASK) ? firstSight : arrival);

    public static void Take(in SDL_Event happening)
    {
        switch (happening.Type)
        {
            case SDL_EVENT_MOUSE_MOTION:
                Point(happening.motion.x, happening.motion.y);
                break;
            case SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EVENT_MOUSE_BUTTON_UP when happening.button.Button == SDLButton.SDL_BUTTON_LEFT:
                Point(happening.button.x, happening.button.y);
                if (happening.button.down)
                {
                    // The rest of a double click is meant for the same as its beginning. Who clicks on and on wants to be heard.
                    isBlind = Time.FrameCount < seenFrom || isBlind && happening.button.clicks == 2;
                    isStray = isBlind || Time.FrameCount < backFrom;
                    backFrom = 0;
                }
                if (isStray) break;
                if (happening.button.down) Input.PressPointer();
                else Input.ReleasePointer();
                break;
            case SDL_EVENT_MOUSE_WHEEL:
                Input.TurnWheel(happening.wheel.y);
                break;
            case SDL_EVENT_KEY_DOWN or SDL_EVENT_KEY_UP when !happening.key.repeat && keys.TryGetValue(happening.key.scancode, out var key):
                if (happening.key.down) Input.Press(key);
                else Input.Release(key);
                break;
        }
    }

    static void Point(float x, float y)
    {
        var (left, top, width, height) = Window.Picture(Window.Size);
        Input.MovePointer(new((x - left) / width * Camera.ScreenWidth, (1 - (y - top) / height) * Camera.ScreenHeight));
    }

    static SDL_Scancode OnBoard(Key key) => key switch
    {
        Key.Enter => SDL_Scancode.SDL_SCANCODE_RETURN,
        >= Key.Number1 => SDL_Scancode.SDL_SCANCODE_1 + (key - Key.Number1),
        _ => SDL_GetScancodeFromName(key.ToString()),
    };
}
