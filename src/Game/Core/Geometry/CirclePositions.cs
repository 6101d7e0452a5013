namespace Tormalyn;

/// <summary>Calculates evenly spaced points on a circle around its object.</summary>
public sealed class CirclePositions : Component
{
    public int numPositions;
    public float radius;

    /// <summary>Angle of the first point in degrees, counter-clockwise. 0 is to the right of the center.</summary>
    public float rotation;
    public Vector3[]? positions;

    /// <summary>Degrees between two points.</summary>
    public float stepAmount;

    public void SetPositions()
    {
        if (positions?.Length != numPositions) positions = new Vector3[numPositions];
        stepAmount = 360f / numPositions;

        var center = Transform.Position;
        for (int i = 0; i < positions.Length; i++)
        {
            float degrees = stepAmount * i + rotation;
            var (sin, cos) = Rotations.SinCos(degrees * MathF.PI / 180);
            positions[i] = new Vector3(center.X + radius * cos, center.Y + radius * sin, 0);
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
