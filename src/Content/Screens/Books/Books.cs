namespace Tormalyn.Content;

/// The board and the way out that all books have.
static class Books
{
    /// All of them fill the screen.
    public const int Width = 1440, Height = 1860, Top = 900, Left = -648, Inner = 1296;

    public static Node Board(string title, string ribbon = "ribbon") =>
        new Window("containerBG", (Width, Height), title, at: (0, Top - Height / 2), ribbon: ribbon);

    public static Node Close => new CloseButton(at: (650, 905));
}
