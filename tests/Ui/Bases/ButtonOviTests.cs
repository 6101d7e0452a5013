/*
 * Checks when a button's callback runs in relation to its click animation. The tests build bare
 * buttons under the UI camera, tap them and read the shared list of names that the callbacks
 * write. The order in that list is the order in which the buttons acted.
 */
using Tormalyn;

namespace Tests.Ui;

public class ButtonOviTests : ScreenTestBase
{
    /// <summary>Names of the buttons whose callbacks have run.</summary>
    static readonly List<string> actions = [];

    /// <summary>
    /// The configure action runs after the defaults are set, so it can replace them. At 200 units
    /// wide, buttons at -300 and 300 don't overlap.
    /// </summary>
    static SceneObject AddButton(string name, float x, Action<ButtonOvi>? configure = null) =>
        new Image(name, "white", at: (x, 0), size: (200, 200))
        {
            With<ButtonOvi>(b =>
            {
                b.ClickCallback = () => actions.Add(name);
                configure?.Invoke(b);
            }),
        }.BuildAsChildOf(Game.UI.uiCamera.Transform);

    public ButtonOviTests()
    {
        // The list is static and outlives a test, while this constructor runs before each one.
        actions.Clear();
        Game.UI.HidePanel();
    }

    [Fact]
    public void Button_acts_after_its_click_animation_and_blocks_other_buttons_until_then()
    {
        var first = AddButton("first", -300);
        var second = AddButton("second", 300);
        Finger.Tap(first);
        Finger.Tap(second);
        Assert.Empty(actions);
        Assert.True(first.Transform.LocalScale.X > 1);
        RunSeconds(AnimationSeconds);
        // The tap on the second button during the animation is dropped, not kept for later.
        Assert.Equal(["first"], actions);
        Assert.Equal(Vector3.One, first.Transform.LocalScale);
        Finger.Tap(second);
        RunSeconds(AnimationSeconds);
        Assert.Equal(["first", "second"], actions);
    }

    [Fact]
    public void Button_without_a_click_animation_acts_immediately()
    {
        Finger.Tap(AddButton("quick", 0, b => b.dontRunPopOnClick = true));
        Assert.Equal(["quick"], actions);
    }

    [Fact]
    public void Button_destroyed_during_its_click_animation_does_nothing_and_unblocks_other_buttons()
    {
        var destroyed = AddButton("gone", -300);
        Finger.Tap(destroyed);
        destroyed.Destroy();
        // Tapped before the destroyed button's animation time has passed, so the block has to end
        // with the button.
        Finger.Tap(AddButton("next", 300));
        RunSeconds(AnimationSeconds);
        Assert.Equal(["next"], actions);
    }
}
