namespace Tormalyn.Content;

/// <summary>
/// The window and close button of popups that fill the screen, such as those for skills, spells and achievements.
/// </summary>
static class LargePopup
{
    public const int Width = 1440, Height = 1860, Top = 900, Left = -648, InnerWidth = 1296;

    public static Node TitledWindow(string title, string ribbon = "ribbon") =>
        new Window("containerBG", (Width, Height), title, at: (0, Top - Height / 2), ribbon: ribbon);

    public static Node CloseButton => new CloseButton(at: (650, 905));
}
