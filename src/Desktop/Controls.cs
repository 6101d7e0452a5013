using Raylib_cs;

namespace Tormalyn.Desktop;

/// Tells the game what the mouse and the keyboard do.
static class Controls
{
    static readonly (Key Key, KeyboardKey Board)[] keys =
        [.. Enum.GetValues<Key>().Where(key => key != Key.None).Select(key => (key, OnBoard(key)))];

    static Vector2 last;

    public static void Read()
    {
        var (left, top, width, height) = Window.Picture(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        var mouse = Raylib.GetMousePosition();
        if (mouse != last)
            Input.MovePointer(new((mouse.X - left) / width * Camera.ScreenWidth, (1 - (mouse.Y - top) / height) * Camera.ScreenHeight));
        last = mouse;

        if (Raylib.IsMouseButtonPressed(MouseButton.Left)) Input.PressPointer();
        if (Raylib.IsMouseButtonReleased(MouseButton.Left)) Input.ReleasePointer();
        if (Raylib.GetMouseWheelMove() is var turn and not 0) Input.TurnWheel(turn);

        // From the library's queue: a quick tap may be over before a slow frame is.
        for (int pressed = Raylib.GetKeyPressed(); pressed != 0; pressed = Raylib.GetKeyPressed())
            foreach (var (key, board) in keys)
            {
                if ((int)board != pressed) continue;
                Input.Press(key);
                if (Raylib.IsKeyUp(board)) Input.Release(key);
            }
        foreach (var (key, board) in keys)
            if (Raylib.IsKeyReleased(board)) Input.Release(key);
    }

    /// They have the same names, but for the numbers.
    static KeyboardKey OnBoard(Key key) =>
        key >= Key.Number1 ? KeyboardKey.One + (key - Key.Number1) : Enum.Parse<KeyboardKey>(key.ToString());
}
