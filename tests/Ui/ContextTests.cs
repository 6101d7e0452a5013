using Tormalyn;

namespace Tests.Ui;

public class ContextTests : TestBase
{
    [Fact]
    public void Context_returns_stored_values_and_defaults_for_missing_names()
    {
        var sceneObject = new SceneObject("thing");
        var context = Context.Get().Set("whole", 2).Set("part", -2.9f).Set("yes", true).Set("no", false)
            .Set("text", "hello").Set("thing", sceneObject).Set("Item2", 7);
        Assert.Equal(
            (2, -2, true, false),
            ((int)context["whole"], (int)context["part"], (bool)context["yes"], (bool)context["no"]));
        Assert.Equal(("hello", true, Parameter.Uninitialized),
            ((string?)context["text"], (bool)context["text"], (int)context["text"]));
        Assert.Equal(sceneObject, (SceneObject?)context["thing"]);
        Assert.Equal(7, (int)context.GetAt("Item", 2));
        Assert.Equal((-1, false, null), ((int)context["none"], (bool)context["none"], (string?)context["none"]));
        Assert.True(context["whole"] == 2 && context["text"] == "hello" && context["whole"].Equals(new Parameter(2)));
        Assert.Equal(new Parameter(2).GetHashCode(), context["whole"].GetHashCode());

        context.Dispose();
        Assert.Same(context, Context.Get());
        Assert.False(context.Has("whole"));
    }
}
