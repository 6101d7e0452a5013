namespace Tormalyn.Content;

/// A panel: a sheet as large as the canvas. `new Sheet("panelGameOver") { With&lt;GameOver>(), ... }`
class Sheet : Node
{
    public Sheet(string name, int depth = Depths.Panel) : base(name) => Add(With<Layer>(l => l.Depth = depth));
}

/// A popup: it fades as one, darkens what lies below and lets no tap through.
class Popup : Sheet
{
    public Popup(string name, int depth = 0, Color? veil = null) : base(name, depth) =>
        Add(new Image("veil", "white", size: (1600, 2100), color: veil ?? Shades.Veil) { With<TouchArea>() });
}

/// The track beside a list, for those who have no wheel. It serves the `Scroll` before it, and shows only when there is more to see.
class Track : Image
{
    public Track(string name, (float X, float Y) at, int height) : base(name, "panel_sunk", at, (34, height))
    {
        Add(new Image("thumb", "bar_fill_gold", size: (34, 100)));
        Add(With<ScrollBar>());
    }
}

/// Rows of cells that can be pulled up and down. The cells come under its grid; the track shows when there are more than fit.
static class Rows
{
    public static Node Of(string name, string grid, (float X, float Y) at, (int Width, int Height) size,
        int columns, int cellHeight, int depth = 1) => Node.Each(
    [
        new Scroll(name, at, size, depth)
        {
            new Node(grid, at: (-size.Width / 2f, size.Height / 2f))
            {
                Node.With<Grid>(g => (g.CellWidth, g.CellHeight, g.Columns) = (size.Width / (float)columns, cellHeight, columns)),
            },
        },
        new Track("scrollBar", at: (at.X + size.Width / 2f + 26, at.Y), height: size.Height - 10),
    ]);
}

/// A framed board. With a title it has a ribbon, and the title is the child "labelTitle".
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
        Add(new Title("labelTitle", title, at: (0, top - 3), size: 84, box: (width - 330, 110), color: Shades.Gold));
    }
}
