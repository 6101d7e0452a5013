using Tormalyn;

namespace Tests.Core;

public class WidgetTweenTests : RootTestBase
{
    readonly Picture picture;

    public WidgetTweenTests() => picture = new Image("picture", "", size: (100, 50)).Build().Get<Picture>()!;

    [Fact]
    public void A_pop_calls_back_once_and_only_a_running_one_has_a_handle()
    {
        int calls = 0;
        var pop = Coroutines.Pop(picture.Transform, 0.2f, 1, () => calls++);
        Assert.NotNull(pop);
        Assert.True(picture.Transform.LocalScale.X > 1.8f);
        RunSeconds(0.3f);
        Assert.Equal((1, false, Vector3.One), (calls, pop.IsRunning, picture.Transform.LocalScale));

        picture.Object.SetActive(false);
        Assert.Null(Coroutines.Pop(picture.Transform, onFinish: () => calls++));
        Assert.Null(Coroutines.Pop(null, onFinish: () => calls++));
        Assert.Equal(3, calls);
    }

    [Fact]
    public void One_fade_bends_the_whole_alpha_and_the_other_the_way()
    {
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
    public void A_fade_without_time_is_there_at_once()
    {
        bool isDone = false;
        Root.StartRoutine(Coroutines.Fade(picture, 1, 0.3f, 0, startDelay: 5, onFinished: () => isDone = true));
        Assert.Equal((0.3f, true), (picture.Alpha, isDone));
    }

    [Fact]
    public void A_bounce_ends_near_its_size_and_a_flash_out_of_sight()
    {
        Root.StartRoutine(TYUtils.ScaleBounce(picture.Transform, 0.2f, 0.07f, 0.07f));
        Root.StartRoutine(TYUtils.FlashWidgetAlpha(picture, 0.1f));
        float largest = 0, brightest = 0;
        for (int i = 0; i < 20; i++, RunFrames(1))
            (largest, brightest) = (MathF.Max(largest, picture.Transform.LocalScale.X), i == 0 ? 0 : MathF.Max(brightest, picture.Alpha));
        Assert.InRange(largest, 1.2f, 1.25f);
        Assert.InRange(picture.Transform.LocalScale.X, 0.94f, 1);
        Assert.InRange(brightest, 1, 1.2f);
        Assert.True(picture.Alpha <= 0);
    }

    [Fact]
    public void A_place_in_the_world_has_its_place_in_the_interface()
    {
        Camera.Main!.Size = 5;
        World.GetChild("UI Root").Transform.Position = new(50, 0, 0);
        var place = TYUtils.WorldToOvi(new(1, 5.1f, 0));
        Assert.True(Vector2.Distance(new(50.2f, 0.5f), place.Vec2()) < 1e-4f);

        picture.Transform.Position = new(51, 0.9f, 0);
        picture.Transform.LocalScale = new(0.004f);
        picture.ClampWithinCamBounds(0, 0);
        Assert.Equal(50.75f - 0.2f, picture.Transform.Position.X, 1e-4f);
        Assert.Equal(0.9f, picture.Transform.Position.Y);
    }
}
