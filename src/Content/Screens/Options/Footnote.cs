namespace Tormalyn.Content;

/// <summary>A box below a popup's window, with space for two lines of text.</summary>
sealed class Footnote(string name) : Image(name, "panel_dark", at: (0, -936), size: (1280, 156))
{
    public static readonly (int, int) MaxTextSize = (1190, 52);
}
