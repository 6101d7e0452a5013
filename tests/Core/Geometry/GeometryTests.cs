using Tormalyn;

namespace Tests.Core;

public class GeometryTests : TestBase
{
    static readonly Vector2 p = new(3, 1), pivot = new(1, 2);
    static readonly Bounds box = new(new(1, 1, 0), new(2, 1, 0));

    public static readonly ExpectedValues<Vector2> Points = new()
    {
        { p.FlipPointVertically(pivot), new(3, 3) },
        { p.FlipPointHorizontally(pivot), new(-1, 1) },
        { p.RotatePointAroundPivot(pivot, 90), new(2, 4) },
        { Vector2.Zero.MidPointRandOffset(new(4, 0)), new(2, 4) },
        { p.MidPointRandOffset(p), p },
        { box.ClampedPositionInBounds(new(9, 1)), new(3, 1) },
        { box.ClampedPositionInBounds(new(-9, 9), padding: 0.5f), new(-0.5f, 1.5f) },
        { box.ClampedPositionInBounds(new(2.9f, 1), padding: 0.5f), new(2.9f, 1) },
    };

    public static readonly ExpectedValues<bool> Questions = new()
    {
        { Vector2.One.ApproxEqual(Vector2.One), true },
        { Vector2.Zero.ApproxEqual(Vector2.Zero), true },
        { (p * 100).ApproxEqual((p * 100).Rotate(360)), true },
        { p.ApproxEqual(p.AddX(0.001f)), false },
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
    public void Points_land_where_they_should(string call, Vector2 made, Vector2 expected) =>
        Assert.True(Vector2.Distance(made, expected) < 1e-4f, $"{call} is {made}");

    [Theory, MemberData(nameof(Questions))]
    public void Near_and_far_are_told_apart(string call, bool made, bool expected) => Assert.True(made == expected, call);

    [Theory]
    [InlineData(false, 7.5f, 204.8f, 0)]
    [InlineData(true, 17.778f, 86.4f, 592)]
    public void A_camera_knows_its_edges_and_draws_within_them(bool isWide, float width, float zoom, float bar)
    {
        var camera = new Node("camera") { With<Camera>(c => c.IsMain = true) }.Build(new(1, 2, 0)).Get<Camera>()!;
        if (isWide) camera.SetAspect();
        Assert.Equal(1 + width / 2, camera.ToWorldMaxX(), 0.01f);
        Assert.Equal(zoom, camera.GetScreenUnitsPerWorldUnit(), 0.01f);
        Assert.Equal(new Vector2(1, 7), camera.TopMiddle());
        Input.MovePointer(new(Camera.ScreenWidth / 2, bar));
        RunFrames(1);
        Assert.Equal(-3, camera.GetWorldMouse().Y, 0.01f);
        Assert.Equal(bar, camera.WorldToScreen(new(1, -3, 0)).Y, 0.01f);

        new Node("wall") { With<SpriteRenderer>(s => (s.Sprite, s.Size) = (Sprites.White, new(100, 100))) }.Build();
        var list = new DrawList();
        list.Collect();
        Assert.Equal(bar, MathF.Max(0, list.Corners[0].Y), 0.01f);
    }

    [Fact]
    public void Turning_a_thing_on_the_screen_keeps_its_tilt()
    {
        var thing = new SceneObject("thing").Transform;
        thing.LocalRotation = Rotations.FromDegrees(30, 40, 50);
        ZelkUtils.SetLocalEulerZ(thing, 10);
        Assert.Equal(1, MathF.Abs(Quaternion.Dot(Rotations.FromDegrees(30, 40, 10), thing.LocalRotation)), 1e-5f);
    }
}
