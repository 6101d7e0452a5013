namespace Engine;

/// Puts its active children in rows, in their order. It does so before its first frame, and whenever it is asked to.
public sealed class Grid : Component
{
    public float CellWidth = 100, CellHeight = 100;

    /// Cells side by side before the next row begins. Zero puts all in one row.
    public int Columns;

    /// The point of all its cells together that lies where the grid is. Rows that are not full stand at the same side.
    public Pivot Pivot = Pivot.TopLeft;

    public void Reposition()
    {
        int count = 0;
        for (int i = 0; i < Transform.Count; i++)
            if (IsCell(Transform[i])) count++;
        if (count == 0) return;

        int columns = Columns > 0 ? Columns : count, rows = (count + columns - 1) / columns;
        var share = Pivot.Share();
        int cell = 0;
        for (int i = 0; i < Transform.Count; i++)
        {
            var child = Transform[i];
            if (!IsCell(child)) continue;
            int row = cell / columns, inRow = Math.Min(columns, count - row * columns);
            float x = (cell % columns + 0.5f - inRow * share.X) * CellWidth;
            float y = (rows * (1 - share.Y) - row - 0.5f) * CellHeight;
            child.LocalPosition = new Vector3(x, y, child.LocalPosition.Z);
            cell++;
        }
    }

    static bool IsCell(Transform child) => child.Exists() && child.Object.ActiveSelf;

    protected internal override void OnStart() => Reposition();
}
