/*
 * Compares vector helpers and the camera with results worked out by hand. The two tables evaluate
 * their expressions while the class is initialized, and the theories receive the finished values,
 * so an exception in one expression breaks the whole class. The remaining tests build a camera or
 * a transform, change it and read it back.
 */
using Tormalyn;

namespace Tests.Core;

public class GeometryTests : TestBase
{
    /// <summary>
    /// Static fields are initialized in textual order, so these must stay above the tables that use
    /// them.
    /// </summary>
    static readonly Vector2 point = new(3, 1), pivot = new(1, 2);
    /// <summary>
    /// The second argument acts as half the size: x runs from -1 to 3 and y from 0 to 2.
    /// </summary>
    static readonly Bounds bounds = new(new(1, 1, 0), new(2, 1, 0));

    /// <summary>
    /// Rotating turns the offset (2, -1) from the pivot into (1, 2), which gives (2, 4). Padding
    /// matters only for points outside the bounds: -9 is moved to -1 + 0.5, but 2.9 stays, although
    /// it is closer than 0.5 to the edge at 3.
    /// </summary>
    public static readonly ExpectedValues<Vector2> Points = new()
    {
        { point.FlipPointVertically(pivot), new(3, 3) },
        { point.FlipPointHorizontally(pivot), new(-1, 1) },
        { point.RotatePointAroundPivot(pivot, 90), new(2, 4) },
        { Vector2.Zero.MidPointRandOffset(new(4, 0)), new(2, 4) },
        { point.MidPointRandOffset(point), point },
        { bounds.ClampedPositionInBounds(new(9, 1)), new(3, 1) },
        { bounds.ClampedPositionInBounds(new(-9, 9), padding: 0.5f), new(-0.5f, 1.5f) },
        { bounds.ClampedPositionInBounds(new(2.9f, 1), padding: 0.5f), new(2.9f, 1) },
    };

    /// <summary>
    /// A zero Vector3 does not equal itself here, while a zero Vector2 does. The direction (1, 1)
    /// is 45 degrees away from up, which is inside half of 100 degrees but outside half of 80.
    /// </summary>
    public static readonly ExpectedValues<bool> Comparisons = new()
    {
        { Vector2.One.ApproxEqual(Vector2.One), true },
        { Vector2.Zero.ApproxEqual(Vector2.Zero), true },
        { (point * 100).ApproxEqual((point * 100).Rotate(360)), true },
        { point.ApproxEqual(point.AddX(0.001f)), false },
        { new Vector3(1, 1, 0).ApproxEqual(new(1, 1, 0)), true },
        { Vector3.UnitX.ApproxEqual(new(Vector2.UnitX.Rotate(4), 0), angleError: 5), true },
        { Vector3.UnitX.ApproxEqual(new(Vector2.UnitX.Rotate(6), 0), angleError: 5), false },
        { Vector3.Zero.ApproxEqual(Vector3.Zero), false },
        { new Vector2(2.0005f, 0).InRadius(Vector2.Zero, 2), true },
        { new Vector3(2, 0, 0).InRadius(Vector3.Zero, 2), false },
        { Vector2.Zero.IsInFieldOfViewVec2(Vector2.One, Vector2.UnitY, 100), true },
        { Vector2.Zero.IsInFieldOfViewVec2(Vector2.One, Vector2.UnitY, 80), false },
    };

    [Theory, MemberData(nameof(Points))]
    public void Flipping_rotating_and_clamping_a_point_returns_the_expected_position(
        string expression, Vector2 actual, Vector2 expected) =>
        Assert.True(Vector2.Distance(actual, expected) < 1e-4f, $"{expression} is {actual}");

    [Theory, MemberData(nameof(Comparisons))]
    public void Approximate_equality_radius_and_field_of_view_are_checked_correctly(
        string expression, bool actual, bool expected) =>
        Assert.True(actual == expected, expression);

    /// <summary>
    /// The view is 10 units high in both cases, and width times zoom is 1536 pixels. In the wide
    /// case 10 units take 864 pixels, which together with two bars of 592 make the 2048 pixels that
    /// the other case fills.
    /// </summary>
    [Theory]
    [InlineData(false, 7.5f, 204.8f, 0)]
    [InlineData(true, 17.778f, 86.4f, 592)]
    public void Camera_reports_its_edges_and_draws_only_between_the_black_bars(
        bool isWide, float width, float zoom, float barHeight)
    {
        var camera = new Node("camera") { With<Camera>(c => c.IsMain = true) }.Build(new(1, 2, 0)).Get<Camera>()!;
        if (isWide) camera.SetAspect();
        Assert.Equal(1 + width / 2, camera.ToWorldMaxX(), 0.01f);
        Assert.Equal(zoom, camera.GetScreenUnitsPerWorldUnit(), 0.01f);
        Assert.Equal(new Vector2(1, 7), camera.TopMiddle());

        Input.MovePointer(new(Camera.ScreenWidth / 2, barHeight));
        RunFrames(1);
        Assert.Equal(-3, camera.GetWorldMouse().Y, 0.01f);
        Assert.Equal(barHeight, camera.WorldToScreen(new(1, -3, 0)).Y, 0.01f);

        new Node("wall") { With<SpriteRenderer>(s => (s.Sprite, s.Size) = (Sprites.White, new(100, 100))) }.Build();
        var drawList = new DrawList();
        drawList.Collect();
        Assert.Equal(barHeight, MathF.Max(0, drawList.Corners[0].Y), 0.01f);
    }

    [Fact]
    public void Setting_the_z_rotation_keeps_the_rotation_around_x_and_y()
    {
        var transform = new SceneObject("thing").Transform;
        transform.LocalRotation = Rotations.FromDegrees(30, 40, 50);
        ZelkUtils.SetLocalEulerZ(transform, 10);
        // A quaternion and its negative are the same rotation, so the absolute value of the dot
        // product is compared with 1.
        Assert.Equal(1, MathF.Abs(Quaternion.Dot(Rotations.FromDegrees(30, 40, 10), transform.LocalRotation)), 1e-5f);
    }
}
