namespace Tormalyn;

/// <summary>Methods for grids whose cells are created again each time.</summary>
public static class GridExtensions
{
    /// <summary>Replaces all cells with one new cell per item, and scrolls to the top.</summary>
    public static void Fill<TCell, TItem>(this Grid grid, List<TCell> cells, string template, IEnumerable<TItem> items,
        Action<TCell, TItem> set) where TCell : Component
    {
        grid.Clear(cells);
        var source = Resources.GetTemplateNode(template);
        foreach (var item in items)
        {
            var cell = source.BuildAsChildOf(grid.Transform).Get<TCell>()!;
            set(cell, item);
            cells.Add(cell);
        }

        grid.Reposition();
        grid.Object.GetAbove<ScrollView>()?.ResetPosition();
    }

    public static void Clear<TCell>(this Grid grid, List<TCell> cells) where TCell : Component
    {
        foreach (var cell in cells)
            if (cell.Exists()) cell.Object.Destroy();
        cells.Clear();
    }
}
