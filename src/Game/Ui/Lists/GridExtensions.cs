namespace Tormalyn;

/// <summary>Methods for grids whose cells are created again each time.</summary>
public static class GridExtensions
{
    /// <summary>Replaces all cells with one new cell per item, and scrolls to the top.</summary>
    public static void Fill<TCell, TItem>(
        this Grid grid, List<TCell> cells, string templatePath, IEnumerable<TItem> items,
        Action<TCell, TItem> setContents) where TCell : Component
    {
        grid.Clear(cells);
        var cellTemplate = Resources.GetTemplateNode(templatePath);
        foreach (var item in items)
        {
            var cell = cellTemplate.BuildAsChildOf(grid.Transform).Get<TCell>()!;
            setContents(cell, item);
            cells.Add(cell);
        }

        grid.Reposition();
        grid.Object.GetAbove<ScrollView>()?.ResetPosition();
    }

    public static void Clear<TCell>(this Grid grid, List<TCell> cells) where TCell : Component
    {
        foreach (var cell in cells)
        {
            if (cell.Exists()) cell.Object.Destroy();
        }

        cells.Clear();
    }
}
