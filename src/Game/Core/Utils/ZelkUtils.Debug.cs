using System.Diagnostics;

namespace Tormalyn;

/// <summary>For developers: marks in the scene, where a call came from, how long something takes.</summary>
public static partial class ZelkUtils
{
    static readonly GizmoColorBlock gizmoBlock = new();

    /// <summary>Draws in a color until it is disposed of.</summary>
    public sealed class GizmoColorBlock : IDisposable
    {
        public Color Original;

        public GizmoColorBlock Begin(Color color)
        {
            (Original, Gizmos.Color) = (Gizmos.Color, color);
            return this;
        }

        public void Dispose() => Gizmos.Color = Original;
    }

    public static GizmoColorBlock Begin(Color color) => gizmoBlock.Begin(color);

    public static void DrawLine(Vector3 from, Vector3 to, Color color) => Gizmos.LineDrawer?.Invoke(from, to, color);
    public static void DrawRay(Vector3 from, Vector3 direction, Color color) => DrawLine(from, from + direction, color);

    /// <summary>The screen is flat, so a sphere is a circle and a box four lines.</summary>
    public static void DrawWireSphere(Vector3 center, float radius, Color color)
    {
        const int sides = 24;
        if (!Gizmos.IsEnabled) return;
        for (int i = 0; i < sides; i++) DrawLine(OnCircle(i), OnCircle(i + 1), color);

        Vector3 OnCircle(int side) =>
            center + new Vector3(MathF.Cos(side * MathF.Tau / sides), MathF.Sin(side * MathF.Tau / sides), 0) * radius;
    }

    public static void DrawWireCube(Vector3 center, Vector3 size, Color color) => DrawFrame(center, size.X / 2, size.X / 2, size.Y, color);

    /// <summary>What a camera sees that looks up from a point: narrow near it, wide far from it.</summary>
    public static void DrawFrustum(Vector3 center, float fov, float maxRange, float minRange, float aspect, Color color)
    {
        float slope = MathF.Tan(fov * MathF.PI / 360) * aspect;
        DrawFrame(center with { Y = center.Y + (minRange + maxRange) / 2 }, minRange * slope, maxRange * slope, maxRange - minRange, color);
    }

    static void DrawFrame(Vector3 center, float low, float high, float height, Color color)
    {
        Span<Vector3> corners = [Corner(-low, -1), Corner(-high, 1), Corner(high, 1), Corner(low, -1)];
        for (int i = 0; i < 4; i++) DrawLine(corners[i], corners[(i + 1) % 4], color);

        Vector3 Corner(float x, int side) => center + new Vector3(x, side * height / 2, 0);
    }

    public static void DrawSphere(Vector3 center, float radius, Color color) =>
        Gizmos.IconDrawer?.Invoke(new Bounds(center, new(radius)), "circle", color);
    public static void DrawCube(Vector3 center, Vector3 size, Color color) =>
        Gizmos.IconDrawer?.Invoke(new Bounds(center, size / 2), Sprites.White.Name, color);
    public static void DrawIcon(Vector3 center, string name, Color color) =>
        Gizmos.IconDrawer?.Invoke(new Bounds(center, new(0.25f)), name, color);
    public static void DrawGUITexture(Bounds screenRect, string name, Color color) => Gizmos.IconDrawer?.Invoke(screenRect, name, color);

    /// <summary>The names of the calls that led here, this one first.</summary>
    public static string GetCallStack() =>
        string.Join(" -> ", new StackTrace().GetFrames().Select(static frame => frame.GetMethod()?.Name));

    public static string GetCallStackVerbose(bool verbose = true) =>
        string.Join(" -> \r\n", new StackTrace().GetFrames()
            .Select(static frame => $"{frame.GetMethod()?.DeclaringType?.Name}.{frame.GetMethod()?.Name}"));

    /// <summary>How many milliseconds so many runs take.</summary>
    public static long Measure(int nTimes, Action code)
    {
        var watch = Stopwatch.StartNew();
        for (int i = 0; i < nTimes; i++) code();
        return watch.ElapsedMilliseconds;
    }

    public static long Measure(string msg, int nTimes, Action<string> log, Action code)
    {
        long time = Measure(nTimes, code);
        log($"Time took to `{msg}` is `{time}` ms");
        return time;
    }
}

/// <summary>
/// Times what stands in its scope: <c>using (Bench.Begin("loading")) ...</c>. There is one watch, so scopes can't
/// overlap.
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
        (name, debugLog) = (_name, showLog);
        stopwatch.Restart();
        return bench;
    }

    public void Dispose()
    {
        stopwatch.Stop();
        lastTimeSpan = stopwatch.Elapsed;
        results = FormattableString.Invariant(
            $"[BENCH ({name})] ==> Min: {lastTimeSpan.Minutes} Sec: {lastTimeSpan.Seconds} Ms: {lastTimeSpan.TotalMilliseconds}");
        if (debugLog) Log.Info(results);
    }
}
