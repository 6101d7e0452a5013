using Tormalyn;

namespace Tests.Core;

public class ComponentTests : RootTestBase
{
    static Sprite Picture(string name) => new(name, new Page(name), default, new(10, 10), new(5, 5), 0, 1);

    static T Made<T>(Action<T> setUp, Vector3 at = default) where T : Component, new() =>
        new Node("thing") { With<SpriteRenderer>(s => s.Sprite = Picture("coin_0")), With(setUp) }.Build(at).Get<T>()!;

    static AnimatedSprite Film(Action<AnimatedSprite> setUp) => Made<AnimatedSprite>(film =>
    {
        (film.spriteCount, film.switchRate, film.destroyOnFinished) = (4, 0.045f, false);
        film.sprites = [.. Enumerable.Range(0, 4).Select(number => Picture($"coin_{number}"))];
        setUp(film);
    });

    /// <summary>Every third frame another picture: 0.05 s is the first moment past the rate.</summary>
    static string Watch(AnimatedSprite film, int pictures)
    {
        string seen = "";
        for (int i = 0; i < pictures; i++, RunFrames(3)) seen += film.Get<SpriteRenderer>()!.Sprite!.Name[^1];
        return seen;
    }

    [Fact]
    public void An_animation_that_plays_once_rests_on_its_first_picture_and_tells()
    {
        int calls = 0;
        var film = Film(film => (film.repeatTimes, film.callback) = (0, () => calls++));
        Assert.Equal("01230000", Watch(film, 8));
        Assert.Equal((1, true), (calls, film.holdSprite));
        film.Play();
        Assert.Equal("012", Watch(film, 3));
    }

    [Fact]
    public void Later_passes_begin_where_they_are_told_to()
    {
        var film = Film(film => (film.startSprite, film.repeatIndex) = (1, 2));
        Assert.Equal("12323232", Watch(film, 8));
    }

    [Fact]
    public void Only_an_animation_that_can_pause_does()
    {
        var (stays, goes) = (Film(film => film.canPause = true), Film(_ => { }));
        Game.Clock.Pause();
        RunFrames(6);
        Assert.Equal((0, 2), (stays.GetCurrentIndex(), goes.GetCurrentIndex()));
    }

    [Fact]
    public void Things_on_the_ground_go_down_with_the_world_until_they_are_lost()
    {
        Game.dummyDeath = CreateObject("death").Transform;
        Game.dummyDeath.Position = new(0, -3, 0);
        var stone = Made<StayOnGround>(_ => { }, at: new(0, 1, 0));
        var fleeting = Made<StayOnGround>(thing => thing.destroyTime = 0.5f, at: new(0, 1, 0));
        Game.PlayerM.relativeSpeed = 0.05f;
        RunFrames(10);
        Assert.Equal(1, stone.Transform.Position.Y);
        Game.PlayerM.relativeSpeed = 2;
        RunSeconds(1);
        Assert.Equal(-1, stone.Transform.Position.Y, 0.01f);
        Assert.False(fleeting.Exists());
        Game.PlayerM.useRelativeSpeed = false;
        RunSeconds(2);
        Assert.True(stone.Exists());
        Game.PlayerM.useRelativeSpeed = true;
        RunSeconds(1.1f);
        Assert.False(stone.Exists());
    }

    [Theory]
    [InlineData(0.5f, -12)]
    [InlineData(1.5f, -38)]
    public void Lower_things_are_drawn_in_front(float y, int order) =>
        Assert.Equal(order, Made<SortOnLayer>(_ => { }, at: new(0, y, 0)).Get<SpriteRenderer>()!.Order);

    [Fact]
    public void A_bouncing_thing_can_be_touched_for_one_frame_each_time()
    {
        var bounce = new Node("thing") { With<BoxCollider>(), With<BounceCollision>(b => b.bounceTime = 0.5f) }.Build();
        int open = 0;
        for (int i = 0; i < 120; i++, open += bounce.Get<BoxCollider>()!.Enabled ? 1 : 0) RunFrames(1);
        Assert.InRange(open, 3, 4);
    }

    /// <summary>A thing at x = 3, and what is read from it after each quarter of a second.</summary>
    static readonly Dictionary<string, (Func<Func<float>> Make, float[] Seen)> courses = new()
    {
        ["flash"] = (() =>
        {
            var flash = Made<FlashAlpha2D>(f => (f.fadeIn, f.onTime, f.fadeOut, f.offTime) = (0.5f, 0.25f, 0.5f, 0.25f));
            return () => flash.Get<SpriteRenderer>()!.Color.A;
        }, [0.5f, 1, 1, 0.5f, 0, 0, 0.5f]),
        ["band"] = (() => X(Made<ScrollingObject>(s => (s.scrollSpeed, s.distance) = (-15, 4), at: new(3, 0, 0))), [-0.75f, -4.5f, 6.25f]),
        ["follower"] = (() =>
        {
            var leader = Made<ScrollingObject>(s => s.scrollSpeed = 4, at: new(3, 0, 0));
            return X(Made<Follow>(f => (f.parent, f.offsetX) = (leader.Object, 10)));
        }, [14, 15]),
        ["wheel"] = (() => Angle(Made<RotateObject2D>(r => r.rotateSpeed = 40)), [10, 20]),
        ["mesh"] = (() => Angle(Made<RotateMesh>(r => r.rotateSpeeds = new(0, 0, 80))), [20, 40]),
    };

    static Func<float> X(Component thing) => () => thing.Transform.Position.X;
    static Func<float> Angle(Component thing) => () => thing.Transform.Angle;

    public static TheoryData<string> Courses => [.. courses.Keys];

    [Theory, MemberData(nameof(Courses))]
    public void Small_things_take_their_course_and_rest_in_a_pause(string name)
    {
        var read = courses[name].Make();
        foreach (float expected in courses[name].Seen)
        {
            RunSeconds(0.25f);
            Assert.Equal(expected, read(), 0.11f);
        }
        float before = read();
        World.PauseCondition = () => true;
        RunSeconds(0.25f);
        Assert.Equal(before, read());
    }

    /// <summary>Lightning shakes it for less than a frame.</summary>
    [Theory]
    [InlineData(10, 4)]
    [InlineData(3, 0.5f)]
    public void A_shaken_camera_is_back_in_its_place(float amount, float duration)
    {
        var camera = new Node("camera") { With<Camera>(c => c.IsMain = true), With<CameraFollow>() }.Build(new(0, 2.6f, 0));
        RunFrames(1);
        camera.Get<CameraFollow>()!.CameraShake(amount, duration);
        var farthest = 0f;
        for (int i = 0; i < 10; i++, RunFrames(1))
            farthest = MathF.Max(farthest, Vector3.Distance(camera.Transform.Position, new(0, 2.6f, 0)));
        Assert.InRange(farthest, 0.05f, 0.8f);
        Assert.Equal(new(0, 2.6f, 0), camera.Transform.Position);
    }
}
