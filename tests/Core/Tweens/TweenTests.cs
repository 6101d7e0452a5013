using Tormalyn;

namespace Tests.Core;

public class TweenTests : RootTestBase
{
    static readonly Vector3 From = new(1, 0, 0), To = new(3, 2, 0);

    /// <summary>A curve that goes too far before it comes back.</summary>
    static readonly Curve Beyond = new(new(0, 0), new(0.5f, 1.5f), new(1, 1));

    /// <summary>
    /// Runs it to its end; returns in which frame it called back, how often, and the largest x on the way.
    /// </summary>
    (int Frame, int Calls, float Farthest) Play(Transform thing, Func<Action, IEnumerator<Wait>> tween, int frames = 40)
    {
        int frame = 0, called = -1, calls = 0;
        float farthest = float.MinValue;
        Root.StartRoutine(tween(() => (called, calls) = (frame, calls + 1)));
        while (frame++ < frames)
        {
            RunFrames(1);
            farthest = MathF.Max(farthest, thing.LocalPosition.X);
        }
        return (called, calls, farthest);
    }

    [Fact]
    public void A_move_ends_exactly_there_calls_back_once_and_goes_on_in_a_pause()
    {
        var thing = CreateObject().Transform;
        Game.Clock.Pause();
        var (frame, calls, farthest) =
            Play(thing, done => ZelkUtils.Move(thing, From, To, 0.25f, hideWhenFinished: true, finishAction: done));
        Assert.Equal(To, thing.LocalPosition);
        Assert.False(thing.Object.ActiveSelf);
        Assert.Equal((15, 1), (frame, calls));
        Assert.True(farthest <= 3.001f);

        thing.Object.SetActive(true);
        Assert.True(Play(thing, done => ZelkUtils.Move(thing, From, To, 0.25f, Beyond, finishAction: done)).Farthest > 3.9f);
    }

    [Fact]
    public void Who_is_destroyed_on_the_way_is_moved_no_more()
    {
        int moved = 0, popped = 0;
        var thing = CreateObject().Transform;
        Root.StartRoutine(ZelkUtils.Move(thing, From, To, 1, finishAction: () => moved++));
        Root.StartRoutine(Coroutines.Scale(thing, Vector3.One, Vector3.Zero, 1, onFinish: () => popped++));
        RunFrames(5);
        thing.Object.Destroy();
        RunFrames(90);
        Assert.Equal((0, 1), (moved, popped));
    }

    [Fact]
    public void A_flight_follows_its_bow_and_lands_before_it_tells()
    {
        var thing = CreateObject().Transform;
        var bow = new Bezier2(From, To, 0, 4);
        Vector3 landed = default;
        float highest = 0;
        Root.StartRoutine(Coroutines.MoveAlongBezierWorld(thing, bow, 0.5f, finishAction: () => landed = thing.Position));
        for (int i = 0; i < 40; i++, RunFrames(1)) highest = MathF.Max(highest, thing.Position.Y);
        Assert.Equal(To, landed);
        Assert.True(highest is > 3 and < 3.2f);
        Assert.Equal(From / 4 + bow.B / 2 + To / 4, bow.Evaluate(0.5f));
    }

    [Fact]
    public void A_move_that_is_told_to_stop_stays_where_it_is_and_tells_nobody()
    {
        var thing = CreateObject().Transform;
        var (_, calls, _) = Play(thing,
            done => Coroutines.Move(thing, From, To, 0.5f, finishAction: done, stopMovePredicate: () => thing.LocalPosition.X > 2));
        Assert.Equal(0, calls);
        Assert.True(thing.LocalPosition.X is > 2 and < 2.2f);
    }

    [Fact]
    public void A_bulge_is_largest_halfway_and_leaves_the_size_as_it_was()
    {
        var thing = CreateObject().Transform;
        thing.LocalScale = new(2);
        float largest = 0;
        int peak = 0;
        Root.StartRoutine(ZelkUtils.Bulge(thing, new(3), 1));
        for (int i = 0; i < 70; i++, RunFrames(1))
            if (thing.LocalScale.X > largest) (largest, peak) = (thing.LocalScale.X, i);
        Assert.InRange(peak, 28, 32);
        Assert.Equal(3, largest, 0.05f);
        Assert.Equal(new(2), thing.LocalScale);
    }

    [Fact]
    public void A_shake_swings_around_the_place_and_ends_there()
    {
        var thing = CreateObject().Transform;
        thing.LocalPosition = new(5, 1, 0);
        Root.StartRoutine(Coroutines.Shake(thing, 1, 60, 0.5f));
        float low = 9, high = 0;
        for (int i = 0; i < 35; i++, RunFrames(1))
            (low, high) = (MathF.Min(low, thing.LocalPosition.X), MathF.Max(high, thing.LocalPosition.X));
        Assert.True(low is > 4.3f and < 4.6f && high is > 5.4f and < 5.7f);
        Assert.Equal(new(5, 1, 0), thing.LocalPosition);
    }
}
