using SDL;
using static SDL.SDL_EventType;
using static SDL.SDL3;

namespace Tormalyn.Desktop;

/// Tells the game what the mouse and the keyboard did, each thing once and in its order.
static class Controls
{
    /// Steps that go by before he has seen that all is new.
    const int firstSight = 36;

    static long seenFrom;
    static bool isStray;

    static readonly Dictionary<SDL_Scancode, Key> keys = Enum.GetValues<Key>().Where(key => key != Key.None).ToDictionary(OnBoard);

    /// Until he has seen the new world, he clicks at what was there before, wherever that is.
    public static void NoteNewWorld() => seenFrom = Time.FrameCount + firstSight;

    public static void Take(in SDL_Event happening)
    {
        switch (happening.Type)
        {
            case SDL_EVENT_MOUSE_MOTION:
                Point(happening.motion.x, happening.motion.y);
                break;
            case SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EVENT_MOUSE_BUTTON_UP when happening.button.Button == SDLButton.SDL_BUTTON_LEFT:
                Point(happening.button.x, happening.button.y);
                // The rest of a double click is meant for the same as its beginning.
                if (happening.button.down) isStray = Time.FrameCount < seenFrom || isStray && happening.button.clicks > 1;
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
