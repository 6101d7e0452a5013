namespace Tormalyn;

/// <summary>Lists whose cells are made anew whenever they are filled.</summary>
public static class GridExtensions
{
    /// <summary>Makes a cell for each item in place of the old ones, and shows the list from its beginning.</summary>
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
