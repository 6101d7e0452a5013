namespace Tormalyn.Content;

/// <summary>A scrollable grid with five columns. Items are added to its child "containerGear/panelGrid".</summary>
static class ShopGrid
{
    const int cell = 256;
    const int columns = 5;

    public static Node Create(float y, int height) => Node.Each(
    [
        new Scroll("containerGear", at: (-22, y), size: (columns * cell + 10, height))
        {
            new("panelGrid", at: (-columns * cell / 2f, 0))
            {
                With<Grid>(g =>
                {
                    g.CellWidth = cell;
                    g.CellHeight = cell;
                    g.Columns = columns;
                }),
            },
        },
        new ScrollBarTrack("scrollBar", at: (650, y), height: height - 10),
    ]);
}
