/*
 * Builds a scroll area with an empty grid and a scroll bar track beside it, as siblings without a
 * common parent box.
 */
namespace Tormalyn.Content;

/// <summary>A scrollable grid with five columns. Items are added to its child "containerGear/panelGrid".</summary>
static class ShopGrid
{
    const int cellSize = 256;
    const int columnCount = 5;

    public static Node Create(float y, int height) => Node.Each(
    [
        new Scroll("containerGear", at: (-22, y), size: (columnCount * cellSize + 10, height))
        {
            // Moves the grid left by half its width, 5 * 256 / 2 = 640, so that its columns are
            // centered in the scroll area.
            new("panelGrid", at: (-columnCount * cellSize / 2f, 0))
            {
                With<Grid>(g =>
                {
                    g.CellWidth = cellSize;
                    g.CellHeight = cellSize;
                    g.Columns = columnCount;
                }),
            },
        },
        new ScrollBarTrack("scrollBar", at: (650, y), height: height - 10),
    ]);
}
