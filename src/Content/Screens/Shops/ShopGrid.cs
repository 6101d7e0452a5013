namespace Tormalyn.Content;

/// <summary>
/// Rows of five goods that can be pulled up and down. The goods come under "containerGear/panelGrid".
/// </summary>
static class ShopGrid
{
    const int cell = 256, columns = 5;

    public static Node Create(float y, int height) => Node.Each(
    [
        new Scroll("containerGear", at: (-22, y), size: (columns * cell + 10, height))
        {
            new("panelGrid", at: (-columns * cell / 2f, 0))
            {
                With<Grid>(g => (g.CellWidth, g.CellHeight, g.Columns) = (cell, cell, columns)),
            },
        },
        new ScrollBarTrack("scrollBar", at: (650, y), height: height - 10),
    ]);
}
