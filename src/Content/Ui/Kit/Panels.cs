namespace Tormalyn.Content;

/// <summary>
/// The root of a screen, with a <see cref="Layer"/> that puts the screen in front of others or behind them.
/// </summary>
class FullScreenPanel : Node
{
    public FullScreenPanel(string name, int depth = LayerDepths.Panel) : base(name) =>
        Add(With<Layer>(l => l.Depth = depth));
}

/// <summary>
/// The root of a popup, with a backdrop that darkens the screen behind the popup and blocks taps on that screen.
/// </summary>
class Popup : FullScreenPanel
{
    public Popup(string name, int depth = 0, Color? backdrop = null) : base(name, depth) =>
        Add(new Image("veil", "white", size: (1600, 2100), color: backdrop ?? UiColors.Backdrop) { With<TouchArea>() });
}

/// <summary>
/// A scroll bar for the <see cref="Scroll"/> with the same parent. Only visible if there is something to scroll.
/// </summary>
class ScrollBarTrack : Image
{
    public ScrollBarTrack(string name, (float X, float Y) at, int height) : base(name, "panel_sunk", at, (34, height))
    {
        Add(new Image("thumb", "bar_fill_gold", size: (34, 100)));
        Add(With<ScrollBar>());
    }
}

/// <summary>A grid with a vertical scroll bar.</summary>
static class ScrollGrid
{
    /// <summary>Creates the grid and its scroll bar.</summary>
    /// <param name="gridName">Name of the child that the cells are added to.</param>
    public static Node Create(string name, string gridName, (float X, float Y) at, (int Width, int Height) size,
        int columns, int cellHeight, int depth = 1) => Node.Each(
    [
        new Scroll(name, at, size, depth)
        {
            new Node(gridName, at: (-size.Width / 2f, size.Height / 2f))
            {
                Node.With<Grid>(g =>
                {
                    g.CellWidth = size.Width / (float)columns;
                    g.CellHeight = cellHeight;
                    g.Columns = columns;
                }),
            },
        },
        new ScrollBarTrack("scrollBar", at: (at.X + size.Width / 2f + 26, at.Y), height: size.Height - 10),
    ]);
}

/// <summary>
/// A framed box for the content of a popup. The title appears on a ribbon, in a label named "labelTitle".
/// </summary>
class Window : Box
{
    public Window(string name, (int Width, int Height) size, string? title = null, (float X, float Y) at = default,
        string frame = "popUp_frame", string ribbon = "ribbon") : base(name, at, size)
    {
        Add(new Image("spriteBG", frame, size: size));
        if (title is null) return;

        int width = Math.Min(1000, size.Width - 140);
        float top = size.Height / 2f;
        Add(new Image("spriteRibbon", ribbon, at: (0, top - 10), size: (width, 136)));
        Add(new Title("labelTitle", title, at: (0, top - 3), size: 84, box: (width - 330, 110), color: UiColors.Gold));
    }
}
