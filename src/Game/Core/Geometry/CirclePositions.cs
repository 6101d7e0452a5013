namespace Tormalyn;

/// <summary>Points at even distances on a circle around its object.</summary>
public sealed class CirclePositions : Component
{
    public int numPositions;
    public float radius;

    /// <summary>Where the first point lies, in degrees from the right, counter-clockwise.</summary>
    public float rotation;
    public Vector3[]? positions;
    public float stepAmount;

    public void SetPositions()
    {
        if (positions?.Length != numPositions) positions = new Vector3[numPositions];
        stepAmount = 360f / numPositions;
        var middle = Transform.Position;
        for (int i = 0; i < positions.Length; i++)
        {
            var (sin, cos) = Rotations.SinCos((stepAmount * i + rotation) * MathF.PI / 180);
            positions[i] = new Vector3(middle.X + radius * cos, middle.Y + radius * sin, 0);
        }
    }

    protected override void OnCreate() => SetPositions();

    protected override void OnFrame()
    {
        SetPositions();
        if (!Gizmos.IsEnabled) return;
        foreach (var position in positions!) ZelkUtils.DrawWireSphere(position, 0.1f, Color.Green);
    }
}
