using System.Diagnostics;

namespace Tormalyn;

/// <summary>Debugging tools: draws shapes in the scene, returns the call stack and measures time.</summary>
public static partial class ZelkUtils
{
    static readonly GizmoColorBlock gizmoBlock = new();

    /// <summary>Changes the color of <see cref="Gizmos"/> until the block is disposed.</summary>
    public sealed class GizmoColorBlock : IDisposable
    {
        public Color Original;

        public GizmoColorBlock Begin(Color color)
        {
            Original = Gizmos.Color;
            Gizmos.Color = color;
            return this;
        }

        public void Dispose() => Gizmos.Color = Original;
    }

    public static GizmoColorBlock Begin(Color color) => gizmoBlock.Begin(color);

    public static void DrawLine(Vector3 from, Vector3 to, Color color) => Gizmos.LineDrawer?.Invoke(from, to, color);
    public static void DrawRay(Vector3 from, Vector3 direction, Color color) => DrawLine(from, from + direction, color);

    /// <summary>Draws the outline of a circle. The game is 2D, so spheres look like circles.</summary>
    public static void DrawWireSphere(Vector3 center, float radius, Color color)
    {
        const int sideCount = 24;
        if (!Gizmos.IsEnabled) return;

        for (int i = 0; i < sideCount; i++) DrawLine(GetPoint(i), GetPoint(i + 1), color);

        Vector3 GetPoint(int index)
        {
            float angle = index * MathF.Tau / sideCount;
            return center + new Vector3(MathF.Cos(angle), MathF.Sin(angle), 0) * radius;
        }
    }

    /// <summary>Draws the outline of a rectangle. The game is 2D, so cubes look like rectangles.</summary>
    public static void DrawWireCube(Vector3 center, Vector3 size, Color color) =>
        DrawTrapezoid(center, size.X / 2, size.X / 2, size.Y, color);

    /// <summary>Draws the area that a camera at <paramref name="center"/> sees if it looks upward.</summary>
    public static void DrawFrustum(Vector3 center, float fov, float maxRange, float minRange, float aspect, Color color)
    {
        float slope = MathF.Tan(fov * MathF.PI / 360) * aspect;
        var middle = center with { Y = center.Y + (minRange + maxRange) / 2 };
        DrawTrapezoid(middle, minRange * slope, maxRange * slope, maxRange - minRange, color);
    }

    static void DrawTrapezoid(Vector3 center, float halfBottomWidth, float halfTopWidth, float height, Color color)
    {
        const int bottom = -1, top = 1;
        Span<Vector3> corners =
        [
            GetCorner(-halfBottomWidth, bottom), GetCorner(-halfTopWidth, top),
            GetCorner(halfTopWidth, top), GetCorner(halfBottomWidth, bottom),
        ];
        for (int i = 0; i < 4; i++) DrawLine(corners[i], corners[(i + 1) % 4], color);

        Vector3 GetCorner(float x, int side) => center + new Vector3(x, side * height / 2, 0);
    }

    public static void DrawSphere(Vector3 center, float radius, Color color) =>
        Gizmos.IconDrawer?.Invoke(new Bounds(center, new(radius)), "circle", color);
    public static void DrawCube(Vector3 center, Vector3 size, Color color) =>
        Gizmos.IconDrawer?.Invoke(new Bounds(center, size / 2), Sprites.White.Name, color);
    public static void DrawIcon(Vector3 center, string name, Color color) =>
        Gizmos.IconDrawer?.Invoke(new Bounds(center, new(0.25f)), name, color);
    public static void DrawGUITexture(Bounds screenRect, string name, Color color) =>
        Gizmos.IconDrawer?.Invoke(screenRect, name, color);

    /// <summary>Returns the names of all methods on the call stack, starting with this one.</summary>
    public static string GetCallStack() =>
        string.Join(" -> ", new StackTrace().GetFrames().Select(static frame => frame.GetMethod()?.Name));

    /// <summary>Returns the names of all methods on the call stack with their types, one per line.</summary>
    public static string GetCallStackVerbose(bool verbose = true) =>
        string.Join(" -> \r\n", new StackTrace().GetFrames()
            .Select(static frame => $"{frame.GetMethod()?.DeclaringType?.Name}.{frame.GetMethod()?.Name}"));

    /// <summary>Runs the code <paramref name="nTimes"/> times and returns the total duration in milliseconds.</summary>
    public static long Measure(int nTimes, Action code)
    {
        var stopwatch = Stopwatch.StartNew();
        for (int i = 0; i < nTimes; i++) code();
        return stopwatch.ElapsedMilliseconds;
    }

    public static long Measure(string msg, int nTimes, Action<string> log, Action code)
    {
        long time = Measure(nTimes, code);
        log($"Time took to `{msg}` is `{time}` ms");
        return time;
    }
}

/// <summary>
/// Measures how long a block of code runs: <c>using (Bench.Begin("loading")) ...</c>. All measurements share one
/// stopwatch, so the blocks can't overlap.
/// </summary>
public sealed class Bench : IDisposable
{
    static readonly Bench bench = new();
    static readonly Stopwatch stopwatch = new();
    static string name = "";
    static bool debugLog;

    public static string results = "";
    public static TimeSpan lastTimeSpan;

    public static Bench Begin(string _name, bool showLog = true)
    {
        name = _name;
        debugLog = showLog;
        stopwatch.Restart();
        return bench;
    }

    public void Dispose()
    {
        stopwatch.Stop();
        lastTimeSpan = stopwatch.Elapsed;
        results = $"[BENCH ({name})] ==> Min: {lastTimeSpan.Minutes} Sec: {lastTimeSpan.Seconds} "
            + FormattableString.Invariant($"Ms: {lastTimeSpan.TotalMilliseconds}");
        if (debugLog) Log.Info(results);
    }
}
