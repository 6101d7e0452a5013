/*
 * Runs movement, scale and shake routines frame by frame on a plain object and checks its path,
 * its end state and the callback. RunTween serves the tests that need the time or number of
 * callbacks together with the largest x; the others start the routine themselves and mostly sample
 * the object in a loop. The frame counts exceed the durations of the tweens, so that the end is
 * reached and a late callback would be noticed.
 */
using Tormalyn;

namespace Tests.Core;

public class TweenTests : RootTestBase
{
    static readonly Vector3 start = new(1, 0, 0), end = new(3, 2, 0);

    /// <summary>A curve that rises to 1.5 before it returns to 1.</summary>
    static readonly Curve overshootingCurve = new(new(0, 0), new(0.5f, 1.5f), new(1, 1));

    /// <summary>
    /// Runs a tween. Returns the frame of its last callback, the number of callbacks, and the largest x position that
    /// the object reached.
    /// </summary>
    (int CallbackFrame, int CallCount, float LargestX) RunTween(
        Transform target, Func<Action, IEnumerator<Wait>> createTween, int frameCount = 40)
    {
        int frame = 0;
        // Stays -1 if the callback is not called.
        int callbackFrame = -1;
        int callCount = 0;
        float largestX = float.MinValue;
        Root.StartRoutine(createTween(() =>
        {
            callbackFrame = frame;
            callCount++;
        }));

        // The counter is raised before the frame runs, so a callback in the first frame is
        // recorded as 1.
        while (frame++ < frameCount)
        {
            RunFrames(1);
            largestX = MathF.Max(largestX, target.LocalPosition.X);
        }
        return (callbackFrame, callCount, largestX);
    }

    [Fact]
    public void Move_ends_exactly_at_its_target_even_during_a_pause_and_overshoots_only_with_a_curve()
    {
        var target = CreateObject().Transform;
        Game.Clock.Pause();
        var (callbackFrame, callCount, largestX) = RunTween(target, onEnd =>
            ZelkUtils.Move(target, start, end, 0.25f, hideWhenFinished: true, finishAction: onEnd));
        Assert.Equal(end, target.LocalPosition);
        Assert.False(target.Object.ActiveSelf);
        // 0.25 seconds at 60 frames per second are 15 frames.
        Assert.Equal((15, 1), (callbackFrame, callCount));
        Assert.True(largestX <= 3.001f);

        // The first move has left the object inactive. The curve's peak of 1.5 then carries x to 1
        // + 1.5 * 2 = 4, beyond the end at 3.
        target.Object.SetActive(true);
        Assert.True(RunTween(target, onEnd =>
            ZelkUtils.Move(target, start, end, 0.25f, overshootingCurve, finishAction: onEnd)).LargestX > 3.9f);
    }

    [Fact]
    public void Tweens_end_when_their_target_is_destroyed_and_only_Scale_still_calls_its_callback()
    {
        int moveCalls = 0;
        int scaleCalls = 0;
        var target = CreateObject().Transform;
        Root.StartRoutine(ZelkUtils.Move(target, start, end, 1, finishAction: () => moveCalls++));
        Root.StartRoutine(Coroutines.Scale(target, Vector3.One, Vector3.Zero, 1, onFinish: () => scaleCalls++));
        RunFrames(5);
        target.Object.Destroy();
        // These 1.5 seconds are longer than both tweens, so a callback of Move that was merely
        // delayed would be counted too.
        RunFrames(90);
        Assert.Equal((0, 1), (moveCalls, scaleCalls));
    }

    [Fact]
    public void Object_moving_along_a_curve_is_at_the_end_when_the_callback_is_called()
    {
        var target = CreateObject().Transform;
        var curve = new Bezier2(start, end, 0, 4);
        Vector3 positionAtCallback = default;
        float highestY = 0;
        // The position is stored inside the callback, so the test fails if the callback runs
        // before the last position is set.
        Root.StartRoutine(Coroutines.MoveAlongBezierWorld(target, curve, 0.5f,
            finishAction: () => positionAtCallback = target.Position));
        for (int i = 0; i < 40; i++)
        {
            highestY = MathF.Max(highestY, target.Position.Y);
            RunFrames(1);
        }

        Assert.Equal(end, positionAtCallback);
        // The straight line from start to end does not rise above y = 2, so a height above 3
        // proves the arc.
        Assert.True(highestY is > 3 and < 3.2f);
        // A quadratic Bezier curve weights its three points with 1/4, 1/2 and 1/4 at its middle; B
        // is the control point.
        Assert.Equal(start / 4 + curve.B / 2 + end / 4, curve.Evaluate(0.5f));
    }

    [Fact]
    public void Move_stopped_by_its_predicate_leaves_the_object_where_it_is_and_does_not_call_its_callback()
    {
        var target = CreateObject().Transform;
        var (_, callCount, _) = RunTween(target, onEnd => Coroutines.Move(target, start, end, 0.5f,
            finishAction: onEnd, stopMovePredicate: () => target.LocalPosition.X > 2));
        Assert.Equal(0, callCount);
        // The path leads from x = 1 to x = 3, so the object has stopped shortly after the
        // predicate became true at 2.
        Assert.True(target.LocalPosition.X is > 2 and < 2.2f);
    }

    [Fact]
    public void Bulge_enlarges_an_object_for_the_first_half_of_its_duration_and_then_restores_the_original_scale()
    {
        var target = CreateObject().Transform;
        target.LocalScale = new(2);
        float largestScale = 0;
        int largestFrame = 0;
        Root.StartRoutine(ZelkUtils.Bulge(target, new(3), 1));
        for (int i = 0; i < 70; i++)
        {
            if (target.LocalScale.X > largestScale)
            {
                largestScale = target.LocalScale.X;
                largestFrame = i;
            }
            RunFrames(1);
        }

        // The peak is due after half of the one second, at about frame 30. The 3 is the scale to
        // reach and not a factor, which would turn 2 into 6.
        Assert.InRange(largestFrame, 28, 32);
        Assert.Equal(3, largestScale, 0.05f);
        Assert.Equal(new(2), target.LocalScale);
    }

    [Fact]
    public void Shake_moves_an_object_to_both_sides_and_back_to_its_original_position()
    {
        var target = CreateObject().Transform;
        target.LocalPosition = new(5, 1, 0);
        Root.StartRoutine(Coroutines.Shake(target, 1, 60, 0.5f));
        // Both initial values lie on the far side of x = 5, so the first reading replaces them.
        float smallestX = 9;
        float largestX = 0;
        for (int i = 0; i < 35; i++)
        {
            smallestX = MathF.Min(smallestX, target.LocalPosition.X);
            largestX = MathF.Max(largestX, target.LocalPosition.X);
            RunFrames(1);
        }

        Assert.True(smallestX is > 4.3f and < 4.6f && largestX is > 5.4f and < 5.7f);
        Assert.Equal(new(5, 1, 0), target.LocalPosition);
    }
}
