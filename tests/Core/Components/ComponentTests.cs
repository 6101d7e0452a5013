/*
 * Checks how components behave over game time: sprite animation, ground scrolling, draw order, a
 * timed collider, steady movement and camera shake. The tests build objects with these components,
 * advance the game with RunFrames or RunSeconds, and then read state such as a position or a
 * sprite name. The expected numbers rest on a step of 1/60 second, so 3 frames make 0.05 seconds.
 * Settings on Game, such as the clock or the relative speed, act on all objects of a test, so the
 * order in which they change matters.
 */
using Tormalyn;

namespace Tests.Core;

public class ComponentTests : RootTestBase
{
    static Sprite CreateSprite(string name) => new(name, new Page(name), default, new(10, 10), new(5, 5), 0, 1);

    /// <summary>Creates an object with a sprite and the component, and returns the component.</summary>
    static T CreateComponent<T>(Action<T> setUp, Vector3 at = default) where T : Component, new() =>
        new Node("thing") { With<SpriteRenderer>(s => s.Sprite = CreateSprite("coin_0")), With(setUp) }
            .Build(at).Get<T>()!;

    /// <summary>Creates an animation with the frames coin_0 to coin_3.</summary>
    static AnimatedSprite CreateAnimation(Action<AnimatedSprite> setUp) => CreateComponent<AnimatedSprite>(animation =>
    {
        animation.spriteCount = 4;
        animation.switchRate = 0.045f;
        animation.destroyOnFinished = false;
        animation.sprites = [.. Enumerable.Range(0, 4).Select(number => CreateSprite($"coin_{number}"))];
        // Runs last so that a test can override the defaults above.
        setUp(animation);
    });

    /// <summary>
    /// Plays an animation and returns the numbers of its frames. Each one is shown for 0.05 seconds, since that is the
    /// first time step after the switch rate of 0.045 seconds.
    /// </summary>
    static string GetFrameNumbers(AnimatedSprite animation, int count)
    {
        string numbers = "";
        for (int i = 0; i < count; i++)
        {
            // The last character of the sprite's name is the frame number, so "coin_2" adds "2".
            // It is read before time advances, which makes the first digit the frame shown at the
            // start.
            numbers += animation.Get<SpriteRenderer>()!.Sprite!.Name[^1];
            RunFrames(3);
        }
        return numbers;
    }

    [Fact]
    public void Animation_without_repeats_stops_on_its_first_frame_and_calls_its_callback()
    {
        int calls = 0;
        var animation = CreateAnimation(a =>
        {
            a.repeatTimes = 0;
            a.callback = () => calls++;
        });
        // After frame 3 the animation goes back to 0 and holds there, so the last four readings
        // are 0 and the callback has run once.
        Assert.Equal("01230000", GetFrameNumbers(animation, 8));
        Assert.Equal((1, true), (calls, animation.holdSprite));

        animation.Play();
        Assert.Equal("012", GetFrameNumbers(animation, 3));
    }

    [Fact]
    public void Animation_starts_at_startSprite_and_repeats_from_repeatIndex()
    {
        var animation = CreateAnimation(a =>
        {
            a.startSprite = 1;
            a.repeatIndex = 2;
        });
        // The frames 1, 2, 3 play once from startSprite; after that only 2 and 3 alternate.
        Assert.Equal("12323232", GetFrameNumbers(animation, 8));
    }

    [Fact]
    public void Animation_stops_during_a_pause_only_if_canPause_is_set()
    {
        var pausing = CreateAnimation(a => a.canPause = true);
        var running = CreateAnimation(_ => { });
        Game.Clock.Pause();
        RunFrames(6);
        // Six frames last 0.1 seconds, enough for two switches, so the running animation is at
        // index 2.
        Assert.Equal((0, 2), (pausing.GetCurrentIndex(), running.GetCurrentIndex()));
    }

    [Fact]
    public void Object_on_the_ground_scrolls_with_the_world_until_it_leaves_the_screen_or_its_time_is_up()
    {
        Game.dummyDeath = CreateObject("death").Transform;
        Game.dummyDeath.Position = new(0, -3, 0);
        var unlimited = CreateComponent<StayOnGround>(_ => { }, at: new(0, 1, 0));
        var limited = CreateComponent<StayOnGround>(thing => thing.destroyTime = 0.5f, at: new(0, 1, 0));

        // So slow a hero counts as standing.
        Game.PlayerM.relativeSpeed = 0.05f;
        RunFrames(10);
        Assert.Equal(1, unlimited.Transform.Position.Y);

        Game.PlayerM.relativeSpeed = 2;
        RunSeconds(1);
        Assert.Equal(-1, unlimited.Transform.Position.Y, 0.01f);
        Assert.False(limited.Exists());

        // Two seconds of scrolling at speed 2 would take the object from -1 to -5, so its survival
        // shows that it stood still.
        Game.PlayerM.useRelativeSpeed = false;
        RunSeconds(2);
        Assert.True(unlimited.Exists());

        // From -1, another 1.1 seconds at speed 2 lead to -3.2, just below dummyDeath at -3, where
        // the object is destroyed.
        Game.PlayerM.useRelativeSpeed = true;
        RunSeconds(1.1f);
        Assert.False(unlimited.Exists());
    }

    /// <summary>
    /// The expected orders equal -25 times y with halves rounded to the even number: -12.5 gives
    /// -12 and -37.5 gives -38.
    /// </summary>
    [Theory]
    [InlineData(0.5f, -12)]
    [InlineData(1.5f, -38)]
    public void Objects_lower_on_the_screen_are_drawn_in_front(float y, int order) =>
        Assert.Equal(order, CreateComponent<SortOnLayer>(_ => { }, at: new(0, y, 0)).Get<SpriteRenderer>()!.Order);

    [Fact]
    public void BounceCollision_enables_the_collider_for_one_frame_per_interval()
    {
        var bounce = new Node("thing") { With<BoxCollider>(), With<BounceCollision>(b => b.bounceTime = 0.5f) }.Build();
        int enabledFrames = 0;
        for (int i = 0; i < 120; i++)
        {
            RunFrames(1);
            if (bounce.Get<BoxCollider>()!.Enabled) enabledFrames++;
        }
        // 120 frames are 2 seconds, or four intervals of 0.5 seconds. The range also accepts 3, as
        // the last interval may end just after the loop.
        Assert.InRange(enabledFrames, 3, 4);
    }

    /// <summary>
    /// For each component, creates an object at x = 3 and returns a function that reads one of its values. The expected
    /// values are those after each quarter of a second.
    /// </summary>
    static readonly Dictionary<string, (Func<Func<float>> Create, float[] Expected)> movements = new()
    {
        ["flash"] = (() =>
        {
            // One cycle takes 1.5 seconds. At 0.25 seconds the alpha is halfway up, at 0.5 and
            // 0.75 it is 1, at 1.0 it is halfway down, at 1.25 and 1.5 it is 0, and at 1.75 the
            // next fade is halfway up.
            var flash = CreateComponent<FlashAlpha2D>(f =>
            {
                f.fadeIn = 0.5f;
                f.onTime = 0.25f;
                f.fadeOut = 0.5f;
                f.offTime = 0.25f;
            });
            return () => flash.Get<SpriteRenderer>()!.Color.A;
        }, [0.5f, 1, 1, 0.5f, 0, 0, 0.5f]),
        ["scrolling object"] = (() => ReadX(CreateComponent<ScrollingObject>(s =>
        {
            // A quarter of a second moves the object by -3.75, so from 3 to -0.75 and -4.5.
            // Another plain step would give -8.25; the expected 6.25 shows that it has been put
            // back to the right in between.
            s.scrollSpeed = -15;
            s.distance = 4;
        }, at: new(3, 0, 0))), [-0.75f, -4.5f, 6.25f]),
        ["follower"] = (() =>
        {
            var leader = CreateComponent<ScrollingObject>(s => s.scrollSpeed = 4, at: new(3, 0, 0));
            return ReadX(CreateComponent<Follow>(f =>
            {
                f.parent = leader.Object;
                f.offsetX = 10;
            }));
        }, [14, 15]),
        ["wheel"] = (() => ReadAngle(CreateComponent<RotateObject2D>(r => r.rotateSpeed = 40)), [10, 20]),
        ["mesh"] = (() => ReadAngle(CreateComponent<RotateMesh>(r => r.rotateSpeeds = new(0, 0, 80))), [20, 40]),
    };

    static Func<float> ReadX(Component component) => () => component.Transform.Position.X;
    static Func<float> ReadAngle(Component component) => () => component.Transform.Angle;

    public static TheoryData<string> Movements => [.. movements.Keys];

    [Theory, MemberData(nameof(Movements))]
    public void Moving_component_changes_at_its_speed_and_stops_during_a_pause(string name)
    {
        var readValue = movements[name].Create();
        foreach (float expected in movements[name].Expected)
        {
            RunSeconds(0.25f);
            Assert.Equal(expected, readValue(), 0.11f);
        }

        float valueBeforePause = readValue();
        World.PauseCondition = () => true;
        RunSeconds(0.25f);
        Assert.Equal(valueBeforePause, readValue());
    }

    /// <summary>The second case is the shake of a lightning strike, which is shorter than a frame.</summary>
    [Theory]
    [InlineData(10, 4)]
    [InlineData(3, 0.5f)]
    public void Camera_returns_to_its_position_after_a_shake(float amount, float duration)
    {
        Vector3 start = new(0, 2.6f, 0);
        var camera = new Node("camera") { With<Camera>(c => c.IsMain = true), With<CameraFollow>() }.Build(start);
        RunFrames(1);
        camera.Get<CameraFollow>()!.CameraShake(amount, duration);

        float largestDistance = 0;
        for (int i = 0; i < 10; i++)
        {
            // Ten frames are only 0.17 seconds, yet the shake with duration 4 is over by then, so
            // that value is not in seconds.
            largestDistance = MathF.Max(largestDistance, Vector3.Distance(camera.Transform.Position, start));
            RunFrames(1);
        }
        // The lower limit makes sure that even the short shake moved the camera in at least one
        // reading.
        Assert.InRange(largestDistance, 0.05f, 0.8f);
        Assert.Equal(start, camera.Transform.Position);
    }
}
