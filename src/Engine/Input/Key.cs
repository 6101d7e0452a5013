/*
 * Identifies the keys that `Input` keeps in its held and pressed sets.
 */
namespace Engine;

public enum Key
{
    None, A, D, L, Space, Enter, Escape, Left, Right, Up, Down,
    F1, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12,
    P, Q, W, E, R, S, N,
    Number1, Number2, Number3, Number4, Number5, Number6, Number7,
}
