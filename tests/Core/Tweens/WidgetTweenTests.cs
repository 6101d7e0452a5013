/*
 * Plays the interface animations on a picture of 100 x 50 and compares its scale, alpha and
 * position with the expected values. xUnit creates the class anew for each test, so the
 * constructor gives each one a fresh picture. A test starts a coroutine on Root, or through Pop,
 * and then lets time pass with RunSeconds or RunFrames before it reads the picture. The position
 * test needs no time, but sets the camera size and the UI root first, because both enter into the
 * result.
 */
using Tormalyn;

namespace Tests.Core;

public class WidgetTweenTests : RootTestBase
{
    readonly Picture picture;

    public WidgetTweenTests() => picture = new Image("picture", "", size: (100, 50)).Build().Get<Picture>()!;

    [Fact]
    public void Pop_calls_its_callback_once_and_returns_null_for_a_hidden_or_missing_object()
    {
        int calls = 0;
        var pop = Coroutines.Pop(picture.Transform, 0.2f, 1, () => calls++);
        Assert.NotNull(pop);
        // No time has passed since the call, so Pop itself must already have enlarged the picture.
        Assert.True(picture.Transform.LocalScale.X > 1.8f);
        RunSeconds(0.3f);
        Assert.Equal((1, false, Vector3.One), (calls, pop.IsRunning, picture.Transform.LocalScale));

        picture.Object.SetActive(false);
        // With nothing to animate, both calls still run the callback at once, which raises the
        // count from 1 to 3.
        Assert.Null(Coroutines.Pop(picture.Transform, onFinish: () => calls++));
        Assert.Null(Coroutines.Pop(null, onFinish: () => calls++));
        Assert.Equal(3, calls);
    }

    [Fact]
    public void Curve_multiplies_the_alpha_in_ZelkUtils_Fade_but_sets_the_progress_in_Coroutines_Fade()
    {
        // A value of 0.5 at both ends tells the two uses of a curve apart. As a factor it halves
        // the alpha in the middle of the fade: 0.5 * 0.5 = 0.25. As the progress it gives 0.5,
        // even after only 0.3 of 1 second.
        var half = new Curve(new Curve.Key(0, 0.5f), new Curve.Key(1, 0.5f));
        Root.StartRoutine(ZelkUtils.Fade(picture, 1, 0, 1, half));
        RunSeconds(0.5f);
        Assert.Equal(0.25f, picture.Alpha, 0.02f);
        RunSeconds(1);
        Assert.Equal(0, picture.Alpha);

        Root.StartRoutine(Coroutines.Fade(picture, 0, 1, 1, half));
        RunSeconds(0.3f);
        Assert.Equal(0.5f, picture.Alpha);
    }

    [Fact]
    public void Fade_with_a_duration_of_0_ends_immediately_in_spite_of_a_delay()
    {
        bool hasFinished = false;
        Root.StartRoutine(Coroutines.Fade(picture, 1, 0.3f, 0, startDelay: 5, onFinished: () => hasFinished = true));
        // No frame runs before this check, so the coroutine has to finish within StartRoutine.
        Assert.Equal((0.3f, true), (picture.Alpha, hasFinished));
    }

    [Fact]
    public void ScaleBounce_returns_to_the_original_size_and_FlashWidgetAlpha_becomes_invisible_again()
    {
        Root.StartRoutine(TYUtils.ScaleBounce(picture.Transform, 0.2f, 0.07f, 0.07f));
        Root.StartRoutine(TYUtils.FlashWidgetAlpha(picture, 0.1f));
        float largestScale = 0;
        float largestAlpha = 0;
        for (int i = 0; i < 20; i++)
        {
            largestScale = MathF.Max(largestScale, picture.Transform.LocalScale.X);
            // The first pass reads the alpha before any frame has run, so it is left out of the
            // maximum.
            if (i > 0) largestAlpha = MathF.Max(largestAlpha, picture.Alpha);
            RunFrames(1);
        }

        Assert.InRange(largestScale, 1.2f, 1.25f);
        Assert.InRange(picture.Transform.LocalScale.X, 0.94f, 1);
        Assert.InRange(largestAlpha, 1, 1.2f);
        Assert.True(picture.Alpha <= 0);
    }

    [Fact]
    public void World_positions_are_converted_to_the_interface_and_widgets_are_moved_back_onto_the_screen()
    {
        Camera.Main!.Size = 5;
        World.GetChild("UI Root").Transform.Position = new(50, 0, 0);
        var position = TYUtils.WorldToOvi(new(1, 5.1f, 0));
        Assert.True(Vector2.Distance(new(50.2f, 0.5f), position.Vec2()) < 1e-4f);

        picture.Transform.Position = new(51, 0.9f, 0);
        picture.Transform.LocalScale = new(0.004f);
        picture.ClampWithinCamBounds(0, 0);
        // At a scale of 0.004 the picture is 0.4 wide, so its center must stay half of that, 0.2,
        // inside the edge at 50.75. Its height is 0.2, so at y = 0.9 it ends at 1 and isn't moved.
        Assert.Equal(50.75f - 0.2f, picture.Transform.Position.X, 1e-4f);
        Assert.Equal(0.9f, picture.Transform.Position.Y);
    }
}
