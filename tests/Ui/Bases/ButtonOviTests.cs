using Tormalyn;

namespace Tests.Ui;

public class ButtonOviTests : ScreenTestBase
{
    static readonly List<string> Done = [];

    static SceneObject Add(string name, float x, Action<ButtonOvi>? set = null) =>
        new Image(name, "white", at: (x, 0), size: (200, 200))
        {
            With<ButtonOvi>(b =>
            {
                b.ClickCallback = () => Done.Add(name);
                set?.Invoke(b);
            }),
        }.BuildAsChildOf(Game.UI.uiCamera.Transform);

    public ButtonOviTests()
    {
        Done.Clear();
        Game.UI.HidePanel();
    }

    [Fact]
    public void It_acts_when_its_pop_has_ended_and_until_then_no_other_one_does()
    {
        var first = Add("first", -300);
        var second = Add("second", 300);
        Finger.Tap(first);
        Finger.Tap(second);
        Assert.Empty(Done);
        Assert.True(first.Transform.LocalScale.X > 1);
        RunSeconds(AnimationSeconds);
        Assert.Equal(["first"], Done);
        Assert.Equal(Vector3.One, first.Transform.LocalScale);
        Finger.Tap(second);
        RunSeconds(AnimationSeconds);
        Assert.Equal(["first", "second"], Done);
    }

    [Fact]
    public void One_without_a_pop_acts_at_once()
    {
        Finger.Tap(Add("quick", 0, b => b.dontRunPopOnClick = true));
        Assert.Equal(["quick"], Done);
    }

    [Fact]
    public void One_that_has_gone_before_its_pop_ends_does_nothing_and_frees_the_others()
    {
        var gone = Add("gone", -300);
        Finger.Tap(gone);
        gone.Destroy();
        Finger.Tap(Add("next", 300));
        RunSeconds(AnimationSeconds);
        Assert.Equal(["next"], Done);
    }
}
