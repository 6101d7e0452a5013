namespace Tormalyn;

/// <summary>A coin that flies across the interface.</summary>
public sealed class CmpUIBit : Component
{
    const float popTime = 0.2f;
    const float popGrowth = 1;

    public Action? onDeath;

    public static CmpUIBit? Spawn()
    {
        var template = Resources.FindTemplate("UI/Cmps/CmpUIBit")?.TemplateNode;
        var bit = template?.BuildAsChildOf(Game.UI.uiCamera.Transform).Get<CmpUIBit>();
        if (bit is null) Log.Error("There is no CmpUIBit to fly.");
        return bit;
    }

    /// <summary>
    /// Creates a coin that flies between two positions in a curve to the right, and runs <paramref name="onDeath"/>
    /// when it arrives.
    /// </summary>
    public static void FlyToSpot(Vector2 startWorld, Vector2 endWorld, Action? onDeath, float time, Curve? curve = null)
    {
        if (Spawn() is not { } bit) return;

        bit.onDeath = onDeath;
        bit.Transform.Position = new Vector3(startWorld, 0);
        Coroutines.Pop(bit.Transform, popTime, popGrowth);

        var curvePoint = GetRandomCurvePoint(startWorld, endWorld);
        var path = new Bezier2(new(startWorld, 0), new(curvePoint, 0), new(endWorld, 0));
        Game.StartCR(Coroutines.MoveAlongBezierWorld(bit.Transform, path, time, curve, finishAction: bit.Kill));
    }

    public void Kill()
    {
        onDeath?.Invoke();
        Object.Destroy();
    }

    /// <summary>Returns a point to the right of the direct path, toward which the path is bent.</summary>
    static Vector2 GetRandomCurvePoint(Vector2 start, Vector2 end)
    {
        var distance = end - start;
        float angle = Rng.Range(-90f, -70f) * MathF.PI / 180;
        var (sin, cos) = Rotations.SinCos(angle);
        var rotated = new Vector2(distance.X * cos - distance.Y * sin, distance.X * sin + distance.Y * cos);
        return (start + end) / 2 + rotated * Rng.Range(0.5f, 1);
    }
}
