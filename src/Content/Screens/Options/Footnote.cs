namespace Tormalyn.Content;

/// <summary>Two lines below the window.</summary>
sealed class Footnote(string name) : Image(name, "panel_dark", at: (0, -936), size: (1280, 156))
{
    public static readonly (int, int) MaxTextSize = (1190, 52);
}
