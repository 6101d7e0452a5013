namespace Engine;

/// <summary>
/// Arranges the active children of its object in rows. Call <see cref="Reposition"/> after adding, removing, activating
/// or deactivating children.
/// </summary>
public sealed class Grid : Component
{
    public float CellWidth = 100;
    public float CellHeight = 100;

    /// <summary>The number of cells in a row. 0 puts all cells into one row.</summary>
    public int Columns;

    /// <summary>
    /// The point of the whole grid that lies at the position of its object. Rows that aren't full are aligned to the
    /// same side.
    /// </summary>
    public Pivot Pivot = Pivot.TopLeft;

    public void Reposition()
    {
        int cellCount = 0;
        for (int i = 0; i < Transform.Count; i++)
        {
            if (IsCell(Transform[i])) cellCount++;
        }

        int cellIndex = 0;
        for (int i = 0; i < Transform.Count; i++)
        {
            var child = Transform[i];
            if (!IsCell(child)) continue;

            var center = GetCellCenter(cellIndex, cellCount);
            child.LocalPosition = new Vector3(center, child.LocalPosition.Z);
            cellIndex++;
        }
    }

    protected internal override void OnStart() => Reposition();

    /// <summary>Returns the center of a cell, relative to the object.</summary>
    Vector2 GetCellCenter(int cellIndex, int cellCount)
    {
        int columnCount = Columns > 0 ? Columns : cellCount;
        int rowCount = (cellCount + columnCount - 1) / columnCount;
        int row = cellIndex / columnCount;
        int column = cellIndex % columnCount;
        int cellsInRow = Math.Min(columnCount, cellCount - row * columnCount);

        var pivot = Pivot.ToFraction();
        float x = (column + 0.5f - cellsInRow * pivot.X) * CellWidth;
        float y = (rowCount * (1 - pivot.Y) - row - 0.5f) * CellHeight;
        return new Vector2(x, y);
    }

    static bool IsCell(Transform child) => child.Exists() && child.Object.ActiveSelf;
}
